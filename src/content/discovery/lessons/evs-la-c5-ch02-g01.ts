/*
 * Sets out a class 5 lesson that replaces fear of snakes with knowledge and a safe way to act. Two
 * pictures, a snake and a rice field, serve most of it. The steps move from the snake's skin, to
 * its use for farmers, to what to do on meeting one, and the first three questions follow that
 * same order. The last question moves the safety rule to a bee.
 */
import { illustratedScene } from '../../../pictures/teachingObjects/illustratedScene';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, square, taught, wide } from '../writing';

/**
 * Held back in the worked example until the reveal. The puzzle of the empty skin opens on plain
 * grass, because a living snake in view would already tell that it isn't dead.
 */
const snake = wide('snake', 'A snake on the ground');
/**
 * Goes with food in this lesson: the rats in the grain, the guide entry on swallowing, and the
 * question of what happens when the snakes are gone.
 */
const field = square('paddy-plant', 'A rice field');

export const lesson: WrittenLesson = {
  id: 'evs-la-c5-ch02-g01',
  title: 'Shy neighbours',
  grade: 'class-5',
  subject: 'EVS',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Learn what snakes are like, and how we stay safe.',
  away: 'Ask somebody who has worked in the fields: did you ever meet a snake? What did you do?',
  teaching: [
    taught({
      title: 'Dry and smooth',
      text: 'A snake isn’t slimy. It is covered with dry scales, and when it grows, it slips out of its old skin.',
      cues: [points('scales')],
      participation: { en: 'Pull off a tight sweater, and you know how that feels.', hi: 'तंग स्वेटर उतारकर देखो, साँप को ऐसा ही लगता है।' },
      visual: [snake],
    }),
    taught({
      title: 'The farmer’s helper',
      text: 'Rats eat a great deal of grain. The rat snake eats rats! It has no poison, and farmers like to have it around.',
      cues: [points('grain', { across: 0.5 })],
      participation: { en: 'Be the rat, and then the snake: squeak, hiss!', hi: 'पहले चूहा बनो, फिर साँप: चूँ-चूँ, फुस्स!' },
      visual: [field],
    }),
    taught({
      title: 'Give it room',
      text: 'A snake bites when it is afraid. Stand still, then step back slowly, and call a grown-up.',
      cues: [points('snake')],
      participation: { en: 'Practise it: freeze, and one slow step back.', hi: 'करके देखो: रुक जाओ, और धीरे से एक कदम पीछे।' },
      visual: [snake],
      notice: 'If somebody is bitten: keep them still, and get them to a hospital at once.',
    }),
  ],
  guide: [
    { title: 'Scales', text: 'They lie side by side, and they grip the ground.', visual: [snake] },
    { title: 'Food', text: 'A snake can’t chew. It swallows its food whole.', visual: [field] },
    { title: 'Safety', text: 'You can’t tell by looking which snake is poisonous. So never touch one.', visual: [snake] },
  ],
  worked: {
    title: 'An empty skin',
    text: 'In the grass lies a dry, thin skin in the shape of a snake. Is the snake dead?',
    revealedText: 'No, it has grown! The old skin was too tight, and the snake slipped out of it.',
    visual: [illustratedScene(['grass'], 'Grass')],
    revealedVisual: [snake],
  },
  questions: [
    asks({
      prompt: 'Look closely at its covering. How would it feel?',
      choices: ['dry and smooth', 'wet and slimy', 'soft like fur'],
      right: 'dry and smooth',
      hint: 'Look at the little scales. They lie like tiles on a roof.',
      explanation: 'Scales are dry, like your fingernails.',
    }),
    asks({
      prompt: 'All snakes have left the rice field. What will the farmer soon find more of?',
      choices: ['rice', 'weeds', 'rats'],
      right: 'rats',
      hint: 'What did the snakes eat in this field?',
      explanation: 'More rats, and less rice. The farmer wishes the snake back.',
      visual: [field],
    }),
    asks({
      prompt: 'A man wants to chase this one away with a stick. Why is that dangerous?',
      choices: ['It comes back for revenge', 'It calls other snakes', 'It bites when it is afraid'],
      right: 'It bites when it is afraid',
      hint: 'You are the snake, and here comes the stick! How do you feel?',
      explanation: 'It bites out of fear. Revenge is only for films. Let a snake rescuer come!',
    }),
    asksElsewhere({
      prompt: 'A bee lands on your glass of lassi. When is it most likely to sting?',
      choices: ['When I wave my hand at it', 'When I sit and wait', 'When I move back slowly'],
      right: 'When I wave my hand at it',
      hint: 'A bee stings when a snake would bite.',
      explanation: 'Waving frightens it. Give it room: it takes a sip and flies on.',
    }),
  ],
};
