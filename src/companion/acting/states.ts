/*
 * Holds the acts for the states of a companion as plain data: a pose, waves that move parts of it,
 * and sometimes a mark. The reactions are written first under their short names, then copied into
 * the full table with a prefix, next to the other states. Acts that serve both as a reaction and
 * as a state are constants, so that both names lead to the same object. In this table an act that
 * names a mark also gives the pose a number for it. The acts for plays and cues read this table
 * while their modules load, so importing them here would make a circle.
 */
import type { CompanionReaction, CompanionState } from '../channel';
import { hands, leftHand, rightHand, type Act } from './act';

/**
 * Fixes the gaze at the middle, which differs from leaving it out: a part that is missing from a
 * pose is left to the rig. It is spread first in the poses that use it, so a look written later in
 * the same pose would win. The turn of the head or body is not covered and has to be set
 * separately.
 */
const still = { lookX: 0, lookY: 0 };
/**
 * A hand that takes no part in the gesture, used on the left while the right one acts. Having no
 * shape, it sets both pointing and opening to 0. The "as const" keeps it a pair; as an ordinary
 * array of numbers it would not fit the type that hands expects.
 */
const atRest = [74, 334] as const;

/**
 * Serves as both 'thinking' and 'reaction-think', so a change here shows in both. Only the right
 * hand points; the left one has no shape. The wave swings the tilt by at most 2 to each side, less
 * than the 7 of the pose, and one round takes a little over three seconds.
 */
const thinking: Act = {
  pose: { ...hands([34, 304], [24, 252, 'point']), lookX: -0.7, lookY: -0.8, turn: -0.5, nod: -0.3, tilt: -7, smile: 0.15, mouthWide: -0.4, browRaise: 0.5, mark: 1 },
  waves: [{ part: 'tilt', size: 2, perSecond: 0.3 }],
  mark: 'thought',
};
/**
 * Serves as 'listening' and 'reaction-listen', and as the 'listen' gesture of a story. The nod and
 * the lean have different tempos so that the movement doesn't look like a short loop: at 0.45 and
 * 0.2 rounds a second they are back at their common start only after 20 seconds, when the nod has
 * made nine rounds and the lean four.
 */
const listening: Act = {
  pose: { ...still, ...hands(atRest, [94, 190, 'open']), lean: 6, tilt: 10, nod: 0.2, ears: 1, browRaise: 0.5, smile: 0.6 },
  waves: [{ part: 'nod', size: 0.14, perSecond: 0.45 }, { part: 'lean', size: 1.6, perSecond: 0.2 }],
};
/**
 * A bouncing wave uses the size of the sine without its sign, so each round holds two hops and the
 * lift never goes below 0. At 0.8 rounds a second that makes 1.6 hops, the same tempo as the
 * hands: change one and the other falls out of step. The right hand begins a quarter of a round
 * ahead, so at the start its wave stands at the full 10 while the left one is at 0.
 */
const celebrating: Act = {
  pose: { ...hands([112, 172, 'open']), joy: 1, mouthOpen: 0.9, smile: 1, tail: 1, ears: 1, mark: 1 },
  waves: [
    { part: 'lift', size: 26, perSecond: 0.8, bounce: true },
    { part: 'leftHigh', size: 10, perSecond: 1.6 },
    { part: 'rightHigh', size: 10, perSecond: 1.6, from: 0.25 },
  ],
  mark: 'stars',
};
/**
 * Serves as 'wonder' and 'reaction-wonder', and as the story gesture of that name. One pair of
 * numbers is enough for both hands, since the right one copies the left if it is not given. The
 * gaze is set in the pose itself because it goes up and to one side. The tail is already at 1, so
 * its wave adds only a faint tremble of 0.06, one round in two and a half seconds.
 */
