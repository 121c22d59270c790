/** The whole picture library, then the things that lessons find by name. */
import { EMOJI_PICTURES } from '../../src/pictures/emojiPictures';
import { OBJECT_PICTURES } from '../../src/pictures/objects/objectPictures';
import { SIMPLE_OBJECT_PICTURES } from '../../src/pictures/objects/simpleObjects';
import { PICTURE_LIBRARY } from '../../src/pictures/pictureLibrary';

/**
 * Finds a label by the picture's source. Where several emoji share a source, the last label stays.
 */
const labels = new Map([...EMOJI_PICTURES.values()].map(({ src, label }) => [src, label]));

/**
 * The library is keyed by source, so a picture that has no emoji label is shown under the source
 * itself.
 */
export default [
  ...[...OBJECT_PICTURES].map(([name, svg]) => ({ name, svg })),
  ...[...SIMPLE_OBJECT_PICTURES].map(([name, svg]) => ({ name, svg })),
  ...PICTURE_LIBRARY.keys().map((source) => ({ name: labels.get(source) ?? source, svg: PICTURE_LIBRARY.get(source)! })),
];
