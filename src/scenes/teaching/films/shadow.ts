/** A torch, a block and a wall. Only the block moves, and its shadow with it. */
import { glide, hop, mix } from '../../../lib/easing';
import { countingBlock } from '../../../pictures/objects/drawings';
import { box, dot, line, oval, path } from '../../../pictures/shapes';
import { round } from '../../../pictures/svgText';
import type { Film } from './film';
import { holding } from './hand';

const floor = 440;
/**
 * The lamp's glow, the torch, the beam and the shadow all start from this point, so it can be
 * moved in one place.
 */
const light = { x: 168, y: 292 };
/** The wall stands askew, so that one sees its face: how high it begins and ends at its near and far edge. */
const wall = { near: { x: 596, top: 40, bottom: 436 }, far: { x: 822, top: -30, bottom: 540 } };

/**
 * Both arguments are shares from 0 to 1, first from the near to the far edge, then from top to
 * bottom at that spot. So onWall(0.5, 0) is "709 5", half way between the upper corners.
 */
const onWall = (across: number, down: number) => {
  const { near, far } = wall;
  return [mix(near.x, far.x, across), mix(mix(near.top, far.top, across), mix(near.bottom, far.bottom, across), down)].map(Math.round).join(' ');
};

const room =
  path('M0 0H840V600H0Z', '#3E3F78') +
  path('M0 420H840V600H0Z', '#5B4A6E') +
  path('M0 420H840V430H0Z', '#4A3C5C') +
  path(`M${onWall(0, 0)}L${onWall(1, 0)}L${onWall(1, 1)}L${onWall(0, 1)}Z`, '#8481BE') +
  path(`M${onWall(0, 0.96)}L${onWall(1, 0.96)}L${onWall(1, 1)}L${onWall(0, 1)}Z`, '#6663A3') +
  path(`M${wall.near.x - 12} 44L${onWall(0, 0)}L${onWall(0, 1)}L${wall.near.x - 12} 432Z`, '#6663A3');

/**
 * The beam ends at the top and bottom of the lit oval, 186 from this centre, and shade takes the
 * distance to the wall from it.
 */
const spot = { x: 706, y: 270 };
const lit = oval(spot.x, spot.y, 92, 186, '#FFF3CF');
const beam = path(`M${light.x} ${light.y - 20}L${spot.x} ${spot.y - 186}V${spot.y + 186}L${light.x} ${light.y + 20}Z`, '#FFE9A6', 'opacity=".26"');
/**
 * The middle of the lens is the origin, so the torch can be placed exactly at light.
 */
const torch =
  box(-150, -21, 108, 42, 14, '#46A093') + box(-150, 3, 108, 18, 9, '#24695F') + path('M-48 -23L-6 -40V40L-48 23Z', '#86CBBE') + path('M-48 8L-6 14V40L-48 23Z', '#24695F', 'opacity=".5"') + oval(-5, 0, 12, 40, '#FFF6D8') + box(-112, -29, 26, 12, 6, '#F2A7B5');
const stand = path('M-34 0H34L44 130H-44Z', '#8A5F40') + path('M10 0H34L44 130H16Z', '#6F4C30');
const block = `<g ${round}>${countingBlock()}</g>`;
const plinth = box(-36, 0, 72, 96, 10, '#D97C9A') + box(8, 0, 28, 96, 10, '#B4587A') + box(-42, -4, 84, 14, 7, '#F2A7B5');

/** The nearer the block is to the torch, the more light it stops. */
function shade(x: number) {
  // The size follows the ratio of two distances, torch to wall and torch to block. At x 322 this
  // is 0.068 * 538 / 154, about 0.24 of the wall; at 496 it is about 0.11. The block must stay to
  // the right of the torch, since at x 168 this would divide by zero.
  const half = (0.068 * (spot.x - light.x)) / (x - light.x);
  const [left, right, top, bottom] = [0.49 - half * 1.1, 0.49 + half * 1.1, 0.56 - half, 0.56 + half];
  return {
    onWall: `M${onWall(left, top)}L${onWall(right, top)}L${onWall(right, bottom)}L${onWall(left, bottom)}Z`,
    inAir: `M${x} ${light.y - 40}L${onWall(right, top)}L${onWall(right, bottom)}L${onWall(left, bottom)}L${x} ${light.y + 42}Z`,
  };
}

/**
 * The names are measured from the wall: at 322 the block is close to the torch and its shadow
 * large, at 496 it is close to the wall and the shadow small.
 */
const [far, near] = [322, 496];
/**
 * The outline of the first, large shadow stays on the wall, so that the smaller one can be
 * compared with it.
 */
const before = line(shade(far).onWall, '#C4406C', 7, 'stroke-dasharray="3 15"');

export const shadow: Film = {
  ground: room,
  stills: [4, 8.2, 13],
  pieces(seconds) {
    // Light and shadow share this value, so no shadow is seen before the torch is on.
    const on = glide(seconds, 0.7, 1.1);
    // The hand is in place at 5.8, just before the block starts, and lets go at 9.2, after it has
    // stopped at 9.
    const x = mix(far, near, glide(seconds, 5.9, 9));
    const { onWall: dark, inAir } = shade(x);
    // The shadow is listed after the light and so darkens it, and the hand comes last, in front of
    // the plinth it pushes.
    return [
      [stand, { x: light.x - 70, y: light.y + 20 }],
      [lit + beam, { opacity: on }],
      [path(inAir, '#3E3F78', 'opacity=".3"') + path(dark, '#4C4A86'), { opacity: on }],
      [before, { opacity: glide(seconds, 6, 6.8) * (0.8 + 0.2 * hop(seconds, 10.6, 11.6)) }],
      [dot(0, 0, 62, '#FFF6D8', 'opacity=".45"'), { x: light.x, y: light.y, opacity: on, scale: 1 + 0.06 * Math.sin(seconds * 3) }],
      [torch, { x: light.x, y: light.y }],
      [oval(0, 0, 62, 9, '#2A234A', 'opacity=".35"'), { x: x + 4, y: floor + 4 }],
      [plinth, { x: x + 2, y: floor - 94 }],
      [block, { x: x + 4, y: light.y + 2, scale: 0.86 }],
      [holding, { x: x + 6, y: floor - 62 + 260 * (1 - glide(seconds, 5.1, 5.8)) + 300 * glide(seconds, 9.2, 10), scale: 0.86 }],
    ];
  },
};
