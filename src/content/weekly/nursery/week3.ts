import type { ClassWeek } from '../activity';

/** Still to be written. */
export const nurseryWeek3: ClassWeek | undefined = undefined;
