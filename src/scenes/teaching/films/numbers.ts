/** Counting, joining, taking away and comparing, always with shells that a child can touch, too. */
import { glide, hop, mix, part, settle } from '../../../lib/easing';
import { line, oval } from '../../../pictures/shapes';
import type { Film, Piece } from './film';
import { pointing } from './hand';
import { beach, numberPiece, shellPieces } from './shells';

/**
 * The literal indexes let TypeScript know that rowX[shell] and counts[shell] exist, and the same
 * index reads touched.
 */
const four = [0, 1, 2, 3] as const;

/** The last number counted is the number of all. */
function wholeGroup(seconds: number, from: number, x: number, y: number, across: number): Piece[] {
  // One progress value drives both the fading in and the growth from 0.92 to full size, so the
  // ring is complete 0.9 s after from.
  const drawn = glide(seconds, from, from + 0.9);
  return [[oval(0, 0, across, 92, '#FFFFFF', 'opacity=".55"') + oval(0, 0, across, 92, 'none', 'stroke="#6551C9" stroke-width="6" stroke-dasharray="2 16" stroke-linecap="round"'), { x, y, opacity: drawn, scale: mix(0.92, 1, drawn) }]];
}

/**
 * The finger, the shell's hop and its number all read these times, so the three stay in step when
 * a time is changed here.
 */
const counts = [5.5, 6.7, 7.9, 9.1] as const;
/**
 * The row is centred on 420, where the ring of wholeGroup is drawn too: (150 + 690) / 2.
 */
const rowX = [150, 330, 510, 690] as const;

export const count: Film = {
  ground: beach,
  stills: [4.4, 9.7, 14],
  pieces(seconds, touched) {
    // The finger waits at the first shell, then goes from one to the next.
    const stop = Math.max(0, counts.filter((at) => seconds >= at - 0.7).length - 1);
    // At stop 0 this is the same shell as the goal, so the finger stands still. At 6.1 s two
    // starts have passed (4.8 and 6.0), stop is 1, and the finger travels from 150 to 330.
    const from = rowX[Math.max(0, stop - 1)]!;
    // The trip ends 0.15 s before the count, just when the press for that shell begins, so the
    // finger does not tap while it is still sliding.
    const x = mix(from, rowX[stop]!, glide(seconds, counts[stop]! - 0.7, counts[stop]! - 0.15));
    const press = Math.max(hop(seconds, 4, 4.5), ...counts.map((at) => hop(seconds, at - 0.15, at + 0.2)));
    // At 1 the finger is out of sight: y is 346 + 280 = 626, below the 600 high ground. It is 0
    // from 3.6 to 10.2, which covers the whole count.
    const away = 1 - glide(seconds, 2.2, 3.6) + glide(seconds, 10.2, 11.2);
    return [
      ...wholeGroup(seconds, 11, 420, 288, 384),
      ...four.flatMap((shell) =>
        shellPieces({
          x: rowX[shell],
          y: 285,
          scale: 1.25,
          // One look along the whole group first.
          up: 22 * hop(seconds, 0.5 + shell * 0.3, 1 + shell * 0.3) + 30 * hop(seconds, counts[shell], counts[shell] + 0.45) + 16 * hop(seconds, 12, 12.6),
          lit: touched[shell],
        }),
      ),
      ...four.map((shell) => numberPiece(shell + 1, rowX[shell], 164, seconds, counts[shell], shell === 3 ? 1 + 0.45 * settle(seconds, 11.6, 12.2) * part(seconds, 11.6, 11.7) : 1)),
      [pointing, { x, y: 346 - 12 * press + away * 280 }],
    ];
  },
};

const mat = (colour: string, edge: string) => oval(0, 6, 156, 72, edge) + oval(0, 0, 156, 72, colour);
const mats = [mat('#CFEBE4', '#86CBBE'), mat('#FBDCE2', '#F2A7B5')] as const;

export const join: Film = {
  ground: beach,
  stills: [4, 9.2, 14.2],
  pieces(seconds, touched) {
    const together = glide(seconds, 5.8, 8.6);
    // Until 1.2 s the right mat lies 420 further right, beyond the 840 wide ground. The same value
    // makes its shells bounce twice on the way, and the sine is back at 0 on arrival.
    const arrived = glide(seconds, 1.2, 2.8);
    // Once joined, the centres are 292 and 548. With shells 64 to either side they stand at 228,
    // 356, 484 and 612, evenly spaced and in line with the numbers at 228 + shell * 128.
    const centres = [mix(205, 292, together), mix(635, 548, together) + (1 - arrived) * 420] as const;
    return [
      ...mats.map((art, side): Piece => [art, { x: centres[side], y: 300 }]),
      ...four.flatMap((shell) => {
        // This is also a factor in up: 0 keeps the left pair from bouncing while the right pair
        // arrives.
        const side = shell < 2 ? 0 : 1;
        // The row of numbers below repeats this formula, so a new time must be entered in both
        // places.
        const counted = 10.7 + shell * 0.9;
        return shellPieces({
          x: centres[side]! + (shell % 2 ? 64 : -64),
          y: 286,
          up: 34 * Math.abs(Math.sin(arrived * Math.PI * 2)) * side + 14 * hop(seconds, 8.3, 8.8) + 30 * hop(seconds, counted, counted + 0.45),
          lit: touched[shell],
        });
      }),
      ...four.map((shell) => numberPiece(shell + 1, 228 + shell * 128, 178, seconds, 10.7 + shell * 0.9, shell === 3 ? 1.35 : 1)),
    ];
  },
};

