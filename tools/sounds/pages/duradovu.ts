/** Six islands, each with an instrument of its own, and what their toys and friends let be heard. */
import type { Note } from '../../../src/lib/page/soundRecipe';
import type { SoundName } from '../../../src/playroom/duradovu/page/sounds';
import { goingRound, type PageSounds } from '../pageSounds';

/** The instruments sound this note; the page plays it higher and lower. */
const pitch = 523.25;
/**
 * Equal temperament counted from pitch: tone(0) is the instruments' own note, tone(12) is 1046.5
 * Hz and tone(-12) about 261.6 Hz. The sprout, the flame, the dive and the night take their glass
 * and kalimba notes from here, so they stay in tune with the six instruments if pitch is changed.
 * Sprout adds 12 to its steps 0, 7 and 12 and so rings at about 1046.5, 1568 and 2093 Hz. Pitches
 * written out in hertz, such as the clank's 1480 or the trumpet's curve, don't follow.
 */
const tone = (steps: number) => pitch * 2 ** (steps / 12);

/**
 * The check against PageSounds<SoundName> asks for each name, while every entry keeps its own
 * type: night is a function of the rate, the others are recipes. Night's second chord starts at 4
 * s and lasts 6 s, so its last 2 s pass the 8 s end. goingRound renders 12 s, adds what lies
 * behind 8 s to the beginning, and appends 0.3 s of that beginning, giving 8.3 s. A note lasting
 * beyond 12 s would be cut. Where parts are built inside map, as const keeps bands and curves as
 * tuples instead of loose number arrays.
 */
