/*
 * Turns the cues of a story or a lesson into acts. A story cue is looked up by its gesture in a
 * fixed table, which borrows many of its acts from the states and plays; a teaching cue has its
 * act calculated from where the target lies. Nothing is kept between calls.
 */
import type { StoryCue, TeachingCue } from '../channel';
import { hands, leftHand, rightHand, type Act } from './act';
import { plays } from './plays';
import { states } from './states';

const offering: Act = { pose: { ...hands([40, 288, 'open'], [70, 286, 'open']), nod: 0.3, lookY: 0.5, smile: 1, lean: 4, tail: 0.7 } };

/** Small pieces of acting that belong to phrases of a story. */
const storyGestures: Readonly<Record<string, Act>> = {
  tickle: plays.tickle,
  shush: states['reaction-quiet'],
  tiptoe: {
    pose: { ...hands([52, 258]), lookX: 0.8, turn: 0.5, browRaise: 0.7, smile: 0.5, lean: 4, squash: -0.2 },
    waves: [{ part: 'leftStep', size: 0.8, perSecond: 0.9 }, { part: 'rightStep', size: 0.8, perSecond: 0.9, from: 0.5 }],
  },
  notice: states.curious,
  cover: states['reaction-shy'],
  sneeze: {
    pose: { ...hands([14, 230]), blink: 1, nod: 0.9, squash: 0.5, lean: 6, mouthOpen: 0.5, ears: 1, tail: 1 },
    waves: [{ part: 'squash', size: 0.3, perSecond: 1.4 }],
  },
  wonder: states.wonder,
  laugh: states['reaction-laugh'],
  bow: { pose: { ...hands([10, 274, 'point']), nod: 1, lean: 9, blink: 1, smile: 0.9 } },
  listen: states.listening,
  sway: {
    pose: { ...hands([96, 270, 'open']), joy: 0.4, smile: 1, tail: 0.7 },
    waves: [{ part: 'lean', size: 6, perSecond: 0.4 }, { part: 'tilt', size: 7, perSecond: 0.4, from: 0.1 }],
  },
  offerCloth: offering,
  tuck: { pose: { ...hands([30, 318], [44, 300]), nod: 0.7, lookY: 0.8, smile: 0.9, browTilt: 0.2 }, waves: [{ part: 'rightHigh', size: 8, perSecond: 0.8 }] },
  knock: { pose: { ...rightHand([116, 236]), turn: 0.7, lookX: 0.8, browRaise: 0.5 }, waves: [{ part: 'rightOut', size: 12, perSecond: 2.4, bounce: true }] },
  catch: { pose: { ...hands([60, 226, 'open']), lookY: -0.8, nod: -0.5, wide: 0.8, mouthOpen: 0.5, smile: 1, lift: 14, tail: 1 } },
  offer: offering,
  hat: { pose: { ...rightHand([84, 166, 'open']), lookY: -0.6, smile: 0.9, tilt: -8, browRaise: 0.6 } },
  tie: { pose: { ...hands([16, 278]), lookY: 0.9, nod: 0.6, smile: 0.5 }, waves: [{ part: 'leftOut', size: 9, perSecond: 1.2 }, { part: 'rightOut', size: 9, perSecond: 1.2 }] },
};

/**
 * A gesture without an entry in the table is acted as plain storytelling.
 */
export const storyAct = ({ gesture }: StoryCue): Act => storyGestures[gesture] ?? states.storytelling;

/** Pointing something out while it is being said. Without a point on the stage the picture is taken to stand beside. */
export function teachingAct({ hand, axis, targetPoint }: TeachingCue): Act {
  // The middle of the stage is 0.5. With neither a point nor a hand given, x becomes 0.9, so the
  // right hand points to the right; 'both' without a point looks that way too.
  const { x, y } = targetPoint ?? { x: hand === 'left' ? 0.1 : 0.9, y: 0.5 };
  // A hand that is named wins, even if the target lies on the other side. Otherwise the nearer
  // hand is taken, and an x of exactly 0.5 goes to the right.
  const side = hand ?? (x < 0.5 ? 'left' : 'right');
  // The distance from the middle sets how far out the hand goes, but at least 70, so that a target
  // near the middle still gets a stretched arm. A target at x 0.9, y 0.5 gives 128 and 260; at x
  // 0.6 the 32 becomes 70.
  const reach = [Math.max(70, Math.abs(x - 0.5) * 320), 150 + y * 220, 'point'] as const;
  const upright = axis === 'y' || axis === 'vertical';
  // With an axis the hand sweeps widely and slowly along it, 26 to each side; without one it only
  // stirs by 7, sideways and faster.
  const moves = (name: 'left' | 'right') => ({ part: `${name}${upright ? 'High' : 'Out'}`, size: axis ? 26 : 7, perSecond: axis ? 0.6 : 1.1 }) as const;
  // For 'both', neither test fails and both arms are set. For one hand the other spread is false
  // and adds nothing, which leaves that arm out of the pose.
  return {
    pose: {
      ...(side !== 'right' && leftHand(reach)),
      ...(side !== 'left' && rightHand(reach)),
      lookX: (x - 0.5) * 1.8,
      lookY: (y - 0.4) * 1.4,
      turn: (x - 0.5) * 1.3,
      browRaise: 0.4,
    },
    waves: side === 'both' ? [moves('left'), moves('right')] : [moves(side)],
  };
}
