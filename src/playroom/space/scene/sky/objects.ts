/** The one great thing that hangs in some skies. */
import type { Surface } from '../../../../lib/page/pathArt';
import { FAR_HALF, NEAR_HALF, ringDraw } from '../../drawings/rings';
import { drawGlobe } from '../../globe/globe';
import { PLANET } from '../../land/planets';
import type { SkyObject } from '../../land/styles';
import { rgba } from '../../rules/colours';
import { TAU } from '../../rules/numbers';
import type { Scenery } from '../scenery';
import { W } from '../surroundings';
import { deepVortex } from './vortex';

/**
 * Paints the large object that a style may name in sky2, in window units and before the ground
 * layers. paintSkyObject picks a painter by the object's kind and hands it the scenery and the
 * look. The planet and the hexagon sit at a share of the window, shifted slightly against the
 * camera's cx so that they seem far away, with sizes multiplied by the camera's b. The hexagon
 * also leaves its outline in scenery.eye, and two kinds are passed on to deepVortex.
 */
type Painter<Kind extends SkyObject['kind']> = (surface: Surface, scenery: Scenery, look: Extract<SkyObject, { kind: Kind }>) => void;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

const aurora: Painter<'aurora'> = (surface, { app: { vw, vh }, camera: { cx, b }, env, night, on, t }, { colors }) => {
  // In 'antarctica' the strength is the night itself, so by day nothing is drawn. Elsewhere it
  // rests at 0.55 and rises to 1 after a touch.
  const I = env.id === 'antarctica' ? night : 0.55 + 0.45 * (on.aurora ?? 0);
  if (I <= 0.01) return;
  colors.forEach((colour, k) => {
    // Strips share one gradient, a unit high: each only stretches it.
    const light = surface.createLinearGradient(0, -1, 0, 0);
    light.addColorStop(0, rgba(colour, 0));
    light.addColorStop(0.7, rgba(colour, 0.32 * I));
    light.addColorStop(1, rgba(colour, 0.05 * I));
    surface.fillStyle = light;
    for (let x = 0; x < vw; x += 12) {
      const along = x + 0.04 * cx * b;
      // The two waves together keep the height between 0.02 and 0.34 of the window.
      const high = vh * (0.18 + 0.1 * Math.sin(0.006 * along + 0.6 * t + k) + 0.06 * Math.sin(0.017 * along - 1.1 * t));
      const foot = vh * (0.18 + 0.08 * k) + 0.05 * vh * Math.sin(0.004 * along + 0.4 * t + 2 * k);
      if (high < 1) continue;
      surface.save();
      surface.translate(x, foot);
      // The gradient is stretched along with the strip, which is why it was made just one unit
      // high and ends at the foot, y = 0.
      surface.scale(1, high);
      // Strips are 13 wide but 12 apart; the overlap hides the seams.
      surface.fillRect(0, -1, 13, 1);
      surface.restore();
    }
  });
};

const planet: Painter<'planet'> = (surface, { app: { vw, vh }, camera: { cx, z, b }, t }, { planet: id, x, y, r, roll }) => {
  const body = PLANET[id]!;
  // Takes up just 8% of the zoom beyond 1: z = 2 makes it 1.08 times as large, which keeps it
  // distant.
  const R = r * b * (1 + 0.08 * (z - 1));
  const flat = id === 'saturn' ? 0.2 : 0.35;
  // A roll in the look wins over the planet's own. Rings and globe share this angle, so they lean
  // together.
  const leans = radians(roll ?? body.roll);
  const rings = (half: readonly [number, number]) => {
    surface.save();
    surface.rotate(leans);
    surface.scale(1, flat);
    ringDraw(surface, R, body, half);
    surface.restore();
  };
  surface.save();
  surface.translate(x * vw - 0.05 * b * (cx - W / 2), y * vh);
  // Far half, globe, near half: this order makes the rings pass behind the planet and then in
  // front of it.
  rings(FAR_HALF);
  drawGlobe(surface, { body: id, rotation: 0.05 * t, tilt: radians(id === 'saturn' ? 20 : 10), roll: leans, gas: true }, 0, 0, R);
  rings(NEAR_HALF);
  surface.restore();
};

