/** The posters of the teaching films: each beat at its best moment. */
import { frame, still } from '../../src/scenes/teaching/films/film';
import { films } from '../../src/scenes/teaching/films/films';
import type { Drawing } from './drawing';

export const drawings: Drawing[] = Object.entries(films).flatMap(([kind, film]) =>
  film.stills.map((moment, beat) => ({ file: `teaching/${kind}-${beat}.png`, ...frame, svg: still(film, moment) })),
);
