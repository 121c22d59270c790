/*
 * Checks `judgeWaterPath` with lines given as coordinates in the picture, where y grows downwards.
 * One table covers well-formed and oversized lines with all three results, the other covers input
 * that isn't a line at all and must come back as uncertain without throwing.
 */
import { expect, test } from 'vitest';
import { judgeWaterPath } from './waterPath';

type Spot = readonly [x: number, y: number];
const path = (...spots: readonly Spot[]) => spots.map(([x, y]) => ({ x, y }));
/**
 * Rises by 150 and passes about 10 from the crown, though neither of its two points lies there.
 */
const good: readonly Spot[] = [[200, 300], [190, 150]];

// Several rows sit right at a limit. One stray point of five is exactly the allowed share of 0.2;
// a rise of 246 - 205 = 41 falls short of 45; 1025 points are one too many, and x 361 is one past
// the sheet.
test.each([
  ['from a root straight up the stem', good, 'target'],
  ['out to the tip of the left leaf', [[200, 300], [185, 230], [187, 182], [121, 139]], 'target'],
  ['out to the tip of the right leaf', [[200, 300], [185, 230], [190, 150], [259, 111]], 'target'],
  ['ending in the air below a leaf', [[200, 300], [185, 230], [190, 150], [255, 150]], 'not_yet'],
  ['up into the flower', [[200, 300], [185, 230], [194, 80], [197, 50]], 'target'],
  ['ending in the air above the flower', [[200, 300], [185, 230], [194, 80], [197, 30]], 'not_yet'],
  ['with a pause on the way', [[200, 300], [185, 230], [185, 230], [190, 150]], 'target'],
  ['downwards', [[190, 150], [200, 300]], 'not_yet'],
  ['ending at the ground', [[200, 300], [190, 220]], 'not_yet'],
  ['too short to tell', [[186, 246], [190, 205]], 'uncertain'],
  ['one point of five beside the plant', [[200, 300], [185, 230], [290, 200], [200, 180], [190, 150]], 'target'],
  ['half of it beside the plant', [[200, 300], [185, 230], [330, 230], [330, 150], [330, 140], [190, 150]], 'not_yet'],
  ['past the crown', [[227, 303], [270, 250], [270, 180], [220, 150]], 'not_yet'],
  ['once round the whole picture', [[200, 300], [185, 230], [275, 230], [275, 95], [95, 95], [95, 200], [190, 150]], 'uncertain'],
  ['up, down and up again', [[200, 300], [185, 230], [185, 160], [185, 260], [190, 150]], 'uncertain'],
  ['a single touch', [[200, 300]], 'uncertain'],
  ['leaving the sheet', [...good, [361, 150]], 'uncertain'],
  ['endless', Array.from({ length: 1025 }, (): Spot => [200, 300]), 'uncertain'],
] as const)('a line %s', (_, spots, result) => {
  // `as const` gives each row a tuple type of its own length, so the spots are widened to one list
  // type before they are spread.
  expect(judgeWaterPath(path(...(spots as readonly Spot[])))).toBe(result);
});

// Covers a missing value, a string, a point without y and points that are null.
test.each([undefined, 'up', [{ x: 200, y: 300 }, { x: 190 }], [null, null]])('%j is no line', (line) => {
  expect(judgeWaterPath(line)).toBe('uncertain');
});
