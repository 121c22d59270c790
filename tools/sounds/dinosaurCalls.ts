/**
 * The dinosaurs' voices: two takes of each call, all in one recording, where the valley finds them by their times. Nobody
 * knows how they sounded. Big birds, deer and crocodiles do, so each has a throat, a mouth that opens, and breath.
 */
import type { Flow } from '../../src/lib/page/flowingSound';
import { renderSound, type SoundRecipe } from '../../src/lib/page/soundRecipe';
import { CALL_TIMES } from '../../src/worlds/dinosaurWorld/sounds/callTimes';
import type { CallFamily } from '../../src/worlds/dinosaurWorld/speciesRows';
import { air, call } from './rodaviDiviri/families';

type Take = (seconds: number) => Flow[];

/** One throat, and its own echo in the chest an octave below. */
const deep = (at: number, lasts: number, voice: Parameters<typeof call>[2]): Flow[] => [
  call(at, lasts, voice),
  call(at, lasts, { ...voice, pitch: voice.pitch.map((hertz) => hertz / 2), volume: 0.6 * (voice.volume ?? 1), air: 0.05 }),
];

const families: Readonly<Record<CallFamily, readonly [Take, Take]>> = {
  // A long, rising call of somebody heavy, with a sigh at its end.
  bellow: [
    (s) => [...deep(0, s * 0.82, { pitch: [96, 148, 172, 160, 104], mouth: [[300, 620, 700, 560, 300], [820, 1200, 1350, 1100, 800], [2400, 2600]], air: 0.3, growl: [24, 0.4], loud: [0, 0.6, 1, 0.95, 0.5, 0] }), air(s * 0.74, s * 0.26, [520, 380, 260], 0.4)],
    (s) => [...deep(0, s * 0.3, { pitch: [104, 132, 112], mouth: [[280, 480, 320], [800, 1000, 820]], air: 0.25, growl: [22, 0.4] }), ...deep(s * 0.32, s * 0.64, { pitch: [110, 178, 164, 98], mouth: [[320, 720, 620, 300], [860, 1380, 1150, 820], [2500, 2700]], air: 0.3, growl: [26, 0.45], loud: [0, 0.9, 1, 0.6, 0] })],
  ],
  // Rolled in the throat with the mouth shut.
  growl: [
    (s) => deep(0, s, { pitch: [118, 134, 126, 96], mouth: [[240, 330, 300, 240], [640, 760, 640], [1900, 1900]], air: 0.4, growl: [29, 0.75], loud: [0, 0.8, 1, 0.8, 0.4, 0] }),
    (s) => [...deep(0, s * 0.55, { pitch: [112, 140, 118], mouth: [[250, 360, 270], [660, 800, 660]], air: 0.4, growl: [31, 0.75] }), ...deep(s * 0.5, s * 0.5, { pitch: [124, 112, 90], mouth: [[320, 270, 230], [720, 620]], air: 0.45, growl: [24, 0.8] })],
  ],
  // A horn in the head: clear, and it carries across the valley.
  bugle: [
    (s) => [call(0, s, { pitch: [196, 294, 392, 388, 290], mouth: [[420, 620, 800, 760, 480], [1100, 1400, 1600, 1300], [2600, 2800]], air: 0.06, loud: [0, 0.7, 1, 0.9, 0.5, 0] }), call(0.03, s * 0.95, { pitch: [197, 296, 395, 390, 288], mouth: [[640, 900, 700]], air: 0.03, volume: 0.5 })],
    (s) => [call(0, s * 0.36, { pitch: [262, 330, 322], mouth: [[460, 700, 620], [1200, 1500]], air: 0.06 }), call(s * 0.36, s * 0.62, { pitch: [322, 440, 436, 330], mouth: [[520, 880, 820, 520], [1300, 1700, 1400], [2700, 2900]], air: 0.06, loud: [0, 0.9, 1, 0.8, 0] })],
  ],
  // Like a reed between two thumbs.
  reed: [
    (s) => [call(0, s, { pitch: [232, 286, 276, 310, 236], mouth: [[700, 980, 900, 1050, 720], [1500, 1900, 1600], [2900, 3000]], air: 0.14, growl: [11, 0.25], loud: [0, 0.9, 0.75, 1, 0.5, 0] })],
    (s) => [call(0, s * 0.44, { pitch: [240, 300, 268], mouth: [[720, 1000, 800], [1500, 1900]], air: 0.14 }), call(s * 0.48, s * 0.5, { pitch: [280, 336, 250], mouth: [[800, 1150, 760], [1600, 2100, 1500]], air: 0.14, growl: [12, 0.3] })],
  ],
  // Two short, round hoots.
  echo: [
    (s) => [call(0, s * 0.46, { pitch: [228, 342, 330], mouth: [[360, 460, 420], [820, 900]], air: 0.06 }), call(s * 0.5, s * 0.46, { pitch: [250, 380, 300], mouth: [[380, 500, 380], [840, 940]], air: 0.06, volume: 0.7 })],
    (s) => [0, 0.34, 0.66].map((at, index) => call(at * s, s * 0.3, { pitch: [240 + 30 * index, 350 + 34 * index, 310 + 20 * index], mouth: [[380, 480, 400], [840, 940]], air: 0.06, volume: 1 - 0.18 * index })),
  ],
  // A hoarse bark from a lean neck.
  rasp: [
    (s) => [call(0, s * 0.4, { pitch: [210, 330, 260], mouth: [[620, 1050, 700], [1500, 2000, 1600], [3000, 3200]], air: 0.7, growl: [44, 0.6] }), call(s * 0.45, s * 0.5, { pitch: [220, 310, 200], mouth: [[600, 980, 620], [1500, 1900, 1500]], air: 0.8, growl: [40, 0.65] })],
    (s) => [0, 0.27, 0.54].map((at, index) => call(at * s, s * (index === 2 ? 0.44 : 0.24), { pitch: [230, 350 - 20 * index, 230], mouth: [[640, 1080, 680], [1500, 2050, 1600], [3000, 3200]], air: 0.7, growl: [46, 0.6] })),
  ],
  // Somebody small who wants to be seen.
  peep: [
    (s) => [call(0, s * 0.45, { pitch: [720, 1080, 960], mouth: [[1100, 1500, 1300], [2500, 2900]], air: 0.06 }), call(s * 0.48, s * 0.5, { pitch: [820, 1240, 880], mouth: [[1150, 1650, 1250], [2600, 3000]], air: 0.06 })],
    (s) => [0, 0.3, 0.58].map((at, index) => call(at * s, s * 0.28, { pitch: [760 + 60 * index, 1120 + 80 * index, 900], mouth: [[1100, 1550, 1300], [2500, 2900]], air: 0.06 })),
  ],
  // Mostly breath, through a wide nose.
  huff: [
    (s) => [air(0, s * 0.34, [420, 760, 380], 0.9, [0, 1, 0.4, 0], [17, 0.3]), call(s * 0.3, s * 0.64, { pitch: [130, 176, 128], mouth: [[300, 440, 300], [760, 900, 740]], air: 0.6, growl: [19, 0.4] })],
    (s) => [call(0, s * 0.4, { pitch: [136, 184, 150], mouth: [[310, 460, 330], [780, 920]], air: 0.5 }), air(s * 0.4, s * 0.25, [520, 860, 420], 0.8, [0, 1, 0.4, 0]), air(s * 0.68, s * 0.3, [440, 740, 340], 0.8, [0, 1, 0.4, 0], [15, 0.3])],
  ],
};

const rate = 22_050;

export function renderDinosaurCalls() {
  const takes = (Object.keys(families) as CallFamily[]).flatMap((family) => CALL_TIMES[family].map(([start, lasts], take) => ({ start, lasts, flows: families[family][take]!(lasts) })));
  const samples = new Float32Array(Math.ceil(Math.max(...takes.map(({ start, lasts }) => start + lasts)) * rate) + rate / 4);
  for (const { start, lasts, flows } of takes) {
    const recipe: SoundRecipe = { seconds: lasts, notes: flows, room: 0.22 };
    samples.set(renderSound(recipe, rate), Math.round(start * rate));
  }
  return { samples, rate };
}

