import { clamp } from '../../../lib/clamp';

/** When a letter touches down, in milliseconds from its start: the drum is heard at the same moments. */
export const danceBeats = [440, 820, 1200, 1900] as const;

/** How long a touchdown can be seen in the letter. */
const gives = 145;

const [dropped, hopped, jumped] = danceBeats;

/** How far something has come, from 0 to 1, with a soft start and a soft end. */
export function eased(part: number) {
  const t = clamp(part, 0, 1);
  return t ** 3 * (t * (6 * t - 15) + 10);
}

function arcOver(age: number, from: number, to: number) {
  const part = clamp((age - from) / (to - from), 0, 1);
  return 4 * part * (1 - part);
}

const sizeOf = (height: number) => Math.min(0.14 * height, 92);

export interface Pose {
  x: number;
  y: number;
  /** Degrees. */
  turn: number;
  wide: number;
  tall: number;
}

/** How the incoming letter stands at an age: it drops in with a wiggle, hops twice and lands. Nothing once it rests. */
export function letterPose(age: number, height: number, index: number): Pose | undefined {
  if (age >= danceBeats[3] + gives) return undefined;
  const size = sizeOf(height);
  const direction = index % 2 ? -1 : 1;
  const enter = eased(age / dropped);
  const land = eased((age - 1440) / 460);
  const hops = [arcOver(age, dropped, hopped), arcOver(age, hopped, jumped)] as const;
  const sway = hops[0] - hops[1];
  const wiggle = Math.sin(3 * Math.PI * enter) * Math.sin(Math.PI * enter);
  const squash = danceBeats.reduce((sum, beat) => sum + Math.sin(Math.PI * clamp((age - beat) / gives, 0, 1)), 0);
  const grow = 1 + 0.26 * (1 - land);
  return {
    x: direction * size * (0.1 * wiggle + 0.095 * sway),
    y: -size * (1 - land + 0.31 * hops[0] + 0.22 * hops[1] + 0.82 * (1 - enter)),
    turn: direction * (10 * wiggle + 11 * sway),
    wide: grow * (1 + 0.075 * squash),
    tall: grow * (1 - 0.09 * squash),
  };
}

const ringLasts = 250;

/** Where the letter has just touched down, and how far that has died away: it hops above its place before it lands there. */
export function footfall(age: number, height: number) {
  const beat = Math.max(...danceBeats.filter((contact) => age >= contact));
  const part = (age - beat) / ringLasts;
  return part >= 0 && part < 1 ? { y: beat === danceBeats[3] ? 0 : -sizeOf(height), part } : undefined;
}
