/** Pencils, roads and paint: what a child's own hand makes. */
import { inks, skins } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { cutout } from '../letters';
import { arm, head, torso } from '../people';
import { at, cloud, each, inside, picture, shadow, star } from '../shapes';

/**
 * In these pictures index 2 is mostly the body of a thing and 3 its shaded side, as with the
 * drum-like pairs rose[2] and rose[3] on the brush; 0 and 1 serve for wide, quiet areas.
 */
const { leaf: green, sky, honey, peach, violet, teal, rose, earth, cream, night } = inks;

/**
 * Lies flat around (0, 0), from the rubber at -176 to the tip at 176. The first honey shape covers
 * all three bands, and the next two paint over the lower ones, each about 18.7 high, with matching
 * waves at the sharpened end. The lead keeps to the slope of the wood: 22 units behind the tip it
 * is 9.6 high on either side.
 */
const flyingPencil =
  box(-176, -28, 54, 56, 20, rose[1]) + path('M-140 -28H-108V28H-140Z', '#C9CEDC') + path('M-140 8H-108V28H-140Z', '#A9AFC3') +
  path('M-108 -28H112L176 0L112 28H-108Z', earth[0]) + path('M112 28L176 0H104Z', earth[1]) + path('M154 -9.6L176 0L154 9.6Z', night[3]) +
  path('M-108 -28H112q16 9 0 18.6q16 9 0 18.7q16 9 0 18.7H-108Z', honey[1]) + path('M-108 -9.4H112q16 9 0 18.7H-108Z', honey[2]) + path('M-108 9.3H112q16 9 0 18.7H-108Z', '#D48B24');
/**
 * Painted three times, at 26, 16 and 6, so that each colour leaves a stripe 5 wide on either side
 * of the next. It starts at (392, 310), where the tip of the tilted pencil arrives, and runs out
 * past the right edge at 480. Moving the pencil means moving this start.
 */
const trail = 'M392 310C452 316 474 268 446 244S384 252 408 292S462 346 520 324';

/** Home shows only a strip across the middle of this one: rider, pencil and letters all fit into it. */
const write = picture(
  480,
  480,
  box(0, 0, 480, 480, 0, violet[0]) + dot(240, 236, 206, '#F6F1FD') +
    cloud(112, 112, 0.95) + cloud(388, 150, 0.7) + star(250, 84, 24, honey[1], 12) + star(338, 92, 13, rose[1], -10) + dot(184, 142, 8, teal[1]) +
    path('M-10 400Q90 336 214 388Q340 330 490 396V490H-10Z', violet[1]) + path('M-10 440Q140 388 270 432Q400 396 490 436V490H-10Z', violet[2], 'opacity=".7"') +
    cutout(66, 258, 'A', 88, peach[2], peach[3], -10) + cutout(352, 246, 'अ', 84, teal[2], teal[3], 8) +
    line(trail, rose[2], 26) + line(trail, honey[1], 16) + line(trail, teal[2], 6) +
    at(
      222,
      298,
      flyingPencil +
        line('M-34 8L-40 44M32 8L36 48', skins[3], 17) + line('M-14 -10Q-38 -12 -41 24M14 -10Q36 -10 38 26', violet[3], 28) + torso(0, -50, 70, 45, teal[2], skins[3]) +
        at(-44, 54, path('M12 -10H-8Q-28 -6 -26 10H12Z', rose[2])) + at(34, 58, path('M12 -10H-8Q-28 -6 -26 10H12Z', rose[2])) +
        head(-2, -86, 0.7, { skin: skins[3], hair: 'plaits', accent: rose[2], look: [-0.8, 0], tilt: -5, mouth: 'laugh' }) +
        arm([-28, -36], [-54, -16], [-66, -26], 18, teal[2], skins[3], 0.55) + arm([28, -36], [62, -34], [66, -72], 18, '#3A8A7F', skins[3], 0.55),
      0.96,
      5,
    ),
);

/**
 * Both ends lie 30 outside the square, a little more than half the road's width of 58, so neither
 * end can be seen. The same path serves for the asphalt and the dashes, which keeps the dashes in
 * the middle.
 */
