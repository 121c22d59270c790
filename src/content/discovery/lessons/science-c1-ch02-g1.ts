/*
 * Teaches what root, leaf and flower do for a plant, as one lesson object built when the module
 * loads. Three shared pictures at the top carry it: each is introduced in a teaching step, returns
 * in the guide and stands for its part when the child has to choose. The observation and the
 * questions then test the jobs just taught, so the facts in steps, hints and explanations have to
 * stay in agreement. The last question moves the idea to a vegetable in the pan.
 */
import { illustratedScene } from '../../../pictures/teachingObjects/illustratedScene';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, square, taught, wide } from '../writing';

/**
 * The carrot stands for roots in general, so it can also reveal why the plant survived the storm.
 * Its label mentions the soil; the carrot question therefore uses a square picture labelled just
 * "Carrots", and its hint can still ask where the carrot was.
 */
const roots = wide('carrot', 'Carrots in the soil');
/**
 * The goat question builds on the step with this picture: without leaves there is no food, while
 * holding on and drinking are jobs of the root and so stay wrong answers.
 */
const leaf = wide('leaf', 'A leaf in the light');
/**
 * Serves for the flower and also for the plant still standing after the storm. In the observation
 * it is an object but not a target, so a wrong choice remains for both prompts.
 */
const flower = wide('plant', 'A plant with yellow flowers');

/**
 * Answers are tied together by exact text. An observation target names its object by id, and
 * `right` repeats a choice: "the root" in the carrot question, but plain "flower" in the seed
 * question, where the choices are named by the first argument of pictured. The goal needs its full
 * stop, because reviewDiscovery sets it between two other sentences of the introduction.
 */
export const lesson: WrittenLesson = {
  id: 'science-c1-ch02-g1',
  title: 'Every part has a job',
  grade: 'class-1',
  subject: 'Science',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Find out what root, leaf and flower do for a plant.',
  away: 'Look at the vegetables at home with a grown-up. Which ones are roots, and which are leaves?',
  teaching: [
    taught({
      title: 'The root holds on',
      text: 'The root lives in the dark soil. It drinks water, and it holds the plant tight.',
      cues: [points('root', { across: 0.33 })],
      participation: { en: 'Pull at the plant with both hands. It holds on!', hi: 'दोनों हाथों से पौधा खींचो। जड़ छोड़ती ही नहीं!' },
      visual: [roots],
    }),
    taught({
      title: 'The leaf cooks',
      text: 'A leaf is a little kitchen. It makes food for the plant, and sunlight is its fire.',
      cues: [points('leaf', { across: 0.6 })],
      participation: { en: 'Hold your hands flat up to the sun like two leaves.', hi: 'दो पत्तों की तरह हथेलियाँ धूप में फैलाओ।' },
      visual: [leaf],
    }),
    taught({
      title: 'The flower calls',
      text: 'The flower calls the bee. Later it makes seeds, and new plants grow from them.',
      cues: [points('flower', { across: 0.5 }), points('bee', { across: 0.78 })],
      participation: { en: 'Fly to the flower: buzz, buzz!', hi: 'फूल के पास उड़कर जाओ: भन-भन!' },
      visual: [flower],
      observation: {
        model: 'Each part tells you about its work. Point to it.',
        targets: [
          { object: 'leaf', prompt: 'I make food out of sunlight.', clue: 'It is flat and green.', feedback: 'The leaf! Lunch is ready.' },
          { object: 'root', prompt: 'I live in the dark and hold the plant tight.', clue: 'Look under the ground.', feedback: 'The root! No wind can blow it away.' },
        ],
        objects: [
          { id: 'flower', label: 'flower', visual: [flower] },
          { id: 'root', label: 'root', visual: [roots] },
          { id: 'leaf', label: 'leaf', visual: [leaf] },
        ],
        recap: 'Root, leaf and flower: each one does its part.',
      },
    }),
  ],
  guide: [
    { title: 'Root', text: 'It holds the plant, and it drinks.', visual: [roots] },
    { title: 'Leaf', text: 'It makes food with sunlight.', visual: [leaf] },
    { title: 'Flower', text: 'Seeds grow in it.', visual: [flower] },
  ],
  worked: {
    title: 'A stormy night',
    text: 'The storm blew hats and leaves away. Why is the plant still standing there?',
    revealedText: 'Its roots held on to the soil all night long.',
    visual: [flower],
    revealedVisual: [roots],
  },
  questions: [
    asks({
      prompt: 'Carrots for lunch! Which part of the plant do we eat?',
      choices: ['the flower', 'the leaf', 'the root'],
      right: 'the root',
      hint: 'Where was the carrot before somebody pulled it out?',
      explanation: 'The root! It grew in the dark soil.',
      visual: [square('carrot', 'Carrots')],
    }),
    asks({
      prompt: 'We want seeds for next year. Which part will give them?',
      choices: [pictured('leaf', leaf, true), pictured('root', roots, true), pictured('flower', flower, true)],
      right: 'flower',
      hint: 'Look where the bee goes first.',
      explanation: 'When the flower dries up, the seeds are ready.',
    }),
    asks({
      prompt: 'A goat has eaten all the leaves! What can’t the plant do now?',
      choices: ['make food', 'hold on to the soil', 'drink with its roots'],
      right: 'make food',
      hint: 'Which job did the flat green parts have?',
      explanation: 'No leaves, no kitchen! The plant has to grow new ones first.',
    }),
    asksElsewhere({
      prompt: 'Amma cooks palak for dinner. Which part of the plant is in her pan?',
      choices: ['the roots', 'the leaves', 'the flowers'],
      right: 'the leaves',
      hint: 'Look at its shape: flat and green.',
      explanation: 'Leaves, a whole heap of them! In the hot pan they get very small.',
      visual: [illustratedScene(['leaf', 'leaf', 'leaf'], 'Palak')],
    }),
  ],
};
