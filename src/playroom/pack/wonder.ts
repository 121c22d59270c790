/** How the playroom's small wonders move. Times are in seconds, angles in degrees. */
import { clamp as wClamp } from '../../lib/clamp';
import type { Marble, WonderState } from '../saves/wonder';

export { wClamp };

/**
 * Degrees per second; it also scales the gust, which therefore runs from 0 to 1.
 */
const fastest = 500;
const mostBalloons = 8;
const mostMarbles = 16;
const leastBalloon = 0.18;

export function turnWonder(state: WonderState, angle: number) {
  state.gear += angle;
  // Replaces the speed and does not add to it: 10 degrees give 120, and from about 42 on the limit
  // holds.
  state.speed = wClamp(12 * angle, -fastest, fastest);
}

export function pumpWonder(state: WonderState) {
  state.balloon = Math.min(1, state.balloon + 0.14);
}

export function releaseWonder(state: WonderState) {
  // The oldest makes room first, so there are never more than eight.
  if (state.floating.length >= mostBalloons) state.floating.shift();
  state.floating.push({ x: 265, y: 190, size: state.balloon, color: state.color, age: 0 });
  state.balloon = leastBalloon;
  state.color = (state.color + 1) % 4;
}

export function dropWonder({ balls, route }: WonderState) {
  // The route noted here is provisional; the bell overwrites it.
  if (balls.length < mostMarbles) balls.push({ x: 68, y: 66, t: 0, route, hit: false, done: false });
}

/** Two rails, each with a drop at its end, and the way that the switch gives. */
function placeOnRun({ t, route }: Marble) {
  // The place follows from t alone, so neighbouring pieces must meet: at t 1 both give 342 and
  // 134, and the later joints agree within a pixel.
  if (t < 1) return { x: 68 + 274 * t, y: 66 + 68 * t };
  if (t < 1.28) return { x: 342, y: 134 + 240 * (t - 1) };
  if (t < 2.2) return { x: 342 - 290 * (t - 1.28), y: 201 + 47 * (t - 1.28) };
  if (t < 2.5) return { x: 75, y: 244 + 90 * (t - 2.2) };
  return { x: 75 + (t - 2.5) * (route ? 270 : 65), y: 271 + 52 * (t - 2.5) };
}

/** Answers how many marbles rang the bell. */
export function stepWonder(state: WonderState, dt: number) {
  // A long pause counts as 0.05 seconds and a broken time as none, so nothing leaps.
  const seconds = Number.isFinite(dt) ? wClamp(dt, 0, 0.05) : 0;
  state.gear += state.speed * seconds;
  state.speed *= Math.exp(-1.2 * seconds);
  state.gust = Math.abs(state.speed) / fastest;
  if (state.rain) {
    // The plants stand at 90, 210 and 330; a cloud at 150 reaches the first two.
    state.growth = state.growth.map((grown, plant) => (Math.abs(90 + 120 * plant - state.cloudX) < 94 ? wClamp(grown + 0.18 * seconds, 0, 1) : grown));
  }
  for (const balloon of state.floating) {
    balloon.age += seconds;
    balloon.y -= seconds * (22 + 18 * balloon.size);
    balloon.x += seconds * (9 * Math.sin(balloon.age) + 40 * state.gust);
  }
  state.floating = state.floating.filter(({ x, y }) => y > -95 && x < 500);

  let bells = 0;
  for (const ball of state.balls) {
    ball.t += seconds;
    // The window is 0.3 long and a step at most 0.05, so no marble can skip it, and hit keeps it
    // from ringing twice.
    if (ball.t >= 2.2 && ball.t < 2.5 && !ball.hit) {
      Object.assign(ball, { route: state.route, hit: true });
      bells += 1;
    }
    // Placed after the route is settled, since the last stretch depends on it.
    Object.assign(ball, placeOnRun(ball), { done: ball.t > 3.4 });
  }
  state.balls = state.balls.filter(({ done }) => !done);
  return { bells };
}
