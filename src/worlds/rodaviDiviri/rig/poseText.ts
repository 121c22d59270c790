import { cap, round } from './curves';
import { contourAmount, momentOf, morph, type Motions, type Pose } from './motions';

export interface PartText {
  kind: string;
  numbers: readonly number[];
  /** A contour's two outlines. */
  from?: string;
  to?: string;
}

/** What a moving piece's attributes say at a moment of its action; undefined where it needs none. */
export function poseAttributes(part: PartText, motions: Motions, progress: number, from: number, to: number) {
  const now = momentOf(progress, from, to);
  const pose = part.kind === 'contour' ? { d: morph(part.from!, part.to!, contourAmount(now.u)) } : poseOf(part, motions, now);
  const { transform, opacity = 1, d } = pose;
  return { transform: transform?.trim() || undefined, opacity: opacity < 0.999 ? String(round(cap(opacity))) : undefined, d };
}

function poseOf(part: PartText, motions: Motions, now: ReturnType<typeof momentOf>): Pose {
  const motion = motions[part.kind];
  if (!motion) throw new Error(`Unknown motion ${part.kind}`);
  return motion(now, part.numbers);
}
