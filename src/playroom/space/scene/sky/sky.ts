/** Everything above a place that its ground doesn't carry along: colours, stars, the sun, and light in the water. */
import type { Surface } from '../../../../lib/page/pathArt';
import type { Place } from '../../land/planets';
import type { SceneStyle } from '../../land/styles';
import { rgba } from '../../rules/colours';
import { clamp, hash, rng, strSeed } from '../../rules/numbers';
import type { Scenery } from '../scenery';
import { dots, fillOval, glow, sparkle } from '../shapes';
import { W } from '../surroundings';

/**
 * Paints the sky and its light in window units, apart from the sunlight on the ground, which is
 * drawn in the ground's own units. scatterStars lays out the stars once, as shares of the window,
 * and paintStars moves them with the camera and makes them twinkle at each drawing. Night, from 0
 * to 1, darkens the sky and later the land, brings out stars and hides or lowers the sun. paintSun
 * notes in the scenery where the sun is, and paintSunlight reads that, so the sun has to be
 * painted first.
 */
interface Star {
  x: number;
  y: number;
  radius: number;
  phase: number;
  colour: string;
}

export function scatterStars({ id }: Place, { stars = 0 }: SceneStyle): readonly Star[] {
  // Where the day hides them, these come out at night.
  if (!stars) return Array.from({ length: 120 }, (_, i) => ({ x: hash(i), y: 0.7 * hash(i + 50), radius: 0.6 + hash(i + 9), phase: i, colour: '#f4f1ff' }));
  // Seeded by the place's id, so a place gets the same stars each time it is built.
  const r = rng(9 + strSeed(id));
  // The power of 1.3 draws stars towards the top: 0.5 becomes about 0.41, then 0.32 of the
  // window's height. The numbers are taken from r in the order written, so moving a property
  // changes the whole sky.
  return Array.from({ length: stars }, () => ({ x: r(), y: r() ** 1.3 * 0.8, radius: 0.5 + 1.3 * r(), phase: 6 * r(), colour: r() > 0.85 ? '#ffe7c2' : '#f4f1ff' }));
}

export function paintSky(surface: Surface, { app: { vw, vh }, camera, style, night }: Scenery) {
  const { VH, restCy } = camera;
  // The gradient hangs on points at depth 0.15, so it shifts much less than the ground when the
  // camera moves up or down.
  const [top, bottom] = [camera.toScreen(0, restCy - VH / 2, 0.15).y, camera.toScreen(0, restCy + VH / 2, 0.15).y];
  const sky = surface.createLinearGradient(0, top, 0, bottom);
  // There are three stops to choose from, so a style may give at most three colours; a fourth
  // would have no place and addColorStop would throw.
  style.sky.forEach((colour, index) => sky.addColorStop([0, 0.55, 1][index]!, colour));
  surface.fillStyle = sky;
  surface.fillRect(0, 0, vw, vh);
  if (night <= 0.01) return;
  surface.fillStyle = rgba('#0d1630', 0.75 * night);
  surface.fillRect(0, 0, vw, vh);
}

export function paintStars(surface: Surface, { app: { vw, vh }, camera, style, night, t }: Scenery, stars: readonly Star[]) {
  // Places with stars of their own start at 1, the others at 0, and night adds to both. The sum
  // can reach 2, which is why the opacity below is capped at 1.
  const shown = (style.stars ? 1 : 0) + night;
  if (shown <= 0.01) return;
  if (style.stars) {
    // The light of all the stars that are too far away to be seen.
    surface.save();
    surface.translate(0.46 * vw - 0.02 * camera.cx * camera.b * 0.1, 0.26 * vh);
    surface.rotate(-0.42);
    const reach = Math.max(vw, vh);
    glow(surface, '#7f8fd6', 0.2, 0, 0, 0.9 * reach, 0.17 * reach);
    glow(surface, '#c9a9dc', 0.13, 0.1 * reach, 0.01 * reach, 0.5 * reach, 0.07 * reach);
    surface.restore();
  }
  const [wide, moved] = [1.4 * vw, 0.03 * camera.cx * camera.b];
  const size = vh / 700 + 0.3;
  for (const { x, y, radius, phase, colour } of stars) {
    // % keeps the sign of a negative number, so the width is added and the remainder taken again:
    // with wide = 1400, -50 becomes 1350. The strip runs from -0.2 to 1.2 window widths, so stars
    // jump from one end to the other out of sight.
    const at = ((((x * wide - moved) % wide) + wide) % wide) - 0.2 * vw;
    if (at < -4 || at > vw + 4) continue;
    surface.globalAlpha = Math.min(1, (0.55 + 0.45 * Math.sin(1.5 * t + phase)) * shown);
    // Only the brightest ones have rays.
    if (radius > 1.62) sparkle(surface, colour, at, y * vh, 4 * radius * size);
    else dots(surface, at, y * vh, colour, 0.085 * radius * size);
  }
  surface.globalAlpha = 1;
}

