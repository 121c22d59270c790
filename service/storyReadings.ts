/** Whole stories read aloud: sentence by sentence, with a breath between two pages. */
import { randomUUID } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { setImmediate as breathe } from 'node:timers/promises';
import type { WordTiming } from '../src/audio/lesson/wordTiming';
import { hasWords } from '../src/lib/hasWords';
import { sha256Utf8 } from '../src/lib/sha256';
import { describeMp3, encodeMp3 } from '../tools/mp3';
import { tongueOfText } from '../tools/voices/latinHindi';
import { clipKey, createRecordings, type Recordings } from './recordings';

const speaker = 'pelu';
/** Enough for a voice, and phones keep the longest story that a parent may write. */
const kilobits = 64;
const silence = encodeMp3(new Float32Array(0.5 * 44_100), 44_100, kilobits);

/** Where the voice takes a breath: after a sentence, and after each line of a rhyme. */
const breaths = /(?<=[.!?।…]["”’]*)\s+|\s*\n\s*/g;

interface Sentence {
  text: string;
  /** Its place in the page. */
  at: number;
}

/** A mark that stands alone belongs to what was said before it. */
function sentencesOf(page: string): Sentence[] {
  const sentences: Sentence[] = [];
  let at = 0;
  for (const { 0: space, index } of [...page.matchAll(breaths), { 0: '', index: page.length }]) {
    const last = sentences.at(-1);
    if (last && !hasWords(page.slice(at, index))) last.text = page.slice(last.at, index);
    else sentences.push({ text: page.slice(at, index), at });
    at = index + space.length;
  }
  return sentences;
}

export interface StoryReading {
  audio: Buffer;
  duration: number;
  words: WordTiming[];
}

/** Changes with every word of a story, and with the voice. */
const revisionOf = (pages: readonly string[], language: 'en' | 'hi') =>
  sha256Utf8(JSON.stringify(pages.map((page) => sentencesOf(page).map(({ text, at }) => [at, clipKey({ text, speaker, language })]))));

async function readStory(recordings: Recordings, pages: readonly string[], language: 'en' | 'hi'): Promise<StoryReading> {
  const clips: Buffer[] = [];
  const words: WordTiming[] = [];
  let duration = 0;
  let pageAt = 0;
  const add = (clip: Buffer) => {
    clips.push(clip);
    duration += describeMp3(clip).seconds;
  };
  for (const [index, page] of pages.entries()) {
    if (index) add(silence);
    for (const { text, at: place } of sentencesOf(page)) {
      const line = { text, speaker, language } as const;
      const spoken = await (recordings.saved(line) ?? recordings.speak(line));
      words.push(
        ...spoken.words.map(({ at, endAt, start, end }) => ({
          at: pageAt + place + at,
          endAt: pageAt + place + endAt,
          start: start + duration,
          end: end + duration,
        })),
      );
      add(Buffer.from(spoken.base64, 'base64'));
      // Speaking keeps the whole service busy; others come in between.
      await breathe();
    }
    pageAt += page.length + 1;
  }
  return { audio: Buffer.concat(clips), duration, words };
}

/** Each story is read once and kept, in the folder if there is one. Several services may share it. */
export function createReadings(folder?: string, recordings: Recordings = createRecordings(undefined, kilobits)) {
  const known = new Map<string, Promise<StoryReading>>();

  async function kept(revision: string): Promise<StoryReading | null> {
    if (!folder) return null;
    try {
      const [audio, times] = await Promise.all(['mp3', 'json'].map((ending) => readFile(join(folder, `${revision}.${ending}`))));
      return { ...JSON.parse(times!.toString()), audio: audio! };
    } catch {
      return null;
    }
  }

  async function keep(revision: string, { audio, ...times }: StoryReading) {
    if (!folder) return;
    await mkdir(folder, { recursive: true });
    for (const [ending, content] of [['mp3', audio], ['json', JSON.stringify(times)]] as const) {
      const half = join(folder, randomUUID());
      await writeFile(half, content);
      await rename(half, join(folder, `${revision}.${ending}`));
    }
  }

  async function make(revision: string, pages: readonly string[], language: 'en' | 'hi') {
    const earlier = await kept(revision);
    if (earlier) return earlier;
    const reading = await readStory(recordings, pages, language);
    await keep(revision, reading);
    return reading;
  }

  return function read(pages: readonly string[], written: 'en' | 'hi') {
    // Families write Hindi under any heading, and in any letters.
    const language = tongueOfText(pages.join(' ')) ?? written;
    const revision = revisionOf(pages, language);
    let reading = known.get(revision);
    if (!reading) {
      reading = make(revision, pages, language);
      known.set(revision, reading);
      reading.catch(() => known.delete(revision));
    }
    return { revision, reading };
  };
}

export type Readings = ReturnType<typeof createReadings>;
