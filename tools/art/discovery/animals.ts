/** Animals where they live, with the right number of legs. */
import { inks } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { curledCat } from '../activities/street';
import { at, cloud, each, inside, leaf, shadow } from '../shapes';
import { around, places, ribbon, type Point } from '../stories/pen';
import { bush, dark, fade, flower, ground, high, hut, neem, ripples, scatter, stone, sun, tree, tuft, wide } from './kit';
import { pad } from './lands';

/**
 * Builds scenes with animals as strings of SVG. Each helper draws its animal around an origin of
 * its own, and `at` then places, scales and turns it, so one body serves for parent and young, or
 * for two animals facing each other. Within a scene the strings are joined from back to front, and
 * whatever comes later in the sum covers what came before, so the order of the terms is part of
 * the picture. The still scenes are put together once, when the module loads, while sparrowsAtBowl
 * works out a new picture for the moment it is given. The greens are renamed on the way in because
 * `leaf` is also the name of an imported shape.
 */
const { honey, rose, cream, sky, earth, leaf: green, violet } = inks;
/**
 * Near-black for pupils, for the dog's nose and mouth and for the kitten's mouth. The cock
 * sparrow's bib has the same value written out in place, so a change here doesn't reach it.
 */
const night = '#2E2A3B';
/**
 * One number scales both ways alike. A pair gives width and height separately, and a negative
 * width mirrors the animal: the hen sparrow at [-0.78, 0.78] looks left although sparrowBird is
 * drawn looking right.
 */
type Size = number | readonly [number, number];

/**
 * The glint moves and grows with the radius, so it stays within the pupil at any size. With r = 10
 * it sits 3 to the left and 3.5 up with a radius of 3.4, which reaches about 8 from the centre. In
 * a mirrored animal the glint changes sides with everything else. The frog doesn't use this, as
 * its pupils are wide ovals on yellow.
 */
const eye = (x: number, y: number, r: number) => dot(x, y, r, night) + dot(x - r * 0.3, y - r * 0.35, r * 0.34, '#FFFFFF');

/**
 * Each row gives its height and the stretch it covers, with one arc for every full 20 units. The
 * fish's first row, from -60 to 70, is 130 long and gets 6 arcs, starting at -60, -40 and so on up
 * to 40. Odd rows start 10 further along, so their arcs fall between those of the row above. A
 * stretch shorter than 20 gets none.
 */
const scales = (rows: readonly (readonly [y: number, from: number, to: number])[], tone: string) => rows.map(([y, from, to], row) => Array.from({ length: Math.floor((to - from) / 20) }, (_, i) => line(`M${from + i * 20 + (row % 2) * 10} ${y - 8}q9 8 0 16`, tone, 2.6)).join('')).join('');
/**
 * The outline runs from the root of the tail over the back to the nose and returns along the
 * belly. It is used twice in rohu, once as the painted body and once as the shape that holds in
 * the back, the scales and the head, so both follow when a point is moved.
 */
const fishShape = around([-150, 0], [-96, -44], [0, -70], [90, -52], [150, -8, 0.6], [152, 8, 0.6], [90, 48], [0, 64], [-96, 40]);
/**
 * Tail and fins come first so that the body covers their roots. Within the outline the order
 * matters too: back colour, then scales, then the back and belly colours once more from x 92 on,
 * which wipes the scales off the head. The gill line, side fin, eye and mouth go on top of that.
 * From tail to nose it is about 376 units, so 1.05 gives a fish some 395 wide and 0.22 a little
 * one of about 83. It swims to the right, and `turn` tilts it.
 */
const rohu = (x: number, y: number, size: Size, back: string, belly: string, fin: string, turn = 0) =>
  at(x, y, path('M-140 0L-214 -58Q-228 -62 -224 -46Q-206 0 -224 46Q-228 62 -214 58Z', fin) + line('M-160 -8L-206 -40M-164 0H-208M-160 8L-206 40', '#FFFFFF', 3, 'opacity=".4"') + path('M-40 -62Q-20 -110 36 -104Q40 -84 60 -58Z', fin) + path('M-30 58Q-44 92 -14 96Q6 80 10 60Z', fin) + path('M-104 40Q-116 66 -90 66Q-72 54 -70 46Z', fin) +
    path(fishShape, belly) + inside(path(fishShape, '#000'), path('M-170 -90H170V-4Q60 10 -170 0Z', back) + scales([[-36, -60, 70], [-18, -100, 80], [0, -120, 80], [18, -100, 80], [36, -60, 60]], '#FFFFFF8C') + path('M92 -80H180V80H92Q116 0 92 -80Z', back) + path('M92 4H180V80H92Q104 40 104 4Z', belly)) + line('M92 -42Q114 0 92 40', '#00000026', 5) + path('M70 8Q34 6 22 34Q54 40 74 22Z', fin) + eye(122, -12, 9) + line('M152 10Q142 18 132 15', '#00000059', 4), size, turn);
/**
 * Three blades rise from y 0 to -150, -110 and -84, so `foot` is where the plant stands and it
 * stays rooted at any size. At size 1.2 the tallest is 180 high. `tone` colours only that middle
 * blade; the two at the sides keep their own greens and are painted over it.
 */
