import type { ClassWeek } from '../activity';

/** Still to be written. */
export const class1Week5: ClassWeek | undefined = undefined;
