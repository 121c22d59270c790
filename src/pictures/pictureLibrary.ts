import { emojiArt } from '../../generated/media/emojiArt';
import { namedPictures } from './namedPictures';

/**
 * Every emoji's drawing by its source key. Half a megabyte of text: import it where a picture is drawn, never from
 * anything that start-up reaches.
 */
export const PICTURE_LIBRARY: ReadonlyMap<string, string> = new Map([
  ...Object.entries(namedPictures).map(
    ([src, { label, art }]) =>
      [
        src,
        `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" role="img" aria-label="${label}" stroke-width="2.5" stroke-linejoin="round" stroke-linecap="round">${art}</svg>`,
      ] as const,
  ),
  ...Object.entries(emojiArt),
]);
