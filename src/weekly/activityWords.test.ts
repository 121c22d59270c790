/*
 * Checks the words, layouts and ideas that an activity gets from its id, its class level and its
 * prompts. Two small builders make questions and activities with plain defaults, and a test
 * overrides just what its case is about. Tables pair an input with its exact outcome, and several
 * rows are near misses that pin where one rule stops and the next begins.
 */
import { expect, test } from 'vitest';
import type { WeeklyActivity, WeeklyQuestion } from '../content/weekly/activity';
import { classTwoModels, earlyNumberKinds, isEarlyNumberActivity, weeklyModelLine } from '../content/weekly/littleIdeas';
import { manners, type Manner } from '../content/weekly/manners';
import { activityFamily, activityQuestionFamily, activityTargetSize } from './activityFamilies';
import { selectCompanionReaction } from './companionReaction';
import { mannerLesson } from './mannerLessons';
import { earlyLanguageGuidance, presentWeeklyActivity } from './presentActivity';
import { weeklyNarration, type WeeklyMoment } from './weeklyNarration';

/**
 * The right answer is the second choice, `5`, as answers count from 0. `more` comes last so that
 * it can replace the defaults.
 */
const question = (prompt: string, more: Partial<WeeklyQuestion> = {}): WeeklyQuestion => ({ prompt, scene: '', choices: ['4', '5', '6'], answer: 1, hint: 'Count.', explanation: 'Five.', ...more });
/**
 * The cast lets the fixture go without a `title`, so an undefined title in a test means that
 * nothing was added.
 */
const activity = (id: string, prompts: readonly string[] = ['', '', ''], more: Partial<WeeklyActivity> = {}) =>
  ({ id, section: 'language', language: 'en', teaching: 'Look.', away: 'Go out.', manner: manners.please, parent_prompt: { en: 'Tell.', hi: 'बताओ।' }, questions: prompts.map((prompt) => question(prompt)), ...more }) as unknown as WeeklyActivity;

// Weeks 5 and 6 of lkg stand on the two sides of `week < 6`, and the class-1 `create` rows on the
// two sides of `week === 1`.
test.each([
  ['w3-ukg-numbers', 'event-reasoning'],
  ['w6-lkg-numbers', 'event-reasoning'],
  ['w5-lkg-numbers', 'visual-choice'],
  ['w2-class-1-create', 'reading-language'],
  ['w1-class-1-create', 'event-reasoning'],
  ['w1-class-3-create', undefined],
  ['w7-nursery-hindi', undefined],
  ['constructor', undefined],
])('%s is laid out as %s', (id, family) => {
  expect(activityFamily(id)).toBe(family);
});

test('some questions ask in a way of their own', () => {
  // Places 0 and 2 have entries of their own, and 1 falls back to the activity's `visual-choice`.
  // The last three are no question places, and without that check they would get the fallback too.
  expect([0, 1, 2, 3, -1, 1.5].map((index) => activityQuestionFamily('w2-lkg-numbers', index))).toEqual(['pattern-sequence', 'visual-choice', 'event-reasoning', undefined, undefined, undefined]);
  expect([activityTargetSize('ukg'), activityTargetSize('class-1'), activityTargetSize()]).toEqual([56, 48, 48]);
});

test('each habit has its lesson, also in Hindi, and another habit gets a plain one', () => {
  const lessons = (Object.keys(manners) as Manner[]).map((key) => mannerLesson(manners[key]));
  expect(lessons.map(({ scene }) => scene)).toEqual(Object.keys(manners));
  expect(lessons.map(({ answer }) => answer)).toEqual([0, 1, 2, 0, 1, 2, 0, 1]);
  for (const { choices } of lessons) expect([choices.en.length, choices.hi.length]).toEqual([3, 3]);
  // Straight quotes make the sentence differ from the one the lesson is found by, so the plain
  // lesson comes back with this very text as its model.
  const almost = { ...manners.please, en: manners.please.en.replace(/[“”]/g, '"') };
  expect(mannerLesson(almost)).toMatchObject({ scene: 'kindness', answer: 0, model: almost });
});

test('the library lends books, and the first sounds are told to each class in its own words', () => {
  const library = presentWeeklyActivity(activity('w2-class-2-numbers', ['26 + 12?', 'How many are left?', '61 − 20 = ?']));
  // 61 − 20 is 41, and the explanation tells it in books while choices and answer stay as they
  // were.
  expect(library.questions[2]).toMatchObject({ choices: ['4', '5', '6'], answer: 1, explanation: expect.stringContaining('41 books') });
  expect(classTwoModels(library).map(({ kind }) => kind)).toEqual(['place-value', 'subtraction', 'subtraction']);
  const sounds = activity('w2-nursery-english');
  // The id says nursery each time, so the titles can differ only by the level that is passed.
  expect([undefined, 'lkg', 'class-3'].map((level) => presentWeeklyActivity(sounds, level).title)).toEqual([undefined, 'Listen for the first sound', 'Find a new first sound']);
  expect(earlyLanguageGuidance(activity('w3-ukg-english'), 'ukg')).toContain('first sound');
  expect(earlyLanguageGuidance(activity('w4-ukg-english'), 'ukg')).toBeNull();
});

