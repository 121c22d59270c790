/** How the answers of a question stand. */
import type { DiscoveryChoice } from '../content/discovery/lesson';

const number = /^[0-9०-९]+(?: each| हर एक)?$/;
const shortWord = /^[\p{L}\p{M}]{1,10}$/u;

type ChoiceLayout = 'numbers' | 'words' | 'pictures' | 'column';

export function choiceLayout(choices: readonly DiscoveryChoice[], fontScale: number): ChoiceLayout {
  const pictured = choices.filter(({ visual }) => visual.length > 0).length;
  const every = (text: RegExp) => !pictured && choices.every(({ label }) => text.test(label.trim()));
  if (fontScale <= 1.3 && choices.length <= 4 && every(number)) return 'numbers';
  if (fontScale <= 1.3 && choices.length <= 3 && every(shortWord)) return 'words';
  return fontScale <= 1.2 && pictured === choices.length ? 'pictures' : 'column';
}

/** Words in a row are written alike, and the longest of them fits its third of the window. */
export const wordSize = (words: readonly Pick<DiscoveryChoice, 'label'>[], width: number, largest: number) =>
  Math.min(largest, (width * 0.39) / Math.max(...words.map(({ label }) => label.trim().length)));
