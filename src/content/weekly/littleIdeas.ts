/** The little ideas of the learning step: what is shown and said before the questions. */
import type { ClassLevel } from '../../account/profileRules';
import type { Slot, TextPair, WeeklyActivity, WeeklyQuestion } from './activity';
import { activityPlace, lastWeek } from './place';

/**
 * One worked example for class-2 numbers. classTwoModels picks it for a question, littleIdeas
 * wraps it, and weeklyModelLine speaks its narration.
 */
export interface ClassTwoModel {
  /**
   * The same word is the key of the entry in models. The first three kinds have a word list in
   * modelWords; 'place-value' has none, because it is what remains when no list matches.
   */
  kind: 'shape' | 'sharing' | 'subtraction' | 'place-value';
  title: TextPair;
  example: TextPair;
  narration: TextPair;
}

/**
 * ideaOf can arrive at each of these except 'sharing', which comes only from the lists in
 * fixedIdeas. The kinds of ClassTwoModel are a separate set, although 'shape' and 'sharing' occur
 * in both.
 */
export type NumberIdea = 'count' | 'compare' | 'join' | 'take-away' | 'sequence' | 'shape' | 'sharing';

/** One of the ideas that a numbers activity shows one after another. */
export interface LittleIdea {
  /**
   * littleIdeas fills exactly one of the two fields: this one for class-2, numberKind for the
   * younger classes. If weeklyModelLine is given both, the model wins.
   */
  model?: ClassTwoModel;
  numberKind?: NumberIdea;
}

/**
 * isEarlyNumberActivity spells these classes out again as plain strings, so a change to this list
 * does not reach it.
 */
const young: readonly ClassLevel[] = ['nursery', 'lkg', 'ukg'];

/** Activities of other kinds have one idea, which is the same in all their classes. */
const sharedIdeas: readonly { weeks: readonly number[]; classes: readonly ClassLevel[]; slots: readonly Slot[]; idea: 'first-sounds' | 'pattern' | 'plant' | 'shadow' }[] = [
  { weeks: [2], classes: young, slots: ['english', 'hindi'], idea: 'first-sounds' },
  { weeks: [1, 2, 3], classes: [...young, 'class-1', 'class-2'], slots: ['pattern'], idea: 'pattern' },
  { weeks: [1], classes: [...young, 'class-1', 'class-2'], slots: ['notice'], idea: 'plant' },
  { weeks: [2], classes: ['class-1', 'class-2'], slots: ['notice'], idea: 'shadow' },
];

/**
 * The rows do not overlap, so at most one can match and their order has no effect. A notice
 * activity of week 2 gives 'shadow' in class-1, but in lkg no row matches and the result is
 * undefined.
 */
export function sharedIdea(id: string) {
  const place = activityPlace(id);
  return place && sharedIdeas.find(({ weeks, classes, slots }) => weeks.includes(place.week) && classes.includes(place.classId) && slots.includes(place.slot))?.idea;
}

/**
 * True for weeks 1 to 3 only. For later pattern activities weeklyModelLine looks at the slot
 * instead.
 */
export const isWeeklyPattern = (id: string) => sharedIdea(id) === 'pattern';
export const isPlantObservation = (id: string) => sharedIdea(id) === 'plant';
export const isShadowInvestigation = (id: string) => sharedIdea(id) === 'shadow';

