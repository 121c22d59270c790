/*
 * Decides whether a child's question gets the answers of its step, and in what wrapping. Trouble
 * found in the question outranks all else and gets lines without any lesson in them. After that, a
 * question that wanders off gets a friendly opening before the step's answers, and others get
 * those answers unchanged. The helpers work out their answers first and pass them in with the
 * words of the step.
 */
import type { HelpQuestion } from './helpQuestion';
import { troubleIn } from './trouble';
import { wishOf } from './wish';

/**
 * The keys are the very names that `troubleIn` and `wishOf` return, so a new one needs its lines
 * in both languages.
 */
const says = {
  en: {
    care: ['Oh dear! Tell your grown-up now. I will wait right here.', 'Go to your grown-up. The lesson can wait.'],
    company: ['Stay there, and call out for your grown-up. I am with you.', 'Call for your grown-up, as loud as you can. The lesson can wait.'],
    safety: ['Nobody should do that to you. Tell a grown-up you trust, right now.', 'It is good that you told me. Now tell a grown-up who is kind to you.'],
    news: ['I am glad you told me. Now tell your grown-up.', 'Go and tell that to your grown-up, too.'],
    wonder: ['What a good question! Ask it at home tonight.', 'I wonder about that too! Ask a grown-up later.'],
  },
  hi: {
    care: ['अरे! अभी अपने बड़े को बताओ। मैं यहीं हूँ।', 'अपने बड़े के पास जाओ। पाठ रुक सकता है।'],
    company: ['वहीं रुको, और अपने बड़ों को ज़ोर से पुकारो। मैं यहीं हूँ।', 'अपने बड़ों को ज़ोर-ज़ोर से आवाज़ दो। पाठ रुक सकता है।'],
    safety: ['ऐसा किसी को नहीं करना चाहिए। जिस बड़े पर तुम्हें भरोसा है, उन्हें अभी बताओ।', 'अच्छा किया, जो मुझे बताया। अब उन बड़ों को बताओ, जो तुमसे प्यार से बात करते हैं।'],
    news: ['अच्छा किया, जो मुझे बताया। अब अपने बड़े को भी बताओ।', 'जाओ, यह बात अपने बड़े को भी बताओ।'],
    wonder: ['वाह, कितना अच्छा सवाल! इसे रात को घर में पूछना।', 'यह तो मैं भी सोचती हूँ! किसी बड़े से पूछेंगे।'],
  },
} as const;

/** A child who is unwell needs no lesson. One who thinks of the wide world, or tells what has nothing to do with the step, is led back gently. */
export function answerKindly({ scope, question }: HelpQuestion, texts: readonly string[], answers: readonly string[]): readonly string[] {
  const words = says[scope.language];
  const need = troubleIn(question, texts);
  if (need) return words[need];
  const wish = wishOf(question, [...texts, ...answers]);
  // There must be at least one answer. A single one follows both openings; of three, only the
  // first two are used.
  return wish === 'wonder' || wish === 'news' ? words[wish].map((line, place) => `${line} ${answers[place % answers.length]}`) : answers;
}
