/** A small elephant with a big head: his trunk and ears go wherever a scene wants them. */
import { dot, line, oval, path } from '../../../src/pictures/shapes';
import { at, each } from '../shapes';
import { eye, type Mood } from './face';
import { around, lit, places, ribbon, type Point, type Width } from './pen';

export const hide = ['#A9BBE0', '#8499C9', '#6A7FB3'] as const;
const pink = '#F3B9C2';

type Spot = readonly [x: number, y: number];

export interface HeadPose extends Mood {
  /** From between the eyes to the tip: places beside the middle of the head, and half the trunk’s width there. */
  trunk?: readonly Width[];
  /** How far each ear lifts, in degrees: the left one first. A scene that folds one draws it itself. */
  ears?: readonly [number | null, number | null];
  /** Drawn between the face and the trunk. */
  under?: string;
  /** Drawn over everything, where the head goes. */
  over?: string;
}

const ear = (side: number, lift: number | null) =>
  lift === null ? '' : at(
    side * 74,
    -34,
    at(
      0,
      0,
      lit(around([-10, -34], [40, -74], [104, -62], [136, 0], [116, 72], [62, 104], [18, 70], [-8, 40]), side < 0 ? [hide[0], hide[1]] : [hide[1], hide[2]], side * 10, 6) +
        path(around([18, -20], [52, -44], [92, -34], [110, 4], [92, 52], [56, 72], [28, 40]), side < 0 ? pink : '#E3A0B0'),
      [side, 1],
    ),
    1,
    side * -lift,
  );

/** Wrinkled all along, with a pink tip. */
function trunkOf(points: readonly Width[]) {
  const [x, y, half] = points.at(-1)!;
  const before = points.at(-2)!;
  const turn = (Math.atan2(y - before[1], x - before[0]) * 180) / Math.PI;
  const middle = points.map(([px, py]) => [px, py] as const);
  const rings = places(middle, 12).slice(3, 11);
  const halfAt = (index: number) => {
    const t = (index / 11) * (points.length - 1);
    const i = Math.min(Math.floor(t), points.length - 2);
    return points[i]![2] + (points[i + 1]![2] - points[i]![2]) * (t - i);
  };
  return (
    lit(ribbon(...points), [hide[0], hide[1]], 7, 5) +
    rings.map((ring, index) => at(ring.x, ring.y, line(`M0 ${-halfAt(index + 3) * 0.62}Q${halfAt(index + 3) * 0.2} ${-halfAt(index + 3) * 0.2} 0 ${halfAt(index + 3) * 0.1}`, hide[1], 4), 1, ring.turn)).join('') +
    at(x, y, oval(half * 0.62, 0, half * 0.56, half * 0.86, pink) + oval(half * 0.7, -half * 0.34, 2.6, 4, '#B9687C') + oval(half * 0.7, half * 0.34, 2.6, 4, '#B9687C'), 1, turn)
  );
}

const hanging: readonly Width[] = [[2, 6, 34], [4, 60, 31], [8, 116, 25], [30, 160, 20], [66, 166, 17]];

const dark = '#4A5687';
const inner = '#8C3345';
const tongue = '#F2A7B5';
/** As wide as the face, for a trunk always hides the middle. */
const mouths: Record<NonNullable<Mood['mouth']>, string> = {
  smile: line('M-56 34Q-48 60 0 64Q48 60 56 34', dark, 6),
  grin: line('M-60 30Q-50 66 0 68Q50 66 60 30', dark, 6) + line('M-66 30q6 -4 11 2M66 30q-6 -4 -11 2', dark, 5),
  laugh: path('M-54 34Q0 58 54 34Q52 92 0 94Q-52 92 -54 34Z', inner) + path('M-36 72Q0 56 36 72Q24 92 0 92T-36 72Z', tongue),
  gasp: oval(0, 62, 26, 23, inner) + oval(0, 74, 17, 10, tongue),
  oh: oval(0, 62, 11, 11, inner),
  sad: line('M-50 62Q-40 46 0 46Q40 46 50 62', dark, 6),
  flat: line('M-48 52H48', dark, 6),
  wobble: line('M-60 50q8 -12 16 0t16 0t16 0', dark, 6),
  bite: line('M-52 42Q0 72 52 40', dark, 6) + path('M34 44q14 -4 12 12q-12 10 -16 -6Z', tongue),
};

