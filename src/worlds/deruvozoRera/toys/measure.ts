import { painters } from './painters';

interface Bounds {
  x: number;
  y: number;
  span: number;
}

const side = 256;
const ground = { x: 128, y: 180 };
/** Small toys stay small in their buttons. */
const smallestSpan = 105;
const measured = new Map<string, Bounds>();

/** The centre of a toy at rest, from the point it stands on, and the width that a button must make room for. */
export function measurePickerToy(word: string) {
  let bounds = measured.get(word);
  if (!bounds) measured.set(word, (bounds = measure(word)));
  return bounds;
}

function measure(word: string): Bounds {
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = side;
  const context = canvas.getContext('2d', { willReadFrequently: true })!;
  context.translate(ground.x, ground.y);
  painters[word]!(context, 0, 0);
  const { data } = context.getImageData(0, 0, side, side);
  let [left, top, right, bottom] = [side, side, 0, 0];
  for (let y = 0; y < side; y++) {
    for (let x = 0; x < side; x++) {
      if (data[(y * side + x) * 4 + 3]! < 5) continue;
      left = Math.min(left, x);
      right = Math.max(right, x);
      top = Math.min(top, y);
      bottom = Math.max(bottom, y);
    }
  }
  return {
    x: (left + right + 1) / 2 - ground.x,
    y: (top + bottom + 1) / 2 - ground.y,
    span: Math.max(right - left + 1, bottom - top + 1, smallestSpan),
  };
}
