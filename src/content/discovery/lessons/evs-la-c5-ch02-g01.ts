import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, square, taught, wide } from '../writing';

const snake = wide('snake', 'A snake on the ground');
const field = square('paddy-plant', 'A rice field');

const lesson: WrittenLesson = {
  id: 'evs-la-c5-ch02-g01',
  title: 'Shy neighbours',
  grade: 'class-5',
  subject: 'EVS',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Learn what snakes are like, and how we stay safe.',
  away: 'Ask somebody who has worked in a field: have you met a snake? What did you do?',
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
      text: 'Rats eat a great deal of grain. The rat snake eats rats! It has no poison, and farmers are glad of it.',
      cues: [points('grain', { across: 0.5 })],
      participation: { en: 'Guard your rice. Who comes there?', hi: 'अपने धान की रखवाली करो। कौन आ रहा है?' },
      visual: [field],
    }),
    taught({
      title: 'Give it room',
      text: 'A snake bites when it is afraid. Stand still, step back slowly, and call a grown-up.',
      cues: [points('snake')],
      participation: { en: 'Practise it: freeze, and one slow step back.', hi: 'करके देखो: रुक जाओ, और धीरे से एक कदम पीछे।' },
      visual: [snake],
      notice: 'If somebody is bitten: keep them still, and get them to a hospital at once.',
    }),
  ],
  guide: [
    { title: 'Scales', text: 'They are dry, and they hold on to the ground.', visual: [snake] },
    { title: 'Food', text: 'Rats, mice and frogs, swallowed whole.', visual: [field] },
    { title: 'Safety', text: 'You can’t tell by looking which snake is poisonous. So never touch one.', visual: [snake] },
  ],
  worked: {
    title: 'An empty skin',
    text: 'In the grass lies a dry, thin skin with the pattern of a snake. Is the snake dead?',
    revealedText: 'No, it has grown! The old skin was too tight, and the snake slipped out of it.',
    visual: [snake],
    revealedVisual: [snake],
  },
  questions: [
    asks({
      prompt: 'Look closely at its covering. How would it feel?',
      choices: ['dry and smooth', 'wet and slimy', 'soft like fur'],
      right: 'dry and smooth',
      hint: 'Many little plates lie side by side. Are they made of skin or of slime?',
      explanation: 'Scales are dry, like your fingernails.',
    }),
    asks({
      prompt: 'All snakes have left the rice field. What will the farmer soon find more of?',
      choices: ['rice', 'rats', 'rain'],
      right: 'rats',
      hint: 'Who is glad when the snake is gone?',
      explanation: 'More rats, and less rice. The farmer wishes the snake back.',
      visual: [field],
    }),
    asks({
      prompt: 'On your way home this one lies across the path. What do you do first?',
      choices: ['I stand still', 'I chase it with a stick', 'I jump over it quickly'],
      right: 'I stand still',
      hint: 'What would frighten it least?',
      explanation: 'Stand still, then step back. It wants to get away, too.',
    }),
    asksElsewhere({
      prompt: 'A bee lands on your sweet lassi. What have you learned from the snake that helps now?',
      choices: ['Wave your arms', 'Keep calm and give it room', 'Catch it with the cup'],
      right: 'Keep calm and give it room',
      hint: 'A bee stings for the same reason for which a snake bites.',
      explanation: 'It takes a sip and flies on. You can share!',
    }),
  ],
};

export default lesson;
