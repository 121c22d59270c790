/** When each word of a Hindi line is heard. Its program doesn't say, so the words are measured one by one. */
import { speechRate, type WordTime } from './speech';

interface Span {
  from: number;
  to: number;
}

const isQuiet = (sample: number) => Math.abs(sample) < 0.004;

/** The stretches of sound that lie further apart than `gap` seconds. */
export function soundsIn(samples: Float32Array, gap: number) {
  const spans: Span[] = [];
  samples.forEach((sample, index) => {
    if (isQuiet(sample)) return;
    const last = spans.at(-1);
    if (last && index - last.to < gap * speechRate) last.to = index;
    else spans.push({ from: index, to: index });
  });
  return spans;
}

const isSpoken = (word: string) => /[\p{L}\p{N}]/u.test(word);

/** How long each word lasts when it is said alone. Punctuation that stands by itself takes a moment too. */
async function lengthsOf(words: readonly string[], say: (marked: string) => Promise<Float32Array>) {
  const spoken = words.filter(isSpoken);
  const apart = spoken.map((word) => word.replace(/[<>&]/g, '')).join(' <break time="600ms"/> ');
  const measured = soundsIn(await say(apart), 0.3).map(({ from, to }) => to - from);
  const lengths = measured.length === spoken.length ? measured : spoken.map((word) => 2 + word.length);
  const shortest = Math.min(...lengths) / 4;
  let next = 0;
  return words.map((word) => (isSpoken(word) ? lengths[next++]! : shortest));
}

/** The line's phrases: its words between one punctuation mark and the next, each with its own stretch of the recording. */
function phrases(words: readonly string[], samples: Float32Array) {
  const ends = words.flatMap((word, index) => (index === words.length - 1 || /[,.;:!?।…—–]["'”’)]*$/.test(word) ? [index + 1] : []));
  const heard = soundsIn(samples, 0.07);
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

/** `say` speaks a text with marked pauses in the voice of the line. */
export async function hindiTimes(line: string, samples: Float32Array, say: (marked: string) => Promise<Float32Array>): Promise<WordTime[]> {
  const words = line.split(/\s+/);
  const lengths = await lengthsOf(words, say);
  return phrases(words, samples).flatMap(({ first, end, span }) => {
    const scale = (span.to - span.from) / lengths.slice(first, end).reduce((sum, length) => sum + length, 0) / speechRate;
    let clock = span.from / speechRate;
    return lengths.slice(first, end).map((length) => {
      const start = clock;
      clock += length * scale;
      return { start, end: clock };
    });
  });
}
