/*
 * Teaches choosing words that show a scene instead of merely naming it, as one plain data object
 * with no logic of its own. Three taught cards come first: vivid verbs in a small story, goes
 * against leaps, and a comparison for size. Four questions then ask the child to pick the line or
 * word that makes something seen, heard or measured. The last goes through asksElsewhere and moves
 * the idea from seeing to hearing. The helpers from ../writing build the cards and questions, and
 * the result is exported for others to read.
 */
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

/**
 * In each question, right repeats one of the choices character for character, so a reworded choice
 * has to be changed in both places. Wrong choices are true but flat: "The ant was smaller than my
 * hand" compares, yet fits countless sizes, while the mustard seed fixes one. Cue words occur in
 * the card's text as spelled there. "tall" stands in its text three times, so the phrase "As tall
 * as" marks the comparison as the one meant. The across values 0.17, 0.5 and 0.83 are about the
 * middles of three equal parts, in story order: seed, rain, sprout.
 */
export const lesson: WrittenLesson = {
  id: 'class-3-english',
  title: 'Words can paint',
  grade: 'class-3',
  subject: 'English',
  language: 'en',
  version: 1,
  kind: 'starter',
  goal: 'Find words that let others see what you saw.',
  away: 'Tell a grown-up about something you saw today, but don’t say its name. Can they guess it?',
  teaching: [
    taught({
      title: 'Show it, don’t just say it',
      text: 'A plant grew. Now listen: the seed drank the rain, stretched, and a sprout peeped out!',
      cues: [points('seed', { across: 0.17 }), points('rain', { across: 0.5 }), points('sprout', { across: 0.83 })],
      participation: { en: 'Play it: be the seed, drink and stretch!', hi: 'करके दिखाओ: बीज बनो, पानी पियो, और बढ़ो!' },
      visual: [],
    }),
    taught({
      title: 'How does she move?',
      text: 'She goes over the puddle. She leaps over the puddle! Now you know how she moves.',
      cues: [points('leaps')],
      participation: { en: 'Creep, stamp, leap: do all three!', hi: 'दबे पाँव चलो, पैर पटको, छलाँग लगाओ!' },
      visual: [],
    }),
    taught({
      title: 'As tall as…',
      text: 'The tree is very tall. How tall? As tall as three houses! Now everybody can see it.',
      cues: [points('tall', { phrase: 'As tall as' })],
      participation: { en: 'Finish it: my school bag is as heavy as…', hi: 'पूरा करो: मेरा बस्ता इतना भारी है जैसे…' },
      visual: [],
    }),
  ],
  questions: [
    asks({
      prompt: 'Three children write about the rain. Whose line lets you see it?',
      choices: ['It was a very rainy day in our town.', 'Fat drops burst on our umbrellas.', 'There was a lot of rain on Monday.'],
      right: 'Fat drops burst on our umbrellas.',
      scene: '🌧️',
      hint: 'Close your eyes after each line. When does a picture come?',
      explanation: 'Fat drops burst: plop, plop! You can almost feel them.',
    }),
    asks({
      prompt: 'Shh, the baby must not wake up! How does Kabir go past?',
      choices: ['He tiptoes.', 'He marches.', 'He races.'],
      right: 'He tiptoes.',
      scene: '👶',
      hint: 'Try each word with your own feet. Which one makes no sound?',
      explanation: 'Kabir tiptoes. Not a sound, and the baby sleeps on.',
    }),
    asks({
      prompt: 'Which line shows best how small the ant was?',
      choices: ['The ant was as small as a mustard seed.', 'The ant was smaller than my hand.', 'The ant was very, very small.'],
      right: 'The ant was as small as a mustard seed.',
      scene: '🐜',
      hint: 'Many things are smaller than a hand. Which line gives the ant its true size?',
      explanation: 'As small as a mustard seed! Now we know exactly.',
    }),
    asksElsewhere({
      prompt: 'There was a storm, and you tell Nani on the phone. Which line lets her hear it?',
      choices: ['The tin roof rattled like a drum.', 'The sky was dark and grey.', 'It was the worst storm ever.'],
      right: 'The tin roof rattled like a drum.',
      scene: '🌧️ 🌧️ 🌧️',
      hint: 'One line is for the eyes. Look for the one that is for the ears.',
      explanation: 'Rattle, rattle! Nani hears your roof through the phone.',
    }),
  ],
};
