import type { ClassWeek } from '../activity';

/** Still to be written. */
export const class4Week1: ClassWeek | undefined = undefined;
