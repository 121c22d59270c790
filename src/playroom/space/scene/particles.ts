import type { Surface } from '../../../lib/page/pathArt';

/** Something small that lives for a moment. Its place is in the strip, as seen at its depth p. */
export interface Particle {
  k: string;
  x: number;
  y: number;
  vx: number;
  vy: number;
  /** Seconds that it has lived, and that it may. */
  life: number;
  max: number;
  s: number;
  col: string;
  rot: number;
  vr: number;
  g: number;
  p: number;
  a: number;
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

export function createParticles() {
  const alive: Particle[] = [];
  function add(particle: Partial<Particle> & Pick<Particle, 'k' | 'x' | 'y'>) {
    if (alive.length > most) return;
    alive.push({ vx: 0, vy: 0, life: 0, max: 1, s: 4, col: '#ffffff', rot: 0, vr: 0, g: 0, p: 1, a: 1, ...particle });
  }
  return {
    alive,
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
      for (const particle of alive) {
        particle.life += seconds;
        particle.vy += particle.g * seconds;
        particle.x += particle.vx * seconds;
        particle.y += particle.vy * seconds;
        particle.rot += particle.vr * seconds;
      }
      alive.splice(0, alive.length, ...alive.filter(({ life, max }) => life < max));
    },
    draw(surface: Surface) {
      for (const { x, y, s, col, life, max } of alive) {
        surface.globalAlpha = 1 - life / max;
        surface.fillStyle = col;
        surface.fillRect(x - s / 2, y - s / 2, s, s);
      }
      surface.globalAlpha = 1;
    },
  };
}

export type Particles = ReturnType<typeof createParticles>;
