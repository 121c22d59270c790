/** The garden's time: weather, water, plants, animals and everything that falls and rolls. */
import { clamp } from '../../../lib/clamp';
import { stepExplorer } from '../things/explorer';
import { applyFanAirflow } from '../things/families/air';
import { DRIVE } from '../things/family';
import { waterwheel } from '../things/named';
import { addJourneyBody, controlOf, isLoose, markTouched, type JourneyBody, type JourneyChunk, type Wind } from './chunk';
import { applyJourneyTornado, collideJourneyBodies } from './collide';
import { moveFreely, soundOf } from './freeMotion';
import { cutJourneyGrass } from './home';
import { stepVolcano } from './volcano';

/**
 * The longest part, in seconds, that stepJourneyChunk takes at once.
 */
const shortest = 1 / 120;
/**
 * Seconds that a loose bubble lives before passTime removes it.
 */
const bubblesLast = 18;

/**
 * Storm and open[1] lift the wind to a minimum before it fades, so a steady source holds it up
 * without adding to it in every part.
 */
function stepAir(chunk: JourneyChunk, h: number) {
  if (chunk.type === 3 && !chunk.catalogZone) {
    // A storm of 2 keeps the wind at 70 or more before fading; a stronger wind stays as it is.
    if (chunk.storm > 1.5) chunk.wind = Math.max(chunk.wind, 35 * chunk.storm);
    chunk.swirl.power *= Math.exp(-0.045 * h);
  }
  if (chunk.type === 2 && !chunk.catalogZone && chunk.open[1]) chunk.wind = Math.max(chunk.wind, 90);
  chunk.wind *= Math.exp(-0.55 * h);
  chunk.spin += chunk.wind * h;
  chunk.spring *= Math.exp(-5 * h);
  for (const pendulum of chunk.pendulums) {
    // Velocity changes before the angle that uses it, which keeps the swing from gaining strength
    // through the time steps.
    pendulum.velocity += ((-780 / pendulum.len) * Math.sin(pendulum.angle) - 0.23 * pendulum.velocity) * h;
    pendulum.angle += pendulum.velocity * h;
  }
}

function stepWheel(chunk: JourneyChunk, h: number) {
  // Closes in on 125: from rest, a part of 1/120 second adds about 2.1.
  if (chunk.flow) chunk.wheelVelocity += (125 - chunk.wheelVelocity) * 2 * h;
  else chunk.wheelVelocity *= Math.exp(-1.8 * h);
  if (chunk.type === 3) chunk.spin += chunk.wheelVelocity * h;
}

/** Rain lets flowers grow, and ripe ones drop an apple. */
function stepFlowers(chunk: JourneyChunk, h: number) {
  for (const { action, x, y } of chunk.controls) {
    if (!action.startsWith('flower')) continue;
    // The six letters of "flower" are cut off, so "flower2" tends growth[2].
    const i = Number(action.slice(6));
    if (chunk.rain && Math.abs(x - chunk.cloudX) < 105) chunk.growth[i] = Math.min(1, chunk.growth[i]! + 0.13 * h);
    // With 24 bodies in the room a ripe flower waits, and drops its apple once there is space.
    if (chunk.growth[i]! < 0.99 || chunk.bodies.length >= 24) continue;
    const apple = addJourneyBody(chunk, 'apple', x, y - 100, i);
    if (!apple) continue;
    apple.vx = -80;
    // Reached only when the apple was added, so a refused one is tried again in the next part.
    // From 0.35, about five seconds of rain make the flower ripe again.
    chunk.growth[i] = 0.35;
    markTouched(chunk);
  }
}

/**
 * The thing's own behaviour and the tornado act before moveFreely, so their push counts in the
 * same part. Answers the impacts of the free motion, 0 for a body that is not loose.
 */
function stepBody(chunk: JourneyChunk, body: JourneyBody, h: number, fields?: readonly Wind[]) {
  body.age += h;
  if (body.role) cutJourneyGrass(chunk, body);
  if (body.catalogId) stepExplorer(chunk, body, h);
  applyJourneyTornado(chunk, body, h, fields);
  return isLoose(body) ? moveFreely(chunk, body, h) : 0;
}

function collideAll(chunk: JourneyChunk) {
  const { bodies } = chunk;
  let impacts = 0;
  for (let i = 0; i < bodies.length; i++) {
    const a = bodies[i]!;
    if (a.anchored) continue;
    // Starting behind i keeps a pair from being handled twice.
    for (let j = i + 1; j < bodies.length; j++) {
      const b = bodies[j]!;
      const speed = collideJourneyBodies(a, b);
      // Slower contacts have been handled by collideJourneyBodies too, but they neither count nor
      // sound.
      if (speed <= 130) continue;
      impacts += 1;
      chunk.audioEvents.push({ kind: soundOf(a, b), x: (a.x + b.x) / 2, y: (a.y + b.y) / 2, speed });
    }
  }
  return impacts;
}

