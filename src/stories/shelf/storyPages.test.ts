/*
 * Checks how the paged shelf keeps its requests in order when answers come late, fail or are no
 * longer wanted. Each test opens a shelf for an owner, then settles the recorded requests by hand,
 * in the order of `calls`. Stories have one-letter ids, so a shelf reads as a word such as "abcd".
 */
import { expect, test } from 'vitest';
import { findStoryById } from '../../content/stories/stories';
import type { LibraryPage } from '../library';
import { createStoryPages } from './storyPages';

const story = (id: string) => ({ ...findStoryById('bridge-friends')!, id });
const page = (ids: string, nextOffset: number, hasMore = true): LibraryPage => ({ stories: [...ids].map(story), hasMore, nextOffset });

/** A library that answers when it is told to. */
function openLibrary() {
  const calls: { offset: number; signal: AbortSignal; answer: (page: LibraryPage | Error) => Promise<void> }[] = [];
  const pages = createStoryPages(
    (offset, signal) =>
      new Promise((resolve, reject) => {
        const answer = async (given: LibraryPage | Error) => {
          if (given instanceof Error) reject(given);
          else resolve(given);
          // The store goes on in microtasks after the promise settles. A timer runs after those,
          // so a test that awaits `answer` sees the new state.
          await new Promise((rest) => setTimeout(rest));
        };
        calls.push({ offset, signal, answer });
      }),
  );
  const ids = () => pages.current().stories?.map(({ id }) => id).join('');
  return { calls, pages, ids };
}

test('more stories join those on the shelf, each one once', async () => {
  const { calls, pages, ids } = openLibrary();
  pages.open('asha');
  // Nothing is asked here, because `next` is unknown until the first page has come.
  pages.more();
  await calls[0]!.answer(page('abc', 3));
  pages.more();
  // The request at offset 3 is still open, so this second call is dropped.
  pages.more();
  await calls[1]!.answer(page('cd', 5, false));
  pages.more();
  expect([ids(), calls.map(({ offset }) => offset)]).toEqual(['abcd', [0, 3]]);
});

test('what failed is asked for again, and a page that leads nowhere has failed', async () => {
  const { calls, pages, ids } = openLibrary();
  pages.open('asha');
  await calls[0]!.answer(page('ab', 2));
  pages.more();
  // It claims to go on at 2, where it began. Taking it would ask for the same page forever, so it
  // counts as a failure and "cd" stays off the shelf.
  await calls[1]!.answer(page('cd', 2));
  expect(pages.current()).toMatchObject({ failure: { offset: 2 }, loading: false, next: 2 });
  pages.retry();
  expect(pages.current().loading).toBe(true);
  await calls[2]!.answer(page('cd', 4, false));
  expect([ids(), pages.current().failure]).toEqual(['abcd', null]);
});

test('a visit that ends takes its request along, and another family never sees its stories', async () => {
  const { calls, pages, ids } = openLibrary();
  const leave = pages.open('asha');
  await calls[0]!.answer(page('ab', 2));
  pages.more();
  pages.stopMore();
  expect(calls[1]!.signal.aborted).toBe(true);
  // The answer comes after the abort and is ignored, since its request is no longer the current
  // one.
  await calls[1]!.answer(page('cd', 4));
  expect([ids(), pages.current().loading]).toEqual(['ab', false]);

  pages.open('asha');
  pages.stopMore();
  // This ends the first visit, but a second has begun since, so the running request is left alone.
  leave();
  expect([ids(), calls[2]!.signal.aborted]).toEqual(['ab', false]);
  pages.open('kabir');
  await calls[2]!.answer(page('ef', 2));
  expect([ids(), calls[2]!.signal.aborted, pages.current().loading]).toEqual([undefined, true, true]);
});