const weed = (x: number, foot: number, size: number, tone = green[2]) => at(x, foot, path(ribbon([0, 0, 8], [14, -50, 9], [-8, -100, 8], [10, -150, 4]), tone) + path(ribbon([-24, 0, 7], [-34, -36, 8], [-18, -76, 7], [-30, -110, 3]), '#3F8550') + path(ribbon([26, 0, 7], [40, -40, 7], [24, -84, 3]), '#7CBF62'), size);
/** A rohu under the lotus leaves, its little ones behind it. */
const fish =
  ground(wide, high, '#8FD6E2', '#2F7FA6') + path('M0 0H690V26Q600 40 510 26T330 26T150 26T0 30Z', '#D4F1F2', 'opacity=".8"') + path('M90 0H170L90 460H-60ZM320 0H360L330 460H230ZM540 0H630L690 300V460H600Z', '#FFFFFF', 'opacity=".1"') + at(560, 26, line('M0 0Q20 90 -6 220T10 440', '#5B9A4B', 5) + pad(0, 0, 1.2)) + pad(150, 22, 1) + line('M150 24Q130 160 156 400', '#5B9A4B', 4) +
  path('M0 400Q170 366 340 396T690 384V460H0Z', '#D9B98A') + path('M0 432Q200 404 400 430T690 420V460H0Z', '#C29A66') + stone(90, 420, 0.9) + stone(620, 420, 1.1) + stone(560, 432, 0.6) + weed(50, 420, 1) + weed(500, 426, 0.9) + weed(660, 420, 1.2) +
  rohu(360, 216, 1.05, '#7C8FA6', '#E6EAEE', '#D98A6E') + rohu(130, 330, 0.3, '#8FA2B8', '#F1F4F6', '#E5A68F', -8) + rohu(210, 362, 0.24, '#8FA2B8', '#F1F4F6', '#E5A68F', 4) + rohu(76, 276, 0.22, '#8FA2B8', '#F1F4F6', '#E5A68F') + each([[560, 190, 8], [580, 160, 5], [572, 120, 10], [596, 84, 6], [240, 300, 4], [250, 280, 6]], ([x, y, r]) => dot(x, y, r, '#FFFFFF', 'opacity=".55"'));

/** The cock has a black bib and a grey cap; the hen is brown all over. */
const sparrowBird = (x: number, y: number, size: Size, hen = false, turn = 0, legs = true) =>
  at(x, y,
    (legs ? line('M4 62L-2 96M30 62L34 96M-2 96L-18 100M-2 96L14 100M-2 96L-4 104M34 96L18 100M34 96L50 100', '#C98D6E', 5) : '') + path('M-70 6L-156 30Q-164 38 -152 46L-60 40Z', '#6F4A33') + line('M-146 38L-76 24', '#A87850', 4) +
      path('M-86 16C-80 -40 -30 -62 24 -62C72 -62 96 -24 84 16C74 58 30 74 -10 68C-50 62 -84 48 -86 16Z', hen ? '#E6D3B8' : '#E3DED6') + path('M84 16C74 58 30 74 -10 68C-40 64 -66 54 -78 36Q0 62 84 16Z', hen ? '#D2BA98' : '#CCC5BB') +
      path('M-106 40C-84 -34 -24 -56 30 -34C38 0 4 34 -44 42Q-76 48 -106 40Z', '#A8683A') + path('M-106 40C-92 0 -60 -26 -24 -38Q-6 -12 -44 42Q-76 48 -106 40Z', '#8A5230') + line('M-20 -32Q8 -26 24 -10', '#FFFFFF', 8) + line('M-84 30L-40 2M-66 36L-18 6M-44 36L2 6', '#5C3A28', 5) +
      inside(dot(66, -60, 42, '#000'), dot(66, -60, 42, hen ? '#C9A57C' : '#F6F2EA') + (hen ? path('M24 -102H110V-74Q60 -82 24 -60Z', '#A98258') + line('M70 -74Q44 -74 26 -58', '#F2E0C4', 7) : path('M24 -104H112V-76Q80 -84 52 -76Q30 -70 20 -30Z', '#8F8C92') + path('M76 -78Q44 -84 22 -56L18 0Q40 -30 46 -56Q60 -68 78 -66Z', '#9C5430') + path('M84 -62H112V-10H66Q74 -40 84 -62Z', '#2E2A3B'))) +
      path('M102 -72L134 -58Q136 -54 130 -52L102 -46Z', hen ? '#A98A66' : '#3A3440') + line('M104 -58L128 -56', '#00000040', 2.4) + eye(80, -70, 6.5),
    size, turn);
/**
 * The birds come last so that their toes lie on the branch and not behind it. The toes are about
 * 100 below a bird's origin: 222 + 100 × 1.02 gives 324 for the cock and 244 + 100 × 0.78 gives
 * 322 for the hen, both within the thickness of the branch. Whoever moves or resizes a bird, or
 * bends the branch, has to work this out again. The hen is mirrored so that the two look at each
 * other.
 */
const sparrow =
  ground(wide, high, '#BFE5F4', '#FDF3DC') + sun(600, 80, 30) + cloud(110, 80, 1) + path('M0 230Q60 150 150 96T330 20', 'none', 'stroke="#8F5D35" stroke-width="9" stroke-linecap="round"') + each([[30, 196, 150], [40, 178, 20], [88, 140, 160], [100, 126, 30], [150, 98, 150], [170, 86, 40], [220, 68, 170], [240, 56, 30], [290, 40, 160], [310, 28, 60]], ([x, y, turn]) => leaf(x, y, 66, '#8FC56B', '#6BA750', turn)) + hut(560, 400, 1.7, '#F6D9B8', '#C9674A') + path('M0 392Q340 360 690 392V460H0Z', '#9CCB78') +
  path(ribbon([-20, 330, 17], [180, 322, 14], [420, 338, 12], [720, 312, 9]), earth[2]) + line('M20 322Q200 312 420 328', '#C29A66', 5) + each([[60, 326, -40], [110, 330, 150], [540, 322, -30], [600, 326, 160], [640, 314, -50], [480, 340, 170]], ([x, y, turn]) => leaf(x, y, 52, green[1], green[2], turn)) +
  sparrowBird(254, 222, 1.02) + sparrowBird(500, 244, [-0.78, 0.78], true);

