/** What is heard of the garden, from where it comes. */
import { journeySounds } from '../../../../generated/media/journeySounds';
import { clamp } from '../../../lib/clamp';
import { createSpeaker, type Voice } from '../../../lib/page/speaker';
import { engine } from './engine';
import { seen } from './journey';

const names = Object.keys(journeySounds);
/** Whatever order they are struck in, these notes sound well together. */
const scale = [0, 2, 4, 7, 9, 12, 14, 16];
const together = 7;
/** Seconds in which these come round to where they began. */
const rounds = { wind: 2.4, rain: 2, stream: 2.2 };

interface Source {
  x: number;
  y: number;
}

export function createSounds(mayHear: () => boolean) {
  let muted = false;
  const speaker = createSpeaker<string>({ recordings: journeySounds, mayHear: () => mayHear() && !muted, volume: 0.85, softens: { threshold: -16, ratio: 5 } });
  const lastHeard = new Map<string, number>();
  const loops = new Map<string, Voice | undefined>();
  let warming = false;

  /** Where in the window it comes from, and how near: softer towards its edges, and soon nothing beyond them. */
  function jWorldSource({ x, y }: Source) {
    const { left, right, top, bottom } = seen();
    const beyond = Math.max(left - x, x - right, top - y, y - bottom, 0);
    const [across, down] = [(2 * (x - left)) / (right - left) - 1, (2 * (y - top)) / (bottom - top) - 1];
    return { pan: clamp(0.8 * across, -0.8, 0.8), near: Math.max(0, 1 - beyond / 260) / (1 + 0.5 * Math.min(2, across ** 2 + down ** 2)) };
  }

  return {
    jWorldSource,
    /** Called in every touch. The first one reads all sounds, one after another. */
    wake() {
      speaker.wake();
      if (warming) return;
      warming = true;
      names.forEach((name, index) => setTimeout(() => speaker.warm([name]), 60 * index));
    },
    jSound(name: string, { volume = 0.6, note, from }: { volume?: number; note?: number; from?: Source } = {}) {
      if (!(name in journeySounds)) return;
      const now = performance.now();
      // Seven balls that land at once are heard as a few.
      if (now - (lastHeard.get(name) ?? -1000) < (note === undefined ? 55 : 20) || speaker.voices().length > together + loops.size) return;
      const { pan, near } = from ? engine.jWorldSource(from) : { pan: 0, near: 1 };
      if (!near) return;
      lastHeard.set(name, now);
      const rate = note === undefined ? 0.94 + 0.12 * Math.random() : 2 ** ((scale[note % scale.length] ?? 0) / 12);
      speaker.play(name, { volume: volume * near, pan, rate });
    },
    /** Keeps the sound of one thing going, as loud as it is wanted and from where the thing is; at 0 it ebbs away. */
    jAmbient(id: string, name: keyof typeof rounds, volume: number, from: Source) {
      const { pan, near } = engine.jWorldSource(from);
      const voice = loops.get(id);
      if (volume * near < 0.004) {
        voice?.fade();
        loops.delete(id);
      } else if (voice && speaker.voices().includes(voice)) {
        voice.setVolume(volume * near, 0.15);
        voice.setPan(pan, 0.15);
      } else loops.set(id, speaker.play(name, { loops: true, volume: volume * near, pan, part: ({ from: first }) => ({ from: first, lasts: rounds[name] }) }));
    },
    hush() {
      loops.clear();
      speaker.hush();
    },
    isMuted: () => muted,
    setMuted(next: boolean) {
      muted = next;
      if (muted) {
        loops.clear();
        speaker.hush();
      }
    },
  };
}

export type Sounds = ReturnType<typeof createSounds>;
