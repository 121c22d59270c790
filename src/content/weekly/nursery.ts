/*
 * Exports the nursery class weeks as a read-only list with no entries.
 */
import type { ClassWeek } from './activity';

export const nursery: readonly ClassWeek[] = [];
