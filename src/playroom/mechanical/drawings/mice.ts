/** The mice who run the workshop. Each is known by her fur and her scarf. */
import { draw, oval, place, type Piece, type Surface } from '../../../lib/page/pathArt';
import { ink, tones, type Tone } from './tones';

/**
 * From light to deep, in the order lookOf takes them apart: the fur itself, its shaded side, and
 * the legs on her far side.
 */
const furs = {
  white: ['#FFF9F0', '#EBDDD0', '#CDB9AC'],
  grey: ['#C9C6D6', '#A9A5BC', '#87829E'],
  brown: ['#DDB48C', '#BF9068', '#96694A'],
} as const;

export interface Mouse {
  fur: keyof typeof furs;
  scarf: Tone;
}

const pink = tones.rose[1];
const dot = (colour: string, x: number, y: number, radius: number): Piece => [colour, oval(x, y, radius)];

type Shapes<Name extends string> = Readonly<Record<Name, readonly Piece[]>>;

/**
 * Pieces are split by when they are painted, not only by what they show: legs and arms go between
 * them, and of each pair, such as eye and shut, only one is drawn.
 */
interface Look {
  light: string;
  shade: string;
  deep: string;
  /** Seen from the side, running to the right. The origin is her middle. */
  side: Shapes<'tail' | 'body' | 'scarf' | 'head' | 'eye' | 'shut'>;
  /** Seen from the front. The origin is between her feet. */
  front: Shapes<'tail' | 'feet' | 'body' | 'scarf' | 'head' | 'eyes' | 'shut' | 'smile' | 'laugh'>;
}

/**
 * Builds both views at once, since they differ only in fur and cloth. In each scarf the darker end
 * comes first, so the lighter band lies over its knot.
 */
function lookOf({ fur, scarf }: Mouse): Look {
  const [light, shade, deep] = furs[fur];
  const cloth = tones[scarf];
  return {
    light,
    shade,
    deep,
    side: {
      tail: [[pink, 'M-62 22Q-108 26 -106 -14Q-104 -34 -88 -30', 8]],
      body: [
        [light, 'M-70 18Q-72 -38 -10 -42Q50 -44 56 6Q54 48 -6 48Q-62 50 -70 18Z'],
        [shade, 'M-70 16Q-10 40 56 4Q54 48 -6 48Q-62 50 -70 16Z'],
      ],
      scarf: [[cloth[2], 'M14 4L-28 -8L-19 8L-32 20L12 16Z'], [cloth[1], 'M10 -6Q34 14 66 -10L68 7Q36 32 6 12Z']],
      head: [
        dot(shade, 14, -74, 29), dot(pink, 14, -72, 19),
        [light, 'M10 -28Q10 -74 54 -74Q86 -72 110 -28Q112 -10 90 -6Q18 4 10 -28Z'],
        dot(light, 44, -84, 31), dot(pink, 45, -82, 21),
        dot(tones.rose[2], 109, -24, 9), ['#F2A7B599', oval(60, -20, 9, 6)], [ink, 'M78 -14Q90 -11 97 -20', 4],
      ],
      eye: [dot(ink, 72, -41, 10), dot('#fff', 69, -45, 3.6)],
      shut: [[ink, 'M61 -41Q71 -32 82 -41', 4.5]],
    },
    front: {
      tail: [[pink, 'M18 -8Q46 -2 44 -26Q43 -38 34 -38', 5]],
      feet: [[pink, oval(-11, -2, 10, 5)], [pink, oval(11, -2, 10, 5)]],
      body: [[light, 'M-24 -8Q-30 -52 0 -54Q30 -52 24 -8Q14 1 0 1Q-14 1 -24 -8Z'], [shade, oval(0, -18, 14, 14)]],
      scarf: [[cloth[2], 'M8 -48L20 -28L8 -30L2 -44Z'], [cloth[1], 'M-22 -54Q0 -42 22 -54L21 -43Q0 -33 -21 -43Z']],
      head: [
        dot(shade, -25, -94, 18), dot(pink, -25, -93, 12), dot(light, 25, -95, 18), dot(pink, 25, -94, 12),
        [light, 'M-33 -72Q-34 -101 0 -101Q34 -101 33 -72Q28 -48 0 -47Q-28 -48 -33 -72Z'],
        ['#F2A7B5AA', oval(-20, -63, 6, 4.5)], ['#F2A7B5AA', oval(20, -63, 6, 4.5)], [tones.rose[2], oval(0, -66, 5, 4)],
      ],
      eyes: [dot(ink, -12, -75, 5.5), dot(ink, 12, -75, 5.5), dot('#fff', -14, -77, 2), dot('#fff', 10, -77, 2)],
      shut: [[ink, 'M-18 -75Q-12 -69 -6 -75M6 -75Q12 -69 18 -75', 3]],
      smile: [[ink, 'M-6 -59Q0 -54 6 -59', 2.6]],
      laugh: [['#8C3448', 'M-8 -60H8Q7 -49 0 -49Q-7 -49 -8 -60Z']],
    },
  };
}

