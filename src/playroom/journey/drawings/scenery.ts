/** What moves in a room besides its toys: planks, water with its fish, chimes, grass, rain and sparks. */
import type { Surface } from '../../../lib/page/pathArt';
import { scattered } from '../../../lib/random';
import { shade } from '../../space/rules/colours';
import type { JourneyChunk } from '../rules/chunk';
import { b, c, l, leaf, o, p, type Part } from './art';
import { emojiSprite, partsSprite } from './sprites';
import { creek, type Theme } from './themes';

/**
 * Rails carry world heights, so nothing is moved by the room's `y` here.
 */
export function drawRails(surface: Surface, { rails }: JourneyChunk) {
  surface.lineCap = 'round';
  // Dark edge, wood and shine are three passes over all the rails, each a little higher. Finishing
  // one rail at a time would lay the dark edge of the next over a neighbour's wood.
  for (const [colour, wide, up] of [[c.bark, 14, 0], [c.wood, 10, -1.5], [c.plank, 3, -4]] as const) {
    surface.strokeStyle = colour;
    surface.lineWidth = wide;
    surface.beginPath();
    for (const { x1, y1, x2, y2, material } of rails) {
      if (material !== 'wood') continue;
      surface.moveTo(x1, y1 + up);
      surface.lineTo(x2, y2 + up);
    }
    surface.stroke();
  }
}

/**
 * A pendulum's `n` picks the colour, so it must be 0 to 4 in rooms that hang tubes.
 */
const tubes = ['#e4604e', '#f6c450', '#6fae5c', '#5b8fd6', '#a88cd3'] as const;

export function drawChimes(surface: Surface, { pendulums, type }: JourneyChunk) {
  for (const { x, y, len, angle, n } of pendulums) {
    surface.save();
    surface.translate(x, y - 8);
    // The canvas turns clockwise for positive angles, which would swing a hanging thing to the
    // left. The minus makes a positive `angle` swing to the right.
    surface.rotate(-angle);
    surface.strokeStyle = '#d9c193';
    surface.lineWidth = 3;
    surface.beginPath();
    surface.moveTo(0, 0);
    // The string ends where the tube begins: the tube is drawn around `len + 4`, and its top is 44
    // above that.
    surface.lineTo(0, len - 40);
    surface.stroke();
    surface.translate(0, len + 4);
    if (type === 5) emojiSprite(surface, '🔔', 58);
    else partsSprite(surface, `chime${n}`, [b(shade(tubes[n]!, -0.15), -12, -44, 27, 84, 13), b(tubes[n]!, -14, -44, 26, 84, 13), b('#ffffff66', -9, -36, 6, 62, 3)], 46);
    surface.restore();
  }
}

/** The tufts of the lawn that wait for the mower. */
export function drawLawn(surface: Surface, { type, catalogZone, grass, y }: JourneyChunk, time: number, theme: Theme) {
  if (type !== 2 || catalogZone) return;
  grass.forEach((cut, i) => {
    surface.save();
    surface.translate(90 + 55 * i, y + 850);
    // A cut tuft is pressed to 30 percent of its height. A standing one is slanted in proportion
    // to height, so its foot stays still while a tip at 40 moves by at most 2.8. Adding `i` sends
    // the sway along the row.
    if (cut) surface.scale(1, 0.3);
    else surface.transform(1, 0, 0.07 * Math.sin(time * 1.6 + i), 1, 0, 0);
    partsSprite(surface, `tuft${theme.grass}`, [leaf(shade(theme.grass, -0.12), -8, 2, -22, -30, 0.25), leaf(theme.grass, -2, 2, -6, -40, 0.25), leaf(shade(theme.grass, -0.12), 4, 2, 10, -38, 0.25), leaf(theme.grass, 9, 2, 25, -28, 0.25)]);
    surface.restore();
  });
}

/** A slope of grass that the pond leans on, seen from its left side. */
function bank(surface: Surface, { soil, grass }: Theme, height: number) {
  // Draws the bank's outline, with the water side drawn in by `inside`. The grass goes over the
  // soil with 13, which leaves a strip of earth showing along the water.
  const slope = (inside: number) => {
    surface.beginPath();
    surface.moveTo(-74, 0);
    surface.quadraticCurveTo(-22, -4, -10, -height + 4);
    surface.quadraticCurveTo(2, -height - 8, 12 - inside, -height + 10);
    surface.quadraticCurveTo(14 - inside, -14, 52 - 2 * inside, 0);
    surface.fill();
  };
  surface.fillStyle = shade(soil, 0.1);
  slope(0);
  surface.fillStyle = grass;
  slope(13);
}

const reeds = (grass: string): Part[] => [leaf(grass, -8, 30, -24, -16, 0.18), leaf(shade(grass, -0.15), -2, 30, 2, -28, 0.18), leaf(grass, 4, 30, 22, -10, 0.18), l(c.moss, 2.5, 'M10 30Q12 0 9-20'), b(c.bark, 5, -36, 8, 19, 4)];

