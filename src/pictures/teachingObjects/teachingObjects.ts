/*
 * Builds the things that lessons show, as SVG text around the origin. Small helpers make repeated
 * parts such as shadows, drops and pots, and constants join these into whole drawings when the
 * module loads, so a constant must stand above those that use it. teachingObjectBody looks a name
 * up among these drawings, then among the balls, and leaves other names to the shared object
 * pictures. teachingObjectSvg wraps the result as a picture of its own, while scenes place the
 * bare body.
 */
import { OBJECT_PICTURES } from '../objects/objectPictures';
import { objectAt } from '../objects/pictureSvg';
import { at, box, dot, line, oval, path } from '../shapes';
import { asha, childFigure, kabir } from './child';

const ink = '#315b55';
const green = '#6fae91';
const blue = '#69b5cc';
const deepBlue = '#4391ab';

/**
 * The width is half the length, as the line runs equally far to both sides.
 */
const ground = (width: number, y: number) => line(`M${-width} ${y}H${width}`, '#8c745f', 6);
const shadow = (y: number, width: number) => oval(0, y, width, 6, ink, 'opacity=".13"');
/**
 * At size 1 a drop reaches from 14 above its centre to 18 below. The water picture uses size 4 at
 * y = -10, so it spans -66 to 62.
 */
const drop = (x: number, y: number, size: number) => at(x, y, path('M0 -14C8 -3 11 2 11 7A11 11 0 0 1 -11 7C-11 2 -8 -3 0 -14Z', blue) + path('M2 -11C9 -2 11 2 11 7A11 11 0 0 1 -5 17C6 12 7 0 2 -11Z', deepBlue) + line('M-5 6q0 4 3 6', '#ffffff', 2.6), size);
const arrow = (d: string) => line(d, blue, 12);

/**
 * The outer scale also shrinks the distance: 55 units to each side become 37.4. That keeps two
 * leaping figures inside the frame of 160.
 */
const pair = (left: string, right: string) => at(0, 0, at(-55, 0, left) + at(55, 0, right), 0.68);
const children = pair(childFigure('leaping', asha), childFigure('leaping', kabir));
const reader = (look = asha) => childFigure('standing', look);

/**
 * The readers get this at half size, painted after the children, so it lies over the hands that
 * would hold it. Between two readers it covers their inner hands, at about 19 units from the
 * middle.
 */
const books =
  path('M-62 -32Q-30 -46 0 -30Q30 -46 62 -32V34Q30 20 0 36Q-30 20 -62 34Z', '#c98d5e') + path('M-56 -36Q-28 -48 0 -32V30Q-28 16 -56 27Z', '#f4e7be') + path('M56 -36Q28 -48 0 -32V30Q28 16 56 27Z', '#e6d5a0') +
  line('M-44 -22Q-28 -28 -12 -21M-44 -8Q-28 -14 -12 -7M-44 6Q-28 0 -12 7', ink, 4, 'opacity=".55"') + dot(28, -12, 9, green) + line('M14 8Q28 0 44 5', ink, 4, 'opacity=".55"');

/**
 * Teamwork paints this at half size, lowered by 40, so that its top edge at about y = 15 meets the
 * lifting hands at 17.
 */
const carton =
  shadow(50, 52) + path('M-50 -18L-2 -34L50 -20L4 0Z', '#a97c52') + path('M-50 -18L4 0V52L-46 32Q-50 30 -50 26Z', '#e0ba86') + path('M50 -20L4 0V52L46 30Q50 28 50 24Z', '#c29a66') +
  path('M-50 -18L4 0L-12 16L-66 -4Z', '#ecd0a4') + path('M50 -20L4 0L22 15L68 -6Z', '#d3ab78') + path('M-50 -18L-2 -34L-8 -50L-58 -32Z', '#d3ab78');

/**
 * The handle is drawn before the body, which hides its two ends.
 */
