/*
 * Draws the garden pieces as SVG strings, each from the current state and in the order they should
 * overlap. The two planting beds share one builder, which turns a growth stage from 0 to 3 into
 * four plants. Those plants are drawn from a root at (0, 0) upwards, so their heights are given as
 * positive numbers and used as negative y. Moving parts are groups with a class name, and those
 * that turn carry their own transform origin.
 */
import { inks } from '../../../../pictures/palette';
import { at, box, dot, line, oval, path } from '../../../../pictures/shapes';
import { untouchable, type StationLook } from '../look';
import { storeLook } from './furniture';

const { earth, leaf, honey, rose, teal, cream, peach } = inks;
/**
 * From light to deep, as in wood below; the const assertion fixes the length, so an index of 0 to
 * 2 needs no check.
 */
const soil = ['#A5714C', '#7F5236', '#5F3B27'] as const;
const wood = ['#E0AE75', '#C08A55', '#93613A'] as const;

/**
 * For a height of 12 the stem ends at -8 and the leaves spring from -7.
 */
const seedling = (high: number) => line(`M0 0V${-high + 4}`, leaf[2], 4) + path(`M0 ${-high + 5}q-13 0 -13 -9q12 -1 13 9q1 -10 13 -9q0 9 -13 9Z`, leaf[1]);
/**
 * Four stalks from one root. The tallest reaches the full height and the others stop 2, 6 and 9
 * short; the twigs sit at fractions of the height, so they climb along as it grows.
 */
const feathery = (high: number) => line(`M0 0Q-3 ${-high * 0.6} -13 ${-high + 6}M0 0Q0 ${-high * 0.5} -4 ${-high}M0 0Q2 ${-high * 0.6} 6 ${-high + 2}M0 0Q4 ${-high * 0.5} 15 ${-high + 9}`, leaf[2], 5) + line(`M-9 ${-high * 0.6}l-7 -1M-3 ${-high * 0.75}l-5 -5M5 ${-high * 0.7}l6 -3M8 ${-high * 0.5}l8 0`, leaf[1], 4);
/**
 * Lies around y 0, where the stalks meet the earth, so only the top of the root shows.
 */
const carrotTop = path('M-8 2Q-9 -7 0 -7T8 2Q0 6 -8 2Z', '#F08A35') + line('M-4 -2H1', '#FFB266', 2);
/**
 * One leaf for each full 13 of height, from -10 upwards and left and right in turn: 35 gives two
 * leaves, 77 gives five, the last at -62. A tip closes the stem.
 */
const vine = (high: number) => line(`M0 0Q-4 ${-high * 0.5} 0 ${-high + 4}`, leaf[3], 4) + path(Array.from({ length: Math.floor(high / 13) }, (_, index) => `M0 ${-10 - index * 13}q${index % 2 ? 15 : -15} -14 ${index % 2 ? 17 : -17} 1q${index % 2 ? -7 : 7} 7 ${index % 2 ? -17 : 17} -1Z`).join('') + `M0 ${-high + 6}q-8 -8 0 -12q8 4 0 12Z`, leaf[2]);
const tomato = (x: number, y: number) => dot(x, y, 7.5, '#D8432F') + dot(x - 1.5, y - 1.5, 5.5, '#F0614A') + path(`M${x} ${y - 8}l-5 -1l4 4l1 3l1 -3l4 -4Z`, leaf[3]);
/**
 * These heights are fixed and fit the full vine of 77; a shorter one would leave the top tomato
 * hanging close to or above its tip.
 */
const tomatoes = tomato(-8, -22) + tomato(8, -37) + tomato(-7, -56);

/** A box of earth with four plants that grow, and what they bear at last. */
const bed = (key: 'patch' | 'vine', heights: readonly number[], grown: (high: number) => string, fruit: string, behind = ''): StationLook => ({
  states: [0, 1, 2, 3].map((stage) => ({ [key]: stage })),
  draw: ({ state }, { width, height }) => {
    // The earth line lies 25 above the bottom, which leaves room for the boards in front.
    const ground = height - 25;
    const stage = state[key];
    const plants = [0, 1, 2, 3].map((hole) => {
      // Stage 0 is an empty hole, so the first height is never read. For the patch, stage 1 is a
      // seedling of 12, stage 2 foliage of 35 and stage 3 foliage of 41 with the fruit painted
      // over it.
      const plant = stage === 0 ? oval(0, 1, 9, 3.6, soil[2]) : stage === 1 ? seedling(heights[1]!) : grown(heights[stage]!) + (stage === 3 ? fruit : '');
      // The holes lie at 14, 38, 62 and 86% of the width: 28, 76, 124 and 172 in a bed 200 wide.
      return at(Math.round(width * (0.14 + hole * 0.24)), ground + 1, plant);
    });
    // What stands behind goes in before the earth and the plants, and the boards go in last, so
    // that they cover the front edge of the soil.
    return oval(width / 2, height - 1, width / 2 + 4, 5, 'rgba(50,60,30,.2)') + behind + path(`M8 ${ground - 7}H${width - 8}L${width} ${ground + 8}H0Z`, soil[1]) + path(`M14 ${ground - 5}H${width * 0.7}L${width * 0.6} ${ground + 2}H10Z`, soil[0]) + plants.join('') + box(-2, ground + 6, width + 4, 17, 4, wood[2]) + box(-2, ground + 6, width + 1, 13, 4, wood[1]) + line(`M8 ${ground + 12}H${width * 0.42}M${width * 0.5} ${ground + 12}H${width - 10}`, wood[0], 2.5);
  },
});
/**
 * Drawn in fixed coordinates, not from the size of the bed, so a bed of another width or height
 * needs its posts moved by hand.
 */
