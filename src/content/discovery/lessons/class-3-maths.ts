import { askedPicture, conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { VisualPart } from '../../visualPart';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, taught } from '../writing';

const plates = (...groups: number[]): VisualPart => ({ type: 'object-groups', object: 'mango', groups, label: 'Groups of mangoes' });

const lesson: WrittenLesson = {
  id: 'class-3-maths',
  title: 'The same again and again',
  grade: 'class-3',
  subject: 'Maths',
  language: 'en',
  version: 1,
  kind: 'starter',
  goal: 'Count equal groups in one go.',
  away: 'Look for equal groups at home with a grown-up: chairs with four legs, packets with ten biscuits. How many in all?',
  teaching: [
    taught({
      title: 'Three times two',
      text: 'Three plates with two mangoes each: two, four, six. That is three times two.',
      cues: [points('two', { across: 0.15, phrase: 'two, four' }), points('four', { across: 0.5 }), points('six', { across: 0.85 })],
      participation: { en: 'Count along in twos: two, four, six!', hi: 'दो-दो करके गिनो: दो, चार, छह!' },
      visual: [plates(2, 2, 2)],
    }),
    taught({
      title: 'Turn the tray',
      text: 'Three rows of five make fifteen. Turn the tray: five rows of three make fifteen, too.',
      cues: [points('rows')],
      participation: { en: 'Tilt your head to the side and count again.', hi: 'सिर एक तरफ झुकाओ, और फिर गिनो।' },
      visual: [conceptPicture('Three rows of five squares', { kind: 'area', rows: 3, cols: 5 })],
    }),
    taught({
      title: 'Not the same? Then add!',
      text: 'Two, two and three mangoes. These plates are not equal, so we can only add them.',
      cues: [points('three', { across: 0.85 })],
      participation: { en: 'Which plate spoils it? Point to it.', hi: 'कौन-सी प्लेट अलग है? उसकी तरफ इशारा करो।' },
      visual: [plates(2, 2, 3)],
    }),
  ],
  questions: [
    asks({
      prompt: 'Amma fills each basket alike. How many apples are there altogether?',
      choices: ['7', '12', '16'],
      right: '12',
      hint: 'Don’t add the baskets to the apples. Say one number for each full basket.',
      explanation: 'Four, eight, twelve! Three times four is twelve.',
    }),
    asks({
      prompt: 'This is our courtyard, seen from the roof. How many square tiles has it?',
      choices: ['24', '10', '20'],
      right: '24',
      hint: 'Count one row. How often does this row come?',
      explanation: 'Four rows of six tiles: twenty-four.',
      visual: [askedPicture({ kind: 'area', rows: 4, cols: 6 })],
    }),
    asks({
      prompt: 'Which mangoes can you count as three times two?',
      choices: [pictured('three, two and one', plates(3, 2, 1)), pictured('two and two', plates(2, 2)), pictured('two, two and two', plates(2, 2, 2))],
      right: 'two, two and two',
      hint: 'Are all plates of a picture equal? Then count the plates.',
      explanation: 'Three plates, and two on each one.',
    }),
    asksElsewhere({
      prompt: 'Four families bring these baskets. A monkey takes one apple from each! How many are left?',
      choices: ['11', '8', '12'],
      right: '8',
      hint: 'Look at one basket after the monkey was there. All four look like that now.',
      explanation: 'Two are left in each: four times two is eight. Naughty monkey!',
    }),
  ],
};

export default lesson;
