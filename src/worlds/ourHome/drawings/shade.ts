import { path } from '../../../pictures/shapes';

/** Lies over any colour and makes it the side away from the light. */
export const shade = (d: string, opacity = 0.13) => path(d, '#4A1F3A', `opacity="${opacity}"`);

/** Where the light falls on something smooth. */
export const glint = (d: string, opacity = 0.5) => path(d, '#FFFFFF', `opacity="${opacity}"`);
