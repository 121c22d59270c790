/*
 * Draws three people at work, with the things they work on, and moves them. One body is shared;
 * the role picks the clothes, the hat and the hand, and its position in the roles list travels as
 * a number to the motions. There wrist() turns that number and u into a point, from which the
 * sleeve is redrawn, the palm is placed and the postman's letter is carried. The firefighter's
 * hand, the pump wheel and the ladder all follow lift(), which keeps them in step.
 */
import { beats, between, round } from '../../rig/curves';
import { move, turn, type Motions } from '../../rig/motions';
import { moving, redrawn } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, group, line, oval, ovalOutline, path, rect, rectOutline, sheet } from '../../rig/paper';
import { eye, groundShadow } from '../../rig/pieces';

/**
 * The order matters: the position is passed to the motions as a number, and the letter's motion
 * asks for index 0, the postman. Putting another role first would send the letter along the wrong
 * path.
 */
const roles = ['postman', 'firefighter', 'officer'] as const;
type Role = (typeof roles)[number];

const uniforms = {
  postman: { top: P.tan, trousers: P.brown, skin: '#a9683f' },
  firefighter: { top: '#2f4a66', trousers: '#263b52', skin: '#c58a5e' },
  officer: { top: P.milk, trousers: P.blue, skin: '#b9774f' },
} as const;

/**
 * Typing this by Role makes the compiler ask for a hat when a role is added. The strings are built
 * once, when the module loads.
 */
const hats: Readonly<Record<Role, string>> = {
  postman: sheet('M38 24Q38 12 53 12Q69 12 68 24L74 27Q60 28 38 26Z', P.brown, 0.5) + line('M39 22.6Q54 19.6 68 22.6', P.cream, 2.6),
  firefighter: sheet('M33 27Q37 9 54 9Q72 10 73 26L77 29Q54 25 31 29Z', P.mango, 0.6) + path('M49 9Q54 4 59 9L58 22L50 22Z', P.gold),
  officer: sheet(ovalOutline(38, 35, 5.4, 5.4), '#3a2b35', 0.4) + sheet('M38 25Q36 11 54 11Q72 11 69 24L74 27Q58 26 38 27Z', P.blue, 0.5) + dot(56, 18, 3, P.mango),
};

/** Somebody at work, from the hat to the shoes, with one arm that does it. */
export function worker(role: Role, over = '') {
  const { top, trousers, skin } = uniforms[role];
  // Motion numbers cannot hold a role name, so the position stands in for it and wrist() looks the
  // name up again. The pieces below are layered from back to front: legs, resting arm, body, head,
  // hat, then whatever is passed as over, and last the working arm, which therefore crosses in
  // front of everything. The palm is drawn around 0, 0 because its motion moves it straight to the
  // wrist.
  const index = roles.indexOf(role);
  return (
    path('M44 78L43 101L51 101L53.6 84Z', trousers) + path('M53 80L56 101L64 101L63 78Z', trousers) + path('M41 100L51.4 100Q54 103 53.6 106.6L41 106.6ZM54.6 100L64.6 100Q68 103 67.6 106.6L54.6 106.6Z', P.ink) +
    line('M42 55L36 68L39 79', top, 7) + dot(39.4, 81, 3.4, skin) +
    rect(49, 42, 9, 8, skin, 2) +
    sheet('M39 52Q46 47 54 48Q63 47 68 53L66 82Q53 86 41 82Z', top) + path('M47.4 47.6L53.6 55L60 47.4L57 46L50 46Z', role === 'officer' ? P.sky : P.cream) +
    (role === 'firefighter' ? line('M40.4 70Q54 73.6 67 70M40.8 77Q54 80.6 66.6 77', P.mango, 2.6) : '') +
    (role === 'officer' ? line('M43 51L65 80M40.6 75L66.4 75', P.mango, 3) : '') +
    (role === 'postman' ? line('M62 50L44 78', P.brown, 2.4) + sheet(rectOutline(33, 72, 17, 14, 2.4), P.earth, 0.7) + line('M34 77L49 77', P.brown, 1.6) : '') +
    sheet(ovalOutline(53.6, 32, 13, 13.6), skin, 0.5) + dot(41.6, 34, 3.2, skin) +
    eye(52.6, 32, 1.8) + eye(61.6, 32, 1.8) + line('M57.4 33Q59.4 35.8 57 36', '#8e5236', 1.1) + oval(49, 37, 2.4, 1.7, P.rose) +
    (role === 'postman' ? path('M51 38.4Q57 35.4 63 38.4Q57 41.6 51 38.4Z', '#3a2b35') : line('M53 39.6Q57.4 42.6 61.4 39', '#7a3f32', 1.4)) +
    hats[role] +
    over +
    redrawn('worker-arm', [index], top, 6.4) +
    moving('worker-palm', [index], role === 'officer' ? sheet('M-2.4 3Q-5 -1 -4.6 -5Q-2 -6.4 -0.4 -3L2 -12Q4.4 -13.6 5.4 -11.6Q7.4 -13.8 9 -11.4Q11 -12.6 11.8 -10Q14 -10 13.6 -7Q13 0 8 4Q2 6.4 -2.4 3Z', skin, 0.4) + line('M5.2 -10.6L4 -5.4M8.8 -10.4L7.6 -5M11.8 -8.8L10.4 -4', '#8e5236', 0.9) : dot(0, 0, 3.8, skin))
  );
}

