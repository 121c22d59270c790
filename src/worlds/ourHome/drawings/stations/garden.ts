import { inks } from '../../../../pictures/palette';
import { box, dot, line, oval, path } from '../../../../pictures/shapes';
import type { StationLook } from '../look';
import { storeLook } from './furniture';

const { earth, leaf, honey, sky, rose, teal } = inks;

const holes = [0, 1, 2, 3];
/** Four plants that grow, and what they bear at last. */
const bed = (key: 'patch' | 'vine', heights: readonly number[], bears: (x: number, top: number) => string): StationLook => ({
  states: [0, 1, 2, 3].map((stage) => ({ [key]: stage })),
  draw: ({ state }, { width, height }) => {
    const soil = height - 22;
    const grown = heights[state[key]]!;
    const plants = holes.map((hole) => {
      const x = width * (0.14 + hole * 0.24);
      if (!grown) return oval(x, soil + 8, 9, 4, earth[3]);
      return line(`M${x} ${soil + 6}V${soil + 6 - grown}M${x} ${soil + 4 - grown / 2}l-8 -6M${x} ${soil + 4 - grown / 2}l8 -6`, leaf[2], 5) + (state[key] === 3 ? bears(x, soil + 6 - grown) : '');
    });
    return box(0, soil - 4, width, 26, 10, earth[2]) + plants.join('');
  },
});

export const gardenStations = {
  waterbarrel: { draw: (_, { width, height }) => box(8, 20, width - 16, height - 20, 14, earth[2]) + box(6, 40, width - 12, 7, 2, earth[3]) + oval(width / 2, 22, 36, 9, sky[1]) },
  patch: bed('patch', [0, 12, 35, 41], (x, _top) => oval(x, 88, 6, 9, honey[2])),
  vine: bed('vine', [0, 12, 35, 77], (x, top) => dot(x - 7, top + 22, 7, '#E4573D') + dot(x + 7, top + 40, 7, '#E4573D')),
  basket: storeLook('basket'),
  birdfeeder: { states: [{}, { fedBird: true }], draw: ({ state }) => path('M45 4L84 34H6Z', rose[2]) + box(18, 34, 54, 30, 2, honey[0]) + box(10, 64, 70, 8, 3, earth[2]) + line('M45 72V100', earth[2], 7) + (state.fedBird ? oval(45, 52, 14, 11, sky[2]) + dot(56, 42, 8, sky[2]) + path('M63 41L71 44L63 46Z', honey[2]) : '') },
  chimes: { states: [{}, { chimes: true }], draw: ({ state }) => box(10, 6, 60, 9, 4, earth[2]) + [0, 1, 2, 3, 4].map((tube) => `<g class="${state.chimes ? 'swings' : ''}" style="transform-origin:${17 + tube * 12}px 14px">${box(14 + tube * 12, 20, 7, 46 + (tube % 3) * 12, 3, sky[2])}</g>`).join('') },
  hive: {
    states: [{ honeyReady: true }, { honeyReady: false }, { hive: true }],
    draw: ({ state }) =>
      [0, 1, 2].map((ring) => box(14 + ring * 4, 62 - ring * 20, 82 - ring * 8, 24, 12, ring % 2 ? honey[1] : honey[2])).join('') + dot(55, 74, 10, earth[3]) +
      (state.honeyReady ? path('M30 82Q38 96 30 100Q22 96 30 82Z', honey[1]) : '') +
      [[8, 30], [98, 20], [60, 8]].map(([x, y]) => `<g class="flies">${oval(x!, y!, 6, 4, honey[2])}${oval(x! - 2, y! - 5, 4, 3, '#FFFFFF')}</g>`).join(''),
  },
  flowerbed: {
    states: [0, 1, 2, 3].map((flowerStage) => ({ flowerStage })),
    draw: ({ state: { flowerStage: stage } }) =>
      oval(50, 62, 46, 12, earth[2]) + (stage > 0 ? oval(50, 60, 30, 6, earth[3]) : '') + (stage > 1 ? path('M50 58Q30 52 34 38Q50 42 50 58Z', leaf[2]) : '') + (stage > 2 ? line('M50 58V20M50 40L68 24', leaf[3], 4) + dot(50, 16, 10, rose[2]) + dot(70, 20, 9, honey[1]) : ''),
  },
  sprinkler: { states: [{}, { sprinkler: true }], draw: ({ state }) => box(24, 34, 10, 30, 4, teal[3]) + oval(29, 34, 16, 6, teal[2]) + (state.sprinkler ? `<g class="flows">${line('M26 30Q0 -10 -26 26M32 30Q58 -10 84 26M28 28Q20 -20 -4 -8M30 28Q40 -20 62 -8', sky[1], 4, 'stroke-dasharray="8 10"')}</g>` : '') },
} satisfies Record<string, StationLook>;
