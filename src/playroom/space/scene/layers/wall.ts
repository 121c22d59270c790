/*
 * Computes the canyon's upper edge and fourteen rock bands once, and hands out the edge's height
 * through lineAt. Painting fills the wall and then clips to it, so that bands, gullies, rubble and
 * echoes stay on the rock. Gullies and rubble are hashed from fixed steps along x, which keeps
 * them in place as the view moves. The echo rings are the only part that depends on t.
 */
import { rgba, shade } from '../../rules/colours';
import { fbm3, n1 } from '../../rules/noise';
import { hash } from '../../rules/numbers';
import { fillUnder, followLine, heightOf, skyline, strokeLine } from '../skyline';
import type { Build } from './layer';

/**
 * How long an echo ring shows, in the units of t.
 */
const lasts = 2.4;

/** The far side of the canyon, in all its layers. A call comes back from it in rings. */
export const wall: Build<'wall'> = ({ y, seed, stripes, color }, { x0, x1 }) => {
  const line = skyline(x0, x1, 16, (x) => y + 40 * fbm3(0.004 * x, seed, 0.5, 3) + 12 * n1(0.03 * x, seed));
  const bands = Array.from({ length: 14 }, (_, k) => ({
    colour: stripes[k % stripes.length]!,
    line: skyline(x0, x1, 32, (x) => y + 40 + 26 * k + 8 * Math.sin(0.004 * x + k) + 5 * n1(0.01 * x, k)),
  }));
  return {
    lineAt: (x) => heightOf(line, x),
    paint(surface, { t, echoes }, from, to) {
      fillUnder(surface, line, from, to, color);
      surface.save();
      surface.beginPath();
      surface.moveTo(from - 16, 1000);
      followLine(surface, line, from, to);
      surface.lineTo(to + 16, 1000);
      // Holds until the restore at the end. Without it, a band would stick out into the sky where
      // the edge dips below it.
      surface.clip();
      for (const band of bands) strokeLine(surface, band.line, from, to, band.colour, 14, 7);
      // Old streams have cut gullies: wide at the foot, dark in the middle.
      for (let x = Math.floor(from / 150) * 150 - 150; x < to + 300; x += 150) {
        const at = x + 90 * hash(x);
        const [top, bend] = [heightOf(line, at) + 70 * hash(x + 1), 40 * (hash(x + 2) - 0.5)];
        // The three shapes lie inside one another at the foot. At 0.08 each, they add up to about
        // 0.22 where they overlap.
        for (const [width, shift] of [[60, 0], [25, 9], [15, 13]] as const) {
          surface.fillStyle = rgba(shade(color, -0.6), 0.08);
          surface.beginPath();
          surface.moveTo(at, top);
          surface.bezierCurveTo(at + bend + shift, top + 90, at - 0.4 * width + shift, top + 170, at - width + shift, 560);
          surface.lineTo(at + width + shift, 560);
          surface.bezierCurveTo(at + 0.5 * width + shift, top + 190, at + bend + 0.4 * width + shift, top + 110, at, top);
          surface.fill();
        }
      }
      // What fell off lies in slopes at its foot.
      surface.fillStyle = rgba(shade(color, -0.12), 0.85);
      surface.beginPath();
      // The strip and the heaps share one path and one fill, so the half-clear colour does not get
      // denser where they overlap. They turn the same way, so overlaps do not cancel out either.
      surface.rect(from, 492, to - from, 68);
      for (let x = Math.floor(from / 130) * 130 - 260; x < to + 260; x += 130) {
        const [at, top] = [x + 60 * hash(x + 4), 480 - 60 * hash(x + 5)];
        surface.moveTo(at - 190, 560);
        surface.bezierCurveTo(at - 90, 540, at - 40, top, at, top);
        surface.bezierCurveTo(at + 40, top, at + 90, 540, at + 190, 560);
      }
      surface.fill();
      strokeLine(surface, line, from, to, shade(color, 0.2), 5, 1);
      surface.lineWidth = 5;
      for (const { x, y: top, born } of echoes) {
        // Runs from 0 to 1 over the ring's life: at age 1.2 it is 0.5, which gives a radius of 110
        // and an opacity of 0.35.
        const k = (t - born) / lasts;
        if (k <= 0 || k >= 1) continue;
        surface.strokeStyle = rgba('#fff6e3', 0.7 * (1 - k));
        surface.beginPath();
        surface.arc(x, top, 20 + 180 * k, 0, 2 * Math.PI);
        surface.stroke();
      }
      // Lifts the clip, which would otherwise cut off whatever is painted next.
      surface.restore();
    },
  };
};
