/*
 * Draws what stands in the bathroom, each thing as SVG text that depends on its state. Pieces are
 * painted in the order they are joined, so water, lids and shadows depend on their place in the
 * sum. The bath comes in two parts: its entry in the table draws the rim and the inside, and
 * bathFront draws the side and the water before whoever bathes. Both are 328 wide and share the
 * same water colour, so they must change together.
 */
import { inks } from '../../../../pictures/palette';
import { box, dot, line, oval, path } from '../../../../pictures/shapes';
import { falling, untouchable, type StationLook } from '../look';
import { finishes, lightSwitch, storeLook } from './furniture';
import { steel, stream, tap } from './kitchen';
import { stairs } from './stairs';

const { earth, cream, honey, peach, rose } = inks;
/**
 * From light to dark: the last tone is for edges and sides in shadow.
 */
const china = ['#FFFFFF', '#EAF1F3', '#C9D8DD'] as const;
const water = '#8FCDEB';

/**
 * Six jets that fan out from the shower head. The first, with x at 12, runs from 39.28 at the top
 * to 10 at the bottom. They end in turn at 178 and 186, so the lower edge is uneven.
 */
const jets = [12, 27, 42, 57, 72, 87].map((x, index) => `M${34 + x * 0.44} 18L${x - 2} ${index % 2 ? 186 : 178}`).join('');

/**
 * With satisfies each entry is checked as a look while the exact keys are kept. stationLooks needs
 * those keys to prove that no station is left out.
 */
