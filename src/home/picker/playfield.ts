/** The motion of the bubbles: they drift, bounce off the walls and off each other, and give way to a finger. */
import { clamp } from '../../lib/clamp';

/**
 * The position is the bubble's centre in pixels, and the velocity is in pixels per second.
 */
export interface Bubble {
  x: number;
  y: number;
  vx: number;
  vy: number;
  /** The way it drifts when nothing has pushed it, in radians. */
  heading: number;
}

export interface Playfield {
  width: number;
  height: number;
  /**
   * One radius for all bubbles, so two of them touch when their centres are two radii apart.
   */
  radius: number;
  bubbles: Bubble[];
  /** The bubble under the finger: it pushes the others and nothing pushes it. */
  held: Bubble | null;
  /** Reduced motion: bubbles rest instead of drifting. */
  calm: boolean;
}

const driftSpeed = 25;
const fastest = 680;
const fastestThrow = 550;
const wallBounce = 0.87;
/**
 * The share of the closing speed taken away at a contact. Above 1 the bubbles part again: at 1.88
 * a closing speed of 100 becomes a parting speed of 88.
 */
const contactBounce = 1.88;
/**
 * A longer pause between frames counts as this much, so bubbles do not leap after a stall. At the
 * highest speed a sub-step then covers about 8 pixels.
 */
const longestFrame = 0.035;
const substeps = 3;

const cruise = (field: Playfield) => (field.calm ? 0 : driftSpeed);

/**
 * Puts the bubbles on a loose grid whose columns follow the shape of the view. Width and height
 * must be above zero.
 */
export function layOut(count: number, width: number, height: number, calm: boolean): Playfield {
  const columns = Math.max(2, Math.min(count, Math.round(Math.sqrt((count * width) / height))));
  const rows = Math.ceil(count / columns);
  // Four tenths of a cell, so a bubble fills at most 80% of it and has room for the small offset
  // below.
  const radius = Math.min(105, (0.4 * width) / columns, (0.4 * height) / rows);
  const field: Playfield = { width, height, radius, bubbles: [], held: null, calm };
  for (let index = 0; index < count; index += 1) {
    // Spreads the headings, so that neighbours drift different ways. The same angle also shifts
    // each bubble off its grid point.
    const heading = index * 2.4 + 0.56;
    const row = Math.floor(index / columns);
    // A short last row is spread over the whole width: with ten bubbles in three columns, the
    // tenth stands in the middle.
    const inRow = Math.min(columns, count - row * columns);
    field.bubbles.push({
      x: (width * ((index % columns) + 0.5)) / inRow + Math.sin(heading) * radius * 0.13,
      y: (height * (row + 0.5)) / rows + Math.cos(heading) * radius * 0.16,
      vx: Math.cos(heading) * cruise(field),
      vy: Math.sin(heading) * cruise(field),
      heading,
    });
  }
  for (const bubble of field.bubbles) keepInside(field, bubble);
  return field;
}

/**
 * Puts a bubble back at the wall and turns its speed inward. Taking the absolute value first means
 * that one already on its way in is not sent out again.
 */
function keepInside({ width, height, radius }: Playfield, bubble: Bubble) {
  if (bubble.x < radius) {
    bubble.x = radius;
    bubble.vx = Math.abs(bubble.vx) * wallBounce;
  } else if (bubble.x > width - radius) {
    bubble.x = width - radius;
    bubble.vx = -Math.abs(bubble.vx) * wallBounce;
  }
  if (bubble.y < radius) {
    bubble.y = radius;
    bubble.vy = Math.abs(bubble.vy) * wallBounce;
  } else if (bubble.y > height - radius) {
    bubble.y = height - radius;
    bubble.vy = -Math.abs(bubble.vy) * wallBounce;
  }
}

/**
 * Separates two overlapping bubbles and then exchanges speed along the line between their centres.
 * A held bubble has no weight here, so the other one takes the whole correction.
 */
