/** Letters to look at, and letters to write. */
import { drawFigure } from '../../../src/companion/rigs/rig';
import { uvi } from '../../../src/companion/rigs/uvi';
import { inks, skins } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { cutout } from '../letters';
import { at, each, leaf, picture, shadow } from '../shapes';

/**
 * The ink leaf is renamed because leaf is also the imported drawing function, used for the apple.
 */
const { leaf: green, sky, honey, peach, violet, teal, rose, earth, cream, night } = inks;

/** Small enough to be seen whole in the widest card too; `middle` is the height that comes to rest in the centre. */
const whole = (size: number, middle: number, body: string) => at(240 * (1 - size), 240 - middle * size, body, size);

/**
 * The apple brings its own place, (336, 318). Whoever moves it again has to count that in: the
 * English cover scales it by 0.74 and adds (80, 126), which leads to about (329, 361) before whole
 * shrinks the group.
 */
const apple = at(
  336,
  318,
  shadow(4, 62, 58, 8) + path('M0 -40C-26 -62 -70 -48 -66 0C-62 44 -30 66 0 54C30 66 62 44 66 0C70 -48 26 -62 0 -40Z', '#E4473F') +
    path('M26 -50C64 -52 68 -22 66 0C62 44 30 66 0 54C44 40 56 -16 26 -50Z', '#BE2F36') + oval(-36, -18, 10, 16, '#fff', 'opacity=".55" transform="rotate(18 -36 -18)"') +
    line('M0 -38Q2 -60 14 -74', earth[3], 9) + leaf(6, -54, 50, green[1], green[2], 66),
);
/**
 * The background and its disc stay outside whole, so they keep filling the square while the group
 * shrinks around height 254. The figure is painted before the letter and looks out from behind it.
 */
const english = picture(
  480,
  480,
  box(0, 0, 480, 480, 0, honey[1]) + dot(240, 236, 206, honey[0]) + whole(0.8, 254, shadow(214, 376, 126, 13) + at(238, 132, drawFigure(uvi, { tail: 1, turn: -0.4, leftOut: 110, leftHigh: 250, rightOut: 104, rightHigh: 232, mouthOpen: 0.4 }), 0.56) + cutout(178, 366, 'A', 310, violet[2], violet[3]) + at(80, 126, apple, 0.74)),
);

/** A pencil whose tip is at (0, 0) and whose body rises to the upper right. */
const pencil = (light: string, deep: string) =>
  at(
    0,
    0,
    path('M0 0L-24 -52H24Z', earth[0]) + path('M0 0L4 -52H24Z', earth[1]) + path('M0 0L-8 -17H8Z', night[3]) +
      box(-24, -190, 48, 140, 0, light) + box(6, -190, 18, 140, 0, deep) + path('M-24 -52q8 -14 16 0q8 -14 16 0q8 -14 16 0V-62H-24Z', light) +
      box(-24, -206, 48, 20, 0, cream[3]) + path('M-24 -204V-218Q-24 -236 -6 -236H6Q24 -236 24 -218V-204Z', rose[1]),
    1,
    38,
  );

/**
 * An open curve that starts at the upper right, goes over the top and ends at the lower right.
 */
const letter = 'M326 164C290 112 160 112 150 232C146 366 284 380 330 312';
/**
 * The part already written. It follows letter exactly as far as (150, 232) and then leaves the
 * second curve about two thirds along, near (252, 351). Whoever reshapes letter has to cut this
 * one anew, and move the pencil, whose tip sits at (256, 354).
 */
const traced = 'M326 164C290 112 160 112 150 232C147 318 200 356 252 351';
/**
 * The finished stroke is 48 wide on a pale one of 58, so 5 units of the guide remain on each side,
 * and it hides the dots it has passed.
 */
const englishWrite = picture(
  480,
  480,
  box(0, 0, 480, 480, 0, sky[2]) + at(240, 240, box(-166, -186, 344, 392, 22, '#1F2350', 'opacity=".14"') + box(-172, -196, 344, 392, 22, cream[0]) + line('M-150 -94H150M-150 94H150', sky[1], 5) + line('M-150 0H150', rose[1], 4, 'stroke-dasharray="2 14"'), 1, -4) +
    whole(0.74, 246, line(letter, sky[0], 58) + line(letter, sky[2], 5, 'stroke-dasharray="1 15"') + line(traced, peach[2], 48) + at(256, 354, pencil(honey[1], honey[2]), 1.08)),
);

