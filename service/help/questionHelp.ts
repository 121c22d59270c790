/** How a kind teacher helps with any question that has its own hint. */
import type { HelpLanguage } from './helpQuestion';

const says = {
  en: {
    found: (why: string) => `Yes, you found it! ${why}`,
    slowly: (prompt: string) => `Let’s read it together, slowly. ${prompt}`,
    share: 'Give one to each basket, then one more to each. Stop when the tray is empty.',
    outside: ['Put the phone down and try it with your hands. I will wait.', 'Ask somebody at home to try it with you.'],
  },
  hi: {
    found: (why: string) => `हाँ, तुमने ढूँढ लिया! ${why}`,
    slowly: (prompt: string) => `चलो, साथ में धीरे-धीरे पढ़ें। ${prompt}`,
    share: 'हर टोकरी में एक-एक रखो, फिर एक-एक और। जब थाली खाली हो जाए, तब रुको।',
    outside: ['फ़ोन रख दो और अपने हाथों से करके देखो। मैं इंतज़ार करती हूँ।', 'घर में किसी को साथ करने के लिए बुलाओ।'],
  },
} as const;

interface Asked {
  question: { prompt: string; hint: string; explanation: string };
  /** What was taught before it. */
  teaching: string;
  solved: boolean;
  /** Things are shared out in place of an answer. */
  shares: boolean;
}

export function questionAnswers(language: HelpLanguage, { question: { prompt, hint, explanation }, teaching, solved, shares }: Asked) {
  const words = says[language];
  if (solved) return [words.found(explanation)];
  return [hint, ...(shares ? [words.share] : []), teaching, words.slowly(prompt)];
}

/** For what is tried away from the screen. */
export const outside = (language: HelpLanguage, away: string) => [away, ...says[language].outside];