/**
 * Filled by known as mice appear. With three furs and eleven tones it can't hold more than 33
 * looks.
 */
const looks = new Map<string, Look>();

function known(mouse: Mouse) {
  // No fur's name begins with another's, so the two words can be joined without a mark between
  // them and still give each mouse her own key.
  const key = mouse.fur + mouse.scarf;
  let look = looks.get(key);
  if (!look) looks.set(key, (look = lookOf(mouse)));
  return look;
}

/**
 * Leaves its stroke colour, width and round cap set on the surface, so whatever strokes next has
 * to set its own.
 */
function limb(surface: Surface, colour: string, width: number, x: number, y: number, toX: number, toY: number) {
  surface.strokeStyle = colour;
  surface.lineWidth = width;
  surface.lineCap = 'round';
  surface.beginPath();
  surface.moveTo(x, y);
  surface.lineTo(toX, toY);
  surface.stroke();
}

interface Running {
  size: number;
  flip?: number;
  turn?: number;
  /** Where her feet are in their round, in radians, and how far they reach, from 0 to 1. */
  feet: number;
  /**
   * Scales the steps, the bob and the nod together: at 0 all four feet stand on the ground and she
   * holds still, whatever feet says.
   */
  stride: number;
  blinks?: boolean;
}

export function drawRunningMouse(surface: Surface, x: number, y: number, mouse: Mouse, { size, flip, turn, feet, stride, blinks }: Running) {
  const { side, light, shade, deep } = known(mouse);
  // One leg and its pink foot. The phase shifts it within the round: at 0 the foot is 26 ahead of
  // the hip and on the ground, a quarter round later it is under the hip and 20 up. For the other
  // half of the round the sine is negative, and the foot stays down.
  const leg = (colour: string, hipX: number, hipY: number, phase: number) => {
    const reach = 26 * stride * Math.cos(feet + phase);
    const lift = 20 * stride * Math.max(0, Math.sin(feet + phase));
    limb(surface, colour, 17, hipX, hipY, hipX + reach, 62 - lift);
    limb(surface, pink, 12, hipX + reach, 63 - lift, hipX + reach + 7, 63 - lift);
  };
  place(surface, x, y, () => {
    // The absolute sine lifts her twice in each round, once for each pair of legs. Legs are drawn
    // after this, so they rise with her.
    surface.translate(0, -4 * stride * Math.abs(Math.sin(feet)));
    surface.rotate(0.05 * stride * Math.sin(feet));
    draw(surface, side.tail);
    // Far legs go behind the body and near ones in front. Each far leg is half a round from its
    // near partner, and legs on opposite corners are only 0.6 apart, so they step nearly together.
    leg(deep, -40, 32, Math.PI);
    leg(deep, 30, 30, 0.6);
    draw(surface, side.body);
    leg(shade, -26, 36, 0);
    leg(light, 38, 28, Math.PI + 0.6);
    draw(surface, side.scarf);
    // The nod adds to the turn above and moves everything painted after it, so head and eyes must
    // stay last.
    surface.rotate(0.04 * Math.sin(feet * 2 + 1) * stride);
    draw(surface, side.head);
    draw(surface, blinks ? side.shut : side.eye);
  }, { size, flip, turn });
}

interface Standing {
  size?: number;
  turn?: number;
  /** From 0, hanging down, to 1, thrown up: each arm. */
  arms?: readonly [left: number, right: number];
  blinks?: boolean;
  /** From 0 to 1; she laughs when it is more than half. */
  joy?: number;
  /** Sits on something: her feet dangle. */
  sits?: boolean;
}

export function drawMouse(surface: Surface, x: number, y: number, mouse: Mouse, { size = 1, turn, arms = [0, 0], blinks, joy = 0, sits }: Standing = {}) {
  const { front, light, shade } = known(mouse);
  const arm = (side: number, lift: number) => {
    // An arm of 20 swings around a shoulder at height -40. Lift 0 gives 1.25 radians, with the
    // hand down at about -21; 0.5 points straight out; 1 brings the hand up to about -59.
    const angle = 1.25 - 2.5 * lift;
    limb(surface, side < 0 ? light : shade, 9, side * 20, -40, side * (20 + 20 * Math.cos(angle)), -40 + 20 * Math.sin(angle));
  };
  place(surface, x, y - 16 * joy * Math.abs(Math.sin(joy * 9)), () => {
    draw(surface, front.tail);
    if (!sits) draw(surface, front.feet);
    // This arm is behind the body, hence its shaded fur; the other one is painted over the body.
    arm(1, arms[1]);
    draw(surface, front.body);
    // When she sits, her feet come towards us, so they cover the body instead of being covered by
    // it.
    if (sits) draw(surface, front.feet);
    arm(-1, arms[0]);
    draw(surface, front.scarf);
    draw(surface, front.head);
    // Joy changes the face in two steps: the laugh comes above 0.3, the shut eyes only above 0.85.
    draw(surface, blinks || joy > 0.85 ? front.shut : front.eyes);
    draw(surface, joy > 0.3 ? front.laugh : front.smile);
  }, { size, turn });
}
