/*
 * Runs the discovery helper on the real lessons, and mostly reads the expected sentences from the
 * same lessons, so that rewording a hint doesn't break a test. `ask` goes the way of the route: it
 * asks `knows` first, and gives null where that says no. The tests then compare the answers in
 * order, since the order decides what a child hears first.
 */
import { expect, test } from 'vitest';
import { discoveryLesson } from '../../src/content/discovery/discoveryLesson';
import { discoveryHelp } from './discoveryHelp';

const ask = (activityId: string, stepId: string, { version = 0, outcome = null as string | null } = {}) => {
  const { language, version: current, grade } = discoveryLesson(activityId)!;
  // Version 0 is falsy and stands for the lesson's current version; another number plays an
  // outdated app.
  const scope = { experience: 'uvi', activityId, classId: grade, language, companion: 'pelu', stepId, contentVersion: String(version || current), revision: '' };
  return discoveryHelp.knows(scope) ? discoveryHelp.answers({ scope, attempt: { outcome }, support: [], question: 'What now?', history: [] }) : null;
};

test('a child is told where to look next, and never left without an answer', () => {
  const { questions } = discoveryLesson('nursery-maths')!;
  const once = `I say it once more, slowly. ${questions[1]!.prompt}`;
  expect(ask('nursery-maths', 'question:1')).toEqual([questions[1]!.hint, once]);
  // After a wrong answer the hint counts as heard, so the prompt comes first.
  expect(ask('nursery-maths', 'question:1', { outcome: 'incorrect' })).toEqual([once, questions[1]!.hint]);
  expect(ask('nursery-maths', 'question:3', { outcome: 'correct' })).toEqual([`Yes, you found it! ${questions[3]!.explanation}`]);
  expect(ask('class-2-maths', 'question:3')).toContain('Which basket has the fewest? Give it one more, from the tray or from the fullest.');
  const { text, revealedText } = discoveryLesson('maths-c5-ch02-g1')!.worked!;
  expect(ask('maths-c5-ch02-g1', 'worked:0')).toEqual([text, revealedText]);
  expect(ask('maths-c5-ch02-g1', 'guide:2')).toEqual([discoveryLesson('maths-c5-ch02-g1')!.guide![2]!.text]);
});

test('a step that isn’t there, or is of another version, has no help', () => {
  expect(ask('nursery-maths', 'question:4')).toBeNull();
  expect(ask('nursery-maths', 'guide:0')).toBeNull();
  // This holds only while the lesson's own version isn't 1.
  expect(ask('nursery-maths', 'question:1', { version: 1 })).toBeNull();
});
