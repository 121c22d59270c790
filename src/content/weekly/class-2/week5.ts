import type { ClassWeek } from '../activity';

/** Still to be written. */
export const class2Week5: ClassWeek | undefined = undefined;
