import type { PlayAction } from '../channel';
import { hands, rightHand, type Act } from './act';
import { states } from './states';

/** What a companion does once when it is played with. */
export const plays: Record<PlayAction, Act & { seconds: number }> = {
  wave: { ...states.waving, seconds: 2 },
  wander: {
    seconds: 5,
    pose: { ...states.wandering.pose, aside: 0 },
    waves: [
      { part: 'aside', size: 58, perSecond: 0.2 },
      { part: 'turn', size: 0.9, perSecond: 0.2, from: 0.25 },
      { part: 'leftStep', size: 1, perSecond: 1.6 },
      { part: 'rightStep', size: 1, perSecond: 1.6, from: 0.5 },
    ],
  },
  tickle: {
    seconds: 2,
    pose: { ...hands([34, 304], [28, 322]), joy: 1, mouthOpen: 1, smile: 1, lean: 5, tilt: 9, leftStep: 0.6, ears: 0.5, tail: 0.8 },
    waves: [{ part: 'lean', size: 5, perSecond: 2.4 }, { part: 'squash', size: 0.2, perSecond: 3 }],
  },
  boop: {
    seconds: 1.2,
    pose: { ...hands([96, 300, 'open']), lookX: 0, lookY: 0.8, wide: 0.7, nod: -0.6, squash: 0.35, browRaise: 0.9, mouthOpen: 0.3, mouthWide: -1, ears: 0.8, mark: 0.9 },
    mark: 'surprise',
  },
  pat: {
    seconds: 1.8,
    pose: { ...hands([28, 318]), blink: 1, nod: 0.6, squash: 0.4, smile: 1, ears: -0.8, tail: 0.6, tilt: 0 },
    waves: [{ part: 'nod', size: 0.25, perSecond: 1.4 }],
  },
  highfive: {
    seconds: 1.6,
    pose: { ...rightHand([112, 168, 'open']), leftOut: 58, leftHigh: 318, lean: 6, lift: 8, joy: 1, mouthOpen: 0.8, smile: 1, tail: 1, ears: 0.8, mark: 1 },
    mark: 'stars',
  },
  hop: {
    seconds: 1.5,
    pose: { ...hands([104, 250, 'open']), squash: -0.2, mouthOpen: 0.6, smile: 1, ears: 1, tail: 1, browRaise: 0.5 },
    waves: [{ part: 'lift', size: 40, perSecond: 1, bounce: true }],
  },
};
