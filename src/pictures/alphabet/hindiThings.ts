/*
 * Builds the pictures for a set of Hindi words, looked up by the word itself. Some are drawn here
 * as layers of SVG text, back to front, and wrapped by picture into a whole SVG. Others are taken
 * from the English alphabet pictures or from WORD_PICTURES and enter the table as they are.
 * Everything is put together once, when the module loads.
 */
import { ink, inks, skins } from '../palette';
import { box, dot, line, oval, path, solid } from '../shapes';
import { round } from '../svgText';
import { WORD_PICTURES } from '../words/wordPictures';
import { blush, eye } from './parts';
import { alphabetWordPictures } from './wordPictures';

const [, , tone, shade] = skins;
/**
 * From light to dark. The metal things below use them for the face, the rim and the shadow.
 */
const [, silver, steel, deepSteel] = ['#F4F7FA', '#DDE4EC', '#B9C4D2', '#93A1B4'] as const;
const gold = inks.honey[1];

/**
 * One lash at the outer corner of an eye, with side -1 pointing left. For an eye at 66 69 it runs
 * from 62 66 to 58.6 63.4.
 */
const lashes = (x: number, y: number, side: 1 | -1) => line(`M${x + 4 * side} ${y - 3}l${3.4 * side} -2.600`, ink, 2);

/**
 * The cloth is painted twice: its back before the neck and face, its front fold and gold hem at
 * the very end, so that the fold lies over the hair on the left.
 */
const woman =
  path('M80 20C48 20 34 44 36 76C37 100 30 124 24 142H136C130 124 123 100 124 76C126 44 112 20 80 20Z', '#C93F63') +
  path('M80 20C112 20 126 44 124 76C123 100 130 124 136 142H112C120 116 114 90 114 70C114 44 100 28 80 20Z', '#A32B4E') +
  path('M66 96H94V116Q80 128 66 116Z', shade) +
  path('M32 142C36 124 50 114 66 112Q80 122 94 112C110 114 124 124 128 142Z', inks.teal[2]) +
  path('M48 62C46 40 62 32 80 32S114 40 112 62C112 90 98 106 80 106S48 90 48 62Z', tone) +
  path('M46 66C44 42 58 29 80 29S116 42 114 66C106 58 90 50 80 40C70 50 54 58 46 66Z', '#33262E') +
  line('M80 30V40', '#C93F63', 3.4) +
  dot(80, 55, 3.4, '#D32F45') +
  eye(66, 69) + eye(94, 69) + lashes(66, 69, -1) + lashes(94, 69, 1) +
  blush(58, 81) + blush(102, 81) +
  path('M70 86Q80 91 90 86Q88 97 80 97T70 86Z', '#B03A4B') +
  dot(47, 82, 4, gold) + dot(113, 82, 4, gold) +
  line('M64 116Q80 130 96 116', gold, 4) +
  path('M36 76C37 100 30 124 24 142H58C44 128 44 100 44 78C42 58 50 40 62 28C44 34 34 52 36 76Z', '#DC5A7B') +
  line('M60 29C46 40 40 58 42 78C42 100 42 126 56 141', gold, 3);

/**
 * The closed eyes are plain curves, so no eye is called for. The beard follows the face and hides
 * its lower half. The beads come last and mirror each other about x = 80: 40 and 120, 52 and 108,
 * 66 and 94, each pair 6 lower than the one before.
 */
const sage =
  path('M18 146C20 122 40 110 80 110S140 122 142 146Z', inks.honey[2]) +
  path('M98 112C126 115 140 126 142 146H112C114 132 108 120 98 112Z', inks.honey[3], 'opacity=".55"') +
  dot(80, 15, 11, '#E9E4DC') + box(72, 22, 16, 6, 3, '#D8892B') +
  path('M46 62C44 36 58 25 80 25S116 36 114 62C114 88 100 100 80 100S46 88 46 62Z', tone) +
  path('M44 66C40 38 56 23 80 23S120 38 116 66C112 52 106 44 96 41C86 38 74 38 64 41C54 44 48 52 44 66Z', '#E9E4DC') +
  line('M72 44V52M80 43V53M88 44V52', '#FFFFFF', 3.4) + dot(80, 54, 2.6, '#D32F45') +
  line('M58 67Q65 73 72 67M88 67Q95 73 102 67', ink, 3.4) +
  line('M57 59Q65 55 72 59M88 59Q95 55 103 59', '#E9E4DC', 4) +
  path('M46 72C50 78 60 80 68 79Q80 72 92 79C100 80 110 78 114 72C118 104 102 140 80 146C58 140 42 104 46 72Z', '#F4F0EA') +
  path('M114 72C118 104 102 140 80 146C98 128 106 100 104 78C108 77 112 75 114 72Z', '#D9D2C8') +
  path('M70 88Q80 93 90 88Q87 96 80 96T70 88Z', '#B0584B') +
  line('M66 108Q70 122 78 132M94 108Q91 120 85 130', '#D9D2C8', 3) +
  [40, 52, 66].map((x, place) => dot(x, 126 + place * 6, 4.6, '#8A4B32')).join('') + [120, 108, 94].map((x, place) => dot(x, 126 + place * 6, 4.6, '#8A4B32')).join('');

