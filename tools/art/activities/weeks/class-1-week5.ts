/** A picnic at the house that grows next door: bricks and folds, a floor that remembers everything, and a duck at the wheel. */
import { inks, skins } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at, cloud, each, inside, shadow } from '../../shapes';
import type { Person } from '../../stories/figure';
import { arm, child, hanging, joseph } from '../cast';
import { answer, moment, outdoors, table } from '../places';
import { thing } from '../thing';

/**
 * Higher indexes give the darker partner in these drawings: the cube lays honey[1] over honey[2],
 * and the blue board sky[2] over sky[3].
 */
const { honey, rose, sky, violet, earth, cream, teal } = inks;

/**
 * The y is the text baseline, not its middle, so callers add roughly a third of the size to centre
 * it: sign puts size 27 at y + 10. The text enters the markup as written, so a character such as &
 * must arrive escaped.
 */
const word = (text: string, x: number, y: number, size: number, colour: string, anchor = 'middle') => `<text x="${x}" y="${y}" text-anchor="${anchor}" font-family="sans-serif" font-weight="700" font-size="${size}" fill="${colour}">${text}</text>`;
/**
 * The last tone is the mortar that shows through the 2.4 gaps. The second marks bricks where i * 3
 * + r divides by 5: columns 0 and 5 in row 0, column 3 in row 1.
 */
const clay = ['#D9825B', '#C26D48', '#F0C9A8'] as const;

/** Every row sits half a brick further. */
const bricks = (x: number, y: number, width: number, height: number, row = 16) => {
  // A row of 13 gives bricks 28.6 wide. Odd rows start half of that to the left, so for a wall 196
  // wide 7 bricks would end at 185.9; the extra column fills the rest.
  const wide = row * 2.2;
  // Rounding up keeps the last strip covered: 118 / 13 gives 10 rows, and the tenth runs past the
  // bottom edge. That overhang is left to inside, which gets the same rectangle as the wall.
  const rows = Math.ceil(height / row);
  return (
    box(x, y, width, height, 2, clay[2]) +
    inside(
      box(x, y, width, height, 2, '#000'),
      Array.from({ length: rows }, (_, r) => Array.from({ length: Math.ceil(width / wide) + 1 }, (_, i) => box(x + i * wide - (r % 2 ? wide / 2 : 0) + 1.2, y + r * row + 1.2, wide - 2.4, row - 2.4, 2, (i * 3 + r) % 5 ? clay[0] : clay[1])).join('')).join(''),
    )
  );
};

/**
 * The given corner belongs to the glass; the frame adds 3 on each side, so the default pane takes
 * up 30 by 32. The shine is a share of the width and stretches with it.
 */
const pane = (x: number, y: number, width = 24, height = 26) => box(x - 3, y - 3, width + 6, height + 6, 4, cream[0]) + box(x, y, width, height, 2, sky[1]) + path(`M${x} ${y + height}L${x + width * 0.7} ${y}H${x + width}L${x + width * 0.3} ${y + height}Z`, '#FFFFFF', 'opacity=".45"');
/**
 * With its frame a pane is 25 wide, so steps of 31 leave gaps of 6. The row runs from 89 to 269
 * and fits the wall drawn from 82 to 278.
 */
const six = (y: number) => Array.from({ length: 6 }, (_, i) => pane(92 + i * 31, y, 19, 25)).join('');

/**
 * Returns open path data, not a shape, so the roof can both fill it and stroke it. Each fold goes
 * up and comes back to y: 13 folds of 16 from x 76 end at 284, where the roof adds its own
 * straight underside.
 */
const folds = (x: number, y: number, count: number, width: number, height: number) => `M${x} ${y}${`l${width / 2} ${-height}l${width / 2} ${height}`.repeat(count)}`;
/**
 * The foot is the y of the wide rim on the table, and the cup rises 62 above it. At foot 170 its
 * top is at 108, just where the flat ends of the paper strip in the weak bridge lie; move one and
 * the other must follow.
 */
const cupDown = (x: number, foot: number) => at(x, foot, path('M-20 -58H20L28 0H-28Z', teal[2]) + path('M8 -58H20L28 0H12Z', teal[3]) + box(-23, -62, 46, 7, 3, teal[1]));

