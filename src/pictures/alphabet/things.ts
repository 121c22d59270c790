/*
 * Draws the objects of the alphabet as SVG strings, assembled once when the module loads. Helpers
 * and shared outlines therefore have to be declared above the picture that uses them. Repeated
 * pieces such as petals, rays, spokes and bars are mapped from short lists and joined with an
 * empty string, because a bare array would bring commas into the markup. Water is already in the
 * drawing at opacity 0, waiting to be revealed, and pieces that move on their own sit in named
 * groups.
 */
import { ink, inks } from '../palette';
import { box, dot, line, oval, path, solid } from '../shapes';
import { blush, part, restingEye } from './parts';

/**
 * Keeps one decimal, so that sums such as 109 - 3 × 4.4 don't write long floating-point tails into
 * the path.
 */
const tidy = (value: number) => Math.round(value * 10) / 10;

/**
 * Dark is the underside of the brim, set 3 lower than the light oval so that only an edge of it
 * shows.
 */
const straw = { light: '#FFDE8F', deep: '#EDBB57', dark: '#D29A3B' };

/**
 * The ribbon ends in the same curve as the crown, from 150 122 to 50 122, so both must be changed
 * together. The flower is one petal turned five times by 72 degrees about 74 113; the honey dot on
 * that point hides the inner ends.
 */
export const hat = part(
  'whole',
  oval(100, 132, 90, 25, straw.dark),
  oval(99, 129, 88, 23, straw.light),
  oval(100, 126, 66, 14, straw.deep),
  solid('M100 44C134 44 146 74 150 122C142 132 58 132 50 122C54 74 66 44 100 44Z', [100, 90], straw.light, straw.deep, 6),
  line('M70 62Q100 70 130 62M64 78Q100 87 136 78', straw.deep, 3),
  path('M53 96C70 106 130 106 147 96C149 104 150 112 150 122C142 132 58 132 50 122C50 112 51 104 53 96Z', inks.violet[2]),
  path('M147 96C149 104 150 112 150 122C144 129 118 131 104 130C122 124 128 112 130 102C138 100 143 98 147 96Z', inks.violet[3]),
  [0, 72, 144, 216, 288].map((turn) => oval(74, 101, 8, 10, '#FFFDF8', `transform="rotate(${turn} 74 113)"`)).join(''),
  dot(74, 113, 6.5, inks.honey[2]),
);

/**
 * The water's upper corners lie on the slanting walls, which come in by 3 between y 122 and 158.
 * At 140, halfway, that is 3 + 1.5 = 4.5 on the left and 31 - 1.5 = 29.5 on the right. Another
 * level needs both corners worked out again: at 128 they would be 3.5 and 30.5.
 */
const glass =
  path('M3 122H31L28 158C28 161 26 162 24 162H10C8 162 6 161 6 158Z', '#DDF0FA', 'opacity=".9"') +
  path('M4.5 140H29.500L28 158C28 161 26 162 24 162H10C8 162 6 161 6 158Z', inks.sky[2]) +
  line('M3 122H31', '#A9CDE0', 3) +
  line('M9 128L10 138', '#FFFFFF', 3);

/**
 * The glass is a group of its own so that it stands still while the jug tilts. Stream and drop
 * belong to the jug and tilt with it; both are centred on x 49, the tip of the spout. The drop is
 * drawn around 0 0 and put in place by its transform, so replacing that transform has to include
 * the 49 85. The five dots take their heights from a second list to follow the curve of the white
 * band.
 */