/** How low a head is that drinks again and again. */
const sip = (moment: number) => Math.sin(moment * Math.PI * 4) ** 2;

/** Three of them at the water bowl, at a moment of their film from 0 to 1. It ends as it begins. */
export const sparrowsAtBowl = (moment: number) =>
  ground(640, 360, '#FCE3B8', '#FFF6E2') + each([[70], [570]], ([x]) => box(x - 26, 0, 52, 270, 8, cream[0]) + box(x + 8, 0, 18, 270, 6, cream[2])) + path('M110 0H530V150Q440 130 320 146T110 140Z', '#BFE5F4') + path('M110 110Q220 80 320 100T530 96V230H110Z', '#9CCB78') + tree(200, 160, 0.6) + tree(470, 160, 0.5, dark) + box(0, 226, 640, 140, 0, '#D9825B') + box(0, 218, 640, 16, 3, '#E9A37F') + line('M0 292H640M120 234V292M330 234V292M540 234V292M220 292V360M440 292V360', '#C26B47', 4) +
  at(334, 286, shadow(0, 4, 106) + path('M-104 -36H104Q96 4 60 6H-60Q-96 4 -104 -36Z', '#B9603F') + path('M64 -36H104Q96 4 60 6H20Q60 -6 64 -36Z', '#9A4C31') + oval(0, -36, 104, 20, '#D9825B') + oval(0, -34, 90, 15, sky[1]) + ripples([[-10, -34, 60], [30, -28, 40]], '#FFFFFF', 3)) +
  sparrowBird(170, 226, 0.72, false, 16 + 16 * sip(moment)) + sparrowBird(498, 228, [-0.66, 0.66], true, -4 - 18 * sip(moment * 0.5)) + each([[80, 320], [110, 334], [140, 318], [210, 334], [540, 330], [570, 318]], ([x, y]) => oval(x, y, 5, 3, '#F5D58A')) + at(330 + 36 * Math.sin(moment * Math.PI * 2), 90 + 8 * Math.sin(moment * Math.PI * 6), at(0, 0, path('M-10 6Q-60 -60 -110 -50Q-86 -6 -20 26Z', '#A8683A') + path('M-6 4Q10 -70 62 -84Q58 -26 24 16Z', '#8A5230'), [1, 0.1 + 0.9 * Math.cos(moment * Math.PI * 40)]) + path('M-50 26C-40 -4 10 -14 44 0C40 26 0 42 -50 26Z', '#E3DED6') + path('M-44 22L-92 36L-50 34Z', '#6F4A33') + dot(52, -4, 18, '#F6F2EA') + path('M36 -14Q50 -30 68 -12Q52 -14 40 4Z', '#8F8C92') + path('M58 2Q64 12 54 14Q46 10 48 4Z', '#2E2A3B') + path('M68 -10L86 -2L68 4Z', '#3A3440') + eye(56, -7, 3.2), 0.95, -12);

/** Monsoon: it sits on a leaf and its throat swells. The round patches behind its eyes are its ears. */
const frog =
  ground(wide, high, '#9CC9D2', '#5FA9B0') + scatter(40, 3, (x, y) => line(`M${x * 690} ${y * 250}l-5 24`, '#E6F6F7', 3.4, 'opacity=".7"')) + path('M0 130Q160 80 340 116T690 100V230H0Z', '#6FAE6A') + bush(80, 190, 1.2, dark) + bush(620, 186, 1.1, dark) + fade('M0 196Q340 176 690 200V460H0Z', '#7CC3CB', '#2F7F96') + ripples([[110, 250, 80], [600, 260, 90], [80, 420, 90], [620, 430, 110], [420, 230, 60]]) + each([[150, 300], [590, 330], [240, 232]], ([x, y]) => oval(x, y, 30, 8, '#FFFFFF00', 'stroke="#E6F6F7" stroke-width="3" opacity=".8"')) +
  pad(340, 386, 5.6, '#6BB35E', '#3F8550') + pad(54, 286, 0.9) + pad(640, 270, 0.9) +
  at(340, 340, shadow(0, 30, 170, 20) +
    path('M-70 -20C-150 -60 -190 0 -150 34Q-176 44 -186 58Q-140 66 -90 52ZM70 -20C150 -60 190 0 150 34Q176 44 186 58Q140 66 90 52Z', '#6E9C3C') + line('M-132 -2Q-150 18 -132 36M132 -2Q150 18 132 36', '#557F2C', 6) +
    path('M0 -150C70 -150 112 -104 112 -40C114 26 70 54 0 54S-114 26 -112 -40C-112 -104 -70 -150 0 -150Z', '#8DBB4A') + path('M52 -140C92 -120 112 -86 112 -40C114 26 70 54 0 54Q96 10 52 -140Z', '#6E9C3C', 'opacity=".7"') + path('M-82 -40Q0 -10 82 -40Q88 44 0 48T-82 -40Z', '#F4EFC0') + oval(0, -12, 58, 30, '#FBF8DC') +
    dot(-58, -146, 34, '#8DBB4A') + dot(58, -146, 34, '#7FAE40') + dot(-58, -148, 23, '#FBD667') + dot(58, -148, 23, '#FBD667') + oval(-56, -148, 14, 11, night) + oval(56, -148, 14, 11, night) + dot(-61, -152, 4, '#FFFFFF') + dot(51, -152, 4, '#FFFFFF') + line('M-68 -66Q0 -34 68 -66', '#4F7326', 7) + dot(-12, -106, 4, '#4F7326') + dot(12, -106, 4, '#4F7326') + line('M0 -130V-118', '#C9DE8F', 6) + each([[-78], [78]], ([x]) => oval(x, -92, 17, 20, '#4F7326') + oval(x, -92, 13, 16, '#B08A45')) + each([[-84, -30, 8], [-94, -60, 6], [88, -24, 8], [96, -54, 6], [-30, -122, 5], [34, -120, 5]], ([x, y, r]) => dot(x, y, r, '#557F2C')) +
    line('M-56 20Q-60 44 -50 56M56 20Q60 44 50 56', '#7FAE40', 22) + each([[-50], [50]], ([x]) => line(`M${x} 58L${x - 26} 66M${x} 58L${x - 8} 72M${x} 58L${x + 12} 72M${x} 58L${x + 28} 66`, '#7FAE40', 9)), 1.3) + at(580, 120, line('M-30 10L30 -12', '#C3473D', 6) + path('M2 0Q-28 -44 -40 -22Q-26 2 2 0ZM8 -2Q10 -50 34 -38Q36 -14 8 -2Z', '#FFFFFF', 'opacity=".85"') + dot(33, -13, 7, '#C3473D'));

