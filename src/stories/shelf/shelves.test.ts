/*
 * Checks which stories each shelf shows and in what order, how many books fit side by side, and
 * where a child can go on reading. Carried stories and two made from them run through the shelf
 * functions, and the tests compare titles or ids. The bookmark test instead puts raw rows into the
 * mock database, so that the storage code has to parse them, one broken row included.
 */
import { expect, test } from 'vitest';
import { STORIES } from '../../content/stories/stories';
import type { StoryRecord } from '../../content/stories/story';
import { storyRows } from '../../platform/__mocks__/storyDatabase';
import { normalizeStory } from '../../storage/storyCopy';
import { placeLine, unfinishedPlaces } from './readingPlaces';
import { allStories, chosenStories, savedStories, shelfColumns } from './shelves';

const [tara, nimo] = STORIES as readonly [StoryRecord, StoryRecord];
const told: StoryRecord = { ...nimo, id: '00000000-0000-4000-a000-000000000001', title: 'The Boat', paragraphs: [], description: 'Told in Kochi.' };
/**
 * It has the same id as `told` and differs in kind, so only the `family:` before its storage id
 * keeps the two apart.
 */
const own: StoryRecord = { ...told, narrationKind: 'family', title: 'Our Boat' };
const titles = (stories: readonly StoryRecord[]) => stories.map(({ title }) => title);

test('the library says which shared stories are on show, and the app’s own stay whatever it says', () => {
  expect(allStories(undefined)).toEqual(STORIES);
  const shelf = allStories([told, { ...told, title: 'Again' }, { ...tara, title: 'Tara’s Garden', paragraphs: [] }]);
  expect(titles(shelf)).toEqual(['The bridge of little ideas', 'Umbrellas for Ducks', 'The Robot Who Drew a Hand', 'The Boat', 'Tara’s Garden']);
  // "Again" fell away because its id had already come. Tara's row had no paragraphs: the text is
  // the carried story's, the title the library's.
  expect(shelf.at(-1)!.paragraphs).toEqual(tara.paragraphs);
});

test('a family’s copies stand on the shelf only for that family', () => {
  const copies = [tara.id, `family:${told.id}`].map((id) => normalizeStory({ id, title: id, language: 'en', paragraphs: ['Once.'] }));
  // The `family:` of the copy's id has become the story's kind, and the id is bare again.
  expect(savedStories(copies, true).map(({ id }) => id)).toEqual([tara.id, told.id]);
  expect(savedStories(copies, false).map(({ id }) => id)).toEqual([tara.id]);
});

test.each([
  [{ language: 'en', search: '', signedIn: true }, ['Tara’s Upside-Down Garden', 'The Boat', 'Our Boat']],
  [{ language: 'en', search: '  ', signedIn: false }, ['Tara’s Upside-Down Garden', 'The Boat']],
  [{ language: 'en', search: ' KOCHI ', signedIn: true }, ['The Boat', 'Our Boat']],
  [{ language: 'en', search: tara.paragraphs[3]!.toUpperCase(), signedIn: true }, ['Tara’s Upside-Down Garden']],
  [{ language: 'hi', search: '', signedIn: true }, []],
] as const)('of the shelf, %o leaves %j', (choice, left) => {
  // A search overlooks case and outer spaces, and finds words in descriptions and paragraphs too.
  // A blank one leaves out nothing.
  expect(titles(chosenStories([tara, told, own], choice))).toEqual(left);
});

test.each([
  [{ width: 320, fontScale: 1 }, 2],
  [{ width: 280, fontScale: 1 }, 1],
  [{ width: 700, fontScale: 2.5 }, 1],
  [{ width: 759, fontScale: 1 }, 2],
  [{ width: 1180, fontScale: 0.8 }, 3],
])('a window of %o shows %i books side by side', (window, columns) => {
  // A width of 700 at 2.5 times the text size counts as 280, under the 290 that two books need. A
  // scale of 0.8 counts as 1.
  expect(shelfColumns(window)).toBe(columns);
});

test('the story read last comes first, and a damaged bookmark hides no other', async () => {
  const places: [StoryRecord, string][] = [
    [told, '{"page":0,"position":4,"updatedAt":"2026-01-01"}'],
    [own, '{"page":40,"updatedAt":"2026-01-03"}'],
    [tara, '{"page":2,"updatedAt":"2026-01-'],
    [STORIES[3]!, '{"page":3,"completed":true,"updatedAt":"2026-01-04"}'],
    [STORIES[4]!, '{"page":0,"position":0,"updatedAt":"2026-01-05"}'],
    [nimo, '{"page":1,"updatedAt":"2026-01-02"}'],
  ];
  for (const [story, payload] of places) storyRows.set(`asha/checkpoints/${story.narrationKind === 'family' ? 'family:' : ''}${story.id}`, payload);
  const found = await unfinishedPlaces('asha', places.map(([story]) => story));
  // The two latest rows are missing because one is finished and the other still at its very start.
  // `told` counts as begun on page 0, since its position is 4.
  expect(found.map(({ storageId }) => storageId)).toEqual([`family:${own.id}`, nimo.id, told.id]);
  // Page 40 would be the 41st, so it is held to the last of Tara's 14.
  expect(placeLine(found[0]!, tara)).toBe('Page 14 of 14');
  expect(placeLine(found[1]!, nimo)).toBe('Page 2 of 15');
  expect(placeLine(found[0]!, own)).toBe('Your place is saved');
});
