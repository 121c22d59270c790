/** A picnic on the roof, at night and without a lamp: diyas, a torch, a sleeping Papa, and letters among the stars. */
import { inks, skins } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { darkHair } from '../../people';
import { at, each, star } from '../../shapes';
import { face, type Mood } from '../../stories/face';
import type { Person } from '../../stories/figure';
import { arm, child, hanging, kabir, meera, type Stance } from '../cast';
import { answer, framed, gust, lowAnswer, moment, tree } from '../places';
import { silhouette, thing } from '../thing';

/**
 * Builds night scenes and cards as SVG strings, starting from shared dark backdrops on which
 * lamps, sleepers, owls and star letters are painted. Small drawings such as a lamp or a torch are
 * made around their own origin and then placed, so one drawing serves scenes of different scale.
 * Several pictures are varied by replacing colours in a finished string, which works only while
 * the exact colour text is present in it. Order matters throughout: backdrop first, then figures,
 * then blankets or walls that hide part of them.
 */
const { night, honey, sky, rose, earth, cream, violet, teal } = inks;

/**
 * Papa is Kabir with another skin, a moustache and blue clothes. The clothes are ready-made
 * markup, so their two colours are swapped as text; if Kabir's colours change, these replacements
 * find nothing and Papa keeps Kabir's clothes. The sleeve is a separate field and has to be set to
 * match.
 */
const papa: Person = { ...kabir, skin: skins[3], adult: true, moustache: darkHair, clothes: kabir.clothes.replaceAll('#F08A6E', sky[2]).replaceAll('#CF6549', sky[3]), sleeve: sky[2] };

/**
 * These stars all use `honey[0]`, and `stars-na` relies on that when it dims them by replacing
 * this colour.
 */
const stars = each([[20, 18, 4], [64, 40, 3], [104, 14, 3.4], [150, 34, 2.6], [196, 12, 4], [236, 40, 3], [282, 20, 3.4], [330, 44, 4], [344, 10, 2.6], [40, 66, 2.6], [300, 66, 2.6]], ([x, y, r]) => star(x, y, r, honey[0]));
const sky360 = box(0, 0, 360, 190, 0, night[2]) + stars;
/**
 * This goes over the lower half of the sky, with the wall's top edge at y 90 and the floor from y
 * 150.
 */
const roof = path('M0 96H360V190H0Z', night[1]) + box(0, 90, 360, 10, 3, night[0]) + path('M0 150H360V190H0Z', '#6A70AE');
const dark = (body: string) => lowAnswer(body, box(0, 0, 214, 160, 22, night[2]) + path('M0 128H214V138Q214 160 192 160H22Q0 160 0 138Z', '#6A70AE'));

/**
 * The tip is at -34 and the foot at -6, so the lamp's rim, painted later around -8, hides the foot
 * and the flame seems to rise out of the bowl.
 */
const flame = path('M0 -34C12 -20 11 -8 0 -6C-11 -8 -12 -20 0 -34Z', honey[2]) + path('M0 -25C7 -16 6 -9 0 -7C-6 -9 -7 -16 0 -25Z', honey[0]);
/**
 * A burning lamp gets a faint glow and the flame; one that is out gets a thread of smoke. The bowl
 * is the same in both cases.
 */
const diya = (x: number, y: number, burns: boolean) =>
  at(x, y, (burns ? dot(0, -18, 25, honey[1], 'opacity=".24"') + flame : line('M0 -12q-6 -8 0 -14t0 -13', '#C9C6DE', 3, 'opacity=".8"')) + path('M-18 -8H18Q15 9 0 9T-18 -8Z', '#B9603F') + path('M-18 -8H8Q4 6 -6 8Q-16 4 -18 -8Z', '#D9825B') + oval(0, -8, 18, 4, '#8F4630'));

