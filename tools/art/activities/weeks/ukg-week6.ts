/** The puppet man comes to our lane: a king without his crown, a dancer who turns, and bubbles from a star. */
import { inks } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at, each, star } from '../../shapes';
import type { Person } from '../../stories/figure';
import { arm, child, hanging, kabir, zoya } from '../cast';
import { answer, framed, moment, tile } from '../places';
import { thing } from '../thing';

/**
 * Builds the puppet-show pictures as strings of SVG markup. Helpers draw puppets, bubbles, hats
 * and coins around their own origin, and at places and scales them. Wide scenes go through moment
 * over a 360 by 190 backdrop; small pictures go through framed at 160 by 104, or through answer on
 * a 160 by 160 ground. Later pieces paint over earlier ones, which is how string ends and the tops
 * of legs get hidden. The king's strings are not tied to him by code, so their end points must be
 * kept in agreement by hand.
 */
const { leaf: green, sky, honey, rose, violet, earth, teal, cream, night } = inks;

/**
 * A hand position in the king's own units, before at scales him. It must be a fixed pair because
 * king spreads it into dot. In the strings scene, [-72, -4] placed at 180, 104 with scale 0.94
 * puts the hand at about 112, 100, and the blue string is written to end at 108, 100.
 */
type Spot = readonly [number, number];
const wood = ['#E3B084', '#C98D5E'] as const;

const stage = box(0, 0, 360, 190, 0, '#FFE3B8') + path('M0 160H360V190H0Z', earth[2]) + path('M0 160H360V167H0Z', earth[1]) + path('M0 0H360V20Q345 36 330 20Q315 36 300 20Q285 36 270 20Q255 36 240 20Q225 36 210 20Q195 36 180 20Q165 36 150 20Q135 36 120 20Q105 36 90 20Q75 36 60 20Q45 36 30 20Q15 36 0 20Z', rose[3]) + path('M0 14H30Q34 100 8 162H0ZM360 14H330Q326 100 352 162H360Z', rose[2]);
const low = (tone: string, body: string) => framed(160, 104, box(0, 0, 160, 104, 18, tone) + body);
/**
 * The square counterpart of low. The floor bands in in-a-heap and still-stands round their bottom
 * corners by the same 24, so a new radius here must be copied there.
 */
const ground = (tone: string) => box(0, 0, 160, 160, 24, tone);

/**
 * king draws no crown on his head, so lost-crown and strings can show it beside the monkey
 * instead.
 */
const crown = (x: number, y: number, size: number, turn = 0) => thing('👑', x, y, size, turn);
/** The king hangs from the middle of his shoulders; his hands are where their strings hold them. */
const king = (left: Spot, right: Spot) =>
  line(`M-14 4Q${left[0] * 0.7} ${left[1] * 0.4 + 8} ${left}M14 4Q${right[0] * 0.7} ${right[1] * 0.4 + 8} ${right}`, violet[2], 13) + dot(...left, 7, wood[0]) + dot(...right, 7, wood[0]) +
  path('M-18 -4H18L40 76Q0 88 -40 76Z', violet[2]) + path('M2 -4H18L40 76Q24 82 6 83Z', violet[3]) + line('M-39 72Q0 84 39 72', honey[1], 7) + line('M0 4V74', honey[1], 5) +
  oval(0, -26, 22, 25, wood[1]) + oval(-2, -28, 19, 22, wood[0]) + path('M-22 -32Q-20 -54 0 -54T22 -32Q0 -42 -22 -32Z', '#33262E') + dot(-8, -28, 4.6, '#FFFFFF') + dot(8, -28, 4.6, '#FFFFFF') + dot(-8, -27, 2.6, '#2E2A3B') + dot(8, -27, 2.6, '#2E2A3B') + path('M0 -18Q10 -24 24 -14Q12 -8 0 -14Q-12 -8 -24 -14Q-10 -24 0 -18Z', '#33262E');