/** Each model works with numbers of its own, never with those of the question. */
const models: Readonly<Record<ClassTwoModel['kind'], ClassTwoModel>> = {
  shape: {
    kind: 'shape',
    title: { en: 'Compare equal sides', hi: 'बराबर भुजाएँ पहचानो' },
    example: { en: 'Three equal sides', hi: 'तीन बराबर भुजाएँ' },
    narration: {
      en: 'Here is a different shape. Its three sides are the same length. Trace each edge once, then compare the shapes in your question.',
      hi: 'यह एक अलग आकृति है। इसकी तीनों भुजाएँ बराबर लंबाई की हैं। हर भुजा पर एक बार उँगली फेरो, फिर सवाल की आकृतियों की तुलना करो।',
    },
  },
  sharing: {
    kind: 'sharing',
    title: { en: 'Share one at a time', hi: 'एक-एक करके बाँटो' },
    example: { en: '8 counters → 4 in each group', hi: '8 गोटियाँ → हर समूह में 4' },
    narration: {
      en: 'Let’s try a different example. Share eight counters equally between two friends. Give one to each friend in turn.',
      hi: 'एक नया उदाहरण करते हैं। आठ गोटियाँ दो दोस्तों में बराबर बाँटो। बारी-बारी से हर दोस्त को एक गोटी दो।',
    },
  },
  subtraction: {
    kind: 'subtraction',
    title: { en: 'Take away tens and ones', hi: 'दहाइयाँ और इकाइयाँ घटाओ' },
    example: { en: '54 − 12 = 42', hi: '54 − 12 = 42' },
    narration: {
      en: 'Start with fifty-four: five tens and four ones. Take away one ten and two ones. Four tens and two ones stay.',
      hi: 'चौवन से शुरू करो: पाँच दहाइयाँ और चार इकाइयाँ। एक दहाई और दो इकाइयाँ हटाओ। चार दहाइयाँ और दो इकाइयाँ बचती हैं।',
    },
  },
  'place-value': {
    kind: 'place-value',
    title: { en: 'Bundle tens, then count ones', hi: 'दहाइयाँ बाँधो, फिर इकाइयाँ गिनो' },
    example: { en: '26 + 12 = 38', hi: '26 + 12 = 38' },
    narration: {
      en: 'Try a new example: twenty-six plus twelve. Two tens and one ten make three tens. Six ones and two ones make eight ones.',
      hi: 'एक नया उदाहरण: 26 और 12 जोड़ो। दो दहाइयाँ और एक दहाई, तीन दहाइयाँ होती हैं। छह इकाइयाँ और दो इकाइयाँ, आठ इकाइयाँ होती हैं।',
    },
  },
};

/** The first row with a word in the question decides. Hindi letters with a dot below are written as letter and dot. */
const modelWords = [
  ['shape', ['shape', 'side', 'corner', 'आकार', 'भुज', 'कोण']],
  ['sharing', ['share', 'equally', 'each', 'between', 'among', 'divide', '÷', 'बराबर', 'बाँट', 'दोस्त']],
  ['subtraction', ['minus', 'subtract', 'take away', 'left', 'remain', 'give away', '−', 'घट', 'हट', 'बचे', 'बाकी']],
] as const;

/**
 * The result has one model for each question, in the same order. Questions of one kind get the
 * very same object out of models, so a caller must not change it in place.
 */
export const classTwoModels = ({ questions }: WeeklyActivity) =>
  questions.map(({ prompt }) => {
    // Lower case lets a “Share” at the start of a sentence match 'share'. Only the prompt is read
    // here, whereas ideaOf reads the scene as well.
    const text = prompt.toLowerCase();
    // A word also matches inside a longer one: 'side' finds “sides” and 'भुज' finds “भुजाएँ”. Row
    // order settles mixed prompts: “Share 8 sweets equally. How many are left?” has words from the
    // sharing and the subtraction rows, and becomes sharing because that row stands first.
    const row = modelWords.find(([, words]) => words.some((word) => text.includes(word)));
    // A prompt such as “23 + 14 = ?” matches no row, so it gets the model for tens and ones.
    return models[row?.[0] ?? 'place-value'];
  });

/**
 * Ideas set by hand, by position: the third question of w4-lkg-numbers gets 'take-away'. An id
 * listed here skips ideaOf altogether, so rewording, reordering or adding questions in such an
 * activity changes nothing until its list is changed too.
 */
const fixedIdeas: Readonly<Record<string, readonly NumberIdea[]>> = {
  'w4-nursery-numbers': ['count', 'count', 'compare'],
  'w4-lkg-numbers': ['count', 'join', 'take-away'],
  'w4-ukg-numbers': ['join', 'join', 'sharing'],
  'w4-class-1-numbers': ['join', 'join', 'take-away'],
  'w5-class-1-numbers': ['sharing', 'join', 'take-away'],
  'w6-class-1-numbers': ['join', 'take-away', 'sharing'],
};