/** It shines to the right; 0 is straight ahead. Only the first bit of its light is drawn. */
const torch = (x: number, y: number, turn: number, size = 1, reach = 60) =>
  at(x, y, path(`M18 -9L${18 + reach} ${-9 - reach * 0.16}V${9 + reach * 0.16}L18 9Z`, honey[0], 'opacity=".8"') + box(-30, -7, 38, 14, 5, rose[2]) + box(-30, -7, 38, 6, 3, rose[1]) + path('M6 -8L19 -13V13L6 8Z', '#AEB9C8') + path('M6 -8L19 -13V-2L6 -2Z', '#E3E9F0'), size, turn);
/**
 * Elbow and hand are in the child's own units, while `turn` is in degrees, negative for upwards.
 * Nothing ties them together, so arm, torch and look have to be chosen to agree, as in `torch-up`
 * with -48 and eyes raised.
 */
const holds = (elbow: readonly [number, number], hand: readonly [number, number], turn: number, look: readonly [number, number]) => {
  const stance: Stance = { mouth: 'smile', look, arms: [arm(elbow, hand, 'grip'), hanging] };
  // The torch is not part of the child, so the hand's place is worked out again with the same foot
  // point and the same scale of 0.42. For a hand at 90, -164 this gives 97.8, 85.1, the extra 8
  // included. Changing the child's place or scale means changing it in both calls.
  return dark(child(meera, 52, 154, 1, stance, 0.42) + torch(52 + hand[0] * 0.42 + 8, 154 + hand[1] * 0.42, turn, 0.7, 66));
};

const owl = (x: number, y: number, size: number, eyes: 'open' | 'shut' | 'wink') => {
  // `side` is -1 for the eye on the left of the picture and 1 for the one on the right, and
  // mirrors the eye's place about the middle. A shut eye keeps its pale disc and gets a curved lid
  // instead of the pupil.
  const eye = (side: number, open: boolean) => dot(side * 13, -44, 12, cream[1]) + (open ? dot(side * 13, -44, 7.500, '#2E2A3B') + dot(side * 13 - 2.500, -47, 2.500, '#FFFFFF') : line(`M${side * 13 - 8} -45q8 8 16 0`, '#2E2A3B', 3.4));
  // The left eye is open unless the owl sleeps, and the right one is open only for `open`, so a
  // wink closes the right eye alone.
  return at(x, y, path('M-28 -58L-30 -78L-12 -66H12L30 -78L28 -58Q34 -34 28 -14Q20 2 0 2T-28 -14Q-34 -34 -28 -58Z', '#A97C52') + path('M12 -66L30 -78L28 -58Q34 -34 28 -14Q22 0 6 2Q24 -24 12 -66Z', '#8A5F3B') + oval(0, -16, 15, 15, '#E8CBA6') + eye(-1, eyes !== 'shut') + eye(1, eyes === 'open') + path('M-5 -38H5L0 -28Z', honey[2]) + line('M-10 2v5M-4 2v5M4 2v5M10 2v5', honey[2], 3.4), size);
};

/** Papa’s tummy under his blanket, full of air or not. */
const tummy = (x: number, y: number, high: boolean, size = 1) =>
  at(x, y, path(high ? 'M-34 0Q-30 -40 0 -42T34 0Z' : 'M-34 0Q-26 -16 0 -17T34 0Z', teal[2]) + path(high ? 'M-34 0Q-30 -40 0 -42Q-16 -28 -18 0Z' : 'M-34 0Q-26 -16 0 -17Q-16 -12 -18 0Z', teal[1]) + thing('cat', 0, high ? -62 : -37, 46), size);
/**
 * The cat rides on the blanket: its top is at 66 or 100 and the cat at 42 or 76, so the distance
 * stays 24 and both pairs must change together. Without `cat` it is still drawn, but in the air to
 * the right at a fixed height, with two strokes below it for the jump.
 */
