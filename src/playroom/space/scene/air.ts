/** What is always in the air of a place: snow, embers, bubbles, dust. */
import type { SceneStyle } from '../land/styles';
import type { Particle } from './particles';
import type { Scenery } from './scenery';

type Kind = SceneStyle['particles']['kind'];
const r = Math.random;
const either = (one: string, other: string) => (r() < 0.5 ? one : other);

/**
 * What sets each kind apart from the defaults in newborn. The height must be given; a streak also
 * replaces x, to enter from beyond the left edge, while snow and diamonds start just above the
 * window.
 */
const born: Record<Kind, (scenery: Scenery, x: number) => Partial<Particle> & { y: number }> = {
  heat: ({ groundY }, x) => ({ y: groundY(x) - 6 - 50 * r(), vy: -5, max: 3 + 2 * r(), s: 16 + 14 * r(), col: '#ffffff' }),
  glint: ({ style, groundY }, x) => ({ y: style.type === 'ground' ? groundY(x) - 20 * r() + 6 : 600 * r(), max: 1.2 + 1.6 * r(), s: 2 + 3 * r(), col: style.particles.color ?? '#e8fbff' }),
  ember: ({ groundY }, x) => ({ y: groundY(x), vy: -30 - 40 * r(), vx: 20 * (r() - 0.5), max: 2.5 + 2 * r(), s: 2 + 2.5 * r(), col: either('#ffb35a', '#ff8a4a') }),
  dust: ({ style, groundY }, x) => ({ y: style.type === 'ground' ? groundY(x) - 160 * r() : 560 * r(), vx: 20 + 30 * r(), vy: 6 * (r() - 0.5), max: 4 + 3 * r(), s: 1.2 + 2 * r() }),
  mist: () => ({ y: 100 + 420 * r(), vx: 8 + 10 * r(), max: 6 + 4 * r(), s: 40 + 60 * r() }),
  bubble: () => ({ y: 560, vy: -30 - 40 * r(), max: 8 + 4 * r(), s: 2 + 5 * r(), col: '#e9fbff' }),
  snow: ({ camera }) => ({ y: camera.top - 10, vy: 22 + 30 * r(), vx: -8 - 20 * r(), max: 14, s: 1.5 + 2.5 * r() }),
  streak: ({ style, camera }) => ({ x: camera.range()[0] - 60, y: 40 + 520 * r(), vx: (style.windy ? 700 : 260) + 200 * r(), max: 3, s: 40 + 90 * r() }),
  diamond: ({ camera }) => ({ y: camera.top - 10, vy: 40 + 40 * r(), vx: 10 * (r() - 0.5), vr: 2 + 2 * r(), max: 14, s: 3 + 3 * r(), col: either('#e9fbff', '#fff6d8') }),
};

function newborn(scenery: Scenery) {
  const { kind, color } = scenery.style.particles;
  const [from, to] = scenery.camera.range();
  const x = from + r() * (to - from);
  // The order matters: a colour from born beats the style's, so embers stay orange while snow
  // takes the style's colour. The amb mark is what stirAir counts.
  return { k: kind, x, col: color ?? '#ffffff', amb: true, ...born[kind](scenery, x) };
}

/** It has snowed long before a child lands: flakes of every age are under way. */
export function fillAir(scenery: Scenery) {
  for (let count = 0; count < scenery.style.particles.n; count += 1) {
    const one: Partial<Particle> & Pick<Particle, 'k' | 'x' | 'y'> = newborn(scenery);
    // Each particle is moved as far as its speed would have brought it by that age: a flake
    // falling 40 a second, aged 7 of its 14 seconds, begins 280 below its birthplace.
    const life = r() * (one.max ?? 1);
    scenery.particles.add({ ...one, life, x: one.x + (one.vx ?? 0) * life, y: one.y + (one.vy ?? 0) * life });
  }
}

/**
 * Adds one at most in a call, by a chance that grows with the time passed: with n at 40 and a
 * frame of 1/60 second it is 0.6. Particles without the amb mark don't count, so they never hold
 * back the air.
 */
export function stirAir(scenery: Scenery, seconds: number) {
  const { n } = scenery.style.particles;
  let alive = 0;
  for (const { amb } of scenery.particles.alive) if (amb) alive += 1;
  if (alive < n && r() < 0.9 * n * seconds) scenery.particles.add(newborn(scenery));
}
