/** What lies over people and things: the front of the bath, quilts, steam. */
import { at, line } from '../../../pictures/shapes';
import { contentsOf, type Home, itemNamed } from '../home';
import { people } from '../people';
import { stationAt } from '../stations';
import { bathFront } from './stations/bathroom';
import { tuckedIn } from './stations/bedroom';

/**
 * The strands rise from about y 0 into negative y, so the steam grows upward from where it is
 * placed.
 */
const wisps = 'M-16 0q-9 -10 0 -20t0 -18M2 -6q-9 -10 0 -20t0 -18M20 0q-9 -10 0 -20t0 -18';
/** It must show before white tiles, too. */
const steam = `<g class="steams">${line(wisps, '#A9C3CF', 10, 'opacity=".6"') + line(wisps, '#FFFFFF', 5.5)}</g>`;

/**
 * Steam is joined last, so it drifts over quilts and bath. Each quilt is told whether another
 * covered sleeper has a greater y. Steam needs the hob on, the vessel standing there and something
 * inside it; 44 up clears the middle of the pot's mouth, at -28, by 16. Pan and pot must both
 * exist in the home, as their lookup is asserted.
 */
export function foreground(home: Home) {
  const bath = stationAt('bath');
  const sleepers = contentsOf(home, 'bed').filter(({ covered }) => covered);
  const quilts = sleepers.map(({ x, y, family }) => at(x, y, tuckedIn(sleepers.some((other) => other.y > y)), people[family ?? 0]!.scale));
  const steams = (['pan', 'pot'] as const).map((id) => {
    const vessel = itemNamed(home, id)!;
    return home.state.hob && vessel.in === 'hob' && contentsOf(home, id).length > 0 ? at(vessel.x, vessel.y - 44, steam) : '';
  });
  return at(bath.x, bath.y, bathFront(home.state.tubLevel === 1)) + quilts.join('') + steams.join('');
}
