import type { ClassWeek } from '../activity';

/** Still to be written. */
export const class1Week4: ClassWeek | undefined = undefined;
