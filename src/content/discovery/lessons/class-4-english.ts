import { askedPicture, conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

const written = (...lines: string[]) => [conceptPicture(lines.join(', '), { kind: 'word', lines })];

const lesson: WrittenLesson = {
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
      text: 'The sun’s heat dries up the puddle. Whose heat? The sun’s. First the mark, then the s.',
      cues: [points('sun', { across: 0.25 }), points('puddle', { across: 0.75 })],
      participation: { en: 'Draw the mark in the air, high up: the sun’s!', hi: 'हवा में ऊपर एक छोटा-सा निशान बनाओ: द सन्ज़!' },
      visual: written('the sun’s heat'),
    }),
    taught({
      title: 'Just more than one',
      text: 'One cat, two cats. Nobody owns anything here, so there is no mark.',
      cues: [points('cat', { across: 0.25 }), points('cats', { across: 0.75 })],
      participation: { en: 'Say three things that come in twos: shoes, ears…', hi: 'तीन चीज़ें बोलो जो दो-दो होती हैं: शूज़, इयर्ज़…' },
      visual: written('two cats'),
    }),
    taught({
      title: 'Many owners',
      text: 'These are the girls’ bags. Many girls own them, so the mark comes after the s.',
      cues: [points('bags')],
      participation: { en: 'Whose house is yours? Say it: my grandparents’ house.', hi: 'तुम्हारा घर किसका है? कहो: माय ग्रैंडपेरेंट्स हाउस।' },
      visual: written('the girls’ bags'),
    }),
  ],
  questions: [
    asks({
      prompt: 'The bell belongs to one dog. How do you write it?',
      choices: ['the dogs bell', 'the dog’s bell', 'the dogs’ bell'],
      right: 'the dog’s bell',
      hint: 'Write dog first. He is alone, so the mark comes right behind him.',
      explanation: 'The dog’s bell: dog, the mark, and then the s.',
    }),
    asks({
      prompt: 'Three of them fly above the roof. Which line is right?',
      choices: ['Three kite’s fly.', 'Three kites’ fly.', 'Three kites fly.'],
      right: 'Three kites fly.',
      hint: 'Do the kites own something in this line?',
      explanation: 'Kites, and nothing more. They only fly!',
    }),
    asks({
      prompt: 'Four boys share this room. What does the sign on the door say?',
      choices: ['The boys’ room', 'The boy’s room', 'The boys room'],
      right: 'The boys’ room',
      hint: 'First write all of them: boys. Now put the mark behind the last letter.',
      explanation: 'The boys’ room. All four live there, and it looks like it.',
    }),
    asksElsewhere({
      prompt: 'You read this sign on a door at school. For how many teachers is the room?',
      choices: ['For more than one', 'For just one', 'The sign doesn’t tell'],
      right: 'For more than one',
      hint: 'Look at the tiny mark. Does it stand before the s, or after it?',
      explanation: 'The mark comes after the s: it is the room of many teachers.',
      visual: [askedPicture({ kind: 'word', lines: ['Teachers’ Room'] })],
    }),
  ],
};

export default lesson;
