/*
 * Puts together two SVG strings, a basket of ten apples and a single apple, from small shape
 * helpers. Both use the same view box of 100 by 100, and later shapes cover earlier ones, so the
 * order of the arguments is the order of depth.
 */
import { inks } from '../../pictures/palette';
import { box, dot, line, oval, path } from '../../pictures/shapes';

const drawing = (...art: string[]) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">${art.join('')}</svg>`;

const red = ['#F2786B', '#EA4B40', '#BE2B36'] as const;
const [, green] = inks.leaf;

/**
 * The brighter disc is smaller and sits a little up and to the left, which leaves a dark rim at
 * the lower right.
 */
const fruit = (x: number, y: number) =>
  dot(x, y, 9.6, red[2]) + dot(x - 0.9, y - 1, 8.6, red[1]) + oval(x - 4, y - 3.6, 1.7, 2.8, '#FFFFFF', `opacity=".6" transform="rotate(24 ${x - 4} ${y - 3.6})"`) + line(`M${x + 0.4} ${y - 7}L${x + 1.8} ${y - 11}`, '#7A5136', 1.8);

/** Four, three, two and one: ten apples that can be seen all at once. */
const heap = [4, 3, 2, 1].flatMap((length, row) => Array.from({ length }, (_, place) => fruit(50 + (place - (length - 1) / 2) * 19, 59 - row * 15.5)));

const [, , cane, deepCane] = inks.earth;
/**
 * The middle row is moved by 5, half the distance of 10 between strokes, so that the strokes
 * alternate like wickerwork.
 */
const weave = [74, 82, 90].map((y, row) => line(Array.from({ length: 6 }, (_, place) => `M${24 + (row % 2) * 5 + place * 10} ${y}h4.500`).join(''), '#E3C29A', 3)).join('');

/**
 * The heap is drawn before the basket: its lowest apples reach down to 59 + 9.6 = 68.6, and the
 * rim from 62 to 70 hides their lower edge.
 */
export const basketOfTen = drawing(
  oval(50, 96.5, 36, 3, inks.earth[3], 'opacity=".16"'),
  ...heap,
  path('M12 66H88L80 92Q79 96 74 96H26Q21 96 20 92Z', cane),
  path('M88 66L80 92Q79 96 74 96H64Q72 84 74 66Z', deepCane, 'opacity=".35"'),
  weave,
  box(8, 62, 84, 8, 4, '#C79A6B'),
);

export const looseApple = drawing(
  oval(50, 92, 26, 3.4, inks.earth[3], 'opacity=".14"'),
  line('M51 32C50 24 52 18 56 12', '#7A5136', 5),
  path('M50 31C41 22 25 22 17 30C7 41 9 58 17 72C24 85 33 92 42 90C46 89 48 88 50 88C52 88 54 89 58 90C67 92 76 85 83 72C91 58 93 41 83 30C75 22 59 22 50 31Z', red[2]),
  path('M48 32C39 24 25 23 18 31C9 41 11 57 18 70C25 83 33 89 41 87C45 86 47 85.500 49 85.500C51 85.500 53 86 57 87C65 89 73 82 79 70C86 57 88 42 80 32C72 24 57 24 48 32Z', red[1]),
  oval(27, 45, 4.6, 9, '#FFFFFF', 'opacity=".55" transform="rotate(22 27 45)"'),
  path('M55 21C57 8 70 2 86 6C83 19 69 26 55 21Z', green),
);
