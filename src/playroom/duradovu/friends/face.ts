/*
 * Draws the eyes, mouth and arms that the friends share, from the pose and in the friend's own
 * coordinates, where up is negative. The tuples fit them to each body. Fill and pen settings are
 * changed and not put back, so a caller sets its own before it draws on.
 */
import type { Surface } from '../../../lib/page/pathArt';
import { ink } from '../../../pictures/palette';
import { disc, stroke } from '../drawings/light';
import type { Pose } from './friend';

/** Two eyes that follow what happens. With a white they are large and wondering. */
export function eyes(surface: Surface, { blink, look }: Pose, [apart, y, size, white]: readonly [apart: number, y: number, size: number, white?: number], lid = ink) {
  for (const side of [-1, 1]) {
    const x = side * apart;
    // There is no lid in between: above 0.5 the eye is a curved line, and the pupil is left out.
    if (blink > 0.5) {
      stroke(surface, lid, Math.max(2, size * 0.42));
      surface.beginPath();
      surface.arc(x, y - size * 0.3, white ?? size, 0.5, Math.PI - 0.5);
      surface.stroke();
      continue;
    }
    // How far the pupil may move. White 11.4 and size 7.2 leave 4.2, so a look straight to the
    // side shifts it by 3.78 and it stays inside the white.
    const room = white ? white - size : size * 0.25;
    if (white) disc(surface, x, y, white, '#FFFFFF');
    const [dx, dy] = [look.x * room * 0.9, look.y * room * 0.8];
    disc(surface, x + dx, y + dy, size, ink);
    disc(surface, x + dx - size * 0.25, y + dy - size * 0.38, size * 0.36, '#FFFFFF');
  }
}

/** A smile that opens to sing. */
export function mouth(surface: Surface, { mouth: open }: Pose, y: number, width: number, inside = '#7C2345') {
  // Below 0.15 the filled shape would be a sliver, so a line makes the smile.
  if (open < 0.15) {
    stroke(surface, inside, 2.6);
    surface.beginPath();
    surface.arc(0, y - width * 0.5, width * 0.7, 0.7, Math.PI - 0.7);
    surface.stroke();
    return;
  }
  surface.fillStyle = inside;
  surface.beginPath();
  surface.moveTo(-width * 0.8, y - 2);
  surface.quadraticCurveTo(0, y + 1, width * 0.8, y - 2);
  // The lower edge hangs by 1.3 times the width when fully open: 6.5 for a width of 5.
  surface.quadraticCurveTo(width * 0.6, y + width * 1.3 * open, 0, y + width * 1.3 * open);
  surface.quadraticCurveTo(-width * 0.6, y + width * 1.3 * open, -width * 0.8, y - 2);
  surface.fill();
  surface.fillStyle = '#F2A7B5';
  surface.beginPath();
  surface.ellipse(0, y + width * open, width * 0.4, width * 0.3 * open, 0, 0, 2 * Math.PI);
  surface.fill();
}

/** An arm from the shoulder to the hand, which rises when the friend is glad. */
export function arms(surface: Surface, { cheer, time }: Pose, colour: string, [x, y, length, width]: readonly [x: number, y: number, length: number, width: number]) {
  stroke(surface, colour, width);
  for (const side of [-1, 1]) {
    const lift = cheer * (2.3 + Math.sin(time * 13 + side) * 0.25);
    // At rest, 0.55 radians points down and a little outwards. Full cheer brings about 2.85, where
    // the cosine is negative: an arm of length 30 goes from a hand 26 below the shoulder to one 29
    // above it.
    const angle = 0.55 + lift;
    surface.beginPath();
    surface.moveTo(side * x, y);
    surface.quadraticCurveTo(side * (x + 5), y + length * 0.4 * Math.cos(angle), side * (x + length * Math.sin(angle) * 0.75), y + length * Math.cos(angle));
    surface.stroke();
  }
}
