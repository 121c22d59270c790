/** Everyday scenes that are drawn at once, without a file to load. */
import { at, box, dot, line, oval, path } from '../shapes';
import { portrait, scene, shade, washes } from './frame';

/**
 * These are gradient references, not colours, and they need the definitions that scene() adds. The
 * portrait below therefore cannot use them.
 */
const { water, mint, lilac, peach, gold } = washes;
const white = '#FFFFFF';
const wood = '#D2985F';
const deepWood = '#A8703F';
const leafTone = '#6BAF62';
const deepLeaf = '#3F8550';

/**
 * Passes 0 to count - 1 to the drawing function and joins the results; callers turn the index into
 * an angle or an offset.
 */
const repeat = (count: number, draw: (index: number) => string) => Array.from({ length: count }, (_, index) => draw(index)).join('');
/**
 * The origin lies midway between the eyes, so a face is placed by its eye line. Both highlights
 * sit 1 to the left and 1.2 above their eye, which keeps the light coming from one side.
 */
const smile = (x: number, y: number, size = 1) =>
  at(x, y, dot(-11, 0, 3, shade) + dot(11, 0, 3, shade) + dot(-12, -1.2, 1, white) + dot(10, -1.2, 1, white) + line('M-6 6Q0 12 6 6', shade, 2.6) + oval(-18, 7, 4.5, 3, '#E8647A', 'opacity=".45"') + oval(18, 7, 4.5, 3, '#E8647A', 'opacity=".45"'), size);
/**
 * Drawn around the origin so that it can be scaled in place. Users add a thick stroke in the
 * fill's own colour, which makes the star larger than this outline.
 */
const star = 'M0 -22L6.500 -8.500L21 -6.500L10.500 4L13 19L0 12L-13 19L-10.500 4L-21 -6.500L-6.500 -8.500Z';
/**
 * The tip is 12 above the origin and the round end 16 below it, so a drop is 28 high at size 1 and
 * about 17 at 0.6.
 */
const drop = (x: number, y: number, size: number) => at(x, y, path('M0 -12C7 -3 10 1 10 6A10 10 0 0 1 -10 6C-10 1 -7 -3 0 -12Z', water) + line('M-4 6q0 3 3 4', white, 2.2), size);
/**
 * The stalk end is the origin and the tip lies 100 above it, so length / 100 gives a leaf of the
 * wanted length. It turns about the stalk end and stays attached to its stem; a negative turn
 * leans it to the left. The second path darkens the right half.
 */
const leaf = (x: number, y: number, turn: number, length: number) =>
  at(x, y, path('M0 0C-34 -18 -36 -72 0 -100C36 -72 34 -18 0 0Z', mint) + path('M0 0C34 -18 36 -72 0 -100Z', leafTone) + line('M0 -8V-74', '#D9F2DA', 4), length / 100, turn);
/**
 * Just the outline, since the weather scene fills it and then lays a shadow along its lower edge.
 */
const cloud = 'M-46 20C-70 20 -72 -12 -50 -17C-50 -44 -14 -52 -2 -32C18 -46 44 -34 42 -12C66 -10 64 20 44 20Z';

/**
 * The order makes the objects float: tank background, boat and block, then water at 66% opacity
 * over their lower parts, and the glass edge after that. The hull reaches from y = 94 to y = 122
 * and the water starts at about 108, so it is half sunk. The white wave repeats the upper edge of
 * the water path, and the two must be changed together.
 */
const splash =
  box(52, 50, 216, 116, 14, white, 'opacity=".75"') +
  at(118, 88, line('M2 8V-62', deepWood, 5) + path('M-4 -58Q-36 -22 -40 0H-4Z', peach) + path('M8 -48Q32 -20 36 0H8Z', gold) + path('M-46 6H48Q40 34 20 34H-20Q-38 34 -46 6Z', wood) + path('M48 6Q40 34 20 34H2Q24 28 26 6Z', deepWood) + path('M2 -62H20L14 -56L20 -50H2Z', '#E2657A')) +
  at(212, 102, box(-23, -23, 46, 46, 6, deepWood) + box(-23, -23, 40, 40, 6, '#E4B27A') + line('M-14 -12Q-4 -18 8 -12M-14 -1Q-2 -8 10 -1M-14 9Q-4 4 8 9', deepWood, 2.6), 1, -9) +
  path('M56 108Q78 99 100 108T144 108T188 108T232 108T264 106V150Q264 162 252 162H68Q56 162 56 150Z', water, 'opacity=".66"') + line('M56 108Q78 99 100 108T144 108T188 108T232 108T264 106', white, 4) +
  dot(86, 138, 5, white, 'opacity=".6"') + dot(98, 126, 3, white, 'opacity=".6"') + dot(240, 142, 4, white, 'opacity=".6"') + line('M140 146q12 -6 24 0', white, 3.5, 'opacity=".7"') +
  line('M52 52V152Q52 166 66 166H254Q268 166 268 152V52', '#8FC3D8', 6) + line('M64 66V118', white, 5, 'opacity=".9"') + drop(160, 66, 0.6) + drop(178, 78, 0.45);