/**
 * The word means only one part of the foot, so a faint disc and a dashed ring of the same radius
 * mark the heel. They are painted last to stay on top.
 */
const heel =
  path('M84 8H122C124 40 122 70 126 92C130 116 120 132 98 133C72 134 50 134 24 133C10 132 6 122 16 114C34 102 58 98 72 84C84 72 86 42 84 8Z', tone) +
  path('M108 8H122C124 40 122 70 126 92C130 116 120 132 98 133C110 120 112 104 109 86C106 60 110 36 108 8Z', shade, 'opacity=".6"') +
  line('M22 120C26 116 30 116 33 119M36 114C40 110 45 111 47 115M51 109C55 106 60 107 62 111', shade, 3) +
  line('M84 46Q102 54 123 46', '#E4E9F0', 6) + [90, 102, 114].map((x) => dot(x, 56, 3.6, gold)).join('') +
  dot(112, 114, 27, '#E8647A', 'opacity=".2"') +
  '<circle cx="112" cy="114" r="27" fill="none" stroke="#E8647A" stroke-width="5" stroke-dasharray="9 9"/>';

/**
 * A disc of 31 under one of 24 leaves a frame 7 wide, the same as the bridge and the side pieces.
 */
const glass = (x: number) =>
  dot(x, 82, 31, '#7A4B2E') + dot(x, 82, 24, '#DDF0FA') + path(`M${x - 16} 90L${x + 4} 64L${x + 13} 68L${x - 8} 97Z`, '#FFFFFF', 'opacity=".8"');
/**
 * With centres at 43 and 117 the frames reach out to x = 12 and x = 148, where the side pieces
 * begin. Those are painted first, the bridge last.
 */
const spectacles =
  line('M12 74C6 66 6 58 14 50M148 74C154 66 154 58 146 50', '#5B3722', 7) + glass(43) + glass(117) + line('M68 74Q80 62 92 74', '#7A4B2E', 7);

/**
 * The lower part of the body is painted again in a darker brown to make it look round. The two
 * heads follow the lacing, and the sticks lie over everything.
 */
const dhol =
  line('M30 66C38 14 122 14 130 66', inks.rose[2], 6) +
  path('M26 62C48 42 112 42 134 62V122C112 142 48 142 26 122Z', '#D98A3D') +
  path('M26 104C60 122 100 122 134 104V122C112 142 48 142 26 122Z', '#B4652A') +
  line('M34 60L52 131L70 50L88 134L106 50L124 126', '#FFF3DF', 3.6) +
  oval(26, 92, 13, 32, '#F6E7CD') + oval(26, 92, 8, 20, '#E4CFAE') +
  oval(134, 92, 13, 32, '#F6E7CD') + oval(134, 92, 7, 12, '#5B3722') +
  line('M4 132L24 98M156 44L140 78', inks.earth[2], 6);

/**
 * The silver disc sits 1.5 higher than the dark one, which leaves a rim of 0.5 at the top and 3.5
 * at the bottom. That makes the bowl look raised from the plate.
 */
const bowl = (x: number, y: number, food: string, light: string) =>
  dot(x, y, 21, deepSteel) + dot(x, y - 1.5, 19, silver) + dot(x, y, 15, food) + oval(x - 4, y - 5, 6, 3.4, light, 'opacity=".7"');
/**
 * The lowest disc ends at y = 158, just inside the 160 box. The pairs of numbers are inferred as
 * number[] and not as tuples, so the ! marks state that both are present.
 */
const thali =
  dot(80, 84, 74, deepSteel) + dot(80, 81, 72, steel) + dot(80, 81, 63, silver) +
  dot(56, 102, 29, '#D9A05B') + dot(55, 100, 27.5, '#F0C27F') + [[46, 92], [62, 90], [52, 108], [68, 106]].map(([x, y]) => dot(x!, y!, 4, '#B9722F', 'opacity=".55"')).join('') +
  bowl(50, 50, '#E8A92E', '#FFE08A') + bowl(96, 42, '#5B9A4B', '#A8D48C') + bowl(125, 78, '#C94A3A', '#F09A86') +
  path('M84 122C82 102 104 94 118 108C126 118 118 130 104 130C94 130 86 128 84 122Z', '#FFFFFF') + line('M94 114l4 -3M104 112l4 2M100 122l4 -2M110 120l3 2', '#D5DCE4', 2.4);