const mug = shadow(44, 40) + line('M34 -14Q62 -14 58 10Q54 28 32 24', '#d9a74c', 11) + path('M-40 -34H36L32 32Q31 44 18 44H-22Q-35 44 -36 32Z', '#f2c977') + path('M14 -34H36L32 32Q31 44 18 44H2Q18 10 14 -34Z', '#d9a74c') + oval(-2, -34, 38, 9, '#fff3d6') + oval(-2, -32, 31, 6, '#a8703f') + line('M-26 -14Q-27 4 -24 22', '#fff3d6', 6);

/**
 * The handle starts at -26, just below the bag's upper edge at -30, so the body painted over it
 * leaves no gap.
 */
const bag = shadow(50, 46) + line('M-18 -26Q-18 -54 0 -54T18 -26', '#a97c52', 8) + path('M-42 -30H42L48 40Q48 50 38 50H-38Q-48 50 -48 40Z', '#e6c382') + path('M22 -30H42L48 40Q48 50 38 50H14Q32 14 22 -30Z', '#cda25c') + path('M0 26C-16 14 -18 -2 -8 -6Q-2 -8 0 0Q2 -8 8 -6C18 -2 16 14 0 26Z', '#df807b');

/**
 * The coloured disc is smaller and moved to the upper left, so the shade shows 1.5 units wide at
 * the left but 7.5 at the right.
 */
const ball = (colour: string, shade: string) => shadow(50, 34) + dot(0, 0, 43, shade) + dot(-3, -4, 38.5, colour) + line('M-26 -31Q0 0 -24 34M26 -34Q2 0 28 32', '#ffffff99', 6) + oval(-15, -22, 8, 5, '#ffffff', 'opacity=".6" transform="rotate(-30 -15 -22)"');

/**
 * One arm pointing up, begun 8 units from the middle so that it can be turned about the origin.
 */
const arm = line('M0 -8V-54M0 -36L-13 -48M0 -36L13 -48', blue, 8);
/**
 * Six copies at steps of 60 degrees make the star, and the disc of radius 9 covers their inner
 * ends. The extra tips belong to the upright arms alone.
 */
const flake = [0, 60, 120, 180, 240, 300].map((turn) => `<g transform="rotate(${turn})">${arm}</g>`).join('') + dot(0, 0, 9, deepBlue) + line('M-11 -62L0 -70L11 -62M-11 62L0 70L11 62', deepBlue, 5);

/**
 * Each streak leans left as it falls: the middle one runs from (5, 22) to (-6, 52).
 */
const rain = path('M-40 6C-64 6 -68 -26 -46 -32C-46 -58 -10 -66 2 -46C22 -60 50 -46 46 -24C68 -20 64 6 44 6Z', '#bed7de') + path('M46 -24C68 -20 64 6 44 6H-40C-48 6 -54 2 -57 -4C-10 2 30 0 46 -24Z', '#9dbfc9') + [-34, 0, 34].map((x) => line(`M${x + 5} 22L${x - 6} 52`, blue, 8)).join('');

/**
 * Body and sleeves are one outline, and the shaded right side repeats its edge points, so a change
 * to one needs the same change in the other. The buttons sit at x = 9, beside the opening at 0.
 */
const coat =
  path('M-18 -56H18L44 -44L60 24Q60 32 52 33L42 34L36 -8V50Q36 58 28 58H-28Q-36 58 -36 50V-8L-42 34L-52 33Q-60 32 -60 24L-44 -44Z', '#e0a26e') + path('M18 -56L44 -44L60 24Q60 32 52 33L42 34L36 -8V50Q36 58 28 58H12Q28 0 18 -56Z', '#c98650') +
  line('M0 -36V56', '#a8683a', 4) + path('M-20 -58L0 -34L20 -58Q0 -66 -20 -58Z', '#fff3d6') + path('M-24 -56L-18 -62L0 -36L-16 -26ZM24 -56L18 -62L0 -36L16 -26Z', '#b9723f') + [-14, 8, 30].map((y) => dot(9, y, 4, '#fff3d6')).join('') + line('M-28 22H-14M14 26H28', '#a8683a', 4);

