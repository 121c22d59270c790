/*
 * Two fixed drawings, one of a root under the soil and one of a stem with its leaves. Both are
 * plain strings, put together once when the module loads.
 */
import { inks } from '../../../pictures/palette';
import { dot, line, oval, path } from '../../../pictures/shapes';

/**
 * The second shape darkens the right side and follows the same rounded corner as the first.
 */
const soil = (top: number) => path(`M3 ${top}H97V88Q97 96 89 96H11Q3 96 3 88Z`, '#94623F') + path(`M84 ${top}H97V88Q97 96 89 96H70Q86 78 84 ${top}Z`, '#7B4E33');
const pebbles = dot(14, 44, 2.6, '#C2936A') + dot(86, 50, 3, '#C2936A') + dot(80, 86, 2.4, '#C2936A') + dot(16, 88, 3, '#C2936A');

/**
 * The soil goes first, or it would hide the roots. The main root is wider and comes after its
 * branches, so it covers their joints.
 */
export const plantRoot =
  soil(28) +
  line('M5 28H95', inks.leaf[2], 5) +
  line('M50 26V14', inks.leaf[2], 8) +
  path('M49 15C38 16 32 10 31 3C42 1 50 6 49 15ZM51 15C62 16 68 10 69 3C58 1 50 6 51 15Z', inks.leaf[1]) +
  pebbles +
  line('M50 40L27 63L15 70M50 40L75 72M50 68L30 88', '#F3DDB8', 6) +
  line('M50 28V88', '#FBEBCB', 8) +
  line('M64 58L80 60M40 50L28 48', '#E5C694', 3.4);

/**
 * The stem, 10 wide around x 50, is painted over the leaves to cover where they begin, at 49 and
 * 51.
 */
export const plantStem =
  oval(50, 95, 22, 3, '#2E2A3B', 'opacity=".12"') +
  path('M51 47C38 48 18 40 14 18C36 16 52 28 51 47Z', inks.leaf[1]) +
  path('M51 47C44 32 32 24 14 18C18 40 38 48 51 47Z', inks.leaf[2], 'opacity=".55"') +
  path('M49 70C62 70 82 62 86 40C64 38 48 51 49 70Z', inks.leaf[1]) +
  path('M49 70C56 55 68 47 86 40C82 62 62 70 49 70Z', inks.leaf[2], 'opacity=".75"') +
  line('M50 93V13', inks.leaf[2], 10) +
  line('M48 88V18', inks.leaf[1], 3);
