import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, square, taught, wide } from '../writing';

const mountain = wide('mountain', 'A village below snowy mountains');
const desert = square('desert', 'A camel in the desert');
const river = square('river', 'A river flowing along a channel through the land');
const island = square('island', 'An island');

const lesson: WrittenLesson = {
  id: 'gk-c3-ch02-g1',
  title: 'High, dry and wet land',
  grade: 'class-3',
  subject: 'General knowledge',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'See how the land shapes the way people live.',
  away: 'What does the land look like where your grandparents grew up? Ask them what they wore and ate there.',
  teaching: [
    taught({
      title: 'Up where it is cold',
      text: 'The higher you climb, the colder it gets. On the highest peaks snow lies all year long.',
      cues: [points('snow', { across: 0.5 })],
      participation: { en: 'Climb up with me, and shiver: brr!', hi: 'मेरे साथ ऊपर चढ़ो, और काँपो: बर्र!' },
      visual: [mountain],
    }),
    taught({
      title: 'Where rain is rare',
      text: 'In the desert it hardly ever rains. The camel walks on broad feet that don’t sink into the sand.',
      cues: [points('camel', { across: 0.4 })],
      participation: { en: 'Walk like a camel: slowly, with broad feet.', hi: 'ऊँट की तरह चलो: धीरे, चौड़े पैरों से।' },
      visual: [desert],
    }),
    taught({
      title: 'The river makes its bed',
      text: 'Year after year the water carries away sand and stones. So the river digs its own way through the land.',
      cues: [points('water')],
      participation: { en: 'Carry a stone along, and drop it further down.', hi: 'एक पत्थर उठाओ, और आगे जाकर छोड़ दो।' },
      visual: [river],
    }),
  ],
  guide: [
    { title: 'Mountain', text: 'High, steep, and cold at the top.', visual: [mountain] },
    { title: 'Desert', text: 'Dry land where few plants grow.', visual: [desert] },
    { title: 'River', text: 'Water on its way down.', visual: [river] },
    { title: 'Island', text: 'Land with water on all sides.', visual: [island] },
  ],
  worked: {
    title: 'Where to build the village?',
    text: 'Long ago families looked for a place to live. Why did so many of them stay beside a river?',
    revealedText: 'There was water to drink, soil for fields, and fish. And boats needed no road!',
    visual: [river],
    revealedVisual: [river],
  },
  questions: [
    asks({
      prompt: 'It is May, and you still pack your woollen cap. Where do you travel?',
      choices: [pictured('desert', desert), pictured('mountain', mountain), pictured('island', island)],
      right: 'mountain',
      hint: 'Look for the place where snow can stay.',
      explanation: 'High up even May is cold. Good that you took the cap!',
    }),
    asks({
      prompt: 'A jeep sinks into the sand, but the camel walks on. What has the camel?',
      choices: ['broad feet', 'a long neck', 'thick fur'],
      right: 'broad feet',
      hint: 'What touches the sand: the neck, the fur or the feet?',
      explanation: 'Broad feet spread its weight. Sand can hold that.',
      visual: [desert],
    }),
    asks({
      prompt: 'These people have no road to the next town. What does every family need here?',
      choices: ['a bicycle', 'a boat', 'a cart'],
      right: 'a boat',
      hint: 'Walk to the edge of the island. What now?',
      explanation: 'By boat to school, to the doctor and to the market.',
      visual: [island],
    }),
    asksElsewhere({
      prompt: 'You pour a mug of water on top of a heap of sand. What will it do?',
      choices: ['Stay on the top', 'Run off evenly all around', 'Dig a small channel downwards'],
      right: 'Dig a small channel downwards',
      hint: 'Remember how the river made its bed.',
      explanation: 'A tiny river digs its bed. You made a landscape!',
    }),
  ],
};

export default lesson;
