/*
 * Runs bodies through moveBody in steps of a sixtieth of a second and checks where they end up, so
 * that bouncing, resting, drifting and rising are judged over time.
 */
import { expect, test } from 'vitest';
import { makeBody, moveBody, type Body } from './bodies';

const room = { width: 360, floor: 600, wind: 0 };
const draw = () => {};
function after(seconds: number, body: Body, wind = 0) {
  for (let frame = 0; frame < seconds * 60; frame += 1) moveBody(body, { ...room, wind }, 1 / 60);
  return body;
}

test('a ball bounces a few times, then lies on the ground inside the room', () => {
  const landings: number[] = [];
  const ball = after(6, makeBody({ x: 340, y: 100, vx: 300, radius: 10, draw, landed: (_, speed) => void landings.push(speed) }));
  expect(landings.length).toBeGreaterThan(2);
  expect(landings).toEqual([...landings].sort((one, other) => other - one));
  // Floor plus depth minus radius: 600 + 12 - 10 = 602.
  expect([ball.y, ball.vy]).toEqual([602, 0]);
  expect(ball.x).toBeGreaterThan(0);
  expect(ball.x).toBeLessThan(360);
});

test('the wind takes what is light and leaves what is heavy; what rises is gone one day', () => {
  const [fluff, spoon] = [0.8, 0].map((light) => after(0.5, makeBody({ x: 180, y: 100, weight: 0, light, radius: 5, draw }), 1));
  expect(fluff!.x).toBeGreaterThan(200);
  expect(spoon!.x).toBe(180);
  // A lift of 110 against a drag of 1.6 settles near 69 units a second, so the 590 units up to -90
  // take about nine seconds.
  expect(after(20, makeBody({ x: 180, y: 500, weight: -0.1, light: 0.4, radius: 5, draw })).gone).toBe(true);
});
