/** What each little film tells, in three beats. */
import type { TextPair } from '../../content/weekly/activity';

/**
 * Exactly three strings, one for each beat that the player can be on (0, 1 or 2). Because it is a
 * tuple and not a plain array, leaving out a sentence or adding a fourth is a type error rather
 * than a blank or lost caption.
 */
type Beats = readonly [string, string, string];

/**
 * The words and settings of one film, without its drawing. A touchCount of 0 means that there are
 * no shells to tap. The highest in use is 5, which is also how many lights the page keeps in its
 * lit array, so a film with six shells would need a longer array there: the sixth could be
 * selected but would not light up. Only the pattern films set a unit.
 */
interface TeachingFilm {
  title: TextPair;
  /**
   * The family doesn't tell whether a film can be tapped: sharing is a number film with a
   * touchCount of 0, while count, join, take-away and compare are number films with shells.
   */
  family: 'story' | 'science' | 'number' | 'pattern' | 'shape';
  /** Shells that a child can tap. */
  touchCount: number;
  /** What a pattern repeats. */
  unit?: readonly string[];
  /** Short names of the beats. */
  labels: { en: Beats; hi: Beats };
  /** What is told while each beat is shown. */
  copy: { en: Beats; hi: Beats };
}

/**
 * Builds a pattern film from its unit and the spoken name of that unit. Just the unit and the
 * first sentence differ between pattern films; the title, labels and other sentences are shared,
 * so a change here reaches all four. The name is given without a closing mark, since the template
 * adds a full stop in English and a danda in Hindi: 'Moon, star, star' becomes 'Moon, star, star.
 * This is our little repeating unit.' Nothing compares the name with the unit array, so the two
 * have to be changed together.
 */
const pattern = (unit: readonly string[], { en, hi }: TextPair): TeachingFilm => ({
  title: { en: 'Find the little part that repeats.', hi: 'बार-बार आने वाला छोटा हिस्सा खोजो।' },
  family: 'pattern',
  touchCount: 0,
  unit,
  labels: { en: ['Find the unit', 'Repeat the same order', 'Tell the rule'], hi: ['छोटा हिस्सा खोजो', 'वही क्रम दोहराओ', 'नियम बताओ'] },
  copy: {
    en: [`${en}. This is our little repeating unit.`, 'Watch the same unit start again in the same order.', 'Point to where the unit starts again. Try making your own pattern.'],
    hi: [`${hi}। यही हमारा छोटा दोहराने वाला हिस्सा है।`, 'वही हिस्सा फिर उसी क्रम में शुरू होता है।', 'दिखाओ कि हिस्सा फिर कहाँ शुरू होता है। अपना पैटर्न बनाओ।'],
  },
});

/**
 * The keys are the names by which the rest of the program knows the films, and the list of kinds
 * is taken from them. With satisfies, each entry is checked against TeachingFilm while the exact
 * keys are kept; annotating the constant as Record<string, TeachingFilm> would turn TeachingKind
 * into plain string, and a misspelt kind would then compile. The sentences describe what the
 * pictures show, so numbers must agree on both sides: sharing speaks of eight counters and four
 * for each friend, and its film moves eight counters and ends with two fours.
 */
