/*
 * Draws the hare from back to front. The ears come first so that the head covers their roots, and
 * the head also lies over the upper edge of the scarf. Time, cheer and look move the ears, while
 * the shared face functions do the rest.
 */
import { draw, oval, type Piece } from '../../../lib/page/pathArt';
import { inks } from '../../../pictures/palette';
import { arms, eyes, mouth } from './face';
import type { DrawFriend } from './friend';

const { cream, rose, violet } = inks;
const coat = cream[1];
const ear: readonly Piece[] = [[coat, 'M-9 4Q-16 -44 0 -50Q16 -44 9 4Z'], [rose[1], 'M-4 -2Q-8 -36 0 -40Q8 -36 4 -2Z']];
const body: readonly Piece[] = [
  [cream[0], oval(30, -16, 11)],
  [coat, 'M-29 -22Q-28 -56 0 -56T29 -22Q30 0 0 0T-29 -22Z'],
  [cream[2], 'M10 -55Q29 -48 29 -22Q30 0 0 0Q26 -16 10 -55Z'],
  [cream[0], 'M-36 1Q-35 -10 -22 -10Q-8 -9 -7 1ZM36 1Q35 -10 22 -10Q8 -9 7 1Z'],
];
const head: readonly Piece[] = [[coat, 'M-33 -70Q-32 -94 0 -94T33 -70Q32 -46 0 -46T-33 -70Z'], [rose[1], oval(-23, -64, 6, 4) + oval(23, -64, 6, 4)], [rose[2], 'M-4 -69Q0 -72 4 -69Q2 -64 0 -64Q-2 -64 -4 -69Z']];
/** It has wrapped itself up against the night. */
const scarf: readonly Piece[] = [[violet[1], 'M-26 -51Q0 -38 26 -51Q30 -44 24 -40Q0 -30 -24 -40Q-30 -44 -26 -51Z'], [violet[2], 'M12 -41L24 -42L25 -20L13 -20Z']];

export const hare: DrawFriend = (surface, pose) => {
  for (const side of [-1, 1]) {
    surface.save();
    // Puts the origin at the root of the ear, so that it turns there and not about the feet.
    surface.translate(side * 13, -88);
    // The first term spreads the ears, from 0.14 radians to 0.36 at full cheer. The look leans
    // both the same way, and side within the sine keeps them out of step.
    surface.rotate(side * (0.14 + pose.cheer * 0.22) + Math.sin(pose.time * 1.6 + side) * 0.05 + pose.look.x * 0.07);
    draw(surface, ear);
    surface.restore();
  }
  draw(surface, body);
  draw(surface, scarf);
  arms(surface, pose, cream[0], [21, -38, 24, 9]);
  draw(surface, head);
  eyes(surface, pose, [14, -74, 5.4]);
  mouth(surface, pose, -61, 6);
};
