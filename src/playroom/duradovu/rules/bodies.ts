/** Loose things that fall, float, bounce and are blown about. */
import { clamp } from '../../../lib/clamp';
import type { Surface } from '../../../lib/page/pathArt';

export interface Body {
  x: number;
  y: number;
  vx: number;
  vy: number;
  radius: number;
  turn: number;
  /** 1 falls like a ball, 0 hovers, and less than that rises. */
  weight: number;
  /** How much of it the air takes along, from 0 to 1. */
  light: number;
  bounce: number;
  metal: boolean;
  /** How far behind the edge of the ground it lies. */
  depth: number;
  age: number;
  /** Seconds until it fades away. */
  lasts: number;
  held: boolean;
  gone: boolean;
  /** Around its middle. */
  draw(surface: Surface, body: Body): void;
  tapped?(body: Body): void;
  landed?(body: Body, speed: number): void;
  moved?(body: Body, seconds: number): void;
}

export type NewBody = Pick<Body, 'x' | 'y' | 'radius' | 'draw'> & Partial<Body>;

export const makeBody = (given: NewBody): Body => ({
  vx: 0, vy: 0, turn: 0, weight: 1, light: 0.1, bounce: 0.45, metal: false, depth: 12, age: 0, lasts: Infinity, held: false, gone: false, ...given,
});

interface Room {
  width: number;
  floor: number;
  wind: number;
}

const gravity = 1100;
const blows = 700;
/** Slower than this, a thing that lands stays. */
const rests = 60;
/** As high above the window as nobody can see. */
const beyond = -90;

export function moveBody(body: Body, { width, floor, wind }: Room, seconds: number) {
  body.age += seconds;
  if (body.age > body.lasts) body.gone = true;
  if (body.held) return;
  body.moved?.(body, seconds);
  const ground = floor + body.depth - body.radius;
  const onGround = body.y >= ground - 0.5 && Math.abs(body.vy) < rests;
  body.vx += wind * blows * body.light * seconds;
  body.vy += gravity * body.weight * seconds;
  const drag = Math.exp(-seconds * (onGround ? 1.6 : 4 * body.light));
  body.vx *= drag;
  body.vy *= Math.exp(-seconds * 4 * body.light);
  body.x += body.vx * seconds;
  body.y += body.vy * seconds;
  body.turn += (body.vx / Math.max(8, body.radius)) * seconds * (onGround ? 1 : 0.4);

  const [left, right] = [body.radius, width - body.radius];
  if (body.x < left || body.x > right) {
    body.x = clamp(body.x, left, right);
    body.vx *= -0.6;
  }
  if (body.y > ground) {
    const speed = body.vy;
    body.y = ground;
    body.vy = speed > rests ? -speed * body.bounce : 0;
    if (speed > rests) body.landed?.(body, speed);
  } else if (body.y < beyond && body.weight <= 0) body.gone = true;
}