/**
 * Two waves that run against each other, so the pattern does not simply slide along. The sum stays
 * between -5 and 5.
 */
const wave = (x: number, time: number) => 3 * Math.sin(x / 34 + time * 1.7) + 2 * Math.sin(x / 17 - time * 1.1);

/**
 * Only adds points, from left to right, to a path that the caller has begun. `water` must be
 * there, which the callers check first.
 */
function surfaceLine(surface: Surface, { water, ripples }: JourneyChunk, time: number) {
  const { x, y, w } = water!;
  for (let at = 0; at <= w; at += 14) {
    let height = wave(x + at, time);
    for (const ripple of ripples) {
      // Distance from the ring's front, which runs outwards on both sides by 150 for each unit of
      // age.
      const away = Math.abs(x + at - ripple.x) - ripple.age * 150;
      // The bump reaches 44 to each side of the front. 1.57 is about a quarter turn, so the cosine
      // ends near zero and leaves no step in the water. At age 1 and force 1 its peak lifts the
      // water by 6.5, and at age 2 it is gone.
      if (Math.abs(away) < 44) height -= 13 * ripple.force * (1 - ripple.age / 2) * Math.cos((away / 44) * 1.57);
    }
    surface.lineTo(x + at, y + height);
  }
}

/** The brook on its way down the cliff. */
export function drawFall(surface: Surface, { key, y }: JourneyChunk, time: number) {
  if (key !== creek) return;
  surface.strokeStyle = '#ffffffb8';
  surface.lineWidth = 5;
  surface.lineCap = 'round';
  surface.beginPath();
  for (let i = 0; i < 12; i++) {
    // Each streak has its own head start from `ways` and begins again at the top when it reaches
    // 1. `ways` is declared further down, which works because this runs only after the module has
    // loaded.
    const way = (0.55 * time + ways[i]![1]) % 1;
    const x = 568 + (ways[i]![0] - 0.5) * (84 + 40 * way);
    // Streaks grow from 28 to 44 units long as they fall.
    const [top, bottom] = [176 + 480 * way, 204 + 496 * way];
    // It falls behind the tree that lies across.
    if (bottom > 420 && top < 456) continue;
    surface.moveTo(x, y + top);
    surface.lineTo(x, y + bottom);
  }
  surface.stroke();
  surface.fillStyle = '#f3fcffd8';
  surface.beginPath();
  for (let i = 0; i < 7; i++) {
    const [x, r] = [500 + 23 * i, 15 + 5 * Math.sin(3 * time + 2 * i)];
    // Moving to the start of each circle first keeps lines from joining the bubbles. An end angle
    // of 7 is more than a full turn, so the circles close.
    surface.moveTo(x + r, y + 712);
    surface.arc(x, y + 712, r, 0, 7);
  }
  surface.fill();
}

/**
 * The outline goes up the left side, along the moving surface and down the right, so `surfaceLine`
 * has to come between the two curves.
 */
function fillPond(surface: Surface, chunk: JourneyChunk, time: number) {
  const { x, y, w, bottom } = chunk.water!;
  surface.beginPath();
  surface.moveTo(x + 34, bottom + 6);
  surface.quadraticCurveTo(x - 4, bottom + 4, x, y + 14);
  surfaceLine(surface, chunk, time);
  surface.quadraticCurveTo(x + w + 4, bottom + 4, x + w - 34, bottom + 6);
  surface.fill();
}

/** Behind the toys: the depth of the pond. */
export function drawPondDepth(surface: Surface, chunk: JourneyChunk, time: number) {
  const { water } = chunk;
  if (!water) return;
  const { x, w, bottom } = water;
  surface.fillStyle = '#8fd0e6';
  fillPond(surface, chunk, time);
  surface.fillStyle = '#e8d5a6';
  surface.beginPath();
  // Only the upper half of the ellipse is drawn, as a low mound of sand on the bottom.
  surface.ellipse(x + w / 2, bottom + 6, w / 2 - 26, 13, 0, Math.PI, 0);
  surface.fill();
}

function drawFish(surface: Surface, { fish, food }: JourneyChunk, time: number) {
  surface.fillStyle = c.amber;
  for (const crumb of food) surface.fillRect(crumb.x - 3, crumb.y - 3, 6, 6);
  surface.save();
  surface.translate(fish.x, fish.y + 4 * Math.sin(time * 2));
  // The picture is mirrored for a fish that swims to the right. This comes before the rotation, so
  // the wagging is mirrored with it.
  if (fish.right) surface.scale(-1, 1);
  surface.rotate(0.08 * Math.sin(time * 7));
  emojiSprite(surface, '🐠', 54);
  surface.restore();
}

