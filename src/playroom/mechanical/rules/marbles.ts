/** Marbles on a track: they roll as its slopes make them, and wait behind each other at its end. */
import { clamp } from '../../../lib/clamp';

type Track = readonly { x: number; y: number; /** From the beginning. */ at: number; /** Down for each unit along the track. */ slope: number }[];

export interface Marble {
  /** How far along the track it is. */
  at: number;
  speed: number;
}

const gravity = 520;
const rolls = 1.1;
const fastest = 420;

export function layTrack(points: readonly (readonly [x: number, y: number])[]): Track {
  let at = 0;
  return points.map(([x, y], place) => {
    const [nextX, nextY] = points[place + 1] ?? [x + 1, y];
    const long = Math.hypot(nextX - x, nextY - y);
    const laid = { x, y, at, slope: (nextY - y) / long };
    at += long;
    return laid;
  });
}

export const lengthOf = (track: Track) => track.at(-1)!.at;

function pieceAt(track: Track, at: number) {
  let place = track.length - 2;
  while (place > 0 && track[place]!.at > at) place -= 1;
  return place;
}

export function spotOn(track: Track, at: number) {
  const place = pieceAt(track, at);
  const [from, to] = [track[place]!, track[place + 1]!];
  const part = Math.min(1, (at - from.at) / (to.at - from.at));
  return { x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part };
}

/** The marbles are in the order in which they roll, the first in front. They end up side by side. */
export function roll(track: Track, marbles: readonly Marble[], wide: number, seconds: number) {
  let free = lengthOf(track);
  for (const marble of marbles) {
    marble.speed += (gravity * track[pieceAt(track, marble.at)]!.slope - rolls * marble.speed) * seconds;
    marble.speed = clamp(marble.speed, 12, fastest);
    marble.at += marble.speed * seconds;
    if (marble.at > free) Object.assign(marble, { at: free, speed: 0 });
    free = marble.at - wide;
  }
}
