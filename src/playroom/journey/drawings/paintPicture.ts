/** Puts the pictures of things on a canvas. */
import { thingArt } from '../../../../generated/media/thingArt';
import { draw, place, type Piece, type Surface } from '../../../lib/page/pathArt';
import type { Borrowed, Part } from './art';

const shapes = new Map<string, readonly Piece[]>();

export function emojiShapes(emoji: string) {
  const known = shapes.get(emoji);
  if (known) return known;
  const made = (thingArt[emoji] ?? '').split('\n').map((line): Piece => {
    const space = line.indexOf(' ');
    return [line.slice(0, space), line.slice(space + 1)];
  });
  shapes.set(emoji, made);
  return made;
}

/** Emoji are drawn in a square of 36 units; ours have 36 on each side of the middle. */
const drawBorrowed = (surface: Surface, { emoji, x, y, size }: Borrowed) =>
  place(surface, x, y, () => {
    surface.translate(-36, -36);
    surface.scale(2, 2);
    draw(surface, emojiShapes(emoji));
  }, { size });

export function paintParts(surface: Surface, parts: readonly Part[]) {
  for (const part of parts) {
    if ('emoji' in part) drawBorrowed(surface, part);
    else draw(surface, [part]);
  }
}
