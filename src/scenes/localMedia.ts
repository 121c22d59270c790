/** The pictures that lessons name by a media path. */
import type { ImageSourcePropType } from 'react-native';
import type { PicturePath } from '../content/mediaPath';
import { myDaySceneSvgs } from '../pictures/dayScenes/myDaySceneSvgs';

/**
 * A picture is either a bundled image or SVG text, never both. The `source?: undefined` in the SVG
 * half lets code test `media.source` before it knows which half it has; where that is undefined,
 * TypeScript knows that `xml` is there.
 */
type LocalMedia = { width: number; height: number } & ({ source: ImageSourcePropType } | { source?: undefined; xml: string });

/**
 * The size is written down by hand beside each file and is not read from it. When a file is
 * replaced by one of another shape, its numbers here have to be changed too.
 */
const picture = (source: ImageSourcePropType, width: number, height: number): LocalMedia => ({ source, width, height });
/**
 * For the square pictures of 768 by 768. A square one of another size, such as the river with 640
 * by 640, goes through `picture` with its own numbers.
 */
const square = (source: ImageSourcePropType) => picture(source, 768, 768);
/**
 * For photos in the shape 3:2, as 690 / 460 = 1.5. The sparrow poster is 640 by 360, which is
 * 16:9, and so gives its size itself.
 */
const wide = (source: ImageSourcePropType) => picture(source, 690, 460);

/**
 * The key is the path that a lesson names, and the `require` beside it is the file in the app; the
 * folders differ, only the file names agree. The Record type asks for an entry for every
 * `PicturePath` and refuses a key that is not one. Each `require` needs its path written out,
 * because the bundler finds the files by reading the code, so the paths cannot be put together
 * from the keys in a loop. Like names are different pictures: 'rice-v1.webp' is square,
 * 'rice.webp' is wide.
 */
