/** A storm wider than the Earth, that turns for ever. */
import { blankImage } from '../../../../lib/page/images';
import type { Surface } from '../../../../lib/page/pathArt';
import { rgba, shade } from '../../rules/colours';
import { hash, TAU } from '../../rules/numbers';
import type { Scenery } from '../scenery';
import { oval } from '../shapes';
import { W } from '../surroundings';

type Colours = readonly [string, string, string];
const red: Colours = ['#773b35', '#cf7955', '#f2d5a7'];
const dark: Colours = ['#102b63', '#2c5a99', '#8fbee0'];

const size = 768;
const pictures = new Map<string, HTMLCanvasElement>();

/** All ribbons turn together: they are painted once, as seen from above. */
function ribbonsOf(colours: Colours) {
  // The first colour alone is the key, so a new set of colours needs a first colour that no other
  // set has, or it would be given their picture.
  const known = pictures.get(colours[0]);
  if (known) return known;
  const { image, surface } = blankImage(size, size);
  const rx = size / 2;
  surface.translate(rx, rx);
  const base = surface.createRadialGradient(0, 0, 0, 0, 0, rx);
  // The core stays solid up to a fifth of the radius. The rim ends fully clear, and so do the
  // corners of the square, which take the last stop.
  for (const [at, colour] of [[0, colours[0]], [0.2, colours[0]], [0.65, colours[1]], [1, rgba(colours[2], 0)]] as const) base.addColorStop(at, colour);
  surface.fillStyle = base;
  surface.fillRect(-rx, -rx, size, size);
  surface.lineCap = 'round';
  surface.lineJoin = 'round';
  for (let k = 0; k < 32; k += 1) {
    const start = 0.18 + 0.7 * hash(k);
    surface.strokeStyle = rgba(colours[k % 3]!, 0.35 + 0.35 * hash(k + 1));
    // The picture is about as large as the storm in the window.
    surface.lineWidth = 3 + 0.032 * rx * hash(k + 4);
    surface.beginPath();
    for (let step = 0; step <= 35; step += 1) {
      // A ribbon sweeps 35 × 0.06 = 2.1 radians, a third of a turn, while it drifts outwards by
      // 0.2 of the radius. One that starts at 0.85 would end at 1.05, so it is held at 0.97,
      // inside the picture.
      const [angle, radius] = [(k / 32) * TAU + 0.06 * step, Math.min(0.97, start + (0.2 * step) / 35) * rx];
      surface.lineTo(radius * Math.cos(angle), radius * Math.sin(angle));
    }
    surface.stroke();
  }
  pictures.set(colours[0], image);
  return image;
}

/**
 * Pace, length and tone come from the same hash, so quicker flecks are also longer and brighter:
 * 0.5 gives pace 0.8, length 5 and tone 2.
 */
const flecks = Array.from({ length: 90 }, (_, i) => ({ start: 2.399 * i, pace: 0.4 + 0.8 * hash(i), reach: 0.23 + 0.69 * hash(i + 100), length: 3 + 4 * hash(i), tone: Math.floor(4 * hash(i)) }));
const tones = [0, 1, 2, 3];

export function deepVortex(surface: Surface, scenery: Scenery, at: { x: number; y: number; r: number }, isDark: boolean) {
  const { app: { vw, vh }, camera: { cx, z, b }, t, surge } = scenery;
  const colours = isDark ? dark : red;
  const rx = at.r * b * (1 + 0.3 * (z - 1));
  // The storm shifts less than the strip does: with b at 1, a camera at 4200 is 1000 units past
  // the middle and moves it 120 pixels to the left.
  const [x, y] = [at.x * vw - 0.12 * b * (cx - W / 2), at.y * vh];
  // Set before the early return, so the scenery knows the place even while the storm is out of the
  // window.
  scenery.eye = { x, y, rx, ry: 0.48 * rx };
  if (x + rx < 0 || x - rx > vw) return;
  surface.save();
  surface.translate(x, y);
  // Flattened before anything turns, so the ribbons turn inside an oval that itself lies still.
  surface.scale(1, 0.48);
  surface.save();
  surface.rotate(-0.22 * t - 0.12 * surge);
  surface.drawImage(ribbonsOf(colours), -rx, -rx, 2 * rx, 2 * rx);
  surface.restore();
  // Flecks of one tone share a path, which takes four fills instead of ninety.
  for (const tone of tones) {
    surface.fillStyle = rgba(colours[2], 0.26 + 0.13 * tone);
    surface.beginPath();
    for (const { start, pace, reach, length, tone: own } of flecks) {
      if (own !== tone) continue;
      const angle = start - pace * (t + surge);
      oval(surface, reach * rx * Math.cos(angle), reach * rx * Math.sin(angle), length * b, 1.4 * b, angle + Math.PI / 2);
    }
    surface.fill();
  }
  surface.fillStyle = colours[0];
  surface.beginPath();
  surface.ellipse(0, 0, 0.15 * rx, 0.12 * rx, 0, 0, TAU);
  surface.fill();
  surface.fillStyle = shade(colours[0], -0.3);
  surface.beginPath();
  surface.ellipse(0.01 * rx, 0.01 * rx, 0.1 * rx, 0.07 * rx, 0, 0, TAU);
  surface.fill();
  surface.restore();
}