const asleep = (high: boolean, cat = true) =>
  dark(
    box(4, 132, 152, 12, 5, rose[1]) + box(8, 116, 44, 18, 8, cream[1]) + at(34, 112, face(0, 0, 0.4, papa, { eyes: 'shut', mouth: 'oh' }), 1, -78) +
      path(high ? 'M48 132Q56 66 96 66Q124 68 134 112L152 132Z' : 'M48 132Q56 102 96 100Q124 102 134 116L152 132Z', teal[2]) + path(high ? 'M48 132Q56 66 96 66Q70 84 68 132Z' : 'M48 132Q56 102 96 100Q70 108 68 132Z', teal[1]) +
      (cat ? thing('cat', 97, high ? 42 : 76, 52) : thing('cat', 132, 40, 46) + line('M112 62q-8 6 -6 16M118 66q-4 6 -2 12', cream[0], 3)),
  );

/**
 * `inside` is keyed by window position, counted from 0, and its things are painted over lit and
 * dark windows alike. Windows start at 14 and repeat every 42, so the eighth ends at 344, within
 * the wall that ends at 356; a ninth would run past it to 386.
 */
const house = (lit: readonly boolean[], inside: Readonly<Record<number, string>>) =>
  moment(sky360 + box(4, 62, 352, 128, 10, earth[2]) + box(0, 54, 360, 14, 5, earth[1]) + lit.map((shines, i) => box(14 + i * 42, 92, 36, 52, 6, shines ? honey[1] : night[3]) + (shines ? line(`M${32 + i * 42} 94v48M${16 + i * 42} 116h32`, honey[2], 3) : '') + (inside[i] ? thing(inside[i], 32 + i * 42, 124, 31) : '')).join(''));

/**
 * The blanket follows the turned head and pillow in the string and covers the sleeper from the
 * neck down, which is why no body has to be drawn. Callers move the whole bed with `at`.
 */
const inBed = (who: Person, mood: Mood) => box(2, 152, 128, 12, 5, rose[1]) + box(8, 134, 42, 20, 9, cream[1]) + at(34, 128, face(0, 0, 0.42, who, mood), 1, -70) + path('M46 154Q58 116 90 122T138 154Z', violet[2]) + path('M46 154Q58 116 84 121Q64 130 64 154Z', violet[1]);
/**
 * The colour matches the unlit windows and the dark figure in `who-is-there`, so shadows look
 * alike across the night pictures.
 */
const shadowed = (art: string) => silhouette(art, night[3]);
const moonlit = box(0, 0, 360, 190, 0, night[1]) + dot(320, 34, 20, honey[0]) + each([[30, 24, 3.4], [90, 40, 3], [150, 18, 3.4], [214, 36, 3], [262, 16, 3]], ([x, y, r]) => star(x, y, r, honey[0])) + box(0, 116, 360, 40, 0, '#6A70AE') + box(0, 110, 360, 9, 4, night[0]) + path('M0 154H360V190H0Z', night[0]);

/**
 * All three are drawn around the origin so that the speech bubble can place them at one point. For
 * the sitting pose the hip at -66, scaled by 0.22 and moved down 34, comes to about 19.5, which
 * rests on the stool's top at 20; a change of scale would part them.
 */
const small = { lies: at(-24, 6, at(0, 0, face(0, 0, 0.25, meera, { eyes: 'shut' }), 1, -80) + path('M14 12Q24 -12 44 -8T70 12Z', violet[2])), stands: child(meera, 0, 34, 1, {}, 0.21), sits: child(meera, 0, 34, 1, { head: [6, -220], neck: [2, -166], hip: [-10, -66], sits: true, legs: [{ knee: [46, -70], foot: [50, -12] }, { knee: [36, -66], foot: [34, -12] }], arms: [arm([34, -110], [48, -76]), arm([-42, -110], [-20, -70])] }, 0.22) + box(-18, 20, 22, 14, 4, earth[2]) };
/**
 * Replacing a plain string affects only the first match, so the night square goes in once, just
 * before the first group, and lies behind that group. If the markup from `answer` held no such
 * opening tag, the square would be missing.
 */
