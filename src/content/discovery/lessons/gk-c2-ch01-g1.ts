import { conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, square, taught, wide } from '../writing';

const postOffice = square('post-office', 'A post office with its red letter box');
const bus = wide('bus', 'A bus with parcels on its roof');
const boat = wide('boat', 'A boat on the water');
const envelope = (...lines: string[]) => conceptPicture(lines.join(', '), { kind: 'word', lines });

const lesson: WrittenLesson = {
  id: 'gk-c2-ch01-g1',
  title: 'A letter’s journey',
  grade: 'class-2',
  subject: 'General knowledge',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Travel with a letter from the red box to Nani’s door.',
  away: 'Write a small letter or card, and address it with a grown-up. Then look for a red box!',
  teaching: [
    taught({
      title: 'Plop, into the box',
      text: 'Meher has stuck on a stamp. Plop! Soon somebody empties the red box and sorts all letters by town.',
      cues: [points('red', { across: 0.2 })],
      participation: { en: 'Stamp the letters: tok, tok!', hi: 'चिट्ठियों पर मुहर लगाओ: ठक, ठक!' },
      visual: [postOffice],
    }),
    taught({
      title: 'Off to the next town',
      text: 'At night the letter travels in a bag, by van, by train or by bus. It can’t look out of the window!',
      cues: [points('bus')],
      participation: { en: 'Bump along the road with me.', hi: 'मेरे साथ सड़क पर हिचकोले खाओ।' },
      visual: [bus],
    }),
    taught({
      title: 'Across the water',
      text: 'Nani’s village lies behind the wide river. The last part of the way the letter goes by boat.',
      cues: [points('boat')],
      participation: { en: 'Row, row! Nani is waiting.', hi: 'चप्पू चलाओ! नानी इंतज़ार कर रही हैं।' },
      visual: [boat],
    }),
  ],
  guide: [
    { title: 'The name', text: 'For whom is the letter?', visual: [envelope('Sita Devi')] },
    { title: 'The place', text: 'House, street, and the village or town.', visual: [envelope('House 7, Temple Road', 'Rampur')] },
    { title: 'The PIN code', text: 'Six digits that tell the post where in India that is.', visual: [envelope('PIN  _ _ _  _ _ _')] },
  ],
  worked: {
    title: 'Two Rampurs',
    text: 'On the letter stands “Rampur”. But many places in India are called Rampur! How does it find the right one?',
    revealedText: 'By its PIN code. Its six digits belong to just one part of India.',
    visual: [envelope('Sita Devi', 'Rampur')],
    revealedVisual: [envelope('Sita Devi', 'Rampur', 'PIN  _ _ _  _ _ _')],
  },
  questions: [
    asks({
      prompt: 'The letter lies in the red box. What happens to it next?',
      choices: ['Nani opens it', 'Meher sticks on a stamp', 'It is sorted by town'],
      right: 'It is sorted by town',
      hint: 'Before it travels, somebody must know in which direction.',
      explanation: 'Sorted into the right bag, it can travel tonight.',
      visual: [postOffice],
    }),
    asks({
      prompt: 'On which envelope is all that the post needs?',
      choices: ['To my dear Nani', 'Sita Devi, House 7, Rampur, and its PIN', 'From Meher, class 2'],
      right: 'Sita Devi, House 7, Rampur, and its PIN',
      hint: 'The postwoman doesn’t know your Nani. What must she read?',
      explanation: 'Name, house, place and PIN. Now it can’t get lost.',
    }),
    asks({
      prompt: 'A letter goes to an island with no bridge. Who takes it along on the last part?',
      choices: [pictured('bus', bus), pictured('boat', boat)],
      right: 'boat',
      hint: 'Look what lies all around an island.',
      explanation: 'The boat takes it. Hold it tight, so that it stays dry!',
      visual: [square('island', 'An island')],
    }),
    asksElsewhere({
      prompt: 'A parcel comes with your name, but with the house number of your neighbours. Where is it taken first?',
      choices: ['to us', 'back to the shop', 'to the neighbours'],
      right: 'to the neighbours',
      hint: 'The driver has never seen you. What does he look for in the street?',
      explanation: 'He follows the number. Luckily the neighbours ring our bell!',
    }),
  ],
};

export default lesson;
