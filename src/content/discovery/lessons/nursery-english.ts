/*
 * Holds a first English lesson for nursery, built around matching a spoken name to a picture.
 * Three short scenes introduce an animal with its food, a second animal, and a fruit to peel. The
 * first three questions come back to those scenes, and the last one moves to an elephant and an
 * apple, which the teaching doesn't show. The choices are single emoji, so no answer has to be
 * read.
 */
import { illustratedScene } from '../../../pictures/teachingObjects/illustratedScene';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, photo, points, taught } from '../writing';

/**
 * Instructions for joining in are given in English and Hindi, although the lesson itself is in
 * English. In two Hindi lines the word to say is the English one in Hindi letters, कैरट and बनाना;
 * putting गाजर or केला there would lose the word being taught. Each right is the same emoji as one
 * of the choices. The banana prompt describes the fruit without naming it, so the name first comes
 * in the explanation.
 */
export const lesson: WrittenLesson = {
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
      cues: [points('rabbit', { across: 0.4 }), points('carrot', { across: 0.77 })],
      participation: { en: 'Say it with me: carrot! Now crunch.', hi: 'मेरे साथ बोलो: कैरट! अब कुतरो।' },
      visual: [photo('/assets/lesson-options/scene-rabbit-v1.webp', 'A rabbit')],
    }),
    taught({
      title: 'The cat says meow',
      text: 'Here sits the cat. Meow! It wants its milk.',
      cues: [points('cat'), points('milk', { across: 0.83 })],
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
      prompt: 'It is long and yellow. Peel, peel, yum! What did I eat?',
      choices: ['🍌', '🥕', '🍇'],
      right: '🍌',
      hint: 'Look for something yellow that your fingers can open.',
      explanation: 'It was a banana. So soft and sweet!',
    }),
    asksElsewhere({
      prompt: 'Knock, knock! An elephant is at our door. It asks for an apple. What do you bring?',
      scene: '🐘',
      choices: ['🥕', '🍎', '🍌'],
      right: '🍎',
      hint: 'Listen again: an apple, please! Look for something red and round.',
      explanation: 'An apple for the elephant. It says thank you with its trunk!',
    }),
  ],
};
