/** Helps a child who puts a word together: it depends on what lies there already. */
import { capital } from '../../src/lib/capital';
import type { HelpLanguage } from './helpQuestion';

/**
 * Each language has its own sentences: none is a translation of another. In Hindi a piece stands alone behind a colon: within a
 * sentence न forbids what comes after it, and से and आ are words, too.
 */
const says = {
  en: {
    first: (word: string, piece: string) => [`Say ${word} slowly. What do you hear first?`, `${capital(word)} starts with ${piece}. Tap that one first.`],
    next: (made: string, piece: string) => [`You have ${made}. Say the word slowly: what comes next?`, `Now tap ${piece}.`],
    mixed: (piece: string) => [`The pieces got mixed up! Start again, with ${piece} first.`],
    built: (word: string) => [`You made ${word}! Now read it aloud.`],
  },
  hi: {
    first: (word: string, piece: string) => [`धीरे से बोलो: ${word}। सबसे पहले क्या सुनाई दिया?`, `पहले यह टुकड़ा दबाओ: ${piece}।`],
    next: (made: string, piece: string) => [`यह लग गया: ${made}। अब पूरा शब्द बोलो। आगे क्या आएगा?`, `अब यह टुकड़ा दबाओ: ${piece}।`],
    mixed: (piece: string) => [`टुकड़े उलट-पुलट हो गए! फिर से करो। पहले यह टुकड़ा दबाओ: ${piece}।`],
    built: (word: string) => [`वाह, तुमने शब्द बना लिया: ${word}! अब पढ़कर सुनाओ।`],
  },
} as const;

/** A piece as it is said: letters by their names, because two that stand together have no sound that the voice could say alone. */
const spoken = (piece: string) => (/^[a-z]{1,2}$/i.test(piece) && piece !== 'at' ? [...piece.toUpperCase()].join(' and ') : piece);

/** The pieces in their right order, and those that the child has put down so far. */
export function buildingAnswers(language: HelpLanguage, pieces: readonly string[], placed: readonly string[]): readonly string[] {
  const words = says[language];
  const word = pieces.join('');
  const made = placed.join('');
  if (made === word) return words.built(word);
  if (!word.startsWith(made)) return words.mixed(spoken(pieces[0]!));
  const next = spoken(pieces[placed.length]!);
  return made ? words.next(placed.map(spoken).join(', '), next) : words.first(word, next);
}

/** The tiles that the child has placed stand last in what the app tells of its step. */
export const placedTiles = (revision: string, tiles: readonly string[]) =>
  (revision.split('/')[2] ?? '').split(',').flatMap((tile) => (tile && tiles[Number(tile)]) || []);
