import type { ClassWeek } from '../activity';

/** Still to be written. */
export const nurseryWeek6: ClassWeek | undefined = undefined;
