/*
 * Checks the lessons as the manifest hands them out, so the written rows and the way they are put
 * together are tested at once. The lists are flattened while the tests are collected, which runs
 * the getters of `classes` and gives `test.each` one named test per activity. An id then leads
 * back through `activityPlace` to its week, class and slot, and these decide which rules apply.
 */
import { expect, test } from 'vitest';
import { EMOJI_PICTURES } from '../../pictures/emojiPictures';
import { ALL_CLASSES, isSupportedClass } from '../classes';
import type { WeeklyActivity } from './activity';
import { weeklyManifest } from './curriculum';
import { fixedScenes } from './fixedScenes';
import { activityPlace, lastWeek } from './place';
import { writtenWeeks } from './written';

/**
 * Repeats the order of the slots in curriculum.ts on purpose: reordering them there changes the
 * ids and fails the test below.
 */
const slots = ['numbers', 'notice', 'pattern', 'create', 'english', 'hindi'];

const lists = weeklyManifest.weeks.flatMap(({ number, classes }) => ALL_CLASSES.map(({ id }) => ({ place: `w${number}-${id}`, activities: classes[id] })));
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
    // Names without a limit of their own, such as `id`, accept any length. Lengths are UTF-16
    // units, so one 🍎 counts as 2.
    const [shortest, longest] = lengths[name as keyof typeof lengths] ?? [0, Infinity];
    return typeof text === 'string' && (text.length < shortest || text.length > longest);
  });

/** Everything that is read or heard, apart from the pictures' own words. */
const told = ({ title, description, teaching, away, questions, away_steps: steps = [] }: WeeklyActivity) => [
  title, description, teaching, away,
  ...questions.flatMap(({ prompt, scene, choices, hint, explanation }) => [prompt, scene, ...choices, hint, explanation]),
  ...steps.map(({ caption }) => caption),
];

test('no class has weeks beyond the last one that the app knows', () => {
  // Equality catches both sides: the manifest stops at `lastWeek`, so a longer list would have
  // weeks that are never shown, and a shorter one would leave the last week empty for all classes.
  expect(Math.max(...Object.values(writtenWeeks).map((weeks) => weeks.length))).toBe(lastWeek);
});

test('a class has six activities in a week, in their order, or none yet', () => {
  for (const { place, activities } of lists) {
    expect(activities.map(({ id }) => id)).toEqual(activities.length ? slots.map((slot) => `${place}-${slot}`) : []);
  }
});

test.each(activities)('$id can be asked and answered', (activity) => {
  const { id, questions, language } = activity;
  const { week, classId, slot } = activityPlace(id)!;
  expect([activity, ...questions].flatMap(misfits)).toEqual([]);
  for (const { prompt, scene, choices, answer, event, pictures, artwork } of questions) {
    if (!isSupportedClass(classId)) expect(pictures, 'these classes have artwork').toBeUndefined();
    // From the fourth week on, nursery questions may offer two choices; elsewhere there are
    // exactly three.
    expect(classId === 'nursery' && week > 3 ? [2, 3] : [3]).toContain(choices.length);
    expect(new Set(choices).size).toBe(choices.length);
    expect(choices.every((choice) => choice.length >= 1 && choice.length <= 58)).toBe(true);
    // An event fixes the right answer: 3 birds and 2 arriving need the choice "5". Without an
    // event this still catches an `answer` outside the list, since `undefined` is not a string.
    expect(choices[answer]).toEqual(event ? String(event.initial + event.arriving) : expect.any(String));
    // Answers are pictured all together or not at all, because pictures and choices are paired by
    // position.
    for (const pictured of [pictures?.choices, artwork?.choices]) expect([0, choices.length]).toContain(pictured?.length ?? 0);
    if (week > 4) expect(scene).toBe('');
    if (week === 4 && ['notice', 'pattern', 'create'].includes(slot)) expect(scene).toBe(prompt);
  }
  // A child who always taps the same place must not be right each time.
  expect(new Set(questions.map(({ answer }) => answer)).size).toBeGreaterThan(1);

  const words = told(activity).join('\n');
  // The variation selector is taken out first, so ✏️ is looked up as the bare ✏.
  const unknown = [...words.replaceAll('\uFE0F', '').matchAll(/\p{Extended_Pictographic}/gu)].filter(([emoji]) => !EMOJI_PICTURES.has(emoji));
  expect(unknown, 'emoji without a picture').toEqual([]);
  // Works in both directions: one Devanagari letter in an English activity fails, and so does a
  // Hindi activity without any.
  expect(/\p{Script=Devanagari}/u.test(words)).toBe(language === 'hi');
  expect(words, 'dots below letters are signs of their own, as in the tables of words').toBe(words.normalize('NFC'));
});

test.each(activities.filter(({ id }) => activityPlace(id)!.week > 2))('$id is told in pictures and tried in steps', ({ id, art, scenes, picture, questions, away_steps: steps = [], parent_prompt: prompt }) => {
  const { week } = activityPlace(id)!;
  // `scenesOf` prefers the fixed scenes, so a picture written in such a row would be ignored. The
  // four values are the activity's own picture and those of its three questions.
  if (fixedScenes.has(id)) expect([picture, ...questions.map(({ pictures }) => pictures)], 'pictures that would never be seen').toEqual([undefined, undefined, undefined, undefined]);
  // Two to six groups with single spaces between them. The slot's default is one emoji and fails,
  // so these activities need `art` of their own.
  expect(art).toMatch(/^\S+( \S+){1,5}$/);
  expect(scenes?.teaching).toBeDefined();
  expect(week === 3 ? [2, 3] : [2]).toContain(steps.length);
  for (const { caption, scene } of steps) {
    expect(caption.length >= 11 && caption.length <= 72, caption).toBe(true);
    if (scene.kind === 'groups') expect(scene.uniformUnits ?? false).toBe(week > 3);
    // A share must come out even: 10 things for 2 friends leave no remainder.
    if (scene.kind === 'share') expect(scene.total! % scene.friends!).toBe(0);
    if (scene.kind === 'take-away') expect(scene.planted).toBeLessThan(scene.initial!);
  }
  expect(prompt.en.length >= 37 && prompt.en.length <= 223, prompt.en).toBe(true);
  expect(prompt.hi.length >= 34 && prompt.hi.length <= 127, prompt.hi).toBe(true);
});
