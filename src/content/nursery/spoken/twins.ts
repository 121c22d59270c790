import { counting } from './counting';
import { everyActivity } from './everyActivity';
import { week1 } from './week1';
import { week2 } from './week2';
import { week3 } from './week3';
import { week4 } from './week4';
import { week5 } from './week5';
import { week6 } from './week6';

/**
 * Every spoken Hinglish line with its twin in Devanagari. Speech engines read Latin letters by English rules;
 * word timings stay on the Latin line, so both have the same words in the same places. For tools and the
 * service only: the app never reads it.
 */
export const nurseryTwins: Readonly<Record<string, string>> = {
  ...everyActivity,
  ...counting,
  ...week1,
  ...week2,
  ...week3,
  ...week4,
  ...week5,
  ...week6,
};
