/*
 * Builds the cover on which a letter dances in a street with a kite and a balloon. Each part is a
 * piece of SVG text made once when the module loads, and the exported picture stacks them, later
 * ones on top. Parts that touch, such as hands and strings, share one coordinate space and are
 * shrunk together at the end, so they stay joined.
 */
import { inks, ink } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { at, cloud, cut, picture, sky } from './shapes';

/**
 * The blue row is renamed because sky is the function that paints the background.
 */
const { honey, teal, cream, sky: blue, violet, leaf, peach, earth } = inks;
/**
 * Ordered from light to dark: 0 for highlights, 1 for the body, 2 for limbs and shade.
 */
const red = ['#F28A7E', '#E2574C', '#B23A3D'] as const;

/**
 * Two strokes in one path, drawn once as shade and once as the body. The crossbar ends at 280 and
 * 440, inside the legs, whose line is 84 wide.
 */
const strokes = 'M234 446L348 152Q360 126 372 152L486 446M280 372H440';

const shoe = (turn: number, x: number, y: number) =>
  at(x, y, 1, turn, path('M-40 0Q-44 -36 -8 -38Q32 -36 40 -6V4H-40Z', blue[3]), path('M-8 -38Q10 -38 22 -30L12 -14L-12 -22Z', blue[1]), box(-44, -4, 90, 15, 7, cream[0]));

/** The first letter of the alphabet, out for a dance: the hero is the letter itself. */
const letter = [
  line('M236 470Q222 510 238 552', red[2], 21), line('M484 470Q526 482 540 528', red[2], 21),
  shoe(0, 230, 566), shoe(-26, 560, 536),
  line('M284 318Q204 330 170 262', red[2], 19), dot(168, 254, 18, cream[0]),
  line('M440 318Q530 334 566 268', red[2], 19), dot(568, 262, 18, cream[0]),
  line(strokes, red[2], 84, 'transform="translate(10 11)"'),
  line(strokes, red[1], 84),
  line('M220 428L326 156', red[0], 11),
  oval(337, 196, 20, 24, '#fff'), oval(383, 196, 20, 24, '#fff'), oval(341, 200, 12, 15.5, ink), oval(387, 200, 12, 15.5, ink), dot(336, 193, 4.6, '#fff'), dot(382, 193, 4.6, '#fff'),
  path('M320 352Q360 364 400 352Q394 402 360 402T320 352Z', '#7C2345'), path('M336 390Q360 370 384 390Q374 402 360 402T336 390Z', red[0]),
].join('');

const kite = at(606, 126, 0.95, 14, cut('kite', 'M0 -74L56 0L0 74L-56 0Z', teal[2], path('M0 -80L60 0H0ZM0 80L-60 0H0Z', teal[1])), path('M-14 74L0 66L14 74L8 92H-8Z', peach[2]));
/**
 * It ends at 568, 262, the centre of the raised hand, and the letter is painted later, so the hand
 * covers the end. Move one and the other must follow.
 */
const kiteString = line('M592 206Q560 230 568 262', teal[3], 4);

const balloon = at(132, 138, 1, -6, cut('balloon', 'M-48 -8Q-48 -62 0 -62T48 -8Q46 40 0 62Q-46 40 -48 -8Z', violet[2], path('M10 -70H60V70H0Q40 10 10 -70Z', violet[3], 'opacity=".4"')), path('M-8 70L0 58L8 70Z', violet[3]), oval(-20, -28, 9, 15, '#fff', 'opacity=".55" transform="rotate(20 -20 -28)"'));
const balloonString = line('M140 204Q152 228 166 254', violet[3], 4);

/**
 * The coloured panels run past the circle, to 50 where its radius is 44, and the cut trims them to
 * a clean edge.
 */
