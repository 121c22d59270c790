/*
 * Teaches blending: sounds are said one after another until they become a word, and then the first
 * sound alone is exchanged to make a rhyme. The steps go from hearing a word to seeing a letter to
 * rhyming, and the first three questions use these skills in the same order. The last question
 * joins them, since the child has to read a whole written word.
 */
import { askedPicture, conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, photo, pictured, points, taught } from '../writing';

/**
 * Makes a picture choice with a single object. The object's name becomes the name of the choice,
 * which `right` has to repeat, while the picture's label stays neutral so that it doesn't give the
 * answer away.
 */
const one = (object: string) =>
  pictured(object, { type: 'learning-scene', scene: { kind: 'groups', groups: [{ object, count: 1 }] }, label: 'Picture choice' });

/**
 * Wrong answers catch blending that stops halfway. For /k/, /u/, /p/ the cat shares its first
 * sound with the cup; for the written word hat, the hen shares the first sound and the cat the
 * ending. Other pictures in their place would lose this check. The word in the box is named in the
 * explanation and not in the prompt or hint.
 */
export const lesson: WrittenLesson = {
  id: 'ukg-english',
  title: 'Sounds make words',
  grade: 'ukg',
  subject: 'English',
  language: 'en',
  version: 1,
  kind: 'starter',
  goal: 'Push sounds together until a word comes out.',
  away: 'Say three sounds very slowly to a grown-up: /k/, /u/, /p/. Can they guess your word?',
  teaching: [
    taught({
      title: 'Push them together',
      text: '/d/, /o/, /g/. Say it faster: /d/, /o/, /g/. Dog!',
      cues: [points('Dog')],
      participation: { en: 'Push with your hands, and say: dog!', hi: 'हाथों से धक्का दो, और बोलो: डॉग!' },
      visual: [],
    }),
    taught({
      title: 'A sound to look at',
      text: 'Rain begins with /r/. This letter says /r/.',
      cues: [points('letter')],
      participation: { en: 'Growl like a little tiger: /r/!', hi: 'छोटे बाघ की तरह गुर्राओ: र!' },
      visual: [conceptPicture('The letter r', { kind: 'word', lines: ['r'] })],
    }),
    taught({
      title: 'The fox in the box',
      text: 'Fox, box! Only the first sound has changed.',
      cues: [points('Fox', { across: 0.25 }), points('box', { across: 0.75 })],
      participation: { en: 'Hide in your box and jump out: fox!', hi: 'डिब्बे में छिपो और बाहर कूदो: फॉक्स!' },
      visual: [],
    }),
  ],
  questions: [
    asks({
      prompt: 'Amma asks for something: /k/, /u/, /p/. What does she want?',
      choices: ['🥄', '🐱', '☕'],
      right: '☕',
      hint: 'Say the three sounds again, a little faster each time.',
      explanation: '/k/, /u/, /p/: cup! Here is your tea, Amma.',
    }),
    asks({
      prompt: 'Look, the sun! Which letter does sun begin with?',
      scene: 'sun',
      choices: ['m', 'r', 's'],
      right: 's',
      hint: 'Say sun, but stay on the first sound. Which letter hisses like a snake?',
      explanation: 'Sss, sun! It begins with s.',
    }),
    asks({
      prompt: 'This hen wants to write a letter. What does she need? It rhymes with hen!',
      choices: [one('pen'), one('egg'), one('book')],
      right: 'pen',
      hint: 'Say hen, and change only the first sound. Is one of these words hiding there?',
      explanation: 'Hen, pen! Now she can write.',
      visual: [photo('/assets/real-media/hen.webp', 'A hen')],
    }),
    asksElsewhere({
      prompt: 'Papa hid something in a box and wrote its name on it. Read it! What is inside?',
      choices: ['🐔', '👒', '🐱'],
      right: '👒',
      hint: 'Say the sound of each letter, then push them together.',
      explanation: '/h/, /a/, /t/: hat! Put it on, and the sun may shine.',
      visual: [askedPicture({ kind: 'word', lines: ['hat'] })],
    }),
  ],
};
