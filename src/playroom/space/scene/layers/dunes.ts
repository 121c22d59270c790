/*
 * Works out one line of hills when built, and hangs everything on it: the sand, a darker layer, a
 * light crest and the combed marks.
 */
import { rgba, shade } from '../../rules/colours';
import { fillUnder, heightOf, skyline, strokeLine } from '../skyline';
import type { Build } from './layer';

export const dunes: Build<'dunes'> = ({ y, amp, seed, color }, { x0, x1 }) => {
  // The two waves keep the crest between 1.4 amp above y and 0.4 amp below it.
  const line = skyline(x0, x1, 14, (x) => y - amp * (0.5 + 0.5 * Math.sin(0.004 * x + seed)) - 0.4 * amp * Math.sin(0.0093 * x + 2 * seed));
  return {
    paint(surface, _, from, to) {
      fillUnder(surface, line, from, to, color);
      fillUnder(surface, line, from, to, rgba(shade(color, -0.08), 0.6), 30, 18);
      strokeLine(surface, line, from, to, rgba(shade(color, 0.4), 0.55), 2.5, 1);
      // Wind has combed the sand.
      surface.strokeStyle = rgba(shade(color, -0.16), 0.28);
      surface.lineWidth = 2;
      surface.lineCap = 'round';
      surface.beginPath();
      // Marks sit on multiples of 74, so they stay put as the view moves.
      for (let x = Math.floor(from / 74) * 74 - 74; x < to + 74; x += 74) {
        const top = heightOf(line, x) + 34 + 9 * Math.sin(x);
        surface.moveTo(x, top);
        surface.quadraticCurveTo(x + 26, top - 7, x + 54, top + 3);
      }
      surface.stroke();
    },
  };
};