const says = (what: string) => answer(path('M60 98L46 122L84 100Z', '#FFFFFF') + box(24, 10, 130, 94, 30, '#FFFFFF') + at(90, 58, what) + face(36, 132, 0.46, papa, { mouth: 'gasp', look: [0.5, -0.4] })).replace('<g ', `${box(0, 0, 160, 160, 22, night[1])}<g `);

/**
 * `full` runs from 0 to 1, and 0 skips the drink altogether. The surface moves down 114 and in by
 * 11 on both sides to follow the sloping walls. For 0.5 it lies at y 89 from 41.5 to 118.5, and
 * the oval on top gets the matching half width of 38.5.
 */
const cup = (full: number) => answer(path('M36 24H124L112 138Q111 146 103 146H57Q49 146 48 138Z', '#E4F3FA') + (full ? path(`M${36 + (1 - full) * 11} ${24 + (1 - full) * 114 + 8}H${124 - (1 - full) * 11}L112 138Q111 146 103 146H57Q49 146 48 138Z`, honey[1]) + oval(80, 32 + (1 - full) * 114, 44 - (1 - full) * 11, 7, honey[0]) : '') + line('M48 40L56 126', '#FFFFFF', 7, 'opacity=".8"') + line('M36 24H124', '#A9D6EF', 5));

/**
 * One place is one grape, so the number of pairs must agree with the number in the exported name.
 * Grapes are 23 across, and the places used are at least 25 apart, so none overlap and they can be
 * counted.
 */
const grapes = (...places: readonly (readonly [number, number])[]) =>
  answer(oval(80, 92, 74, 52, '#8D94A8') + oval(80, 87, 74, 52, '#E3E7EF') + oval(80, 88, 60, 41, cream[0]) + places.map(([x, y]) => dot(x, y, 11.500, violet[3]) + dot(x - 1.200, y - 1.200, 10, violet[2]) + dot(x - 4, y - 4.500, 2.800, violet[0])).join(''));

/** Letters as the stars draw them: corner by corner. */
const letters = {
  na: [[[24, 36], [52, 36], [80, 36], [108, 36], [136, 36]], [[108, 36], [108, 62], [108, 88], [108, 112], [108, 136]], [[108, 88], [84, 88], [58, 88], [50, 104]]],
  ma: [[[24, 36], [52, 36], [80, 36], [108, 36], [136, 36]], [[108, 36], [108, 68], [108, 98], [108, 136]], [[52, 36], [52, 66], [52, 98], [80, 98], [108, 98]], [[52, 98], [38, 110], [48, 122], [60, 110], [52, 98]]],
  ka: [[[20, 36], [50, 36], [80, 36], [110, 36], [140, 36]], [[80, 36], [80, 66], [80, 94], [80, 136]], [[80, 66], [56, 58], [38, 74], [46, 96], [64, 96], [80, 82]], [[80, 82], [98, 66], [120, 74], [122, 96], [108, 110]]],
} as const;
/**
 * Each stroke becomes one line, and then all points get a star on top of the lines. Strokes that
 * meet repeat the shared point, as `na` does with 108, 36, so two stars fall on the same spot and
 * look like one. Intermediate points matter too, since they set how closely the stars follow each
 * other.
 */
const starry = (name: keyof typeof letters) =>
  letters[name].map((points) => line(`M${points.map((point) => point.join(' ')).join('L')}`, '#A9AEE0', 5, 'opacity=".75"')).join('') + letters[name].flat().map(([x, y]) => star(x, y, 7.500, honey[1])).join('');

/**
 * A `reach` of 0 folds the torch's cone to nothing: `torch-off` needs no light, and
 * `straight-ahead` paints its own long beam. In `owls` the fourth bird sits at x 209, where the
 * big leaf is laid over it, and the inner four sit 4 lower to follow the sagging branch.
 * `owl-calls` recolours the tree before the owl is added, so the owl keeps its colours, and paints
 * the wall last to hide the child's lower half.
 */
