import type { ClassWeek } from '../activity';

/** Still to be written. */
export const lkgWeek6: ClassWeek | undefined = undefined;
