/** The grown-ups of the lessons’ pictures, at work. */
import { inks, skins } from '../../../src/pictures/palette';
import { box, dot, line, path } from '../../../src/pictures/shapes';
import { child, type Stance } from '../activities/cast';
import { greyHair } from '../people';
import { at, shadow } from '../shapes';
import { arm as armOf, figure, type ArmPose, type Person, type Pose } from '../stories/figure';
import { around, lit } from '../stories/pen';

/**
 * Describes grown-ups as records of looks and clothes, and draws them at work. The garment helpers
 * return SVG that goes into a person's `clothes`; a record paints nothing until it is given a
 * pose. `gloved` does this for work in gloves: it draws the arms itself and leaves the rest to
 * `figure`. `fromBehind` needs no record and paints its child straight from colours.
 */
const { honey, rose, violet, cream, sky, earth } = inks;
/**
 * The order matters: sari takes the first tone for the cloth across the front and the second for
 * the hanging end.
 */
type Tones = readonly [light: string, deep: string];

/**
 * Hair and beards. fromBehind has the same value written out, so a change here doesn't reach it.
 */
const dark = '#33262E';
/**
 * The 38 matches the shoulder points of shirt, kurta and sari, and `gloved` hangs its arms from
 * it, so they have to change together.
 */
const grown = { adult: true, shoulders: 38, arms: 14, headSize: 0.98 } as const;

/**
 * `more` goes into `lit` with the cloth, as the post woman's pockets do; the collar is added
 * afterwards and lies on top.
 */
const shirt = (tones: Tones, more = '') =>
  lit(around([-14, -4, 0.3], [14, -4, 0.3], [38, 6], [42, 50], [41, 112, 0.2], [-41, 112, 0.2], [-42, 50], [-38, 6]), tones, 12, 0, more) + path('M-16 -7L0 14L16 -7L21 4L6 22L0 14L-6 22L-21 4Z', cream[0]);
/**
 * Its hem is at 158, 46 below the shirt's, and it widens from 41 to 50 on each side. The border at
 * 148 must move with the hem.
 */
const kurta = (tones: Tones, edge: string) =>
  lit(around([-13, -4, 0.3], [13, -4, 0.3], [38, 8], [41, 50], [50, 158, 0.2], [-50, 158, 0.2], [-41, 50], [-38, 8]), tones, 13, 2) + line('M0 2V44', edge, 6) + line('M-47 148H47', edge, 8);
/**
 * Border and pleats are measured from `length`: 236 puts them at 228 and 222, and 178 at 170 and
 * 164. The hanging end is fixed and reaches 174, so a much shorter sari would end above it.
 */
const sari = (tones: Tones, border: string, pleats: string, length = 236) =>
  lit(around([-14, -4, 0.3], [14, -4, 0.3], [38, 10], [40, 60], [48, length, 0.2], [-48, length, 0.2], [-40, 60], [-38, 10]), tones, 13, 0) +
  path('M-34 2Q12 36 46 74L47 112Q-6 62 -40 30Z', tones[0]) + line('M-32 2Q12 36 45 73', border, 6) + path('M-38 14Q-47 96 -54 168L-28 174Q-24 90 -14 26Z', tones[1]) + line('M-54 166L-28 172', border, 7) + line(`M-47 ${length - 8}H47`, border, 9) + line(`M-8 112Q-5 170 -10 ${length - 14}M14 116Q16 170 12 ${length - 14}`, pleats, 4);

export const meenaMiss: Person = { ...grown, skin: skins[2], hair: 'bun', accent: '#FFFDF8', bindi: true, glasses: '#6B4A66', clothes: sari(['#57B3A6', '#378C81'], honey[1], '#2E766C'), sleeve: rose[2], sleeveLength: 0.36, shoes: 'sandals', shoeColour: honey[2] };
export const lakshmi: Person = { ...grown, skin: skins[4], hair: 'scarf', colour: '#F2A541', bindi: true, clothes: sari(['#D4607A', '#AE4560'], honey[1], '#96354F', 178), sleeve: '#46A093', sleeveLength: 0.4, legs: 14 };
export const baldev: Person = { ...grown, skin: skins[2], hair: 'turban', colour: '#E8743B', moustache: dark, beard: dark, clothes: kurta(['#FFFDF8', '#E6DCCB'], '#D9CDB8'), sleeve: '#F6EEDF', sleeveLength: 0.6, trousers: '#C8B691', shoes: 'sandals', shoeColour: earth[3] };
export const raju: Person = { ...grown, skin: skins[3], hair: 'thin', colour: greyHair, moustache: greyHair, clothes: kurta([sky[1], sky[2]], '#FFFFFF'), sleeve: sky[1], sleeveLength: 0.55, trousers: cream[2], shoes: 'sandals', shoeColour: earth[3] };
export const fatima: Person = { ...grown, skin: skins[1], hair: 'scarf', colour: violet[2], clothes: kurta(['#F7B7A2', '#E3917A'], '#FFF3D2'), sleeve: '#F7B7A2', sleeveLength: 0.9, trousers: cream[2], shoes: 'sandals', shoeColour: violet[3] };
/** In the khaki that the post wears. */
export const postWoman: Person = { ...grown, skin: skins[3], hair: 'bun', accent: '#C3473D', clothes: shirt(['#D8B57C', '#B99358'], box(12, 34, 20, 18, 3, '#B99358') + box(-32, 34, 20, 18, 3, '#B99358')), sleeve: '#D8B57C', sleeveLength: 0.46, trousers: '#B08A50', shoes: 'sneakers', shoeColour: '#4A3730' };

