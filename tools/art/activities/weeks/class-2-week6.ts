/** The school garden: a seesaw that weighs, a bean in a glass, a snail on the wall, and a scarecrow whom the birds love. */
import { inks } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at, cloud, each } from '../../shapes';
import { ribbon, type Width } from '../../stories/pen';
import { answer, moment, outdoors } from '../places';
import { thing } from '../thing';

const { leaf: green, sky, honey, rose, earth, violet, teal } = inks;
const ink = '#2E2A3B';
/**
 * Lighter tone first. `seed` paints its whole outline in the second and lays the first over it, so
 * swapping them would turn the shading round.
 */
const bean = ['#B4644A', '#8E4934'] as const;

const write = (text: string | number, x: number, y: number, fill: string, size: number) => `<text x="${x}" y="${y}" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="${size}" fill="${fill}">${text}</text>`;

/**
 * `size` is a factor here, with 1 giving a melon 80 wide, whereas the functions made by `picture`
 * pass theirs on to `thing` as a size like 28. The parameters look alike, so the compiler won't
 * notice if one is given the other's kind of number.
 */
const melon = (x: number, y: number, size: number) => at(x, y, oval(0, 0, 40, 34, green[3]) + oval(-3, -3, 35, 29, green[2]) + line('M-24 -22Q-34 0 -24 20M-6 -30Q-12 0 -6 28M14 -28Q14 0 12 26', green[3], 5) + oval(-16, -14, 8, 5, green[1]) + line('M0 -32q2 -8 9 -9', earth[3], 4), size);
/**
 * Fixes the kind and returns a function with the same parameters as `melon`, which is the form
 * `pile` asks for.
 */
const picture = (kind: string) => (x: number, y: number, size: number) => thing(kind, x, y, size);
const potato = picture('🥔');
/** In rows of at most `across`, piled from the plank upwards. */
const pile = (drawn: typeof melon, count: number, across: number, size: number, step = size * 1.040) =>
  Array.from({ length: count }, (_, i) => {
    // How many lie in this row: `across`, or what is left over in the last one. Thirteen potatoes
    // in rows of five give 5, 5 and 3.
    const full = Math.min(across, count - Math.floor(i / across) * across);
    // Each row is centred by its own count, so a short top row sits in the middle: three potatoes
    // of size 26 go at -27.04, 0 and 27.04. The lowest row is 0.4 of a size above the plank, and
    // each further row climbs 0.84, less than a full size, so that the rows nestle into each
    // other.
    return drawn(((i % across) - (full - 1) / 2) * step, -size * 0.4 - Math.floor(i / across) * size * 0.84, size);
  }).join('');
/** What stands on each end of the plank; `tip` turns it. */
const seesaw = (x: number, y: number, left: string, right: string, tip = 0, reach = 104) =>
  path(`M${x} ${y - 4}L${x + 20} ${y + 36}H${x - 20}Z`, rose[3]) + path(`M${x} ${y - 4}L${x + 6} ${y + 36}H${x - 20}Z`, rose[2]) +
  at(x, y, at(-reach * 0.84, -5, left) + at(reach * 0.84, -5, right) + box(-reach * 1.54, -5, reach * 3.080, 10, 5, honey[3]) + box(-reach * 1.54, -5, reach * 3.080, 6, 3, honey[1]), 1, tip);
/**
 * `y` is the foot, like the plank level that `seesaw` gives its loads, so asked(0, 0) can stand in
 * for a pile. The card floats 4 units above it.
 */
const asked = (x: number, y: number) => box(x - 24, y - 46, 48, 42, 11, honey[1]) + write('?', x, y - 14, ink, 31);

/** It grows thinner towards its tip, and has fine hairs. */
const root = (points: readonly Width[], hairs: string) => line(hairs, '#D9B27A', 2) + path(ribbon(...points.map(([x, y, half]): Width => [x, y, half + 1.4])), '#C08A4C') + path(ribbon(...points), '#F7E2B8');
/**
 * Drawn about its own middle. Where a root or shoot grows from it, the seed must be added after
 * them to hide where they begin.
 */
const seed = (x: number, y: number, size = 1, turn = 0) => at(x, y, path('M-26 -4Q-24 -22 0 -20T26 -2Q26 16 12 16Q4 14 0 8Q-8 18 -18 14Q-27 8 -26 -4Z', bean[1]) + path('M-26 -4Q-24 -22 0 -20T20 -6Q8 -12 -6 -6T-24 4Z', bean[0]) + oval(-8, -13, 7, 3, '#D98E70'), size, turn);
/**
 * The origin is the foot of the shoot; it rises from there and bends over to the right.
 */