/** A head 190 across with its chin at y 84. */
export function elephantHead(x: number, y: number, scale: number, { trunk = hanging, ears = [0, 0], look = [0, 0], tilt = 0, eyes, brows = 'calm', mouth = 'smile', under = '', over = '' }: HeadPose = {}) {
  const raised = { calm: '', up: 'M-58 -46q12 -12 28 -6M30 -52q16 -6 28 6', worried: 'M-60 -36q16 -2 26 -16M34 -52q10 14 26 16', cross: 'M-60 -50q16 4 28 14M32 -36q12 -10 28 -14' }[brows];
  return at(
    x,
    y,
    ear(-1, ears[0]) + ear(1, ears[1]) +
      line('M-6 -90Q-16 -112 -30 -116M2 -92Q0 -116 6 -128M10 -90Q20 -108 34 -108', hide[2], 7) +
      lit(around([0, -90], [40, -96], [84, -64], [96, -8], [80, 46], [44, 78], [0, 86], [-44, 78], [-80, 46], [-96, -8], [-84, -64], [-40, -96]), [hide[0], hide[1]], 16, 8) +
      oval(-62, 30, 19, 13, '#E8647A', 'opacity=".3"') + oval(62, 30, 19, 13, '#E8647A', 'opacity=".3"') +
      at(look[0] * 6, look[1] * 4, mouths[mouth]) +
      at(look[0] * 8, -12 + look[1] * 6, at(-24, 0, eye(-20, eyes, look), 1.45) + at(24, 0, eye(20, eyes, look), 1.45)) +
      (raised ? at(look[0] * 8, look[1] * 6, line(raised, hide[2], 6)) : '') + under +
      trunkOf(trunk) + over,
    scale,
    tilt,
  );
}

/** Spotted cloth: the big handkerchief that he wears around his neck. */
export const cloth = ['#E2574C', '#B93A3B'] as const;
export const spots = (points: readonly (readonly [number, number])[], r = 5) => each(points, ([x, y]) => dot(x, y, r, '#FFF6E6'));

/** A foot, how far it turns when it leaves the ground, and the leg above. */
type Foot = readonly [x: number, y: number, turn?: number];
const foot = ([x, y, turn = 0]: Foot, [fromX, fromY]: Spot, near: boolean) => {
  const angle = (turn * Math.PI) / 180;
  const place = (across: number, up: number, soft: number): Point => [x + across * Math.cos(angle) + up * Math.sin(angle), y + across * Math.sin(angle) - up * Math.cos(angle), soft];
  const [ankleX, ankleY] = place(0, 42, 1);
  const bent = turn ? 22 : 0;
  const leg = ribbon([fromX, fromY, 42], [(fromX + ankleX) / 2 + bent, (fromY + ankleY) / 2 - bent, 38], [ankleX, ankleY, 36]);
  const sole = around(place(-35, 56, 0.5), place(-38, 14, 0.7), place(-35, 0, 0.3), place(35, 0, 0.3), place(38, 14, 0.7), place(35, 56, 0.5));
  return (
    lit(leg + sole, near ? [hide[0], hide[1]] : [hide[2], hide[2]], turn ? 0 : 7, turn ? 9 : 0) +
    at(x, y, each([[-23], [0], [23]], ([nail]) => path(`M${nail - 9} 0a9 11 0 0 1 18 0Z`, near ? '#FBF4EA' : '#C9CBE0')), 1, turn)
  );
};

