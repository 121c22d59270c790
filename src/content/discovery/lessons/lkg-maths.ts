/*
 * Builds one starter maths lesson on counting to the last number, going one further, and telling
 * shapes apart by their corners. Pictures of blocks and shapes come from conceptPicture, get
 * wrapped into pages by taught, and are followed by questions that reuse the same ideas in small
 * stories. Spoken text, cues and pictures describe the same amounts, so a number changed in one of
 * them has to change in the others as well.
 */
import { conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, counts, points, taught } from '../writing';

/**
 * The string given to counts is the very run of words in that page's text, and its four words
 * match the single group of 4 blocks. On the stairs page the groups 1, 2, 3 line up with cues at
 * 0.15, 0.5 and 0.85, left to right. Numbers in choices are strings, so right must be '3' and not
 * 3. The plates question draws only the four chairs: the child has to add the friend, 4 + 1 = 5,
 * while the wrong choice 4 is what plain counting gives.
 */
export const lesson: WrittenLesson = {
  id: 'lkg-maths',
  title: 'Up the number stairs',
  grade: 'lkg',
  subject: 'Maths',
  language: 'en',
  version: 1,
  kind: 'starter',
  goal: 'Count to the last one, and then one more.',
  away: 'Go up the stairs with a grown-up and count each step. Which number did you say last?',
  teaching: [
    taught({
      title: 'The last number',
      text: 'Four counters: one, two, three, four. The last number tells how many.',
      cues: counts('one, two, three, four'),
      participation: { en: 'Count along, and shout the last number!', hi: 'मेरे साथ गिनो, और आखिरी गिनती ज़ोर से बोलो!' },
      visual: [conceptPicture('Four blocks to count', { kind: 'count', groups: [4] })],
    }),
    taught({
      title: 'Always one more',
      text: 'One block, then two, then three. Each time there is one more.',
      cues: [points('One', { across: 0.15 }), points('two', { across: 0.5 }), points('three', { across: 0.85 })],
      participation: { en: 'Step up with your feet: one, two, three!', hi: 'पैरों से चढ़ो: एक, दो, तीन!' },
      visual: [conceptPicture('One block, two blocks and three blocks', { kind: 'count', groups: [1, 2, 3] })],
    }),
    taught({
      title: 'Corners go bump',
      text: 'A circle rolls. A square goes bump!',
      cues: [points('circle', { across: 0.25 }), points('square', { across: 0.75 })],
      participation: { en: 'Roll your hands like a circle!', hi: 'गोले की तरह हाथ घुमाओ!' },
      visual: [conceptPicture('A circle and a square', { kind: 'shape', shapes: ['circle', 'square'] })],
    }),
  ],
  questions: [
    asks({
      prompt: 'Butterflies rest on the bush. How many are there?',
      choices: ['2', '4', '3'],
      right: '3',
      hint: 'Put a finger on each one and count. Which number comes last?',
      explanation: 'One, two, three! The last number is three.',
    }),
    asks({
      prompt: 'We climb the number stairs: one, two, three. What is on the next step?',
      choices: ['5', '2', '4'],
      right: '4',
      hint: 'Start again at the first step and hop up: one, two, three…',
      explanation: 'Hop! After three comes four.',
    }),
    asks({
      prompt: 'Nani’s samosa has three corners. Which shape is it?',
      choices: ['Square', 'Circle', 'Triangle'],
      right: 'Triangle',
      hint: 'Go along the edge and say bump at each corner. Count your bumps.',
      explanation: 'Bump, bump, bump! Three corners: a triangle. And now we eat it.',
    }),
    asksElsewhere({
      prompt: 'Four chairs, a plate for each. Ding dong, one more friend! How many plates do we need now?',
      choices: ['4', '5', '3'],
      right: '5',
      hint: 'Put down a plate for each chair, and then one for the friend at the door.',
      explanation: 'Four plates and one more: five! Come in, the food is warm.',
      visual: [{ type: 'learning-scene', scene: { kind: 'groups', groups: [{ object: 'chair', count: 4 }] }, label: 'Four chairs' }],
    }),
  ],
};
