import { illustratedScene } from '../../../pictures/teachingObjects/illustratedScene';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, photo, points, taught } from '../writing';

const lesson: WrittenLesson = {
  id: 'nursery-english',
  title: 'Who is hungry?',
  grade: 'nursery',
  subject: 'English',
  language: 'en',
  version: 1,
  kind: 'starter',
  goal: 'Hear a name, and find what it belongs to.',
  away: 'Stand in the kitchen with a grown-up. Say what you see: a banana, a cup, a spoon! What do you want to eat?',
  teaching: [
    taught({
      title: 'Rabbit and carrot',
      text: 'Look, a rabbit! It wants its carrot. Crunch, crunch!',
      cues: [points('rabbit')],
      participation: { en: 'Say it with me: carrot! Now crunch.', hi: 'मेरे साथ बोलो: कैरट! अब कुतरो।' },
      visual: [photo('/assets/lesson-options/scene-rabbit-v1.webp', 'A rabbit')],
    }),
    taught({
      title: 'The cat says meow',
      text: 'Here comes the cat. Meow! It smells a fish.',
      cues: [points('cat')],
      participation: { en: 'Be a cat! How does it call?', hi: 'बिल्ली बनो! वह कैसे बुलाती है?' },
      visual: [photo('/assets/lesson-options/scene-cat-v1.webp', 'A cat')],
    }),
    taught({
      title: 'A banana',
      text: 'This is a banana. Peel it: one side, the other side. Yum!',
      cues: [points('banana')],
      participation: { en: 'Peel your banana in the air. Say banana!', hi: 'हवा में केला छीलो। बोलो: बनाना!' },
      visual: [illustratedScene(['banana'], 'A banana')],
    }),
  ],
  questions: [
    asks({
      prompt: 'Oh, this rabbit is hungry! Give it a carrot.',
      scene: '🐰',
      choices: ['🍌', '🥕', '🥛'],
      right: '🥕',
      hint: 'It is hard and long, and it goes crunch.',
      explanation: 'Crunch! A carrot for the rabbit.',
    }),
    asks({
      prompt: 'Meow, meow! Somebody wants this fish. Who is calling?',
      scene: 'fish',
      choices: ['🐄', '🐶', '🐱'],
      right: '🐱',
      hint: 'Call like each of them. Who says meow?',
      explanation: 'Meow! The cat smelled the fish.',
    }),
    asks({
      prompt: 'Peel, peel, yum! What did I eat?',
      choices: ['🍌', '🥕', '🍇'],
      right: '🍌',
      hint: 'I opened it with my fingers, first one side, then the other.',
      explanation: 'It was a banana. So soft and sweet!',
    }),
    asksElsewhere({
      prompt: 'Knock, knock! An elephant is at our door. It asks for a banana. What do you bring?',
      scene: '🐘',
      choices: ['🥛', '🐟', '🍌'],
      right: '🍌',
      hint: 'Listen again: a banana, please! Look for something you can peel.',
      explanation: 'A banana for the elephant. It says thank you with its trunk!',
    }),
  ],
};

export default lesson;
