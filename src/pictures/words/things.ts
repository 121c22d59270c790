/*
 * Builds pictures of things as strings of SVG shapes, joined once while the module loads. The
 * order of the joined parts is the stacking order, so moving a part changes what it hides. Volume
 * comes from laying a darker partial shape over a lighter full one, often along the same edge
 * points. Repeated parts are mapped from number lists and joined with an empty string, because
 * adding a bare array to text would put commas into the markup. A group opened as text must be
 * closed within the same picture.
 */
import { inks, skins } from '../palette';
import { box, dot, line, oval, path } from '../shapes';

/**
 * `across` is a half-width around x 50: 46 makes the shadow reach from 4 to 96. It goes first in a
 * picture so that the thing stands on top of it.
 */
const shadow = (y: number, across: number) => oval(50, y, across, 3.6, '#2E2A3B', 'opacity=".13"');

/**
 * Drawn lying level, then turned 32 degrees anticlockwise about the centre. Each pale line is
 * thinner than the grey wire beneath and sits slightly higher, which reads as a shine. The ring is
 * written out because it needs a stroke and no fill.
 */
export const pin =
  '<g transform="rotate(-32 50 50)">' +
  line('M14 60H82', '#8FA0B3', 6) +
  line('M14 58.5H80', '#C9D2DE', 2.6) +
  line('M16 44C30 34 56 36 80 46', '#8FA0B3', 6) +
  line('M18 42C32 33 56 35 78 44', '#DCE3EB', 2.2) +
  '<circle cx="13" cy="52" r="8.5" fill="none" stroke="#8FA0B3" stroke-width="6"/>' +
  path('M74 40Q92 38 94 53Q92 68 74 66Q70 53 74 40Z', '#E2574F') +
  path('M88 43Q93 46 94 53Q92 68 74 66Q73 63 72.4 60Q86 60 88 43Z', '#B93D3D') +
  line('M79 46Q85 45 87 50', '#F6A79F', 3) +
  '</g>';

/**
 * The handle comes first: it starts at (68, 66), about 34 from the centre of the disc, so the
 * radius of 38 hides its inner end. Shrinking discs then leave a rim of each one showing.
 */
export const pan =
  line('M68 66L92 88', '#6F4C30', 10) +
  line('M67 64L90 85', '#A97C52', 5) +
  dot(42, 44, 38, '#3D3A4C') +
  dot(42, 43, 32, '#5A566B') +
  dot(42, 44, 26, '#DE9A3C') +
  dot(41, 42.5, 24.5, '#F3BE62') +
  line('M42 43C45 39 50 43 46 48C40 54 31 47 35 39C41 29 57 34 56 46C54 60 35 62 28 50', '#D88F34', 2.6) +
  line('M64 14C61 10 67 7 64 3M76 20C73 16 79 13 76 9', '#C9D2DE', 3);

/**
 * The blanket follows the pillow so that it can cover it. The `!` marks only satisfy the type
 * checker, as the inner lists are typed as plain number arrays; every one of them holds two
 * numbers.
 */
export const bed =
  shadow(90, 44) +
  box(6, 20, 9, 68, 4, '#8A5F40') +
  box(86, 44, 9, 44, 4, '#8A5F40') +
  box(9, 66, 82, 13, 4, '#A97C52') +
  box(12, 54, 76, 16, 6, '#FFF6E6') +
  path('M16 52Q14 40 26 40H34Q42 41 41 52Q40 56 34 56H20Q16 56 16 52Z', '#FFFFFF') +
  path('M34 40Q42 41 41 52Q40 56 34 56H26Q36 54 34 40Z', '#E3E8F2') +
  path('M38 56C38 44 48 42 58 43C74 42 90 46 90 58V70H38Z', inks.sky[2]) +
  path('M82 46Q90 50 90 58V70H74Q82 62 82 46Z', inks.sky[3]) +
  path('M38 56C38 47 42 44 47 43.4C45 50 45 60 46 70H38Z', inks.honey[1]) +
  [[56, 52], [68, 50], [61, 62], [74, 60]].map(([x, y]) => dot(x!, y!, 2.6, inks.honey[0])).join('');

