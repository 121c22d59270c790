/** A ball and a block get the same push. */
import { glide, hop, mix, part } from '../../../lib/easing';
import { countingBlock, objectDrawings } from '../../../pictures/objects/drawings';
import { box, line, oval, path } from '../../../pictures/shapes';
import { round } from '../../../pictures/svgText';
import type { Film, Piece } from './film';
import { pushing } from './hand';

/**
 * Both things, the dashed start lines and the measuring bars begin at this x, so the two ways can
 * be compared fairly.
 */
const start = 196;
const lanes = [226, 386] as const;
/**
 * The tracks are drawn from lanes, so they move along with the things on them. The pennants hang
 * up to about 20 higher towards the ends to follow the string.
 */
const playroom =
  path('M0 0H840V600H0Z', '#E7DCF8') +
  path('M0 132H840V600H0Z', '#F0DCC4') +
  path('M0 132H840V144H0Z', '#D2AC82') +
  [[90, '#F2A7B5'], [166, '#FBC95A'], [242, '#86CBBE'], [318, '#BFA6E8'], [394, '#F2A7B5'], [470, '#FBC95A'], [546, '#86CBBE'], [622, '#BFA6E8'], [698, '#F2A7B5'], [774, '#FBC95A']]
    .map(([x, colour]) => path(`M${Number(x) - 28} ${66 + Math.abs(Number(x) - 432) * -0.06}h56l-28 48Z`, String(colour)))
    .join('') +
  line('M40 44Q432 90 826 44', '#8A5F40', 5) +
  lanes.map((y) => box(40, y + 12, 780, 74, 30, '#E4C29A') + box(40, y + 8, 780, 70, 30, '#FFF1D6')).join('') +
  line(`M${start} ${lanes[0]! + 14}V${lanes[0]! + 72}M${start} ${lanes[1]! + 14}V${lanes[1]! + 72}`, '#DC7088', 9, 'stroke-dasharray="2 15"');

const ball = `<g ${round}>${objectDrawings.ball}</g>`;
const block = `<g ${round}>${countingBlock()}</g>`;
const shade = oval(0, 0, 46, 9, '#6F4C30', 'opacity=".22"');
const flag = line('M0 0V-66', '#6F4C30', 7) + path('M2 -66L44 -52L2 -36Z', '#DC7088');
/**
 * The ball comes to rest at 196 + 520 = 716 and the block at 196 + 112 = 308.
 */
const [ballWay, blockWay] = [520, 112];
/** Quick at first, then slower and slower. */
const slows = (t: number) => 1 - (1 - t) ** 2.6;

export const roll: Film = {
  ground: playroom,
  stills: [3.6, 6.35, 14],
  pieces(seconds) {
    const rolled = ballWay * slows(part(seconds, 6, 9.8));
    // Both start at 6 s, but the block is already still at 7.1, while the ball goes on until 9.8.
    // With slows, half the time already brings about 84 percent of the way.
    const slid = blockWay * slows(part(seconds, 6, 7.1));
    // This is the hand's distance from start. It comes to -66, lunges 22 further around 6 s, when
    // the things set off, and then draws back to -346, out of the picture.
    const push = mix(-210, -66, glide(seconds, 4.9, 5.8)) + 22 * hop(seconds, 5.9, 6.35) - 280 * glide(seconds, 6.5, 7.5);
    const ready = 10 * hop(seconds, 1, 1.4) + 10 * hop(seconds, 1.9, 2.3);
    const hands = seconds > 4.8 && seconds < 7.6;
    const measured = [10.4, 11.6] as const;
    // The way passed in is 50 longer than the movement, so that a bar reaches to the front of the
    // thing and not just to its middle. The bar is at least 1 long and stays hidden while t is 0.
    const bar = (lane: number, way: number, from: number): Piece[] => {
      const t = glide(seconds, from, from + 1);
      return [
        [line(`M0 0H${Math.max(1, way * t)}`, '#6551C9', 12), { x: start, y: lanes[lane]! + 60, opacity: t && 1 }],
        [flag, { x: start + way, y: lanes[lane]! + 62, scale: t, opacity: t }],
      ];
    };
    // The ball's turn fits its way: 520 / 47 is about 11 radians, and 57.3 makes that 634 degrees.
    // With a radius of 47 it rolls without sliding.
    return [
      ...bar(0, ballWay + 50, measured[0]),
      ...bar(1, blockWay + 50, measured[1]),
      [shade, { x: start + rolled, y: lanes[0] + 46 }],
      [ball, { x: start + rolled, y: lanes[0] - ready, turn: (rolled / 47) * 57.3, scale: 1 }],
      [block, { x: start + slid, y: lanes[1] - 6 - ready, scale: 0.92, turn: 3 * hop(seconds, 6, 6.5) }],
      ...(hands ? lanes.map((y): Piece => [pushing, { x: start + push, y: y + 4, scale: 0.78 }]) : []),
    ];
  },
};