/** A bright vest, so that drivers see who works in the road. */
const vest = line('M-24 -2V112M24 -2V112', '#F6F3C4', 9) + line('M-44 58H44M-44 84H44', '#F6F3C4', 9);
/**
 * The shirt goes underneath and shows in the neck opening, which dips to 34, and for 4 units below
 * the hem at 108. The bright stripes go through `lit` with the orange cloth.
 */
const overall = (cloth: Tones) => shirt(cloth) + lit(around([-30, -2, 0.3], [-10, -4, 0.3], [0, 34, 0.2], [10, -4, 0.3], [30, -2, 0.3], [41, 50], [41, 108, 0.2], [-41, 108, 0.2], [-41, 50]), ['#F58A3C', '#D66B22'], 11, 0, vest) + line('M0 34V106', '#B95A18', 3);
const cap = (tone: string) => path('M-50 -14C-58 -50 -32 -68 0 -68C32 -68 58 -50 50 -14Q0 -34 -50 -14Z', tone) + path('M10 -24Q56 -34 76 -12Q50 -8 22 -16Z', tone) + line('M-46 -22Q0 -40 48 -24', '#FFFFFF', 4, 'opacity=".5"');
const workwear = { ...grown, sleeveLength: 0.62, trousers: '#4B5A8A', shoes: 'boots', shoeColour: '#3B4A5E' } as const;
/**
 * The hair is a pair of drawings, not the name of a style: side locks first, then hairline and
 * cap. The cap is joined on last and covers the crown.
 */
export const savita: Person = { ...workwear, skin: skins[3], hair: [path('M-50 10C-58 44 -40 60 -30 58L-36 20ZM50 10C58 44 40 60 30 58L36 20Z', dark), path('M-49 4Q-44 -22 0 -24T49 4Q54 -30 0 -40T-49 4Z', dark) + cap('#3F8FB4')], bindi: true, clothes: overall(['#7CC0B6', '#5B9F95']), sleeve: '#7CC0B6' };
export const mohan: Person = { ...workwear, skin: skins[1], hair: ['', path('M-49 2Q-46 -24 0 -26T49 2Q54 -32 0 -40T-49 2Z', dark) + cap('#E2574C')], moustache: dark, clothes: overall([sky[1], sky[2]]), sleeve: sky[1] };

/** Where nothing else is said, somebody stands at rest. */
const rest: readonly ArmPose[] = [{ elbow: [52, -152], hand: [52, -104], holds: 'rest' }, { elbow: [-50, -152], hand: [-46, -104], holds: 'rest' }];

/** In thick gloves: the hands have a colour of their own. `held` lies in them. */
export function gloved(who: Person, x: number, floor: number, way: 1 | -1, { arms = rest, ...stance }: Stance & { arms?: Pose['arms'] }, scale = 1.16, glove = '#F6D34C') {
  // The fallback repeats the neck in `standing` below; if they differed, the arms would come away
  // from the body.
  const [neckX, neckY] = stance.neck ?? [2, -210];
  // Side 1 or -1, 15 below the neck. With the usual neck and shoulders of 38 this gives (40, -195)
  // and (-36, -195).
  const shoulder = (side: number) => [neckX + side * (who.shoulders ?? 34), neckY + 15] as const;
  // Only this copy has the glove colour as skin, so the face keeps its own. Both indexes are read,
  // so `arms` needs two entries.
  const one = (index: number) => armOf({ ...who, skin: glove }, shoulder(index ? -1 : 1), arms[index]!, 1, index === 0);
  // The stance overrides the resting values, and `arms` is empty so that `figure` adds no second
  // pair.
  const standing: Pose = { head: [6, -264], neck: [2, -210], hip: [-2, -112], look: [0.8, 0], legs: [{ knee: [16, -60], foot: [18, -10] }, { knee: [-16, -60], foot: [-18, -10] }], ...stance, arms: [] };
  // Arm 0 goes behind the body and arm 1 in front. `way` multiplies the width only, so -1 mirrors
  // the whole person.
  return at(x, floor, shadow(0, 2, 62) + one(0) + figure(who, standing) + one(1), [way * scale, scale]);
}

export const worker = child;
/** A child from behind: only hair, neck and shoulders, as whoever sits in the last row sees them. */
export const fromBehind = (x: number, y: number, scale: number, skin: string, cloth: string, plaits = false) =>
  at(x, y, path('M-84 120C-84 60 -60 34 -18 30H18C60 34 84 60 84 120Z', cloth) + path('M30 33C64 42 84 64 84 120H46Q60 70 30 33Z', '#2E2A3B', 'opacity=".12"') + box(-17, 8, 34, 32, 10, skin) + dot(-50, -16, 9, skin) + dot(50, -16, 9, skin) + path('M0 -72C36 -72 54 -46 50 -12C47 18 28 30 0 30S-47 18 -50 -12C-54 -46 -36 -72 0 -72Z', '#33262E') + line('M-28 -44Q-14 -58 8 -60', '#5C4350', 5) + (plaits ? line('M-34 14Q-52 44 -46 74M34 14Q52 44 46 74', '#33262E', 17) + dot(-46, 78, 10, '#E2657A') + dot(46, 78, 10, '#E2657A') + line('M0 -72V28', '#5C4350', 3) : ''), scale);

