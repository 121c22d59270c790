import type { ClassWeek } from '../activity';

/** Still to be written. */
export const class5Week1: ClassWeek | undefined = undefined;
