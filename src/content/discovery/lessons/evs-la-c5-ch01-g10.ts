import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, photo, taught, wide } from '../writing';

const ant = wide('ant', 'An ant on its way to some sugar');
const dog = wide('dog', 'A dog sniffs the air');

const lesson: WrittenLesson = {
  id: 'evs-la-c5-ch01-g10',
  title: 'They notice more',
  grade: 'class-5',
  subject: 'EVS',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Find out how animals notice what we miss.',
  away: 'Lay a grain of sugar near an ant’s way. Wait ten minutes with a grown-up. Who has told the others?',
  teaching: [
    taught({
      title: 'A road of smell',
      text: 'An ant that has found sugar leaves a trail of smell on its way home. The others follow it with their feelers.',
      cues: [points('ant', { across: 0.4 }), points('sugar', { across: 0.7 })],
      participation: { en: 'Make feelers with two fingers, and follow the trail.', hi: 'दो उँगलियों से मूँछें बनाओ, और रास्ता सूँघो।' },
      visual: [ant],
    }),
    taught({
      title: 'Reading with the nose',
      text: 'For a dog every corner is a newspaper. It smells who walked by here, even hours ago.',
      cues: [points('dog', { across: 0.5 })],
      participation: { en: 'Sniff: what was cooked at home today?', hi: 'सूँघो: आज घर में क्या पका था?' },
      visual: [dog],
    }),
    taught({
      title: 'Eyes high above',
      text: 'An eagle circles so high that you hardly see it. But it sees a mouse in the grass!',
      cues: [points('eagle')],
      participation: { en: 'Look out of the window. What is the smallest thing you see?', hi: 'खिड़की से बाहर देखो। सबसे छोटी चीज़ क्या दिखी?' },
      visual: [photo('/assets/my-day-scenes/senses.svg', 'Seeing, hearing and touching')],
    }),
  ],
  guide: [
    { title: 'Smell', text: 'Ants, dogs and many others find their way by it.', visual: [dog] },
    { title: 'Trembling', text: 'Snakes and ants feel steps through the ground.', visual: [wide('snake', 'A snake on the ground')] },
    { title: 'Hearing', text: 'A rabbit turns each of its ears by itself.', visual: [wide('rabbit', 'Rabbits with long ears')] },
  ],
  worked: {
    title: 'A finger across the trail',
    text: 'Meher wipes a finger across the ants’ way. Suddenly they stop and run about. Why?',
    revealedText: 'She has wiped away the smell. They search until one of them finds the trail again.',
    visual: [ant],
    revealedVisual: [ant],
  },
  questions: [
    asks({
      prompt: 'One ant finds a crumb. Soon a whole line comes marching. How did the others find it?',
      choices: ['They heard it calling', 'They followed its smell', 'They saw it from far'],
      right: 'They followed its smell',
      hint: 'What did the first ant leave on the ground?',
      explanation: 'A road that only feelers can read!',
    }),
    asks({
      prompt: 'Our dog stops at every corner and sniffs. What can it find out there?',
      choices: ['who was here before', 'how late it is', 'which way leads uphill'],
      right: 'who was here before',
      hint: 'What do other dogs leave at a corner?',
      explanation: 'Its friends were here. The news smells good today!',
    }),
    asks({
      prompt: 'High in the air the eagle turns: a mouse moved beside the far tree! What told it?',
      choices: ['its ears', 'its nose', 'its eyes'],
      right: 'its eyes',
      hint: 'The mouse made no sound, and the wind blew the other way.',
      explanation: 'Its eyes! An eagle sees several times as sharply as we do.',
    }),
    asksElsewhere({
      prompt: 'You and the dog stand before this flower. What does the dog notice that you don’t?',
      choices: ['that it is beautiful', 'that a cat sat here last night', 'that its stalk is green'],
      right: 'that a cat sat here last night',
      hint: 'You have the better eye for colours. What has the dog?',
      explanation: 'To its nose the cat is still there!',
    }),
  ],
};

export default lesson;
