/*
 * Tells the app where a story can be heard, and serves the sound itself. A request for a story
 * finds its pages, asks readings for the recording and waits a limited time. Once the recording is
 * there, it is put in open under a derived key, and the reply names an address with that key. The
 * audio route looks nowhere but in open, so an address works only after the story route has
 * answered ready.
 */
import { createHmac } from 'node:crypto';
import { setTimeout as wait } from 'node:timers/promises';
import { Hono, type Context } from 'hono';
import { findStoryById } from '../src/content/stories/stories';
import { sha256Bytes, sha256Utf8 } from '../src/lib/sha256';
import { narratorVoice } from '../src/platform/narratorVoice';
import { storyChunks } from '../src/stories/storyChunks';
import { askedAddress } from './askedAddress';
import { Refusal } from './refusal';
import type { Service } from './service';
import { sharedStories, storyIn } from './stories';
import type { StoryReading } from './storyReadings';
import { signedIn } from './tokens';

/** The app waits 25 seconds for an answer. */
const longestWait = 18_000;
const day = 86_400_000;

/** The published identity of a recording, for apps that prove what they keep. */
const contractOf = (key: string, text: string, { audio, duration }: StoryReading, url: string, now: Date) => ({
  contractVersion: 'story_narration.v2',
  timing: 'unverified',
  textSha256: sha256Utf8(text),
  recording: {
    id: key.slice(0, 32).replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-'),
    sha256: sha256Bytes(audio),
    byteLength: audio.length,
    mimeType: 'audio/mpeg',
    durationSeconds: duration,
    voiceVersion: 'unknown',
    provenance: { source: 'unverified-existing-chunks', assembly: 'ffmpeg-concat-copy.v1', version: 'narration-publication.v1' },
    durationBasis: 'mp3-container',
    encoderDelayCorrectionSeconds: null,
    url,
    urlExpiresAt: new Date(now.getTime() + day).toISOString(),
  },
  alignment: null,
});

/** The voice of each story: made when it is first asked for, then always the same. */
export function narration(service: Service) {
  const { store, readings, settings, now } = service;
  const routes = new Hono();
  /** Whatever was given an address. */
  const open = new Map<string, Promise<StoryReading>>();

  function storyOf(c: Context, kind: string, id: string) {
    const { family } = signedIn(store, c.req.header('Authorization'));
    const builtIn = findStoryById(id);
    // The lists are skipped only when request and story both say builtin. Otherwise the id is
    // looked up among the family's or the shared stories, though a built-in story's own paragraphs
    // still go before the text found there.
    if (builtIn && kind === 'builtin' && builtIn.narrationKind === kind) return { pages: builtIn.paragraphs, language: 'en' } as const;
    const { text, language } = storyIn(kind === 'family' ? family.stories : kind === 'community' ? sharedStories(service) : [], id);
    return { pages: builtIn?.paragraphs ?? storyChunks(text), language };
  }

  // Players send no session: whoever may hear a recording was told its address, which nobody can guess.
  routes.get('/audio/:file', async (c) => {
    const reading = open.get(c.req.param('file').replace(/\.mp3$/, ''));
    if (!reading) throw new Refusal(404, 'recording_not_found');
    const { audio } = await reading;
    // A form such as bytes=-500 does not match and gets the whole recording with status 200.
    const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(c.req.header('Range') ?? '') ?? [];
    const start = Number(from ?? 0);
    // A range names its last byte, while end lies one past it. Of 1000 bytes, 900-1999 gives 900
    // up to 1000: 100 bytes, told as 900-999/1000.
    const end = Math.min(audio.length, to ? Number(to) + 1 : audio.length);
    // Catches a start beyond the recording, a range the wrong way round and an empty recording.
    if (start >= end) return c.body(null, 416, { 'Content-Range': `bytes */${audio.length}` });
    return c.body(new Uint8Array(audio.subarray(start, end)), from === undefined ? 200 : 206, {
      'Content-Type': 'audio/mpeg',
      'Content-Length': `${end - start}`,
      'Accept-Ranges': 'bytes',
      'Cache-Control': 'private, max-age=86400',
      ...(from !== undefined && { 'Content-Range': `bytes ${start}-${end - 1}/${audio.length}` }),
    });
  });

  // This pattern matches addresses under /audio/ too, so it has to be registered after the audio
  // route.
  routes.get('/:kind/:id', async (c) => {
    const { kind, id } = c.req.param();
    const { pages, language } = storyOf(c, kind, id);
    const { revision, reading } = readings(pages, language);
    // The same story and revision lead to the same address again, a new revision to another.
    const key = createHmac('sha256', store.kept.secret).update(`${kind}/${id}/${revision}`).digest('hex');
    const text = pages.join(' ');
    const record = { storyKind: kind, storyId: id, language, revision, text, units: pages, narrator: 'pelu', voiceId: narratorVoice };

    const waiting = new AbortController();
    const heard = await Promise.race([
      reading.catch(() => 'failed' as const),
      wait(longestWait, 'processing' as const, { signal: waiting.signal }),
    ]);
    // Stops the timer if the reading came first. The race already handles that promise, so its
    // rejection on abort does not surface as an unhandled one.
    waiting.abort();
    // A string is failed or processing. A reading that is still being made is not cancelled by
    // this reply.
    if (typeof heard === 'string') return c.json({ ...record, status: heard });
    open.set(key, reading);

    const url = `${askedAddress(c).origin}/api/narration/audio/${key}.mp3`;
    const { duration, words } = heard;
    const published = settings.publishedStories.includes(id);
    // The contract is spread last, so for a published story its timing, unverified, replaces
    // aligned.
    return c.json({ ...record, status: 'ready', url, duration, words, timing: 'aligned', ...(published && contractOf(key, text, heard, url, now())) });
  });

  return routes;
}
