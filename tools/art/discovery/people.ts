/** Three looks at what a teacher, a farmer and a waste collector do. Others do the same work in the next picture. */
import { inks, skins } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { arm, child, hanging, meera } from '../activities/cast';
import { written } from '../activities/street';
import { rug, shelf, window } from '../family/rooms';
import { sitter } from '../family/sitter';
import { arm as sleeveArm, head, torso } from '../people';
import { at, cloud, each, leaf, shadow } from '../shapes';
import { baldev, fromBehind, gloved, lakshmi, meenaMiss, mohan, savita, worker } from './crew';
import { birds, bush, dark, fade, ground, hut, palm, ripples, side, sun, tree, tuft } from './kit';

/**
 * `leaf` is renamed to `green` because the imports already bring in a drawing function called
 * `leaf`. The two are used side by side, as in `leaf(0, 0, 54, green[1], green[2], turn)`.
 */
const { honey, rose, teal, cream, sky, earth, leaf: green, peach, violet } = inks;
/**
 * Serves as the fill of the first letters and as the stroke of the fish, so both keep one tone on
 * the board.
 */
const chalk = '#F3F7EE';

/** Miss shows the letters; somebody in the last row knows the answer. */
const atTheBoard =
  box(0, 0, side, side, 0, '#FFEFD2') + box(0, 560, side, 220, 0, '#E4B98A') + box(0, 552, side, 12, 0, cream[0]) +
  box(50, 70, 470, 330, 14, '#A8703F') + box(64, 84, 442, 302, 6, '#2F6B58') + path('M64 84H300L150 386H64Z', '#FFFFFF', 'opacity=".05"') + box(90, 398, 390, 14, 5, '#C98D5E') + box(130, 390, 44, 9, 4, cream[0]) + box(196, 390, 26, 9, 4, rose[1]) +
  written(100, 172, 'अ', 84, chalk, 'start') + written(200, 172, 'आ', 84, chalk, 'start') + written(104, 272, 'A  B  C', 66, '#FFE9B0', 'start') + written(104, 352, '1  2  3', 58, '#CFE8F5', 'start') +
  at(404, 150, path('M-46 0Q-10 -34 30 0Q-10 34 -46 0ZM26 0L54 -22V22Z', 'none', `stroke="${chalk}" stroke-width="6" stroke-linejoin="round"`) + dot(-26, -5, 4, chalk) + line('M-4 -12Q6 0 -4 12', chalk, 4)) +
  worker(meenaMiss, 606, 690, -1, { look: [0.2, 0.1], mouth: 'laugh', arms: [arm([84, -206], [134, -262], 'pinch'), arm([-58, -150], [-20, -118])] }, 1.7) + line('M377 241L366 226', '#FFFFFF', 9) +
  at(90, 620, box(-70, -16, 170, 18, 5, '#C98D5E') + box(-56, 0, 14, 120, 4, earth[3]) + box(72, 0, 14, 120, 4, earth[3]) + box(-44, -40, 78, 24, 5, '#3F8FB4') + box(-38, -62, 70, 22, 5, rose[2]) + at(66, -16, dot(0, -40, 26, sky[2]) + path('M-10 -60Q10 -62 18 -46Q4 -40 4 -26Q-12 -30 -10 -60Z', green[1]) + path('M-16 0Q-14 -12 0 -12T16 0Z', earth[3]))) +
  sleeveArm([438, 740], [470, 660], [452, 600], 34, '#F2A541', skins[3], 0.5) + line('M452 594V566M443 596L436 574M461 596L468 576', skins[3], 10) +
  fromBehind(210, 690, 0.98, skins[2], '#57B3A6', true) + fromBehind(398, 704, 0.98, skins[3], '#F2A541') + fromBehind(586, 716, 0.94, skins[1], '#8D70CB');