function meet(field: Playfield, a: Bubble, b: Bubble) {
  const dx = b.x - a.x;
  const dy = b.y - a.y;
  const distance = Math.hypot(dx, dy);
  const overlap = 2 * field.radius - distance;
  if (overlap <= 0) return;
  // Bubbles on the very same spot have no direction between them, so they part sideways; otherwise
  // this would divide by zero.
  const nx = distance ? dx / distance : 1;
  const ny = distance ? dy / distance : 0;
  const weightA = a === field.held ? 0 : 1;
  const weightB = b === field.held ? 0 : 1;
  // At most one of the two is held, so the sum is never zero. An overlap of 10 moves each by 5, or
  // the free one by 10.
  const share = overlap / (weightA + weightB);
  a.x -= nx * share * weightA;
  a.y -= ny * share * weightA;
  b.x += nx * share * weightB;
  b.y += ny * share * weightB;
  const closing = (a.vx - b.vx) * nx + (a.vy - b.vy) * ny;
  // Already moving apart: another impulse would pull them together again.
  if (closing <= 0) return;
  const impulse = (contactBounce * closing) / (weightA + weightB);
  a.vx -= nx * impulse * weightA;
  a.vy -= ny * impulse * weightA;
  b.vx += nx * impulse * weightB;
  b.vy += ny * impulse * weightB;
}

/** Lets a pushed or thrown bubble settle back to its drift, keeping its direction. */
function relax(field: Playfield, bubble: Bubble, seconds: number) {
  const speed = Math.hypot(bubble.vx, bubble.vy);
  const target = cruise(field);
  if (speed > 0.01) {
    // The gap to the drift speed shrinks exponentially, independent of the frame rate: 525 falls
    // to about 209 in one second. Slower bubbles gain speed the same way.
    const next = target + (Math.min(speed, fastest) - target) * Math.exp(-seconds * (field.calm ? 4 : 1));
    bubble.vx *= next / speed;
    bubble.vy *= next / speed;
  } else if (!field.calm) {
    // A bubble at rest has no direction to keep, so it sets off along its heading.
    bubble.vx = Math.cos(bubble.heading) * target;
    bubble.vy = Math.sin(bubble.heading) * target;
  }
}

/** Moves everything on by one display frame. Small sub-steps keep thrown bubbles from passing through others. */
export function advance(field: Playfield, elapsed: number) {
  const seconds = Math.min(elapsed, longestFrame) / substeps;
  const { bubbles, held } = field;
  for (let substep = 0; substep < substeps; substep += 1) {
    for (const bubble of bubbles) {
      if (bubble === held) continue;
      relax(field, bubble, seconds);
      bubble.x += bubble.vx * seconds;
      bubble.y += bubble.vy * seconds;
      keepInside(field, bubble);
    }
    for (let a = 0; a < bubbles.length; a += 1) {
      for (let b = a + 1; b < bubbles.length; b += 1) meet(field, bubbles[a]!, bubbles[b]!);
    }
    // Contacts may have pushed bubbles through a wall after the first check.
    for (const bubble of bubbles) keepInside(field, bubble);
  }
}

/** Brings the held bubble to the finger, pushing aside whatever stands in its way. */
export function drag(field: Playfield, x: number, y: number, elapsed: number) {
  const { held, radius, width, height, bubbles } = field;
  if (!held) return;
  const dx = clamp(x, radius, width - radius) - held.x;
  const dy = clamp(y, radius, height - radius) - held.y;
  // Two moves can carry the same time; the lower bound keeps the division finite.
  const seconds = clamp(elapsed, 0.008, 0.06);
  // The speed is set before the steps, because meet uses it to push the others and a throw keeps
  // it.
  held.vx = clamp(dx / seconds, -fastestThrow, fastestThrow);
  held.vy = clamp(dy / seconds, -fastestThrow, fastestThrow);
  // Steps of at most 0.45 radius, or 8 pixels if that is more, keep the held bubble from jumping
  // over others. With a radius of 80, a way of 280 takes 8 steps.
  const steps = Math.max(1, Math.ceil(Math.hypot(dx, dy) / Math.max(8, 0.45 * radius)));
  for (let step = 0; step < steps; step += 1) {
    held.x += dx / steps;
    held.y += dy / steps;
    for (const other of bubbles) {
      if (other === held) continue;
      meet(field, held, other);
      keepInside(field, other);
    }
  }
}
