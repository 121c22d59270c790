import { change, create } from './change';
import { evaluate } from './evaluate';
import { demo, render } from './pageText';

/** What a child can build in a lesson, and how it is judged. Nothing is kept between two calls. */
export const TembariWorkshops = Object.freeze({ create, change, evaluate, render, demo });
