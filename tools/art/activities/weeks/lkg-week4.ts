/** By bus to the market: rain on the glass, letters on the bags, and a cow with a lot of time. */
import { inks } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at, cloud, each, shadow } from '../../shapes';
import { face } from '../../stories/face';
import type { Person } from '../../stories/figure';
import { arm, ball, child, harjot, joseph, kabir, meera, tara, zoya } from '../cast';
import { hand } from '../hand';
import { framed, lowAnswer, moment, tree } from '../places';
import { thing } from '../thing';

/**
 * Assembles scenes and answer cards as SVG strings around a few reusable drawings: a bus from the
 * side, a bus from the front, a window frame, a wiper screen, painted stones and a school bag. The
 * constants at the top of each group hold colours or angles, and some of their keys also become
 * part of exported picture names. Nothing here keeps state; each helper returns a string, and the
 * order in which strings are joined decides what covers what. Backdrops therefore come first, and
 * window frames after the view they surround.
 */
const { leaf: green, honey, sky, rose, earth, cream, violet, teal } = inks;

/**
 * `y` is the baseline of the text, not its middle, so callers put it below the centre of the shape
 * behind. On the bus the disc is centred at -35 and its letter stands at -25.
 */
const letter = (text: string, x: number, y: number, size: number, colour: string) => `<text x="${x}" y="${y}" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="${size}" fill="${colour}">${text}</text>`;

const glass = '#D6EEF8';
/**
 * A string is either the name of something `thing` can draw or the empty string for a free seat; a
 * person is drawn as a face.
 */
type Rider = Person | string;
/** An empty name is an empty seat. */
const looksOut = (rider: Rider, x: number) => (typeof rider === 'string' ? rider && thing(rider, x, -76, 38) : face(x, -77, 0.31, rider, { mouth: 'smile', look: [0.3, 0] }));
const three: readonly Rider[] = [zoya, kabir, meera];

/** From the back to the front, `y` above the road. */
const deck = (riders: readonly Rider[], y: number) => {
  // The windows share a fixed width of 172, so the row ends at 64 however many riders there are,
  // clear of the driver's window at 76. Four riders get 43 each, which is a 35 wide window and a
  // gap of 8. Empty seats must stay in the list, because they count towards the width and keep the
  // others in place.
  const room = 172 / riders.length;
  return at(0, y, riders.map((rider, i) => box(-100 + i * room, -100, room - 8, 42, 7, glass) + looksOut(rider, -100 + i * room + (room - 8) / 2)).join(''));
};
/** It drives to the right; the last window is the driver’s. Some have a second floor. */
const bus = (x: number, foot: number, size: number, riders: readonly Rider[], { sign = '', way = 1, upstairs }: { sign?: string; way?: 1 | -1; upstairs?: readonly Rider[] } = {}) => {
  // The body reaches from here down to -12, so it is 100 high, or 156 with a second floor, and the
  // wheels and lower windows need no change.
  const top = upstairs ? -168 : -112;
  // The upper deck reuses the lower one raised by 57, which puts its windows at -157, level with
  // the extra front window beside them. A `way` of -1 mirrors the whole group, any letter
  // included, so the bus that drives back is given no sign.
  return at(
    x, foot,
    shadow(0, 0, 118, 9) + box(-112, top, 224, -12 - top, 18, honey[2]) + path(`M-112 ${top + 18}Q-112 ${top} -94 ${top}H94Q106 ${top} 109 ${top + 12}L-110 -22Z`, honey[1], 'opacity=".65"') + box(-112, -50, 224, 6, 0, honey[3]) + deck(riders, 0) +
      (upstairs ? deck(upstairs, -57) + box(76, -157, 28, 42, 7, glass) : '') + box(76, -100, 28, 80, 6, glass) + line('M90 -98V-22', honey[3], 3) + box(102, -36, 12, 12, 5, cream[0]) +
      dot(-66, -12, 17, '#4B4458') + dot(-66, -12, 8, '#C8CEDB') + dot(58, -12, 17, '#4B4458') + dot(58, -12, 8, '#C8CEDB') + (sign && dot(-4, -35, 20, cream[0]) + letter(sign, -4, -25, 31, violet[3])),
    [way * size, size],
  );
};

/**
 * The road begins at y 138, and the buses in front of it stand with their feet between 172 and
 * 180.
 */
const street = box(0, 0, 360, 190, 0, sky[0]) + path('M0 108Q90 84 190 104T360 98V150H0Z', green[0]) + box(0, 138, 360, 52, 0, '#A7A3B2') + line('M16 166h40M96 166h40M176 166h40M256 166h40M336 166h40', cream[0], 5);

