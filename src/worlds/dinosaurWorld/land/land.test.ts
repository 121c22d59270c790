/*
 * Pins down the generated land: the river's width, where a dinosaur may stand, a clear view of the
 * nest, and wild ponds, patches and valley plants that come out the same in each run. Several
 * checks compare exact numbers, so a change in the order or number of random draws can fail them
 * even when the land still looks fine.
 */
import { expect, test } from 'vitest';
import { landmarkPlaces } from '../landmarks/places';
import { fillPatch } from '../rules/patches';
import { clearLand, visiblePlants } from './plants';
import { pondAt } from './ponds';
import { inValley, regionAt } from './regions';
import { surface } from './ridge';
import { FORD, riverWidth, riverY } from './river';
import { wetness } from './wetness';

test('the river is narrowest at the ford', () => {
  expect(wetness(900, riverY(900))).toBe(0);
  // One digit of precision accepts a difference of less than 0.05.
  expect(riverWidth(FORD)).toBeCloseTo(39.3, 1);
  for (let x = 0; x < 3960; x += 20) expect(riverWidth(x)).toBeGreaterThan(39);
});

// Each row gives a point, the ridge surface expected there and whether it is clear. Null means
// that the ridge has no say, so water and plants decide: the river is refused and the home is
// allowed.
test.each([
  ['the bridge over the lava', 1556, 884, 'wood', true],
  ['the cone', 1570, 807, 'basalt', false],
  ['the mouth of the cave', 1242, 903, 'cave', false],
  ['the middle of the river', 1475, riverY(1475), null, false],
  ['a home in Fern Valley', 1375, 1265, null, true],
])('%s: whether a dinosaur may stand there', (_, x, y, ground, clear) => {
  expect([surface(x, y), clearLand(x, y)]).toEqual([ground, clear]);
});

test('the nest of the first view lies in sight', () => {
  const [[x, y]] = landmarkPlaces.nest;
  const trees = visiblePlants({ left: x - 200, right: x + 200, top: y - 100, bottom: y + 300 }).filter(({ kind }) => kind === 'conifer' || kind === 'treefern');
  // Looks for tall plants in front of the nest that could cover it: at size 1, a foot less than
  // 120 below and less than 85 to the side.
  expect(trees.filter((tree) => tree.y > y && Math.abs(tree.x - x) < 50 * tree.size + 35 && tree.y - y < 120 * tree.size)).toEqual([]);
});

test('wild land keeps its distance from the valley, and is the same tomorrow', () => {
  // Covers columns and rows from -8 to 11, so the valley and the wild land around it are both
  // sampled.
  const sectors = Array.from({ length: 400 }, (_, index) => [(index % 20) - 8, Math.floor(index / 20) - 8] as const);
  const ponds = sectors.flatMap(([col, row]) => pondAt(col, row) ?? []);
  // Without enough ponds the next check would pass for lack of anything to test.
  expect(ponds.length).toBeGreaterThan(100);
  // Uses the same margin of 365 with which wild ponds are refused.
  expect(ponds.some(({ x, y }) => inValley(x, y, 365))).toBe(false);

  // Coordinates are rounded to keep the snapshot short and unmoved by tiny fractions.
  const describe = (col: number, row: number) => {
    const { animals, landmarks } = fillPatch(col, row, 0);
    return [...animals.map(({ spec, x, y }) => [spec.name, Math.round(x), Math.round(y)]), ...landmarks.map(({ kind, x, y }) => [kind, Math.round(x), Math.round(y)])];
  };
  expect(describe(7, -2)).toMatchInlineSnapshot(`
    [
      [
        "Dryosaurus",
        6684,
        -1416,
      ],
      [
        "Diplodocus",
        7107,
        -1244,
      ],
      [
        "food",
        6766,
        -1348,
      ],
      [
        "food",
        7189,
        -1176,
      ],
      [
        "log",
        6738,
        -1657,
      ],
      [
        "spring",
        6628,
        -1495,
      ],
      [
        "shake",
        7109,
        -1617,
      ],
      [
        "spring",
        7132,
        -1409,
      ],
      [
        "rain",
        6874,
        -1467,
      ],
      [
        "mud",
        6849,
        -1420,
      ],
    ]
  `);
  expect(fillPatch(1, 1, 0).animals).toEqual([]);
  // Tests the first animal of each patch, by the region of its home and not by where it stands.
  for (const [col, row] of sectors) for (const { spec, home } of fillPatch(col, row, 0).animals.slice(0, 1)) expect(spec.habitat).toBe(regionAt(home.x, home.y));
});

test('the valley’s plants are where they always were', () => {
  const plants = visiblePlants({ left: 0, right: 3960, top: 0, bottom: 2460 }).filter(({ x, y }) => inValley(x, y));
  const count = (kind: string) => plants.filter((plant) => plant.kind === kind).length;
  // One draw more or less while the valley grows shifts the plants after it, and these counts
  // would probably change.
  expect([plants.length, count('conifer'), count('treefern'), count('mesa'), count('reeds')]).toMatchInlineSnapshot(`
    [
      1727,
      124,
      107,
      15,
      49,
    ]
  `);
});
