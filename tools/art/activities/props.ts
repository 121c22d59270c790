/** The things that only the activities show; all others come from the picture library. */
import { inks } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { at, each } from '../shapes';

const { honey, sky, peach, teal, rose, earth, cream, violet } = inks;

const glass =
  path('M22 12H78L70 88Q69 93 64 93H36Q31 93 30 88Z', '#DCF1F8') + path('M25 36Q50 44 75 36L70 88Q69 93 64 93H36Q31 93 30 88Z', sky[2]) + path('M60 39Q68 39 75 36L70 88Q69 93 64 93H56Q62 66 60 39Z', sky[3], 'opacity=".45"') +
  oval(50, 37, 25, 5, sky[1]) + oval(50, 12, 28, 5, '#F4FBFE') + oval(50, 12.5, 23, 3.4, '#C5DFEA') + line('M32 24L37 78', '#fff', 5, 'opacity=".8"');

const wire =
  line('M50 22a30 30 0 1 0 2 0M50 31a21 21 0 1 0 2 0', '#A85A2C', 9) + line('M50 21a30 30 0 1 0 2 0M50 30a21 21 0 1 0 2 0', '#E58E4E', 5) + line('M72 76Q92 84 88 58Q86 44 94 36', '#A85A2C', 8) + line('M72 75Q91 82 87 58Q85 44 93 36', '#E58E4E', 4.4) +
  box(42, 14, 18, 22, 5, '#5B9A4B') + box(42, 14, 7, 22, 3.5, '#8FC56B') + dot(94, 34, 3.4, '#F7C9A0');

const clock =
  line('M26 84L20 93M74 84L80 93', rose[3], 8) + dot(25, 18, 13, rose[2]) + dot(75, 18, 13, rose[3]) + line('M50 12V5', rose[3], 6) + dot(50, 52, 40, rose[3]) + dot(48.6, 50.6, 38, rose[2]) + dot(50, 52, 30, cream[0]) +
  each([[0], [30], [60], [90], [120], [150], [180], [210], [240], [270], [300], [330]], ([turn], i) => at(50, 52, line('M0 -25V-22', i % 3 ? '#B9AFC6' : '#5B4494', i % 3 ? 2.4 : 4), 1, turn)) +
  line('M50 52V34', '#2E2A3B', 5) + line('M50 52L63 58', '#2E2A3B', 5) + dot(50, 52, 4, peach[2]);

/** A string bed, as it stands in many a courtyard. */
const cot =
  line('M14 40V84M86 40V84M28 30V62M93 62V34', '#8A5A36', 7) + path('M12 46L30 30H92L88 46Z', cream[2]) +
  line('M18 42H88M24 36H90M34 31L24 46M46 31L38 46M58 31L52 46M70 31L66 46M82 31L80 46', '#C9A873', 2.6) + line('M12 47H88M30 30H92M12 47L30 30M88 47L92 30', '#B07C4C', 7.5) + line('M12 45.6H88', '#D2985F', 3) +
  path('M28 33Q30 24 42 25H52Q58 26 56 33Q54 40 46 40H32Q24 40 28 33Z', rose[1]) + path('M56 33Q54 40 46 40H36Q50 38 54 27Q57 28 56 33Z', rose[2]) + dot(14, 38, 5, '#A86C42') + dot(86, 38, 5, '#A86C42');

/** A box of tiffin steel: what a child calls a tin. */
const tin =
  path('M18 30V76Q18 90 50 90Q82 90 82 76V30Z', '#AEB9C8') + path('M18 30V76Q18 86 34 88.6Q30 60 34 34Z', '#E3E9F0') + path('M66 34Q70 62 66 88.6Q82 86 82 76V30Z', '#8793A6') + path('M18 50Q50 62 82 50V66Q50 78 18 66Z', teal[2]) + path('M18 50Q26 53.4 33 55V71Q25 69.4 18 66Z', teal[1]) +
  oval(50, 30, 32, 11, '#D5DDE7') + oval(50, 29, 26, 7.6, '#8793A6') + oval(50, 31.4, 22, 5, '#6C7789') + dot(50, 65, 6, honey[1]);

const pin = at(50, 50, line('M0 -14L0 42', '#8793A6', 5) + line('M-1 -14L-1 36', '#E3E9F0', 2) + dot(0, -24, 17, violet[3]) + dot(-1.6, -26, 14.6, violet[2]) + oval(-6, -32, 4.6, 3.4, '#fff', 'opacity=".75"'), 1.08, 32);

const tangerine =
  dot(50, 56, 36, '#DD7526') + dot(48.4, 54, 33.4, '#F4963A') + oval(37, 41, 9, 6, '#FBC27E', 'opacity=".9"') + each([[60, 40], [66, 54], [52, 68], [38, 62], [64, 68], [46, 50]], ([x, y]) => dot(x, y, 1.5, '#DD7526')) +
  line('M50 24Q50 16 55 11', earth[3], 5) + path('M52 22Q62 6 84 12Q76 30 52 22Z', '#5B9A4B') + path('M52 22Q66 18 84 12Q76 30 52 22Z', '#3B6E3C');

export const props: Readonly<Record<string, string>> = { glass, wire, clock, cot, tin, pin, orange: tangerine };
