import { emojiArt } from '../../generated/media/emojiArt';
import { emojiSource } from './emojiSource';
import { namedPictures } from './namedPictures';
import { ownIcons } from './ownIcons';

const drawn = Object.entries(namedPictures).map(([src, { label, art }]) => [
  src,
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" role="img" aria-label="${label}" stroke-width="2.5" stroke-linejoin="round" stroke-linecap="round">${art}</svg>`,
]);
const own = Object.entries(ownIcons).map(([codePoints, svg]) => [emojiSource(codePoints), svg]);
const texts: Readonly<Record<string, string>> = Object.defineProperties(Object.fromEntries([...drawn, ...own]), Object.getOwnPropertyDescriptors(emojiArt));

/** Every emoji's drawing by its source key. Together they are half a megabyte, so each is read only when it is asked for. */
export const PICTURE_LIBRARY = {
  get: (source: string) => (Object.hasOwn(texts, source) ? texts[source] : undefined),
  keys: () => Object.keys(texts),
};