/** Before the toys: the water that they are in, and its fish. */
export function drawPondFront(surface: Surface, chunk: JourneyChunk, time: number, theme: Theme) {
  const { water } = chunk;
  if (!water) return;
  const { x, y, w, bottom } = water;
  // Thin enough to let the toys show through. Fish and crumbs come after it and keep their full
  // colours.
  surface.fillStyle = '#5fb5da48';
  fillPond(surface, chunk, time);
  drawFish(surface, chunk, time);
  surface.strokeStyle = '#ffffffcc';
  surface.lineWidth = 3.5;
  surface.beginPath();
  surfaceLine(surface, chunk, time);
  surface.stroke();
  // The right bank is the left one mirrored, reeds included.
  for (const [at, flip] of [[x, 1], [x + w, -1]] as const) {
    surface.save();
    surface.translate(at, bottom + 9);
    surface.scale(flip, 1);
    // The bank starts 9 below the bottom, and the same 9 in its height brings its crest to about
    // the water level.
    bank(surface, theme, bottom - y + 9);
    surface.translate(-34, -50);
    partsSprite(surface, `reeds${theme.grass}`, reeds(shade(theme.grass, -0.08)));
    surface.restore();
  }
}

/** Drops come down anywhere, and each always on its own way. */
const ways = scattered(46, 1);

export function drawRain(surface: Surface, chunk: JourneyChunk, time: number) {
  const cloud = chunk.rain && chunk.controls.find(({ action }) => action === 'cloud');
  if (!cloud) return;
  const [from, to, wide] = [cloud.y + cloud.r * 0.45, chunk.y + 846, 200];
  surface.strokeStyle = '#5fa9d6bb';
  surface.lineWidth = 3.5;
  surface.lineCap = 'round';
  surface.beginPath();
  // `ways` holds 46 entries, one for each drop of a storm, so more drops need more entries there.
  const drops = chunk.storm > 1.5 ? 46 : 28;
  for (let i = 0; i < drops; i++) {
    const [across, early] = ways[i]!;
    const x = chunk.cloudX + (across - 0.5) * wide;
    // The remainder sends a drop back to the cloud when it reaches the ground. One with `early`
    // 0.25 is a quarter of the way down at time 0.
    const y = from + ((time * 0.95 + early) % 1) * (to - from);
    surface.moveTo(x + chunk.wind * 0.02, y);
    surface.lineTo(x, y + 15);
  }
  surface.stroke();
  // Both sines must be near their peaks with the same sign, so the lightning comes in short
  // flashes at uneven times.
  if (chunk.storm > 1.5 && Math.sin(time * 2.3) * Math.sin(time * 7.1) > 0.86) {
    surface.save();
    surface.translate(chunk.cloudX + 20, cloud.y + 92);
    partsSprite(surface, 'flash', [p(c.sun, 'M6-38L-16 4H0L-8 38L18-8H2L14-38Z')]);
    surface.restore();
  }
}

/**
 * The names are the looks a particle can have. Any other look is taken for an emoji by
 * `drawParticles`.
 */
const sparks: Readonly<Record<string, readonly Part[]>> = {
  spark: [p('#ffe08a', 'M0-12L3-3L12 0L3 3L0 12L-3 3L-12 0L-3-3Z')],
  leaf: [leaf(c.green, -9, 5, 9, -5, 0.5)],
  drop: [p('#7cc6e6', 'M0-9Q8 2 0 6Q-8 2 0-9Z')],
  crumb: [o(c.amber, 0, 0, 4)],
  pop: [l('#ffffff', 3, 'M0-14V-8M0 14V8M-14 0H-8M14 0H8M-10-10L-6-6M10 10L6 6M10-10L6-6M-10 10L-6 6')],
};

export function drawParticles(surface: Surface, { particles }: JourneyChunk) {
  for (const { x, y, age, look, vx } of particles) {
    surface.save();
    // The fall grows with the square of the age, and water drops fall faster: 171 units at age 1,
    // the others 54.
    surface.translate(x, y + 90 * age * age * (look === 'drop' ? 1.9 : 0.6));
    // Fully visible until age 1.1 and gone at 1.6. The limits matter because a canvas ignores an
    // alpha outside 0 to 1 and keeps the one before, which would show an old particle again.
    surface.globalAlpha = Math.max(0, Math.min(1, 2 * (1.6 - age)));
    if (look in sparks) {
      surface.rotate(age * vx * 0.04);
      partsSprite(surface, look, sparks[look]!, 16);
    } else emojiSprite(surface, look, 30);
    surface.restore();
  }
}

export function drawBee(surface: Surface, { bee }: JourneyChunk, time: number) {
  if (!bee) return;
  surface.save();
  surface.translate(bee.x, bee.y + 6 * Math.sin(time * 8));
  emojiSprite(surface, '🐝', 34);
  surface.restore();
}
