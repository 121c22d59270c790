/*
 * Checks that the registered toys match the street's words and that a toy's measured bounds follow
 * from the pixels it leaves. Real painting is replaced by stubbed globals whose pixel data the
 * test sets itself.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { toyWords } from '../places';
import { measurePickerToy } from './measure';
import { painters } from './painters';

afterEach(() => void vi.unstubAllGlobals());

test('every word of the street has its toy', () => {
  expect(Object.keys(painters).sort()).toEqual([...toyWords].sort());
});

const side = 256;

/** A canvas on which nothing shows but the given points. */
function paintedCanvas(points: number[][]) {
  // The array starts at zero, so only the alpha byte of the given points is ever set.
  const data = new Uint8ClampedArray(side * side * 4);
  for (const [x, y, alpha] of points) data[(y! * side + x!) * 4 + 3] = alpha!;
  const context = new Proxy({}, { get: (_, name) => () => (name === 'getImageData' ? { data } : { addColorStop: () => undefined }), set: () => true });
  vi.stubGlobal('Path2D', class { addPath() {} });
  vi.stubGlobal('document', { createElement: () => ({ getContext: () => context }) });
}

// The span is the larger side: 219 - 48 + 1 = 172 for the bus, 187 - 60 + 1 = 128 for the bell.
// The marble's 38 is raised to 105. Alpha 5 counts and 4 does not.
test.each([
  ['marble', 'a small toy keeps room around it', [[110, 150, 255], [145, 187, 255]], { x: 0, y: -11, span: 105 }],
  ['bus', 'a wide one fills its button', [[48, 100, 255], [219, 187, 255]], { x: 6, y: -36, span: 172 }],
  ['bell', 'the faint end of a shadow counts, what nobody sees does not', [[78, 60, 5], [177, 187, 5], [0, 0, 4], [255, 255, 4]], { x: 0, y: -56, span: 128 }],
])('%s: %s', (word, _, points, bounds) => {
  paintedCanvas(points);
  expect(measurePickerToy(word)).toEqual(bounds);
});
