/** Whole people: drawn once as a cast, posed in every scene by the places of their joints. */
import { box, dot, line, path } from '../../../src/pictures/shapes';
import { deeper } from '../people';
import { at } from '../shapes';
import { face, type Features, type Mood } from './face';
import { around, ribbon } from './pen';

type Spot = readonly [x: number, y: number];
type Hand = 'rest' | 'open' | 'grip' | 'point' | 'pinch' | 'none';

export interface Person extends Features {
  /** The head’s size; 1 is 100 units across. */
  headSize?: number;
  /** Clothes from the neck (0, 0) down the back to the hip (0, 100), drawn for a figure that stands upright. */
  clothes: string;
  /** Half the way from shoulder to shoulder. */
  shoulders?: number;
  /** Half as thick as an arm at the shoulder. */
  arms?: number;
  sleeve: string;
  /** How much of the arm it covers: 0 to 1. */
  sleeveLength?: number;
  legs?: number;
  trousers?: string;
  trouserLength?: number;
  shoes?: 'bare' | 'boots' | 'sandals' | 'sneakers';
  shoeColour?: string;
}

export interface ArmPose {
  elbow: Spot;
  hand: Spot;
  holds?: Hand;
  /** Turns the thumb to the other side. */
  flip?: boolean;
  /** Which way the hand points, in degrees; the way of the forearm unless given. */
  turn?: number;
  behind?: boolean;
}

export interface LegPose {
  knee: Spot;
  foot: Spot;
  /** Where the toes point: 1 is right, -1 is left. */
  toes?: number;
  turn?: number;
}

export interface Pose extends Mood {
  head: Spot;
  neck: Spot;
  hip: Spot;
  arms: readonly ArmPose[];
  legs?: readonly LegPose[];
  /** The lap covers the hem of whoever sits. */
  sits?: boolean;
  /** Between the body and the arms that reach around it. */
  held?: string;
}

const hands: Record<Hand, (skin: string) => string> = {
  none: () => '',
  rest: (skin) => line('M5 -5L13 -12', skin, 7) + path(around([-4, -7], [9, -9], [20, -7], [26, 0], [20, 7], [8, 8], [-4, 7]), skin),
  open: (skin) => line('M3 -5L9 -16M12 -6L26 -12M14 -1L30 -2M13 4L27 8M10 7L20 15', skin, 6.6) + dot(8, 0, 10.5, skin),
  grip: (skin) => box(-3, -10, 24, 20, 9, skin) + line('M14 -4h6M14 2h6', deeper(skin, 0.78), 2.4) + line('M4 -9q8 -3 11 3', deeper(skin, 0.86), 6),
  point: (skin) => line('M10 -5L33 -6', skin, 7) + box(-3, -10, 22, 20, 9, skin) + line('M5 3q7 3 11 -1', deeper(skin, 0.82), 3),
  pinch: (skin) => line('M6 -6Q17 -12 25 -2M8 4Q17 8 25 1', skin, 7) + dot(5, 0, 9.5, skin) + line('M6 8q8 6 13 4', skin, 6),
};

const shoes: Record<NonNullable<Person['shoes']>, (colour: string) => string> = {
  bare: (skin) => path(around([-10, -12], [4, -12], [14, -4], [27, -2], [30, 4], [24, 8, 0.4], [-8, 8, 0.4], [-13, 0]), skin) + line('M25 3v4M20 3v4', deeper(skin, 0.8), 1.8),
  sandals: (colour) => path(around([-10, -8], [4, -8], [14, -2], [27, 0], [29, 5], [-11, 5]), '#A86C42') + line('M-10 8H28', colour, 6) + line('M8 -6L16 5M-8 -2L4 -8', colour, 5),
  sneakers: (colour) => path(around([-12, -14], [6, -14], [14, -6], [28, -3], [33, 5], [30, 9, 0.2], [-13, 9, 0.2]), colour) + line('M-11 8H30', '#fff', 6) + line('M8 -8l7 -3M13 -3l7 -3', '#fff', 3),
  boots: (colour) => path(around([-13, -44, 0.2], [13, -44, 0.2], [12, -10], [28, -4], [33, 5], [30, 9, 0.2], [-13, 9, 0.2]), colour) + line('M-12 -42H12', deeper(colour, 0.8), 6) + line('M-11 8H30', deeper(colour, 0.7), 5),
};