const trellis = line('M14 146L58 42M50 146L66 42M82 146L64 42M116 146L72 42', wood[1], 5) + line('M26 118H106M40 84H92', wood[0], 4) + line('M58 50H73', rose[2], 5);

/**
 * Wings first, so that the body covers where they join; the stripes go over the body.
 */
const bee = (x: number, y: number) => `<g class="flies">${oval(x - 2, y - 7, 5, 4, '#FFFFFF', 'opacity=".9"')}${oval(x + 4, y - 6, 4, 3.4, '#FFFFFF', 'opacity=".9"')}${oval(x, y, 8, 5.4, honey[1])}${line(`M${x - 2} ${y - 4}v8M${x + 3} ${y - 4}v8`, '#4A3440', 2.4)}</g>`;

/** One throw of water from the nozzle; the next one is on its way before it has landed. */
const spray = (delay: string) => `<g class="sprays" style="transform-origin:29px 22px;animation-delay:${delay}">${line('M26 22Q2 -22 -34 30M32 22Q56 -22 92 30M27 20Q14 -30 -12 -8M31 20Q44 -30 70 -8M29 18V-24', '#5DB2E2', 4.5, 'stroke-dasharray="9 9"')}</g>`;

/**
 * Kept apart so that the entry below can take over its states and still call its draw.
 */
const basket = storeLook('basket');
/** The honey pot stands on it. */
const stump = oval(68, 97, 34, 5, 'rgba(50,60,30,.2)') + path('M42 76Q43 90 36 97Q52 102 67 101T98 97Q91 90 92 76Z', wood[2]) + path('M42 76Q43 90 36 97Q48 101 60 101Q77 96 78 78Z', wood[1]) + oval(67, 76, 25, 6, wood[0]) + oval(67, 76, 14, 3.2, wood[1]) + oval(67, 76, 10, 2.2, wood[0]);

