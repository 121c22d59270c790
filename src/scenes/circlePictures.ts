import { box, dot } from '../pictures/shapes';

const ink = '#234550';
const disc = (label: string, tone: string, mark: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" role="img" aria-label="${label}">${dot(50, 50, 35, tone)}${mark}</svg>`;

/** Counters that differ by their mark as well, for children who see colours in another way. */
export const CIRCLE_PICTURES: ReadonlyMap<string, string> = new Map([
  ['red', disc('Red circle', '#df7368', dot(50, 50, 9, ink))],
  ['blue', disc('Blue circle', '#679acb', box(30, 40, 40, 6, 0, ink) + box(30, 54, 40, 6, 0, ink))],
  ['yellow', disc('Yellow circle', '#ecc95c', box(32, 47, 36, 6, 0, ink) + box(47, 32, 6, 36, 0, ink))],
]);
