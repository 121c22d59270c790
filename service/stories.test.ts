import { Hono } from 'hono';
import { beforeEach, expect, test, vi } from 'vitest';
import { storyPassages } from '../src/audio/story/storyPassages';
import { findStoryById, STORIES } from '../src/content/stories/stories';
import { downloadStory } from '../src/storage/storyDownloads';
import { blankStoryDraft, type FamilyStoryDraft } from '../src/stories/studio/familyStoryDraft';
import { encodeMp3 } from '../tools/mp3';
import { api } from './api';
import { database } from './database';
import { exampleParents } from './families';
import type { Service } from './service';
import { createStore } from './store';
import { createReadings } from './storyReadings';
import { openSession, sessionReply } from './tokens';

/** On: whoever waits is told at once that the time is up. */
const clock = vi.hoisted(() => ({ hurries: false }));
vi.mock('node:timers/promises', async (load) => {
  const timers = await load<typeof import('node:timers/promises')>();
  const wait: typeof timers.setTimeout = (ms, ...rest) => timers.setTimeout(clock.hurries ? 0 : ms, ...rest);
  return { ...timers, setTimeout: wait };
});
vi.mock('../src/platform/serviceOrigin', () => ({ serviceOrigin: 'http://localhost', allowsLocalService: true }));
const { bindAuthorization } = await import('../src/api/client');
const { getLibraryStory, listCommunityStories, listFamilyStories } = await import('../src/stories/library');
const { getNarration, narrationMatchesText } = await import('../src/stories/narration');
const studio = await import('../src/stories/studio/studioClient');

const silence = encodeMp3(new Float32Array(44_100), 44_100, 128);

/** Says nothing for a second, in as many words as were asked for. */
const speak: Service['recordings']['speak'] = async ({ text }) => {
  const written = [...text.matchAll(/\S+/g)];
  const words = written.map(({ 0: word, index }, place) => ({
    at: index,
    endAt: index + word.length,
    start: place / written.length,
    end: (place + 0.5) / written.length,
  }));
  return { base64: silence.toString('base64'), digest: '', bytes: silence.length, words, generated: true };
};

let service: Service;
let time: string;
let token: string;
vi.spyOn(console, 'warn').mockReturnValue();

function signIn(parent: keyof typeof exampleParents) {
  const family = service.store.kept.families.find(({ id }) => id === exampleParents[parent])!;
  token = sessionReply(service.store, openSession(service.store, family)).access_token;
  bindAuthorization(async () => ({ token, owner: family.id, epoch: 1 }), () => true);
  return family;
}

beforeEach(() => {
  const settings = { withdrawnStories: [], publishedStories: [], moonGarden: false } as Partial<Service['settings']> as Service['settings'];
  time = '2027-01-01T09:00:00.000Z';
  const recordings = { speak, saved: () => undefined };
  service = { store: createStore(), recordings, readings: createReadings(undefined, recordings), settings, now: () => new Date(time), transcripts: [] };
  const app = new Hono().route('/api', api(service)).route('/rest/v1', database(service));
  vi.stubGlobal('fetch', async (address: string, init: RequestInit) => app.request(address, init));
  signIn('Asha (3 years, Nursery)');
});

test('the shelf of all families knows the app’s own stories by their exact words', async () => {
  const { stories } = await listCommunityStories();
  const own = STORIES.filter(({ narrationKind }) => narrationKind === 'community');
  expect(stories.map(({ id }) => id).slice(0, 6)).toEqual(own.map(({ id }) => id));
  for (const story of own) expect((await getLibraryStory('community', story.id, story)).paragraphs).toBe(story.paragraphs);

  service.settings.withdrawnStories = [own[0]!.id];
  expect((await listCommunityStories()).stories).toHaveLength(stories.length - 1);
  await expect(getLibraryStory('community', own[0]!.id)).rejects.toMatchObject({ status: 404 });
});

test('a family reads its own stories and nobody else’s', async () => {
  const [first] = (await listFamilyStories()).stories;
  expect((await getLibraryStory('family', first!.id)).paragraphs).toEqual(first!.paragraphs);
  signIn('Kabir (6 years, Class 1)');
  await expect(getLibraryStory('family', first!.id)).rejects.toMatchObject({ status: 404 });
  await expect(getNarration('family', first!.id, new AbortController().signal, 'en')).rejects.toMatchObject({ status: 404 });
});

