/*
 * Builds one starter English lesson about how words begin, how they end and how many claps they
 * take. Teaching pages go through taught, questions through asks and asksElsewhere, and the
 * results are gathered into one exported object when the module loads. The questions lean on the
 * pages: the /b/ of ball and banana comes back with book, the rhyme of dog and log with cat, and
 * the clapping with the elephant.
 */
import { illustratedScene } from '../../../pictures/teachingObjects/illustratedScene';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

/**
 * Answers depend on the spoken English name of each emoji, so swapping a picture means saying the
 * new name aloud. Sound counts, not spelling: carrot is right for Kabir because both start with
 * /k/, although the letters differ. For three claps, elephant has three beats while cow and dog
 * have one each. Each right value repeats one of its choices exactly, and each cue word stands in
 * its page's text.
 */
export const lesson: WrittenLesson = {
  id: 'lkg-english',
  title: 'Words have sounds',
  grade: 'lkg',
  subject: 'English',
  language: 'en',
  version: 1,
  kind: 'starter',
  goal: 'Hear how a word begins and ends, and clap it.',
  away: 'Clap the names of your family with a grown-up. Who gets the most claps?',
  teaching: [
    taught({
      title: 'Lips go b',
      text: 'Say ball. Your lips go /b/! Now say banana. There it is again.',
      cues: [points('ball', { across: 0.25 }), points('banana', { across: 0.75 })],
      participation: { en: 'Pop your lips: /b/, /b/, ball!', hi: 'होंठ मिलाओ और खोलो: ब, ब, बॉल!' },
      visual: [illustratedScene(['red-ball', 'banana'], 'A ball and a banana')],
    }),
    taught({
      title: 'Dog on a log',
      text: 'Dog, log! They end the same way: og, og.',
      cues: [points('Dog', { across: 0.25 }), points('log', { across: 0.75 })],
      participation: { en: 'Sing it: dog on a log, dog on a log!', hi: 'गाकर बोलो: डॉग ऑन अ लॉग!' },
      visual: [],
    }),
    taught({
      title: 'Clap a word',
      text: 'Ba, na, na: three claps! Cat: just one clap.',
      cues: [points('na', { across: 0.25 }), points('Cat', { across: 0.75 })],
      participation: { en: 'Clap with me: ba, na, na!', hi: 'मेरे साथ ताली बजाओ: बा, ना, ना!' },
      visual: [illustratedScene(['banana', 'cat'], 'A banana and a cat')],
    }),
  ],
  questions: [
    asks({
      prompt: 'This is a book. Which one begins like book?',
      scene: 'book',
      choices: ['🐱', '🚌', '🍎'],
      right: '🚌',
      hint: 'Say each name slowly. When do your lips pop?',
      explanation: 'Book, bus! Both begin with /b/.',
    }),
    asks({
      prompt: 'The cat is going to a wedding! What does it wear that rhymes with cat?',
      scene: 'cat',
      choices: ['👒', '🌸', '👑'],
      right: '👒',
      hint: 'Sing cat, cat, and then each name. Which one sings along?',
      explanation: 'Cat, hat! They end the same way: at, at.',
    }),
    asks({
      prompt: 'Clap the names! Who gets three claps?',
      choices: ['🐘', '🐄', '🐶'],
      right: '🐘',
      hint: 'Say a name, and clap each time your chin goes down.',
      explanation: 'Elephant: clap, clap, clap! The big one has a long name.',
    }),
    asksElsewhere({
      prompt: 'Kabir packs his bag. He takes only what begins like Kabir. What comes along?',
      choices: ['🥕', '🍎', '🥭'],
      right: '🥕',
      hint: 'Say the start of his name: /k/, /k/! Now say the name of each picture.',
      explanation: 'Kabir, carrot! Both begin with /k/. Into the bag with it.',
    }),
  ],
};