/**
 * The leaf goes between the frame and the ground line. The inside of the frame reaches 40 to each
 * side, so a leaf of 37 leaves a gap of 3.
 */
const doorway = (leaf: string) => box(-46, -66, 92, 130, 8, '#8fb9bc') + box(-40, -60, 80, 124, 4, '#c4e3e4') + leaf + ground(64, 66);
/**
 * Two panels, one above the other. At -26 with a width of 44 they end at 18, which leaves room for
 * the knob at 26.
 */
const panels = (x: number, width: number) => box(x, -48, width, 42, 5, '#cda065') + box(x, 6, width, 42, 5, '#cda065');
const closedDoor = doorway(box(-37, -57, 74, 121, 3, '#e1ba85') + panels(-26, 44) + dot(26, 4, 5.5, ink));
/**
 * The bright opening is painted first and the swung leaf over it. The leaf hangs at the left edge
 * and ends at x = 12 instead of 37, so sun and grass stay in view; its panels slant with it and
 * can't come from the upright helper.
 */
const openDoor = doorway(path('M-37 -57H37V64H-37Z', '#fff6dc') + dot(20, -22, 11, '#f5d781') + path('M-37 40Q0 22 37 38V64H-37Z', green) + path('M-37 -57L12 -44V76L-37 64Z', '#e1ba85') + path('M-28 -44L3 -36V8L-28 4ZM-28 14L3 19V60L-28 52Z', '#cda065') + dot(4, 14, 5.5, ink));

/**
 * The cut end is an oval centred at y = 3 and 29 high to each side, from -26 to 32, exactly the
 * height of the trunk whose left edge it covers.
 */
const logPicture =
  shadow(34, 62) + path('M-44 -26H46Q62 -20 62 4T46 32H-44Z', '#ba8c5f') + path('M-44 12Q10 20 61 8Q60 28 46 32H-44Z', '#946a42') + line('M-10 -12H30M-16 2H14M28 6H48M-6 20H24', '#8a5f3b', 4) + path('M20 -26Q18 -42 32 -46Q38 -36 34 -26Z', '#946a42') + oval(-44, 3, 18, 29, '#e9cfa6') + oval(-44, 3, 11, 19, '#d3ad7c') + oval(-44, 3, 5, 9, '#ba8c5f');

/**
 * The eyes mirror each other but their gleams don't: both shift to the upper left, as the light
 * comes from one side. For the dog, eyes at -14 and 14 get gleams at -15.6 and 12.4.
 */
const animalFace = (eyeX: number, eyeY: number) => [-1, 1].map((side) => dot(side * eyeX, eyeY, 5, '#2e2a3b') + dot(side * eyeX - 1.6, eyeY - 1.8, 1.7, '#ffffff')).join('');
/**
 * The ears hang over the sides of the head and so come after it; the tail comes first, behind the
 * body.
 */
const dog =
  shadow(60, 40) + line('M30 38Q58 34 54 10', '#c98d5e', 11) + path('M-28 -4C-36 30 -38 60 -24 60H24C38 60 36 30 28 -4Z', '#e0ae7a') + path('M-12 12Q0 4 12 12Q16 40 0 46Q-16 40 -12 12Z', '#fff3de') + line('M-13 34V56M13 34V56', '#e0ae7a', 15) + line('M-18 59H-8M8 59H18', '#fff3de', 9) +
  path('M0 -62C32 -62 40 -38 36 -18C32 4 16 10 0 10C-16 10 -32 4 -36 -18C-40 -38 -32 -62 0 -62Z', '#e0ae7a') + path('M-26 -58C-48 -62 -58 -34 -50 -10C-46 0 -34 -4 -32 -16C-30 -32 -30 -44 -26 -58ZM26 -58C48 -62 58 -34 50 -10C46 0 34 -4 32 -16C30 -32 30 -44 26 -58Z', '#a8703f') + oval(0, -8, 18, 14, '#fff3de') + animalFace(14, -29) + path('M-8 -17H8Q8 -8 0 -7Q-8 -8 -8 -17Z', '#2e2a3b') + line('M0 -7Q-3 0 -9 -1M0 -7Q3 0 9 -1', '#2e2a3b', 3) + line('M-20 9Q0 18 20 9', '#df5b50', 7) + dot(0, 16, 5, '#f2c977');
