/*
 * Finds the drawing for a letter's word and shows it as a square image labelled with that word.
 * Drawings come from several collections, asked in a fixed order. `hasWordPicture` lets a caller
 * decide beforehand whether to make room for one.
 */
import { View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import type { AlphabetItem } from '../../content/alphabet/letters';
import { hindiThings } from '../../pictures/alphabet/hindiThings';
import { hindiWordDrawings } from '../../pictures/alphabet/hindiWords';
import { alphabetWordPictures } from '../../pictures/alphabet/wordPictures';
import { learningObjectSvg } from '../../pictures/learningObjects';
import { round } from '../../pictures/svgText';

/**
 * Looks at own keys only, so a word such as "constructor" does not match something inherited.
 */
export const hasHindiWordPicture = (word: string) => Object.hasOwn(hindiWordDrawings, word);

const noPicture = '✦';
/**
 * One of the three is enough: a named picture, an icon other than the mark above, or a Hindi
 * drawing.
 */
export const hasWordPicture = ({ picture, icon, word }: AlphabetItem) => picture !== undefined || icon !== noPicture || hasHindiWordPicture(word);

interface HindiWordPictureProps {
  word: string;
  size: number;
}

/**
 * The drawings are bare shapes without a root, so they are wrapped here in an `svg` with a box of
 * 160 by 160.
 */
export const HindiWordPicture = ({ word, size }: HindiWordPictureProps) => (
  <View role="img" accessibilityLabel={word} style={{ width: size, height: size }}>
    <SvgXml xml={`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 160 160"><g ${round}>${hindiWordDrawings[word] ?? ''}</g></svg>`} width={size} height={size} />
  </View>
);

interface WordPictureProps {
  item: AlphabetItem;
  size: number;
}

/** What a letter's word means. */
export function WordPicture({ item: { word, picture, icon }, size }: WordPictureProps) {
  // A Hindi drawing wins even when the item names a picture.
  if (hasHindiWordPicture(word)) return <HindiWordPicture word={word} size={size} />;
  // A named picture is looked up directly. Otherwise the word is tried first, and the icon is the
  // last resort.
  const xml = picture === undefined ? (hindiThings[word] ?? learningObjectSvg(icon)) : alphabetWordPictures[picture];
  return (
    <View role="img" accessibilityLabel={word} style={{ width: size, height: size }}>
      <SvgXml xml={xml ?? null} width={size} height={size} />
    </View>
  );
}
