/*
 * Creates a class 5 lesson on senses that reach further than ours: the smell trail of ants, the
 * nose of a dog and the eyes of an eagle. Ant and dog pictures are made here, while the eagle
 * arrives ready-made from another module. The exported `lesson` places them in its steps and takes
 * them up again later. Each of the first three questions goes back to one of the three animals,
 * and the last sets a dog's nose against a child's eyes.
 */
import { conceptPicture } from '../../../pictures/concepts/conceptPicture';
import { eaglePicture } from '../../../pictures/reviewedPictures';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught, wide } from '../writing';

/**
 * The caption mentions both ant and sugar because the first step points at both, at 0.4 and at
 * 0.7. A new picture would need both of them in it, and new positions.
 */
const ant = wide('ant', 'An ant on its way to some sugar');
/**
 * Stands for smell as a whole in the guide, where the text speaks of ants and dogs together.
 */
const dog = wide('dog', 'A dog sniffs the air');

/**
 * One factor runs through the eagle parts: about four times as far. Two steps become eight in the
 * teaching, and ten become forty in the question, so a new factor means changing the texts, the
 * guide, the hint and the choices together. In the worked example the wiped trail is a row of five
 * items, two gold, a '?', and two gold again, so the gap sits in the middle with trail on both
 * sides. The question about the moved sugar rests on the same idea: the smell still ends at the
 * old place.
 */
export const lesson: WrittenLesson = {
  id: 'evs-la-c5-ch01-g10',
  title: 'They notice more',
  grade: 'class-5',
  subject: 'EVS',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Find out how animals notice what we miss.',
  away: 'With a grown-up, put a little sugar near an ant. Wait ten minutes. Who comes along its trail?',
  teaching: [
    taught({
      title: 'A road of smell',
      text: 'An ant that has found sugar leaves a trail of smell on its way home. The others follow it with their feelers.',
      cues: [points('ant', { across: 0.4 }), points('sugar', { across: 0.7 })],
      participation: { en: 'Make feelers with two fingers, and follow the trail.', hi: 'दो उँगलियों से चींटी के एंटीना बनाओ, और रास्ता ढूँढो।' },
      visual: [ant],
    }),
    taught({
      title: 'Reading with the nose',
      text: 'For a dog every corner is a newspaper. It can smell who walked by, even hours ago.',
      cues: [points('dog', { across: 0.5 })],
      participation: { en: 'Sniff: what was cooked at home today?', hi: 'सूँघो: आज घर में क्या पका था?' },
      visual: [dog],
    }),
    taught({
      title: 'Eyes high above',
      text: 'An eagle sees about four times as far as we do. What you see from two steps away, it sees from eight!',
      cues: [points('eagle', { across: 0.33 })],
      participation: { en: 'Look out of the window. What is the smallest thing you see?', hi: 'खिड़की से बाहर देखो। सबसे छोटी चीज़ क्या दिखी?' },
      visual: [eaglePicture],
    }),
  ],
  guide: [
    { title: 'Sight', text: 'An eagle sees about four times as far as we do.', visual: [eaglePicture] },
    { title: 'Smell', text: 'Ants, dogs and many others find their way by it.', visual: [dog] },
    { title: 'Trembling', text: 'Snakes and ants feel steps through the ground.', visual: [wide('snake', 'A snake on the ground')] },
    { title: 'Hearing', text: 'A rabbit turns each of its ears by itself.', visual: [wide('rabbit', 'Rabbits with long ears')] },
  ],
  worked: {
    title: 'A finger across the trail',
    text: 'Meher wipes a finger across the ants’ trail. Suddenly they stop and run about. Why?',
    revealedText: 'She has wiped away the smell. They search until one of them finds the trail again.',
    visual: [ant],
    revealedVisual: [conceptPicture('A trail with a gap', { kind: 'pattern', items: ['gold', 'gold', '?', 'gold', 'gold'] })],
  },
  questions: [
    asks({
      prompt: 'Ants march to a piece of sugar. You move it a little. Where do they go first?',
      choices: ['Straight to the sugar', 'Back to the nest', 'To the old place'],
      right: 'To the old place',
      hint: 'Follow the road of smell with your finger. Where does it end?',
      explanation: 'Their road still leads to the old place. Then they search all around.',
      visual: [ant],
    }),
    asks({
      prompt: 'Ravi is lost at the mela. A police dog will search for him. What should it sniff?',
      choices: ['the shirt he slept in', 'a photo of him', 'a new shirt like his'],
      right: 'the shirt he slept in',
      hint: 'The dog searches with its nose. What does each of these smell of?',
      explanation: 'It smells of Ravi. Sniff, sniff: there he is, at the ice cream!',
      visual: [dog],
    }),
    asks({
      prompt: 'You can just see a fig on this tree from ten steps away. And the eagle?',
      choices: ['from ten steps', 'from forty steps', 'from a thousand steps'],
      right: 'from forty steps',
      hint: 'It sees about four times as far as you do.',
      explanation: 'About forty steps, and without any glasses!',
    }),
    asksElsewhere({
      prompt: 'You and a dog stop at this flower. What can only the dog find out?',
      choices: ['The flower is pink', 'A bee is sitting on it', 'A cat was here last night'],
      right: 'A cat was here last night',
      hint: 'You can see as much as the dog. What can it do better?',
      explanation: 'To its nose the cat is still there!',
    }),
  ],
};
