/** How each picture does what its thing does: where its parts stand at a moment before, in or after its act. */
import { clamp } from '../../../lib/clamp';
import { smooth } from '../../../lib/easing';
import { drummerArm, restingLift } from '../../../pictures/alphabet/drummer';
import { catMouth, dogMouth } from '../../../pictures/alphabet/parts';
import { beats, type Letter } from './letters';

/** The attributes that parts of a picture take; a part inside another is named after it. */
export type Moves = Readonly<Record<string, Readonly<Record<string, string | number>>>>;

/**
 * What a rule may draw on. Outside the act wave and pulse are 0, and the picture rests.
 */
interface Moment {
  /** Milliseconds since the act began. */
  time: number;
  /** One rise and fall, two swings inside it, and how far any movement may go. */
  wave: number;
  pulse: number;
  /**
   * 1, or 0.18 with reduced motion; wave and pulse already contain it.
   */
  reach: number;
}

/**
 * Tiny changes give the same text, which the picture then skips; `|| 0` turns minus zero into 0.
 */
const tidy = (value: number) => Math.round(value * 100) / 100 || 0;
const fine = (value: number) => Math.round(value * 1000) / 1000;
const part = (value: number) => clamp(value, 0, 1);
const arch = (value: number) => Math.sin(Math.PI * part(value));

const shift = (x: number, y: number) => `translate(${tidy(x)} ${tidy(y)})`;
const turn = (degrees: number, x: number, y: number) => ({ transform: `rotate(${tidy(degrees)} ${x} ${y})` });
/** The whole thing, which tilts about its foot; its shadow goes with it, and shrinks under what flies. */
const whole = (x: number, y: number, tilt: number) => ({
  whole: { transform: `${shift(x, y)} rotate(${tidy(tilt)} 100 132)` },
  shadow: { cx: tidy(100 + x), rx: tidy(64 + Math.min(0, y)) },
});
const stride = (degrees: number) => ({ near: turn(degrees, 95, 117), far: turn(-degrees, 94, 117) });

/** A hand rises before its strike, falls on the skin and comes back to rest. */
function lift(time: number, strikes: readonly number[]) {
  // The first strike whose span holds the time wins, so one hand's strikes must lie at least 610
  // apart: the left hand's 0 and 770 do.
  for (const strike of strikes) {
    const since = time - strike;
    // 160 before a strike the hand is up by 0.58 plus half the resting lift; at the strike both
    // terms reach 0.
    if (since >= -320 && since < 0) return 0.58 * Math.sin((Math.PI * (since + 320)) / 320) + restingLift * (-since / 320);
    if (since >= 0 && since < 290) return restingLift * Math.sin(((Math.PI / 2) * since) / 290);
  }
  return restingLift;
}

function drumming({ time, pulse, reach }: Moment): Moves {
  // Scales the lift only: the 0 of a strike stays 0, so even a calm hand meets the skin on the
  // beat.
  const calm = reach < 1 ? 0.4 : 1;
  const arm = (side: 'left' | 'right', strikes: readonly number[]) => {
    const { line, palm } = drummerArm(side, lift(time, strikes) * calm);
    return { [`${side} edge`]: { d: line }, [`${side} fill`]: { d: line }, [`${side} palm`]: { transform: palm } };
  };
  // The last beat so far. Before the first, Infinity makes since negative and the skin stays
  // still; `??` and not `||`, because beat 0 counts.
  const since = time - (beats.findLast((beat) => beat <= time) ?? Infinity);
  // At 500 the beat of 410 is 90 old: 2.1 * cos(3.46) * exp(-1.32) is about -0.53.
  const shake = since >= 0 && since < 180 ? reach * 2.1 * Math.cos(since / 26) * Math.exp(-since / 68) : 0;
  return {
    head: turn(3 * pulse, 100, 73),
    drumskin: { transform: shift(0, shake) },
    ...arm('left', [beats[0], beats[2]]),
    ...arm('right', [beats[1]]),
  };
}

function pouring({ time, wave }: Moment): Moves {
  // Nothing flows until wave passes 0.12, and from 0.70 on the stream is full, 31 high.
  const flow = part((wave - 0.12) / 0.58);
  const fall = time > 0 ? (time % 220) / 220 : 0;
  return {
    ...whole(0, -3 * wave, -32 * wave),
    // Water falls straight down, however the jug is held.
    water: { opacity: tidy(flow), ...turn(32 * wave, 49, 52) },
    stream: { height: tidy(8 + 23 * flow) },
    drop: { transform: shift(49, 62 + 23 * flow + 13 * fall) },
  };
}

function playing({ time, reach }: Moment): Moves {
  // Two moves to the right, timed from 150 to 380 and from 510 to 740, so the mallet is in place
  // 30 before each of the last two beats. Not scaled by reach: a calm mallet must still find its
  // notes.
  const glide = smooth((time - beats[1] + 260) / 230) + smooth((time - beats[2] + 260) / 230);
  const contact = Math.max(...beats.map((beat) => smooth(1 - Math.abs(time - beat) / (time < beat ? 180 : 210))));
  const rebound = Math.max(0, ...beats.map((beat) => arch((time - beat - 100) / 220)));
  const { transform } = turn(-14 + reach * (25 * contact - 6 * rebound), 40, 51);
  return { mallet: { transform: `${shift(17 * glide, -4.4 * glide)} ${transform}` } };
}

