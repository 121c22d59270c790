/** When each word of a Hindi line is heard. Its program doesn't say, so the words are measured one by one. */
import { sum } from '../../src/lib/sum';
import { speechRate, type WordTime } from './speech';

interface Span {
  from: number;
  to: number;
}

export interface WordMeasure {
  /** Names the voice. */
  speaker: string;
  /** Speaks a text with marked pauses in that voice. */
  say: (marked: string) => Promise<{ samples: Float32Array; rate: number }>;
}

const isQuiet = (sample: number) => Math.abs(sample) < 0.004;

/** The stretches of sound that lie further apart than `gap` samples. */
export function soundsIn(samples: Float32Array, gap: number) {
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

/** In seconds, by speaker and word. */
const known = new Map<string, number>();

/** How long each word lasts when it is said alone. Punctuation that stands by itself takes a moment too. */
async function lengthsOf(words: readonly string[], { speaker, say }: WordMeasure) {
  const keyOf = (word: string) => `${speaker}/${word}`;
  const unknown = [...new Set(words.filter((word) => isSpoken(word) && !known.has(keyOf(word))))];
  if (unknown.length) {
    const { samples, rate } = await say(unknown.map((word) => word.replace(/[<>&]/g, '')).join(' <break time="600ms"/> '));
    const measured = soundsIn(samples, 0.3 * rate).map(({ from, to }) => (to - from) / rate);
    unknown.forEach((word, index) => known.set(keyOf(word), measured.length === unknown.length ? measured[index]! : 0.1 + 0.07 * word.length));
  }
  return words.map((word) => known.get(keyOf(word)) ?? 0.05);
}

/** The line's phrases: its words between one punctuation mark and the next, each with its own stretch of the recording. */
function phrases(words: readonly string[], samples: Float32Array) {
  const ends = words.flatMap((word, index) => (index === words.length - 1 || /[,.;:!?।…—–]["'”’)]*$/.test(word) ? [index + 1] : []));
  const heard = soundsIn(samples, 0.07 * speechRate);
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

export async function hindiTimes(line: string, samples: Float32Array, measure: WordMeasure): Promise<WordTime[]> {
  const words = line.split(/\s+/);
  const lengths = await lengthsOf(words, measure);
  return phrases(words, samples).flatMap(({ first, end, span }) => {
    const scale = (span.to - span.from) / sum(lengths.slice(first, end)) / speechRate;
    let clock = span.from / speechRate;
    return lengths.slice(first, end).map((length) => {
      const start = clock;
      clock += length * scale;
      return { start, end: clock };
    });
  });
}
