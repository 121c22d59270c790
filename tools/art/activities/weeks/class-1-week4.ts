/** The market before a wedding: drums with rice, lamps over the street, and a golden shoe that somebody has chewed. */
import { inks } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at, each, shadow } from '../../shapes';
import type { Person } from '../../stories/figure';
import { aarav, arm, bubble, child, hanging, harjot, mother, zoya } from '../cast';
import { answer, moment, sad, table } from '../places';
import { thing } from '../thing';

const { honey, rose, sky, violet, earth, cream, teal, night } = inks;

/**
 * `anchor` is there for the card, where names line up at their left edge and hours at their right.
 */
const word = (text: string, x: number, y: number, size: number, colour: string, anchor = 'middle') => `<text x="${x}" y="${y}" text-anchor="${anchor}" font-family="sans-serif" font-weight="700" font-size="${size}" fill="${colour}">${text}</text>`;
/**
 * The wall has the same #FFE9C9 as `bites`, which look like missing pieces only in front of it. A
 * chewed heel therefore has to stay above the floor, which begins at y 134, and a new wall colour
 * has to go into both.
 */
const room = box(0, 0, 360, 190, 0, '#FFE9C9') + box(0, 138, 360, 52, 0, '#E8B98E') + box(0, 134, 360, 6, 0, '#D79F72');

/** Golden, with a toe that curls up. */
const goldenShoe = (x: number, y: number, size: number, more = '') =>
  at(x, y, path('M-50 -30Q-54 8 -44 14H34Q56 14 60 -8Q62 -26 50 -28Q56 -14 38 -14Q14 -14 2 -30Q-20 -18 -50 -30Z', honey[3]) + path('M-48 -28Q-52 4 -42 8H30Q50 8 55 -10Q50 -8 38 -9Q12 -10 1 -25Q-20 -13 -48 -28Z', honey[1]) + oval(-23, -27, 25, 6, rose[3]) + each([[-30, -4], [-14, 0], [2, -3], [18, 1]], ([dx, dy]) => dot(dx, dy, 3.4, rose[2])) + dot(52, -29, 5, rose[2]) + more, size);

const apart = { legs: [{ knee: [26, -60], foot: [30, -10] }, { knee: [-26, -60], foot: [-30, -10], toes: -1 }] } as const;

/**
 * Grains count from the middle of the drum, whose skin lies around y -10, and are drawn last.
 * Their turn comes from their index, 0, 47, 94, 141, then 188 % 180 = 8, so they look scattered
 * but come out the same in each build.
 */
const drum = (rice: readonly (readonly [number, number])[]) =>
  shadow(0, 58, 52, 7) + path('M-46 -8H46V40Q46 56 0 56T-46 40Z', rose[3]) + path('M-46 -8H30V46Q14 52 -10 51Q-46 50 -46 40Z', rose[2]) + line('M-46 4L-30 44L-12 10L8 50L26 9L44 40', cream[0], 4) + oval(0, -8, 48, 15, honey[3]) + oval(0, -10, 44, 12, '#FFF6E2') +
  rice.map(([x, y], i) => at(x, y, oval(0, 0, 6, 2.9, '#FFFFFF') + oval(0.6, 1, 5, 1.8, '#E7DCC6'), 1, (i * 47) % 180)).join('');
/**
 * The grains at rest, all inside the oval of the skin; `jumping` starts from these places.
 */
const flat = [[-30, -12], [-18, -6], [-8, -14], [4, -8], [14, -14], [24, -7], [32, -12], [-2, -3]] as const;
/**
 * Each grain rises by its own share of `height` and drifts outwards. At 18 the first goes from
 * (-30, -12) to (-33, -22.8), at 74 to about (-42, -56). The eight shares belong to the eight
 * grains of `flat`: a ninth grain would need a ninth share, and the `!` hides that from the
 * compiler.
 */
