/** What stands or hangs in the rooms to be touched: one row each. The origin is its place; `n` is its number where there are several. */
import { reducedMotion } from '../../../lib/page/motion';
import type { Surface } from '../../../lib/page/pathArt';
import type { JourneyChunk, JourneyControl } from '../rules/chunk';
import { ballToPutAway } from '../rules/home';
import { b, ball, c, coil, eyes, l, leaf, o, p, smile, type Part } from './art';
import { drawn } from './pictures';
import { emojiSprite, glow, partsSprite } from './sprites';

/**
 * What `drawStanding` hands to a drawing. The surface already has its origin at the control, so
 * the drawings work in coordinates relative to it. `time` moves the idle swaying, while what has
 * happened in the room is read from `chunk`.
 */
interface Standing {
  surface: Surface;
  chunk: JourneyChunk;
  control: JourneyControl;
  time: number;
  /**
   * The digit at the end of `control.action`, or 0 if it has none.
   */
  n: number;
}

type Draw = (standing: Standing) => void;

/**
 * Moves, turns and scales in that order, so `paint` draws around its own origin while `x` and `y`
 * stay in the caller's units. The save and restore keep the change from reaching whatever is drawn
 * next.
 */
function at(surface: Surface, x: number, y: number, turn: number, paint: () => void, size = 1) {
  surface.save();
  surface.translate(x, y);
  if (turn) surface.rotate(turn);
  if (size !== 1) surface.scale(size, size);
  paint();
  surface.restore();
}

/**
 * The name is both the key in `drawn` and the key of the kept sprite. No half size is passed, so
 * the sprite has 40 units to each side and anything reaching further is cut off.
 */
const own = (surface: Surface, name: string) => partsSprite(surface, name, drawn[name] as readonly Part[]);

const crown = (main: string, light: string, dark: string): Part[] => [
  o(dark, 14, 22, 84, 54), o(main, -44, 14, 52), o(main, 46, 10, 54), o(main, 0, -28, 62), o(main, 4, 28, 60, 40), o(light, -26, -42, 34, 25), o(light, -62, 0, 22, 18), o(light, 36, -22, 22, 15),
];
/**
 * The keys are values of `chunk.type`. `tree` answers type 4 with the hopper before it looks here,
 * and its cast hides a missing key from the compiler, so a tree in a room of another type needs a
 * crown here first.
 */
const crowns = { 0: crown(c.green, '#8cc86f', '#5a9a50'), 5: crown('#4f9690', '#6bb8a6', '#397a7b') };

const hopper: Part[] = [p(c.blue, 'M-62-48H62L22 44H-22Z'), p('#ffffff40', 'M-52-42H-22L-8 38H-18Z'), b(c.navy, -68, -56, 136, 13, 6), b(c.sun, -24, 42, 48, 13, 5)];

const mushroom: Part[] = [p('#fff4de', 'M-18 36Q-8 8-14-8H14Q8 8 18 36Z'), p(c.red, 'M-54-2Q-50-42 0-44T54-2Q28 8 0 8T-54-2Z'), o(c.white, -24, -20, 10, 7), o(c.white, 8, -31, 11, 7), o(c.white, 31, -13, 9, 6), o(c.white, -4, -8, 6, 4), ...eyes(0, 18, 6), smile(0, 23, 4)];

const cloudParts = (body: string, shine: string): Part[] => [o(body, -38, 8, 33, 28), o(body, 38, 9, 35, 28), o(body, 0, -9, 44, 38), b(body, -48, 6, 98, 31, 15), o(shine, -15, -22, 22, 13), o(shine, -46, 0, 12, 8)];
/**
 * In the order of `mood` in `cloud`: fair, rain, storm.
 */
const clouds = [cloudParts('#f4fafd', '#ffffff'), cloudParts('#d5e2ec', '#e9f1f6'), cloudParts('#a9b7cc', '#c0cbdc')];

const pot: Part[] = [b(c.clay, -24, -8, 48, 13, 5), p(c.clay, 'M-20 3H20L15 30H-15Z'), p('#ffffff35', 'M-17 5H-7L-8 28H-13Z')];

