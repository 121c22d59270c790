/*
 * Checks the bubbles' motion without a page: the layout, long drifting, throws, reduced motion and
 * drags. Time is simulated by calling advance in steps of a sixtieth of a second, so the results
 * do not depend on a clock.
 */
import { describe, expect, test } from 'vitest';
import { advance, drag, layOut, type Bubble, type Playfield } from './playfield';

const phone = () => layOut(10, 344, 640, false);
const speed = ({ vx, vy }: Bubble) => Math.hypot(vx, vy);
const play = (field: Playfield, seconds: number) => {
  for (let frame = 0; frame < seconds * 60; frame += 1) advance(field, 1 / 60);
};

/**
 * Walls must hold almost exactly, while bubbles may overlap by the given slack, since one pass
 * over the pairs need not resolve a crowd.
 */
function expectApart({ bubbles, radius, width, height }: Playfield, slack: number) {
  bubbles.forEach((a, index) => {
    expect(a.x).toBeGreaterThanOrEqual(radius - 0.01);
    expect(a.x).toBeLessThanOrEqual(width - radius + 0.01);
    expect(a.y).toBeGreaterThanOrEqual(radius - 0.01);
    expect(a.y).toBeLessThanOrEqual(height - radius + 0.01);
    for (const b of bubbles.slice(index + 1)) expect(Math.hypot(a.x - b.x, a.y - b.y)).toBeGreaterThan(2 * radius - slack);
  });
}

// Ten bubbles on 344 × 640 get 2 columns and 5 rows. The width allows 68.8 and the height 51.2, so
// 51.2 wins. On the largest view the cap of 105 applies.
test.each([
  [1, 344, 640, 68.8],
  [7, 344, 640, 64],
  [10, 344, 640, 51.2],
  [10, 800, 280, 56],
  [10, 1400, 1200, 105],
])('%i bubbles fit into %i × %i', (count, width, height, radius) => {
  const field = layOut(count, width, height, false);
  expect(field.radius).toBeCloseTo(radius);
  expectApart(field, 0.01);
});

test('bubbles drift for a minute without leaving the view, piling up or falling asleep', () => {
  const field = phone();
  play(field, 60);
  expectApart(field, 3);
  for (const bubble of field.bubbles) expect(speed(bubble)).toBeGreaterThan(10);
});

test('a thrown bubble settles back to its drift', () => {
  const field = layOut(1, 344, 640, false);
  Object.assign(field.bubbles[0]!, { vx: 5000, vy: 0 });
  advance(field, 1 / 60);
  // Any speed is cut to 680 within the first sub-step.
  expect(speed(field.bubbles[0]!)).toBeLessThanOrEqual(680);
  play(field, 8);
  // The excess of 655 fades by e^-8 to about 0.2. The tolerance leaves room for a recent bounce,
  // which slows the drift to about 22.
  expect(Math.abs(speed(field.bubbles[0]!) - 25)).toBeLessThan(5);
});

test('with reduced motion bubbles start still and come to rest after a push', () => {
  const field = layOut(3, 344, 640, true);
  expect(field.bubbles.map(speed)).toEqual([0, 0, 0]);
  field.bubbles[0]!.vx = 400;
  play(field, 2);
  // Rest comes faster in calm mode: 400 × e^-8 is about 0.13.
  expect(speed(field.bubbles[0]!)).toBeLessThan(1);
});

describe('a drag', () => {
  // The radius is 80 here and the centres are 200 apart, so the bubbles start with a gap of 40.
  const twoInARow = () => {
    const field = layOut(2, 900, 200, false);
    field.bubbles.forEach((bubble, index) => Object.assign(bubble, { x: 120 + index * 200, y: 100, vx: 0, vy: 0 }));
    field.held = field.bubbles[0]!;
    return field;
  };

  test('pushes the bubbles in its way ahead of it, however fast', () => {
    const field = twoInARow();
    // The target lies beyond the other bubble's centre at 320, so one single jump would pass it.
    // The raw speed of 17500 is cut to 550.
    drag(field, 400, 100, 0.016);
    const [held, other] = field.bubbles as [Bubble, Bubble];
    expect(held.x).toBe(400);
    expect(other.x).toBeGreaterThanOrEqual(held.x + 2 * field.radius - 0.01);
    expect(other.vx).toBeGreaterThan(0);
    expect(held.vx).toBe(550);
  });

  test('stops at the wall', () => {
    const field = twoInARow();
    drag(field, -900, 100, 0.016);
    expect(field.bubbles[0]!.x).toBe(field.radius);
  });

  test('is not moved by bubbles that bump into it', () => {
    const field = twoInARow();
    // Sent straight at the held bubble, which must not give way.
    field.bubbles[1]!.vx = -600;
    play(field, 1);
    expect(field.bubbles[0]).toMatchObject({ x: 120, y: 100 });
    expect(field.bubbles[1]!.x).toBeGreaterThan(120 + 2 * field.radius - 1);
  });
});