/**
 * Reaches 62 to either side of x. The strings scene ties its threads at 124, 180 and 236, at most
 * 56 from the centre, so the knots stay on the wood.
 */
const bar = (x: number, y: number) => box(x - 62, y - 5, 124, 10, 5, earth[3]) + box(x - 62, y - 5, 124, 5, 3, earth[2]);

/**
 * For the side views, 1 and -1 serve as the horizontal scale, so left is right mirrored. The front
 * and back views must return before that step: a scale of 0 would flatten the drawing to nothing,
 * and 2 would stretch it.
 */
const faces = { front: 0, right: 1, back: 2, left: -1 } as const;
type View = keyof typeof faces;
/** The dancer, seen from the side that she shows; her plait hangs down her back. */
const dancer = (view: View) => {
  const way = faces[view];
  // Kept outside the mirrored group, so the darker side of the skirt stays on the right in all
  // four views.
  const skirt = path('M-13 -2H13L40 66Q0 80 -40 66Z', teal[2]) + path('M3 -2H13L40 66Q26 73 8 74Z', teal[3]) + line('M-38 60Q0 74 38 60', honey[1], 6) + box(-13, -6, 26, 20, 6, rose[2]);
  const hair = '#33262E';
  if (view === 'back') return skirt + dot(0, -24, 20, hair) + line('M0 -14V36', hair, 11) + dot(0, 40, 6, honey[1]);
  if (view === 'front') return skirt + dot(0, -24, 20, hair) + oval(0, -21, 15.500, 17, wood[0]) + path('M-16 -24Q-12 -40 0 -40T16 -24Q6 -34 0 -35Q-6 -34 -16 -24Z', hair) + dot(-6, -22, 2.8, '#2E2A3B') + dot(6, -22, 2.8, '#2E2A3B') + dot(0, -30, 2.2, rose[3]) + line('M-5 -13Q0 -9 5 -13', rose[3], 3);
  // Drawn facing right with the plait trailing at negative x, so a scale of -1 carries face and
  // plait across together.
  return skirt + at(0, 0, line('M-17 -18Q-26 6 -20 34', hair, 10) + dot(-20, 38, 6, honey[1]) + dot(0, -24, 20, hair) + path('M-2 -36Q16 -38 17 -26L24 -19L17 -16Q16 -5 2 -5Q-8 -12 -2 -36Z', wood[0]) + dot(9, -24, 2.8, '#2E2A3B') + line('M11 -12H16', rose[3], 3), [way, 1]);
};
/**
 * The head's top is 44 units above the dancer's origin and the string stops at 40, so the hair,
 * painted afterwards, covers its end. At y 104 and size 0.84 the string ends at 70.4 and the head
 * begins at about 67.
 */
const strung = (x: number, y: number, view: View, size = 1) => line(`M${x} 0V${y - 40 * size}`, '#FFFFFF', 2.4) + at(x, y, dancer(view), size);
/**
 * The turning scene shows front, right, back, left, front and a question mark. Four views make a
 * full turn, so after the second front comes to-the-right.
 */
const oneDancer = (view: View) => low('#FFE3B8', at(80, 50, dancer(view), 0.86));

/**
 * Drawn at radius 30 and scaled by r / 30, so digit and rims shrink with the coin: an r of 15
 * would halve the digit from 36 to 18.
 */
const coin = (x: number, y: number, worth: number, r = 30) => at(x, y, dot(1, 3, 30, '#8793A6') + dot(0, 0, 30, '#C8D0DB') + dot(0, 0, 24, '#E3E9F0') + `<text y="13" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="36" fill="#4B5A72">${worth}</text>`, r / 30);
/**
 * Count and worth run opposite ways in the three purses: three ones make 3, two twos make 4, and a
 * single five makes 5.
 */
const purse = (coins: string) => answer(ground('#CFEBE4') + coins);

/**
 * The legs start at y 136, and the curtain in feet-below is painted after them, so its wavy hem
 * near 140 covers their tops. That scene's rows mix numbers with strings, hence its Number and
 * String calls.
 */
