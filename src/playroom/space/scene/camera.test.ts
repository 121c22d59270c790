/*
 * Puts a camera through window sizes, drags, pinches and flights, and checks where the view ends
 * up. Time passes only through update, so each test decides how long a glide or flight lasts.
 */
import { expect, test } from 'vitest';
import { createCamera } from './camera';
import { W } from './surroundings';

/**
 * The first setView works out the scale and the opening place, so it comes before any gesture.
 */
function view(vw: number, vh: number, type: Parameters<typeof createCamera>[0] = 'ground', home?: number) {
  const camera = createCamera(type, home);
  camera.setView(vw, vh);
  return camera;
}

test('a place opens a little to the side of the first friend, as much of it as the window can show', () => {
  const upright = view(360, 800, 'ground', 820);
  // About 140 units here, which is under the limit of 260, so the view opens at about 757.
  const gap = (1.15 * 360) / (2 * (800 / 540));
  expect(upright.cx).toBeCloseTo(820 - gap + 0.55 * gap);
  // A window lower than 500 shows 440 units of an ocean, but still 540 of a sky.
  expect(view(800, 360, 'ocean').b).toBeCloseTo(360 / 440);
  expect(view(800, 360, 'sky').b).toBeCloseTo(360 / 540);
  // Wider than the whole place.
  expect(view(9000, 600).cx).toBe(W / 2);
});

test('zooming keeps what is under the fingers, and stops where it would blur', () => {
  const camera = view(820, 1180);
  const under = camera.toWorld(300, 700);
  camera.zoomBy(1.5, 300, 700);
  const now = camera.toWorld(300, 700);
  expect([now.x, now.y]).toEqual([expect.closeTo(under.x), expect.closeTo(under.y)]);
  // From 1.5 the third press would already reach 3.69, so the limit holds for the rest.
  for (let press = 0; press < 9; press += 1) camera.zoomBy(1.35, 400, 600);
  expect(camera.z).toBe(2.8);
});

test('the second press for less leaves a place that is all in sight', () => {
  const camera = view(360, 800);
  // Each press adds ln 1.35, about 0.3: one stays below the 0.42 that leaves, two go beyond it.
  expect(camera.zoomBy(1 / 1.35, 180, 400)).toBe(false);
  expect(camera.zoomBy(1 / 1.35, 180, 400)).toBe(true);
  // Coming closer in between starts anew.
  camera.zoomBy(1 / 1.35, 180, 400);
  camera.zoomBy(1.1, 180, 400);
  // Back at full sight, where presses for less count again; the press for more has emptied the
  // sum.
  camera.fit();
  expect(camera.zoomBy(1 / 1.35, 180, 400)).toBe(false);
});

test('a thrown view glides on, but never up or down while everything is in sight, and not under a finger', () => {
  const camera = view(360, 800);
  const { cx, cy } = camera;
  camera.drag(-30, -40, 1 / 60);
  const dragged = camera.cx;
  expect(dragged).toBeGreaterThan(cx);
  camera.update(0.05, true);
  expect(camera.cx).toBe(dragged);
  camera.update(0.05, false);
  expect(camera.cx).toBeGreaterThan(dragged);
  expect(camera.cy).toBe(cy);
  const gliding = camera.cx;
  camera.stop();
  camera.update(0.05, false);
  expect(camera.cx).toBe(gliding);
});

test('a landing far from everyone goes on to the nearest friend, until a finger wants something else', () => {
  const camera = view(360, 800);
  const fly = (seconds: number) => {
    for (let frame = 0; frame < 60 * seconds; frame += 1) camera.update(1 / 60, false);
  };
  // The flight waits 0.8 seconds, so after 0.7 nothing has moved. The 3630 units then take 4.5
  // seconds, the longest allowed, and the stop falls in the middle of them.
  camera.lookAt(5690);
  camera.flyTo(2060);
  fly(0.7);
  expect(camera.cx).toBe(5690);
  fly(2);
  camera.stop();
  const stopped = camera.cx;
  expect(stopped).toBeLessThan(5000);
  fly(3);
  expect(camera.cx).toBe(stopped);
  camera.flyTo(2060);
  fly(6);
  expect(camera.cx).toBeCloseTo(2060);
});
