import { illustratedScene } from '../../../pictures/teachingObjects/illustratedScene';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, taught, wide } from '../writing';

const rabbit = wide('rabbit', 'Rabbits with long ears');
const sparrow = wide('sparrow', 'Sparrows on a branch');
const frog = wide('frog', 'A frog');
const hen = wide('hen', 'A hen');

const lesson: WrittenLesson = {
  id: 'evs-la-c4-ch02-g01',
  title: 'Ears and coats',
  grade: 'class-4',
  subject: 'EVS',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Find out what ears and coat tell about an animal.',
  away: 'Look at a bird and at a dog or goat with a grown-up. Where are their ears?',
  teaching: [
    taught({
      title: 'Ears you can see',
      text: 'A rabbit’s ears stick out, and its coat is hair. Its young are born and drink milk.',
      cues: [points('ears', { across: 0.65 })],
      participation: { en: 'Make long ears with your hands, and turn them to a sound.', hi: 'हाथों से लंबे कान बनाओ, और आवाज़ की तरफ घुमाओ।' },
      visual: [rabbit],
    }),
    taught({
      title: 'Ears you can’t see',
      text: 'Sparrows hear well, too! Their ears are small holes under the feathers. Their young come out of eggs.',
      cues: [points('ears', { across: 0.35 })],
      participation: { en: 'Cover your ears lightly with your hair. Can you still hear?', hi: 'बालों से कान हल्के ढको। क्या अब भी सुनाई देता है?' },
      visual: [sparrow],
    }),
    taught({
      title: 'A round patch',
      text: 'Behind each eye a frog has a round patch of skin. That is its ear! Its own skin is bare and moist.',
      cues: [points('eye', { across: 0.45 })],
      participation: { en: 'Tap behind your own eye, and then find your ear.', hi: 'अपनी आँख के पीछे छुओ, और फिर कान ढूँढो।' },
      visual: [frog],
      notice: 'Nature likes exceptions: a few animals with hair lay eggs.',
      observation: {
        model: 'Use ears and coat as clues.',
        targets: [
          { object: 'rabbit', prompt: 'Its coat is made of hair.', clue: 'Look for ears that stick out.', feedback: 'The rabbit. Ears outside and hair mostly go together.' },
          { object: 'hen', prompt: 'Its ears hide under feathers.', clue: 'Who has a beak?', feedback: 'The hen. And she lays eggs, like all birds.' },
        ],
        objects: [
          { id: 'frog', label: 'frog', visual: [frog] },
          { id: 'hen', label: 'hen', visual: [hen] },
          { id: 'rabbit', label: 'rabbit', visual: [rabbit] },
        ],
        recap: 'Ears outside: mostly hair and milk. Ears hidden: mostly eggs.',
      },
    }),
  ],
  guide: [
    { title: 'Hair', text: 'Ears that you see. The young drink milk.', visual: [rabbit] },
    { title: 'Feathers', text: 'Hidden ears. The young come out of eggs.', visual: [hen] },
    { title: 'Moist skin', text: 'A round patch behind the eye. Eggs in the water.', visual: [frog] },
    { title: 'Six legs', text: 'An ant has no ears. Its legs feel the ground tremble.', visual: [wide('ant', 'An ant')] },
  ],
  worked: {
    title: 'Somebody in the grass',
    text: 'Two long ears stick out of the grass. You see nothing else. What is the coat of this animal made of?',
    revealedText: 'Ears that stick out mostly go with hair. And look, out hops a rabbit!',
    visual: [illustratedScene(['tree'], 'Somebody hides here')],
    revealedVisual: [rabbit],
  },
  questions: [
    asks({
      prompt: 'Who of them hears with ears that you can’t see, under its feathers?',
      choices: [pictured('dog', wide('dog', 'A dog')), pictured('sparrow', sparrow), pictured('cat', wide('cat', 'A cat'))],
      right: 'sparrow',
      hint: 'Who has feathers at all?',
      explanation: 'The sparrow. It hears every crumb that falls!',
    }),
    asks({
      prompt: 'A traveller saw a new animal with soft hair and big ears. How do its young most likely come?',
      choices: ['They hatch from eggs', 'They are born', 'They crawl out of a cocoon'],
      right: 'They are born',
      hint: 'Which animal that you know has both, hair and ears outside?',
      explanation: 'They are born and drink milk, as with rabbit, cat and cow.',
    }),
    asks({
      prompt: 'An ant has no ears, and yet it notices your steps. How?',
      choices: ['The ground trembles', 'It hears your voice', 'It sees your shadow at night'],
      right: 'The ground trembles',
      hint: 'Lay your hand flat on the table while somebody knocks on it.',
      explanation: 'Its legs feel it. For an ant you are an earthquake!',
      visual: [wide('ant', 'An ant')],
    }),
    asksElsewhere({
      prompt: 'On cold mornings a sparrow puffs up its feathers like a ball. What do you do that is like it?',
      choices: ['I wash my face', 'I put on a thick sweater', 'I drink cold milk'],
      right: 'I put on a thick sweater',
      hint: 'What sits between the feathers, and in thick wool, and keeps you warm?',
      explanation: 'Air! Feathers and wool hold it, and both of you stay warm.',
      visual: [sparrow],
    }),
  ],
};

export default lesson;
