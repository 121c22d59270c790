/** What grows, stands and shines in many of the lessons’ pictures. */
import { inks } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { at, each } from '../shapes';

const { leaf: green, earth, honey, rose, cream } = inks;


/** The square pictures, and the wide ones. */
export const side = 768;
export const [wide, high] = [690, 460];

/**
 * Shared by `fade` and `glow`, so no two gradients drawn in one run get the same id. A shape finds
 * its gradient by that id alone, and a repeated one could give it another shape's tones. The
 * numbers follow the order of the calls, so a gradient added early shifts the ids after it.
 */
let fades = 0;
/** A shape that passes softly from one tone into another, downwards. */
export function fade(d: string, top: string, bottom: string, more = '') {
  const id = `f${++fades}`;
  return `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>${path(d, `url(#${id})`, more)}`;
}
/**
 * `height` is the y of the lower edge, not a distance from `from`: `ground(768, 340, …)` fills y 0
 * to 340, and a `from` of 100 would leave 240 of that. The tones stretch over whatever is filled.
 */
export const ground = (width: number, height: number, top: string, bottom: string, from = 0) => fade(`M0 ${from}H${width}V${height}H0Z`, top, bottom);
export const glow = (x: number, y: number, r: number, tone = '#FFF3C4') => {
  const id = `f${++fades}`;
  return `<radialGradient id="${id}"><stop offset="0" stop-color="${tone}" stop-opacity=".9"/><stop offset="1" stop-color="${tone}" stop-opacity="0"/></radialGradient>${dot(x, y, r, `url(#${id})`)}`;
};
/**
 * With r 42 the halo reaches 109 and is painted first, under the disc. The paler disc has radius
 * 36 and sits 3.4 up and to the left, so it stays within the 42 and leaves a darker rim at the
 * lower right.
 */
export const sun = (x: number, y: number, r: number) => glow(x, y, r * 2.6) + dot(x, y, r, '#FFE08A') + dot(x - r * 0.08, y - r * 0.08, r * 0.86, '#FFEBAE');

type Leaves = readonly [deep: string, middle: string, light: string];
export const neem: Leaves = ['#4C8C46', '#68A854', '#8FC56B'];
export const dark: Leaves = ['#2F6B49', '#42875A', '#5FA36B'];
export const dusty: Leaves = ['#7C9050', '#97A962', '#B5C27E'];

/**
 * `tree` draws these twice: all in the deep tone, then all again at 0.86 of the radius, shifted up
 * and left. So [-58, -118, 42] gets a middle disc of radius 36 at about (-64, -125). One pass per
 * tone keeps a clump's dark disc from covering its neighbour's lighter one.
 */
const clumps = [[-58, -118, 42], [52, -120, 44], [-30, -158, 46], [28, -164, 48], [0, -126, 50]] as const;
/** About 200 high; (x, foot) is where it stands. */
export const tree = (x: number, foot: number, size: number, [deep, middle, light]: Leaves = neem) =>
  at(
    x,
    foot,
    path('M-17 2C-9 -20 -11 -60 -9 -96H11C10 -60 10 -22 20 2Q0 8 -17 2Z', earth[2]) + path('M4 -96H11C10 -60 10 -22 20 2Q12 5 4 5Q6 -40 4 -96Z', earth[3]) + line('M-3 -78Q-24 -90 -36 -108M5 -70Q26 -84 38 -104', earth[2], 9) +
      each(clumps, ([cx, cy, r]) => dot(cx, cy, r, deep)) + each(clumps, ([cx, cy, r]) => dot(cx - r * 0.14, cy - r * 0.16, r * 0.86, middle)) +
      each([[-46, -140, 20], [-14, -182, 24], [38, -180, 18], [62, -136, 16], [-74, -126, 14]], ([cx, cy, r]) => dot(cx, cy, r, light)) +
      line('M-30 -116q10 8 20 0M14 -132q10 8 20 0M-8 -96q8 6 16 0M44 -100q8 6 16 0', deep, 4),
    size,
  );

export const bush = (x: number, foot: number, size: number, [deep, middle, light]: Leaves = neem) =>
  at(x, foot, each([[-34, -20, 24], [0, -32, 32], [34, -20, 24]], ([cx, cy, r]) => dot(cx, cy, r, deep)) + box(-56, -20, 112, 22, 10, deep) + each([[-36, -24, 18], [-3, -37, 25], [31, -24, 18]], ([cx, cy, r]) => dot(cx, cy, r, middle)) + each([[-40, -30, 7], [-10, -50, 10], [28, -32, 7]], ([cx, cy, r]) => dot(cx, cy, r, light)), size);

/**
 * Grows to the right from (0, 0), and `turn` swings it about that end. `palm` gets its left-hand
 * fronds by mirroring with a scale of [-1, 1]. Only the base keeps its thickness; the other points
 * follow `length`.
 */
const frond = (turn: number, length: number, tone: string) =>
  at(0, 0, path(`M0 -5Q${length * 0.5} ${-length * 0.34} ${length} ${length * 0.16}Q${length * 0.86} ${length * 0.02} ${length * 0.78} ${length * 0.12}Q${length * 0.68} ${-length * 0.04} ${length * 0.6} ${length * 0.05}Q${length * 0.5} ${-length * 0.08} ${length * 0.42} 0Q${length * 0.26} ${-length * 0.08} 0 7Z`, tone), 1, turn);
/** A coconut palm, about 260 high, that leans by `lean`. */
export const palm = (x: number, foot: number, size: number, lean = 40) =>
  at(
    x,
    foot,
    path(`M-12 2Q${lean * 0.2 - 6} -120 ${lean - 6} -236H${lean + 7}Q${lean * 0.2 + 12} -120 14 2Z`, earth[2]) + each([[30], [66], [102], [138], [174], [208]], ([up]) => line(`M${lean * (up / 236) ** 1.7 - 8} ${-up}q9 5 17 0`, earth[3], 3)) +
      at(lean, -238, at(0, 0, frond(20, 108, '#3F8A4E') + frond(-12, 116, '#57A457'), [-1, 1]) + frond(14, 112, '#3F8A4E') + frond(-16, 118, '#57A457') + frond(52, 84, '#3B7E49') + at(0, 0, frond(54, 80, '#3F8A4E'), [-1, 1]) + frond(-58, 84, '#7CBF62') + at(0, 0, frond(-54, 86, '#7CBF62'), [-1, 1]) + dot(-9, 8, 9, '#B9722F') + dot(8, 11, 9, '#A8652A') + dot(-11, 6, 3, '#E0A868')),
    size,
  );

/** A deodar of the hills. */
export const deodar = (x: number, foot: number, size: number, light = '#4F9468', deep = '#2F6B52') =>
  at(x, foot, box(-7, -26, 14, 28, 3, earth[3]) + each([[-22, 60], [-62, 48], [-98, 36], [-130, 24]], ([y, w]) => path(`M0 ${y - 52}L${w} ${y}Q${w * 0.5} ${y + 8} 0 ${y + 2}Q${-w * 0.5} ${y + 8} ${-w} ${y}Z`, light) + path(`M0 ${y - 52}L${w} ${y}Q${w * 0.5} ${y + 8} ${w * 0.12} ${y + 3}Z`, deep)), size);

export const tuft = (x: number, foot: number, size = 1, tone: string = green[2]) =>
  at(x, foot, path('M-12 0Q-14 -20 -26 -30Q-8 -24 -4 0ZM-5 0Q-4 -28 4 -42Q10 -22 6 0ZM4 0Q10 -22 26 -30Q14 -16 14 0Z', tone), size);
export const reed = (x: number, foot: number, size = 1) =>
  at(x, foot, line('M0 0Q2 -50 -6 -96M10 0Q14 -40 22 -76M-8 0Q-14 -34 -26 -60', '#5B9A4B', 5) + box(-11, -124, 10, 34, 5, '#8F5D35') + box(18, -100, 9, 28, 4.5, '#A36C3F'), size);
const petals = [0, 72, 144, 216, 288] as const;
export const flower = (x: number, y: number, size: number, tone: string = rose[2], heart: string = honey[1]) => at(x, y, petals.map((turn) => at(0, 0, oval(0, -7, 5, 7.5, tone), 1, turn)).join('') + dot(0, 0, 4, heart), size);
export const stone = (x: number, foot: number, size: number, light = '#B9B4C2', deep = '#918C9E') => at(x, foot, path('M-40 0C-44 -22 -22 -36 0 -34C24 -34 44 -18 40 0Z', deep) + path('M-40 0C-44 -22 -22 -36 0 -34C10 -34 20 -30 26 -25C8 -26 -8 -14 -14 0Z', light), size);
export const birds = (x: number, y: number, size = 1, tone = '#5E6F8F') => at(x, y, line('M-16 -4q8 -9 16 2q8 -11 16 -2M24 -24q6 -7 12 1q6 -8 12 -1M-40 -22q5 -6 10 1q5 -7 10 -1', tone, 4), size);
/**
 * `x` is the middle of the ripple. `q` draws the rise and `t` mirrors it into a dip: with length
 * 190 the line starts 95 to the left, then rises and falls by about 11.
 */
export const ripples = (rows: readonly (readonly [x: number, y: number, length: number])[], tone = '#FFFFFF', width = 4) => each(rows, ([x, y, length]) => line(`M${x - length / 2} ${y}q${length / 4} ${-length * 0.12} ${length / 2} 0t${length / 2} 0`, tone, width, 'opacity=".75"'));

/** A steady scatter of small things; the same each time. */
export function scatter(count: number, seed: number, draw: (x: number, y: number, i: number) => string) {
  // The seed must be a whole number from 1 to 2147483646; 0 would stay 0 and put every item on the
  // same spot.
  let state = seed;
  // Each call moves the state on and gives a number between 0 and 1. Seed 1 leads to 16807 and
  // then 282475249, which give about 0.000008 and 0.13. The products stay far below 2^53, so they
  // are exact. x is taken before y, item by item, so raising `count` leaves the earlier items
  // where they were.
  const next = () => (state = (state * 16807) % 2147483647) / 2147483647;
  return Array.from({ length: count }, (_, i) => draw(next(), next(), i)).join('');
}

/** Where a flat roof of tiles, a wall and a door make a village house. */
export const hut = (x: number, foot: number, size: number, wall: string = cream[2], roof = '#C9674A') =>
  at(x, foot, box(-52, -58, 104, 58, 4, wall) + path('M18 -58H52V0H26Z', '#000000', 'opacity=".08"') + path('M-70 -54L-40 -98H40L70 -54Z', roof) + path('M20 -98H40L70 -54H34Z', '#000000', 'opacity=".14"') + line('M-50 -68H52M-42 -82H42', '#FFFFFF', 3, 'opacity=".25"') + box(-14, -40, 26, 40, 3, earth[3]) + box(24, -42, 18, 18, 2, earth[3]) + box(-42, -42, 18, 18, 2, earth[3]), size);
