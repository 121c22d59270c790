/*
 * Draws the kitchen as SVG strings, from the cold steel of the sink to the fire on the hob.
 * Appliances read their flags from the state and swap or add layers; cupboards, fridge and tins
 * come from storeLook with a finish. Water, steam and light are wrapped in untouchable. The oven
 * and the hob are tied together: the knobs are painted on the oven's front but belong to the hob,
 * so the oven reads the hob's flag too.
 */
import { inks } from '../../../../pictures/palette';
import { at, box, dot, line, oval, path } from '../../../../pictures/shapes';
import { contentsOf } from '../../home';
import { falling, neighbour, untouchable, type StationLook } from '../look';
import { finishes, lightSwitch, storeLook } from './furniture';

const { honey, sky, rose, leaf, earth, violet, peach } = inks;
/**
 * From light to dark. The laundry uses these tones as well, so a change here shows in both rooms.
 */
export const steel = ['#F3F6F8', '#D3DCE3', '#A7B5C0', '#7A8A98'] as const;
const iron = '#4A4E5E';

/** Water from a tap whose mouth is at (x, y). */
export const stream = (x: number, y: number, length: number, width = 11) =>
  untouchable(box(x - width / 2, y, width, length, width / 2, '#8FCDEB') + falling(x - 2, y + 4, 4, length - 8, line(`M${x} ${y - 12}V${y + length}`, '#FFFFFF', 3, 'stroke-dasharray="7 11"')) + oval(x, y + length, width * 1.3, 3, '#C9EAF7'));

/** A swan's neck of steel: its foot at (x, y), its mouth `reach` to the right and `drop` above the foot. */
export const tap = (x: number, y: number, high: number, reach: number) =>
  line(`M${x} ${y}V${y - high + reach / 2}Q${x} ${y - high} ${x + reach / 2} ${y - high}T${x + reach} ${y - high + reach / 2}V${y - high + reach / 2 + 5}`, steel[2], 9) + line(`M${x - 2} ${y - 3}V${y - high + reach / 2}Q${x - 2} ${y - high - 2} ${x + reach / 2} ${y - high - 2}`, steel[0], 3) + box(x - 9, y - 5, 18, 8, 4, steel[3]);

/**
 * The middle of each burner. The knobs repeat the same two numbers, so that each sits below its
 * own burner; move both together.
 */
const burners = [37, 104];
/**
 * The same outline is drawn twice, a pale flame of size 3 over a blue one of size 6.
 */
const flames = (x: number) => {
  // A flame is twice its size wide and 3.4 times its size high, standing on y 20: size 6 reaches
  // up 20.4, size 3 only 10.2. The middle of the burner stays free, as the offsets skip from -22
  // to 22.
  const flame = (size: number) => [-33, -22, 22, 33].map((across) => `M${x + across - size} 20q${size * 0.2} ${-size * 2} ${size} ${-size * 3.4}q${size * 0.8} ${size * 1.4} ${size} ${size * 3.4}Z`).join('');
  return `<g class="flickers">${oval(x, 20, 38, 6, sky[2])}${path(flame(6), '#4E9BE0')}${path(flame(3), '#CDEBFB')}</g>`;
};

/** Large enough for a small finger, which pans on the hob would leave only a strip of it. */
const knobs = (lit: boolean) =>
  neighbour('hob', box(0, -20, 144, 39, 4, steel[1]) + box(0, -20, 144, 3, 1, steel[0]) + box(0, 16, 144, 3, 1, steel[2]) + [37, 104].map((x) => dot(x + 1, 2, 11, steel[3]) + dot(x, 0, 11, iron) + line(lit ? `M${x} 0h8` : `M${x} 0v-8`, lit ? honey[1] : '#FFFFFF', 3.4)).join(''));

/**
 * The origin is the centre of the disc, (75, 93), so the blades turn on the spot.
 */