/** A trunk rolled up tight, for someone who must not sneeze. */
export const rolled: HeadPose = { trunk: [[2, 6, 33], [-6, 66, 30], [20, 116, 26], [70, 118, 21], [92, 78, 17], [66, 54, 14], [44, 70, 11]], under: dot(44, 88, 30, hide[2]) };

/** His big red handkerchief, around the neck: it lies where the head does, under it. */
export const kerchief = lit(
  around([-92, 30], [0, 70], [92, 30], [94, 66], [12, 146, 0.5], [-12, 146, 0.5], [-94, 66]),
  cloth,
  14,
  6,
  spots([[-62, 74], [-36, 98], [-10, 122], [62, 74], [36, 98], [16, 122], [-30, 74], [30, 74], [0, 92]], 6.5),
);

export interface ElephantPose extends HeadPose {
  head?: Spot;
  /** Where the feet stand: far hind, far fore, near hind, near fore. */
  feet?: readonly [Foot, Foot, Foot, Foot];
  tail?: readonly [Spot, Spot];
  /** Without his handkerchief. */
  bare?: boolean;
}

/** On his bottom with his soles to the front, 440 high; he sits on (0, 0). */
export function sittingElephant({ head = [0, -300], arms = [[-80, -134], [80, -134]], ...pose }: HeadPose & { head?: Spot; arms?: readonly [Spot, Spot] } = {}) {
  const sole = (side: number) =>
    at(side * 112, -40, lit(around([-52, -14], [-30, -50], [30, -50], [54, -12], [44, 34], [0, 46], [-46, 34]), side < 0 ? [hide[0], hide[1]] : [hide[1], hide[2]], 8, 5) + oval(0, 6, 27, 24, pink) + each([[-26, -28], [0, -36], [26, -28]], ([x, y]) => dot(x, y, 8, '#FBF4EA')), 1, side * 12);
  const arm = ([x, y]: Spot, side: number) => lit(ribbon([side * 90, -176, 34], [(side * 104 + x) / 2 + side * 18, (-176 + y) / 2, 36], [x, y, 32]), side < 0 ? [hide[0], hide[1]] : [hide[1], hide[2]], 6, 8) + each([[-17], [0], [17]], ([nail]) => dot(x + nail - side * 6, y + 14, 6.5, '#FBF4EA'));
  return (
    lit(around([0, -250], [96, -226], [140, -110], [120, -20], [0, 4], [-120, -20], [-140, -110], [-96, -226]), [hide[0], hide[1]], 52, 6, oval(0, -88, 84, 86, '#C3D0EC')) +
    sole(-1) + sole(1) + arm(arms[0], -1) + arm(arms[1], 1) + at(head[0], head[1], kerchief, 1, pose.tilt) + elephantHead(head[0], head[1], 1, pose)
  );
}

/** On all fours, 360 long, walking to the right; feet stand on y 0. */
export function elephant({ head = [128, -250], feet = [[-84, -6], [78, -6], [-124, 0], [40, 0]], tail = [[-214, -170], [-206, -112]], bare = false, ...pose }: ElephantPose = {}) {
  const [[bx, by], [tx, ty]] = tail;
  return (
    foot(feet[0], [-84, -110], false) + foot(feet[1], [84, -110], false) +
    line(`M-172 -186Q${bx} ${by} ${tx} ${ty}`, hide[1], 10) + at(tx, ty, path('M-5 -4Q-18 26 0 40Q18 24 7 -4Z', hide[2])) +
    lit(around([-184, -150], [-160, -234], [-76, -276], [30, -268], [104, -226], [128, -130], [92, -70], [-40, -50], [-140, -70]), [hide[0], hide[1]], 18, 14) +
    foot(feet[2], [-122, -110], true) + foot(feet[3], [44, -104], true) +
    (bare ? '' : at(head[0], head[1], kerchief, 1, pose.tilt)) + elephantHead(head[0], head[1], 1, pose)
  );
}