/**
 * The leaves start on the stem, at y = 78, 70 and 50. The pot is painted after them, and its rim
 * and soil hide the lower end of the stem. The small red bug at (212, 34) sits on the right leaf,
 * which leaves (160, 70) at 56 degrees and passes through about (212, 35); turning that leaf means
 * moving the bug.
 */
const grow =
  line('M160 108Q164 78 158 48', deepLeaf, 8) + leaf(160, 78, -58, 72) + leaf(160, 70, 56, 78) + leaf(158, 50, -8, 34) +
  path('M122 108H198L188 160Q186 168 176 168H144Q134 168 132 160Z', peach) + path('M180 108H198L188 160Q186 168 176 168H162Q182 146 180 108Z', '#CF6E4B', 'opacity=".55"') + box(114, 94, 92, 20, 8, '#E58560') + path('M184 94H198Q206 94 206 102V106Q206 114 198 114H180Q186 104 184 94Z', '#C9674A') + oval(160, 95, 38, 5, '#7A5136') + smile(156, 136, 1.1) +
  at(212, 34, dot(0, 0, 9, '#E0524A') + path('M-6 -7A9 9 0 0 1 7 -6L0 2Z', shade) + dot(-3.5, 3, 1.8, shade) + dot(4, 3, 1.8, shade), 1, 20) + drop(88, 64, 0.8) + drop(104, 86, 0.55) + drop(74, 90, 0.5);

/**
 * The block stands on y = 168 and grows upwards, so blocks of different sizes share a floor. The
 * face is 4 smaller than the dark square behind it, which leaves a shaded edge on the right and
 * below. The digit sits at x = -2, the middle of that face, and its baseline is lowered by 0.3 of
 * the font size to centre it roughly.
 */
const block = (x: number, side: number, fill: string, digit: string, size: number) =>
  at(x, 168, box(-side / 2, -side, side, side, 7, shade, 'opacity=".2"') + box(-side / 2, -side, side - 4, side - 4, 7, fill) + `<text x="-2" y="${-side / 2 + size * 0.3}" text-anchor="middle" font-family="Arial, sans-serif" font-weight="700" font-size="${size}" fill="${white}">${digit}</text>`);
/**
 * The fruit is painted before the pan, whose edge then covers its lower part. The nine dial marks
 * run from -120 to 120 degrees in steps of 30, leaving the bottom of the dial open. The blocks are
 * spaced by their widths: the first ends at 212 + 16 = 228 and the second starts at 248 - 18 =
 * 230.
 */
const numbers =
  at(118, 62, path('M-8 20C-44 14 -54 -4 -52 -20C-44 -8 -22 2 2 0Q10 12 -8 20Z', gold) + path('M-52 -20L-47 -25L-42 -15Z', '#7A5136') + dot(14, -2, 25, '#DD5B4E') + dot(11, -5, 21, '#F0776A') + oval(3, -14, 6, 4, white, 'opacity=".6"') + line('M14 -24Q14 -32 20 -36', deepWood, 4) + path('M18 -30Q28 -44 42 -38Q36 -24 18 -30Z', leafTone) + path('M30 10C34 -10 54 -20 66 -8C74 2 62 22 44 22Q32 22 30 10Z', '#F5B445') + path('M60 -12C72 -4 66 22 44 22Q36 22 32 17C54 18 64 4 60 -12Z', '#E88A4C')) +
  path('M50 76H194Q190 98 166 98H78Q54 98 50 76Z', '#DCE4EC') + path('M194 76Q190 98 166 98H134Q164 92 170 76Z', '#B8C4D2') + box(112, 96, 20, 12, 2, '#9CA9BA') + path('M88 106H156Q164 106 166 114L178 158Q180 168 170 168H74Q64 168 66 158L78 114Q80 106 88 106Z', lilac) +
  dot(122, 138, 24, white) + repeat(9, (i) => at(122, 138, line('M0 -20V-16', '#7F6BB5', 2.6), 1, -120 + i * 30)) + line('M122 138L134 126', '#E2574C', 4) + dot(122, 138, 3.6, shade) +
  block(212, 32, '#46A093', '1', 23) + block(248, 36, '#E88A4C', '2', 25) + block(290, 42, '#5B94C8', '3', 30);

/**
 * Ground, pond and tree come first, so the elephant stands in front of them. Two of its legs are
 * painted in a darker grey before the body and the other two in the body's tone, which sets them
 * apart in depth. The three drops near the trunk fall at x = 254.4, 270.4 and 286.4, with the
 * middle one 12 higher because its index is odd.
 */
