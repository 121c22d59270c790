/** The others who live in the workshop: a cat, a frog and birds. The origin is below their middles. */
import { draw, oval, place, type Piece, type Surface } from '../../../lib/page/pathArt';
import { ink, tones, type Tone } from './tones';

/**
 * Each drawing reads just the fields it needs: the cat leaves out flip and turn, the frog flip.
 * What is missing falls back to a default in the drawing.
 */
interface Pose {
  size?: number;
  flip?: number;
  turn?: number;
  blinks?: boolean;
  /** From 0 to 1. */
  joy?: number;
}

/**
 * One filled spot. With a single radius it is round; a second one makes it flatter or taller, as
 * for shadows and cheeks.
 */
const dot = (colour: string, x: number, y: number, radius: number, down = radius): Piece => [colour, oval(x, y, radius, down)];
/**
 * As joy goes from 0 to 1 this makes three hops, with peaks near 0.17, 0.52 and 0.87. The factor
 * joy makes each higher than the one before: about 3, 9 and 16.
 */
const hop = (joy: number) => 18 * joy * Math.abs(Math.sin(joy * 9));

const [, peach, orange, rust] = tones.peach;
/**
 * The parts are kept apart by how they move: the body breathes, the head lifts and sways, and one
 * of the two pairs of eyes is laid over it. Within a part the order counts, since later pieces
 * cover earlier ones.
 */
const cat = {
  body: [
    dot('#2E1A1A33', 0, 0, 82, 8),
    [rust, 'M58 -6Q92 -6 88 -30Q86 -42 76 -38', 13],
    [orange, 'M-74 -4Q-84 -52 -20 -58Q52 -62 70 -24Q78 0 58 0H-62Q-72 0 -74 -4Z'],
    [rust, 'M-2 -58Q-6 -44 2 -34M20 -58Q16 -44 24 -34M42 -52Q38 -42 45 -33', 7],
    [peach, 'M-66 0Q-60 -18 -38 -16H10Q22 -14 22 -5Q22 0 14 0Z'],
  ],
  head: [
    [orange, 'M-36 -22L-39 -62Q-37 -68 -30 -64L-8 -48ZM36 -22L39 -62Q37 -68 30 -64L8 -48Z'],
    [tones.rose[1], 'M-32 -36L-33 -55L-18 -45ZM32 -36L33 -55L18 -45Z'],
    [orange, 'M-40 -20Q-40 -52 0 -52Q40 -52 40 -20Q38 8 0 8Q-38 8 -40 -20Z'],
    [rust, 'M0 -51V-38M-12 -49L-10 -40M12 -49L10 -40', 5],
    [tones.cream[1], 'M-20 -4Q-18 -14 0 -12Q18 -14 20 -4Q16 8 0 8Q-16 8 -20 -4Z'],
    [tones.rose[2], 'M-5 -12H5L0 -6Z'], [ink, 'M0 -6V-3M-7 -1Q-3 3 0 -2Q3 3 7 -1', 2.4],
  ],
  eyes: [dot(ink, -17, -21, 6, 7.5), dot(ink, 17, -21, 6, 7.5), dot('#fff', -19, -24, 2.3), dot('#fff', 15, -24, 2.3)],
  sleeps: [[ink, 'M-25 -20Q-17 -13 -9 -20M9 -20Q17 -13 25 -20', 3.4]],
} satisfies Record<string, readonly Piece[]>;

/** She sleeps until it is light: `awake` goes from 0 to 1. */
export function drawCat(surface: Surface, x: number, y: number, awake: number, time: number, { size = 1, joy = 0, blinks }: Pose = {}) {
  place(surface, x, y, () => {
    const breath = 1 + 0.025 * Math.sin(time * 1.7);
    // Restored after the body, so that the breath does not stretch the head or shift its place.
    surface.save();
    surface.scale(1, breath);
    draw(surface, cat.body);
    surface.restore();
    // Asleep, the head lies at -24; awake, it is raised to -46. Of a hop it takes half, while the
    // body stays on the ground.
    surface.translate(-44, -24 - 22 * awake - hop(joy) * 0.5);
    surface.rotate(-0.16 * (1 - awake) + 0.1 * joy * Math.sin(time * 14));
    draw(surface, cat.head);
    // The eyes open once awake passes 0.4. A blink closes them, and so does joy from 0.85 on.
    draw(surface, awake > 0.4 && !blinks && joy < 0.85 ? cat.eyes : cat.sleeps);
  }, { size });
}

