/** The picture set of the shelf and of everything that stands for a choice. Each picture fills a box of 120 by 84. */
import { ink } from '../../../pictures/palette';
import { at, box, dot, line, oval, path } from '../../../pictures/shapes';
import { readPicture } from '../pictureNames';
import { coral, fills, leaf, paintAt, saffron, teal, woodDeep, woodSide } from './paint';
import { apple, bead, berry, blueBead, carriage, circle, coin, paintedBlock, parcel, quarter, redBead, square, star, tile, triangle, weight, type Toy } from './toys';

/**
 * What a key asks for after its kind. Drawings that count or measure use the number, and those
 * with writing on them use the text.
 */
interface Asked {
  number: number;
  text: string;
}

/**
 * The drawings below are placed by hand in this box, with the middle at 60 and the ground at 78,
 * so a new size means moving them too.
 */
export const pictureWidth = 120;
export const pictureHeight = 84;

/**
 * The shadow's height follows its width: 34 to each side gives about 4.4 up and down.
 */
const ground = (across: number, x = 60, y = 78) => oval(x, y, across, across * 0.13, fills.shade);
/** One of several that can be counted: it hops when it is its turn. */
const part = (x: number, y: number, toy: Toy, scale: number) => at(x, y, `<g class="part">${toy.art}</g>`, scale);

/** Stands on the ground. */
const standing = (toy: Toy, scale = 1.35) => ground((toy.width * scale) / 2 + 4) + at(60, 78 - (toy.height * scale) / 2, toy.art, scale);

/** Three to a row, from the middle of the first row on. */
const inRows = (count: number, x: number, y: number, across: number, down: number, draw: (x: number, y: number) => string) =>
  Array.from({ length: count }, (_, place) => {
    // With four things, place 3 falls in row 1, which holds one, so its offset is 0 and it stands
    // in the middle. With five, places 3 and 4 get -0.5 and 0.5 and share the row evenly.
    const row = Math.floor(place / 3);
    const held = Math.min(3, count - row * 3);
    return draw(x + (place - row * 3 - (held - 1) / 2) * across, y + row * down);
  }).join('');

/**
 * More than three apples start higher, at 25 instead of 34, to make room for a second row at 47. A
 * third row would hang at 69, below the crown, which ends at 67, so six is the most that fits.
 */
const tree = ({ number }: Asked) =>
  ground(34) +
  path('M53 78Q56 62 52 48H68Q64 62 67 78Q60 80 53 78Z', woodSide) + path('M53 78Q56 62 52 48H60Q57 62 60 79Z', '#C68D54') +
  dot(60, 34, 33, leaf.side) + dot(38, 42, 17, leaf.side) + dot(83, 41, 17, leaf.side) +
  dot(58, 32, 31, leaf.face) + dot(37, 40, 15.5, leaf.face) + dot(81, 39, 15.5, leaf.face) +
  dot(48, 19, 14, leaf.light, 'opacity=".55"') + dot(33, 36, 8, leaf.light, 'opacity=".45"') +
  inRows(number, 59, number > 3 ? 25 : 34, 23, 22, (x, y) => part(x, y, apple, 0.42));

/**
 * Both sizes are measured from the middle. The grey oval lies 2.5 lower than the white one and
 * shows as the plate's edge.
 */
const plate = (across: number, down: number) =>
  oval(60, 60, across, down, '#C9D9DA') + oval(60, 57.5, across, down, '#FFFFFF') + oval(60, 58, across * 0.76, down * 0.68, '#E9F1F0') + oval(60, 59, across * 0.74, down * 0.62, '#F7FBFA') +
  `<ellipse cx="60" cy="57.500" rx="${across * 0.9}" ry="${down * 0.86}" fill="none" stroke="${teal.light}" stroke-width="2.500"/>`;
/**
 * One row lies at 52; two rows lie at 44 and 59, on either side of the plate's middle.
 */
const berries = ({ number }: Asked) =>
  ground(54, 60, 76) + plate(52, 19) + inRows(number, 60, number > 3 ? 44 : 52, 24, 15, (x, y) => part(x, y, berry, 0.8));

/**
 * Here the number is a size and not a count, so nothing in this picture is a part.
 */
