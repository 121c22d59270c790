/** A beetle walks around a shape, edge by edge, and rests at every corner. */
import { glide, hop, mix, part, settle } from '../../../lib/easing';
import { box, dot, line, oval, path } from '../../../pictures/shapes';
import type { Film, Piece } from './film';
import { numberPiece } from './shells';

type Spot = readonly [x: number, y: number];

const table =
  path('M0 0H840V600H0Z', '#E3F1E4') +
  Array.from({ length: 14 }, (_, index) => line(`M${index * 64} 0V600`, '#D3E7D6', 3)).join('') +
  Array.from({ length: 10 }, (_, index) => line(`M0 ${index * 64 + 20}H840`, '#D3E7D6', 3)).join('') +
  path('M0 516Q70 470 140 524Q190 560 240 600H0ZM840 500Q776 462 716 516Q670 560 610 600H840Z', '#B9DB9A') +
  [[52, 522], [760, 512], [700, 548]].map(([x, y]) => [0, 72, 144, 216, 288].map((turn) => oval(0, -11, 7, 11, '#FFFFFF', `transform="translate(${x} ${y}) rotate(${turn})"`)).join('') + dot(x!, y!, 7, '#FBC95A')).join('');

/** It looks to the right. */
const beetle =
  line('M-14 -24L-22 -34M2 -26L2 -37M-14 24L-22 34M2 26L2 37M24 -12Q36 -20 42 -30M24 12Q36 20 42 30', '#2E2A3B', 4.5) +
  dot(24, 0, 16, '#2E2A3B') + dot(29, -7, 4, '#FFFFFF') + dot(29, 7, 4, '#FFFFFF') + oval(-4, 0, 30, 26, '#D9483B') + path('M-34 0A30 26 0 0 0 26 0Z', '#B2332C') + line('M-33 0H24', '#2E2A3B', 4) +
  [[-14, -13], [6, -14], [-14, 13], [6, 14]].map(([x, y]) => dot(x!, y!, 5, '#2E2A3B')).join('');

const cornersOf = (sides: number, [x, y]: Spot, reach: number): readonly Spot[] =>
  Array.from({ length: sides }, (_, index) => {
    // Corner 0 is at the top, and as y grows downwards the others follow clockwise. A triangle has
    // its next corners at the lower right and the lower left.
    const angle = -Math.PI / 2 + (index * 2 * Math.PI) / sides;
    return [x + reach * Math.cos(angle), y + reach * Math.sin(angle)];
  });

const outline = (corners: readonly Spot[]) => `M${corners.map((corner) => corner.map(Math.round).join(' ')).join('L')}Z`;

/**
 * The returned functions work from the time alone and remember nothing between calls, so any
 * moment can be drawn by itself.
 */
function walk(corners: readonly Spot[]) {
  const sides = corners.length;
  const [begin, end] = [5.5, 9.8];
  // The whole round takes 4.3 s for any shape: 0.86 s a side for five corners, about 1.43 s for
  // three.
  const step = (end - begin) / sides;
  /** Each side takes its time, and each corner a short rest. */
  const onSide = (seconds: number, side: number) => glide(seconds, begin + side * step, begin + (side + 0.8) * step);
  // The remainder makes the corner after the last one the first again, which closes the round.
  const corner = (index: number) => corners[index % sides]!;
  return {
    // This equals the moment when onSide finishes the side before: with five corners, corner 1 is
    // reached at 5.5 + 0.8 * 0.86, about 6.19. Index 0 would give a time before the walk begins,
    // so both films avoid it.
    arrives: (index: number) => begin + (index - 0.2) * step,
    trail: (seconds: number) => {
      const gone = Array.from({ length: sides }, (_, side) => {
        const t = onSide(seconds, side);
        const [[ax, ay], [bx, by]] = [corner(side), corner(side + 1)];
        // Sides not yet begun add nothing, finished ones are whole, and the present one ends where
        // the beetle stands, since beetle uses the same onSide.
        return t > 0 ? `M${Math.round(ax)} ${Math.round(ay)}L${mix(ax, bx, t).toFixed(1)} ${mix(ay, by, t).toFixed(1)}` : '';
      });
      return line(gone.join(''), '#6551C9', 17);
    },
    beetle(seconds: number): Piece {
      // Before the walk this is held at the first side and afterwards at the last, so the beetle
      // waits at corner 0 and rests there again at the end. At 7.5 s, 2 / 0.86 is 2.3, so it is on
      // side 2.
      const side = Math.min(sides - 1, Math.max(0, Math.floor((seconds - begin) / step)));
      const [[ax, ay], [bx, by]] = [corner(side), corner(side + 1)];
      const t = onSide(seconds, side);
      // It wriggles only while it moves, so the rest at a corner can be seen.
      const wiggle = t > 0 && t < 1 ? 5 * Math.sin(seconds * 26) : 0;
      // The beetle comes in from 470 further left and 60 lower, and reaches the first corner at
      // 4.4, well before the walk at 5.5.
      const comes = 1 - glide(seconds, 2.2, 4.4);
      // Until the walk begins it looks straight to the right, then along its side. The first side
      // of the pentagon slopes down by 36 degrees.
      return [beetle, { x: mix(ax, bx, t) - comes * 470, y: mix(ay, by, t) + comes * 60, turn: (seconds < begin ? 0 : (Math.atan2(by - ay, bx - ax) * 180) / Math.PI) + wiggle }];
    },
  };
}

// Low enough for the number at its top: the film's title lies over the upper left.
const pentagonMiddle: Spot = [420, 338];
/**
 * The top corner is at 338 - 140 = 198, which leaves room above it for its number.
 */
