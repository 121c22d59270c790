/*
 * Teaches adding tens and ones, fair sharing and putting shapes together. Every teaching step
 * carries its own picture here, as `illustrate.ts` has no scenes for this lesson. The questions
 * hold only words, and illustrateDiscovery has nothing for them either, so their texts must agree
 * with whatever pictures or movable things are joined to them by id and place. Two of the
 * questions are choices between answers, and two are about sharing things out until both sides are
 * equal.
 */
import { conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { VisualPart } from '../../visualPart';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

/**
 * A number as its digits, with the label made by writing them side by side: `number(2, 1)` is
 * labelled 21. Both values must be single digits from 0 to 9. Ten or more ones are not carried
 * over, so `number(1, 12)` would be labelled 112, and `number(0, 5)` would be labelled 05.
 */
const number = (tens: number, ones: number): VisualPart => ({ type: 'place-value', digits: [tens, ones], places: ['Tens', 'Ones'], label: `${tens}${ones}` });

/**
 * In the first step 21 and 14 make 3 tens and 5 ones, which is 35. The cues of the third step fit
 * three shapes in a row of equal columns: the square's middle is at 1/6, about 0.17, and the
 * middle of the two triangles together at 2/3, about 0.67. Another shape in that row would need
 * new values. The sharing questions have a single choice, equal to `right`, so the amounts live
 * only in the words: 6 and 6 make 12 grapes, 4 and 4 make 8 blocks. The shells are 3 × 10 + 7 =
 * 37.
 */
export const lesson: WrittenLesson = {
  id: 'class-2-maths',
  title: 'Together and fair',
  grade: 'class-2',
  subject: 'Maths',
  language: 'en',
  version: 1,
  kind: 'starter',
  goal: 'Put things together, share them out, and put the pieces back.',
  away: 'Peel an orange with a grown-up, and share its pieces fairly. Is one left over?',
  teaching: [
    taught({
      title: 'Tens to tens',
      text: 'Twenty-one and fourteen. Put tens with tens, and ones with ones: thirty-five!',
      cues: [points('tens', { across: 0.3 }), points('ones', { across: 0.7 })],
      participation: { en: 'Say the tens first: twenty and ten are thirty.', hi: 'पहले दहाई बोलो: बीस और दस, तीस।' },
      visual: [number(2, 1), number(1, 4)],
    }),
    taught({
      title: 'One for you, one for me',
      text: 'Share six counters between two friends. Give one to each in turn: three each.',
      cues: [points('friends')],
      participation: { en: 'Share with me: one for you, one for me!', hi: 'साथ-साथ बाँटो: एक तुम्हारा, एक मेरा!' },
      visual: [conceptPicture('Six blocks', { kind: 'count', groups: [6] })],
    }),
    taught({
      title: 'From corner to corner',
      text: 'Cut a square from corner to corner. Now you hold two triangles.',
      cues: [points('square', { across: 0.17 }), points('triangles', { across: 0.67 })],
      participation: { en: 'Cut the air from one corner to the other: snip!', hi: 'हवा में कोने से कोने तक काटो: कच!' },
      visual: [conceptPicture('A square and two triangles', { kind: 'shape', shapes: ['square', 'triangle', 'triangle'] })],
    }),
  ],
  questions: [
    asks({
      prompt: 'We put all our shells together. How many shells are there?',
      choices: ['47', '37', '28'],
      right: '37',
      hint: 'Count the full packs first: ten, twenty… Then go on with the loose shells.',
      explanation: 'Three packs of ten and seven loose ones: thirty-seven.',
    }),
    asks({
      prompt: 'Share the grapes fairly.',
      choices: ['6 each'],
      right: '6 each',
      hint: 'Give one grape to each basket in turn. Which has more? Move one to the other.',
      explanation: 'Six grapes here, and six there. That is fair!',
    }),
    asks({
      prompt: 'Two triangles of toast! Kabir puts them back together. Which shape is it now?',
      choices: ['Triangle', 'Square', 'Circle'],
      right: 'Square',
      hint: 'Push the two pieces together with your hands, long side to long side.',
      explanation: 'A square again! And now he may eat it.',
    }),
    asksElsewhere({
      prompt: 'Share the blocks fairly.',
      choices: ['4 each'],
      right: '4 each',
      hint: 'Look at both baskets. The one with fewer gets the next block.',
      explanation: 'Four and four. Two towers of the same height!',
    }),
  ],
};
