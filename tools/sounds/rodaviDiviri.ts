/** The sounds of the paper world's things. */
import { feet, voices } from './rodaviDiviri/creatures';
import type { Clips } from './rodaviDiviri/families';
import { house, playthings } from './rodaviDiviri/house';
import { machines } from './rodaviDiviri/machines';
import { waters } from './rodaviDiviri/waters';

/**
 * Where two groups share a name the later one wins, so the order of the spreads matters for
 * repeated names.
 */
export const rodaviDiviriSounds: Clips = { ...voices, ...feet, ...waters, ...house, ...playthings, ...machines };