/**
 * The brush is drawn upright and turned 38 degrees about (62, 36). Its handle starts at y -12 on
 * purpose of length: after the turn, the middle of that end lands near (91.6, -1.8), just past the
 * top edge.
 */
export const red =
  path('M8 70C4 48 20 30 38 34C44 20 66 18 74 30C82 40 78 50 84 58C92 70 80 86 66 80C56 92 34 94 26 84C16 86 9 80 8 70Z', '#E0403F') +
  path('M84 58C92 70 80 86 66 80C56 92 34 94 26 84C44 84 74 76 80 50Q82 55 84 58Z', '#B92F35') +
  dot(88, 42, 5, '#E0403F') +
  dot(14, 30, 4, '#E0403F') +
  line('M22 54C26 46 32 43 38 42', '#F58F86', 5) +
  '<g transform="rotate(38 62 36)">' +
  box(57, -12, 10, 40, 5, inks.honey[2]) +
  box(62.5, -12, 4.5, 40, 3, inks.honey[3]) +
  box(55, 25, 14, 11, 2, '#C9D2DE') +
  path('M55 36H69C71 46 66 52 62 58C58 52 53 46 55 36Z', '#8E1F2C') +
  '</g>';

/**
 * Even stripes are red and odd ones cream, starting with red at the left.
 */
const stripes = [0, 1, 2, 3, 4, 5].map((index) => {
  // The step of 14 equals the lower width of a stripe, so neighbours touch there: the six run from
  // x 8 to 78 + 14 = 92.
  const x = 8 + index * 14;
  // The arc of radius 7 spans exactly those 14 units and hangs down to y 45. A new width needs a
  // new radius and step.
  return path(`M${x + 2} 18H${x + 12}L${x + 14} 38A7 7 0 0 1 ${x} 38Z`, index % 2 ? '#FFF6E6' : '#E2574F');
});
/**
 * The lighter disc is smaller and moved up and left, leaving a crescent of `deep` at the lower
 * right. For radius 12 it has radius 10.32 and moves by 1.56 each way.
 */
const round = (x: number, y: number, radius: number, fill: string, deep: string) => dot(x, y, radius, deep) + dot(x - radius * 0.13, y - radius * 0.13, radius * 0.86, fill);
/**
 * The awning is added last to hang over the top of the window. The round goods reach down to y 69,
 * and the counter drawn after them hides everything from 66, so they seem to stand behind it.
 */
export const shop =
  shadow(95, 46) +
  box(12, 30, 76, 62, 3, '#F6DDB4') +
  box(18, 40, 64, 26, 2, '#7C5A7E') +
  box(22, 50, 60, 3, 1.5, '#A97C52') +
  [26, 36, 46].map((x, index) => box(x, 42, 7, 8, 2, [inks.leaf[1], inks.honey[1], inks.sky[1]][index]!)).join('') +
  line('M64 40V45M74 40V47', '#E4CFAE', 1.6) +
  path('M60 45H68L66.5 53H61.5ZM70 47H78L76.5 55H71.5Z', inks.leaf[2]) +
  [22, 32, 42].map((x) => round(x, 64, 5, '#FBC95A', '#E08E2E')).join('') +
  [58, 68, 78].map((x) => round(x, 64, 5, '#EF7465', '#B93D3D')).join('') +
  box(10, 66, 80, 9, 3, '#A97C52') +
  box(14, 75, 72, 17, 2, '#C99865') +
  line('M32 77V90M50 77V90M68 77V90', '#A97C52', 2.4) +
  box(20, 4, 60, 13, 4, inks.teal[2]) +
  line('M30 10.5H70', '#FFF6E6', 3) +
  stripes.join('');

