import type { ClassWeek } from '../activity';

/** Still to be written. */
export const class4Week2: ClassWeek | undefined = undefined;