function plant({ surface, chunk, time, n, control }: Standing) {
  const grown = chunk.growth[n]!;
  // In units above the origin: growth 0 gives 18, 0.5 gives 57 and 1 gives 96.
  const height = 18 + 78 * grown;
  // The place of the control shifts the phase, so that neighbours do not sway in step. Wind adds a
  // steady lean: 100 pushes the tip 3 units aside.
  const sway = 3 * Math.sin(time * 1.4 + control.x) + chunk.wind * 0.03;
  const isNight = chunk.type === 5;
  const stem = isNight ? '#6fc3a8' : '#5ea355';
  surface.strokeStyle = stem;
  surface.lineWidth = 5;
  surface.lineCap = 'round';
  surface.beginPath();
  surface.moveTo(0, -6);
  surface.quadraticCurveTo(-sway, -height / 2, sway, -height);
  surface.stroke();
  // Growth 0 gives one leaf, 0.5 gives three and 1 gives five. At 0.5 the stem is 57 high and the
  // leaves sit at 14.25, 28.5 and 42.75; the divisor is always larger than `i + 1`, so no leaf
  // reaches the tip.
  for (let i = 0; i < 1 + 4 * grown; i++) {
    const up = (height * (i + 1)) / (2 + 4 * grown);
    const side = i % 2 ? 1 : -1;
    // The key has to name everything the painted leaf depends on. `side` follows from `i % 2` and
    // so settles which colour is used, and `isNight` settles the colour of the stem.
    at(surface, (sway * up) / height, -up, side * 0.55, () => partsSprite(surface, `leaf${side}${isNight}`, [leaf(i % 2 ? stem : '#8ccf75', 0, 0, side * 26, -10, 0.4)]), 0.6 + 0.5 * grown);
  }
  at(surface, sway, -height, 0.1 * Math.sin(time * 2), () => {
    // Past 0.8 the apple takes the place of the bloom. Its width is scaled again by `at`: full
    // growth gives 32 times 1.3, about 42 units.
    if (grown > 0.8) return emojiSprite(surface, '🍎', 22 + 10 * grown);
    const petals = isNight ? '#ffe49a' : ['#f2a0b4', '#f6c450', '#a88cd3'][n % 3]!;
    // 1.257 is a fifth of a full turn in radians, which spaces the five petals evenly. The petal
    // colour is enough as a key, because the night colour is not among the three of the day and so
    // also settles the colour of the middle.
    partsSprite(surface, `bloom${petals}`, [...[0, 1, 2, 3, 4].map((i) => o(petals, 10 * Math.cos(i * 1.257), 10 * Math.sin(i * 1.257), 8)), o(isNight ? c.white : c.amber, 0, 0, 7)]);
  }, 0.5 + 0.8 * grown);
  if (isNight) glow(surface, sway, -height, 26 + 40 * grown, '#ffe9a0aa');
  // Drawn last, over the foot of the stem.
  partsSprite(surface, 'pot', pot);
}

const vane = (angle: number): Part[] => [l(c.bark, 6, `M0 0L${Math.cos(angle) * 84} ${Math.sin(angle) * 84}`)];
const windmill: Part[] = [0, 1, 2, 3].flatMap((i): Part[] => {
  const angle = (i * Math.PI) / 2;
  // Turns a point of the sail by `angle`, with `along` measured from the hub and `aside` across
  // it. For the second sail, a quarter turn on, (82, 27) becomes (-27, 82). That corner is about
  // 86 units from the hub, within the 92 that `fan` gives the sprite.
  const point = (along: number, aside: number) => `${(Math.cos(angle) * along - Math.sin(angle) * aside).toFixed(1)} ${(Math.sin(angle) * along + Math.cos(angle) * aside).toFixed(1)}`;
  return [...vane(angle), p([c.red, c.sun, c.blue, c.green][i]!, `M${point(22, 3)}L${point(82, 3)}L${point(82, 27)}L${point(22, 20)}Z`), p('#ffffff40', `M${point(28, 5)}L${point(78, 5)}L${point(78, 12)}L${point(28, 10)}Z`)];
});
windmill.push(o(c.bark, 0, 0, 10), o(c.plank, -2, -2, 5));

