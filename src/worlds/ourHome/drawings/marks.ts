/** What can befall any thing, drawn over its own picture. */
import { inks } from '../../../pictures/palette';
import { dot, line, oval, path } from '../../../pictures/shapes';
import type { Item } from '../home';
import { isAlive, isOf } from '../kinds';

const { sky, earth, teal, honey } = inks;

const drop = path('M20 -40Q29 -28 20 -23Q11 -28 20 -40Z', sky[2]);
const spots = dot(-8, -10, 4, earth[2]) + dot(6, -14, 3, earth[2]) + dot(10, -6, 2.6, earth[2]);
const suds = [[-14, -18, 7], [-2, -24, 9], [12, -18, 7], [5, -12, 5]].map(([x, y, r]) => dot(x!, y!, r!, '#FFFFFF', 'opacity=".9"')).join('');
const turned = line('M-16 -30Q0 -46 16 -30M16 -30L17 -40M16 -30L7 -33', earth[3], 3);
const sparkle = `<g class="sparkles">${[[-22, -38], [20, -46], [26, -16]].map(([x, y]) => path(`M${x} ${y! - 9}L${x! + 3} ${y! - 3}L${x! + 9} ${y}L${x! + 3} ${y! + 3}L${x} ${y! + 9}L${x! - 3} ${y! + 3}L${x! - 9} ${y}L${x! - 3} ${y! - 3}Z`, honey[0])).join('')}</g>`;

export function itemMarks(item: Item) {
  const thing = !isAlive(item);
  return (
    (thing && item.wet ? drop : '') +
    (thing && item.dirty && !isOf('clothes', item) ? spots : '') +
    (item.sudsy ? suds : '') +
    (item.flipped ? turned : '') +
    (item.cleanFlash ? sparkle : '')
  );
}

export const groundShadow = (width: number, selected: boolean) => oval(0, 1, width, 5, selected ? teal[2] : 'rgba(46,42,59,.16)');

export const selectionArc = line('M-26 5Q0 18 26 5', teal[2], 4);
