import type { VisualPart } from '../content/visualPart';
import { weeklyActivity } from '../content/weekly/lookups';

type Picture = readonly VisualPart[];

export interface WeeklyArtwork {
  teaching: Picture;
  /** One for each question, and in it one picture for each choice. Empty lists where there is nothing to show. */
  questions: readonly { visual: Picture; choices: readonly Picture[] }[];
}

/** The prepared drawings of an activity. They are shown where it has no pictures made of things. */
export function weeklyArtwork(id: string): WeeklyArtwork | undefined {
  const activity = weeklyActivity(id)?.activity;
  return (
    activity && {
      teaching: activity.artwork ?? [],
      questions: activity.questions.map(({ artwork, choices }) => ({ visual: artwork?.visual ?? [], choices: choices.map((_, place) => artwork?.choices?.[place] ?? []) })),
    }
  );
}