export const bathroomStations = {
  bath: { states: [{}, { tubLevel: 1 }], draw: ({ state }) => oval(164, 52, 164, 20, china[2]) + oval(164, 49, 164, 19, china[0]) + oval(164, 51, 150, 14, china[2]) + (state.tubLevel ? oval(164, 55, 144, 11, water) + line('M60 52q14 -5 28 0M180 50q16 -5 32 0M122 58q12 -4 24 0', '#DDF1FA', 3) : oval(164, 54, 140, 10, '#DCE7EA') + dot(60, 55, 4, steel[3])) },
  shower: { states: [{}, { shower: true }], draw: ({ state }) => (state.shower ? untouchable(path('M32 34H76L104 186H0Z', '#FFFFFF', 'opacity=".35"') + falling(0, 36, 106, 150, line(jets, water, 4.5, 'stroke-dasharray="11 7"'))) : '') + line('M8 6H42Q54 6 54 18', steel[2], 8) + box(2, -4, 9, 20, 4, steel[3]) + path('M40 16H68L84 31H24Z', steel[1]) + path('M56 16H68L84 31H64Z', steel[2]) + box(21, 29, 66, 8, 4, steel[3]) },
  tap: { states: [{}, { tap: true }], draw: ({ state }) => (state.tap ? stream(56, 42, 60, 14) : '') + box(-1, 16, 10, 28, 5, steel[3]) + line('M8 30H44Q56 30 56 42', steel[2], 11) + line('M10 27H44', steel[0], 3) + line('M30 24V14', steel[3], 5) + line('M20 12H40', honey[1], 8) },
  basin: {
    states: [{}, { basin: true }],
    // Running water is drawn before the bowl, so the bowl covers it where they overlap. The inner
    // oval only changes its colour when the basin is on.
    draw: ({ state }) =>
      box(-6, 64, 175, 18, 5, '#D9B48C') + box(-6, 64, 175, 12, 5, '#F6E2C6') + tap(68, 44, 46, 26) + (state.basin ? stream(94, 17, 28) : '') + path('M38 42H152Q148 68 118 68H72Q42 68 38 42Z', china[2]) + path('M38 42H140Q136 66 108 66H72Q42 66 38 42Z', china[1]) + oval(95, 42, 58, 7, china[0]) + oval(95, 43, 48, 4.6, state.basin ? water : china[2]),
  },
  rail: { draw: (_, { width }) => line(`M5 9H${width - 5}M8 9V36H${width - 8}V9`, honey[3], 6) + line(`M6 7H${width - 8}M10 34H${width - 12}`, honey[1], 2.5) + dot(4, 8, 7, honey[2]) + dot(width - 4, 8, 7, honey[2]) },
  toilet: {
    states: [{ toilet: true }, { toilet: false }, { flushing: true }],
    // The bowl is the same in each state. What differs is laid over it: a closed lid, or a raised
    // lid with the seat and the water.
    draw: ({ state }) => {
      const bowl = oval(62, 106, 40, 5, 'rgba(70,40,50,.14)') + box(18, -4, 68, 54, 9, china[2]) + box(18, -4, 63, 50, 9, china[0]) + box(14, -9, 76, 10, 5, china[1]) + path('M14 56H110Q107 84 82 91L86 106H38L42 91Q17 84 14 56Z', china[2]) + path('M14 56H100Q96 82 72 90L74 106H38L42 91Q17 84 14 56Z', china[0]);
      // The lid is down only when it is neither open nor flushing. The third state has flushing
      // alone, and it still shows the lid up.
      if (!state.toilet && !state.flushing) return bowl + oval(62, 57, 51, 13, peach[2]) + oval(62, 53, 51, 12, peach[1]) + oval(54, 51, 34, 6, peach[0]);
      // Two dashed rings, a wide one and a small half one, in a group of their own so that they
      // can flow.
      const swirl = `<g class="flows">${line('M30 57a32 6 0 1 0 64 0a32 6 0 1 0 -64 0M46 57a16 3 0 1 0 32 0', '#FFFFFF', 3, 'stroke-dasharray="11 7"')}</g>`;
      // The raised lid comes before the seat, which covers its lower edge. While it flushes the
      // water turns a deeper blue and the swirl replaces the still gleam.
      return bowl + path('M28 52V22Q28 4 62 4T96 22V52Z', peach[2]) + path('M34 52V24Q34 10 62 10T90 24V52Z', peach[1]) + oval(62, 56, 51, 13, peach[2]) + oval(62, 55, 49, 11, peach[0]) + oval(62, 57, 38, 8, state.flushing ? '#4E9BE0' : water) + (state.flushing ? swirl : oval(52, 55, 12, 2, '#DDF1FA'));
    },
  },
  flush: { draw: () => line('M10 12H28', steel[3], 7) + line('M10 11H26', steel[0], 2.5) + dot(9, 12, 6, steel[2]) },
  paperroll: {
    states: [{}, { paperroll: true }],
    draw: ({ state }) => {
      // The lower end of the paper: pulled, it hangs down to 74 instead of 30. The torn edge is
      // drawn from there, and the dashed lines are chosen to fit the length.
      const tail = state.paperroll ? 74 : 30;
      return line('M4 8V18H38', steel[3], 5) + box(9, 6, 29, 27, 10, '#E5DCCB') + box(7, 5, 27, 26, 9, cream[0]) + path(`M8 16H28V${tail}l-5 -4l-5 4l-5 -4l-5 4Z`, cream[1]) + line(state.paperroll ? 'M10 40H26M10 56H26' : 'M10 26H26', cream[3], 2, 'stroke-dasharray="3 5"') + oval(34, 18, 4, 7, earth[1]);
    },
  },
  'stairs-up': stairs('down'),
  light3: lightSwitch('light3'),
  vanity: storeLook('vanity', finishes.rose),
} satisfies Record<string, StationLook>;

/**
 * The whole side of the bath, from the curve of its rim at 50 down to 138. bathFront paints it in
 * the darker tone and lays a lighter, narrower shape over it, so a dark edge remains at the right.
 */
const side = 'M0 50Q0 69 164 69T328 50V74Q320 136 274 138H54Q8 136 0 74Z';

/** Who bathes stands behind it, up to the waist in water. */
export const bathFront = (full: boolean) =>
  (full ? path('M16 52Q30 66 164 66T312 52Q300 74 164 74T16 52Z', water) + line('M24 57Q60 66 164 66T304 57', '#DDF1FA', 3) : '') +
  line('M58 136L50 148M270 136L278 148', honey[2], 12) + path(side, '#D97863') + path('M0 50Q0 69 164 69Q240 69 288 63Q300 110 262 134H54Q8 130 0 74Z', '#F0937B') +
  line('M0 51Q0 69 164 69T328 51', china[0], 9) + line('M40 92Q60 106 80 92T120 92T160 92T200 92T240 92', rose[0], 4);
