import { inHindiLetters } from '../../tools/voices/latinHindi';

/** What a child who asks a question wants. Indian children ask in English, in Hindi and in both at once. */
type Wish = 'meaning' | 'checking' | 'reading' | 'help' | 'wonder' | 'news';

/** The first that fits counts. Patterns know no word borders in Devanagari. */
const wishes: readonly (readonly [Wish, RegExp])[] = [
  ['meaning', /\b(mean|means|meaning)\b|मतलब|क्या होता|क्या होती/i],
  ['checking', /^(is|was) (it|this|that)\b|\b(right|correct)\b|सही|ठीक/i],
  ['reading', /\b(read|say|says|written|sounds?)\b|पढ़|बोल|लिखा/i],
  // What one does at a step, and what one says who can’t.
  [
    'help',
    /\b(tap|press\w*|touch|drag|put|choose|help|hint|show|start|try|tried|tell me|how to|understand\w*|confused?|forgot|know)\b|दब|रख|चुन|छू|खींच|करूँ|करूं|करु|करना|कर्न|करके|कर दो|करो|कौन ?सा|कोन्स|समझ|आता|पता|मालूम|बता|भूल|मदद|अटक|हिंट|मिल नहीं|नहीं (हो|मिल|हुआ)|हो ही नहीं|शुरू|फिर से/i,
  ],
  ['wonder', /\b(why|who|where|when|how (many|big|old|far|long))\b|क्यों|कौन है|कहाँ|कब /i],
  // Questions about somebody there.
  ['help', /^(is|are|do|does|did|can|will|should)\b|\b(what|which|how|whose|he|she|his|her|him)\b|क्या|कैसे|कितन|किस|[इउ]स्?[केी]/i],
];

export const wordsOf = (text: string) => new Set(text.toLowerCase().match(/[\p{L}\p{M}]+/gu) ?? []);
const ofAnyStep = wordsOf('this it that letter word answer one do yeh ye isme ab akshar shabd यह ये इस इसे अब अक्षर शब्द जवाब');

/** Who speaks of nothing that the step has asks about the wide world, or tells something of its own. */
export function wishOf(question: string, step: readonly string[]): Wish {
  const said = `${question} ${inHindiLetters(question)}`;
  const wish = wishes.find(([, pattern]) => pattern.test(said))?.[0] ?? 'news';
  if (wish !== 'wonder' && wish !== 'news') return wish;
  const known = wordsOf(step.join(' '));
  const aboutStep = wordsOf(question).size < 4 || [...wordsOf(said)].some((word) => ofAnyStep.has(word) || (word.length > 3 && known.has(word)));
  return aboutStep ? 'help' : wish;
}