export const gardenStations = {
  waterbarrel: {
    draw: () => oval(45, 118, 46, 6, 'rgba(50,60,30,.2)') + path('M10 24Q-2 70 12 116Q13 120 18 120H72Q77 120 78 116Q92 70 80 24Z', wood[2]) + path('M10 24Q-2 70 12 116H64Q78 70 66 24Z', wood[1]) + line('M28 28Q20 70 30 114M50 28Q54 70 50 114', wood[2], 2.5) + path('M5 46Q45 56 85 46L86 55Q45 65 4 55ZM6 88Q45 98 85 88L83 97Q45 107 8 97Z', '#7A8A98') + oval(45, 24, 36, 10, wood[0]) + oval(45, 25, 30, 7, '#6BB7DC') + oval(38, 23, 14, 2.4, '#CDEBFB') + box(37, 70, 16, 7, 3, honey[2]) + box(42, 75, 6, 9, 2, honey[2]),
  },
  patch: bed('patch', [0, 12, 35, 41], feathery, carrotTop),
  vine: bed('vine', [0, 12, 35, 77], vine, tomatoes, trellis),
  basket: {
    ...basket,
    // Has to come after the spread, which would otherwise put the plain basket's draw back.
    draw: (home, station) => basket.draw(home, station) + stump,
  },
  birdfeeder: {
    states: [{}, { fedBird: true }],
    // The bird is painted last, in front of the feeder, once it has been fed.
    draw: ({ state }) =>
      line('M45 -84V6', earth[2], 3) + box(20, 36, 6, 42, 2, wood[1]) + box(64, 36, 6, 42, 2, wood[1]) + box(26, 38, 38, 34, 0, cream[0], 'opacity=".55"') + path('M28 72Q45 56 62 72Z', honey[1]) + line('M36 69h.1M45 66h.1M53 69h.1', wood[2], 3) + box(4, 74, 82, 10, 4, wood[2]) + box(4, 74, 80, 6, 3, wood[0]) + path('M45 0L90 38Q45 46 0 38Z', rose[3]) + path('M45 0L66 41Q30 44 0 38Z', rose[2]) +
      (state.fedBird ? `${path('M20 62Q10 52 -8 54L8 66Z', '#3A7CAA')}${path('M8 62Q10 42 30 42Q48 44 46 60Q42 74 26 74Q12 74 8 62Z', '#5AA9DA')}${path('M16 72Q30 58 44 64Q40 75 26 75Z', peach[1])}${path('M12 60Q24 50 34 62Q24 70 12 60Z', '#3A7CAA')}${dot(38, 52, 2.6, '#2E2A3B')}${path('M46 52l10 4l-10 4Z', honey[2])}` : ''),
  },
  chimes: {
    states: [{}, { chimes: true }],
    draw: ({ state }) =>
      line('M40 -24V4L12 14M40 4L68 14', earth[2], 2.5) + box(6, 10, 68, 10, 5, wood[2]) + box(6, 10, 68, 6, 3, wood[0]) +
      [0, 1, 2, 3, 4].map((tube) => {
        // Tubes hang 13 apart, at 14, 27, 40, 53 and 66, which centres them under the bar of 68
        // that starts at 6.
        const x = 14 + tube * 13;
        const length = [44, 56, 68, 56, 44][tube]!;
        // Each tube turns about its own x at y 18, where its cord leaves the bar; without that
        // origin it would swing about some other point. At rest the class is empty and nothing
        // moves.
        return `<g class="${state.chimes ? 'swings' : ''}" style="transform-origin:${x}px 18px">${line(`M${x} 18V28`, earth[1], 2)}${box(x - 4, 26, 8, length, 4, honey[2])}${box(x - 4, 26, 3.4, length, 2, honey[0])}</g>`;
      }).join(''),
  },
  hive: {
    states: [{ honeyReady: true }, { honeyReady: false }, { hive: true }],
    // Three bees are there in every state and two more join while the hive is active. The honey
    // jar depends on its own flag, so both can show at once.
    draw: ({ state }) =>
      line('M55 -22V8', wood[2], 4) + [[22, 8, 66], [12, 24, 86], [6, 42, 98], [12, 60, 86]].map(([x, y, width], ring) => box(x!, y!, width!, 22, 11, ring % 2 ? '#E0A33A' : '#D3912B') + box(x! + 5, y! + 2, width! * 0.6, 8, 4, ring % 2 ? honey[1] : '#E9AE45')).join('') + oval(55, 66, 12, 10, '#5F3B27') +
      (state.honeyReady ? path('M24 74H48Q46 82 42 82Q42 98 36 98T31 84Q26 84 24 74Z', honey[1]) + path('M29 76h5v10q-4 0 -5 -10Z', '#FFF4CF') : '') + bee(6, 22) + bee(98, 14) + bee(84, 84) + (state.hive ? bee(30, -6) + bee(55, 64) : ''),
  },
  flowerbed: {
    states: [0, 1, 2, 3].map((flowerStage) => ({ flowerStage })),
    // Stages 0 and 1 differ in the ground alone, weeds against dug earth; leaves come at 2 and
    // flowers at 3.
    draw: ({ state: { flowerStage: stage } }) => {
      const flower = (x: number, y: number, tone: string) => at(x, y, [[0, -9], [8.5, -3], [5.5, 7], [-5.5, 7], [-8.5, -3]].map(([dx, dy]) => dot(dx!, dy!, 6.2, tone)).join('') + dot(0, 0, 5, honey[1]));
      const ground = oval(62, 62, 36, 12, soil[stage ? 1 : 0]) + (stage ? oval(61, 60, 27, 7, soil[2]) + dot(40, 65, 3.4, soil[0]) + dot(84, 63, 3.4, soil[0]) : line('M46 60q2 -6 5 -7M51 60q0 -6 4 -8M76 64q2 -6 5 -7', leaf[2], 3));
      // Strokes .1 long and 11 wide: the shape of a stone comes from the line cap, not from a path
      // of its own.
      const stones = line('M30 67h.1M42 73h.1M56 76h.1M71 76h.1M85 73h.1M95 66h.1', '#EDE3D2', 11);
      const plant = stage === 2 ? line('M50 60V42', leaf[3], 4) + path('M50 52Q28 50 28 32Q48 34 50 52Q52 36 72 36Q70 52 50 52Z', leaf[2]) : stage === 3 ? line('M50 60Q46 40 40 18M50 60Q56 44 66 32', leaf[3], 4) + path('M48 50Q28 50 26 36Q44 36 48 50ZM54 52Q70 54 78 44Q62 40 54 52Z', leaf[2]) + flower(39, 14, rose[2]) + flower(68, 28, '#FFFFFF') : '';
      // The plant is drawn with its root at x 50 and moved 12 to the right, onto the middle of the
      // earth at 62. The stones come last, in front of it.
      return ground + at(12, 0, plant) + stones;
    },
  },
  sprinkler: {
    states: [{}, { sprinkler: true }],
    // Two sprays run the same animation, and the negative delay starts the second one partway
    // through, so water is in the air without a pause. They are painted first, so the head hides
    // where they begin.
    draw: ({ state }) =>
      (state.sprinkler ? untouchable(spray('0s') + spray('-.45s')) : '') + oval(29, 64, 26, 4, 'rgba(50,60,30,.2)') + line('M29 61Q58 68 64 58', teal[3], 5) + path('M17 62L25 36H33L41 62Z', teal[3]) + path('M17 62L25 36H30L34 62Z', teal[2]) + box(13, 26, 32, 11, 5, honey[2]) + box(13, 26, 30, 6, 3, honey[1]) + dot(29, 23, 5, rose[2]),
  },
} satisfies Record<string, StationLook>;
