/** What lies over people and things: the front of the bath, quilts, steam. */
import { at, line } from '../../../pictures/shapes';
import { contentsOf, type Home, itemNamed } from '../home';
import { people } from '../people';
import { stationAt } from '../stations';
import { bathFront } from './stations/bathroom';
import { tuckedIn } from './stations/bedroom';

const steam = `<g class="steams">${line('M-14 0q-9 -10 0 -20t0 -18M2 -6q-9 -10 0 -20t0 -18M18 0q-9 -10 0 -20t0 -18', '#FFFFFF', 6, 'opacity=".8"')}</g>`;

export function foreground(home: Home) {
  const bath = stationAt('bath');
  const quilts = contentsOf(home, 'bed').filter(({ covered }) => covered).map(({ x, y, family }) => at(x, y, tuckedIn, people[family ?? 0]!.scale));
  const steams = (['pan', 'pot'] as const).map((id) => {
    const vessel = itemNamed(home, id)!;
    return home.state.hob && vessel.in === 'hob' && contentsOf(home, id).length > 0 ? at(vessel.x, vessel.y - 44, steam) : '';
  });
  return at(bath.x, bath.y, bathFront(home.state.tubLevel === 1)) + quilts.join('') + steams.join('');
}
