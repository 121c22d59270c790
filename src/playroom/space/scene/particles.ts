import type { Surface } from '../../../lib/page/pathArt';
import type { Camera } from './camera';
import { PART } from './particleLooks';

/** Something small that lives for a moment. Its place is in the strip, as seen at its depth p. */
export interface Particle {
  k: string;
  x: number;
  y: number;
  vx: number;
  vy: number;
  /** Seconds that it has lived, and that it may. Below 0 it is still to come. */
  life: number;
  max: number;
  s: number;
  col: string;
  rot: number;
  vr: number;
  g: number;
  p: number;
  a: number;
  /** It belongs to the air of the place. */
  amb?: boolean;
  /** How far lightning reaches, and which way it jumps. */
  len?: number;
  seed?: number;
}

export interface Burst {
  v?: number;
  up?: number;
  life?: number;
  s?: number;
  g?: number;
  p?: number;
}

const most = 700;

/** The share of its colour that a particle shows: it comes at once and goes slowly. */
const opacityAt = (k: number) => (k < 0.15 ? k / 0.15 : 1 - Math.max(0, (k - 0.6) / 0.4));

export function createParticles(groundY: (x: number) => number) {
  let alive: Particle[] = [];
  function add(particle: Partial<Particle> & Pick<Particle, 'k' | 'x' | 'y'>) {
    if (alive.length > most) return;
    alive.push({ vx: 0, vy: 0, life: 0, max: 1, s: 4, col: '#ffffff', rot: 0, vr: 0, g: 0, p: 1, a: 1, ...particle });
  }
  return {
    get alive(): readonly Particle[] {
      return alive;
    },
    add,
    burst(x: number, y: number, k: string, n: number, colour: string | readonly string[], { v = 120, up = 0, life = 1, s = 5, ...rest }: Burst = {}) {
      for (let index = 0; index < n; index += 1) {
        const angle = Math.random() * 2 * Math.PI;
        const speed = v * (0.4 + 0.8 * Math.random());
        add({
          ...rest,
          k,
          x,
          y,
          vx: Math.cos(angle) * speed,
          vy: Math.sin(angle) * speed - up,
          max: life * (0.6 + 0.6 * Math.random()),
          s: s * (0.6 + 0.7 * Math.random()),
          col: typeof colour === 'string' ? colour : colour[index % colour.length]!,
          rot: 6 * Math.random(),
          vr: (Math.random() - 0.5) * 6,
        });
      }
    },
    update(seconds: number) {
      let left = 0;
      for (const particle of alive) {
        particle.life += seconds;
        if (particle.life >= particle.max) continue;
        particle.vy += particle.g * seconds;
        particle.x += particle.vx * seconds;
        particle.y += particle.vy * seconds;
        particle.rot += particle.vr * seconds;
        if (particle.k === 'pebble') {
          const floor = groundY(particle.x) - particle.s;
          if (particle.y > floor) {
            particle.y = floor;
            particle.vy *= -0.35;
            particle.vx *= 0.7;
          }
        } else if (particle.amb && particle.k === 'bubble') particle.x += 0.3 * Math.sin(3 * particle.life + particle.s) * 60 * seconds;
        alive[left] = particle;
        left += 1;
      }
      alive.length = left;
    },
    /** `enter` puts the surface into a depth. */
    draw(surface: Surface, enter: (p: number) => void, camera: Pick<Camera, 'range'>) {
      let depth = NaN;
      let [from, to] = [0, 0];
      for (const particle of alive) {
        if (particle.life < 0) continue;
        if (particle.p !== depth) {
          depth = particle.p;
          enter(depth);
          [from, to] = camera.range(depth);
        }
        const reach = 3 * particle.s;
        if (particle.x + reach < from || particle.x - reach > to) continue;
        surface.globalAlpha = Math.max(0, particle.a * opacityAt(particle.life / particle.max));
        PART[particle.k]?.(surface, particle);
      }
      surface.globalAlpha = 1;
    },
  };
}

export type Particles = ReturnType<typeof createParticles>;
