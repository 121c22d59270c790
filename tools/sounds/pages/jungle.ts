/** Who can be heard in the jungle and its village: every animal has a throat, a mouth that opens, and breath. */
import type { Flow } from '../../../src/lib/page/flowingSound';
import type { Note, SoundRecipe } from '../../../src/lib/page/soundRecipe';
import { VILLAGE_ANIMALS, type VillageKind } from '../../../src/playroom/jungle/rules/village';
import { bite, drop, footfall, rustle, scattered, sharp } from '../gestures';
import { air, call } from '../rodaviDiviri/families';

/**
 * Lets a clip mix single sounds with the lists that helpers such as scattered, rustle and bite
 * give, without spreading each one. Only one level of list is allowed.
 */
type Part = Note | Flow | readonly (Note | Flow)[];
/**
 * flat() opens exactly the one level that Part allows. Times count from the start of the clip, not
 * from the part before, so overlapping is up to the caller, and seconds must reach past the last
 * end: the lion's second call ends at 1.36 + 0.42 = 1.78 s of 1.9 s.
 */
const clip = (seconds: number, ...notes: Part[]): SoundRecipe => ({ seconds, room: 0.12, notes: notes.flat() });

/** What each mouth of the village does to its voice: where it answers, and how much breath and growl is in it. */
const mouths: Readonly<Record<VillageKind, { mouth: Flow['through']; air: number; growl?: Flow['flutter'] }>> = {
  cow: { mouth: [[[260, 560, 620, 420], 5], [[780, 1050, 900], 5, 0.6], [2300, 3, 0.2]], air: 0.12 },
  waterbuffalo: { mouth: [[[230, 430, 480, 300], 5], [[640, 820, 700], 5, 0.6]], air: 0.22, growl: [21, 0.4] },
  dog: { mouth: [[[500, 950, 480], 4], [[1200, 1700, 1100], 4, 0.7], [2700, 3, 0.4]], air: 0.5 },
  cat: { mouth: [[[420, 1100, 900, 380], 6], [[2300, 1700, 1000], 5, 0.6], [3300, 3, 0.2]], air: 0.06 },
  goat: { mouth: [[[700, 900, 720], 5], [[1700, 1900, 1600], 5, 0.7], [2900, 3, 0.4]], air: 0.14, growl: [13, 0.7] },
  sheep: { mouth: [[[560, 820, 640], 5], [[1450, 1700, 1400], 5, 0.7], [2600, 3, 0.35]], air: 0.16, growl: [9, 0.6] },
  donkey: { mouth: [[[520, 900, 420], 4], [[1300, 1700, 1000], 4, 0.6], [2600, 3, 0.3]], air: 0.5, growl: [26, 0.45] },
  horse: { mouth: [[[900, 1300, 800], 4], [[2100, 2500, 1900], 4, 0.6]], air: 0.25, growl: [17, 0.6] },
  hen: { mouth: [[[800, 1250, 900], 6], [[2100, 2600], 5, 0.5]], air: 0.1 },
  duck: { mouth: [[[900, 1300, 1000], 6], [[1900, 2200], 6, 0.8], [3000, 4, 0.4]], air: 0.2, growl: [48, 0.5] },
  goose: { mouth: [[[620, 1000, 760], 5], [[1500, 1900], 5, 0.8], [2700, 3, 0.4]], air: 0.12 },
  pigeon: { mouth: [[[260, 330, 260], 8], [560, 5, 0.3]], air: 0.1, growl: [24, 0.35] },
};

/**
 * Joins two tables: the village rules say how high, how often and how long an animal calls, and
 * mouths says what its throat makes of that. Changing a call in the rules therefore changes the
 * recording too.
 */
