/*
 * Prepares the cone, its folds and four lava channels once, and works out whatever moves from t
 * alone. Paint goes from back to front: plain, rear smoke, cone, lava, the glowing mouth, flying
 * fragments, front smoke and the light on top. The power passed in widens the lava, throws the
 * fragments farther and brightens the mouth, while a touch brightens the streaks.
 */
import { rgba, shade } from '../../rules/colours';
import { clamp, hash } from '../../rules/numbers';
import { channel, lavaRibbon } from '../lava';
import { fillOval, glow } from '../shapes';
import type { Build } from './layer';

/**
 * Hashed from the index and shared by every volcano; their flights differ only through t, power
 * and the place of the cone.
 */
const fragments = Array.from({ length: 70 }, (_, i) => ({
  pace: 0.5 + 0.35 * hash(i),
  start: 2 * hash(i + 80),
  v: (hash(i + 33) - 0.5) * 225,
  u: -(100 + 150 * hash(i + 60)),
  radius: 2 + 4 * hash(i + 99),
  colour: i % 3 ? '#ffb535' : '#ffe29c',
}));

/** A cone that never quite sleeps: lava runs down its sides, and a touch wakes it. */
export const volcano: Build<'volcano'> = ({ x, y, h, w, color, glow: hot }) => {
  const top = y - h;
  const side = (way: 1 | -1) => `C${x + way * 0.12 * w} ${top + 0.34 * h} ${x + way * 0.24 * w} ${y - 0.22 * h} ${x + (way * w) / 2} ${y + 60}`;
  // The right flank is written out in reverse, because side draws from the top down and this
  // outline comes back up from the foot.
  const cone = new Path2D(`M${x - 0.07 * w} ${top}${side(-1)}H${x + w / 2}C${x + 0.24 * w} ${y - 0.22 * h} ${x + 0.12 * w} ${top + 0.34 * h} ${x + 0.07 * w} ${top}Z`);
  const shaded = new Path2D(`M${x + 0.07 * w} ${top}${side(1)}H${x + 0.06 * w}Q${x + 0.13 * w} ${y - 0.1 * h} ${x + 0.04 * w} ${y - 0.4 * h}T${x + 0.015 * w} ${top}Z`);
  const folds = new Path2D([-0.36, -0.24, -0.13, 0.15, 0.25, 0.37].map((at, index) => `M${x + 0.42 * at * w} ${y - 0.5 * h + 12 * (index % 2)}Q${x + 0.62 * at * w} ${y - 0.14 * h} ${x + at * w} ${y + 34}`).join(''));
  const streaks = new Path2D([-0.04, 0.01, 0.05].map((at) => `M${x + at * w} ${top + 3}q${at * 90} ${0.2 * h} ${at * 330} ${0.42 * h}`).join(''));
  const channels = [0, 1, 2, 3].map((k) => [
    channel(
      Array.from({ length: 36 }, (_, index) => {
        const q = index / 35;
        // The channels start 12 apart and spread with the square of q, to 102 apart at the end
        // apart from the winding. They end at y + 47, just above the plain.
        return [x + 12 * (k - 1.5) + 42 * q * Math.sin(7 * q + k) + 90 * q * q * (k - 1.5), top + 5 + q * (h + 42)] as const;
      }),
    ),
  ]);
  return {
    paint(surface, { t, on, power }, from, to) {
      surface.fillStyle = shade(color, -0.08);
      surface.fillRect(from, y + 50, to - from, 500);
      if (x + w / 2 < from || x - w / 2 > to) return;
      const P = 0.35 + 0.65 * power;
      for (let i = 0; i < 3; i += 1) {
        // The three puffs are a third of a cycle apart. They are fully faded when q jumps back to
        // 0, so the jump does not show.
        const q = (0.15 * t + i / 3) % 1;
        fillOval(surface, rgba('#a08a7a', 0.35 * (1 - q)), x + 60 * q + 8 * Math.sin(5 * q + i), top - 200 * q, 16 + 34 * q, 13 + 28 * q);
      }
      surface.fillStyle = color;
      surface.fill(cone);
      surface.fillStyle = shade(color, -0.1);
      surface.fill(shaded);
      surface.lineCap = 'round';
      surface.strokeStyle = rgba(shade(color, -0.22), 0.4);
      surface.lineWidth = 7;
      surface.stroke(folds);
      // The pulse and a touch can add up to 1.25, hence the clamp.
      surface.strokeStyle = rgba(hot, clamp(0.55 + 0.3 * Math.sin(2 * t) + 0.4 * (on.volcano ?? 0), 0, 1));
      surface.lineWidth = 7;
      surface.stroke(streaks);
      channels.forEach((flow, k) => lavaRibbon(surface, flow, t + k, 9 + 7 * P));
      fillOval(surface, '#ffcf7a', x, top + 2, 0.075 * w, 8);
      fillOval(surface, '#fff0c0', x, top + 2, 0.05 * w, 4.5);
      for (const { pace, start, v, u, radius, colour } of fragments) {
        // A cycle lasts 2, of which 1.6 is flight and the rest a pause.
        const q = (t * pace + start) % 2;
        if (q > 1.6) continue;
        const [across, up] = [v * (0.8 + P), u * (0.8 + 0.2 * P)];
        // Thrown up and pulled back: with up at -200 a fragment is highest at q = 0.69, 69 above
        // the mouth, and passes 35 below it at about 1.54, where it is dropped.
        const [px, py] = [x + across * q, top + up * q + 145 * q * q];
        if (py > top + 35) continue;
        surface.globalAlpha = Math.min(1, 3 * (1.6 - q));
        surface.strokeStyle = rgba('#ff6b20', 0.5);
        surface.lineWidth = 3;
        surface.beginPath();
        surface.moveTo(px, py);
        // The tail points back along the flight; up + 290 * q is the derivative of the height, so
        // it turns as the fragment falls.
        surface.lineTo(px - 0.045 * across, py - 0.045 * (up + 290 * q));
        surface.stroke();
        fillOval(surface, colour, px, py, radius * (1 - 0.25 * q));
      }
      // The fragments leave the surface half faded; without this the smoke and light after them
      // would be faded too.
      surface.globalAlpha = 1;
      for (let i = 0; i < 12; i += 1) {
        const q = (0.13 * t + i / 12) % 1;
        glow(surface, '#4c3e42', 0.55 * (1 - q), x + 110 * q * q + 15 * Math.sin(6 * q + i), top - 300 * q - 12, 24 + 92 * q);
      }
      glow(surface, '#ff9a3d', 0.6 + 0.25 * power, x, top, 80);
      glow(surface, '#fff4bc', 0.7, x, top, 34);
    },
  };
};
