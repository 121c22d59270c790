/*
 * Exports the lkg class weeks as a read-only list with no entries.
 */
import type { ClassWeek } from './activity';

export const lkg: readonly ClassWeek[] = [];
