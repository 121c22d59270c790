/** Clothes and limbs, upwards from the feet at (0, 0): hips at -46, shoulders at -76. */
import { inks } from '../../../../pictures/palette';
import { dot, line, path } from '../../../../pictures/shapes';
import type { Item } from '../../home';
import { wornColours, type Person } from '../../people';
import { shade } from '../shade';
import { fivePointed } from '../star';
import type { Looks } from './cast';

/**
 * The shapes below are painted in the order they are joined, so a later piece covers an earlier
 * one. Y grows downwards, which is why everything above the feet is negative.
 */
const { cream, honey, teal, peach } = inks;

/**
 * Shoes of the same colour as the skin mean bare feet, and then the white line along the soles is
 * left out. body relies on this when it sets shoes to the skin colour.
 */
const feet = ({ shoes, skin }: Looks) => path('M-3 -8H-13Q-20 -6 -19 0H-3ZM3 -8H13Q20 -6 19 0H3Z', shoes) + (shoes === skin ? '' : line('M-18 -0.5H-4M4 -0.5H18', '#FFFFFF', 2.4));

/**
 * Feet come before the garment, so that trouser legs and the sari's skirt fall over them.
 */
function standing(looks: Looks) {
  const { legs, wears, skin } = looks;
  if (wears === 'sari') return feet(looks) + path('M-17 -48H17L22 -5Q0 1 -22 -5Z', legs) + line('M-21 -8Q0 -2 21 -8', honey[1], 3.4) + line('M-3 -40L-6 -9M4 -40L4 -8', '#FFFFFF', 1.6, 'opacity=".3"') + shade('M10 -48H17L22 -5Q16 -3 11 -2Z');
  // Bare legs run from -34 to -8. The shorts, drawn last and ending at -24, hide their upper ends,
  // and the shoes hide the lower ones.
  if (wears === 'shorts') return line('M-8.5 -34V-8M8.5 -34V-8', skin, 10) + feet(looks) + path('M-16 -48H16L19 -24H2L0 -36L-2 -24H-19Z', legs) + shade('M9 -48H18L19 -24H10Z');
  return feet(looks) + path('M-17 -48H17L16 -6H4L0 -38L-4 -6H-16Z', legs) + shade('M9 -48H17L16 -6H10Z');
}

/** Seen from the front, the knees come towards us. */
function seated(looks: Looks) {
  const { legs, wears, skin } = looks;
  if (wears === 'sari') return feet(looks) + path('M-17 -50Q-27 -44 -24 -32L-20 -5Q0 0 20 -5L24 -32Q27 -44 17 -50Z', legs) + line('M-20 -8Q0 -3 20 -8', honey[1], 3.4) + shade('M-23 -28Q0 -20 23 -28L20 -5Q0 0 -20 -5Z');
  // Shorts leave the shins bare, while trousers colour them like the rest of the leg. The thighs
  // are painted after them and cover their tops. A sari has returned by now, as its skirt hides
  // both.
  const shins = line('M-12 -32V-8M12 -32V-8', wears === 'shorts' ? skin : legs, 11);
  return shins + shade('M-17.5 -30H-6.5V-7H-17.5ZM6.5 -30H17.5V-7H6.5Z') + feet(looks) + path('M-17 -50H17Q24 -42 20 -31Q12 -24 4 -31L0 -38L-4 -31Q-12 -24 -20 -31Q-24 -42 -17 -50Z', legs);
}

/**
 * Each height is the upper edge of a band 3.4 high, and all the bands go into one path.
 */
const stripes = (...heights: number[]) => path(heights.map((y) => `M-16 ${y}H16v3.4H-16Z`).join(''), '#FFFFFF', 'opacity=".75"');

/** What is on the front of their own top. */
function front({ marks }: Person, { wears, hem: [length], beard }: Looks, sits: boolean) {
  // The first match wins: marks of the person come before the sari and the beard, and the plain
  // badge with its curve is left for whoever has none of these.
  if (marks === 'stripes') return stripes(-62, -53);
  // The trim follows the hem that top cuts at length - 46, two units higher: a length of 19 puts
  // the hem at -27 and the trim at -29. Sitting moves the hem, so the trim is dropped.
  if (marks === 'collar') return path('M-8 -78L0 -70L8 -78L5 -81H-5Z', cream[0]) + line('M0 -69V-52', cream[0], 3) + (sits ? '' : line(`M-20 ${length - 48}Q0 ${length - 43} 20 ${length - 48}`, honey[1], 3));
  if (marks === 'hairTies') return line('M-15 -50Q0 -46 15 -50', honey[1], 3.6) + [[-13, -37], [-3, -40], [7, -36], [16, -39]].map(([x, y]) => dot(x!, y!, 2.2, cream[0])).join('');
  if (wears === 'sari') return path('M-12 -79L-4 -79Q18 -62 19 -41L-1 -40Q-4 -62 -17 -72Z', '#A9C3E6') + line('M-4 -78Q17 -62 19 -42', honey[1], 2.6);
  if (beard) return path('M-9 -79L-2 -71L0 -73L2 -71L9 -79L6 -81H-6Z', peach[0]) + line('M0 -70V-46', peach[0], 2) + path('M6 -66h7v7q-3.5 2 -7 0Z', '#B9553A', 'opacity=".5"');
  return dot(0, -58, 7.5, honey[0]) + path('M-3.5 -58q3.5 4 7 0', 'none', 'stroke="#B9721F" stroke-width="1.8" stroke-linecap="round"');
}

