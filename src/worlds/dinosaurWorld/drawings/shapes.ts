/*
 * Gives the other drawings their basic marks: filled ellipses and polygons, round-ended lines,
 * soft curves and a pebble made from them. Each painting helper sets the colours and line styles
 * it needs and leaves them set, while bend only adds to a path that its caller begins and paints.
 */
import { stamp } from '../../../lib/page/stamps';

/** Flat shapes that many drawings share. Light comes from the upper left. */
export type Surface = CanvasRenderingContext2D;
type Place = readonly [x: number, y: number];

export function ellipse(surface: Surface, x: number, y: number, rx: number, ry: number, colour: string | CanvasGradient, tilt = 0) {
  surface.fillStyle = colour;
  surface.beginPath();
  surface.ellipse(x, y, rx, ry, tilt, 0, 2 * Math.PI);
  surface.fill();
}

export function shape(surface: Surface, places: readonly Place[], colour: string) {
  surface.fillStyle = colour;
  surface.beginPath();
  // On an empty path the first lineTo only sets the starting point, so no moveTo is needed.
  for (const [x, y] of places) surface.lineTo(x, y);
  surface.closePath();
  surface.fill();
}

export function stroke(surface: Surface, places: readonly Place[], width: number, colour: string) {
  surface.strokeStyle = colour;
  surface.lineWidth = width;
  surface.lineCap = 'round';
  surface.lineJoin = 'round';
  surface.beginPath();
  for (const [x, y] of places) surface.lineTo(x, y);
  surface.stroke();
}

/** A soft line through places: it bends at each of them. */
export function bend(surface: Surface | Path2D, places: readonly Place[]) {
  // At least one place is required; a single place draws nothing, and two give a straight line.
  const last = places.length - 1;
  surface.moveTo(...places[0]!);
  for (let index = 1; index < last; index++) {
    const [x, y] = places[index]!;
    const [nextX, nextY] = places[index + 1]!;
    // Inner places are control points, and the curve passes through the midpoints between them.
    // The last piece runs to the final place itself: (0,0), (10,20), (20,0) makes one arc that
    // peaks at y 10.
    if (index === last - 1) surface.quadraticCurveTo(x, y, nextX, nextY);
    else surface.quadraticCurveTo(x, y, (x + nextX) / 2, (y + nextY) / 2);
  }
  if (last === 1) surface.lineTo(...places[1]!);
}

const greys = [
  ['#aaa79b', '#cbc7b6', '#85837f'],
  ['#a39f97', '#c6c0b2', '#7f7c7b'],
  ['#b3aa98', '#d3c9b3', '#8f877c'],
] as const;

/** A stone with a light top and a dark side, about 50 wide at size 1. */
export function drawPebble(surface: Surface, variant: number) {
  const [body, top, side] = greys[variant % greys.length]!;
  ellipse(surface, 3, 1, 28, 7, '#55603e38');
  shape(surface, [[-25, 0], [-22, -10], [-11, -20], [6, -23], [19, -15], [25, -3], [20, 3], [-18, 4]], body);
  shape(surface, [[-22, -10], [-11, -20], [6, -23], [10, -16], [-6, -12]], top);
  shape(surface, [[10, -16], [6, -23], [19, -15], [25, -3], [20, 3], [8, 4]], side);
}

/**
 * The box must enclose everything drawn: the ground shadow reaches x 31 and y 8, and the stone's
 * top reaches y -23.
 */
export const pebble = stamp({ left: -27, right: 32, top: -25, bottom: 10 }, drawPebble);
