/** How the answers of a question stand: side by side where they are short, else one below the other. */
import { hasWords } from '../../lib/hasWords';

interface Choices {
  items: readonly string[];
  /** Which of them have a picture. */
  pictured: readonly boolean[];
  /** The measured width of the list; 0 before it is known. */
  width: number;
  fontScale: number;
  compactGrid: boolean;
}

const number = /^[0-9०-९]+(?: each| हर एक)?$/;
const isSymbolRow = (text: string) => !hasWords(text) && text.trim().split(/\s+/).length > 1;

/** The share of the width that each answer takes, and whether they stand beside one another. */
export function choiceRows({ items, pictured, width, fontScale, compactGrid }: Choices) {
  const pictures = pictured.filter(Boolean).length;
  if (items.length <= 4 && fontScale <= 1.3 && !pictures && items.every((text) => number.test(text.trim()))) return { kind: 'row' } as const;
  const allPictures = pictures === items.length && items.length <= 3;
  const grid = !items.some(isSymbolRow) && (compactGrid || allPictures) && fontScale <= 1.2 && width >= 288;
  if (!grid) return { kind: 'column' } as const;
  const thirds = items.length === 3 && !allPictures && items.every((text) => text.length <= 16);
  return { kind: 'grid', share: thirds ? '31%' : '48%', centresLast: allPictures && items.length % 2 === 1 } as const;
}
