/*
 * Holds a class 5 lesson that travels down the Ganga from glacier to sea. The order of the
 * teaching steps is the direction of the water, and the guide repeats it as source, plain and
 * mouth. Several answers depend on that direction: cold water comes from above, while soil, stones
 * and a lost bottle move down. Moving a step would break this thread for the questions that
 * follow.
 */
import { illustratedScene } from '../../../pictures/teachingObjects/illustratedScene';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, square, taught, wide } from '../writing';

/**
 * Marks the top of the river: the glacier step, the source in the guide, the sharp stones, and the
 * question about icy water.
 */
const mountain = wide('mountain', 'Snowy mountains');
/**
 * Stands for the slow lower river. It has to show fields, which the second step points to at 0.25,
 * and it is also the picture for the answer about round stones.
 */
const river = square('river', 'A river from the mountains through fields');
/**
 * Goes with the end of the journey, in the third step and the guide. The cue there is on 'sea',
 * the word in the text, although the picture is named 'ocean'.
 */
const ocean = square('ocean', 'The ocean');
/**
 * Appears in the guide alone, where it picks up the mud islands from the third step.
 */
const island = square('island', 'An island');

/**
 * The bottle question turns on one fact in its hint: Gangotri lies above Haridwar. A bottle thrown
 * in at Haridwar moves away from it, so the children there can't find it, and people by the sea
 * may. The raindrop question uses the joining rivers of the second step, two that become one; 'a
 * river with many arms' is the reverse, one that becomes many. All choices here are plain texts,
 * and right must repeat one of them exactly.
 */
export const lesson: WrittenLesson = {
  id: 'gk-c5-ch01-g1',
  title: 'From snow to sea',
  grade: 'class-5',
  subject: 'General knowledge',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Travel down the Ganga from its first drop.',
  away: 'Find out where the water from your tap comes from. Which river, lake or well is it?',
  teaching: [
    taught({
      title: 'The first drops',
      text: 'High in the Himalaya a glacier melts. Above Gangotri the young river comes out of the ice, cold and wild.',
      cues: [points('glacier', { across: 0.5 })],
      participation: { en: 'Rush down with me: whoosh!', hi: 'मेरे साथ नीचे बहो: छल-छल, छल-छल!' },
      visual: [mountain],
    }),
    taught({
      title: 'Slow and rich',
      text: 'In the plain other rivers join it, and it grows wide and slow. It leaves fine soil there: the fields are rich.',
      cues: [points('fields', { across: 0.25 })],
      participation: { en: 'Now flow slowly, with both arms spread.', hi: 'अब धीरे बहो, दोनों बाँहें फैलाकर।' },
      visual: [river],
    }),
    taught({
      title: 'Many arms',
      text: 'Before the sea it splits into many arms. Between them lie islands of mud, where tigers swim: the Sundarbans.',
      cues: [points('sea')],
      participation: { en: 'Spread your fingers: each one is an arm of the river.', hi: 'उँगलियाँ फैलाओ: हर उँगली नदी की एक धारा है।' },
      visual: [ocean],
    }),
  ],
  guide: [
    { title: 'Source', text: 'Where the river begins, high in the mountains.', visual: [mountain] },
    { title: 'Plain', text: 'Flat land, and a slow, wide river.', visual: [river] },
    { title: 'Mouth', text: 'Where the river meets the sea.', visual: [ocean] },
    { title: 'Island', text: 'Some islands are made of the river’s own mud.', visual: [island] },
  ],
  worked: {
    title: 'Sharp stone, round stone',
    text: 'In the mountains the stones of the river are sharp. Far below they are round. Who has polished them?',
    revealedText: 'The river! It rolled them against each other for many years, all the way down.',
    visual: [mountain],
    revealedVisual: [river],
  },
  questions: [
    asks({
      prompt: 'It is a hot day in June, but at Gangotri the river is icy cold. Why?',
      choices: ['The sun never shines there', 'It comes straight from the ice', 'It has come a long way'],
      right: 'It comes straight from the ice',
      hint: 'Look a little further up the mountain. What melts there in the sun?',
      explanation: 'This morning it was still a glacier. Brrr, take your toes out!',
      visual: [mountain],
    }),
    asks({
      prompt: 'Why do so many farmers live beside the lower river?',
      choices: ['It leaves rich soil there', 'It runs fast there', 'Its water is salty there'],
      right: 'It leaves rich soil there',
      hint: 'A slow river can’t carry its load any longer. What does it do with it?',
      explanation: 'Fine soil from far away. Rice and wheat love it.',
      visual: [river],
    }),
    asks({
      prompt: 'Somebody throws a bottle into the river at Haridwar. Who may find it weeks later?',
      choices: ['children in Gangotri', 'nobody, it is gone', 'fishermen by the sea'],
      right: 'fishermen by the sea',
      hint: 'Gangotri lies above Haridwar. Which way does the bottle travel?',
      explanation: 'Down to the sea, past every village on the way.',
      visual: [wide('boat', 'A boat on the river, in front of a town')],
    }),
    asksElsewhere({
      prompt: 'Two raindrops meet on the window and run on as one. What is that like?',
      choices: ['a river that dries up', 'two rivers that join', 'a river with many arms'],
      right: 'two rivers that join',
      hint: 'Before they meet, there are two. And after that?',
      explanation: 'Like Ganga and Yamuna, which join at Prayagraj.',
      visual: [illustratedScene(['rain'], 'Rain')],
    }),
  ],
};