const habitat =
  path('M24 158Q90 128 160 138T298 148Q300 172 160 176Q30 174 24 158Z', mint) + path('M206 148Q214 134 250 134Q292 134 294 150Q294 166 248 167Q206 166 206 148Z', water) + line('M226 148q10 -5 20 0M256 156q8 -4 16 0', white, 3) +
  path('M64 148C70 118 68 96 66 78H80C80 100 80 122 90 148Z', deepWood) + path('M34 82C14 78 16 50 34 48C34 24 64 18 74 32C90 16 118 28 114 48C132 54 128 82 108 82C94 96 50 96 34 82Z', leafTone) + path('M36 78C20 72 24 54 40 54C42 34 64 30 74 42C88 30 106 38 104 52C116 60 108 76 98 76C84 86 52 88 36 78Z', mint) +
  at(170, 112, path('M-46 0Q-60 8 -56 26', 'none', 'stroke="#8A93B5" stroke-width="5"') + line('M-28 24V44M14 24V44', '#8A93B5', 19) + line('M-10 26V46M32 24V46', '#A9B3D2', 19) + path('M-48 6C-48 -26 -24 -38 2 -38C32 -38 46 -18 46 8C46 30 30 34 10 34H-18C-36 34 -48 26 -48 6Z', '#A9B3D2') + line('M62 -10Q76 6 72 26Q76 34 86 28', '#A9B3D2', 13) + dot(44, -24, 27, '#A9B3D2') + path('M30 -48C52 -48 50 -8 34 0C14 6 2 -8 4 -26C6 -42 18 -50 30 -48Z', '#8A93B5') + path('M29 -42C44 -42 42 -12 31 -6C17 -2 10 -12 11 -26C13 -36 20 -42 29 -42Z', '#F2B6BE') + dot(56, -26, 3.6, shade) + dot(55, -27.200, 1.200, white) + oval(57, -14, 5, 3.4, '#E8647A', 'opacity=".45"') + line('M-16 49H-5M26 49H37', white, 4)) +
  [-6, 4, 14].map((dx, i) => drop(264 + dx * 1.6, 112 - (i % 2) * 12, 0.42)).join('') + line('M232 166Q230 150 224 142M238 167Q240 152 246 146', deepLeaf, 4);

/**
 * The castle is built from plain shapes, with translucent strips on the right of the walls and
 * towers as their shaded side. The arched door is a box 36 wide with a circle of radius 18 on its
 * upper edge; the radius has to stay half the width for the arch to join smoothly. The windows are
 * white boxes with a blue one set 3 units inside.
 */
const shapes =
  box(88, 92, 144, 76, 4, gold) + box(200, 92, 32, 76, 4, '#DE9A34', 'opacity=".5"') + box(62, 74, 44, 94, 4, water) + box(92, 74, 14, 94, 4, '#3F8FB4', 'opacity=".35"') + box(214, 74, 44, 94, 4, lilac) + box(244, 74, 14, 94, 4, '#6B52A8', 'opacity=".35"') +
  path('M84 34L112 74H56Z', peach, 'stroke="#EF9470" stroke-width="4"') + path('M236 34L264 74H208Z', mint, 'stroke="#6FBA8D" stroke-width="4"') + path('M160 18L196 66H124Z', '#E2657A', 'stroke="#E2657A" stroke-width="4"') + path('M160 18L196 66H172Z', '#BF4A62') + box(130, 66, 60, 30, 2, '#FFF1CF') +
  repeat(4, (i) => box(112 + i * 26, 84, 16, 16, 2, '#E9A93C')) + dot(84, 98, 10, white) + dot(236, 98, 10, white) + dot(84, 98, 6, '#EF9470') + dot(236, 98, 6, '#6FBA8D') + dot(160, 82, 8, '#5B94C8') +
  box(142, 130, 36, 38, 3, deepWood) + dot(160, 130, 18, deepWood) + dot(170, 146, 2.6, '#FBC95A') + box(104, 122, 20, 20, 3, white) + box(196, 122, 20, 20, 3, white) + box(107, 125, 14, 14, 2, '#9FD2E8') + box(199, 125, 14, 14, 2, '#9FD2E8') +
  line('M160 18V4', deepWood, 3.6) + path('M161 4H180L174 9L180 14H161Z', '#FBC95A');

/**
 * The face uses coordinates around the card's middle and is turned with it. The shadow lies under
 * the white card, slightly to the right and below.
 */
const card = (x: number, y: number, turn: number, face: string) => at(x, y, box(-35, -46, 70, 96, 11, shade, 'opacity=".14"') + box(-36, -50, 70, 96, 11, white) + face, 1, turn);
/**
 * The star is painted twice: a darker one first, then a lighter one at 0.92 size, moved up and
 * left, which leaves a rim like a thick edge.
 */
const starCard = box(-29, -43, 56, 82, 7, '#FFF4D6') + at(-1, -2, path(star, '#E39A2E', 'stroke="#E39A2E" stroke-width="6"') + at(-1.4, -1.6, path(star, '#FBC95A', 'stroke="#FBC95A" stroke-width="6"'), 0.92)) + smile(-1, -1, 0.5);
/**
 * Both outer cards use the same starCard string, so they match exactly. The middle card shows its
 * back, with diamonds at x = -15 and 13 and y = -26, -2 and 22.
 */
