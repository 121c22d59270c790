/** Four parents swap ideas over chai. Nothing lies behind them: the card's own colour shows through. */
import { inks, skins } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { arm, darkHair, greyHair, head, torso } from '../people';
import { at, picture, shadow } from '../shapes';

const { leaf: green, honey, peach, violet, teal, rose, earth, cream, sky } = inks;

/**
 * Drawn around its foot, so y is the surface it stands on. The tea is filled up to -32 in a glass
 * 44 high, which leaves 12 units of clear glass at the top.
 */
const glass = (x: number, y: number, steam = true) =>
  at(
    x,
    y,
    path('M-17 -44H17L12 0H-12Z', '#fff', 'opacity=".85"') + path('M-15.5 -32H15.5L11 -3H-11Z', '#C98A4B') + path('M4 -32H15.5L11 -3H5Z', '#A96C35') +
      (steam ? line('M-5 -54q-8 -9 0 -17t0 -17M7 -54q-8 -9 0 -17', '#fff', 5, 'opacity=".9"') : ''),
  );

/** A forearm on the table with a glass of chai in its hand. */
function holding(elbow: number, hand: number, side: number, sleeve: string, skin: string) {
  // The order makes the grip: arm first, glass over the palm, then two strokes of skin over the
  // glass as fingers. The sign of `side` says which way the hand reaches and its size how far.
  // With hand 330 and side 1 the glass stands at 338 and the upper finger runs from 324 to 340;
  // with side 0.4 these shifts shrink.
  return (
    arm([elbow, 262], [elbow + side * 6, 322], [hand, 276], 32, sleeve, skin, 0.62) +
    glass(hand + side * 8, 292) +
    line(`M${hand - side * 6} 266h${side * 16}M${hand - side * 6} 277h${side * 17}`, skin, 10)
  );
}

/**
 * Its middle is at (x, y), so a body drawn around (0, 0) sits in the centre. The sign of `tail`
 * picks the side it points to. For height 76 and tail -1 the tip is at (-34, 64), and its root at
 * y 30 and 24 is hidden by the box, which ends at 38.
 */
function bubble(x: number, y: number, w: number, h: number, tail: number, fill: string, body: string) {
  return at(x, y, path(`M${tail * 10} ${h / 2 - 8}L${tail * 34} ${h / 2 + 26}L${tail * 38} ${h / 2 - 14}Z`, fill, `stroke="${fill}" stroke-width="6" stroke-linejoin="round"`) + box(-w / 2, -h / 2, w, h, h / 2.4, fill) + body);
}

const heart = path('M0 20C-34 -2 -24 -26 -10 -24Q-2 -23 0 -14Q2 -23 10 -24C24 -26 34 -2 0 20Z', rose[2]);
const blocks = box(-26, 0, 24, 24, 5, teal[2]) + box(2, 0, 24, 24, 5, honey[2]) + box(-12, -27, 24, 24, 5, peach[2]);

/**
 * The foot is at y 300, just below the table's upper edge at 296. The spout goes before the body,
 * which covers its root.
 */
const kettle = at(
  600,
  300,
  line('M-46 -84Q0 -134 46 -84', earth[3], 9) +
    line('M44 -36Q76 -42 82 -78', teal[3], 17) +
    path('M-58 -10Q-62 -84 0 -86Q62 -84 58 -10Q54 0 42 0H-42Q-54 0 -58 -10Z', teal[2]) +
    path('M22 -82Q62 -74 58 -10Q54 0 42 0H14Q42 -30 22 -82Z', teal[3], 'opacity=".45"') +
    oval(0, -84, 30, 8, teal[3]) + dot(0, -95, 8, honey[1]) +
    [-30, 0, 30].map((x) => dot(x, -38, 9, honey[1]) + dot(x, -38, 4, rose[2])).join(''),
);

const table =
  shadow(600, 354, 500, 9) + box(190, 318, 26, 36, 10, earth[3]) + box(984, 318, 26, 36, 10, earth[3]) +
  box(96, 296, 1008, 38, 19, earth[1]) + box(96, 296, 1008, 18, 9, earth[0]) +
  path('M470 296H730L716 352Q600 366 484 352Z', cream[0]) + line('M486 340Q600 354 714 340', rose[2], 6);

/**
 * Bodies end between y 306 and 310, and the table, painted after them, hides those cut edges
 * behind its top from 296 to 334. The hands must follow the table, or it would cover them.
 */
const gathering =
  torso(214, 218, 190, 90, sky[2], skins[1]) +
    head(214, 146, 1.16, { skin: skins[1], hair: 'turban', colour: rose[2], look: [0.9, 0], tilt: 4, adult: true, beard: darkHair, moustache: '#463540', mouth: 'laugh', eyes: 'happy' }) +
    torso(424, 226, 172, 80, honey[1], skins[3]) +
    head(424, 162, 1.14, { skin: skins[3], hair: 'long', look: [0.7, 0], tilt: -4, adult: true, bindi: true, mouth: 'laugh' }) +
    path('M346 306L362 246Q380 228 396 232Q380 290 386 306Z', peach[2]) +
    torso(786, 226, 172, 80, teal[1], skins[2]) +
    head(786, 152, 1.14, { skin: skins[2], hair: 'scarf', colour: violet[2], look: [-0.9, 0], tilt: 4, adult: true, mouth: 'smile' }) +
    torso(992, 220, 186, 90, cream[0], skins[4]) + path('M940 306L950 232L976 224L968 306ZM1044 306L1034 232L1008 224L1016 306Z', green[2]) +
    head(992, 158, 1.14, { skin: skins[4], hair: 'thin', colour: greyHair, look: [-0.8, 0], tilt: -5, adult: true, glasses: true, moustache: greyHair, mouth: 'laugh', eyes: 'happy' }) +
    bubble(548, 62, 108, 76, -1, '#fff', heart) + bubble(668, 96, 100, 76, 1, '#fff', at(0, 2, blocks, 0.9)) +
    table + kettle +
    holding(288, 330, 1, '#5A9FCB', skins[1]) + holding(482, 496, 0.4, honey[2], skins[3]) +
    holding(866, 834, -1, '#6FB6A9', skins[2]) + holding(912, 884, -1, cream[2], skins[4]);

/**
 * The shift of -72 keeps the middle in place after scaling: 600 * 1.12 - 72 is 600 again.
 */
const parents = picture(1200, 400, at(-72, -8, gathering, 1.12));

export const drawings = [{ file: 'home/parent-zone.webp', width: 1200, height: 400, svg: parents }];