/** A towel around the body, its seams at the breast and over the knees. */
function wrap(skin: string, sits: boolean) {
  // The towel ends higher on someone who sits. The lower seam is reckoned from the same number, 6
  // above the edge, so both move together.
  const end = sits ? -36 : -20;
  return (
    path('M-8 -79H8Q17 -78 17 -66H-17Q-17 -78 -8 -79Z', skin) +
    path(`M-17 -68Q0 -62 17 -68L21 ${end}Q0 ${end + 5} -21 ${end}Z`, cream[0]) +
    line(`M-20 ${end - 6}Q0 ${end - 1} 20 ${end - 6}M-16 -63Q0 -57 16 -63`, teal[1], 3) +
    shade(`M9 -66L17 -68L21 ${end}L11 ${end + 3}Z`, 0.1)
  );
}

function top(outfit: string | undefined, person: Person, looks: Looks, sits: boolean) {
  // Every outfit has the same cut, 4 below the hip and 19 to either side. Only their own top uses
  // the hem from the cast.
  const [length, width] = outfit ? [4, 19] : looks.hem;
  const colour = outfit ?? person.top;
  // Hips are at -46, so a hem of [14, 25] ends at -32 and reaches 25 to either side. Sitting pulls
  // any top up to -41 and 18.
  const [end, side] = sits ? [-41, 18] : [length - 46, width];
  // A top longer than 10 would vanish at the waist when its wearer sits, so the rest is spread
  // over the lap. Outfits, with their length of 4, never need it.
  const lap = sits && length > 10 ? path('M-17 -52Q-27 -44 -23 -29Q0 -22 23 -29Q27 -44 17 -52Z', colour) + line('M-22 -31Q0 -24 22 -31', honey[1], 3) : '';
  const cut = `M-8 -79Q0 -73 8 -79Q17 -78 17 -68L16 -52L${side} ${end}Q0 ${end + 5} ${-side} ${end}L-16 -52L-17 -68Q-17 -78 -8 -79Z`;
  // An outfit hides what is on the front of their own top. Pyjamas get a stripe and a star, any
  // other outfit a neckline and a pocket.
  const shown = !outfit ? front(person, looks, sits) : outfit === wornColours.pyjamas ? stripes(-50) + fivePointed(0, -61, 8, honey[1]) : line('M-6 -76Q0 -71 6 -76', cream[0], 3) + path('M5 -66h8v8h-8Z', cream[0], 'opacity=".6"');
  return lap + path(cut, colour) + shown + shade(`M9 -79Q17 -78 17 -68L16 -52L${side} ${end}L${side - 9} ${end + 3}Q11 -60 9 -79Z`);
}

/** An arm, and the sleeve down to its elbow. */
function arm(way: string, { skin }: Looks, sleeve: string | undefined) {
  // The way must read like 'M15 -72Q25 -62 23 -47': one M, one Q and single spaces, since the
  // numbers are cut out by position.
  const [x, y] = way.slice(1, way.indexOf('Q')).split(' ').map(Number) as [number, number];
  const [bendX, bendY, endX, endY] = way.slice(way.indexOf('Q') + 1).split(' ').map(Number) as [number, number, number, number];
  // Splits the curve in the middle, so the sleeve lies exactly on the arm. For 'M-15 -72Q-25 -62
  // -23 -47' the half bends at (-20, -67) and ends at (-22, -60.75), the elbow.
  const half = `M${x} ${y}Q${(x + bendX) / 2} ${(y + bendY) / 2} ${(x + 2 * bendX + endX) / 4} ${(y + 2 * bendY + endY) / 4}`;
  return line(way, skin, 7.5) + dot(endX, endY, 4.6, skin) + (sleeve ? line(half, sleeve, 10) : '');
}

/** The raised hand holds the bite, or splashes. */
const raised = { eat: 'M15 -71Q36 -64 20 -84', bath: 'M15 -71Q36 -76 35 -100' } as const;
/** Hands in the lap. */
const resting = ['M-15 -72Q-28 -60 -14 -46', 'M15 -72Q28 -60 14 -46'] as const;
const nightTrousers = '#8A73C4';

/**
 * Returns two layers. A raised right arm goes into before and is left out of behind, so it is
 * drawn once, and the left arm stays in behind.
 */
export function body(item: Item, person: Person, looks: Looks) {
  const { pose, wrapped, outfit, covered } = item;
  const sits = !!item.seated || pose === 'sit' || pose === 'toilet';
  const up = pose === 'eat' || pose === 'bath' ? raised[pose] : undefined;
  const [left, right] = sits ? resting : looks.arms;
  // No sleeve under a towel, so arm draws bare skin.
  const sleeve = wrapped ? undefined : (outfit ?? person.top);
  // Wearing 'trousers' here picks the plain cut of the legs, even for who usually wears shorts or
  // a sari.
  const barefoot = { ...looks, shoes: looks.skin, wears: 'trousers' } as const;
  // A towel wins over pyjamas, and its legs are trousers in the colour of the skin. Other outfits
  // keep their own legs and shoes.
  const below = wrapped ? { ...barefoot, legs: looks.skin } : outfit === wornColours.pyjamas ? { ...barefoot, legs: nightTrousers } : looks;
  return {
    behind:
      (covered ? '' : (sits ? seated : standing)(below)) +
      path('M-6 -86H6V-76Q0 -71 -6 -76Z', looks.skin) +
      shade('M-6 -84H6V-79Q0 -74 -6 -79Z', 0.2) +
      (wrapped ? wrap(looks.skin, sits) : top(outfit, person, looks, sits)) +
      arm(left, looks, sleeve) +
      (up ? '' : arm(right, looks, sleeve)),
    before: up ? arm(up, looks, sleeve) : '',
  };
}
