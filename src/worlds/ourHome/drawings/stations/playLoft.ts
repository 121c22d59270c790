/*
 * Draws the furniture of one room as SVG strings, each under its station's key. What is joined
 * later is painted over what came before, so the order of the pieces decides what stays visible.
 * The toy box and the light switch come from shared helpers, while the rug and the flower shelf
 * are put together here.
 */
import { inks } from '../../../../pictures/palette';
import { at, box, dot, line, oval, path } from '../../../../pictures/shapes';
import type { StationLook } from '../look';
import { finishes, lightSwitch, painted, storeLook } from './furniture';

const { cream, honey, rose, sky, teal, leaf } = inks;

/**
 * Twelve short strokes, 30 degrees apart, on flattened ellipses around (173, 50). Index 0 gives
 * M277 50L297 50, index 3 gives M173 74L173 79.
 */
const spokes = Array.from({ length: 12 }, (_, index) => {
  const [x, y] = [Math.cos((index * Math.PI) / 6), Math.sin((index * Math.PI) / 6)];
  return `M${Math.round(173 + x * 104)} ${Math.round(50 + y * 24)}L${Math.round(173 + x * 124)} ${Math.round(50 + y * 28.6)}`;
}).join('');

export const playLoftStations = {
  playrug: {
    // The spokes reach from 104 to 124 across, inside the teal oval's 134 and outside the honey
    // one's 94.
    draw: () => oval(173, 53, 173, 42, rose[3], 'opacity=".35"') + oval(173, 50, 173, 41, rose[2]) + oval(173, 50, 155, 36, cream[1]) + oval(173, 50, 134, 31, teal[1]) + line(spokes, cream[0], 5) + oval(173, 50, 94, 21.5, honey[0]) + oval(173, 50, 60, 13, honey[1]),
  },
  toybox: storeLook('toybox', { ...finishes.honey, mark: painted.kite(38, 76) + painted.flower(106, 82) }),
  flowershelf: {
    draw: () =>
      oval(74, 95, 72, 5, 'rgba(70,40,50,.14)') + line('M20 74L16 92M128 74L132 92', '#9A623A', 8) + box(0, 64, 147, 12, 5, '#9A623A') + box(0, 64, 147, 8, 4, '#DDA067') + path('M40 64L50 72L60 64L74 74L88 64L98 72L108 64Z', cream[0]) +
      path('M62 22H86Q84 32 92 38Q102 52 88 64H60Q46 52 56 38Q64 32 62 22Z', sky[3]) + path('M62 22H80Q78 32 84 38Q92 52 80 62H60Q46 52 56 38Q64 32 62 22Z', sky[2]) + oval(74, 22, 13, 4, sky[3]) + line('M54 48q5 -5 10 0t10 0t10 0t9 0', cream[0], 3) + at(74, 56, dot(-9, 0, 2, honey[1]) + dot(0, 0, 2, honey[1]) + dot(9, 0, 2, leaf[0])),
  },
  light7: lightSwitch('light7'),
} satisfies Record<string, StationLook>;