/** Sir sits down on the mat, and everybody comes closer to the picture. */
const readingTogether =
  box(0, 0, side, side, 0, '#DDEFE6') + box(0, 470, side, 300, 0, '#BBD9C2') + box(0, 462, side, 12, 0, cream[0]) + at(150, 180, window(0, 0), 1.5) + shelf(580, 150) + shelf(650, 250) + line('M300 60Q384 110 468 60', earth[1], 4) + each([[318, 74, rose[2]], [356, 88, honey[1]], [396, 90, teal[2]], [436, 78, violet[2]]], ([x, y, tone]) => path(`M${Number(x) - 16} ${y}H${Number(x) + 16}L${x} ${Number(y) + 34}Z`, String(tone))) +
  at(384, 640, at(-382, -294, rug(honey[0], honey[1])), 1.12) +
  sitter(384, 610, 1.12, {
    face: { skin: skins[4], hair: 'short', adult: true, moustache: '#241A20', mouth: 'talk', look: [0, 0.4] },
    cloth: sky[2], sleeve: sky[3], legs: ['#5C5470', '#6F6788'],
    chest: path('M-22 -196L0 -170L22 -196L30 -180L8 -154L0 -168L-8 -154L-30 -180Z', cream[0]),
    held: path('M-96 -132Q-48 -152 0 -130Q48 -152 96 -132V-58Q48 -78 0 -56Q-48 -78 -96 -58Z', '#C3473D') + path('M-90 -138Q-46 -156 0 -134V-62Q-46 -84 -90 -66Z', '#FFF6E2') + path('M90 -138Q46 -156 0 -134V-62Q46 -84 90 -66Z', '#F3E4C4') + dot(-46, -112, 13, honey[1]) + path('M-80 -80Q-60 -104 -46 -92Q-30 -104 -12 -82Z', green[1]) + line('M18 -122Q44 -132 74 -122M18 -104Q44 -114 74 -104M18 -86Q40 -94 60 -88', earth[1], 5),
    arms: [[[-120, -110], [-92, -96]], [[120, -110], [92, -96]]],
  }) +
  sitter(150, 716, 0.82, { face: { skin: skins[2], hair: 'plaits', accent: rose[2], look: [0.9, -0.2], mouth: 'laugh' }, cloth: honey[1], sleeve: honey[2], legs: ['#7C4A86', '#935C9E'], arms: [[[-96, -110], [-50, -70]], [[96, -150], [130, -196]]] }) +
  sitter(616, 716, 0.82, { face: { skin: skins[3], hair: 'curls', look: [-0.9, -0.2], mouth: 'smile' }, cloth: peach[2], sleeve: peach[3], legs: ['#2E6F8E', '#3F86A8'], arms: [[[-100, -110], [-40, -66]], [[100, -110], [40, -66]]] }) +
  fromBehind(384, 716, 0.84, skins[0], '#57B3A6');

/** She bends over the desk: two beans in wet cotton, and one of them has a root. */
const atTheDesk =
  box(0, 0, side, side, 0, '#E7E1F7') + at(140, 170, window(0, 0), 1.5) + shelf(610, 130) + box(500, 190, 220, 130, 10, cream[0]) + each([[540, 290, 0.5], [606, 290, 0.8], [676, 290, 1.1]], ([x, y, size]) => at(x, y, line('M0 0V-50', green[2], 7) + leaf(0, -38, 34, green[1], green[2], -56) + leaf(0, -42, 34, green[1], green[2], 56) + line('M-24 2H24', earth[3], 5), size * 0.9)) +
  torso(470, 366, 250, 300, '#F7B7A2', skins[1]) + head(440, 268, 1.8, { skin: skins[1], hair: 'scarf', colour: violet[2], adult: true, look: [-0.7, 0.5], tilt: -8, mouth: 'smile' }) +
  torso(220, 470, 196, 240, '#57B3A6', skins[4]) + line('M156 500Q200 540 284 498', cream[0], 8) + head(226, 384, 1.56, { skin: skins[4], hair: 'bob', colour: '#33262E', accent: honey[1], look: [0.7, 0.6], tilt: 7, mouth: 'laugh' }) +
  box(-20, 600, 820, 190, 0, '#C98D5E') + box(-20, 588, 820, 30, 8, '#E2B581') + line('M60 680H300M420 706H700', '#B27A4A', 6) +
  at(392, 604, shadow(0, 0, 70) + path('M-58 -110H58L50 -6Q49 2 40 2H-40Q-49 2 -50 -6Z', '#E9F5FB') + path('M-53 -44H53L50 -6Q49 2 40 2H-40Q-49 2 -50 -6Z', '#FFFFFF') + each([[-34, -42, 17], [-10, -48, 20], [18, -46, 20], [38, -40, 14]], ([x, y, r]) => dot(x, y, r, '#FFFFFF')) + line('M-22 -58Q-28 -26 -14 -10', cream[3], 5) + oval(-22, -64, 13, 9, '#A8703F', 'transform="rotate(-24 -22 -64)"') + oval(24, -62, 13, 9, '#A8703F') + line('M-20 -72Q-14 -104 -4 -124', green[1], 7) + leaf(-4, -120, 34, green[1], green[2], -50) + leaf(-4, -122, 34, green[1], green[2], 48) + line('M-46 -96L-42 -30', '#FFFFFF', 6, 'opacity=".8"') + oval(0, -110, 58, 9, '#BFDDEC', 'opacity=".7"')) +
  sleeveArm([566, 430], [640, 560], [474, 566], 58, '#EFA28B', skins[1], 0.7) + line('M474 560L446 550M472 570L444 572', skins[1], 15) +
  sleeveArm([142, 520], [90, 604], [196, 626], 46, '#3F978B', skins[4], 0.5) + sleeveArm([296, 520], [320, 600], [262, 630], 46, '#3F978B', skins[4], 0.5) +
  at(228, 652, path('M-88 -18H86L100 34H-104Z', '#FFFFFF') + line('M-76 -4H-10M-80 10H-14M-84 24H-20', '#B9CFE0', 4) + line('M36 22V0M36 8Q24 0 20 -8M36 4Q48 -4 54 -10', green[2], 4)) + at(274, 626, box(-4, -44, 9, 50, 3, honey[1]) + path('M-4 6H5L0 16Z', '#4A3520'), 1, 24) + at(640, 640, box(-60, -12, 120, 22, 4, '#3F8FB4') + box(-52, -30, 108, 19, 4, rose[2]));

