/*
 * Teaches that a division with a remainder is not finished until the situation says what the
 * remainder means. All three cards use the same sum, fourteen in fours, with three full groups and
 * two left over, and reach three different results: one more auto, no further ring, two laddus to
 * eat. The questions repeat these cases with new numbers. The last one carries the idea over to
 * weekdays, where full weeks drop out and the leftover days decide.
 */
import { conceptPicture } from '../../../pictures/concepts/conceptPicture';
import { illustratedScene } from '../../../pictures/teachingObjects/illustratedScene';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught, wide } from '../writing';

/**
 * Keep the numbers of the three cards alike, since the third says "One sum, three different
 * answers", and the groups 4, 4, 4, 2 must add up to fourteen. The questions treat the remainder
 * in turn. 17 people in fives fill 3 boats and leave 2, so round up to 4. 22 cm in fives gives 4
 * bows and leaves 2 cm, so round down. 31 in sixes fills 5 boxes, and the remainder 1 is itself
 * the answer. Wrong choices include likely slips: 3 boats forgets the two people waiting, and 5
 * mangoes mistakes the number of boxes for the leftovers. Sixteen days are two weeks and two days,
 * so Monday leads to Wednesday.
 */
export const lesson: WrittenLesson = {
  id: 'class-4-maths',
  title: 'What about the leftovers?',
  grade: 'class-4',
  subject: 'Maths',
  language: 'en',
  version: 1,
  kind: 'starter',
  goal: 'Divide, and then decide what to do with the leftovers.',
  away: 'Share the chapatis equally at home. How many does each get? And what happens to the leftover ones?',
  teaching: [
    taught({
      title: 'They need an auto, too',
      text: 'Fourteen children, four to an auto. Three autos are full, and two children still wait. Call one more!',
      cues: [points('full', { across: 0.4 }), points('two', { across: 0.7, phrase: 'two children' })],
      participation: { en: 'Would you leave two friends behind? Call the next auto!', hi: 'क्या दो दोस्तों को छोड़ दोगे? एक और ऑटो बुलाओ!' },
      visual: [conceptPicture('Four, four, four and two', { kind: 'count', object: 'blue-counter', groups: [4, 4, 4, 2] })],
    }),
    taught({
      title: 'Too few for a ring',
      text: 'Fourteen beads, four to a ring. Three rings are done. Two beads are too few for another one.',
      cues: [points('Three', { across: 0.4 }), points('Two', { across: 0.7 })],
      participation: { en: 'Say what you do with the two beads.', hi: 'बताओ, बचे दो मोतियों का क्या करोगे?' },
      visual: [conceptPicture('Four, four, four and two', { kind: 'count', object: 'gold-counter', groups: [4, 4, 4, 2] })],
    }),
    taught({
      title: 'The leftovers are ours',
      text: 'Fourteen laddus, four to a box. Two are left over, and we eat them! One sum, three different answers.',
      cues: [points('Two', { across: 0.7 })],
      participation: { en: 'Open your mouth: this is the sweetest part of dividing!', hi: 'मुँह खोलो: भाग का सबसे मीठा हिस्सा यही है!' },
      visual: [conceptPicture('Four, four, four and two', { kind: 'count', object: 'rose-counter', groups: [4, 4, 4, 2] })],
    }),
  ],
  questions: [
    asks({
      prompt: 'Seventeen people cross the lake together, five to a boat. How many boats go?',
      choices: ['3', '4', '5'],
      right: '4',
      hint: 'Fill boat after boat. Is anybody still standing on the shore?',
      explanation: 'Three boats are full, and two people still need one. Four boats!',
      visual: [wide('boat', 'A boat on the water')],
    }),
    asks({
      prompt: 'Asha has 22 cm of ribbon. One bow takes 5 cm. How many bows can she make?',
      choices: ['5', '2', '4'],
      right: '4',
      hint: 'Cut off five, and again five… Is the last bit long enough for a bow?',
      explanation: 'Four bows use twenty. Two centimetres are too short for another.',
    }),
    asks({
      prompt: 'Thirty-one mangoes go into boxes of six. We eat the leftovers. How many is that?',
      choices: ['5', '6', '1'],
      right: '1',
      hint: 'Count the full boxes in sixes until you are just below thirty-one.',
      explanation: 'Five boxes hold thirty. One mango is for us. Share it well!',
      visual: [illustratedScene(['mango', 'box'], 'A mango and a box')],
    }),
    asksElsewhere({
      prompt: 'Today is Monday. The mela begins in sixteen days. When is that?',
      choices: ['on a Thursday', 'on a Monday', 'on a Wednesday'],
      right: 'on a Wednesday',
      hint: 'In seven days it is Monday again. How many days are left over after full weeks?',
      explanation: 'Two weeks are fourteen days, and two more lead to Wednesday.',
    }),
  ],
};
