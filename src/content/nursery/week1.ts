/*
 * Holds an empty list, so week 1 adds no activities to the plan.
 */
import type { NurseryRow } from "./activity";

export const week1: readonly NurseryRow[] = [];
