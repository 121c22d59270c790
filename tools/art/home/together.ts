/** Nani and a child have made lunch, and take its picture with themselves in it. */
import { inks, skins } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { arm, greyHair, head, torso } from '../people';
import { at, each, leaf, picture } from '../shapes';

/**
 * The palette's `leaf` needs another name here, because the function `leaf` is imported from the
 * shapes.
 */
const { leaf: green, honey, peach, violet, teal, rose, earth, cream, night } = inks;
/**
 * From light to dark. `as const` makes it a fixed tuple, so the type checker knows that these
 * three places are filled.
 */
const steel = ['#F4F5F8', '#D6D9E3', '#AEB4C6'] as const;

/**
 * The foot stays on the shelf at y 96 whatever the height, and the lid overlaps the body by 4
 * units so that no gap shows. For height 50 the body runs from 46 to 96 and the lid from 34 to 50.
 */
const jar = (x: number, h: number, lid: string, body: string) => box(x, 96 - h, 50, h, 8, body) + box(x - 3, 96 - h - 12, 56, 16, 6, lid);
/**
 * The coloured fillings come after the jars and are inset by 6 units at the sides. They end at 96
 * too, so a new filling needs a y of 96 less its height.
 */
const kitchen =
  box(0, 0, 800, 400, 0, '#F8E0BC') +
  box(572, 0, 250, 196, 20, cream[0]) + box(586, 0, 224, 182, 10, '#CFE8EE') + dot(752, 58, 30, honey[1]) +
  path('M586 182V140Q650 104 720 134T810 126V182Z', green[1]) + box(690, 0, 10, 190, 0, cream[0]) +
  box(28, 96, 190, 12, 6, earth[1]) + jar(40, 50, teal[2], cream[0]) + jar(98, 42, rose[2], cream[1]) + jar(156, 54, honey[2], cream[0]) +
  box(46, 66, 38, 30, 4, honey[1]) + box(104, 72, 38, 24, 4, green[1]) + box(162, 62, 38, 34, 4, peach[2]);

/**
 * It is wider than the picture because the scene is shrunk to 0.8 and moved by 80. Its ends at
 * -110 and 910 land at -8 and 808, just outside the 800 that are seen, and its lower edge at 462
 * lands near 414, below 400.
 */
const counter =
  box(-110, 322, 1020, 140, 0, violet[1]) + box(-110, 312, 1020, 22, 0, cream[0]) + box(-110, 334, 1020, 8, 0, violet[2], 'opacity=".35"');

/**
 * Three boxes 33 high are stacked upwards from y -1 to -100: their tops are at -34, -67 and -100.
 * The handle runs outside them at x -46 and 46, since the boxes end at 42.
 */
const tiffin = at(
  96,
  318,
  oval(4, 0, 56, 7, '#2E2A3B', 'opacity=".13"') +
    line('M-46 -20V-104Q-46 -124 -26 -124H26Q46 -124 46 -104V-20', steel[2], 7) +
    [0, 1, 2].map((i) => box(-42, -34 - i * 33, 84, 33, 9, steel[1]) + box(-42, -34 - i * 33, 84, 8, 4, steel[0]) + box(18, -30 - i * 33, 14, 24, 6, steel[2], 'opacity=".5"')).join('') +
    box(-14, -134, 28, 14, 7, rose[2]),
);

/**
 * Depth comes from nearly equal ovals, each later one a few units higher: the dark rim at -6, the
 * light plate at -10, the bread at -16 and -19. The face must come last.
 */
const roti = at(
  374,
  312,
  oval(0, 6, 104, 12, '#2E2A3B', 'opacity=".13"') + oval(0, -6, 100, 24, steel[2]) + oval(0, -10, 100, 24, steel[0]) + oval(0, -11, 86, 19, steel[1]) +
    oval(0, -16, 66, 16, honey[2]) + oval(0, -19, 66, 16, '#F7D592') +
    dot(-20, -23, 5, green[2]) + dot(20, -23, 5, green[2]) + path('M-22 -17Q0 -2 22 -17Q0 -10 -22 -17Z', rose[2], `stroke="${rose[2]}" stroke-width="3"`) +
    dot(-76, -14, 8, rose[2]) + dot(76, -14, 8, peach[2]),
);

/**
 * The darker side repeats the bowl's own right-hand curve, so it cannot spill over the edge. If
 * one path changes, the other must too.
 */
const dal = at(
  676,
  318,
  oval(4, 0, 50, 7, '#2E2A3B', 'opacity=".13"') + path('M-48 -44H48Q46 -2 20 0H-20Q-46 -2 -48 -44Z', teal[2]) + path('M20 -44H48Q46 -2 20 0H6Q24 -10 20 -44Z', teal[3], 'opacity=".4"') +
    oval(0, -44, 48, 10, teal[1]) + oval(0, -43, 40, 7, honey[2]) + leaf(-4, -40, 20, green[1], green[2], 60) +
    line('M-14 -64q-8 -10 0 -18t0 -18M12 -64q-8 -10 0 -18t0 -18', '#fff', 5, 'opacity=".75"'),
);
/**
 * Its parts grow with `r`, and its shadow lies at y + r. To stand on the counter the centre must
 * rise with the size: 300 with radius 17 and 302 with radius 15 both give 317.
 */