/** A seedling of rice. */
const seedling = (x: number, foot: number, size: number, tone: string = green[2]) => at(x, foot, path('M-3 0Q-8 -34 -26 -50Q-6 -40 1 -2ZM0 0Q-4 -44 4 -66Q9 -40 5 0ZM3 0Q12 -34 30 -46Q16 -28 8 0Z', tone), size);
/**
 * Gives one string per row, farthest first, instead of one joined picture, so that a scene can
 * slip a figure in between. `inThePaddy` asks for 8 rows from y 400, paints the first five, then
 * the worker, then the last three, whose plants come up in front of her legs. `tone` colours the
 * odd rows only; the even ones have a fixed green.
 */
const rowsOfRice = (top: number, count: number, tone: string = green[2]) =>
  Array.from({ length: count }, (_, row) => {
    // Drives the position, spacing and size of a row together. It runs from 1/count to 1, so with
    // 8 rows from 0.125 to 1, and is never 0. A count of 0 makes no rows, so nothing is divided by
    // it.
    const depth = (row + 1) / count;
    // The power of 1.7 crowds the far rows and spreads the near ones. From a `top` of 400 the
    // reach is 378: the first of 8 rows lands at about y 411, the fifth at 570, the sixth at 632
    // and the last at 778. The 10 added puts the last row's feet just below the edge of the
    // picture.
    const y = top + depth ** 1.7 * (side - top + 10);
    // The gap between plants widens towards the viewer, from 38.25 in the first of 8 rows to 96 in
    // the last.
    const pitch = 30 + depth * 66;
    // Odd rows move half a gap to the right, which keeps the plants from lining up in columns. The
    // extra 1 carries a row past the right edge: the last of 8 has 768 / 96 + 1 = 9 plants, from x
    // 38 to 806. The -10 starts the even rows just outside the left edge. Sizes go from 0.37 in
    // the first row to 1 in the last.
    return Array.from({ length: Math.ceil(side / pitch) + 1 }, (_unused, i) => seedling(i * pitch + (row % 2) * pitch * 0.5 - 10, y, 0.28 + depth * 0.72, row % 2 ? tone : '#6BA750')).join('');
  });

/** Ankle-deep in her field, with young rice to plant; the sky lies in the water. */
const plantingRows = rowsOfRice(400, 8);
/**
 * What comes later in the sum is painted on top, so the order makes the depth: sky, hills and hut,
 * then the water, the bank, the far rice, the worker and the near rice. The bundle of seedlings
 * has its own place, worked out to meet her hand: 400 - 108 × 1.62 is about 225 and 668 - 210 ×
 * 1.62 about 328, and the bundle stands at (224, 330). If she is moved or resized, it must follow.
 */