const five = cornersOf(5, pentagonMiddle, 140);
const around5 = walk(five);
const pentagonFill = path(outline(five), '#BFA6E8', 'stroke="#8D70CB" stroke-width="10" stroke-linejoin="round"');
const knob = dot(0, 0, 17, '#FFFFFF') + dot(0, 0, 11, '#DC7088');

export const shape: Film = {
  ground: table,
  stills: [4.6, 8.1, 14.4],
  pieces(seconds) {
    const [beetleArt, beetlePlace] = around5.beetle(seconds);
    // Its walk done, it makes room for the numbers.
    const home = glide(seconds, 9.9, 10.6);
    // The place from walk is spread first and then overwritten, so its values still serve as the
    // start of the way to the middle. The numbers use a share of 1.42, which puts them outside the
    // corners on the line from the middle.
    return [
      [pentagonFill, { opacity: part(seconds, 0, 0.2) }],
      [around5.trail(seconds)],
      ...five.map(([x, y], index): Piece => {
        // Corner 0 is where the walk starts, so it shows early, at 0.9, and swells twice before
        // the beetle sets off. The others appear as they are reached.
        const seen = index ? around5.arrives(index) : 0.9;
        return [knob, { x, y, scale: seconds < seen ? 0 : settle(seconds, seen, seen + 0.4) + (index ? 0 : 0.5 * (hop(seconds, 1.4, 2) + hop(seconds, 2.2, 2.8))) }];
      }),
      [beetleArt, { ...beetlePlace, x: mix(beetlePlace!.x!, pentagonMiddle[0], home), y: mix(beetlePlace!.y!, pentagonMiddle[1], home), turn: mix(beetlePlace!.turn!, -90, home), scale: mix(1, 1.5, home) }],
      ...five.map(([x, y], index) => numberPiece(index + 1, mix(pentagonMiddle[0], x, 1.42), mix(pentagonMiddle[1], y, 1.42), seconds, 10.5 + index * 0.7, index === 4 ? 1.3 : 1)),
    ];
  },
};

const side = 330;
/**
 * The distance from the middle to a corner is the side divided by the root of 3, about 190.5 here,
 * so each edge is really 330 long, as stick assumes.
 */
const three = cornersOf(3, [420, 330], side / Math.sqrt(3));
const around3 = walk(three);
const triangleFill = path(outline(three), '#FFE9B0', 'stroke="#EBA234" stroke-width="10" stroke-linejoin="round"');
const sameLength = line('M-9 -15V15M9 -15V15', '#C4406C', 8);
/** Where the copies of the three sides lie one above the other. */
const stick = box(-side / 2 - 8, -10, side + 16, 20, 10, '#6551C9') + line(`M${-side / 2 + 4} -4H${side / 2 - 30}`, '#BFA6E8', 4);
/**
 * The two dotted lines stand 173 from the middle, exactly at the ends of a stick. They reach from
 * 200 to 412 when placed at 306, past the upper and lower stick.
 */
const ends = line(`M${-side / 2 - 8} -106V106M${side / 2 + 8} -106V106`, '#C4406C', 5, 'stroke-dasharray="2 14"');

export const triangle: Film = {
  ground: table,
  stills: [4.6, 8.6, 14],
  pieces(seconds) {
    // The triangle, its trail, marks, knobs and beetle move together by this. It is finished at
    // 11.1, before the first stick leaves at 11.2, and the sticks below rely on that with their
    // fixed 190.
    const aside = -190 * glide(seconds, 10.1, 11.1);
    const [beetleArt, beetlePlace] = around3.beetle(seconds);
    // The middle and direction of each edge place both the marks and the sticks. The first edge,
    // from the top to the lower right, gets 60 degrees.
    const sides = three.map(([ax, ay], index) => {
      const [bx, by] = three[(index + 1) % 3]!;
      return { x: (ax + bx) / 2, y: (ay + by) / 2, turn: (Math.atan2(by - ay, bx - ax) * 180) / Math.PI };
    });
    return [
      [triangleFill, { x: aside, opacity: part(seconds, 0, 0.2) }],
      [around3.trail(seconds), { x: aside }],
      ...sides.map(({ x, y, turn }, index): Piece => {
        // A mark belongs to the edge just finished, so it asks for the corner at its end. For the
        // last edge this is index 3, the return to the top.
        const from = around3.arrives(index + 1);
        return [sameLength, { x: x + aside, y, turn, scale: seconds < from ? 0 : settle(seconds, from, from + 0.4) }];
      }),
      ...three.map(([x, y], index): Piece => [knob, { x: x + aside, y, scale: seconds < 0.8 + index * 0.35 ? 0 : settle(seconds, 0.8 + index * 0.35, 1.2 + index * 0.35) }]),
      [beetleArt, { ...beetlePlace, x: beetlePlace!.x! + aside, opacity: 1 - glide(seconds, 9.9, 10.4) }],
      // Laid side by side, the three are as long as each other.
      ...sides.map(({ x, y, turn }, index): Piece => {
        // The sticks set off at 11.2, 11.8 and 12.4 and come to lie at heights 236, 306 and 376.
        // The last lands at 13.5, just when the dotted lines begin to show.
        const t = glide(seconds, 11.2 + index * 0.6, 12.3 + index * 0.6);
        return [stick, { x: mix(x - 190, 616, t), y: mix(y, 236 + index * 70, t), turn: mix(turn > 90 ? turn - 180 : turn, 0, t), opacity: t > 0 ? 1 : 0 }];
      }),
      [ends, { x: 616, y: 306, opacity: glide(seconds, 13.5, 14.1) }],
    ];
  },
};
