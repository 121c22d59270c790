import { conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { VisualPart } from '../../visualPart';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

const number = (tens: number, ones: number): VisualPart => ({ type: 'place-value', digits: [tens, ones], places: ['Tens', 'Ones'], label: `${tens}${ones}` });

const lesson: WrittenLesson = {
  id: 'maths-c2-ch02-g1',
  title: 'Where the digit stands',
  grade: 'class-2',
  subject: 'Maths',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'See why the place of a digit matters.',
  away: 'Ask the ages of two people at home. Swap the digits! Who would be older then?',
  teaching: [
    taught({
      title: 'Ten make a bundle',
      text: 'Ten beads go on one string. Three beads are left. One ten and three ones: thirteen.',
      cues: [points('string', { across: 0.3 }), points('Three', { across: 0.8 })],
      participation: { en: 'Close your hand around the bundle: ten!', hi: 'मुट्ठी बंद करो: दस का एक समूह!' },
      visual: [conceptPicture('Ten beads and three beads', { kind: 'count', object: 'rose-counter', groups: [10, 3] })],
    }),
    taught({
      title: 'Swap the places',
      text: 'Here are two tens and four ones. Now the digits swap: four tens and two ones. That is much more!',
      cues: [points('two', { across: 0.3 }), points('four', { across: 0.3, phrase: 'four tens' })],
      participation: { en: 'Cross your arms, and the digits have swapped.', hi: 'हाथ आपस में बदलो: अंक भी बदल गए।' },
      visual: [number(2, 4), number(4, 2)],
    }),
    taught({
      title: 'Zero keeps the place',
      text: 'Three tens, and no ones at all. Zero stands there, so that the three stays with the tens.',
      cues: [points('Zero', { across: 0.7 })],
      participation: { en: 'Make a zero with your fingers, and hold the place.', hi: 'उँगलियों से शून्य बनाओ, और जगह सँभालो।' },
      visual: [number(3, 0)],
    }),
  ],
  guide: [
    { title: 'Tens', text: 'The digit on the left counts bundles of ten.', visual: [number(5, 0)] },
    { title: 'Ones', text: 'The digit on the right counts single things.', visual: [number(0, 5)] },
    { title: 'Both together', text: 'Read the tens first, then the ones.', visual: [number(5, 5)] },
  ],
  worked: {
    title: 'Whose bus is it?',
    text: 'Our bus has the number fifty-two. Two buses come along: 25 and 52. Which one is ours?',
    revealedText: 'Fifty-two has five tens. So the five stands on the left: 52 is our bus.',
    visual: [number(2, 5), number(5, 2)],
    revealedVisual: [number(5, 2)],
  },
  questions: [
    asks({
      prompt: 'Three tens and six ones. Which number is that?',
      choices: ['306', '63', '36'],
      right: '36',
      hint: 'Two cards make a number with two digits.',
      explanation: 'Three tens are thirty, and six more: thirty-six.',
      visual: [number(3, 6)],
    }),
    asks({
      prompt: 'Amma has four full trays of ten eggs, and no loose egg. How many eggs has she?',
      choices: ['4', '40', '14'],
      right: '40',
      hint: 'Write the tens. Who keeps the place of the ones?',
      explanation: 'Four tens and zero ones: forty. Careful on the way home!',
    }),
    asks({
      prompt: 'Which number is the greatest?',
      choices: ['89', '98', '90'],
      right: '98',
      hint: 'Compare the tens first. If they are alike, look at the ones.',
      explanation: 'Nine tens and eight ones. Only two more to a hundred!',
    }),
    asksElsewhere({
      prompt: 'The kite costs ₹54. Aarav has saved ₹45. Can he buy it?',
      choices: ['Yes, and ₹9 are left', 'Yes, it is the same money', 'No, he needs more'],
      right: 'No, he needs more',
      hint: 'The same digits, but look who stands on the left.',
      explanation: 'He has only four tens. Nine rupees more, and the kite can fly!',
    }),
  ],
};

export default lesson;