const inThePaddy =
  ground(side, 340, '#A5D8F0', '#EEF8F2') + sun(620, 100, 42) + cloud(180, 100, 1.2) + cloud(430, 60, 0.7) + path('M0 290Q180 180 380 262T768 230V400H0Z', '#A8CDB0') + path('M0 322Q200 262 420 310T768 296V420H0Z', '#A9D67F') + palm(90, 352, 0.7, 34) + palm(150, 346, 0.56, -24) + hut(232, 344, 0.66) + tree(676, 346, 0.6, dark) + bush(570, 348, 0.6) +
  fade('M0 344H768V768H0Z', '#BFE6EE', '#7DBBCB') + path('M0 340H768V352H0ZM0 392Q380 376 768 396V412Q380 392 0 408Z', '#A9794C') + path('M330 350L250 392H276L352 350Z', '#A9794C') + path('M0 392Q380 376 768 396V400Q380 382 0 397Z', green[2]) +
  each([[60, 386], [110, 384], [160, 384], [420, 380], [480, 382], [540, 384], [600, 386], [660, 386], [720, 388]], ([x, y]) => seedling(x, y, 0.3)) + plantingRows.slice(0, 5).join('') +
  oval(404, 664, 120, 20, '#FFFFFF', 'opacity=".5"') + worker(lakshmi, 400, 668, -1, { look: [0.35, 0], mouth: 'laugh', arms: [arm([84, -164], [108, -210], 'grip'), arm([-66, -156], [-52, -108])] }, 1.62) +
  at(224, 330, each([[-34], [-22], [-11], [0], [11], [22], [34]], ([turn]) => at(0, 0, path('M-6 6Q-9 -40 0 -96Q10 -40 6 6Z', turn % 2 ? '#7CC05A' : green[1]), 1, turn)) + box(-14, -6, 28, 12, 5, honey[2]) + line('M-8 8L-12 30M0 8V34M8 8L12 30', cream[3], 4)) + ripples([[404, 676, 190], [404, 690, 240]], '#FFFFFF', 4) +
  plantingRows.slice(5).join('') + at(660, 560, line('M-6 0V44M6 0V44', '#4A4A55', 4) + path('M-28 -10Q-14 -32 14 -26Q30 -22 42 -4Q16 14 -12 8Z', '#FFFFFF') + line('M-16 -14Q-38 -30 -24 -56', '#FFFFFF', 8) + dot(-22, -60, 9, '#FFFFFF') + path('M-28 -64L-54 -56L-28 -55Z', '#F2A541') + dot(-24, -62, 2, '#2E2A3B'));

/**
 * Twelve lugs, 30 degrees apart, stand 5 beyond the tyre and reach 7 into it; sharing its colour,
 * they merge with it. With r 74 they end 79 from the hub. The rings are shares of `r`, but the
 * lugs keep their size and number, so a smaller wheel shows a coarser tread.
 */
const bigWheel = (x: number, y: number, r: number) => dot(x, y, r, '#3A3544') + Array.from({ length: 12 }, (_, i) => at(x, y, box(-6, -r - 5, 12, 12, 3, '#3A3544'), 1, i * 30)).join('') + dot(x, y, r * 0.62, '#FBC95A') + dot(x, y, r * 0.46, '#E39A2E') + dot(x, y, r * 0.18, '#3A3544');
/**
 * `driver` is a finished drawing in the tractor's own units, so it grows with `size`. It is
 * painted before the bonnet, the mudguard and the steering wheel, which therefore cover parts of
 * it. In `ploughing` he sits at (-36, -90) at 0.92, so his hand at (62, -102) comes to about (21,
 * -184), on the steering wheel drawn from (8, -194) to (36, -180). Both wheels touch the ground
 * near y 0: -72 + 74 is 2 and -42 + 43 is 1.
 */
const tractor = (x: number, foot: number, size: number, driver: string) =>
  at(x, foot,
    shadow(0, 4, 210) + box(-96, -118, 14, 60, 4, '#8A3A30') + driver + line('M-116 -118V-296M44 -128V-296', '#8A3A30', 9) + box(-140, -312, 212, 18, 9, '#C3473D') + box(-140, -312, 212, 8, 4, '#F0776A') +
      path('M30 -172H162Q180 -172 180 -150V-86Q180 -76 168 -76H24Z', '#E2574C') + path('M150 -172H162Q180 -172 180 -150V-86Q180 -76 168 -76H130Q160 -110 150 -172Z', '#B93F36') + line('M60 -150H130M60 -134H130M60 -118H130', '#B93F36', 6) + dot(168, -140, 12, '#FFF3C4') + line('M110 -172V-214', '#4A4553', 11) + path('M-130 -96Q-120 -186 -40 -176Q30 -168 34 -84L26 -70H-60Z', '#E2574C') + path('M-112 -104Q-98 -164 -40 -158Q10 -152 16 -96Z', '#F0776A') + box(-60, -86, 200, 18, 6, '#4A4553') +
      line('M34 -168L22 -186', '#3A3544', 7) + line('M8 -194L36 -180', '#3A3544', 7) + bigWheel(-52, -72, 74) + bigWheel(138, -42, 43),
    size);
