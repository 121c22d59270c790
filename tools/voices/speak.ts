/** Turns a line of text into speech, in the voice of a companion. */
import { createHash } from 'node:crypto';
import type { WordTiming } from '../../src/audio/lesson/wordTiming';
import { englishTone, speakEnglish } from './english';
import { reading } from './englishWords';
import { hindiManner, hindiTone, speakHindi } from './hindi';
import { respelledHindi } from './hindiWords';
import { soften, type Filter } from './soften';
import { speechRate } from './speech';
import { isNurseryLine, spokenText } from './spokenText';
import { voices, type Speaker, type SpokenLanguage, type Voice } from './voices';

/** To be raised when speech is made in another way, so that everything is recorded anew. */
const edition = 1;

/** In seconds. Some players swallow the first moment, and a child needs one between two sentences. */
const silence = { lead: 0.06, tail: 0.3 };

const digest = (value: unknown) => createHash('sha256').update(JSON.stringify(value)).digest('hex').slice(0, 16);

/** Changes whenever a companion would sound different. */
export const voiceRevision = (speaker: Speaker) =>
  digest([edition, voices[speaker], hindiManner(voices[speaker]), englishTone, hindiTone, silence]);

/** The nursery plan plays its lines as they are recorded, and its children listen more slowly than they see. */
const nurseryPace = 0.86;
const voiceFor = (text: string, speaker: Speaker): Voice =>
  isNurseryLine(text) ? { ...voices[speaker], pace: voices[speaker].pace * nurseryPace } : voices[speaker];

/** Changes whenever this line would sound different. */
export function lineRevision(text: string, speaker: Speaker, language: SpokenLanguage) {
  const line = spokenText(text, language);
  return digest([language === 'en' ? reading(line) : respelledHindi(line), language, voiceRevision(speaker), voiceFor(text, speaker).pace]);
}

export interface SpokenLine {
  /** At `speechRate`. */
  samples: Float32Array;
  words: WordTiming[];
}

export async function speak(text: string, speaker: Speaker, language: SpokenLanguage): Promise<SpokenLine> {
  const line = spokenText(text, language);
  const voice = voiceFor(text, speaker);
  const { samples, words } = language === 'en' ? speakEnglish(line, voice) : await speakHindi(line, voice);
  const shine: Filter = ['peak', 3200, voice.shine, 0.6];
  const sound = soften(samples, [...(language === 'en' ? englishTone : hindiTone), shine]);
  const framed = new Float32Array(sound.length + Math.round((silence.lead + silence.tail) * speechRate));
  framed.set(sound, Math.round(silence.lead * speechRate));
  return {
    samples: framed,
    words: [...text.matchAll(/\S+/g)].map(({ 0: word, index }, place) => ({
      at: index,
      endAt: index + word.length,
      start: words[place]!.start + silence.lead,
      end: words[place]!.end + silence.lead,
    })),
  };
}
