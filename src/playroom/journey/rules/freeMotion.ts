/** How one loose body falls, floats, rolls and bounces for a moment. */
import { clamp } from '../../../lib/clamp';
import { controlOf, type JourneyBody, type JourneyChunk } from './chunk';
import { collideJourneyRail } from './collide';

const gravity = 780;
const fastest = 950;

/**
 * Stone wins over rubber whatever the order of the bodies, and anything else, such as a duck or a
 * boat, sounds like wood.
 */
export const soundOf = (...bodies: readonly JourneyBody[]) => (['stone', 'rubber'] as const).find((kind) => bodies.some((body) => body.kind === kind)) ?? 'wood';

/** Answers the pull that is left of gravity in the water. */
function float(chunk: JourneyChunk, body: JourneyBody, pull: number, h: number) {
  const surface = chunk.water!.y;
  // The share of the body's height that is under water, from 0 to 1. Current, drag and lift all
  // grow with it.
  const depth = clamp((body.y + body.r - surface) / (2 * body.r), 0, 1);
  if (chunk.flow) body.vx += (40 - body.vx) * Math.min(1, 1.5 * depth * h);
  body.vx *= Math.exp(-2.5 * depth * h);
  body.vy *= Math.exp(-3.8 * depth * h);
  let splashes = 0;
  // A splash belongs to entering, so wet must still be unset. A slow entry sets it too, and the
  // body then stays silent until it has left the water.
  if (!body.wet && body.vy > 70) {
    chunk.ripples.push({ x: body.x, y: surface, age: 0, force: Math.min(1, body.vy / 500) });
    chunk.audioEvents.push({ kind: 'splash', x: body.x, y: surface, speed: body.vy });
    splashes = 1;
  }
  body.wet = true;
  // Lift cancels gravity where depth equals density: a duck of 0.28 rests with 28 percent under
  // water. A stone of 2.6 fully under still keeps 780 - 300 = 480 and sinks.
  return { pull: pull - (gravity * depth) / body.density, splashes };
}

function bounceOnMushroom(chunk: JourneyChunk, body: JourneyBody) {
  const mushroom = controlOf(chunk, 'bumper');
  // Works from above only: the body must be falling, with its lower edge past the cap and its
  // centre still above the mushroom's own point.
  if (!mushroom || body.vy <= 0 || Math.abs(body.x - mushroom.x) >= mushroom.r) return 0;
  if (body.y + body.r <= mushroom.y - 22 || body.y >= mushroom.y) return 0;
  body.y = mushroom.y - 22 - body.r;
  body.vy = -0.8 * Math.abs(body.vy);
  chunk.spring = 1;
  return 1;
}

function ringBell(chunk: JourneyChunk, body: JourneyBody) {
  const bell = chunk.type === 0 ? controlOf(chunk, 'bell') : undefined;
  // Without this pause of 0.3 seconds, a ball lying against the bell would ring it at every step.
  if (!bell || chunk.time - chunk.lastBell <= 0.3) return;
  const speed = Math.hypot(body.vx, body.vy);
  if (speed <= 70 || Math.hypot(body.x - bell.x, body.y - bell.y) >= body.r + 20) return;
  chunk.lastBell = chunk.time;
  chunk.audioEvents.push({ kind: 'bell', x: bell.x, y: bell.y, speed });
  body.vx *= -0.35;
}

/** A room by itself has walls; in the garden the next one begins there. */
function stayBetweenWalls(body: JourneyBody) {
  const [left, right] = [body.r + 20, 700 - body.r];
  if (body.x < left) Object.assign(body, { x: left, vx: Math.abs(body.vx) * body.bounce });
  if (body.x > right) Object.assign(body, { x: right, vx: -Math.abs(body.vx) * body.bounce });
}

/** Answers how often it hit something. */
export function moveFreely(chunk: JourneyChunk, body: JourneyBody, h: number) {
  const isBubble = body.kind === 'bubble';
  const isLeaf = body.kind === 'leaf';
  const { water } = chunk;
  // Soap bubbles sink slowly and ignore water and rails. A balloon is a bubble too, but gets full
  // gravity and is slowed by strong drag further down.
  let pull = isBubble && !body.balloon ? 35 : gravity;
  let impacts = 0;
  const isInWater =
    !!water && !(isBubble && !body.balloon) && body.x > water.x + 0.3 * body.r && body.x < water.x + water.w - 0.3 * body.r && body.y + body.r > water.y && body.y < water.bottom;
  if (isInWater) {
    const floating = float(chunk, body, pull, h);
    pull = floating.pull;
    impacts += floating.splashes;
  } else {
    body.wet = false;
    if (isLeaf) body.vy *= Math.exp(-4 * h);
  }
  if (isBubble) body.vy *= Math.exp((body.balloon ? -12 : -1.4) * h);
  const drift = chunk.wind * (isLeaf || isBubble ? 1.8 : 0.08);
  // The cap also keeps collisions working: at 950 a step of 1/60 second covers about 16, less than
  // the radius of the smallest material, 19, so a body does not skip past a rail.
  body.vx = clamp((body.vx + drift * h) * Math.exp(-0.08 * h), -fastest, fastest);
  body.vy = clamp(body.vy + pull * h, -fastest, fastest);
  body.x += body.vx * h;
  body.y += body.vy * h;
  body.angle += body.spin * h;
  if (!chunk.key) stayBetweenWalls(body);
  // Rails come after the move and one after the other, so each sees the position the last one
  // corrected. Landings up to 110 are corrected too, but make no sound and do not count.
  for (const rail of chunk.rails) {
    const speed = collideJourneyRail(body, rail);
    if (speed <= 110) continue;
    impacts += 1;
    chunk.audioEvents.push({ kind: soundOf(body), x: body.x, y: body.y, speed });
  }
  impacts += bounceOnMushroom(chunk, body);
  ringBell(chunk, body);
  return impacts;
}
