/** Things that differ by colour, size and pattern alone. */
import { inks } from '../../../pictures/palette';
import { box, dot, line, oval, path } from '../../../pictures/shapes';
import { starPath } from './star';

/**
 * The third tone is the light rim of a cup, but the band and handle of a bag.
 */
type Tones = readonly [tone: string, shade: string, light: string];

const pale = '#FFF8E8';
const dark = '#4A3340';

/**
 * The name decides the look: a start of `blue` gives blue, anything else yellow, and `star`
 * anywhere adds the star. The handle comes before the body, which covers its ends.
 */
export function cup(kind: string) {
  const [tone, shade, light]: Tones = kind.startsWith('blue') ? ['#75B3D2', '#4F8FB3', '#A5D2E8'] : ['#F3CF67', '#D9A73E', '#FBE39C'];
  return (
    oval(48, 90, 34, 4, '#2E2A3B', 'opacity=".12"') +
    line('M69 38C88 34 92 46 90 56C88 67 78 71 68 69', shade, 8) +
    path('M14 24H74V74Q74 89 59 89H29Q14 89 14 74Z', tone) +
    path('M64 24H74V74Q74 89 59 89H47Q64 86 64 70Z', shade) +
    oval(44, 24, 30, 8, light) +
    oval(44, 25, 24, 5, shade) +
    line('M22 42V66', light, 5) +
    (kind.includes('star') ? path(starPath(44, 59, 18), pale) : '')
  );
}

/**
 * Blue and red are read from the start of the name, and any other start gives the plain tones.
 * Stripes need `strip` somewhere in it, as in `red-striped-bag`.
 */
export function bag(kind: string) {
  const [tone, shade, band]: Tones = kind.startsWith('blue')
    ? ['#82BCD5', '#5C98B5', '#3F7899']
    : kind.startsWith('red')
      ? ['#D98778', '#B9604F', '#944335']
      : ['#D1BE9C', '#B09A73', '#8A7350'];
  const stripe = (x: number) => box(x - 3.5, 45, 7, 38, 2, pale, 'opacity=".92"');
  return (
    oval(50, 91, 38, 4, '#2E2A3B', 'opacity=".12"') +
    line('M34 30V22Q34 9 50 9Q66 9 66 22V30', band, 7) +
    box(14, 28, 72, 60, 12, shade) +
    path('M26 28H70Q78 28 78 38V74Q78 84 68 84H26Q14 84 14 72V40Q14 28 26 28Z', tone) +
    (kind.includes('strip') ? [27, 43, 59, 75].map(stripe).join('') : '') +
    box(14, 37, 72, 6, 0, band) +
    box(44, 35, 12, 11, 3, inks.honey[1])
  );
}

/**
 * Measured from the middle of a ball with radius 40. `ball` scales them, so they stay inside a
 * small one too.
 */
const ballDots = [[-13, -13], [13, -13], [0, 8], [-14, 24], [17, 21]] as const;

/**
 * A small ball has radius 24 and scale 0.6, and its dots, shine and shadow shrink with it, so only
 * size tells the two apart. The dot at -13, -13 lands at 42.2, 42.2 with radius 2.4. The shadow
 * stays 1 unit below the ball.
 */
export function ball(kind: string) {
  const radius = kind.startsWith('small') ? 24 : 40;
  const scale = radius / 40;
  const [tone, shade, light] = [inks.peach[2], inks.peach[3], inks.peach[1]];
  // A crescent on the side away from the light.
  const night = `M${50 + 20 * scale} ${50 - 34.6 * scale}A${radius} ${radius} 0 1 1 ${50 - 34.6 * scale} ${50 + 20 * scale}A${47 * scale} ${47 * scale} 0 0 0 ${50 + 20 * scale} ${50 - 34.6 * scale}Z`;
  return (
    oval(50, 50 + radius + 1, radius * 0.7, 3.5 * scale, '#2E2A3B', 'opacity=".14"') +
    dot(50, 50, radius, tone) +
    path(night, shade, 'opacity=".5"') +
    line(`M${50 - 29 * scale} ${50 - 10 * scale}Q${50 - 25 * scale} ${50 - 23 * scale} ${50 - 13 * scale} ${50 - 29 * scale}`, light, 5 * scale) +
    (kind.includes('dotted') ? ballDots.map(([x, y]) => dot(50 + x * scale, 50 + y * scale, 4 * scale, dark)).join('') : '')
  );
}

/**
 * The lighter shape stops at 85 and 79 while the box behind goes on to 91 and 85, which leaves a
 * darker edge at the right and below.
 */
export const cushion =
  oval(50, 87, 38, 4, '#2E2A3B', 'opacity=".12"') +
  box(9, 15, 82, 70, 20, inks.violet[2]) +
  path('M29 15H69Q85 15 85 33V61Q85 79 67 79H27Q9 79 9 61V35Q9 15 29 15Z', inks.violet[1]) +
  box(18, 23, 60, 48, 13, 'none', `stroke="${inks.cream[0]}" stroke-width="3" stroke-dasharray="6 6" stroke-linecap="round"`) +
  dot(48, 47, 4.5, inks.violet[3]) +
  line('M48 47L38 40M48 47L58 40M48 47L38 55M48 47L58 55', inks.violet[2], 2.6);
