/** The packaged pictures of the stories that the app carries. */
import type { ImageSourcePropType } from 'react-native';

/** One picture holds all scenes of a story, by the name that its scene plan gives. */
export const storySceneAtlases: Readonly<Record<string, ImageSourcePropType>> = {
  'tara-scenes-v2.jpg': require('../../../assets/content/story-scenes/tara-scenes-v2.jpg'),
  'nimo-scenes-v2.jpg': require('../../../assets/content/story-scenes/nimo-scenes-v2.jpg'),
  'butterfly-scenes-v2.jpg': require('../../../assets/content/story-scenes/butterfly-scenes-v2.jpg'),
  'bridge-scenes-v2.jpg': require('../../../assets/content/story-scenes/bridge-scenes-v2.jpg'),
  'ducks-scenes-v2.jpg': require('../../../assets/content/story-scenes/ducks-scenes-v2.jpg'),
  'golu-scenes-v1.webp': require('../../../assets/content/story-scenes/golu-scenes-v1.webp'),
  'chukchuk-scenes-v2.jpg': require('../../../assets/content/story-scenes/chukchuk-scenes-v2.jpg'),
  'moon-scenes-v1.webp': require('../../../assets/content/story-scenes/moon-scenes-v1.webp'),
  'robot-scenes-v2.jpg': require('../../../assets/content/story-scenes/robot-scenes-v2.jpg'),
};

/**
 * `key` is the path of the packaged file as text, while `image` is what `require` gave for that
 * file. The size is written down, so a layout can know it before the picture is loaded.
 */
interface StoryPreview {
  key: string;
  image: ImageSourcePropType;
  width: number;
  height: number;
}

/**
 * Puts the three sizes of one cover together, narrowest first; `storyCover` relies on that order
 * when it takes the last one. The name goes only into the keys. The pictures come in as arguments
 * because the bundler resolves `require` ahead of time and needs a literal path, so a path built
 * from the name would not be found. Nothing compares the two: a name that differs from the
 * required files gives keys that point elsewhere. The heights keep the 3:2 shape, cut to whole
 * numbers: 640 × 2 / 3 is 426.67 and becomes 426.
 */
const previews = (name: string, small: ImageSourcePropType, middle: ImageSourcePropType, large: ImageSourcePropType): StoryPreview[] => [
  { key: `assets/content/story-previews/${name}-storybook-v1-320.jpg`, image: small, width: 320, height: 213 },
  { key: `assets/content/story-previews/${name}-storybook-v1-640.jpg`, image: middle, width: 640, height: 426 },
  { key: `assets/content/covers/${name}-storybook-v1.webp`, image: large, width: 960, height: 640 },
];

/** The cover of each story in three sizes, the narrowest first. */
export const storyPreviewImages: Readonly<Record<string, readonly StoryPreview[]>> = {
  'e57f28f7-79d6-4870-bd3b-161d14c36147': previews(
    'tara',
    require('../../../assets/content/story-previews/tara-storybook-v1-320.jpg'),
    require('../../../assets/content/story-previews/tara-storybook-v1-640.jpg'),
    require('../../../assets/content/covers/tara-storybook-v1.webp'),
  ),
  'ed79fe39-644e-4307-a743-bcda2bebaba3': previews(
    'nimo',
    require('../../../assets/content/story-previews/nimo-storybook-v1-320.jpg'),
    require('../../../assets/content/story-previews/nimo-storybook-v1-640.jpg'),
    require('../../../assets/content/covers/nimo-storybook-v1.webp'),
  ),
  '5f9c7c4f-3457-4e3f-ac2d-9e10677eac49': previews(
    'butterfly',
    require('../../../assets/content/story-previews/butterfly-storybook-v1-320.jpg'),
    require('../../../assets/content/story-previews/butterfly-storybook-v1-640.jpg'),
    require('../../../assets/content/covers/butterfly-storybook-v1.webp'),
  ),
  'bridge-friends': previews(
    'bridge',
    require('../../../assets/content/story-previews/bridge-storybook-v1-320.jpg'),
    require('../../../assets/content/story-previews/bridge-storybook-v1-640.jpg'),
    require('../../../assets/content/covers/bridge-storybook-v1.webp'),
  ),
  'duck-umbrella-en': previews(
    'ducks',
    require('../../../assets/content/story-previews/ducks-storybook-v1-320.jpg'),
    require('../../../assets/content/story-previews/ducks-storybook-v1-640.jpg'),
    require('../../../assets/content/covers/ducks-storybook-v1.webp'),
  ),
  'e3ad35a6-cdb2-498e-9d38-a22414ebea0e': previews(
    'golu',
    require('../../../assets/content/story-previews/golu-storybook-v1-320.jpg'),
    require('../../../assets/content/story-previews/golu-storybook-v1-640.jpg'),
    require('../../../assets/content/covers/golu-storybook-v1.webp'),
  ),
  'd0efd25c-2ab3-421e-939c-c2441c375eba': previews(
    'chukchuk',
    require('../../../assets/content/story-previews/chukchuk-storybook-v1-320.jpg'),
    require('../../../assets/content/story-previews/chukchuk-storybook-v1-640.jpg'),
    require('../../../assets/content/covers/chukchuk-storybook-v1.webp'),
  ),
  'cbd5cbf7-05b8-4ed3-a87c-26acf1401813': previews(
    'moon',
    require('../../../assets/content/story-previews/moon-storybook-v1-320.jpg'),
    require('../../../assets/content/story-previews/moon-storybook-v1-640.jpg'),
    require('../../../assets/content/covers/moon-storybook-v1.webp'),
  ),
  'literal-robot-en': previews(
    'robot',
    require('../../../assets/content/story-previews/robot-storybook-v1-320.jpg'),
    require('../../../assets/content/story-previews/robot-storybook-v1-640.jpg'),
    require('../../../assets/content/covers/robot-storybook-v1.webp'),
  ),
};

/**
 * Must stay a key of `storyPreviewImages`: the `!` in `storyCover` silences the compiler, so
 * removing that entry would make the fallback throw at run time.
 */
const firstCover = 'e57f28f7-79d6-4870-bd3b-161d14c36147';

/** Any other story gets the first cover. */
export function storyCover(story: string | { id: string }) {
  // Callers may pass a bare id or anything that carries one, such as a whole story.
  const id = typeof story === 'string' ? story : story.id;
  // `Object.hasOwn` looks at the table's own keys only. With a plain lookup an id such as
  // "constructor" would find a member inherited from `Object.prototype` and not fall back.
  // `at(-1)` picks the widest size, so "bridge-friends" gives its 960 × 640 picture, and an
  // unknown id gives the 960 × 640 picture of the first cover.
  return storyPreviewImages[Object.hasOwn(storyPreviewImages, id) ? id : firstCover]!.at(-1)!.image;
}
