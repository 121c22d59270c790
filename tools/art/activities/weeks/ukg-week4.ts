/** Tailor Bird’s stall at the market: an octopus with eight sleeves, a very long snake, and a cat who hates rain. */
import { inks } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at, each } from '../../shapes';
import { ribbon } from '../../stories/pen';
import { answer, framed, moment, standing, tile } from '../places';
import { thing } from '../thing';

/**
 * Draws scenes at a market stall together with the answers that go with them: hats, buttons, wool
 * patterns, hearts and letters. Shared backdrops and objects are markup strings built when the
 * module loads, and small functions wrap them with the one value that changes, such as the size of
 * a hat or the order of two colours. The scenes put the stall first and lay people and goods over
 * it. Several drawings rely on parallel lists or matching coordinates, which have to be changed
 * together.
 */
const { leaf: green, sky, honey, rose, violet, earth, teal, cream } = inks;

/** Olive and white like the tailorbirds that sew leaves together, with a tape around her neck. */
const tailor = (x: number, y: number, size: number, flip = false) =>
  at(x, y, thing('bird', 0, 0, size).replace(/#3A7CAA/g, '#6B7F2E').replace(/#6BAFD8/g, '#A4B659').replace(/#DDF0FA/g, '#F6F2DC') + line(`M${size * 0.02} ${size * 0.02}Q${size * 0.16} ${size * 0.16} ${size * 0.34} ${size * 0.03}M${size * 0.08} ${size * 0.08}V${size * 0.3}`, honey[1], size * 0.06), [flip ? -1 : 1, 1]);
/** Below a striped awning. */
const stall = path('M0 0H360V190H0Z', '#E6F2D0') + Array.from({ length: 9 }, (_, i) => path(`M${i * 40} 0h40v24q-20 20 -40 0Z`, i % 2 ? cream[0] : green[1])).join('') + box(0, 0, 360, 6, 0, green[2]) + path('M0 150Q180 138 360 150V190H0Z', '#D9B98C');

/**
 * Each row holds the start, control and end point of one curve. The last four rows mirror the
 * first four in reverse order, and the starts lie inside the body, which later hides them.
 */
const arms = [[-20, 36, -64, 34, -104, 4], [-18, 42, -62, 58, -112, 44], [-12, 46, -44, 82, -88, 82], [-5, 48, -16, 84, -36, 92], [5, 48, 16, 84, 36, 92], [12, 46, 44, 82, 88, 82], [18, 42, 62, 58, 112, 44], [20, 36, 64, 34, 104, 4]] as const;
/**
 * Matched to arms by index. A null leaves that arm bare, so five arms have sleeves and three do
 * not.
 */
const sleeves = [rose[2], honey[1], null, teal[2], null, sky[2], rose[2], null] as const;
/**
 * The bare arms come first, then sleeves of width 24 along the same curves, which cover the arms
 * of width 17. The hand is then set a little beyond the end of the curve: for the end point 104, 4
 * it sits at about 113, 4, so it shows past the sleeve. The body comes last and covers the places
 * where the arms begin.
 */
const octopus =
  each(arms, ([a, b, c, d, e, f]) => line(`M${a} ${b}Q${c} ${d} ${e} ${f}`, violet[2], 17)) +
  arms.map(([a, b, c, d, e, f], i) => (sleeves[i] ? line(`M${a} ${b}Q${c} ${d} ${e} ${f}`, sleeves[i], 24) + dot(e * 1.09, f * 1.06, 9, violet[2]) : '')).join('') +
  path('M-44 34C-56 -64 56 -64 44 34Q40 56 0 56T-44 34Z', violet[2]) + path('M-44 34C-56 -64 40 -64 22 -20Q-4 30 -20 52Q-42 46 -44 34Z', '#A186DA') + dot(-13, 4, 9, '#FFFFFF') + dot(15, 4, 9, '#FFFFFF') + dot(-11, 6, 4.8, '#2E2A3B') + dot(17, 6, 4.8, '#2E2A3B') + line('M-8 22Q2 31 12 22', violet[3], 4);

const wool = { red: ['#E2657A', '#C14A60'], yellow: ['#FBC95A', '#E2A136'] } as const;
type Wool = keyof typeof wool;
/**
 * Here x is the left edge and y the middle of the height. The darker colour fills the full box and
 * the lighter one its upper 72 percent, so a height of 52 leaves about 14.6 of dark edge below.
 * Callers step by the width of 24 to set the stripes side by side.
 */
const stripe = (x: number, colour: Wool, height = 52, y = 0) => box(x, y - height / 2, 24, height, 5, wool[colour][1]) + box(x, y - height / 2, 24, height * 0.72, 5, wool[colour][0]) + line(`M${x + 6} ${y - height * 0.28}l6 6l6 -6M${x + 6} ${y}l6 6l6 -6`, '#FFFFFF', 2.4, 'opacity=".5"');
/**
 * Two reds and a yellow repeat. The nulls at 7 and 8 mark the stripes the moth can eat, and snake
 * knows that the first of them is red and the second yellow. If they move, the index test there
 * has to move too.
 */
const knitted: readonly (Wool | null)[] = ['red', 'red', 'yellow', 'red', 'red', 'yellow', 'red', null, null, 'red', 'red'];
/**
 * The body is drawn before the stripes, so a stripe that is left out lets the green show. With
 * eaten set, places 7 and 8 give null and are filtered out, which opens the sweater from 44 + 168
 * = 212 to 260. Otherwise they are filled in as red and yellow. The sweater ends at 308 and the
 * head starts at 303, so the head must come later to cover the overlap.
 */
const snake = (eaten: boolean) =>
  line('M6 118Q18 104 44 104H330', green[2], 38) + at(44, 104, knitted.map((colour, i) => (colour ?? (eaten ? null : i === 7 ? 'red' : 'yellow')) && stripe(i * 24, (colour ?? (i === 7 ? 'red' : 'yellow')) as Wool)).filter(Boolean).join('')) +
  oval(330, 98, 27, 24, green[2]) + oval(327, 94, 22, 18, green[1]) + dot(334, 88, 6.4, '#FFFFFF') + dot(336, 88, 3.6, '#2E2A3B') + line('M352 104l7 2', rose[3], 4) + line('M330 108Q340 113 349 107', green[3], 3);
/**
 * The step (i - 1) * 24 puts two stripes at -24 and 0, so together they are centred on the tile.
 * That holds for exactly two colours; a third would reach out to the right alone.
 */
const woolPiece = (...colours: readonly Wool[]) => framed(160, 104, at(80, 52, colours.map((colour, i) => stripe((i - 1) * 24, colour)).join(''), 1.86));

/**
 * Drawn at radius 20 and then scaled by r / 20, so that holes and rim keep their proportions at
 * any radius.
 */
const button = (x: number, y: number, r: number) => at(x, y, dot(0, 0, 20, earth[3]) + dot(-1, -1.6, 18, earth[2]) + dot(0, 0, 12.500, earth[3], 'opacity=".35"') + [[-4.500, -4.500], [4.500, -4.500], [-4.500, 4.500], [4.500, 4.500]].map(([dx, dy]) => dot(dx!, dy!, 2.2, cream[0])).join(''), r / 20);
/**
 * These radii are shared by the row on the bear's coat and by the single buttons, so a change
 * keeps question and answers in step.
 */
const sizes = [8, 13, 19] as const;
/**
 * The factor 2.4 enlarges all sizes alike: 8, 13 and 19 become 19.2, 31.2 and 45.6. The largest is
 * then 91.2 across and still fits the height of 104.
 */
const oneButton = (size: number) => framed(160, 104, box(0, 0, 160, 104, 18, teal[0]) + button(80, 52, size * 2.4));

/**
 * The right half of a heart, whose straight side is closed by Z along x = 0. Because that side
 * lies on the axis, a copy scaled by [-1, 1] at the same origin meets it without a seam.
 */
const halfHeart = 'M0 -30Q14 -60 42 -56Q74 -46 62 -8Q48 28 0 58Z';
const cutOut = (inside: string) => framed(160, 104, box(0, 0, 160, 104, 18, violet[0]) + at(80, 53, inside, 0.76));

const drop = (x: number, y: number) => at(x, y, oval(0, 0, 15, 11, sky[3]) + oval(-1, -1.6, 13, 9, sky[2]) + oval(-5, -5, 4, 2.4, '#FFFFFF'));
/**
 * A see-through stain meant to go over the cloth or paper, so it is added after them. The leaf in
 * the same scene gets a drop instead.
 */
const soaked = (x: number, y: number) => path(`M${x - 26} ${y}Q${x - 24} ${y - 18} ${x - 4} ${y - 14}Q${x + 24} ${y - 20} ${x + 25} ${y + 2}Q${x + 18} ${y + 20} ${x - 2} ${y + 14}Q${x - 24} ${y + 18} ${x - 26} ${y}Z`, '#24415E', 'opacity=".45"');

const rainy = answer;
const drops = line('M20 18l-4 14M52 10l-4 14M112 12l-4 14M142 26l-4 14M16 62l-4 14M146 74l-4 14', sky[3], 4);
/**
 * Keeps background and rain the same for all hats, so that the hat is the one difference. A hat is
 * drawn around 0, 0, which lands at 80, 92.
 */
const hatFor = (hat: string) => rainy(box(0, 0, 160, 160, 24, '#DCE9F1') + drops + at(80, 92, hat));
/**
 * The lighter left part reuses the outer left edge and stops at the middle vein, so the outline
 * and both veins must follow any change of shape.
 */
const leafHat = path('M-62 24Q-40 -50 6 -54Q50 -44 62 24Q30 12 0 26Q-30 12 -62 24Z', green[2]) + path('M-62 24Q-40 -50 6 -54Q0 -10 0 26Q-30 12 -62 24Z', green[1]) + line('M6 -54Q0 -10 0 24M-4 -20L-34 2M-2 -20L30 0M4 -54L14 -66', green[3], 4);

/**
 * The coat below is drawn in the coordinates of the scene, to fit this place and size. Moving or
 * scaling the cat means changing the coat as well.
 */
const cat = thing('cat', 180, 104, 150);
/**
 * Goes over the cat. The hood path turns back along its inner edge, from 210, 64 to 150, 64, and
 * so leaves the face open. The lighter pieces cover the left halves up to the middle line at x =
 * 180.
 */
const leafCoat =
  path('M143 116Q180 132 217 116L226 176Q180 184 134 176Z', green[2]) + path('M143 116Q162 126 180 127V181Q150 181 134 176Z', green[1]) + line('M180 128V178', green[3], 4) +
  path('M136 66Q134 22 180 20Q226 22 224 66Q222 98 208 110Q220 84 210 64Q180 40 150 64Q140 84 152 110Q138 98 136 66Z', green[2]) + path('M136 66Q134 22 180 20Q160 30 150 64Q140 84 152 110Q138 98 136 66Z', green[1]) + line('M180 20L188 8', green[3], 5) +
  path('M150 166Q168 158 177 168V180H148Z', honey[1]) + path('M183 168Q192 158 210 166L212 180H183Z', honey[1]);

const spots = '#D9822B';
/**
 * Strokes one path three times, from wide to narrow. Widths of 30 and 24 leave a dark edge of 3 on
 * both sides, and the dashes repeat after 3 + 25 = 28 units along the path, so the spots follow
 * its bends.
 */
const scarf = (d: string) => line(d, '#E2A136', 30) + line(d, '#FBD35F', 24) + line(d, spots, 11, 'stroke-dasharray="3 25"');
/**
 * The origin is the middle of the bottom edge. The lighter front is 64 of the 88 wide, which
 * leaves 24 for the darker side.
 */
const parcel = (x: number, foot: number, size: number) => at(x, foot, box(-44, -56, 88, 56, 5, '#B98553') + box(-44, -56, 64, 56, 5, '#D2AC82') + path('M-44 -56L-62 -74H-16L-8 -56ZM44 -56L62 -74H16L8 -56Z', '#E6C79E'), size);
const topHat = (x: number, y: number, size: number) => thing('hat', x, y, size);
/**
 * The giraffe stays at the same place and size, so the three answers differ in the hat alone. The
 * hat is added last to lie over the head.
 */
const giraffe = (hat: string) => answer(box(0, 0, 160, 160, 24, '#DDF0FA') + path('M0 134Q80 124 160 134V136Q160 160 136 160H24Q0 160 0 136Z', green[1]) + thing('🦒', 92, 94, 118) + hat);

const thread = line('M10 78Q90 62 180 74T350 70', rose[3], 4);
/**
 * Tiles hang at x = 74, 148 and 222, which leaves the right side for more. The colour goes by
 * position, not by letter, so ल is violet in one order and teal in the other; the question mark
 * gets a brown of its own. There are three colours, so pass at most three letters.
 */
const hung = (letters: readonly string[], more: string) => moment(stall + thread + letters.map((letter, i) => tile(letter, 74 + i * 74, 96, letter === '?' ? earth[1] : [rose[2], violet[2], teal[3]][i]!, 60)).join('') + more);

/**
 * In leaf-coat the filter drops rain that starts between x = 128 and 232, which keeps the cat
 * clear: of the first row, the marks at 158 and 206 go. The whole heart is one half plus its
 * mirror image at the same origin, while the turned hearts set the halves at -68 and 68 with their
 * round sides facing each other. In cup, the rows mix letters and numbers, so TypeScript sees a
 * union, and Number and String narrow each value again.
 */
export default {
  'tailor-at-work': moment(stall + standing('', 200, 168, 100) + tailor(92, 112, 108) + line('M140 100Q180 40 214 92T262 126', rose[3], 4) + thing('🪡', 152, 104, 34) + thing('shirt', 258, 124, 84) + thing('🧵', 330, 146, 40)),
  'cold-feet': moment(stall + standing(thing('🦒', 130, 100, 128), 130, 164, 50) + standing(thing('bird', 262, 118, 92), 262, 164, 30)),
  octopus: moment(box(0, 0, 360, 190, 0, sky[1]) + path('M0 172Q180 158 360 172V190H0Z', honey[0]) + at(180, 76, octopus, 1.12) + dot(40, 40, 6, '#FFFFFF', 'opacity=".7"') + dot(54, 24, 4, '#FFFFFF', 'opacity=".7"') + tailor(322, 52, 56, true)),
  drops: moment(stall + thing('👕', 70, 106, 106) + soaked(70, 112) + thing('📄', 180, 104, 96) + soaked(180, 108) + at(292, 104, path('M-52 22Q-58 -34 6 -44Q52 -44 52 -8Q46 40 -12 40Q-40 40 -52 22Z', green[2]) + path('M-52 22Q-58 -34 6 -44Q52 -44 52 -8Q10 -10 -52 22Z', green[1]) + line('M-60 32Q-6 2 42 -24', green[3], 4)) + drop(290, 96)),
  'paper-hat': hatFor(path('M-56 20L4 -54L56 20Z', '#E4E9F2') + path('M-56 20L4 -54L0 20Z', '#FFFFFF') + path('M-62 4H62L74 38Q0 20 -74 38Z', '#F6F8FC') + line('M-62 4H62', '#C8CEDB', 4)),
  'leaf-hat': hatFor(leafHat),
  'woolly-hat': hatFor(path('M-54 22Q-54 -48 0 -50Q54 -48 54 22Z', rose[2]) + path('M-54 22Q-54 -48 0 -50Q-20 -20 -20 22Z', rose[1]) + box(-62, 14, 124, 26, 12, rose[3]) + dot(0, -54, 16, cream[0]) + line('M-34 -14l8 8l8 -8l8 8l8 -8l8 8l8 -8l8 8l8 -8', '#FFFFFF', 4, 'opacity=".6"')),
  'leaf-coat': moment(box(0, 0, 360, 190, 0, '#C6DBE8') + path('M0 160Q180 146 360 160V190H0Z', green[1]) + oval(292, 174, 40, 8, sky[2]) + cat + leafCoat + line(Array.from({ length: 24 }, (_, i) => [14 + (i % 8) * 48 + (Math.floor(i / 8) % 2) * 22, 14 + Math.floor(i / 8) * 48] as const).filter(([x]) => x < 128 || x > 232).map(([x, y]) => `M${x} ${y}l-4 14`).join(''), '#FFFFFF', 3.4)),
  ears: framed(160, 104, each([[46, -10], [114, 10]], ([x, turn]) => at(x, 82, path('M-36 20Q-26 -50 0 -70Q26 -50 36 20Z', '#EE9A55') + path('M-20 14Q-12 -28 0 -42Q12 -28 20 14Z', '#F7B9A4'), 1, turn))),
  // Alone it could be anything: the cat sits with her back to us.
  tail: framed(
    160, 104,
    '<g opacity=".34">' + path('M30 100C20 66 34 48 54 46C76 48 88 66 80 100Z', '#EE9A55') + path('M32 34L33 8L48 19H62L77 8L78 34C78 48 68 55 55 55S32 48 32 34Z', '#EE9A55') + line('M55 22V32M46 24V31M64 24V31M44 62H66M40 74H70', '#C66F2E', 5) + '</g>' +
      path(ribbon([58, 91, 9], [92, 91, 11], [122, 78, 12], [132, 52, 11], [122, 28, 8], [112, 16, 4]), '#E08A45') + path(ribbon([58, 89, 6.500], [90, 88, 8], [118, 75, 8], [127, 52, 7], [118, 29, 5], [111, 18, 2]), '#F2A765') +
      line('M80 84Q83 91 80 98M102 80Q109 86 110 94M118 66Q128 68 136 74M122 44Q131 44 138 42', '#C66F2E', 6),
  ),
  paws: framed(160, 104, each([[46, 46], [114, 46]], ([x, y]) => at(x, y, path('M-18 -46H18L22 24H-22Z', '#EE9A55') + path('M8 -46H18L22 24H10Z', '#E08A45') + line('M-16 -30H-2M-17 -14H-1', '#C66F2E', 6) + path('M-30 36C-32 18 -22 8 -14 10C-8 3 8 3 14 10C22 8 32 18 30 36C28 46 -28 46 -30 36Z', '#F8DDB5') + line('M-10 28V41M10 28V41', '#D9A872', 4)))),
  sweater: moment(stall + snake(false) + tailor(70, 48, 54)),
  'moth-hole': moment(stall + snake(true) + thing('🦋', 224, 54, 40)),
  'red-yellow': woolPiece('red', 'yellow'),
  'yellow-red': woolPiece('yellow', 'red'),
  'red-red': woolPiece('red', 'red'),
  'bear-coat': moment(
    stall + path('M64 190L74 96Q84 62 130 58H230Q276 62 286 96L296 190Z', sky[3]) + path('M64 190L74 96Q84 62 130 58H180V190Z', sky[2]) + thing('🐻', 180, 44, 68) + box(66, 92, 228, 56, 8, sky[1], 'opacity=".5"') +
      [0, 1, 2, 0, 1].map((size, i) => button(88 + i * 40, 120, sizes[size]!)).join('') + '<text x="278" y="132" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="36" fill="#FFFFFF">?</text>',
  ),
  'small-button': oneButton(sizes[0]),
  'middle-button': oneButton(sizes[1]),
  'big-button': oneButton(sizes[2]),
  'folded-cloth': moment(stall + at(150, 106, path('M0 -66H92V66H0Z', violet[1]) + path('M0 -66H84V60H0Z', '#D3C1F2') + path(halfHeart, '#E6F2D0') + line('M0 -66V66', violet[3], 5) + line('M92 -60l8 4V68H8l-4 -2', violet[1], 4)) + thing('✂', 292, 120, 62, -20) + tailor(76, 110, 76)),
  'whole-heart': cutOut(path(halfHeart, '#FFFFFF') + at(0, 0, path(halfHeart, '#FFFFFF'), [-1, 1])),
  'half-heart': cutOut(at(-24, 0, path(halfHeart, '#FFFFFF'))),
  'turned-hearts': cutOut(at(-68, 0, path(halfHeart, '#FFFFFF')) + at(68, 0, path(halfHeart, '#FFFFFF'), [-1, 1])),
  'long-scarf': moment(stall + scarf('M96 112Q130 44 190 76T300 70T318 128T214 152T334 166') + thing('🐭', 92, 92, 62) + parcel(92, 172, 0.94)),
  'tiny-hat': giraffe(topHat(58, 30, 20)),
  'right-hat': giraffe(topHat(58, 26, 42)),
  'huge-hat': giraffe(topHat(62, 54, 96)),
  'pea-sock': moment(stall + thing('🐘', 118, 106, 146) + at(222, 150, path('M-5 -12H5V-2L11 5Q10 10 2 9H-4Z', rose[2]) + line('M-5 -10H5', '#FFFFFF', 2)) + line('M206 128l-6 -8M224 124v-9M240 130l7 -7', honey[2], 4) + parcel(304, 172, 0.8)),
  mat: hung(['m', 'a', '?'], thing('mat', 306, 108, 92)),
  bat: hung(['?', 'a', 't'], thing('🦇', 306, 104, 92)),
  cup: moment(stall + line('M10 60Q180 44 350 60', rose[3], 4) + thing('cup', 76, 106, 100) + each([['p', 172, 120, -16], ['c', 238, 138, 14], ['u', 306, 118, 24]], ([letter, x, y, turn]) => at(Number(x), Number(y), tile(String(letter), 0, 0, teal[3], 56), 1, Number(turn)))),
  'ka-ma-la': hung(['क', 'म', 'ल'], tailor(310, 112, 84, true)),
  'ka-la-ma': hung(['क', 'ल', 'म'], tailor(310, 112, 84, true)),
  matar: hung(['म', '?', 'र'], thing('🫛', 306, 108, 88)),
};
