/** The pictures of Home's cards. A card crops to its middle band, so the subject stays there. */
import { drawings as activities } from './home/activities';
import { drawings as parents } from './home/parents';
import { drawings as together } from './home/together';
import { drawings as worlds } from './home/worlds';

export const drawings = [...worlds, ...activities, ...together, ...parents];