const fan = `<g class="spins" style="transform-origin:75px 93px">${dot(75, 93, 19, steel[1])}${path('M75 93q-17 -5 -13 -15q12 1 13 15q5 -17 15 -13q-1 12 -15 13q17 5 13 15q-12 -1 -13 -15q-5 17 -15 13q1 -12 15 -13Z', steel[3])}</g>`;

/**
 * Placed in the fridge's own coordinates, since that style paints its mark without moving it.
 */
const magnets = at(46, 150, box(-27, -22, 50, 40, 2, '#FFFFFF') + path('M-16 2q12 -14 26 0q-14 12 -26 0l-7 -7v14Z', peach[2]) + dot(4, -1, 1.8, iron), 1, -5) + dot(44, 128, 4, rose[2]) + dot(34, 40, 6, honey[1]) + path('M54 34l10 4l-7 9l-9 -4Z', leaf[2]) + box(72, 36, 12, 9, 3, violet[2]);

/**
 * Drawn around (0, 0), like dried below, because a tin moves its mark to its middle.
 */
const grain = path('M0 10V-8M0 8q-9 -1 -9 -8q9 0 9 8q9 -1 9 -8q-9 0 -9 8M0 -1q-8 -1 -8 -7q8 0 8 7q8 -1 8 -7q-8 0 -8 7M0 -8q-5 -4 0 -10q5 6 0 10Z', honey[2]);
const dried = oval(-7, 5, 5.5, 4.5, violet[3]) + oval(6, 6, 5.5, 4.5, violet[3]) + oval(0, -3, 5.5, 4.5, violet[2]);

