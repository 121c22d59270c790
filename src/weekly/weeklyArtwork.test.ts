/*
 * Checks the drawings against the activities they belong to, and which activities end with a
 * question to reflect on. Expected values come from the curriculum through weeklyActivity and
 * weeklyManifest, so a change to its content can fail these tests.
 */
import { expect, test } from 'vitest';
import { weeklyActivity, weeklyManifest } from '../content/weekly/lookups';
import { weeklyArtwork } from './weeklyArtwork';
import { weeklyReflection } from './weeklyReflection';

test.each(['numbers', 'notice', 'pattern', 'create', 'english'])('the pictures of w1-nursery-%s fit its questions', (slot) => {
  const id = `w1-nursery-${slot}`;
  const { questions } = weeklyArtwork(id)!;
  // An entry without a picture is an empty list and still counts as one choice.
  expect(questions.map(({ choices }) => choices.length)).toEqual(weeklyActivity(id)!.activity.questions.map(({ choices }) => choices.length));
});

test('the animals to choose from stand as the question names them', () => {
  const [{ choices: named }] = weeklyActivity('w1-nursery-english')!.activity.questions;
  const shown = weeklyArtwork('w1-nursery-english')!.questions[0]!.choices.flat();
  // The animal's name is cut out of the image path, and the order must match too. A part that
  // isn't an image gives false, which equals no name.
  expect(shown.map((part) => part.type === 'image' && /scene-(\w+)-v1/.exec(part.src)![1])).toEqual(named);
});

test('every drawing exists, and each story of the first two weeks has one', () => {
  const activities = weeklyManifest.weeks.flatMap(({ classes }) => Object.values(classes).flat());
  // Each part keeps its activity's id so that a failure can name it.
  const parts = activities.flatMap(({ id }) => {
    const { teaching, questions } = weeklyArtwork(id)!;
    return [...teaching, ...questions.flatMap(({ visual, choices }) => [...visual, ...choices.flat()])].map((part) => ({ id, part }));
  });
  // Faults are gathered in a list, so one run shows them all.
  expect(parts.flatMap(({ id, part }) => (part.type === 'svg' && !part.xml?.startsWith('<svg') ? [`${id}: ${part.label}`] : []))).toEqual([]);
  expect(activities.filter(({ id }) => /^w[12]-.*-create$/.test(id) && !weeklyArtwork(id)!.teaching.length).map(({ id }) => id)).toEqual([]);
});

test('what has no pictures finds none', () => {
  // 'constructor' is a name that plain objects inherit, so this catches a lookup that returns
  // inherited members.
  expect(['', 'w7-ukg-create', 'constructor'].map(weeklyArtwork)).toEqual([undefined, undefined, undefined]);
});

test.each([
  ['w2-class-3-hindi', 'class-3', 'hi', /कहानी/],
  ['w2-class-3-english', 'class-3', 'en', /story/],
  ['w2-ukg-english', 'ukg', 'en', /^$/],
  ['w1-class-2-english', 'class-2', 'en', /^$/],
  ['w2-class-4-numbers', 'class-4', 'en', /^$/],
])('%s asks a child of %s in “%s”', (id, classLevel, language, question) => {
  // The pattern ^$ matches only empty text, meaning that no question is asked.
  expect(weeklyReflection(id, classLevel, language)).toMatch(question);
});
