/*
 * Makes a class 4 lesson that teaches children to reason from ears and coat to how an animal's
 * young begin life. Four animal pictures are shared by the teaching steps, a finding game, the
 * guide, the worked example and the first question. The steps go from ears that stick out, to ears
 * under feathers, to the frog's bare patch, and the game in the third step then mixes the three
 * kinds. The closing question tries the rule on a bat, where wings point the wrong way.
 */
import { illustratedScene } from '../../../pictures/teachingObjects/illustratedScene';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, taught, wide } from '../writing';

/**
 * Also the picture that solves the worked example. The puzzle starts with a scene of grass alone,
 * so this caption, with its long ears, appears only at the reveal.
 */
const rabbit = wide('rabbit', 'Rabbits with long ears');
/**
 * Left out of the finding game on purpose of clarity: a sparrow has feathers and a beak like the
 * hen, so with both on offer the hen's clues would fit two animals.
 */
const sparrow = wide('sparrow', 'Sparrows on a branch');
/**
 * In the finding game the frog is an object but no target. It fits neither prompt, as its skin is
 * bare, with no hair and no feathers.
 */
const frog = wide('frog', 'A frog');
const hen = wide('hen', 'A hen');

/**
 * Two sets of names must stay in step here. Each target's `object` in the finding game has to
 * match an `id` in the list of objects, as 'rabbit' and 'hen' do. In the first question `right` is
 * a list, since the prompt asks for two animals, and both entries repeat names given to
 * `pictured`. The rule about hair and milk is worded with 'mostly', because the notice in the
 * third step says that a few animals with hair lay eggs. Keep that word when editing, or the
 * lesson contradicts itself.
 */
export const lesson: WrittenLesson = {
  id: 'evs-la-c4-ch02-g01',
  title: 'Ears and coats',
  grade: 'class-4',
  subject: 'EVS',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Find out what ears and coat tell about an animal.',
  away: 'With a grown-up, watch a bird, and then a dog or a goat. Where are their ears?',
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
    { title: 'Six legs', text: 'An ant has no ears at all. It smells and it feels.', visual: [wide('ant', 'An ant')] },
  ],
  worked: {
    title: 'Somebody in the grass',
    text: 'Two long ears stick out of the grass. You see nothing else. What is the coat of this animal made of?',
    revealedText: 'Ears that stick out mostly go with hair. And look, out hops a rabbit!',
    visual: [illustratedScene(['grass'], 'Somebody hides here')],
    revealedVisual: [rabbit],
  },
  questions: [
    asks({
      prompt: 'Two of these have ears that you can’t see. Which ones?',
      choices: [pictured('dog', wide('dog', 'A dog')), pictured('hen', hen), pictured('cat', wide('cat', 'A cat')), pictured('sparrow', sparrow)],
      right: ['hen', 'sparrow'],
      hint: 'Look closely at each head. What covers it, hair or feathers?',
      explanation: 'Hen and sparrow. And yet they hear every grain that falls!',
    }),
    asks({
      prompt: 'Asha finds a tuft of hair on the fence. What else can she guess about the animal?',
      choices: ['It has a beak', 'It lays eggs', 'Its ears stick out'],
      right: 'Its ears stick out',
      hint: 'Name some animals with hair: a cat, a goat, a cow. What do they all have?',
      explanation: 'Hair and ears outside mostly go together. It was the neighbour’s goat!',
    }),
    asks({
      prompt: 'An ant has no ears, and yet it notices your steps. How?',
      choices: ['It hears your voice', 'The ground trembles', 'It sees you from far away'],
      right: 'The ground trembles',
      hint: 'Lay your hand flat on the table while somebody knocks on it.',
      explanation: 'Its legs feel it. For an ant you are an earthquake!',
      visual: [wide('ant', 'An ant')],
    }),
    asksElsewhere({
      prompt: 'A bat can fly, but it has hair, and its ears stick out. How does its baby begin life?',
      choices: ['It hatches from an egg', 'It is born and drinks milk', 'It grows in the water'],
      right: 'It is born and drinks milk',
      hint: 'Forget the wings for a moment. What do hair and ears tell you?',
      explanation: 'A bat is no bird! Its baby drinks milk and holds on tight to its mother.',
    }),
  ],
};
