import type { ClassWeek } from '../activity';

/** Still to be written. */
export const class1Week6: ClassWeek | undefined = undefined;
