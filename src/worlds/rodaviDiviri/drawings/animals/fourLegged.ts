import { beats, between, cap, round, routeProgress, smooth, wave } from '../../rig/curves';
import { move, scaleAt, turn, type Motions } from '../../rig/motions';
import { moving, redrawn, turnsRound } from '../../rig/moving';
import { path } from '../../rig/paper';
import { groundShadow } from '../../rig/pieces';

/** Animals on four legs look to the right. Their far legs are cut from darker paper. */
interface FourLegged {
  /** Behind everything: the tail, mostly. */
  behind?: string;
  farLegs: string;
  body: string;
  nearLegs: string;
  head: string;
  /** About which point and how the head turns: degrees at moments of the action. */
  neck: readonly [x: number, y: number];
  nods: readonly number[];
  shadow?: number;
}

export const fourLegged = ({ behind = '', farLegs, body, nearLegs, head, neck, nods, shadow = 32 }: FourLegged) =>
  groundShadow(56, 106, shadow) + behind + farLegs + body + nearLegs + moving('species-head', [...neck, ...nods], head);

/** A leg that stands: `x` is the middle of the foot, `top` where it leaves the body. */
export const leg = (x: number, top: number, width: number, colour: string, foot: string = colour, ground = 105) => {
  const half = width / 2;
  return (
    path(`M${round(x - half - 0.6)} ${top}L${round(x - half)} ${ground - 3}L${round(x + half)} ${ground - 3}L${round(x + half + 1)} ${top}Z`, colour) +
    path(`M${round(x - half - 0.3)} ${ground - 5}L${round(x - half - 0.3)} ${ground}Q${x} ${ground + 0.8} ${round(x + half + 2)} ${ground}Q${round(x + half + 2.4)} ${ground - 3.6} ${round(x + half)} ${ground - 5}Z`, foot)
  );
};

/** The tail wags about its root: degrees, swings. */
export const wag = (x: number, y: number, degrees: number, swings: number, inner: string) => moving('species-tail', [x, y, degrees, swings], inner);

type Hop = readonly [start: number, end: number, height: number];
const bounders = [
  { name: 'rabbit', distance: 24, tucks: 35, hops: [[0.1, 0.34, 13], [0.38, 0.62, 15], [0.68, 0.87, 8]] },
  { name: 'deer', distance: 24, tucks: 27, hops: [[0.17, 0.57, 23], [0.6, 0.91, 15]] },
  { name: 'tiger', distance: 31, tucks: 40, hops: [[0.31, 0.77, 22]] },
] as const satisfies readonly { name: string; distance: number; tucks: number; hops: readonly Hop[] }[];

type Bounder = (typeof bounders)[number]['name'];
const indexOf = (name: Bounder) => bounders.findIndex((bounder) => bounder.name === name);

/** The whole animal leaps across in one action and back in the next. */
export const bounding = (name: Bounder, inner: string) => moving('animal-bound', [indexOf(name)], turnsRound(inner));
/** A leg that is tucked in each leap, hind legs the other way. */
export const boundLeg = (name: Bounder, hip: readonly [x: number, y: number], front: boolean, inner: string) =>
  moving('bound-leg', [...hip, indexOf(name), front ? 1 : -1], inner);

function leap(u: number, index: number) {
  const bounder = bounders[index]!;
  const flights = bounder.hops.map(([start, end, height]) => ({ part: cap((u - start) / (end - start)), height }));
  return {
    ...bounder,
    lift: flights.reduce((sum, { part, height }) => sum + 4 * part * (1 - part) * height, 0),
    tuck: flights.reduce((sum, { part }) => sum + Math.sin(Math.PI * part), 0),
    crouch: bounder.name === 'tiger' ? beats(u, [0, 0, 0.22, 1, 0.31, 0.95, 0.39, 0, 0.72, 0, 0.8, 0.65, 0.98, 0, 1, 0]) : 0,
  };
}

const trots = { horse: { period: 17, lift: 9 }, zebra: { period: 12, lift: 5 } };

/** A trotting leg: a stroke from the hip through the knee to a dark hoof that stands still on the ground while the body passes over it. */
export function trotLeg(kind: keyof typeof trots, hip: readonly [x: number, y: number], front: boolean, far: boolean, colour: string, hoof: string, width = 6) {
  const { period, lift } = trots[kind];
  const numbers = [...hip, front ? 1 : -1, front === far ? 0.5 : 0, period, lift];
  const shoe = path(`M${hip[0] - 3.4} 98.6L${hip[0] - 4} 105.4L${hip[0] + 5} 105.4L${hip[0] + 3.4} 98.6Z`, hoof);
  return redrawn('trot-leg', numbers, colour, width) + moving('trot-hoof', numbers, shoe);
}

function step(u: number, [, , front = 1, offset = 0, period = 17, height = 9]: readonly number[]) {
  const phase = ((34 * routeProgress(u)) / period + offset) % 1;
  const swung = 2 * (phase - 0.5);
  const planted = phase < 0.5;
  const lift = planted ? 0 : height * Math.sin(Math.PI * swung) ** 1.25;
  const envelope = between(u, 0.075, 0.18) * (1 - between(u, 0.79, 0.9));
  return {
    reach: (planted ? 4.25 - 17 * phase : -4.25 + 8.5 * smooth(swung)) * envelope,
    lift: lift * envelope,
    knee: front * (2.5 + 0.8 * lift) * envelope,
    bend: 2 * envelope,
  };
}

export const fourLeggedMotions: Motions = {
  'species-head': ({ u }, [x = 0, y = 0, ...nods]) => ({ transform: turn(beats(u, nods), x, y) }),
  'species-tail': ({ u }, [x = 0, y = 0, degrees = 0, swings = 1]) => ({ transform: turn(degrees * wave(u, swings), x, y) }),
  'animal-bound': ({ u, from, to }, [index = 0]) => {
    const { distance, lift, crouch } = leap(u, index);
    const across = distance * (from + (to - from) * routeProgress(u));
    return { transform: `${move(across, 1.4 * crouch - lift)} ${scaleAt(55, 100, 1 + 0.08 * crouch, 1 - 0.22 * crouch)}` };
  },
  'bound-leg': ({ u }, [x = 0, y = 0, index = 0, way = 1]) => {
    const { tucks, tuck, crouch } = leap(u, index);
    return { transform: turn(-way * tucks * (tuck + 0.32 * crouch), x, y) };
  },
  'trot-leg': ({ u }, numbers) => {
    const [x = 0, y = 0] = numbers;
    const { reach, lift, knee, bend } = step(u, numbers);
    const [footX, footY] = [x + reach, 101 - lift];
    return { d: `M${x} ${y}L${round((x + footX) / 2 + knee)} ${round((y + footY) / 2 - bend)}L${round(footX)} ${round(footY)}` };
  },
  'trot-hoof': ({ u }, numbers) => {
    const { reach, lift } = step(u, numbers);
    return { transform: move(reach, -lift) };
  },
};