export const jug =
  part('glass', glass) +
  part(
    'whole',
    line('M118 62C150 48 172 66 164 94C158 112 146 120 134 124', inks.sky[3], 13),
    line('M117 61C148 47 169 65 161 92C155 109 144 118 132 122', inks.sky[2], 7),
    solid('M49 50C60 44 104 40 122 50C120 66 116 74 124 86C140 104 144 124 136 142C132 152 124 160 112 160H82C70 160 62 152 58 142C50 124 54 104 70 86C76 76 70 66 49 50Z', [97, 106], inks.sky[2], inks.sky[3], 6),
    path('M49 50C60 44 104 40 122 50C116 58 68 60 49 50Z', '#2C6691'),
    line('M51 49C62 44 104 41 120 49', inks.sky[1], 4),
    path('M57 112C74 124 118 124 138 112C140 120 140 126 139 132C118 144 76 144 56 132C55 126 55 120 57 112Z', '#FFFDF8', 'opacity=".95"'),
    [68, 83, 98, 113, 128].map((x, index) => dot(x, [125, 129.5, 131, 129.5, 125][index]!, 4, index % 2 ? inks.honey[2] : inks.rose[2])).join(''),
    line('M78 92C72 96 68 102 67 106', '#DDF0FA', 6),
    `<g data-part="water" opacity="0">${box(45.5, 52, 7, 30, 3.5, '#8CCBEE', 'data-part="stream"')}${path('M0 -5C4 1 5 3 5 5A5 5 0 0 1 -5 5C-5 3 -4 1 0 -5Z', '#8CCBEE', 'data-part="drop" transform="translate(49 85)"')}</g>`,
  );

/**
 * The red square lies under all four panels, and three triangles cover all but its upper left
 * quarter. Their strokes of 6 round the corners but also reach 3 over the neighbour, so the order
 * of the panels decides which colour wins at a seam. Tail and ribbon come first and start beneath
 * the cloth.
 */
export const kite = part(
  'whole',
  line('M102 62C92 96 64 104 52 128C44 146 30 150 14 172', '#B58C66', 2.2),
  part(
    'ribbon',
    line('M102 119C92 130 112 140 100 150C92 158 104 164 98 174', inks.honey[2], 4),
    path('M102 134L90 126V142ZM102 134L116 128L114 142ZM99 155L86 150L88 164ZM99 155L112 149V163Z', inks.violet[2], `stroke="${inks.violet[2]}" stroke-width="3" stroke-linejoin="round"`),
  ),
  path('M102 8L156 62L102 118L48 62Z', '#E5533D', 'stroke="#E5533D" stroke-width="6" stroke-linejoin="round"'),
  path('M102 8L156 62H102Z', inks.honey[1], `stroke="${inks.honey[1]}" stroke-width="6" stroke-linejoin="round"`),
  path('M156 62L102 118V62Z', inks.teal[3], `stroke="${inks.teal[3]}" stroke-width="6" stroke-linejoin="round"`),
  path('M102 118L48 62H102Z', inks.teal[2], `stroke="${inks.teal[2]}" stroke-width="6" stroke-linejoin="round"`),
  line('M102 8V118', '#7A4A2E', 3.4),
  line('M48 62C66 40 138 40 156 62', '#7A4A2E', 3.4),
);

/**
 * Used twice by the moon, once as the darker star and once as the lighter one on top.
 */
const star = 'M147 42L152.5 54L166 55.500L156 64.500L159 78L147 71L135 78L138 64.500L128 55.500L141.5 54Z';

/**
 * The shadow runs back along the outer curve of the crescent, from 162 134 to 106 164, so the two
 * edges must stay equal. The light star is scaled first and then shifted: its right point goes
 * from 166 to 149.4 + 13.3 = 162.7, its left one only from 128 to 128.5, which leaves a darker rim
 * at the lower right.
 */
export const moon = part(
  'whole',
  path('M108 22C70 24 36 54 36 96C36 136 68 164 106 164C130 164 150 152 162 134C150 140 138 142 128 140C100 136 82 112 84 82C86 56 96 36 108 22Z', '#FBD97A', 'stroke="#FBD97A" stroke-width="4" stroke-linejoin="round"'),
  path('M162 134C150 152 130 164 106 164C84 164 64 154 51 138C78 158 124 160 162 134Z', '#E3AE45', 'stroke="#E3AE45" stroke-width="4" stroke-linejoin="round"'),
  dot(92, 146, 5, '#EDC05C'),
  dot(118, 152, 4, '#EDC05C'),
  dot(64, 62, 4.5, '#EDC05C'),
  restingEye(58, 94, 7),
  blush(60, 110, 7),
  line('M72 112C78 116 84 114 87 109', ink, 3.4),
  part('star', path(star, inks.honey[2], `stroke="${inks.honey[2]}" stroke-width="7" stroke-linejoin="round"`), path(star, '#FFE08A', 'stroke="#FFE08A" stroke-width="4" stroke-linejoin="round" transform="translate(13.3 4.6) scale(.9)"')),
);

