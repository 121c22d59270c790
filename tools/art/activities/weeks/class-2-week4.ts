/** The mouse market under the tables: peas for money, a magnet, a magic box, and a customer with a tail. */
import { inks } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at, each, star } from '../../shapes';
import { answer, moment, standing } from '../places';
import { thing } from '../thing';

const { leaf: green, honey, rose, earth, cream, violet, night, teal, sky } = inks;
const ink = '#2E2A3B';

/**
 * The text goes into the markup as it is, so it must hold no `<` or `&`. `y` is the baseline, not
 * the middle, so callers add about a third of the size to centre a number: 8 for size 22 on a tag,
 * 11 for size 30 on a card.
 */
const write = (text: string | number, x: number, y: number, fill: string, size: number) => `<text x="${x}" y="${y}" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="${size}" fill="${fill}">${text}</text>`;

/** Under a table at night; its cloth hangs down, and lamps burn on a string. */
const underTheTable =
  box(0, 0, 360, 190, 0, night[1]) + path('M0 146Q180 132 360 146V190H0Z', '#7A6FA8') + box(0, 0, 360, 16, 0, earth[2]) + path('M0 14H360V30Q345 42 330 30T300 30T270 30T240 30T210 30T180 30T150 30T120 30T90 30T60 30T30 30T0 30Z', rose[2]) +
  each([[46, 52], [180, 58], [314, 52]], ([x, y]) => line(`M${x} 30V${y - 8}`, earth[1], 2) + dot(x, y, 18, honey[1], 'opacity=".25"') + dot(x, y, 8, honey[1]) + dot(x - 2, y - 2, 4, honey[0]));

/**
 * Both discs scale with `r`. At r = 5 the light disc has radius 3.9 and sits 0.9 left and 1 up,
 * which lets the darker green show only at the lower right.
 */
const pea = (x: number, y: number, r: number) => dot(x, y, r, green[2]) + dot(x - r * 0.18, y - r * 0.2, r * 0.78, green[1]);
/** Ten peas in their pod. */
const pod = (x: number, y: number, size = 1) =>
  at(x, y, path('M-33 0Q-30 -14 0 -14T33 0L40 -4M33 0Q30 14 0 14T-33 0Z', green[3]) + box(-32, -13, 64, 26, 13, green[3]) + line('M31 -3L38 -8', green[3], 4) + each([[-6], [6]], ([dy]) => [-22, -11, 0, 11, 22].map((dx) => pea(dx, dy, 5)).join('')), size);
/**
 * A pod holds ten peas, so purse(3, 6) shows 36 and purse(6, 3) shows 63. Pods fill two columns,
 * at x 43 and 117, in rows 32 apart. Loose peas start at 56 beside six pods and at 20 otherwise;
 * that choice looks at the pods, not the peas, so six peas next to six pods would run to x 176,
 * off the 160-wide card.
 */
const purse = (pods: number, peas: number) =>
  answer(
    box(0, 0, 160, 160, 22, cream[2]) + Array.from({ length: pods }, (_, i) => pod(43 + (i % 2) * 74, 28 + Math.floor(i / 2) * 32)).join('') + Array.from({ length: peas }, (_, i) => pea(pods === 6 ? 56 + i * 24 : 20 + i * 24, 134, 9)).join(''),
  );
/**
 * The origin is the left point, lifted 30 to the left, and halfway up. The price sits at 7 because
 * the point and its hole take up the left side.
 */
const tag = (price: number, x: number, y: number) => at(x, y, path('M-30 0L-18 -15H28V15H-18Z', '#FFFFFF') + dot(-18, 0, 3, earth[2]) + write(price, 7, 8, ink, 22));

const steel = '#AEB4C6';
/**
 * The pole boxes come last and hide the ends of the red bow. They are centred 24 either side of
 * `x` and end 40 below `y`, both times `size`, and whatever hangs from the magnet is placed by
 * those numbers: at size 1.3 and x 104 the poles are near 73 and 135, just where the two clips go.
 */
const magnet = (x: number, y: number, size: number) =>
  at(x, y, line('M-24 30V-6A24 24 0 0 1 24 -6V30', '#B4303A', 19) + line('M-26 28V-6A24 24 0 0 1 22 -8', '#E2574C', 9) + box(-34, 18, 20, 22, 2, '#E3E7EF') + box(14, 18, 20, 22, 2, '#C8CEDB'), size);
/**
 * Mind the order: `turn` comes before `size` here, while `at` takes the size first.
 */
