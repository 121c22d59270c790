import { expect, test } from 'vitest';
import { EMOJI_PICTURES } from '../../pictures/emojiPictures';
import { ALL_CLASSES } from '../classes';
import { weeklyManifest } from './curriculum';

const slots = ['numbers', 'notice', 'pattern', 'create', 'english', 'hindi'];

const lists = weeklyManifest.weeks.flatMap(({ number, classes }) => ALL_CLASSES.map(({ id }) => ({ place: `w${number}-${id}`, activities: classes[id] ?? [] })));
const activities = lists.flatMap((list) => list.activities);

/** The shortest and the longest text that the screens have room for. */
const lengths = {
  title: [12, 32],
  description: [33, 134],
  teaching: [45, 182],
  away: [35, 123],
  prompt: [9, 82],
  scene: [0, 104],
  hint: [18, 111],
  explanation: [12, 88],
} as const;

const misfits = (texts: object) =>
  Object.entries(texts).filter(([name, text]) => {
    const [shortest, longest] = lengths[name as keyof typeof lengths] ?? [0, Infinity];
    return typeof text === 'string' && (text.length < shortest || text.length > longest);
  });

test('a class has six activities in a week, in their order, or none yet', () => {
  for (const { place, activities } of lists) {
    expect(activities.map(({ id }) => id)).toEqual(activities.length ? slots.map((slot) => `${place}-${slot}`) : []);
  }
});

test.each(activities)('$id can be asked and answered', (activity) => {
  const { questions, language } = activity;
  expect(questions).toHaveLength(3);
  expect([activity, ...questions].flatMap(misfits)).toEqual([]);
  for (const { choices, answer, event } of questions) {
    expect(new Set(choices).size).toBe(3);
    expect(choices.every((choice) => choice.length >= 1 && choice.length <= 58)).toBe(true);
    expect(choices[answer]).toEqual(event ? String(event.initial + event.arriving) : expect.any(String));
  }
  // A child who always taps the same place must not be right each time.
  expect(new Set(questions.map(({ answer }) => answer)).size).toBeGreaterThan(1);

  const shown = questions.flatMap(({ scene, choices }) => [scene, ...choices]).join(' ').replaceAll('\uFE0F', '');
  const unknown = [...shown.matchAll(/\p{Extended_Pictographic}/gu)].filter(([emoji]) => !EMOJI_PICTURES.has(emoji));
  expect(unknown, 'emoji without a picture').toEqual([]);

  const told = JSON.stringify([activity.title, activity.teaching, activity.away, questions]);
  expect(/\p{Script=Devanagari}/u.test(told)).toBe(language === 'hi');
  expect(told, 'dots below letters are signs of their own, as in the tables of words').toBe(told.normalize('NFC'));
});
