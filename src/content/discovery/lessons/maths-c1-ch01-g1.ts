/*
 * Builds a class 1 lesson on the place words above, below, inside and outside. Two local helpers
 * draw the same ball and box, one with a describing label for the teaching parts and one without
 * for the questions. The four places run through teaching pages, guide, worked example and picture
 * choices, and the later questions move them to cats, a post office and rabbits.
 */
import { askedPicture, conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, square, taught, wide } from '../writing';

/**
 * Restricts both helpers to these four words, so a misspelt place fails type checking. The word
 * also goes into the label as it stands and therefore has to read well between "A ball" and "a
 * box".
 */
type Place = 'above' | 'below' | 'inside' | 'outside';
/**
 * Uses the place twice, for the drawing and for its label: 'above' gives "A ball above a box".
 * That suits teaching, where the word may be given away.
 */
const ball = (position: Place) => conceptPicture(`A ball ${position} a box`, { kind: 'position', position });
/**
 * Passes the drawing data without any label text, since a label such as "A ball inside a box"
 * would tell the child which choice is right.
 */
const askedBall = (position: Place) => askedPicture({ kind: 'position', position });

/**
 * In a question with picture choices, right names the first argument of pictured: 'inside' selects
 * the entry made with askedBall('inside'), so both strings must change together. Each inner list
 * of explorer is one step to turn to, here below, outside, above, inside, and that page's own
 * visual stays empty. The worked example goes from ball('inside') to ball('below') because the box
 * is turned over between question and reveal. Labels in the questions, such as "Two cats", name
 * what is seen but not where it is, which would be the answer.
 */
export const lesson: WrittenLesson = {
  id: 'maths-c1-ch01-g1',
  title: 'Where is the ball?',
  grade: 'class-1',
  subject: 'Maths',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Say exactly where something is.',
  away: 'Hide a spoon in the kitchen. Tell a grown-up where to look: inside, outside, above or below something!',
  teaching: [
    taught({
      title: 'Up and down',
      text: 'First the ball is above the box. Plop! Now it lies below the box.',
      cues: [points('above'), points('below')],
      participation: { en: 'Hold your hand above your head, and now below your chin.', hi: 'हाथ सिर के ऊपर रखो, और अब ठुड्डी के नीचे।' },
      visual: [ball('above'), ball('below')],
    }),
    taught({
      title: 'In and out',
      text: 'Inside the box it is dark. Outside the box the ball can roll away.',
      cues: [points('Inside'), points('Outside')],
      participation: { en: 'Make a house of your hands. Put a thumb inside!', hi: 'हाथों का घर बनाओ। एक अँगूठा अंदर रखो!' },
      visual: [ball('inside'), ball('outside')],
    }),
    taught({
      title: 'The ball plays hide and seek',
      text: 'Turn the pictures, and call out the place each time!',
      participation: { en: 'Call loudly: above! Inside!', hi: 'ज़ोर से बोलो: अबव! इनसाइड!' },
      visual: [],
      explorer: [[ball('below')], [ball('outside')], [ball('above')], [ball('inside')]],
    }),
  ],
  guide: [
    { title: 'Above', text: 'Higher up than something.', visual: [ball('above')] },
    { title: 'Below', text: 'Lower down than something.', visual: [ball('below')] },
    { title: 'Inside', text: 'With walls all around.', visual: [ball('inside')] },
    { title: 'Outside', text: 'On the other side of the walls.', visual: [ball('outside')] },
  ],
  worked: {
    title: 'Turn the box over',
    text: 'The ball sits inside the box. I lift the box high and turn it over. Where is the ball then?',
    revealedText: 'It fell out! Now the ball is below the box.',
    visual: [ball('inside')],
    revealedVisual: [ball('below')],
  },
  questions: [
    asks({
      prompt: 'The big cat sleeps at the window. Where is the little one?',
      choices: ['below the big cat', 'above the big cat', 'outside the house'],
      right: 'below the big cat',
      hint: 'Look at the big cat first. Do your eyes go up or down to the little one?',
      explanation: 'Below the big cat! It wants to play.',
      visual: [wide('cat', 'Two cats')],
    }),
    asks({
      prompt: 'Asha says: put the ball inside the box! Which picture does she want?',
      choices: [pictured('inside', askedBall('inside')), pictured('above', askedBall('above')), pictured('outside', askedBall('outside')), pictured('below', askedBall('below'))],
      right: 'inside',
      hint: 'Look for the ball that has walls around it.',
      explanation: 'There it sits, safe inside the box.',
    }),
    asks({
      prompt: 'Here is our post office. What hangs above the window?',
      choices: ['the bicycle', 'the sign', 'the letter box'],
      right: 'the sign',
      hint: 'Find the man in the window. Now look higher up.',
      explanation: 'The sign hangs above the window, so that all can read it.',
      visual: [square('post-office', 'A post office')],
    }),
    asksElsewhere({
      prompt: 'It starts to rain! Where will the rabbits stay dry?',
      choices: ['above the hole', 'outside the hole', 'inside the hole'],
      right: 'inside the hole',
      hint: 'Put a finger on each place. Where is there something over their heads?',
      explanation: 'Inside the hole! The hill is their roof.',
      visual: [wide('rabbit', 'Two rabbits near a hole in the hill')],
    }),
  ],
};
