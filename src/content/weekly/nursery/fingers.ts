import { drawn } from '../scenes';

/** A number for children who can't read it yet: a hand that shows as many fingers. */
export const fingers = (number: 'one' | 'two' | 'three' | 'four' | 'five') => drawn(`nursery-hands/${number}`, `A hand shows ${number}.`);
