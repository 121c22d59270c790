/*
 * Draws the signs that can appear beside a companion's head. A sign is a function that returns SVG
 * centred on 0, 0, so the rig can scale it with the pose and then move it to its place on the
 * stage without it drifting. `drawMark` picks one by name, and the names come from the keys of the
 * table.
 */
import { ink, inks } from '../../pictures/palette';
import { moved, oval, shape, stroke } from './shapes';

/**
 * The points reach 22 units from the middle before scaling, so a size of 1.4 makes them 30.8 long.
 */
const star = (x: number, y: number, size: number, tone: string) =>
  moved(shape('M0 -22C3 -7 7 -3 22 0C7 3 3 7 0 22C-3 7 -7 3 -22 0C-7 -3 -3 -7 0 -22Z', tone), `translate(${x} ${y}) scale(${size})`);

/**
 * The tail points down and to the left, towards the head, because the sign stands to its right.
 */
const bubble = (tone: string, art: string) =>
  shape('M0 -36C26 -36 42 -20 42 0C42 20 26 36 0 36C-8 36 -16 34 -22 31L-44 42L-36 18C-40 12 -42 6 -42 0C-42 -20 -26 -36 0 -36Z', tone) + art;

/** Signs that stand beside the head, each about its own middle. */
const marks = {
  heart: () => shape('M0 34C-46 4 -40 -30 -18 -32C-8 -33 -2 -26 0 -20C2 -26 8 -33 18 -32C40 -30 46 4 0 34Z', inks.rose[2]) + oval(-17, -15, 8, 6, inks.rose[1], -38),
  stars: () => star(-6, 6, 1.4, inks.honey[1]) + star(24, -22, 0.8, inks.rose[1]) + star(26, 26, 0.65, inks.teal[1]),
  question: () => bubble(inks.violet[0], stroke('M-11 -10C-11 -26 14 -25 12 -8C11 1 0 1 0 9', inks.violet[2], 9) + oval(0, 22, 5.4, 5.4, inks.violet[2])),
  surprise: () => bubble(inks.peach[0], stroke('M0 -20V4', inks.peach[2], 11) + oval(0, 20, 6, 6, inks.peach[2])),
  thought: () => bubble(inks.sky[0], [-18, 0, 18].map((x) => oval(x, 0, 6.4, 6.4, inks.sky[2])).join('')),
  note: () => stroke('M-12 20V-22L22 -30V12', inks.violet[2], 8) + oval(-21, 21, 13, 10, inks.violet[2], -18) + oval(13, 13, 13, 10, inks.violet[2], -18),
  // The rays turn about the sign's middle, fanning out over the top of the bulb.
  idea: () =>
    [-60, -20, 20, 60].map((turn) => moved(stroke('M0 -38V-46', inks.honey[2], 7), `rotate(${turn})`)).join('') +
    shape('M0 -29C18 -29 28 -16 27 -2C26 10 14 14 13 26H-13C-14 14 -26 10 -27 -2C-28 -16 -18 -29 0 -29Z', inks.honey[1]) +
    oval(-10, -10, 6, 9, inks.honey[0], 24) +
    stroke('M-9 34H9', ink, 8),
  drop: () => shape('M0 -32C20 -4 24 4 24 12C24 26 12 34 0 34C-12 34 -24 26 -24 12C-24 4 -20 -4 0 -32Z', inks.sky[2]) + oval(-9, 12, 5, 9, inks.sky[0], 14),
  huff: () => stroke('M-30 10C-30 -26 22 -34 26 -4C28 20 -8 26 -10 6C-11 -8 8 -12 10 0', inks.rose[3], 8),
  sigh: () => stroke('M-32 -12H10C26 -12 26 -32 12 -32M-24 6H26C40 6 38 26 26 24M-30 24H0', inks.sky[2], 8),
  /** Comes from the child and goes to the ear. */
  sound: () =>
    stroke('M-26 10Q-18 24 -4 30', inks.rose[2], 9) + stroke('M-20 -14Q-4 18 24 20', inks.honey[2], 9) + stroke('M-8 -36Q8 -2 42 2', inks.teal[2], 9),
  // The test of the view box reads the radius of this disc, so the oval has to come first and keep
  // a whole number.
  tick: () => oval(0, 0, 35, 35, inks.leaf[2]) + stroke('M-16 1L-5 13L17 -12', '#FFFFFF', 10),
} as const;

/**
 * A new entry in the table widens this type by itself.
 */
export type Mark = keyof typeof marks;
export const drawMark = (mark: Mark) => marks[mark]();
