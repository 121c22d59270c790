import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, taught, wide } from '../writing';

const fish = wide('fish', 'A fish in the water');
const frog = wide('frog', 'A frog on a leaf');
const sparrow = wide('sparrow', 'Sparrows on a branch');
const rabbit = wide('rabbit', 'Rabbits in the grass');

const lesson: WrittenLesson = {
  id: 'science-c2-ch02-g1',
  title: 'Fins, feet and wings',
  grade: 'class-2',
  subject: 'Science',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'See how an animal’s body fits its way of moving.',
  away: 'Watch an ant, a bird or a dog with a grown-up. Which part of its body works most?',
  teaching: [
    taught({
      title: 'The tail drives',
      text: 'A fish swings its tail from side to side, and off it goes. With its fins it steers.',
      cues: [points('tail', { across: 0.75 }), points('fins', { across: 0.45 })],
      participation: { en: 'Put your hands together and swim: left, right!', hi: 'हाथ जोड़कर तैरो: बाएँ, दाएँ!' },
      visual: [fish],
    }),
    taught({
      title: 'Long legs push',
      text: 'A frog folds its long hind legs, and then it pushes off. Hop! With the same legs it swims.',
      cues: [points('frog')],
      participation: { en: 'Crouch down like a frog, and hop!', hi: 'मेंढक की तरह बैठो, और कूदो!' },
      visual: [frog],
    }),
    taught({
      title: 'No legs at all',
      text: 'A snake pushes itself off against stones and grass, bend after bend.',
      cues: [points('bend', { across: 0.4 })],
      participation: { en: 'Let your arm crawl across the table like a snake.', hi: 'साँप की तरह हाथ को मेज़ पर चलाओ।' },
      visual: [wide('snake', 'A snake on the ground')],
      observation: {
        model: 'Who can do that? Point to it.',
        targets: [
          { object: 'sparrow', prompt: 'I get across the river and stay dry.', clue: 'Look for feathers.', feedback: 'The sparrow flies over it. Bye-bye, river!' },
          { object: 'fish', prompt: 'On land I can’t get anywhere.', clue: 'Who has neither legs nor wings?', feedback: 'The fish needs water all around it.' },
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
    { title: 'Fins', text: 'They push and steer in the water.', visual: [fish] },
    { title: 'Strong hind legs', text: 'They push the body off the ground.', visual: [frog] },
    { title: 'Wings', text: 'They push the air down, and the bird goes up.', visual: [wide('sparrow-video-poster', 'Sparrows, one of them flying')] },
  ],
  worked: {
    title: 'The goose on the pond',
    text: 'On land a goose waddles slowly. Why is it so quick on the pond?',
    revealedText: 'Between its toes is skin. So its feet are like two paddles!',
    visual: [wide('pond', 'A goose on a pond')],
    revealedVisual: [wide('pond', 'A goose on a pond')],
  },
  questions: [
    asks({
      prompt: 'A race through the pond! Who is the fastest?',
      choices: [pictured('sparrow', sparrow), pictured('rabbit', rabbit), pictured('fish', fish)],
      right: 'fish',
      hint: 'Whose tail is like a paddle?',
      explanation: 'Swish! The fish is across, and the others haven’t even started.',
    }),
    asks({
      prompt: 'The frog jumps many times its own length! What helps it?',
      choices: ['its long hind legs', 'its green skin', 'its big eyes'],
      right: 'its long hind legs',
      hint: 'Jump yourself. Which part of you does the pushing?',
      explanation: 'The legs unfold like a spring, and off it flies.',
      visual: [frog],
    }),
    asks({
      prompt: 'On smooth glass a snake hardly gets on. What does it miss there?',
      choices: ['legs to run with', 'something to push against', 'water to swim in'],
      right: 'something to push against',
      hint: 'It never had legs. What lies on the ground outside, but not on glass?',
      explanation: 'No stones, no grass, no way on. Outside it is quick again.',
    }),
    asksElsewhere({
      prompt: 'Mira wants to swim faster in the pool. What should she put on her feet?',
      choices: ['warm socks', 'broad flippers', 'running shoes'],
      right: 'broad flippers',
      hint: 'Remember the goose. What do its feet look like?',
      explanation: 'With broad flippers her feet are paddles, like those of the goose.',
    }),
  ],
};

export default lesson;
