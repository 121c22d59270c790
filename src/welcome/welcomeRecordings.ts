/*
 * Ties each welcome part's id to its bundled recording; the Record type demands an entry for every
 * id.
 */
import type { WelcomePart } from './welcomeSequence';

export const WELCOME_RECORDINGS: Record<WelcomePart['id'], number> = {
  hello: require('../../assets/audio/welcome/hello.mp3'),
  explore: require('../../assets/audio/welcome/explore.mp3'),
};