/**
 * The label has square corners and is exactly as wide as the bottle, 68 from x = 30. It comes
 * after the shading, which would otherwise darken its right side.
 */
const medicine =
  box(44, 14, 40, 20, 5, inks.sky[3]) + line('M52 18V30M60 18V30M68 18V30M76 18V30', inks.sky[2], 3) +
  path('M48 34H80V44C94 50 98 58 98 70V136Q98 146 88 146H40Q30 146 30 136V70C30 58 34 50 48 44Z', '#A9602A') +
  path('M80 34V44C94 50 98 58 98 70V136Q98 146 88 146H78Q86 142 86 134V70C86 58 80 50 70 44V34Z', '#87461C') +
  box(30, 76, 68, 46, 0, '#FFF9EE') + path('M58 84H70V93H79V105H70V114H58V105H49V93H58Z', '#DC4A4A') +
  line('M122 146V92', steel, 8) + oval(122, 74, 17, 24, deepSteel) + oval(121, 72, 14.5, 21, silver) + oval(121, 78, 11, 13, '#B5482F');

/**
 * x and ground give the foot of the trunk, and each length grows with size. At size 0.92 on ground
 * 122 the crown starts at y = 41.04. It reaches down over the top of the trunk, so it has to be
 * painted second.
 */
const tree = (x: number, ground: number, size: number, light: string, deep: string) =>
  box(x - 4 * size, ground - 26 * size, 8 * size, 26 * size, 2, '#7A5136') +
  solid(`M${x} ${ground - 88 * size}C${x + 24 * size} ${ground - 88 * size} ${x + 34 * size} ${ground - 62 * size} ${x + 30 * size} ${ground - 40 * size}C${x + 26 * size} ${ground - 16 * size} ${x - 26 * size} ${ground - 16 * size} ${x - 30 * size} ${ground - 40 * size}C${x - 34 * size} ${ground - 62 * size} ${x - 24 * size} ${ground - 88 * size} ${x} ${ground - 88 * size}Z`, [x, ground - 50 * size], light, deep, 9);
/**
 * Three tiers, each 24 lower and 6 wider to either side than the one above. At size 1 the first
 * ends 62 above the ground and the second starts at 80, so they overlap without a gap.
 */
const fir = (x: number, ground: number, size: number) =>
  box(x - 3.5 * size, ground - 14 * size, 7 * size, 14 * size, 1, '#6F4C30') +
  [0, 1, 2].map((row) => path(`M${x} ${ground - (104 - row * 24) * size}L${x + (16 + row * 6) * size} ${ground - (62 - row * 24) * size}H${x - (16 + row * 6) * size}Z`, ['#3F8F62', '#34805A', '#2A6E4D'][row]!)).join('');
/**
 * The small tree has the lowest foot, at y = 140, and is painted last to stand in front.
 */
const forest =
  path('M2 132C30 118 130 118 158 132V146H2Z', inks.leaf[1]) + path('M62 146C70 134 76 128 74 120H88C92 130 96 138 104 146Z', '#E9D3A6') +
  fir(28, 124, 0.95) + tree(62, 122, 0.92, '#6DB55A', '#4B8F45') + fir(98, 122, 1.1) + tree(127, 128, 0.98, '#8FC56B', '#5B9A4B') + tree(24, 140, 0.66, '#8FC56B', '#5B9A4B');

/**
 * The group hands the attributes in round down to all the lines inside it.
 */
const picture = (frame: string, art: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${frame}"><g ${round}>${art}</g></svg>`;

/**
 * Each drawing here must fit a box of 160 by 160, the frame they all get below.
 */
const drawn = { औरत: woman, ऋषि: sage, एड़ी: heel, ऐनक: spectacles, ढोल: dhol, थाली: thali, दवा: medicine, वन: forest };
/**
 * The letter gives the place in alphabetWordPictures, counted from A: E has code 69, so 69 - 65 =
 * 4. This relies on that list running in alphabetical order.
 */
const metInEnglish = { हाथी: 'E', मछली: 'F', बकरी: 'G', पतंग: 'K', शेर: 'L', खरगोश: 'R', छाता: 'U', याक: 'Y' } as const;

/** Pictures of Hindi words that show more than their emoji: a steel thali, not a plate with a fork. */
export const hindiThings: Readonly<Record<string, string>> = {
  ...Object.fromEntries(Object.entries(drawn).map(([word, art]) => [word, picture('0 0 160 160', art)])),
  ...Object.fromEntries(Object.entries(metInEnglish).map(([word, letter]) => [word, alphabetWordPictures[letter.charCodeAt(0) - 65]!])),
  नल: WORD_PICTURES.get('water-tap')!,
};