/**
 * Each entry is x, y and radius, with x measured outward from the foot's middle. The first toe
 * lands at x 63 for side 1 and at 37 for side -1, so the largest toes lie next to each other.
 */
const toes = (side: number) =>
  ([[-11, 20, 7], [-1.5, 15.5, 5], [6.5, 17.5, 4.4], [12.8, 22, 4], [17.4, 27.6, 3.5]] as const)
    .map(([x, y, r]) => dot(50 + side * (24 + x), y, r, skins[2]) + oval(50 + side * (24 + x), y - r * 0.35, r * 0.5, r * 0.42, '#FBDCE2'))
    .join('');
/**
 * `side` must be 1 or -1: it mirrors one outline about x 50, and any other value would also
 * stretch it.
 */
const foot = (side: number) => {
  // The same formula places the toes above; change both together or the toes leave the foot.
  const at = (x: number) => 50 + side * (24 + x);
  // Only x values are mirrored. That suffices because these paths have no arcs, whose sweep flag
  // would have to flip as well.
  return (
    path(`M${at(-18)} 32C${at(-16)} 22 ${at(10)} 22 ${at(19)} 36C${at(22)} 50 ${at(14)} 58 ${at(13)} 70C${at(14)} 84 ${at(12)} 98 ${at(0)} 98C${at(-13)} 98 ${at(-13)} 84 ${at(-12)} 72C${at(-12)} 56 ${at(-20)} 46 ${at(-18)} 32Z`, skins[2]) +
    path(`M${at(19)} 36C${at(22)} 50 ${at(14)} 58 ${at(13)} 70C${at(14)} 84 ${at(12)} 98 ${at(0)} 98C${at(8)} 84 ${at(4)} 60 ${at(19)} 36Z`, skins[3], 'opacity=".6"') +
    toes(side) +
    line(`M${at(-11)} 82Q${at(0)} 89 ${at(12)} 82`, '#C9D2DE', 4.4) +
    dot(at(0), 90, 3, '#F0B429')
  );
};
export const feet = foot(-1) + foot(1);

/**
 * The lid is two equal ovals 3.5 apart, the darker one showing as its thickness, and the whole
 * group is tipped about (84, 74). The round pieces come before the tin, so its rim crosses their
 * lower edges.
 */
export const tin =
  shadow(93, 40) +
  round(34, 33, 12, '#F5B04A', '#D07A26') +
  round(56, 33, 12, '#F5B04A', '#D07A26') +
  round(45, 25, 12, '#FBC667', '#DE8A30') +
  path('M12 40C12 48 78 48 78 40V82C78 92 12 92 12 82Z', '#B9C6D4') +
  path('M78 40V82C78 88 66 90.6 52 90C64 78 62 58 60 45.4C70 44.6 78 43 78 40Z', '#8FA0B3') +
  line('M13 41C20 47 70 47 77 41', '#E8EEF4', 3.6) +
  line('M20 54V78', '#F2F6FA', 5) +
  '<g transform="rotate(-66 84 74)">' +
  oval(84, 78, 25, 7, '#8FA0B3') +
  oval(84, 74.5, 25, 7, '#D5DEE7') +
  dot(84, 70, 4, '#B9C6D4') +
  '</g>';

/**
 * One ray left of the sun is turned about (50, 62) in steps of 30 degrees: 0 points left, 90
 * straight up and 180 right. The sun must keep that same centre. The hills come later and cover
 * its lower part.
 */
