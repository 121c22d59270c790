import { inHindiLetters } from '../../tools/voices/latinHindi';
import { anyOf, finds, plainWords } from './phrases';

/** What a child who asks a question wants. Indian children ask in English, in Hindi and in both at once. */
type Wish = 'meaning' | 'checking' | 'reading' | 'help' | 'wonder' | 'news';

/** The first that fits counts. */
const wishes: readonly (readonly [Wish, RegExp])[] = [
  ['meaning', finds(anyOf('mean, means, meaning, मतलब, क्या होता, क्या होती'))],
  ['checking', finds(`(?<=^ )${anyOf('is it, is this, is that, was it, was this, was that')}`, anyOf('right, correct, सही, ठीक'))],
  ['reading', finds(anyOf('read, say, says, written, sound, sounds, पढ़…, बोल…, लिखा'))],
  // What one does at a step, and what one says who can’t.
  [
    'help',
    finds(
      anyOf(`tap, press…, touch, drag, put, choose, start, try, tried, help, hint, show, tell me, how to, understand…, confuse…, forgot, know,
        दब…, रख…, चुन…, छूना, छूऊँ, छू रह…, खींच…, शुरू, फिर से, करना, करूँ, करु, करके, करो, कर दो, कौन सा, कौनसा, कोनसा, समझ…, आता, पता, मालूम, बता…, भूल…, मदद, हिंट, अटक…, कन्फ्यूज…, गलत, मिल नहीं, हो ही नहीं, नहीं हो, नहीं हुआ, नहीं मिल…`),
    ),
  ],
  ['wonder', finds(anyOf('why, who, where, when, how many, how big, how old, how far, how long, क्यों, क्योंकि, कौन है, कहाँ, कब'))],
  // Questions about somebody there.
  [
    'help',
    finds(`(?<=^ )${anyOf('is, are, do, does, did, can, will, should')}`, anyOf('what, which, how, whose, he, she, his, her, him, क्या, कैसे, कितन…, किस…, इसके, इसकी, इसको, उसके, उसकी, उसको')),
  ],
];

export const wordsOf = (text: string) => new Set(text.toLowerCase().match(/[\p{L}\p{M}]+/gu) ?? []);
const ofAnyStep = wordsOf('this it that letter word answer one do yeh ye isme ab akshar shabd यह ये इस इसे अब अक्षर शब्द जवाब');

/** Who speaks of nothing that the step has asks about the wide world, or tells something of its own. */
export function wishOf(question: string, step: readonly string[]): Wish {
  const hindi = inHindiLetters(question);
  const said = [question, hindi].map((one) => ` ${plainWords(one).join(' ')} `);
  const wish = wishes.find(([, pattern]) => said.some((one) => pattern.test(one)))?.[0] ?? 'news';
  if (wish !== 'wonder' && wish !== 'news') return wish;
  const known = wordsOf(step.join(' '));
  const aboutStep = wordsOf(question).size < 4 || [...wordsOf(`${question} ${hindi}`)].some((word) => ofAnyStep.has(word) || (word.length > 3 && known.has(word)));
  return aboutStep ? 'help' : wish;
}
