/** The Moon when he comes down: a round face, a long coat, and light wherever the coat is open. */
import { dot, line, oval, path } from '../../../src/pictures/shapes';
import { at, each, inside } from '../shapes';
import { eye, mouths, type Mood } from './face';
import { around, lit, ribbon } from './pen';

type Spot = readonly [x: number, y: number];

export const light = ['#FFF4CB', '#FBE09A', '#E9BE6A'] as const;
/**
 * Lightest tone first. Sleeves and coat fronts on the left take the first two tones and those on
 * the right the last two, so the coat reads as lit from the left.
 */
export const coat = ['#A78BDD', '#7F61BE', '#5F4599'] as const;
const silver = ['#F4F7FC', '#C3CBDD', '#8E9AB5'] as const;
export const red = ['#E9574B', '#BD3A40'] as const;

/** A silver button with two holes, 100 across. */
export const button = (x: number, y: number, scale: number, turn = 0) =>
  at(x, y, dot(0, 0, 50, silver[2]) + dot(-3, -3, 47, silver[1]) + dot(-2, -2, 36, silver[0]) + dot(2, 2, 34, '#DCE2EE') + dot(-12, 0, 6.5, silver[2]) + dot(12, 0, 6.5, silver[2]) + line('M-30 -24Q-20 -36 -6 -37', '#fff', 6), scale, turn);

/** A ring of light around something bright. */
export const glow = (x: number, y: number, r: number, strength = 1) =>
  each([[1, 0.2, '#7F90EE'], [0.74, 0.26, '#A9B4FA'], [0.5, 0.4, '#E9E6FF']], ([part, opacity, colour]) => dot(x, y, r * part, colour, `opacity="${(opacity * strength).toFixed(2)}"`));

export const lightDrop = (x: number, y: number, scale: number) => at(x, y, path('M0 -24C8 -10 16 -4 16 8A16 16 0 0 1 -16 8C-16 -4 -8 -10 0 -24Z', light[1]) + path('M-3 -14C2 -6 8 -2 8 7A9 9 0 0 1 -9 8C-9 -1 -6 -6 -3 -14Z', light[0]), scale);

/** What grandmothers knit against every draught: it leaves only the face. */
export const monkeyCap = (more = '') =>
  lit('M0 -78C42 -78 66 -48 64 0C64 44 42 70 0 70C-42 70 -64 44 -64 0C-66 -48 -42 -78 0 -78Z', ['#D9784A', '#B4572F'], 9, 5, line('M-58 -30Q0 -64 58 -30M-62 -10Q0 -46 62 -10M-60 40Q0 76 60 40', '#F3C873', 7) + more) +
  dot(2, -86, 18, '#F3C873') + dot(-4, -91, 8, '#FFE3A6');
export const capOpening = 'M-41 0C-41 26 -24 42 0 42C24 42 41 26 41 0C41 -24 24 -37 0 -37C-24 -37 -41 -24 -41 0Z';

/** The Moon as the sky knows him: 288 across, the middle of his face at (0, -60). */
export function moonHead({ look = [0, 0], tilt = 0, eyes, brows = 'calm', mouth = 'smile' }: Mood = {}, over = '') {
  // Calm gives an empty string, which is falsy, so no brow line is drawn for it.
  const raised = { calm: '', up: 'M-62 -96q14 -14 30 -8M32 -104q16 -8 30 8', worried: 'M-64 -86q16 -2 28 -18M36 -104q12 16 28 18', cross: 'M-62 -100q16 4 28 14M34 -86q12 -10 28 -14' }[brows];
  // Only the features follow the look, by 14 sideways and 10 down for [1, 1]; the spots stay with
  // the disc. Whatever comes in as over turns with the tilt but not with the look, so a cap keeps
  // still while the eyes wander.
  return at(
    0,
    0,
    lit('M0 -204A144 144 0 0 1 0 84A144 144 0 0 1 0 -204Z', [light[0], light[1]], 20, 14, dot(-86, -134, 20, '#FAE3A6') + dot(-48, -168, 11, '#FAE3A6') + dot(84, -140, 26, '#F7DC98') + dot(106, 8, 16, '#F7DC98') + dot(-112, 4, 12, '#FAE3A6') + dot(30, -182, 8, '#FAE3A6')) +
      at(
        look[0] * 14,
        look[1] * 10,
        at(0, -62, at(-22, 0, eye(-18, eyes, look), 1.6) + at(22, 0, eye(18, eyes, look), 1.6)) + (raised ? line(raised, light[2], 7) : '') + oval(-76, -30, 21, 14, '#F08A6E', 'opacity=".42"') + oval(76, -30, 21, 14, '#F08A6E', 'opacity=".42"') + line('M-6 -40q6 7 13 0', light[2], 6) +
          at(0, -52, mouths[mouth]('#9C6A34'), 1.75),
      ) +
      over,
    1,
    tilt,
  );
}

/**
 * Only arms is required. moonMan keeps the fields named here for itself and hands the rest, the
 * Mood ones, to moonHead.
 */
export interface MoonPose extends Mood {
  /** Elbow and hand of both arms, the left one first. */
  arms: readonly [readonly [Spot, Spot], readonly [Spot, Spot]];
  /** How far the coat stands open: 0 to 1. */
  open?: number;
  /** Holds the coat together. */
  bow?: boolean;
  cap?: boolean;
  legs?: boolean;
  /** Over the coat, under the arms. */
  held?: string;
}

