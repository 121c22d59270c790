import type { ClassWeek } from '../activity';

/** Still to be written. */
export const lkgWeek3: ClassWeek | undefined = undefined;
