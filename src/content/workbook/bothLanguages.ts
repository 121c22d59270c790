/**
 * Keeps one text in English and Hindi together, so neither can be left out.
 */
export interface BothLanguages {
  en: string;
  /** In Devanagari. */
  hi: string;
}

/**
 * English comes first; both are plain strings, so the compiler accepts them swapped.
 */
export const both = (en: string, hi: string): BothLanguages => ({ en, hi });