const narrate = (kind: 'builtin' | 'community', id: string, language: string) => getNarration(kind, id, new AbortController().signal, language);

test('every story is read aloud page by page, each word in its time', async () => {
  const shared = (await listCommunityStories()).stories;
  for (const listed of [...STORIES.filter(({ narrationKind }) => narrationKind === 'builtin'), ...shared]) {
    const { narrationKind: kind, id, language } = listed;
    const { paragraphs } = kind === 'builtin' ? listed : await getLibraryStory(kind, id, findStoryById(id));
    const record = await narrate(kind as 'builtin', id, language);
    expect(record).toMatchObject({ status: 'ready', timing: 'aligned' });
    expect(narrationMatchesText(record, paragraphs)).toBe(true);
    expect(storyPassages(record, paragraphs)).toHaveLength(paragraphs.length);
  }
});

test('a recording opens for players at an address that stays, whole or in part', async () => {
  const { url = '' } = await narrate('builtin', 'bridge-friends', 'en-IN');
  expect((await narrate('builtin', 'bridge-friends', 'en-IN')).url).toBe(url);
  const whole = new Uint8Array(await (await fetch(url)).arrayBuffer());
  const part = await fetch(url, { headers: { Range: 'bytes=100-199' } });
  expect([part.status, part.headers.get('Content-Range')]).toEqual([206, `bytes 100-199/${whole.length}`]);
  expect(new Uint8Array(await part.arrayBuffer())).toEqual(whole.slice(100, 200));
  expect((await fetch(url, { headers: { Range: `bytes=${whole.length}-` } })).status).toBe(416);
  expect((await fetch(url.replace(/\w\.mp3/, '.mp3'))).status).toBe(404);
});

test('a published recording proves itself to the app that keeps it', async () => {
  service.settings.publishedStories = ['bridge-friends'];
  const { paragraphs, title } = findStoryById('bridge-friends')!;
  const { url, recordingContract } = await narrate('builtin', 'bridge-friends', 'en-IN');
  const { id: recordingId, sha256, byteLength } = recordingContract!.recording;
  const audioIdentity = { recordingId, sha256, byteLength, textSha256: recordingContract!.textSha256 };
  const kept = await downloadStory('asha', { id: 'bridge-friends', title, paragraphs, audioUrl: url, audioIdentity });
  expect(kept).toMatchObject({ mediaAvailable: true, audioIdentity });
});

test('a visit counts once, for the family’s own child, and brings the family that invited it closer to its garden', async () => {
  const call = async (name: string, body: object) =>
    (await fetch(`http://localhost/rest/v1/rpc/${name}`, { method: 'POST', headers: { Authorization: `Bearer ${token}` }, body: JSON.stringify(body) })).json();
  const asha = service.store.kept.families[0]!;
  const kabir = signIn('Kabir (6 years, Class 1)');
  Object.assign(kabir, { created: time, metadata: { tembari_invited_by: asha.inviteCode } });
  const visit = (ticket: string | null, child = kabir.children[0]!.id) =>
    call('tembari_family_visit', { p_child: child, p_activity: 'story:bridge-friends', p_ticket: ticket });

  for (const day of ['2027-01-02', '2027-01-05']) {
    time = `${day}T09:00:00.000Z`;
    const ticket = await visit(null);
    expect([await visit(ticket), await visit(ticket)]).toEqual([ticket, null]);
  }
  expect(await visit(null, asha.children[0]!.id)).toMatchObject({ code: '42501' });

  signIn('Asha (3 years, Nursery)');
  time = '2027-01-09T09:00:00.000Z';
  expect(await call('tembari_family_referrals', {})).toMatchObject({ qualified: 1, garden: false });
  expect(await call('tembari_moon_garden', { p_language: 'hi' })).toEqual([]);
  service.settings.moonGarden = true;
  expect(await call('tembari_moon_garden', { p_language: 'hi' })).toHaveLength(2);
});

const kite: FamilyStoryDraft = { ...blankStoryDraft(), title: 'The Kite', text: 'Asha’s kite wanted to go home before she did.' };

