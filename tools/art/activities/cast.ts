/** The children of the manners pictures, and their things. Poses face to the right; someone who faces left is mirrored. */
import { inks, skins } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { deeper } from '../people';
import { at, each, shadow } from '../shapes';
import { figure, type ArmPose, type LegPose, type Person, type Pose } from '../stories/figure';
import { around, lit } from '../stories/pen';

const { honey, rose, violet, sky, cream } = inks;
/**
 * A place as x and y, with y growing downwards.
 */
type Spot = readonly [number, number];

/**
 * Clothes are drawn around x 0, with the neck near y 0 and the hem below: 108 for this one, 136 to
 * 146 for the two that follow. The neckline is added after the body, so it lies on top, while
 * `more` is handed to lit with the body.
 */
const tee = (tones: readonly [string, string], more = '') =>
  lit(around([-13, -3, 0.3], [13, -3, 0.3], [34, 8], [36, 50], [38, 108, 0.2], [-38, 108, 0.2], [-36, 50], [-34, 8]), tones, 11, 0, more) + line('M-13 -1Q0 10 13 -1', tones[1], 5);
/**
 * Keeps a half-width of 32 down to y 46, then widens to 56 at the hem. The cream collar is drawn
 * last, over the body's upper edge.
 */
const frock = (tones: readonly [string, string], more = '') =>
  lit(around([-13, -4, 0.3], [13, -4, 0.3], [32, 8], [32, 46], [56, 140, 0.2], [0, 146], [-56, 140, 0.2], [-32, 46], [-32, 8]), tones, 13, 2, more) + path('M-14 -6Q0 14 14 -6L20 6Q0 26 -20 6Z', cream[0]);
/**
 * `edge` colours both the short line down the front, from 0 to 42, and the border at 126, which
 * runs 10 above the hem.
 */
const kurta = (tones: readonly [string, string], edge: string) =>
  lit(around([-13, -4, 0.3], [13, -4, 0.3], [33, 8], [35, 50], [44, 136, 0.2], [-44, 136, 0.2], [-35, 50], [-33, 8]), tones, 12, 2) + line('M0 0V42', edge, 6) + line('M-42 126H42', edge, 7);
/**
 * Seven flowers of five petals. A petal reaches from the flower's middle to 10 above it and is
 * turned by steps of 72 degrees, and the dot then covers the place where they meet.
 */
const flowers = each([[-22, 50], [12, 62], [-34, 92], [2, 96], [36, 100], [-16, 122], [24, 126]], ([x, y]) => [0, 72, 144, 216, 288].map((turn) => at(x, y, oval(0, -5, 3, 5, cream[0]), 1, turn)).join('') + dot(x, y, 2.6, honey[1]));

/**
 * The sleeves are coloured apart from the clothes. For the children here, `sleeve` repeats the
 * first of the two clothes tones, so a new colour has to be set in both places or the sleeves
 * won't match.
 */
export const meera: Person = { skin: skins[3], hair: 'plaits', accent: rose[2], clothes: frock(['#FBC95A', '#E2A136'], flowers), sleeve: '#FBC95A', sleeveLength: 0.3, shoes: 'sandals', shoeColour: rose[2] };
export const aarav: Person = { skin: skins[1], hair: 'short', clothes: tee(['#57B3A6', '#378C81'], line('M-50 34H50M-50 58H50M-50 82H50', '#E8F5EE', 8)), sleeve: '#57B3A6', trousers: '#4B5A8A', trouserLength: 0.55, shoes: 'sneakers', shoeColour: '#E2574C' };
export const zoya: Person = { skin: skins[2], hair: 'bob', colour: '#4B2E2A', accent: honey[1], clothes: kurta(['#8FCB86', '#62A765'], '#FFF3D2'), sleeve: '#8FCB86', sleeveLength: 0.66, trousers: cream[2], shoes: 'sandals', shoeColour: honey[2] };
export const joseph: Person = { skin: skins[5], hair: 'curls', colour: '#2B2026', clothes: tee(['#F08A6E', '#CF6549'], path('M-30 60L0 34L30 60V76L0 50L-30 76Z', cream[0])), sleeve: '#F08A6E', trousers: '#C7A56F', trouserLength: 0.55, shoes: 'sneakers', shoeColour: '#4A8FC2' };
/**
 * Takes over Joseph's hair colour, clothes and shoes, so a change to those shows on both children.
 */
export const kabir: Person = { ...joseph, skin: skins[2], hair: 'short' };
export const harjot: Person = { skin: skins[0], hair: 'patka', colour: violet[2], clothes: tee([sky[2], sky[3]], dot(0, 52, 17, cream[0]) + dot(0, 52, 9, honey[1])), sleeve: sky[2], trousers: '#6F5A86', trouserLength: 0.9, shoes: 'sneakers', shoeColour: '#F5F2F8' };
export const tara: Person = { skin: skins[4], hair: 'bun', accent: honey[1], clothes: kurta(['#B79BE6', '#8D70CB'], honey[0]), sleeve: '#B79BE6', sleeveLength: 0.5, trousers: rose[2], shoes: 'sandals', shoeColour: violet[3] };

