/*
 * Draws the frog from back to front: wings, body, arms, head, eyes, and a wide mouth of its own in
 * place of the shared one. In the pose, more unfolds the wings and mouth drops the lower lip.
 */
import { draw, oval, type Piece } from '../../../lib/page/pathArt';
import { inks } from '../../../pictures/palette';
import { arms, eyes } from './face';
import type { DrawFriend } from './friend';

const { leaf, rose } = inks;
const body: readonly Piece[] = [
  [leaf[2], 'M-38 -16Q-52 -34 -30 -38Q-12 -36 -14 -8ZM38 -16Q52 -34 30 -38Q12 -36 14 -8Z'],
  [leaf[1], 'M-34 -24Q-38 -62 0 -62T34 -24Q34 0 0 0T-34 -24Z'],
  [leaf[0], 'M-21 -20Q-21 -46 0 -46T21 -20Q20 -3 0 -3T-21 -20Z'],
  [leaf[2], 'M-52 1Q-52 -9 -38 -9Q-20 -10 -18 1ZM52 1Q52 -9 38 -9Q20 -10 18 1Z'],
];
const head: readonly Piece[] = [
  [leaf[1], 'M-46 -76Q-45 -102 0 -102T46 -76Q46 -49 0 -49T-46 -76Z'],
  ['#5B9A4B73', 'M18 -101Q46 -96 46 -76Q46 -49 0 -49Q39 -62 18 -101Z'],
  [leaf[1], oval(-24, -100, 15.5) + oval(24, -100, 15.5)],
  [rose[1], oval(-34, -73, 7, 4.6) + oval(34, -73, 7, 4.6)],
];
const wing: readonly Piece[] = [['#CFF3E6', 'M0 0Q-18 -46 -52 -40Q-66 -22 -42 -10Q-60 8 -38 16Q-16 18 0 0Z'], ['#86CBBE', 'M-6 -4Q-22 -28 -42 -30M-8 2Q-24 4 -34 8', 2.4]];

export const frog: DrawFriend = (surface, pose) => {
  if (pose.more > 0.02) {
    for (const side of [1, -1]) {
      surface.save();
      surface.translate(side * -14, -46);
      // A negative side mirrors the one wing for the other shoulder. The sine beats its height
      // between 24% and 100%, nearly five times a second.
      surface.scale(side * pose.more, pose.more * (0.62 + 0.38 * Math.sin(pose.time * 30)));
      draw(surface, wing);
      surface.restore();
    }
  }
  draw(surface, body);
  arms(surface, pose, leaf[2], [27, -42, 30, 8.6]);
  draw(surface, head);
  // The fourth number adds a white around the pupil, and the shut lid takes its radius from that
  // white.
  eyes(surface, pose, [24, -101, 7.2, 11.4], leaf[3]);
  surface.fillStyle = '#7C2345';
  surface.beginPath();
  // The middle of the lower lip lies at -68 in silence and at -52 when singing, so the mouth is
  // never quite shut.
  const open = 4 + pose.mouth * 16;
  surface.moveTo(-21, -75);
  surface.quadraticCurveTo(0, -70, 21, -75);
  surface.quadraticCurveTo(17, -72 + open, 0, -72 + open);
  surface.quadraticCurveTo(-17, -72 + open, -21, -75);
  surface.fill();
};
