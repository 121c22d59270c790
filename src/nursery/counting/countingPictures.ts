/** The things that are counted. The light falls from the upper left. */
import { at, box, dot, line, oval, path } from '../../pictures/shapes';

/**
 * Outlines both the parcels and the hull, so a change here recolours the two together.
 */
const wood = '#5A3328';
/**
 * Shared by the parcel labels, the cabin, the cup, the saucer, the second layer of the eye's
 * surroundings and the drum's skin.
 */
const cream = '#FFF3DC';
const teaBrown = '#A9623A';

/**
 * On a parcel, light is the top face, tone the left and shade the right. Each sign is drawn around
 * the origin, so one shift puts it on the label.
 */
const parcels = [
  { light: '#E2A07A', tone: '#CF8258', shade: '#AA6340', sign: dot(0, 0, 5.5, '#F2B33D') },
  { light: '#CDB17C', tone: '#B3925B', shade: '#8E7140', sign: path('M-6 4C-6 -4 0 -7 7 -6C7 1 2 6 -6 4Z', '#6FA55A') },
  { light: '#8DBAB2', tone: '#679E97', shade: '#477C76', sign: path('M0 6C-9 0 -6 -7 0 -3C6 -7 9 0 0 6Z', '#DC7088') },
] as const;

/** A parcel, seen from a corner. */
export function parcelPicture(index: number) {
  // The remainder lets an index past the end start over: 4 % 3 is 1, the second parcel. A negative
  // index finds nothing, and taking it apart would throw. The strings are joined in painting
  // order, with the whole outlined shape first, then the three faces, and the tape, label and sign
  // on top.
  const { light, tone, shade, sign } = parcels[index % parcels.length]!;
  return (
    path('M50 13L91 29V76L50 95L9 76V29Z', wood, `stroke="${wood}" stroke-width="5" stroke-linejoin="round"`) +
    path('M9 29L50 46V95L9 76Z', tone) +
    path('M91 29L50 46V95L91 76Z', shade) +
    path('M50 13L91 29L50 46L9 29Z', light) +
    path('M24 23L36 18.400L77 34.700V50L65 55V39.800Z', cream, 'opacity=".78"') +
    path('M65 39.800L77 34.700V50L65 55Z', '#D9BE97', 'opacity=".7"') +
    path('M16 47L40 57V76L16 65.500Z', cream) +
    at(28, 61.5, sign, 1, 22) +
    line('M11 31.500V45', '#FFFFFF', 2, 'opacity=".3"')
  );
}

/** Where the next one belongs. */
export const parcelPlace =
  path('M50 10L92 27V77L50 96L8 77V27Z', '#FFE9A8', 'opacity=".8"') +
  '<path d="M50 10L92 27V77L50 96L8 77V27Z" fill="none" stroke="#F0A43A" stroke-width="7" stroke-linejoin="round" stroke-dasharray="15 12" stroke-linecap="round"/>';

/**
 * The hull's outline on the boat's own canvas of 300 by 145. The rail in boatPicture follows its
 * upper edge by separate numbers, from 12 81.5 to 150 99 beside 10 80 to 150 97 here, so the two
 * have to be moved together.
 */
const hull = 'M10 80C42 92 92 97 150 97H290C288 118 279 132 264 137H70C42 134 20 112 10 80Z';

/** On Indian rivers a boat looks where it goes. */
const paintedEye = path('M34 106C40 99 52 99 58 106C52 113 40 113 34 106Z', cream) + dot(47, 106, 4.2, '#2E2A3B') + dot(45.6, 104.6, 1.4, '#FFFFFF');

/**
 * In this module the name hides the browser's global window. Only the distance from the left
 * varies: at 206 the pane starts at 206 and its gleam 3 further in, at 209, while the heights are
 * fixed to suit the cabin wall.
 */
const window = (x: number) => box(x, 58, 20, 18, 5, '#3F8F88') + path(`M${x + 3} 73L${x + 13} 58.500H${x + 18}L${x + 7} 75.500H${x + 5}Q${x + 3} 75 ${x + 3} 73Z`, '#8FD0C6', 'opacity=".7"');

