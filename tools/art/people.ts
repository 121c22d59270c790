/** The people of the packaged pictures: one head, many families. Bodies belong to the scene they act in. */
import { ink } from '../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../src/pictures/shapes';
import { at, each } from './shapes';

/**
 * A new name needs its own case in `hairdo`. The switch there has no default, so under strict null
 * checks the compiler reports a missing one.
 */
type Hair = 'short' | 'plaits' | 'bob' | 'curls' | 'bun' | 'long' | 'patka' | 'turban' | 'scarf' | 'thin';

export interface Face {
  skin: string;
  hair: Hair;
  /** Colour of the hair or of the cloth over it. */
  colour?: string;
  /** Ribbons, earrings, flowers. */
  accent?: string;
  /** Where the face turns: -1 to 1 each way. */
  look?: readonly [number, number];
  /**
   * Turns the whole head with its hair, around the middle of the face and not around the neck.
   */
  tilt?: number;
  /**
   * Open when left out; the mouth falls back to a smile.
   */
  eyes?: 'open' | 'happy' | 'down';
  mouth?: 'smile' | 'laugh' | 'blow' | 'talk';
  adult?: boolean;
  glasses?: boolean;
  bindi?: boolean;
  /**
   * A colour, not a switch: leaving it out means no beard. The same holds for the moustache, and
   * either one moves the mouth down by 4.
   */
  beard?: string;
  moustache?: string;
}

export const darkHair = '#33262E';
/**
 * `head` compares the hair colour with this very value to choose grey eyebrows. Another grey would
 * get brows made from the skin tone.
 */
export const greyHair = '#D5D0DA';

/** A deeper tone of the same colour. */
export function deeper(colour: string, by = 0.8) {
  // Reads two hex digits for each channel, so the colour must be written as # and six digits; the
  // short form does not work. With 0.8, #E2657A becomes #b55162, as 226 * 0.8 rounds to 181, or
  // b5. The padding keeps a small channel such as 8 as 08, without which the colour would lose a
  // digit.
  const parts = [1, 3, 5].map((i) => Math.round(parseInt(colour.slice(i, i + 2), 16) * by));
  return `#${parts.map((part) => part.toString(16).padStart(2, '0')).join('')}`;
}

/**
 * The measure for everything on the head: 96 wide, from y -54 to 45. Hair, beard and face are
 * drawn to fit these numbers, so a change here means changing them too.
 */
export const skull = 'M-48 -6C-48 -42 -26 -54 0 -54C26 -54 48 -42 48 -6C48 27 27 45 0 45C-27 45 -48 27 -48 -6Z';
/**
 * Hair drawn to both sides from a parting near (2, -52); plaits and bun share it and differ in
 * what lies behind.
 */
const parted = 'M2 -52C-12 -34 -34 -26 -47 2C-60 -34 -40 -64 0 -64C40 -64 60 -34 47 2C36 -24 14 -34 2 -52Z';

/**
 * `side` is -1 or 1 and mirrors the x values. The knots stand at x 50, 53, 56 and 59, go down in
 * steps of 15 and narrow from 12 to 9. At 22 high they overlap by 7, so the plait has no gaps. The
 * ribbon is painted last, over the joint with the loose end.
 */
function plait(side: number, colour: string, ribbon: string) {
  const knots = [0, 1, 2, 3].map((i) => oval(side * (50 + i * 3), 24 + i * 15, 12 - i, 11, i % 2 ? deeper(colour, 1.25) : colour));
  return (
    knots.join('') +
    oval(side * 61, 88, 7, 12, colour) +
    path(`M${side * 60} 76l-15 -9v18ZM${side * 60} 76l15 -9v18Z`, ribbon, `stroke="${ribbon}" stroke-width="5" stroke-linejoin="round"`)
  );
}

