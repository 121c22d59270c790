/*
 * Builds a class-5 lesson on place value, in which the pictures are digits set under place
 * headings. It starts with two places, where a step to the left makes 1 worth ten, and moves to
 * five places in the guide. Zero runs through the whole lesson as the digit that holds an empty
 * place open. The pictures all come from cards, which is given a list of headings and the digits
 * that belong under them.
 */
import type { VisualPart } from '../../visualPart';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

/**
 * Digits are passed one by one, from left to right, and must be as many as the headings, because
 * cards doesn't compare the two. An empty place needs its own 0: with large, the digits 2, 0, 5,
 * 0, 0 read 20,500. The result is already an array, so it goes into visual without extra brackets.
 */
const cards = (places: readonly string[], ...digits: number[]): readonly VisualPart[] => [{ type: 'place-value', digits, places, label: 'Read each digit under its place heading' }];
/**
 * Headings for two-digit numbers, highest place first to match the order of the digits.
 */
const small = ['Tens', 'Ones'];
/**
 * Headings for five-digit numbers. The digits 3, 6, 2, 0, 0 under them read 36,200.
 */
const large = ['Ten thousands', 'Thousands', 'Hundreds', 'Tens', 'Ones'];

/**
 * The worked example shows the same card before and after the answer, because the number stays 42
 * and only the reading of it changes: four tens and two ones. Three notes would leave 42 − 30 = 12
 * for the coins. In the cues, the smaller across value goes with the left digit and the larger one
 * with the right digit. The wrong values for the 3, 3,000 and 30, lie one place to either side of
 * 300.
 */
export const lesson: WrittenLesson = {
  id: 'maths-c5-ch01-g1',
  title: 'What is a digit worth?',
  grade: 'class-5',
  subject: 'Maths',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Read large numbers by the places of their digits.',
  away: 'Look for a number with five digits: on a bill, a bus or a ticket. Read it aloud to a grown-up.',
  teaching: [
    taught({
      title: 'A step to the left',
      text: 'Alone, a 1 is worth one. One step to the left, it is worth ten! The 0 keeps the empty place.',
      cues: [points('left', { across: 0.3 }), points('0', { across: 0.7 })],
      participation: { en: 'Take a step to the left, and feel ten times as big.', hi: 'एक कदम बाईं ओर चलो, और दस गुना बड़े हो जाओ।' },
      visual: cards(small, 1, 0),
      notice: 'With every step to the left, a digit is worth ten times as much.',
    }),
    taught({
      title: 'Not just four and two',
      text: 'In 42 the 4 is worth forty, and the 2 just two. Side by side, and yet so different!',
      cues: [points('forty', { across: 0.3 }), points('two', { across: 0.7, phrase: 'just two' })],
      participation: { en: 'Carry forty in one hand and two in the other.', hi: 'एक हाथ में चालीस उठाओ, दूसरे में दो।' },
      visual: cards(small, 4, 2),
    }),
    taught({
      title: 'Take the zero away',
      text: 'This is forty. If somebody rubs out the 0, only four is left. Zero is nothing, and yet it matters.',
      cues: [points('0', { across: 0.7 })],
      participation: { en: 'Cover the zero with your thumb. What is left?', hi: 'शून्य को अँगूठे से ढको। क्या बचा?' },
      visual: cards(small, 4, 0),
    }),
  ],
  guide: [
    { title: 'Five places', text: 'Each place is worth ten times as much as the next one.', visual: cards(large, 1, 1, 1, 1, 1) },
    { title: 'An empty place', text: 'Zero keeps it, so that the others don’t move up.', visual: cards(large, 2, 0, 5, 0, 0) },
    { title: 'Reading aloud', text: 'First the thousands together, then the rest.', visual: cards(large, 3, 6, 2, 0, 0) },
  ],
  worked: {
    title: 'Notes and coins',
    text: 'Papa pays 42 rupees with notes of ten and coins of one. How many of each does he need?',
    revealedText: 'The digits tell it: four notes and two coins. With only three notes, he would need twelve coins!',
    visual: cards(small, 4, 2),
    revealedVisual: cards(small, 4, 2),
  },
  questions: [
    asks({
      prompt: 'This many people came to the mela. What is the 3 worth?',
      choices: ['3,000', '30', '300'],
      right: '300',
      hint: 'Go up from the 3 and read the heading above it.',
      explanation: 'Three hundreds: three hundred people.',
    }),
    asks({
      prompt: 'The digit 1 comes twice here. How many times as much is the first one worth?',
      choices: ['1,000 times', '100 times', 'just the same'],
      right: '1,000 times',
      hint: 'Go back from the second 1 to the first. Each place makes it ten times as much.',
      explanation: 'Three places: ten times, a hundred times, a thousand times!',
    }),
    asks({
      prompt: 'What does the zero in this number tell you?',
      choices: ['The thousands place is empty', 'We can leave it out', 'The hundreds place is empty'],
      right: 'The hundreds place is empty',
      hint: 'Look which heading stands above the zero.',
      explanation: 'The zero keeps that place. Without it, only 1,787 would be left!',
    }),
    asksElsewhere({
      prompt: 'The stadium has this many seats. The painter forgets one zero! What does the sign say?',
      choices: ['54,060', '5,406', '546'],
      right: '5,406',
      hint: 'Write it down, rub out one zero, and close the gap.',
      explanation: 'Only 5,406! One forgotten zero, and most of the seats are gone.',
    }),
  ],
};
