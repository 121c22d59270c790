/** What everything that stands in the rooms does when it is touched: one row each. */
import { isLoose, markTouched, swapRamp, type JourneyBody, type JourneyChunk, type JourneyControl, type Material } from '../rules/chunk';
import { engine } from './engine';

/** A sound by its name; a note from 0 on, where it has several. */
export interface Cue {
  sound: string;
  note?: number;
}

type Answer = Cue | undefined | void;
/**
 * The number is the digit at the end of the action, 0 where there is none.
 */
type Tap = (chunk: JourneyChunk, control: JourneyControl, number: number) => Answer;

/**
 * Evenly spread on both sides of zero: random(50) lies between -50 and 50, and a Math.random() of
 * 0.75 gives 25.
 */
const random = (spread: number) => spread * (Math.random() - 0.5) * 2;
/** Above this a room gives nothing more by itself, so that there is room for what a child brings. */
const plenty = 20;

/**
 * Gives undefined when the engine adds no body, so callers that depend on one must check. `motion`
 * is laid over the finished body and can replace any of its fields, such as r for a balloon.
 */
function add(chunk: JourneyChunk, kind: Material, x: number, y: number, motion: Partial<JourneyBody>, color = chunk.seq % 6) {
  const body = engine.addJourneyBody(chunk, kind, x, y, color);
  if (body) Object.assign(body, motion);
  return body;
}

/** Apples, marbles or pods hang there. They come loose one by one, and then new ones come. */
function shakeTree(chunk: JourneyChunk, { x, y }: JourneyControl): Answer {
  const kind = chunk.type === 0 ? 'apple' : chunk.type === 5 ? 'bubble' : undefined;
  // Takes the first match in the list, not the nearest. Bodies with a catalogId stay where they
  // are, even if they hang within reach.
  const hanging = chunk.bodies.find((body) => body.anchored && !body.catalogId && Math.hypot(body.x - x, body.y - y) < 100);
  if (hanging) Object.assign(hanging, { anchored: false, age: 0, vx: random(50), vy: kind === 'bubble' ? -70 : 0 });
  else if (chunk.bodies.length < plenty) add(chunk, kind ?? (['rubber', 'wood', 'stone'] as const)[chunk.seq % 3]!, x + random(50), y + 20, { vx: random(50) });
  engine.jBurst(chunk, { x, y: y - 10 }, 5, chunk.type === 4 ? 'spark' : 'leaf');
  markTouched(chunk);
  return { sound: chunk.type === 4 ? 'wood' : 'rustle' };
}

function launch(chunk: JourneyChunk, control: JourneyControl): Answer {
  chunk.spring = 1;
  // A body without a spec counts as movable. Anchored ones are taken too and come loose.
  const near = chunk.bodies.filter((body) => !body.held && !engine.explorerSpec(body.catalogId)?.fixed && Math.abs(body.x - control.x) < 80 && Math.abs(body.y - control.y) < 140);
  for (const body of near) Object.assign(body, { anchored: false, vx: body.vx + random(40), vy: -550 });
  if (!near.length) add(chunk, 'rubber', control.x, control.y - 55, { vx: random(40), vy: -550 });
  markTouched(chunk);
  return { sound: 'spring' };
}

function tiltRamp(chunk: JourneyChunk, control: JourneyControl): Answer {
  const isHome = chunk.type === 2;
  // Read before anything is swapped, because the old position decides which way the loose bodies
  // are pushed. Rooms of type 2 keep it in railTilt, the others in open[2].
  const wasTilted = isHome ? chunk.railTilt : chunk.open[2];
  swapRamp(chunk);
  for (const body of chunk.bodies) if (isLoose(body) && Math.abs(body.x - control.x) < 160) body.vx += wasTilted ? -45 : 45;
  if (isHome) chunk.railTilt = !wasTilted;
  else chunk.open[2] = !wasTilted;
  markTouched(chunk);
  return { sound: 'wood' };
}

function splash(chunk: JourneyChunk, { x }: JourneyControl): Answer {
  const { water } = chunk;
  if (!water) return undefined;
  chunk.ripples.push({ x: x + random(60), y: water.y, age: 0, force: 1 });
  for (const body of chunk.bodies) if (body.wet && isLoose(body)) Object.assign(body, { vx: body.vx + random(80), vy: body.vy - 130 });
  for (let i = 0; i < 9; i++) chunk.particles.push({ x: x + random(50), y: water.y, vx: random(70), vy: -90 - Math.random() * 110, age: 0, look: 'drop' });
  return { sound: 'splash' };
}