const wonder: Act = {
  pose: { ...hands([13, 286]), lookX: 0.5, lookY: -0.9, turn: 0.3, nod: -0.7, wide: 0.8, browRaise: 0.8, mouthOpen: 0.35, mouthWide: -0.7, smile: 0.5, tail: 1, ears: 0.6, mark: 1 },
  waves: [{ part: 'tail', size: 0.06, perSecond: 0.4 }],
  mark: 'stars',
};
/**
 * Serves as 'playful' and 'reaction-playful'. The hands differ on purpose of the pose: the left is
 * open at 104 and 214, the right has no shape. The lean of -4 is larger than its wave of 3, so the
 * swing alone is too small to turn it to the other side.
 */
const playful: Act = {
  pose: { ...hands([104, 214, 'open'], [58, 318]), wink: 1, tilt: 13, lean: -4, mouthOpen: 0.4, smile: 1, ears: 0.6, tail: 0.6 },
  waves: [{ part: 'lean', size: 3, perSecond: 0.9 }],
};
/**
 * Serves as 'sad' and 'reaction-sad'. The gaze is written out because the eyes look down; the
 * shared straight gaze would set lookY to 0. There are no waves, so the act itself adds no
 * repeated movement.
 */
const sad: Act = {
  pose: { ...hands([56, 346]), browTilt: 1, browRaise: 0.3, smile: -0.7, nod: 0.7, lookY: 0.7, lookX: 0, droop: 0.3, ears: -1, tail: -0.3, squash: 0.25, mark: 1 },
  mark: 'drop',
};
/**
 * Serves as 'surprised' and 'reaction-surprised'. The mouth is open but has its width at -1, the
 * value that the mouth shapes of speech give to the letters for 'u', so it looks round and not
 * like a laugh. This act has no waves either.
 */
const surprised: Act = {
  pose: { ...still, ...hands([106, 214, 'open']), wide: 1, browRaise: 1, mouthOpen: 0.75, mouthWide: -1, smile: 0.2, ears: 1, tail: 0.7, squash: -0.3, mark: 1 },
  mark: 'surprise',
};

/**
 * The record type demands an act for every reaction, so a new reaction without one doesn't
 * compile. Two waves here need care. The lift of 'approve' has one round: at 0.95 a second it
 * holds two hops, then gives 0 from about 1.05 seconds on, while the nod continues. The hand of
 * 'encourage' bounces with a negative size, so its wave runs between 0 and -20 and back, and never
 * to the positive side.
 */