const memory =
  card(82, 98, -7, starCard) + card(238, 98, 7, starCard) +
  card(160, 90, 0, box(-29, -43, 56, 82, 7, lilac) + repeat(3, (row) => repeat(2, (column) => at(-15 + column * 28, -26 + row * 24, path('M0 -9L9 0L0 9L-9 0Z', white, 'opacity=".75"')))) + dot(-1, -14, 3, white) + dot(-1, 10, 3, white));

/**
 * The wires are painted first, so that the battery, the bulb's cap and its contact cover their
 * ends. Red runs from the left end of the battery to the side of the cap, and blue from the right
 * end to the contact beneath, which closes the loop. The eight rays go from -140 to 140 degrees in
 * steps of 40 and leave the bottom free for the cap.
 */
const circuit =
  line('M102 150H74V104H144', '#DD5B4E', 6) + line('M222 150H246V122H166', '#3F8FB4', 6) + repeat(8, (i) => at(160, 54, line('M0 -47V-52', '#F2AE3D', 5), 1, i * 40 - 140)) +
  dot(160, 54, 41, '#FFF4C2') + path('M160 18C184 18 198 36 196 56C194 72 180 76 178 92H142C140 76 126 72 124 56C122 36 136 18 160 18Z', gold) + line('M150 90V66L144 52L152 58L160 48L168 58L176 52L170 66V90', '#C6681F', 3.2) + path('M134 42Q138 30 148 26', 'none', 'stroke="#FFFFFF" stroke-width="5"') +
  oval(160, 116, 9, 6, shade) + box(142, 91, 36, 23, 5, '#9CA9BA') + line('M143 98H177M143 106H177', '#DCE4EC', 3) +
  box(212, 142, 12, 16, 3, '#9CA9BA') + box(100, 134, 114, 32, 7, '#3F4678') + box(100, 134, 40, 32, 7, '#E8795A') + box(130, 134, 12, 32, 0, '#E8795A') + line('M106 141H208', white, 4, 'opacity=".35"') + line('M112 151H124M188 151H202M195 144V158', white, 4);

/**
 * The globe's stand is painted before the ball and the land after it, with a translucent crescent
 * over both for the dark side. On the compass, two triangles share a base through the centre and
 * turn together by 24 degrees as one needle, and the dark dot hides where they meet. The ring on
 * top is painted last, over the edge of the case.
 */
const world =
  at(134, 84, line('M34 -52A62 62 0 0 1 34 52', '#A8703F', 6) + line('M0 62V74', '#A8703F', 8) + path('M-34 84Q-30 72 0 72T34 84Z', wood) + dot(0, 0, 54, water) + path('M-12 -46C4 -52 24 -44 34 -34C30 -24 40 -14 30 -8C24 -6 22 4 14 16C10 26 4 24 2 14C-2 4 -10 2 -14 -8C-24 -12 -30 -24 -24 -34Q-20 -42 -12 -46Z', mint) + path('M-42 6C-32 4 -26 14 -28 24C-30 34 -36 36 -40 30Q-48 18 -42 6ZM20 34Q32 24 40 28Q34 42 22 46Z', mint) + path('M34 -42A54 54 0 0 1 -22 49C16 46 44 12 34 -42Z', '#2F77A8', 'opacity=".22"') + line('M-38 -20Q-32 -34 -20 -40', white, 5, 'opacity=".8"')) +
  at(240, 130, dot(0, 2, 35, '#B9721F') + dot(0, 0, 34, gold) + dot(0, 0, 26, white) + repeat(4, (i) => at(0, 0, line('M0 -22V-18', '#8D94A8', 3), 1, i * 90)) + at(0, 0, path('M0 -19L7 0H-7Z', '#E2574C') + path('M0 19L7 0H-7Z', '#5B94C8'), 1, 24) + dot(0, 0, 3.4, shade) + box(-6, -46, 12, 12, 6, '#B9721F')) +
  leaf(60, 142, -34, 44) + leaf(72, 148, 8, 40) + leaf(228, 64, 34, 38) + leaf(246, 78, 76, 32);

/**
 * Six half circles have radii from 58 down to 18 in steps of 8. Their strokes are 8.4 wide, so
 * neighbours overlap a little and no gap shows between the colours. The given point is the middle
 * of the line on which the feet stand.
 */
const rainbow = (x: number, y: number, size: number) => at(x, y, ['#E2657A', '#F2A541', '#FBD667', '#7CC48A', '#6DB5D9', '#9D82D8'].map((tone, i) => line(`M${-58 + i * 8} 0A${58 - i * 8} ${58 - i * 8} 0 0 1 ${58 - i * 8} 0`, tone, 8.4)).join(''), size);
/**
 * The sun has ten rays, 36 degrees apart. The cloud follows the rainbow and so lies in front of
 * its left side, and the drops come last, beneath the cloud. Each triple for a drop holds x, y and
 * size.
 */
