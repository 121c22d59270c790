/*
 * Checks that scene plans fit the stories they belong to. The tests begin with the fingerprint
 * itself, go on to the real stories and their plans, and end with how pages find scenes and
 * phrases find positions. An edit of a story's text, its ranges or its phrases shows up here first
 * as a failure by title.
 */
import { expect, test } from 'vitest';
import { STORIES } from '../stories';
import { storyTextFingerprint } from './fingerprint';
import { authoredStoryCues, sceneForPage, storyScenePlan, storyScenePlans } from './scenePlans';

// Empty text keeps the starting value of the hash. The second row shows that a no-break space and
// a byte order mark are trimmed too, and the last that an emoji counts as one code point, not two
// halves.
test.each([
  ['', '811c9dc5'],
  [' \u00a0abc\ufeff\n', '1a47e90b'],
  ['a\n\nb', 'c28918de'],
  ['✦', '233a3359'],
  ['🙂', 'c8504585'],
])('%j has the fingerprint %s', (text, fingerprint) => {
  expect(storyTextFingerprint(text)).toBe(fingerprint);
});

test.each(STORIES.map((story) => [story.title, story] as const))('every page of “%s” has its scene, and every gesture its phrase', (_title, { id, paragraphs }) => {
  const plan = storyScenePlan(id, paragraphs);
  // A story without a plan fails as well: null on one side is not undefined on the other.
  expect(plan).toBe(storyScenePlans[id]);
  // Flattened ranges must read 0, then each inner border twice, then the page count. For four
  // pages of one scene each that is 0, 1, 1, 2, 2, 3, 3, 4; a gap or an overlap breaks the pairs.
  expect(plan!.scenes.flatMap(({ range }) => range)).toEqual([0, ...plan!.scenes.slice(1).flatMap(({ range: [first] }) => [first, first]), paragraphs.length]);
  for (const scene of plan!.scenes) {
    const heard = paragraphs.slice(...scene.range).flatMap((page) => authoredStoryCues(page, scene));
    // Sets are compared, since a phrase may be heard on several pages of its scene.
    expect(new Set(heard.map(({ gesture }) => gesture))).toEqual(new Set(scene.acting?.map(({ gesture }) => gesture)));
  }
});

test('scenes belong to one exact text', () => {
  const [{ id, paragraphs }] = [STORIES[0]!];
  const [first = '', second = '', ...rest] = paragraphs;
  // White space is forgiven only at the very start and end, because the pages are joined before
  // they are trimmed.
  expect(storyScenePlan(id, [`  ${first}`, second, ...rest.slice(0, -1), `${rest.at(-1)}\n`])).not.toBeNull();
  expect(storyScenePlan(id, [first.replace('.', '!'), second, ...rest])).toBeNull();
  // The letters and the page count stay the same here; only the blank line between the pages
  // moves, and that changes the fingerprint.
  expect(storyScenePlan(id, [first + second.slice(0, 4), second.slice(4), ...rest])).toBeNull();
  // Trimming removes the trailing blank line of an added empty page, so the fingerprint still
  // matches and only the page count tells them apart.
  expect(storyScenePlan(id, [...paragraphs, ''])).toBeNull();
  expect(storyScenePlan('toString', paragraphs)).toBeNull();
});

test('a page at the end of a scene belongs to the next', () => {
  const plan = storyScenePlans['bridge-friends']!;
  expect([-1, 0, 1, 3, 4].map((page) => sceneForPage(plan, page)?.index)).toEqual([undefined, 0, 1, 3, undefined]);
  expect(sceneForPage(null, 0)).toBeNull();
});

// The emoji takes two UTF-16 units and the space one, so `Hush` begins at 3. `boo` is listed first
// but sorted last, and its second place is ignored.
test('cues stand in the order of the text, counted as text counts', () => {
  const scene = { ...storyScenePlans['bridge-friends']!.scenes[0]!, acting: [{ phrase: 'boo', gesture: 'laugh' }, { phrase: 'Hush', gesture: 'shush' }] } as const;
  expect(authoredStoryCues('🙂 Hush! boo, boo', scene)).toEqual([{ at: 3, gesture: 'shush' }, { at: 9, gesture: 'laugh' }]);
  expect(authoredStoryCues('Hush', null)).toEqual([]);
});
