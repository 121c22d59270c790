import type { Surface } from '../../../lib/page/pathArt';
import type { CreatureId, CreatureSpec } from '../land/creatures';
import type { Surroundings } from '../scene/surroundings';

/** How a creature holds itself this moment. What is missing counts as 0, and mostly goes up to 1. */
export interface Pose {
  /** Its own clock in seconds. */
  t: number;
  /** 1 looks right, -1 left. */
  f: number;
  /** Tells it from others of its kind. */
  seed?: number;
  moving?: boolean;
  blink?: number;
  /** Where it looks: from behind it to ahead, and from up to down, each from -1 to 1. */
  lx?: number;
  ly?: number;
  hide?: number;
  glow?: number;
  squash?: number;
  open?: number;
  /** Its colour for now. */
  tint?: string;
  tongue?: number;
  /** How far it is out of its hole; 1 when missing. */
  peek?: number;
  tuck?: number;
  snap?: number;
  nod?: number;
  inflate?: number;
  spout?: number;
  flap?: number;
  clap?: number;
  twitch?: number;
  /** An angle. */
  roll?: number;
  spark?: number;
  puff?: number;
  /** How strongly it beats its wings; 1 when missing. */
  flapAmp?: number;
  dance?: number;
}

export interface Creature {
  id: CreatureId;
  spec: CreatureSpec;
  /** Which of those around the same home. */
  i: number;
  /** How large it is in the strip. */
  sz: number;
  /** How far it rises above its place. */
  crown: number;
  homeX: number;
  homeY: number;
  x: number;
  y: number;
  /** It lives on the ground. */
  ground: boolean;
  f: 1 | -1;
  t: number;
  seed: number;
  /** Seconds until it sets out again. */
  wait: number;
  peekT: number;
  blinkT: number;
  vx: number;
  vy: number;
  air: boolean;
  /** Seconds since it was greeted, or otherwise moved to answer; 0 when it doesn't. Whoever sets it also sets how long it answers. */
  react: number;
  reactMax: number;
  /** Where it is going. */
  tx: number;
  /** Seconds for which it hurries. */
  boost: number;
  /** Something draws it there for so many seconds. */
  attract?: { x: number; y: number; left: number };
  /** Wind pushes it aside. */
  windX: number;
  peek: number;
  peekState: 'hide' | 'up';
  roll: number;
  squash: number;
  /** How far the whole picture is turned in this frame. */
  spin: number;
  /** Where on its round it is. */
  ang: number;
  /** It answers by itself, without having been greeted. */
  quiet: boolean;
  /** Turning head over heels: since when, on its own clock, and for how long. */
  flip?: { from: number; lasts: number };
  sneezed: boolean;
  st: Pose;
}

/** What a creature needs to know to live through one frame. */
export interface Moment {
  around: Surroundings;
  seconds: number;
  /** How far its answer to a greeting has come, from 0 to 1. */
  rp: number;
  /** Rises and falls with the answer. */
  bump: number;
  reacting: boolean;
  /** The answer begins in this frame. */
  begins: boolean;
}

/** One body: how it is drawn, and what it does when a child greets it. */
export interface Kind {
  /** Drawn above the ground on which it stands, or around its middle. */
  anchor: 'feet' | 'center';
  /** What a portrait shows, in units of the drawing; cy moves the middle of it down. */
  w: number;
  h: number;
  cy?: number;
  /** Those that float although their kind stands are drawn so much lower, around their middle. */
  sinks?: Readonly<Record<string, number>>;
  /** Seconds for which it answers a greeting. */
  lasts: number;
  /** About 40 units large, and looking right. */
  draw(surface: Surface, spec: CreatureSpec, pose: Pose): void;
  /** Sets the pose after each step, greeted or not. */
  act?(creature: Creature, now: Moment): void;
}
