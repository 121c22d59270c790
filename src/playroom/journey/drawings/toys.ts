/** The loose toys that are no things of the catalogue: balls, blocks, apples, ducks, boats, bubbles, leaves and the mower. */
import type { Surface } from '../../../lib/page/pathArt';
import { shade } from '../../space/rules/colours';
import type { JourneyBody, Material } from '../rules/chunk';
import { b, ball, c, e, eyes, l, leaf, o, p, smile, type Part } from './art';
import { partsSprite } from './sprites';

/**
 * Picked by a body's color, which has to be 0 to 5: the `!` at each lookup hides an undefined from
 * the compiler. Signs pair up with these by position, so a wooden block of color 2 is blue with a
 * butterfly.
 */
const colours = [c.red, c.sun, c.blue, c.green, c.violet, c.teal] as const;
const apples = ['#e04f45', '#f0b93f', '#8fc158', '#e4604e', '#d9473f', '#f2a24a'] as const;
const signs = ['🍎', '🐟', '🦋', '🌞', '🐞', '🐦'] as const;

const cube = (colour: string, sign: string): Part[] => [b(shade(colour, -0.16), -26, -25, 54, 54, 10), b(colour, -28, -28, 54, 54, 10), b('#fffaf0', -21, -21, 40, 40, 7), e(sign, -1, -1, 0.43)];
const hull = (colour: string): Part[] => [
  p(colour, 'M-34 8H34Q28 32 12 32H-12Q-28 32-34 8Z'), p('#ffffff35', 'M-34 8H-8Q-10 24-16 31Q-28 28-34 8Z'), b(c.bark, -2, -34, 5, 44, 2), p('#fffaf0', 'M5-32Q34-12 24 3H5Z'), p(c.sun, 'M-5-26Q-28-12-22 3H-5Z'),
];

/**
 * Keyed by Material, so a new material won't compile until it has a look here.
 */
const looks: Readonly<Record<Material, (color: number) => readonly Part[]>> = {
  rubber: (color) => [...ball(0, 0, 24, colours[color]!), l('#fffaf0', 5, 'M-22-7Q0 8 22-7'), o('#ffffff70', -9, -13, 6, 4)],
  wood: (color) => cube(colours[color]!, signs[color]!),
  // Six colors but two stones: odd numbers take c.rock, even ones c.stone.
  stone: (color) => [o(color % 2 ? c.rock : c.stone, 0, 0, 23), o('#ffffff45', -7, -9, 8, 6), ...eyes(1, -1, 6), smile(1, 5, 4), o('#0000001c', 10, 13, 5, 3)],
  apple: (color) => [p(apples[color]!, 'M0-14Q14-24 21-9Q24 9 10 20Q4 23 0 20Q-4 23-10 20Q-24 9-21-9Q-14-24 0-14Z'), o('#ffffff70', -10, -6, 4, 6), l(c.bark, 3.5, 'M0-13Q0-20 4-23'), leaf(c.green, 3, -18, 17, -25, 0.5)],
  duck: () => [o(c.sun, -2, 9, 26, 16), o(c.sun, 10, -13, 14), p(c.sun, 'M-22 8L-32-8L-14 1Z'), p(c.clay, 'M20-15L33-10L21-6Z'), o(c.ink, 14, -17, 2.6), o(c.amber, -8, 9, 13, 7), o('#f2a0b4aa', 12, -9, 3)],
  boat: (color) => hull(colours[color]!),
  // The 99 added to the colour is its alpha, 153 of 255 or 60 %, which works just for colours
  // written as # and six digits.
  bubble: (color) => [o('#d9f1fa70', 0, 0, 23), l(`${colours[color]}99`, 2.5, 'M-22 0A22 22 0 1 0 22 0A22 22 0 1 0-22 0'), o('#ffffffcc', -8, -10, 6, 4), o('#ffffff88', 9, 10, 3)],
  leaf: (color) => [leaf([c.green, c.amber, c.red, c.lime, c.clay, c.moss][color]!, -18, 8, 18, -8, 0.5), l('#ffffff70', 2, 'M-20 9L12-5')],
};

const mower: Part[] = [l(c.steel, 5, 'M-14 4L-36-30H-44'), b(c.red, -30, -4, 58, 24, 9), b('#ffffff45', -26, -1, 26, 7, 3), o(c.ink, -18, 22, 12), o(c.ink, 18, 22, 12), o(c.shine, -18, 22, 5), o(c.shine, 18, 22, 5), ...eyes(12, 4, 5), b(c.steel, -8, -14, 20, 11, 4)];
const balloonOf = (colour: string): Part[] => [p(colour, 'M0 26Q-28 6-24-10A24 24 0 0 1 24-10Q28 6 0 26Z'), p(shade(colour, -0.15), 'M-5 31L0 24L5 31Z'), o('#ffffff77', -9, -13, 6, 9), l('#4b4a5c88', 1.5, 'M0 31Q8 38 0 46')];

/** Whoever has a head keeps it up. */
const upright = new Set<Material>(['duck', 'boat']);

/**
 * Leaves its scaling and turning on the surface, so the caller has to save and restore around it.
 * Role and balloon are asked before the kind: a balloon is a body of kind 'bubble' and would
 * otherwise be drawn as a soap bubble.
 */
export function drawToy(surface: Surface, body: JourneyBody, time: number) {
  const { kind, color, role, balloon } = body;
  if (role) return partsSprite(surface, 'mower', mower, 48);
  if (balloon) {
    // Drawn for a radius of 24, so a fully pumped balloon with r 36 comes out 1.5 times as large.
    surface.scale(body.r / 24, body.r / 24);
    return partsSprite(surface, `balloon${color}`, balloonOf(colours[color]!), 48);
  }
  if (upright.has(kind)) {
    // The tilt follows the speed and stops at 0.3, reached at a vx of 150. body.x shifts the
    // rocking, so that neighbours on the water don't sway in step.
    surface.rotate(Math.max(-0.3, Math.min(0.3, body.vx * 0.002)) + (body.wet ? 0.07 * Math.sin(time * 2 + body.x) : 0));
    // Mirrored after the turning, so the duck itself flips and its tilt stays. Slow drifting to
    // the left, down to -8, doesn't turn it round.
    if (kind === 'duck' && body.vx < -8) surface.scale(-1, 1);
  } else surface.rotate(body.angle);
  if (kind === 'bubble') surface.scale(body.r / 24, (body.r / 24) * (1 + 0.05 * Math.sin(time * 5 + body.x)));
  partsSprite(surface, `${kind}${color}`, looks[kind](color));
}
