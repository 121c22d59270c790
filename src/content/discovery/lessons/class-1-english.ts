/*
 * Teaches that a colour word, a doing word and a final s each change what a sentence means. The
 * lesson is plain data, put together with the helpers from `writing`: three teaching steps, and
 * then four questions that use the same ideas. The teaching steps carry no pictures of their own;
 * illustrateDiscovery adds them by the lesson's id and the step's place. The questions bring their
 * own scene or visual, because the picture table for questions has no entry for this lesson.
 */
import { askedPicture } from '../../../pictures/concepts/conceptPicture';
import { illustratedScene } from '../../../pictures/teachingObjects/illustratedScene';
import type { VisualPart } from '../../visualPart';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, taught } from '../writing';

/**
 * One group of `count` equal things, used as the picture of a choice. The label is the same
 * whatever is drawn, so it does not give the answer away. `some('pen', 3)` and `some('pin', 3)`
 * differ only in the object, and `some('pen', 1)` only in the number, so a child has to read both
 * the vowel and the last letter of “pens”.
 */
const some = (object: string, count: number): VisualPart => ({ type: 'learning-scene', scene: { kind: 'groups', groups: [{ object, count }] }, label: 'Picture choice' });

/**
 * The cues must fit the scenes listed in `illustrate.ts`. For the second step that is cat and then
 * jumping child, so “cat” points at 0.25 of the width and “child” at 0.75; cup and cups work the
 * same way. Each `right` repeats the text of one choice letter for letter, as 'three pens' does
 * with its pictured choice, so change both together. In the first question each wrong choice is
 * half right: the green apple has the wrong colour and the red ball is the wrong thing. Raise
 * `version` if a change makes saved places no longer fit.
 */
export const lesson: WrittenLesson = {
  id: 'class-1-english',
  title: 'Small words tell more',
  grade: 'class-1',
  subject: 'English',
  language: 'en',
  version: 1,
  kind: 'starter',
  goal: 'Find out how a little word or letter changes what you see.',
  away: 'Look out of the window with a grown-up. Say three things, each with its colour: a white car, a green tree…',
  teaching: [
    taught({
      title: 'Which ball?',
      text: 'Bring me the ball! Which ball? The green ball. Green tells which one.',
      cues: [points('green', { phrase: 'green ball' })],
      participation: { en: 'Say it with your own colour: the red ball!', hi: 'अपने रंग के साथ बोलो: द रेड बॉल!' },
      visual: [],
    }),
    taught({
      title: 'What does it do?',
      text: 'The cat sits. The child jumps! Jumps tells what the child does.',
      cues: [points('cat', { across: 0.25 }), points('child', { across: 0.75 })],
      participation: { en: 'Jump once and say: I jump!', hi: 'एक बार कूदो और बोलो: आई जंप!' },
      visual: [],
    }),
    taught({
      title: 'A little s',
      text: 'One cup, two cups. The little s at the end tells that there are more.',
      cues: [points('cup', { across: 0.25 }), points('cups', { across: 0.75 })],
      participation: { en: 'Hiss at the end: cups, sss!', hi: 'आखिर में साँप की तरह बोलो: कप्स्स्स!' },
      visual: [],
    }),
  ],
  questions: [
    asks({
      prompt: 'Nana brought this from the market. What is it?',
      scene: 'apple',
      choices: ['a green apple', 'a red ball', 'a red apple'],
      right: 'a red apple',
      hint: 'Look at the thing, and then at its colour. Both words must fit.',
      explanation: 'A red apple! Red tells which one.',
    }),
    asks({
      prompt: 'It is so quiet here! What does the child do?',
      choices: ['runs', 'reads', 'rests'],
      right: 'reads',
      hint: 'Look at the hands. What do they hold?',
      explanation: 'Shh! The child reads.',
      visual: [illustratedScene(['reading-child'], 'A child')],
    }),
    asks({
      prompt: 'Look who wants some milk! Which word is right?',
      choices: ['cats', 'cups', 'cat'],
      right: 'cats',
      hint: 'Count the animals. Then look at the end of each word.',
      explanation: 'Two of them, so it is cats, with a little s.',
      visual: [illustratedScene(['cats'], 'Picture to read')],
    }),
    asksElsewhere({
      prompt: 'Nana sends a note from his shop. Read it. What does he need?',
      choices: [pictured('one pen', some('pen', 1)), pictured('three pens', some('pen', 3)), pictured('three pins', some('pin', 3))],
      right: 'three pens',
      hint: 'Read the first line slowly, sound by sound, to its very end.',
      explanation: 'Pens, with an s. One is not enough for Nana’s shop!',
      visual: [askedPicture({ kind: 'word', lines: ['I need pens.', 'Your Nana'] })],
    }),
  ],
};