function villageCall(kind: VillageKind): SoundRecipe {
  // Read by position, so the order of this tuple in the rules matters: start pitch, end pitch,
  // number of calls, length of one, and the wave.
  const [from, to, times, lasts, wave] = VILLAGE_ANIMALS[kind].call;
  // The field air becomes breath here because air is already the imported gesture. Growl may be
  // undefined, as for the cow or the cat, and then the voice gets no flutter.
  const { mouth, air: breath, growl } = mouths[kind];
  // From one start to the next: the call and a pause of 0.28 of its length. Calls of 0.5 s start
  // 0.64 s apart.
  const every = lasts * 1.28;
  // The pitch lifts by 6 percent, passes the midpoint and ends at its goal: from 200 to 100 Hz it
  // runs 200, 212, 150, 100. A sine wave gets 0.04 more breath, which would take the cat's 0.06 to
  // 0.1. The last of several calls drops to 0.85, so three go 1, 1, 0.85. Testing time first keeps
  // a lone call, which is also the last, at full volume.
  const parts = Array.from({ length: times }, (_, time): Flow => ({
    at: time * every, lasts, pitch: [from, from * 1.06, (from + to) / 2, to], through: mouth, air: breath + (wave === 'sine' ? 0.04 : 0), flutter: growl,
    loud: [0, 0.9, 1, 0.7, 0], volume: time && time === times - 1 ? 0.85 : 1,
  }));
  // The pause after the last call is counted in as well, so 0.28 of a call and 0.12 s are left for
  // the room to fade. Two calls of 0.5 s make 1.4 s.
  return clip(times * every + 0.12, parts);
}

/**
 * Object.keys and fromEntries lose the exact names, hence the two casts. They hold because mouths
 * is typed to have an entry for each VillageKind.
 */
const village = Object.fromEntries((Object.keys(mouths) as VillageKind[]).map((kind) => [kind, villageCall(kind)])) as Record<VillageKind, SoundRecipe>;

/**
 * The mouth follows the voice instead of having a shape of its own: its bands lie just above the
 * pitch and just above its octave, so 2000 Hz gets 2100 and 4200. With hardly any breath this
 * comes out close to a whistle.
 */
const chirp = (at: number, lasts: number, pitch: readonly number[], volume = 0.8): Flow => call(at, lasts, { pitch, mouth: [pitch.map((hertz) => hertz * 1.05), pitch.map((hertz) => hertz * 2.1)], air: 0.03, volume });
/**
 * Luck shifts each click between 0.9 and 1.15 of the pitch, so 1900 Hz gives 1710 at luck 0 and
 * 2185 at luck 1. Without that, the ants would tick like a machine.
 */
const clicks = (from: number, to: number, count: number, pitch: number, volume = 0.6): Note[] => scattered(count, from, to, (at, luck): Note => ({ at, play: 'block', pitch: pitch * (0.9 + 0.25 * luck), lasts: 0.022, volume }));

/**
 * Index makes repeated calls differ: the jaguar's volume goes 1, 0.85, 0.7, and the zebra rises on
 * even calls and falls on odd ones. Among the frogs one luck moves pitch, mouth and volume
 * together, so the higher ones are also louder: luck 0.5 starts at 1300 Hz with volume 0.6. The
 * elephant's second voice runs about an octave below the first and gives it body.
 */
