/*
 * Checks which pictures hold a question back, when they count as seen, and what a screen reader
 * calls the answers. The last test runs the naming over the whole weekly manifest, so a change in
 * content can fail it as well as a change in code.
 */
import { expect, test } from 'vitest';
import { assessmentScene } from '../../content/weekly/learningScenes';
import { weeklyManifest } from '../../content/weekly/lookups';
import { answerName, assessmentVisualSource, createWeeklyImageReadiness, requiredQuestionImages, weeklyImagePlan } from './questionPictures';

const dog = { type: 'image', src: '/assets/lesson-options/scene-dog-v1.webp' };
const home = { type: 'image', src: '/assets/my-day-scenes/home.svg' };

test('a scene record decides alone, also when it only pictures the choices', () => {
  const others = { event: true, artwork: true, authored: true };
  // A record without a scene gives `empty` even though the three other sources are there; only a
  // missing record lets them be asked, `event` first.
  expect([{ scene: {} }, { choices: [] }, undefined].map((entry) => assessmentVisualSource(entry, others))).toEqual(['semantic', 'empty', 'event']);
});

test('only pictures that have to load are waited for', () => {
  // `home` is exempt by its folder and the svg by its type, yet both keep their place in the
  // count, hence slots 1 and 3.
  expect(requiredQuestionImages([home, dog, { type: 'svg' }, { type: 'gallery', key: 'g', views: [] }], 'question')).toEqual(['question/1', 'question/3']);
  const art = { visual: [dog], choices: [[dog], [home], [dog]] };
  // `empty` drops the visual, `home` does not have to load, and the third choice lies beyond the 2
  // asked for.
  expect(weeklyImagePlan('empty', undefined, art, 2).required).toEqual(['choice-0/0']);
  expect(weeklyImagePlan('semantic', {}, art, 3).required).toEqual([]);
});

test('a failed picture counts only after it was loaded anew', () => {
  const pictures = createWeeklyImageReadiness('one', ['question/0']);
  expect([pictures.report('question/0', 'error'), pictures.report('question/0', 'loaded'), pictures.failed()]).toEqual([true, false, true]);
  expect([pictures.report('question/0', 'loading'), pictures.report('question/0', 'loaded'), pictures.ready()]).toEqual([true, true, true]);
  expect(pictures.report('other/0', 'loaded')).toBe(false);
  pictures.invalidate();
  expect(pictures.ready()).toBe(false);
});

test('a screen reader names a drawn answer by its drawing, any other by its text', () => {
  const owl = { kind: 'illustration', label: 'Asleep' };
  expect([answerName('😴', owl), answerName('2', owl), answerName('🍎', { kind: 'groups' }), answerName('🌱', undefined, [{ type: 'svg', label: 'The roots' }]), answerName('🥤', null, [])]).toEqual(['Asleep', '2', '🍎', 'The roots', '🥤']);
});

test('a screen reader tells the answers of every question apart', () => {
  const activities = weeklyManifest.weeks.flatMap(({ classes }) => Object.values(classes).flat());
  const alike = activities.flatMap(({ id, questions }) =>
    questions.flatMap(({ choices, artwork }, place) => {
      const entry = assessmentScene(id, place);
      // A scene record blanks out the artwork's names, even where it says nothing of this choice.
      const names = choices.map((text, index) => answerName(text, entry?.choices?.[index], entry ? [] : artwork?.choices?.[index]));
      return new Set(names).size < names.length ? [`${id}, question ${place + 1}: ${names.join(' / ')}`] : [];
    }),
  );
  expect(alike).toEqual([]);
});
