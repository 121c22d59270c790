/** No screen shows this yet. One open question about the story of the second week, to talk over with a grown-up. */
import type { TextPair } from '../content/weekly/activity';

/**
 * Kept in a Map so that a class level without an entry gives undefined, even one that happens to
 * spell a property which plain objects inherit, such as “constructor”.
 */
const questions: ReadonlyMap<string, TextPair> = new Map(
  Object.entries({
    'class-2': {
      en: 'What did she do first, and what came next? Why might she check the soil again tomorrow?',
      hi: 'उसने पहले क्या किया, फिर क्या किया? वह कल मिट्टी को फिर से क्यों देखेगी?',
    },
    'class-3': {
      en: 'What do you think happened to the plant? Which words of the story gave you that idea? Tell a grown-up why they matter.',
      hi: 'तुम्हें क्या लगता है, पौधे को क्या हुआ? कहानी की किस बात से ऐसा लगा? किसी बड़े को बताओ कि वह बात क्यों ज़रूरी है।',
    },
    'class-4': {
      en: 'Which part did somebody see, and which part explains it? Could anything other than water have changed the leaves?',
      hi: 'कौन-सी बात आँखों से देखी गई, और कौन-सी बात उसका कारण बताती है? क्या पानी के अलावा किसी और चीज़ से भी पत्तियाँ बदल सकती थीं?',
    },
    'class-5': {
      en: 'Think of two reasons for what happened. What would you look at next to test one of them fairly? And what does the story not prove?',
      hi: 'जो हुआ, उसके दो कारण सोचो। उनमें से एक को ठीक से परखने के लिए आगे क्या देखोगे? और कौन-सी बात इस कहानी से साबित नहीं होती?',
    },
  }),
);

/**
 * Gives an empty string when the id doesn't fit or the class has no question. “w2-story-hindi”
 * fits; “w2-hindi” doesn't, because the pattern wants a hyphen after “w2” and another before the
 * language. The ending of the id only decides whether there is a question: its language follows
 * `language`, and whatever isn't “hi” gets English.
 */
export const weeklyReflection = (id: string, classLevel: string, language: string) =>
  /^w2-.*-(?:english|hindi)$/.test(id) ? (questions.get(classLevel)?.[language === 'hi' ? 'hi' : 'en'] ?? '') : '';
