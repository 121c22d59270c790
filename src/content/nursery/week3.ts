/*
 * Holds an empty list, so week 3 adds no activities to the plan.
 */
import type { NurseryRow } from "./activity";

export const week3: readonly NurseryRow[] = [];
