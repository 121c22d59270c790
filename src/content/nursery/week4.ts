/*
 * Holds an empty list, so week 4 adds no activities to the plan.
 */
import type { NurseryRow } from "./activity";

export const week4: readonly NurseryRow[] = [];
