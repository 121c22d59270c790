/*
 * Keeps a fixed ring of sparks: burst starts some, update moves them by the seconds that passed,
 * and draw paints them as glows. A spark is out once its age reaches its span. The same objects
 * are used again, so bursts create no new ones.
 */
import type { Surface } from '../../../lib/page/pathArt';
import type { Point } from '../../../lib/page/touch';
import { glow } from './light';

interface Spark extends Point {
  vx: number;
  vy: number;
  age: number;
  lasts: number;
  size: number;
  colour: string;
}

const most = 90;

/** Small lights that fly up and go out. */
export function createSparks() {
  // Age 1 against a span of 0 means that all of them begin as out.
  const sparks: Spark[] = Array.from({ length: most }, () => ({ x: 0, y: 0, vx: 0, vy: 0, age: 1, lasts: 0, size: 1, colour: '#FFFFFF' }));
  let next = 0;
  return {
    burst({ x, y }: Point, colour: string, count: number, speed: number) {
      for (let index = 0; index < count; index += 1) {
        // The slot filled longest ago comes next, so a 91st live spark takes the place of the
        // oldest.
        const spark = sparks[(next = (next + 1) % most)]!;
        const angle = Math.random() * 2 * Math.PI;
        const fast = speed * (0.35 + Math.random() * 0.65);
        spark.x = x;
        spark.y = y;
        spark.vx = Math.cos(angle) * fast;
        // Up is negative: the last term gives a lift before update pulls the spark down.
        spark.vy = Math.sin(angle) * fast - speed * 0.35;
        spark.age = 0;
        spark.lasts = 0.5 + Math.random() * 0.6;
        spark.size = 5 + Math.random() * 7;
        spark.colour = colour;
      }
    },
    update(seconds: number) {
      for (const spark of sparks) {
        if (spark.age >= spark.lasts) continue;
        spark.age += seconds;
        spark.vy += 130 * seconds;
        spark.x += spark.vx * seconds;
        spark.y += spark.vy * seconds;
      }
    },
    draw(surface: Surface) {
      for (const { x, y, age, lasts, size, colour } of sparks) {
        if (age >= lasts) continue;
        const left = 1 - age / lasts;
        // Since glow caps strength at 1, the light stays full until less than about 71% of the
        // span is left.
        glow(surface, x, y, size * (0.5 + left), colour, left * 1.4);
      }
    },
  };
}
