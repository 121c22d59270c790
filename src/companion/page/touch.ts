import type { PlayAction, StagePoint } from '../channel';

export interface Touch extends StagePoint {
  /** Milliseconds. */
  time: number;
}

/** What a finger did between touching and leaving the stage. Points run from 0 to 1 across it. */
export function readTouch(track: readonly Touch[]): PlayAction | 'press' {
  const first = track[0];
  const last = track[track.length - 1];
  if (!first || !last) return 'press';
  let path = 0;
  track.forEach((point, index) => {
    const before = track[index - 1];
    if (before) path += Math.hypot(point.x - before.x, point.y - before.y);
  });
  const [across, down] = [last.x - first.x, last.y - first.y];
  if (path < 0.12) return last.time - first.time > 650 ? 'boop' : 'press';
  if (path > Math.hypot(across, down) * 1.8) return first.y < 0.52 ? 'pat' : 'tickle';
  if (Math.abs(across) > Math.abs(down)) return 'wander';
  return down < 0 ? 'hop' : 'pat';
}
