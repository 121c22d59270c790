/*
 * Joins the attempt of the run with the activity's content into one question. The place in the
 * attempt picks the scene and artwork, these give a picture plan, and the plan together with the
 * attempt's identity gives the scope under which pictures report. Readiness in that scope then
 * opens the question, while sharing has a key of its own and writes its results back through
 * `move`.
 */
import { useState } from 'react';
import type { WeeklyActivity } from '../../content/weekly/activity';
import { assessmentScene } from '../../content/weekly/learningScenes';
import { sharingSpec } from '../../scenes/equalSharing';
import { useSharingResponse } from '../../scenes/useSharingResponse';
import { activityQuestionFamily } from '../activityFamilies';
import { weeklyArtwork } from '../weeklyArtwork';
import { pictureAgain, quiet, shared } from './attempt';
import { assessmentVisualSource, weeklyImagePlan } from './questionPictures';
import type { ActivityRun } from './useActivityRun';
import { useImageReadiness } from './useImageReadiness';

/** The question on the screen: its pictures, whether the child can see them all, and what it has shared out. */
export function useQuestion(activity: WeeklyActivity, { attempt, move, busy, allowed }: ActivityRun, resting: boolean) {
  const { phase, question: place, sessionId, correct } = attempt;
  const asking = phase === 'questions';
  const question = activity.questions[place]!;
  const entry = assessmentScene(activity.id, place);
  const art = asking ? weeklyArtwork(activity.id)?.questions[place] : undefined;
  const source = assessmentVisualSource(entry, { event: question.event !== undefined, artwork: (art?.visual.length ?? 0) > 0, authored: question.scene !== '' });
  const plan = weeklyImagePlan(source, entry, art, question.choices.length);

  const [reloads, setReloads] = useState(0);
  // A change in one of these parts makes a new scope, and `useImageReadiness` then starts a new
  // record. Raising `reloads` from 0 to 1 is enough for that, even when the question and its plan
  // stay the same.
  const scope = JSON.stringify([activity.id, sessionId, phase, place, reloads, plan.identity]);
  const { ready, failed, report } = useImageReadiness(scope, plan.required);

  // Outside the questions the spec is null, but the sharing hook below still runs, as React needs
  // the same hooks in each render.
  const spec = asking ? sharingSpec(entry?.scene) : null;
  const closed = busy || !allowed || resting || correct;
  const sharing = useSharingResponse([activity.id, sessionId, place].join('/'), spec, closed, () => move((now) => ({ ...quiet(now), help: false, selected: null, correct: false })));

  return {
    question,
    entry,
    art,
    source,
    family: activityQuestionFamily(activity.id, place),
    scope,
    ready,
    failed,
    /** An answer counts only when all there is to see can be seen. */
    open: asking && !busy && allowed && !resting && ready,
    report,
    reload() {
      setReloads((count) => count + 1);
      move(pictureAgain);
    },
    sharing: spec && sharing,
    checkShares() {
      const result = sharing.dragging ? null : sharing.check();
      if (result) move((now) => shared(now, result.correct, question.answer));
    },
  };
}

export type Question = ReturnType<typeof useQuestion>;
