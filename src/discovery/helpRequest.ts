/*
 * Gathers the lesson, the step and the state of the child's try into one request for help. It
 * reads the run and changes nothing.
 */
import type { ActivityHelpRequest } from '../companion/help/activityHelpClient';
import type { DiscoveryLesson } from '../content/discovery/lesson';
import type { LessonRun } from './useLessonRun';

/** Names the very step that a child asks about, and what it has done there. */
export function helpRequest(
  { id, language, version }: DiscoveryLesson,
  { run, step, question, entry, baskets, buddy }: LessonRun,
  classId: string,
): ActivityHelpRequest {
  const { selected, outcome, help, guide, guideOpen, model, workshop } = run;
  // A guide opened over a question is named as the guide, though the question is still sent along.
  const guiding = guideOpen || step.kind === 'guide';
  const objects = question?.visual ?? entry?.visual;
  // The revision joins the state with slashes, so a change in one of these values gives another
  // string. Absent baskets, question or objects leave out their key.
  return {
    scope: {
      experience: 'uvi',
      activityId: id,
      classId,
      language,
      companion: buddy.id,
      stepId: guiding ? `guide:${guide}` : `${step.kind}:${step.index}`,
      contentVersion: String(version),
      revision: [run.step, selected.join(), outcome ?? 'null', help, guideOpen, guide, model, workshop?.parts ?? 'undefined', baskets?.placements.join() ?? ''].join('/'),
    },
    visible: { ...(baskets && { sharing: { placements: baskets.placements } }), ...(question && { question: question.prompt }), ...(objects && { objects }) },
    attempt: { selected, outcome },
    support: help ? ['authored-hint'] : [],
  };
}
