/** The illustrations that lessons name by a media path. */
import { high, side, wide } from './discovery/kit';
import { lands, riverPicture } from './discovery/lands';
import { people } from './discovery/people';
import type { Drawing } from './drawing';
import { picture } from './shapes';

const drawing = (name: string, width: number, height: number, body: string): Drawing => ({ file: `discovery/pictures/${name}.webp`, width, height, svg: picture(width, height, body) });

/** Those with a version in their name are square. */
export const drawings: Drawing[] = [
  ...Object.entries({ ...people, ...lands }).map(([name, body]) => (name.endsWith('-v1') ? drawing(name, side, side, body) : drawing(name, wide, high, body))),
  drawing('river-v1', riverPicture.side, riverPicture.side, riverPicture.body),
];