const ball = ({ number }: Asked) => {
  const radius = 11 + 5 * number;
  // The middle rises 4 for each step while the radius grows 5, so the foot sinks only 1: number 1
  // has radius 16 and ends at 78, number 3 has radius 26 and ends at 80.
  const y = 66 - 4 * number;
  // The shadow stops at 79, so a large ball doesn't push it out of the picture. The stripe is
  // drawn for a radius of 26, hence the scale: number 3 shows it at its own size.
  return (
    ground(radius, 60, Math.min(79, y + radius + 1)) + dot(60, y, radius, coral.side) + dot(59.4, y - radius * 0.06, radius * 0.94, coral.face) +
    `<g transform="translate(60 ${y}) scale(${radius / 26})">${path('M-24 -6Q0 10 24 -7L24.500 2Q0 20 -24.500 3Z', '#FFF6DF')}${path('M-24.500 3Q0 20 24.500 2L24 7Q0 25 -23.500 8Z', saffron.face)}<ellipse cx="-9" cy="-14" rx="7" ry="4" fill="#fff" opacity=".8" transform="rotate(-30 -9 -14)"/></g>`
  );
};

/** A tall tower grows beyond the top of a smaller one, so its blocks are flat. */
const tower = ({ number }: Asked) =>
  ground(28) + Array.from({ length: number }, (_, place) => part(60 + [0, 1.5, -1, 1, -1.5, 0.5][place % 6]!, 72 - place * 12.4, paintedBlock(place), 0.44 * 0.98)).join('');

/**
 * Only zero and not zero differ; a larger number adds no water. The glass goes over the water and
 * is fainter when full, 0.3 against 0.9, so that the blue shows through.
 */
const water = ({ number }: Asked) =>
  ground(25) +
  path('M36 12H84L77 74Q76 78 72 78H48Q44 78 43 74Z', '#A7CBDA', 'opacity=".55"') +
  (number ? path('M37 13H83L75.500 72Q75 75 72 75H48Q45 75 44.500 72Z', '#4FA6DB') + path('M37 13H83L82.600 16Q71 19 60 16.500T37.400 16Z', '#A6DAF4') : '') +
  path('M36 12H84L77 74Q76 78 72 78H48Q44 78 43 74Z', fills.glass, `opacity="${number ? 0.3 : 0.9}" stroke="#8DB9CC" stroke-width="2.500" stroke-linejoin="round"`) +
  line('M43 20L48 66', '#FFFFFF', 4, 'opacity=".9"');

/**
 * Always the same picture. Three beads stand at 33, 45 and 57, then a gap of 7 puts the last two
 * at 76 and 88. The third rod skips a paint, so the rods are coral, saffron and blue.
 */
const abacus = () =>
  ground(46) + box(14, 8, 92, 10, 5, woodSide) + box(14, 8, 92, 8, 4, fills.wood) + box(16, 12, 9, 64, 4, fills.wood) + box(95, 12, 9, 64, 4, fills.wood) + box(12, 68, 96, 10, 4, woodSide) + box(12, 68, 96, 7, 4, fills.wood) +
  [27, 43, 59].map((y, rod) => line(`M25 ${y}H95`, woodDeep, 2.6) + [0, 1, 2, 3, 4].map((place) => at(33 + place * 12 + (place > 2 ? 7 : 0), y, bead(paintAt(rod + (rod > 1 ? 1 : 0)), 7).art)).join('')).join('');

/**
 * The places follow the curve of the thread by hand, so they must move with it. There are six
 * beads and five paints, so the last is coral again.
 */
const beads = () =>
  ground(46, 60, 70) + line('M6 34Q30 66 60 56T114 30', '#9C6B3F', 3) +
  [[17, 44], [33, 55.5], [51, 57.5], [69, 53.5], [86, 46.5], [102, 38]].map(([x, y], place) => at(x!, y!, bead(paintAt(place), 9.6).art)).join('');

/**
 * Five panels, coral at both ends. The market stall in the holders uses this too, so a change
 * shows in both.
 */
export const awning = (width: number, drop: number) =>
  Array.from({ length: 5 }, (_, panel) => {
    const step = width / 5;
    const { face, side } = panel % 2 ? { face: '#FFF6E2', side: '#EBD7B4' } : coral;
    const [left, right] = [panel * step, (panel + 1) * step];
    // The lower edge is an arc from right to left that bulges below the drop by width / 12: at
    // width 100 and drop 18 it hangs down to about 26. The front layer ends 3 higher, so the
    // darker one shows as a hem.
    return path(`M${left} 0H${right}V${drop}A${step / 2} ${step / 2.4} 0 0 1 ${left} ${drop}Z`, side) + path(`M${left} 0H${right}V${drop - 3}A${step / 2} ${step / 2.6} 0 0 1 ${left} ${drop - 3}Z`, face);
  }).join('');

/**
 * The counter is painted over the feet of the posts, and the awning comes last to cover their
 * tops.
 */