const shoes = (x: number, colour: string, shade: string) => [-11, 11].map((dx) => at(x + dx, 158, line('M0 -22V-6', wood[1], 8) + path('M-8 -9H7Q12 0 10 6H-9Q-12 0 -8 -9Z', colour) + path('M-9 3H10V7H-9Z', shade))).join('');

const film = (x: number, y: number, r: number) => at(x, y, dot(0, 0, 30, '#BFE3F1', 'opacity=".8"') + dot(0, 0, 30, 'none', 'stroke="#8D9FE0" stroke-width="3.500"') + line('M-19 -12Q-12 -22 0 -23', '#FFFFFF', 5) + line('M20 10Q14 20 4 23', '#F2A7B5', 4) + line('M-21 6Q-18 15 -11 20', '#FBC95A', 4), r / 30);
/**
 * Ten points, 36 degrees apart and starting straight up, alternate between r and 0.46 of r. For an
 * r of 38 the first is 0 -38; the second has a reach of 17.48 and rounds to 10 -14. A fill and its
 * outline need the same r to coincide.
 */
const starLine = (r: number) => `M${Array.from({ length: 10 }, (_, i) => { const turn = -Math.PI / 2 + (i * Math.PI) / 5; const reach = i % 2 ? r * 0.46 : r; return `${Math.round(reach * Math.cos(turn))} ${Math.round(reach * Math.sin(turn))}`; }).join('L')}Z`;
const wand = (x: number, y: number, size: number) => at(x, y, line('M0 26V96', rose[2], 8) + path(starLine(38), '#DDF0FA', 'opacity=".9"') + line(starLine(38), rose[2], 8), size);
const park = box(0, 0, 360, 190, 0, '#DDF0FA') + path('M0 150Q180 132 360 150V190H0Z', green[1]);
/** Blows through whatever is held up at (140, 76). */
const blower = (who: Person) => child(who, 70, 226, 1, { mouth: 'oh', look: [0.8, 0.1], arms: [arm([72, -176], [110, -186], 'grip'), hanging] }, 0.62);
const handWith = (more: string) => answer(ground('#DDF0FA') + thing('✋', 80, 84, 112) + more);

const card = (x: number, y: number, words: string, width: number) => box(x - width / 2 + 3, y - 33, width, 74, 8, '#2E2A3B', 'opacity=".14"') + box(x - width / 2, y - 37, width, 74, 8, '#FFFFFF') + `<text x="${x}" y="${y + 15}" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="46" fill="${violet[3]}">${words}</text>`;
/**
 * Adding half the width keeps the card's left edge at 158, beside the hand: 124 gives 158 to 282,
 * and 188 gives 158 to 346, still inside 360. The words are not measured, so a longer phrase needs
 * a larger width from the caller. The hand comes last so that it overlaps the card.
 */
const holdsUp = (words: string, width: number) => moment(stage + strung(92, 96, 'front', 1.04) + line('M104 92Q130 96 146 104', rose[2], 9) + card(158 + width / 2, 100, words, width) + dot(156, 108, 7, wood[0]));
const hat = (tone: string, shade: string) => path('M-38 14Q-38 -44 0 -46Q38 -44 38 14Z', tone) + path('M8 -45Q38 -40 38 14H14Q20 -20 8 -45Z', shade) + oval(0, 16, 64, 14, shade) + oval(-2, 12, 62, 12, tone) + line('M-37 0Q0 10 37 0', '#FFFFFF', 7);
const cup = (tone: string, shade: string) => line('M36 -14Q66 -16 60 10Q54 28 32 24', shade, 11) + path('M-42 -36H42L36 40Q34 48 26 48H-26Q-34 48 -36 40Z', tone) + path('M18 -36H42L36 40Q34 48 26 48H10Q20 6 18 -36Z', shade) + oval(0, -36, 42, 9, cream[2]);
/**
 * Main colour first, shade second. hat and cup receive the pair by spreading, which needs the
 * fixed length that as const gives. In wardrobe the columns are hat and cup and the rows red and
 * blue, so the question mark stands in the blue cup's place.
 */