const reactions: Record<CompanionReaction, Act> = {
  welcome: {
    pose: { ...still, ...hands([126, 226, 'open']), joy: 0.3, mouthOpen: 0.6, smile: 1, tail: 0.8, ears: 0.6 },
    waves: [{ part: 'leftOut', size: 7, perSecond: 0.7 }, { part: 'rightOut', size: 7, perSecond: 0.7 }],
  },
  think: thinking,
  listen: listening,
  encourage: {
    pose: { ...still, ...hands([60, 320], [92, 204]), browRaise: 0.4, browTilt: -0.25, mouthOpen: 0.45, smile: 1, ears: 0.6, tail: 0.4 },
    waves: [{ part: 'rightHigh', size: -20, perSecond: 0.8, bounce: true }, { part: 'nod', size: 0.2, perSecond: 0.8 }],
  },
  approve: {
    pose: { ...still, ...hands([60, 320], [84, 218, 'point']), joy: 0.2, browRaise: 0.4, smile: 1, mouthOpen: 0.55, nod: 0.1, tail: 0.5, ears: 0.8, mark: 1 },
    waves: [{ part: 'lift', size: 64, perSecond: 0.95, bounce: true, rounds: 1 }, { part: 'nod', size: 0.5, perSecond: 1 }],
    mark: 'tick',
  },
  celebrate: celebrating,
  gratitude: {
    pose: { ...hands([6, 300], [14, 286]), nod: 0.7, tilt: 5, joy: 1, smile: 0.9, tail: 0.4, squash: 0.15, mark: 1 },
    waves: [{ part: 'nod', size: 0.2, perSecond: 0.35 }],
    mark: 'heart',
  },
  prayer: { pose: { ...hands([10, 274, 'point']), blink: 1, nod: 0.5, tilt: 0, smile: 0.6, squash: 0.1 } },
  heart: {
    pose: { ...still, ...hands([18, 282]), joy: 1, smile: 1, mouthOpen: 0.35, tail: 0.7, ears: 0.4, mark: 1.25 },
    waves: [{ part: 'mark', size: 0.14, perSecond: 1.1 }],
    mark: 'heart',
  },
  wonder,
  playful,
  calm: {
    pose: { ...hands([30, 326]), blink: 1, smile: 0.75, tilt: 0, nod: 0.15, squash: 0.12 },
    waves: [{ part: 'squash', size: 0.12, perSecond: 0.18 }],
  },
  unsure: {
    pose: { ...hands([34, 254, 'point'], [108, 244, 'open']), browTilt: 0.8, smile: -0.25, mouthWide: -0.3, lookX: 0.8, lookY: 0.2, turn: 0.3, tilt: -9, mark: 1 },
    mark: 'question',
  },
  shy: {
    pose: { ...hands([46, 228]), lookX: -0.7, lookY: 0.7, turn: -0.4, nod: 0.5, tilt: -8, browTilt: 0.7, smile: 0.8, ears: -0.6, lean: -3 },
    waves: [{ part: 'lean', size: 2, perSecond: 0.4 }],
  },
  surprised,
  laugh: {
    pose: { ...hands([30, 318], [44, 226]), joy: 1, mouthOpen: 1, smile: 1, nod: -0.5, tail: 0.6, ears: 0.5 },
    waves: [{ part: 'squash', size: 0.2, perSecond: 2.6 }, { part: 'tilt', size: 4, perSecond: 1.3 }],
  },
  quiet: { pose: { ...still, ...hands(atRest, [8, 232, 'point']), browRaise: 0.7, mouthWide: -0.9, smile: 0.4, nod: 0.1, tilt: 4, droop: 0.12 } },
  stop: { pose: { ...still, ...hands([98, 220, 'open']), browTilt: -0.4, smile: 0.1, nod: 0.1, tilt: 0 } },
  frame: { pose: { ...still, ...hands([102, 176, 'open']), joy: 0.25, smile: 1, tilt: 6, browRaise: 0.4, mouthOpen: 0.2 } },
  'point-left': { pose: { ...leftHand([146, 262, 'point']), ...rightHand([58, 320]), turn: -0.8, lookX: -0.9, lookY: 0, mouthOpen: 0.35, browRaise: 0.4 } },
  'point-right': { pose: { ...rightHand([146, 262, 'point']), ...leftHand([58, 320]), turn: 0.8, lookX: 0.9, lookY: 0, mouthOpen: 0.35, browRaise: 0.4 } },
  'point-down': { pose: { ...rightHand([96, 372, 'point']), ...leftHand([58, 318]), nod: 0.9, turn: 0.5, lookX: 0.5, lookY: 0.9, mouthOpen: 0.3, browRaise: 0.3 } },
  present: {
    pose: { ...rightHand([130, 244, 'open']), ...leftHand([-8, 296, 'open']), turn: 0.4, lookX: 0.4, lookY: 0, tilt: 6, mouthOpen: 0.5, smile: 1, browRaise: 0.5, tail: 0.8 },
    waves: [{ part: 'rightHigh', size: 5, perSecond: 0.5 }],
  },
  nervous: {
    pose: { ...hands([17, 252]), browTilt: 1, wide: 0.4, lookX: 0.8, lookY: 0.1, smile: -0.2, mouthWide: 0.7, mouthOpen: 0.12, ears: -0.7, squash: 0.2, mark: 0.9 },
    waves: [{ part: 'lean', size: 0.7, perSecond: 5 }],
    mark: 'drop',
  },
  frustrated: {
    pose: { ...still, ...hands([78, 300]), browTilt: -1.2, browRaise: -0.4, smile: -0.7, droop: 0.3, nod: 0.2, squash: 0.2, ears: -0.5, tilt: 0, mark: 1 },
    waves: [{ part: 'leftHigh', size: 6, perSecond: 1.4 }, { part: 'rightHigh', size: 6, perSecond: 1.4 }],
    mark: 'huff',
  },
  sad,
  focus: { pose: { ...hands([38, 306], [30, 250]), browTilt: -0.7, browRaise: -0.3, droop: 0.26, lookX: 0, lookY: 0.4, nod: 0.3, smile: 0.25, mouthWide: -0.3, lean: 3, tilt: 4, ears: 0.6 } },
};

