/** What is heard on the street where letters dance. Each begins at once: fingers and feet wait for it. */
import type { Flow } from '../../../src/lib/page/flowingSound';
import type { Note, SoundRecipe } from '../../../src/lib/page/soundRecipe';
import type { Effect } from '../../../src/worlds/deruvozoRera/sounds';
import { drop, footfall, peep, rustle, scattered, sharp } from '../gestures';

/** The tune's lowest note. */
const home = 349.23;
/**
 * Equal temperament counted from home: twelve steps double the pitch, and 0 gives home back.
 * above(4) is about 440 Hz, above(7) about 523.25 Hz, and above(31) about 2093 Hz, which is two
 * octaves over above(7). The tuned dances stand on steps 0, 4 and 7, a major chord, so they agree
 * when they sound together. Changing home moves all three at once.
 */
const above = (steps: number) => home * 2 ** (steps / 12);

/**
 * One bead or pebble, a very short burst of noise. The same luck sets both length and colour, so a
 * brighter grain also lasts longer: luck 0 gives 0.014 s around 2900 Hz, luck 1 gives 0.028 s
 * around 6500 Hz. The band at 6400 Hz stays put and keeps a little hiss in each. The steps pass
 * luck * 0.4, which holds the first band at or below 4340 Hz for luck up to 1 and makes the grit
 * duller than the shaker.
 */
const grain = (at: number, luck: number, volume: number): Flow => ({ at, lasts: 0.014 + 0.014 * luck, through: [[2900 + 3600 * luck, 3], [6400, 2, 0.4]], loud: sharp, volume });

/**
 * One stroke of the shaker: 18 grains spread over 0.13 s, swelling and sinking along half a sine.
 * At part 0 or 1 a grain has 0.4 of the strength, at part 0.5 the whole of it, so a stroke of
 * strength 0.6 goes from 0.24 up to 0.6 and back. The shaker's strokes begin at 0, 0.19 and 0.34
 * s. Their closest distance is 0.15 s, just more than the spread, and a wider spread would smear
 * them into one rustle.
 */
const shake = (at: number, strength: number): Flow[] => scattered(18, at, at + 0.13, (time, luck, part) => grain(time, luck, strength * (0.4 + 0.6 * Math.sin(Math.PI * part))));

/** A struck thing: the body that rings, and the knock that wakes it. */
const struck = (at: number, play: Note['play'], pitch: number, lasts: number, volume = 1): Note[] => [
  { at, play, pitch, lasts, volume },
  { at, play: 'block', pitch: pitch * 1.31, lasts: 0.025, volume: volume * 0.4 },
];

/**
 * The voice jumps from 330 to 560 Hz and falls back, while the first two bands of the mouth open
 * and close along with it. Loudness starts at 0.4 instead of 0, because a slow swell would be
 * heard as a late answer to the finger. It lasts 0.17 s, so the second bark at 0.3 s comes after
 * 0.13 s of quiet and is over at 0.47 s, well inside the recipe's 0.62 s.
 */
const bark = (at: number, volume: number): Flow => ({
  at, lasts: 0.17, pitch: [330, 560, 470, 340], air: 0.35, loud: [0.4, 1, 0.8, 0], through: [[[560, 980, 820, 600], 4], [[1250, 1800, 1400, 1100], 4, 0.8], [3000, 3, 0.3]], flutter: [60, 0.25], volume,
});

/** One cluck of a hen; the last of a call is long and climbs. */
const cluck = (at: number, lasts: number, top: number, volume: number): Flow => ({
  at, lasts, pitch: [300, top, top * 0.8], air: 0.15, loud: [0.5, 1, 0.7, 0], through: [[[700, 1150, 900], 5], [[1700, 2300, 1900], 5, 0.7], [3600, 4, 0.3]], flutter: [38, 0.3], volume,
});

/**
 * Record<Effect, ...> makes the compiler ask for a recipe for each effect, so a new name there
 * needs an entry here. Each recipe has something that starts at 0 or is scattered from 0, and the
 * long noises there open at half loudness or more. Keep that when changing one, or the answer
 * comes late. Let seconds reach past the last note: the bell of the clock starts at 0.4 s, rings
 * 0.9 s and ends at 1.3 s of 1.35 s. Its knock, from struck, lies at 784 * 1.31, about 1027 Hz,
 * with volume 0.36.
 */
