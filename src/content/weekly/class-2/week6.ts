import type { ClassWeek } from '../activity';

/** Still to be written. */
export const class2Week6: ClassWeek | undefined = undefined;
