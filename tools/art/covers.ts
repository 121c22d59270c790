/** The covers of reading, writing and counting. Cards and bubbles crop them differently, so the subject sits in the middle. */
import { drawings as alphabet } from './covers/alphabet';
import { drawings as listening } from './covers/listening';
import { drawings as making } from './covers/making';

export const drawings = [...alphabet, ...making, ...listening];
