import { askedPicture, conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, taught } from '../writing';

const cup = (label: string, shaded: number) => conceptPicture(label, { kind: 'fraction', parts: 4, shaded, caption: label });
const cups = (label: string, ...shaded: number[]) => conceptPicture(label, { kind: 'fraction', rows: shaded.map((count) => ({ parts: 4, shaded: count })) });
const asked = (shaded: number) => askedPicture({ kind: 'fraction', parts: 4, shaded });

const lesson: WrittenLesson = {
  id: 'maths-c4-ch02-g1',
  title: 'Quarters in the kitchen',
  grade: 'class-4',
  subject: 'Maths',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Add quarters of a cup, even beyond the rim.',
  away: 'Help to cook tonight. Which amounts are not whole: half a cup, a quarter of a spoon?',
  teaching: [
    taught({
      title: 'Four marks on the cup',
      text: 'Papa’s cup has four marks. Up to the third mark it holds three quarters of a cup.',
      cues: [points('third', { across: 0.7 })],
      participation: { en: 'Pour, and stop at the third mark: glug, stop!', hi: 'डालो, और तीसरे निशान पर रुको: बस!' },
      visual: [cup('Three quarters of a cup', 3)],
    }),
    taught({
      title: 'Same size, so just count',
      text: 'One quarter of ghee and two quarters of milk: the pieces are equal, so we count them. Three quarters!',
      cues: [points('One'), points('two')],
      participation: { en: 'Count the quarters, not the cups.', hi: 'कप नहीं, चौथाइयाँ गिनो।' },
      visual: [cups('One quarter and two quarters', 1, 2)],
    }),
    taught({
      title: 'Over the rim',
      text: 'Four quarters fill the cup. The fifth quarter goes into the next one: one whole cup and a quarter.',
      cues: [points('fifth', { across: 0.15 })],
      participation: { en: 'Take a second cup, quickly!', hi: 'जल्दी से दूसरा कप लाओ!' },
      visual: [cups('Five quarters', 4, 1)],
    }),
  ],
  guide: [
    { title: 'Two quarters', text: 'As much as half a cup.', visual: [cup('Two quarters', 2)] },
    { title: 'Four quarters', text: 'One whole cup.', visual: [cup('Four quarters', 4)] },
    { title: 'More than a whole', text: 'Fill one cup, and go on in the next.', visual: [cups('Six quarters', 4, 2)] },
  ],
  worked: {
    title: 'Sugar for two cakes',
    text: 'One cake takes three quarters of a cup of sugar. Nani bakes two. How much sugar is that?',
    revealedText: 'Three quarters and three quarters are six quarters: one whole cup and two quarters.',
    visual: [cups('Twice three quarters', 3, 3)],
    revealedVisual: [cups('One cup and two quarters', 4, 2)],
  },
  workshop: {
    kind: 'recipe',
    prompt: 'The halwa takes three quarters of a cup of milk, and then two quarters more. Colour it all.',
    hint: 'Colour three pieces first. Then go on with two more, even into the second cup.',
    pieces: 4,
    max_wholes: 2,
    target_num: 5,
    target_den: 4,
    amounts: [
      [3, 4],
      [2, 4],
    ],
  },
  questions: [
    asks({
      prompt: 'You need three quarters of a cup of rice, but you only find the quarter cup. How often do you fill it?',
      choices: ['3 times', '4 times', '7 times'],
      right: '3 times',
      hint: 'Each time you pour in one quarter. Say how many there are.',
      explanation: 'One, two, three quarters. Done!',
    }),
    asks({
      prompt: 'The recipe says half a cup. Which cup is right?',
      choices: [pictured('one quarter', asked(1)), pictured('three quarters', asked(3)), pictured('two quarters', asked(2)), pictured('four quarters', asked(4))],
      right: 'two quarters',
      hint: 'Find the cup that is as full as it is empty.',
      explanation: 'Two quarters are half a cup.',
    }),
    asks({
      prompt: 'Three quarters of a cup of milk, and then three quarters more. How much milk is in the pot?',
      choices: ['six eighths of a cup', 'one and a half cups', 'three quarters of a cup'],
      right: 'one and a half cups',
      hint: 'The quarters keep their size. Count them, and fill a whole cup first.',
      explanation: 'Six quarters: one full cup, and two quarters are half of the next.',
    }),
    asksElsewhere({
      prompt: 'We danced for three quarters of an hour, rested, and danced two quarters more. How long did we dance?',
      choices: ['50 minutes', 'an hour and a quarter', 'half an hour'],
      right: 'an hour and a quarter',
      hint: 'Four quarters fill an hour, as they fill a cup.',
      explanation: 'Five quarters of an hour. No wonder our feet hurt!',
    }),
  ],
};

export default lesson;
