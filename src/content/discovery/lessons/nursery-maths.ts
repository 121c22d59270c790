/*
 * Teaches counting to three in nursery, with one touch for each thing. Two steps count a single
 * group aloud, and the third puts two groups side by side to show what "more" means. The questions
 * then use the count in three ways: to find a given number, to match things one to one, and to
 * compare two sides.
 */
import { askedPicture, conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, counts, points, taught } from '../writing';

/**
 * Shared by the three teaching steps, so a new wording here changes them all.
 */
const participation = { en: 'Put a finger on each one, and count with me.', hi: 'हर एक पर उँगली रखो, और मेरे साथ गिनो।' };

/**
 * Each number becomes one group of blocks in a single picture, from left to right. The picture
 * comes back inside an array, ready to be used as visual.
 */
const blocks = (label: string, ...groups: number[]) => [conceptPicture(label, { kind: 'count', groups })];

/**
 * In the last step the cue targets count groups from zero: blocks(…, 1, 3) makes group-0 with one
 * block and group-1 with three. Swapping the numbers means changing target, value and across in
 * the cues as well. In the rabbit question the side with more has two berries, and the wrong 3
 * comes from adding both sides, 1 + 2.
 */
export const lesson: WrittenLesson = {
  id: 'nursery-maths',
  title: 'One, two, three!',
  grade: 'nursery',
  subject: 'Maths',
  language: 'en',
  version: 3,
  kind: 'starter',
  goal: 'Touch each thing once, and find out how many there are.',
  away: 'Go and stand at the door with a grown-up. How many shoes are yours? Touch each one, and count!',
  teaching: [
    taught({
      title: 'One, two',
      text: 'Touch each counter once. Say “one, two”. There are two counters.',
      cues: counts('one, two'),
      participation,
      visual: blocks('Two blocks to count', 2),
    }),
    taught({
      title: 'And one more',
      text: 'I touch one counter, then the next, then the next: one, two, three.',
      cues: counts('one, two, three'),
      participation,
      visual: blocks('Three blocks to count', 3),
    }),
    taught({
      title: 'Which has more?',
      text: 'This group has one. This group has three. Three is more than one.',
      cues: [
        points('one', { kind: 'count', target: 'group-0', value: 1, across: 0.25 }),
        points('three', { kind: 'count', target: 'group-1', value: 3, across: 0.75 }),
        points('more', { kind: 'more', target: 'group-1', value: 3, across: 0.75 }),
      ],
      participation,
      visual: blocks('One block, and three blocks', 1, 3),
    }),
  ],
  questions: [
    asks({
      prompt: 'Mummy says: take two apples! Which plate do you take?',
      choices: ['1', '2', '3'],
      right: '2',
      hint: 'Look at each plate and say: one, two. Is an apple missing, or left over?',
      explanation: 'One, two. Two apples!',
    }),
    asks({
      prompt: 'Every star wants one berry. Which berries do we need?',
      choices: ['🍓 🍓', '🍓 🍓 🍓', '🍓'],
      right: '🍓 🍓',
      hint: 'One berry for each star. Is a star still hungry, or a berry left over?',
      explanation: 'One for this star, one for that star. Two stars, two berries!',
    }),
    asks({
      prompt: 'Rabbit is so hungry! He eats where there are more. How many berries does he eat?',
      choices: ['1', '2', '3'],
      right: '2',
      hint: 'Look at both sides. Count only the side with more.',
      explanation: 'Here is one, and there are two. Rabbit eats two!',
    }),
    asksElsewhere({
      prompt: 'Here come the frogs! Each one wants a leaf of its own. How many leaves?',
      choices: ['2', '3', '1'],
      right: '3',
      hint: 'Touch each frog once, and give it a leaf: one for you…',
      explanation: 'One, two, three frogs. So three leaves! Plop!',
      visual: [askedPicture({ kind: 'count', object: 'frog', count: 3 })],
    }),
  ],
};
