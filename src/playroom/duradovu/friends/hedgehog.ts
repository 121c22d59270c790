/*
 * Draws the hedgehog either standing or as a ball, depending on more. The prickly outlines are
 * worked out once, when the module loads, and then drawn like any other piece. The places for
 * flowers are spread over the same back, taking left and right in turn and ending at the top.
 */
import { draw, oval, type Piece } from '../../../lib/page/pathArt';
import { inks } from '../../../pictures/palette';
import { disc } from '../drawings/light';
import { arms, eyes, mouth } from './face';
import type { DrawFriend } from './friend';

const { earth, cream, rose } = inks;

/**
 * Goes around (0, -47), slightly flattened. Each pin is a valley at 84% of the radius and a tip
 * half a step later; radius 52 has its valleys at about 43.7. Angles grow clockwise from the
 * right, so -3.6 to 0.5 runs over the top and leaves the lowest part open.
 */
function prickles(radius: number, [from, to]: readonly [number, number], count: number) {
  const at = (angle: number, r: number) => `${(r * Math.cos(angle)).toFixed(1)} ${(-47 + r * 0.94 * Math.sin(angle)).toFixed(1)}`;
  const step = (to - from) / count;
  const points = Array.from({ length: count }, (_, index) => `L${at(from + step * index, radius * 0.84)}L${at(from + step * (index + 0.5), radius)}`).join('');
  return `M0 -40${points}L${at(to, radius * 0.84)}Z`;
}
const coat: readonly Piece[] = [[earth[3], prickles(52, [-3.6, 0.5], 17)], [earth[2], prickles(42, [-3.7, 0.6], 13)]];
/**
 * Full turns, so each ring closes on itself; the smaller ones lie on top.
 */
const ball: readonly Piece[] = [[earth[3], prickles(46, [0, 2 * Math.PI], 20)], [earth[2], prickles(35, [0.1, 2 * Math.PI + 0.1], 15)], [earth[1], prickles(20, [0, 2 * Math.PI], 9)]];
const body: readonly Piece[] = [
  [cream[2], 'M-27 -24Q-28 -54 0 -54T27 -24Q28 0 0 0T-27 -24Z'],
  [earth[1], 'M-32 1Q-31 -9 -20 -9Q-7 -8 -6 1ZM32 1Q31 -9 20 -9Q7 -8 6 1Z'],
  [earth[1], oval(-27, -73, 8) + oval(27, -73, 8)],
  [cream[1], 'M-30 -56Q-31 -82 0 -82T30 -56Q28 -32 0 -32T-30 -56Z'],
  [earth[2], 'M-28 -68Q-18 -84 0 -72Q18 -84 28 -68Q20 -88 0 -88T-28 -68Z'],
  [rose[1], oval(-20, -50, 5.6, 4) + oval(20, -50, 5.6, 4)],
];

/** Where flowers sit between its pins. */
export const pins = [-2.9, -0.25, -2.35, -0.8, -1.85, -1.3, -1.57].map((angle) => ({ x: 45 * Math.cos(angle), y: -47 + 43 * Math.sin(angle) }));

/** `more` curls it up. */
export const hedgehog: DrawFriend = (surface, pose) => {
  // There is no stage in between: above 0.5 the ball replaces coat, body, arms and face.
  if (pose.more > 0.5) return draw(surface, ball);
  draw(surface, coat);
  draw(surface, body);
  arms(surface, pose, earth[1], [20, -32, 20, 7.4]);
  eyes(surface, pose, [12, -60, 5]);
  // The nose slides by up to 2 with the look, and its shine goes along.
  disc(surface, pose.look.x * 2, -51, 5.4, '#4B3328');
  disc(surface, pose.look.x * 2 - 1.6, -53, 1.7, '#FFFFFF');
  mouth(surface, pose, -43, 5);
};
