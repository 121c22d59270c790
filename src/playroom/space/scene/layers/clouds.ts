/*
 * Two kinds of drifting layer share one way of laying puffs along a strip that repeats every 1800.
 * Clouds gather their puffs into solid shapes over a filled floor, while haze lays each as a faint
 * swathe of its own.
 */
import { rgba, shade } from '../../rules/colours';
import { lean } from '../ground';
import { oval } from '../shapes';
import { W } from '../surroundings';
import { copies, type Bed, type Build } from './layer';

interface Puff {
  x: number;
  radius: number;
  dy: number;
}

const period = 1800;

/**
 * Starts lie 60 to 140 apart and stay within the period. Each r() takes the next number, so moving
 * a call changes every puff after it.
 */
function puffs(r: Bed['r'], radius: number) {
  const made: Puff[] = [];
  for (let x = 0; x < period; ) {
    const apart = 60 + 80 * r();
    made.push({ x, radius: radius + 46 * r(), dy: 30 * (r() - 0.5) });
    x += apart;
  }
  return made;
}

/** A drifting floor of clouds, far off. */
export const clouds: Build<'clouds'> = ({ p, y, speed, tilt, color }, { r }) => {
  const row = puffs(r, 36);
  return {
    paint(surface, { t }, from, to) {
      const each = (paint: (x: number, y: number, radius: number) => void) => {
        // The margin must be more than the largest radius: here 90 against 82, and in the haze 260
        // against 2.2 * 116 = 255.2.
        for (const start of copies(period, t * speed, from, to, 90)) {
          for (const { x, radius, dy } of row) {
            // The lean is taken where the puff is now, so it rises and sinks along the tilted
            // floor as it drifts.
            const at = start + x;
            if (at + radius > from && at - radius < to) paint(at, y + dy + lean(at, tilt, W * p), radius);
          }
        }
      };
      surface.fillStyle = shade(color, 0.16);
      surface.beginPath();
      each((x, top, radius) => oval(surface, x, top, radius));
      surface.fill();
      surface.fillStyle = color;
      surface.beginPath();
      // Smaller and moved down to the right, so the paler layer beneath shows as a rim at the
      // upper left.
      each((x, top, radius) => oval(surface, x + 0.1 * radius, top + 0.16 * radius, 0.95 * radius));
      // The floor below joins the same path, so it and the puffs are filled as one.
      surface.moveTo(from, 800);
      surface.lineTo(from, y + lean(from, tilt, W * p));
      surface.lineTo(to, y + lean(to, tilt, W * p));
      surface.lineTo(to, 800);
      surface.fill();
      surface.fillStyle = rgba('#ffffff', 0.18);
      surface.beginPath();
      each((x, top, radius) => oval(surface, x - 0.34 * radius, top - 0.5 * radius, 0.45 * radius, 0.18 * radius, -0.6));
      surface.fill();
    },
  };
};

/** Mist in long flat swathes. */
export const haze: Build<'haze'> = ({ y, speed, color }, { r }) => {
  const row = puffs(r, 70);
  return {
    paint(surface, { t }, from, to) {
      surface.fillStyle = rgba(color, 0.55);
      for (const start of copies(period, t * speed, from, to, 260)) {
        for (const { x, radius, dy } of row) {
          const at = start + x;
          if (at + 2.2 * radius < from || at - 2.2 * radius > to) continue;
          // Each swathe has its own path and fill, so the mist thickens where two overlap. One
          // path for all would make it even.
          surface.beginPath();
          oval(surface, at, y + dy, 2.2 * radius, 0.5 * radius);
          surface.fill();
        }
      }
      surface.fillStyle = rgba(color, 0.5);
      surface.fillRect(from, y + 10, to - from, 500);
    },
  };
};
