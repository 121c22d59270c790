import type { ClassWeek } from '../activity';

/** Still to be written. */
export const class3Week2: ClassWeek | undefined = undefined;
