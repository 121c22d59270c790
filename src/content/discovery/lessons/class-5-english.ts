import { askedPicture, conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

const written = (...lines: string[]) => [conceptPicture(lines.join(', '), { kind: 'word', lines })];

const lesson: WrittenLesson = {
  id: 'class-5-english',
  title: 'Words that turn a sentence',
  grade: 'class-5',
  subject: 'English',
  language: 'en',
  version: 1,
  kind: 'starter',
  goal: 'Watch how so, although and unless steer a sentence.',
  away: 'Make a rule for your room with the word unless, and read it to your family. Do they all understand it alike?',
  teaching: [
    taught({
      title: 'So goes straight on',
      text: 'The bridge was closed, so we took the boat. After so comes what followed.',
      cues: [points('so', { phrase: 'so we' })],
      participation: { en: 'Finish it: I forgot my tiffin, so…', hi: 'पूरा करो: आय फॉरगॉट माय टिफ़िन, सो…' },
      visual: written('so'),
    }),
    taught({
      title: 'Although turns round',
      text: 'Although it is cold, the children play outside. You expected something else, didn’t you?',
      cues: [points('cold', { across: 0.25 }), points('play', { across: 0.75 })],
      participation: { en: 'Shiver, and play on all the same!', hi: 'काँपो, और फिर भी खेलते रहो!' },
      visual: written('although'),
    }),
    taught({
      title: 'Unless keeps a door open',
      text: 'The soil stays dry unless it rains. Unless means: only if that happens, things change.',
      cues: [points('soil')],
      participation: { en: 'Say it with if: it stays dry if it doesn’t rain.', hi: 'इफ़ के साथ बोलो: इट स्टेज़ ड्राय इफ़ इट डज़ंट रेन।' },
      visual: written('unless'),
    }),
  ],
  questions: [
    asks({
      prompt: '“The last bus had gone, … we walked home.” Which word fits?',
      choices: ['although', 'unless', 'so'],
      right: 'so',
      hint: 'Read the line aloud with each word. Was walking what followed?',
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
      choices: ['Everybody with shoes on', 'Everybody without shoes', 'Nobody at all'],
      right: 'Everybody without shoes',
      hint: 'Stand at the door in your mind. What must happen for it to open?',
      explanation: 'Shoes off, and the door is open. Welcome!',
    }),
    asksElsewhere({
      prompt: 'Smoke in the house! A neighbour calls you into the lift. What does the sign tell you?',
      choices: ['Take the lift with him', 'Take the stairs', 'Wait until the lift is empty'],
      right: 'Take the stairs',
      hint: 'Read who may allow the lift. Is your neighbour one of them?',
      explanation: 'He is no firefighter. Down the stairs, and call him along!',
      visual: [askedPicture({ kind: 'word', lines: ['In a fire: no lift', 'unless firefighters say so'] })],
    }),
  ],
};

export default lesson;