const bigWheel: Part[] = [
  l(c.wood, 12, 'M-62 0A62 62 0 1 0 62 0A62 62 0 1 0-62 0'), l(c.plank, 4, 'M-66 0A66 66 0 0 1 0-66'),
  l(c.wood, 9, 'M-60 0H60M0-60V60M-42-42L42 42M42-42L-42 42'),
  ...[0, 1, 2, 3, 4, 5, 6, 7].map((i): Part => {
    // A direction of length 1, an eighth of a turn further for each paddle.
    const [x, y] = [Math.cos((i * Math.PI) / 4), Math.sin((i * Math.PI) / 4)];
    // Each paddle starts on the rim at 60 and ends 78 out and 10 to the side, so it slants: the
    // first goes from (60, 0) to (78, 10). A longer one needs a larger half size in `wheel`, which
    // is 92.
    return l(c.bark, 10, `M${x * 60} ${y * 60}L${x * 78 - y * 10} ${y * 78 + x * 10}`);
  }),
  o(c.bark, 0, 0, 13), o(c.plank, -3, -3, 6),
];

const tornado = ({ surface, chunk, time }: Standing) => {
  const { power } = chunk.swirl;
  // Power widens and heightens the funnel together. The lowest ring stays at y = 44 and the others
  // stack upwards from it, so the foot keeps its place.
  const size = 0.55 + 0.6 * power;
  for (let ring = 0; ring < 7; ring++) {
    const wide = (10 + ring * 8) * size;
    // Each ring is 0.8 behind the one below, which makes the funnel writhe instead of sliding as
    // one piece.
    const shift = 6 * size * Math.sin(time * (3 + 5 * power) + ring * 0.8);
    surface.fillStyle = ring % 2 ? '#b9cbe0dd' : '#dbe6f1ee';
    surface.beginPath();
    // An end angle of 7 is more than a full turn of about 6.28, so the ellipse closes. The other
    // round shapes here do the same.
    surface.ellipse(shift, 44 - ring * 13 * size, wide, 8.5 * size, 0, 0, 7);
    surface.fill();
  }
  // The phase of 4 is that of the ring with index 5, so at power 0 the face sways in step with
  // that ring.
  at(surface, 4 * Math.sin(time * 3 + 4), -8, 0, () => partsSprite(surface, 'windface', [...eyes(0, 0, 7), smile(0, 7, 5)]));
};

/**
 * Number 0 is the door of the house, 1 the window and any other the cupboard. Each paints its
 * inside first and its leaves or frame over it, so the order of the calls decides what is hidden.
 */
function door(standing: Standing) {
  const { surface, chunk, n, time } = standing;
  const open = chunk.open[n]!;
  const lit = chunk.light;
  if (n === 1) {
    // An open window shows the same pale blue whether or not the light is on; the light matters
    // only while it is closed.
    surface.fillStyle = open ? '#bfe4f2' : lit ? '#ffe49a' : '#8fc3da';
    surface.fillRect(-44, -48, 88, 92);
    if (open) {
      at(surface, 6, 12 + 2 * Math.sin(time * 2), 0, () => emojiSprite(surface, '🐱', 46));
      partsSprite(surface, 'curtains', [p('#ffffffdd', 'M-46-50Q-36-10-48 44H-60V-50ZM46-50Q36-10 48 44H60V-50Z')], 62);
    }
    // The frame reaches 46 units and more from the middle, so the default half size of 40 would
    // cut it off.
    partsSprite(surface, open ? 'shutters' : 'window', open ? [b(c.teal, -74, -50, 24, 96, 4), b(c.teal, 50, -50, 24, 96, 4)] : [l('#fff4de', 7, 'M-46-50H46V46H-46ZM0-50V46M-46-2H46'), l('#ffffff88', 5, 'M-34-20L-18-38M12 28L30 8')], 78);
    return;
  }
  surface.fillStyle = lit ? '#ffd98a' : '#6d4a3a';
  surface.fillRect(n ? -54 : -46, -58, n ? 108 : 92, 146);
  if (n === 0) {
    if (open) at(surface, 6, 50, 0.06 * Math.sin(time * 5), () => emojiSprite(surface, '🐰', 62));
    partsSprite(surface, open ? 'doorOpen' : 'door', open ? [p(c.red, 'M-48-60L-70-48V96L-48 88Z')] : [b(c.red, -46, -58, 92, 146, 6), b(c.brick, -34, -44, 68, 50, 6), b(c.brick, -34, 18, 68, 56, 6), o(c.sun, 32, 12, 6), o('#ffffff44', -22, -32, 5, 9)], 98);
    return;
  }
  for (let shelf = 0; shelf < 3; shelf++) {
    surface.fillStyle = c.wood;
    surface.fillRect(-54, -14 + shelf * 46, 108, 7);
    // The stock fills from the top shelf down, one ball to a shelf. With a stock of 2, the red
    // ball is on the first and the blue one on the second, a step to the right. More than 3 shows
    // no further balls.
    if (shelf < chunk.homeStock) at(surface, -24 + shelf * 24, -32 + shelf * 46, 0, () => partsSprite(surface, `stock${shelf}`, ball(0, 0, 17, [c.red, c.blue, c.sun][shelf]!)));
  }
  // Comes after the shelves, so that the closed leaves cover them and the balls.
  partsSprite(surface, open ? 'cupboardOpen' : 'cupboard', open ? [p(c.sea, 'M-56-60L-78-48V98L-56 90ZM56-60L78-48V98L56 90Z')] : [b(c.teal, -56, -60, 54, 150, 5), b(c.teal, 2, -60, 54, 150, 5), l(c.sea, 4, 'M-42-44H-16V72H-42ZM16-44H42V72H16Z'), o(c.sun, -9, 14, 5), o(c.sun, 9, 14, 5)], 100);
  // A pulsing frame, between 3 and 7 units thick, marks the open cupboard while `ballToPutAway`
  // finds a ball.
  if (open && ballToPutAway(chunk)) {
    surface.strokeStyle = '#f6c450';
    surface.lineWidth = 5 + 2 * Math.sin(time * 6);
    surface.strokeRect(-58, -62, 116, 154);
  }
}