/** `lean` moves the top of the wall; the string stays as it is. */
const wallAndString = (lean: number) =>
  answer(
    box(0, 0, 160, 160, 24, sky[0]) + path('M0 138H160Q160 160 136 160H24Q0 160 0 138Z', '#C9B79A') +
      `<g transform="matrix(1 0 ${-lean / 110} 1 ${(lean * 138) / 110} 0)">${bricks(26, 28, 50, 110, 15.7)}</g>` + box(98, 10, 40, 7, 3, earth[2]) + line('M104 14V108', '#4B4458', 2) + path('M93 116Q94 105 105 105Q117 107 116 118Q113 129 103 128Q92 127 93 116Z', '#7E7A8C') + path('M94 115Q95 106 104 106Q112 108 111 117Q108 125 101 125Q93 124 94 115Z', '#A7A3B2'),
  );

/**
 * x is the middle and y the bottom. The lighter square is 4 smaller, which leaves a shaded edge on
 * the right and below.
 */
const cube = (x: number, y: number, tone: number) => box(x - 14, y - 28, 28, 28, 5, [rose[3], honey[2], teal[3]][tone % 3]!) + box(x - 14, y - 28, 24, 24, 5, [rose[2], honey[1], teal[2]][tone % 3]!);
/**
 * Rows are listed from the ground up, and a row of 3 centres its cubes on 51, 80 and 109. Up to
 * four rows climb by 28.8. Taller towers climb by 24 and overlap a little: six rows then reach y
 * 2, while the wider step would push the top cube out of the 160 tile.
 */
const tower = (rows: readonly number[]) => answer(shadow(80, 150, 60, 6) + rows.map((count, r) => Array.from({ length: count }, (_, i) => cube(80 + (i - (count - 1) / 2) * 29, 150 - r * 24 * (rows.length > 4 ? 1 : 1.2), r + i)).join('')).join(''));

/**
 * x is the centre of a board 34 wide. The front face stops 6 short on the right so the shade shows
 * as thickness. Without a number the text is simply empty.
 */
const board = (x: number, colour: string, shade: string, number = '') => path(`M${x - 17} 62L${x} 44L${x + 17} 62V166H${x - 17}Z`, shade) + path(`M${x - 17} 62L${x} 44L${x + 11} 62V166H${x - 17}Z`, colour) + word(number, x - 1, 118, 26, '#5F3A22');
/**
 * These must be drawn before the boards, which then cover them except in the gaps.
 */
const rails = box(0, 82, 360, 9, 3, earth[2]) + box(0, 140, 360, 9, 3, earth[2]);

/**
 * Read row by row, three to a row. Each full row and column holds the three motifs once, so the
 * gap in the bottom middle stands where the flower is due. Changing one entry can break that
 * answer.
 */
const motifs = ['🌸', '🌞', '🍃', '🌞', '🍃', '🌸', '🍃', '?', '🌞'];
/** Seen from above, with a fringe on the grass. */
const cloth = moment(
  box(0, 0, 360, 190, 0, '#9CCB78') + line(Array.from({ length: 17 }, (_, i) => `M80 ${11 + i * 10.5}H280`).join(''), rose[1], 3) + box(88, 4, 184, 182, 4, rose[2]) +
    motifs.map((motif, i) => {
      // Index 7 is column 1, row 2, so its square starts at 152, 124. Squares of 54 on a step of
      // 58 leave 4 of the cloth showing between them.
      const [x, y] = [94 + (i % 3) * 58, 8 + Math.floor(i / 3) * 58];
      return motif === '?' ? box(x + 2, y + 2, 54, 54, 3, rose[3]) + word('?', x + 29, y + 41, 34, '#FFFFFF') : box(x + 2, y + 2, 54, 54, 3, i % 2 ? '#FBE3E8' : cream[0]) + thing(motif, x + 29, y + 29, 42);
    }).join(''),
);

/**
 * Listed from the top floor down, while the numbers grow by ten from the bottom up. The empty
 * entry still gets its white plate.
 */
const floors = ['?', '', '30', '20', '10'];
/**
 * Floors 31 high on a step of 34.6 leave a thin line of wall between them. The fifth ends at
 * 180.4, inside the house that ends at 184, so a sixth would not fit.
 */
const highHouse = moment(
  outdoors() + cloud(60, 36, 0.5) + box(116, 8, 128, 176, 4, '#C8A58A') +
    floors.map((number, i) => { const y = 11 + i * 34.6; return box(120, y, 120, 31, 3, '#F4E3CB') + pane(128, y + 7, 16, 16) + pane(216, y + 7, 16, 16) + box(154, y + 4, 52, 23, 6, '#FFFFFF') + word(number, 180, y + 23, 21, number === '?' ? rose[2] : violet[3]); }).join('') +
    at(290, 182, path('M-20 -34H20L15 0H-15Z', '#8793A6') + oval(0, -34, 20, 6, '#AEB9C8') + oval(0, -34, 16, 4, '#C9C4CE') + line('M-20 -34Q0 -66 20 -34', '#6C7789', 3)),
);

