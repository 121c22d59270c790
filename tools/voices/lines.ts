/** Everything that is spoken from recordings, by the file under `assets/audio` that holds it. */
import { alphabetLines } from '../../src/audio/alphabetLines';
import { WELCOME_PARTS } from '../../src/welcome/welcomeSequence';
import type { Speaker, SpokenLanguage } from './voices';

export interface Line {
  file: string;
  text: string;
  speaker: Speaker;
  language: SpokenLanguage;
}

export const lines: readonly Line[] = [
  ...WELCOME_PARTS.map(({ id, words }): Line => ({ file: `welcome/${id}`, text: words, speaker: 'pelu', language: 'en' })),
  ...alphabetLines.map(({ file, language, text }): Line => ({ file: `alphabet/${file}`, text, speaker: 'pelu', language })),
];
