/*
 * Holds an empty list, so week 2 adds no activities to the plan.
 */
import type { NurseryRow } from "./activity";

export const week2: readonly NurseryRow[] = [];