// Small changes of wording matter: `2 more come` is a join, but `2 more birds come` is plain
// counting. The Hindi row writes one letter as a base and a separate dot, the decomposed spelling.
test.each([
  ['How many do you have if you pick two mangoes?', 'take-away'],
  ['Which group has more?', 'compare'],
  ['Which shape has three corners?', 'shape'],
  ['2 more come. How many now?', 'join'],
  ['2 more birds come. How many now?', 'count'],
  ['Adding is fun. How many?', 'count'],
  ['Add them. How many?', 'join'],
  ['What comes next?', 'sequence'],
  ['किस समूह में ज\u093cयादा सेब हैं?', 'compare'],
])('“%s” shows the idea of %s', (prompt, idea) => {
  expect(earlyNumberKinds(activity('w1-ukg-numbers', [prompt]))).toEqual([idea]);
});

test('number ideas belong to the young classes', () => {
  // The three questions are alike, so `sharing` for the last one comes from its place and not from
  // its words.
  expect(earlyNumberKinds(activity('w4-ukg-numbers'))).toEqual(['join', 'join', 'sharing']);
  expect([['w5-class-1-numbers', 'lkg'], ['w4-lkg-numbers', 'class-2'], ['w3-class-1-numbers', 'class-1']].map(([id, level]) => isEarlyNumberActivity(id!, level))).toEqual([false, false, true]);
  expect(weeklyModelLine(activity('w5-nursery-pattern'))).toBe('Look.');
  expect(weeklyModelLine(activity('w3-class-1-notice'))).toBeUndefined();
});

const moment = (more: Partial<WeeklyMoment>): WeeklyMoment => ({
  activity: activity('w1-class-1-numbers', ['How many?', '', '']),
  buddyName: 'Varumi', phase: 'questions', question: 0, selected: null, help: false, mannerAnswer: null, mannerTurn: 'picture', construction: false, responseOutcome: null, ...more,
});
const asked = (id: string, more: Partial<WeeklyQuestion>) => ({ activity: { ...activity(id), questions: [question('How many?', more)] } as unknown as WeeklyActivity });

// `Five.` and `Count.` are the explanation and the hint from `question`: choice 1 is right and
// brings the first, choice 0 brings the second.
test.each<[string, Partial<WeeklyMoment>, string]>([
  ['a bare sum is not read twice', asked('w1-class-1-numbers', { scene: '61 − 20' }), 'Look at the picture. What do you think?\nHow many?\nYou can choose: 4. 5. 6'],
  ['elsewhere it is', asked('w1-class-1-notice', { scene: '61 − 20' }), 'Look at the picture. What do you think?\n61 − 20\nHow many?\nYou can choose: 4. 5. 6'],
  ['one picture makes them all pictures', asked('w1-class-1-notice', { choices: ['🍎', 'cat', 'dog'] }), 'Look at the picture. What do you think?\nHow many?\nLook at the picture choices and choose one.'],
  ['a right answer', { selected: 1 }, 'Five. Ready? Let’s take the next step.'],
  ['a wrong answer', { selected: 0 }, 'Let’s look again. Count.'],
  ['baskets that are not fair', { construction: true, responseOutcome: 'incorrect' }, 'Let’s look again. Count.'],
  ['no thank-you to say', { phase: 'prayer' }, ''],
  ['help with the thank-you', { phase: 'prayer', help: true }, 'Listen, or say these words with me. A grown-up can read them too.'],
  ['the way out', { phase: 'away' }, 'Now let’s try it away from the screen. Come back when you’re ready.\nGo out.'],
])('the companion says: %s', (_, more, line) => {
  expect(weeklyNarration(moment(more))).toBe(line);
});

// Several rows let two signs compete: a loading voice wins over a finished stage, a finished stage
// wins over an error, and a pause wins over a finished stage.
test.each([
  [{ stage: 'complete', voicePhase: 'loading' }, 'think'],
  [{ stage: 'complete', error: true }, 'celebrate'],
  [{ stage: 'question', outcome: 'correct', error: true }, 'approve'],
  [{ stage: 'away' }, 'encourage'],
  [{ stage: 'complete', paused: true }, 'calm'],
  [{ stage: 'teaching', voicePhase: 'speaking' }, 'present'],
])('the companion shows %o as %s', (now, id) => {
  expect(selectCompanionReaction(now)).toEqual({ id, state: `reaction-${id}` });
});
