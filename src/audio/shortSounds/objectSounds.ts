/** What a thing in a scene answers when a child touches it. These sounds never wait for the speaker and never disturb a voice. */
import type { AudioPlayer, AudioStatus } from 'expo-audio';

export type SoundKind = 'tap' | 'seed' | 'flower' | 'bird' | 'wood' | 'water';

/** The first row with a part of the thing's name, or its emoji, decides. */
const kinds: readonly (readonly [SoundKind, ...string[]])[] = [
  ['bird', 'bird', '🐦', 'chick'],
  ['seed', 'seed', '🌱'],
  ['flower', 'flower', '🌼', '🌸', '🌻', 'leaf', 'tree'],
  ['wood', 'block', 'shell', 'stone', 'wood'],
  ['water', 'water', 'rain', '💧'],
];

export const objectSoundKind = (name: string): SoundKind =>
  kinds.find(([, ...parts]) => parts.some((part) => name.includes(part)))?.[0] ?? 'tap';

const longestMs = 900;

type Player = Pick<AudioPlayer, 'volume' | 'play' | 'pause' | 'remove' | 'release'> & {
  addListener(event: 'playbackStatusUpdate', listen: (status: AudioStatus) => void): { remove(): void };
};

interface ObjectSounds<Kind> {
  active: () => boolean;
  /** Takes the speaker if it is free at once. */
  acquire: () => (() => void) | null;
  create: (kind: Kind) => Player;
}

export function createObjectSoundFeedback<Kind = SoundKind>({ active, acquire, create }: ObjectSounds<Kind>) {
  let stopCurrent = () => {};

  return {
    /** True when a sound began. */
    play(kind: Kind) {
      if (!active()) return false;
      stopCurrent();
      const release = acquire();
      if (!release) return false;
      const endings: (() => void)[] = [release];
      const stop = () => {
        if (stopCurrent === stop) stopCurrent = () => {};
        for (const end of endings.splice(0).reverse()) {
          try {
            end();
          } catch {
            // A player that is gone already is what is wanted.
          }
        }
      };
      stopCurrent = stop;
      try {
        const player = create(kind);
        endings.push(() => player.release(), () => player.remove(), () => player.pause());
        player.volume = 0.7;
        const listener = player.addListener('playbackStatusUpdate', (status) => {
          if (status.didJustFinish || status.error || status.mediaServicesDidReset) stop();
        });
        const timer = setTimeout(stop, longestMs);
        endings.push(() => listener.remove(), () => clearTimeout(timer));
        player.play();
        return true;
      } catch {
        stop();
        return false;
      }
    },
    stop: () => stopCurrent(),
  };
}