export default {
  diyas: moment(sky360 + roof + [true, true, false, true, true, true, false, true].map((burns, i) => diya(26 + i * 44, 86, burns)).join('') + thing('mat', 180, 164, 78) + thing('glass', 150, 152, 26) + thing('banana', 190, 158, 26)),
  'six-grapes': grapes([44, 84], [70, 64], [104, 66], [120, 92], [88, 96], [64, 112]),
  'seven-grapes': grapes([50, 72], [78, 60], [110, 70], [40, 98], [72, 92], [98, 108], [122, 96]),
  'eight-grapes': grapes([42, 80], [68, 62], [96, 60], [120, 78], [66, 88], [96, 86], [56, 112], [102, 114]),
  beam: moment(sky360 + roof + `<g opacity=".55">${thing('cat', 306, 66, 58) + thing('🪣', 196, 146, 50) + thing('🪴', 300, 146, 58)}</g>` + torch(44, 142, -17, 1.3, 64)),
  'straight-ahead': moment(sky360 + roof + path('M128 92L330 60V132L128 108Z', honey[0], 'opacity=".45"') + oval(330, 96, 16, 37, honey[0]) + torch(96, 100, 0, 1.7, 0)),
  'torch-off': moment(
    box(0, 0, 360, 190, 0, night[3]) + `<g opacity=".5">${silhouette(child(papa, 84, 246, 1, {}, 0.72) + child(meera, 286, 206, -1, {}, 0.54), night[2])}</g>` + box(0, 150, 360, 40, 0, night[2], 'opacity=".5"') + `<g opacity=".6">${torch(184, 146, 0, 1.5, 0)}</g>`,
  ),
  'papa-and-cat': moment(sky360 + roof + at(74, 16, box(0, 148, 220, 14, 6, rose[1]) + box(8, 126, 62, 24, 11, cream[1]) + at(46, 118, face(0, 0, 0.58, papa, { eyes: 'shut', mouth: 'oh' }), 1, -78) + path('M66 148Q78 62 132 60Q172 62 186 120L212 148Z', teal[2]) + path('M66 148Q78 62 132 60Q96 84 94 148Z', teal[1]) + thing('cat', 134, 28, 72))),
  'who-is-there': moment(moonlit + at(6, -34, inBed(meera, { eyes: 'wide', mouth: 'wobble', brows: 'worried' }), 1.24) + dot(262, 104, 64, night[3], 'opacity=".5"') + dot(242, 98, 12, '#FFFFFF') + dot(282, 98, 12, '#FFFFFF') + dot(240, 100, 5, night[3]) + dot(280, 100, 5, night[3])),
  'owl-calls': moment(sky360 + tree(306, 190, 1.2).replaceAll('#7DB85C', '#4C7A5E').replaceAll(inks.leaf[2], '#3A6150') + owl(262, 66, 0.66, 'open') + line('M214 34l-12 -6M210 46h-14M214 58l-12 6', cream[0], 4) + child(meera, 92, 200, 1, { look: [0.8, -0.7], mouth: 'oh', brows: 'up', arms: [arm([52, -170], [66, -196], 'rest'), hanging] }, 0.5) + box(-8, 116, 238, 90, 4, '#6A70AE') + box(-8, 110, 246, 12, 5, night[0])),
  'torch-up': holds([52, -200], [78, -232], -48, [0.7, -0.8]),
  'torch-ahead': holds([58, -160], [90, -164], 0, [0.8, 0]),
  'torch-down': holds([56, -146], [80, -118], 46, [0.7, 0.8]),
  breathing: framed(400, 96, box(0, 0, 400, 96, 14, night[2]) + [true, false, true, false, true].map((high, i) => tummy(38 + i * 66, 90, high, 0.94)).join('') + dot(370, 52, 20, violet[0]) + '<text x="370" y="63" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="30" fill="#5B4494">?</text>'),
  'cat-high': asleep(true),
  'cat-low': asleep(false),
  'cat-jumps': asleep(false, false),
  owls: moment(sky360 + line('M-6 134Q180 146 366 130', earth[3], 12) + (['open', 'shut', 'open', 'shut', 'open', 'shut'] as const).map((eyes, i) => owl(32 + i * 59, 130 + (i > 0 && i < 5 ? 4 : 0), 0.86, eyes)).join('') + at(209, 92, path('M-28 4C-30 -26 0 -34 30 -24C36 8 12 30 -20 22Z', '#5B9A4B') + path('M-28 4C-10 -2 10 -12 30 -24C36 8 12 30 -20 22Z', '#4A8440') + line('M-32 26Q-6 0 24 -20', '#8FC56B', 3), 1.1)),
  'owl-open': dark(owl(80, 138, 1.6, 'open')),
  'owl-shut': dark(owl(80, 138, 1.6, 'shut')),
  'owl-wink': dark(owl(80, 138, 1.6, 'wink')),
  windows: house([true, false, true, false, true, false, false, false], { 3: 'cat', 5: 'bird', 6: '🪴' }),
  'two-round-eyes': moment(moonlit + shadowed(thing('🚲', 250, 104, 124)) + at(0, 20, inBed(meera, { eyes: 'wide', mouth: 'wobble', brows: 'worried' }))),
  waves: moment(moonlit + line('M120 30Q220 46 296 24', night[3], 4) + at(214, 86, shadowed(thing('shirt', 0, 0, 112)), 1, -8) + gust(112, 76, 40) + at(0, 20, inBed(meera, { eyes: 'wide', mouth: 'oh', brows: 'worried' }))),
  pillow: moment(moonlit + path('M112 62Q180 48 248 62Q258 112 248 164Q180 178 112 164Q102 112 112 62Z', cream[1]) + path('M232 60L248 62Q258 112 248 164Q220 172 196 172Q240 130 232 60Z', cream[2]) + dot(154, 100, 12, '#2E2A3B') + dot(206, 100, 12, '#2E2A3B') + dot(150, 96, 4, '#FFFFFF') + dot(202, 96, 4, '#FFFFFF') + path('M142 130H218Q212 154 180 154T142 130Z', rose[3]) + path('M152 130H166L159 142ZM194 130H208L201 142Z', '#FFFFFF') + [130, 230].map((x) => `<text x="${x}" y="46" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="34" fill="${cream[0]}">?</text>`).join('')),
  opposite: moment(sky360 + roof + at(150, 16, inBed(meera, { mouth: 'grin', look: [0.3, 0.4] })) + child(papa, 76, 262, 1, { look: [0.7, 0.4], mouth: 'gasp', arms: [arm([62, -200], [80, -262], 'point'), hanging] }, 0.78)),
  'eyes-wide': answer(box(0, 0, 160, 160, 22, night[1]) + face(80, 84, 1.04, meera, { eyes: 'wide', mouth: 'grin' })),
  'eyes-shut': answer(box(0, 0, 160, 160, 22, night[1]) + face(80, 84, 1.04, meera, { eyes: 'shut' })),
  'eyes-sleepy': answer(box(0, 0, 160, 160, 22, night[1]) + face(80, 84, 1.04, meera, { eyes: 'half', mouth: 'gasp' })),
  'says-lie': says(small.lies),
  'says-stand': says(small.stands),
  'says-sit': says(small.sits),
  full: cup(1),
  half: cup(0.5),
  empty: cup(0),
  'stars-na': moment(box(0, 0, 360, 190, 0, night[2]) + stars.replaceAll(honey[0], night[0]) + at(88, -4, starry('na'), 1.18)),
  'na-stars': lowAnswer(starry('na'), box(0, 0, 214, 160, 22, night[2])),
  'ma-stars': lowAnswer(starry('ma'), box(0, 0, 214, 160, 22, night[2])),
  'ka-stars': lowAnswer(starry('ka'), box(0, 0, 214, 160, 22, night[2])),
};
