/*
 * Teaches where the apostrophe goes when somebody owns something, and when none belongs there. The
 * cards set one owner, a simple plural and many owners side by side, each with its example written
 * out as a picture. The questions take up the same three cases, and the last turns the task round:
 * the child reads a finished shop sign and works out how many owners it names. The text itself
 * carries the lesson, so the position of a single mark decides whether an answer is right.
 */
import { askedPicture, conceptPicture } from '../../../pictures/concepts/conceptPicture';
import { illustratedScene } from '../../../pictures/teachingObjects/illustratedScene';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

/**
 * Wraps one word picture in an array, ready for visual. The lines joined with a comma also serve
 * as the picture's description, so the example is spelled out there too. The shop sign in the last
 * question calls askedPicture directly, without such a description.
 */
const written = (...lines: string[]) => [conceptPicture(lines.join(', '), { kind: 'word', lines })];

/**
 * The texts use the curly apostrophe throughout. A straight one would end these single-quoted
 * strings, and a mix of both would stop right from equalling its choice. Choices differ by the
 * mark alone: "the dog’s bell" has one owner, "the dogs’ bell" several, "the dogs bell" none
 * marked. Take the word before the mark to check an answer: boys gives "The boys’ room" for four
 * boys, Sister gives one sister. The Hindi invitations spell the English words in Devanagari,
 * because the child is to say them in English.
 */
export const lesson: WrittenLesson = {
  id: 'class-4-english',
  title: 'A tiny mark says whose',
  grade: 'class-4',
  subject: 'English',
  language: 'en',
  version: 1,
  kind: 'starter',
  goal: 'See how one tiny mark tells who owns something.',
  away: 'Look for signs with that tiny mark on your way to school or the market. Whose shop is it?',
  teaching: [
    taught({
      title: 'One owner',
      text: 'The sun’s heat dries up the puddle. Whose heat? The sun’s! That tiny mark is called an apostrophe.',
      cues: [points('sun', { across: 0.25 }), points('puddle', { across: 0.75 })],
      participation: { en: 'Draw the mark in the air, high up: the sun’s!', hi: 'हवा में ऊपर एक छोटा-सा निशान बनाओ: द सन्ज़!' },
      visual: written('the sun’s heat'),
    }),
    taught({
      title: 'Just more than one',
      text: 'One cat, two cats. This s only says: more than one. Nobody owns anything, so no apostrophe!',
      cues: [points('cat', { across: 0.25 }), points('cats', { across: 0.75 })],
      participation: { en: 'Say three things that come in twos: shoes, ears…', hi: 'तीन चीज़ें बोलो जो दो-दो होती हैं: शूज़, इयर्ज़…' },
      visual: written('two cats'),
    }),
    taught({
      title: 'Many owners',
      text: 'Whose bags? The girls’. There are many girls: first write girls, and then the apostrophe.',
      cues: [points('bags')],
      participation: { en: 'Point next door and say: my neighbours’ house!', hi: 'पड़ोस की तरफ इशारा करके कहो: माय नेबर्स हाउस!' },
      visual: written('the girls’ bags'),
    }),
  ],
  questions: [
    asks({
      prompt: 'The bell belongs to one dog. How do you write it?',
      choices: ['the dogs bell', 'the dogs’ bell', 'the dog’s bell'],
      right: 'the dog’s bell',
      hint: 'First write who owns the bell: dog. What comes right behind him?',
      explanation: 'The dog’s bell: first the dog, then the mark, then the s. Ting, ting!',
      visual: [illustratedScene(['dog'], 'One dog')],
    }),
    asks({
      prompt: 'The snack seller paints a new sign. Which one is right?',
      choices: ['Hot samosa’s!', 'Hot samosas’!', 'Hot samosas!'],
      right: 'Hot samosas!',
      hint: 'Is there anything on the sign that belongs to the samosas?',
      explanation: 'Samosas own nothing. They only smell good!',
    }),
    asks({
      prompt: 'Four boys share this room. What does the sign on the door say?',
      choices: ['The boys’ room', 'The boy’s room', 'The boys room'],
      right: 'The boys’ room',
      hint: 'First write who owns the room: all four of them. Only then put the mark.',
      explanation: 'The boys’ room. All four live there, and it looks like it.',
    }),
    asksElsewhere({
      prompt: 'You pass this shop in the market. Who owns it?',
      choices: ['Several sisters', 'One sister', 'The sign doesn’t tell'],
      right: 'One sister',
      hint: 'Look at the tiny mark. Which word stands just before it?',
      explanation: 'Sister, and then the mark: one sister. But she sells many sweets!',
      visual: [askedPicture({ kind: 'word', lines: ['My Sister’s', 'Sweets'] })],
    }),
  ],
};
