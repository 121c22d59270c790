/*
 * Exports a read-only list of `ClassWeek` plans, which holds none.
 */
import type { ClassWeek } from './activity';

export const class2: readonly ClassWeek[] = [];