/** What lies behind the head, and what lies over it. */
export function hairdo({ hair, colour = darkHair, accent = '#E2657A' }: Face): readonly [string, string] {
  const light = deeper(colour, 1.35);
  // The first string of each pair is painted before the skull and the second after it. An empty
  // string means that nothing is needed there: short hair has no back, and thin hair leaves the
  // crown bare.
  switch (hair) {
    case 'short':
      return ['', path('M-49 2C-60 -40 -36 -66 4 -65C42 -66 60 -38 49 2C46 -10 43 -18 37 -25C18 -16 -8 -18 -24 -31C-30 -22 -42 -16 -49 2Z', colour) + line('M-26 -50C-16 -56 -4 -58 8 -57', light, 4)];
    case 'plaits':
      return [plait(-1, colour, accent) + plait(1, colour, accent), path(parted, colour) + line('M-34 -40C-28 -49 -20 -54 -10 -57', light, 4)];
    case 'bob':
      return [
        path('M-58 28C-66 -40 -40 -68 0 -68C40 -68 66 -40 58 28C56 44 34 42 30 30H-30C-34 42 -56 44 -58 28Z', colour),
        path('M-47 -4C-56 -44 -30 -63 0 -63C30 -63 56 -44 47 -4C44 -14 42 -18 38 -22C14 -15 -14 -15 -38 -22C-42 -18 -44 -14 -47 -4Z', colour) + line('M-30 -46C-22 -54 -10 -57 2 -57', light, 4) + dot(40, -34, 7, accent),
      ];
    case 'curls': {
      // The larger curls stand behind and show around the skull as a bumpy outline, while the
      // smaller fringe lies over the forehead.
      const ring = [[-48, -8], [-50, -28], [-38, -46], [-20, -58], [2, -62], [24, -57], [41, -45], [51, -27], [48, -7]] as const;
      const fringe = [[-36, -31], [-19, -38], [0, -40], [19, -38], [36, -31]] as const;
      return [
        each(ring, ([x, y]) => dot(x, y, 17, colour)),
        path('M-46 -20C-40 -70 40 -70 46 -20Q0 -52 -46 -20Z', colour) + each(fringe, ([x, y]) => dot(x, y, 12, colour)) + line('M-32 -50q8 -8 16 -6M-4 -62q8 -4 16 0', light, 4),
      ];
    }
    case 'bun':
      return [dot(0, -70, 22, colour) + oval(0, -56, 20, 7, accent), path(parted, colour) + line('M-34 -40C-28 -49 -20 -54 -10 -57', light, 4)];
    case 'long':
      return [
        path('M0 -68C46 -68 60 -30 58 20C60 52 64 70 52 96C36 88 28 62 32 30H-32C-28 62 -36 88 -52 96C-64 70 -60 52 -58 20C-60 -30 -46 -68 0 -68Z', colour),
        path('M-20 -50C-26 -34 -40 -24 -47 4C-60 -34 -40 -64 0 -64C40 -64 60 -34 47 4C42 -20 4 -24 -20 -50Z', colour) + line('M2 -57C16 -57 28 -51 36 -41', light, 4),
      ];
    case 'patka':
      return [
        oval(0, -74, 15, 13, colour) + oval(0, -64, 13, 5, deeper(colour, 0.7)),
        path('M0 -36C-18 -32 -38 -20 -50 -2C-60 -44 -34 -67 0 -67C34 -67 60 -44 50 -2C38 -20 18 -32 0 -36Z', colour) +
          path('M18 -64C46 -56 57 -32 50 -2C46 -9 41 -15 35 -19C42 -36 34 -54 18 -64Z', deeper(colour)) +
          line('M-40 -24C-30 -36 -14 -46 0 -50C10 -46 20 -42 28 -36', deeper(colour, 0.85), 3.5),
      ];
    case 'turban':
      return [
        '',
        path('M-53 -10C-66 -54 -34 -78 0 -78C34 -78 66 -54 53 -10C36 -22 18 -34 0 -40C-18 -34 -36 -22 -53 -10Z', colour) +
          line('M-50 -28C-36 -34 -10 -44 4 -54M-42 -50C-28 -54 -8 -62 4 -68M50 -28C38 -36 22 -44 12 -47', deeper(colour), 4),
      ];
    case 'scarf':
      // The even-odd rule turns the inner loop into a hole from x -39 to 39 and y -36 to 41. The
      // skull is wider than that, so its edge and the chin at 45 disappear under the cloth.
      return [
        path('M-60 0C-64 -50 -36 -70 0 -70C36 -70 64 -50 60 0C58 30 62 50 70 72H-70C-62 50 -58 30 -60 0Z', colour),
        `<path fill-rule="evenodd" fill="${colour}" d="M-58 0C-62 -48 -34 -68 0 -68C34 -68 62 -48 58 0C56 36 30 56 0 56C-30 56 -56 36 -58 0ZM-39 2C-39 26 -22 41 0 41C22 41 39 26 39 2C39 -24 22 -36 0 -36C-22 -36 -39 -24 -39 2Z"/>` +
          path('M-50 26C-30 60 30 58 54 22C52 50 40 66 4 70C-30 68 -48 50 -50 26Z', deeper(colour, 0.88)),
      ];
    case 'thin':
      return [path('M-55 6C-60 -20 -50 -34 -40 -36L40 -36C50 -34 60 -20 55 6Z', colour), ''];
  }
}

