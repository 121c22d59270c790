/** A board on an edge: whoever is heavier, or farther out, goes down. */
import { clamp } from '../../../lib/clamp';

export interface Beam {
  /** From level; positive when the right end is down. */
  angle: number;
  speed: number;
}

export interface Load {
  weight: number;
  /** From the middle; negative on the left. */
  at: number;
}

const gravity = 700;
/** The board itself, which also brings itself back to level. */
const board = 30_000;
const levels = 5;
const rubs = 1.4;

/** Answers how fast an end hit the ground, or 0. */
export function tilt(beam: Beam, loads: readonly Load[], steepest: number, seconds: number) {
  let [push, inertia] = [-levels * board * beam.angle, board];
  for (const { weight, at } of loads) {
    push += weight * at * gravity;
    inertia += weight * at * at;
  }
  beam.speed = (beam.speed + (push / inertia) * seconds) * Math.exp(-rubs * seconds);
  beam.angle += beam.speed * seconds;
  if (Math.abs(beam.angle) < steepest) return 0;
  const hit = Math.abs(beam.speed);
  beam.angle = clamp(beam.angle, -steepest, steepest);
  beam.speed *= hit > 0.4 ? -0.2 : 0;
  return hit;
}
