import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { WordTiming } from '../src/audio/lesson/wordTiming';
import { sha256Bytes, sha256Utf8 } from '../src/lib/sha256';
import { describeMp3, encodeMp3 } from '../tools/mp3';
import { lines } from '../tools/voices/lines';
import { lineRevision, speak } from '../tools/voices/speak';
import { speechRate } from '../tools/voices/speech';
import type { Speaker, SpokenLanguage } from '../tools/voices/voices';

interface Line {
  text: string;
  speaker: Speaker;
  language: SpokenLanguage;
}

interface Recording {
  base64: string;
  digest: string;
  bytes: number;
  words: WordTiming[];
  /** Spoken for a request, not recorded beforehand. */
  generated: boolean;
}

const recording = (audio: Buffer, words: WordTiming[], generated: boolean): Recording => ({
  base64: audio.toString('base64'),
  digest: sha256Bytes(audio),
  bytes: audio.length,
  words,
  generated,
});

const read = (file: string) => {
  try {
    return readFileSync(file);
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return null;
    throw error;
  }
};

export const clipKey = ({ text, speaker, language }: Line) => sha256Utf8(JSON.stringify([text, lineRevision(text, speaker, language)]));

/** A recording that came with the app, if it is as good as what the service makes. */
function packaged({ text, speaker, language }: Line, kilobits: number) {
  const line = lines.find((one) => one.text === text && one.speaker === speaker && one.language === language);
  const audio = line && read(join(import.meta.dirname, '../assets/audio', `${line.file}.mp3`));
  if (!audio) return undefined;
  const { rate, kilobits: quality, seconds } = describeMp3(audio);
  if (rate !== speechRate || quality !== kilobits) return undefined;
  return async () => {
    // Whoever recorded it, the words come in the same order and roughly the same rhythm.
    const { samples, words } = await speak(text, speaker, language);
    const pace = (seconds * speechRate) / samples.length;
    return recording(audio, words.map((word) => ({ ...word, start: word.start * pace, end: word.end * pace })), false);
  };
}

/** The companions' lines. Recorded ones come first; the others are spoken once and kept, in the folder if there is one. */
export function createRecordings(folder?: string, kilobits = 128) {
  const known = new Map<string, Promise<Recording>>();

  function remember(key: string, made: Promise<Recording>) {
    known.set(key, made);
    made.catch(() => known.delete(key));
    return made;
  }

  function kept(key: string) {
    const text = folder && read(join(folder, `${key}.json`));
    return text ? async () => JSON.parse(text.toString()) as Recording : undefined;
  }

  async function say({ text, speaker, language }: Line, key: string) {
    const { samples, words } = await speak(text, speaker, language);
    const said = recording(encodeMp3(samples, speechRate, kilobits), words, true);
    if (folder) {
      const file = join(folder, `${key}.json`);
      mkdirSync(folder, { recursive: true });
      // Two services that share the folder may write the same line.
      const fresh = `${file}.${process.pid}.new`;
      writeFileSync(fresh, JSON.stringify(said));
      renameSync(fresh, file);
    }
    return said;
  }

  return {
    saved(line: Line) {
      const key = clipKey(line);
      const load = known.has(key) ? undefined : (packaged(line, kilobits) ?? kept(key));
      return load ? remember(key, load()) : known.get(key);
    },
    speak(line: Line) {
      const key = clipKey(line);
      return remember(key, say(line, key));
    },
  };
}

export type Recordings = ReturnType<typeof createRecordings>;
