import { inks } from '../../../../pictures/palette';
import { box, dot, line, path } from '../../../../pictures/shapes';
import type { Item } from '../../home';
import type { KindOf } from '../../kinds';
import { wornColours } from '../../people';
import type { ItemLook } from '../look';

const { earth, cream, teal, honey, rose } = inks;

const states = [{}, { dirty: true }, { wrinkled: true }, { pressed: true }, { wet: true }] as const;

/** The brown spots, the creases of a crumpled thing and the one sharp crease of an ironed one. */
const marks = ({ dirty, wrinkled, pressed }: Item) =>
  (dirty ? dot(-7, -12, 4, earth[2]) + dot(6, -20, 3, earth[2]) + dot(5, -7, 2.4, earth[2]) : '') +
  (wrinkled ? line('M-12 -16L-6 -20L0 -15L6 -20L12 -15', '#2E2A3B', 2, 'opacity=".35"') : '') +
  (pressed ? line('M0 -28V-2', '#FFFFFF', 2, 'opacity=".8"') : '');

const top = (colour: string, more = ''): ItemLook => ({
  states,
  draw: (item) => path('M-9 -34H9L26 -24L20 -13L13 -17V0H-13V-17L-20 -13L-26 -24Z', colour) + more + marks(item),
});

const folded = (colour: string, stripe: string): ItemLook => ({
  states,
  draw: (item) => box(-22, -24, 44, 24, 5, colour) + box(-22, -10, 44, 5, 0, stripe) + marks(item),
});

export const clothesLooks: Readonly<Record<KindOf<'clothes'>, ItemLook>> = {
  shirt: top(wornColours.shirt),
  pyjamas: top(wornColours.pyjamas, line('M-12 -8H12M-12 -14H12', '#FFFFFF', 2, 'opacity=".5"') + dot(0, -23, 4, honey[1])),
  sock: { states, draw: (item) => path('M-9 -32H7V-14L20 -8Q24 0 14 0H-4Q-10 0 -9 -10Z', teal[1]) + box(-10, -34, 18, 7, 3, cream[0]) + marks(item) },
  towel: folded(teal[1], cream[0]),
  napkin: folded(cream[0], rose[1]),
  teaTowel: folded(cream[2], honey[2]),
};