function feedFish(chunk: JourneyChunk, { x, y }: JourneyControl): Answer {
  const { water } = chunk;
  if (!water) return undefined;
  // Keeps 50 away from both ends of the water: with w 300 the food falls between 50 and 250 from
  // its left edge.
  for (let i = 0; i < 3; i++) chunk.food.push({ x: water.x + 50 + Math.random() * (water.w - 100), y: water.y + 30 + Math.random() * 50 });
  // Three taps' worth at most; the oldest goes first.
  chunk.food = chunk.food.slice(-9);
  engine.jBurst(chunk, { x, y: y + 20 }, 6, 'crumb');
  return { sound: 'shake' };
}

/** Nothing comes out of a slack balloon: the pump beside it is asked for. */
function releaseBalloon(chunk: JourneyChunk, { x, y }: JourneyControl): Answer {
  // A release leaves 0.2 in the pump, so a single stroke of 0.16 brings it to 0.36 and is enough
  // for the next balloon.
  if (chunk.pump < 0.34) return { sound: 'squeak', note: 0 };
  const size = 18 + 18 * chunk.pump;
  if (!add(chunk, 'bubble', x, y, { balloon: true, r: size, vx: random(160), vy: -900 })) return undefined;
  chunk.pump = 0.2;
  markTouched(chunk);
  return { sound: 'whoosh' };
}

function blowBubbles(chunk: JourneyChunk, { x, y }: JourneyControl): Answer {
  // Three above plenty, so that a room filled up by its tree still gets bubbles.
  for (let i = 0; i < 3 && chunk.bodies.length < plenty + 3; i++) {
    const bubble = add(chunk, 'bubble', x + 20 + random(10), y - 40, { vx: 50 + random(60), vy: -190 - random(60) });
    if (bubble) bubble.r = 14 + Math.random() * 14;
  }
  return { sound: 'bubbles' };
}

/** Whoever stands near it jumps. */
function drum(chunk: JourneyChunk, { x, y }: JourneyControl): Answer {
  for (const body of chunk.bodies) if (isLoose(body) && Math.hypot(body.x - x, body.y - y) < 210) Object.assign(body, { vx: body.vx + random(60), vy: -230 });
  return { sound: 'drum' };
}

function touchFlower(chunk: JourneyChunk, { x, y }: JourneyControl, i: number): Answer {
  const grown = chunk.growth[i]!;
  // A bee already there keeps its place and just gets a new target; a new one comes in from the
  // upper right.
  chunk.bee = { x: chunk.bee?.x ?? x + 250, y: chunk.bee?.y ?? y - 200, age: 0, target: i };
  // The growth falls back only if the apple was really added; otherwise the flower stays ripe,
  // held at 0.9. From 0.35, six taps alone lead to 0.83 and the seventh gives the next apple.
  if (grown > 0.8 && add(chunk, 'apple', x, y - 95, { vx: -80 }, i)) chunk.growth[i] = 0.35;
  else chunk.growth[i] = Math.min(0.9, grown + 0.08);
  markTouched(chunk);
  return { sound: 'pluck', note: Math.round(grown * 5) };
}

const rainsFor = 15;

/**
 * Each tap starts the 15 over again. From a clear sky the first brings the storm to 0.8, silently,
 * and the second to 1.6, with thunder.
 */
function startRain(chunk: JourneyChunk): Answer {
  chunk.storm = Math.min(3, chunk.storm + 0.8);
  chunk.rain = true;
  chunk.rainEnds = chunk.time + rainsFor;
  return chunk.storm > 1.5 ? { sound: 'thunder' } : undefined;
}

function calm(chunk: JourneyChunk, control: JourneyControl): Answer {
  calmWeather(chunk);
  engine.jBurst(chunk, control, 10);
  // Where several are equally ripe, the first is chosen.
  const ripest = chunk.growth.indexOf(Math.max(...chunk.growth));
  chunk.bee = { x: control.x, y: control.y, age: 0, target: ripest };
  return { sound: 'shine' };
}

/**
 * Leaves rainEnds as it was, which does no harm: endRain looks at it only while it rains.
 */
export function calmWeather(chunk: JourneyChunk) {
  Object.assign(chunk, { rain: false, storm: 0, wind: 0 });
  chunk.swirl.power = 0;
}

/** A cloud rains itself empty. */
export function endRain(chunk: JourneyChunk) {
  // Rain without a rainEnds goes on until something else stops it.
  if (chunk.rain && chunk.rainEnds && chunk.time > chunk.rainEnds) Object.assign(chunk, { rain: false, storm: 0, rainEnds: undefined });
}

