/** Everything that Space World lets be heard: short cues, the creatures' calls, and a quiet bed for each level. */
import { createSpeaker, type Voice } from '../../../lib/page/speaker';
import { startBed } from './beds';
import { callOf } from './calls';
import { CUES } from './cues';
import { hiss, note, type Hiss, type Note } from './notes';

const loudness = 0.8;
/** Until a bed that gives way can't be heard any more, in milliseconds. */
const ebbs = 2500;

type Cues = { [Name in keyof typeof CUES]: (...asked: Parameters<(typeof CUES)[Name]>) => void };

export function createSound({ mayHear }: { mayHear: () => boolean }) {
  const speaker = createSpeaker({ mayHear, volume: loudness, softens: {} });
  let muted = false;
  let bed: Voice | undefined;

  const cues = Object.fromEntries(
    Object.entries(CUES).map(([name, make]) => [name, (...asked: never[]) => void speaker.strike((make as (...asked: never[]) => ReturnType<typeof make>)(...asked))]),
  ) as Cues;

  return {
    ...cues,
    speaker,
    tone: (asked: Note) => void speaker.strike([note(asked)]),
    noise: (asked: Hiss) => void speaker.strike([hiss(asked)]),
    /** Called in every touch: browsers let nothing sound before one. */
    resume: speaker.wake,
    isMuted: () => muted,
    /** What sounds goes on unheard, and is there again at once. */
    setMuted(next: boolean) {
      muted = next;
      speaker.setVolume(muted ? 0 : loudness, 0.05);
    },
    /** A creature's call. */
    voice: (voice: { t: string; f?: number }) => void speaker.strike(callOf(voice)),
    /** What a level sounds like, until another one begins. */
    ambient(kind: string) {
      const last = bed;
      last?.setVolume(0.0001, 0.6);
      if (last) setTimeout(last.stop, ebbs);
      bed = startBed(speaker, kind);
    },
  };
}

export type Sound = ReturnType<typeof createSound>;
