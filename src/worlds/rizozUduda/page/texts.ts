/*
 * Holds the fixed wording of the page, with an English and a Hindi text for each entry.
 */
import type { Words } from '../lessons';

/**
 * `satisfies` checks each entry against `Words` but keeps the exact keys, so reading a misspelt
 * one fails to compile.
 */
export const texts = {
  world: { en: 'Rizoz Ududa', hi: 'गणित की दुनिया' },
  learningZone: { en: 'Learning Zone', hi: 'सीखने की दुनिया' },
  ages: { en: 'Age journey', hi: 'उम्र के पड़ाव' },
  age: { en: 'Age', hi: 'उम्र' },
  completed: { en: 'Completed', hi: 'पूरा' },
  hearAgain: { en: 'Hear again', hi: 'फिर सुनो' },
  tryAgain: { en: 'Try again', hi: 'फिर खेलो' },
  touchPlace: { en: 'Now touch its place.', hi: 'अब इसकी जगह छुओ।' },
  miss: { en: 'Look again. Try another piece.', hi: 'फिर देखो। दूसरा टुकड़ा आज़माओ।' },
  tenFirst: { en: 'Start with a bundle of ten.', hi: 'पहले दस का समूह रखो।' },
  half: { en: 'Two quarters make one half.', hi: 'दो चौथाई मिलकर आधा बनाते हैं।' },
} satisfies Record<string, Words>;