const red = ['#E2574C', '#B93F3A'] as const;
const blue = ['#5FA6DC', '#3A7CAA'] as const;

/** The long stroke of the letter is the magician's stick. */
const magic = (x: number, y: number) => at(x, y, line('M0 44V-34', honey[2], 8) + line('M-2 42V-32', honey[1], 3) + star(0, -44, 15, honey[1]) + line('M-22 -52l-8 -6M22 -52l8 -6M0 -68v-9', honey[2], 4));
/**
 * Tiles sit 76 apart from x 60. A letter with its vowel sign, such as खा, is two code points, so
 * callers pass separate strings and not a word to be split. The stick arrives in more and must
 * clear the last tile: a third letter is centred at 212, and baadal puts the stick at 316.
 */
const spell = (letters: readonly string[], more: string) => moment(box(0, 0, 360, 190, 0, night[2]) + path('M0 156H360V190H0Z', night[3]) + star(30, 30, 6, honey[1]) + star(330, 26, 6, honey[1]) + star(196, 24, 4, honey[1]) + letters.map((letter, i) => tile(letter, 60 + i * 76, 100, i ? violet[3] : rose[3], 66)).join('') + more);

/**
 * Nine places in groups of lantern, star, star. The null is the third of the last group, so a star
 * belongs there.
 */
const lampRing = (['lantern', 'star', 'star', 'lantern', 'star', 'star', 'lantern', 'star', null] as const).map((kind, i) => {
  const turn = -Math.PI / 2 + (i * 2 * Math.PI) / 9;
  // Steps of 40 degrees, clockwise from the top of an ellipse. Index 8 falls at 230 degrees, which
  // is about 104, 44.
  const [x, y] = [180 + 118 * Math.cos(turn), 98 + 70 * Math.sin(turn)];
  return kind ? thing(kind === 'star' ? '⭐' : '🏮', x, y, 36) : dot(x, y, 17, '#FFFFFF') + `<text x="${Math.round(x)}" y="${Math.round(y) + 9}" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="26" fill="#5B4494">?</text>`;
}).join('');

/** The string of one hand, wound up. */
const spool = (tone: string, shade: string) =>
  framed(160, 104, line('M104 74Q124 78 126 62T144 50', tone, 5) + box(50, 20, 60, 64, 4, shade) + box(50, 20, 46, 64, 4, tone) + line('M52 32L108 28M52 44L108 40M52 56L108 52M52 68L108 64M52 79L108 75', shade, 3) + [10, 82].map((y) => box(42, y, 76, 13, 6, earth[2]) + box(42, y, 60, 9, 4.5, earth[1])).join(''));

/**
 * For in-a-heap the king sits in an inner svg whose viewport runs from y -60 to 4. An inner svg
 * clips to its viewport, so little more than his head is left to lie on the heap. The keys
 * red-string, yellow-string and blue-string are generated, so a text search for them finds nothing
 * here.
 */
