/*
 * Draws one flower as an SVG string when the module loads. A disc, three rings of dots and a small
 * heart are painted from the outside in around the origin, then moved to the middle of the 28 by
 * 28 frame.
 */
import { at, dot } from '../../pictures/shapes';

const ring = (count: number, away: number, radius: number, fill: string, turn = 0) =>
  Array.from({ length: count }, (_, petal) => {
    const angle = ((petal + turn) / count) * 2 * Math.PI;
    return dot(Math.cos(angle) * away, Math.sin(angle) * away, radius, fill);
  }).join('');

const [rim, petal, inner, heart] = ['#D9741F', '#F08F2E', '#FBB14E', '#FFD07A'];
const bloom = dot(0, 0, 11, rim) + ring(11, 9, 3.6, rim) + ring(10, 7, 3.4, petal, 0.5) + ring(7, 4, 3, inner) + dot(-0.6, -0.8, 2.6, heart);

/** The mark of a finished activity. */
export const marigold = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 28 28">${at(14, 14, bloom)}</svg>`;