const shop = () =>
  ground(48) + box(17, 16, 6, 60, 2, woodSide) + box(97, 16, 6, 60, 2, woodSide) + box(22, 22, 76, 34, 0, '#F7E2BE') +
  [33, 51, 69, 87].map((x) => at(x, 43, apple.art, 0.42)).join('') +
  box(12, 51, 96, 27, 4, woodSide) + box(12, 51, 96, 23, 4, fills.wood) + box(12, 51, 96, 5, 2.5, '#F8DCAE') + at(10, 5, awning(100, 18));

/**
 * Whole hours only: the long hand stays at twelve and the short one turns 30 degrees an hour, with
 * 12 wrapping to 0. Sine for across and minus cosine for down start the dots at the top and run
 * them clockwise, so hour 3 lies at (84, 40.5). Every third dot is larger.
 */
const clockFace = ({ number }: Asked) =>
  ground(30) + dot(60, 42, 36.5, woodSide) + dot(60, 40.5, 35.5, fills.wood) + dot(60, 40.5, 28.5, '#FFF9EC') +
  Array.from({ length: 12 }, (_, hour) => dot(60 + 24 * Math.sin((hour * Math.PI) / 6), 40.5 - 24 * Math.cos((hour * Math.PI) / 6), hour % 3 ? 1.5 : 2.6, hour % 3 ? '#B79B7B' : coral.face)).join('') +
  line('M60 40.500V21', teal.face, 4) + `<g transform="rotate(${(number % 12) * 30} 60 40.500)">${line('M60 40.500V27', coral.face, 5.5)}</g>` + dot(60, 40.5, 4, ink);

/**
 * Ten marks from 15 to 105, long and short in turn, starting with a long one.
 */
const ruler = () =>
  ground(52, 60, 64) + box(6, 30, 108, 30, 4, woodSide) + box(6, 30, 108, 26, 4, fills.wood) +
  Array.from({ length: 10 }, (_, tick) => line(`M${15 + tick * 10} 30V${tick % 2 ? 38 : 44}`, woodDeep, 2.2)).join('');

/**
 * The apples come before the woven front, which hides their lower halves. They are parts, though
 * their number is fixed at three.
 */
const basket = () =>
  ground(40) + line('M28 46Q30 8 60 8T92 46', woodSide, 6) + line('M28 45Q30 7 60 7T92 45', '#D9A263', 3) +
  [40, 60, 80].map((x, place) => part(x, place === 1 ? 34 : 38, apple, 0.62)).join('') +
  path('M20 42H100L91 74Q90 78 85 78H35Q30 78 29 74Z', '#B87D42') + path('M20 42H100L92 71Q91 74 86 74H34Q30 74 28.500 71Z', '#DCA462') +
  line('M27 52H93M29.500 62H90.500', '#B87D42', 2.6) + line('M40 46L43 72M60 46V72M80 46L77 72', '#B87D42', 2.6) + box(17, 38, 86, 9, 4.5, '#E9B97B');

/**
 * The names are the kinds that keys begin with. Drawings with a scene of their own stand here
 * directly; the rest set a single toy on the ground at a scale of its own.
 */
const kinds: Readonly<Record<string, (asked: Asked) => string>> = {
  fruit: tree,
  apple: () => standing(apple, 1.5),
  berries,
  ball,
  tower,
  water,
  // Takes the text and not the number, so the carriage shows just what the key says.
  train: ({ text }) => standing(carriage(text), 1.3),
  abacus,
  red: () => standing(redBead, 1.5),
  blue: () => standing(blueBead, 1.5),
  circle: () => standing(circle, 1.3),
  square: () => standing(square, 1.3),
  triangle: () => standing(triangle, 1.3),
  star: () => standing(star, 1.3),
  parcel: () => standing(parcel, 1.25),
  beads,
  shop,
  clock: clockFace,
  coin: ({ text }) => standing(coin(text), 1.4),
  weight: () => standing(weight, 1.4),
  ruler,
  quarter: () => standing(quarter),
  basket,
};

/** The drawing alone; a kind that nobody drew is a block with its number. */
export function pictureArt(key: string) {
  const { kind, text = '', number } = readPicture(key);
  // Object.hasOwn matters: a plain lookup of a kind such as "constructor" would find what every
  // object inherits and call that.
  const draw = Object.hasOwn(kinds, kind) ? kinds[kind]! : ({ text: written }: Asked) => ground(30) + at(60, 45, tile(written).art, 1.35);
  return draw({ number, text });
}

/**
 * Hidden from screen readers, so whatever shows the picture must give its name. Use pictureArt
 * instead to place the drawing inside another SVG.
 */
export const picture = (key: string) => `<svg viewBox="0 0 ${pictureWidth} ${pictureHeight}" aria-hidden="true">${pictureArt(key)}</svg>`;
