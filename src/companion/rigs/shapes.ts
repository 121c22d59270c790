/** SVG text for flat shapes. Ids are never used, so any number of drawings can share a document. */
export const tidy = (value: number) => Math.round(value * 10) / 10;

export const oval = (x: number, y: number, rx: number, ry: number, fill: string, turn = 0) =>
  `<ellipse cx="${tidy(x)}" cy="${tidy(y)}" rx="${tidy(rx)}" ry="${tidy(ry)}" fill="${fill}"${turn ? ` transform="rotate(${tidy(turn)} ${tidy(x)} ${tidy(y)})"` : ''}/>`;

export const shape = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;

export const stroke = (d: string, colour: string, width: number, dashes?: string) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${tidy(width)}" stroke-linecap="round" stroke-linejoin="round"${dashes ? ` stroke-dasharray="${dashes}"` : ''}/>`;

export const moved = (art: string, transform: string) => `<g transform="${transform}">${art}</g>`;

/** The drawing and its mirror image about the middle line of the stage. */
export const bothSides = (art: string) => art + moved(art, 'matrix(-1 0 0 1 400 0)');

/** The ink between two others. */
export function between(from: string, to: string, share: number) {
  const channel = (colour: string, at: number) => parseInt(colour.slice(at, at + 2), 16);
  return (
    '#' +
    [1, 3, 5]
      .map((at) => Math.round(channel(from, at) * (1 - share) + channel(to, at) * share).toString(16).padStart(2, '0'))
      .join('')
  );
}
