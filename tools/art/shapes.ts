/** Small drawing helpers that the packaged pictures share. */
import { groundShadow } from '../../src/pictures/palette';
import { line, oval, path } from '../../src/pictures/shapes';

type Point = readonly [number, number];

const n = (value: number) => String(Math.round(value * 10) / 10);
const size = (value: number) => String(Math.round(value * 1000) / 1000);

export function picture(width: number, height: number, body: string) {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${body}</svg>`;
}

export function at(x: number, y: number, body: string, scale: number | Point = 1, turn = 0) {
  const [sx, sy] = typeof scale === 'number' ? [scale, scale] : scale;
  const turned = turn ? ` rotate(${n(turn)})` : '';
  const scaled = sx !== sy ? ` scale(${size(sx)} ${size(sy)})` : sx !== 1 ? ` scale(${size(sx)})` : '';
  return `<g transform="translate(${n(x)} ${n(y)})${turned}${scaled}">${body}</g>`;
}

export const shadow = (x: number, y: number, rx: number, ry = rx * 0.14) => oval(x, y, rx, ry, groundShadow);

/** Draws one thing for each row of a table. */
export const each = <Row extends readonly [number | string, ...(number | string)[]]>(rows: readonly Row[], draw: (row: Row, index: number) => string) =>
  rows.map(draw).join('');

let clips = 0;
/** Shows `body` only inside `shape`. */
export function inside(shape: string, body: string) {
  const id = `c${++clips}`;
  return `<clipPath id="${id}">${shape}</clipPath><g clip-path="url(#${id})">${body}</g>`;
}

/** A plump star: its points are rounded by the stroke of the same colour. */
export function star(x: number, y: number, r: number, fill: string, turn = 0) {
  const points = Array.from({ length: 10 }, (_, i) => {
    const angle = -Math.PI / 2 + (i * Math.PI) / 5 + (turn * Math.PI) / 180;
    const reach = (i % 2 ? 0.52 : 1) * r * 0.8;
    return `${n(x + reach * Math.cos(angle))} ${n(y + reach * Math.sin(angle))}`;
  });
  return line(`M${points.join('L')}Z`, fill, r * 0.36).replace('fill="none"', `fill="${fill}"`);
}

/** A leaf that grows from (x, y) in the direction `turn` (0 is up), its right half in shade. */
export function leaf(x: number, y: number, length: number, light: string, deep: string, turn = 0, width = 0.36) {
  const w = length * width;
  const half = (side: number, fill: string) =>
    path(`M0 0C${n(side * w)} ${n(-length * 0.2)} ${n(side * w)} ${n(-length * 0.72)} 0 ${n(-length)}Z`, fill);
  return at(x, y, half(-1.3, light) + half(1.3, deep), 1, turn);
}

export function cloud(x: number, y: number, scale: number, fill = '#FFFFFF', more = '') {
  return at(x, y, path('M-60 20a22 22 0 0 1 2-44a34 34 0 0 1 62-12a26 26 0 0 1 40 20a18 18 0 0 1 8 36Z', fill, more), scale);
}
