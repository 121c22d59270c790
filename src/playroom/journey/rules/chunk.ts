/** The plain records of the garden: a cell of it with all that lies, rolls, swings and grows there. */
import { clamp } from '../../../lib/clamp';

export const JWIDTH = 720;
export const JHEIGHT = 900;

/** No cell holds more bodies than this. */
export const mostBodies = 26;

interface Matter {
  r: number;
  mass: number;
  bounce: number;
  density: number;
}

export const JMATERIALS = {
  rubber: { r: 24, mass: 1, bounce: 0.78, density: 0.55 },
  wood: { r: 27, mass: 1.5, bounce: 0.32, density: 0.6 },
  stone: { r: 23, mass: 4, bounce: 0.12, density: 2.6 },
  apple: { r: 23, mass: 0.8, bounce: 0.28, density: 0.8 },
  duck: { r: 27, mass: 1, bounce: 0.2, density: 0.28 },
  boat: { r: 34, mass: 1.2, bounce: 0.15, density: 0.32 },
  bubble: { r: 24, mass: 0.05, bounce: 0.8, density: 0.02 },
  leaf: { r: 19, mass: 0.08, bounce: 0.1, density: 0.1 },
} satisfies Record<string, Matter>;

export type Material = keyof typeof JMATERIALS;

/** Eight numbers: switch, level, drive, turn, pulse, count or target x, wetness or target y, walking. */
export type ThingState = [number, number, number, number, number, number, number, number];

export interface JourneyBody extends Matter {
  readonly id: string;
  kind: Material;
  x: number;
  y: number;
  vx: number;
  vy: number;
  angle: number;
  spin: number;
  color: number;
  held: boolean;
  anchored: boolean;
  age: number;
  role?: 'mower';
  /** It is a thing of the catalogue. */
  catalogId?: number;
  catalogState?: ThingState;
  /** What is seen follows the switch and the level softly. */
  visualOpen?: number;
  visualGrowth?: number;
  lastContact?: number;
  balloon?: boolean;
  wet?: boolean;
  collected?: boolean;
  soundCellX?: number;
}

export interface JourneyRail {
  x1: number;
  y1: number;
  x2: number;
  y2: number;
  material: 'ground' | 'wood';
}

export interface JourneyControl {
  readonly id: string;
  readonly action: string;
  x: number;
  y: number;
  r: number;
  label: string;
}

export interface Pendulum {
  x: number;
  y: number;
  len: number;
  angle: number;
  velocity: number;
  n: number;
}

export interface Pond {
  x: number;
  y: number;
  w: number;
  bottom: number;
}

export interface AudioEvent {
  kind: string;
  x: number;
  y: number;
  speed: number;
}

interface Spot {
  x: number;
  y: number;
}

export interface Wind extends Spot {
  power: number;
}

export type Discovery = 'volcano' | 'orchard' | 'laundry' | 'wind-garden' | 'ball-workshop';

export interface JourneyChunk {
  index: number;
  /** Column and row, once it lies in the garden's grid. */
  key?: string;
  x: number;
  y: number;
  type: number;
  variant: number;
  /** It shows things of the catalogue in place of scenery. */
  catalogZone?: boolean;
  discovery?: Discovery;
  time: number;
  flow: boolean;
  wheelVelocity: number;
  bodies: JourneyBody[];
  rails: JourneyRail[];
  controls: JourneyControl[];
  ripples: (Spot & { age: number; force: number })[];
  particles: (Spot & { vx: number; vy: number; age: number; look: string })[];
  pendulums: Pendulum[];
  water: Pond | null;
  wind: number;
  spin: number;
  cloudX: number;
  rain: boolean;
  /** On the clock of the room. */
  rainEnds?: number;
  storm: number;
  /** The little tornado. */
  swirl: Wind;
  growth: [number, number, number];
  open: [boolean, boolean, boolean];
  /** Balls in the toy cupboard. */
  homeStock: number;
  pocketOpen: boolean;
  railTilt: boolean;
  light: boolean;
  lava: number;
  lavaReady: boolean;
  steam: number;
  /** Ten tufts, 1 once cut. */
  grass: number[];
  pump: number;
  /** Counts the bodies that were added. */
  seq: number;
  spring: number;
  fish: Spot & { right: boolean };
  food: Spot[];
  bee?: Spot & { age: number; target: number };
  pendingFruit: (Spot & { id: string })[];
  audioEvents: AudioEvent[];
  lastBell: number;
  /** It was full when something wanted in. */
  fullPulse: number;
  sweepPulse: number;
  /** The child changed it, and there is something to save. */
  touched?: boolean;
  unsaved?: boolean;
  /** Toys went between these since they were kept. */
  together?: ReadonlySet<JourneyChunk>;
}

export const jClamp = clamp;

export function jBody(id: string, kind: Material, x: number, y: number, color = 0): JourneyBody {
  return { id, kind, x, y, vx: 0, vy: 0, angle: 0, spin: 0, color, ...JMATERIALS[kind], held: false, anchored: false, age: 0 };
}

/** Nothing when the cell is full. */
export function addJourneyBody(chunk: JourneyChunk, kind: Material, x: number, y: number, color = 0) {
  if (chunk.bodies.length >= mostBodies) {
    chunk.fullPulse = 1;
    return null;
  }
  const body = jBody(`${chunk.index}b${chunk.seq}`, kind, x, y, color);
  chunk.seq += 1;
  chunk.bodies.push(body);
  return body;
}

/** The child did something that is kept. */
export function markTouched(chunk: JourneyChunk) {
  chunk.touched = true;
  chunk.unsaved = true;
}

/** A toy went from one room into the other. Unless both are kept at once, it is lost or there twice when the phone ends the app in between. */
export function markExchanged(source: JourneyChunk, target: JourneyChunk) {
  const together = new Set([source, target].flatMap((chunk) => [...(chunk.together ?? [chunk])]));
  for (const chunk of together) chunk.together = together;
  markTouched(source);
  markTouched(target);
}

export const isLoose = (body: JourneyBody) => !body.held && !body.anchored;

export const controlOf = (chunk: JourneyChunk, action: string) => chunk.controls.find((control) => control.action === action);

/** Sparks, leaves or hearts fly up from a place. */
export function jBurst({ particles }: JourneyChunk, { x, y }: Spot, count = 15, look = 'spark') {
  for (let i = 0; i < count; i++) particles.push({ x, y, vx: 220 * (Math.random() - 0.5), vy: -140 * Math.random(), age: 0, look });
}

/** The end that was up is down. */
export function swapRamp({ type, rails }: JourneyChunk) {
  const ramp = rails[type === 2 ? 1 : 2];
  if (ramp) [ramp.y1, ramp.y2] = [ramp.y2, ramp.y1];
}
