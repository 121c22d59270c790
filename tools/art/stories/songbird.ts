/** A round bird that sits, sings and flies. It stands on (0, 0), is 130 high and looks to the right. */
import { line, oval, path } from '../../../src/pictures/shapes';
import { at } from '../shapes';
import { eye, type Mood } from './face';
import { around, lit } from './pen';

type Spot = readonly [x: number, y: number];

export interface SongbirdPose extends Pick<Mood, 'eyes' | 'look'> {
  feathers: readonly [light: string, deep: string];
  belly: string;
  /** How far the beak opens: 0 to 1. */
  sings?: number;
  /** Where the tips of the wings are, the far one first. */
  wings?: readonly [Spot, Spot];
  /** How far the head turns down. */
  nod?: number;
  worried?: boolean;
  /** Still covered in down: all fluff, no tail. */
  chick?: boolean;
  feet?: boolean;
  /** Lays the far wing over the beak. */
  hush?: boolean;
}

const beak = ['#F7A93B', '#DB7F2B'] as const;

export function songbird({ feathers, belly, sings = 0, wings = [[30, -44], [-34, -34]], eyes, look = [0.4, 0], nod = 0, worried = false, chick = false, feet = true, hush = false }: SongbirdPose) {
  const deep = feathers[1];
  const wing = ([x, y]: Spot, near: boolean) => {
    const [fromX, fromY] = near ? [-14, -62] : hush ? [40, -48] : [24, -62];
    const [dx, dy] = [x - fromX, y - fromY];
    const long = Math.hypot(dx, dy);
    // The long feathers hang back and down.
    const under = dx * (near ? 0.6 : 0.9) + dy * (near ? 0.8 : -0.3) > 0 ? 1 : -1;
    const w = chick ? 0.8 : 1;
    const feathered = around([-4, -10 * w], [long * 0.5, -15 * w], [long, -5 * w, 0.6], [long * 0.98, 4 * w, 0.6], [long * 0.8, 6 * w, 0.1], [long * 0.82, 14 * w, 0.7], [long * 0.6, 13 * w, 0.1], [long * 0.58, 21 * w, 0.7], [long * 0.24, 17 * w], [-6, 6 * w]);
    return at(fromX, fromY, path(feathered, deep), [1, under], (Math.atan2(dy, dx) * 180) / Math.PI);
  };
  const tuft = chick ? line('M0 -34Q-8 -50 -18 -50M2 -35Q2 -54 10 -58M4 -34Q16 -46 24 -44', deep, 5) : path(around([-14, -28], [-34, -56, 0.4], [-12, -50], [-16, -70, 0.4], [6, -52], [10, -32]), deep);
  const head =
    tuft +
    lit(around([-34, 2], [-26, -26], [0, -37], [27, -26], [36, 2], [24, 28], [-22, 28]), feathers, 7, 4) +
    path(around([12, 9], [34, 0 - sings * 6], [52, 7 - sings * 12, 0.4], [36, 13 - sings * 3], [16, 16]), beak[0]) +
    (sings ? path(around([14, 13], [40, 12], [50, 16 + sings * 11, 0.4], [34, 20 + sings * 8], [14, 20]), beak[1]) + path(around([18, 13], [38, 11], [42, 14 + sings * 6], [22, 18]), '#8C3345') : line('M19 13Q36 13 49 7', beak[1], 2.4)) +
    at(-6, -4, eye(-10, eyes, look), 0.94) + at(18, -5, eye(10, eyes, look), 0.88) +
    (worried ? line('M-24 -20q10 -1 15 -8M24 -25q4 7 11 9', deep, 4) : '') +
    oval(-16, 12, 7, 4.6, '#E8647A', 'opacity=".45"');
  return (
    (feet ? line('M-8 -18V-3M12 -18V-3M-8 -3l-8 3M-8 -3l8 3M12 -3l-8 3M12 -3l9 3', beak[1], 4.4) : '') +
    (hush ? '' : wing(wings[0], false)) +
    (chick ? '' : path(around([-30, -50], [-88, -44, 0.3], [-92, -26, 0.3], [-28, -24]), deep)) +
    lit(around([-42, -44], [-34, -78], [0, -92], [34, -78], [42, -46], [24, -18], [0, -13], [-26, -20]), feathers, 8, 5, oval(16, -36, 27, 28, belly)) +
    at(10, -94, head, 1, nod) +
    (hush ? wing(wings[0], false) : '') + wing(wings[1], true)
  );
}
