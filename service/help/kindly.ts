import type { HelpQuestion } from './helpQuestion';
import { wishOf } from './wish';

const says = {
  en: {
    comfort: ['Oh dear! Tell your grown-up now. I will wait right here.', 'Go to your grown-up. The lesson can wait.'],
    wonder: ['What a good question! Ask it at home tonight.', 'I wonder about that too! Ask a grown-up later.'],
  },
  hi: {
    comfort: ['अरे! अभी अपने बड़े को बताओ। मैं यहीं हूँ।', 'अपने बड़े के पास जाओ। पाठ रुक सकता है।'],
    wonder: ['वाह, कितना अच्छा सवाल! इसे रात को घर में पूछना।', 'यह तो मैं भी सोचती हूँ! किसी बड़े से पूछेंगे।'],
  },
} as const;

/** A child who is unwell needs no lesson, and one who thinks of the wide world is led back gently. */
export function answerKindly({ scope, question }: HelpQuestion, texts: readonly string[], answers: readonly string[]): readonly string[] {
  const { comfort, wonder } = says[scope.language];
  const wish = wishOf(question, texts);
  if (wish === 'comfort') return comfort;
  return wish === 'wonder' ? wonder.map((line, place) => `${line} ${answers[place % answers.length]}`) : answers;
}
