/*
 * Draws the loris from back to front: body, arms, head, pupils, mouth. The wide rings of the eyes
 * are pieces of the head, so the shared eyes function gets no white and adds only pupils that
 * follow the look.
 */
import { draw, oval, type Piece } from '../../../lib/page/pathArt';
import { inks } from '../../../pictures/palette';
import { arms, eyes, mouth } from './face';
import type { DrawFriend } from './friend';

const { earth, cream, rose, honey } = inks;
const fur = '#B79BB4';
const deep = '#8A6C8C';
const body: readonly Piece[] = [
  [fur, 'M-24 -20Q-24 -54 0 -54T24 -20Q24 0 0 0T-24 -20Z'],
  [cream[1], 'M-14 -18Q-14 -42 0 -42T14 -18Q13 -3 0 -3T-14 -18Z'],
  [deep, 'M-32 1Q-31 -9 -19 -9Q-6 -8 -5 1ZM32 1Q31 -9 19 -9Q6 -8 5 1Z'],
];
const head: readonly Piece[] = [
  [deep, oval(-31, -86, 11) + oval(31, -86, 11)],
  [rose[1], oval(-31, -85, 6) + oval(31, -85, 6)],
  [fur, 'M-37 -72Q-37 -102 0 -102T37 -72Q36 -45 0 -45T-37 -72Z'],
  [earth[3], oval(-17, -73, 17, 18) + oval(17, -73, 17, 18)],
  [cream[1], 'M-4 -98Q0 -100 4 -98L5 -66Q7 -58 0 -58T-5 -66Z'],
  [honey[1], oval(-17, -73, 13.5) + oval(17, -73, 13.5)],
  ['#5A3A4A', 'M-4 -64Q0 -67 4 -64Q2 -59 0 -59Q-2 -59 -4 -64Z'],
];

/** Its eyes are made for the dark. */
export const loris: DrawFriend = (surface, pose) => {
  draw(surface, body);
  arms(surface, pose, deep, [18, -38, 28, 7]);
  draw(surface, head);
  // The pupil shrinks from 9 to 7 as more grows. At 9 it moves about 2 to the side, reaching 11,
  // well within the ring of 13.5. The last argument colours the lid, which lies on the ring when
  // the eyes are shut.
  eyes(surface, pose, [17, -73, 9 - 2 * pose.more], cream[0]);
  mouth(surface, pose, -54, 5);
};
