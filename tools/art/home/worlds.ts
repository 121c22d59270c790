/** A child blows bubbles, and in each of them floats a little world. */
import { inks, skins } from '../../../src/pictures/palette';
import { box, dot, line, path } from '../../../src/pictures/shapes';
import { arm, head, torso } from '../people';
import { at, cloud, each, inside, leaf, picture } from '../shapes';

/**
 * `leaf` becomes `green` because the function `leaf` is imported under that name.
 */
const { leaf: green, sky, honey, peach, violet, teal, rose, earth, night, cream } = inks;

/** A bubble of radius 100 around its scene; `out` may reach over the rim. */
function bubble(x: number, y: number, scale: number, air: string, scene: string, out = '') {
  // The same radius as the disc of air, so the scene ends where the bubble does. Scenes may
  // therefore paint carelessly past 100, and their grounds run out to 110.
  const rim = '<circle r="100"/>';
  // The long stroke keeps about 84 from the middle and the short one about 88, so both follow the
  // rim from inside.
  const shine = line('M-78 -30A84 84 0 0 1 -34 -76', '#fff', 9, 'opacity=".85"') + dot(-14, -84, 4.5, '#fff', 'opacity=".85"') + line('M62 62A88 88 0 0 1 34 81', '#fff', 6, 'opacity=".5"');
  // The order matters: pale halo, air, the scene cut to the rim, then `out` uncut, and the shine
  // over both so that the figure still seems to be within the glass.
  return at(x, y, dot(0, 0, 108, '#fff', 'opacity=".55"') + dot(0, 0, 100, air) + inside(rim, scene) + out + shine, scale);
}

/**
 * The red bands follow the tower's taper. Its left side goes from -71 at y -44 to -76 at y 12, so
 * at y -4 it is at about -74.5, where the lower band begins. A change to the tower's slope needs
 * new bands.
 */
const harbour =
  dot(46, -44, 18, honey[1]) +
  path('M-110 22H110V110H-110Z', teal[2]) +
  line('M-96 44q12 -9 24 0t24 0M14 62q12 -9 24 0t24 0M-44 78q12 -9 24 0', teal[1], 6) +
  path('M-100 30Q-94 8 -62 10Q-36 10 -34 30Z', earth[2]) +
  path('M-76 12L-71 -44H-51L-46 12Z', cream[0]) +
  path('M-74.5 -4H-47.5L-46 12H-76ZM-72 -32H-50L-49 -18H-73Z', rose[2]) +
  box(-72, -56, 22, 13, 3, honey[1]) +
  path('M-76 -55L-61 -72L-46 -55Z', rose[3]);
/**
 * The mast comes first: its foot at y 30 is hidden by the hull, which starts at 26.
 */
const boat =
  line('M30 30V-62', earth[3], 6) +
  path('M36 -58Q78 -22 78 18H36Z', cream[0]) +
  path('M24 -44Q8 -14 -6 18H24Z', honey[1]) +
  path('M-14 26H86Q80 56 58 56H12Q-8 54 -14 26Z', peach[2]) +
  path('M-11 36H82L79 43H-7Z', peach[0]);

const meadow =
  path('M-110 20L-58 -46Q-48 -54 -38 -44L20 20Z', violet[1]) +
  path('M-62 -42Q-48 -56 -36 -42L-30 -35Q-40 -28 -48 -35Q-56 -28 -67 -35Z', rose[2]) +
  path('M-110 26Q-40 -2 20 20T110 18V110H-110Z', green[1]) +
  path('M-110 62Q-30 34 40 58T110 50V110H-110Z', green[2]);
/**
 * The head lies beyond the rim: the point (68, -94) is about 116 from the middle. That is why it
 * is handed over as `out`; within the scene the head would be cut off.
 */
