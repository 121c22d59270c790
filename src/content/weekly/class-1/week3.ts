import type { ClassWeek } from '../activity';

/** Still to be written. */
export const class1Week3: ClassWeek | undefined = undefined;
