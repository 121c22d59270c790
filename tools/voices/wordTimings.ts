/** When each word of a spoken line is heard. The speech program doesn't say, so the words are measured one by one. */
import type { WordTiming } from '../../src/audio/wordTiming';
import { isQuiet, plainSpeech, speechRate } from './speak';
import { spokenText } from './spokenText';
import type { Speaker, SpokenLanguage } from './voices';

interface Span {
  from: number;
  to: number;
}

/** The stretches of sound that lie further apart than `gap` samples. */
function sounds(samples: Float32Array, gap: number) {
  const spans: Span[] = [];
  samples.forEach((sample, index) => {
    if (isQuiet(sample)) return;
    const last = spans.at(-1);
    if (last && index - last.to < gap) last.to = index;
    else spans.push({ from: index, to: index });
  });
  return spans;
}

const isSpoken = (word: string) => /[\p{L}\p{N}]/u.test(word);

/** How long each word lasts when it is said alone. Punctuation that stands by itself takes a moment too. */
async function wordLengths(words: string[], speaker: Speaker, language: SpokenLanguage) {
  const spoken = words.filter(isSpoken);
  const apart = spoken.map((word) => word.replace(/[<>&]/g, '')).join(' <break time="600ms"/> ');
  const measured = sounds(await plainSpeech(apart, speaker, language, ['-m']), (speechRate / 2) * 0.3).map(({ from, to }) => to - from);
  const lengths = measured.length === spoken.length ? measured : spoken.map((word) => 2 + word.length);
  const shortest = Math.min(...lengths) / 4;
  let next = 0;
  return words.map((word) => (isSpoken(word) ? lengths[next++]! : shortest));
}

/** The line's phrases: its words between one punctuation mark and the next, each with its own stretch of the recording. */
function phrases(words: string[], samples: Float32Array) {
  const ends = words.flatMap((word, index) => (index === words.length - 1 || /[,.;:!?।…—–]["'”’)]*$/.test(word) ? [index + 1] : []));
  const heard = sounds(samples, speechRate * 0.07);
  const whole = { from: heard[0]?.from ?? 0, to: heard.at(-1)?.to ?? 0 };
  const pauses = heard
    .slice(1)
    .map((span, index) => ({ from: heard[index]!.to, to: span.from }))
    .sort((one, other) => other.to - other.from - (one.to - one.from))
    .slice(0, ends.length - 1)
    .sort((one, other) => one.from - other.from);
  if (pauses.length < ends.length - 1) return [{ first: 0, end: words.length, span: whole }];
  return ends.map((end, index) => ({
    first: ends[index - 1] ?? 0,
    end,
    span: { from: pauses[index - 1]?.to ?? whole.from, to: pauses[index]?.from ?? whole.to },
  }));
}

export async function wordTimings(text: string, samples: Float32Array, speaker: Speaker, language: SpokenLanguage): Promise<WordTiming[]> {
  const found = [...text.matchAll(/\S+/g)];
  const words = spokenText(text, language).split(/\s+/);
  const lengths = await wordLengths(words, speaker, language);
  return phrases(words, samples).flatMap(({ first, end, span }) => {
    const scale = (span.to - span.from) / lengths.slice(first, end).reduce((sum, length) => sum + length, 0) / speechRate;
    let clock = span.from / speechRate;
    return found.slice(first, end).map(({ 0: word, index }, place) => {
      const start = clock;
      clock += lengths[first + place]! * scale;
      return { at: index, endAt: index + word.length, start, end: clock };
    });
  });
}
