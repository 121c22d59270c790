import { grown, holds, type Bounds } from '../land/bounds';
import { CHUNK } from '../land/plants';
import { pondsNear } from '../land/ponds';
import { rng, seedAt } from '../land/random';
import { riverWidth, riverY } from '../land/river';
import { ISLETS } from '../landmarks/islets';
import { shorePath } from './ground';
import type { Surface } from './shapes';

interface Current {
  x: number;
  /** In a pond, its own height; in the river, how far across in half widths. */
  y?: number;
  /** Where the pond has its middle there, and how far it reaches to both sides. */
  pond?: { middle: number; reach: number };
  bend: number;
  phase: number;
  length: number;
  flow: number;
  /** Its own colour, whatever else is in view. */
  light: boolean;
}

interface Waters {
  range: string;
  shore: Path2D;
  currents: readonly Current[];
}

let waters: Waters | undefined;

/** How far a current drifts before it begins anew. */
const drifts = { river: 98, pond: 38 } as const;
const heightOf = ({ y, bend }: Current, x: number) => y ?? riverY(x) + bend * riverWidth(x);

/** Whether it would run over the sand of an islet on its way. */
const strands = (current: Current, islets: typeof ISLETS) =>
  [0, 0.5, 1].some((part) => {
    const x = current.x + part * (current.pond ? drifts.pond : drifts.river);
    return islets.some((islet) => Math.hypot((x - islet.x) / (1.3 * islet.radius + current.length / 2), (heightOf(current, x) - islet.y) / (0.54 * islet.radius + 3)) < 1);
  });

function gather(bounds: Bounds, range: string): Waters {
  const currents: Current[] = [];
  for (let step = Math.ceil((bounds.left - 140) / 36); step * 36 < bounds.right + 50; step++) {
    const random = rng(seedAt(step, 0, 9704));
    const middle = riverY(step * 36);
    if (middle < bounds.top - 180 || middle > bounds.bottom + 180) continue;
    for (let count = 0; count < 3; count++) {
      currents.push({ x: step * 36 + 48 * random(), bend: (random() - 0.5) * 1.7, phase: random(), length: 14 + 33 * random(), flow: 0.2 + 0.6 * random(), light: (step + count) % 2 === 0 });
    }
  }
  const ponds = pondsNear(bounds);
  for (const { x, y, rx, ry } of ponds) {
    const random = rng(seedAt(Math.floor(x), Math.floor(y), 9704));
    for (let count = 0; count < 26; count++) {
      const angle = random() * 2 * Math.PI;
      const reach = Math.sqrt(random());
      const down = 0.8 * Math.sin(angle) * reach;
      currents.push({
        x: x + Math.cos(angle) * reach * 0.825 * rx,
        y: y + down * ry,
        pond: { middle: x, reach: 0.84 * rx * Math.sqrt(1 - down * down) },
        bend: 0,
        phase: random(),
        length: 12 + 46 * random(),
        flow: 0.13 + 0.09 * random(),
        light: count % 2 === 0,
      });
    }
  }
  const islets = ISLETS.filter((islet) => holds(bounds, islet, 200));
  return { range, currents: currents.filter((current) => !strands(current, islets)), shore: shorePath(bounds, ponds) };
}

/** Time 0 stands still. */
export function paintCurrents(surface: Surface, view: Bounds, time: number) {
  const padded = grown(view, 45);
  const [left, right, top, bottom] = [padded.left, padded.right, padded.top, padded.bottom].map((edge) => Math.floor(edge / CHUNK)) as [number, number, number, number];
  const range = [left, right, top, bottom].join();
  if (waters?.range !== range) waters = gather({ left: left * CHUNK, right: (right + 1) * CHUNK, top: top * CHUNK, bottom: (bottom + 1) * CHUNK }, range);
  const { currents, shore } = waters;
  if (!currents.length) return;

  // Clipping them to the water takes longer than all of them: they keep within it by themselves.
  surface.lineCap = 'round';
  for (const light of [false, true]) {
    surface.strokeStyle = light ? '#e6fff19c' : '#2d86903d';
    surface.lineWidth = light ? 1.5 : 2.3;
    surface.beginPath();
    for (const current of currents) {
      if (current.light !== light) continue;
      const { x, pond, phase, length, flow } = current;
      const now = (phase + 0.22 * flow * time) % 1;
      const at = x + (pond ? drifts.pond : drifts.river) * now;
      const half = Math.min((length * Math.sin(Math.PI * now)) / 2, pond ? pond.reach - Math.abs(at - pond.middle) : Infinity);
      if (half < 1 || at + half < view.left || at - half > view.right) continue;
      surface.moveTo(at - half, heightOf(current, at - half));
      surface.quadraticCurveTo(at, heightOf(current, at) - 2.4, at + half, heightOf(current, at + half));
    }
    surface.stroke();
  }
  // Small waves come ashore and draw back.
  surface.strokeStyle = '#f4fff4b0';
  surface.lineWidth = 1.7 + 0.8 * Math.sin(1.1 * time);
  surface.stroke(shore);
}
