/*
 * Cuts a text into short phrases and finds the one being spoken. Both sides meet in offsets into
 * the same text, so `prayerPhraseAt` needs the phrases that `prayerPhrases` cut from that very
 * text.
 */
import { placeInText } from '../../audio/lesson/placeInText';
import type { WordTiming } from '../../audio/lesson/wordTiming';

export interface PrayerPhrase {
  text: string;
  start: number;
  end: number;
}

const longest = 7;

/** Cuts a thank-you into pieces that fit into one breath. */
export function prayerPhrases(text: string): PrayerPhrase[] {
  const words = [...text.matchAll(/\S+/g)].map((match) => ({ start: match.index, end: match.index + match[0].length }));
  const phrases: PrayerPhrase[] = [];
  let first = 0;
  words.forEach(({ end }, index) => {
    // A phrase ends at the seventh word, at a mark such as a comma or danda, or at the last word,
    // so no words are left over.
    if (index - first + 1 < longest && !/[,.!?।]/.test(text[end - 1]!) && index < words.length - 1) return;
    const { start } = words[first]!;
    phrases.push({ text: text.slice(start, end), start, end });
    first = index + 1;
  });
  return phrases;
}

/** The phrase that holds the word being spoken. */
export function prayerPhraseAt(text: string, phrases: readonly PrayerPhrase[], line: string, words: readonly WordTiming[], position: number) {
  const spoken = Number.isFinite(position) ? words.find(({ start, end }) => start <= position && position < end) : undefined;
  const place = spoken && placeInText(text, line, spoken.at);
  // `== null` catches both undefined and null but lets 0 through, the place of the very first
  // word.
  if (place == null) return null;
  const index = phrases.findIndex(({ start, end }) => start <= place && place < end);
  return index < 0 ? null : index;
}