const wet = '#BDB7C6';
/**
 * One opaque colour for all prints lets overlapping marks melt into a single dent.
 */
const pressed = '#918A9E';
/**
 * The toes lie above the pad, so an unturned paw points up; the soft floor passes 88 to lay its
 * trail sideways.
 */
const paw = (x: number, y: number, turn: number) => at(x, y, oval(0, 5, 8, 7, pressed) + each([[-9, -4], [-3, -9], [4, -9], [10, -4]], ([dx, dy]) => oval(dx, dy, 3, 4, pressed)), 1, turn);
/**
 * Small prints stop at x 116 and start again at 256. The larger marks between them overlap to form
 * one shape, so their places depend on one another.
 */
const softFloor = moment(
  box(0, 0, 360, 190, 0, wet) + box(0, 0, 360, 14, 0, '#DAD5E0') + each([[24, 84], [46, 108], [70, 86], [92, 110], [116, 88]], ([x, y]) => paw(x, y, 88)) + each([[256, 86], [280, 110], [304, 86], [328, 110]], ([x, y]) => paw(x, y, 88)) +
    oval(184, 84, 25, 21, pressed) + oval(184, 116, 25, 21, pressed) + line('M160 100Q138 98 124 130', pressed, 9) + paw(224, 82, 88) + paw(224, 116, 88),
);

/**
 * Three toes point up the tile and one back, so a trail reads from the bottom to the top.
 */
const clawAt = (x: number, y: number) => at(x, y, line('M0 12V0M0 0L-8 -10M0 0V-13M0 0L8 -10', pressed, 4.4));
/**
 * Takes one point per print; their order does not matter, because the prints look alike.
 */
const tracks = (...feet: readonly (readonly [number, number])[]) => answer(box(0, 0, 160, 160, 24, wet) + feet.map(([x, y]) => clawAt(x, y)).join(''));
/**
 * Two feet side by side around the middle of the tile, meant to be spread into tracks. Hops are
 * the spaces between landings, so two hops need three pairs and three hops need four.
 */
const both = (y: number) => [[64, y], [96, y]] as const;

/**
 * The three slots differ in depth. The roof part is drawn before the cab, which hides its lower
 * edge; the window part comes after the glass; the part below comes after the chassis but before
 * the wheels, so the wheels stay in front.
 */
const truck = (window: string, roof = '', below = '') =>
  answer(
    box(0, 0, 160, 160, 24, sky[0]) + path('M0 128H160Q160 160 136 160H24Q0 160 0 128Z', '#C9B79A') + roof + path('M8 56H88L82 104H14Z', honey[3]) + path('M8 56H80L75 98H13Z', honey[1]) + box(92, 42, 56, 66, 10, rose[3]) + box(92, 42, 50, 62, 10, rose[2]) + box(100, 50, 36, 32, 6, '#D6EEF8') + window +
      box(8, 102, 142, 12, 5, '#4B4458') + below + each([[34, 118], [118, 118]], ([x, y]) => dot(x, y, 16, '#37314A') + dot(x, y, 7, '#C8CEDB')),
  );
const duck = (x: number, y: number, size: number) => thing('🦆', x, y, size, 0, true);

/**
 * The spread must come first so that the fields after it win. Whatever is not named here still
 * follows joseph.
 */
const mason: Person = { ...joseph, skin: skins[4], hair: 'turban', colour: honey[1], adult: true, moustache: '#33262E', trouserLength: 0.95 };
const golu = (x: number, y: number, size: number, flip = false) => thing('🐕', x, y, size, 0, flip);
/**
 * The board does not measure its text, so the caller picks a width that holds it. The muddy sign
 * passes no text and writes its own word, because the mud has to be drawn over it.
 */
const sign = (text: string, x: number, y: number, width: number) => box(x - 5, y, 10, 100, 3, earth[3]) + box(x - width / 2, y - 34, width, 66, 8, earth[2]) + box(x - width / 2 + 5, y - 29, width - 10, 56, 6, cream[0]) + word(text, x, y + 10, 27, violet[3]);

/**
 * The leaning walls are sheared about their foot: with a lean of 15 a point at y 28 moves 15 to
 * the right and one at y 138 stays put. The duck in the truck is cut by the same rectangle as the
 * window glass in truck, so those numbers must change together.
 */
