import type { ClassWeek } from '../activity';

/** Still to be written. */
export const nurseryWeek4: ClassWeek | undefined = undefined;
