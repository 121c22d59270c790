/** A garland over the door: the same little part hangs there again and again. */
import { glide, hop, mix, settle } from '../../../lib/easing';
import { countingBlock, objectDrawings } from '../../../pictures/objects/drawings';
import { leafAt } from '../../../pictures/objects/leafAndBook';
import { PICTURE_PALETTE } from '../../../pictures/palette';
import { box, dot, line, path } from '../../../pictures/shapes';
import { round } from '../../../pictures/svgText';
import { TEACHING_ANIMATION_KINDS, type TeachingKind } from '../kinds';
import type { Film, Piece } from './film';
import { pointing } from './hand';

/**
 * The keys must cover the names used in the units. A missing one would put the word undefined into
 * the drawing, as the lookup goes straight into a template string.
 */
const things: Readonly<Record<string, string>> = {
  moon: objectDrawings.moon!,
  star: objectDrawings.star!,
  sun: objectDrawings.sun!,
  leaf: leafAt(-14, 58, PICTURE_PALETTE.green, 1.5),
  apple: objectDrawings.apple!,
  block: countingBlock(),
};

/**
 * The unit length must divide this evenly. Two things give three units and three things give two,
 * but four would leave the last two things without a band.
 */
const hung = 6;
/**
 * This parabola is the same curve as the rope drawn in doorway: 168 at x 20 and 820, and 214 in
 * the middle. If one is changed without the other, the beads and things no longer hang on the
 * rope.
 */
const ropeAt = (x: number) => 168 + 46 * (1 - ((x - 420) / 400) ** 2);
const placeOf = (index: number) => ({ x: 95 + index * 130, y: ropeAt(95 + index * 130) + 104 });

const doorway =
  path('M0 0H840V600H0Z', '#FBE3C6') +
  path('M0 0H840V140H0Z', '#46A093') +
  path('M0 118H840V140H0Z', '#24695F') +
  [60, 180, 300, 420, 540, 660, 780].map((x) => dot(x, 60, 26, '#86CBBE') + dot(x, 60, 13, '#FBC95A')).join('') +
  path('M0 470H840V600H0Z', '#E9BD92') +
  path('M0 470H840V482H0Z', '#D2A073') +
  line('M20 168Q420 260 820 168', '#8A5F40', 8) +
  Array.from({ length: 27 }, (_, index) => dot(30 + index * 30, ropeAt(30 + index * 30) + 4, 12, index % 2 ? '#F4963A' : '#FBC95A')).join('');

const empty = dot(0, 0, 12, '#FFF6E2', 'stroke="#C98D5E" stroke-width="5" stroke-dasharray="1 9" stroke-linecap="round"');

/** Drawn around one unit, so that it is seen as one thing. */
const around = (size: number, colour: string) => box(-65 * size + 6, -82, 130 * size - 12, 176, 44, colour);
/**
 * One tone for each unit, and three is the most that units of two or three things need.
 */
const tones = ['#FFFFFF', '#DCCBF5', '#FFFFFF'];

function patternFilm(kind: TeachingKind): Film {
  // The kind must have a unit. The films are built when the module loads, so a kind without one
  // would fail there and not when it is played.
  const unit = TEACHING_ANIMATION_KINDS[kind].unit!;
  const size = unit.length;
  const units = hung / size;
  const starts = Array.from({ length: units }, (_, index) => index * size);
  /** When each thing is hung up: one unit first, then the same again. */
  const hangs = (index: number) => (index < size ? 0.6 + index * 0.9 : 5.5 + (index - size) * (3.9 / (hung - size)));
  // Two units are pointed at from 10.6 and 12.3, three from 10.6, 11.8 and 13, so three still fit
  // into the film.
  const points = (index: number) => 10.6 + index * (units > 2 ? 1.2 : 1.7);
  // The middle may lie between two things: for a unit of two starting at 0, x is 95 + 0.5 * 130 =
  // 160.
  const centreOf = (start: number) => ({ x: 95 + (start + (size - 1) / 2) * 130, y: ropeAt(95 + (start + (size - 1) / 2) * 130) + 104 });

  return {
    ground: doorway,
    stills: [4.2, 9.8, 14.4],
    pieces(seconds) {
      const bands = starts.map((start, index): Piece => {
        // A band waits until its unit is complete. With three things the first unit hangs by 2.4
        // and is framed at 3.2; the second gets its last thing at 8.1 and its band at 8.45.
        const from = index ? hangs(start + size - 1) + 0.35 : 3.2;
        const pulse = hop(seconds, points(index), points(index) + 0.7);
        return [around(size, tones[index]!), { ...centreOf(start), opacity: glide(seconds, from, from + 0.5), scale: mix(0.9, 1, glide(seconds, from, from + 0.5)) + 0.05 * pulse }];
      });
      const hanging = Array.from({ length: hung }, (_, index): Piece[] => {
        const { x, y } = placeOf(index);
        const from = hangs(index);
        // Leaving here also keeps the swing below from running at negative times, where its
        // exponential would grow huge instead of dying away.
        if (seconds < from) return [[empty, { x, y: y - 78 }]];
        // It begins at 0 and fades quickly: after two seconds less than half a degree is left.
        const swing = 9 * Math.sin((seconds - from) * 7) * Math.exp(-(seconds - from) * 1.6);
        const start = Math.floor(index / size);
        // The first thing of a unit swells when the finger points at it, and the others stay as
        // they are.
        const lift = index % size ? 0 : hop(seconds, points(start), points(start) + 0.6);
        return [
          [line('M0 -96V-40', '#8A5F40', 5), { x, y, turn: swing }],
          [`<g ${round}>${things[unit[index % size]!]}</g>`, { x: x - swing, y: y + 12, turn: swing, scale: 0.78 * settle(seconds, from, from + 0.5) * (1 + 0.16 * lift) }],
        ];
      }).flat();
      const stop = Math.max(0, starts.filter((_, index) => seconds >= points(index) - 0.5).length - 1);
      // For the first stop this equals the goal below, so the finger rises in place and does not
      // slide in from the side.
      const from = placeOf(starts[Math.max(0, stop - 1)]!);
      const to = placeOf(starts[stop]!);
      const move = glide(seconds, points(stop) - 0.5, points(stop));
      const away = 1 - glide(seconds, 9.9, 10.6);
      return [...bands, ...hanging, [pointing, { x: mix(from.x, to.x, move), y: mix(from.y, to.y, move) + 84 + away * 300 - 10 * hop(seconds, points(stop), points(stop) + 0.4) }]];
    },
  };
}

export const patterns = {
  'pattern-ab': patternFilm('pattern-ab'),
  'pattern-abb': patternFilm('pattern-abb'),
  'pattern-abc': patternFilm('pattern-abc'),
  'pattern-objects': patternFilm('pattern-objects'),
};
