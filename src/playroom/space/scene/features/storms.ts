/*
 * Keeps three thunderclouds that glimmer, strike on a timer and strike at once when touched. hit
 * remembers the cloud under the finger and tap strikes from it, so hit has to run first. Both ways
 * of striking go through strike, which sets the cloud's flash and adds the bolt. update lets the
 * flash fade, and draw mixes it into the colour and the glow.
 */
import { mix, rgba } from '../../rules/colours';
import { flare } from '../scenery';
import { fillOval, glow, oval } from '../shapes';
import { gemColours } from '../tapEffects';
import { r, type MakeFeature } from './feature';

/**
 * Offset and radius of the balls that make up a cloud.
 */
const puffs = [[-62, 14, 38], [-24, -10, 50], [28, -2, 46], [70, 16, 32], [0, 24, 48]] as const;

/** Thunderclouds: lightning comes by itself, and at once when touched. */
export const storms: MakeFeature = (scenery, { glow: light = '#fff3c4' }) => {
  const { camera, particles, troupe, app, env } = scenery;
  const clouds = [[520, 230], [1260, 180], [2000, 250]].map(([x, y]) => ({ x: x!, y: y!, flash: 0 }));
  let touched = clouds[0]!;
  let wait = 2;
  const strike = (cloud: typeof touched, len: number, max: number) => {
    cloud.flash = 1;
    particles.add({ k: 'bolt', x: cloud.x, y: cloud.y + 30, len, max, seed: 1000 * r() });
  };
  return {
    moves: true,
    hit(sx, sy) {
      const { x, y } = camera.toWorld(sx, sy);
      const cloud = clouds.find((one) => Math.abs(x - one.x) < 110 && Math.abs(y - one.y) < 70);
      if (cloud) touched = cloud;
      return !!cloud;
    },
    tap() {
      const { x, y } = touched;
      flare(scenery, 0.8);
      app.sound.thunder();
      strike(touched, 200 + 120 * r(), 0.45);
      if (env.id === 'diamonds') {
        for (let gem = 0; gem < 16; gem += 1) {
          particles.add({ k: 'diamond', x: x + 120 * (r() - 0.5), y: y + 40, vx: 40 * (r() - 0.5), vy: 60 + 80 * r(), max: 4, s: 4 + 3 * r(), vr: 3, col: gemColours[gem % 2] });
        }
      }
      for (const creature of troupe.cr) if (creature.spec.variant === 'zap') Object.assign(creature, { react: 0.001, reactMax: 1.2 });
    },
    update(seconds) {
      for (const cloud of clouds) {
        // A full flash is gone in half a second. Fading comes before the strike below, so a new
        // flash reaches draw at full strength.
        cloud.flash = Math.max(0, cloud.flash - 2 * seconds);
        // Weak glimmers without a bolt, about one in seven seconds for each cloud. The max keeps a
        // stronger flash from being cut down.
        if (!app.calm && r() < 0.15 * seconds) cloud.flash = Math.max(cloud.flash, 0.6);
      }
      wait -= seconds;
      if (wait > 0) return;
      // The next strike follows in 3.5 to 6.5 seconds.
      wait = 3.5 + 3 * r();
      const [from, to] = camera.range();
      // Prefers the first cloud whose middle is in view, and falls back on the first of all.
      strike(clouds.find(({ x }) => x >= from && x <= to) ?? clouds[0]!, 240, 0.55);
      // The bolt falls in any case, but it thunders only while the app's current scene has this
      // same env.
      if (app.scene?.env === env) app.sound.thunder();
    },
    draw(surface) {
      const { t } = scenery;
      const [from, to] = camera.range();
      for (const { x, y, flash } of clouds) {
        // The balls reach 102 from the middle and the sway adds 6, so 130 leaves nothing visible
        // out.
        if (x + 130 < from || x - 130 > to) continue;
        surface.save();
        surface.translate(x + 6 * Math.sin(0.3 * t + x), y);
        const body = mix('#7d665a', light, 0.45 * flash);
        surface.fillStyle = mix(body, '#ffffff', 0.13);
        surface.beginPath();
        for (const [dx, dy, radius] of puffs) oval(surface, dx, dy, radius);
        surface.fill();
        surface.fillStyle = body;
        surface.beginPath();
        // Smaller and shifted down to the right, so the lighter shape beneath shows as a rim at
        // the upper left.
        for (const [dx, dy, radius] of puffs) oval(surface, dx + 0.1 * radius, dy + 0.16 * radius, 0.9 * radius, 0.84 * radius);
        oval(surface, 0, 42, 90, 15);
        surface.fill();
        surface.fillStyle = rgba('#ffffff', 0.16);
        surface.beginPath();
        for (const [dx, dy, radius] of puffs) oval(surface, dx - 0.36 * radius, dy - 0.52 * radius, 0.4 * radius, 0.17 * radius, -0.6);
        surface.fill();
        // Flickers between 0.13 and 0.37 at rest, and between 0.63 and 0.87 at full flash; x gives
        // each cloud its own rhythm.
        const lit = 0.25 + 0.5 * flash + 0.12 * Math.sin(7 * t + x);
        glow(surface, '#fff2b0', lit, 0, 48, 96, 26);
        fillOval(surface, rgba('#fff2b0', 0.5 * lit), 0, 46, 62, 6);
        surface.restore();
      }
    },
  };
};