/** Seen from a seat: whatever is near fills the window. */
const frame = (width: number, height: number, edge: number) => {
  // For a card of 214 by 160 with an edge of 12, the opening runs from 12 to 202 across and from
  // 12 to 148 down.
  const [right, bottom] = [width - edge, height - edge];
  // The outer rectangle and the rounded opening are one path, and the even-odd rule keeps the
  // opening clear. Painted after the view, the border covers whatever reaches past the pane, as a
  // very large elephant does.
  return path(`M0 0H${width}V${height}H0ZM${edge + 12} ${edge}Q${edge} ${edge} ${edge} ${edge + 12}V${bottom - 12}Q${edge} ${bottom} ${edge + 12} ${bottom}H${right - 12}Q${right} ${bottom} ${right} ${bottom - 12}V${edge + 12}Q${right} ${edge} ${right - 12} ${edge}Z`, honey[2], 'fill-rule="evenodd"');
};
/**
 * Heights and widths are fractions, so the same hills fit the full scene and the card: the far
 * hill starts at about 87 when the height is 190 and at about 74 when it is 160.
 */
const fields = (width: number, height: number) => box(0, 0, width, height, 0, sky[0]) + path(`M0 ${height * 0.46}Q${width * 0.3} ${height * 0.32} ${width * 0.6} ${height * 0.44}T${width} ${height * 0.4}V${height}H0Z`, green[0]) + path(`M0 ${height * 0.66}Q${width * 0.5} ${height * 0.56} ${width} ${height * 0.68}V${height}H0Z`, '#9CCB78');
/**
 * `x` is given as if the card were 160 wide, and adding 27, half of the difference to 214, centres
 * it. The default 80 therefore becomes 107.
 */
const elephantOutside = (size: number, x = 80, y = 80) => framed(214, 160, fields(214, 160) + thing('elephant', x + 27, y, size) + frame(214, 160, 12));

/**
 * Each pair is the light front and the deep shade. The keys double as the first part of the
 * exported names, so adding a coat also adds a picture such as `red-bus`.
 */
const coats = { yellow: [honey[1], honey[2]], red: ['#E2657A', '#B93F57'], blue: [sky[2], sky[3]], green: [green[1], green[2]] } as const;
type Coat = keyof typeof coats;
/** A bus that comes towards us. */
const front = (x: number, foot: number, size: number, coat: Coat, sign = '') => {
  // The light body is painted over the deep one and is 8 narrower and 6 lower, which leaves a
  // shaded rim on the right and at the bottom. With a sign, a cream plate and its letter replace
  // the gleam on the windscreen.
  const [light, deep] = coats[coat];
  return at(x, foot, shadow(0, 0, 44, 6) + box(-34, -16, 16, 18, 4, '#4B4458') + box(18, -16, 16, 18, 4, '#4B4458') + box(-40, -92, 80, 84, 14, deep) + box(-40, -92, 72, 78, 14, light) + box(-31, -82, 62, 36, 7, glass) + (sign ? box(-20, -84, 40, 42, 8, cream[0]) + letter(sign, 0, -52, 34, violet[3]) : path('M-24 -50L-4 -78H10L-10 -50Z', '#FFFFFF', 'opacity=".6"')) + dot(-27, -28, 7, honey[0]) + dot(27, -28, 7, honey[0]) + box(-14, -32, 28, 8, 4, deep), size);
};

/** The wiper stands at `turn`; 0 is up. */
const screen = (turn: number) =>
  box(-30, -44, 60, 50, 10, honey[2]) + box(-25, -39, 50, 38, 6, glass) + each([[-18, -30], [16, -32], [-8, -22], [20, -14], [-20, -10]], ([x, y]) => path(`M${x} ${y - 4}q4 6 0 8q-4 -2 0 -8Z`, sky[2])) + at(0, -1, line('M0 0V-33', '#4B4458', 5), 1, turn) + dot(0, -2, 4, '#4B4458');
/**
 * Degrees from upright, negative to the left. The keys end up in the exported names, as in
 * `wiper-left`.
 */
const wipes = { left: -52, up: 0, right: 52 };
/**
 * The row stops after a left swing, so the next swing in the pattern, where the question mark
 * stands, is to the right.
 */
const swishes = [wipes.left, wipes.right, wipes.left, wipes.right, wipes.left];

/**
 * The first colour is for the lit faces, the second for the shaded front that shows as an edge.
 */
const paint = { dark: ['#4B4458', '#37314A'], bright: ['#FBC95A', '#EBA234'], bare: ['#D9D5DE', '#BDB7C6'] } as const;
/**
 * Three layers: the shaded front, the slanted top, and a lighter front a little smaller than the
 * first, which leaves a dark edge on the right and below. At size 60 the front is 60 by 44.4, and
 * the top rises 18 and leans 8.4 to the right.
 */