const weather =
  at(88, 66, repeat(10, (i) => at(0, 0, line('M0 -48V-58', '#F2AE3D', 7), 1, i * 36)) + dot(0, 0, 38, gold) + smile(-6, -4, 0.9)) + rainbow(240, 132, 0.84) +
  at(186, 98, path(cloud, white) + path('M42 -12C66 -10 64 20 44 20H-46C-56 20 -62 14 -63.500 6C-20 16 30 14 42 -12Z', '#D5E6F1'), 1.1) + [[142, 140, 1], [168, 150, 0.85], [194, 138, 1], [218, 152, 0.75]].map(([x, y, size]) => drop(x!, y!, size!)).join('');

/**
 * A circle of radius 78 around (160, 90) is split at x = 160, with day on the left and night on
 * the right. The ground and the house are split along the same line, in lighter and darker
 * colours, so a shape that crosses the middle needs two halves. The moon is a crescent made of an
 * outer arc of radius 23 and an inner one of 19.
 */
const dayNight =
  path('M160 12A78 78 0 0 0 160 168Z', water) + path('M160 12A78 78 0 0 1 160 168Z', '#3D4580') + path('M84 112Q120 92 160 108V168A78 78 0 0 1 84 112Z', mint) + path('M160 108Q204 118 236 106A78 78 0 0 1 160 168Z', '#2F6B62') +
  at(122, 58, repeat(8, (i) => at(0, 0, line('M0 -25V-31', '#F2AE3D', 5), 1, i * 45)) + dot(0, 0, 19, gold)) + path('M204 40A23 23 0 1 0 218 76A19 19 0 1 1 204 40Z', '#FFE7A6') + [[178, 40, 0.28], [176, 88, 0.2], [216, 104, 0.16]].map(([x, y, size]) => at(x!, y!, path(star, '#FFE7A6', 'stroke="#FFE7A6" stroke-width="5"'), size!)).join('') +
  path('M128 112H160V146H128Z', '#FFF1CF') + path('M160 112H192V146H160Z', '#B7A9CE') + path('M160 82L120 114H160Z', peach) + path('M160 82L200 114H160Z', '#8C4A5A') + box(136, 122, 13, 13, 2, '#9FD2E8') + box(171, 122, 13, 13, 2, '#FFD667') + box(152, 124, 16, 22, 3, deepWood) + at(100, 100, path('M-14 -6q7 -8 14 0q7 -8 14 0', 'none', 'stroke="#5E6F8F" stroke-width="3"'), 0.7);

/**
 * The wall comes before the roof, which overlaps its upper edge, and the door and windows follow.
 * Both windows are drawn from their left edge alone: for x = 98 the glass starts at 101, the
 * upright bar is at 113 and the sill begins at 96. Flowers above the door alternate in colour, and
 * the two outer ones sit 2 units higher than the inner two.
 */
const homeScene =
  path('M40 166Q100 150 160 158T282 166Z', mint) + box(84, 82, 152, 84, 5, '#FFF1D6') + box(206, 82, 30, 84, 5, '#E8CFA0') + box(196, 26, 18, 34, 3, '#CF6E4B') +
  path('M160 20L258 84Q262 90 254 90H66Q58 90 62 84Z', peach) + path('M160 20L258 84Q262 90 254 90H196Z', '#CF6E4B', 'opacity=".6"') + line('M104 62q8 6 16 0t16 0t16 0t16 0t16 0t16 0M84 76q8 6 16 0t16 0t16 0t16 0t16 0t16 0t16 0t16 0t16 0', '#D9744F', 3) + dot(160, 48, 10, '#FFF1D6') + dot(160, 48, 6.5, '#9FD2E8') +
  path('M142 166V118Q142 106 160 106T178 118V166Z', '#46A093') + path('M166 107Q178 110 178 118V166H166Z', '#2E7D73') + dot(171, 140, 3, '#FBC95A') + line('M136 100Q148 108 160 102T184 100', '#5B9A4B', 3) + [140, 152, 168, 180].map((x, i) => dot(x, 104 + (i % 3 ? 1 : -1), 4, i % 2 ? '#FBC95A' : '#F08A4B')).join('') +
  [98, 194].map((x) => box(x, 112, 30, 28, 4, white) + box(x + 3, 115, 24, 22, 3, water) + line(`M${x + 15} 115V137M${x + 3} 126H${x + 27}`, white, 2.6) + box(x - 2, 140, 34, 5, 2, deepWood)).join('') +
  box(134, 164, 52, 6, 3, '#C9A884') + at(62, 166, path('M-12 -18H12L9 0H-9Z', '#CF6E4B') + leaf(0, -16, -26, 26) + leaf(0, -16, 24, 28) + leaf(0, -16, 0, 34)) + at(258, 166, path('M-12 -18H12L9 0H-9Z', '#CF6E4B') + leaf(0, -16, -26, 28) + leaf(0, -16, 24, 26) + dot(0, -34, 7, '#E2657A') + dot(0, -34, 2.6, '#FBC95A'));

/**
 * The rainbow is painted first and the palette covers its lower part. The white oval only looks
 * like a hole; it is a fill and shows nothing behind it. The paint triples mix numbers with a
 * colour, so Number() and String() give oval() the types it needs, and each blob gets a highlight
 * 4 to the left and 3 above.
 */
