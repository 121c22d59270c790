/** The prepared pictures of activities that nothing else draws. */
import type { VisualPart } from '../scenes/visualParts';

type Picture = readonly VisualPart[];

export interface WeeklyArtwork {
  teaching: Picture;
  /** One for each question, and in it one picture for each choice. Empty lists where there is nothing to show. */
  questions: readonly { visual: Picture; choices: readonly Picture[] }[];
}

const activities: ReadonlyMap<string, WeeklyArtwork> = new Map();

export const weeklyArtwork = (id: string) => activities.get(id);