/** Head, chest, belly; all six legs grow from the chest. */
const antBody = (x: number, y: number, size: Size, load = '', turn = 0) =>
  at(x, y,
    line('M-6 6L-46 34L-74 92M14 10L18 46L2 98M30 4L74 30L92 90', '#5A2A1C', 9) + line('M-74 92l-14 4M2 98l-13 5M92 90l14 4', '#5A2A1C', 7) +
      path('M-58 -6C-74 -56 -150 -62 -176 -14C-186 20 -152 48 -112 40Q-66 32 -58 -6Z', '#8C4128') + path('M-58 -6C-66 32 -104 44 -136 38C-90 30 -72 -6 -74 -36Q-62 -22 -58 -6Z', '#6C2E1B') + line('M-112 -42Q-132 -6 -112 36M-140 -38Q-160 -8 -142 30', '#6C2E1B', 5) + oval(-128, -28, 16, 8, '#C27A58', 'transform="rotate(-18 -128 -28)"') + dot(-50, -8, 12, '#8C4128') +
      oval(10, -10, 50, 29, '#8C4128') + path('M58 -2Q40 24 4 19Q40 8 50 -24Q60 -14 58 -2Z', '#6C2E1B') + oval(-4, -22, 18, 7, '#C27A58') +
      path('M52 -22C58 -70 118 -78 138 -40C148 -10 124 16 96 14Q54 10 52 -22Z', '#9C4B30') + path('M138 -40C148 -10 124 16 96 14Q80 12 70 6Q118 4 124 -58Q134 -50 138 -40Z', '#7A3822') + line('M104 -60Q104 -104 136 -116L176 -96M118 -54Q128 -92 158 -92L194 -66', '#5A2A1C', 7) + path('M126 2Q156 4 158 22Q144 24 118 14ZM112 10Q132 26 124 40Q110 34 102 14Z', '#5A2A1C') + eye(108, -32, 9) + load +
      line('M-2 8L-28 54L-40 106M18 10L34 52L30 110M34 4L60 42L64 108', '#7A3822', 10) + line('M-40 106l-15 4M30 110l15 4M64 108l16 3', '#7A3822', 8),
    size, turn);
/**
 * Three faces meet at the corner (6, -4), lightest on top and darkest on the right, which makes
 * the lump look solid. The offset is measured in the ant's own units and puts the lump before its
 * jaws. As antBody's `load` it is scaled with the ant: at 1.12 and from 286, 282 it lands near
 * 470, 295.
 */
const sugar = at(164, 12, path('M-30 -22L4 -36L38 -20L6 -4Z', '#FFFFFF') + path('M-30 -22L6 -4V36L-28 18Z', '#E6EAF2') + path('M38 -20L6 -4V36L38 18Z', '#CBD2E0'));
/**
 * Distance is made by size and order. The tufts are set at y 250 to 266 but painted before the
 * sand, whose edge is at about 226 to 240, so the sand hides their feet. Grains grow from 6 by 3
 * at the back towards 12 by 6 in front and turn darker in the nearer half. The far ants grow from
 * 0.15 to 0.21 as they come down the slope and carry nothing. antBody draws no shadow, so the
 * large ant's is laid down before it.
 */
const ant =
  ground(wide, 260, '#D6EEF3', '#F6F8E6') + scatter(18, 9, (x, _, i) => tuft(x * 700, 250 + (i % 3) * 8, 1.6 + (i % 4) * 0.5, i % 2 ? '#7CBF62' : green[2])) + fade('M0 236Q340 214 690 240V460H0Z', '#E0B98A', '#C08F5E') + scatter(34, 21, (x, y) => oval(x * 690, 270 + y * 180, 6 + y * 6, 3 + y * 3, y > 0.5 ? '#AE7D4E' : '#EFD2AA')) +
  at(610, 262, path('M-86 10Q-40 -60 0 -62Q44 -60 90 10Z', '#B98553') + path('M20 -60Q54 -40 90 10H40Q50 -20 20 -60Z', '#97683E') + oval(-4, -46, 17, 8, '#5A3A24')) + each([[650, 300, 0.15], [590, 316, 0.18], [520, 336, 0.21]], ([x, y, size]) => antBody(x, y, size)) +
  oval(286, 400, 190, 16, '#7A5030', 'opacity=".3"') + antBody(286, 282, 1.12, sugar) + each([[570, 400], [610, 420], [640, 396]], ([x, y]) => at(x, y, path('M-14 -8L2 -16L16 -8L2 0Z', '#FFFFFF') + path('M-14 -8L2 0V16L-13 8ZM16 -8L2 0V16L16 8Z', '#DCE2EC')));

