import { workbookInteraction } from '../../content/workbook/specs';
import { stepsForActivity, WORKBOOK_EDITION, type WorkbookStep } from '../../content/workbook/steps';
import { interpretWorkbookAction } from './judge';

/** What a session needs to know about the answers of an activity. */
export const workbookSurface = (activityId: string) => ({
  activityId,
  edition: WORKBOOK_EDITION,
  stepIds: stepsForActivity(activityId).map(({ id }) => id),
  /** A guess is followed by a look at how it really is; what a child has observed speaks for itself. */
  requiresTeaching(step: WorkbookStep) {
    const { unscored, kind } = workbookInteraction(step);
    return unscored && kind !== 'observation';
  },
  interpret: interpretWorkbookAction,
});

export type WorkbookSurface = ReturnType<typeof workbookSurface>;
