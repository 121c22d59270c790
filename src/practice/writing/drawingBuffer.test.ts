/*
 * Checks how the buffer gathers points into paths, when it renders, and what its limits drop.
 */
import { expect, test, vi } from 'vitest';
import { createDrawingBuffer } from './drawingBuffer';

function setUp() {
  const shown = vi.fn<(strokes: string[]) => void>();
  const frames = new Map<number, () => void>();
  let last = 0;
  // Frames wait in a map under rising ids until nextFrame runs the oldest, so a test decides when
  // a render happens.
  const buffer = createDrawingBuffer(shown, (render) => (frames.set((last += 1), render), last), (id: number) => void frames.delete(id));
  const nextFrame = () => {
    const [id, render] = [...frames][0]!;
    frames.delete(id);
    render();
  };
  const dot = (x: number) => {
    buffer.start({ x, y: 5 });
    buffer.finish();
  };
  return { buffer, nextFrame, frames, dot, renders: () => shown.mock.calls.length, shown: () => shown.mock.lastCall?.[0] };
}

test('a line grows once a frame, and a trembling finger adds nothing to it', () => {
  const { buffer, nextFrame, frames, renders, shown } = setUp();
  buffer.move({ x: 9, y: 9 });
  expect(frames.size).toBe(0);
  buffer.start({ x: 10, y: 10 });
  buffer.move({ x: 11, y: 11 });
  nextFrame();
  // The move by 1 was too small to count, and a lone point is drawn as a tiny dash.
  expect(shown()).toEqual(['M10 10h0.1']);
  buffer.move({ x: 11, y: 11 });
  expect(frames.size).toBe(0);
  buffer.move({ x: 20, y: 10 });
  buffer.move({ x: 30, y: 10.5 });
  nextFrame();
  expect(shown()).toEqual(['M10 10 L20 10 L30 10.5']);
  buffer.finish();
  expect(shown()).toEqual(['M10 10 L20 10 L30 10.5']);
  // Two frames and the finish, which renders at once without waiting for a frame.
  expect(renders()).toBe(3);
  expect(buffer.stats()).toEqual({ points: 0, strokes: 1, renders: 3 });
});

test('the paper holds 32 lines, and taking back begins with the newest', () => {
  const { buffer, dot, shown } = setUp();
  // Dots 0 to 32 are one too many, so dot 0 falls off. Undo then removes 32 and does not bring 0
  // back.
  for (let x = 0; x < 33; x += 1) dot(x);
  expect(shown()).toHaveLength(32);
  expect(shown()!.at(0)).toBe('M1 5h0.1');
  buffer.undo();
  expect(shown()!.at(0)).toBe('M1 5h0.1');
  expect(shown()!.at(-1)).toBe('M31 5h0.1');
  buffer.clear();
  expect(shown()).toEqual([]);
});

test('a line that is full keeps its shape while its end follows the finger', () => {
  const { buffer, shown } = setUp();
  buffer.start({ x: 0, y: 0 });
  // Beyond 1024 points each new one replaces the last. The point before it stays that of move
  // 1022, at 0 and (1022 % 5) * 50 = 100, while the end is that of move 1100.
  for (let place = 1; place <= 1100; place += 1) buffer.move({ x: (place % 2) * 100, y: (place % 5) * 50 });
  expect(buffer.stats().points).toBe(1024);
  buffer.finish();
  const points = shown()![0]!.split(' L');
  expect(points).toHaveLength(1024);
  expect(points.at(-2)).toBe('0 100');
  expect(points.at(-1)).toBe('0 0');
});

test('nothing is drawn on a paper that is gone', () => {
  const { buffer, frames, renders } = setUp();
  buffer.start({ x: 1, y: 1 });
  // Must cancel the frame that the start requested, and make later calls do nothing.
  buffer.dispose();
  buffer.start({ x: 1, y: 1 });
  buffer.finish();
  expect(frames.size).toBe(0);
  expect(renders()).toBe(0);
});