const dinosaur =
  path('M-86 44Q-70 38 -54 22Q-34 -6 0 -6Q26 -4 34 -22L40 -66Q44 -96 68 -94Q92 -90 90 -72Q86 -58 66 -62L62 -20Q60 24 40 36V66H22V46H-16V66H-34V40Q-58 52 -86 44Z', teal[2]) +
  path('M-12 46Q24 40 40 20Q58 0 62 -20Q60 24 40 36V66H22V46Z', teal[3], 'opacity=".35"') +
  dot(70, -79, 4.4, '#2E2A3B') +
  line('M78 -70q5 1 8 -3', '#1F5A51', 3.4) +
  dot(-18, 10, 7, teal[1]) + dot(2, 4, 5, teal[1]) + dot(16, 16, 6, teal[1]) + dot(-36, 24, 4.5, teal[1]);
/**
 * Four leaves fan out from one root, turned by -44, -16, 12 and 40. The root at (-72, 74) is about
 * 103 from the middle, so the rim hides it, provided the ferns stay in the cut part.
 */
const ferns = [-40, -12, 16, 44].map((turn) => leaf(-72, 74, 44, green[1], green[3], turn - 4)).join('');

/**
 * The big planet's centre is about 76 from the middle and its radius is 44, so it reaches 120 and
 * the rim cuts it.
 */
const space =
  each([[-60, -40], [-20, -72], [64, 10], [44, 70], [-70, 30], [74, -34]], ([x, y], i) => dot(x, y, i % 2 ? 3 : 4.5, cream[2])) +
  dot(-46, 60, 44, violet[2]) + dot(-58, 44, 9, violet[1]) + dot(-34, 68, 6, violet[1]) + dot(-30, 40, 5, violet[1]) +
  at(58, 42, dot(0, 0, 20, honey[1]) + path('M-2 -20A20 20 0 0 1 0 20Q14 4 -2 -20Z', honey[2]) + line('M-32 8Q0 22 32 -10', peach[1], 6), 1);
/**
 * The flame starts at y 48, where the hull ends. The nose is painted after the hull's shaded side
 * and covers the top of it.
 */
const rocket = at(
  6,
  -18,
  path('M-13 48Q0 92 13 48Z', honey[1]) + path('M-7 48Q0 72 7 48Z', cream[0]) +
    path('M-22 18Q-42 30 -40 56L-18 44ZM22 18Q42 30 40 56L18 44Z', rose[2]) +
    path('M0 -78Q34 -44 26 16L18 48H-18L-26 16Q-34 -44 0 -78Z', cream[0]) +
    path('M0 -78Q34 -44 26 16L18 48H6Q18 -20 0 -78Z', cream[3]) +
    path('M0 -78Q18 -60 24 -38H-24Q-18 -60 0 -78Z', rose[2]) +
    dot(0, -14, 13, sky[3]) + dot(-2, -16, 9, sky[1]),
  1,
  24,
);

const village =
  path('M-110 30Q-20 4 110 34V110H-110Z', green[1]) +
  path('M-14 110Q-10 70 8 52H30Q28 76 50 110Z', cream[2]) +
  path('M-110 70Q-60 54 -22 78L-26 110H-110Z', green[2]);
/**
 * The tree goes first, to stand behind the walls. Its crown reaches 68.8 + 32, or about 100.8,
 * from the middle and so just touches the rim.
 */
const house =
  box(50, -20, 10, 62, 4, earth[2]) +
  dot(56, -40, 32, green[2]) + dot(74, -18, 20, green[2]) + dot(44, -50, 17, green[1]) +
  box(-56, -22, 92, 74, 5, honey[1]) +
  box(12, -22, 24, 74, 4, honey[2]) +
  path('M-70 -18L-48 -62H28L50 -18Q-10 -8 -70 -18Z', peach[2]) +
  line('M-34 -58L-44 -22M-10 -60V-18M14 -58L24 -20', peach[3], 4, 'opacity=".5"') +
  path('M2 52V14Q2 2 14 2T26 14V52Z', teal[3]) +
  box(-44, 2, 30, 26, 5, cream[0]) + line('M-29 2V28M-44 15H-14', teal[2], 4) +
  box(-62, 50, 102, 8, 4, earth[1]);

