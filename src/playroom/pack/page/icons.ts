/*
 * Holds the pictures for the page's round of buttons as SVG strings, each drawn from shared shapes
 * in a 48 by 48 frame. Within a string later shapes cover earlier ones, so the order of the pieces
 * matters.
 */
import { box, dot, line, oval, path } from '../../../pictures/shapes';
import { ink } from './drawings';

/**
 * Hidden from screen readers because the button around it carries the spoken label.
 */
const icon = (inside: string) => `<svg viewBox="0 0 48 48" aria-hidden="true">${inside}</svg>`;
/**
 * Shared by loud and muted, so that switching between them changes only the waves into a cross and
 * the speaker stays still.
 */
const speaker = path('M7 18H15L26 9V39L15 30H7Z', '#5a6f9c');

/**
 * The keys are more than names for pictures: the home screen types its buttons by them and writes
 * the same key into data-action, so renaming one changes that attribute too.
 */
export const icons = {
  home: icon(path('M5 25L24 7L43 25Z', '#d9785c') + box(11, 23, 26, 19, 3, '#f8e6c6') + path('M20 42V31Q20 27 24 27T28 31V42Z', '#c9824f')),
  stories: icon(path('M24 14Q14 7 5 11V38Q14 34 24 41Z', '#5fa6d6') + path('M24 14Q34 7 43 11V38Q34 34 24 41Z', '#4a8fc0') + line('M11 18L18 20M11 25L18 27M30 20L37 18M30 27L37 25', '#fff', 2.4)),
  loud: icon(speaker + line('M32 18Q36 24 32 30M37 13Q45 24 37 35', '#5a6f9c', 3.4)),
  muted: icon(speaker + line('M33 19L42 29M42 19L33 29', '#e9695c', 4)),
  parent: icon(dot(17, 15, 8, '#c98a63') + path('M4 41Q4 25 17 25T30 41Z', '#5fa6a0') + dot(34, 24, 6, '#e0a77d') + path('M25 41Q25 31 34 31T43 41Z', '#f2b84b')),
  journey: icon(path('M3 40Q24 30 45 40V45H3Z', '#a3c47f') + box(21, 24, 6, 18, 3, '#a9794f') + dot(16, 20, 10, '#74b35e') + dot(31, 19, 11, '#82b65e') + dot(23, 12, 10, '#8fc36c') + dot(15, 21, 3, '#e9695c') + dot(31, 23, 3, '#e9695c') + dot(26, 12, 3, '#e9695c')),
  jungle: icon(oval(9, 21, 9, 11, '#8d9db3') + oval(39, 21, 9, 11, '#8d9db3') + path('M10 20Q11 7 24 7T38 20Q38 30 30 32Q30 44 24 44T18 32Q10 30 10 20Z', '#a5b4c8') + dot(18, 20, 2.4, ink) + dot(30, 20, 2.4, ink) + line('M19 35H29M20 39H28', '#8d9db3', 2)),
  water: icon(path('M25 5Q42 13 41 25H25Z', '#fff6df') + path('M22 10Q9 17 10 25H22Z', '#f39286') + path('M5 28H43Q40 40 32 41H16Q8 40 5 28Z', '#e9695c') + line('M3 42Q9 37 15 42T27 42T39 42T46 41', '#5fa6d6', 4)),
  blocks: icon(box(4, 25, 19, 19, 4, '#f2c23f') + box(25, 25, 19, 19, 4, '#5fa6d6') + box(14, 4, 19, 19, 4, '#e9695c') + dot(13.5, 34.5, 5, '#fff6df') + dot(34.5, 34.5, 5, '#fff6df') + dot(23.5, 13.5, 5, '#fff6df')),
  frogs: icon(oval(24, 30, 20, 14, '#74b35e') + dot(14, 15, 8, '#74b35e') + dot(34, 15, 8, '#74b35e') + dot(14, 14, 5, '#fff') + dot(34, 14, 5, '#fff') + dot(15, 14, 2.8, ink) + dot(33, 14, 2.8, ink) + oval(24, 31, 9, 5, ink) + oval(24, 34, 5, 2, '#ec7f9a')),
} as const;
