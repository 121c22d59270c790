/*
 * Draws what stands in the bedroom, and the quilt that lies over a sleeper. Bed and lamp look at
 * their state, while the clock is always the same picture. The quilt has three shapes, spread over
 * the empty bed, folded at its foot, or tucked around someone by tuckedIn, and all use the same
 * pattern so that they read as one quilt.
 */
import { inks } from '../../../../pictures/palette';
import { box, dot, line, oval, path } from '../../../../pictures/shapes';
import type { StationLook } from '../look';
import { fills } from '../patterns';
import { finishes, lightSwitch, painted, storeLook } from './furniture';

const { earth, honey, cream, rose, teal } = inks;
const teak = finishes.teak;

/**
 * Begins at 98, to the right of the pillows, which end at 84. The lower edge is a row of soft
 * waves, and the cream band is the turned-down end.
 */
const spread = path('M112 50Q220 42 320 50L334 96V122Q324 130 312 123T288 124T262 123T236 124T210 123T184 124T158 123T132 124T98 120V96Z', fills.quilt) + path('M112 50L98 96V120H116V96L130 49Z', cream[0]) + path('M98 96H334V100H98Z', 'rgba(70,40,50,.12)');
/**
 * Keeps to the foot of the bed, from 256 to 332, so the sheet is free.
 */
const folded = path('M268 44H322L332 84V98Q332 104 326 104H262Q256 104 256 98V84Z', fills.quilt) + path('M256 84H332V89H256ZM256 95H332V98H256Z', cream[0]);

export const bedroomStations = {
  bed: {
    states: [{}, { quilt: true }],
    // The order goes from the headboard to the foot. The quilt must come after the sheet and
    // before the last two boxes, since the footboard at 318 covers its end at 334.
    draw: ({ state }) =>
      oval(168, 141, 176, 7, 'rgba(70,40,50,.14)') + path('M2 8Q2 -14 20 -14T38 8V146H26V128H14V146H2Z', teak.deep) + path('M0 8Q0 -14 17 -14T33 8V118H0Z', teak.tone) + path('M6 10Q6 -6 17 -6T27 10V40H6Z', fills.weave) +
      box(6, 106, 326, 24, 6, teak.deep) + box(6, 106, 322, 18, 6, teak.light) + path('M26 50H322L334 94V104Q334 112 326 112H20Q12 112 12 104V94Z', '#D9CDEB') + path('M26 50H322L334 94H12Z', cream[0]) +
      box(34, 36, 58, 34, 15, '#E6DCF3') + box(32, 34, 56, 30, 14, '#FFFFFF') + box(20, 58, 64, 36, 16, '#F3C9CF') + box(18, 56, 62, 32, 15, rose[0]) + (state.quilt ? spread : folded) + box(318, 34, 22, 112, 9, teak.deep) + box(318, 34, 17, 108, 8, teak.tone),
  },
  lamp: {
    states: [{ lamp: true }, { lamp: false }],
    draw: ({ state }) => {
      // The lamp has one shape, and only the two tones of its shade tell whether it is lit.
      const [light, deep] = state.lamp ? ['#FFF0B5', honey[1]] : ['#CDBBE0', '#A993C4'];
      return line('M36 46V84', honey[3], 6) + path('M36 52Q50 62 45 78H27Q22 62 36 52Z', teal[2]) + box(18, 84, 36, 9, 4, honey[3]) + path('M22 2H50L68 48H4Z', light!) + path('M40 2H50L68 48H48ZM28 2H32L22 48H14Z', deep!, 'opacity=".6"') + path('M4 44H68V50H4Z', deep!);
    },
  },
  clock: {
    // The hands do not move: the longer points straight up and the shorter to the lower right, so
    // it shows four o'clock.
    draw: () =>
      line('M16 52L12 61M48 52L52 61', rose[3], 5) + path('M8 18Q6 4 20 3L26 10ZM56 18Q58 4 44 3L38 10Z', honey[1]) + line('M32 10V3M26 2H38', rose[3], 4) + dot(33, 35, 25, rose[3]) + dot(31, 33, 24, rose[2]) + dot(32, 34, 18, cream[0]) +
      line('M32 20V22M32 46V48M18 34H20M44 34H46', earth[1], 3) + line('M32 34V24M32 34L39 38', '#4A3440', 3.4) + dot(32, 34, 2.6, honey[2]),
  },
  nightstand: storeLook('nightstand', { ...finishes.white, mark: painted.flower(24, 25, 0.8) + painted.flower(100, 25, 0.8) }),
  light2: lightSwitch('light2'),
  bedside: storeLook('bedside', teak),
  bedLower: storeLook('bedLower', finishes.white),
  wardrobe: storeLook('wardrobe', { ...teak, panel: fills.weave }),
} satisfies Record<string, StationLook>;

/**
 * The cream edge of the quilt at the chin, 16 wide at its lower end. Left and low must be the
 * lower left corner of the quilt it trims: (-85, -6) for who lies behind, (-84, 20) for who lies
 * in front.
 */
const hem = (left: number, low: number) => path(`M-78 -33Q-92 -8 ${left} ${low}L${left + 16} ${low}Q-76 -8 -63 -36Z`, cream[0]);
/** The quilt over someone who sleeps, from the chin to the feet at (0, 0). It leaves the face of whoever lies in front free. */
export const tuckedIn = (isBehind: boolean) => (isBehind ? path('M-78 -33Q-30 -44 4 -32Q12 -18 10 -6L-85 -6Z', fills.quilt) + hem(-85, -6) : path('M-78 -33Q-30 -44 4 -32Q16 -8 8 20Q-40 27 -84 20Q-92 -8 -78 -33Z', fills.quilt) + hem(-84, 20));
