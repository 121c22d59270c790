/*
 * Holds a class 3 lesson on how mountain, desert and river land shape clothes, animals, homes and
 * fields. Four pictures made at load time are shared between the steps, the guide and the
 * questions. Each step pairs a kind of land with a reason, such as cold and wool, and the
 * questions ask the child to use that reason on something new: a cap, a cycle tyre, a boat, a
 * roof. The worked puzzle does the same with a flooding river.
 */
import { illustratedScene } from '../../../pictures/teachingObjects/illustratedScene';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, square, taught, wide } from '../writing';

/**
 * This is the right choice in the first question, so it has to show snow: the hint tells the child
 * to look for the place where snow can stay.
 */
const mountain = wide('mountain', 'A village below snowy mountains');
/**
 * The camel's feet matter here. The tyre question shows this picture again, and its hint sends the
 * child back to those feet.
 */
const desert = square('desert', 'A camel in the desert');
/**
 * Fields and houses both appear in the description, and the worked puzzle needs both, since it
 * asks where each of them should go.
 */
const river = square('river', 'A river with fields and houses on both sides');
/**
 * The land is defined in the guide and not in a teaching step. It is a wrong choice in the first
 * question and the setting of the third, where water on all sides makes a boat necessary.
 */
const island = square('island', 'An island');

/**
 * The first question uses pictured choices, so right is the short name 'mountain'; the other
 * answers are full texts that must match a choice exactly. The tyre question carries the camel
 * idea over: broad feet don't sink, so 'wider tyres' is right and 'thinner tyres' is its opposite.
 * In the worked puzzle the flood decides the order: the field can get wet and goes near the river,
 * the bed can't and goes higher up. The revealed scene therefore lists a house and a sprout, one
 * for each half of the answer.
 */
export const lesson: WrittenLesson = {
  id: 'gk-c3-ch02-g1',
  title: 'High, dry and wet land',
  grade: 'class-3',
  subject: 'General knowledge',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'See how the land changes the way people live.',
  away: 'What does the land look like where your grandparents grew up? Ask them what they wore and ate there.',
  teaching: [
    taught({
      title: 'Up where it is cold',
      text: 'The higher you go, the colder it gets. So people up here wear warm wool from their own goats.',
      cues: [points('higher', { across: 0.5 }), points('goats', { across: 0.3 })],
      participation: { en: 'Climb up with me, and shiver: brr!', hi: 'मेरे साथ ऊपर चढ़ो, और काँपो: बर्र!' },
      visual: [mountain],
    }),
    taught({
      title: 'Where rain is rare',
      text: 'In the desert it hardly ever rains. The camel’s broad feet don’t sink into the sand, so it can carry loads.',
      cues: [points('camel', { across: 0.4 })],
      participation: { en: 'Walk like a camel: slowly, with broad feet.', hi: 'ऊँट की तरह चलो: धीरे, चौड़े पैरों से।' },
      visual: [desert],
    }),
    taught({
      title: 'Beside the river',
      text: 'The river brings water and good soil to the fields. So many villages stand near a river.',
      cues: [points('river', { across: 0.55 })],
      participation: { en: 'Water your field: swish, swish!', hi: 'अपने खेत को पानी दो: छप, छप!' },
      visual: [river],
    }),
  ],
  guide: [
    { title: 'Mountain', text: 'High, steep, and cold at the top.', visual: [mountain] },
    { title: 'Desert', text: 'Dry land where few plants grow.', visual: [desert] },
    { title: 'River', text: 'Water and good soil for the fields.', visual: [river] },
    { title: 'Island', text: 'Land with water on all sides.', visual: [island] },
  ],
  worked: {
    title: 'Where to build the house?',
    text: 'In the monsoon this river comes over its banks. Where would you build your house, and where is your field?',
    revealedText: 'The house stands higher up, and the field near the river. The field may get wet, but your bed stays dry!',
    visual: [river],
    revealedVisual: [illustratedScene(['house', 'sprout'], 'A house, and a field')],
  },
  questions: [
    asks({
      prompt: 'It is May, but you pack your woollen cap. Where are you going?',
      choices: [pictured('desert', desert), pictured('island', island), pictured('mountain', mountain)],
      right: 'mountain',
      hint: 'Look for the place where snow can stay.',
      explanation: 'High up, even May is cold. Good that you took the cap!',
    }),
    asks({
      prompt: 'Your cycle sinks into the sand. What would help it?',
      choices: ['wider tyres', 'thinner tyres', 'bigger pedals'],
      right: 'wider tyres',
      hint: 'Look at the camel’s feet. They don’t sink in.',
      explanation: 'Wide tyres are like broad feet: they stay on top of the sand.',
      visual: [desert],
    }),
    asks({
      prompt: 'No bridge leads to this island. What does every family need here?',
      choices: ['a boat', 'a bicycle', 'a cart'],
      right: 'a boat',
      hint: 'Walk to the edge of the island. How do you go on?',
      explanation: 'By boat to school, to the doctor and to the market!',
      visual: [island],
    }),
    asksElsewhere({
      prompt: 'Where it snows a lot, many houses have steep roofs. Why?',
      choices: ['The snow stays on top', 'The snow slides off', 'The wind gets under it'],
      right: 'The snow slides off',
      scene: '❄️ 🏡 ❄️',
      hint: 'Make a steep roof with your hands. Snow falls on it. What does it do?',
      explanation: 'Whoosh! Snow is heavy, and a steep roof lets it slide down.',
    }),
  ],
};