const ball = at(96, 530, 1, 0, oval(6, 44, 46, 8, ink, 'opacity=".15"'), cut('ball', 'M-44 0A44 44 0 1 1 44 0A44 44 0 1 1 -44 0Z', cream[0], path('M-50 -50H-10Q-26 0 -10 50H-50Z', teal[2]), path('M18 -50H60V50H18Q36 0 18 -50Z', honey[2])));

const drum = at(640, 524, 0.95, 0, oval(6, 46, 56, 9, ink, 'opacity=".15"'), path('M-50 -24V26Q-50 46 0 46T50 26V-24Z', leaf[2]), path('M26 -10V43Q50 38 50 26V-24Z', leaf[3], 'opacity=".5"'), line('M-44 -8L-22 34L0 -2L22 34L44 -8', cream[0], 5), oval(0, -24, 50, 17, leaf[3]), oval(0, -27, 44, 13, cream[0]), line('M-20 -44L16 -76M14 -40L48 -64', earth[2], 7), dot(16, -76, 8, red[1]), dot(48, -64, 8, red[1]));

/** A flat-roofed house with a balcony and an awning, pale so that the letter keeps the street. */
const house = (x: number, top: number, width: number, wall: string, shade: string, awning: string) => {
  // The door reaches down to top + 206, which is 546 for a top of 340. That is below the wall, but
  // the street is painted over everything from 512 on.
  const middle = x + width / 2;
  return [
    box(x, top, width, 520 - top, 4, wall), box(x - 6, top - 8, width + 12, 14, 5, shade),
    box(middle - 15, top + 24, 30, 44, 15, shade), box(middle - 28, top + 66, 56, 8, 4, awning),
    path(`M${x + 8} ${top + 104}H${x + width - 8}L${x + width} ${top + 126}H${x}Z`, awning), box(middle - 18, top + 126, 36, 80, 4, shade),
  ].join('');
};

/**
 * Flags hang from their top middle and don't follow the string by themselves: place and turn are
 * given by hand, so a new curve needs new numbers.
 */
const bunting = (d: string, flags: readonly (readonly [number, number, number, string])[]) =>
  line(d, honey[3], 4) + flags.map(([x, y, turn, fill]) => at(x, y, 1, turn, path('M-15 0H15L0 32Z', fill))).join('');

/**
 * The last group shrinks the dancer and its toys around the middle of the picture: 14.4 + 0.96 *
 * 360 = 360, so x = 360 stays where it is.
 */
export const deruvozoRera = picture(
  sky('#FFD45C', '#FFEFC2'),
  dot(360, 300, 262, '#FFE792', 'opacity=".8"'), dot(360, 300, 196, '#FFF0B4', 'opacity=".8"'),
  cloud(60, 300, 0.6, '#fff', 'opacity=".9"'), cloud(680, 290, 0.55, '#fff', 'opacity=".9"'),
  bunting('M-10 -2Q190 92 360 8Q540 92 730 -6', [[40, 20, 20, red[0]], [200, 45, -2, violet[1]], [254, 40, -12, cream[0]], [306, 26, -20, teal[1]], [410, 26, 20, red[0]], [462, 40, 12, cream[0]], [516, 45, 2, violet[1]], [684, 16, -22, teal[1]]]),
  house(-30, 340, 106, '#FFE3BE', '#F5C894', '#F2A98A'), house(92, 376, 92, '#FFF3DA', '#F3DAA6', '#9ED0C0'),
  house(548, 372, 88, '#FFF3DA', '#F3DAA6', '#C3AEE0'), house(652, 334, 110, '#FFE3BE', '#F5C894', '#F2A98A'),
  path('M0 512H720V720H0Z', '#F3CF85'),
  path('M0 538Q360 516 720 538V720H0Z', '#FFE7B8'),
  line('M60 656H170M260 656H370M460 656H570M660 656H740', '#fff', 13),
  oval(380, 582, 200, 13, ink, 'opacity=".14"'),
  ball, drum,
  at(14.4, 24, 0.96, 0, kiteString, kite, balloonString, balloon, letter),
);