const creative =
  rainbow(160, 92, 1.32) +
  path('M66 128C64 96 108 74 164 78C214 80 252 100 250 130C248 152 214 146 206 156C198 170 176 170 150 168C102 166 68 154 66 128Z', '#F2DDB5') + path('M250 130C248 152 214 146 206 156C198 170 176 170 150 168C112 166 82 157 71 141C124 164 196 152 246 116Q250.500 123 250 130Z', '#D6B27C') + oval(196, 134, 15, 10, '#A8703F') + oval(196, 136, 13, 7.500, white) +
  [[96, 122, '#E2574C'], [124, 100, '#F2A541'], [160, 96, '#FBD667'], [196, 102, '#6FBA8D'], [112, 146, '#5B94C8'], [150, 150, '#9D82D8']].map(([x, y, tone]) => oval(Number(x), Number(y), 13, 9.5, String(tone)) + oval(Number(x) - 4, Number(y) - 3, 4, 2.4, white, 'opacity=".6"')).join('') +
  at(226, 92, box(-6, -14, 12, 74, 6, '#5B94C8') + box(1, -14, 5, 74, 2.5, '#3A6E9E') + box(-7, -28, 14, 18, 2, '#C8CEDB') + path('M-7 -28C-12 -44 -2 -50 2 -62C10 -50 12 -40 7 -28Z', '#E2657A'), 1, 32);

/**
 * The books are placed with y = 0, so their heights are those of the picture. They meet exactly,
 * at 168 to 142, 142 to 116 and 116 to 92, and the foot of the globe rests on 92. A thicker book
 * means moving whatever lies above it. The pencil is drawn upright and then turned by 14 degrees
 * as a whole.
 */
const classes =
  at(134, 0, box(-64, 142, 128, 26, 6, '#C9576B') + box(-52, 146, 118, 18, 4, '#FFF6E2') + line('M-46 152H60M-46 158H60', '#E0CBA0', 2) + box(-64, 142, 16, 26, 6, '#E2657A') + box(-52, 116, 120, 26, 6, '#2F7D95') + box(-58, 120, 112, 18, 4, '#FFF6E2') + line('M-52 126H48M-52 132H48', '#E0CBA0', 2) + box(52, 116, 16, 26, 6, '#4FA6BF') + box(-60, 92, 108, 24, 6, '#D98E2B') + box(-50, 96, 100, 16, 4, '#FFF6E2') + line('M-44 101H44M-44 107H44', '#E0CBA0', 2) + box(-60, 92, 16, 24, 6, '#F5B94E')) +
  at(126, 92, line('M16 -52A34 34 0 0 1 14 6', deepWood, 5) + path('M-20 0Q-16 -9 0 -9T20 0Z', deepWood) + dot(0, -38, 28, water) + path('M-8 -62C4 -64 14 -56 18 -50C16 -42 10 -38 6 -28C2 -24 -2 -30 -4 -38C-12 -40 -18 -50 -8 -62ZM-22 -34Q-14 -32 -14 -22Q-20 -16 -24 -26ZM12 -18Q20 -24 24 -20Q20 -12 12 -18Z', mint) + line('M-19 -46Q-16 -54 -10 -58', white, 3.4, 'opacity=".8"')) +
  at(236, 112, box(-11, -52, 22, 84, 3, '#FBC95A') + box(3, -52, 8, 84, 2, '#E39A2E') + path('M-11 32H11L0 56Z', '#F6E0BE') + path('M-4 47H4L0 56Z', shade) + box(-11, -62, 22, 12, 2, '#C8CEDB') + box(-11, -74, 22, 14, 6, '#F2A7B5'), 1, 14);

/**
 * A white disc of radius 32 under a tinted one of 27 leaves a rim of 5. The art is drawn around
 * the disc's centre.
 */
const clue = (x: number, y: number, tone: string, art: string) => dot(x, y + 3, 33, shade, 'opacity=".08"') + dot(x, y, 32, white) + dot(x, y, 27, tone) + at(x, y, art);
/**
 * Built with portrait() because it needs skin and shirt gradients, a title that differs from its
 * label and a background of its own. The ears are painted before the face, which hides their inner
 * halves, and the hair goes over the top of the face. The three clues come last and show an eye,
 * an ear and a hand, as the label promises; a changed clue needs a changed label.
 */
