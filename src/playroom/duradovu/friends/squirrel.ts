/*
 * Draws the squirrel from back to front: tail, body, arms, head, cheeks, eyes and mouth. Time and
 * cheer swing the tail, and more fills the cheeks. Only the tail is turned, inside its own save
 * and restore, so the rest stays upright.
 */
import { draw, oval, type Piece } from '../../../lib/page/pathArt';
import { inks } from '../../../pictures/palette';
import { disc } from '../drawings/light';
import { arms, eyes, mouth } from './face';
import type { DrawFriend } from './friend';

const { earth, cream, rose } = inks;
const tail: readonly Piece[] = [
  [earth[2], 'M4 -2Q48 2 52 -40Q54 -70 40 -92Q20 -104 14 -84Q30 -72 24 -48Q20 -22 0 -16Z'],
  [earth[1], 'M12 -10Q42 -14 42 -44Q44 -70 32 -86Q22 -92 20 -84Q36 -70 31 -46Q26 -20 12 -10Z'],
];
const body: readonly Piece[] = [
  [earth[1], 'M-27 -22Q-26 -56 0 -56T27 -22Q28 0 0 0T-27 -22Z'],
  [cream[1], 'M-16 -19Q-16 -44 0 -44T16 -19Q15 -3 0 -3T-16 -19Z'],
  [earth[2], 'M-34 1Q-33 -9 -21 -9Q-8 -8 -7 1ZM34 1Q33 -9 21 -9Q8 -8 7 1Z'],
];
/** Three stripes, as if fingers had stroked it. */
const head: readonly Piece[] = [
  [earth[2], oval(-21, -94, 9.5) + oval(21, -94, 9.5)],
  [rose[1], oval(-21, -93, 5) + oval(21, -93, 5)],
  [earth[1], 'M-32 -70Q-32 -98 0 -98T32 -70Q31 -46 0 -46T-32 -70Z'],
  [cream[1], 'M-3 -98Q0 -99 3 -98L2 -80H-2ZM-14 -95L-9 -97L-7 -80H-11ZM14 -95L9 -97L7 -80H11Z'],
  [cream[1], 'M-20 -61Q-16 -74 0 -70Q16 -74 20 -61Q16 -47 0 -47T-20 -61Z'],
  ['#5A3A33', 'M-4 -67Q0 -70 4 -67Q2 -62 0 -62Q-2 -62 -4 -67Z'],
];

export const squirrel: DrawFriend = (surface, pose) => {
  surface.save();
  // Turns about the feet: a slow sway at all times, and a faster wag that grows with cheer.
  surface.rotate(Math.sin(pose.time * 2.1) * 0.06 + pose.cheer * Math.sin(pose.time * 14) * 0.1);
  draw(surface, tail);
  surface.restore();
  draw(surface, body);
  arms(surface, pose, earth[2], [20, -38, 23, 7.6]);
  draw(surface, head);
  // Whatever it likes is kept in its cheeks.
  const cheek = 7 + 17 * pose.more;
  // With more at 0 a cheek has radius 7 and sits 22 from the middle; at 1 it has 24 and sits 31
  // out. It then reaches over the middle of the eye at 14, so eyes and mouth must be drawn after
  // it.
  for (const side of [-1, 1]) {
    disc(surface, side * (22 + pose.more * 9), -60, cheek, earth[1]);
    disc(surface, side * (24 + pose.more * 10), -60, cheek * 0.55, rose[1]);
  }
  eyes(surface, pose, [14, -76, 5.6]);
  mouth(surface, pose, -58, 5);
};