/** The soil turns, and the birds know what lies in it. */
const ploughing =
  ground(side, 380, '#FBDFA6', '#FFF5DC') + sun(150, 130, 50) + cloud(480, 90, 1) + path('M0 330Q200 250 420 314T768 290V420H0Z', '#B9CF8A') + tree(640, 366, 0.8) + tree(720, 372, 0.6, dark) + hut(540, 366, 0.6) + bush(60, 366, 0.7) +
  fade('M0 360Q380 340 768 366V768H0Z', '#B07A4C', '#7D5030') + Array.from({ length: 9 }, (_, i) => line(`M${384 + (i - 4) * 44} 362Q${384 + (i - 4) * 90} 520 ${384 + (i - 4) * 196} 780`, i % 2 ? '#8F5D38' : '#C08D5E', 9)).join('') +
  at(104, 604, line('M0 -40L96 -66', '#4A4553', 12) + line('M-40 -46H40M-34 -46Q-40 -10 -14 0M0 -46Q-6 -10 20 0M34 -46Q28 -10 54 0', '#6C6778', 11) + each([[-34, 8, 16], [0, 12, 20], [40, 8, 17]], ([x, y, r]) => dot(x, y, r, '#6F4630'))) +
  tractor(396, 640, 1.36, worker(baldev, -36, -90, 1, { sits: true, head: [6, -152], neck: [0, -104], hip: [-16, -24], look: [0.8, 0], mouth: 'laugh', legs: [{ knee: [44, -34], foot: [52, 0] }, { knee: [36, -30], foot: [44, 0] }], arms: [arm([40, -60], [62, -102], 'grip'), arm([-8, -46], [50, -100], 'grip')] }, 0.92)) +
  each([[80, 690, 1], [190, 716, 1.2], [300, 724, 0.9]], ([x, y, size]) => at(x, y, line('M-4 0V20M6 0V20', '#4A4A55', 3) + path('M-24 -6Q-14 -22 8 -18Q22 -14 32 -4Q10 10 -12 6Z', '#FFFFFF') + line('M-14 -8Q-28 -18 -20 -34', '#FFFFFF', 6) + dot(-19, -36, 6.5, '#FFFFFF') + path('M-24 -39L-42 -32L-24 -33Z', '#F2A541') + dot(-21, -37, 1.6, '#2E2A3B'), size)) + birds(380, 130, 1.3);

/**
 * `r` is a radius and not a scale, so the stroke of the stalk is worked out from it too: r 10
 * gives a width of 2.4 and a stalk that ends 12.5 above the middle. The lighter disc is shifted up
 * and left, which leaves a dark edge at the lower right.
 */
const tomato = (x: number, y: number, r: number) => at(x, y, dot(0, 0, r, '#D9452F') + dot(-r * 0.1, -r * 0.12, r * 0.85, '#F0664C') + path(`M0 ${-r}L${-r * 0.5} ${-r * 0.7}M0 ${-r}L${r * 0.5} ${-r * 0.7}M0 ${-r}V${-r * 1.25}`, 'none', `stroke="${green[3]}" stroke-width="${r * 0.24}" stroke-linecap="round"`));
/**
 * The origin lies near the top of the fruit, with 34 above it for the stalk and 44 below, and
 * `turn` swings the whole about that point. `harvest` uses -50 and 40 to make two of them lean
 * apart in the basket, and paints the basket afterwards so that it stands in front.
 */
const brinjal = (x: number, y: number, size: number, turn: number) => at(x, y, path('M-15 -14C-26 20 -20 44 0 44S26 20 15 -14Z', '#6B3F87') + path('M-12 -8C-20 18 -15 32 -7 36Q-10 14 -4 -10Z', '#9767B5') + path('M-18 -12Q0 -30 18 -12L10 -4L0 -12L-10 -4Z', green[2]) + line('M0 -20V-34', green[3], 6), size, turn);
/**
 * Plants stand 118 × `size` apart, while `shift` is in picture units and does not scale. There are
 * eight at each size, so the length of a row follows `size`: at 1.05 with a shift of -30 the last
 * plant stands at about x 837, beyond the edge, and at 0.62 with -20 at about 492. `harvest` calls
 * this from the smallest row to the largest, so that nearer plants overlap those behind.
 */
