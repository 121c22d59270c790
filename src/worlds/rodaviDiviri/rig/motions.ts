import { beats, between, cap, round, routeProgress, smooth, wave } from './curves';

/** A moment of an action, as its pieces see it. */
export interface Moment {
  /** How much of the movement is done, from 0 to 1. */
  u: number;
  from: number;
  to: number;
  /** A bump: 0 at both ends, 1 in the middle. */
  q: number;
  /** Where between its two states the thing is. */
  level: number;
}

export interface Pose {
  transform?: string;
  opacity?: number;
  /** The outline, for pieces that are drawn anew. */
  d?: string;
}

/** What a kind of movement makes of a moment and the piece's own numbers. */
export type Motion = (now: Moment, numbers: readonly number[]) => Pose;
export type Motions = Readonly<Record<string, Motion>>;

export function momentOf(progress: number, from: number, to: number): Moment {
  const u = cap(progress);
  return { u, from, to, q: Math.sin(Math.PI * u) ** 0.84 || 0, level: from + (to - from) * smooth(u) };
}

// At rest nothing is written: browsers prepare every piece that has a transform anew in each frame.
export const move = (dx: number, dy: number) => (round(dx) || round(dy) ? `translate(${round(dx)} ${round(dy)})` : '');
export const turn = (degrees: number, x: number, y: number) => (round(degrees) ? `rotate(${round(degrees)} ${x} ${y})` : '');
export const scaleAt = (x: number, y: number, sx: number, sy: number) =>
  round(sx) === 1 && round(sy) === 1 ? '' : `translate(${x} ${y}) scale(${round(sx)} ${round(sy)}) translate(${-x} ${-y})`;

const late = (u: number, delay = 0) => cap((u - delay) / (1 - delay));

/** The bus drives off once its passenger has got in, and comes back before she gets out. */
export const busProgress = ({ u, from, to }: Moment) => (to >= from ? between(u, 0.5, 0.97) : between(u, 0, 0.58));

/** Something that rises or drifts off, again and again while the action lasts. */
const drift: Motion = ({ u, q }, [dx = 0, dy = 0, phase = 0]) => {
  const part = (1.7 * u + phase) % 1;
  return { transform: move(part * dx, part * dy), opacity: Math.sin(Math.PI * part) * q * 0.88 };
};

/** The movements that many things share. What only one thing or family does stands with its drawing. */
export const sharedMotions: Motions = {
  swing: ({ u }, [x = 0, y = 0, degrees = 0, swings = 1, delay]) => ({ transform: turn(degrees * wave(late(u, delay), swings), x, y) }),
  lean: ({ u }, [x = 0, y = 0, degrees = 0, delay]) => ({
    transform: turn(degrees * beats(late(u, delay), [0, 0, 0.1, -0.11, 0.35, 1, 0.63, 1, 0.88, 0.03, 0.94, -0.02, 1, 0]), x, y),
  }),
  spin: ({ level }, [x = 0, y = 0, turns = 1]) => ({ transform: turn(360 * turns * level, x, y) }),
  glide: ({ u }, [dx = 0, dy = 0, delay]) => {
    const out = beats(late(u, delay), [0, 0, 0.09, -0.06, 0.33, 1, 0.69, 1, 0.95, 0, 1, 0]);
    return { transform: move(out * dx, out * dy) };
  },
  wob: ({ u }, [dx = 0, dy = 0, swings = 1, phase]) => {
    const swung = wave(u, swings, phase);
    return { transform: move(swung * dx, swung * dy) };
  },
  shift: ({ level }, [dx = 0, dy = 0]) => ({ transform: move(level * dx, level * dy) }),
  reveal: ({ u }, [start = 0, end = 1]) => ({ opacity: smooth((u - start) / 0.14) * (1 - smooth((u - end) / 0.12)) }),
  flap: ({ u, q }, [x = 0, y = 0, amount = 0, times = 1]) => ({
    transform: scaleAt(x, y, 1, 0.995 - amount * (0.5 + 0.5 * Math.sin(2 * Math.PI * u * times)) * q),
  }),
  press: ({ q }, [x = 0, y = 0, sx = 1, sy = 1]) => ({ transform: scaleAt(x, y, 1 + (sx - 1) * q, 1 + (sy - 1) * q) }),
  plume: drift,
  trail: drift,
  ripple: ({ u, q }, [x = 0, y = 0]) => ({ transform: scaleAt(x, y, 1 + 2.6 * u, 1 + 1.6 * u), opacity: q * (1 - u) * 1.25 }),
  'road-trip': ({ u, from, to }, [distance = 0]) => ({ transform: move(distance * (from + (to - from) * routeProgress(u)), 0) }),
  'sea-trip': ({ u, from, to }, [distance = 0]) => {
    const sailed = routeProgress(u);
    const swell = Math.sin(2 * Math.PI * sailed);
    return { transform: `${move(distance * (from + (to - from) * sailed), -3.3 * swell)} ${turn((to - from) * 3 * swell, 57, 80)}` };
  },
  'turns-round': ({ u, from, to }, [x = 0]) => ({ transform: to < from ? scaleAt(x, 0, beats(u, [0, 1, 0.1, -1, 0.87, -1, 1, 1]), 1) : '' }),
  'rolling-wheel': (now, [x = 0, bus, radius = 1, distance = 0, y = 0]) => {
    const { u, from, to } = now;
    const travelled = bus ? busProgress(now) : routeProgress(u);
    return { transform: turn((distance * (from + (to - from) * travelled) * 180) / (Math.PI * radius), x, y) };
  },
  wake: ({ u }, [x = 0, y = 0]) => {
    const sailed = routeProgress(u);
    return { transform: scaleAt(x, y, 0.55 + 1.4 * sailed, 0.62 + 0.3 * sailed), opacity: 0.92 * Math.sin(Math.PI * sailed) };
  },
};

/** The amount by which a contour has changed into its other outline. */
export const contourAmount = (u: number) => beats(u, [0, 0, 0.13, 0.07, 0.41, 1, 0.7, 1, 0.93, 0, 1, 0]);

const numbersIn = /-?\d*\.?\d+/g;

/** Between two outlines with the same commands, number by number. */
export function morph(from: string, to: string, amount: number) {
  const targets = to.match(numbersIn) ?? [];
  let index = 0;
  return from.replace(numbersIn, (text, offset: number) => {
    const start = Number(text);
    const mixed = String(round(start + (Number(targets[index++]) - start) * amount));
    // In “20-5” the sign is all that parts two numbers.
    return /[\d.]/.test(from[offset - 1] ?? '') && !mixed.startsWith('-') ? ` ${mixed}` : mixed;
  });
}