const senses = portrait(
  'A smiling child with picture clues for seeing, hearing and touch',
  'A smiling child discovering their senses',
  [['#D59A6B', '#B97746'], ['#FFDB86', '#F0A63C']],
  oval(160, 95, 152, 86, '#E8F4EC') + oval(160, 170, 96, 8, shade, 'opacity=".09"') +
    path('M104 190Q100 150 138 140H182Q220 150 216 190Z', 'url(#shirt)') + path('M144 124H176V142Q160 154 144 142Z', '#A86A3E') + line('M138 141Q160 160 182 141', white, 5) +
    dot(107, 88, 10, '#C4814F') + dot(213, 88, 10, '#A86A3E') + path('M160 30C196 30 212 56 210 88C208 118 186 134 160 134S112 118 110 88C108 56 124 30 160 30Z', 'url(#skin)') +
    path('M106 80C98 36 128 16 162 16C196 16 222 38 214 80C210 66 204 58 196 52C172 60 146 56 130 44C124 56 112 62 106 80Z', '#3A2A2E') + line('M132 32Q144 24 158 24', '#6B5058', 5) +
    dot(140, 84, 6, shade) + dot(180, 84, 6, shade) + dot(138, 82, 2, white) + dot(178, 82, 2, white) + line('M130 70q8 -6 16 -2M174 68q8 -4 16 2', '#5E3A22', 3.6) + line('M157 94q4 4 7 0', '#8F5630', 3.4) + path('M144 104Q160 110 176 104Q174 122 160 122T144 104Z', '#8C3345') + path('M150 107Q160 110 170 107L168 111Q160 113 152 111Z', white) + oval(126, 100, 9, 6, '#E8647A', 'opacity=".35"') + oval(194, 100, 9, 6, '#E8647A', 'opacity=".35"') +
    clue(52, 58, '#CFE8F5', path('M-19 0Q0 -19 19 0Q0 19 -19 0Z', white) + dot(0, 0, 8.5, '#4F94BF') + dot(0, 0, 4.4, shade) + dot(-2.4, -2.6, 2, white) + line('M-15 -11L-19 -16M0 -15V-21M15 -11L19 -16', '#3A6E9E', 3)) +
    clue(268, 98, '#FFE7B5', path('M-6 18C-16 12 -14 2 -12 -6C-10 -20 12 -22 14 -6C15 4 6 6 4 12C2 20 -2 21 -6 18Z', '#C98D5E') + line('M-5 -4Q-2 -12 5 -9Q10 -4 3 1Q0 4 2 7', '#8F5630', 3) + line('M-17 -12Q-22 -2 -17 8', '#E08A2E', 3)) +
    clue(52, 138, '#F9D5DA', line('M-8 2L-13 -8M-3 -3L-5 -16M4 -3L5 -17M10 0L14 -11M-9 8L-17 4', '#C98D5E', 6.4) + path('M-11 4Q-8 -5 2 -5T13 3Q13 18 2 18T-11 4Z', '#C98D5E')),
);

/**
 * Spout, falling drop and glass share the middle line x = 97, so moving one means moving the
 * others. The glass is filled with white first, and the water repeats its lower outline from y =
 * 134 down, which leaves the upper part looking empty. The flower on the can is one petal repeated
 * five times, 72 degrees apart, with a yellow dot over the joins.
 */
const waterDay =
  path('M24 40H40V74H24Z', '#8D94A8') + path('M38 46H82Q108 46 108 72V80H86V74Q86 68 78 68H38Z', '#AEB9C8') + path('M38 60H78Q92 60 92 74V80H86V74Q86 68 78 68H38Z', '#8793A6') + box(60, 30, 10, 18, 3, '#8793A6') + box(44, 22, 42, 12, 6, '#E2574C') + box(82, 78, 30, 8, 3, '#8793A6') + line('M46 52H80', white, 4, 'opacity=".8"') +
  drop(97, 104, 0.9) + path('M68 118H126L119 162Q118 168 112 168H82Q76 168 75 162Z', white, 'opacity=".85"') + path('M71 134Q84 128 97 134T123 134L119 162Q118 168 112 168H82Q76 168 75 162Z', water) + line('M79 126L83 156', white, 5) +
  at(214, 128, line('M-44 -6Q-64 -26 -78 -40', '#3F9A74', 11) + path('M-92 -40L-70 -56L-66 -40L-82 -30Z', '#2F7D5C') + line('M36 -22Q66 -18 62 10Q58 28 38 24', '#3F9A74', 9) + path('M-40 -26H40L44 30Q44 40 34 40H-34Q-44 40 -44 30Z', mint) + path('M22 -26H40L44 30Q44 40 34 40H8Q30 14 22 -26Z', '#3F9A74', 'opacity=".5"') + oval(0, -27, 40, 9, '#3F9A74') + oval(0, -27, 32, 6, '#9FD2E8') + at(-4, 10, repeat(5, (i) => at(0, 0, oval(0, -8, 5, 7, white), 1, i * 72)) + dot(0, 0, 4, '#FBC95A'))) + [[128, 76], [142, 64], [120, 58]].map(([x, y]) => drop(x!, y!, 0.4)).join('');

/**
 * The left-pointing form is the mirror image about x. The stroke has the fill's colour and
 * thickens the arrow by 2.5 on all sides.
 */
const arrow = (x: number, way: 1 | -1, tone: string) => at(x, 98, path(way > 0 ? 'M-26 -9H4V-22L30 0L4 22V9H-26Z' : 'M26 -9H-4V-22L-30 0L-4 22V9H26Z', tone, `stroke="${tone}" stroke-width="5"`));
/**
 * The hub is at y = 150 and the radius is 18, so wheels touch the ground at 168 like the other
 * subjects.
 */
