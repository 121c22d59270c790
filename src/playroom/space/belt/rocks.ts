/*
 * Makes the tumbling rocks of the belt and draws them. `createRocks` fixes shape, place and spin
 * once and splits the rocks by depth, so that a caller can paint something between the two groups.
 * `drawRocks` changes nothing in them: each position follows from the clock and the sideways pull.
 */
import type { Surface } from '../../../lib/page/pathArt';
import type { App } from '../app';
import { TAU, rng } from '../rules/numbers';

interface Rock {
  outline: Path2D;
  /** Shares of the window. */
  x: number;
  y: number;
  size: number;
  depth: number;
  rotation: number;
  spin: number;
  colour: string;
}

export function createRocks() {
  const random = rng(31);
  // The seed is fixed, so the rocks are the same every time. Another order of the `random` calls
  // would change them all.
  const rocks = Array.from({ length: 70 }, (): Rock => {
    const outline = new Path2D();
    for (let corner = 0; corner < 7; corner += 1) {
      const [angle, radius] = [(corner / 7) * TAU, 0.7 + 0.35 * random()];
      outline.lineTo(Math.cos(angle) * radius, Math.sin(angle) * radius);
    }
    outline.closePath();
    return {
      outline,
      x: random(),
      y: random(),
      size: 4 + 26 * random() ** 2.5,
      depth: 0.2 + 0.9 * random(),
      rotation: 6 * random(),
      spin: (random() - 0.5) * 0.6,
      colour: random() < 0.5 ? '#8f877c' : '#776f66',
    };
  });
  return { far: rocks.filter(({ depth }) => depth < 0.7), near: rocks.filter(({ depth }) => depth >= 0.7) };
}

/**
 * Unlike `%`, this keeps negative places in range: -10 in a length of 100 becomes 90.
 */
const wrap = (at: number, length: number) => at - length * Math.floor(at / length);

/** They drift by, the nearer ones faster. */
export function drawRocks(surface: Surface, { vw, vh }: Pick<App, 'vw' | 'vh'>, rocks: readonly Rock[], t: number, ox: number) {
  for (const { outline, x, y, size, depth, rotation, spin, colour } of rocks) {
    surface.save();
    // The strip is 1.3 windows wide and starts 0.15 to the left. At a width of 400, rocks run from
    // -60 to 460 and jump back outside the picture.
    surface.translate(wrap(x * 1.3 * vw + 14 * depth * t + ox * depth, 1.3 * vw) - 0.15 * vw, y * vh);
    surface.scale(size * depth, size * depth);
    surface.rotate(rotation + spin * t);
    surface.fillStyle = colour;
    surface.fill(outline);
    // However the rock tumbles, the light stays on the upper left.
    surface.rotate(-rotation - spin * t);
    surface.translate(-0.16, -0.18);
    surface.rotate(rotation + spin * t);
    surface.scale(0.68, 0.68);
    surface.fillStyle = 'rgba(255,255,255,0.12)';
    surface.fill(outline);
    surface.restore();
  }
}