export const day =
  box(2, 6, 96, 88, 20, inks.sky[1]) +
  [0, 30, 60, 90, 120, 150, 180].map((turn) => line('M20 62H26', '#FBC95A', 5, `transform="rotate(${turn} 50 62)"`)).join('') +
  dot(50, 62, 20, '#FBC95A') +
  path('M50 42A20 20 0 0 1 50 82C62 74 62 52 50 42Z', '#F0AE3E') +
  path('M2 70C20 54 38 58 52 68C66 60 84 58 98 68V74Q98 94 78 94H22Q2 94 2 74Z', inks.leaf[1]) +
  path('M52 68C66 60 84 58 98 68V74Q98 94 78 94H40C60 90 62 76 52 68Z', inks.leaf[2]) +
  path('M14 26C14 20 22 18 26 21C30 15 40 18 40 25C44 26 44 32 39 32H17C11 32 10 27 14 26Z', '#FFFFFF') +
  line('M66 24Q70 19 74 24Q78 19 82 24', inks.night[1], 3);

/**
 * The nail tilts about (50, 64), where its shaft ends in the dark oval, so another angle still
 * leaves it in the hole. The wood is drawn first.
 */
export const nail =
  path('M8 68L20 60H92L84 68Z', '#E0B57E') +
  box(8, 68, 76, 23, 3, '#C08D58') +
  path('M84 68L92 60V82L84 91Z', '#93663D') +
  line('M16 76H40M52 82H76M20 86H32', '#A97645', 2.6) +
  '<g transform="rotate(9 50 64)">' +
  oval(50, 64, 7, 2.2, '#8A5F40') +
  path('M46.5 14H53.5V64H46.5Z', '#B7C3CF') +
  path('M50.8 14H53.5V64H50.8Z', '#7E8EA0') +
  path('M37 9Q37 6 40 6H60Q63 6 63 9V11Q63 14 60 14H40Q37 14 37 11Z', '#D5DEE7') +
  path('M52 6H60Q63 6 63 9V11Q63 14 60 14H47Q53 12 52 6Z', '#8FA0B3') +
  '</g>' +
  line('M34 34L26 30M33 46H24M74 32L82 27M73 45H82', '#EBA234', 3.4);

/**
 * A carriage is 25 wide and they are placed 27 apart, which leaves gaps of 2. The wheels reach y
 * 38, one below the top of the deck at 37, so they appear to rest on it.
 */
const carriage = (x: number, fill: string, deep: string) =>
  box(x, 16, 25, 17, 4, fill) + box(x, 27, 25, 6, 2, deep) + box(x + 3.5, 20, 7, 6, 1.5, inks.sky[0]) + box(x + 14, 20, 7, 6, 1.5, inks.sky[0]) + dot(x + 6, 35, 3, '#3D3A4C') + dot(x + 19, 35, 3, '#3D3A4C');
/**
 * The water comes first and shows through the arches, which are cut into the outline of the
 * stonework.
 */
export const bridge =
  path('M2 78C14 72 26 84 38 78C50 72 62 84 74 78C84 74 92 78 98 78V94H2Z', inks.sky[2]) +
  line('M12 88H30M46 87H62M74 89H88', inks.sky[0], 3) +
  path('M2 38H98V84H88C88 50 60 50 58 82H42C40 50 12 50 12 84H2Z', '#D2985F') +
  path('M88 84C88 66 80 58 73 58C80 56 92 60 93 84ZM42 82C41 66 34 58 27 58C34 55 47 60 48 82Z', '#A97042') +
  box(0, 37, 100, 8, 3, '#8A5F40') +
  line('M20 51H30M66 51H80', '#E8BF8E', 3) +
  carriage(14, '#E2574F', '#B93D3D') +
  carriage(41, '#FBC95A', '#E08E2E') +
  carriage(68, '#46A093', '#24695F');

/**
 * Shaded petals repeat the curve of the petal below, such as the one from (82, 30) to (50, 62).
 * Edit both copies, or the shade will stick out or leave a gap.
 */