/**
 * The layers go from back to front: the long body, the yellow drape across it, the end that hangs
 * at the left, then the border and folds. The body is 240 long against the kurta's 136, to suit
 * the grown-up it is made for.
 */
const sari =
  lit(around([-14, -4, 0.3], [14, -4, 0.3], [38, 10], [40, 60], [46, 240, 0.2], [-46, 240, 0.2], [-40, 60], [-38, 10]), ['#C95F77', '#A5435C'], 13, 0) +
  path('M-34 2Q10 40 44 78L46 110Q-6 60 -40 30Z', '#FBC95A') + path('M-38 14Q-46 100 -52 170L-28 176Q-24 90 -14 24Z', '#B9506B') + line('M-46 230H46', '#FBC95A', 9) + line('M-10 100Q-6 170 -12 224M14 104Q16 170 12 224', '#A5435C', 4);
/**
 * Unlike the children's, her sleeves have a colour of their own, not one of the sari's.
 */
export const mother: Person = { skin: skins[2], hair: 'bun', accent: '#FFFDF8', adult: true, bindi: true, headSize: 1.02, shoulders: 36, arms: 13, clothes: sari, sleeve: '#46A093', sleeveLength: 0.34, shoes: 'sandals', shoeColour: honey[2] };

/**
 * What differs from the standing pose. The two are merged by their top-level parts, so giving
 * `arms` or `legs` replaces the whole pair, and an unchanged limb has to be repeated.
 */
export type Stance = Partial<Pose>;

/**
 * The pose that `child` starts from. The floor is y 0 and heights are negative, so the feet are at
 * -10 and the head at -264. At the usual scale of 1.16 the head comes about 306 above the given
 * floor. Facing left is done by a negative horizontal scale, so poses needn't be written twice.
 */
const standing: Pose = {
  head: [6, -264], neck: [2, -210], hip: [-2, -112], look: [0.8, 0],
  arms: [{ elbow: [50, -152], hand: [50, -106] }, { elbow: [-48, -152], hand: [-44, -106] }],
  legs: [{ knee: [16, -60], foot: [18, -10] }, { knee: [-16, -60], foot: [-18, -10] }],
};
/** On the ground, knees up, the hands free. */
export const squatting: Stance = {
  head: [24, -190], neck: [10, -138], hip: [-22, -48], look: [0.7, 0.8], tilt: 8, sits: true,
  legs: [{ knee: [46, -68], foot: [30, -10] }, { knee: [28, -60], foot: [2, -10] }],
};

/** `way` is where the child faces: 1 is right, -1 is left. */
export const child = (who: Person, x: number, floor: number, way: 1 | -1, stance: Stance = {}, scale = 1.16) =>
  at(x, floor, shadow(0, 2, 62) + figure(who, { ...standing, ...stance }), [way * scale, scale]);

/**
 * `more` is spread last, so it wins over the three values before it.
 */
export const arm = (elbow: Spot, hand: Spot, holds: ArmPose['holds'] = 'rest', more: Partial<ArmPose> = {}): ArmPose => ({ elbow, hand, holds, ...more });
/**
 * The same as the second arm of `standing`, for a stance that changes the other arm but must give
 * both.
 */
export const hanging = arm([-48, -152], [-44, -106]);
/**
 * One foot is 46 ahead and the other 46 behind, turned in opposite directions.
 */
export const stepping: readonly LegPose[] = [{ knee: [34, -62], foot: [46, -14], turn: -12 }, { knee: [-18, -60], foot: [-46, -16], turn: 22 }];

/**
 * `block` picks a tone by the remainder of 5, so 6 gives the second colour, and another number of
 * colours needs that 5 changed as well. It lays a smaller, lighter face over a darker box from the
 * top left, which leaves the darker tone showing at the right and below.
 */
const blockTones = ['#E2657A', '#4A9BD0', '#FBC95A', '#57B3A6', '#8D70CB'] as const;
/** A toy block that stands on (x, y). */
export const block = (x: number, y: number, tone: number, turn = 0, size = 46) =>
  at(x, y, box(-size / 2, -size, size, size, 7, deeper(blockTones[tone % 5]!, 0.78)) + box(-size / 2, -size, size * 0.82, size * 0.86, 7, blockTones[tone % 5]!) + dot(-size * 0.09, -size * 0.57, size * 0.17, '#FFFFFF', 'opacity=".7"'), 1, turn);

/**
 * Drawn with a radius of 34 and then scaled, so with an r of 17 the band and the shine shrink by
 * half too. (x, y) is its middle, not the place where it touches the floor.
 */
