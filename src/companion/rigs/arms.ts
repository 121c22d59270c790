import type { Pose } from './pose';
import { oval, stroke, tidy } from './shapes';

export interface Arms {
  kind: 'arm' | 'wing';
  /** Distance of the shoulders from the middle line, and their height. */
  shoulder: readonly [number, number];
  /** From shoulder to hand when held straight; reaching stretches it by up to a third. */
  length: number;
  thickness: number;
  tone: string;
  /** The hand of an arm, the far feathers of a wing. */
  hand: string;
  /** How much further out hands rest than on a slim figure. */
  girth: number;
}

type Point = readonly [number, number];
const at = ([x, y]: Point) => `${tidy(x)} ${tidy(y)}`;

/** From the shoulder over the elbow to the hand; a hand out of reach is brought back to arm's length. */
function reach(arms: Arms, pose: Pose, side: -1 | 1) {
  const out = (side < 0 ? pose.leftOut : pose.rightOut) * arms.girth;
  const high = side < 0 ? pose.leftHigh : pose.rightHigh;
  const from: Point = [200 + side * arms.shoulder[0], arms.shoulder[1]];
  const wish: Point = [200 + side * out - from[0], high - from[1]];
  const distance = Math.hypot(...wish) || 1;
  const stretch = Math.min(1, (arms.length * 1.42) / distance);
  const [dx, dy] = [wish[0] * stretch, wish[1] * stretch];
  const span = Math.hypot(dx, dy) || 1;
  const slack = Math.sqrt(Math.max(0, arms.length ** 2 - span ** 2)) * 0.6;
  const ahead: Point = [dx / span, dy / span];
  const hand: Point = [from[0] + dx, from[1] + dy];
  const elbow: Point = [from[0] + dx / 2 + side * ahead[1] * slack, from[1] + dy / 2 - side * ahead[0] * slack];
  const bend = Math.hypot(hand[0] - elbow[0], hand[1] - elbow[1]) || 1;
  const heading: Point = [(hand[0] - elbow[0]) / bend, (hand[1] - elbow[1]) / bend];
  return { from, elbow, hand, heading };
}

export function drawArm(arms: Arms, pose: Pose, side: -1 | 1): string {
  const { from, elbow, hand, heading } = reach(arms, pose, side);
  const point = side < 0 ? pose.leftPoint : pose.rightPoint;
  const open = side < 0 ? pose.leftOpen : pose.rightOpen;
  const width = arms.thickness;
  const curve = (end: Point) => `M${at(from)}Q${at(elbow)} ${at(end)}`;
  const ahead = (distance: number, aside = 0): Point => [
    hand[0] + heading[0] * distance - heading[1] * aside,
    hand[1] + heading[1] * distance + heading[0] * aside,
  ];

  if (arms.kind === 'wing') {
    const spread = 1 - point * 0.6 + open * 0.45;
    return (
      stroke(curve(ahead(-width * 0.72, side * width * 0.5 * spread)), arms.hand, width * 0.72) +
      stroke(curve(ahead(-width * 0.28, side * width * 0.3 * spread)), arms.hand, width * 0.8) +
      stroke(curve(ahead(point * 9, -side * width * 0.12)), arms.tone, width * 0.94)
    );
  }
  const fingers = [-0.66, -0.2, 0.26].map((turn) => {
    const length = width * (0.5 + open * 0.42);
    return stroke(`M${at(hand)}L${at(ahead(Math.cos(turn) * length, side * Math.sin(turn) * length * 1.1))}`, arms.hand, width * 0.36);
  });
  const thumb = ahead(-1 + open * 3, side * width * (0.44 + open * 0.24));
  return (
    stroke(curve(hand), arms.tone, width) +
    (point > 0.05 ? stroke(`M${at(hand)}L${at(ahead(width * 1.05 * point, -side * 2))}`, arms.hand, width * 0.42) : '') +
    (open > 0.05 ? fingers.join('') : '') +
    oval(thumb[0], thumb[1], width * 0.24, width * 0.24, arms.hand) +
    oval(hand[0], hand[1], width * 0.58, width * 0.58, arms.hand)
  );
}
