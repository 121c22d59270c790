import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

const lesson: WrittenLesson = {
  id: 'class-3-english',
  title: 'Words can paint',
  grade: 'class-3',
  subject: 'English',
  language: 'en',
  version: 1,
  kind: 'starter',
  goal: 'Find words that let others see what you saw.',
  away: 'Tell a grown-up about something you saw today, but don’t say its name. Can they see it, too?',
  teaching: [
    taught({
      title: 'Show it, don’t just say it',
      text: 'A plant grew. Now listen: the seed drank the rain, stretched, and a sprout looked out!',
      cues: [points('seed', { across: 0.17 }), points('rain', { across: 0.5 }), points('sprout', { across: 0.83 })],
      participation: { en: 'Play it: be the seed, drink and stretch!', hi: 'करके दिखाओ: बीज बनो, पानी पियो, और बढ़ो!' },
      visual: [],
    }),
    taught({
      title: 'How does she move?',
      text: 'She goes over the puddle. She leaps over the puddle! The second word shows how.',
      cues: [points('leaps')],
      participation: { en: 'Creep, stamp, leap: do all three!', hi: 'दबे पाँव चलो, पैर पटको, छलाँग लगाओ!' },
      visual: [],
    }),
    taught({
      title: 'As tall as…',
      text: 'The tree is very tall. The tree is as tall as three houses. Now everybody sees it!',
      cues: [points('tall', { phrase: 'as tall as' })],
      participation: { en: 'Finish it: my hair is as black as…', hi: 'पूरा करो: मेरे बाल इतने काले हैं जैसे…' },
      visual: [],
    }),
  ],
  questions: [
    asks({
      prompt: 'Three children write about the rain. Whose line lets you see it?',
      choices: ['It was a rainy day.', 'Fat drops burst on our umbrellas.', 'There was a lot of rain.'],
      right: 'Fat drops burst on our umbrellas.',
      hint: 'Close your eyes after each line. When do you see and hear something?',
      explanation: 'Fat drops burst: plop, plop! You can almost feel them.',
    }),
    asks({
      prompt: '“Kabir … past the sleeping baby.” Nobody may wake up. Which word fits?',
      choices: ['marches', 'tiptoes', 'races'],
      right: 'tiptoes',
      hint: 'Try out each word with your own feet. Which one makes no sound?',
      explanation: 'Kabir tiptoes. Not a sound, and the baby sleeps on.',
    }),
    asks({
      prompt: 'Which line shows best how small the ant was?',
      choices: ['The ant was very, very small.', 'The ant was smaller than my hand.', 'The ant was as small as a mustard seed.'],
      right: 'The ant was as small as a mustard seed.',
      hint: 'Many things are smaller than a hand. Which line gives the ant its true size?',
      explanation: 'As small as a mustard seed! Now we know exactly.',
    }),
    asksElsewhere({
      prompt: 'You tell Nani about the storm on the phone. She can’t see you. Which line lets her hear it?',
      choices: ['The tin roof rattled like a drum.', 'The sky was dark and grey.', 'It was the worst storm ever.'],
      right: 'The tin roof rattled like a drum.',
      hint: 'One line is for the eyes. Look for the one that is for the ears.',
      explanation: 'Rattle, rattle! Nani hears your roof through the phone.',
    }),
  ],
};

export default lesson;