/**
 * The crew's shared clock: still until 0.1, fully up at 0.52, held until 0.65 and down again by
 * 0.94.
 */
const lift = (u: number) => beats(u, [0, 0, 0.1, 0, 0.52, 1, 0.65, 1, 0.94, 0, 1, 0]);

function wrist(u: number, index: number) {
  if (roles[index] === 'postman') {
    // Moment and position alternate, and both lists use the same moments so that x and y describe
    // one path. The hand goes from 34, 69 near the bag to 79, 61 at the postbox, and ends where it
    // began.
    return { x: beats(u, [0, 34, 0.19, 36, 0.34, 49, 0.56, 77, 0.68, 79, 0.83, 57, 1, 34]), y: beats(u, [0, 69, 0.19, 66, 0.34, 51, 0.56, 56, 0.68, 61, 0.83, 63, 1, 69]) };
  }
  if (roles[index] === 'firefighter') {
    const angle = 2 * Math.PI * lift(u);
    // The hand circles 63, 65 at radius 7, the centre and radius of the pump wheel. With lift at 0
    // it is at 63, 58, exactly on the wheel's knob, and a quarter turn brings both to 70, 65.
    // Changing one without the other takes the hand off the knob.
    return { x: 63 + 7 * Math.sin(angle), y: 65 - 7 * Math.cos(angle) };
  }
  // An index that is neither postman nor firefighter ends up here. The palm rises from 53, 71 to
  // 65, 46 and is held from 0.31 to 0.6, while the car has been standing since 0.29 and pulls away
  // after 0.6.
  const stop = beats(u, [0, 0, 0.16, 0.1, 0.31, 1, 0.6, 1, 0.8, 0.35, 1, 0]);
  return { x: 53 + 12 * stop, y: 71 - 25 * stop };
}

/**
 * The letter comes after the worker so that it lies over the palm. It is drawn around 0, 0, like
 * the palm, and depends on its motion for its place.
 */
export const postbox = () =>
  groundShadow(60, 107, 46) +
  sheet(rectOutline(88, 70, 8, 37, 2), P.earth, 0.7) +
  sheet('M74 42Q74 30 92 30Q110 30 110 42L110 76L74 76Z', P.red) + sheet('M70 42Q74 26 92 25Q110 26 114 42Q92 37 70 42Z', P.coral, 0.7) + rect(80, 52, 24, 5.4, P.dark, 2) + rect(84, 63, 16, 8, P.cream, 1.4) + line('M87 67L97 67', P.red, 1.4) +
  worker('postman') +
  moving('post-letter', [], sheet('M-8 -6L9 -7L10 5L-7 6Z', P.milk, 0.5) + line('M-8 -6L1 1L9 -7', P.tan, 1.2) + path('M4 -1L8 -1.4L8.4 2.4L4.4 2.8Z', P.rose));

export const trafficOfficer = () =>
  sheet('M6 98Q8 91 18 90.6Q60 88.6 102 90.6Q112 91 114 98Q114 107 104 107L16 107Q6 107 6 98Z', P.metal, 0.4) + line('M16 92Q60 89.6 104 92', P.shade, 1.8) + line('M12 100L26 100M40 100L54 100M70 100L84 100M96 100L107 100', P.cream, 2.4) +
  worker('officer') +
  moving(
    'officer-car',
    [],
    sheet('M65 92Q65 83 72 82L77 74L92 74L98 82Q103 83 103 92L103 97L65 97Z', P.teal, 0.7) + path('M76.6 82L79.4 76.6L84 76.6L84 82ZM86.6 76.6L91 76.6L94.6 82L86.6 82Z', P.paleBlue) + line('M68 88L100 88', P.mint, 1.6) + dot(67, 89, 1.6, P.milk) + dot(74, 98, 5, P.ink) + dot(74, 98, 1.9, P.metal) + dot(95, 98, 5, P.ink) + dot(95, 98, 1.9, P.metal),
  );

