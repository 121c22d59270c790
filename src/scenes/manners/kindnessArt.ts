/** Two friends in a garden. */
import { box } from '../../pictures/shapes';

export const kindnessArt = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 720 380">${box(0, 0, 720, 380, 24, '#FFF6E2')}</svg>`;
