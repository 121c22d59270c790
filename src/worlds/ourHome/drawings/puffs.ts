/*
 * Builds one finished picture for each kind of puff when the module loads, so showing one is only
 * a lookup. Each is a small shape drawn three times, at the places in around, and nothing here
 * moves. The places are written into the coordinates themselves, so a shape must reckon every
 * point from the x and y it is given.
 */
import { inks } from '../../../pictures/palette';
import { dot, line, oval, path } from '../../../pictures/shapes';
import type { Puff } from '../home';

const { sky, rose, violet, leaf, earth } = inks;
/**
 * The middle one sits highest, so the three form a loose arch.
 */
const around = [[-16, 4], [0, -10], [15, 2]] as const;
const three = (one: (x: number, y: number) => string) => around.map(([x, y]) => one(x, y)).join('');

/** Small pictures that rise from where something happened, around (0, 0). */
export const puffs: Readonly<Record<Puff, string>> = {
  drops: three((x, y) => path(`M${x} ${y - 12}C${x + 2} ${y - 6} ${x + 8} ${y - 3} ${x + 8} ${y + 2}A8 8 0 0 1 ${x - 8} ${y + 2}C${x - 8} ${y - 3} ${x - 2} ${y - 6} ${x} ${y - 12}Z`, sky[2]) + dot(x - 3, y + 1, 2.2, '#FFFFFF')),
  smoke: three((x, y) => dot(x, y, 12, '#6C6A78', 'opacity=".75"') + dot(x - 3, y - 4, 7, '#9A98A8', 'opacity=".75"')),
  notes: three((x, y) => oval(x, y, 5.4, 4.2, violet[3], `transform="rotate(-20 ${x} ${y})"`) + line(`M${x + 4.5} ${y - 1}V${y - 18}Q${x + 6} ${y - 13} ${x + 12} ${y - 11}`, violet[3], 3)),
  hearts: three((x, y) => path(`M${x} ${y + 8}C${x - 16} ${y - 4} ${x - 5} ${y - 14} ${x} ${y - 5}C${x + 5} ${y - 14} ${x + 16} ${y - 4} ${x} ${y + 8}Z`, rose[2])),
  bubbles: three((x, y) => dot(x, y, 10, '#FFFFFF', `stroke="${sky[1]}" stroke-width="1.8" fill-opacity=".8"`) + dot(x - 3.5, y - 3.5, 2.6, sky[1])),
  leaves: three((x, y) => path(`M${x - 10} ${y + 4}Q${x - 6} ${y - 11} ${x + 10} ${y - 7}Q${x + 7} ${y + 8} ${x - 10} ${y + 4}Z`, leaf[2]) + line(`M${x - 8} ${y + 3}L${x + 4} ${y - 3}`, leaf[1], 1.8)),
  crumbs: three((x, y) => dot(x, y, 4, earth[2]) + dot(x + 7, y - 7, 3, earth[1])),
};