const shoot = (x: number, y: number, size: number) => at(x, y, line('M0 0Q-6 -18 4 -34Q12 -42 18 -32', green[2], 8), size);
/**
 * `inside` counts from the middle of the sheet, not from the scene, so the bean at (0, 4) is in
 * the same spot on day 1 and day 3. Sheets are 104 wide and stand 116 apart.
 */
const sheet = (x: number, day: number, inside: string) => at(x, 92, box(-50, -70, 104, 150, 6, ink, 'opacity=".1"') + box(-52, -74, 104, 150, 6, '#FFFFFF') + write(`Day ${day}`, 0, -52, violet[3], 18) + inside);
/** It lies on its side, the opening to the right; down is down all the same. */
const fallenGlass = (points: readonly Width[], hairs: string) =>
  answer(box(0, 0, 160, 160, 22, teal[0]) + box(0, 130, 160, 12, 0, earth[1]) + path('M0 140H160Q160 160 138 160H22Q0 160 0 140Z', earth[2]) + path('M14 46Q14 38 22 37L138 22Q148 76 138 130L22 130Q14 130 14 122Z', '#FFFFFF', 'opacity=".7"') + path('M14 46Q14 38 22 37L32 36V130H22Q14 130 14 122Z', '#A9D6EF') + oval(138, 76, 13, 54, '#C9E4EC') + oval(139, 76, 9, 48, teal[0]) + root(points, hairs) + seed(56, 82, 0.9, 90) + line('M46 46L112 38', '#FFFFFF', 5));
/**
 * Only `x` moves the jar; heights stay those of the scene, with the mouth at 36 and the base at
 * 168. The filling goes over the glass but under the shine and the rim, which keeps it looking as
 * if it were inside.
 */
const jar = (x: number, filling: string) => at(x, 0, path('M-48 36H48L40 160Q40 168 32 168H-32Q-40 168 -40 160Z', '#FFFFFF', 'opacity=".8"') + filling + line('M-36 48L-31 140', '#FFFFFF', 6) + oval(0, 36, 48, 7, '#C9E4EC'));

/**
 * `start` counts bricks from 1 at the bottom up to 8. Zero means that the snail is still on the
 * grass, drawn level beside the wall; any other number turns it by -90 and sets it against the
 * middle of that brick. For 4 that is y 102, and the fourth brick runs from 92.5 to 111.5.
 */
const bricks = (start: number) =>
  moment(
    box(0, 0, 360, 190, 0, sky[0]) + path('M0 172H360V190H0Z', green[1]) + cloud(62, 40, 0.4) +
      Array.from({ length: 8 }, (_, i) => {
        // Built from the ground up: the first brick is at 154 and the eighth at 10.5. A pitch of
        // 20.5 for bricks 19 high leaves a joint of 1.5.
        const y = 154 - i * 20.500;
        // The starting brick is honey and the others alternate by index. With `start` at 0 nothing
        // matches, and the wall has no marked brick.
        return box(130, y, 100, 19, 3, i + 1 === start ? honey[3] : i % 2 ? '#D9825B' : '#C9704A') + box(130, y, 100, 5, 3, '#E8A27C') + write(i + 1, 180, y + 15.500, '#FFFFFF', 15);
      }).join('') +
      line('M232 42q14 -6 24 2', green[3], 4) + thing('🌸', 268, 40, 38) + (start ? thing('🐌', 110, 184 - start * 20.500, 42, -90, true) : thing('🐌', 100, 162, 36, 0, true)),
  );

/**
 * Recolours the finished 'bird' markup by swapping three hex colours wherever they occur. The
 * match is exact, capitals included: if that picture's colours are changed, the replacements
 * silently do nothing and the bird keeps its own. `flip` mirrors it through a negative width
 * factor.
 */