const sounds: Record<Effect, SoundRecipe> = {
  // The open hand in the middle of a dholak.
  'dance-0': { seconds: 0.5, notes: [{ at: 0, play: 'drum', pitch: 96, lasts: 0.45, volume: 1 }, { at: 0, play: 'drum', pitch: 214, lasts: 0.16, volume: 0.5 }, { at: 0, play: 'hands', pitch: 420, lasts: 0.05, volume: 0.25 }] },
  // Nothing but the note: it is played faster to make it higher.
  'dance-1': { seconds: 0.95, notes: [{ at: 0, play: 'kalimba', pitch: home, lasts: 0.9, volume: 1 }, { at: 0, play: 'marimba', pitch: home, lasts: 0.5, volume: 0.45 }] },
  'dance-2': { seconds: 0.8, notes: [{ at: 0, play: 'marimba', pitch: above(4), lasts: 0.55, volume: 0.9 }, { at: 0, play: 'kalimba', pitch: above(16), lasts: 0.5, volume: 0.3 }, { at: 0, play: 'drum', pitch: 330, lasts: 0.12, volume: 0.4 }] },
  'dance-3': { seconds: 1.1, notes: [{ at: 0, play: 'santoor', pitch: above(7), lasts: 0.9, volume: 0.9 }, { at: 0, play: 'kalimba', pitch: above(19), lasts: 0.6, volume: 0.3 }, { at: 0, play: 'bell', pitch: above(31), lasts: 0.5, volume: 0.14 }] },

  'record-water': {
    seconds: 1.05,
    notes: [
      { at: 0, lasts: 0.95, through: [[[520, 700, 980, 1300], 7], [[2500, 3100], 1.5, 0.25]], loud: [0.7, 0.9, 1, 0], flutter: [21, 0.35], volume: 0.5 },
      ...scattered(16, 0, 0.9, (at, luck, part) => drop(at, 0.7 * part + 0.3 * luck, 0.36)),
      drop(0.95, 0.7, 0.5),
    ],
  },
  'record-drop': { seconds: 0.55, room: 0.14, notes: [drop(0, 0.15, 1), drop(0.17, 0.5, 0.6), drop(0.29, 0.85, 0.4)] },
  'record-shaker': { seconds: 0.62, notes: [...shake(0, 1), ...shake(0.19, 0.6), ...shake(0.34, 0.9)] },
  'record-dog': { seconds: 0.62, room: 0.1, notes: [bark(0, 1), bark(0.3, 0.85)] },
  'record-rooster': { seconds: 0.98, room: 0.08, notes: [cluck(0, 0.08, 430, 0.7), cluck(0.16, 0.08, 450, 0.7), cluck(0.31, 0.08, 440, 0.75), cluck(0.47, 0.42, 720, 1)] },
  'record-bird': { seconds: 0.62, room: 0.12, notes: [peep(0, 2500, 3300), peep(0.13, 2700, 3500), peep(0.31, 3400, 2500, 0.12), peep(0.46, 2600, 3600, 0.08, 0.55)] },
  // An auto goes by, and a cycle asks for room.
  'record-traffic': {
    seconds: 1.15,
    notes: [
      { at: 0, lasts: 1.1, pitch: [74, 96, 112, 98, 84], air: 0.3, through: [[[260, 380, 300], 2], [[760, 1050, 800], 2, 0.6], [2100, 1.5, 0.25]], loud: [0.5, 0.9, 1, 0.5, 0], flutter: [[17, 24, 19], 0.6] },
      ...[0.36, 0.44, 0.52, 0.6].map((at): Note => ({ at, play: 'bell', pitch: 2050, lasts: 0.3, volume: 0.22 })),
    ],
  },
  'record-steps': { seconds: 0.78, notes: [0, 0.29, 0.58].flatMap((at, index) => [footfall(at, index % 2 ? 340 : 300, 1), ...scattered(5, at + 0.04, at + 0.12, (time, luck) => grain(time, luck * 0.4, 0.18))]) },
  'record-bubbles': { seconds: 0.85, notes: scattered(13, 0, 0.74, (at, luck, part): Note => ({ at, play: 'bubble', pitch: [330 + 420 * luck, 620 + 900 * luck], lasts: 0.07 + 0.03 * luck, volume: 0.95 - 0.4 * part })) },
  // Two hands on two skins: dha, dhin, na.
  'record-drum': { seconds: 0.8, room: 0.1, notes: [{ at: 0, play: 'drum', pitch: 100, lasts: 0.4, volume: 1 }, { at: 0, play: 'drum', pitch: 330, lasts: 0.14, volume: 0.5 }, { at: 0.2, play: 'drum', pitch: 330, lasts: 0.15, volume: 0.7 }, { at: 0.3, play: 'drum', pitch: 345, lasts: 0.15, volume: 0.6 }, { at: 0.42, play: 'drum', pitch: 112, lasts: 0.35, volume: 0.9 }] },

  'material-glass': { seconds: 0.75, room: 0.1, notes: [...struck(0, 'bell', 2350, 0.65, 0.8), { at: 0, play: 'glass', pitch: 1175, lasts: 0.6, volume: 0.35 }] },
  'material-plate': { seconds: 0.5, notes: [...struck(0, 'bell', 1480, 0.22, 0.9), ...struck(0.11, 'bell', 1620, 0.2, 0.5), { at: 0, play: 'marimba', pitch: 740, lasts: 0.16, volume: 0.4 }] },
  'material-metal': { seconds: 0.95, room: 0.08, notes: [...struck(0, 'bell', 1046, 0.9, 0.9), { at: 0, play: 'bell', pitch: 1580, lasts: 0.5, volume: 0.3 }] },
  'material-pot': { seconds: 0.6, room: 0.08, notes: [...struck(0, 'bell', 520, 0.42, 0.9), { at: 0, play: 'drum', pitch: 260, lasts: 0.2, volume: 0.5 }, ...struck(0.16, 'bell', 610, 0.3, 0.4)] },
  // A ripe fruit patted by a small hand.
  'material-soft': { seconds: 0.3, notes: [{ at: 0, play: 'drum', pitch: 235, lasts: 0.16, volume: 1 }, footfall(0, 520, 0.7), { at: 0.02, play: 'bubble', pitch: [300, 480], lasts: 0.09, volume: 0.5 }] },
  'material-cloth': { seconds: 0.6, notes: [{ at: 0, lasts: 0.2, through: [[[800, 1700, 700], 1.2], [4200, 1, 0.3]], loud: [0.5, 1, 0.3, 0] }, { at: 0.24, lasts: 0.3, through: [[[600, 1300, 500], 1.2], [3800, 1, 0.25]], loud: [0.4, 1, 0.3, 0], volume: 0.8 }] },
  'material-paper': { seconds: 0.55, notes: [...rustle(0, 0.3), { at: 0.2, lasts: 0.3, through: [[[1700, 4200], 1.2]], loud: [0.2, 1, 1, 0], flutter: [55, 0.7], volume: 0.8 }] },
  'material-wood': { seconds: 0.42, notes: [...struck(0, 'marimba', 392, 0.24, 1), { at: 0, play: 'block', pitch: 620, lasts: 0.09, volume: 0.8 }, { at: 0.13, play: 'block', pitch: 740, lasts: 0.08, volume: 0.55 }] },
  // Tick, tock, and the hour.
  'material-bell': { seconds: 1.35, room: 0.12, notes: [{ at: 0, play: 'block', pitch: 1250, lasts: 0.04, volume: 0.7 }, { at: 0.2, play: 'block', pitch: 960, lasts: 0.04, volume: 0.7 }, ...struck(0.4, 'bell', 784, 0.9, 0.9)] },
  // Fired clay: hollow, and short.
  'material-tin': { seconds: 0.45, notes: [{ at: 0, play: 'drum', pitch: 410, lasts: 0.2, volume: 0.8 }, ...struck(0, 'marimba', 620, 0.2, 0.7), ...struck(0.14, 'marimba', 740, 0.18, 0.4)] },
};

/**
 * All values are plain recipes, with no function of the rate among them, so nothing here is folded
 * round for looping. The keys are the effect names themselves and must stay spelled as in Effect.
 */
export default sounds;