/** A steel plate, as it stands in every kitchen. */
const thali = oval(0, 12, 186, 78, '#A5ADBF') + oval(0, 0, 186, 78, '#E6E9F0') + oval(0, 3, 158, 62, '#CBD1DD') + oval(0, 7, 154, 58, '#DDE1EA');
const missing = oval(0, 0, 36, 32, 'none', 'stroke="#8D94A8" stroke-width="5" stroke-dasharray="3 12" stroke-linecap="round"');
const inTray = [-117, -39, 39, 117] as const;

export const takeAway: Film = {
  ground: beach,
  stills: [3, 9.4, 14],
  pieces(seconds, touched) {
    const [stays, goes] = [222, 618];
    const shells = four.map((shell) => {
      // Shell 2 crosses from 5.8 to 7.2 and shell 3 from 7.5 to 8.9, one after the other. The
      // outlines left behind start 0.6 s after each departure and use the same 1.7 s step.
      const moves = shell < 2 ? 0 : glide(seconds, 5.8 + (shell - 2) * 1.7, 7.2 + (shell - 2) * 1.7);
      const x = mix(stays + inTray[shell], goes + (shell === 2 ? -44 : 44), moves);
      // The sine is 0 at both ends of the move and 1 half way, so a shell flies in an arc 120 high
      // and lands at the height it left.
      return { x, y: 282, up: 120 * Math.sin(Math.PI * moves) + 18 * hop(seconds, 0.6 + shell * 0.25, 1 + shell * 0.25) + (shell < 2 ? 26 * hop(seconds, 11, 11.5) : 0), scale: 0.76, lit: touched[shell] };
    });
    return [
      [thali, { x: stays, y: 300 }],
      [thali, { x: goes, y: 300 }],
      ...[2, 3].map((shell): Piece => [missing, { x: stays + inTray[shell]!, y: 284, opacity: glide(seconds, 6.4 + (shell - 2) * 1.7, 6.8 + (shell - 2) * 1.7) }]),
      ...shells.flatMap(shellPieces),
      numberPiece(2, stays - 72, 176, seconds, 11, 1.25),
      numberPiece(2, goes, 176, seconds, 12.4, 0.95),
    ];
  },
};

const columns = [250, 420, 590] as const;
const pair = line('M0 -34V34', '#6551C9', 9) + line('M-13 -22L0 -36L13 -22M-13 22L0 36L13 22', '#6551C9', 9);
const nobody = oval(0, 0, 44, 42, '#FFFFFF', 'opacity=".6" stroke="#DC7088" stroke-width="6" stroke-dasharray="3 13" stroke-linecap="round"');
const strip = (colour: string, width: number) => `<rect x="${-width / 2}" y="-58" width="${width}" height="116" rx="58" fill="${colour}"/>`;

export const compare: Film = {
  ground: beach,
  stills: [3, 9, 14],
  pieces(seconds, touched) {
    const pairs = [5.8, 7.5];
    const alone = glide(seconds, 10.4, 11);
    // The position in this list is the shell's index in touched, and the value is its column:
    // shells 0 and 1 form the upper row, 2 to 4 the lower.
    const shells = [0, 1, 0, 1, 2].map((column, shell) => {
      const isTop = shell < 2;
      // Column 2 has no entry in pairs, so met is undefined there. That is how the shell without a
      // partner is found, and it bounces three times instead of hopping when matched.
      const met = pairs[column];
      // The lower row follows the upper: columns 0 and 1 start at 0.5 and 0.85, then the lower
      // three at 1.41, 1.76 and 2.11.
      const first = 0.5 + (isTop ? column : column + 2.6) * 0.35;
      return {
        x: columns[column]!,
        y: isTop ? 184 : 318,
        scale: 0.78,
        up: 16 * hop(seconds, first, first + 0.4) + (met === undefined ? 22 * Math.abs(Math.sin(part(seconds, 11.2, 13) * Math.PI * 3)) : 16 * hop(seconds, met, met + 0.5)),
        lit: touched[shell],
      };
    });
    return [
      [strip('#CFEBE4', 320), { x: 335, y: 188 }],
      [strip('#FBDCE2', 490), { x: 420, y: 322 }],
      ...pairs.map((from, column): Piece => [pair, { x: columns[column]!, y: 252, scale: [1, 0.6 * settle(seconds, from, from + 0.5)], opacity: seconds < from ? 0 : 1 }]),
      [nobody, { x: columns[2], y: 184, opacity: alone, scale: mix(0.7, 1, alone) }],
      ...shells.flatMap(shellPieces),
    ];
  },
};