const plantRow = (y: number, size: number, shift: number) => Array.from({ length: 8 }, (_, i) => at(i * 118 * size + shift, y, bush(0, 0, 0.8) + tomato(-26, -26, 9) + tomato(8, -20, 10) + tomato(30, -32, 8), size)).join('');
/** What has grown goes into the basket, and in the morning to the market. */
const harvest =
  ground(side, 360, '#BFE5F4', '#F3FAEF') + cloud(130, 90, 1) + cloud(600, 70, 1.2) + path('M0 320Q220 240 430 300T768 280V400H0Z', '#A9D67F') + tree(80, 350, 0.8) + hut(650, 344, 0.8, '#FFF1D6', '#B9603F') + fade('M0 340H768V768H0Z', '#C69468', '#8F5D38') + plantRow(392, 0.62, -20) + plantRow(452, 0.82, 20) + plantRow(540, 1.05, -30) +
  worker(baldev, 232, 690, 1, { look: [0.7, 0.3], mouth: 'smile', arms: [arm([66, -160], [104, -132], 'open'), arm([-50, -152], [-46, -104])] }, 1.5) +
  worker(lakshmi, 540, 690, -1, { look: [0.6, 0.2], mouth: 'laugh', arms: [arm([72, -168], [82, -122], 'grip'), arm([-48, -150], [10, -116], 'grip')] }, 1.5) +
  at(408, 598, each([[-60, -30, 25], [-20, -40, 26], [26, -34, 25], [60, -26, 21]], ([x, y, r]) => tomato(x, y, r)) + brinjal(-36, -46, 0.9, -50) + brinjal(44, -50, 0.9, 40) + at(4, -60, each([[-26], [-8], [12], [30]], ([turn]) => leaf(0, 0, 54, green[1], green[2], turn))) + path('M-98 -18H98L80 72Q78 84 66 84H-66Q-78 84 -80 72Z', '#D2985F') + path('M64 -18H98L80 72Q78 84 66 84H34Q70 50 64 -18Z', '#A8703F') + line('M-90 12H90M-84 42H84M-50 -16L-42 82M-16 -16L-14 82M20 -16L18 82M54 -16L46 82', '#A8703F', 4) + box(-106, -28, 212, 18, 9, '#E8BF8E')) +
  each([[40, 748], [180, 756], [360, 750], [640, 752], [730, 744]], ([x, y]) => tuft(x, y, 1));

/**
 * `mark` is a finished drawing laid on last, in the bin's own units, and the body is 128 high, so
 * a mark centred at y -64 sits halfway up. With a lid, a box from -146 to -124 overlaps the rim by
 * 4 and leaves no gap. Without one, a dark oval at -128 shows the open mouth. The body ends 4
 * below `foot`, on top of its shadow.
 */
const bin = (x: number, foot: number, size: number, tone: string, deep: string, mark: string, lid = true) =>
  at(x, foot, shadow(0, 2, 62) + path('M-54 -128H54L44 -4Q43 4 34 4H-34Q-43 4 -44 -4Z', tone) + path('M28 -128H54L44 -4Q43 4 34 4H10Q34 -50 28 -128Z', deep) + (lid ? box(-62, -146, 124, 22, 10, deep) + box(-62, -146, 110, 12, 6, tone) : oval(0, -128, 55, 12, deep)) + mark, size);
/** Wet waste once lived; it becomes earth again. */
const wetMark = at(-2, -64, dot(0, 0, 25, '#FFFFFF') + leaf(-9, 15, 34, green[1], green[2], 32));
/**
 * Both marks carry their own offset of (-2, -64), which sets them in the middle of a bin. Anyone
 * placing them elsewhere has to allow for it: on the lorry `at(-16, -88, dryMark, 1.2)` puts the
 * centre at about (-18, -165), since the offset is scaled as well.
 */
const dryMark = at(-2, -64, dot(0, 0, 25, '#FFFFFF') + path('M-6 -18H6V-10L10 -4V14Q10 17 6 17H-6Q-10 17 -10 14V-4L-6 -10Z', sky[2]));
/**
 * Fixes the colours and mark for wet waste and leaves the lid to the caller. In `withTheCart` the
 * bins stand at -40 and the cart's floor, painted afterwards from -44 down, hides their lower
 * ends.
 */
const greenBin = (x: number, foot: number, size: number, lid = true) => bin(x, foot, size, '#6BB35E', '#4C8C46', wetMark, lid);
/**
 * The same for dry waste. The lorry repeats the colours of both bins as plain values, and the
 * bucket those of the green one, so a change of tone here has to be made there too.
 */
const blueBin = (x: number, foot: number, size: number, lid = true) => bin(x, foot, size, '#5FA6D6', '#3A7CAA', dryMark, lid);

/**
 * Only the background, to which each scene adds its cart or lorry and its people. `wall` colours
 * the house on the left and `door` the door of the middle one; the rest is the same in both
 * scenes. Walls and doors all end at y 516 and the road starts at 508, so the road has to be
 * painted after them to give a straight lower edge. In the list of windows, x is the middle and y
 * the top of the frame.
 */
