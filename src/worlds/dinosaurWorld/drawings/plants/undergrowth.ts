/*
 * Draws the low plants and stones with the foot at the origin, from strokes, ellipses and the
 * shared frond and blade. Cycad and fern are one crown of five fronds at different sizes, while
 * reeds and grass scatter blades from a seeded generator. Horsetail and fiddlehead take no seed
 * and look the same each time.
 */
import { rng } from '../../land/random';
import { ellipse, drawPebble, shape, stroke, type Surface } from '../shapes';
import { blade, frond } from './leaves';

/**
 * The outer fronds come first and the nearly upright one last, so it lies in front.
 */
const fans = [-1.18, 0.94, -0.67, 0.42, -0.16];
/**
 * Passed straight to frond, so the order has to be dark, light, rib.
 */
const palms = [
  ['#418667', '#5ba57b', '#2f6a54'],
  ['#4b8d5c', '#6cac72', '#376f4b'],
  ['#3f8377', '#5ca18f', '#2f685f'],
] as const;

function crown(surface: Surface, seed: number, size: number, foot: number) {
  fans.forEach((angle, index) => {
    // Turns the whole crown by -0.045, 0 or 0.045.
    const turned = angle + ((seed % 3) - 1) * 0.045;
    // Lengths run from 34 to 42 before scaling. Seed 2 at index 3 gives 34 + 11 % 9 = 36.
    frond(surface, 0, foot, turned, (34 + ((seed + 3 * index) % 9)) * size, palms[(seed + index) % 3]!);
  });
}

export function cycad(surface: Surface, seed: number) {
  shape(surface, [[-7, 0], [-5.5, -15], [5.5, -15], [7.5, 0], [0, 3]], '#8b6a50');
  for (const [x, y] of [[-3.5, -3], [2.5, -3.5], [-1, -7], [4, -8], [-3.6, -11], [1.6, -12]] as const) ellipse(surface, x, y, 2, 1.5, '#b18b66');
  // The crown starts near the top of the stem, and the ellipse after it hides where the fronds
  // meet.
  crown(surface, seed, 1, -13);
  ellipse(surface, 0, -14, 3.6, 4.4, '#d7a55e');
}

export const fern = (surface: Surface, seed: number) => crown(surface, seed, 0.64, 0);

export function horsetail(surface: Surface) {
  for (const [x, high, lean] of [[-9, 38, -3], [1, 57, 1], [11, 45, 4]] as const) {
    stroke(surface, [[x, 0], [x + lean, -high]], 2.6, '#5d9a63');
    stroke(surface, [[x - 0.7, 0], [x + lean - 0.7, -high]], 0.9, '#8cc184');
    // A whorl every 9 units, stopping short of the tip: the stem of height 38 gets three, at 9, 18
    // and 27.
    for (let up = 9; up < high - 3; up += 9) {
      // Follows the leaning stem: with lean 4 and height 45, a whorl at 9 moves 0.8 sideways.
      const at = x + (lean * up) / high;
      // Twigs shorten upwards, to a little under half near the tip.
      const reach = 8.5 * (1 - (0.55 * up) / high);
      for (const side of [-1, 1]) {
        stroke(surface, [[at, -up], [at + side * reach, -up - 4.5]], 1.3, side < 0 ? '#7fb878' : '#569260');
        stroke(surface, [[at, -up], [at + side * reach * 0.55, -up - 7]], 1.1, '#6aa86c');
      }
      ellipse(surface, at, -up, 1.9, 1, '#40754f');
    }
    ellipse(surface, x + lean, -high - 2.5, 2.4, 5, '#a9764c');
    ellipse(surface, x + lean - 0.8, -high - 3.5, 0.8, 2.8, '#d1a070');
  }
}

export function fiddlehead(surface: Surface) {
  for (const [x, high, side] of [[-9, 18, -1], [0, 29, 1], [10, 19, 1]] as const) {
    for (const [width, colour, shift] of [[3.6, '#528f5f', 0], [1.4, '#8fc488', -0.8]] as const) {
      surface.strokeStyle = colour;
      surface.lineWidth = width;
      surface.lineCap = 'round';
      surface.beginPath();
      surface.moveTo(x + shift, 0);
      surface.quadraticCurveTo(x - side * 3 + shift, -high * 0.6, x + shift, -high);
      for (let turn = 0; turn < 3.2; turn += 0.2) {
        // The radius shrinks as the angle advances, which winds the curl inwards. The angle starts
        // at the top of the circle, and side decides which way it turns.
        const radius = 6.4 * (1 - turn / 3.9);
        const angle = -Math.PI / 2 + side * turn * 1.9;
        surface.lineTo(x + side * 5.5 + Math.cos(angle) * radius * (side > 0 ? 1 : 1) + shift, -high + 2 + Math.sin(angle) * radius);
      }
      surface.stroke();
    }
  }
}

const greens = [
  ['#7fa35c', '#94b36a', '#6a9153', '#a9c078', '#5a824c'],
  ['#8aa65a', '#a0b868', '#739350', '#b7c67c', '#638549'],
  ['#74a06a', '#8cb37b', '#5f8c5b', '#a2c28a', '#517c51'],
] as const;

export function reeds(surface: Surface, seed: number) {
  const colours = greens[seed % 3]!;
  // The seed fixes the plant, but so does the order of the calls below: moving one changes every
  // drawing.
  const random = rng(seed + 41);
  for (let stem = 0; stem < 12; stem++) {
    const x = -17 + 34 * random();
    const high = 15 + 34 * random();
    // From -4.4 to 6.6, so more blades lean right than left.
    const lean = (random() - 0.4) * 11;
    blade(surface, x, 1 + 2 * random(), lean, high, 3, colours[stem % 5]!);
    // Only stems 0, 4 and 8 go on to get a stalk and a head.
    if (stem % 4) continue;
    stroke(surface, [[x, 0], [x + lean * 0.3, -high - 5]], 1.1, colours[2]);
    ellipse(surface, x + lean * 0.3, -high - 8, 2.4, 5.4, '#8d6246', 0.06);
    ellipse(surface, x + lean * 0.3 - 0.8, -high - 9, 0.8, 3.4, '#b98a62', 0.06);
  }
}

export function grass(surface: Surface, seed: number) {
  const colours = greens[seed % 3]!;
  const random = rng(seed + 17);
  for (let stem = 0; stem < 7; stem++) {
    const x = -8 + 16 * random();
    const high = 4 + 12 * random();
    const lean = (random() - 0.4) * 8;
    blade(surface, x, 1, lean, high, 2.4, colours[stem % 5]!);
    // Seeds 0, 3 and 6 bloom, on three of their seven blades, each flower at the blade's tip.
    if (seed % 3 === 0 && stem % 3 === 0) ellipse(surface, x + lean, -high - 1, 1.4, 2.1, '#f2e0a8');
  }
}

export const stone = (surface: Surface, seed: number) => drawPebble(surface, seed);