const pictures: Readonly<Record<PicturePath, LocalMedia>> = {
  '/assets/lesson-options/scene-cat-v1.webp': square(require('../../assets/discovery/pictures/scene-cat-v1.webp')),
  '/assets/lesson-options/scene-dog-v1.webp': square(require('../../assets/discovery/pictures/scene-dog-v1.webp')),
  '/assets/lesson-options/scene-rabbit-v1.webp': square(require('../../assets/discovery/pictures/scene-rabbit-v1.webp')),
  '/assets/lesson-options/paddy-plant-v1.webp': square(require('../../assets/discovery/pictures/paddy-plant-v1.webp')),
  '/assets/lesson-options/rice-v1.webp': square(require('../../assets/discovery/pictures/rice-v1.webp')),
  '/assets/lesson-options/carrot-v1.webp': square(require('../../assets/discovery/pictures/carrot-v1.webp')),
  '/assets/lesson-options/milk-v1.webp': square(require('../../assets/discovery/pictures/milk-v1.webp')),
  '/assets/lesson-options/teacher-v1.webp': square(require('../../assets/discovery/pictures/teacher-v1.webp')),
  '/assets/lesson-options/teacher-view-2-v1.webp': square(require('../../assets/discovery/pictures/teacher-view-2-v1.webp')),
  '/assets/lesson-options/teacher-view-3-v1.webp': square(require('../../assets/discovery/pictures/teacher-view-3-v1.webp')),
  '/assets/lesson-options/farmer-v1.webp': square(require('../../assets/discovery/pictures/farmer-v1.webp')),
  '/assets/lesson-options/farmer-view-2-v1.webp': square(require('../../assets/discovery/pictures/farmer-view-2-v1.webp')),
  '/assets/lesson-options/farmer-view-3-v1.webp': square(require('../../assets/discovery/pictures/farmer-view-3-v1.webp')),
  '/assets/lesson-options/waste-collector-v1.webp': square(require('../../assets/discovery/pictures/waste-collector-v1.webp')),
  '/assets/lesson-options/waste-collector-view-2-v1.webp': square(require('../../assets/discovery/pictures/waste-collector-view-2-v1.webp')),
  '/assets/lesson-options/waste-collector-view-3-v1.webp': square(require('../../assets/discovery/pictures/waste-collector-view-3-v1.webp')),
  '/assets/lesson-options/books-v1.webp': square(require('../../assets/discovery/pictures/books-v1.webp')),
  '/assets/lesson-options/public-park-v1.webp': square(require('../../assets/discovery/pictures/public-park-v1.webp')),
  '/assets/lesson-options/library-v1.webp': square(require('../../assets/discovery/pictures/library-v1.webp')),
  '/assets/lesson-options/post-office-v1.webp': square(require('../../assets/discovery/pictures/post-office-v1.webp')),
  '/assets/lesson-options/ocean-v1.webp': square(require('../../assets/discovery/pictures/ocean-v1.webp')),
  '/assets/lesson-options/island-v1.webp': square(require('../../assets/discovery/pictures/island-v1.webp')),
  '/assets/lesson-options/river-v1.webp': picture(require('../../assets/discovery/pictures/river-v1.webp'), 640, 640),
  '/assets/lesson-options/desert-v1.webp': square(require('../../assets/discovery/pictures/desert-v1.webp')),
  '/assets/real-media/plant.webp': wide(require('../../assets/discovery/pictures/plant.webp')),
  '/assets/real-media/fish.webp': wide(require('../../assets/discovery/pictures/fish.webp')),
  '/assets/real-media/sparrow-video-poster.webp': picture(require('../../assets/discovery/pictures/sparrow-video-poster.webp'), 640, 360),
  '/assets/real-media/sparrow.webp': wide(require('../../assets/discovery/pictures/sparrow.webp')),
  '/assets/real-media/frog.webp': wide(require('../../assets/discovery/pictures/frog.webp')),
  '/assets/real-media/milk.webp': wide(require('../../assets/discovery/pictures/milk.webp')),
  '/assets/real-media/rice.webp': wide(require('../../assets/discovery/pictures/rice.webp')),
  '/assets/real-media/dal.webp': wide(require('../../assets/discovery/pictures/dal.webp')),
  '/assets/real-media/carrot.webp': wide(require('../../assets/discovery/pictures/carrot.webp')),
  '/assets/real-media/pond.webp': wide(require('../../assets/discovery/pictures/pond.webp')),
  '/assets/real-media/ant.webp': wide(require('../../assets/discovery/pictures/ant.webp')),
  '/assets/real-media/snake.webp': wide(require('../../assets/discovery/pictures/snake.webp')),
  '/assets/real-media/leaf.webp': wide(require('../../assets/discovery/pictures/leaf.webp')),
  '/assets/real-media/mountain.webp': wide(require('../../assets/discovery/pictures/mountain.webp')),
  '/assets/real-media/boat.webp': wide(require('../../assets/discovery/pictures/boat.webp')),
  '/assets/real-media/water.webp': wide(require('../../assets/discovery/pictures/water.webp')),
  '/assets/real-media/bus.webp': wide(require('../../assets/discovery/pictures/bus.webp')),
  '/assets/real-media/rabbit.webp': wide(require('../../assets/discovery/pictures/rabbit.webp')),
  '/assets/real-media/dog.webp': wide(require('../../assets/discovery/pictures/dog.webp')),
  '/assets/real-media/hen.webp': wide(require('../../assets/discovery/pictures/hen.webp')),
  '/assets/real-media/cat.webp': wide(require('../../assets/discovery/pictures/cat.webp')),
  '/assets/real-media/monument.webp': wide(require('../../assets/discovery/pictures/monument.webp')),
  '/assets/real-media/fort.webp': wide(require('../../assets/discovery/pictures/fort.webp')),
  '/assets/real-media/forest.webp': wide(require('../../assets/discovery/pictures/forest.webp')),
};

/**
 * Joins the bundled pictures and the drawn day scenes in one lookup. Its keys are plain strings,
 * so any path may be asked for, and one that is not listed gives undefined. Were a path in both,
 * the day scene would win, since a Map keeps the last value for a key. The scenes are spread into
 * an array first so that they can be mapped, and the written return type keeps each result a pair
 * of path and media instead of a loose array. Every scene is entered as 320 by 190.
 */
export const LOCAL_MEDIA_TABLE: ReadonlyMap<string, LocalMedia> = new Map([
  ...Object.entries(pictures),
  ...[...myDaySceneSvgs].map(([path, xml]): [string, LocalMedia] => [path, { xml, width: 320, height: 190 }]),
]);
