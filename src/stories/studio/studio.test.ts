import { beforeEach, expect, test, vi } from 'vitest';
import { bindAuthorization } from '../../api/client';
import { storyRows } from '../../platform/__mocks__/storyDatabase';
import { blankStoryDraft, type FamilyStoryDraft } from './familyStoryDraft';
import { createStudio, type Studio } from './studio';
import { studioNews } from './studioWords';

const kept = 'asha/story_drafts';
const draft: FamilyStoryDraft = { ...blankStoryDraft(), title: 'The kite', text: 'Asha’s kite wanted to go home before she did.', cast: [{ name: 'Asha', role: 'kid' }] };
const saved = { ...draft, updated_at: '2027-01-01T09:00:00.000Z' };
const publication = { id: saved.id, published: true, likes_count: 0 };

/**
 * Keyed by method and path, such as 'GET /api/stories'. A call without an entry gets an empty
 * body. An entry may also be a promise, which holds the answer back until the test resolves it.
 */
let answers: Record<string, unknown>;
/** The service has heard, but its answer never comes. */
const lost = Symbol('lost');
/**
 * Method and path of the requests, in order. A request is noted before its answer is awaited, so
 * lost ones are listed too.
 */
const asked: string[] = [];

/**
 * Real time, long enough for the studio's chained promises to settle against these instant
 * answers.
 */
const rest = () => new Promise((done) => setTimeout(done, 5));

/**
 * Restores and then visits, in the order of the screen's effects. A string is stored as it stands,
 * which lets a test put broken JSON on the device.
 */
async function openStudio(stored: unknown = null) {
  if (stored) storyRows.set(kept, typeof stored === 'string' ? stored : JSON.stringify(stored));
  const studio = createStudio('asha');
  void studio.restore();
  const leave = studio.visit();
  await rest();
  return { studio, leave };
}

const deviceDraft = () => JSON.parse(storyRows.get(kept) as string);
async function after(studio: Studio, act: () => void) {
  act();
  await rest();
  return studio.current();
}

beforeEach(() => {
  storyRows.clear();
  asked.length = 0;
  answers = {
    'GET /api/stories': { stories: [saved], has_more: false },
    [`GET /api/community/mine/${saved.id}`]: { publication: null },
  };
  bindAuthorization(async () => ({ token: 'token', owner: 'asha', epoch: 1 }), () => true);
  vi.stubGlobal('fetch', async (address: string, { method }: RequestInit) => {
    const call = `${method} ${new URL(address).pathname}`;
    asked.push(call);
    const answer = await answers[call];
    // A TypeError is what `fetch` itself rejects with when the network fails.
    if (answer === lost) throw new TypeError('Failed to fetch');
    return new Response(JSON.stringify(answer));
  });
});

// The first case isn't JSON at all; the second is, but its theme is not among the allowed ones.
test.each(['{', { ...draft, theme: 'magic' }])('a draft that can’t be read stays on the device until the parent begins another', async (stored) => {
  const { studio } = await openStudio(stored);
  expect(studio.current()).toMatchObject({ draft: null, draftLoading: false, error: studioNews.draftLost });
  expect(storyRows.get(kept)).toBe(typeof stored === 'string' ? stored : JSON.stringify(stored));
  await after(studio, () => studio.open());
  expect(deviceDraft()).toMatchObject({ title: '' });
});

