/*
 * Builds the townspeople from a table of looks and draws them standing or waving. For a look and
 * an arm position, `personPieces` works out the whole figure from the ground up, with the feet
 * near 0 and heights negative. The stamp takes a single number, so `drawPerson` packs the look and
 * the arm into it and the stamp's painter takes them apart again. Both sides must agree on that
 * packing.
 */
import { draw, oval, type Piece } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import { blue, cream, gold, hair, ink, leaf, pink, red, skins, teal, violet, wood } from './colours';

interface Look {
  skin: number;
  /** Light, middle and dark of the main garment, then of what is worn below. */
  top: readonly string[];
  /**
   * The first, light shade is used only with a skirt, for its hem and a grown-up's sash; trousers
   * take the second and third.
   */
  below: readonly string[];
  /** From behind the head, and over the hair. */
  behind?: readonly Piece[];
  /**
   * Drawn last, over the face. Like `behind`, it is not raised for grown-ups, so its heights must
   * already fit the head: near -29.6 for a child and -38.6 for a grown-up.
   */
  over?: readonly Piece[];
  hair?: string;
  skirt?: boolean;
  grown?: boolean;
}

const plaits: readonly Piece[] = [
  [hair, 'M-6 -31Q-13 -27 -11 -18M6 -31Q13 -27 11 -18', 3.4],
  [red[1], `${oval(-11, -18, 2)}${oval(11, -18, 2)}`],
];
const fringe: Piece = [hair, 'M-7.4 -29Q-8.4 -37.6 0 -37.8Q8.4 -37.6 7.4 -29Q5 -33.4 0 -33.2Q-5 -33.4 -7.4 -29Z'];
/**
 * Blossoms further from the middle sit lower and follow the curve of the head: at -5 the height is
 * -36.4, at 1 it is -37.2.
 */
const jasmine: Piece = [cream[0], [-5, -2, 1, 4].map((x) => oval(x, -37.4 + Math.abs(x) * 0.2, 1.7)).join('')];

/** High enough for the eyes under its peak. */
const cap = (colour: string, dark: string, peak: string): readonly Piece[] => [
  [hair, 'M-7.2 -42Q-7.8 -37 -6.4 -35.5L-5.6 -42ZM7.2 -42Q7.8 -37 6.4 -35.5L5.6 -42Z'],
  [colour, 'M-7.6 -42Q-8.2 -49.6 0 -49.8Q8.2 -49.6 7.6 -42Z'],
  [dark, 'M3 -49.3Q8 -48.4 7.6 -42H4.6Q5 -46.5 3 -49.3Z'],
  [peak, 'M-8.2 -42.4Q0 -45.4 8.2 -42.4Q9.6 -40.4 7.4 -40.7Q0 -42.6 -7.4 -40.7Q-9.6 -40.4 -8.2 -42.4Z'],
];

