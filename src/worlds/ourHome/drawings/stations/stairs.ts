/*
 * Builds the look of a staircase for either direction from one drawing. Every measure follows from
 * the width and height handed to draw, and the downward flight is the upward one mirrored.
 */
import { inks } from '../../../../pictures/palette';
import { at, box, dot, line, path } from '../../../../pictures/shapes';
import type { StationLook } from '../look';

const { earth, cream, teal, honey } = inks;

/** An archway with steps that lead to another floor. */
export const stairs = (leads: 'up' | 'down'): StationLook => ({
  draw: (_, { width, height }) => {
    // With width 100 and inset 7 the sides rise straight to y 50, where a half circle of radius 43
    // joins them.
    const arch = (inset: number) => `M${inset} ${height}V${width / 2}A${width / 2 - inset} ${width / 2 - inset} 0 0 1 ${width - inset} ${width / 2}V${height}Z`;
    // The 14 is the inner arch's inset of 7 on both sides, so five steps just fill it: width 114
    // gives a run of 20.
    const [run, rise] = [(width - 14) / 5, (height * 0.62) / 5];
    const steps = `v${-rise}h${run}`.repeat(5);
    const flight = path(`M7 ${height}${steps}V${height}Z`, earth[1]) + line(`M7 ${height - 2}${steps}`, '#FFF1D6', 3) + line(`M12 ${height - rise - 26}L${width - 12} ${height - rise * 5 - 14}`, earth[2], 4);
    return (
      path(arch(0), cream[0]) + path(arch(7), leads === 'up' ? '#E6A777' : '#5E7F92') + (leads === 'up' ? flight : `<g transform="matrix(-1 0 0 1 ${width} 0)">${flight}</g>`) + box(-3, height - 4, width + 6, 7, 3, cream[2]) +
      at(leads === 'up' ? 23 : width - 23, 30, dot(1, 2, 15, 'rgba(70,40,50,.2)') + dot(0, 0, 15, honey[1]) + line('M0 8V-7M-7 -1L0 -8L7 -1', teal[3], 4.5), 1, leads === 'up' ? 0 : 180)
    );
  },
});
