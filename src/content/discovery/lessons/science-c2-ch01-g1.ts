import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, square, taught, wide } from '../writing';

const field = square('paddy-plant', 'Rice in the field');
const sack = wide('rice', 'Rice in a sack');
const plate = square('rice', 'Rice on a plate');

const lesson: WrittenLesson = {
  id: 'science-c2-ch01-g1',
  title: 'Back to the field',
  grade: 'class-2',
  subject: 'Science',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Follow our food back to where it began.',
  away: 'Choose one thing on your plate tonight. Follow it back with a grown-up: kitchen, shop, and then?',
  teaching: [
    taught({
      title: 'Ears full of grains',
      text: 'Rice is a kind of grass. Its yellow ears bend down, because they are heavy with grains.',
      cues: [points('ears', { across: 0.5 })],
      participation: { en: 'Bend your arm like a heavy ear of rice.', hi: 'धान की भारी बाली की तरह हाथ झुकाओ।' },
      visual: [field],
    }),
    taught({
      title: 'Beans and peas for dal',
      text: 'Dal grows in pods, like peas. Out of the pod, into the pot, and soon it smells good!',
      cues: [points('Dal')],
      participation: { en: 'Open a pod with your thumbs: crack!', hi: 'अँगूठों से फली खोलो: चट!' },
      visual: [wide('dal', 'A pot of dal')],
    }),
    taught({
      title: 'Turn back the time',
      text: 'Rice on your plate! Press Previous and see where it was before that.',
      participation: { en: 'Walk backwards: plate, sack, field.', hi: 'उलटे चलो: थाली, बोरी, खेत।' },
      visual: [],
      explorer: [[field], [sack], [plate]],
    }),
  ],
  guide: [
    { title: 'Milk', text: 'Cows and buffaloes eat grass and give milk.', visual: [square('milk', 'Milk, and the cow at the window')] },
    { title: 'Rice', text: 'The grains are the seeds of a grass.', visual: [sack] },
    { title: 'Dal', text: 'Seeds, too: they ripen in pods.', visual: [wide('dal', 'Dal')] },
  ],
  worked: {
    title: 'A glass of milk',
    text: 'This milk is in the glass now. Where was it yesterday evening?',
    revealedText: 'In the cow! She had eaten grass the whole day.',
    visual: [wide('milk', 'A glass of milk')],
    revealedVisual: [square('milk', 'The cow at the window')],
  },
  questions: [
    asks({
      prompt: 'Rice makes a long journey. What happens first?',
      choices: ['It is packed in sacks', 'It ripens in the field', 'It is cooked in water'],
      right: 'It ripens in the field',
      hint: 'Before something can be packed, it must be there.',
      explanation: 'First the field, then the sack, and last the pot.',
    }),
    asks({
      prompt: 'Two of these grew on plants. Which ones?',
      choices: [pictured('milk', wide('milk', 'Milk')), pictured('dal', wide('dal', 'Dal')), pictured('rice', sack)],
      right: ['dal', 'rice'],
      hint: 'Follow each one back. At the end of one way stands a cow.',
      explanation: 'Rice and dal are seeds of plants. Milk comes from the cow.',
    }),
    asks({
      prompt: 'Amma kept whole moong in a wet cloth. Next day tiny white tails look out! What does that show?',
      choices: ['They are growing', 'They are cooked', 'The cloth was dirty'],
      right: 'They are growing',
      hint: 'What comes out of a seed first, when it gets water?',
      explanation: 'Moong are seeds. Each tail is a tiny root!',
    }),
    asksElsewhere({
      prompt: 'Follow the roti back: roti, dough, flour, and then?',
      choices: ['rice', 'milk', 'wheat'],
      right: 'wheat',
      hint: 'Flour is something ground. Which grain goes into the mill for roti?',
      explanation: 'Wheat! So roti, too, began in a field.',
    }),
  ],
};

export default lesson;
