import { illustratedScene } from '../../../pictures/teachingObjects/illustratedScene';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

const lesson: WrittenLesson = {
  id: 'class-2-english',
  title: 'Why, who, where?',
  grade: 'class-2',
  subject: 'English',
  language: 'en',
  version: 1,
  kind: 'starter',
  goal: 'Hear what a question really asks for.',
  away: 'Ask a grown-up three questions about their day: one with who, one with where, one with why.',
  teaching: [
    taught({
      title: 'Why wants a reason',
      text: 'Why does Meher wear a coat? Because it is cold. Why asks for a reason.',
      cues: [points('coat', { across: 0.75 }), points('cold', { across: 0.25 })],
      participation: { en: 'Shiver and say: because it is cold!', hi: 'काँपो और बोलो: बिकॉज़ इट इज़ कोल्ड!' },
      visual: [],
    }),
    taught({
      title: 'Who wants somebody',
      text: 'Who is playing? The children! Who asks for a person or an animal.',
      cues: [points('children')],
      participation: { en: 'Who is reading this with you? Say the name.', hi: 'तुम्हारे साथ कौन है? नाम बोलो।' },
      visual: [],
    }),
    taught({
      title: 'Where wants a place',
      text: 'Where are my slippers? Behind the door! Where asks for a place.',
      cues: [points('door')],
      participation: { en: 'Point to a place and say: over there!', hi: 'किसी जगह की तरफ इशारा करो: ओवर देयर!' },
      visual: [],
    }),
  ],
  questions: [
    asks({
      prompt: 'Why does Aarav carry an umbrella?',
      choices: ['In the morning.', 'Because it rains.', 'To his school.'],
      right: 'Because it rains.',
      hint: 'Ask why after each answer. Which one gives you a reason?',
      explanation: 'Because it rains. That is the reason!',
      visual: [illustratedScene(['umbrella'], 'An umbrella')],
    }),
    asks({
      prompt: 'Who has closed the big box?',
      choices: ['With a rope.', 'Last night.', 'Mira and Papa.'],
      right: 'Mira and Papa.',
      hint: 'Look for names. A rope can’t close a box by itself.',
      explanation: 'Mira and Papa did it together.',
      visual: [illustratedScene(['box'], 'A box')],
    }),
    asks({
      prompt: 'Where does Amma hide the sweets?',
      choices: ['Above the shelf.', 'When we sleep.', 'Because I am hungry.'],
      right: 'Above the shelf.',
      hint: 'Which answer could you walk to?',
      explanation: 'Above the shelf! Now you know the place. Shh!',
    }),
    asksElsewhere({
      prompt: 'Nani calls from far away: “In the garden!” What did we ask her?',
      choices: ['Who are you?', 'Where are you?', 'Why do you sing?'],
      right: 'Where are you?',
      hint: 'Nani tells us a place. Which question asks for that?',
      explanation: '“Where are you?” “In the garden!” Let’s go to her.',
    }),
  ],
};

export default lesson;
