/** Everything that is spoken from recordings, by the file under `assets/audio` that holds it. */
import { WELCOME_PARTS } from '../../src/welcome/welcomeSequence';
import type { Speaker, SpokenLanguage } from './voices';

export interface Line {
  file: string;
  text: string;
  speaker: Speaker;
  language: SpokenLanguage;
}

export const lines: readonly Line[] = WELCOME_PARTS.map(({ id, words }) => ({
  file: `welcome/${id}`,
  text: words,
  speaker: 'pelu',
  language: 'en',
}));
