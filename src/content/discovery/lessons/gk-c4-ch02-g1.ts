/*
 * Holds a class 4 lesson on matching a crop to the water and soil of its field. Three steps give
 * three rules: rice needs a lot of water, bajra manages with little, and dal leaves food in the
 * soil for the next crop. The worked puzzle applies the first two rules side by side, and the
 * questions then test the rules with a new place, a weak monsoon, a crop order and a balcony.
 * Shared pictures are made at load time, while others are made right where they are used.
 */
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, gallery, pictured, points, square, taught, wide } from '../writing';

/**
 * The flooded field has to be clear in this picture, since the cue on 'water' points at 0.5.
 */
const wetField = square('farmer', 'A farmer in a wet rice field');
/**
 * Stands for land with little rain in the bajra step and the guide. In the first question it is a
 * wrong choice, because rice could not grow there.
 */
const desert = square('desert', 'Dry land with a camel');
/**
 * Shows the food, while the step talks about the plant's roots. The same picture comes back with
 * the question on moong and wheat.
 */
const dal = wide('dal', 'Dal');

/**
 * The first question rules out two places by different reasons: the desert is too dry, and the
 * ocean has water but also salt, so 'river' is left. The hint names both conditions, and removing
 * either would make it weaker. The cue 'hardly rains' is two words and needs them side by side in
 * the text. The picture 'paddy-plant' is made twice with different descriptions, in the guide and
 * in the puzzle's answer, so changing one leaves the other as it is.
 */
export const lesson: WrittenLesson = {
  id: 'gk-c4-ch02-g1',
  title: 'The right plant for the field',
  grade: 'class-4',
  subject: 'General knowledge',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Find out why farmers don’t all grow the same thing.',
  away: 'Which grain is eaten most at home: rice, wheat, bajra or ragi? Ask where your family comes from, and why.',
  teaching: [
    taught({
      title: 'Feet in the water',
      text: 'Rice loves water. Lakshmi plants it in a flooded field, near a river or where it rains a lot.',
      cues: [points('water', { across: 0.5 })],
      participation: { en: 'Step through the mud: squelch, squelch!', hi: 'कीचड़ में चलो: छप, छप!' },
      visual: [wetField],
    }),
    taught({
      title: 'Little water is enough',
      text: 'Where it hardly rains, farmers grow bajra. It can stay thirsty for weeks and still give grain.',
      cues: [points('hardly rains')],
      participation: { en: 'Wipe your forehead, and look for a cloud.', hi: 'माथा पोंछो, और बादल ढूँढो।' },
      visual: [desert],
    }),
    taught({
      title: 'A gift in the soil',
      text: 'Plants for dal need little water, too. And their roots leave food in the soil for the next crop.',
      cues: [points('dal')],
      participation: { en: 'Say thank you to the dal, and sow the next crop.', hi: 'दाल को धन्यवाद कहो, और अगली फ़सल बोओ।' },
      visual: [dal],
    }),
  ],
  guide: [
    { title: 'Farmers at work', text: 'Planting, ploughing, harvesting: each month has its own work.', visual: [gallery('farmer', 'She plants rice in the wet field.', 'He turns the soil.', 'They bring in the vegetables.')] },
    { title: 'A lot of water', text: 'Rice, and sugar cane.', visual: [square('paddy-plant', 'Ripe rice')] },
    { title: 'Little water', text: 'Jowar, ragi, and many kinds of dal.', visual: [desert] },
  ],
  worked: {
    title: 'Two brothers, two fields',
    text: 'One field lies beside the canal, the other one on a dry hill. They have rice and bajra to sow. What goes where?',
    revealedText: 'Rice beside the canal, bajra on the hill. And both brothers bring in a harvest!',
    visual: [square('farmer-view-2', 'A farmer on his tractor')],
    revealedVisual: [square('paddy-plant', 'Ripe rice beside the water')],
  },
  questions: [
    asks({
      prompt: 'You want to grow rice. Where do you plant it?',
      choices: [pictured('desert', desert), pictured('ocean', square('ocean', 'The ocean')), pictured('river', square('river', 'Land beside a river'))],
      right: 'river',
      hint: 'Rice wants a lot of water, but it can’t stand salt.',
      explanation: 'Beside the river. Sea water is too salty for rice.',
    }),
    asks({
      prompt: 'The rains are very weak this year. What can the farmer sow instead of rice?',
      choices: ['sugar cane', 'more rice', 'bajra'],
      right: 'bajra',
      hint: 'Which plant can stay thirsty for a long time?',
      explanation: 'Bajra. Warm bajra rotis for the winter!',
    }),
    asks({
      prompt: 'Harpal grows moong dal first, and then wheat. What does the moong leave for the wheat?',
      choices: ['food in the soil', 'shade from the sun', 'bigger seeds'],
      right: 'food in the soil',
      hint: 'The moong is gone. What has stayed in the ground?',
      explanation: 'The moong fed the soil, and now the soil feeds the wheat.',
      visual: [dal],
    }),
    asksElsewhere({
      prompt: 'Your balcony is hot, and you water only on Sundays. Which plant will be happy there?',
      choices: ['aloe vera', 'mint', 'a lotus'],
      right: 'aloe vera',
      hint: 'Choose like a farmer. Who can stay thirsty for a week?',
      explanation: 'Aloe keeps water in its thick leaves and waits for Sunday.',
    }),
  ],
};
