/*
 * Holds an empty list, so week 6 adds no activities to the plan.
 */
import type { NurseryRow } from "./activity";

export const week6: readonly NurseryRow[] = [];