/**
 * Here the ears come before the head, which covers their lower corners. Their outline in the same
 * colour rounds the tips.
 */
const fox =
  shadow(60, 40) + path('M26 50C64 56 72 18 52 -2C50 16 30 22 24 34Z', '#e08346') + path('M52 -2C62 8 64 22 59 32Q48 22 46 12Q52 6 52 -2Z', '#fff3de') + path('M-26 -4C-34 30 -34 60 -22 60H22C34 60 34 30 26 -4Z', '#e08346') + path('M-13 8Q0 2 13 8Q14 38 0 46Q-14 38 -13 8Z', '#fff3de') + line('M-12 36V54M12 36V54', '#e08346', 13) + line('M-16 59H-8M8 59H16', '#5c3a2c', 9) +
  path('M-40 -68L-12 -48L-36 -24ZM40 -68L12 -48L36 -24Z', '#e08346', 'stroke="#e08346" stroke-width="7" stroke-linejoin="round"') + path('M-36 -60L-20 -48L-32 -36ZM36 -60L20 -48L32 -36Z', '#5c3a2c') + path('M0 -54C26 -54 42 -34 46 -12C30 -6 16 10 0 14C-16 10 -30 -6 -46 -12C-42 -34 -26 -54 0 -54Z', '#e08346') + path('M-46 -12C-34 -18 -16 -16 0 -4C16 -16 34 -18 46 -12C30 -6 16 10 0 14C-16 10 -30 -6 -46 -12Z', '#fff3de') + animalFace(17, -23) + path('M-7 2Q0 -3 7 2Q6 10 0 12Q-6 10 -7 2Z', '#2e2a3b');

/**
 * Each leaf is a full outline with one half painted again in another tone, and the curve through
 * the middle serves as its vein. Both start close to x = 0, where the stem ends.
 */
const twoLeaves = path('M0 -6C-10 -40 -44 -46 -58 -34C-54 -12 -28 2 0 -6Z', green) + path('M0 -6C-18 -14 -40 -24 -58 -34C-54 -12 -28 2 0 -6Z', '#4f9376') + path('M0 -14C6 -50 38 -60 56 -50C54 -26 30 -8 0 -14Z', '#84c2a4') + path('M0 -14C18 -24 38 -38 56 -50C54 -26 30 -8 0 -14Z', green);
const sprout = path('M-40 58Q0 30 40 58Z', '#a47a53') + ground(60, 59) + line('M0 46Q4 16 0 -12', '#4f9376', 9) + twoLeaves;
/**
 * The seed is turned by 18 degrees about its own origin and then lowered by 8, after the soil, so
 * it lies on top.
 */
const seed = path('M-54 30Q-28 20 -22 40Q0 48 22 40Q28 20 54 30V52H-54Z', '#c7a27c') + ground(62, 53) + at(0, 8, path('M2 -44C22 -26 28 -6 26 10C24 28 12 36 0 36C-14 36 -26 26 -26 8C-26 -10 -14 -30 2 -44Z', '#a47a53') + path('M2 -44C22 -26 28 -6 26 10C24 28 12 36 0 36C-5 36 -9 35 -13 32.500C12 22 16 -12 2 -44Z', '#7f5a38') + line('M-14 8Q-13 -8 -5 -18', '#dcb88e', 6), 1, 18);

/**
 * The marks come last because the soil's surface would cover them. That surface is 5 units
 * narrower than the rim at each side, which leaves the rim visible.
 */
