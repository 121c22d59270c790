import { plantPicture } from '../../../pictures/conceptPictures';
import type { ClassWeek } from '../activity';
import { answers, scene, story, toExplore } from '../artwork';
import { counted, oneOf, row } from '../scenes';

/** Four to five years old: letters and numbers are known by sight, words are still heard. */

const inTheTree = story('in-the-tree', toExplore);
/** Answers that stand side by side. */
const each = (...things: readonly string[]) => things.map((thing) => [scene(oneOf(thing))]);

/** The garden, with its butterflies and a kite. */
export const lkgWeek1: ClassWeek = {
  numbers: {
    title: 'Butterflies in the garden',
    description: 'Counting three, going on to four, and counting corners.',
    teaching: 'Look, butterflies on a bush! Count each one just once, even if it moves its wings.',
    away: 'Count the steps from your bed to the door with a grown-up. Say one number for each step.',
    questions: [
      {
        prompt: 'How many butterflies are there?',
        scene: 'Look, butterflies on a bush! Count each one just once, even if it moves its wings.',
        choices: ['2', '3', '4'],
        answer: 1,
        hint: 'Start with one butterfly. Count each one just once.',
        explanation: 'One, two, three. Three butterflies!',
        pictures: { scene: counted([3, 'butterfly']) },
      },
      {
        prompt: 'One, two, three… and then?',
        scene: 'Here comes one more butterfly! Let’s count on.',
        choices: ['5', '4', '3'],
        answer: 1,
        hint: 'Put a finger on the first number. Say them all and keep going.',
        explanation: 'Four comes right after three.',
        pictures: { scene: row('1', '2', '3', '?') },
      },
      {
        prompt: 'Which shape has three corners?',
        scene: '',
        choices: ['Square', 'Circle', 'Triangle'],
        answer: 2,
        hint: 'Count the pointy corners, one shape at a time.',
        explanation: 'A triangle has three corners. A square has four.',
        pictures: { choices: [oneOf('■'), oneOf('●'), oneOf('▲')] },
      },
    ],
  },
  notice: {
    title: 'A drink for the plant',
    description: 'Following water from the soil through the roots and the stem to the leaves.',
    teaching: 'Water goes into the soil. The roots drink it. Then it goes up, up, up the stem to the leaves.',
    away: 'Feel the soil of a plant near your home. If it is dry, water it with a grown-up.',
    questions: [
      {
        prompt: 'Which part drinks the water first?',
        scene: 'Splash! Tara pours water on the soil.',
        choices: ['The leaves', 'The stem', 'The roots'],
        answer: 2,
        hint: 'Go down with the water: splash, into the soil! Who sits there?',
        explanation: 'The roots sit in the wet soil, so they drink first.',
        artwork: { visual: [plantPicture(toExplore)], choices: answers('lkg-week1/leaves', 'lkg-week1/stem', 'lkg-week1/roots') },
      },
      {
        prompt: 'Water goes up the stem. Where else does a drink go up?',
        scene: '🌱 💧',
        choices: ['🥤', '🥣', '🥄'],
        answer: 0,
        hint: 'Look for something long and thin, with a hole right through.',
        explanation: 'Your drink goes up a straw, like water up a stem.',
      },
      {
        prompt: 'Where must Mira pour the water?',
        scene: 'Mira’s plant looks tired. Its soil is dry.',
        choices: ['On the leaves', 'On the floor', 'On the soil'],
        answer: 2,
        hint: 'Go down the stem with your eyes. Where do the roots sit?',
        explanation: 'The roots are in the soil. Glug, glug, thank you, Mira!',
        artwork: { choices: answers('lkg-week1/on-the-leaves', 'lkg-week1/on-the-floor', 'lkg-week1/on-the-soil') },
      },
    ],
  },
  pattern: {
    title: 'Apple, lemon, apple, lemon',
    description: 'Finding the little part that repeats, and making it with other things.',
    teaching: 'Apple, lemon. Apple, lemon. Apple, lemon. The same little part comes again and again. That is a pattern!',
    away: 'Make a row on the floor: spoon, cup, spoon, cup. Ask a grown-up to put the next one.',
    questions: [
      {
        prompt: 'What comes next?',
        scene: '🍎 🍋 🍎 🍋 ?',
        choices: ['🍎', '🍌', '🍋'],
        answer: 0,
        hint: 'Say the fruits aloud, from the very first one.',
        explanation: 'After the lemon, it starts again with the apple.',
      },
      {
        prompt: 'One piece fell out of the row. Which piece fits?',
        scene: '🌸 🍃 🌸 ? 🌸 🍃',
        choices: ['🌸', '🍃', '🦋'],
        answer: 1,
        hint: 'See what comes after the other flowers.',
        explanation: 'After every flower comes a leaf.',
      },
      {
        prompt: 'Which animals take turns in the same way?',
        scene: '🍎 🍋 🍎 🍋',
        choices: ['🐱 🐶 🐱 🐶', '🐱 🐱 🐶 🐶', '🐱 🐶 🐶 🐱'],
        answer: 0,
        hint: 'Sing “apple, lemon, apple, lemon” while you look along each row.',
        explanation: 'Cat, dog, cat, dog. They take turns like the fruits.',
      },
    ],
  },
  create: {
    title: 'The kite in the tree',
    description: 'Seeing that a friend is worried, and finding out how to help.',
    teaching: 'Oh no, Aarav’s kite is stuck in a tree! Mira looks at his face. Then she asks, “Can I help you?”',
    artwork: [story('in-the-tree', 'A kite is stuck in a tree. A boy looks up at it, and a girl comes to him.')],
    away: 'Ask someone at home, “Can I help you?” Then do one small job together.',
    questions: [
      {
        prompt: 'How does he feel?',
        scene: 'Aarav’s new kite is stuck high up in a tree.',
        choices: ['😄', '😟', '😴'],
        answer: 1,
        hint: 'Make the face you make when you can’t reach your toy.',
        explanation: 'He is worried that his kite will tear.',
        artwork: { visual: [inTheTree], choices: each('😄', '😟', '😴') },
      },
      {
        prompt: 'The kite is too high for both. Who could get it down?',
        scene: 'Mira jumps. Aarav jumps. Hop, hop!',
        choices: ['👶', '👩', '🐶'],
        answer: 1,
        hint: 'Stretch your arms up like each of them. Whose arms are longest?',
        explanation: 'Mummy has long arms. One little pull, and the kite is free!',
        artwork: { visual: [inTheTree], choices: each('👶', '👩', '🐶') },
      },
      {
        prompt: 'Aarav wants to make her a new boat. What does he need?',
        scene: 'Splash! Mira’s paper boat is wet and torn.',
        choices: ['🥄', '🍌', '📄'],
        answer: 2,
        hint: 'Fold a boat in the air. What would you fold?',
        explanation: 'Fold, fold, fold: here is a new boat for Mira!',
        artwork: { visual: [story('lkg-week1/wet-boat', toExplore)], choices: each('spoon', 'banana', '📄') },
      },
    ],
  },
  english: {
    title: 'Cat, hat, mat!',
    description: 'Hearing how a word begins, and which words end with the same sound.',
    teaching: 'Cat, hat, mat. Listen to the end: at, at, at! These words rhyme.',
    artwork: [story('cat-hat-mat', 'A cat with a hat sits on a mat.')],
    away: 'Say “cat, hat, mat” with a grown-up and keep going. Silly words like “zat” are welcome!',
    questions: [
      {
        prompt: 'Which word starts like cat?',
        scene: 'First the beginning: /k/, /k/, cat!',
        choices: ['cup', 'hat', 'dog'],
        answer: 0,
        hint: 'Say “cat” and then each word. Listen only to the beginning.',
        explanation: 'Cat, cup. Both begin with /k/.',
      },
      {
        prompt: 'Two words rhyme. Which one does not?',
        scene: 'Now the end! Listen to all three words.',
        choices: ['mat', 'cat', 'pen'],
        answer: 2,
        hint: 'Say the words two at a time. Listen to the end.',
        explanation: 'Mat, cat: at, at! Pen says en.',
        pictures: { scene: oneOf('cat') },
      },
      {
        prompt: 'Now a harder one! Which word rhymes with pin?',
        scene: 'Pin, pin, pin!',
        choices: ['tin', 'pen', 'map'],
        answer: 0,
        hint: 'Say “pin” and then each word, nice and slow.',
        explanation: 'Pin, tin: in, in! Pen says en.',
      },
    ],
  },
  hindi: {
    title: 'क से कमल, क से कलम',
    description: 'शब्द की पहली आवाज़ सुनना और उसका अक्षर पहचानना।',
    teaching: 'कमल, कलम, कबूतर! तीनों के शुरू में एक ही आवाज़ है: क। मेरे साथ बोलो।',
    artwork: [story('same-start', 'कमल, कलम और कबूतर। हर एक के ऊपर क लिखा है।')],
    away: 'घर में “क” से शुरू होने वाली चीज़ें ढूँढो, जैसे कटोरी या कंघी। नाम ज़ोर से बोलो।',
    questions: [
      {
        prompt: 'किसका नाम “क” से शुरू होता है?',
        scene: 'क से कमल, क से कलम!',
        choices: ['मछली', 'केला', 'सेब'],
        answer: 1,
        hint: 'हर तस्वीर का नाम धीरे-धीरे बोलो और पहली आवाज़ सुनो।',
        explanation: '“केला” बोलो, तो सबसे पहले क सुनाई देता है।',
      },
      {
        prompt: 'कमल का पहला अक्षर कौन-सा है?',
        scene: 'देखो, तालाब में कमल खिला है।',
        choices: ['म', 'क', 'ल'],
        answer: 1,
        hint: '“कमल” धीरे-धीरे बोलो और सबसे पहली आवाज़ पकड़ो।',
        explanation: 'क, म, ल। कमल में क सबसे आगे है।',
        pictures: { scene: oneOf('lotus') },
      },
      {
        prompt: 'घर किस अक्षर से शुरू होता है?',
        scene: '🏠',
        choices: ['घ', 'ध', 'र'],
        answer: 0,
        hint: 'पहले “घर” बोलो, फिर एक-एक अक्षर बोलकर मिलाओ।',
        explanation: 'घ से घर! ध से तो धागा होता है।',
      },
    ],
  },
};
