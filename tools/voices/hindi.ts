/** Speaks Hindi. Its program is a speaking machine of the old kind, which takes a voice by its numbers. */
import { runHindiProgram } from './hindiProgram';
import { hindiTimes, soundsIn, type WordMeasure } from './hindiTimes';
import { respelledHindi } from './hindiWords';
import { resample } from './resample';
import type { Filter } from './soften';
import { samplesOf, speechRate, type Speech } from './speech';
import type { Voice } from './voices';

/** The program is as loud at 1 to 5 kHz as at the voice's own pitch, which is its buzz; people's speech falls off. */
export const hindiTone: readonly Filter[] = [
  ['highpass', 90],
  ['peak', 1080, -7.5, 0.9],
  ['peak', 3800, -12, 1.6],
  ['lowpass', 9500],
  // They leave every tone as loud as it was, but no longer in step with the others, which rattles.
  ['allpass', 400],
  ['allpass', 900],
  ['allpass', 2000],
];

const programRate = 22_050;

const variantFile = '/usr/local/share/espeak-ng-data/voices/!v/companion';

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

const variant = ({ pitch, head, life }: Voice) =>
  [
    'language variant',
    'name companion',
    'gender female',
    `pitch ${Math.round(pitch * 0.66)} ${Math.round(pitch * (0.66 + 0.62 * life))}`,
    'flutter 2',
    'roughness 0',
    ...resonances.map(([place, strength, width], index) => `formant ${index} ${Math.round(place * head)} ${strength} ${width}`),
    'stressAdd 0 0 -10 -10 0 0 10 40',
    'breath 0 2 3 3 3 3 0 5',
    'breathw 150 150 200 200 400 400 600 600',
    // Soft vowels and distinct consonants.
    'voicing 75',
    'consonants 150 150',
    '',
  ].join('\n');

/** What the program is told about a speaker. */
export const hindiManner = (voice: Voice) => ({ variant: variant(voice), speed: Math.round(168 * voice.pace) });

async function say(line: string, voice: Voice, options: readonly string[] = []) {
  const { variant, speed } = hindiManner(voice);
  const files = await runHindiProgram(
    // The text comes after "--", so that one beginning with a hyphen is not taken for an option.
    ['-w', 'line.wav', '-v', 'hi+companion', '-s', String(speed), '-g', '2', ...options, '--', respelledHindi(line)],
    (folder) => folder.writeFile(variantFile, variant),
  );
  return samplesOf(files.readFile('line.wav'));
}

/** `line` is in Devanagari. */
export async function speakHindi(line: string, voice: Voice): Promise<Speech> {
  const whole = await say(line, voice);
  const sounds = soundsIn(whole, whole.length);
  const samples = resample(whole.slice(sounds[0]?.from, sounds[0]?.to), programRate / speechRate);
  const measure: WordMeasure = {
    speaker: JSON.stringify(voice),
    say: async (marked) => ({ samples: await say(marked, voice, ['-m']), rate: programRate }),
  };
  return { samples, words: await hindiTimes(line, samples, measure) };
}
