/*
 * Checks the discovery lessons at two stages: as written, and as discoveryLesson hands them out
 * with pictures, cues and introduction. A few tests pin down exact results for chosen or made-up
 * lessons, and the last one runs over every written lesson. Its rules are the ones to know before
 * editing a lesson.
 */
import { expect, test } from 'vitest';
import { learningObjectSvg } from '../../pictures/learningObjects';
import { ACTIVITY_ORIENTATION } from '../../ui/activityOrientations';
import { DISCOVERIES } from './catalogue';
import { discoveryLesson } from './discoveryLesson';
import { discoveryLessons } from './discoveryLessons';
import { teachingScene } from './illustrate';
import type { WrittenLesson } from './lesson';
import { reviewDiscovery } from './review';
import { discoveryTeachingModel, TEACHING_MODELS } from './teachingModels';

/**
 * The map holds functions, so each lesson is built here once, when the tests are collected.
 */
const written = [...discoveryLessons].map(([id, lesson]) => [id, lesson()] as const);

test('there is a place for each of the 54 lessons, held as its activity wants it', () => {
  expect(discoveryLessons.size).toBe(54);
  expect([...discoveryLessons.keys()].filter((id) => !ACTIVITY_ORIENTATION.has(id))).toEqual([]);
});

test('the first maths lesson asks with the pictures of the first week', () => {
  const { questions, intro } = discoveryLesson('nursery-maths')!;
  // The picture expected for a choice: as many apples as its label says, so '3' shows three.
  const apples = (count: number) => [{ type: 'learning-scene', scene: { kind: 'groups', uniformUnits: true, groups: [{ object: 'apple', count }] }, label: 'Picture choice' }];
  expect(intro).toContain('Let’s count');
  expect(questions[0]!.visual).toEqual([]);
  expect(questions[0]!.choices).toEqual(['1', '2', '3'].map((label) => ({ label, visual: apples(Number(label)) })));
  expect(questions.map(({ visual }) => visual.map(({ type }) => type))).toEqual([[], ['learning-scene'], ['learning-scene'], ['svg']]);
  // Ids are matched with their case.
  expect(discoveryLesson('Nursery-maths')).toBeUndefined();
});

/**
 * A bare lesson to spread and override, so that each test states only what matters to it.
 */
const empty: WrittenLesson = { id: '', title: '', grade: 'class-1', subject: '', language: 'hi', version: 1, kind: 'starter', goal: 'हम गिनेंगे।', away: '', teaching: [], questions: [] };
const ask = (scene: string, ...labels: string[]) => ({ prompt: 'Who?', scene, choices: labels.map((label) => ({ label, visual: [] })), answers: [0], hint: '', explanation: '', transfer: false, visual: [] });

test('an introduction comes from the goal, and pictures from the words of the first word lessons', () => {
  expect(reviewDiscovery({ ...empty, id: 'class-1-hindi' }).intro).toBe('चलो, साथ सीखें। हम गिनेंगे। पहले संकेत देखें, फिर अपना विचार आज़माएँ।');
  // One question with a picture word in its scene, one with picture words only in its choices, and
  // one where just one of the two choices has a picture.
  const questions = [ask('a cat', 'meow', 'moo'), ask('', 'सेब', 'An apple'), ask('?', 'a cat', 'run')];
  const shown = (id: string, grade: WrittenLesson['grade']) => reviewDiscovery({ ...empty, id, grade, questions }).questions.map(({ visual }) => visual.map((part) => part.type === 'svg' && part.objectItems));
  // The scene gives the cat, and both labels, in Hindi and English, give an apple. The last
  // question gets nothing, since 'run' has no picture.
  expect(shown('class-2-english', 'class-2')).toEqual([[['cat']], [['apple', 'apple']], []]);
  expect(shown('class-3-english', 'class-3')).toEqual([[], [], []]);
  expect(teachingScene('class-3-english', 0)).toMatchObject({ objectItems: ['seed', 'rain', 'sprout'] });
  expect(teachingScene('lkg-english', 0)).toBeUndefined();
});

test.each([...TEACHING_MODELS])('the things of %s still move: their sentence stands in the lesson', (place, model) => {
  // A place is a lesson id and a teaching step, joined by a slash.
  const [id, step] = place.split('/');
  expect(discoveryTeachingModel(discoveryLesson(id!)!, Number(step))).toBe(model);
});

/** What would leave a child stuck, or show a gesture at the wrong word. */
test.each(written)('%s can be played as it is written', (id, lesson) => {
  expect(lesson.id).toBe(id);
  const shown = discoveryLesson(id)!;
  for (const { text, cues } of shown.teaching) {
    for (const { anchor, at, endAt } of cues) {
      // at is the first character of the anchor and endAt the one after its last.
      expect(text.slice(at, endAt)).toBe(anchor);
      // The neighbours may not be letters, combining marks or digits, so an anchor is made of
      // whole words. Marks matter for Hindi, where a vowel sign belongs to the word. At either end
      // of the text there is no neighbour, and the empty string passes.
      expect(`${text[at - 1] ?? ''}${text[endAt] ?? ''}`).not.toMatch(/[\p{L}\p{M}\p{N}]/u);
    }
  }
  for (const { choices, answers, multi, prompt } of shown.questions) {
    expect(new Set(choices.map(({ label }) => label)).size, prompt).toBe(choices.length);
    // Answers are positions in choices, counted from 0.
    expect(answers.every((place) => choices[place]), prompt).toBe(true);
    // Finds the choices whose label is itself the object pictured; each of those needs a drawing.
    const emoji = choices.flatMap(({ label, visual }) => (visual.some((part) => part.type === 'object-groups' && part.object === label) ? [label] : []));
    expect(emoji.filter((label) => !learningObjectSvg(label)), prompt).toEqual([]);
    // Several answers go with multi, exactly one without it.
    expect(multi ? answers.length > 1 : answers.length === 1, prompt).toBe(true);
  }
  expect(shown.questions.at(-1)!.transfer).toBe(true);
  if (shown.kind === 'starter') expect([shown.guide, shown.worked, shown.workshop]).toEqual([undefined, undefined, undefined]);
  // Compares by identity, so discoveryLesson must return the same object each time it is asked for
  // an id.
  expect(DISCOVERIES).toContain(shown);
});