/**
 * Tried from top to bottom, and the first match wins. The patterns are in lower case because
 * ideaOf lowers the text first. They carry no g flag, since with one test() would remember its
 * position from call to call. The sign − is the real minus, so “5 - 2” with a hyphen needs some
 * other word to count as taking away.
 */
const ideaWords: readonly (readonly [NumberIdea, RegExp])[] = [
  ['take-away', /give away|take away|pick \w|eats? \d|how many remain|how many are left|still in your basket|minus|−|हटाओ|बचे|घट/],
  ['compare', /which group has (?:more|fewer|less)|which has (?:more|fewer)|which number is (?:greater|smallest)|किस समूह में ज\u093cयादा|कम समूह/],
  ['shape', /circle|shape|corner|triangle|वृत्त|आकार|कोण|त्रिभुज/],
];
/**
 * In JavaScript \b knows only ASCII letters, digits and the underscore as parts of words, so the
 * plus sign and the Hindi word stand outside it. A number with “more” needs one of the verbs right
 * after it: “2 more fly in” matches, “2 more apples” does not.
 */
const joining = /\b(?:add|plus)\b|\+|which two groups make|\b\d+ more (?:fly|come|make|arrive)|\bone more make\b|\btwo apples and one more\b|जोड\u093c/;
const following = /comes after|what comes next|what number comes|count(?:ing)? sequence|अगला अंक|इसके बाद/;

/**
 * Works from the wording, with the strongest clues first. The third nursery question of week 1,
 * “Which has more berries?”, matches the compare row, and “Which shape has three corners?” from
 * lkg matches the shape row. “How many stars can you see?” matches nothing and ends as 'count'.
 */
function ideaOf({ prompt, scene, event }: WeeklyQuestion): NumberIdea {
  // A telling word in the scene decides just as one in the prompt does, so editing either text can
  // change the idea that is shown.
  const text = `${prompt} ${scene}`.toLowerCase();
  const row = ideaWords.find(([, words]) => words.test(text));
  if (row) return row[0];
  // Reached only when no row matched: a question with arriving birds that asks how many are left
  // is still 'take-away'.
  if (event?.kind === 'birds-arrive' || joining.test(text)) return 'join';
  // Joining was tested before this, so “4 + 1, what comes next?” is 'join' and not 'sequence'.
  return following.test(text) ? 'sequence' : 'count';
}

export const earlyNumberKinds = ({ id, questions }: WeeklyActivity): readonly NumberIdea[] => fixedIdeas[id] ?? questions.map(ideaOf);

/**
 * Up to week 4 the class passed in decides, and the class in the id is not compared with it. After
 * week 4 both must be class-1, so ukg passes with a numbers activity of week 4 but not with one of
 * week 5.
 */
export function isEarlyNumberActivity(id: string, classLevel?: string) {
  const place = activityPlace(id);
  // An id without a place also leaves here, because its slot is undefined. The lines below can
  // therefore rely on place.
  if (place?.slot !== 'numbers' || place.week > lastWeek) return false;
  if (place.week > 4) return place.classId === 'class-1' && classLevel === 'class-1';
  // Without a class level the empty string is looked up, which is not in the list, so the answer
  // is false.
  return ['nursery', 'lkg', 'ukg', 'class-1'].includes(classLevel ?? '');
}

/** What a numbers activity shows before its questions, one idea for each of them. */
export function littleIdeas(activity: WeeklyActivity, classId: string): readonly LittleIdea[] {
  const place = activityPlace(activity.id);
  // Only weeks 1 to 3 have models. From week 4 on a class-2 activity goes to the next line, where
  // isEarlyNumberActivity turns class-2 down and the result is an empty list.
  if (classId === 'class-2' && place?.classId === 'class-2' && place.slot === 'numbers' && place.week < 4) return classTwoModels(activity).map((model) => ({ model }));
  return isEarlyNumberActivity(activity.id, classId) ? earlyNumberKinds(activity).map((numberKind) => ({ numberKind })) : [];
}

