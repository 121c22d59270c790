/** What all creatures are drawn with: filled rounds, round strokes, and one family of faces. */
import type { Surface } from '../../../lib/page/pathArt';
import { rgba } from '../rules/colours';
import { TAU } from '../rules/numbers';
import type { Pose } from './creature';

export const INK = '#27323f';
const rose = rgba('#f08278', 0.28);

/**
 * The canvas throws on a negative radius, so one that shrinks below zero is held at a tiny dot.
 * The path begun here replaces whatever path the surface had.
 */
export function E(surface: Surface, colour: string, x: number, y: number, rx: number, ry: number, tilt = 0) {
  surface.fillStyle = colour;
  surface.beginPath();
  surface.ellipse(x, y, Math.max(0.01, rx), Math.max(0.01, ry), tilt, 0, TAU);
  surface.fill();
}

export const O = (surface: Surface, colour: string, x: number, y: number, radius: number) => E(surface, colour, x, y, radius, radius);

/**
 * Sets the pen and draws nothing. It stays set for the strokes that follow, which is how several
 * calls of `limb` share one colour and width.
 */
export function stroke(surface: Surface, colour: string, width: number) {
  surface.strokeStyle = colour;
  surface.lineWidth = width;
  surface.lineCap = 'round';
  surface.lineJoin = 'round';
}

/**
 * Nothing is ever removed, so paths should be fixed texts. One put together from changing numbers
 * would add an entry in each frame.
 */
const outlines = new Map<string, Path2D>();

/** Paths are written out in the drawings, so each is outlined once. */
function outlineOf(path: string) {
  let outline = outlines.get(path);
  if (!outline) outlines.set(path, (outline = new Path2D(path)));
  return outline;
}

export function shape(surface: Surface, colour: string, path: string) {
  surface.fillStyle = colour;
  surface.fill(outlineOf(path));
}

export function line(surface: Surface, colour: string, width: number, path: string) {
  stroke(surface, colour, width);
  surface.stroke(outlineOf(path));
}

/** Until the surface is restored, nothing shows outside. */
export const within = (surface: Surface, path: string) => surface.clip(outlineOf(path));

/** Two points joined by a bend that leans towards a third. */
export function limb(surface: Surface, x: number, y: number, bendX: number, bendY: number, toX: number, toY: number) {
  // The bend pulls the curve without lying on it: from 0, 0 to 10, 0 with a bend at 5, 8, the
  // middle comes down to 4. Colour and width are those set by `stroke` before.
  surface.beginPath();
  surface.moveTo(x, y);
  surface.quadraticCurveTo(bendX, bendY, toX, toY);
  surface.stroke();
}

export function eye(surface: Surface, x: number, y: number, radius: number, { blink = 0, lx = 0, ly = 0 }: Pose) {
  // The whole eye moves with the look, at most 0.35 of its radius sideways and 0.3 up or down
  // while `lx` and `ly` keep to -1 to 1.
  const [atX, atY] = [x + 0.35 * radius * lx, y + 0.3 * radius * ly];
  // A full blink leaves a tenth of the height, a thin line instead of nothing. The white spark
  // goes as soon as the eye is half shut.
  E(surface, INK, atX, atY, radius, (1 - 0.9 * blink) * radius);
  if (blink < 0.5) O(surface, '#ffffff', atX + 0.35 * radius, atY - 0.35 * radius, 0.36 * radius);
}

export const blush = (surface: Surface, x: number, y: number, radius: number) => E(surface, rose, x, y, radius, 0.6 * radius);

export function smile(surface: Surface, x: number, y: number, width: number, open = 0) {
  // An open mouth is a filled round whose middle sinks by half of `open`, so it grows mostly
  // downwards. Its height replaces the curved line altogether.
  if (open > 0) return E(surface, '#8a3f47', x, y + 0.5 * open, 0.6 * width, open);
  stroke(surface, INK, 1.2);
  surface.beginPath();
  // Angles run clockwise on a canvas, so this piece is the bottom of the circle and curves up at
  // both ends. For a width of 4 the radius is 3.2 and the lowest point lies 1.2 below y.
  surface.arc(x, y - 0.5 * width, 0.8 * width, 0.35 * Math.PI, 0.65 * Math.PI);
  surface.stroke();
}

export function sparkleStar(surface: Surface, colour: string, x: number, y: number, radius: number) {
  surface.fillStyle = colour;
  surface.beginPath();
  surface.moveTo(x, y - radius);
  // All four curves bend towards the middle, which draws the sides in and leaves four sharp
  // points.
  surface.quadraticCurveTo(x, y, x + radius, y);
  surface.quadraticCurveTo(x, y, x, y + radius);
  surface.quadraticCurveTo(x, y, x - radius, y);
  surface.quadraticCurveTo(x, y, x, y - radius);
  surface.fill();
}

/** A plate of a shell. */
export function hexagon(surface: Surface, colour: string, x: number, y: number, rx: number, ry = rx) {
  surface.fillStyle = colour;
  surface.beginPath();
  for (let corner = 0; corner < 6; corner += 1) surface.lineTo(x + rx * Math.cos((corner * TAU) / 6), y + ry * Math.sin((corner * TAU) / 6));
  surface.fill();
}

/**
 * One gradient for each colour, made around 0, 0 with a radius of 1. Place and size come from the
 * transform in `halo`, so neither needs a gradient of its own.
 */
const glows = new Map<string, CanvasGradient>();

/** Light that fades outwards. */
export function halo(surface: Surface, colour: string, x: number, y: number, radius: number, opacity: number) {
  let glow = glows.get(colour);
  if (!glow) {
    glow = surface.createRadialGradient(0, 0, 0.1, 0, 0, 1);
    glow.addColorStop(0, colour);
    glow.addColorStop(0.5, rgba(colour, 0.5));
    glow.addColorStop(1, rgba(colour, 0));
    glows.set(colour, glow);
  }
  surface.save();
  surface.translate(x, y);
  surface.scale(radius, radius);
  // Multiplied, so a halo fades along with whatever is already half transparent. The canvas
  // ignores an opacity above 1, hence the limit.
  surface.globalAlpha *= Math.min(1, opacity);
  surface.fillStyle = glow;
  // The square reaches beyond the circle, but the last colour stop is fully clear, so its corners
  // don't show.
  surface.fillRect(-1, -1, 2, 2);
  surface.restore();
}

/** Around a joint of the body. */
export function turned(surface: Surface, x: number, y: number, angle: number, paint: () => void) {
  // What `paint` draws is measured from the joint, with 0, 0 as the pivot. Pen and colours set
  // inside are undone as well.
  surface.save();
  surface.translate(x, y);
  surface.rotate(angle);
  paint();
  surface.restore();
}
