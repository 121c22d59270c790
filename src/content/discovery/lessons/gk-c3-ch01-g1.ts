import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught, wide } from '../writing';

const fort = wide('fort', 'A fort with thick walls');
const monument = wide('monument', 'The Taj Mahal in Agra');

const lesson: WrittenLesson = {
  id: 'gk-c3-ch01-g1',
  title: 'Old walls can talk',
  grade: 'class-3',
  subject: 'General knowledge',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Read from old buildings what people needed and loved.',
  away: 'Ask the oldest person you know: which building here was already there when you were little?',
  teaching: [
    taught({
      title: 'A house that says: stay out!',
      text: 'A fort has thick walls and only one strong gate. Whoever lived inside wanted to be safe.',
      cues: [points('walls', { across: 0.2 }), points('gate', { across: 0.5 })],
      participation: { en: 'Push the heavy gate shut with your whole body!', hi: 'पूरा ज़ोर लगाकर भारी फाटक बंद करो!' },
      visual: [fort],
    }),
    taught({
      title: 'A house that remembers',
      text: 'Shah Jahan had the Taj Mahal built in memory of his wife. The work went on for about twenty years.',
      cues: [points('Taj')],
      participation: { en: 'How old will you be in twenty years?', hi: 'बीस साल बाद तुम कितने साल के होगे?' },
      visual: [monument],
    }),
    taught({
      title: 'Look for small things',
      text: 'Small windows, towers, steps worn by many feet: each of them tells you something.',
      cues: [points('towers', { across: 0.7 })],
      participation: { en: 'Point to something that you would ask about.', hi: 'उस चीज़ की तरफ इशारा करो जिसके बारे में पूछना चाहोगे।' },
      visual: [fort],
      observation: {
        model: 'Two old buildings and a new bus. Listen well!',
        targets: [
          { object: 'fort', prompt: 'My walls had to stop enemies.', clue: 'Look for the strong gate.', feedback: 'The fort! Nobody got through there easily.' },
          { object: 'monument', prompt: 'I was built so that somebody isn’t forgotten.', clue: 'It is white, and water lies in front of it.', feedback: 'The Taj Mahal. And we still talk about her!' },
        ],
        objects: [
          { id: 'fort', label: 'fort', visual: [fort] },
          { id: 'bus', label: 'bus', visual: [wide('bus', 'A bus')] },
          { id: 'monument', label: 'monument', visual: [monument] },
        ],
        recap: 'Buildings tell us why somebody built them.',
      },
    }),
  ],
  guide: [
    { title: 'Fort', text: 'Built to protect people. India has many hundreds.', visual: [fort] },
    { title: 'Monument', text: 'Built to remember somebody or something.', visual: [monument] },
    { title: 'Today', text: 'Guards, gardeners and stone workers look after old buildings.', visual: [monument] },
  ],
  worked: {
    title: 'The worn steps',
    text: 'The stone steps of the fort are hollow in the middle. Who did that, and with what tool?',
    revealedText: 'Nobody wanted to, and no tool was needed. Thousands of feet did it, step by step.',
    visual: [fort],
    revealedVisual: [fort],
  },
  questions: [
    asks({
      prompt: 'Why did they give this building only one large gate?',
      choices: ['It is easier to guard', 'It needs less paint', 'Nobody ever went in'],
      right: 'It is easier to guard',
      hint: 'You have two guards. Would you like one door, or ten?',
      explanation: 'One gate, a few guards, and everybody inside sleeps well.',
      visual: [fort],
    }),
    asks({
      prompt: 'You can see the white towers twice in this place! Where is the second time?',
      choices: ['behind the trees', 'in the water', 'in the clouds'],
      right: 'in the water',
      hint: 'Look at the long pool on a day without wind.',
      explanation: 'The pool is a mirror. The builders thought of that!',
      visual: [monument],
    }),
    asks({
      prompt: 'One name scratched into an old wall is tiny. What if every visitor did it?',
      choices: ['The wall would get stronger', 'The old pictures would be gone', 'Guides could read the names'],
      right: 'The old pictures would be gone',
      hint: 'Thousands come every day. How would the wall look after a year?',
      explanation: 'Nothing old would be left to see. A photo does no harm!',
    }),
    asksElsewhere({
      prompt: 'Digging in the garden, Meher finds a small old lamp of clay. What can it tell her?',
      choices: ['How people made light', 'How tall people were', 'What they liked to sing'],
      right: 'How people made light',
      hint: 'What was the lamp for? It can only talk about that.',
      explanation: 'Oil, a wick and a flame: that was an evening here long ago.',
    }),
  ],
};

export default lesson;
