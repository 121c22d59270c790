import { conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

const lesson: WrittenLesson = {
  id: 'class-4-maths',
  title: 'What about the rest?',
  grade: 'class-4',
  subject: 'Maths',
  language: 'en',
  version: 1,
  kind: 'starter',
  goal: 'Divide, and then ask what the rest means.',
  away: 'Count the people at home and the chapatis on the plate. How many does each get, and who gets the rest?',
  teaching: [
    taught({
      title: 'The rest needs room, too',
      text: 'Fourteen children ride in autos for four. Three autos are full, and two children still wait: one more auto!',
      cues: [points('full', { across: 0.4 }), points('two', { across: 0.88, phrase: 'two children' })],
      participation: { en: 'Would you leave two friends behind? Call the next auto!', hi: 'क्या दो दोस्तों को छोड़ दोगे? एक और ऑटो बुलाओ!' },
      visual: [conceptPicture('Four, four, four and two', { kind: 'count', object: 'blue-counter', groups: [4, 4, 4, 2] })],
    }),
    taught({
      title: 'The rest stays behind',
      text: 'A bow needs four beads. From fourteen beads you make three bows. Two beads can’t make another one.',
      cues: [points('three', { across: 0.4 }), points('Two', { across: 0.88 })],
      participation: { en: 'Say what you do with the two beads.', hi: 'बताओ, बचे दो मोतियों का क्या करोगे?' },
      visual: [conceptPicture('Four, four, four and two', { kind: 'count', object: 'gold-counter', groups: [4, 4, 4, 2] })],
    }),
    taught({
      title: 'The rest is the answer',
      text: 'Fourteen laddoos go into boxes for four. What doesn’t fit, we eat at once. Two laddoos for us!',
      cues: [points('Two', { across: 0.88 })],
      participation: { en: 'Open your mouth: that is the best rest!', hi: 'मुँह खोलो: यह बचा हुआ सबसे अच्छा है!' },
      visual: [conceptPicture('Four, four, four and two', { kind: 'count', object: 'rose-counter', groups: [4, 4, 4, 2] })],
    }),
  ],
  questions: [
    asks({
      prompt: 'Seventeen people want to cross the lake. A boat holds five. How many boats are needed?',
      choices: ['3', '4', '5'],
      right: '4',
      hint: 'Fill boat after boat. Is anybody still standing on the shore?',
      explanation: 'Three boats are full, and two people still need one. Four boats!',
    }),
    asks({
      prompt: 'Asha has 22 cm of ribbon. Each bow takes 5 cm. How many bows can she make?',
      choices: ['5', '2', '4'],
      right: '4',
      hint: 'Cut off five, and again five… Is the last bit long enough for a bow?',
      explanation: 'Four bows use twenty. Two centimetres are too short for another.',
    }),
    asks({
      prompt: 'Thirty-one mangoes are packed in boxes of six. We eat those left over. How many do we eat?',
      choices: ['5', '6', '1'],
      right: '1',
      hint: 'Count the full boxes in sixes until you are just below thirty-one.',
      explanation: 'Five boxes hold thirty. One mango is for us. Share it well!',
    }),
    asksElsewhere({
      prompt: 'Today is Monday, and the fair begins in sixteen days. Which day will that be?',
      choices: ['Wednesday', 'Monday', 'Thursday'],
      right: 'Wednesday',
      hint: 'After seven days it is Monday again. How many days are left after two whole weeks?',
      explanation: 'Two weeks are fourteen days, and two more lead to Wednesday.',
    }),
  ],
};

export default lesson;
