/*
 * Teaches what animals living near people need: food, water, rest and safety, each in its own way.
 * Three cards present the dog, the hen and the rabbit, and the rabbit's card adds a game of
 * finding the animal that fits a riddle. A short guide sums up four animals, and a worked example
 * about a restless cat holds back its answer until the reveal. The questions then ask for reasons,
 * and the last carries the idea over to a cow. Most of the pictures are made once at the top and
 * shared by these parts.
 */
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, square, taught, wide } from '../writing';

/**
 * These four wide pictures are built once and used again in several places, so a change to one
 * shows wherever it appears: the dog, for example, in her card, in the guide and in the question
 * about the hot afternoon.
 */
const dog = wide('dog', 'A dog with her puppy at a tea stall');
const hen = wide('hen', 'A hen with her chicks');
/**
 * The cat has no teaching card of her own. This picture serves the guide, the reveal of the worked
 * example and the question about milk.
 */
const cat = wide('cat', 'A sleeping cat and her kitten');
/**
 * The milk question offers this picture as a choice, though it shows two rabbits and no young, so
 * the child needs the hint about beaks to rule out the hen.
 */
const rabbit = wide('rabbit', 'Two rabbits at their burrow');

/**
 * In the observation, each target names its animal by the id of an entry in objects, so renaming
 * an id means changing both. The dog is among the objects without being a target, which leaves a
 * wrong animal to choose even at the second riddle. The worked example first shows the plain cat
 * and only in revealedVisual the sleeping one, because that picture would give away the quiet
 * place. The milk question has two answers, so right is a list, and its entries are the labels
 * given to pictured: "cat" and "rabbit". Both are needed, as the prompt says two.
 */
export const lesson: WrittenLesson = {
  id: 'evs-la-c3-ch01-g01',
  title: 'Living with animals',
  grade: 'class-3',
  subject: 'EVS',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Find out what the animals near us need.',
  away: 'Put a bowl of fresh water outside with a grown-up on a hot day. Watch from a distance: who comes to drink?',
  teaching: [
    taught({
      title: 'The dog at the tea stall',
      text: 'This dog belongs to the whole street. She needs water, some shade, and a quiet place for her puppy.',
      cues: [points('She', { across: 0.5 }), points('puppy', { across: 0.83 })],
      participation: { en: 'Where in your street do dogs find shade at noon?', hi: 'तुम्हारी गली में कुत्तों को दोपहर में छाँव कहाँ मिलती है?' },
      visual: [dog],
    }),
    taught({
      title: 'The hen in the yard',
      text: 'All day the hen scratches for grains and worms. At night she needs a closed shed: jackals hunt in the dark!',
      cues: [points('scratches', { across: 0.5 })],
      participation: { en: 'Close the door of the shed: creak, click!', hi: 'दड़बे का दरवाज़ा बंद करो: चर्र, खट!' },
      visual: [hen],
    }),
    taught({
      title: 'Teeth that never stop',
      text: 'A rabbit’s teeth never stop growing! Nibbling grass all day keeps them short.',
      cues: [points('rabbit', { across: 0.5 })],
      participation: { en: 'Nibble along with your front teeth!', hi: 'अपने आगे के दाँतों से कुतरो!' },
      visual: [rabbit],
      observation: {
        model: 'Look at the three, and point to the right one.',
        targets: [
          { object: 'rabbit', prompt: 'If I don’t nibble, my teeth get too long.', clue: 'Look for long ears.', feedback: 'The rabbit! Grass keeps its teeth short.' },
          { object: 'cat', prompt: 'I wash myself with my tongue, and then I purr.', clue: 'Who says meow when you bring soap?', feedback: 'The cat! She needs no soap.' },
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
    { title: 'Cat', text: 'A quiet place for many naps.', visual: [cat] },
    { title: 'Rabbit', text: 'Fresh grass, and a burrow to hide in.', visual: [rabbit] },
  ],
  worked: {
    title: 'Too loud for the cat',
    text: 'Guests are here, and it is loud. The cat gets up from her mat. What is she looking for?',
    revealedText: 'A quiet place! By the window she can sleep. Let her rest, and she will come back by herself.',
    visual: [square('scene-cat', 'A cat')],
    revealedVisual: [cat],
  },
  questions: [
    asks({
      prompt: 'It is a hot afternoon. The dog’s tongue hangs out. What helps her most?',
      choices: ['a game with a ball', 'a big warm meal', 'water in the shade'],
      right: 'water in the shade',
      hint: 'Run on the spot, then stop. What do you want first?',
      explanation: 'Dogs hardly sweat. Shade, water and a wet tongue cool them down.',
      visual: [dog],
    }),
    asks({
      prompt: 'Why does the farmer close the shed in the evening?',
      choices: ['So that the hens sleep longer', 'So that the eggs stay warm', 'So that no hunter gets in'],
      right: 'So that no hunter gets in',
      hint: 'Who walks around the yard at night?',
      explanation: 'The jackal has to go home hungry.',
      visual: [hen],
    }),
    asks({
      prompt: 'Two of these mothers give their babies milk. Which ones?',
      choices: [pictured('cat', cat), pictured('hen', hen), pictured('rabbit', rabbit)],
      right: ['cat', 'rabbit'],
      hint: 'One of them has babies that peck their own food. Look at their beaks!',
      explanation: 'Kittens and baby rabbits drink milk. Chicks peck by themselves.',
    }),
    asksElsewhere({
      prompt: 'Ravi’s family goes away for three days. What must they plan for their cow?',
      choices: ['Who brings her food and water', 'Who cleans the bell on her neck', 'Who switches on her light'],
      right: 'Who brings her food and water',
      scene: '🐄',
      hint: 'Be the cow for three days. What do you miss first?',
      explanation: 'The neighbour looks after her. And gets the milk!',
    }),
  ],
};
