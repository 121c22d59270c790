/** The pictures that lessons name by a media path. */
import type { ImageSourcePropType } from 'react-native';
import { myDaySceneSvgs } from '../pictures/dayScenes/myDaySceneSvgs';

type LocalMedia = { width: number; height: number } & ({ source: ImageSourcePropType } | { source?: undefined; xml: string });

const square = (source: ImageSourcePropType): LocalMedia => ({ source, width: 768, height: 768 });

export const LOCAL_MEDIA_TABLE: ReadonlyMap<string, LocalMedia> = new Map([
  ['/assets/lesson-options/scene-cat-v1.webp', square(require('../../assets/discovery/pictures/scene-cat-v1.webp'))],
  ['/assets/lesson-options/scene-dog-v1.webp', square(require('../../assets/discovery/pictures/scene-dog-v1.webp'))],
  ['/assets/lesson-options/scene-rabbit-v1.webp', square(require('../../assets/discovery/pictures/scene-rabbit-v1.webp'))],
  ...[...myDaySceneSvgs].map(([path, xml]): [string, LocalMedia] => [path, { xml, width: 320, height: 190 }]),
]);