const sparrow = (x: number, y: number, size: number, flip = false) =>
  at(x, y, thing('bird', 0, 0, size).replace(/#3A7CAA/g, '#7A4E2E').replace(/#6BAFD8/g, '#B98553').replace(/#DDF0FA/g, '#F0DCC4'), [flip ? -1 : 1, 1]);
/** Stands on (x, y), 150 high. */
const scarecrow = (x: number, y: number, size: number, { nest = false, nose = true } = {}) =>
  at(
    x, y,
    box(-5, -60, 10, 62, 3, earth[3]) + box(-80, -92, 160, 8, 4, earth[3]) + each([[-82, -1], [82, 1]], ([dx, way]) => line(`M${dx} -88l${way * 14} -8M${dx} -88l${way * 16} 0M${dx} -88l${way * 13} 9`, honey[1], 4)) +
      path('M-66 -100H66V-76L30 -72L34 -22L20 -28L8 -20L-6 -28L-20 -20L-34 -26L-30 -72L-66 -76Z', '#3F8FCB') + path('M-66 -100H8Q-4 -60 2 -25L-6 -28L-20 -20L-34 -26L-30 -72L-66 -76Z', '#6BB1E0') + box(-22, -62, 17, 17, 2, rose[1]) + box(10, -60, 17, 19, 2, honey[1]) + line('M-14 -99L0 -88L14 -99', rose[2], 7) +
      dot(0, -122, 26, earth[1]) + dot(-2, -124, 23, earth[0]) + dot(-9, -127, 3.4, ink) + dot(9, -127, 3.4, ink) + line('M-13 -112Q0 -100 13 -112', rose[3], 3.6) + (nose ? path('M-3 -122L20 -116L-2 -114Z', '#EE8C3A') : '') +
      each([[-24, -112], [24, -112]], ([dx, dy]) => line(`M${dx} ${dy}l${dx! / 5} 10M${dx! * 0.8} ${dy! + 6}l${dx! / 8} 10`, honey[1], 3.4)) +
      path('M-46 -138Q0 -124 46 -138Q40 -148 25 -146Q22 -172 0 -172T-25 -146Q-40 -148 -46 -138Z', honey[3]) + path('M-46 -138Q-20 -130 2 -131Q-8 -150 -4 -172Q-22 -170 -25 -146Q-40 -148 -46 -138Z', honey[2]) + line('M-25 -147Q0 -140 25 -147', rose[3], 5) +
      (nest ? sparrow(2, -184, 34) + path('M-24 -178Q0 -170 26 -178Q22 -160 0 -160T-24 -178Z', earth[2]) + line('M-26 -178L-12 -170M-8 -178L6 -168M12 -178L22 -170M-18 -166L0 -172', earth[3], 2.6) : ''),
    size,
  );
/**
 * Two plants on either side leave the middle open for the scarecrow. The string is made once and
 * serves several scenes, so a change here shows in all of them.
 */
const garden = outdoors() + each([[26, 172], [70, 178], [292, 174], [334, 178]], ([x, y]) => line(`M${x} ${y}V${y - 44}`, earth[2], 3) + path(`M${x} ${y - 10}q-14 -2 -12 -14q12 0 12 14ZM${x} ${y - 22}q14 -2 12 -14q-12 0 -12 14Z`, green[3]) + line(`M${x + 3} ${y - 8}q9 4 8 14`, green[1], 5));

/**
 * `width` is really half the width, since the ovals take radii: 50 gives a puddle 100 across and
 * 24 high.
 */
const puddle = (x: number, y: number, width: number) => oval(x, y, width, width * 0.24, sky[2]) + oval(x - 4, y - 2, width * 0.76, width * 0.15, sky[1]);
/**
 * Placed for a card 160 wide, between y 10 and 48. The three 'wet' cards share the same rain and
 * differ only in what it falls on.
 */
const pouring = line('M44 14l-4 16M80 10l-4 16M116 14l-4 16M62 34l-4 14M98 34l-4 14', sky[2], 5);
/**
 * `inside` comes after the surface of the soup and before the front of the bowl, so the bowl hides
 * the lower part of whoever sits in it. Moving it to the end would put the animal in front of the
 * bowl.
 */
const soup = (inside: string) => answer(box(0, 0, 160, 160, 22, honey[0]) + oval(80, 96, 68, 22, teal[3]) + oval(80, 96, 60, 17, '#E9A23B') + inside + path('M12 98Q16 148 62 150H98Q144 148 148 98Q130 120 80 120T12 98Z', teal[2]) + path('M12 98Q16 148 62 150H74Q40 140 34 112Q18 106 12 98Z', teal[1]));

/**
 * A level plank is a statement about weight, so the piles must stay true. In 'melon' one melon and
 * two potatoes balance eight, which makes the melon worth six; in 'palak' one bunch equals four
 * carrots, so two need eight. 'it-tips' has 13 against 7 and leans to the left. 'three-days' makes
 * all three sparrows and picks one by the day's index, so that list must be as long as the list of
 * days.
 */
export default {
  melon: moment(outdoors() + seesaw(180, 140, at(-30, -30, melon(0, 0, 0.94)) + at(40, 0, pile(potato, 2, 2, 28)), pile(potato, 8, 4, 28))),
  palak: moment(box(0, 0, 360, 190, 0, sky[0]) + box(0, 94, 360, 96, 0, '#CDE7B0') + at(0, 0, seesaw(180, 54, thing('🥬', 0, -22, 46), pile(picture('🥕'), 4, 4, 32), 0, 100)) + seesaw(180, 150, thing('🥬', -25, -22, 46) + thing('🥬', 25, -22, 46), asked(0, 0), 0, 100)),
  'it-tips': moment(outdoors() + seesaw(180, 134, pile(potato, 13, 5, 26), pile(potato, 7, 4, 26), -7)),
  'bean-days': moment(box(0, 0, 360, 190, 0, honey[0]) + sheet(64, 1, seed(0, 4)) + sheet(180, 2, write('?', 0, 28, rose[2], 70)) + sheet(296, 3, shoot(-4, -8, 0.74) + root([[4, 10, 4], [7, 28, 3.4], [2, 46, 2.4], [7, 66, 1]], 'M7 24l9 4M6 34l-9 5M3 46l9 5M4 54l-8 4') + seed(0, 4))),
  'bends-up': fallenGlass([[66, 82, 6], [88, 81, 5], [104, 68, 3.6], [107, 46, 1]], 'M80 78l3 -11M92 86l8 8M105 74l11 4M101 62l-10 -4M107 56l10 0'),
  'goes-straight': fallenGlass([[66, 82, 6], [86, 82, 5], [106, 82, 3.4], [126, 82, 1]], 'M80 77l4 -11M88 87l5 10M98 78l6 -9M106 85l6 8M114 80l5 -6'),
  'bends-down': fallenGlass([[66, 82, 6], [88, 83, 5], [104, 96, 3.6], [107, 118, 1]], 'M80 86l3 11M92 78l8 -8M105 90l11 -4M101 102l-10 4M107 108l10 0'),
  'two-beans': moment(
    box(0, 0, 360, 190, 0, teal[0]) + box(0, 158, 360, 32, 0, earth[1]) + jar(104, path('M-44 88H44L39 158Q39 164 32 164H-32Q-39 164 -39 158Z', earth[3]) + path('M-44 88H44L43 98H-43Z', earth[2]) + seed(0, 116, 0.8)) +
      jar(256, each([[-24, 146, 18], [0, 150, 18], [24, 146, 18], [-12, 128, 18], [14, 128, 18]], ([x, y, r]) => dot(x, y, r, '#E3E9F2') + dot(x - 2, y - 2, r - 3, '#FFFFFF')) + seed(0, 108, 0.8)),
  ),
  'snail-starts': bricks(0),
  'snail-on-four': bricks(4),
  'nest-in-the-hat': moment(garden + scarecrow(180, 188, 0.88, { nest: true })),
  'three-days': moment(
    [0, 1, 2].map((day) => at(day * 120, 0, box(2, 0, 116, 190, 0, day % 2 ? sky[0] : '#CFE8F7') + box(2, 150, 116, 40, 0, green[1]) + scarecrow(58, 158, 0.62) + [sparrow(100, 30, 26, true), sparrow(92, 148, 26, true), sparrow(98, 90, 26, true)][day] + write(`Day ${day + 1}`, 60, 180, ink, 17))).join(''),
  ),
  'wet-flower': answer(box(0, 0, 160, 160, 22, sky[0]) + pouring + puddle(80, 142, 50) + line('M80 142V90', green[2], 8) + thing('🌸', 80, 82, 70)),
  'wet-flour': answer(box(0, 0, 160, 160, 22, sky[0]) + pouring + puddle(80, 144, 62) + path('M40 70Q30 140 42 144H118Q130 140 120 70Z', earth[1]) + path('M40 70Q30 140 42 144H74Q60 110 64 70Z', earth[0]) + oval(80, 70, 40, 12, earth[2]) + path('M44 70Q60 46 80 48T116 70Q100 78 80 78T44 70Z', '#FFFFFF') + thing('🫓', 80, 112, 40)),
  'wet-floor': answer(box(0, 0, 160, 160, 22, sky[0]) + path('M0 90H160V138Q160 160 138 160H22Q0 160 0 138Z', earth[0]) + line('M0 112H160M0 136H160M40 90L16 160M80 90V160M120 90L144 160', earth[1], 3) + pouring + puddle(80, 122, 50)),
  'hare-soup': soup(thing('🐰', 80, 66, 84)),
  'hair-soup': soup(line('M46 98Q62 82 78 96T112 94Q126 84 120 74', ink, 3.4)),
  'bear-soup': soup(thing('🐻', 80, 68, 80)),
  'bijuka-sings': moment(garden + scarecrow(116, 188, 0.92) + path('M190 74L166 84L196 92Z', '#FFFFFF') + box(186, 36, 162, 72, 30, '#FFFFFF') + write('पानी-वानी!', 267, 82, rose[3], 29)),
  'no-nose': moment(garden + scarecrow(180, 192, 1.04, { nose: false })),
};
