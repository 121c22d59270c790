/** Where one looks in the garden: fingers push the view, it glides on, and it can travel to a place. */
import { clamp } from '../../../lib/clamp';
import { smooth } from '../../../lib/easing';
import { JHEIGHT, JWIDTH } from '../rules/chunk';
import { chunks, JPLACES, seen, view } from './journey';

const fastest = 600;
const travelTime = 1.1;
interface Spot {
  x: number;
  y: number;
}

const middle: Spot = { x: 360, y: 435 };
/** What a narrow window looks at, and a flat one: apples, wheels and flowers, ramps, the line with its tub, the crater. */
const sights: Readonly<Record<string, Spot>> = {
  garden: { x: 262, y: 368 }, wind: { x: 330, y: 435 }, water: { x: 295, y: 590 }, creek: { x: 430, y: 590 }, rolling: { x: 262, y: 368 }, seeds: { x: 310, y: 340 }, paint: { x: 300, y: 540 }, volcano: { x: 320, y: 540 },
};

export function createCamera(moved: () => void) {
  let [panVX, panVY] = [0, 0];
  let travel: { fromX: number; fromY: number; toX: number; toY: number; part: number } | undefined;

  const stop = () => {
    [panVX, panVY] = [0, 0];
    travel = undefined;
  };
  function lookAt(x: number, y: number) {
    view.cameraX = x;
    view.offset = y;
    moved();
  }
  /** Around the middle of the place; a narrow window looks at what is best there. */
  function viewOf(place: string, best = sights[place] ?? middle) {
    const [column, row] = JPLACES[place] ?? JPLACES['garden']!;
    const { width, height, scale, pad } = view;
    const x = width < JWIDTH * scale ? best.x : middle.x;
    const y = height < 0.7 * JHEIGHT * scale ? best.y : middle.y;
    return [column * JWIDTH + x - (width / 2 - pad) / scale, row * JHEIGHT + y - height / (2 * scale)] as const;
  }

  return {
    stop,
    pan: (across: number, down: number) => lookAt(view.cameraX + across, view.offset + down),
    glide(across: number, down: number) {
      [panVX, panVY] = [clamp(across, -fastest, fastest), clamp(down, -fastest, fastest)];
    },
    showPlace(place: string) {
      stop();
      lookAt(...viewOf(place));
    },
    travelTo(place: string, atOnce: boolean) {
      stop();
      const [toX, toY] = viewOf(place);
      if (atOnce) lookAt(toX, toY);
      else travel = { fromX: view.cameraX, fromY: view.offset, toX, toY, part: 0 };
    },
    wonderGardenView() {
      if (view.width < 1 || view.height < 1) return false;
      stop();
      lookAt(...viewOf('garden', middle));
      return true;
    },
    /** Whether there is anything to play with in sight, and not only at its very edge. */
    wonderHasNearbyPlay() {
      const { left, right, top, bottom } = seen();
      const isSeen = (x: number, y: number, margin: number) => x > left + margin && x < right - margin && y > top + 45 && y < bottom - 45;
      return [...chunks.values()].some(
        (chunk) =>
          chunk.controls.some(({ x, y }) => x > 34 && x < 686 && isSeen(chunk.x + x, y, 25)) ||
          chunk.bodies.some((body) => !body.collected && isSeen(chunk.x + body.x, body.y, 30)),
      );
    },
    step(seconds: number) {
      if (travel) {
        travel.part = Math.min(1, travel.part + seconds / travelTime);
        const { fromX, fromY, toX, toY, part } = travel;
        const eased = smooth(part);
        lookAt(fromX + (toX - fromX) * eased, fromY + (toY - fromY) * eased);
        if (part === 1) travel = undefined;
      } else if (panVX || panVY) {
        lookAt(view.cameraX + panVX * seconds, view.offset + panVY * seconds);
        const slower = Math.exp(-2.6 * seconds);
        panVX *= slower;
        panVY *= slower;
        if (Math.hypot(panVX, panVY) < 6) [panVX, panVY] = [0, 0];
      }
    },
  };
}
