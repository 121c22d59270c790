/*
 * Builds a class 3 lesson on halves and quarters, told as one bar of chikki shared among friends.
 * Two local helpers draw the bar, with a caption for teaching and without one for questions. The
 * pages break the same bar further and further, the workshop lets the child colour a fraction, and
 * the questions then ask to read, choose and compare parts. In the last one the idea moves from
 * food to time.
 */
import { askedPicture, conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, taught } from '../writing';

/**
 * Parts comes before shaded, the reverse of how a fraction is spoken: three quarters is 4, 3.
 * Swapping them would ask for four shaded parts out of three. The label doubles as the visible
 * caption and isn't checked against the numbers.
 */
const bar = (label: string, parts: number, shaded: number) => conceptPicture(label, { kind: 'fraction', parts, shaded, caption: label });
/**
 * Has the same order of arguments but no label or caption, as the words "one quarter" under the
 * bar would already answer the question.
 */
const asked = (parts: number, shaded: number) => askedPicture({ kind: 'fraction', parts, shaded });

/**
 * In the workshop, pieces and target_den are both 4, so each piece is one quarter, as the hint
 * says, and the target of 3 fits into the single whole allowed. The worked example shades 1 of 2
 * and then 2 of 4: the coloured amount stays the same, only the cut is new, and each child gets
 * one of the two quarters. Two hints speak of colours, white for uncoloured parts and green for
 * what is left, so they depend on how the bars are drawn. In the question about the eaten part,
 * shading means what remains, 4 − 1 = 3.
 */
export const lesson: WrittenLesson = {
  id: 'maths-c3-ch02-g1',
  title: 'Halves and quarters',
  grade: 'class-3',
  subject: 'Maths',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Share one whole into equal parts and name them.',
  away: 'Fold a roti in half, and once more. Open it: how many parts are there? Then eat one quarter first.',
  teaching: [
    taught({
      title: 'Two equal parts',
      text: 'One bar of chikki, two friends. Break it in the middle: each one gets one half.',
      cues: [points('half')],
      participation: { en: 'Break it: crack! One half for me, one for you.', hi: 'तोड़ो: चट! आधा मेरा, आधा तुम्हारा।' },
      visual: [bar('One half', 2, 1)],
    }),
    taught({
      title: 'Four equal parts',
      text: 'Two more friends come. Break each half once more. Now there are four quarters!',
      cues: [points('quarters')],
      participation: { en: 'Say it for each friend: one quarter, one quarter…', hi: 'हर दोस्त के लिए बोलो: एक चौथाई, एक चौथाई…' },
      visual: [bar('One quarter', 4, 1)],
    }),
    taught({
      title: 'More than one part',
      text: 'One friend isn’t hungry. The others eat three of the four parts: three quarters.',
      cues: [points('three quarters', { across: 0.4 })],
      participation: { en: 'Show three fingers for the parts, four for the whole.', hi: 'हिस्सों के लिए तीन उँगलियाँ, पूरे के लिए चार।' },
      visual: [bar('Three quarters', 4, 3)],
    }),
  ],
  guide: [
    { title: 'One half', text: 'One of two equal parts.', visual: [bar('One half', 2, 1)] },
    { title: 'One quarter', text: 'One of four equal parts.', visual: [bar('One quarter', 4, 1)] },
    { title: 'Two quarters', text: 'Two of four equal parts.', visual: [bar('Two quarters', 4, 2)] },
  ],
  worked: {
    title: 'Half of a half',
    text: 'Half a bar of chikki is left. Asha and Ravi share it fairly. How much of the whole bar does each one get?',
    revealedText: 'Cut the half in two: now it is two quarters. One quarter for Asha, and one for Ravi!',
    visual: [bar('One half', 2, 1)],
    revealedVisual: [bar('Two quarters', 4, 2)],
  },
  workshop: {
    kind: 'fraction',
    prompt: 'Colour three quarters of this chikki.',
    hint: 'Each part is one quarter. Count along: one quarter, two quarters…',
    pieces: 4,
    max_wholes: 1,
    target_num: 3,
    target_den: 4,
  },
  questions: [
    asks({
      prompt: 'How much of the chikki is coloured?',
      choices: ['one half', 'one quarter', 'one third'],
      right: 'one quarter',
      hint: 'Count all the parts of the bar first. Don’t forget the white ones!',
      explanation: 'One of four equal parts: one quarter.',
      visual: [asked(4, 1)],
    }),
    asks({
      prompt: 'Four friends share a bar fairly. One eats her part. Which bar shows what is left?',
      choices: [pictured('three quarters', asked(4, 3)), pictured('two thirds', asked(3, 2)), pictured('one third', asked(3, 1)), pictured('two quarters', asked(4, 2))],
      right: 'three quarters',
      hint: 'Look for a bar with four parts. Green is what is left.',
      explanation: 'One quarter is eaten. Three quarters are left!',
    }),
    asks({
      prompt: 'Kabir tears a roti into a big piece and a small piece. Are they two halves?',
      choices: ['No, they are not equal', 'Yes, there are two pieces', 'Only the big one is a half'],
      right: 'No, they are not equal',
      scene: '🫓',
      hint: 'Put the small piece on the big one. Do they match?',
      explanation: 'Halves are always equal. Nobody can ask for the bigger half!',
    }),
    asksElsewhere({
      prompt: 'Half an hour is thirty minutes. Nani comes in a quarter of an hour. When is that?',
      choices: ['in 25 minutes', 'in 15 minutes', 'in 4 minutes'],
      right: 'in 15 minutes',
      scene: '🕒',
      hint: 'Two quarters make one half. So share the thirty minutes into two.',
      explanation: 'Half of thirty is fifteen. Put the tea on!',
    }),
  ],
};
