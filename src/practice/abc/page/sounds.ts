/*
 * Gives the book its speaker: words, noises and a looping tune, in two groups so that a silence
 * can cut the book's sounds and let the music go on. follow keeps the tune in step with what may
 * sound, and then tells the book that it can be heard.
 */
import { createSpeaker, type Voice } from '../../../lib/page/speaker';
import type { Speaker } from './book';
import { seam, tuneSeconds } from './tune';

interface Parts {
  /** Recordings by name, as Base64 texts. */
  recordings: Readonly<Record<string, string>>;
  /** Whether anything may sound now. */
  runs(): boolean;
  onAwake(): void;
}

const musicVolume = { first: 0.19, alone: 0.28, underWords: 0.07 };

/** The sounds of the book, above a tune that never ends. */
export function createSounds({ recordings, runs, onAwake }: Parts) {
  const { wake, warm, play, hush, isAwake, now } = createSpeaker({ recordings, mayHear: runs, changed: follow });
  let round = 0;
  let music: Voice | undefined;

  function follow() {
    if (!isAwake() || !runs()) {
      music?.stop();
      music = undefined;
      return;
    }
    // Kept if it already plays, since every touch comes through here.
    music ??= play('music', { group: 'music', volume: musicVolume.first, loops: true, part: () => ({ from: seam, lasts: tuneSeconds }) });
    onAwake();
  }

  const speaker: Speaker = {
    get isAwake() {
      return isAwake();
    },
    get round() {
      return round;
    },
    now: () => now() * 1000,
    has: (key) => key in recordings,
    say(key, begun) {
      play(key, {
        group: 'book',
        volume: 0.9,
        began(lasts) {
          music?.setVolume(musicVolume.underWords, 0.03);
          begun(lasts * 1000);
        },
        ended: () => music?.setVolume(musicVolume.alone, 0.23),
      });
    },
    // Dropped while silent, not kept for later: a late noise would miss its picture.
    play: (key, volume) => void (isAwake() && play(key, { group: 'book', volume })),
    hush() {
      music?.setVolume(musicVolume.alone, 0.12);
      round += 1;
      hush('book');
    },
  };
  return {
    speaker,
    /** Called in every touch, and whenever what may run has changed. */
    wake() {
      wake();
      warm(Object.keys(recordings));
      // Needed even when the speaker's state is unchanged, because runs may have changed.
      follow();
    },
  };
}
