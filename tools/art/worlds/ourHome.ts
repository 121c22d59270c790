/*
 * Draws a family house with its front open to show four rooms, set in a garden, as one SVG string.
 * Each room is a string in the house's own coordinates, painted back to front so that furniture
 * hides the lower part of whoever is behind it. The house gathers the rooms, roof and garland, and
 * the exported picture then shrinks it as a whole and sets it among trees, grass and path. Moving
 * a room therefore means shifting its wall and its contents together.
 */
import { inks, ink, skins } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { at, cloud, cut, dots, face, picture, sky } from './shapes';

/**
 * The palette's sky becomes blue here, since the name sky belongs to the imported background
 * function.
 */
const { rose, peach, honey, leaf, sky: blue, cream, earth, violet, teal } = inks;

/**
 * Both reversals matter: the lowest row is painted first, so each higher row overlaps the one
 * below, as real tiles do. Odd rows shift by 28, half of the 56 column step. Tiles are 64 tall on
 * a 42 step, so rows overlap by 22. The top row starts at y 114, and the plain fill above it has
 * that row's colour, so the ridge shows no break.
 */
const roof = cut(
  'roof',
  'M84 268Q78 250 98 236L336 84Q360 70 384 84L622 236Q642 250 636 268Q632 280 614 280H106Q88 280 84 268Z',
  '#D4694A',
  ...[0, 1, 2, 3].map((row) =>
    Array.from({ length: 12 }, (_, column) => oval(70 + column * 56 + (row % 2) * 28, 146 + row * 42, 29, 32, row % 2 ? '#E27E5A' : '#D4694A')).reverse().join(''),
  ).reverse(),
  path('M360 60L660 250V290H560Z', ink, 'opacity=".09"'),
  box(60, 262, 600, 22, 0, peach[3]),
);

/**
 * The lamp's crescent is a yellow disc partly covered by one in the wall's colour, so the two
 * colours must change together. The blanket follows the face in order to tuck in the chin.
 */
const bedroom = [
  box(138, 280, 214, 128, 0, violet[1]),
  path('M138 280H352V296H138Z', violet[2], 'opacity=".35"'),
  // The moon lamp, the bed and the one who should be asleep in it.
  dot(178, 344, 16, honey[0]), dot(186, 338, 14, violet[1]),
  box(212, 340, 14, 68, 6, earth[2]),
  box(216, 372, 126, 24, 8, cream[0]),
  at(254, 346, 0.9, -6, face(skins[3]), path('M-31 2Q-34 -34 0 -34T31 2Q18 -20 0 -18T-31 2Z', ink), dot(0, -34, 9, ink)),
  path('M246 396V382Q250 366 276 366H330Q342 366 342 380V396Z', rose[2]),
  path('M268 366H284V396H268ZM304 366H320V396H304Z', rose[1]),
  box(212, 392, 132, 10, 4, earth[2]),
].join('');

/**
 * The tub comes after the bather and hides everything below y 364. The foam then covers the
 * straight rim where the two meet.
 */
const bathroom = [
  box(368, 280, 214, 128, 0, blue[1]),
  path('M368 320H582M368 360H582M411 280V408M454 280V408M497 280V408M540 280V408', 'none', `stroke="${blue[0]}" stroke-width="3"`),
  at(460, 343, 0.84, 0, face(skins[1]), path('M-30 -6Q-30 -38 0 -38T30 -6Q20 -20 0 -22T-30 -6Z', ink), dot(-12, -36, 12, '#fff'), dot(4, -42, 14, '#fff'), dot(17, -33, 10, '#fff')),
  path('M400 364H552Q552 406 516 406H436Q400 406 400 364Z', cream[0]),
  path('M516 364H552Q552 406 516 406H500Q520 394 516 364Z', cream[2]),
  dots([[408, 362, 12], [425, 357, 14], [498, 358, 14], [518, 354, 17], [540, 361, 12]], '#fff'),
  dot(524, 316, 9, '#fff', 'opacity=".8"'), dot(546, 300, 6, '#fff', 'opacity=".8"'),
].join('');

/**
 * The jars differ in height but each ends at y 440, the top of the shelf. The cook is painted
 * before the counter and the pot, while spoon, arm and hand come after so they reach across both.
 */
const kitchen = [
  box(138, 424, 214, 140, 0, honey[1]),
  box(150, 440, 76, 9, 4, earth[2]),
  box(158, 420, 16, 20, 5, rose[2]), box(180, 424, 18, 16, 5, teal[2]), box(204, 420, 14, 20, 5, cream[0]),
  at(294, 474, 0.98, 0, path('M-36 94V58Q-36 30 0 30T36 58V94Z', teal[2]), path('M-20 52H20V94H-20Z', cream[0]), face(skins[2]), path('M-31 -2Q-34 -34 0 -35T31 -2Q22 -20 0 -20T-31 -2Z', ink), path('M-15 9Q0 2 15 9Q8 14 0 11T-15 9Z', ink)),
  box(138, 516, 122, 48, 0, earth[2]), box(138, 510, 126, 12, 5, earth[1]),
  path('M166 476H226V500Q226 512 214 512H178Q166 512 166 500Z', '#8E97A8'), path('M208 476H226V500Q226 512 214 512H204Z', '#727B8E'),
  // Papa stirs.
  line('M206 486L226 452', earth[3], 6), line('M266 528Q240 524 227 468', teal[2], 15), dot(226, 464, 9, skins[2]),
  line('M176 466q-8 -9 0 -17M196 466q-8 -9 0 -17', '#fff', 6, 'opacity=".9"'),
].join('');