/**
 * Puts the prefix before each name, so 'point-left' becomes 'reaction-point-left'.
 * Object.fromEntries knows its keys only as strings, so the cast gives the exact names back to the
 * compiler. It checks nothing by itself: that no reaction is absent rests on the record type
 * above. The acts are passed on as they are and not copied, so changing one at run time would
 * change it under its other name too.
 */
const reactionStates = Object.fromEntries(Object.entries(reactions).map(([name, act]) => [`reaction-${name}`, act])) as {
  [Name in CompanionReaction as `reaction-${Name}`]: Act;
};

/** How a companion stands in each state. What a rig doesn't find here it does in its own way. */
export const states: Record<CompanionState, Act> = {
  ...reactionStates,
  idle: { pose: {} },
  greeting: {
    pose: { ...still, ...rightHand([112, 204, 'open']), mouthOpen: 0.45, smile: 1, tilt: 6, browRaise: 0.4, tail: 0.6, ears: 0.6 },
    waves: [{ part: 'rightOut', size: 12, perSecond: 1.5 }],
  },
  waving: {
    pose: { ...still, ...hands([58, 318], [118, 178, 'open']), joy: 0.38, mouthOpen: 0.6, smile: 1, tilt: -7, lean: -2, tail: 0.8, ears: 0.8 },
    waves: [{ part: 'rightOut', size: 17, perSecond: 1.9 }],
  },
  listening,
  waiting: {
    pose: { ...still, ...hands([15, 324]), tilt: -5, smile: 0.8, ears: 0.3 },
    waves: [{ part: 'lean', size: 1.4, perSecond: 0.25 }, { part: 'tilt', size: 3, perSecond: 0.2 }],
  },
  thinking,
  curious: {
    pose: { ...hands([24, 254], [56, 322]), tilt: 14, lean: 5, wide: 0.7, browRaise: 0.9, ears: 1, lookX: 0.3, lookY: 0.2, turn: 0.3, mouthOpen: 0.2, mouthWide: -0.8, mark: 1 },
    mark: 'question',
  },
  speaking: {
    pose: { ...still, ...hands([64, 322], [106, 236, 'open']), mouthOpen: 0.5, smile: 0.9, browRaise: 0.25, tilt: 3 },
    waves: [{ part: 'rightHigh', size: 9, perSecond: 0.6 }, { part: 'tilt', size: 2, perSecond: 0.35 }],
  },
  storytelling: {
    pose: { ...still, ...hands([116, 246, 'open'], [116, 220, 'open']), wide: 0.5, browRaise: 0.8, mouthOpen: 0.65, smile: 0.9, tail: 1, ears: 0.7, tilt: 4, mark: 1 },
    waves: [{ part: 'leftHigh', size: 14, perSecond: 0.35 }, { part: 'rightHigh', size: 14, perSecond: 0.35, from: 0.5 }, { part: 'tilt', size: 3, perSecond: 0.25 }],
    mark: 'stars',
  },
  singing: {
    pose: { ...hands([30, 286], [108, 216, 'open']), joy: 1, mouthOpen: 0.8, mouthWide: -0.6, smile: 0.7, tilt: 8, nod: -0.3, tail: 0.7, mark: 1 },
    waves: [{ part: 'tilt', size: 6, perSecond: 0.55 }, { part: 'lean', size: 3, perSecond: 0.55 }, { part: 'rightHigh', size: 12, perSecond: 0.55 }],
    mark: 'note',
  },
  hinting: {
    pose: { ...still, ...hands([60, 320], [84, 210, 'point']), browRaise: 0.8, smile: 0.9, mouthOpen: 0.25, tilt: 7, ears: 0.8, mark: 1 },
    waves: [{ part: 'rightHigh', size: 7, perSecond: 0.8 }],
    mark: 'idea',
  },
  pointing: { pose: { ...rightHand([142, 236, 'point']), ...leftHand([58, 320]), turn: 0.6, lookX: 0.9, lookY: -0.2, mouthOpen: 0.4, smile: 0.9, browRaise: 0.4, tilt: 4 } },
  inviting: {
    pose: { ...still, ...hands([112, 290, 'open']), tilt: 7, smile: 1, mouthOpen: 0.45, joy: 0.2, browRaise: 0.3, tail: 0.4 },
    waves: [{ part: 'leftOut', size: 10, perSecond: 0.7 }, { part: 'rightOut', size: 10, perSecond: 0.7 }],
  },
  questioning: {
    pose: { ...still, ...hands([112, 250, 'open']), tilt: 11, browRaise: 0.8, browTilt: 0.4, mouthOpen: 0.25, mouthWide: -0.7, smile: 0.3, mark: 1 },
    mark: 'question',
  },
  observing: { pose: { ...hands([56, 322], [80, 182, 'open']), turn: 0.8, lookX: 0.9, lookY: 0.1, wide: 0.4, lean: 6, smile: 0.5, ears: 0.8, browRaise: 0.3, tilt: 0 } },
  reassuring: {
    pose: { ...still, ...hands([96, 296, 'open'], [12, 292]), tilt: -9, joy: 0.35, browTilt: 0.35, smile: 0.9 },
    waves: [{ part: 'nod', size: 0.2, perSecond: 0.4 }],
  },
  celebrating,
  proud: { pose: { ...hands([62, 322]), squash: -0.35, nod: -0.5, joy: 1, smile: 1, tail: 0.8, ears: 0.8, tilt: 0, mark: 0.9 }, mark: 'stars' },
  dancing: {
    pose: { ...hands([114, 196, 'open'], [104, 276, 'open']), joy: 1, mouthOpen: 0.6, smile: 1, tail: 0.8, lean: 5, tilt: -6, rightStep: 0.8, mark: 1 },
    waves: [
      { part: 'leftHigh', size: 44, perSecond: 0.9, from: 0.25 },
      { part: 'rightHigh', size: 44, perSecond: 0.9, from: 0.75 },
      { part: 'lean', size: 6, perSecond: 0.9 },
      { part: 'rightStep', size: 0.8, perSecond: 0.9 },
      { part: 'lift', size: 8, perSecond: 0.9, bounce: true },
    ],
    mark: 'note',
  },
  wandering: {
    pose: { ...hands([66, 322], [82, 312]), lookX: 0.7, lookY: -0.2, turn: 0.6, lean: 3, leftStep: 0.9, smile: 0.9, tail: 0.5 },
    waves: [
      { part: 'aside', size: 34, perSecond: 0.16 },
      { part: 'leftStep', size: 0.9, perSecond: 1.3 },
      { part: 'rightStep', size: 0.9, perSecond: 1.3, from: 0.5 },
      { part: 'turn', size: 0.7, perSecond: 0.16, from: 0.25 },
    ],
  },
  happy: {
    pose: { ...hands([24, 262]), joy: 1, mouthOpen: 0.5, smile: 1, tail: 0.7, ears: 0.7, tilt: 5 },
    waves: [{ part: 'lean', size: 2.4, perSecond: 0.7 }],
  },
  sad,
  excited: {
    pose: { ...still, ...hands([62, 246]), wide: 0.8, mouthOpen: 0.85, smile: 1, browRaise: 0.8, ears: 1, tail: 1, squash: -0.2, mark: 1 },
    waves: [{ part: 'lift', size: 12, perSecond: 1.2, bounce: true }],
    mark: 'stars',
  },
  surprised,
  wonder,
  playful,
  relieved: { pose: { ...hands([62, 326], [12, 294]), blink: 1, browTilt: 0.5, smile: 0.9, mouthOpen: 0.15, nod: 0.2, squash: 0.25, tilt: -5, mark: 1 }, mark: 'sigh' },
};
