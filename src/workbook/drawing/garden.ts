/** Plants, pots and drops for pictures of any layout. */
import { inks } from '../../pictures/palette';
import { box, line, oval, path } from '../../pictures/shapes';
import { leaf } from '../pictures/plants/plantSvg';

export const drop = (x: number, top: number, high: number) => {
  // For a top of 10 and a height of 50, half is 18 and foot is 60. The sides curve out to y 42,
  // and a half circle of radius 18 closes the drop exactly at 60.
  const [half, foot] = [high * 0.36, top + high];
  const body = `M${x} ${top}C${x + half * 0.5} ${top + high * 0.3} ${x + half} ${top + high * 0.48} ${x + half} ${foot - half}A${half} ${half} 0 0 1 ${x - half} ${foot - half}C${x - half} ${top + high * 0.48} ${x - half * 0.5} ${top + high * 0.3} ${x} ${top}Z`;
  return (
    path(body, inks.sky[2]) +
    line(`M${x - half * 0.5} ${foot - half * 1.1}A${half * 0.55} ${half * 0.55} 0 0 0 ${x - half * 0.1} ${foot - half * 0.5}`, inks.sky[0], high * 0.07)
  );
};

interface Pot {
  x: number;
  y: number;
  /** Half its width at the rim, and at the foot. */
  rim: number;
  foot: number;
  high: number;
}

/**
 * The darker side follows the same right edge and foot corner as the body, so both paths must
 * change together. The rim band is laid on last, from 5 above y to 10 below it, and hides where
 * the body begins.
 */
export const pot = ({ x, y, rim, foot, high }: Pot) =>
  oval(x, y + high, foot * 1.25, 6, '#2E2A3B', 'opacity=".14"') +
  path(
    `M${x - rim} ${y}H${x + rim}L${x + foot} ${y + high - 4}Q${x + foot - 1} ${y + high} ${x + foot - 6} ${y + high}H${x - foot + 6}Q${x - foot + 1} ${y + high} ${x - foot} ${y + high - 4}Z`,
    inks.peach[2],
  ) +
  path(
    `M${x + rim * 0.35} ${y}H${x + rim}L${x + foot} ${y + high - 4}Q${x + foot - 1} ${y + high} ${x + foot - 6} ${y + high}H${x + foot * 0.2}Z`,
    inks.peach[3],
    'opacity=".6"',
  ) +
  box(x - rim - 4, y - 5, 2 * rim + 8, 15, 6, inks.peach[2]) +
  line(`M${x - rim + 4} ${y}H${x}`, inks.peach[1], 3);

/** A stem with two leaves that grows out of (x, y). */
export const sprout = (x: number, y: number, high: number) =>
  line(`M${x} ${y}V${y - high}`, inks.leaf[2], Math.max(6, high * 0.09)) +
  leaf([x, y - high * 0.42], [x - high * 0.5, y - high * 0.78], 0.36) +
  leaf([x, y - high * 0.62], [x + high * 0.52, y - high * 1.02], 0.36);

type Spot = readonly [x: number, y: number];

interface CutPlant {
  /** Where the soil begins. */
  ground: number;
  /**
   * Foot and top are heights on the page, and y grows downwards, so top is the smaller number.
   */
  stem: readonly [x: number, foot: number, top: number];
  roots?: string;
  /** The finer roots. */
  hair?: string;
  /** From where each grows to its tip. */
  leaves: readonly (readonly [Spot, Spot])[];
}

const soil = ['#97633F', '#7C4E31', '#D3AE86'] as const;

/** A plant in a square page of 360, its soil cut open. */
export function cutPlant({ ground, stem: [x, foot, top], roots = '', hair = '', leaves }: CutPlant) {
  // The lower corners repeat the radius 26 of the page's box: 355 - 26 is 329 and 5 + 26 is 31.
  // Otherwise the soil would show outside the rounded page.
  const page = (from: number) => `M5 ${from}H355V329Q355 355 329 355H31Q5 355 5 329Z`;
  // The second number is the depth below the ground, so the pebbles move with it. The deepest is
  // at 104, which stays on the page while the ground is at 248 or higher up.
  const pebbles = [[40, 30], [64, 92], [112, 48], [262, 36], [300, 74], [326, 28], [284, 104]] as const;
  const earth =
    path(page(ground), soil[0]) +
    path(`M5 ${ground + 78}Q100 ${ground + 60} 190 ${ground + 80}T355 ${ground + 70}V329Q355 355 329 355H31Q5 355 5 329Z`, soil[1], 'opacity=".5"') +
    pebbles.map(([at, down]) => oval(at, ground + down, 4.5, 2.4, soil[2])).join('') +
    line(`M8 ${ground}H352`, inks.leaf[2], 7) +
    line(`M8 ${ground - 2}H352`, inks.leaf[1], 3);
  // From a ground of 355 on there is no room for cut soil, and a strip of grass takes its place.
  // Fine roots lie under the thick ones, and the stem covers where they meet.
  return (
    box(5, 5, 350, 350, 26, inks.sky[0]) +
    (ground < 355
      ? path(`M5 ${ground - 30}Q90 ${ground - 56} 180 ${ground - 34}T355 ${ground - 40}V${ground}H5Z`, '#D3EBCB') + earth
      : path('M5 292Q100 272 190 288T355 282V329Q355 355 329 355H31Q5 355 5 329Z', inks.leaf[0])) +
    line(hair, '#E7C899', 5) +
    line(roots, '#FCEBC9', 7) +
    line(`M${x} ${foot}V${top}`, inks.leaf[2], 13) +
    line(`M${x - 3} ${foot - 3}V${top + 2}`, inks.leaf[1], 4.5) +
    leaves.map(([base, tip]) => leaf(base, tip, 0.34)).join('')
  );
}
