/** What is heard of the islands, and the voice that tells what to do next. */
import { duradovuSounds } from '../../../../generated/media/duradovuSounds';
import { duradovuVoices } from '../../../../generated/media/duradovuVoices';
import { createSpeaker, type Voice } from '../../../lib/page/speaker';

/**
 * The first six can be played at different rates as well as by name.
 */
export type Instrument = 'glass' | 'santoor' | 'marimba' | 'kalimba' | 'bell' | 'flute';

export type SoundName =
  | Instrument
  | 'sprout' | 'pop' | 'blow' | 'splash' | 'boing' | 'munch' | 'puff' | 'flame' | 'clank' | 'hum' | 'flutter' | 'giggle' | 'peep' | 'curtain'
  | 'croakLow' | 'croakMid' | 'croakHigh' | 'trumpet' | 'peacock' | 'dive' | 'night';

const names = Object.keys(duradovuSounds);
const together = 14;
const roundSeconds = 8;
const loudNight = 0.5;

interface Played {
  volume?: number;
  rate?: number;
  pan?: number;
}

export function createSounds(mayHear: () => boolean, muted: boolean) {
  // The two sets are joined by their property descriptors, because spreading the sets themselves
  // would run any getter in them at once. Where both have the same name, the one from the voices
  // wins.
  const recordings = { ...Object.getOwnPropertyDescriptors(duradovuSounds), ...Object.getOwnPropertyDescriptors(duradovuVoices) };
  const speaker = createSpeaker<string>({
    // Each text is read when it is first heard.
    recordings: Object.defineProperties({}, recordings) as Record<string, string>,
    mayHear: () => mayHear() && !muted,
    volume: 0.85,
    softens: { threshold: -16, ratio: 5 },
  });
  const lastHeard = new Map<string, number>();
  let warming = false;
  let night: Voice | undefined;

  function keepNight() {
    // Asked again with each touch, so a night that still sounds is left alone; a second one would
    // lie over it.
    if (muted || (night && speaker.voices('night').length)) return;
    night = speaker.play('night', { group: 'night', loops: true, volume: loudNight, part: ({ from }) => ({ from, lasts: roundSeconds }) });
  }

  return {
    isMuted: () => muted,
    setMuted(next: boolean) {
      // Changed before anything is called, because mayHear and keepNight look at it: with the old
      // value, keepNight would return without starting the night.
      muted = next;
      if (muted) speaker.hush();
      else {
        speaker.wake();
        keepNight();
      }
    },
    /** Called in every touch. */
    wake() {
      speaker.wake();
      keepNight();
      // While muted, warming stays false, so the first touch after the sound is back still warms
      // the recordings.
      if (warming || muted) return;
      warming = true;
      names.forEach((name, index) => setTimeout(() => speaker.warm([name]), 40 * index));
    },
    play(name: SoundName, { volume = 0.6, rate = 1, pan = 0 }: Played = {}) {
      const now = performance.now();
      // The rate is part of the key, so two pitches of one instrument can sound together, while
      // the same pitch waits 45 milliseconds. A dropped sound leaves lastHeard as it was, so a
      // fast stream thins out instead of falling silent.
      const key = `${name} ${rate}`;
      // Seven berries that land at once are heard as a few.
      if (now - (lastHeard.get(key) ?? -1000) < 45 || speaker.voices().length > together) return;
      lastHeard.set(key, now);
      speaker.play(name, { volume, rate, pan });
    },
    /** Everything else steps back while somebody speaks. */
    say(file: string) {
      speaker.hush('voice');
      night?.setVolume(0.15, 0.1);
      speaker.play(file, { group: 'voice', volume: 1, ended: () => night?.setVolume(loudNight, 0.6) });
    },
    hushVoice() {
      speaker.hush('voice');
      night?.setVolume(loudNight, 0.6);
    },
  };
}

export type Sounds = ReturnType<typeof createSounds>;