const films = {
  picnic: {
    title: { en: 'Whoosh! A windy picnic', hi: 'हवा चली! एक प्यारी पिकनिक' },
    family: 'story',
    touchCount: 0,
    labels: { en: ['A little picnic', 'Here comes the wind', 'A friend arrives'], hi: ['तैयारी', 'हवा चली', 'एक दोस्त'] },
    copy: {
      en: [
        'Rabbit packs fruit for a picnic.',
        'Whoosh! The wind lifts the cloth.',
        'Bird comes closer. How could Bird help?',
      ],
      hi: [
        'खरगोश पिकनिक के लिए फल रखता है।',
        'हवा चली! कपड़ा उड़ने लगा।',
        'चिड़िया पास आती है। वह कैसे मदद करे?',
      ],
    },
  },
  roll: {
    title: { en: 'Ready, steady… roll!', hi: 'तैयार हो जाओ… लुढ़काओ!' },
    family: 'science',
    touchCount: 0,
    labels: { en: ['Ready together', 'The same gentle push', 'Notice the difference'], hi: ['साथ शुरू करो', 'एक जैसा धक्का', 'फ़र्क देखो'] },
    copy: {
      en: [
        'A ball and a block start together.',
        'Give each the same gentle push.',
        'The ball rolls farther in this example. Try your own fair test.',
      ],
      hi: [
        'गेंद और गुटका साथ शुरू करते हैं।',
        'दोनों को एक जैसा हल्का धक्का दो।',
        'इस उदाहरण में गेंद आगे लुढ़की। खुद निष्पक्ष जाँच करो।',
      ],
    },
  },
  shadow: {
    title: { en: 'Light, a block, and its shadow.', hi: 'रोशनी, गुटका और उसकी छाया।' },
    family: 'science',
    touchCount: 0,
    labels: { en: ['Light meets a block', 'Move only the block', 'Compare the shadows'], hi: ['रोशनी गुटके तक आती है', 'सिर्फ गुटका खिसकाओ', 'दोनों छायाएँ देखो'] },
    copy: {
      en: [
        'The torch lights the wall. The block stops some light, making a shadow.',
        'Slide the block closer to the wall. Keep the torch and wall still.',
        'The shadow is smaller now. The dashed outline shows its earlier size.',
      ],
      hi: [
        'टॉर्च की रोशनी दीवार तक जाती है। गुटका कुछ रोशनी रोकता है, जिससे छाया बनती है।',
        'गुटके को दीवार के पास खिसकाओ। टॉर्च और दीवार वहीं रखो।',
        'अब छाया छोटी है। टूटी रेखा पहले की बड़ी छाया दिखाती है।',
      ],
    },
  },
  count: {
    title: { en: 'One touch. One count.', hi: 'एक स्पर्श। एक गिनती।' },
    family: 'number',
    touchCount: 4,
    labels: { en: ['Look at the whole group', 'One at a time', 'Four altogether'], hi: ['पूरा समूह देखो', 'एक-एक करके', 'कुल चार'] },
    copy: {
      en: [
        'Start at the left. Touch each shell once.',
        'Notice each shell as you count: one, two, three, four.',
        'Four shells. Each one counted once.',
      ],
      hi: [
        'बाईं ओर से शुरू करो। हर सीपी को एक बार छुओ।',
        'हर सीपी गिनो: एक, दो, तीन, चार।',
        'चार सीपियाँ। हर एक को एक बार गिना।',
      ],
    },
  },
  join: {
    title: { en: 'Two little groups, together.', hi: 'दो छोटे समूह, साथ।' },
    family: 'number',
    touchCount: 4,
    labels: { en: ['Two and two', 'Bring them together', 'Count the whole group'], hi: ['दो और दो', 'साथ लाओ', 'पूरा समूह गिनो'] },
    copy: {
      en: [
        'Here are two shells, and two more beside them.',
        'The two groups move together. No shells disappear.',
        'Count all four shells together.',
      ],
      hi: [
        'यहाँ दो सीपियाँ हैं, और पास में दो और हैं।',
        'दोनों समूह साथ आते हैं। कोई सीपी गायब नहीं होती।',
        'चारों सीपियाँ साथ गिनो।',
      ],
    },
  },
  'take-away': {
    title: { en: 'Move two. Notice what stays.', hi: 'दो हटाओ। देखो कितनी बचीं।' },
    family: 'number',
    touchCount: 4,
    labels: { en: ['Start with four', 'Move just two', 'Two stay here'], hi: ['चार से शुरू करो', 'सिर्फ दो हटाओ', 'यहाँ दो बचीं'] },
    copy: {
      en: [
        'Start with four shells in one tray.',
        'Move two shells to the other tray. Keep watching both groups.',
        'Two shells stay in the first tray. Two are in the other tray.',
      ],
      hi: [
        'एक थाली में चार सीपियों से शुरू करो।',
        'दो सीपियाँ दूसरी थाली में रखो। दोनों समूह देखते रहो।',
        'पहली थाली में दो सीपियाँ बचीं। दो दूसरी थाली में हैं।',
      ],
    },
  },
  compare: {
    title: { en: 'Make a pair. Find the extra.', hi: 'जोड़ी बनाओ। बची हुई देखो।' },
    family: 'number',
    touchCount: 5,
    labels: { en: ['Two little groups', 'One-to-one pairs', 'Notice the extra'], hi: ['दो छोटे समूह', 'एक-एक की जोड़ी', 'अतिरिक्त सीपी देखो'] },
    copy: {
      en: [
        'Here are two shells and three shells.',
        'Match one shell from each group. Make another pair.',
        'One shell has no partner. The group of three has more.',
      ],
      hi: [
        'यहाँ दो सीपियाँ हैं, और तीन सीपियाँ हैं।',
        'हर समूह से एक सीपी की जोड़ी बनाओ। फिर एक और जोड़ी बनाओ।',
        'एक सीपी की जोड़ी नहीं है। तीन सीपियों वाला समूह बड़ा है।',
      ],
    },
  },
  sharing: {
    title: { en: 'A turn for each friend.', hi: 'हर दोस्त की बारी।' },
    family: 'number',
    touchCount: 0,
    labels: { en: ['Start with eight', 'Take turns sharing', 'Equal shares'], hi: ['आठ से शुरू करो', 'बारी-बारी से बाँटो', 'बराबर हिस्से'] },
    copy: {
      en: [
        'Eight counters are ready for two friends.',
        'Give one to each friend in turn. Keep taking turns.',
        'Each friend has four. All eight counters are still here.',
      ],
      hi: [
        'दो दोस्तों के लिए आठ गोटियाँ तैयार हैं।',
        'बारी-बारी से हर दोस्त को एक गोटी दो।',
        'हर दोस्त के पास चार हैं। आठों गोटियाँ यहीं हैं।',
      ],
    },
  },
  'plant-water': {
    title: { en: 'A tiny journey through a plant.', hi: 'पौधे में पानी की छोटी यात्रा।' },
    family: 'science',
    touchCount: 0,
    labels: { en: ['Below the soil', 'Through root and stem', 'Out to the leaves'], hi: ['मिट्टी के नीचे', 'जड़ और तने से', 'पत्तियों तक'] },
    copy: {
      en: [
        'Roots spread through the soil. Water soaks into the soil around them.',
        'In this model, blue drops show water entering a root and moving up the stem.',
        'Water reaches the leaves. Real plant growth takes much longer than this model.',
      ],
      hi: [
        'जड़ें मिट्टी में फैलती हैं। उनके आसपास की मिट्टी में पानी जाता है।',
        'इस मॉडल में नीली बूँदें दिखाती हैं कि पानी जड़ से तने में ऊपर जाता है।',
        'पानी पत्तियों तक पहुँचता है। असली पौधे को बढ़ने में इससे बहुत ज़्यादा समय लगता है।',
      ],
    },
  },
  shape: {
    title: { en: 'A corner-by-corner discovery.', hi: 'एक-एक कोने की खोज।' },
    family: 'shape',
    touchCount: 0,
    labels: { en: ['Find your starting corner', 'Trace the edges', 'Five sides, five corners'], hi: ['शुरुआती कोना खोजो', 'भुजाओं पर चलो', 'पाँच भुजाएँ, पाँच कोने'] },
    copy: {
      en: [
        'Here is a pentagon. Find a corner to start.',
        'Follow each straight edge and pause at each corner.',
        'Five straight sides and five corners. Count each one once.',
      ],
      hi: [
        'यह पंचभुज है। एक कोने से शुरू करो।',
        'हर सीधी भुजा पर चलो और हर कोने पर रुको।',
        'पाँच सीधी भुजाएँ और पाँच कोने। हर एक को एक बार गिनो।',
      ],
    },
  },
  triangle: {
    title: { en: 'Three sides, the same length.', hi: 'तीन भुजाएँ, बराबर लंबाई।' },
    family: 'shape',
    touchCount: 0,
    labels: { en: ['Look at the whole shape', 'Trace one side at a time', 'Compare equal lengths'], hi: ['पूरी आकृति देखो', 'एक-एक भुजा पर चलो', 'बराबर लंबाई देखो'] },
    copy: {
      en: [
        'Here is a triangle with three equal sides.',
        'Trace each side once. The matching marks show equal lengths.',
        'Three equal sides and three corners. Now compare another shape.',
      ],
      hi: [
        'इस त्रिभुज की तीनों भुजाएँ बराबर हैं।',
        'हर भुजा पर एक बार चलो। एक जैसे निशान बराबर लंबाई दिखाते हैं।',
        'तीन बराबर भुजाएँ और तीन कोने। अब दूसरी आकृति से तुलना करो।',
      ],
    },
  },
  'pattern-ab': pattern(['moon', 'star'], { en: 'Moon, star', hi: 'चाँद, तारा' }),
  'pattern-abb': pattern(['moon', 'star', 'star'], { en: 'Moon, star, star', hi: 'चाँद, तारा, तारा' }),
  'pattern-abc': pattern(['moon', 'leaf', 'sun'], { en: 'Moon, leaf, sun', hi: 'चाँद, पत्ती, सूरज' }),
  'pattern-objects': pattern(['apple', 'block'], { en: 'Apple, block', hi: 'सेब, गुटका' }),
} satisfies Record<string, TeachingFilm>;

/**
 * A union of the keys above, such as 'picnic' | 'take-away' | 'pattern-ab'. Adding a film widens
 * it, and the compiler then asks for a matching row in the posters, which are typed as a Record
 * over this union. Renaming a key has the same effect there.
 */
export type TeachingKind = keyof typeof films;

/**
 * The same object under a wider type, not a copy. Seen through TeachingFilm, the optional unit can
 * be read for whichever kind is at hand, and is undefined for films that have none; on the narrow
 * type of films, reading it by a TeachingKind would not compile, because picnic and others lack
 * the property. Readonly stops a kind from being reassigned in typed code, but freezes nothing at
 * run time.
 */
export const TEACHING_ANIMATION_KINDS: Readonly<Record<TeachingKind, TeachingFilm>> = films;
