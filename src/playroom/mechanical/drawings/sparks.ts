/** Small things that fly for a moment: notes, hearts, stars, crumbs and drops. */
import { draw, oval, type Piece, type Surface } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import { tones } from './tones';

const note = (colour: string): Piece[] => [[colour, `${oval(-4, 7, 5, 4)}M-1 7V-10H1.5Q8 -8 8 0Q5 -4 1.5 -4V7Z`]];
const star = (colour: string): Piece[] => [[colour, 'M0 -10Q2 -2 10 0Q2 2 0 10Q-2 2 -10 0Q-2 -2 0 -10Z']];

/**
 * Each kind has a list of looks, and each look is a list of pieces. A spark keeps only the place
 * of its look in this list.
 */
const kinds = {
  star: [star(tones.honey[0]), star(tones.honey[1])],
  note: [note(tones.honey[0]), note(tones.rose[1]), note(tones.teal[1])],
  heart: [[[tones.rose[1], 'M0 9Q-12 0 -9 -6Q-4 -11 0 -4Q4 -11 9 -6Q12 0 0 9Z']]],
  crumb: [[[tones.honey[1], oval(0, 0, 4)]], [[tones.honey[2], oval(0, 0, 3)]]],
  drop: [[[tones.sky[1], 'M0 -7Q6 1 4.5 4Q0 9 -4.5 4Q-6 1 0 -7Z']]],
  paper: [tones.rose[1], tones.teal[1], tones.honey[1], tones.violet[1], tones.sky[1]].map((colour): Piece[] => [[colour, 'M-6 -4L5 -5L6 4L-5 5Z']]),
} satisfies Record<string, readonly (readonly Piece[])[]>;

export type Spark = keyof typeof kinds;

/** How each kind flies: its weight, and how fast it sets out. */
const flights: Readonly<Record<Spark, readonly [weight: number, speed: number, lasts: number]>> = {
  star: [120, 150, 0.8],
  note: [-60, 60, 1.5],
  heart: [-70, 50, 1.4],
  crumb: [700, 170, 0.8],
  drop: [800, 200, 0.6],
  paper: [170, 260, 2.2],
};

/**
 * Lengths are in the surface's units, speeds in those units for each second, and age in seconds.
 * Only paper makes use of turn.
 */
interface Flying {
  kind: Spark;
  look: number;
  x: number;
  y: number;
  vx: number;
  vy: number;
  turn: number;
  age: number;
}

/**
 * The limit for all sparks of one createSparks together. When it is reached, burst quietly leaves
 * out the rest.
 */
const most = 220;
const put = stamp<`${Spark} ${number}`>({ left: -12, top: -12, right: 12, bottom: 12 }, (surface, name) => {
  // The name is all that this painter gets, so kind and look are read back from it. A kind's name
  // must therefore have no space in it.
  const [kind, look] = name.split(' ') as [Spark, string];
  draw(surface, kinds[kind][Number(look)]!);
});

export function createSparks() {
  let flying: Flying[] = [];
  return {
    burst(x: number, y: number, kind: Spark, count = 4) {
      const speed = flights[kind][1];
      for (let index = 0; index < count && flying.length < most; index += 1) {
        // Straight up is -π/2, as y grows downwards. Four sparks are spread at -1.1, -0.37, 0.37
        // and 1.1 radians around it, each up to 0.25 off by chance. A single one has no spread,
        // which also avoids dividing by zero.
        const way = -Math.PI / 2 + (count > 1 ? (index / (count - 1) - 0.5) * 2.2 : 0) + (Math.random() - 0.5) * 0.5;
        const pace = speed * (0.6 + 0.6 * Math.random());
        flying.push({ kind, look: Math.floor(Math.random() * kinds[kind].length), x, y, vx: Math.cos(way) * pace, vy: Math.sin(way) * pace, turn: Math.random() * 6, age: 0 });
      }
    },
    update(seconds: number) {
      if (!flying.length) return;
      for (const spark of flying) {
        spark.age += seconds;
        spark.vy += flights[spark.kind][0] * seconds;
        // Air slows the sideways flight. The factor stays above zero only while a step is shorter
        // than about 0.7 seconds.
        spark.vx *= 1 - 1.4 * seconds;
        // Paper flutters: it may shoot up at any speed but never falls faster than 90.
        if (spark.kind === 'paper') spark.vy = Math.min(spark.vy, 90);
        spark.x += spark.vx * seconds;
        spark.y += spark.vy * seconds;
      }
      flying = flying.filter(({ kind, age }) => age < flights[kind][2]);
    },
    draw(surface: Surface) {
      for (const { kind, look, x, y, turn, age } of flying) {
        const left = 1 - age / flights[kind][2];
        surface.save();
        surface.translate(x, y);
        if (kind === 'paper') surface.rotate(turn + age * 5);
        // The last value climbs from 0.4 to 1 in the first tenth of a second and sinks to 0 over
        // the last third of the spark's life.
        put(surface, 0, 0, `${kind} ${look}`, Math.min(1, left * 3) * Math.min(1, 0.4 + age * 6));
        surface.restore();
      }
    },
  };
}