/** A head about 100 units wide, its chin at y 45; the neck follows below. */
export function head(x: number, y: number, scale: number, face: Face) {
  const { skin, look = [0, 0], tilt = 0, eyes = 'open', mouth = 'smile' } = face;
  // The face is painted after the cloth and its cheeks reach out to 38, close to the edge of the
  // scarf's opening at 39. A shift of 10 would carry them well onto the scarf.
  const turn = face.hair === 'scarf' ? 4 : 10;
  // Nothing limits `look`, so values beyond 1 would slide the features further off the face. A
  // look of 0.9 moves them 9 units, or 3.6 under a scarf.
  const [lx, ly] = [look[0] * turn, look[1] * 6];
  const shade = deeper(skin, 0.86);
  const [behind, over] = hairdo(face);
  const sight = [-18, 18].map((ex) =>
    eyes === 'open'
      ? oval(ex, 0, 5, 6.4, ink) + dot(ex - 1.6, -2.4, 1.8, '#fff')
      : line(eyes === 'happy' ? `M${ex - 6} 2q6 -9 12 0` : `M${ex - 6} 0q6 7 12 0`, ink, 3.6),
  );
  // The four mouths are built as strings and one is picked by name, so a new kind of mouth needs
  // an entry here as well as in `Face`.
  const lips = {
    smile: line('M-11 19q11 11 22 0', deeper(skin, 0.5), 3.8),
    laugh: path('M-14 17q14 4 28 0q-2 17 -14 17t-14 -17Z', '#8C3345') + path('M-8 29q8 -6 16 0q-3 5 -8 5t-8 -5Z', '#F2A7B5'),
    blow: oval(0, 22, 5, 5.6, '#8C3345'),
    talk: oval(0, 22, 8, 6.5, '#8C3345') + oval(0, 25, 5, 2.6, '#F2A7B5'),
  }[mouth];
  // The list is the order of painting. The beard must come before the features, or it would bury
  // the mouth, and the hair before them too, so that the brows stay visible. Ears slide against
  // the look by 0.3 of its shift: at 9 to the right they move 2.7 to the left, which makes the
  // head seem to turn. A scarf covers them, so they are left out.
  const parts = [
    behind,
    face.hair === 'scarf' ? '' : oval(-47 - lx * 0.3, 2, 9, 11, skin) + oval(47 - lx * 0.3, 2, 9, 11, shade),
    path(skull, skin),
    path('M24 -48C40 -40 48 -26 48 -6C48 27 27 45 0 45C28 34 42 4 24 -48Z', shade, 'opacity=".55"'),
    face.beard ? path('M-48 -8C-45 14 -36 22 -22 18C-12 9 12 9 22 18C36 22 45 14 48 -8C51 34 30 60 0 60C-30 60 -51 34 -48 -8Z', face.beard) : '',
    over,
    at(
      lx,
      ly,
      oval(-29, 14, 9, 6, '#E8647A', 'opacity=".3"') +
        oval(29, 14, 9, 6, '#E8647A', 'opacity=".3"') +
        line('M-26 -12q6 -8 14 -6M12 -18q8 -2 14 6', face.colour === greyHair ? '#A9A2B2' : deeper(skin, 0.45), 3.2) +
        sight.join('') +
        line(`M${lx * 0.2 - 3} 10q4 4 7 0`, deeper(skin, 0.72), 3.2) +
        (face.moustache ? path('M0 13C8 8 18 12 22 20C14 22 6 21 0 18C-6 21 -14 22 -22 20C-18 12 -8 8 0 13Z', face.moustache) : '') +
        (face.moustache || face.beard ? at(0, 4, lips) : lips) +
        (face.glasses ? '<g fill="#fff" fill-opacity=".25" stroke="#6B4A66" stroke-width="3"><circle cx="-18" r="13"/><circle cx="18" r="13"/><path d="M-5 -1q5 -4 10 0" fill="none"/></g>' : '') +
        (face.bindi ? dot(0, -19, 3.6, '#C93A52') : ''),
    ),
  ];
  // Grown-ups get a longer, narrower head from the same drawing: a scale of 1.14 becomes about
  // 1.06 across and 1.17 down.
  return at(x, y, parts.join(''), face.adult ? [scale * 0.93, scale * 1.03] : scale, tilt);
}

