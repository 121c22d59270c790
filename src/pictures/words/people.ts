/*
 * Assembles three figures as strings of SVG shapes for a 100 by 100 canvas. Shapes join from back
 * to front, because later markup covers earlier markup. Faces come from one shared function that
 * receives the hair as finished markup and lays it over the skull but under the eyes. The strings
 * are built while the module loads, so the constants they read must be declared above them.
 */
import { inks, skins } from '../palette';
import { box, dot, line, oval, path } from '../shapes';

const hair = '#33262E';
/**
 * The size is fixed, so cheeks look the same on a head of radius 15 or 19.
 */
const blush = (x: number, y: number) => oval(x, y, 2.6, 1.8, '#E8647A', 'opacity=".4"');

/** A round head with room for its own hair; `glad` closes the eyes. */
function head(x: number, y: number, radius: number, [tone, shade]: readonly [string, string], locks: string, glad = false) {
  // Offsets count in radii and positive `down` goes down the canvas: for a head at (42, 21) with
  // radius 15, `at(-0.96, 0.14)` gives (27.6, 23.1), the left ear.
  const at = (across: number, down: number) => [x + across * radius, y + down * radius] as const;
  const [left, right] = [at(-0.36, 0.06), at(0.36, 0.06)];
  // The closed eye is an arch, since its control point lies above both ends; the open one is a
  // plain oval.
  const eye = ([ex, ey]: readonly [number, number]) =>
    glad ? line(`M${ex - 2.4} ${ey + 1}Q${ex} ${ey - 2.4} ${ex + 2.4} ${ey + 1}`, '#2E2A3B', 1.8) : oval(ex, ey, 1.5, 2, '#2E2A3B');
  // With radius 15 and centre y 21 the mouth starts at 27.3, and its control point 4 lower makes
  // it dip by 2.
  const [mx, my] = at(0, 0.42);
  return (
    dot(...at(-0.96, 0.14), radius * 0.2, tone) +
    dot(...at(0.96, 0.14), radius * 0.2, shade) +
    dot(x, y, radius, tone) +
    locks +
    eye(left) +
    eye(right) +
    blush(...at(-0.58, 0.4)) +
    blush(...at(0.58, 0.4)) +
    line(`M${mx - 3} ${my}Q${mx} ${my + 4} ${mx + 3} ${my}`, '#7A2A3A', 1.8)
  );
}

/**
 * `as const` keeps this a pair of tone and shade, which `head` demands; a plain array would not
 * fit. The arms use the pair too.
 */
const girl = [skins[2], skins[3]] as const;
const boy = [skins[3], skins[4]] as const;
/**
 * The first tone also colours her hand in `hug`, so face and hand change together.
 */
const granny = [skins[1], skins[2]] as const;

/** On a chair, seen from the side that shows the knees. */
export const sat =
  oval(50, 94, 34, 4, '#2E2A3B', 'opacity=".12"') +
  line('M24 34V92M58 66V92', '#8A5F40', 6) +
  box(20, 34, 8, 34, 3, '#A97C52') +
  box(20, 62, 43, 8, 4, '#A97C52') +
  path('M30 42Q30 36 38 36H44Q51 36 51 43V64H30Z', inks.honey[1]) +
  path('M45 36Q51 36 51 43V64H45Z', inks.honey[2]) +
  line('M38 60H68V84', inks.teal[2], 11) +
  line('M68 64V84', inks.teal[3], 11) +
  path('M62 88Q62 84 66 84H73Q82 86 82 93H62Z', '#E2574F') +
  line('M42 44L52 54H60', girl[0], 6) +
  head(42, 21, 15, girl, path('M27 22C25 6 34 3 43 4C54 4 60 12 57 23C52 19 48 15 45 11C40 17 33 20 27 22Z', hair) + dot(27, 9, 6, hair) + dot(57, 9, 6, hair) + dot(31, 12, 2, '#E2574F') + dot(53, 12, 2, '#E2574F'));

/** A grandmother and a child, cheek to cheek. */
export const hug =
  path('M12 98C12 70 22 52 42 52C60 52 68 68 68 98Z', inks.violet[2]) +
  path('M12 98C12 80 16 66 25 58C30 72 30 86 26 98Z', inks.violet[0]) +
  dot(40, 8, 7, '#B9B3C4') +
  head(40, 29, 19, granny, path('M21 30C18 12 30 6 41 6C54 6 62 16 59 31C52 27 44 20 41 13C37 21 29 27 21 30Z', '#DAD6E0') + dot(40, 20, 1.6, '#C93A52'), true) +
  path('M46 98C46 80 52 70 66 70C82 70 88 82 88 98Z', inks.honey[1]) +
  path('M72 71C84 74 88 84 88 98H76C78 88 77 78 72 71Z', inks.honey[2]) +
  head(66, 53, 16, boy, path('M50 53C45 36 56 33 67 34C80 34 85 44 81 54C79 48 76 45 73 44C65 47 58 45 54 43C52 46 51 49 50 53Z', hair), true) +
  line('M22 74C34 92 60 92 82 82', inks.violet[3], 11) +
  line('M22 73C34 90 60 90 80 81', inks.violet[2], 9) +
  dot(83, 81, 5.5, granny[0]) +
  path('M84 24C80 16 69 19 71 28C72 34 79 37 84 41C89 37 96 34 97 28C99 19 88 16 84 24Z', '#E2574F');

/** High above her own shadow. */
export const jump =
  oval(50, 93, 24, 3.6, '#2E2A3B', 'opacity=".16"') +
  line('M42 89V83M50 87V79M58 89V83', inks.sky[2], 3.4) +
  line('M38 44L20 24M62 44L80 24', girl[0], 7) +
  dot(19, 22, 4.6, girl[0]) +
  dot(81, 22, 4.6, girl[1]) +
  line('M43 60L33 78M57 60L67 78', girl[1], 7.5) +
  path('M26 76L36 79.5Q36 85 30 84.5Q22 83 21 78Q22 74 26 76ZM74 76L64 79.5Q64 85 70 84.5Q78 83 79 78Q78 74 74 76Z', inks.sky[3]) +
  path('M38 44Q38 38 50 38Q62 38 62 44L68 64Q50 70 32 64Z', inks.rose[2]) +
  path('M56 38.5Q62 40 62 44L68 64Q62 66 56 66.7Q60 52 56 38.5Z', inks.rose[3]) +
  head(50, 24, 15, girl, line('M36 18L26 8M64 18L74 8', hair, 7) + path('M35 25C33 9 42 7 50 7C59 7 67 9 65 25C60 22 53 18 50 13C47 18 40 22 35 25Z', hair) + dot(36, 15, 2.4, '#FBC95A') + dot(64, 15, 2.4, '#FBC95A'), true);
