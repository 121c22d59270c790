/*
 * Teaches how so, although and unless change the direction of a sentence: so brings the expected
 * result, although goes against the expectation, and unless names the one condition that changes
 * things. Each word gets a card with an example and the word itself written out. The first three
 * questions follow in the same order, two by completing a sentence and one by applying a rule on a
 * door. The last gives a short message, from which the child must work out something it does not
 * say outright.
 */
import { askedPicture, conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught, wide } from '../writing';

/**
 * The result is an array, not a single picture. A card that shows a second picture as well has to
 * spread it, as the card for so does after its boat; without the spread, a list would sit inside
 * the visual list.
 */
const written = (...lines: string[]) => [conceptPicture(lines.join(', '), { kind: 'word', lines })];

/**
 * Each wrong ending should be good grammar but wrong in sense, so that the joining word decides.
 * After "Although Meher had practised for weeks", knowing every word is just what one expects and
 * therefore does not fit; forgetting the first line does. Unless can be checked by reading it as
 * "if not": no entry if the shoes are not off, so those without shoes may come in. In Dadi's
 * message the surprise is that Ravi comes in spite of the fish, so he doesn't like it. The phrase
 * "so we" separates the joining word from the capital So that opens the next sentence.
 */
export const lesson: WrittenLesson = {
  id: 'class-5-english',
  title: 'Words that turn a sentence',
  grade: 'class-5',
  subject: 'English',
  language: 'en',
  version: 1,
  kind: 'starter',
  goal: 'Watch how so, although and unless steer a sentence.',
  away: 'Make a rule for your room with the word unless, and read it to your family. Does everybody keep it?',
  teaching: [
    taught({
      title: 'So goes straight on',
      text: 'The bridge was closed, so we took the boat. So leads straight on to what you expect.',
      cues: [points('so', { phrase: 'so we' })],
      participation: { en: 'Finish it: I forgot my tiffin, so…', hi: 'पूरा करो: आय फॉरगॉट माय टिफ़िन, सो…' },
      visual: [wide('boat', 'Children in a boat'), ...written('so')],
    }),
    taught({
      title: 'Although turns round',
      text: 'Although it is cold, the children play outside. You expected them to stay in, didn’t you?',
      cues: [points('cold', { across: 0.25 }), points('play', { across: 0.75 })],
      participation: { en: 'Shiver, and play on all the same!', hi: 'काँपो, और फिर भी खेलते रहो!' },
      visual: written('although'),
    }),
    taught({
      title: 'Unless keeps a door open',
      text: 'The soil stays dry unless it rains. Unless leaves one door open: only rain can change it.',
      cues: [points('soil')],
      participation: { en: 'Say it with if: it stays dry if it doesn’t rain.', hi: 'इफ़ के साथ बोलो: इट स्टेज़ ड्राय इफ़ इट डज़ंट रेन।' },
      visual: written('unless'),
    }),
  ],
  questions: [
    asks({
      prompt: '“The last bus had gone, …” How does it go on?',
      choices: ['although we walked home.', 'unless we walked home.', 'so we walked home.'],
      right: 'so we walked home.',
      hint: 'Read the whole line aloud each time. Is walking home what you expect now?',
      explanation: 'No bus, so we walked. And the moon came along.',
    }),
    asks({
      prompt: '“Although Meher had practised for weeks, …” How does it go on?',
      choices: ['she forgot her first line.', 'she knew every single word.', 'her practice had helped her.'],
      right: 'she forgot her first line.',
      hint: 'What would you expect after weeks of practice? Although turns against that.',
      explanation: 'She forgot it! Although always brings a surprise.',
    }),
    asks({
      prompt: '“You can’t come in unless you take off your shoes.” Who may come in?',
      choices: ['Everybody with shoes on', 'Nobody at all', 'Everybody without shoes'],
      right: 'Everybody without shoes',
      hint: 'You stand at the door. What must you do before you may come in?',
      explanation: 'Shoes off, and the door is open. Welcome!',
    }),
    asksElsewhere({
      prompt: 'Dadi sends this message. What does she know about Ravi?',
      choices: ['He loves fish', 'He is bringing fish', 'He doesn’t like fish'],
      right: 'He doesn’t like fish',
      hint: 'Although brings a surprise. Why is she surprised that he comes?',
      explanation: 'He comes all the same! With so in its place, he would love fish.',
      visual: [askedPicture({ kind: 'word', lines: ['Ravi is coming,', 'although it’s fish today.'] })],
    }),
  ],
};
