/*
 * Draws the comet around the origin, which the caller has already moved into place. The light
 * comes first, then hair, arms, head and face, so that each covers what lies behind it. Time makes
 * it hover and its hair wave, while look and cheer pull at the tips of the hair.
 */
import { draw, oval, type Piece } from '../../../lib/page/pathArt';
import { inks } from '../../../pictures/palette';
import { glow } from '../drawings/light';
import { arms, eyes, mouth } from './face';
import type { DrawFriend } from './friend';

const { honey, rose, sky, cream } = inks;
const head: readonly Piece[] = [
  [honey[0], oval(0, -52, 31)],
  ['#FBD98A', 'M10 -81.5Q31 -74 31 -52Q31 -21 0 -21Q30 -36 10 -81.5Z'],
  [cream[0], oval(-13, -68, 6, 4)],
  [rose[1], oval(-20, -45, 6, 4) + oval(20, -45, 6, 4)],
];
const strands = [[rose[1], -20, 62, -96], [sky[1], -6, 82, -118], [honey[1], 10, 74, -84]] as const;

/** A comet that is still small. It never stands, it hovers; its hair is its tail. */
export const cometChild: DrawFriend = (surface, pose) => {
  // Runs from -10 to -2, so it stays above the ground.
  const hover = Math.sin(pose.time * 2) * 4 - 6;
  surface.save();
  surface.translate(0, hover);
  glow(surface, 0, -52, 74, '#FFE9B0', 0.55);
  // It streams away from where it looks.
  for (const [index, [colour, root, x, y]] of strands.entries()) {
    // The index shifts the phase, so the strands do not wave in step.
    const wave = Math.sin(pose.time * 3.6 + index * 1.3) * 10;
    // A look fully to the right moves the first tip from 62 to 46; full cheer lifts each tip by
    // 16.
    const [tipX, tipY] = [x - pose.look.x * 16 + wave * 0.5, y - pose.cheer * 16 - wave];
    surface.fillStyle = colour;
    surface.beginPath();
    surface.moveTo(root - 11, -66);
    surface.bezierCurveTo(root - 8, -104 - wave, tipX - 40, tipY - 16, tipX, tipY);
    surface.bezierCurveTo(tipX - 26, tipY + 14 + wave, root + 26, -74, root + 15, -60);
    surface.fill();
  }
  arms(surface, pose, honey[1], [25, -44, 18, 8]);
  draw(surface, head);
  eyes(surface, pose, [12, -54, 5.4]);
  mouth(surface, pose, -42, 6.4);
  surface.restore();
};
