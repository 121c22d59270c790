/*
 * Teaches the average first as levelling out and then as adding and sharing equally, with a
 * warning about what it hides. The first two cards use the same numbers, so the child sees both
 * ways reach four. The third shows one large value pulling the average up to a number that nobody
 * has. The questions practise levelling, a day with zero, and a newcomer who changes the average.
 * The last asks for judgement instead of a sum: an average depth says nothing about the deepest
 * place.
 */
import { askedPicture, conceptPicture } from '../../../pictures/concepts/conceptPicture';
import { illustratedScene } from '../../../pictures/teachingObjects/illustratedScene';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

/**
 * Totals and groups have to divide evenly, and pictures must match the spoken numbers. 2 + 6 + 4 =
 * 12, shared by three is 4, and the area picture of 3 rows by 4 shows that same twelve; 1 + 1 + 1
 * + 9 = 12 shared by four is 3. Several wrong choices come from a typical slip. For the rain, 40
 * mm is the sum not yet shared, and 13 mm is about 40 shared by three, with the dry day left out.
 * For the money, 5 × 10 + 70 = 120 among six is ₹20, while ₹40 comes from averaging 10 and 70 as
 * if there were two children.
 */
export const lesson: WrittenLesson = {
  id: 'class-5-maths',
  title: 'Level it out',
  grade: 'class-5',
  subject: 'Maths',
  language: 'en',
  version: 1,
  kind: 'starter',
  goal: 'Find the average, and know what it doesn’t tell.',
  away: 'Ask everybody at home how many hours they sleep. What is the average? Does anybody sleep just as long?',
  teaching: [
    taught({
      title: 'Make all plates equal',
      text: 'Two, six and four. Move two from the fullest plate to the emptiest. Now all have four: that is the average.',
      cues: [points('six', { across: 0.5 }), points('fullest', { across: 0.5 })],
      participation: { en: 'Say where the two counters go.', hi: 'बताओ, दो गोटियाँ कहाँ जाएँगी?' },
      visual: [conceptPicture('Two, six and four counters', { kind: 'count', object: 'gold-counter', groups: [2, 6, 4] })],
    }),
    taught({
      title: 'Add, then share',
      text: 'Here is a short cut. Two and six and four make twelve. Share twelve among three: four again!',
      cues: [points('twelve')],
      participation: { en: 'Whisper the sum, then share it by three.', hi: 'जोड़ धीरे से बोलो, फिर उसे तीन में बाँटो।' },
      visual: [conceptPicture('Twelve counters in three rows', { kind: 'area', rows: 3, cols: 4 })],
    }),
    taught({
      title: 'One can lift them all',
      text: 'One, one, one and nine. The average is three, and yet nobody has three! One large number lifts it.',
      cues: [points('nine', { across: 0.7 })],
      participation: { en: 'Who lifts the average here? Point at it.', hi: 'यहाँ औसत किसने बढ़ाया? उसकी तरफ इशारा करो।' },
      visual: [conceptPicture('One, one, one and nine counters', { kind: 'count', object: 'rose-counter', groups: [1, 1, 1, 9] })],
    }),
  ],
  questions: [
    asks({
      prompt: 'Three friends put their marbles together and share them equally. How many does each get?',
      choices: ['5', '7', '15'],
      right: '5',
      hint: 'Take from the largest heap, and give to the smallest, until all three are level.',
      explanation: 'Two marbles move from seven to three, and everybody has five.',
      visual: [askedPicture({ kind: 'count', object: 'blue-counter', groups: [3, 5, 7] })],
    }),
    asks({
      prompt: 'It rained 10 mm, 0 mm, 20 mm and 10 mm on four days. What is the average for a day?',
      choices: ['40 mm', '13 mm', '10 mm'],
      right: '10 mm',
      hint: 'The dry day is a day, too. Among how many days do you share the rain?',
      explanation: 'Forty shared among four days makes ten. The dry day counts.',
      visual: [illustratedScene(['rain'], 'Rain')],
    }),
    asks({
      prompt: 'Five children have ₹10 each. Meher joins them with ₹70. What happens to the average?',
      choices: ['It stays at ₹10', 'It rises to ₹20', 'It rises to ₹40'],
      right: 'It rises to ₹20',
      hint: 'Put all the money into one bowl. Now six children share it.',
      explanation: '₹120 among six is ₹20. But only Meher can buy so much!',
    }),
    asksElsewhere({
      prompt: 'Ravi can’t swim, but he is taller than one metre. Can he walk across the river?',
      choices: ['No, the middle may be much deeper', 'Yes, his head stays above the water', 'Yes, if he walks in the middle'],
      right: 'No, the middle may be much deeper',
      hint: 'It is shallow near the banks. What must the middle be like to make one metre?',
      explanation: 'An average hides the deep places. Ravi takes the bridge!',
      visual: [askedPicture({ kind: 'word', lines: ['Average depth', '1 metre'] })],
    }),
  ],
};
