/*
 * Builds one stretch of clouds, 2000 long, and repeats it endlessly as it drifts with t. A cloud
 * is a set of paths around its own middle, so the copies share them and painting only moves the
 * surface. Shadow, light body, main colour and highlights are filled in that order, each on top of
 * the last.
 */
import { rgba, shade } from '../../rules/colours';
import { lean } from '../ground';
import { W } from '../surroundings';
import { copies, type Build } from './layer';

const period = 2000;
const circle = (path: Path2D, x: number, y: number, rx: number, ry = rx) => {
  // Without the jump to the starting point, a line would join this oval to the one before.
  path.moveTo(x + rx, y);
  path.ellipse(x, y, rx, ry, 0, 0, 2 * Math.PI);
};

/** Single clouds, each on its own way up and down. */
export const puffs: Build<'puffs'> = ({ p, y, spread, speed, tilt, color }, { r }) => {
  const sky: { x: number; dy: number; reach: number; body: Path2D; belly: Path2D; lights: Path2D; w: number }[] = [];
  for (let x = 0; x < period; ) {
    const apart = 240 + 260 * r();
    const w = 90 + 150 * r();
    const n = 4 + Math.floor(4 * r());
    const [body, belly, lights] = [new Path2D(), new Path2D(), new Path2D()];
    for (let i = 0; i < n; i += 1) {
      // There are 4 to 7 puffs, so the divisor is at least 3. Four puffs give 0, 1/3, 2/3 and 1.
      const f = i / (n - 1);
      const [dx, dy] = [(f - 0.5) * 1.6 * w, -Math.sin(f * Math.PI) * 0.32 * w - 0.1 * w * r()];
      const radius = w * (0.22 + 0.18 * r()) * (1 - 0.6 * Math.abs(f - 0.5));
      circle(body, dx, dy, radius);
      circle(belly, dx + 0.12 * radius, dy + 0.3 * radius, 0.86 * radius, 0.72 * radius);
      lights.moveTo(dx - 0.3 * radius, dy - 0.5 * radius);
      lights.ellipse(dx - 0.34 * radius, dy - 0.52 * radius, 0.4 * radius, 0.17 * radius, -0.6, 0, 2 * Math.PI);
    }
    // A flat base holds the puffs together.
    circle(body, 0, -0.03 * w, 0.92 * w, 0.15 * w);
    circle(belly, 0.02 * w, 0, 0.84 * w, 0.1 * w);
    // The outermost puff ends at 0.8 w + 0.7 * 0.4 w = 1.08 w, so a reach of 1.1 w covers it.
    sky.push({ x, dy: (r() - 0.5) * spread, reach: 1.1 * w, body, belly, lights, w });
    x += apart;
  }
  return {
    paint(surface, { t }, from, to) {
      // The widest cloud reaches 264 to either side, less than the 300 given here, so a copy is
      // not left out while one of its clouds still shows.
      for (const start of copies(period, t * speed, from, to, 300)) {
        for (const { x, dy, reach, body, belly, lights, w } of sky) {
          const at = start + x;
          if (at + reach < from || at - reach > to) continue;
          // The bob takes its phase from x and not from at, so drifting does not disturb it and
          // copies of a cloud move alike.
          const top = y + dy + lean(at, tilt, W * p) + 4 * Math.sin(0.4 * t + x);
          surface.translate(at, top);
          surface.fillStyle = rgba(shade(color, -0.06), 0.5);
          surface.beginPath();
          surface.ellipse(0.05 * w, 0.1 * w, 0.86 * w, 0.13 * w, 0, 0, 2 * Math.PI);
          surface.fill();
          surface.fillStyle = shade(color, 0.1);
          surface.fill(body);
          surface.fillStyle = color;
          surface.fill(belly);
          surface.fillStyle = rgba('#ffffff', 0.22);
          surface.fill(lights);
          surface.translate(-at, -top);
        }
      }
    },
  };
};