/**
 * The middle line of the body, from the tip of the tail to the neck. The direction counts, because
 * bodyHalf makes the low indexes thin. The last point, 470, 92, ends under the head, which the
 * snake scene places by itself at 478, 84, so the two must be moved together.
 */
const coil: readonly Point[] = [[76, 392], [170, 412], [330, 416], [500, 398], [560, 346], [480, 306], [330, 316], [206, 306], [196, 254], [290, 226], [410, 232], [468, 190], [444, 130], [470, 92]];
/**
 * The points along the coil, each with x, y and the turn of the body there. Their index serves as
 * the distance from the tail, so the limits 26 and 108 in bodyHalf and the default of 30 in
 * snakeBand belong to the 120 asked for here. Changing this number alone would shift where the
 * body grows thick and where the bands end.
 */
const wayOfSnake = places(coil, 120);
/**
 * Half the thickness at an index. It grows from 5 at the tail tip by 0.85 a step, giving 13.5 at
 * 10 and 26.25 at 25, then stays at 27 up to 108. From there it loses half a unit a step towards
 * the neck, so 118 gives 22. The pieces meet without a visible jump.
 */
const bodyHalf = (i: number) => (i < 26 ? 5 + i * 0.85 : i > 108 ? 27 - (i - 108) * 0.5 : 27);
/**
 * Takes every fourth point, so 30 of them reach index 116; the shadow asks for 25 and stops at 96,
 * leaving the stretch before the head without one. `grow` changes the half thickness, never below
 * 1.5, and `lower` shifts the band down. On a level stretch the dark band reaches 27 + 3 = 30
 * below the middle line and the light one 24 - 2 = 22, so 8 units of dark show underneath. Above,
 * the light band reaches 26 and the dark only 24, so no dark shows there.
 */
const snakeBand = (grow: number, lower: number, until = 30) => ribbon(...wayOfSnake.filter((_, i) => i % 4 === 0).slice(0, until).map(({ x, y }, i) => [x, y + lower, Math.max(1.5, bodyHalf(i * 4) + grow)] as const));
/** The scales across the body at one place. */
function scaleRow({ x, y, turn }: (typeof wayOfSnake)[number], index: number) {
  // The index has to be that of the full list of points, not of the thinned one in snakeBand, or
  // the scales would not fit the thickness. The outermost row reaches 0.62 + 0.2 of this half,
  // about 22 of 27, and so stays within the light band's 24.
  const half = bodyHalf(index);
  // Offsets across the body as fractions of its half thickness. The thin tip, indexes 0 to 4, has
  // no scales; from 5, where the half is 9.25, there are two rows, and from 13, where it is 16.05,
  // there are four. The narrowing at the neck stays above 16, so four rows go on up to the head.
  const rows = half > 16 ? [-0.62, -0.22, 0.18, 0.56] : half > 9 ? [-0.4, 0.2] : [];
  // A diamond 12 long and 0.4 of the half thickness high, so scales shrink towards the tail. Odd
  // rows sit 5 further along, which makes them interlock. The dark scale moves back by one row
  // with each index: at 20 it is row 0, at 19 row 1, and so dark slanting lines run over the body.
  // Otherwise the first two rows are light and the others dull.
  const scale = (row: number, place: number) => path(`M-6 0L0 ${-half * 0.2}L6 0L0 ${half * 0.2}Z`, (index + place) % 5 === 0 ? '#5F4420' : place < 2 ? '#E6CB85' : '#A98439', `transform="translate(${(place % 2) * 5} ${half * row})"`);
  // Turning the group as the body turns makes x run along the snake and y across it, so the same
  // row offsets hold round every bend.
  return at(x, y - 1, rows.map(scale).join(''), 1, turn);
}
/** A rat snake in the sun: dry scales from nose to tail, and not one leg. */
const snake =
  ground(wide, 240, '#CDEBF3', '#F7F8E4') + cloud(120, 60, 0.9) + tree(620, 214, 0.9) + path('M0 186Q180 150 360 178T690 170V460H0Z', '#B9DB9A') + bush(60, 206, 0.9) + path('M0 226Q340 196 690 226V460H0Z', '#E3C795') + scatter(26, 17, (x, y) => oval(x * 690, 250 + y * 200, 7, 3, '#CDAA72')) + stone(620, 300, 1.3) + stone(70, 330, 0.9) + stone(660, 420, 0.7) +
  path(snakeBand(0, 24, 25), '#7A5A34', 'opacity=".25"') + path(snakeBand(0, 3), '#8C6B32') + path(snakeBand(-3, -2), '#C9A552') + wayOfSnake.map(scaleRow).join('') +
  at(478, 84, line('M66 -2Q84 -4 92 2L108 -6M92 2L108 12', '#C93A52', 4) + path('M-34 22C-42 -10 -18 -36 14 -34C46 -32 74 -16 74 0C72 16 40 26 8 30Q-24 34 -34 22Z', '#C9A552') + path('M74 0C72 16 40 26 8 30Q-24 34 -34 22Q20 24 74 0Z', '#F0DDA8') + line('M-30 18Q26 18 70 2', '#8C6B32', 4) + eye(30, -12, 8.5) + dot(62, -8, 2.6, '#8C6B32') + line('M-20 -12Q-10 -24 4 -26', '#E6CB85', 5)) + tuft(150, 450, 1.2) + tuft(560, 450, 1.1) + tuft(330, 456, 0.9);