/** The boat with its parcels, each named by its colour. */
export const boatPicture = (loaded: readonly number[]) =>
  line('M232 42V8', '#7A4A35', 4) +
  path('M234 8C244 6 252 14 264 11C260 17 260 20 265 26C253 27 245 21 234 25Z', '#F0883B') +
  path('M234 17C244 14 252 21 261 18C260 21 262 23 265 26C253 27 245 21 234 25Z', '#CF6722') +
  box(198, 46, 68, 54, 7, cream) +
  path('M246 46H259Q266 46 266 53V100H246Z', '#E8D2AC') +
  window(206) +
  window(234) +
  box(190, 39, 84, 11, 5.5, '#A4482F') +
  box(194, 40.5, 60, 3.4, 1.7, '#C8694B') +
  path(hull, '#B5573E', `stroke="${wood}" stroke-width="3.500" stroke-linejoin="round"`) +
  path('M26 110C40 126 54 134 70 137H264C279 132 288 118 290 104C286 114 270 120 250 120H90C62 120 42 118 26 110Z', '#8C3B2C', 'opacity=".75"') +
  line('M20 95C50 106 96 108 150 108H286', '#F2BE4E', 5) +
  paintedEye +
  loaded.map((index, place) => at(55 + 33 * place, 54, parcelPicture(index), 0.45)).join('') +
  // The rail stands in front of the cargo.
  line('M12 81.500C44 94 92 99 150 99H289', '#D98B62', 5) +
  path('M4 145C10 134 26 128 54 131S90 126 110 131S146 136 166 131S202 126 222 131S284 130 296 145Z', '#63B5AB') +
  line('M20 133C30 129 40 133 54 131S90 126 110 131S146 136 166 131S202 126 222 131S262 135 280 133', '#E4F6F1', 2.6, 'opacity=".85"');

/**
 * Used alone and also, shrunk to 0.52, in front of a served guest, so a change shows in both. The
 * handle is painted before the body, which covers its inner ends, and the tea comes after the rim
 * so that a ring of the rim stays visible around it.
 */
export const cupPicture =
  oval(50, 91, 32, 4.5, '#2E2A3B', 'opacity=".13"') +
  line('M40 26C32 18 46 14 39 5M58 26C50 18 64 14 57 5', '#FFFFFF', 4, 'opacity=".8"') +
  line('M74 48C92 44 92 72 71 70', '#9A6546', 6.5) +
  path('M20 38H80C80 64 74 88 60 89H40C26 88 20 64 20 38Z', cream) +
  path('M66 38H80C80 64 74 88 60 89H50C62 82 67 62 66 38Z', '#E9D3AE') +
  line('M23 56C40 61 60 61 77 56', '#E58C5B', 4) +
  oval(50, 38, 30, 8.5, '#F6E4C4') +
  oval(50, 39, 25.5, 6.2, teaBrown) +
  path('M27 37.500C34 33.500 46 32.500 54 33C44 34 34 36.500 31 41.500Q26 39.500 27 37.500Z', '#C98552');

/**
 * One hair colour for all three guests.
 */
const hair = '#33262E';
/**
 * Skin and cloth are pairs of a lit and a shaded colour. The layer behind is painted before the
 * body, chest after the clothes and neck, and over after the face, so hair put in the wrong one
 * would cover the face or vanish under it. The first guest's plaits come from the steps 0, 1 and
 * 2: dots at 23, 21 and 19 on the left, mirrored at 77, 79 and 81 on the right, each 8 lower and a
 * little smaller than the last.
 */
const guests = [
  {
    skin: ['#C58763', '#A96F4D'],
    cloth: ['#DF794E', '#BC5B35'],
    behind: [0, 1, 2].map((step) => dot(23 - step * 2, 46 + step * 8, 6 - step * 0.6, hair) + dot(77 + step * 2, 46 + step * 8, 6 - step * 0.6, hair)).join('') + dot(18, 68, 3.6, '#F2B33D') + dot(82, 68, 3.6, '#F2B33D'),
    over: path('M50 13C46 22 38 29 26 38C22 20 33 6 50 6C67 6 78 20 74 38C62 29 54 22 50 13Z', hair),
    chest: line('M39 67C44 75 56 75 61 67', '#FFE0A8', 3.4),
  },
  {
    skin: ['#A7674D', '#8A5039'],
    cloth: ['#648F85', '#4B7269'],
    behind: '',
    over: [[28, 26], [33, 16], [42, 10], [52, 8.5], [62, 12], [70, 20], [73, 29], [46, 17], [57, 17]].map(([x, y]) => dot(x!, y!, 8, hair)).join(''),
    chest: path('M42 66L50 77L58 66L62 68L50 86L38 68Z', '#F6E7CD'),
  },
  {
    skin: ['#DFA878', '#C58B5C'],
    cloth: ['#9D79A9', '#7D5B89'],
    behind: dot(29, 13, 9.5, hair) + dot(71, 13, 9.5, hair) + dot(34, 20, 4, '#F2A7B5') + dot(66, 20, 4, '#F2A7B5') + path('M25 34C22 52 26 62 34 64H66C74 62 78 52 75 34Z', hair),
    over: path('M26 36C24 16 34 7 50 7S76 16 74 36C68 33 64 27 62 22C52 28 36 28 26 36Z', hair),
    chest: dot(50, 74, 3.4, '#FFD978') + line('M38 67C43 73 57 73 62 67', '#FFD978', 2),
  },
] as const;