const pot = (top: string, marks: string) => shadow(62, 40) + path('M-46 -10H46L36 52Q35 62 24 62H-24Q-35 62 -36 52Z', '#d3a184') + path('M22 -10H46L36 52Q35 62 24 62H6Q26 30 22 -10Z', '#b67f60') + box(-54, -26, 108, 24, 9, '#dfb196') + oval(0, -26, 47, 15, '#b67f60') + oval(0, -27, 42, 12, top) + marks;
const drySoil = pot('#bb9471', line('M-26 -31L-14 -25L-20 -18M-2 -38L2 -28L-4 -18M2 -28L16 -25M22 -34L28 -25', '#6f4c30', 3.4));
/**
 * Flat ovals are the wet spots on the surface; the drops hang above it.
 */
const wetSoil = pot('#745c48', [[-22, -29], [2, -23], [24, -30]].map(([x, y]) => oval(x!, y!, 8, 3.4, blue)).join('') + drop(-24, -54, 0.8) + drop(4, -62, 0.9) + drop(28, -50, 0.7));

/**
 * The road narrows from 132 units at the bottom to 60 at the top, and its dashes shorten from 14
 * to 10 for the same depth. The sides are stroked as two open lines, so no edge crosses the road.
 */
const puddle = path('M-30 -56H30L66 58H-66Z', '#dce4dc') + path('M-30 -56L-66 58M30 -56L66 58', 'none', 'stroke="#b9c7bf" stroke-width="6" stroke-linecap="round"') + line('M0 -48V-38M0 -24V-10', '#ffffff', 6) + path('M-40 30C-44 16 -20 14 -10 10C6 0 32 6 34 16C52 22 44 42 22 42C4 52 -34 48 -40 30Z', '#9fd2df', `stroke="${blue}" stroke-width="4"`) + line('M-22 28Q-6 20 12 24M0 36H18', '#ffffff', 4);

/**
 * The three bars are centred on y = -9, the middle of the bubble without its tail.
 */
const speech = path('M-48 -50H48Q64 -50 64 -34V16Q64 32 48 32H2L-26 58Q-30 60 -30 54L-28 32H-48Q-64 32 -64 16V-34Q-64 -50 -48 -50Z', '#e9dcc3') + path('M52 -49.600Q64 -47 64 -34V16Q64 32 48 32H2L-2 35Q54 20 52 -49.600Z', '#d8c6a4') + line('M-22 -20V2M22 -20V2', blue, 11) + line('M0 -32V14', blue, 11);

/**
 * The canopy hides the top of the shaft. Its lower edge has six scallops of 22 units, and the
 * coloured panels reuse the same points so that their edges match.
 */
const umbrella = line('M0 -44V46Q0 60 14 60T28 48', '#8a5f40', 7) + path('M-66 6C-64 -32 -34 -54 0 -54S64 -32 66 6Q54 -8 44 4Q32 -10 22 4Q11 -10 0 4Q-11 -10 -22 4Q-32 -10 -44 4Q-54 -8 -66 6Z', blue) + path('M0 -54C34 -54 64 -32 66 6Q54 -8 44 4C40 -24 22 -44 0 -54Z', deepBlue) + path('M0 -54C-12 -42 -20 -20 -22 4Q-11 -10 0 4Q11 -10 22 4C20 -20 12 -42 0 -54Z', '#a8d8e6') + line('M0 -54V-64', '#8a5f40', 6);

/**
 * The hull comes after the mast and sails and covers the mast's foot.
 */
const boat = path('M-70 46Q-50 38 -30 46T10 46T50 46T72 44V62H-70Z', '#9fd2df') + line('M2 28V-62', '#8a5f40', 6) + path('M-4 -56Q-44 -16 -48 14H-4Z', '#e4c686') + path('M10 -46Q44 -14 46 14H10Z', '#f2ddaa') + path('M-62 20H62Q52 50 30 50H-32Q-52 50 -62 20Z', '#c39269') + path('M62 20Q52 50 30 50H-32Q-42 50 -49 43Q20 46 34 20Z', '#a3744c') + line('M-60 60Q-44 52 -28 60T4 60T36 60T64 58', '#ffffff', 4);

/**
 * The light fans out from the lamp at the left, so the shadow is larger than the box that casts
 * it: 92 units high against 40.
 */