export const kitchenStations = {
  fridge: storeLook('fridge', { light: '#E4F3F1', tone: '#CFE6E4', deep: '#A4CBCB', mark: magnets }),
  sink: {
    states: [{}, { sink: true }],
    // The tap's foot is at 52 and it reaches 30, which puts its mouth at x 82 and y 53 - 42 + 15 +
    // 5 = 31. The stream starts at (82, 30), just inside the mouth, and runs 31 down to 61, into
    // the basin. Moving the tap means moving the stream.
    draw: ({ state }) => box(12, 50, 125, 19, 9, steel[2]) + box(12, 50, 125, 16, 8, steel[0]) + box(19, 53, 111, 12, 6, steel[3]) + box(24, 57, 101, 8, 4, steel[2]) + tap(52, 53, 42, 30) + dot(106, 49, 4, rose[2]) + box(104, 49, 5, 6, 1, steel[3]) + (state.sink ? stream(82, 30, 31) : ''),
  },
  board: { draw: () => box(2, 13, 82, 13, 5, earth[2]) + box(2, 10, 82, 12, 5, '#E8BE86') + line('M12 15H60M22 18H50', earth[1], 1.6) + dot(75, 16, 3, earth[3]) },
  hob: {
    states: [{}, { hob: true }],
    // For each burner the flames or the cold cap go in before the bar of the grate, which
    // therefore crosses in front of both.
    draw: ({ state }) =>
      box(1, 11, 142, 20, 6, iron) + box(1, 11, 142, 5, 3, '#666B7D') + burners.map((x) => oval(x, 21, 29, 5.5, '#2F3240') + (state.hob ? flames(x) : oval(x, 20, 14, 3, steel[3])) + line(`M${x - 30} 19H${x + 30}`, '#2F3240', 3)).join('') +
      box(0, 28, 144, 19, 4, steel[1]),
  },
  oven: {
    states: [{}, { ovenRun: true }, { ovenOpen: true }, { hob: true }],
    draw: ({ state: { ovenOpen, ovenRun, hob } }) => {
      // Shared by the open and the shut oven, so the knobs show the state of the hob in either.
      const body = box(0, 0, 144, 113, 4, steel[2]) + box(0, 0, 140, 110, 4, steel[1]) + knobs(hob);
      // An open door is settled first: the glow and the steam are left out even if the oven is
      // running.
      if (ovenOpen) return body + box(10, 23, 124, 73, 6, '#3A3442') + line('M16 71H128M16 42H128M38 40V44M72 40V44M106 40V44M38 69V73M72 69V73M106 69V73', steel[2], 3) + path('M8 92H136L150 119H-6Z', steel[2]) + path('M20 96H124L133 112H11Z', '#5A5F70') + box(-7, 116, 158, 7, 3, steel[3]);
      // The glow is three layers, brightest in the middle; a cold oven gets dark glass with two
      // slanting reflections.
      const window = ovenRun ? box(14, 40, 116, 60, 8, '#F08A3C') + box(22, 46, 100, 48, 6, '#FFC15E') + oval(72, 76, 34, 9, '#FFE6A3') : box(14, 40, 116, 60, 8, '#3F4352') + path('M26 94L56 46H74L44 94ZM86 94L112 54V76L100 94Z', '#596074');
      // The steam rises above y 0, over whatever stands there, so it must not catch touches.
      return body + window + line('M24 30H120', steel[3], 8) + line('M24 28H118', steel[0], 3) + (ovenRun ? untouchable(`<g class="steams">${line('M46 6q-8 -9 0 -18t0 -16M98 6q-8 -9 0 -18t0 -16', '#FFFFFF', 5, 'opacity=".8"')}</g>`) : '');
    },
  },
  hood: {
    states: [{}, { hood: true }],
    // Light and fan go in before the canopy and its lip, which cover the upper part of the fan;
    // what shows of it is the piece below y 95.
    draw: ({ state }) =>
      (state.hood ? untouchable(path('M22 92H128L146 168H4Z', honey[0], 'opacity=".45"')) + fan : '') + box(50, -33, 50, 82, 2, steel[1]) + box(86, -33, 14, 82, 2, steel[2]) + path('M46 46H104L147 84H3Z', steel[1]) + path('M84 46H104L147 84H110Z', steel[2]) + box(0, 82, 150, 13, 5, steel[3]) + box(0, 82, 148, 9, 4, steel[0]) +
      [24, 126].map((x) => box(x - 13, 92, 26, 6, 3, state.hood ? honey[1] : steel[2])).join(''),
  },
  pantry: storeLook('pantry', finishes.teal),
  blender: {
    states: [{}, { blendRun: true }],
    holds: ['berries'],
    draw: (home) => {
      const runs = home.state.blendRun;
      // A running blender looks full even when nothing is listed as lying in it.
      const filled = runs || contentsOf(home, 'blender').length > 0;
      // While it runs, the surface of the fruit rises from 33 to about 24 and sags in the middle;
      // the swirl turns about (35, 41), and the button turns green.
      return (
        line('M52 22Q70 22 66 36T50 48', '#C4DFE6', 6) + path('M13 14H57L51 56H19Z', '#D9EEF2') + (filled ? path(runs ? 'M15 24Q35 34 55 22L51 56H19Z' : 'M16 33H54L51 56H19Z', rose[1]) : '') + path('M20 18h5l3 34h-5Z', '#FFFFFF', 'opacity=".8"') +
        (runs ? `<g class="spins" style="transform-origin:35px 41px">${line('M27 41a8 8 0 0 1 14 -5M43 41a8 8 0 0 1 -14 5', '#FFFFFF', 3.5)}</g>` : '') +
        box(9, 6, 52, 10, 4, rose[3]) + box(27, 1, 16, 7, 3, rose[3]) + path('M17 55H53L62 82H8Z', rose[3]) + path('M17 55H48L54 79H8Z', rose[2]) + dot(33, 68, 7, rose[0]) + dot(33, 68, 4.6, runs ? leaf[1] : '#FFFFFF')
      );
    },
  },
  table: { draw: () => '' },
  chair: { draw: () => '' },
  light1: lightSwitch('light1'),
  cleaningCab: storeLook('cleaningCab', finishes.teal),
  prepCab: storeLook('prepCab', finishes.teal),
  cookwareCab: storeLook('cookwareCab', finishes.teal),
  oatTin: storeLook('oatTin', { ...finishes.honey, mark: grain }),
  raisinTin: storeLook('raisinTin', { ...finishes.rose, mark: dried }),
} satisfies Record<string, StationLook>;
