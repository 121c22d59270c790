/** The pictures that lessons name by a media path. */
import type { ImageSourcePropType } from 'react-native';
import { myDaySceneSvgs } from '../pictures/dayScenes/myDaySceneSvgs';

type LocalMedia = { width: number; height: number } & ({ source: ImageSourcePropType } | { source?: undefined; xml: string });

const picture = (name: string, source: ImageSourcePropType, width: number, height: number): [string, LocalMedia] => [`/assets/${name}.webp`, { source, width, height }];

export const LOCAL_MEDIA_TABLE: ReadonlyMap<string, LocalMedia> = new Map([
  picture('lesson-options/scene-cat-v1', require('../../assets/discovery/pictures/scene-cat-v1.webp'), 768, 768),
  picture('lesson-options/scene-dog-v1', require('../../assets/discovery/pictures/scene-dog-v1.webp'), 768, 768),
  picture('lesson-options/scene-rabbit-v1', require('../../assets/discovery/pictures/scene-rabbit-v1.webp'), 768, 768),
  picture('lesson-options/teacher-v1', require('../../assets/discovery/pictures/teacher-v1.webp'), 768, 768),
  picture('lesson-options/teacher-view-2-v1', require('../../assets/discovery/pictures/teacher-view-2-v1.webp'), 768, 768),
  picture('lesson-options/teacher-view-3-v1', require('../../assets/discovery/pictures/teacher-view-3-v1.webp'), 768, 768),
  picture('lesson-options/farmer-v1', require('../../assets/discovery/pictures/farmer-v1.webp'), 768, 768),
  picture('lesson-options/farmer-view-2-v1', require('../../assets/discovery/pictures/farmer-view-2-v1.webp'), 768, 768),
  picture('lesson-options/farmer-view-3-v1', require('../../assets/discovery/pictures/farmer-view-3-v1.webp'), 768, 768),
  picture('lesson-options/waste-collector-v1', require('../../assets/discovery/pictures/waste-collector-v1.webp'), 768, 768),
  picture('lesson-options/waste-collector-view-2-v1', require('../../assets/discovery/pictures/waste-collector-view-2-v1.webp'), 768, 768),
  picture('lesson-options/waste-collector-view-3-v1', require('../../assets/discovery/pictures/waste-collector-view-3-v1.webp'), 768, 768),
  picture('lesson-options/ocean-v1', require('../../assets/discovery/pictures/ocean-v1.webp'), 768, 768),
  picture('lesson-options/island-v1', require('../../assets/discovery/pictures/island-v1.webp'), 768, 768),
  picture('lesson-options/river-v1', require('../../assets/discovery/pictures/river-v1.webp'), 640, 640),
  picture('lesson-options/desert-v1', require('../../assets/discovery/pictures/desert-v1.webp'), 768, 768),
  picture('real-media/pond', require('../../assets/discovery/pictures/pond.webp'), 690, 460),
  picture('real-media/mountain', require('../../assets/discovery/pictures/mountain.webp'), 690, 460),
  picture('real-media/forest', require('../../assets/discovery/pictures/forest.webp'), 690, 460),
  ...[...myDaySceneSvgs].map(([path, xml]): [string, LocalMedia] => [path, { xml, width: 320, height: 190 }]),
]);
