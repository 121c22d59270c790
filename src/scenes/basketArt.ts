/*
 * Builds a basket as two SVG strings, the back with its handles and opening and the front with its
 * weave. Both are drawn in one 110 by 60 space, so they meet only when shown at the same size and
 * place.
 */
import { line, oval, path } from '../pictures/shapes';

const picture = (art: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 110 60">${art}</svg>`;

/** A basket in two halves, with room between them for what is in it. */
export const basketBack = picture(
  line('M8 24C-2 10 10 0 18 14M102 24C112 10 100 0 92 14', '#9B6B43', 5.5) + oval(55, 22, 51, 12, '#CF9961') + oval(55, 23, 46, 9.5, '#FFF3DC') + path('M9 23C9 18 30 13.500 55 13.500S101 18 101 23C92 18.500 74 17 55 17S18 18.500 9 23Z', '#E3CBA2'),
);
/**
 * Later shapes cover earlier ones: wall, shade, weave, and the rim last.
 */
export const basketFront = picture(
  path('M4 24C18 38 92 38 106 24L98 50C96 56 92 58 86 58H24C18 58 14 56 12 50Z', '#CF9961') +
    path('M106 24L98 50C96 56 92 58 86 58H58C80 54 90 44 92 32C98 29.500 103 27 106 24Z', '#AC7848') +
    line('M8 37C26 48 84 48 102 37M12 48C30 57 80 57 98 48M30 33L34 57M55 35V58M80 33L76 57', '#885B3B', 2.2) +
    line('M5 25C20 39 90 39 105 25', '#EFBD82', 5),
);
