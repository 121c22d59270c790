/*
 * Turns clothes and household cloths into SVG strings. Two factories do most of the work: one cuts
 * a garment with sleeves, the other a cloth that changes shape with the place it is in, while the
 * sock is drawn by hand. All of them share one list of states and finish with the same marks for
 * dirt, creases and pressing, painted last so that they lie over every trimming.
 */
import { inks } from '../../../../pictures/palette';
import { box, dot, line, oval, path } from '../../../../pictures/shapes';
import type { Item } from '../../home';
import type { KindOf } from '../../kinds';
import { wornColours } from '../../people';
import type { ItemLook } from '../look';
import { shade } from '../shade';
import { fivePointed } from '../star';

const { earth, cream, teal, honey, rose, sky } = inks;

const states = [{ dirty: false }, { dirty: true }, { dirty: false, wrinkled: true }, { dirty: false, pressed: true }, { dirty: false, wet: true }] as const;

/**
 * One set of blots serves every garment, so it keeps to the middle, about x -15 to 12 and y -27 to
 * -4; a new shape should have cloth there.
 */
const mud = oval(-9, -12, 6, 4.6, earth[2]) + oval(7, -23, 4.6, 3.6, earth[2]) + oval(8, -7, 4, 3, earth[2]) + dot(-4, -22, 2, earth[2]) + dot(-2, -6, 1.8, earth[2]);
const crumpled = line('M-15 -19L-9 -14L-3 -20L3 -14L9 -20L15 -15M-13 -8L-7 -4L-1 -9L5 -4L11 -8', '#4A1F3A', 2.2, 'opacity=".42"');
const crease = line('M-7 -23V-4M7 -23V-4', '#FFFFFF', 2.6, 'opacity=".85"');
/**
 * The three flags are tested apart, so marks can pile up, and a flag that is not set adds nothing.
 * Being wet leaves no mark here.
 */
const marks = ({ dirty, wrinkled, pressed }: Item) => (dirty ? mud : '') + (wrinkled ? crumpled : '') + (pressed ? crease : '');

/**
 * The trimming in `more` goes over the shading but under the marks, so mud also covers collar and
 * pocket.
 */
const top = (colour: string, more: string): ItemLook => ({
  states,
  draw: (item) =>
    path('M-9 -43Q0 -37 9 -43L17 -40Q28 -35 31 -23L20 -18L17 -22V-2Q17 1 14 1H-14Q-17 1 -17 -2V-22L-20 -18L-31 -23Q-28 -35 -17 -40Z', colour) +
    shade('M9 -43L17 -40Q28 -35 31 -23L20 -18L17 -22V-2Q17 1 14 1H8Q12 -20 9 -43Z') +
    more +
    marks(item),
});

/**
 * `in` is a reserved word and cannot name a variable, hence the renaming. Any other place, or
 * none, gives the folded shape.
 */
const hangs = ({ in: place }: Item) => place === 'line' || place === 'rail';

/** Folded to a soft pile; over a line or a rail it hangs. */
const cloth = (colour: string, back: string, stripe: string, print = ''): ItemLook => ({
  states,
  // The brackets round the choice matter: without them the marks would join only the folded
  // branch. Folded, the print shrinks to three quarters and shifts, so its corner at -8,-26 lands
  // at -12,-16.5 on the pile.
  draw: (item) =>
    (hangs(item)
      ? path('M-20 -45H20V-1Q10 2 0 -1Q-10 2 -20 -1Z', colour) + path('M-20 -12Q-10 -9 0 -12Q10 -9 20 -12V-7Q10 -4 0 -7Q-10 -4 -20 -7Z', stripe) + shade('M9 -45H20V-1Q14 1 9 1Z') + print
      : path('M-24 -12H24Q28 -6 24 1H-24Q-28 -6 -24 -12Z', back) +
        path('M-22 -25H22Q28 -18 23 -11H-24Q-28 -18 -22 -25Z', colour) +
        path('M10 -25H17Q22 -18 17 -11H10Q15 -18 10 -25ZM12 -11H18Q21 -5 18 1H12Q15 -5 12 -11Z', stripe) +
        line('M-22 -11H22', '#4A1F3A', 1.6, 'opacity=".2"') +
        `<g transform="translate(-6 3) scale(.75)">${print}</g>`) + marks(item),
});

/**
 * Shirt and pyjamas take their colours from the people's own clothes, so a change there shows here
 * as well.
 */
export const clothesLooks: Readonly<Record<KindOf<'clothes'>, ItemLook>> = {
  shirt: top(wornColours.shirt, path('M-10 -43L0 -33L10 -43L6 -46H-6Z', cream[0]) + box(4, -26, 9, 9, 2, '#FFFFFF', 'opacity=".5"') + [-26, -17, -8].map((y) => dot(0, y, 1.7, cream[0])).join('')),
  pyjamas: top(wornColours.pyjamas, line('M-8 -42Q0 -36 8 -42', cream[0], 3) + path('M-17 -11H17V-7H-17ZM-17 -4H17V-2Q17 0 16 0H-16Q-17 0 -17 -2Z', '#FFFFFF', 'opacity=".6"') + fivePointed(0, -23, 9.5, honey[1])),
  sock: {
    states,
    draw: (item) =>
      path('M-14 -40H7V-19L21 -12Q29 -3 17 1H-4Q-15 0 -14 -14Z', teal[1]) + path('M13 -16L21 -12Q29 -3 17 1H11Q18 -5 13 -16Z', rose[2]) + path('M-14 -33H7V-27H-14ZM-14 -22H7V-17L8 -16H-14Z', cream[0]) + box(-16, -45, 25, 9, 4, rose[2]) + shade('M2 -36H7V-19L21 -12Q27 -5 20 0Q8 -12 2 -14Z', 0.1) + marks(item),
  },
  towel: cloth(sky[1], sky[2], '#FFFFFF'),
  napkin: cloth(cream[0], cream[3], rose[2]),
  teaTowel: cloth(honey[0], honey[1], teal[2], path('M-8 -26H6Q6 -16 2 -15H-4Q-8 -16 -8 -26Z', teal[2]) + path('M6 -24q6 0 4 4q-2 2 -5 2', 'none', `stroke="${teal[2]}" stroke-width="2"`)),
};