export const rose =
  line('M50 54C52 70 48 84 50 98', inks.leaf[2], 5.5) +
  path('M50 80C36 82 26 74 22 62C36 60 48 68 50 80Z', inks.leaf[1]) +
  path('M50 88C64 90 76 82 80 70C66 68 53 76 50 88Z', inks.leaf[2]) +
  path('M50 72L57 68L51 66Z', inks.leaf[3]) +
  path('M50 62C30 64 16 50 18 30C26 22 34 26 36 32C40 16 60 16 64 32C66 26 74 22 82 30C84 50 70 64 50 62Z', '#D23F5C') +
  path('M82 30C84 50 70 64 50 62C66 54 74 42 76 26.6Q79 27.4 82 30Z', '#A72C48') +
  path('M50 56C36 54 30 42 32 28C36 12 64 12 68 28C70 42 64 54 50 56Z', '#E8657F') +
  path('M68 28C70 42 64 54 50 56C58 46 60 32 56 18C62 20 67 23 68 28Z', '#C94763') +
  line('M42 28C46 20 58 22 57 30C56 38 45 38 44 31C44 27 50 26 51 30', '#A72C48', 3.4) +
  line('M26 36C27 42 30 47 34 50', '#F2A7B5', 3.4);

/**
 * The inner legs end at y 80 and the outer ones at 92, which sets the inner pair farther back. The
 * table edge then hides their tops. The white filling starts 8 below the rim of the glass.
 */
export const table =
  shadow(94, 42) +
  line('M24 58V80M76 58V80', '#8A5F40', 7) +
  line('M14 58V92M86 58V92', '#A97042', 8) +
  path('M18 42H82L98 56H2Z', '#E0B57E') +
  path('M60 42H82L98 56H66Z', '#CF9F66') +
  box(2, 55, 96, 8, 3, '#B07C4C') +
  path('M42 16H62L59 50Q52 53 45 50Z', '#DDEFF8') +
  path('M43 24H61L58.6 49Q52 51.6 45.4 49Z', '#FFFFFF') +
  path('M56 24H61L58.6 49Q56 50.4 53 50.6Q56 38 56 24Z', '#D9E4EE') +
  line('M47 29L48.6 43', '#EEF6FB', 3);

/**
 * Legs and tail start inside the body, which is drawn over them. The pupil and its glint move step
 * by step towards the beak, from x 38 to 36.6 and 35.6, to make the bird look ahead.
 */
export const crow =
  line('M42 76V92M36 93H48M56 74V92M50 93H62', '#5B5566', 4) +
  path('M66 58L98 78C99 84 92 86 86 82L56 74Z', '#2B2838') +
  path('M22 30C24 16 36 8 48 12C62 16 64 30 70 42C80 60 68 80 48 80C28 80 20 62 26 46Z', '#45415A') +
  path('M70 42C80 60 68 80 48 80C38 80 31 76 27.6 70C50 76 64 62 62 28Q66 36 70 42Z', '#2B2838') +
  path('M27 42C38 36 54 38 63 30C66 36 70 44 70 48C54 56 38 54 25 52Q25 46 27 42Z', '#8C87A0') +
  path('M44 54C58 50 76 58 82 74C66 78 46 74 44 54Z', '#37334A') +
  path('M24 20L2 22C0 23 0 25 2 26L22 30Z', '#23202E') +
  path('M22 30L6 32C5 34 7 36 9 36L25 37Z', '#3D394C') +
  dot(38, 24, 5.4, '#FFFFFF') +
  dot(36.6, 24.4, 3.5, '#1C1926') +
  dot(35.6, 23, 1.2, '#FFFFFF') +
  line('M6 12L11 15M2 44L8 42', '#EBA234', 3);

/**
 * The shape is drawn around its own origin, and `place` goes unchanged into the transform
 * attribute. SVG applies the rightmost step first: the tip (0, 44) is scaled by .42, turned by 12
 * degrees and moved to about (74.2, 92.1), on the shadow.
 */
