import { createSpeaker, type Voice } from '../../../lib/page/speaker';
import type { soundingLoops } from '../loops';
import { clips, flowing, type Clip } from '../sounds';

interface Parts {
  /** Recordings by name, as Base64 texts. */
  recordings: Readonly<Partial<Record<Clip, string>>>;
  isActive(): boolean;
  /** What should go round at this moment. */
  loops(): ReturnType<typeof soundingLoops>;
}

const shotsAtOnce = 5;
/** A recording that goes round has no beginning of its own: it may be entered anywhere behind its silence. */
const seam = 0.15;

/** What is heard of the house. */
export function createSoundscape({ recordings, isActive, loops }: Parts) {
  let muted = false;
  const mayHear = () => !muted && isActive();
  const { wake, play, voices, hush, suspend } = createSpeaker({ recordings, mayHear, volume: 0.73, softens: { threshold: -13, ratio: 5 } });
  const running = new Map<string, { clip: Clip; voice: Voice }>();

  const flow = (clip: Clip) => ({ from: seam, lasts: clips[clip] });

  function goRound(key: string, clip: Clip, volume: number) {
    const now = running.get(key);
    if (now?.clip === clip) return now.voice.setVolume(volume, 0.05);
    now?.voice.stop();
    running.delete(key);
    const voice = play(clip, { volume, loops: true, part: () => flow(clip), failed: () => running.delete(key) });
    if (voice) running.set(key, { clip, voice });
  }

  /** Brings everything that runs, flows or sings in line with the house and with where the child looks. */
  function refresh() {
    const wanted = mayHear() ? loops() : new Map<string, never>();
    for (const [key, { voice }] of running) {
      if (wanted.has(key)) continue;
      voice.stop();
      running.delete(key);
    }
    for (const [key, { clip, level }] of wanted) goRound(key, clip, level);
  }

  function silence() {
    running.clear();
    hush();
  }

  return {
    unlock: wake,
    play(clip: Clip, volume = 0.72) {
      const shots = voices('shots');
      if (shots.length >= shotsAtOnce) shots[0]!.stop();
      // What flows would break off in full flow.
      play(clip, { group: 'shots', volume, ...(flowing.has(clip) && { part: () => flow(clip), edges: [0, 0.25] }) });
    },
    refresh,
    mute(isMuted: boolean) {
      muted = isMuted;
      if (muted) return silence();
      wake();
      refresh();
    },
    suspend() {
      silence();
      suspend();
    },
  };
}

export type Soundscape = ReturnType<typeof createSoundscape>;
