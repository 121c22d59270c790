import { emojiNames } from './emojiNames';
import { emojiSource } from './emojiSource';
import { namedPictures } from './namedPictures';

interface EmojiPicture {
  /** Key of the drawing in the picture library. */
  src: string;
  /** What it shows, in English. */
  label: string;
}

/** The picture of each emoji. No key holds U+FE0F: take it out of a text before looking it up. */
export const EMOJI_PICTURES: ReadonlyMap<string, EmojiPicture> = new Map([
  ...Object.entries(namedPictures).flatMap(([src, { label, emoji }]) => emoji.map((key) => [key, { src, label }] as const)),
  ...Object.entries(emojiNames).map(
    ([codePoints, label]) => [String.fromCodePoint(...codePoints.split('-').map((code) => parseInt(code, 16))), { src: emojiSource(codePoints), label }] as const,
  ),
]);