test('a saved story opens the family’s shelf, and a lost answer neither blocks it nor loses what came after', async () => {
  await studio.saveFamilyStory(kite);
  const saved = await studio.saveFamilyStory({ ...kite, title: 'The Tired Kite' });
  expect((await studio.listStudioStories()).stories.map(({ title }) => title)).toEqual(['The Tired Kite', 'Asha’s Important Stones', 'आशा की पहली रोटी']);

  const changed = { ...saved, text: `${saved.text} So it did.` };
  const latest = await studio.saveFamilyStory(changed);
  expect(await studio.saveFamilyStory(changed)).toEqual(latest);
  await expect(studio.saveFamilyStory({ ...changed, title: 'Home' })).rejects.toMatchObject({ status: 409 });
  await studio.deleteFamilyStory(saved.id);
  await expect(studio.saveFamilyStory(changed)).rejects.toMatchObject({ status: 404 });
});

test('all families read the edition that a parent reviewed, until it is withdrawn or its story is deleted', async () => {
  const saved = await studio.saveFamilyStory(kite);
  const { publication } = await studio.publishFamilyStory(saved, saved);
  const later = await studio.saveFamilyStory({ ...saved, text: 'Not for everybody’s eyes.' });
  await expect(studio.publishFamilyStory(saved, saved)).rejects.toMatchObject({ status: 409 });

  signIn('Kabir (6 years, Class 1)');
  expect((await getLibraryStory('community', publication.id)).paragraphs).toEqual([kite.text]);
  expect(await studio.publicationStatus(saved.id)).toEqual({ publication: null });
  await studio.unpublishFamilyStory(saved.id);

  signIn('Asha (3 years, Nursery)');
  expect((await studio.publicationStatus(saved.id)).publication).toMatchObject({ published: true });
  await studio.unpublishFamilyStory(saved.id);
  expect(await studio.publicationStatus(saved.id)).toEqual({ publication: null });
  const again = await studio.publishFamilyStory(later, later);
  await studio.deleteFamilyStory(saved.id);
  await expect(getLibraryStory('community', again.publication.id)).rejects.toMatchObject({ status: 404 });
});

test.each(['Call 98765 43210.', 'Write to asha@tembari.example.', 'See www.tembari.example.'])('a story for all families leads to nobody’s home: %s', async (text) => {
  const saved = await studio.saveFamilyStory({ ...kite, text });
  await expect(studio.publishFamilyStory(saved, saved)).rejects.toMatchObject({ status: 422 });
});

test('a story as long as a parent may write is read aloud to its end', async () => {
  const saved = await studio.saveFamilyStory({ ...kite, text: 'One more star came out. '.repeat(666).trim() });
  const [listed] = (await listFamilyStories()).stories;
  const record = await getNarration('family', saved.id, new AbortController().signal, 'en');
  expect(narrationMatchesText(record, listed!.paragraphs)).toBe(true);
  expect(storyPassages(record, listed!.paragraphs)).toHaveLength(listed!.paragraphs.length);
});

test('a rhyme keeps its lines while it is read aloud', async () => {
  const text = 'Hop, little frog,\nover the log!\n\n… Plop.';
  const { id } = await studio.saveFamilyStory({ ...kite, text });
  const record = await getNarration('family', id, new AbortController().signal, 'en');
  expect([record.text, storyPassages(record, [text])]).toEqual([text, [expect.objectContaining({ at: 0, endAt: text.length })]]);
});

test('a story is being prepared until its voice is whole, and Hindi words get a Hindi voice whatever the parent chose', async () => {
  const languages = new Set<string>();
  let finish = () => {};
  const spoken = new Promise<void>((resolve) => (finish = resolve));
  service.recordings.speak = async (line) => {
    languages.add(line.language);
    await spoken;
    return speak(line);
  };
  const { id } = await studio.saveFamilyStory({ ...kite, language: 'en', text: 'पतंग घर जाना चाहती थी।' });
  const status = async () => (await getNarration('family', id, new AbortController().signal, 'en')).status;
  clock.hurries = true;
  expect(await status()).toBe('processing');
  clock.hurries = false;
  finish();
  expect([await status(), ...languages]).toEqual(['ready', 'hi']);
});
