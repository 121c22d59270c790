/*
 * Teaches counting on, taking away and comparing with small groups of things. The three teaching
 * steps bring their own pictures, since `illustrate.ts` has no teaching scenes for this lesson.
 * The four questions are written without any: illustrateDiscovery gives the first and the last
 * their birds, and leaves the two in between as they are. Finished lessons also pass through
 * addMathsScenes, so the numbers in these texts have to agree with pictures that are kept
 * elsewhere.
 */
import { conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

/**
 * Each picture holds the numbers its text speaks of: [2, 1] for two and one more, four seeds
 * before one is planted, [5, 3] for the comparison. The cues at 0.25 and 0.75 follow the order of
 * the groups, so five has to stay first. In the questions 3 + 2 = 5, 7 − 2 = 5, 8 − 6 = 2 and 4 +
 * 2 = 6. Some wrong choices are typical slips: 9 is 7 + 2, 14 is 8 + 6, and 4 counts only the
 * first birds. When a number changes, its prompt, choices, hint, explanation and picture change
 * together.
 */
export const lesson: WrittenLesson = {
  id: 'class-1-maths',
  title: 'Birds, seeds and walls',
  grade: 'class-1',
  subject: 'Maths',
  language: 'en',
  version: 1,
  kind: 'starter',
  goal: 'Count on, take away and compare without starting all over.',
  away: 'Take some spoons and some forks from the drawer with a grown-up. Which are more, and how many more?',
  teaching: [
    taught({
      title: 'Start where you are',
      text: 'Two counters and one more make three. Start at two and count on one.',
      cues: [points('one', { across: 0.75, phrase: 'one more' })],
      participation: { en: 'Say two with a loud voice, then go on: three!', hi: 'ज़ोर से दो बोलो, फिर आगे चलो: तीन!' },
      visual: [conceptPicture('Two blocks and one more', { kind: 'count', groups: [2, 1] })],
    }),
    taught({
      title: 'One goes into the soil',
      text: 'Four seeds, then plant one. Four minus one leaves three.',
      cues: [points('seeds')],
      participation: { en: 'Push a seed into the soil with your thumb.', hi: 'अँगूठे से एक बीज मिट्टी में दबाओ।' },
      visual: [{ type: 'learning-scene', scene: { kind: 'groups', groups: [{ object: 'seed', count: 4 }] }, label: 'Four seeds' }],
    }),
    taught({
      title: 'Side by side',
      text: 'Five is greater than three. There are more counters in the first group.',
      cues: [points('Five', { across: 0.25 }), points('three', { across: 0.75 })],
      participation: { en: 'Show five with one hand and three with the other.', hi: 'एक हाथ से पाँच दिखाओ, दूसरे से तीन।' },
      visual: [conceptPicture('Five blocks and three blocks', { kind: 'count', groups: [5, 3] })],
    }),
  ],
  questions: [
    asks({
      prompt: 'Three birds sit on the wire, and two more land. How many sit there now?',
      choices: ['6', '5', '4'],
      right: '5',
      hint: 'Say three for the first birds. Then give the next numbers to the new ones.',
      explanation: 'Three… four, five! The wire is getting full.',
    }),
    asks({
      prompt: 'You have seven seeds. Plant two of them! How many are left?',
      choices: ['5', '9', '6'],
      right: '5',
      hint: 'Touch two seeds, and they go into the soil. Count those that stay.',
      explanation: 'Seven minus two leaves five. Now we wait for rain.',
    }),
    asks({
      prompt: 'Asha and Kabir built two walls. How many more blocks are in the bigger one?',
      choices: ['2', '8', '14'],
      right: '2',
      hint: 'Lay a finger on one block of each wall, pair after pair. Which blocks have no partner?',
      explanation: 'Eight and six: two blocks have no partner.',
    }),
    asksElsewhere({
      prompt: 'Each of these birds wants a grain of rice. How many grains do we need?',
      choices: ['6', '4', '7'],
      right: '6',
      hint: 'Four birds are on this side. Go on counting with the others.',
      explanation: 'Four… five, six! Six birds, six grains. Peck, peck!',
    }),
  ],
};
