import type { HelpQuestion } from './helpQuestion';
import { troubleIn } from './trouble';
import { wishOf } from './wish';

const says = {
  en: {
    care: ['Oh dear! Tell your grown-up now. I will wait right here.', 'Go to your grown-up. The lesson can wait.'],
    company: ['Stay there, and call your grown-up out loud. I am with you.', 'Call for your grown-up, as loud as you can. The lesson can wait.'],
    safety: ['That is not all right. Go to a grown-up you trust, and tell them now.', 'Tell a grown-up who is kind to you. They will help you. The lesson can wait.'],
    news: ['Do you need a grown-up? Then go to them now.', 'If something is wrong, tell a grown-up right away.'],
    wonder: ['What a good question! Ask it at home tonight.', 'I wonder about that too! Ask a grown-up later.'],
  },
  hi: {
    care: ['अरे! अभी अपने बड़े को बताओ। मैं यहीं हूँ।', 'अपने बड़े के पास जाओ। पाठ रुक सकता है।'],
    company: ['वहीं रुको, और अपने बड़ों को ज़ोर से पुकारो। मैं यहीं हूँ।', 'अपने बड़ों को ज़ोर-ज़ोर से आवाज़ दो। पाठ रुक सकता है।'],
    safety: ['यह ठीक बात नहीं है। जिस बड़े पर तुम्हें भरोसा है, उन्हें अभी बताओ।', 'जो बड़े तुमसे प्यार से बात करते हैं, उन्हें बताओ। पाठ रुक सकता है।'],
    news: ['किसी बड़े की ज़रूरत है? तो अभी उनके पास जाओ।', 'कुछ परेशानी हो, तो अभी किसी बड़े को बताओ।'],
    wonder: ['वाह, कितना अच्छा सवाल! इसे रात को घर में पूछना।', 'यह तो मैं भी सोचती हूँ! किसी बड़े से पूछेंगे।'],
  },
} as const;

/** A child who is unwell needs no lesson. One who thinks of the wide world, or tells what has nothing to do with the step, is led back gently. */
export function answerKindly({ scope, question }: HelpQuestion, texts: readonly string[], answers: readonly string[]): readonly string[] {
  const words = says[scope.language];
  const need = troubleIn(question, texts);
  if (need) return words[need];
  const wish = wishOf(question, texts);
  return wish === 'wonder' || wish === 'news' ? words[wish].map((line, place) => `${line} ${answers[place % answers.length]}`) : answers;
}
