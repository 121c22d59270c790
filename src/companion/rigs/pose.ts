/**
 * One moment of a companion, as plain numbers, so that any two moments can be blended.
 * Left and right are those of the picture.
 */
export interface Pose {
  /** Steps aside, height off the ground, lean in degrees, and how flat (above 0) or tall (below 0) the figure is. */
  aside: number;
  lift: number;
  lean: number;
  squash: number;
  leftStep: number;
  rightStep: number;
  /** Head: tilt in degrees; turn and nod from -1 to 1 move the face over the skull. */
  tilt: number;
  turn: number;
  nod: number;
  /** Hands: distance outwards from the middle line and height on the stage; a hand points or spreads at 1. */
  leftOut: number;
  leftHigh: number;
  leftPoint: number;
  leftOpen: number;
  rightOut: number;
  rightHigh: number;
  rightPoint: number;
  rightOpen: number;
  /** Tail and ears (crest, tuft) from 0 at rest to 1 raised; below 0 they droop. */
  tail: number;
  ears: number;
  /** Pupils from -1 to 1; lids from 0 to 1: blink closes softly, joy closes upwards, droop lowers the upper lid. */
  lookX: number;
  lookY: number;
  blink: number;
  wink: number;
  joy: number;
  droop: number;
  wide: number;
  browRaise: number;
  /** Above 0 worried, below 0 determined. */
  browTilt: number;
  mouthOpen: number;
  /** From -1 (round) to 1 (stretched). */
  mouthWide: number;
  smile: number;
  /** Size of the sign beside the head. */
  mark: number;
}

export const restPose: Pose = {
  aside: 0, lift: 0, lean: 0, squash: 0, leftStep: 0, rightStep: 0,
  tilt: 0, turn: 0, nod: 0,
  leftOut: 74, leftHigh: 334, leftPoint: 0, leftOpen: 0, rightOut: 74, rightHigh: 334, rightPoint: 0, rightOpen: 0,
  tail: 0, ears: 0,
  lookX: 0, lookY: 0, blink: 0, wink: 0, joy: 0, droop: 0, wide: 0, browRaise: 0, browTilt: 0,
  mouthOpen: 0, mouthWide: 0, smile: 0.7, mark: 0,
};
