/** Where Tara’s kite came down. */
import { line, oval, path } from '../../../../src/pictures/shapes';
import { cloud } from '../../shapes';
import { arm, child, hanging, kite, tara } from '../cast';
import { moment, outdoors, sad } from '../places';
import { thing } from '../thing';

/**
 * Draws a single scene of a child holding a string that runs to a kite in a pond. The order of
 * painting does the work: water, string and flattened kite come first, then a half-clear oval in
 * the water's own colour covers the kite's lower part so that it looks sunk. The string starts at
 * 118, 112 because the gripping hand, at 70, -158 in the child's own units and scaled by 0.46 from
 * 88, 184, ends up near 120, 111. Moving the child or the arm means moving that start too.
 */
export default {
  'in-the-pond': moment(
    outdoors() + cloud(60, 32, 0.5) + cloud(290, 26, 0.4) + path('M168 128Q226 108 300 112T374 124V194H190Q146 158 168 128Z', '#7CC0E3') + line('M196 136h30M318 134h26M214 178h34', '#DDF0FA', 3.4) +
      line('M118 112Q150 168 200 156T256 150', '#FFFFFF', 2.6) + `<g transform="translate(278 146) scale(1 .62)">${kite(0, 0, 0.62)}</g>` + oval(278, 158, 42, 8, '#7CC0E3', 'opacity=".72"') + line('M236 160q8 5 18 5M304 166q10 0 18 -6', '#DDF0FA', 3.4) +
      thing('lotus', 334, 160, 30) + thing('🐸', 186, 128, 24) + child(tara, 88, 184, 1, { ...sad, look: [0.8, 0.6], tilt: 6, arms: [arm([50, -150], [70, -158], 'grip'), hanging] }, 0.46),
  ),
};
