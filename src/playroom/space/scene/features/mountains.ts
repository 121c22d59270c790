/** Volcanoes and peaks: they stand far behind the ground, and are touched there. */
import { layerStyle, r, type MakeFeature } from './feature';

/**
 * Erupts after a touch and smokes all the time. The level in on.volcano, set to 1 by tap, drives
 * the lava in update.
 */
export const volcano: MakeFeature = (scenery) => {
  const { x: middle, y: base, h, w, p } = layerStyle(scenery, 'volcano');
  const top = base - h;
  const { particles, on, camera, app } = scenery;
  return {
    calms: 0.35,
    hit(sx, sy) {
      const { x, y } = camera.toWorld(sx, sy, p);
      // The touch area widens downwards like the cone. With w 400 and h 200 it reaches 28 to each
      // side at the top and 188 at the base.
      return y > top - 20 && y < base + 40 && Math.abs(x - middle) < 0.07 * w + (0.4 * w * (y - top)) / h;
    },
    tap() {
      on.volcano = 1;
      app.sound.erupt();
    },
    update(seconds) {
      const level = on.volcano ?? 0;
      // Lava comes at about 40 lumps a second at level 1, thins out as the level sinks, and ends
      // at 0.2, some 2.3 seconds after the touch.
      if (level > 0.2 && r() < 40 * level * seconds) {
        const side = r() - 0.5;
        particles.add({ k: 'lava', p, x: middle + 30 * side, y: top, vx: 260 * (r() - 0.5), vy: -260 - 240 * r(), g: 420, max: 1.6, s: 5 + 7 * r(), col: r() < 0.5 ? '#ff9a4d' : '#ffcf6a' });
      }
      // Smoke does not depend on the level: about three puffs in two seconds.
      if (r() < 1.5 * seconds) particles.add({ k: 'smoke', p, x: middle, y: top - 4, vx: 15, vy: -40, max: 3, s: 14, col: '#b79f8e' });
    },
  };
};

/** The largest volcano of all is fast asleep, and stays so. */
export const sleepy: MakeFeature = (scenery) => {
  const { x: middle, y: base, h, w, p } = layerStyle(scenery, 'shield');
  const top = base - h;
  const { particles, camera, app } = scenery;
  return {
    hit(sx, sy) {
      const { x, y } = camera.toWorld(sx, sy, p);
      return Math.abs(x - middle) < 0.42 * w && y > top - 20 && y < base + 30;
    },
    tap() {
      app.sound.snore();
      // Each letter starts further right and higher, and is larger and faster than the one before,
      // so the row spreads as it rises.
      for (let i = 0; i < 4; i += 1) particles.add({ k: 'zzz', p, x: middle + 10 * i, y: top - 12 * i, s: 26 + 8 * i, vx: 18 + 6 * i, vy: -30 - 8 * i, max: 3 });
      particles.burst(middle, top, 'smoke', 10, '#d9a98a', { v: 60, up: 30, life: 2.4, s: 18, p });
    },
    update(seconds) {
      // One letter about every four seconds, even without a touch.
      if (r() < 0.25 * seconds) particles.add({ k: 'zzz', p, x: middle, y: top, s: 22, vx: 14, vy: -22, max: 3 });
    },
  };
};

export const peak: MakeFeature = (scenery) => {
  const { x: middle, y: base, h, w, p } = layerStyle(scenery, 'peak');
  const { particles, on, camera, app } = scenery;
  return {
    calms: 0.5,
    hit(sx, sy) {
      const { x, y } = camera.toWorld(sx, sy, p);
      // Leaves out the lowest 0.3 of the height, so touches near the foot are free for other
      // things.
      return Math.abs(x - middle) < 0.22 * w && y > base - h - 30 && y < base - 0.3 * h;
    },
    tap() {
      on.peak = 1;
      app.sound.sparkle();
      particles.burst(middle, base - 0.8 * h, 'spark', 26, ['#ffffff', '#fff3c4', '#e9e6ef'], { v: 160, life: 1.4, s: 6, p });
    },
  };
};

/** A call across the canyon comes back four times. */
export const echo: MakeFeature = (scenery) => {
  const { p } = layerStyle(scenery, 'wall');
  const wall = scenery.layers.find(({ lineAt }) => lineAt)!;
  return {
    moves: true,
    hit(sx, sy) {
      const { x, y } = scenery.camera.toWorld(sx, sy, p);
      // Below the rim of the wall and above 430. troupe.at takes window pixels, hence sx and sy; a
      // creature under the finger goes first.
      return y > wall.lineAt!(x) && y < 430 && !scenery.troupe.at(sx, sy);
    },
    tap(sx, sy) {
      const at = scenery.camera.toWorld(sx, sy, p);
      // Old rings are dropped here, at the next call, so the list cannot grow without end.
      scenery.echoes = scenery.echoes.filter(({ born }) => scenery.t - born < 2.5);
      // The later rings are born in the future, at 0.45, 0.9 and 1.35 seconds from now, which
      // makes the answers come one after another.
      for (let ring = 0; ring < 4; ring += 1) scenery.echoes.push({ ...at, born: scenery.t + 0.45 * ring });
      scenery.app.sound.echo();
    },
  };
};
