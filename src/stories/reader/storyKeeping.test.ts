/*
 * Runs the keeping of one story against in-memory rows, which the tests damage by hand to see what
 * survives. A row holding a lone brace can't be parsed, so reading it fails. Loading, keeping a
 * place, saving a copy and removing it each report through the shared state, which the tests read
 * with `current()`.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { storyRows } from '../../platform/__mocks__/storyDatabase';
import { loadCheckpoint, saveCheckpoint } from '../../storage/readingPlaces';
import { createStoryKeeping } from './storyKeeping';

beforeEach(() => storyRows.clear());

const bookmarkRow = 'asha/checkpoints/tara';
const opened = async () => {
  const keeping = createStoryKeeping('asha', 'tara');
  keeping.load();
  // `load` returns nothing to wait for, so the state is polled. Undefined means no answer yet;
  // null means nothing was found or it could not be read.
  await vi.waitFor(() => expect(keeping.current()).toMatchObject({ bookmark: expect.toSatisfy((mark) => mark !== undefined), copy: null }));
  return keeping;
};
const pageKept = async () => (await loadCheckpoint('asha', 'tara'))?.page;

test('a bookmark that could not be read is written over only where the child has come further', async () => {
  await saveCheckpoint('asha', 'tara', { page: 2 });
  const good = storyRows.get(bookmarkRow);
  storyRows.set(bookmarkRow, '{');
  const keeping = await opened();
  expect(keeping.current()).toMatchObject({ bookmark: null, notice: 'Your bookmark could not load. You can still enjoy the story.' });
  // The row is readable again, as after a passing failure, so the next kept place can discover the
  // page it lies on.
  storyRows.set(bookmarkRow, good);

  // Page 0 is dropped without another look at the row. Page 1 triggers that look, finds page 2 and
  // is held back; page 3 is further on and is written.
  await keeping.keepPlace({ page: 0, position: 5 });
  expect(await pageKept()).toBe(2);
  await keeping.keepPlace({ page: 1 });
  expect(await pageKept()).toBe(2);
  await keeping.keepPlace({ page: 3 });
  expect(await pageKept()).toBe(3);
});

test('a damaged bookmark gives way to the first turned page', async () => {
  storyRows.set(bookmarkRow, '{');
  const keeping = await opened();
  // The second look fails as well, so there is no page to protect and page 1 is written.
  await keeping.keepPlace({ page: 1 });
  expect(await pageKept()).toBe(1);
});

test('a copy that cannot be read leaves the bookmark', async () => {
  await saveCheckpoint('asha', 'tara', { page: 4 });
  storyRows.set('asha/downloads/tara', { payload: '{', folder: 'x' });
  expect((await opened()).current().bookmark?.page).toBe(4);
});

test('a save that ends early leaves no trace, and the next one works', async () => {
  const keeping = await opened();
  const story = { title: 'Tara', paragraphs: ['One.'] };
  const first = keeping.save(story);
  expect(keeping.current().saving).not.toBeNull();
  // Stopping frees the slot at once, so another save may start, and whatever the aborted one still
  // reports is ignored.
  keeping.stopSaving();
  expect(await first).toBe(false);
  expect(keeping.current()).toMatchObject({ saving: null, copy: null, notice: '' });

  expect(await keeping.save(story)).toBe(true);
  expect(keeping.current()).toMatchObject({ saving: null, copy: { title: 'Tara' }, notice: 'The words are saved on this device. Story voice is not saved yet.' });
  await keeping.remove();
  expect(keeping.current()).toMatchObject({ copy: null, removing: false });
});