/**
 * For mouths, which go by the sound and not by wave: shut until time 0, widest at half of lasts,
 * shut again at its end.
 */
const opening = (time: number, lasts: number, reach: number) => reach * arch(time / lasts);

/**
 * Each rule names the same parts at every moment. The picture sets only what it is given, so a
 * part left out at rest would stay where it last stood.
 */
const rules: Readonly<Record<Letter, (moment: Moment) => Moves>> = {
  A: ({ wave, pulse }) => ({ ...whole(6 * pulse, -12 * wave, 14 * pulse), leaf: turn(20 * pulse, 105, 44) }),
  B: drumming,
  C: ({ time, wave, reach }) => ({ head: turn(-13 * wave, 117, 97), mouth: { d: catMouth(15 * opening(time, 640, reach)) } }),
  D: ({ time, pulse, reach }) => {
    const bark = opening(time, 280, reach);
    return { head: turn(-9 * pulse - 6 * bark, 128, 94), mouth: { d: dogMouth(11 * bark) } };
  },
  E: ({ wave, pulse }) => ({ ...whole(0, -3 * wave, 0), ear: turn(20 * pulse, 139, 65) }),
  F: ({ wave, pulse }) => ({ ...whole(18 * pulse, -6 * wave, -4 * pulse), fluke: turn(21 * pulse, 56, 95), fin: turn(-19 * pulse, 104, 92) }),
  G: ({ wave }) => ({ head: turn(42 * wave, 141, 88) }),
  H: ({ wave, pulse }) => ({ ...whole(12 * pulse, -22 * wave, -18 * pulse) }),
  I: ({ wave, pulse }) => ({ ...whole(14 * pulse, -3 * wave, 5 * pulse), antennae: turn(15 * pulse, 131, 65), legs: { transform: shift(0, -3 * pulse) } }),
  J: pouring,
  K: ({ wave, pulse }) => ({ ...whole(18 * pulse, -16 * wave, 11 * pulse), ribbon: turn(15 * pulse, 102, 119) }),
  L: ({ wave }) => ({ ...whole(0, -4 * wave, 0), head: turn(-11 * wave, 136, 94) }),
  M: ({ wave, pulse }) => ({ ...whole(0, -4 * wave, -4 * wave), star: { opacity: tidy(1 - 0.75 * wave), ...turn(30 * pulse, 147, 60) } }),
  N: ({ wave, pulse }) => ({ egg: turn(15 * pulse, 105, 101), chick: { transform: shift(0, -34 * wave) } }),
  O: ({ wave, pulse }) => ({ ...whole(16 * pulse, -3 * wave, 21 * pulse), leaf: turn(8 * pulse, 105, 47) }),
  P: ({ pulse }) => ({ ...whole(10 * pulse, -4 * Math.abs(pulse), 9 * pulse), wings: turn(-7 * pulse, 104, 94) }),
  Q: ({ wave }) => ({ ...whole(0, 8 * wave, 5 * wave), crown: turn(-9 * wave, 102, 49) }),
  R: ({ pulse }) => ({ ...whole(13 * pulse, -24 * Math.abs(pulse), -6 * pulse), ears: turn(12 * pulse, 123, 73) }),
  S: ({ wave }) => ({ ...whole(0, -9 * wave, 0), rays: turn(22 * wave, 100, 88) }),
  T: ({ pulse }) => ({ ...whole(10 * pulse, -2 * Math.abs(pulse), 0), ...stride(9 * pulse) }),
  // Moving the point 101 42 to the origin and back keeps it still while the rest narrows to 0.76
  // and grows to 1.25.
  U: ({ wave, pulse }) => ({
    canopy: { transform: `translate(101 42) scale(${fine(1 - 0.24 * wave)} ${fine(1 + 0.25 * wave)}) translate(-101 -42)` },
    water: { opacity: tidy(wave), transform: shift(-2 * pulse, 14 * wave) },
  }),
  V: ({ pulse }) => ({ ...whole(16 * pulse, -2 * Math.abs(pulse), 0), frontwheel: turn(130 * pulse, 143, 127), backwheel: turn(130 * pulse, 57, 127) }),
  W: ({ wave, pulse }) => ({ ...whole(8 * pulse, -10 * wave, -5 * pulse), fluke: turn(10 * pulse, 63, 104), spray: turn(-10 * pulse, 126, 54) }),
  X: playing,
  Y: ({ wave }) => ({ head: turn(18 * wave, 139, 90) }),
  Z: ({ pulse }) => ({ ...whole(11 * pulse, -3 * Math.abs(pulse), 0), ...stride(9 * pulse) }),
};

/** Where a letter's parts stand `time` milliseconds after its act began; with reduced motion they only hint at it. */
export function movesOf(letter: Letter, time: number, calm: boolean): Moves {
  const reach = calm ? 0.18 : 1;
  // The motion spans -360 to 1840: it is under way when the first sound comes, and over before the
  // page turns, at least 2450 after the act begins.
  const along = part((time + 360) / 2200);
  const wave = reach * arch(along);
  // At 400, along is 0.345, wave is 0.88 and pulse is 0.88 * sin(4.34), about -0.82.
  return rules[letter]({ time, reach, wave, pulse: wave * Math.sin(4 * Math.PI * along) });
}
