/*
 * Teaches class 1 to tell living things from others by what they do. A hen, a boat and a plant are
 * set against each other: the boat moves but isn't alive, and the plant stays put but is. This
 * rules out movement as the test and leaves eating or drinking, and growing. The third step ends
 * in a pointing task with the same three pictures, and the worked example and questions try the
 * test on a ball, a car and a seed.
 */
import { illustratedScene } from '../../../pictures/teachingObjects/illustratedScene';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, taught, wide } from '../writing';

/**
 * Kept as a constant because the same picture serves the first step, the guide and the pointing
 * task, so the child meets the same hen each time.
 */
const hen = wide('hen', 'A hen with her chicks');
/**
 * The counterexample that moves without being alive, shown in its own step and again in the
 * pointing task.
 */
const boat = wide('boat', 'A boat on the water');
/**
 * The opposite case, alive without moving about, also used in both places.
 */
const plant = wide('plant', 'A plant with yellow flowers');

/**
 * In the observation, each target's object must equal the id of an entry in objects. The hen has
 * an entry but no target, so it is there only as a wrong pick. The task belongs in the third step,
 * since only then have all three pictures been introduced. For picture choices, right lists the
 * names given to pictured, here "tree" and "cat", and it is an array because two are correct. In
 * the car question, "It can move." is true but proves nothing, as the boat has shown; the answer
 * rests on growth, and so does the one about the seed.
 */
export const lesson: WrittenLesson = {
  id: 'science-c1-ch01-g1',
  title: 'Is it alive?',
  grade: 'class-1',
  subject: 'Science',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Find out what living things do, and what others don’t.',
  away: 'Walk around the house with a grown-up and find three things that are alive. How do you know?',
  teaching: [
    taught({
      title: 'The hen',
      text: 'The hen pecks grains and drinks. Her chicks grow bigger each day. They are alive.',
      cues: [points('hen', { across: 0.55 }), points('chicks', { across: 0.75 })],
      participation: { en: 'Peck a grain with your fingers: tuk, tuk!', hi: 'उँगलियों से दाना चुगो: टुक, टुक!' },
      visual: [hen],
    }),
    taught({
      title: 'The boat',
      text: 'The boat moves, too. But it never eats, and it never grows. It is not alive.',
      cues: [points('boat')],
      participation: { en: 'Who makes the boat move? Show it with your arms.', hi: 'नाव को कौन चलाता है? हाथों से करके दिखाओ।' },
      visual: [boat],
    }),
    taught({
      title: 'The quiet one',
      text: 'This plant can’t run away. But it drinks, and it grows. So it is alive!',
      cues: [points('plant')],
      participation: { en: 'Be a plant: drink, and grow up to the sun.', hi: 'पौधा बनो: पानी पियो, और धूप तक बढ़ो।' },
      visual: [plant],
      observation: {
        model: 'Point to the one that I mean.',
        targets: [
          {
            object: 'plant',
            prompt: 'I stay in one place all my life, and still I grow.',
            clue: 'It has no legs and no wheels. It wants water.',
            feedback: 'Yes! The plant grows without taking a single step.',
          },
          {
            object: 'boat',
            prompt: 'I travel far, and I am never hungry.',
            clue: 'Look for the one that somebody has to row.',
            feedback: 'Right. The boat travels, but it isn’t alive.',
          },
        ],
        objects: [
          { id: 'hen', label: 'hen', visual: [hen] },
          { id: 'plant', label: 'plant', visual: [plant] },
          { id: 'boat', label: 'boat', visual: [boat] },
        ],
        recap: 'Moving is not enough. Living things eat or drink, and they grow.',
      },
    }),
  ],
  guide: [
    { title: 'Eat and drink', text: 'Living things need food and water.', visual: [hen, wide('water', 'Two children pump water')] },
    { title: 'Grow', text: 'Living things start small and get bigger.', visual: [illustratedScene(['sprout', 'tree'], 'A sprout and a tree')] },
    { title: 'Have little ones', text: 'From living things come new living things.', visual: [wide('dog', 'A dog with her puppies')] },
  ],
  worked: {
    title: 'The jumping ball',
    text: 'Look how my ball rolls and jumps! Is it alive?',
    revealedText: 'I threw it. By itself it only lies there. It never eats and never grows: it is not alive.',
    visual: [illustratedScene(['red-ball'], 'A red ball')],
    revealedVisual: [illustratedScene(['child', 'red-ball'], 'A child and the ball')],
  },
  questions: [
    asks({
      prompt: 'Good morning! Who needs breakfast?',
      choices: ['🧸', '🐶', '🚗', '🪑'],
      right: '🐶',
      hint: 'Look for the one that really chews, and doesn’t only pretend.',
      explanation: 'The dog! Teddy can sit at the table, but he never gets hungry.',
    }),
    asks({
      prompt: 'This car drives and honks. How do you know that it isn’t alive?',
      choices: ['It can move.', 'It never grows.', 'It is loud.'],
      right: 'It never grows.',
      hint: 'Look at a toy car. Is it bigger on your next birthday?',
      explanation: 'A small car never grows into a big one.',
      visual: [illustratedScene(['car'], 'A car')],
    }),
    asks({
      prompt: 'Two of these are alive. Which ones?',
      choices: [pictured('tree', illustratedScene(['tree'], 'A tree')), pictured('clock', illustratedScene(['clock'], 'A clock')), pictured('cat', illustratedScene(['cat'], 'A cat')), pictured('kite', illustratedScene(['kite'], 'A kite'))],
      right: ['tree', 'cat'],
      hint: 'Give each of them some water. Who really drinks it?',
      explanation: 'The cat drinks with her tongue, and the tree with its roots.',
    }),
    asksElsewhere({
      prompt: 'A seed lay in a jar for months. We water it, and look, a sprout! What do we know now?',
      choices: ['The jar is alive.', 'The water is alive.', 'The seed was alive.'],
      right: 'The seed was alive.',
      hint: 'Who has grown here: the jar, the water or the seed?',
      explanation: 'The seed was only waiting. With water it began to grow!',
      visual: [illustratedScene(['seed', 'sprout'], 'A seed and a sprout')],
    }),
  ],
};
