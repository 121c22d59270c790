/** Single things as answers. */
import { answer } from '../places';
import { thing } from '../thing';

/**
 * Turns six emoji into answer pictures, keyed by the emoji themselves.
 */
export default Object.fromEntries(['😟', '😄', '😴', '🍎', '🍌', '🥛'].map((name) => [name, answer(thing(name, 80, 80, 152))]));
