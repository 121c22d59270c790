/*
 * Draws three amber pods on stems and lets them be played one by one, by a tap or by a finger
 * drawn across them. Both ways end in playPod, which writes the strike time into mark.rings; draw
 * reads those times back to swing the pod and fade its glow. The order of the pods array matters
 * throughout, since its index picks the sound, the drawing, the strike time and the touch target.
 */
import { stamp } from '../../../lib/page/stamps';
import { paintStamp } from '../drawings/plants/paintPlant';
import { bend, ellipse } from '../drawings/shapes';
import { distance, type Point } from '../land/bounds';
import type { Landmark } from '../rules/landmark';
import { burst, type World } from '../rules/world';
import { answers, type Ways } from './ways';

/** Each pod has a note of its own. */
const pods = [
  { x: -59, y: -47, radius: 21, colour: '#d7803e', light: '#ffe5a0', dark: '#b3632f' },
  { x: 0, y: -75, radius: 18, colour: '#c86c40', light: '#ffcf74', dark: '#a35133' },
  { x: 59, y: -59, radius: 16, colour: '#e4a448', light: '#ffeda9', dark: '#c08133' },
] as const;

/**
 * Everything is measured from the pod's radius around its own centre, so draw can place it
 * wherever the stem ends. The largest radius, 21, still fits the bounds of 23 above and below.
 */
const hanging = stamp<number>({ left: -20, right: 20, top: -23, bottom: 23 }, (surface, index) => {
  const { radius, colour, light, dark } = pods[index]!;
  ellipse(surface, 0, 0, radius * 0.86, radius, dark);
  ellipse(surface, -radius * 0.1, -radius * 0.06, radius * 0.74, radius * 0.9, colour);
  ellipse(surface, -radius * 0.2, radius * 0.1, radius * 0.42, radius * 0.56, `${light}aa`);
  ellipse(surface, -radius * 0.34, -radius * 0.42, radius * 0.17, radius * 0.26, '#fffbe6', 0.4);
  ellipse(surface, 0, -radius * 0.88, radius * 0.4, radius * 0.2, '#5d8a55');
});

/** Never smaller than a finger. */
const widthOf = (scale: number) => Math.min(59, Math.max(44, 44 / scale));

/**
 * Strikes one pod unless it rang less than 0.075 seconds ago. The pause is kept for each pod, so a
 * quick run over different pods is not held back.
 */
export function playPod(world: World, mark: Landmark, pod: number) {
  const { clock, senses } = world;
  mark.rings ??= [];
  if (clock - (mark.rings[pod] ?? -1) < 0.075) return;
  mark.rings[pod] = clock;
  senses.sound('amberPod', pod);
  const { x, y, light } = pods[pod]!;
  burst(world, mark.x + x, mark.y + y - 8, 6, light);
}

/** A finger that runs over the pods plays each it crosses, however fast it is. Answers the pod under its end. */
export function brushPods(world: World, mark: Landmark, from: Point, to: Point, last: number) {
  // widthOf stops at 59, the sideways gap between neighbouring pods, so their half widths of at
  // most 29.5 meet but never overlap.
  const half = widthOf(world.eye.scale) / 2;
  const high = Math.max(34, 22 / world.eye.scale);
  // One sample for about every 13 units keeps a fast finger from jumping over a pod: a move of 130
  // takes 10. The cap of 28 is reached at 364 units, and beyond that the steps grow wider.
  const samples = Math.min(28, Math.max(1, Math.ceil(distance(from, to) / 13)));
  // Sampling starts at 1 because the starting point was the end of the move before.
  for (let sample = 1; sample <= samples; sample++) {
    const x = from.x + ((to.x - from.x) * sample) / samples - mark.x;
    const y = from.y + ((to.y - from.y) * sample) / samples - mark.y;
    const pod = pods.findIndex((one) => Math.abs(x - one.x) < half && Math.abs(y - one.y - 4) < high);
    if (pod !== last && pod >= 0) playPod(world, mark, pod);
    // A gap between pods stores -1 here, so coming back to the same pod plays it again, while
    // resting on it does not.
    last = pod;
  }
  return last;
}

export const amber: Ways = {
  draw(stage, mark) {
    const { surface, world } = stage;
    const { x, y, rings = [] } = mark;
    const { clock, calm, eye } = world;
    ellipse(surface, x + 4, y + 2, 46, 10, '#4f6a4a3d');
    // A pod that never rang counts as struck at -9, long enough ago to show neither swing nor
    // glow.
    const ages = pods.map((_, index) => clock - (rings[index] ?? -9));
    const places = pods.map((pod, index) => {
      const age = ages[index]!;
      // A struck pod swings up to 8 units and dies down; by 1.1 seconds the factor exp(-4.4)
      // leaves about a tenth of a unit, so the change to the idle sway hardly shows. Calm mode
      // holds the pod still.
      const swing = age < 1.1 && !calm ? 8 * Math.sin(20 * age) * Math.exp(-4 * age) : calm ? 0 : 1.3 * Math.sin(1.3 * clock + 2 * index);
      return { x: x + pod.x + swing, y: y + pod.y };
    });
    // The stems share one path, which is stroked twice: wide and dark first, then narrow and light
    // on top.
    surface.beginPath();
    pods.forEach((pod, index) => {
      const { x: podX, y: podY } = places[index]!;
      bend(surface, [[x + 0.08 * pod.x, y - 3], [x + 0.2 * pod.x, podY - 26], [podX - 0.1 * pod.x, podY - pod.radius - 12], [podX, podY - pod.radius * 0.8]]);
    });
    surface.lineCap = 'round';
    for (const [width, colour] of [[5, '#5d8a55'], [1.8, '#94bd78']] as const) {
      surface.strokeStyle = colour;
      surface.lineWidth = width;
      surface.stroke();
    }
    pods.forEach((pod, index) => {
      const age = ages[index]!;
      const { x: podX, y: podY } = places[index]!;
      hanging(surface, podX, podY, index);
      if (age < 0.65) {
        surface.strokeStyle = pod.light;
        surface.lineWidth = 2.4;
        surface.globalAlpha = 1 - age / 0.65;
        const out = pod.radius + 5 + (calm ? 3 : 28 * age);
        for (const side of [0, Math.PI]) {
          surface.beginPath();
          surface.arc(podX, podY, out, side - 0.7, side + 0.7);
          surface.stroke();
        }
        surface.globalAlpha = 1;
      }
      // The target uses the resting place instead of the swinging one, so it does not slip from
      // under a finger. The 4 units down match the offset in brushPods.
      answers(stage, mark, 'amberPod', x + pod.x, y + pod.y + 4, widthOf(eye.scale), Math.max(45, 44 / eye.scale), index);
    });
    paintStamp(surface, 'fern', 1, x, y, 1.05);
  },
  react(world, mark) {
    // A plain tap names no pod, so level serves as the next one to play and runs 0, 1, 2 and back
    // to 0.
    playPod(world, mark, mark.level);
    mark.level = (mark.level + 1) % pods.length;
  },
};
