/** Speaks English: sentence by sentence, each with a melody of its own and the exact time of every word. */
import { sum } from '../../src/lib/sum';
import { bend, type Span } from './bend';
import { runEnglishProgram } from './englishProgram';
import { pronunciations, respelled } from './englishWords';
import { melody, type Sound, type SpokenWord } from './melody';
import { resample } from './resample';
import { widened, type Filter } from './soften';
import { samplesOf, speechRate, type Speech, type WordTime } from './speech';
import type { Voice } from './voices';

/** The program hums: it is too loud at the voice's own pitch. */
export const englishTone: readonly Filter[] = [
  ['highpass', 90],
  ['peak', 230, -8, 0.9],
];

const programRate = 16_000;
const voiceless = new Set('pau p t k f th s sh ch hh'.split(' '));

const programOptions = ['-voice', 'slt', '-add_lex', 'words'];

/** How many sounds a word has, said alone: where each begins in a sentence follows from that. */
const lengths = new Map<string, number>();
function countSounds(word: string) {
  const known = lengths.get(word);
  if (known !== undefined) return known;
  const hurried = ['-s', 'duration_stretch=0.1', '-ps', '-t', word, '-o', 'none'];
  const count = word ? (runEnglishProgram([...programOptions, ...hurried], pronunciations).printed.match(/\b(?!pau\b)\w+/g) ?? []).length : 0;
  lengths.set(word, count);
  return count;
}

function soundsIn(printed: string): Sound[] {
  let start = 0;
  return printed.trim().split(/\s+/).map((sound) => {
    const [name, time] = sound.split(':');
    const end = Number(time);
    const heard = { name: name!, start, end };
    start = end;
    return heard;
  });
}

/** The words of a sentence as they are heard. */
function wordsIn(sentence: string, sounds: readonly Sound[]): SpokenWord[] {
  const spoken = sounds.filter(({ name }) => name !== 'pau');
  const written = sentence.split(/\s+/);
  const counts = respelled(sentence).split(/\s+/).map((word) => countSounds(word.replace(/^\W+|\W+$/g, '')));
  const scale = spoken.length / sum(counts);
  let place = 0;
  return written.map((text, index) => {
    const start = place;
    place += counts[index]!;
    return { text, sounds: spoken.slice(Math.round(start * scale), Math.round(place * scale)) };
  });
}

/** One sentence, as if the speaker were a little bigger or smaller than the recorded woman. */
function speakSentence(sentence: string, { pitch, head, pace, life }: Voice) {
  const manner = {
    int_f0_target_mean: pitch / head,
    int_f0_target_stddev: (pitch / head) * 0.14 * life,
    duration_stretch: head / pace,
  };
  const { printed, written } = runEnglishProgram(
    [...programOptions, ...Object.entries(manner).flatMap(([name, value]) => ['--setf', `${name}=${value}`]), '-psdur', '-t', respelled(sentence), '-o', 'line.wav'],
    pronunciations,
  );
  const samples = resample(samplesOf(written), (programRate * head) / speechRate);
  const sounds = soundsIn(printed).map(({ name, start, end }) => ({ name, start: start / head, end: end / head }));
  const words = wordsIn(sentence, sounds);
  const voiced: Span[] = [];
  for (const { name, start, end } of sounds) {
    if (voiceless.has(name)) continue;
    const [from, to] = [Math.round(start * speechRate), Math.round(end * speechRate)];
    const before = voiced.at(-1);
    if (before?.to === from) before.to = to;
    else voiced.push({ from, to });
  }
  const curve = melody(words);
  return { samples: bend(samples, voiced, speechRate / pitch, (place) => 2 ** ((life * curve(place / speechRate)) / 12)), words };
}

/** A moment's rise and fall at both ends: a sound that is cut would click. */
function faded(samples: Float32Array) {
  const edge = 0.01 * speechRate;
  return samples.map((sample, index) => sample * Math.min(1, index / edge, (samples.length - 1 - index) / edge));
}

function joined(pieces: readonly Float32Array[]) {
  const whole = new Float32Array(pieces.reduce((sum, { length }) => sum + length, 0));
  let place = 0;
  for (const piece of pieces) {
    whole.set(piece, place);
    place += piece.length;
  }
  return whole;
}

/** Between two sentences, so that a child can follow. */
const pause = 0.32;
/** A sound begins a little before its time and rings on after it. */
const [rise, ring] = [0.02, 0.05];

export function speakEnglish(line: string, voice: Voice): Speech {
  const times: WordTime[] = [];
  const pieces: Float32Array[] = [];
  let clock = 0;
  for (const sentence of line.split(/(?<=[.!?…]["”’]*)\s+/)) {
    const { samples, words } = speakSentence(sentence, voice);
    const sounds = words.flatMap((word) => word.sounds);
    const start = (sounds[0]?.start ?? 0) - rise;
    const end = (sounds.at(-1)?.end ?? 0) + ring;
    const shift = clock - start;
    for (const word of words) {
      // A mark that stands alone is no sound.
      const before = times.at(-1)?.end ?? 0;
      times.push({ start: word.sounds[0] ? word.sounds[0].start + shift : before, end: word.sounds[0] ? word.sounds.at(-1)!.end + shift : before });
    }
    const piece = faded(samples.slice(Math.round(start * speechRate), Math.round(end * speechRate)));
    pieces.push(piece, new Float32Array(pause * speechRate));
    clock += piece.length / speechRate + pause;
  }
  return { samples: widened(joined(pieces.slice(0, -1))), words: times };
}
