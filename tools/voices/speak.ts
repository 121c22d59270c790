/** Turns a line of text into speech, in the voice of a companion. */
import { createHash } from 'node:crypto';
import { soften, softening } from './soften';
import { runSpeechProgram } from './speechProgram';
import { spokenText } from './spokenText';
import { pronounced, voices, type Speaker, type SpokenLanguage, type Voice } from './voices';

export const speechRate = 44_100;

/** In samples. Some players swallow the first moment, and a child needs one between two sentences. */
const silence = { lead: 0.06 * speechRate, tail: 0.34 * speechRate };

const variantFile = '/usr/local/share/espeak-ng-data/voices/!v/companion';
// Only languages named by their own file take on a companion's voice: "en" does, "en-gb" does not.
// English words are short, so that the same speed would crowd more of them into a breath.
const accents: Record<SpokenLanguage, { name: string; pace: number }> = { en: { name: 'en', pace: 0.95 }, hi: { name: 'hi', pace: 1.07 } };

/** A woman's resonances: their place in percent of a man's, their strength and their width. */
const resonances = [
  [105, 80, 150],
  [110, 80, 150],
  [110, 70, 150],
  [110, 70, 150],
  [115, 80, 200],
  [115, 80, 100],
  [110, 70, 150],
  [110, 70, 100],
  [110, 70, 150],
] as const;

const variant = ({ melody, head, breath }: Voice) =>
  [
    'language variant',
    'name companion',
    'gender female',
    `pitch ${melody.join(' ')}`,
    'flutter 2',
    'roughness 0',
    ...resonances.map(([place, strength, width], index) => `formant ${index} ${Math.round(place * head)} ${strength} ${width}`),
    'stressAdd 0 0 -10 -10 0 0 10 40',
    `breath ${[0, 4, 6, 6, 6, 6, 0, 10].map((air) => Math.round(air * breath)).join(' ')}`,
    'breathw 150 150 200 200 400 400 600 600',
    // Soft vowels and distinct consonants.
    'voicing 75',
    'consonants 150 150',
    '',
  ].join('\n');

const digest = (value: unknown) => createHash('sha256').update(JSON.stringify(value)).digest('hex').slice(0, 16);

/** Changes whenever a companion would sound different. */
export const voiceRevision = (speaker: Speaker) => digest([variant(voices[speaker]), voices[speaker].speed, accents, softening, silence]);

const words = new RegExp(`\\b(${Object.keys(pronounced).join('|')})((?:’?s)?)\\b`, 'gi');

const spelled = (spoken: string, language: SpokenLanguage) =>
  language === 'en'
    ? spoken.replace(words, (_, word: string, ending: string) => `[[${pronounced[word.toLowerCase()]}${ending && 'z'}]]`)
    : spoken;

/** Changes whenever this line would sound different. */
export const lineRevision = (text: string, speaker: Speaker, language: SpokenLanguage) =>
  digest([spelled(spokenText(text, language), language), language, voiceRevision(speaker)]);

/** What the speech program itself says, at half the speech rate. */
export async function plainSpeech(spoken: string, speaker: Speaker, language: SpokenLanguage, options: readonly string[] = []) {
  const voice = voices[speaker];
  const { name, pace } = accents[language];
  const files = await runSpeechProgram(
    // The text comes after "--", so that one beginning with a hyphen is not taken for an option.
    ['-w', 'line.wav', '-v', `${name}+companion`, '-s', String(Math.round(voice.speed * pace)), '-g', '2', ...options, '--', spelled(spoken, language)],
    (folder) => folder.writeFile(variantFile, variant(voice)),
  );
  const wave = files.readFile('line.wav');
  const header = 44;
  const samples = new Int16Array(wave.buffer.slice(wave.byteOffset + header, wave.byteOffset + wave.byteLength));
  return new Float32Array(samples).map((sample) => sample / 32_768);
}

export const isQuiet = (sample: number) => Math.abs(sample) < 0.004;

function framed(samples: Float32Array) {
  const { lead, tail } = silence;
  const first = samples.findIndex((sample) => !isQuiet(sample));
  const last = samples.findLastIndex((sample) => !isQuiet(sample));
  const line = new Float32Array(lead + last - first + tail);
  line.set(samples.subarray(Math.max(0, first - lead), last + tail), Math.max(0, lead - first));
  return line;
}

/** The samples of a spoken line, at `speechRate`. */
export const speak = async (text: string, speaker: Speaker, language: SpokenLanguage) =>
  framed(soften(await plainSpeech(spokenText(text, language), speaker, language)));
