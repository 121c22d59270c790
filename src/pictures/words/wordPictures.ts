/*
 * Wraps drawn fragments into complete SVG documents while the module loads, and keys them by word.
 */
import { nurseryArtBody } from '../nurseryArt';
import { objectAt } from '../objects/pictureSvg';
import { round } from '../svgText';
import { hug, jump, sat } from './people';
import { big, tiny } from './sizes';
import { bed, bridge, crow, day, feet, grain, nail, pan, pin, red, rose, sheep, shop, table, tin } from './things';

/**
 * The shorthand turns each variable name into its lookup word, so renaming an import changes the
 * key. Values are inner markup only.
 */
const drawings = {
  sat, hug, jump, big, tiny, bed, bridge, crow, day, feet, grain, nail, pan, pin, red, rose, sheep, shop, table, tin,
  'water-tap': objectAt('tap', 50, 52, 0.66),
  glad: nurseryArtBody('friend'),
};

/** The practice words that nothing else in the library shows. */
export const WORD_PICTURES: ReadonlyMap<string, string> = new Map(
  Object.entries(drawings).map(([name, art]) => [name, `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><g ${round}>${art}</g></svg>`]),
);