function stepBee(chunk: JourneyChunk, dt: number) {
  const { bee } = chunk;
  if (!bee) return;
  // Without a control for its target, the bee heads for a fixed place in the room.
  const flower = controlOf(chunk, `flower${bee.target}`) ?? { x: 140, y: chunk.y + 390 };
  bee.age += dt;
  bee.x += (flower.x + 20 * Math.sin(3 * chunk.time) - bee.x) * 2 * dt;
  bee.y += (flower.y - 100 - bee.y) * 2 * dt;
  if (bee.age > 8) chunk.bee = undefined;
}

function stepFish(chunk: JourneyChunk, dt: number) {
  const { water, fish } = chunk;
  if (!water) return;
  // Without food the fish drifts a quarter of the water's width to either side of the middle: 50
  // each way in water 200 wide.
  const idle = { x: water.x + water.w / 2 + (Math.sin(0.5 * chunk.time) * water.w) / 4, y: water.y + 65 };
  const target = chunk.food[0] ?? idle;
  fish.right = target.x > fish.x;
  fish.x += (target.x - fish.x) * 1.8 * dt;
  fish.y += (target.y - fish.y) * 1.8 * dt;
  // The fish swims to the first piece, but eats every piece within 10 on its way.
  chunk.food = chunk.food.filter(({ x, y }) => Math.hypot(x - fish.x, y - fish.y) >= 10);
}

/** What has its time: bubbles burst, ripples run out, fruit and sparks come and go. */
function passTime(chunk: JourneyChunk, dt: number) {
  // Plants queue their fruit while bodies are being stepped; it joins the room here, after all
  // parts. The queue is emptied even if an apple found no place.
  for (const { x, y } of chunk.pendingFruit) {
    const apple = addJourneyBody(chunk, 'apple', x, y);
    if (apple) apple.vx = -70;
    markTouched(chunk);
  }
  chunk.pendingFruit = [];
  // Asks first, so the list is replaced only when something has to go.
  if (chunk.bodies.some((body) => body.collected || (body.kind === 'bubble' && isLoose(body) && body.age > bubblesLast))) {
    chunk.bodies = chunk.bodies.filter((body) => !body.collected && !(body.kind === 'bubble' && isLoose(body) && body.age > bubblesLast));
  }
  for (const ripple of chunk.ripples) ripple.age += dt;
  // New ripples are expected at the end, so the last 16 are kept.
  chunk.ripples = chunk.ripples.filter(({ age }) => age < 2).slice(-16);
  for (const particle of chunk.particles) {
    particle.x += particle.vx * dt;
    particle.y += particle.vy * dt;
    particle.age += dt;
  }
  chunk.particles = chunk.particles.filter(({ age }) => age < 1.6).slice(-45);
}

/** Answers how often something hit something. `fields` are the tornados of all open rooms. */
export function stepJourneyChunk(chunk: JourneyChunk, seconds: number, fields?: readonly Wind[]) {
  // Events last for one call, so they must be read before the next step.
  chunk.audioEvents = [];
  // A time that is not finite becomes 0, and a long pause counts as 0.05 seconds at most, which
  // gives six parts.
  const dt = Number.isFinite(seconds) ? clamp(seconds, 0, 0.05) : 0;
  // A frame of 1/60 makes two parts. Taking off 1e-9 keeps a rounding error just above 2 from
  // making a third, and a time of 0 still runs one part.
  const parts = Math.max(1, Math.ceil(dt / shortest - 1e-9));
  const h = dt / parts;
  const windmill = controlOf(chunk, 'fan');
  let impacts = 0;
  for (let part = 0; part < parts; part++) {
    chunk.time += h;
    chunk.fullPulse *= Math.exp(-3 * h);
    if (chunk.discovery === 'volcano') stepVolcano(chunk, h);
    stepAir(chunk, h);
    stepWheel(chunk, h);
    stepFlowers(chunk, h);
    if (windmill) applyFanAirflow(chunk, windmill, Math.abs(chunk.wind) / 50, h);
    chunk.sweepPulse *= Math.exp(-5 * h);
    // The mower may add a leaf meanwhile.
    for (const body of [...chunk.bodies]) impacts += stepBody(chunk, body, h, fields);
    impacts += collideAll(chunk);
  }
  stepBee(chunk, dt);
  passTime(chunk, dt);
  // Read after the bodies have moved, so the wheel feels this flow in the next call. The state is
  // looked at only for a waterwheel.
  if (chunk.catalogZone) chunk.flow = chunk.bodies.some(({ catalogId, catalogState }) => catalogId === waterwheel && Math.abs(catalogState![DRIVE]) > 0.1);
  stepFish(chunk, dt);
  return impacts;
}
