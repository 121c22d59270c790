/*
 * Exports an empty list of weeks; `writtenWeeks` takes its ukg weeks from the modules in the `ukg`
 * folder.
 */
import type { ClassWeek } from './activity';

export const ukg: readonly ClassWeek[] = [];
