/** The illustrations that lessons name by a media path. */
import { animals } from './discovery/animals';
import { food } from './discovery/food';
import { high, side, wide } from './discovery/kit';
import { lands, riverPicture } from './discovery/lands';
import { people } from './discovery/people';
import { places } from './discovery/places';
import type { Drawing } from './drawing';
import { picture } from './shapes';

/**
 * Gathers the groups of named SVG bodies into one list of drawings, each with a file path, a size
 * and finished markup. A picture's key becomes its file name, and the key's ending picks its size.
 * The groups are spread into one object, so a key repeated in a later group replaces the earlier
 * body.
 */
const drawing = (name: string, width: number, height: number, body: string): Drawing => ({ file: `discovery/pictures/${name}.webp`, width, height, svg: picture(width, height, body) });

/** Those with a version in their name are square. */
export const drawings: Drawing[] = [
  ...Object.entries({ ...animals, ...food, ...people, ...places, ...lands }).map(([name, body]) => (name.endsWith('-v1') ? drawing(name, side, side, body) : drawing(name, name.endsWith('poster') ? 640 : wide, name.endsWith('poster') ? 360 : high, body))),
  drawing('river-v1', riverPicture.side, riverPicture.side, riverPicture.body),
];
