/*
 * Builds a class 2 lesson on why the same digit is worth more on the left than on the right. A
 * local helper draws a two-digit number with its places named, and bead groups show where a ten
 * comes from. The lesson moves from bundling ten, over swapping digits, to zero as a place holder,
 * and the questions bring back each of these steps.
 */
import { askedPicture, conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { VisualPart } from '../../visualPart';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

/**
 * Keeps digits and places in the same order, tens first, since they are matched by position. The
 * label is the two digits written side by side and not a sum: number(2, 4) gives "24" and
 * number(3, 0) gives "30". Both arguments must be single digits from 0 to 9, because 1 and 12
 * would read "112" instead of 22.
 */
const number = (tens: number, ones: number): VisualPart => ({ type: 'place-value', digits: [tens, ones], places: ['Tens', 'Ones'], label: `${tens}${ones}` });

/**
 * On the swap page the word four occurs twice, first in "four ones" and then in "four tens"; the
 * phrase 'four tens' fits only the second, which belongs to the swapped number. Wrong choices
 * follow typical misreadings: for groups of 10, 10 and 6, 62 swaps the digits and 206 writes
 * twenty and then six. For forty eggs, 4 drops the zero and 14 adds ten and four. In 89, 98, 90
 * the tens rule out 89, and only then do the ones decide, 8 against 0. The kite question needs no
 * subtraction, though its explanation gives it: 54 − 45 = 9.
 */
export const lesson: WrittenLesson = {
  id: 'maths-c2-ch02-g1',
  title: 'Where the digit stands',
  grade: 'class-2',
  subject: 'Maths',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'See why the place of a digit matters.',
  away: 'Ask two people at home how old they are. Swap the two digits! Who is older now?',
  teaching: [
    taught({
      title: 'Ten make a bundle',
      text: 'Ten beads go on one string. Three beads are left. One ten and three ones: thirteen.',
      cues: [points('string', { across: 0.3 }), points('Three', { across: 0.8 })],
      participation: { en: 'Close your hand around the string: ten!', hi: 'मुट्ठी में लड़ी पकड़ो: पूरे दस!' },
      visual: [conceptPicture('Ten beads and three beads', { kind: 'count', object: 'rose-counter', groups: [10, 3] })],
    }),
    taught({
      title: 'Swap the places',
      text: 'Two tens and four ones. Now swap the digits: four tens and two ones. That is much more!',
      cues: [points('Two', { across: 0.3 }), points('four', { across: 0.3, phrase: 'four tens' })],
      participation: { en: 'Cross your arms: the digits swap!', hi: 'हाथ आपस में बदलो: अंक भी बदल गए!' },
      visual: [number(2, 4), number(4, 2)],
    }),
    taught({
      title: 'Zero keeps the place',
      text: 'Three tens, and no ones. Zero keeps the empty place. So we can read thirty, and not three!',
      cues: [points('Zero', { across: 0.7 })],
      participation: { en: 'Make a zero with your fingers, and hold the place.', hi: 'उँगलियों से शून्य बनाओ, और जगह सँभालो।' },
      visual: [number(3, 0)],
    }),
  ],
  guide: [
    { title: 'Tens', text: 'The digit on the left counts bundles of ten.', visual: [number(5, 0)] },
    { title: 'Ones', text: 'The digit on the right counts single things.', visual: [number(0, 5)] },
    { title: 'Both together', text: 'Read the tens first, then the ones.', visual: [number(5, 5)] },
  ],
  worked: {
    title: 'Which bus is ours?',
    text: 'We are waiting for bus number fifty-two. Here come two buses! Which one is ours?',
    revealedText: 'Fifty-two has five tens, so the five stands on the left. Hop in!',
    visual: [number(2, 5), number(5, 2)],
    revealedVisual: [number(5, 2)],
  },
  questions: [
    asks({
      prompt: 'Each full string has ten beads. How many beads are there altogether?',
      choices: ['206', '62', '26'],
      right: '26',
      hint: 'Count the full strings first. Then count the loose beads.',
      explanation: 'Two tens are twenty, and six more: twenty-six.',
      visual: [askedPicture({ kind: 'count', object: 'rose-counter', groups: [10, 10, 6] })],
    }),
    asks({
      prompt: 'Amma buys four full boxes of ten eggs. How many eggs does she have?',
      choices: ['4', '40', '14'],
      right: '40',
      scene: '🥚',
      hint: 'Four tens, and no loose egg. Who keeps the empty place?',
      explanation: 'Four tens and zero ones: forty. Careful on the way home!',
    }),
    asks({
      prompt: 'Which number is the greatest?',
      choices: ['89', '98', '90'],
      right: '98',
      hint: 'Compare the tens first. If they are the same, look at the ones.',
      explanation: 'Nine tens and eight ones. Two more, and it is a hundred!',
    }),
    asksElsewhere({
      prompt: 'The kite costs ₹54. Aarav has ₹45. Can he buy it?',
      choices: ['No, he needs more', 'Yes, it is the same', 'Yes, and some is left'],
      right: 'No, he needs more',
      scene: '🪁',
      hint: 'The digits are the same. But which one stands on the left?',
      explanation: 'He has only four tens. Nine rupees more, and the kite can fly!',
    }),
  ],
};