const clip = (x: number, y: number, colour: string = sky[3], turn = 0, size = 1) => at(x, y, line('M-4 8V-9A5 5 0 0 1 6 -9V10A7.500 7.500 0 0 1 -9 10V-6', colour, 3.4), size, turn);
/**
 * The large magnet takes the first two colours and the small one hangs a clip for each of the
 * five, so this length is also the length of the chain. Its clips are 22 apart from y 82; a sixth
 * would land at 192, below the scene.
 */
const clipColours = [rose[2], sky[3], honey[2], green[2], violet[3]] as const;
const underMagnets = box(0, 0, 360, 190, 0, teal[0]) + box(0, 0, 360, 12, 0, earth[2]);
const screw = (x: number, y: number) => at(x, y, box(-9, -15, 18, 9, 3, '#7D879C') + path('M-4.500 -6H4.500V14L0 20L-4.500 14Z', steel) + line('M-5 0H5M-5 6H5M-5 12H5', '#7D879C', 2));
const needle = (x: number, y: number) => at(x, y, line('M0 -12V18', '#7D879C', 3) + dot(0, -13, 5.5, sky[2]));

const mouse = (x: number, y: number, size: number) => thing('🐭', x, y, size);
/** A whole mouse that runs to the right, or to the left. */
const runner = (x: number, y: number, size: number, way: 1 | -1 = 1) =>
  at(x, y, line('M-30 4Q-52 10 -56 -8', rose[1], 4) + line('M-16 14l-8 10M14 14l10 8', '#6E7388', 6) + path('M-34 16Q-34 -20 2 -22Q36 -18 42 8Q42 16 30 18H-28Q-34 18 -34 16Z', '#8D93A8') + path('M-34 12Q-30 -20 2 -22Q20 -20 28 -10Q-6 -12 -34 12Z', '#A9AFC2') + dot(10, -22, 12, '#8D93A8') + dot(10, -22, 7, rose[1]) + dot(26, -3, 3.2, ink) + dot(43, 7, 4, rose[2]), [size * way, size]);

/** Numbers go in on the left and come out on the right. */
const magicBox = (rows: readonly (readonly [number | '?', number | '?'])[]) =>
  moment(
    box(0, 0, 360, 190, 0, violet[0]) + box(126, 14, 108, 166, 14, violet[3]) + box(126, 14, 92, 158, 14, violet[2]) + star(180, 66, 20, honey[1]) + star(150, 130, 9, honey[1]) + star(206, 122, 12, honey[1]) + line('M234 96h14v-26', earth[2], 6) + dot(248, 64, 8, rose[2]) +
      rows.map(([from, to], i) => {
        // Rows fall at 40, 96 and 152. A fourth would be at 208, under the edge of the 190-high
        // scene.
        const y = 40 + i * 56;
        // The faint box 2 units lower is the shadow. A '?' gets a honey card in place of a white
        // one, on whichever side it stands.
        const card = (value: number | '?', x: number) => box(x - 30, y - 21, 60, 46, 11, ink, 'opacity=".12"') + box(x - 30, y - 23, 60, 46, 11, value === '?' ? honey[1] : '#FFFFFF') + write(value, x, y + 11, ink, 30);
        // Both arrows point right in each row, even when the unknown number is on the left, as in
        // 'box-back'. They fill the gaps between the cards and the box: 84 to 108 on the way in,
        // 266 to 286 on the way out.
        return card(from, 44) + line(`M84 ${y}h24m-8 -8l8 8l-8 8`, violet[3], 5) + line(`M266 ${y}h20m-8 -8l8 8l-8 8`, violet[3], 5) + card(to, 326);
      }).join(''),
  );

/** In a coat down to the floor; the tail has its own plans. */
const tallCat = (x: number, y: number, paws: boolean) =>
  at(
    x, y,
    line('M44 70Q86 76 88 40Q88 22 76 20', '#E08A45', 13) + thing('cat', 0, 0, 150) +
      path('M-34 14Q0 26 34 14L56 84H-56Z', '#6B5448') + path('M-34 14Q-16 22 -2 22L-4 84H-56Z', '#8A6E5E') + each([[34], [52], [70]], ([dy]) => dot(4, dy, 3.4, honey[1])) +
      thing('hat', 0, -74, 74) + (paws ? each([[-1], [1]], ([side]) => line(`M${side * 38} 24Q${side * 66} -2 ${side * 34} -26`, side < 0 ? '#8A6E5E' : '#6B5448', 18) + oval(side * 18, -36, 18, 15, '#FFF1DC') + line(`M${side * 18 - 6} -46v8M${side * 18 + 1} -48v8M${side * 18 + 8} -46v8`, '#E0A468', 3)) : each([[-17], [17]], ([dx]) => dot(dx, -36, 13, ink)) + line('M-6 -38h12M-30 -38l-14 -4M30 -38l14 -4', ink, 4)),
  );

