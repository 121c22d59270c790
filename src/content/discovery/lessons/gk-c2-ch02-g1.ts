import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, square, taught, wide } from '../writing';

const pond = wide('pond', 'A pond with water lilies');
const river = square('river', 'A river that comes down from the mountains');
const ocean = square('ocean', 'The ocean with dolphins');
const island = square('island', 'An island');

const lesson: WrittenLesson = {
  id: 'gk-c2-ch02-g1',
  title: 'Still, running, salty',
  grade: 'class-2',
  subject: 'General knowledge',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Tell pond, river and ocean from each other.',
  away: 'Is there a pond, a river or the sea near your home? Look at it with a grown-up: does the water stand or run?',
  teaching: [
    taught({
      title: 'The pond stays',
      text: 'Land lies all around the pond. Its water stays here, and the lilies keep their places.',
      cues: [points('lilies', { across: 0.6 })],
      participation: { en: 'Sit as still as the pond.', hi: 'तालाब की तरह शांत बैठो।' },
      visual: [pond],
    }),
    taught({
      title: 'The river runs',
      text: 'The river comes down from the mountains. Day and night it runs, always downhill.',
      cues: [points('mountains', { across: 0.5 }), points('downhill', { across: 0.4 })],
      participation: { en: 'Run your finger down your arm like a river.', hi: 'उँगली को नदी की तरह हाथ पर नीचे बहाओ।' },
      visual: [river],
    }),
    taught({
      title: 'The ocean is salty',
      text: 'Many rivers end in the ocean. It is so wide that you see no other side, and its water is salty.',
      cues: [points('ocean')],
      participation: { en: 'Make a face: ugh, salty!', hi: 'मुँह बनाओ: छी, खारा!' },
      visual: [ocean],
    }),
  ],
  guide: [
    { title: 'Pond', text: 'Water with land all around it.', visual: [pond] },
    { title: 'River', text: 'Water that runs downhill.', visual: [river] },
    { title: 'Ocean', text: 'Wide, deep and salty.', visual: [ocean] },
    { title: 'Island', text: 'Land with water all around it.', visual: [island] },
  ],
  worked: {
    title: 'Two paper boats',
    text: 'One paper boat swims on the pond, and one on the river. Where are they tomorrow?',
    revealedText: 'The first one is still on the pond. The other one has travelled far away with the river!',
    visual: [pond],
    revealedVisual: [river],
  },
  questions: [
    asks({
      prompt: 'Land under your feet, and water all around you. Where are you?',
      choices: [pictured('pond', pond), pictured('river', river), pictured('island', island), pictured('ocean', ocean)],
      right: 'island',
      hint: 'Turn around once. On every side there must be water.',
      explanation: 'On an island! Home you go by boat.',
    }),
    asks({
      prompt: 'Kabir’s sandal fell into the water, and now it is far away. Where did it fall in?',
      choices: ['into the well', 'into the river', 'into the pond'],
      right: 'into the river',
      hint: 'Which of these waters never stands still?',
      explanation: 'The river took it along. Downhill, to the next village!',
    }),
    asks({
      prompt: 'Sailors see nothing but water, and still they carry drinking water with them. Why?',
      choices: ['The sea is salty', 'The sea is too deep', 'The sea is too cold'],
      right: 'The sea is salty',
      hint: 'Dip your finger in and lick it. What face do you make?',
      explanation: 'Salty water makes you even thirstier.',
      visual: [ocean],
    }),
    asksElsewhere({
      prompt: 'It rains, and the water runs down along the street. What is that like?',
      choices: ['a pond', 'a river', 'an island'],
      right: 'a river',
      hint: 'Does the water stay where it is, or does it go somewhere?',
      explanation: 'A tiny river! Quick, put a paper boat on it.',
    }),
  ],
};

export default lesson;
