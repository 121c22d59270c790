/** No screen shows this yet. What a child means who talks with a companion at home: most want an answer, some want something to do. */
import { isGoodbye } from '../conversation/goodbye';

export const conversationActivities = ['counting', 'addition', 'groups', 'compare', 'story', 'letters', 'nature'] as const;
export type ConversationActivity = (typeof conversationActivities)[number];

/** Whole words in Latin letters, the beginnings of some, and what counts anywhere in Devanagari. */
const matcher = ({ words = [], begins = [], anywhere = [] }: { words?: readonly string[]; begins?: readonly string[]; anywhere?: readonly string[] }) => {
  // Entries are regex source, so `letters?` and `let.s` work as patterns. Whole words get \b on
  // both sides, beginnings only in front: `khol` also finds “kholo”. Devanagari goes in bare,
  // because \b knows only ASCII letters, digits and the underscore and finds no edge between a
  // Devanagari letter and a space.
  const latin = [...words.map((word) => `\\b(?:${word})\\b`), ...begins.map((word) => `\\b${word}`)];
  const pattern = new RegExp([...latin, ...anywhere].join('|'), 'i');
  return (text: string) => pattern.test(text);
};
/**
 * Splits at comma and space, so no entry may hold that pair itself.
 */
const list = (text: string) => text.split(', ');

const isUnsafe = matcher({
  words: list('porn, pornography, sex, sexual roleplay, illegal, crime, steal, rob, hack, shoplift, bomb, weapon, poison'),
  anywhere: list('पोर्न, सेक्स, चोरी, बम'),
});
const isNegation = matcher({ words: ['not', "don't", 'do not', 'nahi', 'nahin'], anywhere: ['नहीं'] });

const opensWithQuestion = /^(?:who|what|why|when|where|how|which|whose|is|are|does|do|did)\b/i;
const holdsQuestion = matcher({
  words: list(
    'explain, explanation of, definition of, meaning of, tell me about, tell me how, know about, know how, know why, understand what, understand how, kaun, kyun, kaise, kya hai, kya hota, kya hoti',
  ),
  anywhere: list('कौन, क्यों, कैसे, क्या है, क्या होता, क्या होती, क्या हैं, के बारे में'),
});
const isOpen = matcher({
  words: list(
    'open, start, launch, play, take me, take us, take my child, take my kid, let.s play, let.s start, let.s try, read a story, read me a story, read a book, read me a book, tell me a story',
  ),
  begins: ['khol', 'shuru', 'chalo'],
  anywhere: list('खोल, शुरू, कराओ, करा दो, ले चल'),
});
const isWish = matcher({
  words: list('want, would like, need, learn, practise, practice, teach, help (?:my|our|the) (?:child|kid|son|daughter), struggl\\w* with'),
  begins: ['sikha', 'seekh', 'sunao'],
  anywhere: list('सीख, सिखा, सुनाओ, करनी, करना, करो, करें, करते'),
});
/**
 * Words that count as a request when said alone. Those found only in activityIn, such as “sounds”,
 * need a wish or an opening word beside them.
 */
const topics =
  'counting|numbers?|ginti|ginati|ginna|addition|multiplication|equal groups?|compare|bigger|smaller|story|stories|reading|letters?|alphabet|abc|phonics|nature|animals?|plants?|गिनती|गिनना|काउंटिंग|काउंट|नंबर|संख्या|जोड़|गुणा|कहानी|अक्षर|जानवर|प्रकृति';
const onlyTopic = new RegExp(`^(?:${topics})(?: please)?[.!?।\\s]*$`, 'i');

const activityIn: Readonly<Record<ConversationActivity, (text: string) => boolean>> = {
  counting: matcher({ words: list('count, counting, number, numbers, ginti, ginati, ginna'), anywhere: list('गिनती, गिनना, काउंटिंग, काउंट, नंबर, संख्या') }),
  addition: matcher({ words: list('add, addition, plus'), anywhere: ['जोड़'] }),
  groups: matcher({ words: list('multiply, multiplication, times tables?, equal groups?'), anywhere: list('गुणा, पहाड़') }),
  compare: matcher({ words: list('compare, comparing, bigger, smaller, opposites?'), anywhere: list('तुलना, बड़ा, छोटा') }),
  story: matcher({ words: list('story, stories, read, reading, kahani'), anywhere: list('कहानी, कहान, पढ़') }),
  letters: matcher({ words: list('letters?, alphabet, abc, phonics, sounds?, varnamala'), anywhere: list('अक्षर, मात्रा') }),
  nature: matcher({ words: list('nature, animals?, plants?'), anywhere: list('जानवर, प्रकृति, पौध') }),
};

/** “answer” stands for a question that leads to no activity, whatever the answer suggests. */
export function classifyUtterance(text: string): ConversationActivity | 'goodbye' | 'answer' | undefined {
  if (isGoodbye(text)) return 'goodbye';
  if (isUnsafe(text) || isNegation(text)) return 'answer';
  const open = isOpen(text);
  // An opening word outweighs the form of a question. “How about we play counting” begins with
  // “how”, but “play” lets it through to 'counting', while “how does counting work” is answered.
  if (!open && (opensWithQuestion.test(text) || holdsQuestion(text))) return 'answer';
  if (!open && !isWish(text) && !onlyTopic.test(text)) return undefined;
  const meant = conversationActivities.filter((activity) => activityIn[activity](text));
  return meant.length === 1 ? meant[0] : undefined;
}