function startTornado(chunk: JourneyChunk): Answer {
  const { swirl } = chunk;
  swirl.power = swirl.power > 0.5 ? 0 : 1;
  // Five at once, not a filling up to five: four leaves become nine.
  if (chunk.bodies.filter(({ kind }) => kind === 'leaf').length < 5) {
    for (let i = 0; i < 5; i++) add(chunk, 'leaf', swirl.x + 25 * (i - 2), swirl.y - 30, {}, i);
  }
  return { sound: 'wind' };
}

function sweep(chunk: JourneyChunk): Answer {
  for (const body of chunk.bodies) {
    // x counts from the room's left edge but y from the top of the garden, hence chunk.y here. The
    // push is towards x 300: a body at 100 gets 400 to the right, one at 350 gets 100 to the left.
    if (isLoose(body) && body.y > chunk.y + 500 && body.x < 380) Object.assign(body, { vx: body.vx + (300 - body.x) * 2, vy: body.vy - 35 });
  }
  chunk.sweepPulse = 1;
  return { sound: 'rustle' };
}

/**
 * Serves both lamp and moon, which share chunk.light; they differ in their sound.
 */
function switchLight(chunk: JourneyChunk, control: JourneyControl): Answer {
  chunk.light = !chunk.light;
  engine.jBurst(chunk, control, 15);
  markTouched(chunk);
  return control.action === 'light' ? { sound: 'switch' } : { sound: 'shine' };
}

/**
 * The sound is chosen after the toggling, from the state the door has then.
 */
const door: Tap = (chunk, _control, number) => {
  engine.toggleHomeDoor(chunk, number as 0 | 1 | 2);
  return { sound: chunk.open[number] ? 'creak' : 'wood' };
};

/**
 * The keys are the letters of an action without its digit. Nothing checks them against the
 * controls: an action with no row here is simply silent.
 */
const taps: Readonly<Record<string, Tap>> = {
  tree: shakeTree,
  bumper: launch,
  spring: launch,
  gate: tiltRamp,
  water: splash,
  feed: feedFish,
  balloon: releaseBalloon,
  bubbles: blowBubbles,
  drum,
  flower: touchFlower,
  cloud: startRain,
  sun: calm,
  swirl: startTornado,
  sweep,
  light: switchLight,
  moon: switchLight,
  door,
  bell(chunk) {
    chunk.lastBell = chunk.time;
    return { sound: 'bell', note: 4 };
  },
  zip(chunk) {
    chunk.pocketOpen = !chunk.pocketOpen;
    markTouched(chunk);
    return { sound: 'zip' };
  },
  tap(chunk) {
    chunk.flow = !chunk.flow;
    return chunk.flow ? { sound: 'pour' } : undefined;
  },
  wheel(chunk) {
    chunk.wheelVelocity += 110;
    return { sound: 'wood' };
  },
  fan(chunk) {
    // From still air the third tap would reach 390 and is held at 320.
    chunk.wind = Math.min(320, chunk.wind + 130);
    return { sound: 'wind' };
  },
  pump(chunk) {
    chunk.pump = Math.min(1, chunk.pump + 0.16);
    markTouched(chunk);
    return { sound: 'squeak', note: Math.round(chunk.pump * 5) };
  },
  chime(chunk, _control, number) {
    const pendulum = chunk.pendulums[number]!;
    // Pushes the way it is already swinging, so that repeated taps add up and never brake it.
    pendulum.velocity += pendulum.velocity < 0 ? -2.4 : 2.4;
    return { sound: 'chime', note: number };
  },
  volcano: (chunk) => (engine.eruptVolcano(chunk) ? { sound: 'thunder' } : undefined),
  cool(chunk) {
    // Only ever lowers the lava; what is below 0.18 stays.
    chunk.lava = Math.min(chunk.lava, 0.18);
    chunk.steam = 1;
    return { sound: 'hiss' };
  },
  rebuild(chunk) {
    engine.rebuildJourneyToys(chunk);
    return { sound: 'wood' };
  },
};

/** Answers what is heard. */
export function tapControl(chunk: JourneyChunk, control: JourneyControl): Cue | undefined {
  // Splits 'chime2' into 'chime' and 2. Capitals or a second digit don't match, and then there is
  // no answer.
  const [, name = '', number] = /^([a-z]+)(\d?)$/.exec(control.action) ?? [];
  return taps[name]?.(chunk, control, Number(number)) ?? undefined;
}
