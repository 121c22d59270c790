/** Small shapes and lights from which the places are drawn. */
import { blankImage } from '../../../lib/page/images';
import type { Surface } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import { rgba } from '../rules/colours';
import { TAU } from '../rules/numbers';

/** Adds an ellipse to the path that is being drawn: many of one colour are filled at once. */
export function oval(surface: Surface, x: number, y: number, rx: number, ry = rx, turn = 0) {
  surface.moveTo(x + rx * Math.cos(turn), y + rx * Math.sin(turn));
  surface.ellipse(x, y, rx, ry, turn, 0, TAU);
}

export function fillOval(surface: Surface, colour: string, x: number, y: number, rx: number, ry = rx, turn = 0) {
  surface.fillStyle = colour;
  surface.beginPath();
  surface.ellipse(x, y, rx, ry, turn, 0, TAU);
  surface.fill();
}

/** The upper half of an ellipse: stones, domes and mounds. */
export function fillDome(surface: Surface, colour: string, x: number, y: number, rx: number, ry: number) {
  surface.fillStyle = colour;
  surface.beginPath();
  surface.ellipse(x, y, rx, ry, 0, Math.PI, TAU);
  surface.fill();
}

type Face = readonly [colour: string, points: readonly (readonly [x: number, y: number])[]];

/** A crystal or a lump, face by face, its edges rounded by a line so wide. */
export function fillFaces(surface: Surface, edge: number, faces: readonly Face[]) {
  surface.lineJoin = 'round';
  surface.lineWidth = edge;
  for (const [colour, points] of faces) {
    surface.fillStyle = surface.strokeStyle = colour;
    surface.beginPath();
    for (const [x, y] of points) surface.lineTo(x, y);
    surface.closePath();
    surface.fill();
    surface.stroke();
  }
}

const glows = new Map<string, HTMLCanvasElement>();

function glowOf(colour: string) {
  const known = glows.get(colour);
  if (known) return known;
  const { image, surface } = blankImage(128, 128);
  const soft = surface.createRadialGradient(64, 64, 0, 64, 64, 64);
  for (const [at, opacity] of [[0, 1], [0.25, 0.72], [0.5, 0.36], [0.75, 0.1], [1, 0]] as const) soft.addColorStop(at, rgba(colour, opacity));
  surface.fillStyle = soft;
  surface.fillRect(0, 0, 128, 128);
  glows.set(colour, image);
  return image;
}

/** A soft light, or smoke. It is painted once for each colour, small: it has no edge to keep sharp. */
export function glow(surface: Surface, colour: string, opacity: number, x: number, y: number, rx: number, ry = rx) {
  if (opacity <= 0.01) return;
  const before = surface.globalAlpha;
  surface.globalAlpha = before * Math.min(1, opacity);
  surface.drawImage(glowOf(colour), x - rx, y - ry, 2 * rx, 2 * ry);
  surface.globalAlpha = before;
}

/** A star with four rays, ten units each. */
export function starPath(surface: Surface, rays = 4, waist = 2.2) {
  surface.beginPath();
  for (let ray = 0; ray < rays; ray += 1) {
    const [tip, side] = [(ray / rays) * TAU - Math.PI / 2, ((ray + 0.5) / rays) * TAU - Math.PI / 2];
    surface.lineTo(10 * Math.cos(tip), 10 * Math.sin(tip));
    surface.lineTo(waist * Math.cos(side), waist * Math.sin(side));
  }
  surface.closePath();
}

const sparkles = stamp<string>({ left: -11, right: 11, top: -11, bottom: 11 }, (surface, colour) => {
  surface.fillStyle = colour;
  surface.strokeStyle = colour;
  surface.lineJoin = 'round';
  surface.lineWidth = 1;
  starPath(surface);
  surface.fill();
  surface.stroke();
});

/** A round dot, ten units from its middle to its edge. */
export const dots = stamp<string>({ left: -11, right: 11, top: -11, bottom: 11 }, (surface, colour) => fillOval(surface, colour, 0, 0, 10));

export function sparkle(surface: Surface, colour: string, x: number, y: number, size: number) {
  if (size > 0.3) sparkles(surface, x, y, colour, size / 10);
}

/** From 0 to 1 and back, each thing in its own time. */
export const twinkle = (t: number, phase: number, pace = 2) => 0.5 + 0.5 * Math.sin(pace * t + phase);
