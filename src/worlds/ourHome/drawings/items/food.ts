/*
 * Draws food as SVG strings, for every stage from whole to burnt. Small shape functions take
 * colours, so the raw and the cooked form of a food can share one outline, and others lay out
 * slices or grains from a single piece. One function turns these drawings into a look that picks
 * by `prep` and lists its own states. The finished table then passes through a wrapper that
 * shrinks food according to what it lies in, so no single drawing needs to know about vessels.
 */
import { ink, inks } from '../../../../pictures/palette';
import { at, dot, line, oval, path } from '../../../../pictures/shapes';
import type { Item } from '../../home';
import type { KindOf } from '../../kinds';
import type { ItemLook } from '../look';
import { glint, shade } from '../shade';

const { leaf, honey, rose, earth, cream, violet, sky, peach } = inks;
/**
 * Used for the whole tomato alone; its slices bring their own reds.
 */
const red = '#E5523F';
const brown = '#7A4526';

/** Three slices lean on each other like the pages of a fan. */
const three = (slice: string) => at(16, -12, slice, 1, 16) + at(0, -14, slice) + at(-16, -12, slice, 1, -16);
/** Dark bars where the pan was hottest. */
const grill = (...bars: readonly string[]) => line(bars.join(''), brown, 3.4, 'opacity=".85"');

/** Whatever it was, it is a lump of coal now. */
const burnt =
  line('M-8 -31q-5 -4 0 -8t0 -7M8 -29q5 -4 1 -8t1 -7', '#8B8592', 3, 'opacity=".6"') +
  path('M-21 -2Q-27 -11 -19 -17Q-17 -27 -6 -24Q3 -31 11 -23Q22 -22 21 -13Q27 -4 18 0H-15Q-19 1 -21 -2Z', '#2F282D') +
  path('M-18 -14Q-14 -23 -6 -21Q2 -27 9 -20Q2 -22 -3 -17Q-11 -19 -18 -14Z', '#5C5157') +
  line('M-9 -11L-4 -6L1 -10M9 -14L13 -8', '#E8743B', 2.2);

/** What lies in something smaller than a plate is a helping of it. */
const helpings: Readonly<Record<string, number>> = { spoon: 0.42, ladle: 0.55, jar: 0.66, 'breakfast-bowl': 0.72, colander: 0.74, pan: 0.8, pot: 0.84 };

/**
 * Wraps each entry under its own key. `Object.fromEntries` forgets which keys it was given, so the
 * cast restores the type, which holds because no key is added or dropped.
 */
function served(looks: Record<KindOf<'food'>, ItemLook>) {
  // The place an item is in is looked up among the helpings; one not listed there, or no place at
  // all, leaves full size. Scaling is about the item's origin, so food keeps resting on the same
  // point: an apple whose stalk ends 43 up reaches only about 18 in the spoon. States pass through
  // untouched.
  const helpingOf = ({ draw, states }: ItemLook): ItemLook => ({ states, draw: (item, home) => (item.in && helpings[item.in] ? at(0, 0, draw(item, home), helpings[item.in]) : draw(item, home)) });
  return Object.fromEntries(Object.entries(looks).map(([kind, look]) => [kind, helpingOf(look)])) as typeof looks;
}

/**
 * Only the whole form is required, because the missing ones are filled in from it or from the
 * shared lump of coal.
 */
type Looks = Partial<Record<Item['prep'], string>> & { whole: string };

/** Food is whole, then sliced, cooked and burnt; what can’t be sliced looks the same on the board. */
function food(looks: Looks): ItemLook {
  // Defaults come first and the food's own drawings are spread over them. The egg has no sliced
  // form, so slicing it still shows the whole egg. Leave a missing form out altogether: a key
  // present with the value undefined would wipe out its default.
  const drawn = { sliced: looks.whole, cooked: looks.whole, burnt, ...looks };
  // States come from the forms a food really has, plus burnt, so a stage that looks like another
  // is not listed. The egg gives {}, cooked and burnt; the apple gives those and sliced. Whole is
  // filtered out, as the leading {} takes its place.
  return { draw: ({ prep }) => drawn[prep], states: [{}, ...(Object.keys({ ...looks, burnt }) as Item['prep'][]).filter((prep) => prep !== 'whole').map((prep) => ({ prep }))] };
}