/**
 * Later shapes paint over earlier ones, so the order inside a scene matters. `purse` and
 * `magicBox` frame their own pictures and must not be wrapped again. The numbers carry the sums:
 * 'hat-for-28' sets two pods and five peas, 25, beside a tag of 28, and the box rows keep one rule
 * each, so the missing numbers are 12, 10 and 7.
 */
export default {
  'purse-36': purse(3, 6),
  'purse-63': purse(6, 3),
  'purse-35': purse(3, 5),
  'hat-for-28': moment(underTheTable + standing(thing('hat', 110, 116, 108), 110, 156, 54) + tag(28, 132, 160) + at(268, 122, box(-64, -42, 128, 84, 16, cream[2])) + pod(236, 104, 0.74) + pod(296, 104, 0.74) + Array.from({ length: 5 }, (_, i) => pea(224 + i * 22, 140, 8)).join('')),
  stall: moment(underTheTable + box(24, 122, 312, 14, 4, earth[1]) + box(24, 134, 312, 44, 0, earth[2]) + thing('🧀', 78, 96, 62) + thing('🪔', 180, 96, 64) + thing('🧣', 282, 94, 62) + tag(20, 76, 156) + tag(35, 180, 156) + tag(30, 284, 156)),
  'what-it-catches': moment(
    underMagnets + path('M0 156H360V190H0Z', earth[1]) + magnet(180, 62, 1.15) + at(152, 126, screw(0, 0), 1.1) + clip(202, 122, rose[3], 0, 1.1) + at(222, 122, needle(0, 0), 1.1) + thing('🔔', 60, 146, 58) + thing('🪶', 268, 160, 42) + thing('leaf', 322, 150, 46),
  ),
  'two-magnets': moment(
    underMagnets + magnet(104, 68, 1.300) + [0, 1].map((i) => clip(73 + i * 62, 134, clipColours[i], 0, 1.1)).join('') + magnet(262, 44, 0.7) + clipColours.map((colour, i) => clip(245 + (i % 2) * 3, 82 + i * 22, colour, i % 2 ? 8 : -4, 0.96)).join(''),
  ),
  'ghost-clip': moment(
    box(0, 0, 360, 190, 0, teal[0]) + path('M0 164H360V190H0Z', earth[1]) + box(26, 84, 40, 80, 4, rose[2]) + box(294, 84, 40, 80, 4, sky[2]) + path('M16 82L56 56H328L344 82Z', '#FFFFFF') + box(16, 82, 328, 5, 2, cream[3]) + clip(124, 68, rose[2], 90, 1.500) + magnet(124, 122, 0.62) + runner(180, 142, 0.9) + line('M146 124L164 132', '#8D93A8', 6) + line('M232 118h40m-12 -11l12 11l-12 11', rose[2], 6),
  ),
  'box-two-more': magicBox([[3, 5], [6, 8], [10, '?']]),
  'box-twice': magicBox([[2, 4], [3, 6], [5, '?']]),
  'box-back': magicBox([[4, 8], [6, 12], ['?', 14]]),
  customer: moment(underTheTable + tallCat(232, 104, false) + box(24, 142, 118, 10, 4, earth[1]) + box(30, 150, 106, 34, 0, earth[2]) + mouse(58, 122, 42) + mouse(106, 122, 42)),
  'counting-cat': moment(underTheTable + tallCat(222, 104, true) + runner(130, 164, 0.62, -1) + runner(72, 150, 0.62, -1) + runner(24, 170, 0.62, -1) + line('M164 150h14M108 140h12', '#FFFFFF', 3, 'opacity=".6"')),
  gate: moment(underTheTable + box(96, 62, 18, 124, 4, earth[3]) + box(246, 62, 18, 124, 4, earth[3]) + box(56, 50, 248, 50, 8, cream[1]) + write('रोको मत जाने दो', 180, 84, ink, 27) + mouse(176, 142, 76) + line('M226 182V122', earth[1], 6) + path('M217 124L226 104L235 124Z', steel)),
};
