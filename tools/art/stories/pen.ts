/** Shapes drawn freehand: give the points that a line passes, and it runs through them softly. */
import { sum } from '../../../src/lib/sum';
import { path } from '../../../src/pictures/shapes';

/** A point, and how softly the line bends there: 1 unless given, 0 for a corner. */
export type Point = readonly [x: number, y: number, soft?: number];

const n = (value: number) => String(Math.round(value));
/** One place after another, each counted from `from`: half as long to write as places on the page. */
const steps = (from: Point, ...points: readonly (readonly [number, number])[]) =>
  points.map(([x, y]) => `${Math.round(x) - Math.round(from[0])} ${Math.round(y) - Math.round(from[1])}`).join(' ').replace(/ -/g, '-');

function bends(points: readonly Point[], closed: boolean) {
  const count = points.length;
  const near = (index: number) => points[closed ? (index + count) % count : Math.min(Math.max(index, 0), count - 1)]!;
  const handle = (index: number, way: 1 | -1) => {
    const [x, y, soft = 1] = near(index);
    const [before, after] = [near(index - 1), near(index + 1)];
    // The reach towards a close neighbour stays short, or the line would overshoot it.
    const [toBefore, toAfter] = [before, after].map((other) => Math.hypot(other[0] - x, other[1] - y)) as [number, number];
    const reach = ((way > 0 ? toAfter : toBefore) / (toBefore + toAfter || 1)) * 0.34 * soft * way;
    return [x + (after[0] - before[0]) * reach, y + (after[1] - before[1]) * reach] as const;
  };
  let text = `M${n(points[0]![0])} ${n(points[0]![1])}`;
  for (let i = 1; i < count + Number(closed); i += 1) text += `c${steps(near(i - 1), handle(i - 1, 1), handle(i, -1), [near(i)[0], near(i)[1]])}`;
  return closed ? `${text}Z` : text;
}

/** The way of an open line. */
export const through = (...points: readonly Point[]) => bends(points, false);
/** The way around a shape. */
export const around = (...points: readonly Point[]) => bends(points, true);

/** A point of a ribbon, and half its width there. */
export type Width = readonly [x: number, y: number, half: number];

/** The way around a band that swells and narrows: an arm, a tail, a stem. Its ends are round. */
export function ribbon(...points: readonly Width[]) {
  const sides: [Point[], Point[]] = [[], []];
  points.forEach(([x, y, half], index) => {
    const before = points[Math.max(index - 1, 0)]!;
    const after = points[Math.min(index + 1, points.length - 1)]!;
    const unit = ([ax, ay]: Width, [bx, by]: Width) => {
      const length = Math.hypot(bx - ax, by - ay) || 1;
      return [(bx - ax) / length, (by - ay) / length] as const;
    };
    const here = [x, y, half] as const;
    const [one, other] = [unit(before, here), unit(here, after)];
    const [dx, dy] = [one[0] + other[0], one[1] + other[1]];
    const length = Math.hypot(dx, dy) || 1;
    const [ux, uy] = [dx / length, dy / length];
    sides[0].push([x - uy * half, y + ux * half]);
    sides[1].unshift([x + uy * half, y - ux * half]);
  });
  const [there, back] = sides;
  const end = points.at(-1)![2];
  const start = points[0]![2];
  const [bx, by] = back[0]!;
  const [sx, sy] = there[0]!;
  return `${bends(there, false)}A${n(end)} ${n(end)} 0 0 0 ${n(bx)} ${n(by)}${bends(back, false).replace(/^M[^c]*/, '')}A${n(start)} ${n(start)} 0 0 0 ${n(sx)} ${n(sy)}Z`;
}

let clips = 0;
/** A shape with light from the upper left: the deeper tone shows along its other side. */
export function lit(way: string, [light, deep]: readonly [string, string], right = 10, down = 7, more = '') {
  const id = `l${++clips}`;
  return `<clipPath id="${id}"><path d="${way}"/></clipPath>${path(way, deep)}<g clip-path="url(#${id})">${path(way, light, `transform="translate(${-right} ${-down})"`)}${more}</g>`;
}

/** Evenly spaced places on the soft line through some points, each with the way the line runs there in degrees. */
export function places(points: readonly Point[], count: number) {
  const at = (i: number) => points[Math.min(Math.max(i, 0), points.length - 1)]!;
  const fine: [number, number][] = [];
  for (let i = 0; i < points.length - 1; i += 1)
    for (let t = 0; t < 1; t += 0.05) {
      const weigh = (axis: 0 | 1) => {
        const [a, b, c, d] = [at(i - 1)[axis], at(i)[axis], at(i + 1)[axis], at(i + 2)[axis]];
        return b + 0.5 * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
      };
      fine.push([weigh(0), weigh(1)]);
    }
  fine.push([at(points.length)[0], at(points.length)[1]]);
  const lengths = fine.map(([x, y], i) => (i ? Math.hypot(x - fine[i - 1]![0], y - fine[i - 1]![1]) : 0));
  const whole = sum(lengths);
  return Array.from({ length: count }, (_, index) => {
    let left = (whole * index) / Math.max(count - 1, 1);
    let i = 1;
    while (i < fine.length - 1 && left > lengths[i]!) left -= lengths[i++]!;
    const [[ax, ay], [bx, by]] = [fine[i - 1]!, fine[i]!];
    const t = lengths[i] ? left / lengths[i]! : 0;
    return { x: ax + (bx - ax) * t, y: ay + (by - ay) * t, turn: (Math.atan2(by - ay, bx - ax) * 180) / Math.PI };
  });
}
