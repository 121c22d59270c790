import type { ClassWeek } from '../activity';

/** Still to be written. */
export const ukgWeek4: ClassWeek | undefined = undefined;
