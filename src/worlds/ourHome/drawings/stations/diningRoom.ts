/*
 * Draws the dining room pieces as strings of SVG, joined with + so that later shapes are painted
 * over earlier ones. The record holds one look per station; the cupboard, stairs and light switch
 * get theirs from shared helpers, while the chairs share one local shape in different colours. The
 * table's own station draws an empty string, because tableFront is a separate export that can be
 * painted after the chairs.
 */
import { inks } from '../../../../pictures/palette';
import { box, dot, line, oval, path } from '../../../../pictures/shapes';
import type { StationLook } from '../look';
import { fills } from '../patterns';
import { finishes, lightSwitch, storeLook } from './furniture';
import { stairs } from './stairs';

const { earth, honey, peach, leaf, violet, rose, cream } = inks;

/** Only what shows above the table: the back, with a round hole to carry it by. */
const chair = (light: string, tone: string, deep: string): StationLook => ({
  // The tone box starts at the same corner as the deep one but is 4 smaller both ways, which
  // leaves a dark edge at the right and below.
  draw: () => line('M14 60V92M62 60V92', deep, 9) + box(5, 2, 66, 74, 20, deep) + box(5, 2, 62, 70, 20, tone) + box(13, 26, 46, 38, 9, light) + line('M25 30V60M36 30V60M47 30V60', tone, 4) + box(26, 11, 20, 7, 3.5, deep) + box(0, 82, 76, 12, 5, deep),
});

/**
 * Built once when the module loads, since nothing in it depends on state. The stems rise to y -24,
 * above the top of the radio.
 */
const notes = `<g class="bobs">${line('M28 4V-18L46 -22V0M74 -4V-24L84 -18', violet[3], 3.5)}${oval(24, 5, 6, 4.6, violet[3])}${oval(42, 1, 6, 4.6, violet[3])}${oval(70, -3, 6, 4.6, rose[3])}</g>`;

export const diningRoomStations = {
  platecupboard: storeLook('platecupboard', { ...finishes.teak, panel: fills.lattice }),
  dinetable: { draw: () => '' },
  seat0: chair(honey[0], honey[1], honey[2]),
  seat1: chair(peach[1], '#F28B78', '#CF6355'),
  seat2: chair(leaf[0], leaf[1], leaf[2]),
  seat3: chair(violet[0], violet[1], violet[2]),
  radio: {
    states: [{}, { radio: true }],
    // Switching on changes the dial and the lamp in place; the notes come last so that they lie
    // over the case.
    draw: ({ state }) =>
      line('M84 22L98 -8', '#7A8A98', 3) + dot(98, -8, 3.5, '#7A8A98') + box(12, 78, 14, 6, 2, earth[3]) + box(78, 78, 14, 6, 2, earth[3]) + box(0, 20, 104, 60, 14, earth[3]) + box(0, 20, 100, 56, 14, '#C9683F') + box(7, 27, 86, 42, 9, cream[1]) +
      dot(31, 48, 17, earth[1]) + line('M20 42H42M17 48H45M20 54H42', earth[2], 2.5) + box(55, 32, 32, 12, 3, state.radio ? '#FFF0A8' : cream[3]) + line('M74 34V42', rose[3], 2) + dot(62, 56, 6.5, honey[2]) + dot(80, 56, 6.5, state.radio ? '#58C45E' : earth[2]) + (state.radio ? dot(78, 54, 2, '#FFFFFF') + notes : ''),
  },
  'stairs-down': stairs('up'),
  light5: lightSwitch('light5'),
} satisfies Record<string, StationLook>;

/**
 * The lower edge runs from x 330 back to 234 in eight steps of 12, swinging between y 94 and 104,
 * which cuts the points.
 */
const runner = 'M238 11H322L330 62V94L318 104L306 94L294 104L282 94L270 104L258 94L246 104L234 94V62Z';

/** The table hides the laps of those who sit behind it. */
export const tableFront = () =>
  oval(280, 119, 270, 8, 'rgba(70,40,50,.12)') + path('M44 70H70L64 119H50ZM491 70H517L511 119H497Z', earth[3]) + path('M44 70H60L56 119H50ZM491 70H507L503 119H497Z', earth[2]) + path('M30 70H531L522 86Q280 92 39 86Z', '#A66D3E') +
  path('M24 11Q26 9 30 9H531Q535 9 537 11L561 62H0Z', '#EDBE87') + line('M40 24H520M26 44H536', '#E2AC70', 2) + path('M24 11Q26 9 30 9H120L60 62H0Z', '#F5CD9D') + box(0, 60, 561, 13, 6, earth[2]) + box(0, 60, 556, 6, 3, '#C98F57') +
  path(runner, '#D9776E') + path(runner, fills.blockPrint) + path('M234 62H330V68H234Z', 'rgba(70,40,50,.12)');
