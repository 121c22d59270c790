/** Words for sizes need something to be measured against: the one that is meant has all the colour. */
import { elephant } from '../objects/animals';
import { dot, line, oval } from '../shapes';

const standing = (colours: readonly [string, string, string]) => `<g transform="translate(49 46) scale(.7)">${elephant(colours)}</g>`;

const ant = (x: number, y: number, size: number, [tone, deep]: readonly [string, string]) =>
  `<g transform="translate(${x} ${y}) scale(${size})">` +
  line('M-6 2L-9 8M0 2V8M5 2L8 8M9 -6L12 -11M12 -4L17 -8', deep, 1.6) +
  oval(-8, 0, 6.4, 4.8, tone) +
  oval(0.5, 0.5, 4, 3.2, deep) +
  dot(9, -1.5, 4.8, tone) +
  dot(10.6, -2.6, 1.1, '#FFFFFF') +
  '</g>';

export const big = oval(48, 92, 42, 3.6, '#2E2A3B', 'opacity=".13"') + standing(['#7FA6D6', '#5B80B4', '#F2A7B5']) + ant(92, 88, 0.42, ['#C9C3D4', '#B3ACC2']);

export const tiny =
  standing(['#E6E8EF', '#D9DCE6', '#EFF0F5']) +
  '<circle cx="78" cy="80" r="17" fill="#FFF1C9"/>' +
  line('M56 70L50 66M66 60L63 53M84 58L86 51', '#FBC95A', 3.2) +
  ant(76.5, 81, 0.95, ['#E2574F', '#B93D3D']);
