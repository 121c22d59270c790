/*
 * Builds a class 1 lesson on the number just before and just after a given one. A local helper
 * turns a label, an object and one or more amounts into a counting picture, used by the pages, the
 * guide and the worked example. Questions draw their amounts through askedPicture instead, with no
 * label passed along. Stories of birds landing and strawberries being eaten give the two
 * directions, and the questions ask for both.
 */
import { askedPicture, conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

/**
 * Collects the trailing numbers into separate groups: 5, 1 draws five birds with one standing
 * apart, so the added one can be seen, whereas a single 6 would draw one group of six. The label
 * isn't derived from the amounts and must be kept in step with them by hand.
 */
const things = (label: string, object: string, ...groups: number[]) => conceptPicture(label, { kind: 'count', object, groups });

/**
 * The explorer maps 4 to 8 onto one step each, so six sits in the middle with its neighbours 5 and
 * 7 beside it; count 4 gives one picture labelled "4 blocks". Right answers stay within one digit,
 * like the number street from 1 to 9, and the home task stops at eight so that the number after it
 * is still nine. Wrong choices often mark a typical slip: for six butterflies and one more, 6
 * leaves out the newcomer and 5 goes the wrong way. The label of the street picture says "a gap"
 * and not the missing eight.
 */
export const lesson: WrittenLesson = {
  id: 'maths-c1-ch02-g1',
  title: 'Number neighbours',
  grade: 'class-1',
  subject: 'Maths',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Find the number just before and just after.',
  away: 'Say a number up to eight to a grown-up. They say the number after it. Then swap!',
  teaching: [
    taught({
      title: 'One more lands',
      text: 'Five birds sit here. One more lands, and there are six.',
      cues: [points('Five', { across: 0.3 }), points('One', { across: 0.8 })],
      participation: { en: 'Flap your wings and land: six!', hi: 'पंख फड़फड़ाओ और उतरो: छह!' },
      visual: [things('Five birds and one more', 'bird', 5, 1)],
    }),
    taught({
      title: 'One gets eaten',
      text: 'Seven strawberries for us! I eat one. Six are left.',
      cues: [points('Seven')],
      participation: { en: 'Eat one with me: yum!', hi: 'मेरे साथ एक खाओ: यम!' },
      visual: [things('Seven strawberries', 'strawberry', 7)],
    }),
    taught({
      title: 'Next door',
      text: 'Six blocks live here. Next door there is one more, and on the other side one less.',
      participation: { en: 'Knock at each door and say its number.', hi: 'हर दरवाज़े पर खटखटाओ और गिनती बोलो।' },
      visual: [],
      explorer: [4, 5, 6, 7, 8].map((count) => [things(`${count} blocks`, 'counting-block', count)]),
    }),
  ],
  guide: [
    { title: 'The number street', text: 'Each number lives between its two neighbours.', visual: [{ type: 'text', text: '1  2  3  4  5  6  7  8  9' }] },
    { title: 'One more', text: 'Go to the next number.', visual: [things('Three and one more', 'gold-counter', 3, 1)] },
    { title: 'One less', text: 'Go back to the number before.', visual: [things('Three counters', 'gold-counter', 3)] },
  ],
  worked: {
    title: 'A cloud in the sky',
    text: 'Nine stars shine. A cloud comes and covers one of them. How many can you still see?',
    revealedText: 'One less than nine is eight. Eight stars still shine.',
    visual: [things('Nine stars', 'star', 9)],
    revealedVisual: [things('Eight stars', 'star', 8)],
  },
  questions: [
    asks({
      prompt: 'One more butterfly comes along. How many are there then?',
      choices: ['7', '5', '6'],
      right: '7',
      hint: 'Count the butterflies here. Then say the very next number.',
      explanation: 'Six, and one more: seven!',
      visual: [askedPicture({ kind: 'count', object: 'butterfly', count: 6 })],
    }),
    asks({
      prompt: 'Kabir eats one of these bananas. How many are left?',
      choices: ['4', '5', '6'],
      right: '4',
      hint: 'Put your thumb on one banana, and count the others.',
      explanation: 'One less than five is four. Burp!',
      visual: [askedPicture({ kind: 'count', object: 'banana', count: 5 })],
    }),
    asks({
      prompt: 'One house in our street has lost its number. Which one was it?',
      choices: ['10', '8', '5'],
      right: '8',
      hint: 'Walk down the street: six, seven… Who lives next door?',
      explanation: 'Eight lives between seven and nine.',
      visual: [{ type: 'learning-scene', scene: { kind: 'pattern', sequence: ['6', '7', '?', '9'] }, label: 'Six, seven, a gap, nine' }],
    }),
    asksElsewhere({
      prompt: 'We live on floor four. Nani lives one floor below us. Which button do we press?',
      choices: ['5', '4', '3'],
      right: '3',
      hint: 'The lift goes down. Is that one more or one less?',
      explanation: 'One less than four is three. Ding, hello Nani!',
    }),
  ],
};
