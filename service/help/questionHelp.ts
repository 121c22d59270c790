/** How a kind teacher helps with any question that has its own hint. */
import type { HelpLanguage } from './helpQuestion';

const says = {
  en: {
    found: (why: string) => `Yes, you found it! ${why}`,
    share: 'Which basket has the fewest? Give it one more, from the tray or from the fullest.',
    outside: ['Put the phone down and try it with your hands. I will wait.', 'Ask somebody at home to try it with you.'],
  },
  hi: {
    found: (why: string) => `हाँ, तुमने ढूँढ लिया! ${why}`,
    share: 'सबसे कम किस टोकरी में हैं? थाली से, या सबसे भरी टोकरी से, उसे एक और दो।',
    outside: ['फ़ोन रख दो और अपने हाथों से करके देखो। मैं इंतज़ार करती हूँ।', 'घर में किसी को साथ करने के लिए बुलाओ।'],
  },
} as const;

/** For a child who didn’t hear it all, or has forgotten it. */
export const onceMore = {
  en: (prompt: string) => `I say it once more, slowly. ${prompt}`,
  hi: (prompt: string) => `एक बार और, धीरे-धीरे। ${prompt}`,
} as const;

/** The hint comes first, but last where the app itself has just said it. */
export const withHint = (hint: string, others: readonly string[], heard: boolean) => (heard ? [...others, hint] : [hint, ...others]);

interface Asked {
  question: { prompt: string; hint: string; explanation: string };
  solved: boolean;
  /** The child has heard the hint, since it asked for it or went wrong. */
  hinted: boolean;
  /** Things are shared out in place of an answer. */
  shares: boolean;
}

export function questionAnswers(language: HelpLanguage, { question: { prompt, hint, explanation }, solved, hinted, shares }: Asked) {
  const words = says[language];
  if (solved) return [words.found(explanation)];
  return withHint(hint, [...(shares ? [words.share] : []), onceMore[language](prompt)], hinted);
}

/** For what is tried away from the screen. */
export const outside = (language: HelpLanguage, away: string) => [away, ...says[language].outside];
