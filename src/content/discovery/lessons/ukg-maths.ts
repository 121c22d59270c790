/*
 * Introduces one more and one less, with a repeating row between them. The teaching steps bring
 * their own pictures, but the first three questions have none here: addMathsScenes looks for
 * theirs in the weekly number activity, by position. Their order, prompts and answers therefore
 * have to agree with those weekly questions. The fourth lies beyond that range and keeps the
 * picture given here.
 */
import { conceptPicture } from '../../../pictures/concepts/conceptPicture';
import { illustratedScene } from '../../../pictures/teachingObjects/illustratedScene';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

/**
 * The wrong numbers match likely slips. With the apples, 2 leaves out the newcomer and 3 is 2 + 1.
 * With the fingers, 5 is the number before one goes to sleep and 6 adds instead of taking away; 5
 * - 1 gives 4. At the bus 3 - 1 gives 2, and the picture still shows all three animals, so the
 * child has to cover the fox. In the first step the phrase "one more" marks which "one" the cue
 * means, as the text begins with another.
 */
export const lesson: WrittenLesson = {
  id: 'ukg-maths',
  title: 'Come along, go away',
  grade: 'ukg',
  subject: 'Maths',
  language: 'en',
  version: 1,
  kind: 'starter',
  goal: 'See what happens when something comes or goes.',
  away: 'Put some spoons on the table. Hide one behind your back! Can a grown-up tell how many are left?',
  teaching: [
    taught({
      title: 'Together',
      text: 'One counter and one more make two. Count the joined group.',
      cues: [points('one', { across: 0.7, phrase: 'one more' }), points('joined')],
      participation: { en: 'Bring your two thumbs together. How many?', hi: 'अपने दोनों अँगूठे पास लाओ। कितने हुए?' },
      visual: [conceptPicture('One block and one more', { kind: 'count', groups: [1, 1] })],
    }),
    taught({
      title: 'It comes back',
      text: 'Gold, blue, blue. Again: gold, blue, blue. The row tells what comes!',
      cues: [points('Gold', { across: 0.08 }), points('gold', { across: 0.55 })],
      participation: { en: 'Play it: clap, tap, tap! Clap, tap, tap!', hi: 'करके देखो: ताली, थप, थप! ताली, थप, थप!' },
      visual: [conceptPicture('Gold, blue, blue, gold, blue, blue', { kind: 'pattern', items: ['gold', 'blue', 'blue', 'gold', 'blue', 'blue'] })],
    }),
    taught({
      title: 'One flies away',
      text: 'Three birds sit here. One flies away, and two are left.',
      cues: [points('Three'), points('One', { across: 0.85, phrase: 'One flies' })],
      participation: { en: 'Be the bird that flies away. Bye-bye!', hi: 'उड़ने वाली चिड़िया बनो। टाटा!' },
      visual: [conceptPicture('Three birds', { kind: 'count', object: 'bird', groups: [3] })],
    }),
  ],
  questions: [
    asks({
      prompt: 'Some apples are here, and one rolls along. How many are they together?',
      choices: ['2', '3', '4'],
      right: '3',
      hint: 'Count the apples here, and don’t stop: go on with the one that came.',
      explanation: 'Two apples and one more make three.',
    }),
    asks({
      prompt: 'We string beads for Nani. Which bead comes now?',
      choices: ['🔵', '🟡', '⭐'],
      right: '🟡',
      hint: 'Sing the row aloud, from the first blue bead to the last one.',
      explanation: 'Blue, yellow, blue, yellow. After each blue bead comes a yellow one. Pretty!',
    }),
    asks({
      prompt: 'Five fingers wave. One finger goes to sleep! How many still wave?',
      choices: ['4', '5', '6'],
      right: '4',
      hint: 'Hold up your own hand and fold one finger down. Count the others.',
      explanation: 'Four fingers still wave. Good night, little one!',
    }),
    asksElsewhere({
      prompt: 'Cat, dog and fox wait for the bus. The fox goes home to sleep. How many get on?',
      choices: ['2', '3', '4'],
      right: '2',
      hint: 'Cover the fox with your thumb. Who is still waiting?',
      explanation: 'Three waited, and one went home. Two get on the bus!',
      visual: [illustratedScene(['cat', 'dog', 'fox'], 'A cat, a dog and a fox')],
    }),
  ],
};
