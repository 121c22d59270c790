/*
 * Follows a letter from the red box to Nani's door in a class 2 lesson. The teaching steps are the
 * stations of the journey, with pictures of post office, bus and boat. The guide takes up the
 * address instead, one part at a time, drawn by a small helper that turns lines of text into an
 * envelope. The worked example puts those parts together, and the questions test both threads, the
 * route and the address.
 */
import { askedPicture, conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, square, taught, wide } from '../writing';

const postOffice = square('post-office', 'A post office with its red letter box');
/**
 * Comes back as the wrong choice when Nani writes back: on the return trip the bus is no longer
 * the first ride.
 */
const bus = wide('bus', 'A bus with parcels on its roof');
const boat = wide('boat', 'A boat on the water');
/**
 * Uses the same lines twice, as the writing in the picture and, joined with commas, as its
 * caption. So envelope('House 7', 'Rampur') shows two lines and is captioned 'House 7, Rampur'.
 * Each argument is a line of its own; to keep town and PIN code together, pass them as one string,
 * as in 'Rampur 244901'.
 */
const envelope = (...lines: string[]) => conceptPicture(lines.join(', '), { kind: 'word', lines });

/**
 * Both envelopes of the worked example have three lines and differ only in the last, where
 * 'Rampur' becomes 'Rampur 244901', so the PIN code stands out as the answer. The stuck postman's
 * letter has a name, a town and a PIN code but no 'House 7', which makes the house the missing
 * part. It is drawn with `askedPicture`, without a caption. Nani's reply runs the steps backwards:
 * out it went by road and then by boat, so back it starts with the boat. Reordering the steps
 * would change that answer.
 */
export const lesson: WrittenLesson = {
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
      text: 'Meher sticks on a stamp. Plop, into the red box! At the post office all letters are sorted by town.',
      cues: [points('red', { across: 0.2 })],
      participation: { en: 'Stamp the letters: tok, tok!', hi: 'चिट्ठियों पर मुहर लगाओ: ठक, ठक!' },
      visual: [postOffice],
    }),
    taught({
      title: 'Off to the next town',
      text: 'Now the letter travels in a big bag, by train, by van or by bus. It can’t look out of the window!',
      cues: [points('bus')],
      participation: { en: 'Bump along the road with me.', hi: 'मेरे साथ सड़क पर हिचकोले खाओ।' },
      visual: [bus],
    }),
    taught({
      title: 'Across the water',
      text: 'Nani lives across the wide river. So at the end the letter takes a boat.',
      cues: [points('boat')],
      participation: { en: 'Row, row! Nani is waiting.', hi: 'चप्पू चलाओ! नानी इंतज़ार कर रही हैं।' },
      visual: [boat],
    }),
  ],
  guide: [
    { title: 'The name', text: 'Who is the letter for?', visual: [envelope('Sita Devi')] },
    { title: 'The place', text: 'The house, and the village or town.', visual: [envelope('House 7', 'Rampur')] },
    { title: 'The PIN code', text: 'Six digits that tell which part of India it is.', visual: [envelope('244901')] },
  ],
  worked: {
    title: 'So many Rampurs',
    text: 'Nani lives in Rampur. But many places in India are called Rampur! How does the letter find hers?',
    revealedText: 'By the PIN code! Its six digits belong to just one part of India.',
    visual: [envelope('Sita Devi', 'House 7', 'Rampur')],
    revealedVisual: [envelope('Sita Devi', 'House 7', 'Rampur 244901')],
  },
  questions: [
    asks({
      prompt: 'The letter is in the red box. What happens next?',
      choices: ['Nani opens it', 'Meher sticks on a stamp', 'It is sorted by town'],
      right: 'It is sorted by town',
      hint: 'Before it travels, somebody must know which way it goes.',
      explanation: 'Sorted into the right bag, it can start its journey.',
      visual: [postOffice],
    }),
    asks({
      prompt: 'The postman in Rampur is stuck with this letter. What is missing on it?',
      choices: ['the PIN code', 'the house', 'the name'],
      right: 'the house',
      hint: 'Read it line by line. Does he know which door to knock on?',
      explanation: 'Rampur has thousands of doors! Which one is hers?',
      visual: [askedPicture({ kind: 'word', lines: ['Sita Devi', 'Rampur 244901'] })],
    }),
    asks({
      prompt: 'Nani writes back! What does her letter ride on first?',
      choices: [pictured('boat', boat), pictured('bus', bus)],
      right: 'boat',
      hint: 'Stand at Nani’s door. What lies between her and the road to us?',
      explanation: 'First across the river, then along the road. The same way, backwards!',
    }),
    asksElsewhere({
      prompt: 'A parcel has your name, but the neighbours’ house number. Where does it go first?',
      choices: ['to your door', 'back to the shop', 'to the neighbours'],
      right: 'to the neighbours',
      scene: '📦',
      hint: 'The driver doesn’t know you. What does he look for in the street?',
      explanation: 'He follows the number. Luckily the neighbours ring our bell!',
    }),
  ],
};