const hexagon: Painter<'hexagon'> = (surface, scenery, { x: left, y: top, r }) => {
  const { app: { vw, vh }, camera: { cx, b }, t, hexGlow } = scenery;
  const R = r * b;
  const [x, y] = [left * vw - 0.06 * b * (cx - W / 2), top * vh];
  // Noted before the early return, so the place is up to date even when the hexagon lies outside
  // the window. 0.42 has to match the scale used for drawing below.
  scenery.eye = { x, y, rx: R, ry: 0.42 * R };
  if (x + R < 0 || x - R > vw) return;
  const corners = (radius: number) => {
    surface.beginPath();
    for (let corner = 0; corner < 6; corner += 1) surface.lineTo(radius * Math.cos((corner / 6) * TAU), radius * Math.sin((corner / 6) * TAU));
    surface.closePath();
  };
  surface.save();
  surface.translate(x, y);
  // Flattened first and turned second, so the corners travel around a lying ellipse. The other way
  // round, the flattened shape itself would tilt.
  surface.scale(1, 0.42);
  surface.rotate(0.02 * t);
  surface.lineJoin = 'round';
  corners(R);
  surface.fillStyle = rgba('#8fa1ad', 0.55);
  surface.fill();
  surface.strokeStyle = rgba(hexGlow ? '#fff3c4' : '#e8dcb4', 0.75 + 0.25 * hexGlow);
  surface.lineWidth = R * (0.08 + 0.04 * hexGlow);
  surface.stroke();
  surface.strokeStyle = rgba('#c9c6ab', 0.6);
  surface.lineWidth = 0.03 * R;
  corners(0.84 * R);
  surface.stroke();
  surface.strokeStyle = rgba('#e8dcb4', 0.5);
  corners(0.7 * R);
  surface.stroke();
  for (const [radius, colour] of [[0.5, '#7d919f'], [0.36, '#6b808f'], [0.2, '#566b7b']] as const) {
    surface.fillStyle = rgba(colour, 0.7);
    surface.beginPath();
    surface.arc(0, 0, radius * R, 0, TAU);
    surface.fill();
  }
  // Added to the turn of 0.02 * t above, this leaves -0.98 * t: the spiral runs against the slow
  // turn of the sides.
  surface.rotate(-t);
  surface.lineCap = 'round';
  surface.strokeStyle = rgba('#f3ecd0', 0.7);
  surface.lineWidth = 0.026 * R;
  for (const start of [0, Math.PI]) {
    surface.beginPath();
    // Step 24 ends at 0.456 * R after 6.24 radians, almost one full turn, and so stays inside the
    // disc of 0.5 * R.
    for (let step = 0; step <= 24; step += 1) surface.lineTo(R * 0.019 * step * Math.cos(start + 0.26 * step), R * 0.019 * step * Math.sin(start + 0.26 * step));
    surface.stroke();
  }
  surface.restore();
};

/**
 * The mapped type demands a painter for each kind, so a new kind of SkyObject won't compile until
 * it has one here.
 */
const SKY2: { [Kind in SkyObject['kind']]: Painter<Kind> } = {
  aurora,
  planet,
  hexagon,
  swirl: (surface, scenery, look) => deepVortex(surface, scenery, look, false),
  // deepVortex takes its size as r, so rx is handed over under that name and the rest is passed
  // along.
  darkspot: (surface, scenery, { rx, ...look }) => deepVortex(surface, scenery, { ...look, r: rx }, true),
};

export function paintSkyObject(surface: Surface, scenery: Scenery) {
  const { sky2 } = scenery.style;
  // The cast is needed because TypeScript can't see that the painter found by sky2.kind fits this
  // same sky2.
  if (sky2) (SKY2[sky2.kind] as (surface: Surface, scenery: Scenery, look: SkyObject) => void)(surface, scenery, sky2);
}
