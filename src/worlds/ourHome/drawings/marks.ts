/** What can befall any thing, drawn over its own picture. */
import { inks } from '../../../pictures/palette';
import { dot, line, oval, path } from '../../../pictures/shapes';
import type { Item } from '../home';
import { isAlive, isOf } from '../kinds';

const { sky, teal, honey } = inks;

/**
 * The tip is at (x, y). A size of 11 gives a drop 11 wide and 18.7 high.
 */
const drop = (x: number, y: number, size: number) => path(`M${x} ${y}q${size} ${size * 1.3} 0 ${size * 1.7}q${-size} ${-size * 0.4} 0 ${-size * 1.7}Z`, sky[2]);
const drops = drop(22, -42, 11) + drop(-22, -26, 8) + dot(20, -30, 1.8, '#FFFFFF');
/** What dinner leaves behind. */
const stains = oval(-10, -9, 5.5, 4, '#A9602C') + oval(3, -13, 3.6, 2.8, '#A9602C') + oval(11, -7, 5, 3.4, '#A9602C') + dot(-1, -5, 2, '#A9602C') + dot(-12, -10, 1.4, honey[1]) + dot(10, -8, 1.3, honey[1]);
/**
 * Each bubble has a spot up and to the left of its middle: with radius 8 it is shifted by 2.8 both
 * ways and has radius 2.
 */
const suds = [[-15, -14, 7], [13, -15, 8], [-3, -21, 9.5], [5, -10, 6], [19, -27, 4]].map(([x, y, r]) => dot(x!, y!, r!, '#FFFFFF', `stroke="${sky[1]}" stroke-width="1.5"`) + dot(x! - r! * 0.35, y! - r! * 0.35, r! * 0.25, sky[1])).join('');
const turned = line('M-17 -32Q0 -48 17 -33M18 -43V-32L7 -33', teal[2], 3.4);
/**
 * Every curve bends towards the centre, which gives four sharp points. It returns bare path data,
 * so that several stars can share one path and one outline.
 */
const star = (x: number, y: number, reach: number) => `M${x} ${y - reach}Q${x} ${y} ${x + reach} ${y}Q${x} ${y} ${x} ${y + reach}Q${x} ${y} ${x - reach} ${y}Q${x} ${y} ${x} ${y - reach}Z`;
const sparkle = `<g class="sparkles">${path(star(-23, -36, 12) + star(21, -44, 14) + star(26, -15, 9), '#FFFFFF', `stroke="${honey[1]}" stroke-width="2" stroke-linejoin="round"`)}</g>`;

/**
 * People and pets get neither stains nor drops, and dirty clothes get no stains. Suds, the turning
 * arrow and the sparkle depend on their flags alone; several marks can show at once, the sparkle
 * on top.
 */
export function itemMarks(item: Item) {
  const thing = !isAlive(item);
  return (
    (thing && item.dirty && !isOf('clothes', item) ? stains : '') +
    (thing && item.wet ? drops : '') +
    (item.sudsy ? suds : '') +
    (item.flipped ? turned : '') +
    (item.cleanFlash ? sparkle : '')
  );
}

export const groundShadow = (width: number, selected: boolean) => oval(0, 1, width, 5, selected ? teal[2] : 'rgba(46,42,59,.16)');

export const selectionArc = line('M-26 5Q0 18 26 5', teal[2], 4);