type Point = readonly [number, number];
/**
 * Gives `a` at t 0 and `b` at t 1.
 */
const between = (a: Point, b: Point, t: number): Point => [a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t];

/** An arm from the shoulder to the wrist. The sleeve covers it as far as `reach`; the hand is bare. */
export function arm(from: Point, bend: Point, to: Point, width: number, sleeve: string, skin: string, reach = 0.6) {
  // These two steps split the arm's curve at `reach`, so the sleeve follows the first part of the
  // same bend exactly. From (480, 296) by (570, 296) to (632, 196) with 0.45, the middle is
  // (520.5, 296) and the cuff about (555, 276). The bend only pulls the curve; the arm does not
  // pass through it.
  const middle = between(from, bend, reach);
  const cuff = between(middle, between(bend, to, reach), reach);
  // A point put into a path text becomes "480,296", which is valid there. The sleeve is painted
  // last and is wider than the bare arm, so it covers it fully.
  return line(`M${from}Q${bend} ${to}`, skin, width * 0.72) + dot(to[0], to[1], width * 0.52, skin) + line(`M${from}Q${middle} ${cuff}`, sleeve, width);
}

/** Shoulders and chest down to `height`, centred under the neck at (x, y). */
export function torso(x: number, y: number, width: number, height: number, cloth: string, skin: string) {
  // Half the width sets the neck and shoulders, so they keep their proportions while `height` only
  // stretches the body. At width 190 the neck is about 49 wide and starts 47.5 above y. It ends 19
  // below y, while the neckline dips to about 16, so the cloth painted after it hides the lower
  // edge. The darker strip repeats the right-hand outline, and both must change together.
  const w = width / 2;
  return (
    box(x - w * 0.26, y - w * 0.5, w * 0.52, w * 0.7, w * 0.2, deeper(skin, 0.86)) +
    path(`M${x - w} ${y + height}C${x - w * 1.06} ${y + height * 0.4} ${x - w * 0.95} ${y + w * 0.12} ${x - w * 0.35} ${y}Q${x} ${y + w * 0.34} ${x + w * 0.35} ${y}C${x + w * 0.95} ${y + w * 0.12} ${x + w * 1.06} ${y + height * 0.4} ${x + w} ${y + height}Z`, cloth) +
    path(`M${x + w * 0.35} ${y}C${x + w * 0.95} ${y + w * 0.12} ${x + w * 1.06} ${y + height * 0.4} ${x + w} ${y + height}H${x + w * 0.5}C${x + w * 0.72} ${y + height * 0.4} ${x + w * 0.6} ${y + w * 0.2} ${x + w * 0.35} ${y}Z`, deeper(cloth, 0.88))
  );
}
