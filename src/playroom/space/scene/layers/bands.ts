/*
 * Paints one stripe as a body with a wavy upper edge, a darker lower part, three faster streaks
 * and a row of curls. All the edges come from one curve, fixed by a random phase at building;
 * paint only shifts it by t times speed, so nothing is kept between frames.
 */
import { rgba, shade } from '../../rules/colours';
import { fbm3 } from '../../rules/noise';
import { copies, type Build } from './layer';

const period = 1600;
const step = 16;

/** One of a giant planet's stripes: a river of cloud that races past the next one. */
export const bands: Build<'bands'> = ({ y, h, speed, color }, { r }) => {
  const phase = 10 * r();
  const edge = (along: number) => y - 0.5 * h + 0.35 * h * Math.sin(0.006 * along + phase) + 0.8 * h * fbm3(0.004 * along, phase, 0.5, 3);
  const way = Math.sign(speed);
  return {
    paint(surface, { t }, from, to) {
      const moved = t * speed;
      /** The edge keeps its corners as it drifts: they would crawl along it otherwise. */
      const follow = (pace: number, dy: number, flat: number) => {
        // The grid is fixed to the cloud, not to the view. With from = 0 and 40 moved at pace 1,
        // it begins at -48, which is drawn at -8, just outside the view.
        const first = Math.floor((from - moved * pace) / step) * step;
        // A smaller flat presses the edge towards y, and dy then moves it down.
        for (let along = first; along <= to - moved * pace + step; along += step) surface.lineTo(along + moved * pace, y + (edge(along) - y) * flat + dy);
      };
      surface.fillStyle = color;
      surface.beginPath();
      surface.moveTo(from - step, y + 2.5 * h);
      follow(1, 0, 1);
      surface.lineTo(to + step, y + 2.5 * h);
      surface.fill();
      surface.fillStyle = rgba(shade(color, -0.09), 0.55);
      surface.beginPath();
      surface.moveTo(from - step, y + 2.5 * h);
      follow(1, 1.15 * h, 0.7);
      surface.lineTo(to + step, y + 2.5 * h);
      surface.fill();
      surface.lineCap = 'round';
      surface.strokeStyle = rgba(shade(color, 0.25), 0.55);
      // Each streak outruns the body, and the lower it lies the faster, thinner and flatter it is:
      // the last is 3 wide, 1.04 h down and pressed to 0.38.
      [1.2, 1.4, 1.6].forEach((pace, line) => {
        surface.lineWidth = 5 - line;
        surface.beginPath();
        follow(pace, h * (0.32 + 0.36 * line), 0.62 - 0.12 * line);
        surface.stroke();
      });
      // Between two stripes the air curls.
      surface.lineWidth = 3;
      surface.strokeStyle = rgba(shade(color, 0.32), 0.6);
      surface.beginPath();
      for (const start of copies(period, moved, from, to, 80)) {
        for (let x = 0; x < period; x += 300) {
          const at = start + x;
          if (at < from - 50 || at > to + 50) continue;
          // The curls roll the way the stripe moves, and x gives each its own starting angle.
          const turn = way * 0.9 * t + x;
          const radius = 0.2 * h * (1 + 0.3 * Math.sin(x));
          for (const part of [1, 0.55]) {
            // Moves to where the arc begins; otherwise a straight line would join it to the arc
            // before.
            surface.moveTo(at + 1.7 * radius * part * Math.cos(turn), y + 0.42 * h + radius * part * Math.sin(turn));
            surface.ellipse(at, y + 0.42 * h, 1.7 * radius * part, radius * part, 0, turn, turn + 4.4);
          }
        }
      }
      surface.stroke();
    },
  };
};
