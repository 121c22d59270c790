import type { ClassWeek } from '../activity';

/** Still to be written. */
export const lkgWeek5: ClassWeek | undefined = undefined;
