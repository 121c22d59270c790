import type { ClassWeek } from '../activity';

/** Still to be written. */
export const lkgWeek4: ClassWeek | undefined = undefined;