/**
 * Twelve rays, 30 degrees apart, turn about 100 88, the centre of the disc; even ones are long and
 * reach y 6 before turning, odd ones stop at 18. Any spin of the group needs the same centre. The
 * lighter disc is smaller and moved up and left, so the orange stays visible at the lower right.
 */
export const sun = part(
  'whole',
  part(
    'rays',
    [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11].map((index) =>
      path(index % 2 ? 'M92 34L100 18L108 34Z' : 'M90 32L100 6L110 32Z', index % 2 ? inks.honey[1] : inks.honey[2], `transform="rotate(${index * 30} 100 88)" stroke="${index % 2 ? inks.honey[1] : inks.honey[2]}" stroke-width="5" stroke-linejoin="round"`),
    ).join(''),
  ),
  dot(100, 88, 47, '#F0A52F'),
  dot(97.5, 85, 43.5, '#FFCB45'),
  oval(78, 62, 11, 6.5, '#FFF0BE', 'transform="rotate(-40 78 62)"'),
  line('M78 86Q84 78 90 86M110 86Q116 78 122 86', ink, 4),
  blush(76, 98, 8),
  blush(124, 98, 8),
  line('M88 99Q100 112 112 99', ink, 4),
);

/**
 * The whole outline of the canopy. The panels laid over it repeat its hem curve by curve, so a
 * change here has to be carried into them.
 */
const scallops = 'M101 42C62 42 26 64 18 106C26 96 38 96 46 104C54 94 72 94 82 104C90 94 112 94 120 104C130 94 148 94 156 104C164 96 176 96 184 106C176 64 140 42 101 42Z';
/** They fall everywhere but under the umbrella. */
const drops = [[58, 18], [142, 14], [30, 42], [172, 40], [8, 72], [194, 74], [14, 118], [188, 120], [4, 146], [198, 148]] as const;

/**
 * Four panels cover the pink outline, which remains visible only between 46 and 82. The stick is
 * outside the canopy group and painted before it, so the canopy can move alone and hides the upper
 * end. A drop at x, y has its tip 11 above y and its round end, of radius 6, reaching 8 below.
 */
export const umbrella = part(
  'whole',
  line('M101 46V140C101 164 72 164 72 142', '#7A4A2E', 8),
  line('M99 60V140', '#A97C52', 3),
  part(
    'canopy',
    line('M101 42V30', '#7A4A2E', 7),
    path(scallops, '#E0567A'),
    path('M101 42C74 52 48 72 46 104C38 96 26 96 18 106C26 64 62 42 101 42Z', inks.honey[1]),
    path('M101 42C90 56 82 78 82 104C90 94 112 94 120 104C120 78 112 56 101 42Z', '#FFF1D6'),
    path('M101 42C128 52 154 72 156 104C164 96 176 96 184 106C176 64 140 42 101 42Z', inks.sky[2]),
    path('M101 42C112 56 120 78 120 104C130 94 148 94 156 104C154 72 128 52 101 42Z', '#BE3E63'),
    line('M44 66C52 58 62 52 72 49', '#FFF3D2', 5),
  ),
  `<g data-part="water" opacity="0">${drops.map(([x, y]) => path(`M${x} ${y - 11}C${x + 5} ${y - 3} ${x + 6} ${y} ${x + 6} ${y + 2}A6 6 0 0 1 ${x - 6} ${y + 2}C${x - 6} ${y} ${x - 5} ${y - 3} ${x} ${y - 11}Z`, '#5FB0E0')).join('')}</g>`,
);

/**
 * A spoke runs right through the hub, so three lines at 60 degrees give six arms. To roll in place
 * the group must turn about x 127, the centre of all its circles.
 */
const wheel = (name: string, x: number) =>
  part(
    name,
    dot(x, 127, 21, '#3A3446'),
    dot(x, 127, 12, '#D5DBE4'),
    [0, 60, 120].map((turn) => line(`M${x} 118V136`, '#8C93A6', 3.6, `transform="rotate(${turn} ${x} 127)"`)).join(''),
    dot(x, 127, 3.6, '#5A5366'),
  );

/**
 * The passengers are placed by hand to fit the windows: 26 + 17 and 66 + 17 give the heads at 43
 * and 83, with eyes 4 to either side. Moving a window means moving its face too. The luggage is
 * painted before the roof and the wheels after the body.
 */