const jumping = (height: number) => flat.map(([x, y], i) => [x * (1 + height / 180), y - height * [0.6, 1, 0.75, 0.9, 0.5, 1, 0.7, 0.3][i]!] as const);
/**
 * At 74 the highest grain is 81 above the drum's origin at y 98, so at 17, still inside the card
 * of 160. A much greater height would throw it out at the top.
 */
const riceOn = (height: number) => answer(box(0, 0, 160, 160, 24, '#8CC6E2') + at(80, 98, drum(height ? jumping(height) : flat)));

/**
 * (x, y) is the point on the wire: the lamp hangs down from there, with its bulb between 10 and 38
 * below.
 */
const lamp = (x: number, y: number, colour: 'red' | 'yellow' | '?') => {
  // The question mark gets the yellow pair here as well, but its branch below doesn't use it.
  const [light, deep] = colour === 'red' ? ['#F0695E', '#C3473D'] : [honey[0], honey[1]];
  return colour === '?'
    ? at(x, y, box(-18, 6, 36, 40, 10, '#FFFFFF', 'opacity=".92"') + word('?', 0, 36, 28, violet[3]))
    : at(x, y, dot(0, 24, 21, light, 'opacity=".2"') + box(-5, 0, 10, 11, 3, '#C8CEDB') + path('M-6 10H6Q14 18 12 28Q9 38 0 38T-12 28Q-14 18 -6 10Z', deep) + oval(-4, 23, 4, 7, light));
};
/**
 * Windows come after the houses and have to lie under the roof above their x: the one at x 84
 * starts at y 110, below a roof at 92.
 */
const street = box(0, 0, 360, 190, 0, night[2]) + path('M0 112H62V92H120V118H196V86H262V110H306V96H360V190H0Z', night[3]) + each([[16, 128], [84, 110], [142, 136], [214, 106], [238, 106], [322, 116]], ([x, y]) => box(x, y, 13, 15, 2, honey[1], 'opacity=".75"'));
const lamps = (...colours: readonly ('red' | 'yellow' | '?')[]) => {
  // 15 stay free at both ends. Nine lamps are about 37 apart and eleven are 30, which is still
  // more than the 24 or so of a bulb.
  const step = 330 / colours.length;
  // The height of a lamp follows the wire exactly: a curve whose control point is 52 below its
  // ends sags by half of that, 26, in the middle. Of eleven lamps the sixth is at x 180 and y 52,
  // the first at x 30 and about y 34. A change to the wire needs the same change in this formula.
  return moment(street + line('M0 26Q180 78 360 26', '#0F1730', 3) + colours.map((colour, i) => { const x = 15 + step * (i + 0.5); return lamp(x, 26 + 26 * (1 - ((x - 180) / 180) ** 2), colour); }).join(''));
};

/**
 * The picture lies between the back and the seat in drawing order, so the seat covers what reaches
 * too low. The pale panel runs from 41 to 119 across and from 15 to 85 down; the two pictures of
 * `chair-both`, 40 wide, just fit into it.
 */
const chair = (picture: string) =>
  answer(shadow(80, 148, 46, 6) + box(38, 96, 9, 52, 4, earth[3]) + box(113, 96, 9, 52, 4, earth[3]) + box(34, 8, 92, 86, 14, earth[2]) + box(41, 15, 78, 70, 10, cream[0]) + picture + box(30, 90, 100, 17, 8, rose[3]) + box(30, 90, 92, 12, 6, rose[2]));

/** Seen from the front; `below` is what lies between its legs. */
const tableWith = (above: string, below: string) => answer(box(0, 0, 160, 160, 24, '#FFE9C9') + path('M0 122H160V136Q160 160 136 160H24Q0 160 0 136Z', '#E8B98E') + below + box(24, 68, 10, 76, 4, earth[3]) + box(126, 68, 10, 76, 4, earth[3]) + box(12, 58, 136, 14, 5, earth[2]) + above);
/**
 * The front of the bag starts at y 92. `in-the-bag` draws the shoe first, from about 75 to 97, so
 * the bag hides its sole and the upper part looks out.
 */
