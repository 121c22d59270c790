import type { ClassWeek } from '../activity';

/** Still to be written. */
export const class5Week2: ClassWeek | undefined = undefined;
