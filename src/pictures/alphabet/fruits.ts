/*
 * Draws an apple and an orange as SVG text, each in a group called whole with the leaf as a part
 * of its own. Shapes are listed from back to front, so their order decides what is covered.
 */
import { inks } from '../palette';
import { dot, line, oval, path, solid } from '../shapes';
import { part } from './parts';

const [, green, deepGreen] = inks.leaf;

/**
 * The stem comes first, so that the fruit hides its foot.
 */
export const apple = part(
  'whole',
  line('M101 72C99 60 102 50 109 39', '#7A5136', 7),
  solid('M100 69C87 55 61 54 46 66C30 80 31 108 42 130C52 150 67 163 83 160C91 158.5 95 156 100 156C105 156 109 158.5 117 160C133 163 148 150 158 130C169 108 170 80 154 66C139 54 113 55 100 69Z', [100, 108], '#EA4B40', '#BE2B36', 9),
  line('M85 68C93 74 107 74 115 68', '#8E1F3A', 4.5, 'opacity=".45"'),
  oval(58, 89, 7.5, 15, '#FFFFFF', 'opacity=".55" transform="rotate(22 58 89)"'),
  part('leaf', path('M105 46C107 22 133 9 163 16C159 42 132 57 105 46Z', green), path('M105 46C124 43 146 33 163 16C159 42 132 57 105 46Z', deepGreen)),
);

/**
 * Pore centres, all within 42 of the middle of the lighter disc, whose radius is 49.
 */
const peel = [[84, 84], [104, 92], [124, 86], [76, 104], [96, 112], [118, 108], [138, 104], [84, 130], [106, 134], [128, 128], [70, 122]] as const;

/**
 * The lighter disc sits up and to the left, so the darker rim vanishes there and grows to about 10
 * at the lower right.
 */
export const orange = part(
  'whole',
  dot(100, 107, 54, '#E07F26'),
  dot(96.5, 103, 49, '#F9A03F'),
  peel.map(([x, y]) => dot(x, y, 2, '#D9771F', 'opacity=".6"')).join(''),
  oval(70, 82, 8, 14, '#FFFFFF', 'opacity=".55" transform="rotate(38 70 82)"'),
  path('M100 50L110 56L108 66L100 62L91 67L89 57Z', deepGreen, `stroke="${deepGreen}" stroke-width="4" stroke-linejoin="round"`),
  part('leaf', path('M105 50C110 26 134 14 164 20C158 46 132 60 105 50Z', green), path('M105 50C126 46 146 36 164 20C158 46 132 60 105 50Z', deepGreen)),
);
