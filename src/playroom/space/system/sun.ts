/*
 * Paints the Sun in layers, from the back: a wide glow, a shaded disc, flickering granules, a
 * grainy surface, a ring after a touch and six loops at the rim. The surface and the granules are
 * made at the first drawing and kept for all later ones. Each drawing also adds rows to the
 * surface, so it is only finished after repeated calls, and its fading in relies on a time that
 * moves on.
 */
import { blankImage } from '../../../lib/page/images';
import type { Surface } from '../../../lib/page/pathArt';
import { glow } from '../drawings/glow';
import { rgba } from '../rules/colours';
import { fbm3 } from '../rules/noise';
import { TAU, clamp, hash, smooth } from '../rules/numbers';

const shine = glow([
  [0.2, '#ffb32b66'],
  [0.536, '#fb791a24'],
  [1, '#ff6b1100'],
]);

const grainSize = 320;

/** The boiling surface. It grows a few rows a frame, since nobody should wait for it, and appears when it is whole. */
function createSolarSurface() {
  const { image, surface } = blankImage(grainSize, grainSize);
  const row = surface.createImageData(grainSize, 1);
  let next = 0;
  let finished = 0;
  return {
    image,
    /** How much of it is to be seen. */
    grow(t: number) {
      // Sixteen rows a call finish the 320 rows in 20 calls.
      for (let rows = 0; rows < 16 && next < grainSize; rows += 1, next += 1) {
        // The one row is used again and again, and pixels outside the disc are skipped, so without
        // this they would keep colours of the row before.
        row.data.fill(0);
        for (let x = 0; x < grainSize; x += 1) {
          const dx = (x - 159.5) / 160;
          const dy = (next - 159.5) / 160;
          const beside = dx * dx + dy * dy;
          if (beside > 1) continue;
          // The height of a ball above this pixel. Noise taken on the ball, not on the flat
          // picture, crowds together towards the rim.
          const z = Math.sqrt(1 - beside);
          const n = fbm3(13 * dx, 13 * dy, 13 * z, 3);
          const fine = hash(x + grainSize * next);
          row.data[4 * x] = 255;
          row.data[4 * x + 1] = clamp(95 + 135 * n + 30 * fine + 30 * z, 0, 255);
          row.data[4 * x + 2] = clamp(8 + 70 * n + 20 * fine, 0, 255);
          // Solid up to about three quarters of the radius, then fading: 100 at 0.9 and 0 at the
          // rim, so the edge stays soft.
          row.data[4 * x + 3] = Math.min(255, 1000 * (1 - Math.sqrt(beside)));
        }
        surface.putImageData(row, 0, next);
        finished = t;
      }
      // Overwritten with each row, finished ends as the time of the last one; the surface fades in
      // over 0.6 from there.
      return next < grainSize ? 0 : smooth(0, 0.6, t - finished);
    },
  };
}

/** Granules that brighten together, on a sun of radius 1. */
interface Granules {
  colour: string;
  phase: number;
  outline: Path2D;
}

const phases = 12;

function createGranules() {
  const groups = new Map<number, Granules>();
  for (let index = 0; index < 240; index += 1) {
    const phase = Math.floor(((index % TAU) / TAU) * phases);
    const dark = index % 3 === 0;
    // Twelve phases in two colours make at most 24 paths to fill, instead of 240. Index 10 falls
    // in phase 7 and is bright, so its key is 14.
    const key = 2 * phase + Number(dark);
    let group = groups.get(key);
    if (!group) groups.set(key, (group = { colour: dark ? '#d85b12' : '#fff5b0', phase: ((phase + 0.5) / phases) * TAU, outline: new Path2D() }));
    const angle = TAU * hash(index);
    const length = 0.01 + 0.026 * hash(index + 20);
    // The root spreads granules evenly over the disc instead of crowding the middle. The limit
    // keeps even the outer tip within the radius.
    const distance = Math.min(1 - length, Math.sqrt(hash(index + 400)));
    const [x, y] = [Math.cos(angle) * distance, Math.sin(angle) * distance];
    // Moves to where the ellipse begins; otherwise a line would join it to the granule before.
    group.outline.moveTo(x + length * Math.cos(angle), y + length * Math.sin(angle));
    group.outline.ellipse(x, y, length, 0.012, angle, 0, TAU);
  }
  return [...groups.values()];
}

let solarSurface: ReturnType<typeof createSolarSurface> | undefined;
let granules: readonly Granules[] | undefined;

/** The Sun glows, boils and throws loops of fire; for a moment after a touch it swells. */
export function drawRealSun(surface: Surface, x: number, y: number, radius: number, t: number, pop: number) {
  solarSurface ??= createSolarSurface();
  granules ??= createGranules();
  shine(surface, x, y, 3.5 * radius);
  surface.save();
  surface.translate(x, y);

  const body = surface.createRadialGradient(-0.25 * radius, -0.3 * radius, 0, 0, 0, radius);
  body.addColorStop(0, '#fff0b2');
  body.addColorStop(0.52, '#ffcd52');
  body.addColorStop(0.88, '#ff9e24');
  body.addColorStop(1, '#ec6517');
  surface.fillStyle = body;
  surface.beginPath();
  surface.arc(0, 0, radius, 0, TAU);
  surface.fill();

  surface.rotate(0.025 * t);
  surface.save();
  surface.scale(radius, radius);
  for (const { colour, phase, outline } of granules) {
    // The sum runs from -0.02 to 0.22. A canvas ignores a negative alpha and would keep that of
    // the group before.
    surface.globalAlpha = Math.abs(0.1 + 0.12 * Math.sin(1.7 * t + phase));
    surface.fillStyle = colour;
    surface.fill(outline);
  }
  surface.restore();
  surface.globalAlpha = 0.8 * solarSurface.grow(t);
  if (surface.globalAlpha) surface.drawImage(solarSurface.image, -radius, -radius, 2 * radius, 2 * radius);
  surface.globalAlpha = 1;
  // Turned back, because the loops go round at a slower pace of their own.
  surface.rotate(-0.025 * t);

  if (pop > 0) {
    surface.strokeStyle = rgba('#ffe8a2', 0.6 * pop);
    surface.lineWidth = 2;
    surface.beginPath();
    // The ring widens as pop falls: at 1 it lies on the rim, at 0.5 it has twice the radius and an
    // alpha of 0.3.
    surface.arc(0, 0, radius * (1 + 2 * (1 - pop)), 0, TAU);
    surface.stroke();
  }

  surface.lineWidth = Math.max(1, 0.018 * radius);
  surface.lineCap = 'round';
  for (let index = 0; index < 6; index += 1) {
    const size = radius * (0.12 + 0.2 * hash(index));
    surface.save();
    surface.rotate(2.399 * index + 0.018 * t);
    // From here x points outwards, so the curve starts and ends near the rim and bulges away from
    // the Sun.
    surface.translate(0.99 * radius, 0);
    surface.strokeStyle = rgba('#ff9728', 0.35 + 0.2 * Math.sin(t + index));
    surface.beginPath();
    surface.moveTo(0, -0.45 * size);
    surface.bezierCurveTo(1.4 * size, -0.8 * size, 1.5 * size, 0.9 * size, 0, 0.55 * size);
    surface.stroke();
    surface.restore();
  }
  surface.restore();
}