/** The children of the harbour, then its grown-ups, each with a cap of their trade. */
export const LOOKS: readonly Look[] = [
  { skin: 2, top: gold, below: pink, behind: plaits, over: [fringe, jasmine], skirt: true },
  { skin: 3, top: teal, below: [cream[1], cream[2], wood[1]], over: [fringe] },
  { skin: 1, top: blue, below: blue, over: [['#c94f7c', 'M-7.6 -29Q-8.6 -38.4 0 -38.6Q8.6 -38.4 7.6 -29Q5 -34.6 0 -34.6Q-5 -34.6 -7.6 -29Z'], ['#e57f9f', oval(0, -38.6, 2.6)]] },
  { skin: 4, top: red, below: red, behind: [[hair, `${oval(-8, -34, 4)}${oval(8, -34, 4)}`]], over: [fringe, [gold[1], `${oval(-6, -35, 1.5)}${oval(6, -35, 1.5)}`]], skirt: true },
  { skin: 0, top: leaf, below: violet, over: [[hair, 'M-7.4 -29Q-9 -38 0 -38.2Q9 -38 7.4 -29L5.6 -33Q1 -30.8 -3 -33.6Q-5 -33 -7.4 -29Z']] },
  { skin: 2, top: violet, below: violet, behind: [[teal[1], 'M-9 -24Q-11 -39 0 -39Q11 -39 9 -24Q5 -19 0 -19Q-5 -19 -9 -24Z']], over: [[teal[1], 'M-8 -27Q-8.6 -38.8 0 -39Q8.6 -38.8 8 -27Q6.6 -34.6 0 -34.8Q-6.6 -34.6 -8 -27Z']], skirt: true },
  // A fisherman, the ferry's captain, a porter, the harbour's engineer, and the one who lights the lamp.
  { skin: 3, top: [cream[0], cream[1], cream[2]], below: teal, over: cap(red[1], red[2], red[2]), grown: true, skirt: true },
  { skin: 2, top: pink, below: pink, behind: [[hair, oval(6, -34, 4.4)]], over: cap(cream[0], cream[2], blue[3]), grown: true, skirt: true },
  { skin: 4, top: red, below: [cream[1], cream[2], wood[1]], over: cap(gold[1], gold[2], gold[2]), grown: true },
  { skin: 1, top: gold, below: blue, behind: [[hair, 'M5 -36Q12 -34 10 -25', 4]], over: cap(gold[0], gold[1], gold[1]), grown: true },
  { skin: 3, top: blue, below: [wood[1], wood[2], wood[3]], over: [...cap(blue[2], blue[3], blue[3]), ['#d8d2cc', 'M-3.8 -35Q0 -37.4 3.8 -35Q0 -33.4 -3.8 -35Z']], grown: true },
];

/**
 * The first six looks, 0 to 5, are the children and the grown-ups follow from 6. Adding a child
 * means placing it before them and raising this number.
 */
export const kids = 6;