/**
 * The drink begins at -30, ten below the rim, and `more` is laid over it for froth or fruit. Shade
 * and glint follow, so they seem to lie on the glass. Its users never read `prep`, so milk and
 * smoothie look the same at every stage.
 */
const glassOf = (drink: string, more = '') =>
  path('M-13 -40H13L10 -1Q0 1 -10 -1Z', '#E3F1F7') + path('M-11.5 -30Q0 -27 11.5 -30L9 -3Q0 -1 -9 -3Z', drink) + more + shade('M6 -29L11.5 -30L9 -3L5 -2Z', 0.08) + glint('M-10 -37H-6L-5 -6H-8Z', 0.7);

/**
 * Each entry is x, y and turn: one grain on top, two below it, four at the bottom. They are
 * painted in this order, so the lower rows overlap the upper. `as const` keeps the entries as
 * tuples, so their numbers need no assertion when unpacked.
 */
const heap = [[0, -11, 10], [-9, -9, -25], [9, -9, 30], [-15, -3, 15], [-5, -3, -10], [5, -4, 20], [15, -3, -20]] as const;
/**
 * The grain must be drawn round 0,0, since it is turned about that point before being set in the
 * heap.
 */
const seven = (one: string) => heap.map(([x, y, turn]) => at(x, y, one, 1, turn)).join('');

/**
 * Like every slice here it is drawn round 0,0 and reaches about 13 down. The fan sets the outer
 * slices at -12 and the middle one at -14, so their lower edges come to rest close to y 0. A slice
 * drawn much larger would sink below the ground.
 */
const appleSlice = (rind: string, flesh: string, pips: string) => path('M-13 -6Q-13 13 0 13Q13 13 13 -6Q0 -12 -13 -6Z', rind) + path('M-10 -6Q-9 9 0 9Q9 9 10 -6Q0 -10 -10 -6Z', flesh) + path('M-4 -1q-3 4 0 6q2 -3 0 -6ZM4 -1q3 4 0 6q-2 -3 0 -6Z', pips);
/**
 * The flesh sits half a unit up and to the left of the rind, which leaves the rind 3 thick at the
 * right and below but 2 at the left and on top.
 */
const coin = (rind: string, flesh: string, core: string) => dot(0, 1, 11.5, rind) + dot(-0.5, 0.5, 9, flesh) + path('M0 -5L2 -1L6 0L2 2.5L1 7L-1.5 3L-6 2L-2 -1Z', core);
/**
 * The four seed pockets stop 2 short of each axis, which leaves a cross of flesh 4 wide between
 * them.
 */
const tomatoSlice = (rind: string, flesh: string, seeds: string) => dot(0, 0, 13, rind) + dot(0, 0, 10.5, flesh) + path('M-2 -2L-2 -8Q-8 -8 -8 -2ZM2 -2V-8Q8 -8 8 -2ZM-2 2V8Q-8 8 -8 2ZM2 2V8Q8 8 8 2Z', seeds);
const breadSlice = (crust: string, crumb: string) => path('M-11 14V-3Q-16 -13 -6 -14H6Q16 -13 11 -3V14Z', crust) + path('M-8 11V-4Q-12 -10 -5 -11H5Q12 -10 8 -4V11Z', crumb);
/**
 * The crust colour returns in the two fibre lines, so the cooked edge and the grain of the meat
 * change together.
 */
const meatSlice = (crust: string, meat: string) => path('M-12 10Q-15 -12 0 -13Q15 -12 12 10Q0 15 -12 10Z', crust) + path('M-9 7Q-11 -9 0 -10Q11 -9 9 7Q0 11 -9 7Z', meat) + line('M-4 -4Q0 -6 4 -4M-5 2Q0 0 5 2', crust, 1.8, 'opacity=".6"');
/**
 * The holes are dots in the rind colour painted on the cheese, not openings, so nothing behind the
 * slice shows through.
 */
