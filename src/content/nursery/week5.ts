/*
 * Holds an empty list, so week 5 adds no activities to the plan.
 */
import type { NurseryRow } from "./activity";

export const week5: readonly NurseryRow[] = [];
