/*
 * An empty list of planned weeks that importers can only read.
 */
import type { ClassWeek } from './activity';

export const class1: readonly ClassWeek[] = [];
