/*
 * Computes a hill line once, and from it a second, lower line for the shaded side; marks, craters
 * and sparkles are set by the height of the first. Haze decides between two looks: without it the
 * slope is covered in small pits, with it a veil is laid over everything at the end. Bumps add
 * both the ripples on the line and the craters.
 */
import { rgba, shade } from '../../rules/colours';
import { fbm3, n1 } from '../../rules/noise';
import { hash } from '../../rules/numbers';
import { fillOval, oval, sparkle, twinkle } from '../shapes';
import { fillUnder, heightOf, skyline, strokeLine } from '../skyline';
import type { Build } from './layer';

/** Hills: a light edge, a shaded side, and haze or craters at their feet. */
export const ridges: Build<'ridges'> = ({ y, amp, freq, seed, bumps, haze, shiny, color }, { r, x0, x1 }) => {
  const line = skyline(x0, x1, 14, (x) => {
    const k = Math.sin(0.0065 * x + seed);
    // The ripple grows from nothing, so the line does not jump where it sets in: k = 0.86 gives a
    // strength of 0, 0.93 gives 5 and 1 gives 10.
    const bump = bumps && k > 0.86 ? ((10 * (k - 0.86)) / 0.14) * Math.sin(0.052 * x) : 0;
    return y - amp * (0.55 + 0.55 * fbm3(x * freq, 3.1 * seed, 0.5, 4)) - 14 * n1(0.03 * x, seed) + bump;
  });
  const foot = skyline(x0, x1, 28, (x) => heightOf(line, x - 26) + 24 + 16 * n1(0.011 * x, seed + 3));
  const craters = bumps ? Array.from({ length: 6 }, () => ({ x: x0 + r() * (x1 - x0), w: 30 + 60 * r() })) : [];
  let veil: CanvasGradient | undefined;
  return {
    paint(surface, { t }, from, to) {
      fillUnder(surface, line, from, to, color);
      fillUnder(surface, foot, from, to, shade(color, -0.1));
      strokeLine(surface, line, from, to, rgba(shade(color, 0.2), 0.6), 2, 1);
      if (!haze) {
        // Where there is no air, every stone that ever fell has left its mark.
        for (const [lit, colour] of [[true, shade(color, 0.09)], [false, shade(color, -0.2)]] as const) {
          surface.fillStyle = colour;
          surface.beginPath();
          // The marks are hashed from multiples of 61, so they keep their place and size whatever
          // the view is.
          for (let x = Math.floor((from - 40) / 61) * 61; x < to + 40; x += 61) {
            const h = hash(x + seed);
            const at = x + 40 * h;
            // Squaring favours small marks: a hash of 0.5 gives 7.75 instead of 11.5.
            const w = 4 + 15 * hash(x + 7 * seed) ** 2;
            oval(surface, at + (lit ? 0.12 * w : 0), heightOf(line, at) + 14 + 62 * h + (lit ? 0.1 * w : 0), w, 0.3 * w);
          }
          surface.fill();
        }
      }
      for (const { x, w } of craters) {
        if (x + w < from || x - w > to) continue;
        const top = heightOf(line, x) + 0.25 * w + 6;
        fillOval(surface, shade(color, 0.14), x, top + 0.05 * w, w, 0.2 * w);
        fillOval(surface, shade(color, -0.15), x, top, w, 0.18 * w);
        fillOval(surface, shade(color, -0.26), x - 0.12 * w, top - 0.02 * w, 0.74 * w, 0.11 * w);
      }
      if (shiny) {
        for (let x = Math.ceil(from / 168) * 168; x < to; x += 168) sparkle(surface, rgba('#eef4ff', 0.2 + 0.35 * twinkle(t, x)), x, heightOf(line, x) + 8, 7);
      }
      if (!haze) return;
      // A gradient needs a surface, so it waits for the first paint. It depends on the style alone
      // and can be kept after that.
      if (!veil) {
        veil = surface.createLinearGradient(0, y - 1.2 * amp, 0, y + 60);
        veil.addColorStop(0, rgba(haze, 0));
        veil.addColorStop(1, rgba(haze, 0.5));
      }
      fillUnder(surface, line, from, to, veil);
    },
  };
};
