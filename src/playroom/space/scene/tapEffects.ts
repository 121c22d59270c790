/** What a touch on nothing in particular does. */
import type { SceneStyle } from '../land/styles';
import { shade } from '../rules/colours';
import type { Scenery } from './scenery';

const r = Math.random;
export const gemColours = ['#e9fbff', '#fff6d8'] as const;

/**
 * Keyed by every tapAll a style can have, so a new kind won't compile until it has an effect here.
 */
export const TAP_FX: Record<SceneStyle['tapAll'], (scenery: Scenery, x: number, y: number) => void> = {
  dust({ style, groundY, particles }, x, y) {
    const ground = groundY(x);
    // Dust rises only from touches less than 60 units above the ground, or below it: with ground
    // at 500, 441 counts and 440 doesn't.
    if (style.type !== 'ground' || !style.ground || y <= ground - 60) return;
    particles.burst(x, ground, 'puff', 5, shade(style.ground.colors[0], 0.15), { v: 40, up: 20, life: 0.7, s: 7 });
  },
  puff: ({ particles }, x, y) => particles.burst(x, y, 'puff', 6, '#ffffff', { v: 50, life: 0.8, s: 10 }),
  bubbles({ particles, app: { sound } }, x, y) {
    particles.burst(x, y, 'bubble', 8, '#e9fbff', { v: 50, up: 60, life: 1.4, s: 5 });
    sound.voice({ t: 'bubble', f: 700 });
  },
  // y grows downwards, so the smaller one lifts a touch under the ground up to its surface.
  snow: ({ particles, groundY }, x, y) => particles.burst(x, Math.min(y, groundY(x)), 'snowp', 8, '#ffffff', { v: 60, up: 40, life: 1, s: 3, g: 60 }),
  gust({ particles, troupe, app: { sound } }, x, y) {
    sound.gust();
    for (let streak = 0; streak < 14; streak += 1) {
      // Streaks start 200 to 300 units left of the touch and fly right, so they sweep across it.
      particles.add({ k: 'streak', x: x - 300 + 100 * r(), y: y + 200 * (r() - 0.5), vx: 900 + 300 * r(), max: 1, s: 60 + 80 * r() });
    }
    // Added to the wind a creature already has, so quick touches pile up. Those on the ground
    // aren't moved.
    for (const creature of troupe.cr) if (!creature.ground) creature.windX += 140;
  },
  diamonds({ particles, app: { sound } }, x, y) {
    for (let gem = 0; gem < 8; gem += 1) {
      particles.add({ k: 'diamond', x: x + 60 * (r() - 0.5), y: y - 20, vx: 50 * (r() - 0.5), vy: 20 + 60 * r(), max: 3, s: 3 + 3 * r(), vr: 3, col: gemColours[gem % 2] });
    }
    sound.sparkle();
  },
  icesparkle({ particles, app: { sound } }, x, y) {
    particles.burst(x, y, 'spark', 10, ['#ffffff', '#e9f0ff'], { v: 80, life: 1, s: 4, g: 30 });
    sound.chime(1500);
  },
};
