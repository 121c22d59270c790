/*
 * Builds a tree, a mango and falling fruit as strings of SVG, and supplies the motions for the
 * fall. The tree is stacked from back to front, with the crown and its fruit inside one swing. A
 * falling fruit is placed twice, under two motion names but with the same four numbers, which
 * treeMotions unpacks in that order. The earlier fruit starts rolling from the very pose in which
 * a fall ends.
 */
import { between } from '../rig/curves';
import { move, turn, type Motions } from '../rig/motions';
import { moving, swing } from '../rig/moving';
import { P } from '../rig/palette';
import { line, path, sheet } from '../rig/paper';
import { groundShadow, hatch, leaf } from '../rig/pieces';

export const mango = (x: number, y: number, size = 1) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${path('M-5 1Q-5 -6 1 -6.4Q7 -6 6.6 1Q5 7.6 -0.4 7.8Q-5 7 -5 1Z', P.mango)}${path('M1 -6.4Q7 -6 6.6 1Q6 5 3.4 6.8Q4.6 -1 1 -6.4Z', P.coral)}${line('M0.6 -6.4L1.4 -9', P.brown, 1.4)}</g>`;

const scallops = (x: number, y: number, r: number, colour: string) => {
  // Point 9 lies a full turn past point 0, so the last arc ends where the first began and the
  // outline closes.
  const bumps = 9;
  const at = (index: number) => {
    const angle = (index / bumps) * 2 * Math.PI - 1.2;
    return `${(x + Math.cos(angle) * r).toFixed(1)} ${(y + Math.sin(angle) * r * 0.82).toFixed(1)}`;
  };
  // Neighbouring points are at most about 0.68r apart, so a radius of 0.4r can span the gap; below
  // half the gap, SVG would enlarge the arc by itself.
  const bump = (r * 0.4).toFixed(1);
  return sheet(`M${at(0)}${Array.from({ length: bumps }, (_, index) => `A${bump} ${bump} 0 0 1 ${at(index + 1)}`).join('')}Z`, colour, 0.9);
};

interface Tree {
  sways: number;
  fruit?: string;
  /**
   * Drawn before the crown and outside its swing, so the crown covers it and does not carry it
   * along.
   */
  hanging?: string;
}

/** A broad old tree: the crown sways, the trunk stands. */
export const tree = ({ sways, fruit = '', hanging = '' }: Tree) =>
  groundShadow(60, 107, 36) +
  sheet('M50 107Q54 90 52 72L38 54L43 50L57 64L60 44L66 44L66 64L80 50L85 54L69 74Q68 92 73 107Z', P.earth) +
  line('M58 100Q60 88 59 78M65 96Q64 86 65 80', P.brown, 1.5) +
  hanging +
  swing(
    [58, 75],
    sways,
    1.25,
    scallops(32, 50, 22, P.teal) +
      scallops(88, 50, 22, P.teal) +
      scallops(44, 32, 22, P.leaf) +
      scallops(76, 31, 22, P.leaf) +
      scallops(60, 46, 24, P.mint) +
      hatch(36, 30, 4, P.mint) +
      hatch(76, 27, 3, P.pale) +
      hatch(52, 44, 4, P.leaf) +
      hatch(24, 54, 3, P.leaf) +
      hatch(86, 54, 3, P.leaf) +
      fruit,
  ) +
  leaf(84, 107, 0.7, P.leaf, 24) +
  leaf(36, 107, 0.62, P.mint, -30);

/** Fruit that falls when the tree is shaken, and the one before it, which rolls away. */
export const fallingFruit = (x: number, y: number, drift: number, drop: number, fruit: string) =>
  moving('previous-fruit', [x, y, drift, drop], fruit) + moving('falling-fruit', [x, y, drift, drop], fruit);

/** Down, and two small bounces. */
export function fall(u: number) {
  if (u < 0.18) return 0;
  if (u < 0.56) return ((u - 0.18) / 0.38) ** 2;
  // The curve is lowest halfway, by a quarter of height: 0.62 lifts the fruit 0.155 of the drop at
  // u = 0.65.
  const bounce = (start: number, end: number, height: number) => {
    const part = (u - start) / (end - start);
    return 1 - height * part * (1 - part);
  };
  if (u < 0.74) return bounce(0.56, 0.74, 0.62);
  return u < 0.87 ? bounce(0.74, 0.87, 0.21) : 1;
}

export const treeMotions: Motions = {
  'falling-fruit': ({ u, from, to }, [x = 0, y = 0, drift = 0, drop = 0]) =>
    from === to ? {} : { transform: `${move(drift * between(u, 0.18, 0.72), drop * fall(u))} ${turn(46 * between(u, 0.22, 0.81), x, y)}` },
  'previous-fruit': ({ u, from, to }, [x = 0, y = 0, drift = 0, drop = 0]) => {
    // A fruit rolls away only in a change that starts from 1 or more; at rest it stays hidden.
    if (from === to || from < 1) return { opacity: 0 };
    const rolled = between(u, 0, 0.32);
    return { transform: `${move(drift + 15 * rolled, drop)} ${turn(46 + 100 * rolled, x, y)}`, opacity: 1 - rolled };
  },
};
