/** Under the roof: beams, bunting, elephants round the wall, and how tall everyone has grown. */
import { inks } from '../../../../pictures/palette';
import { at, box, dot, line, path } from '../../../../pictures/shapes';
import { fills } from '../patterns';
import { boards, casement, framed, hangingLamp, light, portrait, potted, printed, shelf } from './parts';

const { cream, honey, leaf, rose, violet, earth, sky, teal, peach } = inks;
/**
 * The skirting and the boards follow this line where wall meets floor, but the blue band reaches
 * 322 by its own numbers, 232 + 90, and must be moved by hand.
 */
const foot = 322;

/**
 * Each x takes the y at the same index, ten of each, and the cord hangs lowest, at 52, in the
 * middle. An eleventh x without its y would put undefined into the path.
 */
const flags = [46, 132, 218, 304, 390, 476, 562, 648, 734, 816].map((x, index) => ({ x, y: [34, 44, 50, 52, 52, 52, 50, 46, 40, 32][index]!, tone: [rose[2], honey[1], leaf[1], violet[1]][index % 4]! }));
/**
 * The cord runs level along the 38 wide top of each flag and slopes between them. The first flag
 * is the triangle 46,34 to 84,34 to 65,68.
 */
const bunting = line(`M8 22${flags.map(({ x, y }) => `L${x} ${y}H${x + 38}`).join('')}L892 20`, cream[0], 3) + flags.map(({ x, y, tone }) => path(`M${x} ${y}h38l-19 34Z`, tone)).join('');

/**
 * The right corner mirrors the left about x 450, so a change to 92 needs its partner 808 changed
 * too.
 */
const beams = path('M8 8H92L8 92ZM892 8H808L892 92Z', fills.floorboards) + path('M92 8H110L8 110V92ZM808 8H790L892 110V92Z', '#D9A873') + path('M104 8H110L8 110V104ZM796 8H790L892 110V104Z', '#B9824F');

/** Elephants go round the wall, each holding the tail before it. */
const elephant = 'M0 46V24Q0 4 22 4H40Q44 -6 56 -6Q74 -6 74 12Q74 26 82 26Q88 26 87 19L93 18Q95 34 82 34Q68 34 66 24Q62 28 58 28V46H46V34H14V46ZM2 20Q-10 20 -11 30L-14 29Q-13 15 2 14Z';
/**
 * A step of 102 brings the next tail tip, at -14, to 88, inside the curl of this trunk.
 */
const herd = [30, 132, 234, 336, 438, 540, 742].map((x, index) => at(x, 260, path(elephant, index % 2 ? '#A2C9EE' : '#C4DFF8') + path('M48 4Q36 6 40 20Q52 22 54 8Z', index % 2 ? '#B3D6F5' : '#A9CFF1') + dot(62, 6, 2, '#7DA9D3'))).join('');

/** A ruler of cloth; each line was a birthday. */
const growth = box(596, 138, 30, 150, 6, honey[0]) + box(596, 138, 30, 9, 4, rose[2]) + line('M600 164H610M600 184H614M600 204H610M600 224H614M600 244H610M600 264H614', earth[2], 2.5) + dot(618, 184, 4, rose[2]) + dot(618, 224, 4, teal[2]) + dot(618, 250, 4, violet[2]);

/**
 * Drawn about the crossing of its spars. The tail comes first, so that the sail hides its upper
 * end.
 */
const kite = at(820, 196, line('M0 40Q-22 60 -4 74T-14 96', rose[2], 3) + path('M0 -46L36 0L0 44L-36 0Z', peach[1]) + path('M0 -46L36 0H0Z', teal[1]) + path('M0 44L-36 0H0Z', honey[1]) + line('M0 -46V44M-36 0H36', cream[0], 2.5) + path('M-14 96l-9 -5v10ZM-14 96l9 -5v10Z', violet[2]));

/**
 * Later strings paint over earlier ones: the growth ruler has to follow the herd, because the
 * elephant at 540 reaches behind it.
 */
export const playLoftBackdrop = () =>
  box(0, 232, 900, 90, 0, '#B3D6F5') + box(0, 226, 900, 9, 4, cream[0]) + beams + bunting + herd + box(0, foot - 12, 900, 12, 0, cream[0]) + boards('#EBC79C', '#E4BC8D', '#CFA06E', foot) + path('M250 334H380L470 478H330Z', light) +
  casement(256, 96, 104, 100) + printed(250, 88, 116, 24, honey[1]) + casement(470, 96, 104, 100) + printed(464, 88, 116, 24, honey[1]) + hangingLamp(416, [leaf[1], leaf[2]], 64) +
  shelf(646, 190, 104) + potted(670, 190, 0.85, 'bushy', [sky[2], sky[3]]) + path('M704 190V160H714V190ZM716 190V166H728V190Z', rose[2]) + path('M730 190V156H738V190Z', teal[2]) + framed(128, 132, 72, 62, portrait.boat, honey[2]) + growth + kite;
