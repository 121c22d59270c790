/** What each action looks like from its beginning at 0 to its end at 1. */
import type { Posed } from './animal';
import type { Action } from './species';

const { PI, sin, cos, abs, min, max } = Math;

interface Moment {
  /** Part of the way, from 0 to 1. */
  p: number;
  /** The same, setting out and arriving softly. */
  e: number;
  /** Strongest in the middle. */
  pose: number;
  /** From home to where it leads. */
  way: number;
}

/** Answers how far the animal is from home, and how high. */
type Act = (animal: Posed, now: Moment) => readonly [across: number, down: number, height?: number] | void;

/**
 * Besides the way across it sways once, 8 down at a quarter and 8 up at three quarters, and ends
 * level.
 */
const wander: Act = (_, { way, e, p }) => [way * e, 8 * sin(2 * PI * p)];
const search: Act = (animal, now) => {
  animal.tilt = 0.22 * sin(PI * now.p);
  return wander(animal, now);
};
/**
 * Goes out and back: at p = 0.5 it is the full way off and 180 high, at p = 1 home again. The
 * wings are fully open from a pose of 0.25.
 */
const fly: Act = (animal, { way, p, pose }) => {
  animal.wing = min(1, 4 * pose);
  animal.tilt = -0.12 * sin(2 * PI * p);
  return [way * sin(PI * p), 0, 180 * sin(PI * p)];
};
/**
 * Fully hidden from a pose of 0.5 on. Answering nothing means that it does not leave its place.
 */
const hide: Act = (animal, { pose }) => {
  animal.hide = min(1, 2 * pose);
  animal.squash = 0.18 * pose;
};
const call: Act = (animal, { pose }) => {
  animal.call = animal.active;
  // The voice swells between 0.4 and 1 with the phase, and the pose fades it in and out.
  animal.sing = (0.4 + 0.6 * abs(sin(8 * animal.phase))) * pose;
  animal.wing = 0.2 * pose;
};
/**
 * The void drops the assigned number, which is not an answer an Act may give.
 */
const graze: Act = (animal, { pose }) => void (animal.graze = pose);

/**
 * The Record demands an entry for each Action, so a new one does not compile until its movement is
 * given here.
 */
export const acts: Readonly<Record<Action, Act>> = {
  stalk: wander, trot: wander, swim: wander, school: wander, march: wander,
  sniff: search, forage: search,
  fly, flutter: fly,
  curl: hide, hide,
  call, sing: call,
  graze, browse: graze,
  swing(animal, { p, pose }) {
    // The angle of a pendulum. At p = 0.25 it is 0.85, which leads about 94 across and 37 along
    // the second axis before the pose takes its share; at p = 0.75 it is the same on the other
    // side.
    const a = 0.85 * sin(2 * PI * p);
    animal.tilt = -0.45 * a;
    animal.wave = 1;
    return [125 * sin(a), 110 * (1 - cos(a)) - 18 * pose];
  },
  hop(animal, { way, p, e }) {
    // Counts 0 to 1 twice, which makes two hops: the top at p = 0.25 and 0.75, the ground at 0,
    // 0.5 and 1.
    const q = (2 * p) % 1;
    animal.squash = -0.15 * cos(2 * PI * q);
    return [way * e, 0, 105 * sin(PI * q)];
  },
  leap(animal, { way, p, e, pose }) {
    // The cosine changes its sign halfway, so it leans one way going up and the other coming down.
    animal.tilt = -cos(PI * p) * pose * 0.6;
    return [way * e, 0, 115 * sin(PI * p)];
  },
  dive(animal, { p, pose }) {
    // The power brings it under sooner: a pose of 0.2 already gives 0.38.
    animal.dive = pose ** 0.6;
    animal.tilt = 0.3 * sin(2 * PI * p);
    // A quarter of a sine does not turn back, so it ends 90 away in its own direction, whatever
    // the way is. The height is below zero.
    return [90 * sin((PI * p) / 2) * animal.dir, 0, -22 * pose];
  },
  wade(animal, { pose }) {
    animal.squash = 0.03 * pose;
    return [0, 140 * pose];
  },
  roll(animal, { p, pose }) {
    // Turns a little over half round, to 189 degrees at the middle, then back again.
    animal.roll = 1.05 * PI * sin(PI * p);
    animal.squash = 0.08 * pose;
    return [35 * sin(PI * p), 0];
  },
  wave: (animal, { pose }) => void (animal.wave = sin(9 * animal.phase) * pose),
  peek(animal, { pose }) {
    animal.peek = min(1, 2 * pose);
    animal.hide = animal.kind === 'caiman' ? 0.6 * pose : 0;
  },
  stretch(animal, { pose }) {
    animal.wave = pose;
    animal.squash = -0.12 * pose;
    animal.tilt = -0.1 * pose;
  },
  shake: (animal, { pose }) => void (animal.tilt = 0.12 * sin(25 * animal.phase) * pose),
  scatter(animal, { p, pose }) {
    animal.scatter = pose;
    return [75 * sin(PI * p), 0];
  },
  coil: (animal, { pose }) => void (animal.hide = pose),
  yawn(animal, { pose }) {
    animal.call = animal.active;
    animal.yawn = pose;
  },
  look: (animal, { pose }) => void (animal.wave = pose),
  trunk(animal, { pose }) {
    animal.trunk = pose;
    animal.wave = pose;
  },
  earflap: (animal, { pose }) => void (animal.flap = pose),
  stamp(animal, { p, pose }) {
    // Only the positive parts count: two stamps, in the first and the last third, with a rest
    // between.
    animal.stamp = max(0, sin(3 * PI * p)) * pose;
    animal.squash = -0.04 * animal.stamp;
  },
  // Five pecks: deepest at p = 0.2, 0.4 and so on, and up again halfway between.
  peck: (animal, { p, pose }) => void (animal.peck = pose * (0.5 + 0.5 * cos(10 * PI * p))),
};

/** After these it stays where they led. */
export const settles = new Set<Action>(['stalk', 'trot', 'sniff', 'forage', 'fly', 'flutter', 'hop', 'leap', 'swim', 'school', 'march', 'dive']);
/** It flies back to where it came from. */
export const returns = new Set<Action>(['fly', 'flutter']);
