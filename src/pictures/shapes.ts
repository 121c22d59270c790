/** The flat shapes that drawings are made of, as SVG text. Lines have round ends. */
const tidy = (value: number) => String(Math.round(value * 10) / 10);

export const path = (d: string, fill: string, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;

export const line = (d: string, colour: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

export const dot = (x: number, y: number, radius: number, fill: string, more = '') =>
  `<circle cx="${tidy(x)}" cy="${tidy(y)}" r="${tidy(radius)}" fill="${fill}" ${more}/>`;

export const oval = (x: number, y: number, across: number, down: number, fill: string, more = '') =>
  `<ellipse cx="${tidy(x)}" cy="${tidy(y)}" rx="${tidy(across)}" ry="${tidy(down)}" fill="${fill}" ${more}/>`;

export const box = (x: number, y: number, width: number, height: number, radius: number, fill: string, more = '') =>
  `<rect x="${tidy(x)}" y="${tidy(y)}" width="${tidy(width)}" height="${tidy(height)}" rx="${tidy(radius)}" fill="${fill}" ${more}/>`;

/** Moves a drawing to where it belongs. */
export const at = (x: number, y: number, body: string, scale = 1, turn = 0) =>
  `<g transform="translate(${tidy(x)} ${tidy(y)})${turn ? ` rotate(${turn})` : ''}${scale === 1 ? '' : ` scale(${scale})`}">${body}</g>`;

/** A solid with its shaded side: the same outline a little smaller, pushed towards the light at the upper left. */
export function solid(d: string, [x, y]: readonly [number, number], tone: string, shade: string, depth = 7) {
  const scale = 1 - depth / 100;
  return (
    path(d, shade) +
    path(d, tone, `transform="translate(${tidy(x * (1 - scale) - depth * 0.55)} ${tidy(y * (1 - scale) - depth * 0.6)}) scale(${scale})"`)
  );
}
