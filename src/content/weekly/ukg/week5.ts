import type { ClassWeek } from '../activity';

/** Still to be written. */
export const ukgWeek5: ClassWeek | undefined = undefined;