/**
 * `foot` is the ground line and the body rises from it to about -262 at the ears, so at 0.98 the
 * rabbit is some 257 high. The tail comes before the body, which covers half of it, and the ears
 * before the head, which hides their roots. The front legs come near the end, over the chest.
 * `belly` also colours the tail, the muzzle and the paws, and `shade` the far ear. It looks to the
 * right until a negative width mirrors it.
 */
export const rabbitBody = (x: number, foot: number, size: Size, tone: string, shade: string, belly: string) =>
  at(x, foot, shadow(0, 2, 110) + dot(-108, -46, 24, belly) + path('M-112 -30C-120 -100 -60 -138 0 -128C52 -120 74 -86 70 -44C68 -14 50 0 20 0H-74Q-108 0 -112 -30Z', tone) + path('M-100 -12C-40 -2 50 -30 70 -60C72 -20 56 0 20 0H-74Q-94 0 -100 -12Z', shade, 'opacity=".6"') + path('M-88 -4C-100 -60 -50 -90 -16 -66C10 -44 0 -8 -30 -2Z', shade, 'opacity=".45"') + box(-88, -14, 76, 16, 8, tone) +
    path('M48 -160C20 -190 10 -250 30 -262C54 -262 70 -206 68 -166Z', shade) + path('M70 -160C60 -200 70 -258 92 -262C112 -250 104 -192 92 -156Z', tone) + path('M76 -166C70 -200 78 -240 90 -246C100 -234 96 -194 86 -164Z', rose[1]) + path('M30 -112C30 -152 60 -172 92 -164C122 -158 138 -130 130 -106C122 -84 92 -76 66 -80Q34 -86 30 -112Z', tone) + path('M130 -106C122 -84 92 -76 66 -80Q96 -92 134 -122Q133 -112 130 -106Z', belly) + eye(96, -130, 8) + path('M128 -122Q138 -122 136 -114Q130 -110 126 -114Z', rose[2]) + line('M118 -104L150 -98M118 -100L146 -86', '#FFFFFF', 2.4) + oval(96, -106, 9, 6, '#E8647A', 'opacity=".3"') + line('M36 -44L44 -6M58 -46L62 -6', tone, 19) + line('M44 -4H58M62 -4H78', belly, 12), size);
/** At the mouth of the burrow, with fresh grass. */
const rabbit =
  ground(wide, 350, '#BFE5F4', '#F3FAEF') + cloud(560, 60, 0.9) + path('M0 200Q170 120 340 170T690 150V350H0Z', '#B9DB9A') + tree(640, 200, 0.8) + at(96, 330, path('M-120 20Q-100 -130 20 -134Q130 -130 160 20Z', '#8FC56B') + path('M-50 20Q-50 -70 20 -70T90 20Z', '#8A5A36') + path('M-34 20Q-34 -52 20 -52T74 20Z', '#4A2F1D') + each([[-70, -60], [-20, -118], [60, -116], [112, -60]], ([x, y]) => tuft(x, y, 0.8))) + path('M0 330Q340 300 690 326V460H0Z', '#9CCB78') +
  rabbitBody(296, 410, 0.98, '#C99B6E', '#A87A4E', '#FFF3E2') + rabbitBody(546, 424, [-0.74, 0.74], '#FFFFFF', '#DDD8E4', '#F6F2FA') + at(424, 404, [-50, -24, 0, 22, 48].map((turn) => leaf(0, 0, 60, green[1], green[2], turn)).join('') + line('M0 0V14', green[2], 6)) + each([[40, 420], [150, 440], [640, 440], [400, 448]], ([x, y]) => tuft(x, y, 1)) + each([[74, 424, 0], [660, 380, 1], [214, 430, 2]], ([x, y, i]) => line(`M${x} ${y}v16`, green[3], 3.4) + flower(x, y, 1.2, [violet[1], '#FFFFFF', honey[1]][i]));

/** The lane’s own dog, tail in a curl; its puppy bites the shoe. */
export const dogBody = (x: number, foot: number, size: Size, tone: string, shade: string) =>
  at(x, foot, shadow(0, 2, 130) + line('M-70 -70L-84 -34L-76 -6M62 -70L56 -6', shade, 19) + line('M-76 -4H-62M56 -4H70', shade, 13) + path('M-100 -108C-150 -130 -158 -186 -116 -190C-92 -190 -88 -164 -108 -158', 'none', `stroke="${tone}" stroke-width="19" stroke-linecap="round"`) +
    path('M-108 -96C-112 -136 -70 -146 -20 -140C30 -136 50 -156 70 -176L116 -150C112 -106 104 -70 70 -62C30 -54 -40 -66 -80 -56Q-104 -66 -108 -96Z', tone) + path('M-98 -74C-40 -86 40 -74 92 -90Q84 -66 70 -62C30 -54 -40 -66 -80 -56Q-92 -62 -98 -74Z', '#FFF3DE') + line('M-90 -74L-106 -36L-96 -4M84 -76L88 -4', tone, 20) + line('M-96 -4H-82M88 -4H102', '#FFF3DE', 14) +
    path('M62 -206L58 -256L94 -226ZM112 -226L136 -252L132 -208Z', shade, `stroke="${shade}" stroke-width="8" stroke-linejoin="round"`) + path('M58 -190C58 -226 90 -240 118 -230C144 -222 148 -206 172 -196Q190 -184 176 -170C158 -154 120 -146 92 -152Q60 -160 58 -190Z', tone) + path('M128 -196Q150 -204 172 -196Q190 -184 176 -170C158 -154 130 -148 104 -151Q110 -180 128 -196Z', '#FFF3DE') + oval(178, -190, 10, 8, night) + line('M172 -176Q154 -164 136 -170', night, 4) + path('M146 -166Q156 -142 142 -138Q132 -144 134 -166Z', rose[1]) + eye(116, -200, 8) + line('M66 -152Q92 -132 118 -142', '#D9382E', 10) + dot(98, -134, 7, honey[1]), size);
