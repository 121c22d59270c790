/*
 * These tests lay out real places and check three promises: a creature without a height of its own
 * has its feet between 20% and 90% down the view, the ground comes out equal each time, and only
 * some of the decor moves with the seed. The ground comes from layGround, the view from a camera
 * given three window shapes.
 */
import { expect, test } from 'vitest';
import { ALL_ENVS, ENV } from '../land/planets';
import { SCENE_STYLE } from '../land/styles';
import { createCamera } from './camera';
import { layDecor, scatter } from './decor';
import { layGround } from './ground';

const groundOf = (id: string) => layGround(id, SCENE_STYLE[id]!);

test.each(ALL_ENVS.map(({ id }) => id))('whoever walks in %s can be seen wherever they wander', (id) => {
  const { type } = SCENE_STYLE[id]!;
  const { groundY } = groundOf(id);
  for (const [vw, vh] of [[360, 800], [800, 360], [820, 1180]] as const) {
    const camera = createCamera(type);
    camera.setView(vw, vh);
    for (const { x, y } of ENV[id]!.creatures) {
      // A creature with its own y does not stand on the ground line, so the line says nothing
      // about it.
      if (y !== undefined) continue;
      for (const wandered of [-190, 0, 190]) {
        const feet = camera.toScreen(0, groundY(x + wandered)).y / vh;
        expect(feet).toBeGreaterThan(0.2);
        expect(feet).toBeLessThan(0.9);
      }
    }
  }
});

test('the ground is the same on every visit, and steep where the cliff is', () => {
  expect(groundOf('caloris').gy).toEqual(groundOf('caloris').gy);
  const { groundY, slope } = groundOf('scarp');
  // The cliff takes 150 off y, which leaves 20 for the roughness at both ends. Smaller y is
  // higher, so a climb to the right has a negative slope.
  expect(groundY(900) - groundY(1140)).toBeGreaterThan(130);
  expect(slope(1020)).toBeLessThan(-0.5);
});

test('each landing finds things elsewhere, but the salt lies where it glows', () => {
  const lay = (seed?: number) => {
    const decor = layDecor('ceres', SCENE_STYLE.ceres!);
    return seed === undefined ? decor : scatter(decor, seed);
  };
  const salt = (decor: ReturnType<typeof lay>) => decor.filter(({ k }) => k.startsWith('salt')).map(({ x }) => x);
  expect(lay(5)).toEqual(lay(5));
  expect(lay(5).map(({ x }) => x)).not.toEqual(lay(6).map(({ x }) => x));
  expect(salt(lay(5))).toEqual(salt(lay()));
  expect(salt(lay())).toContain(1250);
  const places = lay(6).map(({ x }) => x);
  expect(places).toEqual([...places].sort((one, other) => one - other));
});