/**
 * Measured from the middle of the fruit; all of them lie within the pale oval of 50 by 46.
 */
const seeds = [[-22, -20], [2, -28], [24, -16], [-30, 2], [-8, -4], [14, 4], [32, 8], [-20, 22], [4, 24], [24, 28]] as const;
/**
 * Every third seed, from the first on, is the lighter red. The turn grows by 67 degrees a seed and
 * wraps at 360, so the seventh stands at 42 and the rows do not look stamped.
 */
const pomegranate = at(
  348,
  330,
  shadow(0, 66, 66, 8) + path('M-20 -52L-30 -84L-12 -72L0 -90L12 -72L30 -84L20 -52Z', '#C23248') + dot(0, 0, 66, '#D8405A') + path('M24 -61A66 66 0 0 1 0 66Q58 30 24 -61Z', '#A92A45') +
    oval(0, 2, 50, 46, cream[1]) + each(seeds, ([x, y], i) => at(x, y, path('M0 -12Q12 0 7 9Q0 14 -7 9Q-12 0 0 -12Z', i % 3 ? '#C72548' : '#E5476A') + oval(-3, 0, 2, 4, '#fff', 'opacity=".6"'), 1, (i * 67) % 360)),
);
/**
 * With middle at 240 the group shrinks straight towards the centre of the square.
 */
const hindi = picture(
  480,
  480,
  box(0, 0, 480, 480, 0, teal[1]) + dot(240, 236, 206, teal[0]) + whole(0.82, 240, shadow(212, 360, 140, 12) + cutout(204, 336, 'अ', 330, peach[2], peach[3]) + pomegranate),
);

/**
 * The screws sit halfway across the wooden frame: its outer edge is at 184 and the dark field
 * starts at 154, which gives 169.
 */
const slate = at(
  232,
  232,
  box(-176, -160, 368, 340, 30, '#2E2A3B', 'opacity=".14"') + box(-184, -172, 368, 340, 30, earth[1]) + box(-176, -166, 352, 8, 4, earth[0]) + box(-154, -142, 308, 280, 12, '#3A4152') +
    each([[-169, -157], [169, -157], [-169, 153], [169, 153]], ([x, y]) => dot(x, y, 6, earth[3])) +
    line('M-120 112q30 -10 70 -4M70 -112q20 -4 50 2', '#fff', 12, 'opacity=".07"'),
  1,
  -5,
);
/**
 * Written in the coordinates of the cover and not of the slate, so it does not tilt with it. It
 * ends at (150, 282), where the chalk waits.
 */
const chalkLetter = 'M128 138H318M232 140C232 140 300 158 284 206C274 234 232 236 212 232M222 232C292 232 306 300 256 322C214 340 168 316 150 282';
/**
 * The order makes the grip: palm first, chalk over it, then two fingers over the chalk. The sleeve
 * is long enough to leave the picture at the lower edge, so no cut end shows.
 */
const chalkHand = at(
  276,
  330,
  line('M26 70L120 170', skins[2], 66) + line('M60 112L230 290', rose[2], 82) + line('M54 132L98 86', rose[1], 20) +
    box(-14, 4, 84, 80, 34, skins[2], 'transform="rotate(-10 28 44)"') +
    line('M52 2L66 30M70 22L76 46', '#B57C4F', 26) +
    line('M-26 -26L22 34', cream[0], 19) + line('M-20 -14L24 40', cream[3], 6) +
    line('M38 20Q14 -8 0 -8', skins[2], 26) + line('M10 62Q-16 44 -10 18', skins[2], 25),
);
/**
 * Letter and hand share one whole, which keeps the chalk at the end of the stroke; the slate stays
 * at full size.
 */
const hindiWrite = picture(
  480,
  480,
  box(0, 0, 480, 480, 0, rose[1]) + dot(240, 240, 214, rose[0]) + slate + whole(0.84, 238, line(chalkLetter, '#fff', 25, 'opacity=".94"') + at(-118, -34, chalkHand)),
);

/**
 * The size equals the drawing's 480 units, so one unit is one pixel.
 */
const cover = (name: string, svg: string) => ({ file: `content/learning/${name}.webp`, width: 480, height: 480, svg });
/**
 * These names share a folder with those of the other cover lists, so they must differ from them
 * too.
 */
export const drawings = [cover('english', english), cover('english-write', englishWrite), cover('hindi', hindi), cover('hindi-write', hindiWrite)];