/**
 * The keys are the letters of `control.action` without its digit. A drawing may leave the surface
 * moved, turned or scaled, since `drawStanding` restores it afterwards. An action without a row
 * here draws nothing.
 */
const draws: Readonly<Record<string, Draw>> = {
  tree({ surface, chunk, time }) {
    if (chunk.type === 4) return partsSprite(surface, 'hopper', hopper, 70);
    surface.rotate(0.012 * Math.sin(time * 1.1));
    partsSprite(surface, `crown${chunk.type}`, crowns[chunk.type as 0 | 5], 104);
  },
  feed: ({ surface, time }) => at(surface, 0, 0, 0.04 * Math.sin(time * 1.7), () => {
    partsSprite(surface, 'feed', [b('#d4eef6', -20, -14, 40, 40, 9), b(c.sun, -17, 2, 34, 21, 6), b(c.red, -22, -24, 44, 12, 5)]);
    emojiSprite(surface, '🐟', 24);
  }),
  bumper({ surface, chunk }) {
    // Scaling between these two moves keeps the foot at y = 36 on the ground. With `spring` at 1
    // the mushroom is 1.14 times as wide and 0.72 times as high, so its top comes down from -44 to
    // about -22.
    surface.translate(0, 36);
    surface.scale(1 + 0.14 * chunk.spring, 1 - 0.28 * chunk.spring);
    surface.translate(0, -36);
    partsSprite(surface, 'mushroom', mushroom, 58);
  },
  gate({ surface, chunk }) {
    // In a room of type 2 the lever shows the tilt of the rail, in the others whether number 2 is
    // open.
    const tilted = chunk.type === 2 ? chunk.railTilt : chunk.open[2];
    surface.rotate(tilted ? 0.7 : -0.7);
    partsSprite(surface, 'lever', [l(c.steel, 8, 'M0 4V-18'), ...ball(0, -24, 13, c.red), o(c.ink, 0, 4, 9), o(c.shine, -2, 2, 4)]);
  },
  cloud({ surface, chunk, time, control }) {
    // `drawStanding` has already moved to the control, so its x is taken off again to land on
    // `cloudX`, where the cloud has drifted.
    surface.translate(chunk.cloudX - control.x + 3 * Math.sin(time * 0.9), 2 * Math.sin(time * 1.3));
    const size = control.r / 66;
    surface.scale(size, size);
    // A storm above 1.5 wins over rain.
    const mood = chunk.storm > 1.5 ? 2 : chunk.rain ? 1 : 0;
    partsSprite(surface, `cloud${mood}`, clouds[mood]!, 78);
    // The eyes close for 0.14 out of every 4 of `time`. The sprite key below holds both mood and
    // blink, because the face depends on both.
    const blink = time % 4 < 0.14;
    partsSprite(surface, `cloudface${mood}${blink}`, [...(blink ? [l(c.ink, 2.5, 'M-14 4H-6M6 4H14')] : eyes(0, 3, 10)), mood === 2 ? o(c.ink, 0, 15, 5, 6) : smile(0, 12, 7), o('#f2a0b499', -20, 12, 5, 3), o('#f2a0b499', 20, 12, 5, 3)]);
  },
  sun({ surface, chunk, time, control }) {
    // Rain puts the sun to sleep: no glow, a smaller face and no pulsing.
    const asleep = chunk.rain;
    if (!asleep) glow(surface, 0, 0, control.r * 2.6, '#fff0b0aa');
    surface.rotate(0.1 * Math.sin(time * 0.6));
    emojiSprite(surface, '🌞', control.r * (asleep ? 1.7 : 2.1 + 0.06 * Math.sin(time * 2)));
  },
  flower: plant,
  bell({ surface, chunk }) {
    const since = chunk.time - chunk.lastBell;
    surface.translate(0, -22);
    // A swing that dies away after the last ring. It is read from the clock of the chunk, the one
    // `lastBell` is compared with, and not from `time`. After 1 the swing is at most 0.5 times
    // 0.11, about 0.055 radians.
    surface.rotate(0.5 * Math.exp(-2.2 * since) * Math.sin(since * 15));
    // Two more than the move up, so the bell turns about a point above its middle and rests 2
    // units below the origin.
    surface.translate(0, 24);
    emojiSprite(surface, '🔔', 50);
  },
  spring({ surface, chunk }) {
    surface.translate(0, 34);
    // Only the height shrinks, down to 0.55 when `spring` is 1, and the base at y = 34 stays put.
    surface.scale(1, 1 - 0.45 * chunk.spring);
    surface.translate(0, -34);
    partsSprite(surface, 'launcher', [b(c.navy, -30, 24, 60, 12, 5), coil(0, -14, 24, 17), b(c.red, -34, -24, 68, 13, 6), b('#ffffff55', -28, -22, 26, 4, 2)], 44);
  },
  fan({ surface, chunk, time }) {
    // `spin` is used as an angle and not as a speed; the second term keeps the vanes turning
    // slowly by themselves.
    surface.rotate(chunk.spin * 0.03 + time * 0.16);
    partsSprite(surface, 'vanes', windmill, 92);
  },
  pump({ surface, chunk, time }) {
    // A small hint to pump: the handle drops by 4.8 units at once and eases back up, about every
    // 3.3 of `time`.
    const low = 16 * Math.exp(-((time * 1.2) % 4)) * 0.3;
    // The handle sits 5.2 below its place at `pump` 0 and 20.8 above it at 1. It is drawn before
    // the body, which then covers its rod.
    at(surface, 0, 26 * (0.2 - chunk.pump) + low, 0, () => partsSprite(surface, 'pumphandle', [l(c.steel, 6, 'M0 20V-16'), b(c.red, -22, -24, 44, 11, 5)]));
    partsSprite(surface, 'pump', [b(c.blue, -12, 2, 24, 42, 5), b('#ffffff45', -8, 5, 6, 35, 3), b(c.navy, -20, 38, 40, 8, 4), l(c.ink, 5, 'M12 30Q34 30 30-8Q26-34 2-44')], 50);
  },
  balloon({ surface, chunk, time }) {
    const size = 0.35 + 0.95 * chunk.pump;
    surface.strokeStyle = c.ink;
    surface.lineWidth = 4;
    surface.beginPath();
    // The string is drawn before the scaling, so it keeps its length and thickness. It ends at 38,
    // just past the knot at 40, which leaves no gap.
    surface.moveTo(0, 92);
    surface.lineTo(0, 38);
    surface.stroke();
    surface.translate(0, 40);
    surface.rotate(0.05 * Math.sin(time * 1.8));
    surface.scale(size, size);
    partsSprite(surface, `pumped${chunk.seq % 3}`, [p([c.pink, c.teal, c.sun][chunk.seq % 3]!, 'M0 0Q-52-32-46-66A46 44 0 0 1 46-66Q52-32 0 0Z'), o('#ffffff77', -18, -74, 10, 16), ...eyes(0, -56, 10), smile(0, -46, 7)], 112);
  },
  bubbles({ surface, time }) {
    at(surface, 0, 0, 0.05 * Math.sin(time * 2), () => partsSprite(surface, 'bubblejar', [p(c.violet, 'M-26-4H26L20 42H-20Z'), p('#ffffff40', 'M-21 0H-9L-8 38H-16Z'), o(c.plum, 0, -4, 26, 8), o('#d4eef6', 0, -4, 20, 5), l(c.sun, 5, 'M14-4L26-26'), l(c.sun, 4, 'M17-36A10 10 0 1 0 37-36A10 10 0 1 0 17-36')], 50));
    for (let i = 0; i < 3; i++) {
      // Runs from 0 to 1 and starts again, a third apart for the three bubbles. Each fades to
      // nothing at 1, so its jump back to the jar is not seen.
      const up = (time * 0.35 + i / 3) % 1;
      surface.strokeStyle = `rgba(255,255,255,${(0.9 * (1 - up)).toFixed(2)})`;
      surface.lineWidth = 2;
      surface.beginPath();
      surface.arc(-8 + 12 * i + 5 * Math.sin(up * 9), -10 - 60 * up, 3 + 5 * up, 0, 7);
      surface.stroke();
    }
  },
  drum: ({ surface, control }) => emojiSprite(surface, '🪘', control.r * 1.7),
  door,
  light({ surface, chunk }) {
    if (chunk.light) glow(surface, 0, 0, 84, '#ffe49add');
    partsSprite(surface, `lamp${chunk.light}`, [l(c.ink, 4, 'M0-34V-18'), p(c.teal, 'M-9-20H9L24 6H-24Z'), o(chunk.light ? '#fff2b0' : '#d9cfae', 0, 10, 11, 10)]);
  },
  moon({ surface, chunk, time, control }) {
    glow(surface, 0, 0, chunk.light ? 210 : 96, chunk.light ? '#fff1b8cc' : '#fff1b866');
    surface.rotate(0.05 * Math.sin(time * 0.7));
    emojiSprite(surface, chunk.light ? '🌝' : '🌚', control.r * 2);
  },
  zip({ surface, chunk, time }) {
    // Before the pocket, so that the mouse sits behind its edge.
    if (chunk.pocketOpen) at(surface, 0, -26 + 2 * Math.sin(time * 3), 0, () => emojiSprite(surface, '🐭', 40));
    partsSprite(surface, `pocket${chunk.pocketOpen}`, [b(c.blue, -32, -18, 64, 56, 15), b('#ffffff30', -26, 16, 52, 16, 8), l(c.sun, 4, chunk.pocketOpen ? 'M-24-6Q0 12 24-6' : 'M-24-4H24'), b(c.sun, chunk.pocketOpen ? 18 : -28, -8, 9, 16, 3)]);
  },
  sweep({ surface, chunk }) {
    surface.rotate(-0.9 * chunk.sweepPulse);
    emojiSprite(surface, '🧹', 104);
  },
  swirl: (standing) => {
    const { surface, chunk, control } = standing;
    // The whirlwind roams, so the place of the control is taken off as for the cloud.
    surface.translate(chunk.swirl.x - control.x, chunk.swirl.y - control.y);
    tornado(standing);
  },
  rebuild: ({ surface }) => own(surface, 'Balance sculpture'),
  wheel({ surface, chunk, time }) {
    surface.rotate(chunk.spin * 0.012 + 0.05 * Math.sin(time));
    partsSprite(surface, 'bigwheel', bigWheel, 92);
  },
  tap({ surface, chunk, time }) {
    partsSprite(surface, `faucet${chunk.flow}`, [l(c.steel, 15, 'M-40-12H8Q26-12 26 14'), l(c.metal, 6, 'M-40-16H8Q22-14 23 6'), l(c.steel, 7, 'M0-16V-30'), ...(chunk.flow ? [b(c.red, -5, -44, 10, 26, 5)] : [b(c.red, -18, -40, 36, 11, 5)])], 50);
    if (!chunk.flow) return;
    surface.lineCap = 'round';
    // A wide dark stream and a narrow pale one on top. Both use the same curve, so the shine stays
    // in the middle of the water.
    for (const [colour, wide] of [['#69bce0dd', 13], ['#d4eef6cc', 4]] as const) {
      surface.strokeStyle = colour;
      surface.lineWidth = wide;
      surface.beginPath();
      surface.moveTo(26, 22);
      surface.quadraticCurveTo(30 + 2 * Math.sin(time * 20), 60, 44, 92);
      surface.stroke();
    }
  },
  volcano({ surface, chunk, time }) {
    const { lava } = chunk;
    // Lava has three steps: above 0.01 it shows, above 0.3 the mountain glows and wakes, above
    // 0.65 it throws sparks.
    const hot = lava > 0.65 ? '#ff7a3c' : lava > 0.3 ? '#d9583f' : '#8a5552';
    if (lava > 0.3) glow(surface, 0, 6, 130, '#ffb05a99');
    surface.fillStyle = lava > 0.01 ? hot : '#57403f';
    surface.beginPath();
    surface.ellipse(0, 2, 47, 10, 0, 0, 7);
    surface.fill();
    if (chunk.steam > 0.05 && !reducedMotion()) {
      for (let i = 0; i < 6; i++) {
        const up = (time * 0.4 + i / 6) % 1;
        surface.fillStyle = `rgba(255,255,255,${(0.75 * chunk.steam * (1 - up)).toFixed(2)})`;
        surface.beginPath();
        surface.arc((i % 3) * 24 - 24 + 10 * Math.sin(up * 6 + i), -8 - 130 * up, 13 + 20 * up, 0, 7);
        surface.fill();
      }
    }
    if (lava > 0.01) {
      surface.strokeStyle = hot;
      surface.lineCap = 'round';
      for (const [x, length, wide] of [[32, 290, 27], [-38, 150, 17]] as const) {
        surface.lineWidth = wide;
        surface.beginPath();
        surface.moveTo(x, 8);
        // The streams run further down as the lava cools. The long one covers 0.35 of its 290
        // units at lava 1, 0.61 at 0.9 and all of it from 0.75 down. The sign of `x` sends each
        // stream out to its own side.
        surface.quadraticCurveTo(x + 0.1 * length, 90, x + 0.27 * length * Math.sign(x), 8 + length * Math.min(1, 2.6 * (1 - lava) + 0.35));
        surface.stroke();
      }
    }
    at(surface, 0, 70, 0, () => partsSprite(surface, lava > 0.3 ? 'volcanoawake' : 'volcanoasleep', lava > 0.3 ? [...eyes(0, 0, 15), o(c.ink, 0, 17, 8, 9)] : [l(c.ink, 3.5, 'M-23 0Q-15 6-8 0M8 0Q15 6 23 0'), smile(0, 12, 7)]));
    if (lava <= 0.65) return;
    for (let i = 0; i < 9; i++) {
      const up = (time * 0.8 + i * 0.111) % 1;
      surface.fillStyle = i % 2 ? '#ffd25a' : '#ff7a3c';
      surface.beginPath();
      // Sparks fan out by their index, up to 152 units to either side. They are highest, about 95
      // units, just before the middle of their flight, and fall slightly below the start at its
      // end.
      surface.arc((i - 4) * 38 * up, -210 * up * (1.9 - 2 * up), 13 - 8 * up, 0, 7);
      surface.fill();
    }
  },
  cool: ({ surface, time }) => at(surface, 0, 0, 0.06 * Math.sin(time * 2), () => own(surface, 'Sprinkler')),
};

/** Sets the origin, draws, and puts everything back. */
export function drawStanding(surface: Surface, chunk: JourneyChunk, control: JourneyControl, time: number, squeeze: number) {
  // `flower2` gives `flower` and 2; an action without a digit gives number 0. If the action has
  // any other form, the name stays empty and nothing is drawn.
  const [, name = '', number] = /^([a-z]+)(\d?)$/.exec(control.action) ?? [];
  const draw = draws[name];
  if (!draw) return;
  surface.save();
  surface.translate(control.x, control.y);
  // A press widens the thing by 6 percent and flattens it by 8 when `squeeze` is 1, around the
  // place of the control.
  if (squeeze) surface.scale(1 + 0.06 * squeeze, 1 - 0.08 * squeeze);
  draw({ surface, chunk, control, time, n: Number(number) });
  surface.restore();
}

