/*
 * Teaches multiplication as counting equal groups. The cards go from three plates of two, to a
 * tray that keeps its total when turned, to unequal plates where adding is needed instead. Two
 * local helpers turn plain numbers into pictures, so the amounts drawn sit right beside the words
 * that speak of them. The questions then use equal groups, rows and columns, and a choice between
 * pictures.
 */
import { askedPicture, conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { VisualPart } from '../../visualPart';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, taught } from '../writing';

/**
 * Each argument is the number of mangoes on one plate, so the count of arguments is the count of
 * plates: plates(2, 2, 3) gives three plates and seven mangoes. The label stays general and does
 * not tell the amounts.
 */
const plates = (...groups: number[]): VisualPart => ({ type: 'object-groups', object: 'mango', groups, label: 'Groups of mangoes' });

/**
 * Rows come first and the description is built from the same two numbers, so words and picture
 * cannot drift apart. tray(3, 5) and tray(5, 3) both hold fifteen squares, which is what the
 * turning card relies on.
 */
const tray = (rows: number, cols: number) => conceptPicture(`${rows} rows of ${cols} squares`, { kind: 'area', rows, cols });

/**
 * Numbers in the texts are written by hand and must follow the pictures: the blanket has 4 rows of
 * 6, so 24 is right, while 10 is what a child gets by adding 4 and 6. Where the choices are
 * pictures, right holds the label given to pictured, here "two, two and two", and not the picture.
 * The wrong plates(3, 2, 1) also holds six mangoes, so the total alone does not settle the
 * question. In the first card "two" occurs three times, and the phrase "two, four" points to the
 * start of the counting.
 */
export const lesson: WrittenLesson = {
  id: 'class-3-maths',
  title: 'The same again and again',
  grade: 'class-3',
  subject: 'Maths',
  language: 'en',
  version: 1,
  kind: 'starter',
  goal: 'Count equal groups in one go.',
  away: 'Look for equal groups at home: four legs on each chair, ten biscuits in each packet. How many in all?',
  teaching: [
    taught({
      title: 'Three times two',
      text: 'Three plates with two mangoes each: two, four, six. That is three times two.',
      cues: [points('two', { across: 0.27, phrase: 'two, four' }), points('four', { across: 0.73 }), points('six', { across: 0.5 })],
      participation: { en: 'Count along in twos: two, four, six!', hi: 'दो-दो करके गिनो: दो, चार, छह!' },
      visual: [plates(2, 2, 2)],
    }),
    taught({
      title: 'Turn the tray',
      text: 'Three rows of five: fifteen. Turn the tray. Still fifteen!',
      cues: [points('rows')],
      participation: { en: 'Tilt your head, and count again.', hi: 'सिर एक तरफ झुकाओ, और फिर गिनो।' },
      visual: [tray(3, 5), tray(5, 3)],
    }),
    taught({
      title: 'Not the same? Then add!',
      text: 'Two, two and three mangoes. The plates are not equal, so we add them.',
      cues: [points('three', { across: 0.5 })],
      participation: { en: 'Which plate is different? Point to it.', hi: 'कौन-सी प्लेट अलग है? उसकी तरफ इशारा करो।' },
      visual: [plates(2, 2, 3)],
    }),
  ],
  questions: [
    asks({
      prompt: 'Each basket has the same number of apples. How many are there altogether?',
      choices: ['7', '12', '16'],
      right: '12',
      hint: 'How many are in the first basket? Jump on by that many for each of the others.',
      explanation: 'Four, eight, twelve! Three times four is twelve.',
    }),
    asks({
      prompt: 'Nani sewed this blanket from square patches. How many patches are there?',
      choices: ['24', '10', '20'],
      right: '24',
      hint: 'Count the patches in one row. Then count the rows.',
      explanation: 'Four rows of six patches: twenty-four. How cosy!',
      visual: [askedPicture({ kind: 'area', rows: 4, cols: 6 })],
    }),
    asks({
      prompt: 'Which picture shows three times two mangoes?',
      choices: [pictured('three, two and one', plates(3, 2, 1)), pictured('two, two and two', plates(2, 2, 2)), pictured('two and two', plates(2, 2))],
      right: 'two, two and two',
      hint: 'Look for equal plates. Then count how many plates there are.',
      explanation: 'Three plates, and two on each one.',
    }),
    asksElsewhere({
      prompt: 'A monkey takes one apple from each basket! How many apples are left?',
      choices: ['11', '8', '12'],
      right: '8',
      hint: 'Cover one apple in each basket with your finger. What is left in each?',
      explanation: 'Two are left in each: four times two is eight. Naughty monkey!',
    }),
  ],
};
