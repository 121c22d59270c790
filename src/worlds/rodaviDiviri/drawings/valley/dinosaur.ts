import { beats, between, cap, routeProgress, smooth, wave } from '../../rig/curves';
import { move, scaleAt, turn, type Motions } from '../../rig/motions';
import { moving, swing } from '../../rig/moving';
import { path, sheet } from '../../rig/paper';
import { groundShadow } from '../../rig/pieces';

/** The land dinosaurs look to the right. Head and tail belong together: where one goes, the other balances. */
export interface Dinosaur {
  behind?: string;
  tail: string;
  /** How the tail moves: by its own swings, by its own beats, or against the head. */
  tailMoves?: { degrees: number; swings: number } | readonly number[];
  farLegs: string;
  body: string;
  nearLegs: string;
  arm?: string;
  head: string;
  nods: readonly number[];
  shadow?: number;
}

const tailPivot = [39, 69] as const;
const headPivot = [70, 63] as const;

function movingTail({ tail, tailMoves, nods }: Dinosaur) {
  if (!tailMoves) return moving('saur-tail', [...tailPivot, ...nods.map((value, index) => (index % 2 ? Math.round(value * -48) / 100 : value))], tail);
  if ('degrees' in tailMoves) return moving('species-tail', [...tailPivot, tailMoves.degrees, tailMoves.swings], tail);
  return moving('saur-tail', [...tailPivot, ...tailMoves], tail);
}

export const dinosaur = (looks: Dinosaur) =>
  groundShadow(56, 106, looks.shadow ?? 40) +
  (looks.behind ?? '') +
  movingTail(looks) +
  looks.farLegs +
  looks.body +
  looks.nearLegs +
  moving('saur-head', [...headPivot, ...looks.nods], looks.head) +
  (looks.arm ? swing([70, 66], -18, 1.8, looks.arm) : '');

/** Steps a second, how far a leg swings, how high it lifts and for which part of a step it stands. */
const gaits = {
  triceratops: [1.1, 8, 3, 0.69],
  stego: [0.92, 6, 2.4, 0.74],
  brachio: [0.72, 5, 2.1, 0.78],
  ankylo: [0.81, 5.5, 2, 0.76],
  diplo: [1.02, 7, 2.7, 0.73],
  para: [1.65, 13, 4.8, 0.61],
  pachy: [1.28, 10, 3.2, 0.66],
} as const;

/** A leg that walks on the spot. Near front and far back legs go together. */
export const walkingLeg = (kind: keyof typeof gaits, hip: readonly [x: number, y: number], inStep: boolean, inner: string) =>
  moving('saur-step', [...hip, inStep ? 0 : 0.5, ...gaits[kind]], inner);

/** A thick leg with toes, from the hip down. */
export const pillar = (x: number, top: number, width: number, colour: string, toes: string) => {
  const half = width / 2;
  return (
    path(`M${x - half - 1} ${top}L${x - half} 103Q${x} 107 ${x + half + 2} 104L${x + half + 1} ${top}Z`, colour) +
    path(`M${x - half + 1} 104.6q1.6 -3 3.2 0q1.6 -3 3.2 0q1.6 -3 3.2 0q-4 2 -9.6 0Z`, toes)
  );
};

/** The strong hind leg of those who walk upright: thigh, shin and a long foot. */
export const thigh = (x: number, y: number, colour: string, toes: string) =>
  sheet(`M${x - 10} ${y - 4}Q${x + 2} ${y - 14} ${x + 9} ${y - 2}Q${x + 10} ${y + 8} ${x + 2} ${y + 14}L${x - 2} ${y + 22}L${x + 3} 101L${x + 14} 102.6Q${x + 16} 106.6 ${x + 11} 106.6L${x - 6} 106.6Q${x - 9} 104 ${x - 7} 99L${x - 9} ${y + 21}L${x - 6} ${y + 13}Q${x - 13} ${y + 6} ${x - 10} ${y - 4}Z`, colour, 0.6) +
  path(`M${x + 5} 106.4q2 -3.4 4 0M${x + 10} 106.4q2 -3.4 4 0`, toes);