export const bow = (x: number, y: number, scale: number, turn = 0) =>
  at(
    x,
    y,
    path(ribbon([0, 6, 10], [-30, 60, 13], [-26, 118, 12]), red[1]) + path(ribbon([0, 6, 10], [34, 54, 13], [50, 108, 12]), red[0]) +
      lit(around([-6, -8], [-50, -48], [-92, -40], [-96, 8], [-88, 44], [-48, 32], [-6, 10]), red, 6, 8, line('M-14 0Q-44 -6 -62 -22', red[1], 6)) + lit(around([6, -8], [50, -48], [92, -40], [96, 8], [88, 44], [48, 32], [6, 10]), red, 6, 8, line('M14 0Q44 -6 62 -22', red[1], 6)) +
      dot(0, 0, 19, red[1]) + dot(-3, -3, 15, '#F0796B'),
    scale,
    turn,
  );

/** 510 high; his boots stand on y 310, the middle of his face is at (0, -60). */
export function moonMan({ arms, open = 0.3, bow: tied = false, cap = false, legs = true, held = '', ...mood }: MoonPose) {
  // Half the width of the opening at the hem: 14 when open is 0, 32.6 at the default 0.3 and 76 at
  // 1. Nothing clamps open; above about 1.5 the inner edge would pass the hem point at 110.
  const gap = 14 + open * 62;
  const arm = ([elbow, hand]: readonly [Spot, Spot], side: number) => {
    const tones = side < 0 ? ([coat[0], coat[1]] as const) : ([coat[1], coat[2]] as const);
    // The hand is drawn pointing along x, so it is turned to the angle of the forearm. An elbow at
    // [100, 150] and a hand at [150, 100] give -45 degrees, which points up because y grows
    // downwards.
    const turn = (Math.atan2(hand[1] - elbow[1], hand[0] - elbow[0]) * 180) / Math.PI;
    // Four fifths of the way from elbow to hand, [140, 110] for that same arm. The sleeve stops
    // here and the hand shows beyond it.
    const cuff: Spot = [elbow[0] + (hand[0] - elbow[0]) * 0.8, elbow[1] + (hand[1] - elbow[1]) * 0.8];
    // The hand comes before the sleeve so that the sleeve hides the wrist. Scaling by [1, side]
    // flips the left hand across its length, which puts its thumb on the opposite edge.
    return (
      at(hand[0], hand[1], line('M2 -8L12 -24', light[1], 13) + path(around([-14, -14], [12, -18], [28, -8], [28, 8], [12, 18], [-14, 14]), light[side < 0 ? 0 : 1]) + line('M16 -4h10M16 5h9', light[2], 3), [1, side], turn) +
      lit(ribbon([side * 106, 110, 32], [elbow[0], elbow[1], 31], [cuff[0], cuff[1], 27]), tones, 8, 6) + at(cuff[0], cuff[1], line('M0 -24V24', '#F3C873', 10), 1, turn)
    );
  };
  // way is -1 for left and 1 for right. The inner edge starts at 0.3 of gap near the neck and
  // reaches the full gap at the hem, so the coat opens as a wedge. The trim line repeats these
  // points and must change with them.
  const side = (way: number) =>
    path(around([way * gap * 0.3, 66, 0.4], [way * 84, 50], [way * 128, 74, 0.8], [way * 150, 150], [way * 184, 262, 0.3], [way * 110, 282], [way * gap, 280, 0.3]), way < 0 ? coat[0] : coat[1]) +
    line(`M${way * gap * 0.3} 70Q${way * gap * 0.56} 170 ${way * gap} 276`, way < 0 ? coat[1] : coat[2], 7);
  const collar = (way: number) => path(around([way * 6, 78, 0.2], [way * 40, 122, 0.3], [way * 112, 92], [way * 146, 4, 0.3], [way * 104, 40], [way * 56, 66]), way < 0 ? '#C9B4EE' : coat[0]);
  // Later parts cover earlier ones. The light is 10 wider than the gap on both sides of the hem,
  // so the coat fronts overlap its edges, and the collar follows the head to lie over the chin.
  // The even-odd rule turns the inner oval of the clip path into a hole for the face. The buttons
  // are placed from gap, so they travel with the right front.
  return (
    (legs ? path(around([-84, 264], [-40, 264], [-34, 310, 0.3], [-112, 310, 0.3], [-108, 290]), silver[1]) + path(around([40, 264], [84, 264], [108, 290], [112, 310, 0.3], [34, 310, 0.3]), silver[2]) : '') +
    path(around([-gap, 70, 0.2], [gap, 70, 0.2], [gap + 10, 280, 0.2], [-gap - 10, 280, 0.2]), light[0]) +
    side(-1) + side(1) +
    moonHead(mood, cap ? inside('<path clip-rule="evenodd" d="M-300 -420H300V200H-300ZM-114 -52C-114 10 -68 52 0 52C68 52 114 10 114 -52C114 -114 66 -146 0 -146C-66 -146 -114 -114 -114 -52Z"/>', at(0, -58, monkeyCap(), 2.42)) : '') +
    collar(-1) + collar(1) +
    (tied ? '' : button(gap * 0.5 + 44, 152, 0.32) + button(gap * 0.92 + 46, 246, 0.32) + at(gap * 0.7 + 46, 200, line('M-6 -6L6 7M5 -8Q-2 0 12 12', '#F3C873', 4))) +
    (tied ? bow(0, 104, 0.82) : '') + held +
    arm(arms[0], -1) + arm(arms[1], 1)
  );
}