export function paintSun(surface: Surface, scenery: Scenery) {
  const { app: { vw, vh }, camera: { cx, z, b }, style: { sun }, env, night, t } = scenery;
  if (!sun) return;
  const radius = sun.r * b * (1 + 0.1 * (z - 1)) * (1 + 0.04 * Math.sin(1.2 * t));
  const x = sun.x * vw - (cx - W / 2) * b * 0.04;
  // In 'sideways' the sun sinks by half a window at full night.
  const y = sun.y * vh - (scenery.camera.cy - 300) * b * 0.04 + (env.id === 'sideways' ? 0.5 * vh * night : 0);
  // On the planet that lies on its side it sets; elsewhere the night only hides it.
  if (env.id !== 'sideways') surface.globalAlpha = 1 - night;
  // glow multiplies the globalAlpha it finds, so the night set above dims the halo as well as the
  // disc.
  glow(surface, sun.glow, 0.62, x, y, (sun.hazy ? 5 : 3.4) * radius);
  fillOval(surface, rgba(sun.color, sun.hazy ? 0.4 : 1), x, y, radius);
  if (sun.hazy) fillOval(surface, rgba(sun.color, 0.4), x, y, 0.72 * radius);
  else fillOval(surface, rgba('#ffffff', 0.7), x - 0.25 * radius, y - 0.25 * radius, 0.45 * radius);
  surface.globalAlpha = 1;
  // In window units, as last drawn: paintSunlight turns it into a place on the ground.
  scenery.sun = { x, y, rx: radius, ry: radius };
}

/** What the sun shines on: the ground below it is brighter. */
export function paintSunlight(surface: Surface, { camera, groundY, style, sun, night }: Scenery) {
  // Without a drawn sun there is no place to light, and after 0.9 of the night too little light is
  // left to show.
  if (!sun || !style.sun || night > 0.9) return;
  const { x } = camera.toWorld(sun.x, sun.y);
  glow(surface, style.sun.glow, (style.stars ? 0.3 : 0.22) * (1 - night), x, groundY(x) + 6, 5 * style.sun.r + 160, 0.7 * style.sun.r + 62);
}

/** Beams that fall through the water, and its surface far above. */
export function paintWaterLight(surface: Surface, { app: { vw, vh }, camera, style, t }: Scenery) {
  if (style.rays) {
    surface.fillStyle = rgba('#ffffff', 0.07);
    const drift = 0.1 * camera.cx * camera.b;
    // Six beams 260 apart make 1560, so the gap stays even where the row wraps around.
    const wide = 1560;
    for (let i = 0; i < 6; i += 1) {
      // Wrapped like the stars, then moved 300 to the left so that a beam slides in from outside
      // the window.
      const x = ((((260 * i - drift) % wide) + wide) % wide) - 300 + 30 * Math.sin(0.3 * t + i);
      if (x > vw + 200) continue;
      surface.beginPath();
      surface.moveTo(x + 60, 0);
      surface.lineTo(x + 130, 0);
      surface.lineTo(x + 70, vh);
      surface.lineTo(x - 130, vh);
      surface.fill();
    }
  }
  if (style.type !== 'ocean') return;
  const level = camera.toScreen(0, 20, 0.2).y;
  surface.fillStyle = rgba('#ffffff', 0.16);
  surface.beginPath();
  surface.moveTo(0, -10);
  // Runs one step past the right edge, so the wavy line doesn't end inside the window.
  for (let x = 0; x <= vw + 12; x += 12) surface.lineTo(x, level + 6 * Math.sin(0.03 * x + 1.5 * t));
  surface.lineTo(vw + 12, -10);
  surface.fill();
}

/** At night the land lies in the dark, too; the sky keeps its lights. */
export function paintNightfall(surface: Surface, { app: { vw, vh }, night }: Scenery) {
  if (night <= 0.01) return;
  const dusk = surface.createLinearGradient(0, 0.3 * vh, 0, vh);
  // Starts fully clear where the rectangle begins, at 0.3 of the height, so the dusk has no
  // visible upper edge.
  for (const [at, opacity] of [[0, 0], [0.35, 0.5], [1, 0.6]] as const) dusk.addColorStop(at, rgba('#0d1630', opacity * night));
  surface.fillStyle = dusk;
  surface.fillRect(0, 0.3 * vh, vw, 0.7 * vh);
}

/** Air that hides what is far away. */
export function paintHaze(surface: Surface, { app: { vw, vh }, camera, style: { haze } }: Scenery) {
  if (!haze) return;
  // Taken at depth 0.4, so the veil follows the far layers and not the ground in front.
  const horizon = camera.toScreen(0, 470, 0.4).y;
  const [top, bottom] = [horizon - 0.35 * vh, horizon + 40];
  const veil = surface.createLinearGradient(0, top, 0, bottom);
  // The haze colour at opacity 0, so the veil thins out without changing its tone.
  veil.addColorStop(0, rgba(haze.color, 0));
  // A strength of 0.3 gives an opacity of 0.66; from about 0.45 on the clamp holds it at 1.
  veil.addColorStop(1, rgba(haze.color, clamp(2.2 * haze.strength, 0, 1)));
  surface.fillStyle = veil;
  surface.fillRect(0, top, vw, bottom - top);
}