export const dinosaurMotions: Motions = {
  'saur-head': ({ u }, [x = 0, y = 0, ...nods]) => ({ transform: turn(beats(u, nods), x, y) }),
  'saur-tail': ({ u }, [x = 0, y = 0, ...sways]) => ({ transform: turn(beats(u, sways), x, y) }),
  'saur-step': ({ u }, [x = 0, y = 0, offset = 0, cadence = 1, stride = 8, height = 3, stance = 0.7]) => {
    const phase = (routeProgress(u) * cadence + offset) % 1;
    const stands = phase < stance;
    const part = stands ? phase / stance : (phase - stance) / (1 - stance);
    const angle = stands ? stride * (1 - 2 * part) : stride * (-1 + 2 * smooth(part));
    const lift = stands ? 0 : height * Math.sin(Math.PI * part);
    const envelope = between(u, 0.04, 0.18) * (1 - between(u, 0.79, 0.98));
    return { transform: `${move(0, -lift * envelope)} ${turn(angle * envelope, x, y)}` };
  },
  /** Quick running steps. */
  stride: ({ u }, [x = 0, y = 0, near = 0]) => {
    const envelope = between(u, 0.03, 0.17) * (1 - between(u, 0.77, 0.94));
    const phase = 2 * Math.PI * (2.3 * routeProgress(u) + 0.5 * near);
    const forward = -4 * Math.sin(phase) * envelope;
    return { transform: `${move(forward, -Math.max(0, -Math.cos(phase)) * 4 * envelope)} ${turn(27 * Math.sin(phase) * envelope, x, y)}` };
  },
  /** Dust rises where a heavy foot came down. */
  'stamp-dust': ({ u }, [x = 0, y = 0]) => {
    const risen = cap((u - 0.55) / 0.3);
    return { transform: `${move(0, -7 * risen)} ${scaleAt(x, y, 0.6 + 1.2 * risen, 0.6 + 1.2 * risen)}`, opacity: Math.sin(Math.PI * risen) };
  },
  'river-neck': ({ u }, [x = 0, y = 0, quick = 0]) => ({ transform: turn(36 * dip(u, quick), x, y) }),
  'river-body': ({ u }, [quick = 0]) => ({ transform: move((quick ? 2.5 : 3) * wave(u, 1), 2 * dip(u, quick)) }),
  'river-foot': ({ u }, [x = 0, degrees = 0]) => ({ transform: turn(degrees * wave(u, 1), x, 62) }),
  'river-tail': ({ u }, [x = 0, y = 0, quick = 0]) => ({ transform: turn(quick ? 9 * wave(u, 1.3) : -11 * wave(u, 1), x, y) }),
  'river-claw': ({ u }, [x = 0, y = 0]) => ({ transform: turn(28 * beats(u, [0, 0, 0.49, -0.3, 0.62, 1, 0.73, 0.1, 1, 0]), x, y) }),
  'river-fish': ({ u }, [quick = 0]) => {
    const flash = quick ? between(u, 0.52, 0.68) : between(u, 0.42, 0.61);
    return { transform: move(19 * flash, -4 * Math.sin(Math.PI * flash)), opacity: 1 - 0.85 * flash };
  },
  'river-ring': ({ u }, [x = 0, y = 0, quick = 0]) => {
    const phase = cap((u - (quick ? 0.58 : 0.49)) / 0.35);
    return { transform: scaleAt(x, y, 0.24 + 1.75 * phase, 0.5 + 0.8 * phase), opacity: phase ? 1 - phase : 0 };
  },
};

/** The quick hunter waits, then strikes; the slow one lets its long snout sink in. */
const dip = (u: number, quick: number) =>
  beats(u, quick ? [0, 0, 0.34, 0, 0.5, 0.08, 0.59, 1, 0.66, 0.88, 0.83, 0, 1, 0] : [0, 0, 0.21, 0.03, 0.45, 0.83, 0.52, 1, 0.65, 0.92, 0.83, 0.05, 1, 0]);