const cheeseSlice = (rind: string, cheese: string) => path('M-11 13V-10L9 -14Q12 -14 12 -11V13Z', rind) + path('M-11 13V-8L9 -11V13Z', cheese) + dot(-4, 0, 2.8, rind) + dot(4, 7, 2.2, rind) + dot(3, -5, 1.8, rind);
const berryHalf = (skin: string, flesh: string) => path('M0 13C-12 6 -13 -9 -5 -10Q0 -7 5 -10C13 -9 12 6 0 13Z', skin) + path('M0 9C-8 4 -9 -6 -4 -6.5Q0 -4 4 -6.5C9 -6 8 4 0 9Z', flesh) + path('M0 5Q-4 1 0 -3Q4 1 0 5Z', cream[0]);

/**
 * Placed three times for the whole berries: the one at -22 is painted first and lies behind, while
 * the front two, at -11, bring their tips to about y 1.
 */
const berry = path('M0 12C-13 5 -13 -10 -5 -11H5C13 -10 13 5 0 12Z', '#E0405A') + shade('M3 -11H5C13 -10 13 5 0 12Q8 2 3 -11Z') + path('M-8 -10L-3 -12L0 -16L3 -12L8 -10L3 -8L0 -5L-3 -8Z', leaf[2]) + path('M-5 -3v2M0 1v2M5 -3v2M-3 5v1.5M3 5v1.5', 'none', `stroke="${honey[0]}" stroke-width="1.8" stroke-linecap="round"`);

/**
 * The fish faces left. Tail and fins come first so that the body covers their roots, and the belly
 * repeats the lower curve of the back so that the two meet exactly. Cuts and grill bars go in
 * through `more`, before the eye, which therefore stays clear.
 */
function fishOf(back: string, belly: string, fin: string, more = '') {
  return (
    path('M14 -15L28 -26Q32 -14 28 -4Z', fin) +
    path('M-9 -24Q2 -34 12 -22ZM-4 -4Q2 4 9 -5Z', fin) +
    path('M-28 -13C-20 -27 2 -30 19 -15C4 1 -20 0 -28 -13Z', back) +
    path('M-28 -13Q-8 -8 19 -15C4 1 -20 0 -28 -13Z', belly) +
    line('M-12 -23Q-7 -14 -12 -5', fin, 2.4) +
    more +
    dot(-19, -15, 3.4, '#FFFFFF') + dot(-19.5, -15, 1.9, ink) +
    line('M-27 -11Q-24 -9 -22 -10', fin, 1.8)
  );
}

/**
 * The bone is drawn over the body, and the darker leg then covers its inner end. The smaller patch
 * of skin leaves the dark colour showing as an outline. Anything in `more` goes on top, which puts
 * the grill bars over the shine.
 */
function chicken(skin: string, deep: string, more = '') {
  return (
    path('M-25 -6C-27 -25 -10 -32 4 -28C19 -26 27 -14 23 -4Q20 0 12 0H-14Q-23 0 -25 -6Z', skin) +
    line('M19 -21L29 -30', cream[3], 5) + dot(28, -33, 3.4, cream[3]) + dot(32, -29, 3.4, cream[3]) +
    path('M-4 -9C-6 -20 9 -27 19 -23Q24 -18 18 -11Q8 -1 -1 -4Z', deep) + path('M-1 -10C-1 -18 9 -23 17 -21Q20 -17 15 -12Q6 -5 1 -6Z', skin) +
    path('M-24 -6Q-12 -2 -13 -14Q-22 -17 -25 -8Z', deep, 'opacity=".7"') +
    glint('M-16 -21Q-10 -27 -2 -26Q-9 -23 -13 -18Z', 0.45) +
    more
  );
}

/**
 * Joined before the cooked roast, so the bird overlaps the inner edge of the leaves.
 */
const garnish = path('M-26 0q-5 -8 3 -8q-1 6 3 8ZM26 0q5 -8 -3 -8q1 6 -3 8Z', leaf[2]);
/**
 * Joined before the carrot's root, which hides the lower end of the leaves. Sliced and cooked
 * carrots go without it.
 */
const tuft = path('M13 -25Q12 -37 20 -39Q19 -32 20 -29Q26 -37 32 -34Q29 -28 25 -26Q33 -27 33 -21Q25 -18 18 -20Z', leaf[2]);

/**
 * Egg, oats and raisins have no sliced form and fall back to whole. Milk, smoothie and honey
 * bypass the stages, so they have no burnt look either, but they still shrink in a spoon or jar
 * like the rest. Sliced fish stays one fish with cuts across it instead of becoming a fan.
 */
