import { round } from './curves';
import { P } from './palette';

/**
 * Shapes cut from coloured paper. Each returns SVG text; a drawing is such texts one after another, later ones on top.
 * Scissors leave edges that are a little uneven, and a sheet that lies on another throws a flat shadow to the lower right.
 */

interface Stroke {
  stroke?: string;
  width?: number;
}

const strokeOf = ({ stroke, width = 2 }: Stroke) =>
  stroke ? ` stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"` : '';

export const path = (d: string, fill: string, stroke: Stroke = {}) => `<path d="${d}" fill="${fill}"${strokeOf(stroke)}/>`;

export const line = (d: string, stroke: string = P.ink, width = 2) => path(d, 'none', { stroke, width });

export const group = (inner: string, transform = '') => `<g${transform && ` transform="${transform}"`}>${inner}</g>`;

/** An outline through points that scissors went round, with a hand that is never quite steady. */
function roundOutline(points: readonly (readonly [number, number])[]) {
  const at = (index: number) => points[(index + points.length) % points.length]!;
  const steps = points.map((_, index) => {
    const [before, start, end, after] = [at(index - 1), at(index), at(index + 1), at(index + 2)];
    const ease = 0.155;
    return `C${[
      start[0] + (end[0] - before[0]) * ease,
      start[1] + (end[1] - before[1]) * ease,
      end[0] - (after[0] - start[0]) * ease,
      end[1] - (after[1] - start[1]) * ease,
      end[0],
      end[1],
    ]
      .map(round)
      .join(' ')}`;
  });
  return `M${round(at(0)[0])} ${round(at(0)[1])}${steps.join('')}Z`;
}

/** The same place always gives the same unevenness, from -1 to 1. */
const unsteady = (seed: number) => {
  const noise = Math.sin(seed * 12.9898) * 43758.5453;
  return (noise - Math.floor(noise)) * 2 - 1;
};

/** The outline of an ellipse, for `path`, `sheet` or `line`. */
export function ovalOutline(x: number, y: number, rx: number, ry: number = rx) {
  const count = Math.max(rx, ry) > 16 ? 11 : 8;
  const points = Array.from({ length: count }, (_, index) => {
    const angle = (index / count) * 2 * Math.PI + x * 0.1;
    const reach = 1.01 + 0.016 * unsteady(x + y * 3 + rx * 7 + index * 5);
    return [x + Math.cos(angle) * rx * reach, y + Math.sin(angle) * ry * reach] as const;
  });
  return roundOutline(points);
}

/** Small ones are punched, not cut. */
export const oval = (x: number, y: number, rx: number, ry: number, fill: string) =>
  Math.max(rx, ry) < 4 ? `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>` : path(ovalOutline(x, y, rx, ry), fill);

export const dot = (x: number, y: number, r: number, fill: string) =>
  r < 4 ? `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>` : path(ovalOutline(x, y, r), fill);

/** The outline of a rectangle with round corners, whose sides are not quite parallel. */
export function rectOutline(x: number, y: number, width: number, height: number, radius = 2) {
  const slip = Math.min(0.6, Math.min(width, height) * 0.03);
  const off = (index: number) => slip * unsteady(x * 3 + y * 5 + width + index * 11);
  const r = Math.min(radius, width / 2, height / 2);
  const [left, top, right, bottom] = [x + off(1), y + off(2), x + width + off(3), y + height + off(4)];
  const [tilt, lean] = [off(5), off(6)];
  const n = (...values: number[]) => values.map(round).join(' ');
  return (
    `M${n(left + r, top)}L${n(right - r, top + tilt)}Q${n(right, top + tilt, right, top + tilt + r)}` +
    `L${n(right + lean, bottom - r)}Q${n(right + lean, bottom, right + lean - r, bottom)}` +
    `L${n(left + r, bottom - tilt)}Q${n(left, bottom - tilt, left, bottom - tilt - r)}L${n(left, top + r)}Q${n(left, top, left + r, top)}Z`
  );
}

export const rect = (x: number, y: number, width: number, height: number, fill: string, radius = 2) =>
  path(rectOutline(x, y, width, height, radius), fill);

/** How many numbers each command takes, and which of them are not places. */
const takes: Readonly<Record<string, number>> = { M: 2, L: 2, T: 2, Q: 4, S: 4, C: 6, A: 7 };

/** The same outline elsewhere. A `transform` would do it, too, but browsers prepare every piece that has one anew in each frame. */
function moved(d: string, dx: number, dy: number) {
  let command = '';
  let index = 0;
  return d.replace(/[a-z]|-?\d*\.?\d+/gi, (token, offset: number) => {
    if (/[a-z]/i.test(token)) {
      command = token;
      index = 0;
      return token;
    }
    const place = index++ % (takes[command] ?? 1);
    const isPlace = command in takes && (command !== 'A' || place > 4);
    const number = isPlace ? round(Number(token) + ((command === 'A' ? place - 5 : place) % 2 ? dy : dx)) : Number(token);
    return `${/[\d.]/.test(d[offset - 1] ?? '') && number >= 0 ? ' ' : ''}${number}`;
  });
}

/** The shadow of a sheet on what lies below it: flat, sharp, and the farther off the higher the sheet lies. */
const shadowInk = 'rgba(39,62,67,.17)';
export const shadow = (d: string, height = 1) => path(moved(d, 0.9 * height, 1.3 * height), shadowInk);

/** A sheet of its own that lies on the others. The main pieces of a thing are sheets; marks on them are plain shapes. */
export const sheet = (d: string, fill: string, height = 1) => shadow(d, height) + path(d, fill);