/**
 * Walls and door run down to y 320, past the lane's edge at 306, so that no gap can open between
 * them. Both dogs are dogBody: the puppy is the same shape at 0.46, mirrored and in paler tones.
 * It comes after the big dog because they overlap from side to side, with the puppy's ears at
 * about y 322, below the other's chin. The shoe follows, so that it lies in front of the puppy's
 * near paw at about x 546.
 */
const dog =
  ground(wide, 300, '#FCE3C0', '#FFF6E6') + box(0, 60, 330, 260, 0, '#F0B98E') + box(330, 20, 380, 300, 0, '#CFE3D6') + box(0, 50, 340, 18, 4, '#C9674A') + box(400, 110, 96, 110, 6, '#FFFFFF') + box(408, 118, 80, 94, 3, sky[1]) + line('M448 118V212', '#FFFFFF', 6) + box(560, 120, 100, 200, 6, '#46A093') + line('M610 130V320', '#2E7D73', 4) + box(70, 140, 190, 110, 6, '#8F5D35') + box(80, 150, 170, 90, 3, '#5F3E28') + at(166, 240, box(-110, -2, 220, 14, 4, '#C98D5E') + each([[-60], [-30], [0]], ([x]) => path(`M${x - 11} -32H${x + 11}L${x + 8} -2H${x - 8}Z`, '#FFFFFF') + path(`M${x - 10} -24H${x + 10}L${x + 7} -4H${x - 7}Z`, '#C98A4B'))) + path('M40 120H290L310 160H20Z', '#E2574C') + each([[60], [130], [200], [270]], ([x]) => path(`M${x} 120h34l6 40h-40Z`, '#FFF3D2')) +
  box(0, 312, wide, 150, 0, '#D5C0A4') + box(0, 306, wide, 10, 0, '#E9DCC6') + dogBody(360, 424, 1.08, '#DDA566', '#B97F42') + dogBody(590, 440, [-0.46, 0.46], '#E8BF8E', '#C99A63') + at(524, 432, path('M-34 6Q-36 -18 -18 -18Q0 -10 24 -4Q38 0 34 8Z', '#5B94C8') + line('M-32 8H34', '#FFFFFF', 6), 0.9) + each([[60, 400], [130, 436], [220, 446], [660, 400]], ([x, y]) => oval(x, y, 8, 3, '#BFA684'));

/**
 * The fence posts end at y 250 and the yard is painted over their feet. In the hen the tail comes
 * before the body and the wing after it. The fourth number of a chick is its direction: it
 * multiplies the width only, so 0.9 with -1 becomes [-0.9, 0.9] and that chick looks left while it
 * keeps its height. The grain is scattered after the birds, so some of it may lie over their feet.
 */
const hen =
  ground(wide, 240, '#BFE5F4', '#FBF6E2') + sun(90, 70, 30) + cloud(420, 60, 0.9) + path('M0 200Q200 150 400 186T690 170V300H0Z', '#B9DB9A') + hut(570, 260, 1.3, '#FFF1D6', '#C9674A') + tree(40, 240, 0.8) + line('M140 250V190M200 250V190M260 250V190M320 250V190M380 250V190M440 250V190M124 206H456M124 230H456', '#C98D5E', 8) + path('M0 250Q340 226 690 252V460H0Z', '#E6CC9C') + path('M0 250Q340 226 690 252V262Q340 240 0 262Z', '#9CCB78') +
  at(300, 392, shadow(0, 4, 130) + line('M-14 -30V0M26 -30V0M-14 0L-32 6M-14 0L2 8M-14 0L-16 10M26 0L8 6M26 0L44 8M26 0L24 10', '#E39A2E', 7) + path('M-96 -110C-150 -170 -170 -240 -140 -252C-128 -258 -116 -244 -110 -230C-112 -262 -88 -268 -80 -246C-72 -262 -54 -250 -60 -226Q-60 -180 -30 -130Z', '#8C4128') + line('M-134 -236Q-126 -180 -90 -130M-96 -248Q-94 -180 -66 -134', '#B9603F', 5) +
    path('M-120 -110C-110 -30 -40 -14 14 -18C72 -22 110 -64 108 -120C108 -160 120 -190 122 -216L72 -222C70 -180 40 -160 0 -158C-40 -156 -100 -160 -120 -110Z', '#C9633A') + path('M108 -120C110 -64 72 -22 14 -18C-20 -16 -60 -22 -88 -44Q40 -34 84 -130Q100 -170 108 -218L122 -216C120 -190 108 -160 108 -120Z', '#A34A28') + path('M-70 -126C-30 -150 30 -136 36 -100C30 -66 -30 -60 -62 -84Q-86 -100 -70 -126Z', '#8C4128') + line('M-50 -112Q-20 -122 8 -110M-44 -94Q-14 -102 14 -92', '#C9633A', 6) +
    dot(98, -226, 32, '#D9744A') + path('M70 -250Q62 -282 82 -278Q84 -296 100 -284Q112 -298 118 -278Q132 -278 122 -252Z', '#D9382E') + path('M126 -234L156 -222L126 -212Z', '#F2A541') + path('M118 -210Q134 -200 128 -180Q114 -178 110 -204Z', '#D9382E') + eye(108, -234, 6.5)) +
  each([[470, 408, 1, 1], [540, 426, 0.9, -1], [412, 436, 0.8, 1], [120, 430, 0.9, 1]], ([x, y, size, way]) => at(x, y, shadow(0, 2, 30) + line('M-6 -10V0M8 -10V0M-6 0h-9M8 0h9', '#E39A2E', 4) + path('M-34 -30Q-46 -40 -42 -46Q-20 -46 -8 -40Q30 -40 28 -20Q20 -4 0 -4Q-30 -6 -34 -30Z', '#FBD667') + path('M-24 -28Q-10 -34 2 -26Q-6 -14 -20 -18Z', '#F2B93E') + dot(22, -48, 17, '#FBD667') + path('M36 -52L52 -46L36 -41Z', '#F2894A') + eye(26, -51, 3.4), [size * way, size])) + scatter(30, 31, (x, y) => oval(120 + x * 480, 408 + y * 46, 4.5, 3, '#C99A4E')) + at(640, 430, path('M-50 -40H50L40 4H-40Z', '#C98D5E') + line('M-46 -24H46M-42 -8H42M-20 -38L-16 2M10 -38V2M34 -38L28 2', '#9B6B43', 3.4) + oval(0, -42, 52, 12, '#F5D58A') + oval(0, -42, 52, 12, 'none', 'stroke="#9B6B43" stroke-width="6"'));