const road = 'M-30 402H330C452 402 446 270 340 264C250 258 112 290 92 196C76 112 190 56 250 122C300 180 330 190 380 166S430 130 510 132';
/**
 * The rim reaches down to 75, just into the shadow at 74.
 */
const wheel = (x: number) => dot(x, 50, 25, night[3]) + dot(x, 50, 12, cream[3]) + dot(x, 50, 5, night[2]);
/**
 * Built from the inside out: dark cabin, seat, driver, then the green body, which hides the
 * driver's lower half, then the roof. The arches are centred on -58 and 80, the same numbers the
 * wheels get, so a wheel and its arch have to move together. The vehicle faces right, with its
 * lamp at 100.
 */
const rickshaw = at(
  262,
  330,
  shadow(0, 74, 112, 10) +
    path('M-84 30V-44Q-80 -78 -40 -78H30L66 -6V30Z', '#3C4560') + box(-70, -8, 62, 34, 10, rose[2]) + box(-76, -44, 22, 62, 10, rose[3]) +
    box(6, -4, 34, 40, 12, earth[1]) + head(24, -30, 0.44, { skin: skins[3], hair: 'short', look: [0.8, 0], mouth: 'smile', adult: true, moustache: '#33262E' }) +
    line('M20 2L58 4', skins[3], 10) + line('M58 -10L62 10', night[3], 7) +
    path('M-100 54V8Q-100 0 -92 0H-64L-54 14H44L60 -10Q92 -8 104 20Q112 38 106 54Z', green[2]) + path('M-100 54V36H108Q109 46 106 54Z', green[3]) +
    path('M-102 8V-42Q-98 -94 -44 -96H26Q50 -96 58 -78L82 -8L70 -4L46 -68H-66Q-74 -60 -72 -40V8Z', honey[1]) + path('M46 -68L70 -4L82 -8L58 -78Q50 -96 26 -96H10Q36 -92 46 -68Z', honey[2]) +
    line('M-10 -70V14', honey[2], 6) + dot(100, 18, 10, cream[0]) + box(-102, 22, 14, 12, 5, rose[2]) +
    path('M-92 54A34 34 0 0 1 -24 54ZM48 54A32 32 0 0 1 112 54Z', green[3]) + wheel(-58) + wheel(80),
);
/**
 * A line is an outline without filling, so the tent's text is changed to fill it. The replacement
 * touches the first match and does nothing when fill="none" is not found; the tent would then be
 * hollow. The rickshaw ends up around (191, 342), which sets its wheels near 423, on the lower
 * stretch of road between 373 and 431.
 */
const trails = picture(
  480,
  480,
  box(0, 0, 480, 480, 0, green[1]) + dot(240, 240, 216, green[0], 'opacity=".55"') +
    line(road, '#6A6F8E', 58) + line(road, '#fff', 6, 'stroke-dasharray="20 24"') +
    at(404, 66, shadow(0, 30, 44, 6) + box(-36, -38, 72, 68, 8, peach[2]) + box(10, -38, 26, 68, 8, peach[3], 'opacity=".5"') + box(-14, -10, 28, 40, 6, cream[0])) +
    at(178, 186, shadow(0, 32, 34, 5) + line('M0 -40L-32 28H32Z', teal[2], 12).replace('fill="none"', `fill="${teal[2]}"`) + path('M4 -42L40 32H12Z', teal[3], 'opacity=".5"')) +
    at(56, 66, shadow(0, 40, 34, 5) + dot(0, 0, 36, honey[1]) + path('M14 -33A36 36 0 0 1 0 36Q30 10 14 -33Z', honey[2])) +
    at(-92, -14, rickshaw, 1.08),
);

/** A sheet as a child fills it: thick crayon, a sun in the corner, everybody in front of the house. */
const kid = (x: number, y: number, size: number, cloth: string) =>
  at(x, y, line('M-9 24L-13 50M9 24L13 50M-12 -2L-30 10M12 -2L30 -14', night[2], 7) + path('M-8 -10H8L20 28H-20Z', cloth, `stroke="${cloth}" stroke-width="8" stroke-linejoin="round"`) + dot(0, -32, 19, '#F3CFA9') + line('M-17 -42Q0 -62 17 -42', night[2], 9) + line('M-7 -28q7 8 14 0', night[2], 4) + dot(-6, -36, 2.6, night[3]) + dot(6, -36, 2.6, night[3]), size);
