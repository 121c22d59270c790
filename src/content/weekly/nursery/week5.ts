import type { ClassWeek } from '../activity';

/** Still to be written. */
export const nurseryWeek5: ClassWeek | undefined = undefined;