const wheel = (x: number) => at(x, 150, dot(0, 0, 18, shade) + dot(0, 0, 12.500, '#F5B94E') + line('M0 -9V9M-9 0H9', '#B9721F', 3) + dot(0, 0, 3.6, white));
/**
 * Both arrows point right: one behind the cart for pushing, one ahead of it, beyond the handle,
 * for pulling. The toys are painted before the cart, whose side and rim then hide their lower
 * parts. The wheels come after the body so that they overlap its lower edge at y = 140.
 */
const pushPull =
  arrow(48, 1, '#E8795A') + arrow(272, 1, '#5B94C8') + line('M232 132Q246 132 250 120', deepWood, 5) + dot(251, 117, 5, '#E2574C') +
  at(150, 78, box(-32, -26, 34, 34, 5, '#5B94C8') + box(-32, -26, 29, 29, 5, '#8CC0E6') + dot(24, -6, 19, '#E2574C') + path('M6 -12Q24 0 42 -12', 'none', 'stroke="#FFFFFF" stroke-width="5"') + path('M-20 -26L-3 -52L14 -26Z', gold, 'stroke="#F2AE3D" stroke-width="3"')) +
  path('M88 84H232L222 134Q220 140 212 140H108Q100 140 98 134Z', peach) + path('M206 84H232L222 134Q220 140 212 140H180Q204 120 206 84Z', '#CF6E4B', 'opacity=".5"') + line('M95 102H225M99 120H221', '#D9744F', 3.4) + box(82, 78, 156, 11, 5, '#E58560') + wheel(122) + wheel(200) + smile(158, 112, 0.9);

/**
 * After the name, the fields stand in the order of scene()'s parameters, because the map below
 * spreads them straight into that call. Swapping label and tint would still compile, as both are
 * strings. The first accent colours the dot at the upper left and the sparkle at the upper right,
 * the second the lower pair.
 */
const drawn: readonly (readonly [name: string, label: string, tint: string, accents: readonly [string, string], art: string])[] = [
  ['splash', 'A sailboat and wooden block floating in a little water tank', '#E3F3FA', ['#F2A541', '#6DB5D9'], splash],
  ['grow', 'A cheerful seedling growing in a terracotta pot', '#EAF6E4', ['#F2A541', '#6FBA8D'], grow],
  ['numbers', 'Fruit on a kitchen scale with three counting blocks', '#FFF3DA', ['#E2657A', '#9D82D8'], numbers],
  ['habitat', 'A little elephant beside its pond and a leafy tree', '#E6F4F0', ['#F2A541', '#6DB5D9'], habitat],
  ['shapes', 'A playful castle built from circles, squares and triangles', '#F1EBFB', ['#F2A541', '#6DB5D9'], shapes],
  ['memory', 'Two matching star cards and a turned-over card', '#FBEDE6', ['#9D82D8', '#6FBA8D'], memory],
  ['circuit', 'A glowing bulb connected to a small battery', '#FFF6DD', ['#E2657A', '#6DB5D9'], circuit],
  ['world', 'A globe, little leaves and a compass for exploring the world', '#E4F3F1', ['#F2A541', '#E2657A'], world],
  ['weather', 'A sun, soft cloud, raindrops and a tiny rainbow', '#E3F1FB', ['#F2A541', '#9D82D8'], weather],
  ['day-night', 'Daylight and night shown with the sun, moon and stars', '#EEEAF8', ['#F2A541', '#6D78B8'], dayNight],
  ['home', 'A welcoming little house with a roof, door and windows', '#E5F4F6', ['#F2A541', '#E2657A'], homeScene],
  ['creative', 'A paint palette, a brush and a rainbow of creative colours', '#FFF0E8', ['#9D82D8', '#6DB5D9'], creative],
  ['classes', 'A stack of colourful school books, a pencil and a little globe', '#FFF3DA', ['#6FBA8D', '#E2657A'], classes],
  ['water-day', 'A tap, a glass of water and a watering can', '#E3F3FA', ['#F2A541', '#6FBA8D'], waterDay],
  ['push-pull', 'A little wheeled cart and direction arrows', '#EEF4E2', ['#9D82D8', '#E2657A'], pushPull],
];

/**
 * The keys have the form of asset paths, so a scene can be looked up by the address a page would
 * otherwise load.
 */
const keyOf = (name: string) => `/assets/my-day-scenes/${name}.svg`;

/**
 * The documents are built once, when the module loads, and stay in table order with the portrait
 * last. The portrait is added separately because it is already a complete document and must not
 * pass through scene() again. Repeating a name would replace the earlier picture without an error;
 * the test for sixteen entries would then fail.
 */
export const myDaySceneSvgs: ReadonlyMap<string, string> = new Map([...drawn.map(([name, ...picture]) => [keyOf(name), scene(...picture)] as const), [keyOf('senses'), senses]]);