export const van = part(
  'whole',
  path('M52 18C52 7 74 7 74 18Z', inks.rose[2]),
  box(79, 6, 24, 16, 3, inks.teal[2]),
  box(44, 18, 70, 16, 4, inks.earth[2]),
  line('M40 36H122', '#7A4A2E', 5),
  solid('M32 36H126C142 36 152 44 160 62L168 82C180 86 186 92 186 104V118C186 124 182 128 176 128H26C18 128 14 124 14 118V56C14 44 20 36 32 36Z', [100, 82], '#FFC83D', '#E59A26', 5),
  path('M14 92H184C186 96 186 100 186 104V118C186 124 182 128 176 128H26C18 128 14 124 14 118Z', '#FFF1D6'),
  path('M184 92C186 96 186 100 186 104V118C186 124 182 128 176 128H150C166 122 172 108 172 92Z', '#E8D3AE'),
  [26, 66].map((x) => box(x, 48, 34, 30, 6, '#CDE9F6')).join(''),
  path('M108 54C108 50 110 48 114 48H126C136 48 142 54 146 62L152 78H108Z', '#CDE9F6'),
  dot(43, 66, 10, '#A86C42'),
  path('M32 66C30 52 56 52 54 66C50 60 38 60 32 66Z', '#33262E'),
  path('M33 78C34 74 52 74 53 78Z', inks.rose[2]),
  dot(83, 66, 10, '#C98D5E'),
  path('M72 68C70 50 96 50 94 68C92 60 78 58 72 68Z', '#33262E'),
  path('M73 78C74 74 92 74 93 78Z', inks.violet[2]),
  [39, 47, 79, 87].map((x) => dot(x, 67, 1.8, ink)).join(''),
  line('M40 71Q43 73.5 46 71M80 71Q83 73.5 86 71', ink, 1.8),
  line('M118 70L126 54', '#FFFFFF', 4),
  line('M104 92V122M112 100H120', '#C9BBA6', 3),
  oval(179, 101, 5, 8, '#FFE9B0'),
  line('M176 120H188M12 120H22', '#8C93A6', 7),
  wheel('backwheel', 57),
  wheel('frontwheel', 143),
);

/**
 * The number of colours is the number of bars, from left to right. A ninth would stand at x 182,
 * where the rails end.
 */
const barTones = ['#E5533D', '#F4893B', '#FBC43C', '#8CC152', '#3FA796', '#4E93CE', '#8D70CB', '#D9608C'];

/** One bar further is 17 to the right and 4.4 up: as far as the mallet glides from note to note. */
export const xylophone = part(
  'whole',
  line('M30 82L182 62M40 146L184 98', '#7A4A2E', 12),
  line('M30 80L182 60M40 144L184 96', '#B58052', 7),
  barTones
    .map((tone, index) => {
      // Bars are 14 wide, so a step of 17 leaves about 3 between them.
      const x = 46 + index * 17;
      // This climb is the mallet's too; changing it or the step alone would make the mallet miss.
      const middle = 109 - index * 4.4;
      // Shrinking by 3.6 while the middle climbs 4.4 lifts the tops by just 0.8 a bar but the
      // lower ends by 8: the first runs from 59 to 159, the last from 53.4 to 103.
      const half = 50 - index * 3.6;
      // The shadow comes first, 3 right and 3 down, so its own bar covers most of it. The pins sit
      // 5 in from the ends and follow the slant of the bar.
      return (
        line(`M${x + 3} ${tidy(middle - half + 3)}L${x + 7} ${tidy(middle + half + 3)}`, ink, 14, 'opacity=".22"') +
        line(`M${x} ${tidy(middle - half)}L${x + 4} ${tidy(middle + half)}`, tone, 14) +
        dot(x + 0.6, middle - half + 5, 2, '#FFFFFF', 'opacity=".85"') +
        dot(x + 3.4, middle + half - 5, 2, '#FFFFFF', 'opacity=".85"')
      );
    })
    .join(''),
  `<g data-part="mallet" transform="rotate(-14 40 51)">${line('M40 51L78 82', '#7A4A2E', 6)}${dot(82, 85, 10.5, '#A5435C')}${dot(80.5, 83, 8, '#E2657A')}</g>`,
);