const [lime, green, moss] = tones.leaf;
const frog = {
  legs: [[moss, 'M-22 -8Q-50 -22 -42 -2H-18ZM22 -8Q50 -22 42 -2H18Z'], dot(moss, -36, -3, 13, 5), dot(moss, 36, -3, 13, 5)],
  body: [
    dot(green, -18, -50, 14), dot(green, 18, -50, 14),
    [green, 'M-36 -22Q-38 -52 0 -52Q38 -52 36 -22Q34 0 0 0Q-34 0 -36 -22Z'],
    [lime, 'M-22 -14Q-20 -24 0 -24Q20 -24 22 -14Q18 0 0 0Q-18 0 -22 -14Z'],
    dot('#fff', -18, -52, 9.5), dot('#fff', 18, -52, 9.5), dot('#F2A7B5AA', -27, -32, 6, 4), dot('#F2A7B5AA', 27, -32, 6, 4),
  ],
  eyes: [dot(ink, -17, -51, 5.5), dot(ink, 17, -51, 5.5)],
  shut: [dot(green, -18, -52, 10), dot(green, 18, -52, 10), [moss, 'M-26 -51Q-18 -46 -10 -51M10 -51Q18 -46 26 -51', 3]],
  smile: [[ink, 'M-16 -34Q0 -24 16 -34', 3]],
  laugh: [['#8C3448', 'M-17 -36H17Q14 -19 0 -19Q-14 -19 -17 -36Z'], dot(tones.rose[1], 0, -22, 7, 3.5)],
} satisfies Record<string, readonly Piece[]>;

export function drawFrog(surface: Surface, x: number, y: number, { size = 1, joy = 0, blinks, turn }: Pose = {}) {
  // The frog jumps 2.4 times as high as a bird: at a joy of 0.5 that is about 21 against 9.
  place(surface, x, y - 2.4 * hop(joy), () => {
    draw(surface, frog.legs);
    draw(surface, frog.body);
    // The closed lids are green spots of radius 10, just enough to cover the whites of 9.5 already
    // drawn with the body.
    draw(surface, blinks ? frog.shut : frog.eyes);
    draw(surface, joy > 0.3 ? frog.laugh : frog.smile);
  }, { size, turn });
}

/**
 * Builds the parts in the three colours of a tone. Legs and beak stay honey-coloured whatever the
 * tone.
 */
function birdOf(tone: Tone) {
  const [light, main, dark] = tones[tone];
  return {
    tail: [[dark, 'M-20 -14L-50 -22L-46 -10L-52 0L-18 -4Z']],
    body: [
      [tones.honey[2], 'M-5 -4V6M7 -4V6', 4],
      [dark, 'M-4 -54Q-14 -68 -4 -72Q-2 -64 4 -68Q8 -62 6 -52Z'],
      [main, 'M-26 -14Q-28 -56 6 -56Q32 -54 30 -26Q28 0 0 0Q-22 0 -26 -14Z'],
      [light, 'M4 -6Q26 -10 28 -28Q8 -32 -2 -18Q-4 -8 4 -6Z'],
    ],
    wing: [[dark, 'M-18 -28Q-2 -34 4 -22Q-2 -8 -26 -8Q-30 -18 -18 -28Z']],
    shut: [[tones.honey[1], 'M27 -38L46 -32L27 -26Z']],
    open: [[tones.honey[1], 'M26 -38L44 -46L28 -32Z'], [tones.honey[2], 'M26 -26L42 -20L28 -32Z']],
    eye: [dot(ink, 14, -39, 5), dot('#fff', 12.5, -41, 1.8)],
    blink: [[ink, 'M8 -39Q14 -34 20 -39', 2.6]],
  } satisfies Record<string, readonly Piece[]>;
}

/**
 * The parts depend on nothing but the tone, so each set is built at its first drawing and used
 * again in later frames.
 */
const birds = new Map<Tone, ReturnType<typeof birdOf>>();

/** `sings` opens the beak and lifts the wings. */
export function drawBird(surface: Surface, x: number, y: number, tone: Tone, sings: number, { size = 1, flip = 1, joy = 0, blinks, turn }: Pose = {}) {
  let bird = birds.get(tone);
  if (!bird) birds.set(tone, (bird = birdOf(tone)));
  const { tail, body, wing, shut, open, eye, blink } = bird;
  place(surface, x, y - hop(joy), () => {
    // Singing makes it a little slimmer and taller: at 1, 95 percent as wide and 108 percent as
    // high.
    surface.scale(1 - 0.05 * sings, 1 + 0.08 * sings);
    draw(surface, tail);
    draw(surface, body);
    draw(surface, blinks ? blink : eye);
    draw(surface, sings > 0.2 ? open : shut);
    // Moves the origin to the shoulder, turns, and moves it back, so the wing swings from there
    // and not from the feet.
    surface.translate(-14, -22);
    // The stronger of the two counts, not their sum: full joy turns the wing by 0.9 radians, full
    // song by 0.45.
    surface.rotate(0.9 * Math.max(joy, 0.5 * sings));
    surface.translate(14, 22);
    draw(surface, wing);
  }, { size, flip, turn });
}
