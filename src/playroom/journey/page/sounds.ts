/** What the garden sounds like, as recipes that the page renders when they are first needed. */
import { renderSound, type SoundRecipe } from '../../../lib/page/soundRecipe';
import { createSpeaker, type Voice } from '../../../lib/page/speaker';
import { seen } from './journey';

const recipes = {
  splash: { seconds: 0.7, notes: [{ at: 0, lasts: 0.55, air: 1, through: [[[900, 2600, 700], 1.2]], loud: [0, 1, 0.35, 0] }, { at: 0.12, play: 'bubble', pitch: [420, 900], lasts: 0.12, volume: 0.5 }, { at: 0.24, play: 'bubble', pitch: [560, 1200], lasts: 0.1, volume: 0.4 }] },
  drip: { seconds: 0.35, notes: [{ at: 0, play: 'bubble', pitch: [620, 1500], lasts: 0.11 }, { at: 0.13, play: 'bubble', pitch: [480, 1100], lasts: 0.1, volume: 0.6 }] },
  rustle: { seconds: 0.5, notes: [{ at: 0, lasts: 0.45, through: [[[3800, 5200, 3400], 1.4]], loud: [0, 0.9, 0.3, 0.8, 0.2, 0], flutter: [17, 0.7] }], loudness: 0.7 },
  bell: { seconds: 1.6, notes: [{ at: 0, play: 'bell', pitch: 523, lasts: 1.5 }], room: 0.2 },
  chime: { seconds: 1.5, notes: [{ at: 0, play: 'glass', pitch: 523, lasts: 1.4 }, { at: 0, play: 'bell', pitch: 1046, lasts: 0.8, volume: 0.3 }], room: 0.25 },
  stone: { seconds: 0.25, notes: [{ at: 0, play: 'block', pitch: 240, lasts: 0.14 }, { at: 0.01, play: 'hands', pitch: 700, lasts: 0.06, volume: 0.5 }] },
  wood: { seconds: 0.3, notes: [{ at: 0, play: 'marimba', pitch: 294, lasts: 0.26 }] },
  rubber: { seconds: 0.3, notes: [{ at: 0, play: 'drum', pitch: [210, 130], lasts: 0.2 }, { at: 0, play: 'bubble', pitch: [190, 320], lasts: 0.14, volume: 0.8 }] },
  leaf: { seconds: 0.25, notes: [{ at: 0, lasts: 0.2, through: [[[4200, 3000], 1.6]] }], loudness: 0.5 },
  boat: { seconds: 0.5, notes: [{ at: 0, play: 'horn', pitch: 233, lasts: 0.4 }] },
  drum: { seconds: 0.7, notes: [{ at: 0, play: 'drum', pitch: 98, lasts: 0.6 }, { at: 0, play: 'hands', pitch: 420, lasts: 0.06, volume: 0.4 }], room: 0.12 },
  spring: { seconds: 0.6, notes: [{ at: 0, lasts: 0.5, pitch: [150, 520, 300, 420, 340], through: [[[700, 1500, 900], 4]], loud: [1, 0.7, 0.4, 0.15, 0], flutter: [26, 0.6] }, { at: 0, play: 'kalimba', pitch: [262, 523], lasts: 0.35, volume: 0.7 }] },
  zip: { seconds: 0.4, notes: [{ at: 0, lasts: 0.36, pitch: [90, 210], air: 0.8, through: [[[1700, 4300], 3]], loud: [0.4, 0.8, 1, 0], flutter: [60, 0.6] }], loudness: 0.7 },
  creak: { seconds: 0.7, notes: [{ at: 0, lasts: 0.62, pitch: [86, 118, 94, 140], through: [[[620, 980, 700], 9], [[1900, 2300], 8, 0.5]], loud: [0, 0.8, 0.5, 0.9, 0], flutter: [31, 0.5] }], loudness: 0.6 },
  wind: { seconds: 2.4, notes: [{ at: 0, lasts: 2.4, through: [[[480, 760, 520, 700, 480], 2.2], [[1300, 1000, 1300], 3, 0.3]], loud: [0.7, 0.9, 0.65, 0.85, 0.7] }], loudness: 0.5 },
  rain: { seconds: 2, notes: [{ at: 0, lasts: 2, through: [[5200, 0.7], [2300, 1, 0.5]], loud: [0.8, 0.85, 0.8], flutter: [13, 0.15] }], loudness: 0.4 },
  stream: { seconds: 2.2, notes: [{ at: 0, lasts: 2.2, through: [[[700, 1100, 620, 900, 700], 5], [[1500, 1900, 1300, 1500], 6, 0.6]], loud: [0.8, 0.9, 0.8], flutter: [9, 0.4] }], loudness: 0.5 },
  pour: { seconds: 0.8, notes: [{ at: 0, lasts: 0.75, through: [[[500, 1300], 5], [[1400, 2300], 6, 0.5]], flutter: [14, 0.5] }] },
  switch: { seconds: 0.2, notes: [{ at: 0, play: 'block', pitch: 880, lasts: 0.05 }, { at: 0.06, play: 'block', pitch: 620, lasts: 0.06, volume: 0.7 }] },
  thunder: { seconds: 1.8, notes: [{ at: 0, lasts: 1.7, through: [[[190, 120, 90], 1.2], [[420, 200], 1, 0.4]], loud: [0.2, 1, 0.5, 0.7, 0.3, 0], flutter: [11, 0.5] }, { at: 0.06, play: 'drum', pitch: [84, 52], lasts: 0.9, volume: 0.8 }], room: 0.2, loudness: 0.8 },
  bubbles: { seconds: 0.6, notes: [0, 0.09, 0.17, 0.28, 0.36].map((at, i) => ({ at, play: 'bubble' as const, pitch: [420 + 110 * i, 820 + 160 * i] as const, lasts: 0.1, volume: 0.8 })) },
  pop: { seconds: 0.15, notes: [{ at: 0, play: 'bubble', pitch: [900, 1900], lasts: 0.05 }, { at: 0, play: 'hands', pitch: 1500, lasts: 0.04, volume: 0.5 }] },
  squeak: { seconds: 0.3, notes: [{ at: 0, lasts: 0.26, pitch: [520, 860, 700], air: 0.15, through: [[[900, 1500], 3]], loud: [0, 1, 0.6, 0] }], loudness: 0.6 },
  whoosh: { seconds: 0.8, notes: [{ at: 0, lasts: 0.75, pitch: [260, 520, 330, 470], air: 0.6, through: [[[800, 1700, 900], 2]], loud: [0.4, 1, 0.6, 0], flutter: [38, 0.6] }], loudness: 0.7 },
  shine: { seconds: 1.2, notes: [659, 784, 988, 1319].map((pitch, i) => ({ at: i * 0.08, play: 'glass' as const, pitch, lasts: 0.9, volume: 0.6 })), room: 0.25 },
  pluck: { seconds: 0.6, notes: [{ at: 0, play: 'kalimba', pitch: 392, lasts: 0.55 }] },
  shake: { seconds: 0.35, notes: [0, 0.11, 0.22].map((at) => ({ at, lasts: 0.08, through: [[6200, 2]] as const, loud: [0, 1, 0] })), loudness: 0.6 },
  hiss: { seconds: 0.9, notes: [{ at: 0, lasts: 0.85, through: [[[5600, 3200], 1]], loud: [1, 0.6, 0.3, 0] }], loudness: 0.6 },
  duck: { seconds: 0.4, notes: [{ at: 0, lasts: 0.16, pitch: [330, 250], through: [[[900, 1300], 5], [2300, 6, 0.6]], loud: [0.3, 1, 0] }, { at: 0.2, lasts: 0.14, pitch: [310, 230], through: [[[900, 1200], 5], [2300, 6, 0.6]], loud: [0.3, 0.8, 0] }] },
  greet: { seconds: 0.5, notes: [{ at: 0, play: 'flute', pitch: [659, 784], lasts: 0.16 }, { at: 0.18, play: 'flute', pitch: [784, 988], lasts: 0.24 }] },
} satisfies Record<string, SoundRecipe>;