/**
 * A line serves every question of its kind, so it must fit whatever numbers they use. The Record
 * type makes the compiler ask for a line when a kind is added to NumberIdea.
 */
const ideaLines: Readonly<Record<NumberIdea, TextPair>> = {
  sharing: {
    en: 'Give one apple to each friend in turn until every apple has a home. Check that each friend has the same number.',
    hi: 'बारी-बारी से हर दोस्त को एक सेब दो। अंत में देखो कि हर दोस्त को बराबर सेब मिले।',
  },
  count: { en: 'I touch each object once as I count. Point or tap along with me.', hi: 'मैं गिनते समय हर वस्तु को एक बार छूती हूँ। मेरे साथ इशारा करो या टैप करो।' },
  compare: {
    en: 'Match one object from each group. Look for any that do not have a partner.',
    hi: 'दोनों समूहों की एक-एक वस्तु मिलाओ। देखो किस समूह में बिना साथी की वस्तुएँ बचती हैं।',
  },
  join: {
    en: 'Watch two little groups come together. Count every object once to find how many there are now.',
    hi: 'दो छोटे समूहों को साथ आते देखो। अब कितनी वस्तुएँ हैं, यह जानने के लिए हर एक को एक बार गिनो।',
  },
  'take-away': { en: 'Start with a small group. Move a few objects away, then count what stays.', hi: 'एक छोटा समूह लो। कुछ वस्तुएँ हटाओ, फिर बची हुई गिनो।' },
  sequence: {
    en: 'A number pattern follows a rule. Say each number and listen for the same step again.',
    hi: 'संख्याओं का क्रम एक नियम से चलता है। हर संख्या बोलो और वही कदम फिर सुनो।',
  },
  shape: {
    en: 'Trace one edge at a time. Count each corner once; a curved edge has no corner.',
    hi: 'एक-एक भुजा पर उँगली फेरो। हर कोना एक बार गिनो; गोल किनारे में कोना नहीं होता।',
  },
};
/**
 * Serves both the english and the hindi activities of week 2. “Cup” and “कप” start with the same
 * sound, so the two texts teach the same thing.
 */
const soundLine: TextPair = {
  en: 'Cup begins with the /k/ sound. Now say your own word and listen for its first sound.',
  hi: '“कप” की शुरुआत क की आवाज़ से होती है। अब अपना शब्द बोलो और उसकी पहली आवाज़ सुनो।',
};
const patternLine: TextPair = {
  en: 'Find the small part that repeats. Then check where that same part starts again in the same order.',
  hi: 'पहले छोटे हिस्से को पहचानो। फिर देखो कि वही हिस्सा उसी क्रम में कहाँ से दोबारा शुरू होता है।',
};

/** What the companion says to the idea on show. Without a line of its own it speaks the activity's teaching text. */
export function weeklyModelLine({ id, language, teaching }: WeeklyActivity, model?: ClassTwoModel, idea?: NumberIdea) {
  // The most specific source comes first: the model, then the idea of a single question, and only
  // then what the id says about the whole activity.
  if (model) return model.narration[language];
  if (idea) return ideaLines[idea][language];
  const shared = sharedIdea(id);
  if (shared === 'first-sounds') return soundLine[language];
  const place = activityPlace(id);
  // This has to come before the last line. Patterns of weeks 1 to 3 are a shared idea too, so the
  // last line would speak their teaching text in place of patternLine. Patterns after week 3 are
  // in no row of sharedIdeas and would get nothing at all.
  if (place?.slot === 'pattern') return place.week > 3 ? teaching : patternLine[language];
  // Only 'plant' and 'shadow' arrive here with a shared idea. For the rest, such as a create
  // activity, undefined tells the caller that there is no line.
  return shared ? teaching : undefined;
}
