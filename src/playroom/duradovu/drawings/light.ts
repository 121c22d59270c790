/*
 * Paints round lights, filled circles and pen settings for the other drawings. Each light is a
 * small square picture with a gradient, kept in a map for as long as the module lives. So glow
 * pays for the gradient once per colour and afterwards only scales the picture.
 */
import { blankImage } from '../../../lib/page/images';
import type { Surface } from '../../../lib/page/pathArt';

const size = 64;
const lights = new Map<string, HTMLCanvasElement>();

function paint(colour: string) {
  const { image, surface } = blankImage(size, size);
  const light = surface.createRadialGradient(size / 2, size / 2, 0, size / 2, size / 2, size / 2);
  light.addColorStop(0, colour);
  // Two more hex digits set the alpha, so the colour must be # and six digits: '#FFE9B0' becomes
  // '#FFE9B088', about 53% solid.
  light.addColorStop(0.4, `${colour}88`);
  light.addColorStop(1, `${colour}00`);
  surface.fillStyle = light;
  surface.fillRect(0, 0, size, size);
  lights.set(colour, image);
  return image;
}

/** A soft light, painted once for each colour (six digits). */
export function glow(surface: Surface, x: number, y: number, radius: number, colour: string, strength = 1) {
  if (strength <= 0) return;
  const before = surface.globalAlpha;
  surface.globalAlpha = before * Math.min(1, strength);
  surface.drawImage(lights.get(colour) ?? paint(colour), x - radius, y - radius, 2 * radius, 2 * radius);
  surface.globalAlpha = before;
}

export function disc(surface: Surface, x: number, y: number, radius: number, colour: string) {
  surface.fillStyle = colour;
  surface.beginPath();
  // A negative radius would make arc throw, so it counts as 0.
  surface.arc(x, y, Math.max(0, radius), 0, 2 * Math.PI);
  surface.fill();
}

/**
 * Sets the pen only; the caller still builds the path and strokes it.
 */
export function stroke(surface: Surface, colour: string, width: number) {
  surface.strokeStyle = colour;
  surface.lineWidth = width;
  surface.lineCap = 'round';
  surface.lineJoin = 'round';
}