export const ball = (x: number, y: number, r = 34) =>
  at(x, y, dot(0, 0, 34, '#C3473D') + dot(-3, -3, 30, '#EF6A58') + path('M-33 -6Q0 16 33 -8L34 4Q0 28 -32 8Z', '#FFF3E0') + oval(-13, -17, 8, 5, '#FFFFFF', 'opacity=".7"'), r / 34);

/**
 * The keys also make the `Crayon` type, so a colour added here can be used at once. The crayon
 * runs from its tip at -40 to its end at 36, so (x, y) lies within it and is the point that it
 * turns about.
 */
const crayonTones = { red: '#E0443E', blue: '#3F8FCB', green: '#58A84F', yellow: '#F4B92F', violet: '#8D70CB' } as const;
export type Crayon = keyof typeof crayonTones;
/** Its tip points up at `turn` 0. */
export const crayon = (x: number, y: number, colour: Crayon, turn: number, scale = 1) =>
  at(x, y, path('M-6 -24L0 -40L6 -24Z', crayonTones[colour]) + box(-9, -26, 18, 62, 4, crayonTones[colour]) + box(2, -26, 7, 62, 3, deeper(crayonTones[colour])) + line('M-9 -14H9M-9 24H9', '#2E2A3B', 3, 'opacity=".45"'), scale, turn);

/**
 * Stands on the floor line, 72 high before scaling. The lighter shape covers the left part of the
 * darker one, and the blue oval is smaller than the rim beneath it, so a border of rim stays
 * visible.
 */
export const tumbler = (x: number, floor: number, scale = 1) =>
  at(x, floor, path('M-26 -72H26L20 0Q0 5 -20 0Z', '#AEB4C6') + path('M-26 -72H10L7 2Q-8 4 -20 0Z', '#E3E7EF') + oval(0, -72, 26, 7, '#F4F6FA') + oval(0, -71, 21, 4.6, '#6BB9E6'), scale);
/**
 * The handle is drawn first, so the body hides its ends. It is on the right and the spout on the
 * left; to turn the jug round, the whole has to be mirrored.
 */
export const jug = (x: number, floor: number, scale = 1) =>
  at(x, floor, line('M38 -110Q82 -104 70 -56Q62 -30 38 -34', '#8D94A8', 11) + path('M-34 -132H34L44 -84Q52 -20 34 0H-34Q-52 -20 -44 -84Z', '#AEB4C6') + path('M-34 -132H6Q-2 -60 6 0H-34Q-52 -20 -44 -84Z', '#E3E7EF') + path('M-34 -132L-58 -140L-42 -112Z', '#C8CEDB') + oval(0, -132, 35, 8, '#F4F6FA') + oval(0, -131, 28, 5, '#6BB9E6'), scale);

/** Closed, its spine to the left and its pages seen below and at the right. */
export const book = (x: number, y: number, turn = 0, scale = 1) =>
  at(
    x, y,
    box(-38, -42, 80, 90, 6, '#24695F') + box(-34, -40, 73, 83, 3, '#FFF6E2') + line('M-30 38H36M36 -34V36', '#DCCBA6', 2.4) + box(-40, -46, 74, 82, 7, '#46A093') + path('M-33 -46H-26V36H-33Q-40 36 -40 29V-39Q-40 -46 -33 -46Z', '#24695F') +
      dot(4, -14, 17, '#FFE9B0') + path('M4 -28L8 -18L18 -17L10 -10L13 0L4 -6L-5 0L-2 -10L-10 -17L0 -18Z', '#EBA234') + line('M-12 16H20M-6 25H14', '#CFEBE4', 4.4),
    scale, turn,
  );

/** What somebody tells, seen over the head; its tail leads down to the mouth. */
export const bubble = (x: number, y: number, tail: Spot, inside: string, scale = 1) =>
  at(x, y, path(`M-26 40L${tail} 18 56Z`, '#FFFFFF') + box(-98, -68, 196, 134, 52, '#FFFFFF') + inside, scale);
/**
 * The trail is measured from the middle of the cloud, and so is the tail of `bubble`. Its dots
 * shrink by 4 from a radius of 13 to 9, 5 and 1, so a trail can have four at most, listed from the
 * largest to the smallest.
 */
export const thought = (x: number, y: number, trail: readonly Spot[], inside: string, scale = 1) =>
  at(x, y, box(-82, -58, 164, 116, 50, '#FFFFFF', 'opacity=".92"') + trail.map(([dx, dy], i) => dot(dx, dy, 13 - i * 4, '#FFFFFF', 'opacity=".92"')).join('') + inside, scale);

/**
 * Two yellow quarters, upper right and lower left, lie over a red diamond. The tilt of 16 degrees
 * is fixed and turns the tail as well.
 */
export const kite = (x: number, y: number, scale: number) => at(x, y, path('M0 -44L36 0L0 46L-36 0Z', '#E5533D') + path('M0 -44L36 0H0ZM-36 0H0V46Z', '#FBC95A') + line('M0 46Q-14 62 4 72T0 94', '#8A5F40', 4), scale, 16);