/**
 * Moved sideways only, so heights are those of the picture. The body ends at 482, below the
 * picture's edge at 460, and no lower hem is seen.
 */
const girl = at(
  526, 0,
  torso(0, 332, 130, 150, rose[2], skins[3]) +
    arm([-48, 362], [-96, 352], [-112, 282], 32, rose[2], skins[3]) +
    arm([46, 364], [70, 420], [18, 424], 32, '#C85E77', skins[3]) +
    head(0, 262, 1.22, { skin: skins[3], hair: 'plaits', accent: honey[1], look: [-0.9, -0.5], tilt: -7, mouth: 'laugh' }),
);

/**
 * The stick is painted before the arm so that the hand at (82, 342) closes over its lower end. The
 * stick's top at y 290 meets the ring, whose lowest point is 271 + 20. The mouth comes out near y
 * 275, level with the ring; if the head moves, the ring must follow.
 */
const blower = at(
  690, 0,
  torso(0, 318, 136, 170, honey[1], skins[1]) +
    line('M-12 336v34', honey[3], 5) + dot(-12, 346, 3.4, cream[0]) + dot(-12, 362, 3.4, cream[0]) +
    head(0, 250, 1.28, { skin: skins[1], hair: 'curls', look: [0.9, -0.4], tilt: 6, mouth: 'blow' }) +
    line('M84 336L92 290', violet[2], 8) +
    `<circle cx="94" cy="271" r="20" fill="#fff" fill-opacity=".55" stroke="${violet[2]}" stroke-width="7"/>` +
    arm([50, 356], [96, 428], [82, 342], 34, honey[2], skins[1], 0.62),
);

const friend = at(
  858, 0,
  torso(0, 338, 128, 150, teal[2], skins[4]) +
    arm([44, 366], [98, 364], [112, 300], 32, teal[2], skins[4]) +
    arm([-44, 368], [-66, 420], [-14, 424], 32, '#3A8A7F', skins[4]) +
    head(0, 270, 1.2, { skin: skins[4], hair: 'patka', colour: peach[2], look: [0.8, -0.6], tilt: 8, eyes: 'open', mouth: 'laugh' }),
);

/**
 * The outer bubbles just fit: a halo of 108 * 1.12 is about 121, so they reach from 15 to 1367 of
 * 1380. The children come last, with the blower in front of the others. The highlight on a small
 * bubble is measured in its radius, so any size works.
 */
const worlds = picture(
  1380,
  460,
  box(0, 0, 1380, 460, 0, sky[0]) +
    dot(690, 250, 330, '#fff', 'opacity=".4"') +
    cloud(330, 62, 0.9, '#fff', 'opacity=".8"') + cloud(1120, 404, 0.9, '#fff', 'opacity=".7"') + cloud(60, 420, 1.1, '#fff', 'opacity=".7"') +
    path('M330 460Q470 372 690 372T1050 460Z', green[1]) +
    bubble(136, 218, 1.12, sky[1], harbour, boat) +
    bubble(362, 236, 0.98, peach[0], meadow + ferns, dinosaur) +
    bubble(1016, 216, 0.98, night[2], space, rocket) +
    bubble(1246, 236, 1.12, sky[1], village, house) +
    each([[276, 90, 20], [590, 92, 15], [786, 170, 17], [848, 108, 27], [1098, 90, 15], [1110, 330, 19], [262, 372, 16]], ([x, y, r]) =>
      dot(x, y, r, '#fff', 'opacity=".65"') + dot(x, y, r * 0.82, sky[1], 'opacity=".55"') + line(`M${x - r * 0.5} ${y - r * 0.1}q${r * 0.1} ${-r * 0.35} ${r * 0.45} ${-r * 0.45}`, '#fff', r * 0.16)) +
    girl + friend + blower,
);

export const drawings = [{ file: 'home/worlds.webp', width: 1380, height: 460, svg: worlds }];