/**
 * Sun and grass reach beyond the sheet on purpose of the cut: the sun's centre is at (128, -100)
 * with radius 44, so the corner at (150, -122) leaves just a part of it. The children come after
 * the house and stand in front of it.
 */
const painting = inside(
  box(-150, -122, 300, 244, 8, '#fff'),
  box(-150, -122, 300, 244, 0, '#FFFFFF') +
    line('M-140 -96q20 -14 40 0t40 0t40 0t40 0', sky[1], 13) + dot(128, -100, 44, honey[1]) + line('M70 -92L54 -88M82 -56L68 -44M116 -40L112 -22', honey[1], 10) +
    line('M-150 96q14 -16 28 0t28 0t28 0t28 0t28 0t28 0t28 0t28 0t28 0t28 0t28 0', green[1], 17) + box(-150, 98, 300, 30, 0, green[1]) +
    path('M-120 -4H-24V88H-120Z', rose[1], `stroke="${rose[2]}" stroke-width="9" stroke-linejoin="round"`) + path('M-134 -6L-72 -62L-10 -6Z', peach[2], `stroke="${peach[2]}" stroke-width="11" stroke-linejoin="round"`) +
    box(-86, 36, 28, 50, 5, teal[2]) + box(-110, 14, 20, 20, 3, honey[1]) + box(-52, 14, 20, 20, 3, honey[1]) +
    kid(30, 42, 0.98, violet[2]) + kid(92, 54, 0.74, teal[2]),
);
/**
 * The paper leaves a border of 26 around the painting on all sides, and both tilt together. The
 * palette's shadow is the same outline moved by (8, 10), so a new shape has to be entered twice.
 * The thumb hole is no hole but an oval in peach[0], the colour of the disc behind it; another
 * background needs another colour there. The brush turns about its tip at (300, 338).
 */
const ownPicture = picture(
  480,
  480,
  box(0, 0, 480, 480, 0, peach[1]) + dot(240, 236, 212, peach[0]) +
    at(236, 204, box(-168, -136, 352, 288, 12, '#2E2A3B', 'opacity=".13"') + box(-176, -148, 352, 296, 12, cream[0]) + painting, 1, -4) +
    at(176, 376, path('M-130 4C-132 -44 -60 -62 10 -56C88 -52 130 -26 126 12C122 44 84 34 66 40C46 48 60 70 22 70C-50 72 -128 52 -130 4Z', '#2E2A3B', 'opacity=".13" transform="translate(8 10)"') +
      path('M-130 4C-132 -44 -60 -62 10 -56C88 -52 130 -26 126 12C122 44 84 34 66 40C46 48 60 70 22 70C-50 72 -128 52 -130 4Z', earth[1]) +
      each([[-92, -6, rose[2]], [-48, -28, honey[1]], [4, -32, green[2]], [56, -24, sky[2]], [-74, 32, violet[2]]], ([x, y, paint]) => oval(x, y, 21, 16, paint) + oval(x - 6, y - 5, 5, 3, '#fff', 'opacity=".5"')) + oval(8, 26, 17, 12, peach[0])) +
    at(300, 338, path('M0 0C-22 -18 -18 -44 0 -62C18 -44 22 -18 0 0Z', sky[2]) + box(-15, -88, 30, 34, 5, '#C9CEDC') + path('M-14 -86H14L8 -220Q0 -232 -8 -220Z', rose[2]) + path('M2 -86H14L8 -220Q4 -228 2 -228Z', rose[3]), 1, 42),
);

/**
 * The size changes the pixels and not the drawing, which keeps its 480 units.
 */
const cover = (name: string, svg: string, size = 480) => ({ file: `content/learning/${name}.webp`, width: size, height: size, svg });
/**
 * At 960 the first cover gets two pixels for each unit, which keeps it sharp when shown wide; the
 * others use the default of 480.
 */
export const drawings = [cover('write', write, 960), cover('trails', trails), cover('picture', ownPicture)];