/** The same colour in the shade: deeper, and livelier than grey would make it. */
function shaded(colour: string) {
  const parts = [1, 3, 5].map((i) => parseInt(colour.slice(i, i + 2), 16));
  const grey = (parts[0]! + parts[1]! + parts[2]!) / 3;
  return `#${parts.map((part) => Math.min(255, Math.max(0, Math.round((grey + (part - grey) * 1.22) * 0.91))).toString(16).padStart(2, '0')).join('')}`;
}

const between = (a: Spot, b: Spot, t: number): Spot => [a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t];
const angle = (a: Spot, b: Spot) => (Math.atan2(b[1] - a[1], b[0] - a[0]) * 180) / Math.PI;

/** A limb as far as `length` of its way, for the cloth over it. */
function covering(from: Spot, bend: Spot, to: Spot, half: number, length: number) {
  const end = length < 0.5 ? between(from, bend, length * 2) : between(bend, to, length * 2 - 1);
  return length < 0.5 ? ribbon([...from, half], [...end, half * 1.08]) : ribbon([...from, half], [...bend, half * 0.98], [...end, half * 1.02]);
}

/** One arm alone, for a close view. */
export function arm(who: Person, shoulder: Spot, { elbow, hand, holds = 'rest', flip, turn = angle(elbow, hand) }: ArmPose, scale = 1, far = false) {
  const half = (who.arms ?? 13) * scale;
  const skin = far ? shaded(who.skin) : who.skin;
  const sleeve = far ? shaded(who.sleeve) : who.sleeve;
  const reach = who.sleeveLength ?? 0.42;
  return (
    path(ribbon([...shoulder, half * 0.86], [...elbow, half * 0.78], [...hand, half * 0.62]), skin) +
    at(hand[0], hand[1], hands[holds](skin), [half / 13, (flip ? -1 : 1) * (half / 13)], turn) +
    path(covering(shoulder, elbow, hand, half * 1.12, reach), sleeve)
  );
}

function leg(who: Person, hip: Spot, { knee, foot, toes = 1, turn = 0 }: LegPose, far: boolean) {
  const half = who.legs ?? 15;
  const skin = far ? shaded(who.skin) : who.skin;
  const kind = who.shoes ?? 'bare';
  const shoe = kind === 'bare' ? skin : far ? shaded(who.shoeColour ?? '#ffffff') : (who.shoeColour ?? '#ffffff');
  const length = who.trouserLength ?? 0.9;
  const scale = half / 15;
  return (
    path(ribbon([...hip, half * 0.9], [...knee, half * 0.78], [...foot, half * 0.6]), skin) +
    at(foot[0], foot[1], shoes[kind](shoe), [toes * scale, scale], turn) +
    (who.trousers ? path(covering(hip, knee, foot, half * 1.12, length), far ? shaded(who.trousers) : who.trousers) : '')
  );
}

/** The first arm and leg of a pose belong to the side away from the light, and lie a little deeper. */
export function figure(who: Person, pose: Pose) {
  const { neck, hip, arms, legs = [], held = '' } = pose;
  const spine = Math.hypot(hip[0] - neck[0], hip[1] - neck[1]);
  const lean = angle(neck, hip) - 90;
  const [ux, uy] = [(hip[0] - neck[0]) / spine, (hip[1] - neck[1]) / spine];
  const beside = (centre: Spot, out: number, down: number): Spot => [centre[0] + uy * out + ux * down, centre[1] - ux * out + uy * down];
  const width = who.shoulders ?? 34;
  const sides = [1, -1];
  const lap = legs.map((pose, index) => leg(who, beside(hip, sides[index]! * width * 0.42, -4), pose, index === 0)).join('');
  const reaching = arms.map((one, index) => ({ behind: one.behind, body: arm(who, beside(neck, sides[index]! * width, 15), one, 1, index === 0) }));
  const pick = (behind: boolean) => reaching.filter((one) => Boolean(one.behind) === behind).map(({ body }) => body).join('');
  const body = path(ribbon([...between(pose.head, neck, 0.4), 12 * (who.headSize ?? 1)], [...between(neck, hip, 0.1), 13 * (who.headSize ?? 1)]), deeper(who.skin, 0.84)) + at(neck[0], neck[1], who.clothes, spine / 100, lean);
  return pick(true) + (pose.sits ? body + lap : lap + body) + face(...pose.head, who.headSize ?? 1, who, pose) + held + pick(false);
}
