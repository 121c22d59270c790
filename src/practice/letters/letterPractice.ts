/** One group of letters being practised, a letter at a time. Every move ends the voice: it speaks only when it is asked to. */
interface LetterPractice {
  place: number;
  /** On the writing pad instead of the picture card. */
  writing: boolean;
  speaking: boolean;
  /** Counts the times that the voice was asked for, so that the same letter is heard again. */
  listens: number;
  /** What covers the letter: help, the groups, or the group's letters from this page on. */
  panel: 'help' | 'groups' | number | null;
}

export type LetterMove =
  | { type: 'listen' | 'hush' | 'previous' | 'help' | 'groups' | 'close' }
  | { type: 'next'; letters: number }
  | { type: 'letter'; place: number }
  | { type: 'letters'; page: number }
  | { type: 'mode'; writing: boolean };

export const practiceStart = (writing: boolean): LetterPractice => ({ place: 0, writing, speaking: false, listens: 0, panel: null });

export function practiseLetters(now: LetterPractice, move: LetterMove): LetterPractice {
  const quiet = { ...now, speaking: false };
  const at = (place: number): LetterPractice => ({ ...quiet, place, panel: null });
  switch (move.type) {
    case 'listen':
      return { ...now, speaking: true, listens: now.listens + 1 };
    case 'hush':
      return quiet;
    case 'previous':
      return at(Math.max(0, now.place - 1));
    case 'next':
      return now.place < move.letters - 1 ? at(now.place + 1) : { ...quiet, panel: 'groups' };
    case 'letter':
      return at(move.place);
    case 'mode':
      return { ...quiet, writing: move.writing };
    case 'letters':
      return { ...quiet, panel: move.page };
    case 'help':
    case 'groups':
      return { ...quiet, panel: move.type };
    case 'close':
      return { ...quiet, panel: null };
  }
}

interface Window {
  width: number;
  height: number;
  fontScale: number;
}

/** How a letter uses its window. */
export function letterRoom({ width, height, fontScale }: Window, hasPicture: boolean) {
  const wide = width > height && width >= 580;
  const painted = !wide && height > 620 && fontScale <= 1.35 && hasPicture;
  return {
    /** Its buttons stand beside it. */
    wide,
    /** The picture has a scene of its own, with the letter in its corner. */
    painted,
    pictureSize: Math.round(painted ? Math.min(315, width * 0.7, height * 0.3) : Math.min(wide ? 180 : 150, width * 0.4, height * 0.34)),
    /** There is too little room for the pad, so that it scrolls. */
    compact: fontScale > 1.25 || height < (wide ? 350 : 590),
    lettersOnPage: fontScale > 1.3 || height < 650 ? 9 : 12,
  };
}
