/*
 * Teaches what “why”, “who” and “where” ask for: a reason, somebody, a place. Each teaching step
 * takes one of these words, with a question and its answer. The pictures for the steps come from
 * illustrateDiscovery, which finds them by the lesson's id and the step's place, so the steps must
 * stay in this order. The first three questions ask for the answer that fits, and the last turns
 * this round and asks for the question that belongs to an answer.
 */
import { illustratedScene } from '../../../pictures/teachingObjects/illustratedScene';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

/**
 * Cues stand in the order in which their words are spoken, not from left to right. “Coat” is heard
 * first but lies at 0.75, because the scene lists cold and then coat; the closed door is at 0.75
 * because the open one comes before it. Every choice in the first three questions is a sensible
 * answer to some question, so only the question word decides. For the umbrella they tell where,
 * why and how; for the box how, when and who. Keep that when changing a choice. Where there is no
 * picture, `scene` holds emoji that do not name the answer.
 */
export const lesson: WrittenLesson = {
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
      text: 'Why does Meher wear a coat? Because it is cold! “Why” asks for a reason.',
      cues: [points('coat', { across: 0.75 }), points('cold', { across: 0.25 })],
      participation: { en: 'Shiver and say: because it is cold!', hi: 'काँपो और बोलो: बिकॉज़ इट इज़ कोल्ड!' },
      visual: [],
    }),
    taught({
      title: 'Who wants somebody',
      text: 'Who is playing? The children! “Who” asks for a person or an animal.',
      cues: [points('children')],
      participation: { en: 'Who is with you now? Say the name.', hi: 'तुम्हारे साथ कौन है? नाम बोलो।' },
      visual: [],
    }),
    taught({
      title: 'Where wants a place',
      text: 'Where is Kabir hiding? Behind the closed door! “Where” asks for a place.',
      cues: [points('closed', { across: 0.75 })],
      participation: { en: 'Point to a place and say: over there!', hi: 'किसी जगह की तरफ इशारा करो: ओवर देयर!' },
      visual: [],
    }),
  ],
  questions: [
    asks({
      prompt: 'Why is Aarav carrying an umbrella?',
      choices: ['At the bus stop.', 'Because it is raining.', 'With both hands.'],
      right: 'Because it is raining.',
      hint: 'Say the question, then each answer. Which one tells you the reason?',
      explanation: 'Because it is raining. That is the reason!',
      visual: [illustratedScene(['umbrella'], 'An umbrella')],
    }),
    asks({
      prompt: 'Who opened the big box?',
      choices: ['With scissors.', 'Last night.', 'Mira and Papa.'],
      right: 'Mira and Papa.',
      hint: 'Look for names. Scissors can’t open a box by themselves.',
      explanation: 'Mira and Papa did it together.',
      visual: [illustratedScene(['box'], 'A box')],
    }),
    asks({
      prompt: 'Where does Amma hide the sweets?',
      choices: ['On the top shelf.', 'When we are asleep.', 'Because we eat them all.'],
      right: 'On the top shelf.',
      scene: '🍬 🍬 🍬',
      hint: 'Which answer can you point to with your finger?',
      explanation: 'On the top shelf! Now you know the place. Shh!',
    }),
    asksElsewhere({
      prompt: 'Nani calls back: “In the garden!” What did we ask her?',
      choices: ['Who is with you?', 'Where are you?', 'Why are you singing?'],
      right: 'Where are you?',
      scene: '🌻 🌿 🌻',
      hint: 'Nani tells us a place. Which question asks for that?',
      explanation: '“Where are you?” “In the garden!” Let’s go to her.',
    }),
  ],
};
