/** A film is drawn anew for every moment: a ground that stays, and pieces in their places. Its frame is 840 by 600 units. */
export interface Place {
  x?: number;
  y?: number;
  /** Degrees. */
  turn?: number;
  scale?: number | readonly [across: number, down: number];
  opacity?: number;
}

export type Piece = readonly [art: string, place?: Place];

export interface Film {
  ground: string;
  /** `touched` tells how far each shell is lit by the child’s taps: 0 to 1. */
  pieces(seconds: number, touched: readonly number[]): readonly Piece[];
  /** The moment that shows each beat best, where nothing may move. */
  stills: readonly [number, number, number];
}

export const beatSeconds = 5;
export const filmSeconds = 3 * beatSeconds;
export const frame = { width: 840, height: 600 } as const;

const tidy = (value: number) => Math.round(value * 100) / 100;

export function placed({ x = 0, y = 0, turn = 0, scale = 1 }: Place = {}) {
  const [across, down] = typeof scale === 'number' ? [scale, scale] : scale;
  return `translate(${tidy(x)} ${tidy(y)}) rotate(${tidy(turn)}) scale(${tidy(across)} ${tidy(down)})`;
}

/** One moment as a whole picture. */
export function still({ ground, pieces }: Film, seconds: number) {
  const drawn = pieces(seconds, []).map(([art, place]) => `<g transform="${placed(place)}" opacity="${tidy(place?.opacity ?? 1)}">${art}</g>`);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${frame.width}" height="${frame.height}" viewBox="0 0 ${frame.width} ${frame.height}">${ground}${drawn.join('')}</svg>`;
}
