/*
 * Links the way an animal moves to the body part that does the work. Fish, frog and snake each get
 * a teaching step; sparrow and rabbit first appear in the observation, where the child has to
 * apply the idea to them unaided. The questions then go from picking the swimmer to giving
 * reasons: a body part that two animals share, a surface with nothing to push against, and a
 * person who needs something like a fish's tail.
 */
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, taught, wide } from '../writing';

/**
 * The race under water needs one clear winner. The frog swims too, as its own step says, so adding
 * it to those choices would blur the answer.
 */
const fish = wide('fish', 'A fish in the water');
/**
 * Has no question of its own, but the rabbit question leans on its step: both animals jump by
 * pushing with strong hind legs.
 */
const frog = wide('frog', 'A frog on a leaf');
/**
 * The birds sit here, which suits the start of the cat story. The reveal changes to the picture
 * with a flying sparrow, so the answer can be seen as well as read.
 */
const sparrow = wide('sparrow', 'Sparrows on a branch');
/**
 * Stays out of the observation that follows its own step: the clue for the fish asks who has no
 * legs and no wings, and a snake would fit that as well.
 */
const snake = wide('snake', 'A snake on the ground');
/**
 * Gives the observation and the race a land animal as a wrong choice, before the second question
 * asks about its own legs.
 */
const rabbit = wide('rabbit', 'Rabbits in the grass');

/**
 * Cue positions belong to their pictures: in the fish step 0.23 goes with the tail and 0.6 with
 * the fins, so a new picture means new numbers. The glass question depends on the snake step,
 * where stones and grass give the body something to push against; glass gives nothing, so the
 * snake slips. The flippers in the last question repeat the broad tail of the first step, and
 * changing that word in one place breaks the link.
 */
export const lesson: WrittenLesson = {
  id: 'science-c2-ch02-g1',
  title: 'Fins, feet and wings',
  grade: 'class-2',
  subject: 'Science',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Find out what helps each animal to move.',
  away: 'Watch an ant, a bird or a dog with a grown-up. Which part of its body is the busiest?',
  teaching: [
    taught({
      title: 'The tail drives',
      text: 'A fish swings its broad tail from side to side, and off it goes! Its fins help it to turn.',
      cues: [points('tail', { across: 0.23 }), points('fins', { across: 0.6 })],
      participation: { en: 'Put your hands together and swim: left, right!', hi: 'हाथ जोड़कर तैरो: बाएँ, दाएँ!' },
      visual: [fish],
    }),
    taught({
      title: 'Long legs push',
      text: 'A frog folds its long hind legs, and then it pushes. Hop! It swims with the same legs.',
      cues: [points('frog')],
      participation: { en: 'Crouch down like a frog, and hop!', hi: 'मेंढक की तरह बैठो, और कूदो!' },
      visual: [frog],
    }),
    taught({
      title: 'No legs at all',
      text: 'A snake has no legs. It bends, and pushes against stones and grass. So it slides along!',
      cues: [points('bends', { across: 0.4 }), points('stones', { across: 0.75 })],
      participation: { en: 'Let your arm slide across the table like a snake.', hi: 'साँप की तरह हाथ को मेज़ पर सरकाओ।' },
      visual: [snake],
      observation: {
        model: 'Who can do that? Point to it.',
        targets: [
          { object: 'sparrow', prompt: 'I cross the river, and my feet stay dry.', clue: 'Look for feathers.', feedback: 'The sparrow flies over it. Bye-bye, river!' },
          { object: 'fish', prompt: 'I am quick, but I can’t walk a single step.', clue: 'Who has no legs and no wings?', feedback: 'The fish! It needs water all around it.' },
        ],
        objects: [
          { id: 'fish', label: 'fish', visual: [fish] },
          { id: 'sparrow', label: 'sparrow', visual: [sparrow] },
          { id: 'rabbit', label: 'rabbit', visual: [rabbit] },
        ],
        recap: 'Fins for water, legs for land, wings for the air.',
      },
    }),
  ],
  guide: [
    { title: 'Tail and fins', text: 'A broad tail pushes the water away.', visual: [fish] },
    { title: 'Strong hind legs', text: 'They push the body off the ground.', visual: [frog] },
    { title: 'Wings', text: 'They carry a bird through the air.', visual: [wide('sparrow-video-poster', 'Sparrows, one of them flying')] },
  ],
  worked: {
    title: 'Here comes the cat!',
    text: 'The sparrows hear a cat. Their legs are thin and short. How do they get away?',
    revealedText: 'Flap, flap! Their wings push the air down, and up they go.',
    visual: [sparrow],
    revealedVisual: [wide('sparrow-video-poster', 'A sparrow flies up')],
  },
  questions: [
    asks({
      prompt: 'A race under water! Who wins?',
      choices: [pictured('sparrow', sparrow), pictured('rabbit', rabbit), pictured('fish', fish)],
      right: 'fish',
      hint: 'Whose tail can push the water away?',
      explanation: 'Swish! The fish is there, and the others are still on land.',
    }),
    asks({
      prompt: 'A rabbit jumps far, just like a frog. What helps both of them?',
      choices: ['strong hind legs', 'long ears', 'soft fur'],
      right: 'strong hind legs',
      hint: 'Jump yourself. Which part of you pushes?',
      explanation: 'Their legs unfold like a spring, and off they fly!',
      visual: [rabbit],
    }),
    asks({
      prompt: 'A snake can hardly move on smooth glass. What is missing there?',
      choices: ['stones to push against', 'a hole to hide in', 'water to swim in'],
      right: 'stones to push against',
      hint: 'Put your hand on a smooth table, and pull yourself along. What would you like to hold?',
      explanation: 'Glass is smooth, so it slips. On rough ground it is quick again!',
      visual: [snake],
    }),
    asksElsewhere({
      prompt: 'Mira wants to swim faster. What can she wear on her feet?',
      choices: ['broad flippers', 'running shoes', 'roller skates'],
      right: 'broad flippers',
      scene: '🏊',
      hint: 'Look at a fish’s tail. Is it narrow, or broad and flat?',
      explanation: 'Broad and flat, like the tail of a fish. Swish, off she goes!',
    }),
  ],
};