/** From head to foot; grown-ups are longer, not only larger. `arm` is 0 at rest and from 1 to 3 while it waves. */
function personPieces({ skin, top, below, behind = [], over = [], skirt, grown }: Look, arm: number): Piece[] {
  const tone = skins[skin]!;
  // The next darker skin serves for the far arm, the neck and the shade on the face. The darkest,
  // 4, has no successor and shades with itself.
  const dark = skins[Math.min(4, skin + 1)]!;
  // Each part rises by its own amount: the head by 9, the shoulders by 8 and the hips by 4. So a
  // grown-up's trunk is 15 long and a child's 11.
  const lift = grown ? -9 : 0;
  const shoulder = grown ? -29 : -21;
  const hip = grown ? -14 : -10;
  const head = (-29.6 + lift).toFixed(1);
  // Written as if the shoulder joint lay at height 0; `arm` picks the path here and the matching
  // palm below, so the two lists must keep the same order.
  const hands = [
    'M6.6 0Q9.4 4 8.6 9',
    'M6 0Q12 -3 13 -10',
    'M6 0Q11 -4 10 -12',
    'M6 0Q13 -1 15.6 -8',
  ] as const;
  const palms = [[8.6, 10], [13.2, -11], [10, -13], [16, -9]] as const;
  // Brings an arm down to the joint, 3 below the shoulder line, by shifting every height in its
  // path. For a child that is -18, so `M6 0Q12 -3 13 -10` becomes `M6 -18Q12 -21 13 -28`. It
  // handles exactly one start at height 0 and one curve; anything further in the path would stay
  // where it was.
  const moved = (path: string) => path.replace(/M(-?[\d.]+) 0/, `M$1 ${shoulder + 3}`).replace(/Q(-?[\d.]+) (-?[\d.]+) (-?[\d.]+) (-?[\d.]+)/, (_, a, b, c, d) => `Q${a} ${Number(b) + shoulder + 3} ${c} ${Number(d) + shoulder + 3}`);
  const lower: Piece[] = skirt
    ? [
        [tone, 'M-2.6 -3V-1M2.6 -3V-1', 3],
        [below[1]!, `M-5.4 ${hip - 2}L-8.4 -3.4Q0 -1 8.4 -3.4L5.4 ${hip - 2}Z`],
        [below[2]!, `M2 ${hip - 2}L4.4 -2.6L8.4 -3.4L5.4 ${hip - 2}Z`],
        [below[0]!, 'M-8 -4.8Q0 -2.4 8 -4.8', 1.4],
      ]
    : [
        [tone, 'M-2.8 -5V-2M2.8 -5V-2', 3],
        [below[1]!, `M-3 ${hip}L-3 -5M3 ${hip}L3 -5`, 5],
        [below[2]!, `M4.2 ${hip}V-5`, 2],
      ];
  // From back to front: the far arm goes under the trunk and the near one over it, and the head
  // covers the top of the neck.
  return [
    ['#3f3a4a30', oval(3.5, 0.6, 9, 2.8)],
    ...behind.map(([colour, path, line]): Piece => [colour, path, line]),
    ...lower,
    [ink, `${oval(-3.4, -0.9, 2.7, 1.5)}${oval(3.4, -0.9, 2.7, 1.5)}`],
    [dark, `M-6.4 ${shoulder + 3}Q-9.6 ${shoulder + 7} -8.4 ${shoulder + 12}`, 3],
    [top[1]!, `M-6.8 ${shoulder + 3}Q-6 ${shoulder} -2.4 ${shoulder}H2.4Q6 ${shoulder} 6.8 ${shoulder + 3}L6.2 ${hip}H-6.2Z`],
    [top[2]!, `M3.4 ${shoulder + 1}Q6 ${shoulder} 6.8 ${shoulder + 3}L6.2 ${hip}H3Z`],
    [top[0]!, `M-5.4 ${shoulder + 3}L-5 ${hip - 1}`, 1.6],
    ...(grown && skirt ? ([[below[0]!, `M-5 ${shoulder + 1}L5.6 ${hip - 1}`, 3.2]] as Piece[]) : []),
    [tone, moved(hands[arm]!), 3],
    [tone, oval(palms[arm]![0], palms[arm]![1] + shoulder + 3, 1.9)],
    [dark, `M0 ${shoulder - 1}V${shoulder + 1}`, 3.6],
    [tone, oval(0, Number(head), 7.1, 6.9)],
    [`${dark}99`, `M3.4 ${Number(head) - 6}Q7.4 ${Number(head) - 3} 6.8 ${Number(head) + 2}Q5.6 ${Number(head) + 5.6} 2 ${Number(head) + 6.6}Q6 ${Number(head)} 3.4 ${Number(head) - 6}Z`],
    ['#e0705e66', `${oval(-4.2, Number(head) + 2.4, 1.6, 1.1)}${oval(4.2, Number(head) + 2.4, 1.6, 1.1)}`],
    [ink, `${oval(-2.7, Number(head) + 0.2, 0.95, 1.3)}${oval(2.7, Number(head) + 0.2, 0.95, 1.3)}`],
    [ink, arm ? `M-2 ${Number(head) + 2.8}Q0 ${Number(head) + 5.6} 2 ${Number(head) + 2.8}` : `M-1.8 ${Number(head) + 3}Q0 ${Number(head) + 4.6} 1.8 ${Number(head) + 3}`, 0.9],
    ...over,
  ];
}

/**
 * The lowest two bits hold the arm, the rest the look. The top of -54 leaves room for the caps,
 * which reach almost to -50.
 */
const people = stamp<number>({ left: -18, top: -54, right: 20, bottom: 5 }, (surface, look) => draw(surface, personPieces(LOOKS[look >> 2]!, look & 3)));

/** One of the harbour's people. Whoever waves does so until the time is over. */
export function drawPerson(surface: CanvasRenderingContext2D, x: number, y: number, look: number, waving: boolean, time: number) {
  // Seven positions per unit of time, swinging from 2 to 3 and back through 1: at 0.3 it is the
  // third entry, 1, and at 0.5 the fourth, 3.
  const arm = waving ? [1, 2, 1, 3][Math.floor(time * 7) % 4]! : 0;
  // Look 7 with arm 3 becomes 31, and 31 gives back 7 and 3. Two bits are enough for the four arm
  // positions and no more.
  people(surface, x, y, (look << 2) | arm);
}