/**
 * The ladder turns about 21, 60, where the round hub drawn after it hides the joint. Its rungs
 * climb 0.55 for every 8.4 across, which follows the slant of the rails. Pump wheel and
 * firefighter share one mirrored group, so their coordinates still match after scaling: the
 * wheel's centre at 63, 65 lands at about 81.9, 77.5.
 */
export const fireEngine = () =>
  groundShadow(58, 107, 52) +
  group(
    sheet('M6 66L62 64L62 100L4 100Q2 80 6 66Z', P.red) + sheet('M60 48Q62 44 68 44L94 44Q104 46 106 62L109 78L109 100L60 100Z', P.coral) +
      path('M68 50L82 50L82 68L68 68ZM86 50L93 50Q99 52 101 68L86 68Z', P.paleBlue) + rect(14, 76, 32, 18, P.metal, 2) + line('M18 80L42 80M18 85L42 85M18 90L42 90', P.shade, 1.5) + line('M62 76L108 76', P.cream, 2.6) +
      sheet(rectOutline(72, 37, 13, 7, 3), P.blue, 0.5) + path('M106 84L111 84L111 91L106 91Z', P.mango) +
      moving('crew-ladder', [21, 60], line('M14 62L90 57M13 55L90 50', P.metal, 3) + line(Array.from({ length: 9 }, (_, rung) => `M${19 + rung * 8.4} ${round(61.6 - rung * 0.55)}L${18.6 + rung * 8.4} ${round(54.8 - rung * 0.55)}`).join(''), P.shade, 2)) +
      dot(21, 60, 6, P.shade) +
      [24, 84].map((x) => dot(x, 102, 10.6, P.ink) + `<circle cx="${x}" cy="102" r="6.6" fill="none" stroke="${P.metal}" stroke-width="2"/>` + dot(x, 102, 2.4, P.mango)).join(''),
    'translate(0 15) scale(.86)',
  ) +
  group(
    moving('pump-wheel', [63, 65], `<circle cx="63" cy="65" r="7" fill="none" stroke="${P.shade}" stroke-width="2.6"/>` + line('M56 65L70 65M63 58L63 72', P.shade, 2) + dot(63, 58, 2.2, P.mango)) + worker('firefighter'),
    'translate(126 32) scale(-.7 .7)',
  );

/** The letter is held at the slot until it drops. */
const letterHand = (u: number) => wrist(Math.min(u, 0.68), 0);

export const workerMotions: Motions = {
  'worker-arm': ({ u }, [index = 0]) => {
    const { x, y } = wrist(u, index);
    // The sleeve runs from the shoulder at 52, 52 to the wrist, and the control point bends it
    // into an elbow. For a wrist at 34, 69 that point is 52, 76. Its lower bound of 60 keeps the
    // elbow hanging when the hand is raised: at y = 46 the sum would be 53, so 60 is used.
    return { d: `M52 52Q${round((52 + x) / 2 + 9)} ${round(Math.max(60, y + 7))} ${round(x)} ${round(y)}` };
  },
  'worker-palm': ({ u }, [index = 0]) => {
    // Calls wrist() with the same u and index as the sleeve, which is what keeps the hand on the
    // end of the arm.
    const { x, y } = wrist(u, index);
    return { transform: move(x, y) };
  },
  'post-letter': ({ u }) => {
    const { x, y } = letterHand(u);
    // Up to 0.68 the letter rides with the hand, offset by 5 and -3. From then on the held
    // position is 84, 58 and the letter sinks by 8 while the hand goes back without it. It has
    // faded by 0.77, just before the drop ends at 0.78.
    return { transform: move(x + 5, y - 3 + 8 * between(u, 0.68, 0.78)), opacity: between(u, 0.08, 0.2) * (1 - between(u, 0.68, 0.77)) };
  },
  'officer-car': ({ u }) => ({ transform: move(beats(u, [0, 12, 0.29, -2, 0.6, -2, 0.79, -20, 1, -67]), 0), opacity: 1 - between(u, 0.93, 1) }),
  'crew-ladder': ({ u }, [x = 0, y = 0]) => ({ transform: turn(-46 * lift(u), x, y) }),
  'pump-wheel': ({ u }, [x = 0, y = 0]) => ({ transform: turn(360 * lift(u), x, y) }),
};