const lane = (wall: string, door: string) =>
  ground(side, 500, '#CDEBF5', '#F3FAF6') + box(0, 96, 250, 420, 0, wall) + box(250, 150, 240, 366, 0, '#F6C9B0') + box(490, 110, 290, 406, 0, '#CFE3D6') + box(0, 84, 262, 20, 4, '#C9674A') + box(250, 140, 246, 18, 4, '#B9603F') + box(484, 98, 290, 20, 4, '#7A6AA0') +
  each([[60, 170], [170, 170], [320, 220], [560, 180], [680, 180]], ([x, y]) => box(x - 34, y, 68, 84, 6, cream[0]) + box(x - 26, y + 8, 52, 68, 3, sky[1]) + line(`M${x} ${y + 8}V${y + 76}`, cream[0], 5) + box(x - 40, y + 86, 80, 10, 4, '#B9603F')) +
  box(340, 340, 90, 176, 6, door) + dot(414, 430, 6, honey[1]) + box(80, 350, 92, 166, 6, '#46A093') + dot(156, 436, 6, honey[1]) + line('M334 336Q386 362 436 336', green[2], 6) + each([[346, 344], [366, 352], [386, 355], [406, 351], [424, 344]], ([x, y]) => dot(x, y, 7, x % 4 ? '#F2A541' : '#FBC95A')) +
  box(0, 508, side, 270, 0, '#C7BFB4') + box(0, 508, side, 14, 0, '#E4DCD0') + box(0, 560, side, 8, 0, '#B4ABA0');

/** At seven she is in the lane, with a bin for what rots and one for what doesn’t. */
const withTheCart =
  lane('#FFE2A8', '#8D70CB') + tree(700, 520, 0.9) +
  at(500, 690, shadow(0, 8, 190) + line('M-140 -34V-138L-214 -196', '#6C6778', 12) + line('M-216 -198L-232 -190', '#E2574C', 14) + greenBin(-62, -40, 1.22) + blueBin(92, -40, 1.22) + path('M-150 -44H170L160 -18H-138Z', '#F2A541') + path('M60 -44H170L160 -18H60Z', '#D88A26') + [-80, 100].map((x) => dot(x, -14, 32, '#3A3544') + dot(x, -14, 18, '#D6D9E3') + dot(x, -14, 5, '#3A3544')).join('')) +
  gloved(savita, 196, 700, 1, { look: [0.4, 0], mouth: 'laugh', arms: [arm([72, -168], [72, -122], 'grip'), arm([-74, -186], [-92, -246], 'open')] }, 1.62) + each([[660, 730, 20], [690, 742, -30]], ([x, y, turn]) => leaf(x, y, 24, '#E8B04A', '#C98A2E', turn));

/** The lorry sings at the corner: a child brings the peels, and he tips the bucket. */
const withTheLorry =
  lane('#CFE3F2', '#E2657A') +
  at(500, 690, shadow(0, 6, 270) + path('M-226 -250H60V-60H-226Z', '#6BB35E') + box(-226, -250, 140, 190, 8, '#6BB35E') + box(-90, -250, 150, 190, 8, '#5FA6D6') + path('M-226 -96H60V-60H-226Z', '#2E2A3B', 'opacity=".14"') + line('M-210 -226V-84M-170 -226V-84M-130 -226V-84', '#4C8C46', 6) + line('M-62 -226V-84M-20 -226V-84M20 -226V-84', '#3A7CAA', 6) + at(-156, -88, wetMark, 1.2) + at(-16, -88, dryMark, 1.2) +
    path('M60 -220H170Q196 -220 206 -190L230 -120V-50H60Z', '#F6F1E6') + path('M196 -128L230 -120V-50H150Q196 -80 196 -128Z', '#DCD2BE') + path('M90 -200H164Q176 -200 182 -184L200 -130H90Z', '#A9D6EF') + path('M120 -200H150L120 -130H94Z', '#FFFFFF', 'opacity=".5"') + box(216, -96, 18, 22, 5, honey[1]) + box(-236, -66, 476, 22, 6, '#4A4553') + [-150, 150].map((x) => dot(x, -34, 44, '#3A3544') + dot(x, -34, 24, '#D6D9E3') + dot(x, -34, 7, '#3A3544')).join('')) +
  gloved(mohan, 202, 706, 1, { look: [0.5, -0.2], mouth: 'smile', arms: [arm([78, -206], [116, -262], 'grip'), arm([26, -150], [94, -232], 'grip')] }, 1.46) +
  at(374, 300, path('M-50 -26L36 -48L44 14Q22 34 -24 34Z', '#6BB35E') + path('M14 -42L36 -48L44 14Q32 25 12 30Z', '#4C8C46') + each([[48, -34], [62, -10]], ([x, y]) => path(`M${x} ${y}q16 -6 22 8q-14 8 -22 -8Z`, honey[1])) + dot(60, 14, 8, '#E2574C'), 1, 20) +
  child(meera, 76, 724, 1, { look: [0.8, -0.3], mouth: 'laugh', arms: [arm([60, -160], [84, -206], 'open'), hanging] }, 0.96);

/**
 * (x, y) is the point just under the stem where the flaps meet, and `turn` swings the peel about
 * it. The flaps reach 46 to each side before the fixed scale of 0.8, so about 37 in the picture.
 * The second path shades the right flap along the same lower edge.
 */