const kernel = (place: string) =>
  `<g transform="${place}">` +
  path('M-26 -38C-16 -43 -8 -40 0 -40C8 -40 16 -43 26 -38C42 -30 40 -4 28 16C20 30 10 40 0 44C-10 40 -20 30 -28 16C-40 -4 -42 -30 -26 -38Z', '#F8C440') +
  path('M26 -38C42 -30 40 -4 28 16C20 30 10 40 0 44C-6 41.6 -11 37.6 -15.6 32.8C12 24 28 -6 26 -38Z', '#E09A28') +
  path('M-17 31C-9 24 9 24 17 31C12 36.6 6 41.6 0 44C-6 41.6 -12 36.6 -17 31Z', '#FFF1CF') +
  line('M-26 -8C-28 -18 -27 -25 -22 -29', '#FFF3C9', 6) +
  '</g>';
/** One grain has come off its cob. */
export const grain =
  shadow(93, 40) +
  '<g transform="rotate(-52 42 44)">' +
  path('M-4 44C-2 26 22 20 48 22C74 24 88 34 90 44C88 54 74 64 48 66C22 68 -2 62 -4 44Z', '#E09A28') +
  [24, 33.4, 42.8, 52.2].flatMap((y, row) => [10, 20.5, 31, 41.5, 52, 62.5, 73].filter((_, column) => !(row % 3 === 0 && column === 6) && !(row === 1 && column === 4)).map((x) => box(x, y, 9, 8.4, 3.6, row < 2 ? '#FBD35F' : '#F8C440'))).join('') +
  path('M34 68C10 74 -14 62 -16 46C-4 52 10 50 34 68ZM34 20C10 14 -14 28 -16 44C-4 38 10 38 34 20Z', '#5B9A4B') + path('M34 20C10 14 -14 28 -16 44C-4 38 10 38 34 20Z', '#8FC56B') +
  '</g>' +
  kernel('translate(78 74) rotate(12) scale(.42)') +
  line('M55 72L49 69M60 57L56 51M76 50V43M94 55L98 50', '#EE8C66', 3);

/**
 * The order matters: the white layer takes only the first nine points, while the shade layer uses
 * all ten.
 */
const wool = [[24, 44], [36, 32], [52, 28], [68, 34], [78, 46], [76, 60], [62, 68], [46, 70], [30, 64], [22, 55]] as const;
/**
 * Shade tufts are larger and shifted down and right, so they show as a rim below the white ones.
 * The face follows the wool to lie over it.
 */
export const sheep =
  shadow(94, 38) +
  line('M34 70V90M46 72V90M60 72V90M70 68V90', '#4A4458', 7) +
  wool.map(([x, y]) => dot(x + 1.5, y + 2, 12, '#DDD6E4')).join('') +
  oval(51, 50, 30, 21, '#F7F3FA') +
  wool.slice(0, 9).map(([x, y]) => dot(x, y, 11, '#F7F3FA')).join('') +
  line('M58 44Q64 40 67 46M44 56Q50 52 53 58M62 58Q67 55 70 60', '#DDD6E4', 3) +
  path('M12 42L2 46Q2 53 12 51ZM36 42L45 47Q44 53 35 51Z', '#5D566E') +
  path('M10 44C10 34 38 34 38 44C39 58 34 70 24 70C14 70 9 58 10 44Z', '#5D566E') +
  path('M34 36.6Q38 39 38 44C39 58 34 70 24 70C32 62 35 50 34 36.6Z', '#4A4458') +
  [[15, 36], [24, 32], [33, 36]].map(([x, y]) => dot(x!, y!, 7, '#FFFFFF')).join('') +
  dot(18, 49, 3.4, '#FFFFFF') +
  dot(30, 49, 3.4, '#FFFFFF') +
  dot(18.5, 49.5, 2, '#1C1926') +
  dot(29.5, 49.5, 2, '#1C1926') +
  line('M21 61Q24 64 27 61', '#F2A7B5', 2.4);