/**
 * Each lens is two half arcs, because one SVG arc cannot draw a full circle. They are centred at
 * -11 and 11, exactly over the eyes that face() draws. The bun goes before the face, the rest of
 * the hair after it.
 */
const sittingRoom = [
  box(368, 424, 214, 140, 0, leaf[1]),
  box(500, 436, 56, 40, 5, cream[0]), path('M505 470L522 450L534 462L541 455L551 470Z', blue[2]),
  // Dadi with her story, and the cat that listens.
  path('M380 564V484Q380 458 406 458H474Q500 458 500 484V564Z', rose[2]),
  path('M474 458Q500 458 500 484V564H478Z', rose[3]),
  at(440, 472, 0.98, 0, path('M-40 108V58Q-36 30 0 30T40 58V108Z', violet[2]), path('M-26 34L30 108H-8L-38 56Z', honey[1]), dot(20, -30, 14, '#E9E6EE'), face(skins[3]), path('M-31 0Q-34 -34 0 -34T31 0Q18 -22 0 -24T-31 0Z', '#E9E6EE'), line('M-19 0a8 8 0 1 0 16 0a8 8 0 1 0 -16 0M3 0a8 8 0 1 0 16 0a8 8 0 1 0 -16 0', ink, 2.4), dot(0, -14, 3, rose[3]), path('M-30 66L0 72L30 66V92L0 98L-30 92Z', cream[0])),
  at(540, 534, 1, 0, path('M-22 30Q-26 0 0 0T22 30Z', honey[2]), dot(0, -8, 17, honey[2]), path('M-16 -12L-15 -32L-3 -22ZM16 -12L15 -32L3 -22Z', honey[2]), oval(-6, -8, 2.4, 3, ink), oval(6, -8, 2.4, 3, ink), line('M20 24Q38 22 34 4', honey[2], 8)),
].join('');

/** Marigolds and mango leaves under the eaves: today is a good day. */
const toran = Array.from({ length: 19 }, (_, index) => {
  // Nineteen pieces 25.2 apart run from 132 to 585.6.
  const x = 132 + index * 25.2;
  // Even places get a leaf, so the garland starts and ends with one. Odd places get a flower, and
  // the remainder by 4 alternates its colour: 1 takes the first honey tone, 3 the second.
  return index % 2 ? dot(x, 287, 9, index % 4 === 1 ? honey[1] : honey[2]) : path(`M${x - 9} 280Q${x - 8} 300 ${x} 312Q${x + 8} 300 ${x + 9} 280Z`, leaf[2]);
}).join('');

/**
 * The rooms are 16 apart, and this wall showing through the gaps forms the partitions and the
 * floor between storeys. The garland must follow the roof to hang in front of the eaves.
 */
const house = [
  box(122, 262, 476, 318, 8, cream[1]),
  bedroom, bathroom, kitchen, sittingRoom,
  box(582, 270, 16, 300, 0, cream[3]),
  roof,
  // A round attic window with the family pigeon.
  dot(360, 190, 39, cream[0]), dot(360, 190, 29, blue[1]), line('M360 164V216M334 190H386', cream[0], 7),
  toran,
  box(104, 564, 512, 20, 8, earth[1]),
].join('');

/**
 * The trunk's foot is 160 times the scale below y: the right tree's is at 430 + 184 = 614, which
 * the grass painted later hides.
 */
const tree = (x: number, y: number, scale: number) =>
  at(x, y, scale, 0, path('M-12 160L-8 20H10L16 160Z', earth[2]), dot(-48, 10, 58, leaf[2]), dot(44, 4, 62, leaf[2]), dot(0, -54, 70, leaf[2]), dot(-22, -62, 44, leaf[1]), dot(-58, 2, 32, leaf[1]));

const tulsi = at(
  80, 574, 1, 0,
  dot(0, -74, 22, leaf[2]), dot(-17, -60, 17, leaf[2]), dot(17, -60, 17, leaf[2]), dot(-6, -78, 10, leaf[1]),
  path('M-30 -46H30L24 10H-24Z', rose[2]), box(-34, -52, 68, 14, 5, rose[3]), dot(0, -18, 7, honey[1]),
);

/**
 * The shift of 14.4 keeps the shrunken house centred, since 360 x 0.96 + 14.4 = 360. Its base at
 * 584 comes out near 589, level with the shadow oval beneath it.
 */
export const ourHome = picture(
  sky('#F9C9D2', cream[1]),
  dot(176, 140, 42, honey[0]),
  cloud(556, 140, 0.6, '#fff', 'opacity=".85"'),
  cloud(134, 204, 0.5, '#fff', 'opacity=".85"'),
  tree(664, 430, 1.15),
  tree(26, 440, 0.95),
  path('M0 560Q180 536 360 552T720 548V720H0Z', leaf[1]),
  oval(376, 588, 290, 18, ink, 'opacity=".14"'),
  at(14.4, 28, 0.96, 0, house),
  tulsi,
  path('M290 584H430Q450 650 520 720H200Q270 650 290 584Z', cream[2]),
  path('M0 640Q120 620 210 672T330 720H0ZM720 640Q620 622 560 664T470 720H720Z', leaf[2]),
);
