import type { ClassWeek } from '../activity';

/** Still to be written. */
export const ukgWeek6: ClassWeek | undefined = undefined;