export default {
  windows: moment(outdoors() + cloud(44, 34, 0.46) + path('M70 66L180 6L290 66Z', rose[3]) + path('M70 66L180 6L250 66Z', rose[2]) + bricks(82, 66, 196, 118, 13) + dot(180, 42, 14, cream[0]) + dot(180, 42, 11, sky[1]) + path('M172 50L184 32L190 38L179 52Z', '#FFFFFF', 'opacity=".5"') + six(78) + six(126) + box(0, 182, 360, 8, 0, '#9CCB78')),
  'folded-roof': moment(outdoors() + cloud(66, 32, 0.46) + box(96, 108, 168, 82, 3, '#F4E3CB') + pane(118, 130, 30, 32) + box(192, 126, 38, 64, 4, teal[2]) + path(`${folds(76, 108, 13, 16, 13)}V116H76Z`, '#8793A6') + line(folds(76, 108, 13, 16, 13), '#C8CEDB', 5) + thing('🐒', 178, 62, 70)),
  'weak-bridge': moment(table('#E7DCF8') + shadow(180, 172, 130, 8) + cupDown(84, 170) + cupDown(276, 170) + line('M52 106H96Q180 178 264 106H308', '#FFFFFF', 7) + line('M54 110H96Q180 183 264 110H306', '#CFC6DE', 2.4) + thing('🚗', 176, 122, 52, 6)),
  'leans-left': wallAndString(-15),
  'stands-straight': wallAndString(0),
  'leans-right': wallAndString(15),
  'thin-tower': tower([1, 1, 1, 1, 1, 1]),
  'tower-upside-down': tower([1, 2, 3]),
  'wide-tower': tower([3, 2, 1]),
  'blue-boards': moment(outdoors() + rails + [0, 1, 2, 3, 4, 5].map((i) => board(40 + i * 56, i % 2 ? sky[2] : '#E2B581', i % 2 ? sky[3] : '#C08F5C')).join('')),
  boards: moment(outdoors() + rails + Array.from({ length: 8 }, (_, i) => board(26 + i * 44, '#E2B581', '#C08F5C', String(i + 1))).join('') + cloud(70, 24, 0.36) + cloud(296, 20, 0.3)),
  cloth,
  floors: highHouse,
  'soft-floor': softFloor,
  'two-hops': tracks(...both(128), ...both(80), ...both(32)),
  'on-foot': tracks([66, 136], [94, 112], [66, 88], [94, 64], [66, 40], [94, 18]),
  'three-hops': tracks(...both(138), ...both(102), ...both(66), ...both(30)),
  'duck-on-truck': truck('', duck(118, 22, 46)),
  'duck-in-truck': truck(inside(box(100, 50, 36, 32, 6, '#000'), duck(112, 74, 50))),
  'duck-under-truck': truck('', '', duck(76, 130, 40)),
  'muddy-sign': moment(outdoors() + sign('', 180, 56, 150) + word('bri', 148, 68, 42, violet[3]) + path('M176 38Q190 24 206 34Q224 24 238 40Q254 52 240 66Q236 84 216 78Q198 90 186 76Q166 70 176 38Z', earth[2]) + dot(250, 82, 6, earth[2]) + dot(170, 86, 4, earth[2]) + bricks(84, 112, 192, 72, 18)),
  list: moment(table('#CFEBE4') + at(180, 94, box(-76, -84, 156, 172, 8, '#2E2A3B', 'opacity=".12"') + box(-80, -88, 156, 172, 8, cream[0]) + each([['chips', -50], ['jam', -12], ['sock', 26], ['milk', 64]], ([text, y]) => dot(-58, Number(y) - 9, 5, rose[2]) + word(String(text), -42, Number(y), 30, violet[3], 'start')), 1, -3) + thing('pen', 300, 120, 60, 20)),
  'noise-board': moment(outdoors() + bricks(0, 30, 92, 150, 17) + sign('अंदर शोर है', 186, 70, 176) + golu(318, 136, 66, true) + line('M276 122h-14M274 138h-18M278 152h-12', '#FFFFFF', 4)),
  'ball-for-glue': moment(outdoors() + bricks(0, 92, 120, 90, 17) + child(mason, 156, 186, 1, { mouth: 'oh', brows: 'up', look: [0.7, 0.7], arms: [arm([60, -150], [92, -180], 'open'), hanging] }, 0.54) + golu(284, 136, 84) + dot(246, 136, 12, '#C3473D') + dot(244.6, 134.6, 10, '#EF6A58')),
};
