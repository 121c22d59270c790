import type { ClassWeek } from '../activity';

/** Still to be written. */
export const class2Week3: ClassWeek | undefined = undefined;
