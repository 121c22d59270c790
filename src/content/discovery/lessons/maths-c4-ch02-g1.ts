/*
 * Teaches adding quarters in a class-4 lesson, with a measuring cup of four equal parts as the one
 * model throughout. The steps read three quarters off one cup, then count quarters from two cups
 * together, then let a fifth quarter spill into a second cup. The worked example, the workshop and
 * the later questions depend on that last idea, that four quarters make one whole. Three small
 * helpers fix the number of parts at four, so the lesson data below only says how many are shaded.
 */
import { askedPicture, conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, taught } from '../writing';

/**
 * One cup with shaded out of four parts. The label is passed twice, once as the picture's label
 * and once as its caption, so a single wording serves both.
 */
const cup = (label: string, shaded: number) => conceptPicture(label, { kind: 'fraction', parts: 4, shaded, caption: label });
/**
 * Takes one number per cup and turns each into its own row of four parts. An amount above a whole
 * has to be split by the caller, since nothing here carries over: five quarters are written 4, 1
 * and six are 4, 2.
 */
const cups = (label: string, ...shaded: number[]) => conceptPicture(label, { kind: 'fraction', rows: shaded.map((count) => ({ parts: 4, shaded: count })) });
/**
 * Same cup as in cup, but with neither label nor caption. The answer choices put the name beside
 * it through pictured.
 */
const asked = (shaded: number) => askedPicture({ kind: 'fraction', parts: 4, shaded });

/**
 * The numbers in the workshop hang together: the amounts 3/4 and 2/4 add up to target_num 5 over
 * target_den 4. Five pieces don't fit into one whole of four, so max_wholes has to be at least 2.
 * In the worked example both pictures hold six quarters, first as 3 + 3 and then regrouped as 4 +
 * 2. The kheer question works the same way: 4 × 3 = 12 quarters, and 12 ÷ 4 = 3 cups. For picture
 * choices, right is the name given to pictured, here "two quarters".
 */
export const lesson: WrittenLesson = {
  id: 'maths-c4-ch02-g1',
  title: 'Quarters in the kitchen',
  grade: 'class-4',
  subject: 'Maths',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Add quarters of a cup, even when the cup is full.',
  away: 'Help to cook tonight. Do you need half a cup of something, or a quarter?',
  teaching: [
    taught({
      title: 'Four marks on the cup',
      text: 'Papa’s cup has four marks. Up to the third mark it holds three quarters of a cup.',
      cues: [points('third', { across: 0.7 })],
      participation: { en: 'Pour, and stop at the third mark: glug, stop!', hi: 'डालो, और तीसरे निशान पर रुको: बस!' },
      visual: [cup('Three quarters of a cup', 3)],
    }),
    taught({
      title: 'Same size, so just count',
      text: 'One quarter cup of ghee, two quarter cups of milk. All pieces are equal, so just count: three quarters!',
      cues: [points('One'), points('two')],
      participation: { en: 'Count the quarters, not the cups.', hi: 'कप नहीं, चौथाइयाँ गिनो।' },
      visual: [cups('One quarter and two quarters', 1, 2)],
    }),
    taught({
      title: 'The cup is full!',
      text: 'Four quarters fill the cup. The fifth quarter goes into the next one: one whole cup and a quarter.',
      cues: [points('fifth', { across: 0.15 })],
      participation: { en: 'Take a second cup, quickly!', hi: 'जल्दी से दूसरा कप लाओ!' },
      visual: [cups('Five quarters', 4, 1)],
    }),
  ],
  guide: [
    { title: 'Two quarters', text: 'As much as half a cup.', visual: [cup('Two quarters', 2)] },
    { title: 'Four quarters', text: 'One whole cup.', visual: [cup('Four quarters', 4)] },
    { title: 'More than a whole', text: 'Fill one cup, and go on in the next.', visual: [cups('Six quarters', 4, 2)] },
  ],
  worked: {
    title: 'Sugar for two cakes',
    text: 'One cake takes three quarters of a cup of sugar. Nani bakes two. How much sugar is that?',
    revealedText: 'Three quarters and three quarters are six quarters: one cup and two quarters. That is one and a half!',
    visual: [cups('Twice three quarters', 3, 3)],
    revealedVisual: [cups('One cup and two quarters', 4, 2)],
  },
  workshop: {
    kind: 'recipe',
    prompt: 'The halwa takes three quarters of a cup of milk, and then two quarters more. Colour it all.',
    hint: 'Colour three pieces first. Then go on with two more, even into the second cup.',
    pieces: 4,
    max_wholes: 2,
    target_num: 5,
    target_den: 4,
    amounts: [
      [3, 4],
      [2, 4],
    ],
  },
  questions: [
    asks({
      prompt: 'You need three quarters of a cup of rice. How many times do you fill the quarter cup?',
      choices: ['3 times', '4 times', '7 times'],
      right: '3 times',
      hint: 'Each time you pour in one quarter. Say how many there are.',
      explanation: 'One, two, three quarters. Done!',
    }),
    asks({
      prompt: 'The dough takes three quarters of a cup. One quarter is in. What is still missing?',
      choices: [pictured('one quarter', asked(1)), pictured('three quarters', asked(3)), pictured('two quarters', asked(2)), pictured('four quarters', asked(4))],
      right: 'two quarters',
      hint: 'Start at one quarter, and count on to three.',
      explanation: 'Two quarters more, and the dough is right. Now knead it!',
    }),
    asks({
      prompt: 'One pot of kheer takes three quarters of a cup of sugar. How much do four pots take?',
      choices: ['twelve cups', 'four cups', 'three cups'],
      right: 'three cups',
      hint: 'Count the quarters for all four pots. How many of them fill one cup?',
      explanation: 'Twelve quarters fill three cups. That is kheer for the whole street!',
    }),
    asksElsewhere({
      prompt: 'Asha plays the tabla for a quarter of an hour every day. How long is that in a week?',
      choices: ['seven hours', 'one hour and a half', 'one hour and three quarters'],
      right: 'one hour and three quarters',
      hint: 'Seven days, seven quarters. Four quarters fill an hour, as they fill a cup.',
      explanation: 'Four quarters make one hour, and three are left. Keep drumming, Asha!',
    }),
  ],
};
