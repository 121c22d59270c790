/** Eight counters for two friends, one at a time. */
import { glide, hop, mix, part } from '../../../lib/easing';
import { bird } from '../../../pictures/friends/bird';
import { rabbit } from '../../../pictures/friends/rabbit';
import { dot, line, oval, path } from '../../../pictures/shapes';
import type { Film, Piece } from './film';
import { numberPiece } from './shells';

/**
 * The strings are painted in order, so the bar from y 92 to 104 covers the flat feet of the arches
 * at y 96. The arches are centred 140 apart starting at x 0, so the first and last run past the
 * sides of the 840 wide ground.
 */
const veranda =
  path('M0 0H840V600H0Z', '#FFF1DC') +
  path('M0 0H840V96H0Z', '#F7D9B5') +
  [0, 1, 2, 3, 4, 5, 6].map((arch) => path(`M${arch * 140 - 70} 96A70 58 0 0 1 ${arch * 140 + 70} 96Z`, '#CFEBE4')).join('') +
  path('M0 92H840V104H0Z', '#E9BD92') +
  path('M0 392H840V600H0Z', '#EFC7A0') +
  path('M0 392H840V402H0Z', '#DDAE84') +
  oval(420, 452, 396, 78, '#D97C74') +
  oval(420, 447, 396, 77, '#E8958A') +
  oval(420, 447, 364, 66, 'none', 'stroke="#FFE3BC" stroke-width="5" stroke-dasharray="4 18" stroke-linecap="round"');

const plate = oval(0, 9, 104, 36, '#A5ADBF') + oval(0, 0, 104, 36, '#E6E9F0') + oval(0, 2, 84, 27, '#CBD1DD');
const bowl = path('M-116 -18Q-104 58 0 58T116 -18Z', '#46A093') + path('M60 34Q104 20 116 -18H84Q84 12 60 34Z', '#24695F', 'opacity=".4"') + oval(0, -18, 116, 34, '#24695F') + oval(0, -16, 104, 27, '#37897F');
/**
 * The near wall of the bowl, painted a second time over the waiting counters so that they seem to
 * sit inside it.
 */
const bowlFront = path('M-116 -18Q-104 58 0 58T116 -18Q104 16 0 16T-116 -18Z', '#46A093') + line('M-106 8Q-60 32 0 32T106 8', '#CFEBE4', 5);
const counter = dot(3, 4, 23, '#9A6C22', 'opacity=".35"') + dot(0, 0, 23, '#CF9A3C') + dot(-1, -2, 21, '#FBC95A') + dot(-1, -2, 13, 'none', 'stroke="#FFE9B0" stroke-width="4"');

const eight = [0, 1, 2, 3, 4, 5, 6, 7] as const;
/**
 * Offsets from the middle of the bowl, lowest row first. The order matters: turn 0 reads the last
 * entry, [0, -60], and turn 7 the first.
 */
const inBowl = [[-66, -16], [-22, -8], [22, -8], [66, -16], [-44, -38], [0, -34], [44, -38], [0, -60]] as const;
/**
 * Two turns share an entry, one for each plate: turns 4 and 5 both read [0, 10], one beside x 196
 * and the other beside x 644.
 */
const onPlate = [[-48, 0], [48, 0], [0, 10], [0, -16]] as const;
/** When each counter leaves the bowl: the one on top goes first. */
const leaves = (turn: number) => 5.2 + turn * 0.68;

/**
 * The stills have to make sense without movement. At 3.2 no counter has left, at 8.05 four have
 * landed and the fifth is just taking off, and at 14 both fours are on show.
 */
export const sharing: Film = {
  ground: veranda,
  stills: [3.2, 8.05, 14],
  // The picture follows from the time alone and nothing is kept between calls, so the film can
  // jump to a still or a beat.
  pieces(seconds) {
    // The last counter leaves at 5.2 + 7 * 0.68 = 9.96 and lands 0.74 later, at 10.70, so the
    // friends are glad just after it is down.
    const glad = seconds > 10.9;
    const looking = seconds > 5.3 && !glad;
    const friends: Piece[] = [
      [oval(0, 0, 82, 12, '#7A4A1E', 'opacity=".18"'), { x: 132, y: 392 }],
      [
        rabbit(glad ? { eyes: 'happy', mouth: 'laugh', paws: [[-96, -214], [96, -214]], ears: [14, 14] } : { look: [looking ? 0.8 : 0.5, 0.5], paws: [[-60, -80], [looking ? 92 : 66, looking ? -120 : -76]] }),
        { x: 132, y: 392 - 16 * Math.abs(Math.sin(part(seconds, 11, 12.8) * Math.PI * 3)), scale: 0.66 },
      ],
      [oval(0, 0, 74, 11, '#7A4A1E', 'opacity=".18"'), { x: 690, y: 392 }],
      [
        bird(glad ? { eyes: 'happy', mouth: 'laugh', wing: 56 } : { look: [0.5, 0.6], wing: looking ? 18 : 0 }),
        { x: 712, y: 392 - 16 * Math.abs(Math.sin(part(seconds, 11.2, 13) * Math.PI * 3)), scale: [-0.66, 0.66] },
      ],
      [plate, { x: 196, y: 446 }],
      [plate, { x: 644, y: 446 }],
      [bowl, { x: 420, y: 424 }],
    ];
    // Waiting counters go behind the front of the bowl and moving ones before it, hence two lists.
    // Both fill in turn order; the waiting one is reversed at the end so that the top counter,
    // which leaves first, is painted last.
    const waiting: Piece[] = [];
    const given: Piece[] = [];
    for (const turn of eight) {
      const [fromX, fromY] = inBowl[7 - turn]!;
      const [toX, toY] = onPlate[Math.floor(turn / 2)]!;
      const moves = glide(seconds, leaves(turn), leaves(turn) + 0.74);
      const wake = 12 * hop(seconds, 1 + turn * 0.16, 1.4 + turn * 0.16);
      // The sine is 0 at both ends of the flight and 1 halfway, so it lifts the counter by 150
      // without shifting its start or its landing. Turn 5 comes down at x 644 + 0, y 436 + 10.
      const place = {
        x: mix(420 + fromX, (turn % 2 ? 644 : 196) + toX, moves),
        y: mix(412 + fromY, 436 + toY, moves) - 150 * Math.sin(Math.PI * moves) - wake,
      };
      (moves > 0 ? given : waiting).push([counter, place]);
    }
    return [...friends, ...waiting.reverse(), [bowlFront, { x: 420, y: 424 }], ...given, numberPiece(4, 286, 330, seconds, 11.4, 1.2), numberPiece(4, 554, 330, seconds, 12, 1.2)];
  },
};
