import type { ClassWeek } from '../activity';

/** Still to be written. */
export const ukgWeek3: ClassWeek | undefined = undefined;