const wild = {
  macaw: clip(1.1, [0, 0.34, 0.66].map((at, index) => call(at, 0.3, { pitch: [620, 900 - 40 * index, 560], mouth: [[1100, 1700, 1000], [2300, 2900, 2200], [3600, 3900]], air: 0.35, growl: [62, 0.6] }))),
  toucan: clip(1.2, [0, 0.28, 0.56, 0.84].map((at, index) => call(at, 0.2, { pitch: [430, 620 - 20 * index, 420], mouth: [[700, 1100, 700], [1700, 2000]], air: 0.12, growl: [34, 0.6] }))),
  monkey: clip(1.7, call(0, 0.3, { pitch: [150, 210], mouth: [[380, 560], [900, 1100]], air: 0.5, growl: [18, 0.5] }), call(0.26, 1.3, { pitch: [180, 262, 275, 250, 170], mouth: [[380, 620, 680, 600, 360], [850, 1150, 1000], [2400, 2500]], air: 0.55, growl: [13, 0.35], loud: [0, 0.8, 1, 0.9, 0.5, 0] })),
  frog: clip(0.7, [0, 0.3].map((at) => call(at, 0.24, { pitch: [1250, 1650], mouth: [[1300, 1700], [2700, 3300]], air: 0.03, growl: [46, 0.7] }))),
  frogs: clip(1.7, scattered(9, 0, 1.4, (at, luck) => call(at, 0.18, { pitch: [900 + 800 * luck, 1150 + 900 * luck], mouth: [[1000 + 800 * luck, 1300 + 900 * luck], [2600, 3200]], air: 0.04, growl: [40, 0.7], volume: 0.3 + 0.6 * luck }))),
  jaguar: clip(1.3, [0, 0.36, 0.74].map((at, index) => call(at, 0.34, { pitch: [96, 128 - 6 * index, 84], mouth: [[300, 560, 280], [800, 1150, 760]], air: 1.1, growl: [31, 0.75], volume: 1 - 0.15 * index }))),
  lion: clip(1.9, call(0, 1.35, { pitch: [88, 136, 150, 128, 76], mouth: [[300, 640, 720, 560, 260], [820, 1200, 1100, 760], [2300, 2400]], air: 0.8, growl: [27, 0.65], loud: [0, 0.8, 1, 0.9, 0.5, 0] }), call(1.36, 0.42, { pitch: [104, 118, 78], mouth: [[280, 460, 260], [760, 900]], air: 0.9, growl: [25, 0.7], volume: 0.6 })),
  elephant: clip(1.6, call(0, 1.4, { pitch: [262, 470, 540, 520, 590, 340], mouth: [[620, 1100, 1300, 1200, 700], [1600, 2300, 2100], [3200, 3300]], air: 0.3, growl: [38, 0.35], loud: [0, 1, 0.9, 1, 0.5, 0] }), call(0.05, 1.3, { pitch: [131, 235, 270, 260, 170], mouth: [[500, 800, 520]], air: 0.1, volume: 0.5 })),
  splash: clip(0.8, { at: 0, lasts: 0.6, through: [[[700, 2400, 600], 1.2], [[2600, 4200, 2200], 1, 0.5]], loud: [0, 1, 0.4, 0.15, 0], volume: 0.8 }, scattered(8, 0.12, 0.6, (at, luck) => drop(at, luck, 0.2 + 0.3 * luck))),
  rustle: clip(0.6, rustle(0, 0.5)),
  crunch: clip(0.95, bite(0, 0.2, 0.9), bite(0.34, 0.12, 0.5), bite(0.6, 0.09, 0.35)),

  giraffe: clip(1.1, call(0, 1, { pitch: [92, 104, 98, 84], mouth: [[240, 300, 240], [620, 700]], air: 0.2, loud: [0, 0.8, 1, 0.7, 0] })),
  deer: clip(0.7, call(0, 0.24, { pitch: [680, 940, 720], mouth: [[900, 1300, 900], [2200, 2600]], air: 0.2 }), call(0.32, 0.2, { pitch: [640, 800], mouth: [[850, 1150], [2200, 2500]], air: 0.2, volume: 0.6 })),
  zebra: clip(1.2, [0, 0.26, 0.52, 0.78].map((at, index) => call(at, 0.22, { pitch: index % 2 ? [420, 330] : [560, 840], mouth: [[900, 1400], [1900, 2500]], air: 0.4, growl: [29, 0.4] }))),
  rhino: clip(0.9, air(0, 0.4, [420, 760, 380], 0.9, [0, 1, 0.4, 0], [17, 0.3]), call(0.38, 0.45, { pitch: [120, 150, 104], mouth: [[300, 440, 290], [740, 880]], air: 0.6, growl: [21, 0.5] })),
  hippo: clip(1.5, [0, 0.5, 0.82, 1.1].map((at, index) => call(at, index ? 0.26 : 0.46, { pitch: [84, 112, 78], mouth: [[260, 420, 250], [620, 800]], air: 0.35, growl: [19, 0.5], volume: 1 - 0.15 * index }))),
  tapir: clip(0.9, chirp(0, 0.75, [1250, 2050, 1900, 1150], 0.7)),
  anteater: clip(0.9, [0, 0.2, 0.4, 0.6].map((at) => air(at, 0.16, [1100, 1700, 900], 0.7, [0, 1, 0.3, 0]))),
  armadillo: clip(0.6, [0, 0.15, 0.3].map((at) => call(at, 0.12, { pitch: [240, 190], mouth: [[500, 700, 450], [1300, 1500]], air: 0.5 }))),
  capybara: clip(1, [0, 0.17, 0.34, 0.51, 0.68].map((at, index) => call(at, 0.13, { pitch: [520 + 60 * index, 760 + 70 * index], mouth: [[800, 1100], [2200, 2500]], air: 0.08 }))),
  sloth: clip(1.2, chirp(0, 1.05, [1080, 1240, 1190, 860], 0.7)),
  eagle: clip(1.2, chirp(0, 0.5, [1700, 2500, 2100]), chirp(0.55, 0.55, [2000, 2600, 1700], 0.7)),
  butterfly: clip(0.8, { at: 0, lasts: 0.7, through: [[2600, 1], [5200, 1, 0.5]], loud: [0, 0.5, 0.7, 0], flutter: [12, 0.95], volume: 0.5 }, { at: 0.05, play: 'glass', pitch: [1568, 2093], lasts: 0.6, volume: 0.16 }),
  ants: clip(0.8, clicks(0, 0.7, 26, 1900, 0.3), rustle(0.1, 0.4, 0.3)),
  dolphin: clip(1.2, clicks(0, 0.4, 15, 2300, 0.35), chirp(0.34, 0.3, [1500, 2900]), chirp(0.68, 0.42, [2600, 1500, 2300])),
  otter: clip(0.9, [0, 0.14, 0.27, 0.46, 0.6].map((at, index) => chirp(at, 0.12, [900 + 140 * index, 1500 + 90 * index], 0.8))),
  caiman: clip(1.1, call(0, 1, { pitch: [68, 82, 74, 60], mouth: [[240, 360, 220], [600, 700]], air: 0.5, growl: [15, 0.8] }), footfall(0.9, 300, 0.5)),
  turtle: clip(0.8, air(0, 0.6, [900, 1300, 700], 0.6), { at: 0.5, play: 'block', pitch: 420, lasts: 0.08, volume: 0.5 }),
  fish: clip(0.7, scattered(8, 0, 0.55, (at, luck) => drop(at, luck, 0.3 + 0.4 * luck))),
  anaconda: clip(1, { at: 0, lasts: 0.9, through: [[5200, 1.6], [7400, 1.4, 0.6]], loud: [0, 0.6, 1, 0.8, 0], volume: 0.5 }),
  /** Somebody has been found. */
  found: clip(1.3, [523, 659, 784, 1047].map((pitch, index): Note => ({ at: 0.08 * index, play: 'kalimba', pitch, lasts: 0.9, volume: 0.7 })), { at: 0.3, play: 'bell', pitch: 2093, lasts: 0.8, volume: 0.12 }),
  leaf: clip(0.35, { at: 0, lasts: 0.28, through: [[3600, 1.2], [5600, 1, 0.5]], loud: sharp, flutter: [22, 0.6], volume: 0.7 }),
} satisfies Record<string, SoundRecipe>;

/**
 * Both groups share one set of names. They don't overlap now; if a name were in both, the
 * village's sound would win, being spread last.
 */
export default { ...wild, ...village };
