import { C } from '../../ui/theme';

/** The sheet that a picture lies on: the screen around it is a meadow. */
export const panel = { borderRadius: 22, backgroundColor: C.cream } as const;