const stone = (x: number, y: number, size: number, colour: keyof typeof paint) => path(`M${x} ${y}h${size}v${size * 0.74}h${-size}Z`, paint[colour][1]) + path(`M${x + size * 0.14} ${y - size * 0.3}h${size}l${-size * 0.14} ${size * 0.3}h${-size}Z`, paint[colour][0]) + path(`M${x} ${y}h${size * 0.94}v${size * 0.66}h${-size * 0.94}Z`, paint[colour][0], 'opacity=".85"');
/**
 * Stones advance by exactly one `size`, so the slanted end of one top meets the slanted start of
 * the next without a gap or an overlap.
 */
const stones = (x: number, y: number, size: number, ...colours: readonly (keyof typeof paint)[]) => colours.map((colour, i) => stone(x + i * size, y, size, colour)).join('');
const painted = (...colours: readonly (keyof typeof paint)[]) => framed(160, 90, stones(16, 34, 60, ...colours));
/**
 * The two question marks belong to the bare stones. Those are the fifth and sixth, starting at 176
 * and 219, so their middles are at 197.5 and 240.5; changing the number or size of the stones
 * before them means moving the marks.
 */
const kerb = moment(
  street + box(0, 118, 360, 22, 0, '#E8C79E') + stones(4, 126, 43, 'dark', 'bright', 'dark', 'bright', 'bare', 'bare', 'dark', 'bright') +
    letter('?', 197, 150, 26, violet[3]) + letter('?', 240, 150, 26, violet[3]) + at(300, 112, path('M-14 -24H14L11 0H-11Z', '#AEB9C8') + oval(0, -24, 14, 4, honey[1]) + line('M-14 -24Q0 -46 14 -24', '#7E8798', 2.6) + line('M4 -26L22 -50', earth[2], 4)),
);

/**
 * Each leaf ball is a dark disc with a smaller light one shifted up and left. In `who-sits-there`
 * it is painted after the cow and hides its lower part, while the tail, with its tip at about y
 * 70, stays above the leaves, which begin near y 99.
 */
const bush = (x: number, y: number, size: number) => at(x, y, each([[-44, -20, 26], [-14, -36, 32], [22, -32, 30], [50, -18, 24]], ([dx, dy, r]) => dot(dx, dy, r, green[2]) + dot(dx - 4, dy - 5, r * 0.8, '#7DB85C')) + path('M-68 -18H72V2H-68Z', green[2]), size);

const tones = { violet: [violet[1], violet[2]], teal: [teal[1], teal[2]], rose: [rose[1], rose[2]] } as const;
/**
 * The bag's light front is smaller than the shaded body beneath it, which gives the bag its depth.
 * The letter sits on a cream pocket, so the same violet stays readable in all three tones.
 */
const schoolBag = (text: string, tone: keyof typeof tones) =>
  lowAnswer(line('M58 34Q58 14 80 14T102 34', tones[tone][1], 8) + box(28, 30, 104, 118, 26, tones[tone][1]) + box(28, 30, 94, 108, 26, tones[tone][0]) + box(42, 66, 76, 66, 14, cream[0]) + letter(text, 80, 118, 62, violet[3]));

const tiffin = moment(
  box(0, 0, 360, 190, 0, honey[0]) + path('M0 132Q180 116 360 132V190H0Z', cream[0], 'opacity=".6"') + shadow(180, 166, 96, 9) + line('M146 48Q146 22 180 22T214 48', '#8793A6', 9) + box(90, 46, 180, 118, 30, '#AEB9C8') + box(90, 46, 164, 108, 30, '#DDE4EC') + box(84, 78, 192, 10, 5, '#8793A6') + dot(180, 122, 32, cream[0]) + letter('m', 180, 138, 50, violet[3]),
);

/**
 * Three spreads make names from data: the coats, the wiper angles and the letters b, d and p. In
 * `one-finger` the hand follows the window frame, so it is on the viewer's side of the glass. In
 * `rainy-glass` the wiper is drawn twice around one pivot, solid at -52 and faint at 52, to show
 * its sweep over the cleared half circle.
 */