export type SoundName = keyof typeof recipes;
const isSound = (name: string): name is SoundName => name in recipes;
const names = Object.keys(recipes) as SoundName[];
/** Whatever order they are struck in, these notes sound well together. */
const scale = [0, 2, 4, 7, 9, 12, 14, 16];
const together = 7;

interface Source {
  x: number;
  y: number;
}

export function createSounds(mayHear: () => boolean) {
  let muted = false;
  const recordings = Object.fromEntries(names.map((name) => [name, (rate: number) => renderSound(recipes[name], rate)])) as Record<SoundName, (rate: number) => Float32Array>;
  const speaker = createSpeaker<SoundName>({ recordings, mayHear: () => mayHear() && !muted, volume: 0.85, softens: { threshold: -16, ratio: 5 } });
  const lastHeard = new Map<string, number>();
  const loops = new Map<string, Voice | undefined>();
  let warm = 0;

  /** Where in the window it comes from; nothing for what is too far away. */
  function jWorldSource({ x, y }: Source) {
    const { left, right, top, bottom } = seen();
    const beyond = Math.max(left - x, x - right, top - y, y - bottom, 0);
    return { pan: Math.max(-0.8, Math.min(0.8, ((x - left) / (right - left)) * 1.6 - 0.8)), near: Math.max(0, 1 - beyond / 260) };
  }

  return {
    jWorldSource,
    wake() {
      speaker.wake();
      // One after another, or the first touch would wait for all of them.
      if (warm) return;
      const next = () => {
        if (warm >= names.length) return;
        speaker.warm([names[warm]!]);
        warm += 1;
        setTimeout(next, 120);
      };
      warm = 0;
      setTimeout(next, 60);
    },
    jSound(name: string, { volume = 0.6, note, from }: { volume?: number; note?: number; from?: Source } = {}) {
      if (!isSound(name)) return;
      const now = performance.now();
      // Seven balls that land at once are heard as a few.
      if (now - (lastHeard.get(name) ?? -1000) < (note === undefined ? 55 : 20) || speaker.voices().length > together + loops.size) return;
      const { pan, near } = from ? jWorldSource(from) : { pan: 0, near: 1 };
      if (!near) return;
      lastHeard.set(name, now);
      const rate = note === undefined ? 0.94 + 0.12 * Math.random() : 2 ** ((scale[note % scale.length] ?? 0) / 12);
      speaker.play(name, { volume: volume * near, pan, rate });
    },
    /** Keeps a sound going as loud as it is wanted; at 0 it ebbs away. */
    jAmbient(name: SoundName, volume: number) {
      const voice = loops.get(name);
      if (volume < 0.01) {
        voice?.fade();
        loops.delete(name);
      } else if (voice && speaker.voices().includes(voice)) voice.setVolume(volume, 0.3);
      else loops.set(name, speaker.play(name, { loops: true, volume }));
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
