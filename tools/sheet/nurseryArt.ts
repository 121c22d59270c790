/** Every name of the nursery art, and what its modifiers make of it. */
import { nurseryArtSvg } from '../../src/pictures/nurseryArt';

/**
 * Names are parted by single spaces, and a hyphen joins a modifier to its word, as in `red-apple`.
 * There are 73, and the default sheet takes 6 × 12 = 72, so the last, `letter-s`, stands alone on
 * a second sheet.
 */
const names =
  'apple orange banana tomato carrot bean ball teddy cup block coin bell lamp basket soil pot plant sprout root bud flower leaf twig trowel can stone wood sun rain water moon cat bird bee butterfly rabbit nest circle square triangle mother father grandma grandpa sister brother friend aunt uncle guardian snack clap wash dry red-apple yellow-apple blue-apple red-ball yellow-ball blue-ball red-flower yellow-flower blue-flower red-banana yellow-banana blue-banana blue-circle red-square small-teddy medium-teddy letter-a letter-m letter-s';

export default names.split(' ').map((name) => ({ name, svg: nurseryArtSvg(name) }));
