/*
 * Leads a class 2 child from food back to the plant or animal it came from. Rice is the main
 * thread: the first step shows it growing, the third lets the child go back through its stages,
 * and two questions return to that journey, so field, sack and plate are defined once and shared.
 * Dal and milk follow the same idea, and roti carries it to a food that the steps don't mention.
 */
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, square, taught, wide } from '../writing';

/**
 * The start of the journey, and so the right answer to the first question. It also opens the
 * lesson, so the child has met it before having to find the way back.
 */
const field = square('paddy-plant', 'Rice in the field');
/**
 * This picture answers to two names: "sack" in the journey question, where the stage matters, and
 * "rice" in the question about plants. The question about golden coats needs the golden grains
 * beside the sack, since its hint sends the child to look for them.
 */
const sack = wide('rice', 'Rice in a sack');
/**
 * Uses the same picture name as the sack; the square form and the label tell them apart.
 */
const plate = square('rice', 'Rice on a plate');

/**
 * The explorer list runs forward in time, field, sack, plate, while its text starts at the plate
 * and says Press Previous. Turning the list round would make that instruction point the wrong way.
 * The question about plants has two answers, so `right` is a list there, and both entries must
 * equal names given to pictured.
 */
export const lesson: WrittenLesson = {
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
      title: 'Heavy with grains',
      text: 'Rice grows on a kind of grass. Look, its tips bend down! Each heavy grain wears a golden coat.',
      cues: [points('tips', { across: 0.5 })],
      participation: { en: 'Bend your arm like a heavy stalk of rice.', hi: 'धान की भारी बाली की तरह हाथ झुकाओ।' },
      visual: [field],
    }),
    taught({
      title: 'Dal comes from pods',
      text: 'Dal grows in pods, just like peas. Out of the pod, into the pot, and soon it smells good!',
      cues: [points('Dal')],
      participation: { en: 'Open a pod with your thumbs: crack!', hi: 'अँगूठों से फली खोलो: चट!' },
      visual: [wide('dal', 'A pot of dal')],
    }),
    taught({
      title: 'Turn back the time',
      text: 'Here is rice on your plate! Where was it before? Press Previous, and look.',
      participation: { en: 'Walk backwards: plate, sack, field.', hi: 'उलटे चलो: थाली, बोरी, खेत।' },
      visual: [],
      explorer: [[field], [sack], [plate]],
    }),
  ],
  guide: [
    { title: 'Milk', text: 'Cows and buffaloes eat grass and give milk.', visual: [square('milk', 'Milk, and the cow at the window')] },
    { title: 'Rice', text: 'The grains are the seeds of a grass.', visual: [sack] },
    { title: 'Dal', text: 'Dal is made of seeds that grow in pods.', visual: [wide('dal', 'Dal')] },
  ],
  worked: {
    title: 'A glass of milk',
    text: 'This milk is in the glass now. Where was it yesterday evening?',
    revealedText: 'In the cow! She ate grass all day, and made milk.',
    visual: [wide('milk', 'A glass of milk')],
    revealedVisual: [square('milk', 'The cow at the window')],
  },
  questions: [
    asks({
      prompt: 'Rice makes a long journey. Where does it start?',
      choices: [pictured('sack', sack), pictured('field', field), pictured('plate', plate)],
      right: 'field',
      hint: 'Walk backwards from your plate. Where was the rice before the sack?',
      explanation: 'First the field, then the sack, and last your plate.',
    }),
    asks({
      prompt: 'Two of these grew on plants. Which ones?',
      choices: [pictured('milk', wide('milk', 'Milk')), pictured('dal', wide('dal', 'Dal')), pictured('rice', sack)],
      right: ['dal', 'rice'],
      hint: 'Follow each one back. Which one leads you to a cow?',
      explanation: 'Rice and dal are seeds of plants. Milk comes from the cow.',
    }),
    asks({
      prompt: 'In the field the rice was golden. In the sack it is white! What happened?',
      choices: ['The sun made it white', 'Somebody washed it well', 'Its golden coat came off'],
      right: 'Its golden coat came off',
      hint: 'Look beside the sack: some grains are still golden. What is around them?',
      explanation: 'A mill takes off the golden coats. Under them rice is white!',
      visual: [sack],
    }),
    asksElsewhere({
      prompt: 'Here is a hot roti. Follow it back as far as you can. Where did it begin?',
      choices: ['in our kitchen', 'in the shop', 'in a wheat field'],
      right: 'in a wheat field',
      scene: '🫓',
      hint: 'Go back step by step: roti, dough, flour, and before the flour?',
      explanation: 'In a field! Wheat becomes flour, and flour becomes roti.',
    }),
  ],
};
