import type { ClassWeek } from '../activity';

/** Still to be written. */
export const class2Week4: ClassWeek | undefined = undefined;