const peel = (x: number, y: number, turn: number) => at(x, y, path('M0 0C-30 -6 -44 14 -46 32C-30 18 -12 16 0 10C14 18 32 20 46 34C44 12 28 -6 0 0Z', honey[1]) + path('M0 10C14 18 32 20 46 34C44 24 40 14 32 8Q14 6 0 10Z', honey[2]) + box(-5, -12, 10, 14, 3, earth[3]), 0.8, turn);
/**
 * The origin is in the middle of the body, with 62 above it to the top of the cap and 52 below.
 * Turns of 74 to 96 degrees lay the bottles on the table, while the one at 20 stands nearly
 * upright by Savita's hand. That one is painted after her and placed apart from her, so the two
 * have to be moved together. The label comes last and covers the shading.
 */
const bottle = (x: number, y: number, turn: number, size = 1) => at(x, y, path('M-9 -48H9V-32L20 -16V44Q20 52 12 52H-12Q-20 52 -20 44V-16L-9 -32Z', '#BFE3F2') + path('M6 -48H9V-32L20 -16V44Q20 52 12 52H4Q12 0 6 -48Z', '#86BFDA') + box(-12, -62, 24, 14, 4, '#3A7CAA') + box(-20, 0, 40, 22, 0, '#FFFFFF'), size, turn);
/** Everything has its heap: peels, bottles, paper. */
const sorting =
  ground(side, 540, '#E4F2E4', '#F6FAEC') + box(0, 60, side, 22, 4, '#8F9BB0') + each([[40], [384], [728]], ([x]) => box(x - 9, 60, 18, 480, 4, '#B7C1D1')) + path('M-10 -10H778V70Q700 96 640 70T512 70T384 70T256 70T128 70T-10 70Z', '#7CC0B6') + each([[64], [192], [320], [448], [576], [704]], ([x]) => path(`M${x - 32} -10H${x + 32}V78Q${x} 90 ${x - 32} 78Z`, '#F6F1E6')) + box(0, 520, side, 260, 0, '#D5C7B2') +
  gloved(savita, 236, 640, 1, { look: [0.4, 0.7], tilt: 6, mouth: 'smile', arms: [arm([64, -150], [76, -104], 'grip'), arm([-64, -150], [-22, -104], 'open')] }, 1.7) +
  gloved(mohan, 540, 640, -1, { look: [0.4, 0.7], tilt: 6, mouth: 'laugh', arms: [arm([60, -150], [52, -104], 'grip'), arm([-64, -150], [-30, -110], 'open')] }, 1.7) +
  box(60, 520, 26, 190, 6, '#8A6A4A') + box(684, 520, 26, 190, 6, '#8A6A4A') + path('M40 470H728L752 540H16Z', '#C99A63') + box(16, 538, 736, 24, 6, '#A8764A') +
  peel(120, 490, -10) + peel(196, 500, 20) + at(160, 506, path('M-30 6Q-20 -20 6 -18Q30 -14 30 8Z', '#E2574C') + path('M-30 6Q0 -6 30 8Z', '#FFE9DC')) + leaf(250, 520, 40, green[1], green[2], 70) +
  bottle(384, 470, 82, 0.8) + bottle(440, 502, 96, 0.8) + bottle(366, 512, 74, 0.7) + at(600, 500, box(-50, -26, 96, 34, 3, '#E0BA86') + box(-44, -38, 90, 14, 3, cream[0]) + box(-48, -48, 92, 12, 3, '#E6EAF0') + line('M-34 -42H30', '#9AA6BA', 3)) + at(356, 420, bottle(0, 0, 20, 0.7)) +
  greenBin(160, 728, 1.1, false) + blueBin(384, 728, 1.1, false) + bin(608, 728, 1.1, '#E8BF6A', '#C9953A', at(-2, -64, dot(0, 0, 25, '#FFFFFF') + box(-13, -15, 26, 30, 2, '#E6EAF0') + line('M-7 -7H7M-7 0H7M-7 7H2', '#8D94A8', 3)), false);

/**
 * Looks up a finished picture by name, three for each kind of work. The values are strings put
 * together once, when the module loads, and hold only shapes for a square of 768, with no outer
 * svg element added here. Because the scenes are built at load, a `const` helper has to stand
 * above the first scene that calls it. The gradient ids follow the order in which the scenes are
 * built, not the order of these keys.
 */
export const people = {
  'teacher-v1': atTheBoard, 'teacher-view-2-v1': readingTogether, 'teacher-view-3-v1': atTheDesk,
  'farmer-v1': inThePaddy, 'farmer-view-2-v1': ploughing, 'farmer-view-3-v1': harvest,
  'waste-collector-v1': withTheCart, 'waste-collector-view-2-v1': withTheLorry, 'waste-collector-view-3-v1': sorting,
};
