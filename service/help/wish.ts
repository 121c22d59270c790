/** What a child who asks a question wants. Indian children ask in English, in Hindi and in both at once. */
type Wish = 'comfort' | 'meaning' | 'checking' | 'reading' | 'wonder' | 'help';

/** The first that fits counts. Patterns know no word borders in Devanagari. */
const wishes: readonly (readonly [Wish, RegExp])[] = [
  ['comfort', /\b(sad|cry|crying|hurts?|hurting|scared|afraid|hungry|thirsty|potty|toilet|bathroom|washroom|susu|dard|dar lag|bhookh)\b|रो रह|दर्द|चोट|डर लग|भूख|प्यास|सुसु|बाथरूम|टॉयलेट/i],
  ['meaning', /\b(mean|means|meaning|matlab|kya hota|kya hoti)\b|मतलब|क्या होता|क्या होती/i],
  ['checking', /^(is|was) (it|this|that)\b|\b(right|correct|sahi|theek)\b|सही|ठीक है/i],
  ['reading', /\b(read|say|says|written|sounds?|padh\w*|bol\w*|likha)\b|पढ़|बोल|लिखा/i],
  ['wonder', /\b(why|who|where|when|how (many|big|old|far|long)|kyu\w*|kaun|kahan|kahaan|kab)\b|क्यों|कौन है|कहाँ|कब /i],
];

export const wordsOf = (text: string) => new Set(text.toLowerCase().match(/[\p{L}\p{M}]+/gu) ?? []);
const ofAnyStep = wordsOf('this it that letter word answer one do yeh ye isme ab akshar shabd यह ये इस इसे अब अक्षर शब्द जवाब');

/** A whole question that has nothing to do with the texts of the step is about the wide world. */
export function wishOf(question: string, step: readonly string[]): Wish {
  const wish = wishes.find(([, pattern]) => pattern.test(question))?.[0] ?? 'help';
  if (wish !== 'wonder') return wish;
  const asked = [...wordsOf(question)];
  const known = wordsOf(step.join(' '));
  const aboutStep = asked.length < 4 || asked.some((word) => ofAnyStep.has(word) || (word.length > 3 && known.has(word)));
  return aboutStep ? 'help' : wish;
}