/** Asleep on the warm sill; the kitten would rather play. */
const kitten = (x: number, foot: number, size: number) =>
  at(x, foot, shadow(0, 2, 46) + line('M40 -10Q74 -14 70 -48', '#D8D3DE', 12) + path('M-34 -40C-44 0 -30 4 0 4S46 0 36 -40Z', '#F6F3F8') + line('M-14 -14V2M14 -14V2', '#E3DEE8', 10) + path('M-40 -76L-34 -112L-10 -92ZM40 -76L34 -112L10 -92Z', '#8F8A99', 'stroke="#8F8A99" stroke-width="5" stroke-linejoin="round"') + path('M-32 -84L-30 -102L-18 -92ZM32 -84L30 -102L18 -92Z', rose[1]) + path('M0 -100C34 -100 46 -80 44 -60C40 -38 20 -30 0 -30S-40 -38 -44 -60C-46 -80 -34 -100 0 -100Z', '#F6F3F8') + path('M0 -100C34 -100 46 -80 44 -60Q20 -66 14 -98ZM0 -100C-34 -100 -46 -80 -44 -60Q-20 -66 -14 -98Z', '#A9A4B3') + eye(-17, -64, 7) + eye(17, -64, 7) + path('M-5 -52H5L0 -46Z', rose[2]) + line('M0 -46Q-5 -39 -11 -42M0 -46Q5 -39 11 -42', night, 2.6) + line('M-24 -50L-52 -54M-24 -46L-50 -42M24 -50L52 -54M24 -46L50 -42', '#C9C3D3', 2.4), size);
/**
 * The view is wider than the pane: the hill goes from x 100 to 600 and the glass only from 126 to
 * 564, so `inside` has to cut it off. The pane's box is written twice, once as sky and once as
 * that cutting shape, and the two must stay equal. The window bar and curtains come after the
 * view, then the sill, the cushion and the sleeper, whose width is stretched more than its height.
 * The kitten and its wool are last, as they are nearest.
 */
const cat =
  ground(wide, high, '#FCE7C6', '#F9D9AE') + box(110, 20, 470, 300, 14, '#FFFFFF') + box(126, 34, 438, 280, 6, '#BFE5F4') + inside(box(126, 34, 438, 280, 6, '#000'), sun(470, 90, 34) + cloud(230, 90, 0.9) + path('M100 240Q240 190 380 226T600 210V330H100Z', '#9CCB78') + tree(180, 270, 0.8, neem)) + line('M345 34V314', '#FFFFFF', 12) + path('M60 10H190Q180 150 100 300H60Z', '#E2657A') + path('M630 10H500Q510 150 590 300H630Z', '#E2657A') + path('M60 10H110Q110 160 74 300H60ZM630 10H580Q580 160 616 300H630Z', '#C94C66') + box(40, 0, 610, 22, 8, '#A8703F') + box(50, 312, 590, 30, 6, '#E2B581') + box(50, 338, 590, 14, 4, '#C98D5E') +
  oval(300, 312, 190, 22, violet[2]) + oval(300, 306, 186, 20, violet[1]) + curledCat(300, 232, [2.35, 2]) + at(540, 312, path('M-34 -50H34L26 0H-26Z', '#D9744F') + path('M10 -50H34L26 0H6Z', '#B9603F') + box(-38, -58, 76, 14, 5, '#E59A74') + [-50, -24, 4, 30, 54].map((turn) => leaf(0, -54, 62, green[1], green[2], turn)).join('')) +
  box(0, 400, wide, 70, 0, '#D9A877') + kitten(150, 448, 0.86) + at(288, 424, dot(0, 0, 26, '#46A093') + line('M-20 -12Q0 -24 20 -10M-24 2Q0 -12 24 4M-18 16Q2 4 20 14', '#86CBBE', 4) + line('M22 12Q60 30 90 12T150 18', '#46A093', 4));

/**
 * The keys become file names, so renaming one renames its picture, and their endings choose the
 * size. The poster's key must go on ending in `poster`: sparrowsAtBowl draws for 640 by 360, and
 * any other ending would give it another frame. At moment 0 both drinking terms are zero, so the
 * poster is the first picture of the film.
 */
export const animals = { fish, sparrow, 'sparrow-video-poster': sparrowsAtBowl(0), frog, ant, snake, rabbit, dog, hen, cat };