const tomato = (x: number, y: number, r: number) => at(x, y, oval(3, r, r, 4, '#2E2A3B', 'opacity=".13"') + oval(0, 0, r * 1.1, r, '#E4573F') + oval(-r * 0.4, -r * 0.35, r * 0.25, r * 0.18, '#fff', 'opacity=".6"') + [-60, 0, 60].map((t) => leaf(0, -r * 0.8, r * 0.6, green[2], green[3], t)).join(''));

/**
 * The fruit is painted before the bowl, whose front then hides the lower parts. The x of -22 is
 * still in view, as the scene's scale and shift bring it to about 62.
 */
const mangoes =
  at(-22, 318, oval(4, 0, 58, 7, '#2E2A3B', 'opacity=".13"') +
    each([[24, -48, 24, honey[3]], [-24, -46, -14, honey[2]], [2, -60, 8, '#F4B044']], ([x, y, turn, skin]) =>
      at(x, y, path('M-20 4C-24 -20 -4 -30 10 -22C28 -12 24 20 4 25C-10 26 -18 18 -20 4Z', skin) + oval(-7, -6, 5, 9, '#fff', 'opacity=".4"') + leaf(4, -24, 18, green[1], green[2], 60), 1.1, turn)) +
    path('M-52 -34H52Q44 0 18 0H-18Q-44 0 -52 -34Z', rose[2]) + path('M28 -34H52Q44 0 18 0H4Q24 -8 28 -34Z', rose[3], 'opacity=".4"'));
/**
 * Odd leaves are 12 shorter, 50 instead of 62, to break up the fan. They start at y -46, behind
 * the pot and its rim, which are painted later.
 */
const tulsi = at(846, 318, oval(4, 0, 40, 6, '#2E2A3B', 'opacity=".13"') + [-62, -34, -8, 20, 48, 70].map((t, i) => leaf(0, -46, 62 - (i % 2) * 12, green[1], green[2], t)).join('') + path('M-32 -52H32L24 0H-24Z', peach[2]) + box(-37, -58, 74, 14, 5, peach[3]));

/**
 * Drawn around its middle, so the turn of 10 swings it in place. The front layer is 10 units
 * narrower than the one beneath, and the strip left over reads as the phone's edge.
 */
const phone = at(
  640,
  154,
  box(-30, -54, 60, 108, 13, night[2]) + box(-30, -54, 50, 108, 13, night[1]) + box(-22, -45, 20, 34, 9, night[3]) + dot(-12, -36, 5.5, '#A9D6EF') + dot(-12, -21, 5.5, '#A9D6EF') + dot(0, 12, 7, honey[1]),
  1,
  10,
);

/**
 * Both bodies reach down to y 408, and the counter painted over them hides everything below 312.
 * The food comes next, then the phone, and last the arm and two finger strokes, which have to lie
 * over the phone to hold it. The arm's start at (480, 296) belongs to the child's shoulder, so
 * both must move together.
 */
const scene =
    torso(264, 238, 200, 170, violet[2], skins[2]) +
    path('M186 400L218 262Q244 250 262 268Q300 330 326 400Z', rose[2]) + path('M186 400L218 262L232 258Q238 330 250 400Z', rose[1]) +
    line('M262 272Q300 332 326 400', honey[1], 7) +
    head(264, 176, 1.26, { skin: skins[2], hair: 'bun', colour: greyHair, accent: '#fff', look: [0.8, 0], tilt: 8, eyes: 'happy', mouth: 'laugh', adult: true, glasses: true, bindi: true }) +
    torso(428, 258, 150, 150, honey[1], skins[3]) +
    line('M392 282L400 400M464 282L456 400', teal[2], 16) + box(388, 318, 80, 90, 14, teal[2]) +
    head(424, 196, 1.2, { skin: skins[3], hair: 'short', look: [0.9, -0.3], tilt: -7, mouth: 'laugh' }) +
    counter + mangoes + tulsi + tiffin + roti + dal + tomato(752, 300, 17) + tomato(582, 302, 15) +
    phone +
    arm([480, 296], [570, 296], [632, 196], 36, honey[2], skins[3], 0.45) +
    line('M618 186L614 176M640 192h-18', skins[3], 13) +
    line('M592 92l-12 -12M626 74l-2 -18M672 82l10 -14', '#fff', 7);

/**
 * The kitchen already fills 800 by 400 and stays unscaled; the people and the counter alone are
 * shrunk.
 */
const together = picture(
  800,
  400,
  kitchen +
    at(80, 44, scene, 0.8),
);
export const drawings = [{ file: 'home/together.webp', width: 800, height: 400, svg: together }];
