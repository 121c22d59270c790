/** Signs of somebody who hides: leaves, ripples, grass or tracks that never keep quite still. */
import { draw, oval as round, type Surface } from '../../../lib/page/pathArt';
import type { SiteKind } from '../rules/discovery';
import { limb, oval, turned } from './animals/parts';

/**
 * What a clue needs to know for a single picture; nothing is kept from one picture to the next.
 */
interface Moment {
  t: number;
  seed: number;
  /** It was touched a moment ago. */
  disturbed: boolean;
  /** From 0 to 1 while somebody comes out. */
  opening: number;
  /**
   * Takes the sway away and uses fixed values for ring sizes, the strength of the prints and how
   * far the eyes open.
   */
  calm: boolean;
}

const { sin, PI } = Math;

/** Somebody looks out, and is gone again. */
function eyes(surface: Surface, { t, seed, calm }: Moment, x: number, y: number) {
  // Clamped, so the eyes stay shut until the sine passes 0.3 and are fully open from 0.5.
  const out = calm ? 1 : Math.min(1, Math.max(0, 5 * sin(0.9 * t + 8 * seed) - 1.5));
  if (out < 0.1) return;
  for (const side of [-9, 9]) {
    // Only the height follows out, so they open like lids instead of growing.
    oval(surface, '#fdf7e3', x + side, y, 6.5, 7.5 * out);
    oval(surface, '#332d2b', x + side + 2 * sin(1.7 * t), y, 3.2, 4.2 * out);
  }
}

/**
 * Opening fades the clue and pushes its parts aside at the same time. Any kind without its own
 * branch gets grass.
 */
export function nDrawClue(surface: Surface, kind: SiteKind, moment: Moment) {
  const { t, seed, disturbed, opening, calm } = moment;
  // A touch makes the sway three times as wide and about six times as fast.
  const wave = calm ? 0 : sin((disturbed ? 19 : 3.1) * t + 9 * seed) * (disturbed ? 3 : 1);
  surface.globalAlpha = 1 - opening;
  const apart = 30 * opening;
  if (kind === 'ripples') {
    surface.strokeStyle = '#f4fffb';
    surface.lineWidth = 5;
    for (let ring = 0; ring < 3; ring++) {
      // Rings are a third of a round apart. Calm ones stay at 0.3, 0.6 and 0.9.
      const grown = calm ? 0.3 * (ring + 1) : (0.4 * t + ring / 3 + seed) % 1;
      // A ring has faded to nothing at full size, so its jump back to the start is not seen.
      surface.globalAlpha = (1 - grown) * (1 - opening);
      surface.beginPath();
      surface.ellipse(0, 0, 16 + 62 * grown + apart, 6 + 24 * grown + 0.4 * apart, 0, 0, 2 * PI);
      surface.stroke();
    }
    surface.globalAlpha = 1 - opening;
    for (const [x, size] of [[-12, 6], [5, 8], [17, 5]] as const) oval(surface, '#eafaf6', x, -6 - Math.abs(8 * sin(2.4 * t + x + 5 * seed)) - 2 * Math.abs(wave), size);
  } else if (kind === 'tracks') {
    for (let print = 0; print < 5; print++) {
      // Prints light up one after another towards the bush, half a unit of t apart.
      surface.globalAlpha = (calm ? 0.7 : 0.25 + 0.6 * Math.max(0, sin(1.6 * t - 0.8 * print + seed))) * (1 - opening);
      const [x, y] = [-92 + 26 * print - apart, 16 - 9 * (print % 2)];
      draw(surface, [['#8f7650', round(x, y, 7, 5) + round(x + 8, y - 5, 2.6) + round(x + 10, y, 2.6) + round(x + 8, y + 5, 2.6)]]);
    }
    surface.globalAlpha = 1 - opening;
    // Bush, eyes, front leaves: in this order somebody looks out from between the leaves.
    bush(surface, wave, apart);
    eyes(surface, moment, 44, -26);
    frontLeaves(surface, wave, apart, 44);
  } else if (kind === 'leaves') {
    // The bush is built around x 44, so this brings it to the middle.
    surface.translate(-44, 0);
    bush(surface, wave, apart);
    eyes(surface, moment, 44, -26);
    frontLeaves(surface, wave, apart, 44);
  } else {
    for (const front of [false, true]) {
      for (let blade = 0; blade < 9; blade++) {
        const x = 13 * (blade - 4) + (front ? 5 : 0);
        const high = (front ? 38 : 64) + 12 * sin(3 * blade + 9 * seed);
        // Blades part to their own side; the back one at x 0 has sign 0 and stays.
        const lean = 5 * wave + 0.25 * x + Math.sign(x) * apart;
        limb(surface, front ? (blade % 2 ? '#d2c672' : '#b6b65f') : '#97a450', 7, [x, 4], [x + 0.3 * lean, -0.6 * high], [x + lean, -high]);
      }
      if (!front) eyes(surface, moment, 4, -36);
    }
  }
  surface.globalAlpha = 1;
}

function bush(surface: Surface, wave: number, apart: number) {
  for (const [x, y, r, colour] of [[18, -20, 25, '#4f8a52'], [70, -20, 25, '#4f8a52'], [44, -42, 26, '#5c9a58']] as const) oval(surface, colour, x + 2.5 * wave + Math.sign(x - 44) * apart, y, r, 0.86 * r);
}

function frontLeaves(surface: Surface, wave: number, apart: number, x: number) {
  for (const [dx, turn, colour] of [[-30, -0.7, '#7db35f'], [30, 0.7, '#7db35f'], [-13, -0.3, '#97c873'], [14, 0.35, '#97c873']] as const) {
    // The leaf's path starts at its stem, so it sways around its foot.
    turned(surface, x + dx + Math.sign(dx) * apart, 6, turn + 0.09 * wave, () => draw(surface, [[colour, 'M0 0Q-17-18 0-38Q17-18 0 0Z']]));
  }
}