const shadowPlay = box(-70, -62, 140, 124, 10, '#dae3de') + path('M-50 4L70 -62V62Z', '#fbf1cf') + path('M16 -44H60V48H16Z', '#53665f') + box(-16, -18, 34, 40, 4, '#b78f68') + path('M6 -18H14Q18 -18 18 -14V18Q18 22 14 22H2Z', '#93704c') + dot(-52, 4, 17, '#f5d781') + oval(-57, -2, 5, 4, '#ffffff', 'opacity=".8"') + ground(66, 62);

const distance = at(-52, 0, reader(), 0.65) + arrow('M-62 62H58M42 50L58 62L42 74') + at(55, -35, objectAt('house', 0, 0), 0.45);

/**
 * The flower is a whole SVG document, so it is nested with a position and size written into its
 * first tag, not moved by a group. Without a flower in the map, loading this module would fail.
 */
const flowerPicture = OBJECT_PICTURES.get('flower')!.replace('<svg ', '<svg x="-52" y="-58" width="104" height="104" ');

/**
 * Drawings must stay within 80 units of the origin or the frame cuts them off. Scenes are tighter:
 * three things get 120 units each at scale 0.72, so one wider than about 166 would run into its
 * neighbour. In teamwork the second child is mirrored so that both reach inwards to the carton.
 */
const drawings: Readonly<Record<string, string>> = {
  child: reader(),
  run: childFigure('leaping', kabir),
  jump: childFigure('leaping'),
  children,
  'children-play': children,
  'reading-child': reader() + at(0, 8, books, 0.5),
  'reading-children': pair(reader(), reader(kabir)) + at(0, 8, books, 0.5),
  teamwork: pair(childFigure('lifting', asha), `<g transform="scale(-1 1)">${childFigure('lifting', kabir)}</g>`) + at(0, 40, carton, 0.5),
  distance,
  flower: `<g data-object="flower">${flowerPicture}</g>`,
  shadow: shadowPlay,
  boat,
  umbrella,
  cup: mug,
  cups: at(-29, 0, mug, 0.65) + at(29, 0, mug, 0.65),
  cold: flake,
  rain,
  coat,
  'open-door': openDoor,
  'closed-door': closedDoor,
  log: logPicture,
  dog: `<g data-animal="dog">${dog}</g>`,
  fox: `<g data-animal="fox">${fox}</g>`,
  books,
  box: carton,
  seed,
  sprout,
  'water-plant': sprout + drop(-46, 24, 1) + drop(46, 20, 1),
  'dry-soil': drySoil,
  'wet-soil': wetSoil,
  puddle,
  'wet-road': puddle,
  speech,
  'up-down': arrow('M-28 48V-48M-48 -28L-28 -50L-8 -28') + arrow('M28 -48V48M8 28L28 50L48 28'),
  bags: at(-45, 20, bag, 0.6) + at(0, -28, bag, 0.6) + at(45, 20, bag, 0.6),
  cats: at(-35, 0, objectAt('cat', 0, 0), 0.65) + at(35, 0, objectAt('cat', 0, 0), 0.65),
  water: drop(0, -10, 4),
};

/** One thing of a scene, about 130 units across, around the origin. */
export function teachingObjectBody(name: string) {
  // Checking own keys keeps a name such as "constructor" from finding what objects inherit. A
  // drawing here wins over an object picture of the same name.
  if (Object.hasOwn(drawings, name)) return drawings[name]!;
  // Names ending in "-ball" share one drawing: green-ball gets the green tones and the others the
  // red ones.
  if (name.endsWith('-ball')) return name === 'green-ball' ? ball(green, '#4f9376') : ball('#df807b', '#bd5c5a');
  return objectAt(name, 0, 0);
}

/**
 * The frame runs from -80 to 80 both ways, which puts the origin of the body in its middle.
 */
export const teachingObjectSvg = (name: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-80 -80 160 160">${teachingObjectBody(name)}</svg>`;
