/** Runs in a browser: paints toys of Deruvozo Rera for the sheets. */
import { measurePickerToy } from '../../src/worlds/deruvozoRera/toys/measure';
import { painters } from '../../src/worlds/deruvozoRera/toys/painters';

/** One tile as the picker shows the toy, then one for every moment of a touch, seen from further away. */
function paintToy(word: string, side: number, moments: { pulse: number; clock: number }[]) {
  const canvas = document.createElement('canvas');
  canvas.width = side * (moments.length + 1);
  canvas.height = side;
  const context = canvas.getContext('2d')!;
  const { x, y, span } = measurePickerToy(word);
  const paint = (index: number, scale: number, across: number, down: number, pulse: number, clock: number) => {
    context.setTransform(scale, 0, 0, scale, side * (index + 0.5) - across * scale, down);
    painters[word]!(context, pulse, clock);
  };
  const close = (0.9 * side) / span;
  paint(0, close, x, side / 2 - y * close, 0, 0);
  moments.forEach(({ pulse, clock }, index) => paint(index + 1, side / 200, 0, side * 0.86, pulse, clock));
  return canvas.toDataURL();
}

Object.assign(window, { words: Object.keys(painters), paintToy });
