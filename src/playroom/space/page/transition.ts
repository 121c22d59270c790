/*
 * Copies the canvas as it stands and lays the copy, growing or shrinking while it fades, over the
 * next level. `start` has to run before the new level is first drawn, or the copy would show the
 * wrong picture. `draw` belongs at the end of each frame: it moves the time on and ends the change
 * by itself.
 */
import type { Surface } from '../../../lib/page/pathArt';
import type { Point } from '../../../lib/page/touch';
import { rgba } from '../rules/colours';
import { easeIO } from '../rules/numbers';

interface Change {
  way: 'in' | 'out';
  from: Point;
  colour?: string;
  k: number;
}

const lasts = { in: 0.75, out: 0.6 };

/** The level that a child leaves comes closer, or shrinks away, before the next one. */
export function createTransition(field: HTMLCanvasElement) {
  const last = document.createElement('canvas');
  let change: Change | undefined;
  return {
    isRunning: () => !!change,
    start(way: Change['way'], from: Point, colour?: string) {
      last.width = field.width;
      last.height = field.height;
      last.getContext('2d')!.drawImage(field, 0, 0);
      change = { way, from, colour, k: 0 };
    },
    /** Lays what is left of the old level over the new one. */
    draw(surface: Surface, width: number, height: number, seconds: number) {
      if (!change) return;
      const { way, from, colour } = change;
      change.k += seconds / lasts[way];
      if (change.k >= 1) return void (change = undefined);
      const e = easeIO(change.k);
      // The copy grows to 3.2 times its size or shrinks to 0.45, with `from` staying in its place.
      const size = way === 'in' ? 1 + 2.2 * e : 1 - 0.55 * e;
      surface.save();
      surface.globalAlpha = 1 - e;
      surface.translate(from.x, from.y);
      surface.scale(size, size);
      surface.drawImage(last, -from.x, -from.y, width, height);
      surface.restore();
      if (!colour) return;
      // The tint is strongest halfway, at 0.35, and nothing at both ends.
      surface.fillStyle = rgba(colour, Math.sin(e * Math.PI) * 0.35);
      surface.fillRect(0, 0, width, height);
    },
  };
}
