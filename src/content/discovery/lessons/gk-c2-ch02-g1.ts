/*
 * Holds a class 2 lesson on still, running and salty water as one data object. The pictures are
 * made once, when the module loads, and the same values then go into the teaching steps, the
 * guide, the paper-boat puzzle and the questions. The three taught waters come first, the guide
 * adds the island as a fourth idea, and the questions build on all four. The last question leaves
 * these places behind and asks the child to see a puddle as a small pond.
 */
import { illustratedScene } from '../../../pictures/teachingObjects/illustratedScene';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, square, taught, wide } from '../writing';

/**
 * The taught text and its cue both speak of the lilies, so a replacement picture needs them too.
 * The same value opens the boat puzzle and is one of the picture choices.
 */
const pond = wide('pond', 'A pond with water lilies');
/**
 * Mountains belong in this picture, because the second step has a cue on that word. It is also
 * what the boat puzzle reveals.
 */
const river = square('river', 'A river that comes down from the mountains');
/**
 * Besides its own step, this goes with the question on drinking water, where the child has to
 * remember the salt.
 */
const ocean = square('ocean', 'The ocean with dolphins');
/**
 * No teaching step covers the island. Its guide entry turns the pond around, land inside water
 * instead of water inside land, and the first question asks for exactly that, so the two should
 * stay together.
 */
const island = square('island', 'An island');

/**
 * In the first question, right is 'island', the name given to pictured and not the description of
 * the picture. In the others it repeats the full text of a choice, so a reworded choice needs the
 * same change in right. Cue words are tied to their text in the same way: 'downhill' stands in the
 * river text and would point at nothing if that word went.
 */
export const lesson: WrittenLesson = {
  id: 'gk-c2-ch02-g1',
  title: 'Still, running, salty',
  grade: 'class-2',
  subject: 'General knowledge',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Find out which water stays, which runs, and which is salty.',
  away: 'Is there a pond, a river or the sea near your home? Look at it with a grown-up: does its water stay or run?',
  teaching: [
    taught({
      title: 'The pond stays',
      text: 'There is land all around a pond. Its water stays here, and the lilies hardly move.',
      cues: [points('lilies', { across: 0.75 })],
      participation: { en: 'Sit as still as the pond.', hi: 'तालाब की तरह शांत बैठो।' },
      visual: [pond],
    }),
    taught({
      title: 'The river runs',
      text: 'The river comes down from the mountains. Day and night it runs, always downhill.',
      cues: [points('mountains', { across: 0.5 }), points('downhill', { across: 0.4 })],
      participation: { en: 'Run your finger down your arm like a river.', hi: 'उँगली को नदी की तरह हाथ पर नीचे बहाओ।' },
      visual: [river],
    }),
    taught({
      title: 'The ocean is salty',
      text: 'Many rivers run into the ocean. You can’t see the other side. And its water is salty!',
      cues: [points('ocean')],
      participation: { en: 'Make a face: ugh, salty!', hi: 'मुँह बनाओ: छी, कितना खारा!' },
      visual: [ocean],
    }),
  ],
  guide: [
    { title: 'Pond', text: 'Water with land all around it.', visual: [pond] },
    { title: 'River', text: 'Water that runs downhill.', visual: [river] },
    { title: 'Ocean', text: 'Wide, deep and salty.', visual: [ocean] },
    { title: 'Island', text: 'Land with water all around it.', visual: [island] },
  ],
  worked: {
    title: 'Two paper boats',
    text: 'Yesterday you put one paper boat on a pond, and one on a river. Where are they now?',
    revealedText: 'The first one is still on the pond. The river has carried the other one far away!',
    visual: [pond],
    revealedVisual: [river],
  },
  questions: [
    asks({
      prompt: 'Land under your feet, and water all around you. Where are you?',
      choices: [pictured('pond', pond), pictured('river', river), pictured('island', island), pictured('ocean', ocean)],
      right: 'island',
      hint: 'Turn around once, and look down. Where is the land, and where is the water?',
      explanation: 'On an island! You will need a boat to go home.',
    }),
    asks({
      prompt: 'Kabir’s sandal fell into the water, and now it is far away. Where did it fall?',
      choices: ['into a well', 'into a river', 'into a pond'],
      right: 'into a river',
      hint: 'Which of these waters never stands still?',
      explanation: 'The river took it along, down to the next village!',
    }),
    asks({
      prompt: 'Sailors see nothing but water. Still they bring drinking water along! Why?',
      choices: ['The ocean is salty', 'The ocean is too deep', 'The ocean is too cold'],
      right: 'The ocean is salty',
      hint: 'Dip a pretend finger in and lick it. What face do you make?',
      explanation: 'Salty water only makes you thirstier!',
      visual: [ocean],
    }),
    asksElsewhere({
      prompt: 'It rained this morning. The puddle is still there! What is it like?',
      choices: ['a tiny river', 'a tiny island', 'a tiny pond'],
      right: 'a tiny pond',
      hint: 'Does its water run away, or does it stay?',
      explanation: 'A tiny pond! Look who comes to drink: a sparrow.',
      visual: [illustratedScene(['puddle'], 'A puddle')],
    }),
  ],
};