test('a story is saved once it was reviewed, and published once the very saved one was reviewed again', async () => {
  const { studio } = await openStudio(draft);
  answers['POST /api/stories'] = { story: saved };
  answers[`POST /api/community/mine/${saved.id}`] = { publication };
  // Not reviewed yet, so nothing may be sent: the one request listed is the library's, made on
  // opening.
  await after(studio, studio.save);
  expect(asked).toEqual(['GET /api/stories']);

  studio.review('reviewedForChild');
  studio.edit({ title: 'Home' });
  // An edit takes the review back, so it has to be given again before saving.
  expect(studio.current().reviewedForChild).toBe(false);
  studio.review('reviewedForChild');
  expect(await after(studio, studio.save)).toMatchObject({ draft: saved, reviewedForChild: false, notice: studioNews.saved });
  expect(deviceDraft()).toEqual(saved);

  studio.review('reviewedForAll');
  // Reviewed again, but the text now differs from the saved one, so publishing must still be
  // refused.
  studio.edit({ text: `${saved.text} So it did.` });
  studio.review('reviewedForAll');
  await after(studio, studio.publish);
  expect(studio.current()).toMatchObject({ reviewedForAll: false, publication: null });

  // With the saved text back, the draft matches again and the same steps succeed.
  studio.edit({ text: saved.text });
  studio.review('reviewedForAll');
  expect(await after(studio, studio.publish)).toMatchObject({ publication, notice: studioNews.published });
});

test('a published story that waited on the device is known as public again', async () => {
  answers[`GET /api/community/mine/${saved.id}`] = { publication };
  const { studio } = await openStudio(saved);
  expect(studio.current()).toMatchObject({ publication, task: null });
});

test('after a lost answer the service is asked how things stand', async () => {
  const { studio } = await openStudio(saved);
  answers[`POST /api/community/mine/${saved.id}`] = lost;
  studio.review('reviewedForAll');
  expect(await after(studio, studio.publish)).toMatchObject({ publication: null, error: [expect.stringMatching(/^Could not reach/)] });
  // The POST is still set to be lost, so the publication can only have come from this GET.
  answers[`GET /api/community/mine/${saved.id}`] = { publication };
  expect(await after(studio, studio.publish)).toMatchObject({ publication, error: null });

  const home = { ...saved, title: 'Home' };
  const sent: unknown[] = [];
  const send = globalThis.fetch;
  vi.stubGlobal('fetch', (address: string, request: RequestInit) => {
    if (request.method === 'PATCH') sent.push(JSON.parse(request.body as string).expected_updated_at);
    return send(address, request);
  });
  answers[`PATCH /api/stories/${saved.id}`] = lost;
  studio.edit({ title: 'Home' });
  studio.review('reviewedForChild');
  await after(studio, studio.save);
  // The service did save 'Home' at 09:05, but the studio never heard and still holds 09:00. The
  // second save must therefore learn the newer time from the library and send that, which gives
  // 09:00 and then 09:05 in `sent`.
  const latest = '2027-01-01T09:05:00.000Z';
  answers['GET /api/stories'] = { stories: [{ ...home, updated_at: latest }], has_more: false };
  answers[`PATCH /api/stories/${saved.id}`] = { story: { ...home, title: 'Home again', updated_at: latest } };
  studio.edit({ title: 'Home again' });
  studio.review('reviewedForChild');
  expect(await after(studio, studio.save)).toMatchObject({ draft: { title: 'Home again' }, error: null });
  expect(sent).toEqual([saved.updated_at, latest]);
});

test('what was asked for before the parent left changes nothing', async () => {
  const { studio, leave } = await openStudio(draft);
  // The promise below runs its executor at once, so from then on `answer` settles the pending
  // request.
  let answer = (_reply: unknown) => {};
  answers['POST /api/stories/generate'] = new Promise((resolve) => (answer = resolve));
  await after(studio, studio.write);
  // Editing while the story is being written must have no effect either: the final draft has
  // neither this title nor 'The moon'.
  studio.edit({ title: 'Too late' });
  leave();
  answer({ draft: { ...draft, source: 'generated', title: 'The moon' } });
  expect(await after(studio, () => studio.visit())).toMatchObject({ draft, task: null, error: null });
});

test('a deleted story leaves the table and the device, too', async () => {
  answers[`DELETE /api/stories/${saved.id}`] = { deleted: true };
  const { studio } = await openStudio(saved);
  expect(await after(studio, () => void studio.delete(saved.id))).toMatchObject({ draft: null, library: { stories: [] }, notice: studioNews.deleted });
  // The row itself must be gone, or the deleted story would return from the device at the next
  // opening.
  expect(storyRows.has(kept)).toBe(false);
});