/** A guest at the table, with a saucer that waits for its cup. */
export function guestPicture(index: number, served: boolean) {
  // Indexes start over after the third guest, as with the parcels. Being served changes the mouth
  // to a wider smile and adds the cup and arms. The cup starts at 24 and its canvas is 52 wide
  // after scaling, so it ends at 76 and stands in the middle. Arms and hands are painted after it,
  // so they hold it from in front.
  const { skin, cloth, behind, over, chest } = guests[index % guests.length]!;
  return (
    behind +
    path('M10 93C10 76 24 68 42 66H58C76 68 90 76 90 93Z', cloth[0]) +
    path('M58 66C76 68 90 76 90 93H71C74 84 70 73 58 66Z', cloth[1]) +
    path('M42 55H58V66C58 71 54 73.500 50 73.500S42 71 42 66Z', skin[1]) +
    chest +
    dot(26, 38, 5, skin[0]) +
    dot(74, 38, 5, skin[1]) +
    path('M27 35C27 18 37 12 50 12S73 18 73 35C73 51 63 60 50 60S27 51 27 35Z', skin[0]) +
    path('M66 17C71 22 73 28 73 35C73 51 63 60 50 60C62 53 69 36 66 17Z', skin[1], 'opacity=".4"') +
    over +
    oval(34.5, 41.5, 5, 3.4, '#E8647A', 'opacity=".34"') +
    oval(65.5, 41.5, 5, 3.4, '#E8647A', 'opacity=".34"') +
    dot(41, 35, 3, '#2E2A3B') +
    dot(59, 35, 3, '#2E2A3B') +
    dot(40.2, 34, 1, '#FFFFFF') +
    dot(58.2, 34, 1, '#FFFFFF') +
    line(served ? 'M41 43C44 50 56 50 59 43' : 'M44.500 46C47 47.500 53 47.500 55.500 46', '#5A2A26', 2.8) +
    oval(50, 95, 24, 4.8, '#D9BE97') +
    oval(50, 93.4, 24, 4.8, cream) +
    oval(50, 93.2, 13, 2.4, '#EAD6B2') +
    (served
      ? at(24, 47, cupPicture, 0.52) +
        line('M17 90C20 84 27 82 36 81.500', skin[0], 7.6) +
        line('M83 90C80 84 73 82 64 81.500', skin[1], 7.6) +
        dot(36.5, 81, 4.8, skin[0]) +
        dot(63.5, 81, 4.8, skin[1])
      : '')
  );
}

/**
 * A zigzag from the rim to the foot of the drum. Its upper points reach under the rim, which is
 * painted later and hides them, so the lacing seems to come out from below the skin.
 */
const lacing = 'M19 42L28 84L38 47L47 87L56 47L66 86L74 46L82 80';

/**
 * The drum without its sticks. The body and its shaded side come first, then the lacing and the
 * lower band, and last the rim and the skin, which must cover the top of all these.
 */
export const drumBody =
  oval(50, 91, 38, 5, '#2E2A3B', 'opacity=".14"') +
  path('M13 38C13 58 15 72 20 80C28 91 72 91 80 80C85 72 87 58 87 38Z', '#CB6A47') +
  path('M70 38H87C87 58 85 72 80 80C75 87 62 89 52 89C66 80 72 62 70 38Z', '#A44D30') +
  line(lacing, cream, 3.4) +
  line('M19 79C30 90 70 90 81 79', '#7A3A26', 5) +
  oval(50, 38, 38, 13, '#8F4A30') +
  oval(50, 36.500, 35, 11, cream) +
  oval(50, 37, 14, 4.400, '#6B4636', 'opacity=".82"') +
  path('M18 34C24 27 40 25.500 54 26C40 28 28 31 22 38.500Q17 37 18 34Z', '#FFFFFF', 'opacity=".7"');

/** Its ball lies at the origin. */
export const drumstick = line('M0 0L26 -20', '#B9824E', 4.6) + line('M2 -2.600L25 -20.400', '#DDB07C', 1.4) + dot(0, 0, 6, '#F2B33D') + dot(-1.6, -1.8, 2.2, '#FFE0A0');

/**
 * Both sticks are the same drawing. The stick runs from its ball up to the right, by 26; the left
 * copy is mirrored, so its handle ends at 38 - 26 = 12 and the right one at 62 + 26 = 88. The
 * balls lie 12 to either side of the middle.
 */
export const drumPicture = drumBody + `<g transform="translate(38 18) scale(-1 1)">${drumstick}</g>` + at(62, 18, drumstick);
