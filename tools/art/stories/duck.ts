/** A duck that walks upright like a bottle, as runner ducks do. It stands on (0, 0), is 270 high and looks to the right. */
import { line, oval, path } from '../../../src/pictures/shapes';
import { at } from '../shapes';
import { eye, type Mood } from './face';
import { around, lit, ribbon } from './pen';

type Spot = readonly [x: number, y: number];

export interface DuckPose extends Pick<Mood, 'eyes' | 'brows'> {
  feathers?: readonly [light: string, deep: string];
  /** How far the bill opens: 0 to 1. */
  quack?: number;
  /** Where the tips of the wings are, the far one first. */
  wings?: readonly [Spot, Spot];
  /** Where the feet stand; none in the water. */
  feet?: readonly Spot[];
  nod?: number;
  look?: readonly [number, number];
  /** Between the body and the near wing. */
  held?: string;
  hat?: string;
}

const bill = ['#F5A83C', '#D9822B'] as const;

export function duck({ feathers = ['#FFFDF8', '#E3E0EA'], eyes, brows = 'calm', quack = 0, wings = [[34, -84], [-22, -66]], feet = [[16, 0], [-14, 0]], nod = 0, look = [0.4, 0], held = '', hat = '' }: DuckPose = {}) {
  const [light, deep] = feathers;
  const wing = ([x, y]: Spot, near: boolean) => {
    const [sx, sy] = near ? [-16, -148] : [18, -150];
    const shape = ribbon([sx, sy, 15], [(sx + x) / 2 + (near ? -12 : 10), (sy + y) / 2, 20], [x, y, 9]);
    return near ? lit(shape, feathers, 2, 8) : path(shape, deep);
  };
  const foot = ([x, y]: Spot, index: number) =>
    line(`M${x * 0.8 - 4} -42L${x} ${y - 6}`, bill[index ? 0 : 1], 8) + path(around([x - 8, y - 8], [x + 6, y - 9], [x + 30, y - 1], [x + 24, y + 5], [x - 8, y + 4]), bill[index ? 0 : 1]);
  const head =
    path(around([22, 6], [46, 4 - quack * 3], [76, 2 - quack * 10], [82, 10 - quack * 8], [58, 18], [26, 20]), bill[0]) +
    (quack ? path(around([24, 16], [54, 17], [68, 20 + quack * 12], [54, 25 + quack * 12], [26, 24]), bill[1]) + path(around([28, 17], [52, 17], [58, 18 + quack * 8], [30, 21]), '#8C3345') : line('M28 17Q54 20 78 10', bill[1], 3.6)) +
    at(8, -8, eye(-13, eyes, look)) + at(16, -9, eye(16, eyes, look), 0.94) +
    (brows === 'calm' ? '' : line({ up: 'M-14 -28q8 -7 15 -3M26 -30q8 -2 13 5', worried: 'M-14 -24q10 -2 15 -9M26 -32q5 7 13 9', cross: 'M-14 -31q9 2 15 8M26 -24q7 -6 14 -7' }[brows], deep, 4)) +
    oval(-4, 12, 8, 5, '#E8647A', 'opacity=".3"') +
    hat;
  return (
    feet.map(foot).join('') +
    wing(wings[0], false) +
    path('M-40 -84Q-84 -108 -92 -132Q-62 -126 -30 -120Z', deep) + path('M-36 -92Q-72 -112 -78 -132Q-52 -128 -26 -124Z', light) +
    lit(ribbon([14, -226, 22], [13, -194, 23], [5, -154, 37], [-4, -106, 53], [-5, -68, 50]), feathers, 14, 6) +
    at(14, -238, lit(around([-34, 2], [-24, -28], [6, -38], [32, -24], [38, 4], [20, 30], [-14, 32]), feathers, 9, 5) + head, 1, nod) +
    held +
    wing(wings[1], true)
  );
}