export default {
  glass: { seconds: 1.7, room: 0.3, loudness: 0.8, notes: [{ at: 0, play: 'glass', pitch, lasts: 1.5 }, { at: 0, play: 'kalimba', pitch: pitch * 2, lasts: 0.4, volume: 0.25 }] },
  santoor: { seconds: 1.3, room: 0.22, notes: [{ at: 0, play: 'santoor', pitch, lasts: 1.2 }] },
  marimba: { seconds: 0.8, room: 0.15, notes: [{ at: 0, play: 'marimba', pitch, lasts: 0.7 }, { at: 0, play: 'bubble', pitch: [pitch * 0.8, pitch], lasts: 0.06, volume: 0.3 }] },
  kalimba: { seconds: 1.1, room: 0.2, notes: [{ at: 0, play: 'kalimba', pitch, lasts: 1 }] },
  bell: { seconds: 1.7, room: 0.28, loudness: 0.8, notes: [{ at: 0, play: 'bell', pitch, lasts: 1.6 }] },
  flute: { seconds: 0.8, room: 0.25, loudness: 0.8, notes: [{ at: 0, play: 'flute', pitch, lasts: 0.62 }, { at: 0, play: 'kalimba', pitch, lasts: 0.5, volume: 0.3 }] },

  sprout: { seconds: 0.9, room: 0.25, loudness: 0.7, notes: [{ at: 0, play: 'bubble', pitch: [260, 760], lasts: 0.18 }, ...[0, 7, 12].map((steps, index): Note => ({ at: 0.12 + index * 0.07, play: 'glass', pitch: tone(steps + 12), lasts: 0.6, volume: 0.5 }))] },
  pop: { seconds: 0.15, notes: [{ at: 0, play: 'bubble', pitch: [800, 1900], lasts: 0.05 }, { at: 0, play: 'hands', pitch: 1500, lasts: 0.04, volume: 0.4 }] },
  blow: { seconds: 0.9, loudness: 0.6, notes: [{ at: 0, lasts: 0.85, through: [[[500, 1500, 700], 1.6], [[2600, 3600, 2200], 1.6, 0.3]], loud: [0, 1, 0.5, 0] }] },
  splash: { seconds: 0.7, loudness: 0.8, notes: [{ at: 0, lasts: 0.5, through: [[[800, 2400, 700], 1.2]], loud: [0, 1, 0.35, 0] }, { at: 0.1, play: 'bubble', pitch: [400, 900], lasts: 0.12, volume: 0.6 }, { at: 0.22, play: 'bubble', pitch: [560, 1250], lasts: 0.1, volume: 0.5 }] },
  boing: { seconds: 0.6, notes: [{ at: 0, play: 'kalimba', pitch: [180, 420], lasts: 0.4 }, { at: 0, lasts: 0.45, pitch: [140, 430, 280, 360, 320], through: [[[600, 1300, 850], 4]], loud: [1, 0.7, 0.4, 0.15, 0], flutter: [24, 0.5] }], loudness: 0.8 },
  munch: { seconds: 0.5, loudness: 0.6, notes: [0, 0.14, 0.28].map((at) => ({ at, lasts: 0.1, through: [[[1500, 800], 2.4], [[3300, 2400], 2, 0.5]] as const, loud: [1, 0.5, 0] })) },
  puff: { seconds: 0.7, notes: [{ at: 0, lasts: 0.5, pitch: [110, 82, 120, 74], air: 0.5, through: [[[420, 700, 380], 4], [1300, 4, 0.4]], loud: [0.6, 1, 0.8, 0], flutter: [28, 0.7] }] },
  flame: { seconds: 0.7, loudness: 0.6, notes: [{ at: 0, lasts: 0.3, through: [[[900, 2800], 1.5]], loud: [0.2, 1, 0] }, { at: 0.08, play: 'glass', pitch: tone(12), lasts: 0.5, volume: 0.5 }] },
  clank: { seconds: 0.5, loudness: 0.7, notes: [{ at: 0, play: 'bell', pitch: 1480, lasts: 0.25 }, { at: 0, play: 'block', pitch: 900, lasts: 0.07, volume: 0.9 }, { at: 0.08, play: 'bell', pitch: 1980, lasts: 0.2, volume: 0.5 }] },
  hum: { seconds: 0.8, loudness: 0.6, notes: [{ at: 0, lasts: 0.75, pitch: [90, 130, 120, 140], through: [[[400, 700, 520], 5]], loud: [0, 0.9, 0.8, 0], flutter: [33, 0.3] }] },
  flutter: { seconds: 0.7, loudness: 0.5, notes: [{ at: 0, lasts: 0.65, through: [[1700, 1.5], [3600, 2, 0.4]], loud: [0, 1, 0.8, 0], flutter: [[24, 34], 0.95] }] },
  croakLow: { seconds: 0.4, notes: [{ at: 0, lasts: 0.26, pitch: [92, 118, 96], through: [[[420, 640, 430], 6], [[1150, 1500], 5, 0.5]], loud: [0.7, 1, 0], flutter: [46, 0.7] }] },
  croakMid: { seconds: 0.32, notes: [{ at: 0, lasts: 0.18, pitch: [196, 262], through: [[[620, 980], 6], [2100, 6, 0.5]], loud: [0.6, 1, 0], flutter: [58, 0.5] }] },
  croakHigh: { seconds: 0.25, loudness: 0.7, notes: [{ at: 0, lasts: 0.1, pitch: [520, 780], through: [[[1200, 1800], 6], [3100, 6, 0.4]], loud: [0.8, 1, 0] }] },
  peep: { seconds: 0.4, loudness: 0.7, notes: [{ at: 0, lasts: 0.13, pitch: [620, 990], air: 0.1, through: [[[1100, 1900], 4]], loud: [0, 1, 0] }, { at: 0.16, lasts: 0.17, pitch: [760, 1180, 1010], air: 0.1, through: [[[1300, 2200, 1700], 4]], loud: [0, 1, 0] }] },
  trumpet: { seconds: 1, room: 0.15, notes: [{ at: 0, lasts: 0.85, pitch: [262, 392, 523, 494, 540, 392], air: 0.12, through: [[[800, 1500, 1250], 4], [[2200, 2900], 4, 0.7]], loud: [0.4, 0.8, 1, 0.9, 0], flutter: [27, 0.25] }] },
  peacock: { seconds: 0.9, room: 0.2, loudness: 0.7, notes: [{ at: 0, lasts: 0.34, pitch: [620, 880, 700], through: [[[1200, 1900, 1300], 5], [3000, 5, 0.5]], loud: [0, 1, 0.4, 0] }, { at: 0.36, lasts: 0.44, pitch: [660, 990, 680], through: [[[1300, 2100, 1200], 5], [3100, 5, 0.5]], loud: [0, 1, 0.5, 0] }] },
  curtain: { seconds: 0.9, loudness: 0.6, notes: [{ at: 0, lasts: 0.7, through: [[[2400, 3600, 1800], 1.2], [[600, 900], 1.4, 0.5]], loud: [0, 0.8, 1, 0], flutter: [9, 0.3] }, { at: 0.62, play: 'block', pitch: 420, lasts: 0.08, volume: 0.6 }] },
  giggle: { seconds: 0.7, loudness: 0.7, notes: [0, 0.12, 0.23, 0.35].map((at, index) => ({ at, lasts: 0.1, pitch: [560 - 30 * index, 690 - 40 * index] as const, air: 0.2, through: [[[900, 1300], 4], [2700, 5, 0.4]] as const, loud: [0, 1, 0] })) },
  dive: { seconds: 0.9, room: 0.3, loudness: 0.6, notes: [{ at: 0, lasts: 0.7, through: [[[400, 1900], 1.4]], loud: [0, 0.7, 0] }, ...[0, 4, 7, 12, 16].map((steps, index): Note => ({ at: index * 0.07, play: 'glass', pitch: tone(steps), lasts: 0.6, volume: 0.4 }))] },
  /** Crickets, far water and two chords that breathe. */
  night: goingRound({
    seconds: 8,
    room: 0.3,
    loudness: 0.22,
    notes: [
      ...[[-12, -5, 4], [-15, -3, 4]].flatMap((chord, half) => chord.map((steps): Note => ({ at: half * 4, play: 'glass', pitch: tone(steps), lasts: 6, volume: 0.5 }))),
      ...[0.4, 1.7, 2.9, 4.6, 5.3, 7.1].map((at) => ({ at, lasts: 0.5, pitch: 3900, through: [[3900, 12]] as const, loud: [0, 0.5, 0.4, 0], flutter: [21, 0.9] as const, volume: 0.16 })),
      ...[12, 19, 16, 7].map((steps, index): Note => ({ at: 0.8 + index * 2, play: 'kalimba', pitch: tone(steps), lasts: 1.6, volume: 0.16 })),
    ],
  }),
} satisfies PageSounds<SoundName>;
