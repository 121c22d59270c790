/** Flat shapes for canvases, written as one writes a picture: colour by colour, from back to front. */
export type Surface = CanvasRenderingContext2D;
/** A filled shape, or a line so many units wide. */
export type Piece = readonly [colour: string, path: string, line?: number];

export const oval = (x: number, y: number, rx: number, ry = rx) => `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`;

export function box(x: number, y: number, width: number, height: number, round = 0) {
  if (!round) return `M${x} ${y}h${width}v${height}h${-width}Z`;
  const corner = (dx: number, dy: number) => `a${round} ${round} 0 0 1 ${dx * round} ${dy * round}`;
  const [across, down] = [width - 2 * round, height - 2 * round];
  return `M${x + round} ${y}h${across}${corner(1, 1)}v${down}${corner(-1, 1)}h${-across}${corner(-1, -1)}v${-down}${corner(1, -1)}Z`;
}

const outlines = new WeakMap<Piece, Path2D>();

function outlineOf(piece: Piece) {
  const known = outlines.get(piece);
  if (known) return known;
  const made = new Path2D(piece[1]);
  outlines.set(piece, made);
  return made;
}

/** Pieces that stay the same are outlined once: keep them in a constant. */
export function draw(surface: Surface, pieces: readonly Piece[]) {
  surface.lineCap = 'round';
  surface.lineJoin = 'round';
  for (const piece of pieces) {
    const [colour, , line] = piece;
    if (line) {
      surface.strokeStyle = colour;
      surface.lineWidth = line;
      surface.stroke(outlineOf(piece));
    } else {
      surface.fillStyle = colour;
      surface.fill(outlineOf(piece));
    }
  }
}

interface Placing {
  /** -1 looks the other way. */
  flip?: number;
  turn?: number;
  size?: number;
}

export function place(surface: Surface, x: number, y: number, paint: () => void, { flip = 1, turn = 0, size = 1 }: Placing = {}) {
  surface.save();
  surface.translate(x, y);
  if (turn) surface.rotate(turn);
  if (flip !== 1 || size !== 1) surface.scale(flip * size, size);
  paint();
  surface.restore();
}