export default {
  'two-floors': moment(street + cloud(40, 30, 0.4) + tree(24, 140, 0.6) + bus(186, 180, 1.04, ['', harjot, tara, ''], { upstairs: [zoya, kabir, '', joseph] })),
  'tiny-elephant': moment(fields(360, 190) + thing('elephant', 250, 72, 26) + tree(70, 128, 0.5) + line('M0 150Q180 132 360 152', '#C9B79A', 16) + frame(360, 190, 12)),
  'still-tiny': elephantOutside(20, 96, 62),
  'as-before': elephantOutside(44, 90, 66),
  'fills-the-window': elephantOutside(240, 30, 112),
  road: moment(
    box(0, 0, 360, 190, 0, sky[0]) + cloud(70, 26, 0.4) + path('M0 62Q90 50 180 60T360 56V190H0Z', '#9CCB78') + path('M168 60H192L330 190H30Z', '#A7A3B2') + line('M180 72V82M180 96V112M180 132V156', cream[0], 4) +
      front(172, 76, 0.2, 'red') + front(204, 112, 0.5, 'green') + front(116, 178, 1.16, 'blue'),
  ),
  ...Object.fromEntries((Object.keys(coats) as Coat[]).map((coat) => [`${coat}-bus`, lowAnswer(front(80, 148, 1.5, coat))])),
  'one-finger': moment(fields(360, 190) + thing('elephant', 214, 66, 25) + tree(290, 136, 0.72) + thing('🐄', 84, 112, 128) + frame(360, 190, 10) + at(118, 48, hand(1), 0.94)),
  'rainy-glass': moment(box(0, 0, 360, 190, 0, honey[2]) + box(14, 12, 332, 152, 24, glass) + path('M66 150A114 114 0 0 1 294 150Z', '#F2FBFF') + each([[40, 40], [76, 28], [120, 22], [236, 24], [290, 34], [322, 62], [34, 96], [326, 116], [44, 136]], ([x, y]) => path(`M${x} ${y - 9}q9 14 0 18q-9 -4 0 -18Z`, sky[2])) + at(180, 158, at(0, 0, line('M0 0V-112', '#4B4458', 11), 1, -52) + `<g opacity=".22">${at(0, 0, line('M0 0V-112', '#4B4458', 11), 1, 52)}</g>` + dot(0, 0, 11, '#4B4458')) + line('M146 62Q180 46 214 62M206 50l10 12l-15 4', honey[2], 5)),
  stopped: moment(street + cloud(280, 34, 0.5) + bus(150, 178, 1.1, three) + line('M286 120l16 -8M290 134h20M286 148l16 8', cream[0], 6) + letter('?', 334, 92, 46, violet[3])),
  wipers: framed(360, 76, swishes.map((turn, i) => at(34 + i * 58, 56, screen(turn), 0.9)).join('') + dot(330, 38, 20, violet[0]) + letter('?', 330, 49, 30, violet[3])),
  ...Object.fromEntries(Object.entries(wipes).map(([name, turn]) => [`wiper-${name}`, lowAnswer(at(80, 138, screen(turn), 3))])),
  'way-back': moment(street + tree(32, 140, 0.66) + thing('house', 92, 108, 66) + tree(154, 140, 0.66) + thing('house', 214, 108, 66) + bus(296, 180, 0.5, three, { way: -1 })),
  kerb,
  'dark-bright': painted('dark', 'bright'),
  'bright-dark': painted('bright', 'dark'),
  'bright-bright': painted('bright', 'bright'),
  'who-sits-there': moment(street + bus(84, 176, 0.74, three) + line('M228 108Q202 104 206 76', '#343A45', 5) + oval(207, 70, 6, 10, '#343A45') + thing('🐄', 268, 120, 108, 0, true) + bush(272, 166, 0.98)),
  'on-the-road': moment(street + bus(90, 176, 0.78, three) + thing('🐄', 276, 126, 112)),
  calf: moment(box(0, 0, 360, 190, 0, honey[0]) + path('M0 140Q180 128 360 140V190H0Z', earth[1]) + path('M40 34L180 2L320 34V46H40Z', earth[2]) + box(52, 44, 12, 110, 4, earth[2]) + box(296, 44, 12, 110, 4, earth[2]) + thing('🐄', 146, 112, 118) + thing('🐄', 250, 138, 66, 0, true) + line('M196 72l12 -10M200 84h15', cream[0], 4)),
        ...Object.fromEntries(['b', 'd', 'p'].map((sign) => [`bus-${sign}`, lowAnswer(front(80, 150, 1.56, 'yellow', sign))])),
  'our-bus': moment(street + cloud(70, 32, 0.4) + bus(180, 178, 1.3, [tara, ...three], { sign: 'b' })),
  'kabirs-ball': moment(street + bus(236, 172, 0.98, [tara, zoya, meera], { sign: 'b' }) + child(kabir, 66, 186, 1, { mouth: 'laugh', look: [0.6, 0.4], arms: [arm([50, -150], [66, -152], 'open'), arm([-40, -146], [6, -136], 'open')] }, 0.48) + ball(86, 106, 17)),
  'bag-b': schoolBag('b', 'rose'),
  'bag-d': schoolBag('d', 'teal'),
  'bag-m': schoolBag('m', 'violet'),
  tiffin,
  'animals-ride': moment(street + tree(30, 140, 0.7) + tree(330, 138, 0.6) + bus(170, 178, 1.28, ['🐸', 'elephant', '🐰', '🐻'])),
  'elephant-walks': moment(street + tree(30, 140, 0.7) + bus(126, 178, 1, ['🐸', '', '🐰', '🐻']) + thing('elephant', 302, 124, 96, 0, true)),
};
