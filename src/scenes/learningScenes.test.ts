import { expect, test } from 'vitest';
import { assessmentScene } from './learningScenes';

const one = (object: string) => ({ kind: 'groups', uniformUnits: true, groups: [{ object, count: 1 }] });

test.each([
  ['w1-nursery-numbers', 1, { scene: { kind: 'groups', uniformUnits: true, groups: [{ object: '⭐', count: 2 }] } }],
  ['w2-lkg-english', 1, { choices: [one('fish'), one('bird'), one('cat')] }],
  ['w1-lkg-hindi', 1, { scene: one('lotus') }],
  ['w2-lkg-english', 2, { scene: one('fish') }],
  ['w1-nursery-notice', 0, undefined],
  ['w1-nursery-numbers', 3, undefined],
  ['constructor', 0, undefined],
])('%s shows for question %d', (activity, question, scenes) => {
  expect(assessmentScene(activity, question)).toStrictEqual(scenes);
});