export default {
  'curtain-up': moment(stage + bar(180, 8) + line('M132 8L142 64M228 8L218 64M180 8V46', '#FFFFFF', 2.4) + at(180, 90, king([-40, -22], [40, -22]), 0.92) + strung(78, 104, 'right', 0.84) + strung(282, 104, 'left', 0.84)),
  queue: moment(park + path('M284 40H352V170H284Z', rose[2]) + path('M276 40H360V56H276Z', rose[3]) + box(294, 74, 46, 40, 5, honey[0]) + thing('🎟', 318, 30, 40) + thing('🧓', 318, 98, 32) + each([['🐄', 30, 56], ['🐘', 88, 62], ['🐕', 146, 52], ['🐐', 198, 52], ['cat', 252, 50]], ([name, x, size]) => thing(String(name), Number(x), 166 - Number(size) / 2, Number(size), 0, name !== '🐘' && name !== 'cat'))),
  'three-ones': purse(coin(50, 58, 1) + coin(112, 62, 1) + coin(80, 112, 1)),
  'two-twos': purse(coin(50, 82, 2) + coin(112, 82, 2)),
  'one-five': purse(coin(80, 80, 5)),
  'feet-below': moment(box(0, 0, 360, 190, 0, '#FFE3B8') + path('M0 160H360V190H0Z', earth[2]) + each([[62, rose[2], rose[3]], [140, sky[2], sky[3]], [220, honey[1], honey[2]], [298, green[1], green[2]]], ([x, tone, shade]) => shoes(Number(x), String(tone), String(shade))) + path('M0 0H360V140Q350 150 340 140T320 140T300 140T280 140T260 140T240 140T220 140T200 140T180 140T160 140T140 140T120 140T100 140T80 140T60 140T40 140T20 140T0 140Z', rose[2]) + line(Array.from({ length: 9 }, (_, i) => `M${20 + i * 40} 8V134`).join(''), rose[3], 7, 'opacity=".55"') + box(0, 0, 360, 12, 0, honey[2])),
  bubbles: moment(park + film(214, 66, 30) + film(280, 42, 20) + film(300, 110, 26) + film(164, 44, 13) + blower(zoya) + line('M140 118V92', rose[2], 6) + dot(140, 76, 15, 'none', `stroke="${rose[2]}" stroke-width="6"`)),
  'star-ring': moment(park + blower(kabir) + wand(148, 74, 0.66)),
  'round-bubble': low(sky[0], film(80, 52, 42)),
  'star-bubble': low(sky[0], at(80, 56, path(starLine(46), '#BFE3F1') + line(starLine(46), '#8D9FE0', 5) + line('M-10 -12Q-6 -21 0 -28', '#FFFFFF', 5))),
  'square-bubble': low(sky[0], box(44, 16, 72, 72, 6, '#BFE3F1') + line('M44 16H116V88H44Z', '#8D9FE0', 5) + line('M56 42V28H70', '#FFFFFF', 5)),
  'wet-hand': handWith(thing('water', 34, 44, 38) + thing('water', 128, 60, 32) + thing('water', 116, 122, 36) + thing('water', 44, 118, 30)),
  'dry-hand': handWith(path('M96 84H152V140Q140 148 124 142T96 144Z', cream[0]) + path('M96 84H152V94H96Z', rose[1]) + line('M96 128H152', rose[1], 6)),
  'sandy-hand': handWith(each([[66, 66, 4], [82, 82, 5], [96, 96, 4], [74, 104, 5], [90, 118, 4], [62, 90, 4], [104, 78, 4], [78, 44, 4], [96, 50, 4], [62, 44, 3], [84, 64, 4], [110, 104, 4]], ([x, y, r]) => dot(x, y, r, earth[2])) + path('M14 146Q40 124 78 140T146 146V150H14Z', honey[2])),
  turning: moment(stage + (['front', 'right', 'back', 'left', 'front'] as const).map((view, i) => strung(52 + i * 54, 106, view, 0.72)).join('') + '<text x="318" y="120" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="40" fill="#5B4494">?</text>'),
  'one-turn': moment(stage + (['front', 'right', 'back', 'left'] as const).map((view, i) => strung(66 + i * 76, 104, view, 0.9)).join('')),
  'to-the-right': oneDancer('right'),
  'to-the-left': oneDancer('left'),
  'from-behind': oneDancer('back'),
  'lamp-ring': moment(box(0, 0, 360, 190, 0, night[2]) + oval(180, 104, 84, 44, night[3]) + at(180, 102, dancer('front'), 0.72) + lampRing),
  wardrobe: moment(box(0, 0, 360, 190, 0, earth[1]) + box(56, 8, 248, 174, 10, earth[3]) + each([[66, 18], [184, 18], [66, 99], [184, 99]], ([x, y]) => box(x, y, 110, 74, 6, cream[1])) + at(121, 58, hat(...red), 0.62) + at(239, 54, cup(...red), 0.6) + at(121, 139, hat(...blue), 0.62) + '<text x="239" y="152" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="46" fill="#5B4494">?</text>'),
  'red-hat': framed(160, 104, at(80, 66, hat(...red))),
  'blue-hat': framed(160, 104, at(80, 66, hat(...blue))),
  'red-cup': framed(160, 104, at(74, 50, cup(...red))),
  'blue-cup': framed(160, 104, at(74, 50, cup(...blue))),
  'lost-crown': moment(stage + line('M180 0V50M142 0L152 68M218 0L208 68', '#FFFFFF', 2.4) + at(180, 92, king([-34, -24], [34, -24]), 0.94) + thing('🐘', 74, 124, 78) + thing('🐒', 274, 118, 82, 0, true) + crown(248, 74, 28, -18)),
  strings: moment(
    stage + bar(180, 26) + line('M124 28Q170 70 252 100', red[0], 4) + line('M180 28Q150 90 166 158', honey[2], 4) + line('M236 28Q190 60 108 100', blue[0], 4) + at(180, 104, king([-72, -4], [72, -4]), 0.94) + dot(124, 26, 9, red[0]) + dot(180, 26, 9, honey[1]) + dot(236, 26, 9, blue[0]) + thing('🐒', 318, 122, 62, 0, true) + crown(298, 88, 24, -18),
  ),
  ...Object.fromEntries(([['red', red], ['yellow', [honey[1], honey[2]]], ['blue', blue]] as const).map(([name, [tone, shade]]) => [`${name}-string`, spool(tone, shade)])),
  'in-a-heap': answer(ground('#FFE3B8') + path('M0 122H160V136Q160 160 136 160H24Q0 160 0 136Z', earth[1]) + path('M18 136Q20 96 60 100Q84 84 110 104Q146 108 146 138Q80 150 18 136Z', violet[2]) + path('M86 96Q110 96 116 108Q146 110 146 138Q120 144 92 143Q104 120 86 96Z', violet[3]) + line('M22 134Q80 148 144 134', honey[1], 7) + line('M40 118Q24 130 12 128M122 120Q140 134 152 130', violet[2], 12) + dot(12, 130, 6, wood[0]) + dot(150, 132, 6, wood[0]) + `<g transform="translate(78 96) rotate(78)"><svg x="-30" y="-60" width="60" height="64" viewBox="-30 -60 60 64">${king([-20, 0], [20, 0])}</svg></g>` + line('M30 92Q14 60 40 56T52 26T88 40M112 86Q140 70 124 50T140 22', '#FFFFFF', 3.4)),
  'still-stands': answer(ground('#FFE3B8') + path('M0 132H160V136Q160 160 136 160H24Q0 160 0 136Z', earth[1]) + at(80, 70, king([-40, 20], [40, 20]), 0.88)),
  'flies-off': answer(ground(sky[0]) + thing('☁', 38, 134, 54) + thing('☁', 124, 140, 46) + at(80, 62, king([-46, -22], [46, -22]), 0.82)),
  'says-hat': holdsUp('hat', 124),
  'says-bus': holdsUp('bus', 124),
  'says-run': holdsUp('run', 124),
  'says-red-hat': holdsUp('red hat', 188),
  khaat: spell(['खा', 'ट'], magic(244, 104) + thing('✨', 306, 92, 52)),
  kaar: spell(['का', 'र'], magic(244, 104) + thing('✨', 306, 92, 52)),
  baadal: spell(['ब', 'द', 'ल'], magic(316, 104)),
  magician: spell(['ख', 'ट'], magic(214, 104) + at(298, 104, king([-40, -20], [30, -10]), 0.86) + thing('hat', 298, 50, 56)),
};
