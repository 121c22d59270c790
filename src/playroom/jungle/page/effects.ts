/** Small things that fly about for a moment: drops, leaves, hearts. */
import type { Surface } from '../../../lib/page/pathArt';
import { oval } from '../drawings/animals/parts';
import { engine } from './engine';
import { camera } from './jungle';

type Look = 'drop' | 'leaf' | 'heart' | 'dust';

interface Bit {
  look: Look;
  /** On the land, and above it in units of the land. */
  x: number;
  /**
   * Stays as it was at the burst: flying up and down changes only `high`, so the bit keeps its
   * place on the ground.
   */
  y: number;
  high: number;
  vx: number;
  /**
   * Upward speed, from which `falls` takes some away every second.
   */
  rises: number;
  left: number;
  /**
   * Drawn by lot between 0 and 6 and never changed. For a leaf it chooses the colour and where its
   * swaying begins.
   */
  turn: number;
}

/**
 * When this many are in the air, a new burst is cut short; those already flying are left alone.
 */
const most = 90;
/**
 * The heart's is negative, so it rises faster and faster.
 */
const falls: Readonly<Record<Look, number>> = { drop: 520, leaf: 60, heart: -26, dust: 8 };
const leaves = ['#7db35f', '#9bc56f', '#d9b85c'];

export function createEffects() {
  const bits: Bit[] = [];
  return {
    burst(look: Look, x: number, y: number, count: number, high = 10, wide = 60) {
      for (let made = 0; made < count && bits.length < most; made++) {
        const luck = Math.random();
        // One throw of luck sets height, speed and life together. A drop with luck near 0 starts
        // at 10, rises at 130 and is below the ground before its 0.7 seconds are over; one with
        // luck near 1 vanishes in the air.
        bits.push({ look, x: x + wide * (Math.random() - 0.5), y, high: high + 30 * luck, vx: 120 * (Math.random() - 0.5), rises: look === 'drop' ? 130 + 150 * luck : look === 'heart' ? 50 + 30 * luck : 20 * luck, left: look === 'drop' ? 0.7 : 1.3 + 0.6 * luck, turn: 6 * luck });
      }
    },
    step(seconds: number) {
      // Backwards, so that removing one doesn't make the loop skip its neighbour.
      for (let index = bits.length - 1; index >= 0; index--) {
        const bit = bits[index]!;
        bit.left -= seconds;
        bit.x += bit.vx * seconds;
        bit.high += bit.rises * seconds;
        bit.rises -= falls[bit.look] * seconds;
        if (bit.left <= 0 || bit.high < -8) bits.splice(index, 1);
      }
    },
    draw(surface: Surface) {
      for (const { look, x, y, high, left, turn } of bits) {
        const at = engine.nMapPoint(camera, x, y);
        const size = Math.max(0.55, camera.zoom);
        const top = at.y - high * camera.zoom;
        // Full strength until 0.4 seconds are left, then fading to nothing.
        surface.globalAlpha = Math.min(1, 2.5 * left);
        if (look === 'drop') oval(surface, '#e9faf8', at.x, top, 5 * size, 6 * size);
        else if (look === 'dust') oval(surface, '#efe3bd', at.x, top, 10 * size);
        else if (look === 'leaf') oval(surface, leaves[Math.floor(turn) % 3]!, at.x + 9 * Math.sin(4 * left + turn), top, 9 * size, 4.5 * size, 3 * left + turn);
        else {
          const r = 7 * size;
          surface.fillStyle = '#ef7f83';
          surface.beginPath();
          surface.moveTo(at.x, top + 1.6 * r);
          surface.bezierCurveTo(at.x - 3 * r, top - 0.6 * r, at.x - 0.9 * r, top - 2 * r, at.x, top - 0.5 * r);
          surface.bezierCurveTo(at.x + 0.9 * r, top - 2 * r, at.x + 3 * r, top - 0.6 * r, at.x, top + 1.6 * r);
          surface.fill();
        }
      }
      // Whatever is drawn next on this surface would otherwise be as faint as the last bit.
      surface.globalAlpha = 1;
    },
  };
}

export type Effects = ReturnType<typeof createEffects>;