export const foodLooks = served({
  apple: food({
    whole: path('M0 -33C8 -38 23 -34 21 -17C20 -4 9 2 0 -1C-9 2 -20 -4 -21 -17C-23 -34 -8 -38 0 -33Z', '#E14B55') + shade('M12 -35C20 -33 22 -26 21 -17C20 -4 9 2 0 -1C14 -6 19 -22 12 -35Z') + glint('M-16 -22Q-15 -30 -8 -31Q-12 -26 -13 -20Z') + line('M0 -32Q0 -39 4 -43', earth[3], 3.2) + path('M4 -37Q10 -46 19 -41Q14 -33 4 -37Z', leaf[2]),
    sliced: three(appleSlice('#E14B55', '#FFF3CF', earth[3])),
    cooked: three(appleSlice('#9C3A2E', '#E9A653', earth[3]) + grill('M-6 -6L-3 8', 'M3 -7L6 4')),
  }),
  carrot: food({
    whole: tuft + path('M-27 -2C-22 -16 -4 -28 13 -29Q24 -28 23 -18C19 -6 -6 0 -24 1Q-28 1 -27 -2Z', '#F08A2C') + shade('M-27 -2Q0 -8 23 -20C19 -6 -6 0 -24 1Q-28 1 -27 -2Z') + line('M-4 -22L0 -17M7 -13L10 -8M-13 -8L-10 -5', '#C8651A', 2.2),
    sliced: three(coin('#DE7420', '#F79A3E', '#FFC778')),
    cooked: three(coin('#7C3D18', '#C96A22', '#E79A4A') + grill('M-6 -5L2 8', 'M1 -7L7 3')),
  }),
  tomato: food({
    whole: path('M0 -31C13 -36 24 -27 23 -14C22 -3 11 0 0 0C-11 0 -22 -3 -23 -14C-24 -27 -13 -36 0 -31Z', red) + shade('M13 -32C20 -31 24 -24 23 -14C22 -3 11 0 0 0C16 -5 20 -19 13 -32Z') + glint('M-17 -19Q-16 -27 -8 -28Q-13 -23 -14 -17Z') + path('M0 -29L-12 -26L-6 -32L-11 -37L-3 -35L1 -43L4 -35L12 -37L7 -31L12 -26Z', leaf[2]),
    sliced: three(tomatoSlice('#D8412F', '#F5735C', '#FFC2A0')),
    cooked: three(tomatoSlice('#7E2A1C', '#B94A30', '#DE8A55') + grill('M-7 -5L1 9', 'M0 -9L8 5')),
  }),
  fish: food({
    whole: fishOf('#5FA3C0', '#CFE6EE', '#3D7F9E'),
    sliced: fishOf('#5FA3C0', '#CFE6EE', '#3D7F9E', line('M-4 -23L-1 -8M5 -21L8 -9', '#E98C8C', 3)),
    cooked: fishOf('#C9843C', '#E9B568', '#94562A', grill('M-6 -24L-2 -5', 'M2 -23L6 -6', 'M9 -20L12 -10')),
  }),
  roast: food({ whole: chicken('#D98F46', '#B56C2E'), sliced: three(meatSlice('#A8612B', '#F0CBA0')), cooked: garnish + chicken('#B8642A', '#8E4419', grill('M-17 -15L-11 -22', 'M-12 -10L-5 -19')) }),
  bread: food({
    whole: path('M-27 -8C-29 -24 -14 -29 0 -29C14 -29 29 -24 27 -8Q26 0 18 0H-18Q-26 0 -27 -8Z', '#CF8F4B') + shade('M-27 -9Q0 -2 27 -9Q26 0 18 0H-18Q-26 0 -27 -9Z') + path('M-16 -12Q-16 -22 -8 -26Q-5 -20 -10 -10ZM-3 -11Q-3 -22 5 -27Q8 -20 3 -10ZM10 -11Q10 -21 17 -24Q20 -18 16 -10Z', '#F3D3A2'),
    sliced: three(breadSlice('#B9783A', '#F8E3BF')),
    cooked: three(breadSlice('#7D4520', '#D59A55') + grill('M-5 -6V7', 'M0 -7V7', 'M5 -6V7')),
  }),
  egg: food({
    whole: path('M0 -36C12 -36 18 -18 18 -13C18 -4 10 0 0 0C-10 0 -18 -4 -18 -13C-18 -18 -12 -36 0 -36Z', '#F9E8D2') + shade('M5 -35C13 -31 18 -18 18 -13C18 -4 10 0 0 0C13 -5 14 -21 5 -35Z', 0.1) + glint('M-11 -17Q-9 -27 -3 -30Q-7 -22 -7 -15Z', 0.8),
    cooked: path('M-27 -6Q-31 -15 -19 -16Q-14 -25 -2 -20Q9 -26 16 -17Q30 -17 27 -7Q25 1 11 -1Q-2 3 -12 -1Q-24 2 -27 -6Z', '#FFFFFF', 'stroke="#E7C79A" stroke-width="1.8"') + oval(0, -11, 11, 8, '#F8A92B') + glint('M-7 -12Q-5 -17 1 -17Q-3 -14 -4 -11Z', 0.8),
  }),
  berries: food({
    whole: at(0, -22, berry) + at(-13, -11, berry, 1, -14) + at(13, -11, berry, 1, 14),
    sliced: three(berryHalf('#D9364F', '#F8A0A6')),
    cooked: three(berryHalf('#6E1F2B', '#A9434A') + grill('M-5 -4L0 7')),
  }),
  milk: { draw: () => glassOf('#FFFFFF', path('M-11.5 -30Q0 -27 11.5 -30Q0 -33 -11.5 -30Z', cream[2])) },
  smoothie: { draw: () => line('M3 -28L9 -48L15 -49', sky[2], 3.4) + glassOf(rose[1], path('M-11.5 -30Q0 -26 11.5 -30Q6 -36 0 -33Q-7 -36 -11.5 -30Z', rose[0]) + dot(-4, -17, 1.8, rose[2]) + dot(3, -10, 1.8, rose[2]) + dot(2, -22, 1.6, rose[2])) },
  cheese: food({
    whole: path('M-26 -14L10 -30Q26 -26 26 -14Z', honey[0]) + path('M-26 -14H26V-2Q26 0 24 0H-24Q-26 0 -26 -2Z', honey[1]) + dot(-14, -6, 3.6, honey[2]) + dot(2, -8, 2.8, honey[2]) + dot(15, -5, 4, honey[2]) + oval(6, -21, 4, 2.2, honey[1]) + oval(17, -17, 2.6, 1.4, honey[1]),
    sliced: three(cheeseSlice(honey[2], honey[1])),
    cooked: path('M-25 -4Q-24 -20 -8 -19Q2 -26 12 -18Q26 -18 26 -5Q23 2 17 -1Q12 4 7 -1Q-2 3 -8 -1Q-15 5 -18 0Q-24 1 -25 -4Z', honey[1]) + path('M-15 -13q4 -4 8 0q-3 4 -8 0ZM2 -10q5 -5 10 0q-4 4 -10 0Z', brown, 'opacity=".75"') + glint('M-18 -12Q-15 -17 -9 -17Q-14 -14 -15 -10Z'),
  }),
  honey: { draw: () => path('M0 -38C4 -27 17 -20 17 -10C17 -3 9 0 0 0C-9 0 -17 -3 -17 -10C-17 -20 -4 -27 0 -38Z', honey[2]) + path('M0 -31C2 -23 12 -18 12 -10Q9 -4 -3 -4Q-14 -6 -13 -12C-12 -19 -2 -23 0 -31Z', honey[1]) + glint('M-9 -10Q-8 -17 -3 -20Q-5 -14 -5 -9Z', 0.85) },
  oats: food({ whole: seven(oval(0, 0, 7, 4.6, '#E2BF8C') + line('M-4 0H4', '#B98F57', 1.6)), cooked: seven(oval(0, 0, 7, 4.6, '#B47A3F') + line('M-4 0H4', brown, 1.6)) }),
  raisins: food({ whole: seven(oval(0, 0, 6.6, 4.8, violet[3]) + line('M-3 -1.5q3 2 6 0', violet[2], 1.6)), cooked: seven(oval(0, 0, 6.6, 4.8, '#6B3324') + line('M-3 -1.5q3 2 6 0', peach[3], 1.6)) }),
});
