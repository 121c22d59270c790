/** What lies over people and things: the front of the bath, quilts, steam. */
import { inks } from '../../../pictures/palette';
import { box, line } from '../../../pictures/shapes';
import { contentsOf, type Home, itemNamed } from '../home';
import { people } from '../people';
import { stationAt } from '../stations';
import { bathFront } from './stations/bathroom';

const { violet } = inks;

const at = (x: number, y: number, body: string) => `<g transform="translate(${x} ${y})">${body}</g>`;

export function foreground(home: Home) {
  const bath = stationAt('bath');
  const quilts = contentsOf(home, 'bed').filter(({ covered }) => covered).map(({ x, y, family }) => {
    const { scale } = people[family ?? 0]!;
    return at(x, y, `<g transform="scale(${scale})">${box(-84, -30, 92, 42, 14, violet[1])}${line('M-62 -28V10M-38 -28V10M-14 -28V10', violet[2], 3)}</g>`);
  });
  const steam = (['pan', 'pot'] as const).map((id) => {
    const vessel = itemNamed(home, id)!;
    const steams = home.state.hob && vessel.in === 'hob' && contentsOf(home, id).length > 0;
    return steams ? at(vessel.x, vessel.y - 48, `<g class="steams">${line('M-9 0q-8 -10 0 -20M9 -4q-8 -10 0 -20', '#FFFFFF', 5, 'opacity=".85"')}</g>`) : '';
  });
  return at(bath.x, bath.y, bathFront(home.state.tubLevel === 1)) + quilts.join('') + steam.join('');
}
