import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, square, taught, wide } from '../writing';

const dog = wide('dog', 'A dog with her puppy at a tea stall');
const hen = wide('hen', 'A hen with her chicks');
const cat = wide('cat', 'A sleeping cat and her kitten');
const rabbit = wide('rabbit', 'Two rabbits at their burrow');

const lesson: WrittenLesson = {
  id: 'evs-la-c3-ch01-g01',
  title: 'Living with animals',
  grade: 'class-3',
  subject: 'EVS',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Find out what the animals near us need.',
  away: 'Put a bowl of fresh water outside with a grown-up on a hot day. Watch from far: who comes to drink?',
  teaching: [
    taught({
      title: 'The dog at the tea stall',
      text: 'She belongs to nobody and knows everybody. She needs water, some shade, and a quiet place for her puppy.',
      cues: [points('She', { across: 0.5 }), points('puppy', { across: 0.75 })],
      participation: { en: 'Where in your street do dogs find shade at noon?', hi: 'तुम्हारी गली में कुत्तों को दोपहर में छाँव कहाँ मिलती है?' },
      visual: [dog],
    }),
    taught({
      title: 'The hen in the yard',
      text: 'All day she scratches for grains and worms. At night she needs a closed shed, because the mongoose hunts in the dark.',
      cues: [points('scratches', { across: 0.5 })],
      participation: { en: 'Close the door of the shed: creak, click!', hi: 'दड़बे का दरवाज़ा बंद करो: चर्र, खट!' },
      visual: [hen],
    }),
    taught({
      title: 'Teeth that never stop',
      text: 'A rabbit’s teeth grow all its life. So it must gnaw grass and leaves every day.',
      cues: [points('rabbit', { across: 0.5 })],
      participation: { en: 'Gnaw along with your front teeth!', hi: 'अपने आगे के दाँतों से कुतरो!' },
      visual: [rabbit],
      observation: {
        model: 'Look at the three, and point to the right one.',
        targets: [
          { object: 'rabbit', prompt: 'Without something to gnaw I get into trouble.', clue: 'Whose teeth never stop growing?', feedback: 'The rabbit! Grass keeps its teeth short.' },
          { object: 'cat', prompt: 'I wash myself for hours, with my tongue.', clue: 'It is soft, sleeps a lot and hates baths.', feedback: 'The cat! She needs no soap.' },
        ],
        objects: [
          { id: 'cat', label: 'cat', visual: [square('scene-cat', 'A cat')] },
          { id: 'dog', label: 'dog', visual: [square('scene-dog', 'A dog')] },
          { id: 'rabbit', label: 'rabbit', visual: [square('scene-rabbit', 'A rabbit')] },
        ],
        recap: 'Each animal needs food, water and safety, but each in its own way.',
      },
    }),
  ],
  guide: [
    { title: 'Dog', text: 'Water, shade, and friends who don’t shout.', visual: [dog] },
    { title: 'Hen', text: 'Grains, ground to scratch in, and a safe shed.', visual: [hen] },
    { title: 'Cat', text: 'A high, quiet place for many naps.', visual: [cat] },
    { title: 'Rabbit', text: 'Fresh grass, and a burrow to hide in.', visual: [rabbit] },
  ],
  worked: {
    title: 'The cat on the cupboard',
    text: 'Guests came, and it got loud. Now the cat sits on top of the cupboard. What does she want to tell us?',
    revealedText: 'She needs quiet. Leave her up there, and she will come down by herself.',
    visual: [square('scene-cat', 'A cat')],
    revealedVisual: [cat],
  },
  questions: [
    asks({
      prompt: 'It is a hot afternoon. The dog pants, with her tongue hanging out. What helps her most?',
      choices: ['a run with a ball', 'a warm roti', 'shade and water'],
      right: 'shade and water',
      hint: 'Hold your own tongue out. Does it feel warm or cool? That is how she cools down.',
      explanation: 'Dogs hardly sweat. They cool down with water, shade and their tongue.',
      visual: [dog],
    }),
    asks({
      prompt: 'Why does the farmer close the shed in the evening?',
      choices: ['So that the hens sleep longer', 'So that no hunter gets in', 'So that the eggs stay warm'],
      right: 'So that no hunter gets in',
      hint: 'Who walks around the yard at night?',
      explanation: 'The mongoose has to go home hungry.',
      visual: [hen],
    }),
    asks({
      prompt: 'Two of these mothers feed their little ones with milk. Which ones?',
      choices: [pictured('cat', cat), pictured('hen', hen), pictured('rabbit', rabbit)],
      right: ['cat', 'rabbit'],
      hint: 'One of them has little ones that peck grains on their first day.',
      explanation: 'Kittens and baby rabbits drink milk. Chicks peck by themselves.',
    }),
    asksElsewhere({
      prompt: 'Ravi’s family travels for three days. Their cow stays in the village. What must be arranged first?',
      choices: ['Somebody who feeds and waters her', 'A new bell around her neck', 'A lock on the front door'],
      right: 'Somebody who feeds and waters her',
      hint: 'What can’t the cow do without for three days?',
      explanation: 'The neighbour looks after her. And gets the milk!',
    }),
  ],
};

export default lesson;
