import type { ClassWeek } from '../activity';

/** Still to be written. */
export const class3Week1: ClassWeek | undefined = undefined;
