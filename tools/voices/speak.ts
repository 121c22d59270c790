/** Turns a line of text into speech, in the voice of a companion. */
import ESpeakNg from 'espeak-ng';
import { soften } from './soften';
import { spokenNames, voices, type Speaker, type SpokenLanguage, type Voice } from './voices';

export const speechRate = 44_100;

const variantFile = '/usr/local/share/espeak-ng-data/voices/!v/companion';
// Only languages named by their own file take on a companion's voice: "en" does, "en-gb" does not.
const accents: Record<SpokenLanguage, string> = { en: 'en', hi: 'hi' };

const variant = ({ melody, head, breath }: Voice) =>
  [
    'language variant',
    'name companion',
    'gender female',
    `pitch ${melody.join(' ')}`,
    'flutter 2',
    'roughness 0',
    ...[0, 1, 2, 3, 4, 5].map((formant) => `formant ${formant} ${formant ? head : 104} ${formant < 3 ? 88 : 105} 150`),
    `breath 0 ${breath} ${breath} ${breath} ${breath} ${breath} 0 ${breath}`,
    'stressAdd 0 0 -10 -10 0 0 10 40',
    '',
  ].join('\n');

const names = new RegExp(`\\b(${Object.keys(spokenNames).join('|')})\\b`, 'gi');

/** What the speech program itself says, at half the speech rate. */
export async function plainSpeech(text: string, speaker: Speaker, language: SpokenLanguage, options: readonly string[] = []) {
  const voice = voices[speaker];
  const spelled = language === 'en' ? text.replace(names, (name) => `[[${spokenNames[name.toLowerCase()]}]]`) : text;
  const program = await ESpeakNg({
    // The text comes after "--", so that one beginning with a hyphen is not taken for an option.
    arguments: ['-w', 'line.wav', '-v', `${accents[language]}+companion`, '-s', String(voice.speed), '-g', '1', ...options, '--', spelled],
    onRuntimeInitialized() {
      this.FS.writeFile(variantFile, variant(voice));
    },
    print: () => {},
    printErr: () => {},
  });
  const wave = program.FS.readFile('line.wav');
  const header = 44;
  const samples = new Int16Array(wave.buffer.slice(wave.byteOffset + header, wave.byteOffset + wave.byteLength));
  return Float32Array.from(samples, (sample) => sample / 32_768);
}

export const isQuiet = (sample: number) => Math.abs(sample) < 0.004;

/** Leaves a breath of silence on either side. */
function trimmed(samples: Float32Array) {
  const first = samples.findIndex((sample) => !isQuiet(sample));
  const last = samples.findLastIndex((sample) => !isQuiet(sample));
  return samples.slice(Math.max(0, first - 0.05 * speechRate), last + 0.16 * speechRate);
}

/** The samples of a spoken line, at `speechRate`. */
export const speak = async (text: string, speaker: Speaker, language: SpokenLanguage) =>
  trimmed(soften(await plainSpeech(text, speaker, language)));