const bag = path('M54 92Q54 74 72 74T90 92', 'none', `stroke="${teal[3]}" stroke-width="5"`) + path('M40 92H104L98 142H46Z', teal[2]) + path('M84 92H104L98 142H82Z', teal[3]);

/**
 * The order of the replacements matters: the first writes #FFF3D2, and the third then turns the
 * strokes that have this colour by now into rose. Run earlier, it would miss those that the first
 * one changes.
 */
const groom: Person = { ...aarav, hair: 'turban', colour: rose[2], accent: honey[1], adult: true, shoes: 'bare', clothes: zoya.clothes.replace(/#8FCB86/g, '#FFF3D2').replace(/#62A765/g, '#E9CF9A').replace(/stroke="#FFF3D2"/g, `stroke="${rose[2]}"`), sleeve: '#FFF3D2', sleeveLength: 0.9, trousers: '#E9CF9A', trouserLength: 0.95 };
/** Bites out of the heel. */
const bites = each([[-54, -26, 7], [-53, -15, 6.4], [-54, -4, 6], [-43, -32, 6]], ([x, y, r]) => dot(x, y, r, '#FFE9C9'));
const paw = (x: number, y: number, turn: number) => at(x, y, thing('🐾', 0, 0, 30), 1, turn);

/** Paper flags from wall to wall. */
const garland = line('M0 10Q90 34 180 12T360 10', earth[2], 2.4) + Array.from({ length: 12 }, (_, i) => at(16 + i * 30, [15, 21, 24, 23, 19, 14, 11, 8, 8, 9, 10, 10][i]!, path('M-11 0H11L0 24Z', [rose[2], honey[1], teal[2], violet[1]][i % 4]!))).join('');

/**
 * In `lamps` the reds are followed by one, two and then three yellows; `more-lamps` repeats these
 * nine and adds a red, so the question mark stands for a yellow. In `chairs` the indices 2 and 8
 * put flowers on the chairs numbered 3 and 9. The woman in `aunty-and-ship` stands at y 226, below
 * the picture's edge at 190, and the table drawn after her covers her lower part.
 */
export default {
  'two-guests': moment(box(0, 0, 360, 190, 0, '#FFE9C9') + box(0, 84, 360, 106, 0, '#E8B98E') + box(0, 80, 360, 6, 0, '#D79F72') + box(6, 92, 178, 92, 10, sky[1]) + each([[28, 116], [68, 116], [120, 116], [160, 116], [28, 160], [68, 160], [120, 160], [160, 160]], ([x, y]) => thing('shoe', x, y, 38)) + child(harjot, 236, 178, -1, { ...apart, mouth: 'grin' }, 0.53) + child(zoya, 312, 178, -1, { ...apart, mouth: 'laugh' }, 0.53)),
  'dancing-rice': moment(box(0, 0, 360, 190, 0, '#8CC6E2') + path('M0 140Q180 124 360 140V190H0Z', '#6FAED0') + at(180, 118, drum(jumping(58)), 1.16) + line('M104 86l-16 -8M100 104H82M256 86l16 -8M260 104h18', '#FFFFFF', 5)),
  'rice-low': riceOn(18),
  'rice-high': riceOn(74),
  'rice-still': riceOn(0),
  plate: moment(table('#FFE0CC') + at(180, 116, oval(4, 18, 92, 20, '#2E2A3B', 'opacity=".14"') + oval(0, 6, 92, 34, '#8793A6') + oval(0, 0, 92, 34, '#C8CEDB') + oval(0, 2, 76, 25, '#AEB9C8') + oval(0, 4, 74, 23, '#E3E9F0') + oval(-24, -4, 26, 7, '#FFFFFF'), 1, -5) + line('M66 70Q50 92 62 118M48 60Q26 92 44 130M294 70Q310 92 298 118M312 60Q334 92 316 130', rose[2], 5)),
  lamps: lamps('red', 'yellow', 'red', 'yellow', 'yellow', 'red', 'yellow', 'yellow', 'yellow'),
  'more-lamps': lamps('red', 'yellow', 'red', 'yellow', 'yellow', 'red', 'yellow', 'yellow', 'yellow', 'red', '?'),
  chairs: moment(room + garland + Array.from({ length: 9 }, (_, i) => thing('chair', 22 + i * 39.5, 104, 50) + ([2, 8].includes(i) ? thing('🌼', 22 + i * 39.5, 74, 26) : '') + word(String(i + 1), 22 + i * 39.5, 164, 22, '#6F3F2A')).join('')),
  'one-shoe': moment(room + each([[0], [1], [2], [3], [4], [5], [6], [7], [8]], ([i]) => thing('🌼', 10 + Number(i) * 42.5, 12 + (Number(i) % 2) * 7, 26)) + child(groom, 178, 178, 1, { ...sad, look: [0.3, 0.9], arms: [arm([56, -160], [70, -110], 'open'), arm([-56, -160], [-70, -110], 'open')] }, 0.5) + goldenShoe(164, 172, 0.3) + word('?', 232, 172, 40, rose[2])),
  found: moment(room + goldenShoe(150, 112, 1.7, bites) + each([[44, 126], [56, 132], [36, 136]], ([x, y]) => dot(x, y, 3, honey[2])) + paw(258, 166, 80) + paw(296, 150, 70) + paw(334, 160, 84)),
  price: moment(room + shadow(100, 150, 70, 7) + shadow(262, 150, 70, 7) + goldenShoe(96, 132, 1.14, bites) + goldenShoe(258, 132, 1.14) + line('M155 100Q152 70 160 48', earth[3], 3) + path('M166 12H254V54H166L150 33Z', rose[2]) + path('M169 16H250V50H169L156 33Z', cream[0]) + dot(168, 33, 3.6, rose[2]) + word('₹50', 212, 43, 27, violet[3])),
  'shoe-talks': moment(room + goldenShoe(104, 150, 1.2, dot(20, -6, 3.4, '#2E2A3B') + dot(34, -7, 3.4, '#2E2A3B') + path('M18 1q9 8 18 0Z', '#8C3345')) + bubble(252, 58, [-92, 86], each([[-40], [0], [40]], ([x]) => dot(Number(x), 0, 10, violet[2])), 0.8)),
  'aunty-and-ship': moment(room + child(mother, 180, 226, 1, { mouth: 'gasp', brows: 'up', look: [0, 0.9], arms: [hanging, hanging] }, 0.66) + box(40, 152, 280, 14, 6, earth[2]) + box(54, 164, 12, 30, 3, earth[3]) + box(294, 164, 12, 30, 3, earth[3]) + oval(180, 149, 66, 10, '#AEB9C8') + oval(180, 147, 62, 8, '#E3E9F0') + thing('🚢', 180, 119, 62)),
  card: moment(
    table('#FBDCE2') + box(52, 12, 264, 172, 12, '#2E2A3B', 'opacity=".12"') + box(48, 8, 264, 172, 12, rose[2]) + box(56, 16, 248, 156, 8, cream[0]) +
      each([['Wedding', 6, 60], ['Food', 7, 104], ['Band', 8, 148]], ([text, hour, y]) => word(String(text), 74, Number(y), 29, violet[3], 'start') + word(`at ${hour}`, 286, Number(y), 29, rose[3], 'end')),
  ),
  'chair-fish': chair(thing('fish', 80, 50, 56)),
  'chair-both': chair(thing('fish', 62, 38, 40) + thing('🍛', 98, 62, 40)),
  'chair-dish': chair(thing('🍛', 80, 50, 56)),
  'under-the-table': tableWith('', goldenShoe(80, 132, 0.62)),
  'in-the-bag': tableWith('', goldenShoe(74, 90, 0.5) + bag),
  'on-the-table': tableWith(goldenShoe(80, 49, 0.62), ''),
};
