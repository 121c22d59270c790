/*
 * Gathers the forest drawings under their names and merges two motion tables into one; if both
 * ever held the same key, the giants' entry would win.
 */
import { lion, tiger } from './forest/bigCats';
import { banyan, butterfly, canopyMotions, croc, monkey, owl, peacock, snake } from './forest/canopy';
import { bear, elephant, giantMotions, giraffe, rhino } from './forest/giants';
import { deer, zebra } from './forest/runners';
import type { PlaceArt } from './placeArt';

export const forestArt: PlaceArt = {
  drawings: { banyan, owl, monkey, peacock, butterfly, elephant, giraffe, lion, tiger, rhino, deer, bear, zebra, croc, snake },
  motions: { ...canopyMotions, ...giantMotions },
};
