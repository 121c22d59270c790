/** How each thing of the catalogue looks: our own drawing, or an emoji's. */
import type { ExplorerEntry } from '../things/catalogue';
import type { Part, Picture } from './art';
import { build } from './things/build';
import { green } from './things/green';
import { moving } from './things/moving';
import { water } from './things/water';

/**
 * Where two groups use the same name, the later one wins.
 */
export const drawn: Readonly<Record<string, readonly Part[] | Picture>> = { ...green, ...water, ...build, ...moving };

export function pictureOf({ name, picture }: Pick<ExplorerEntry, 'name' | 'picture'>): Picture {
  const own = drawn[name];
  // Our own drawing goes before the emoji. A bare list of parts is wrapped as `still`, and a thing
  // with neither gets an empty picture.
  if (own) return 'still' in own ? own : { still: own };
  return { still: picture ? [{ emoji: picture, x: 0, y: 0, size: 1 }] : [] };
}

/**
 * Looks through the turning parts too. Our own shapes are arrays without an `emoji` key and drop
 * out.
 */
const borrowedBy = ({ still, turning = [] }: Picture) => [...still, ...turning.flatMap(({ parts }) => parts)].flatMap((part) => ('emoji' in part ? [part.emoji] : []));

/** All emoji that the page needs. */
export const borrowedEmoji = (entries: readonly ExplorerEntry[]) => [...new Set(entries.flatMap((entry) => borrowedBy(pictureOf(entry))))];
