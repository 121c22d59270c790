/** Tiles from Karaikudi, steel on the rail, and the cooker up on the fridge until Sunday. */
import { inks } from '../../../../pictures/palette';
import { at, box, dot, line, oval, path } from '../../../../pictures/shapes';
import { fills } from '../patterns';
import { steel } from '../stations/kitchen';
import { casement, framed, hangingLamp, portrait, potted, printed, shade, shelf, sunlight, tiles } from './parts';

const { earth, honey, leaf, rose, teal, peach } = inks;
/**
 * The second tone is laid first, 5 wide; the first goes over it, 2 wide and one higher, and makes
 * the rail look round.
 */
const brass = [honey[1], honey[3]] as const;

/**
 * Drawn around its foot, so the point given to `at` is where it stands.
 */
const cooker = at(66, 107, box(-30, -30, 60, 31, 8, steel[2]) + box(-30, -30, 50, 31, 8, steel[1]) + path('M-32 -28Q-30 -42 0 -42T32 -28Z', steel[0]) + box(-4, -50, 8, 9, 2, '#4A4E5E') + line('M30 -24H50', '#4A4E5E', 8) + line('M-30 -20h-5v8h5', '#4A4E5E', 4));
/**
 * The basket follows the onions and hides their lower halves.
 */
const onions = at(126, 108, dot(-13, -14, 9, rose[2]) + dot(5, -15, 10, rose[3]) + dot(15, -12, 8, rose[2]) + path('M-24 -12H24L17 1H-17Z', fills.weave));

/** Ladle, sieve and a small wok. */
const utensils =
  line('M338 164H424', brass[1], 5) + line('M338 163H422', brass[0], 2) +
  line('M350 166V202M376 166V196M405 166V186', steel[3], 4) + path('M341 200H359Q359 214 350 214T341 200Z', steel[2]) + dot(376, 204, 11, steel[2]) + line('M371 201h.1M379 200h.1M375 207h.1M381 206h.1', steel[0], 3) + dot(405, 201, 16, '#5B5F70') + dot(403, 199, 12, '#74798B');

/** The masala shelf: a round steel box, brass pots, and chillies drying beneath. */
const masala =
  shelf(590, 185, 204) + potted(611, 185, 0.72, 'trailing') +
  path('M630 172H670V182Q670 185 666 185H634Q630 185 630 182Z', honey[2]) + path('M629 172Q632 164 650 163T671 172Z', honey[1]) + dot(650, 162, 3, honey[3]) +
  line('M604 200V212M612 200V216M620 200V211', leaf[3], 2) + path('M601 211q3 14 -2 20q8 -4 8 -20ZM609 215q3 14 -2 20q8 -4 8 -20ZM617 210q3 14 -2 20q8 -4 8 -20Z', '#D9473B');

/**
 * The dark strip under the edge comes first. The slab starts at 246, while the wall tiles run on
 * to 250 and the strip ends at 275, just below the top of the cupboards at 274, so no wall shows
 * between them.
 */
const counter = box(160, 262, 706, 13, 0, '#C9AE93') + box(160, 246, 710, 17, 4, '#FBF0E2') + box(160, 259, 710, 5, 2, '#E6D2BB') + box(160, 246, 706, 13, 4, fills.paperGrain);

/** Where one stands to wash up. */
const mat = path('M190 432H350L360 470H180Z', rose[3]) + path('M190 430H350L360 466H180Z', fills.rug) + line('M188 432L178 465M352 432L362 465', '#FFF6E6', 5);

/** What is put on the table and the chair stands on them. */
const table =
  oval(696, 486, 116, 7, shade) + line('M622 414L616 482M770 414L776 482', earth[3], 10) + line('M646 412V462M746 412V462', '#85573A', 7) + path('M612 393H780L794 410H598Z', '#E8B57C') + line('M630 399H700M712 403H766', '#D69F64', 2) + box(597, 409, 198, 10, 4, earth[2]);
/**
 * The shadow comes first, then the back, then the legs, whose upper ends the seat covers.
 */
const chair =
  oval(848, 483, 38, 5, shade) + line('M823 404V432M873 404V432', earth[3], 7) + box(818, 396, 60, 27, 9, earth[2]) + box(824, 401, 48, 17, 6, fills.weave) + line('M822 440L819 480M874 440L877 480', earth[3], 7) + box(814, 428, 68, 13, 6, earth[2]) + box(814, 427, 68, 8, 4, leaf[1]);

/**
 * Some positions depend on each other. The pot stands at 140 because the window sill lies there
 * (34 + 104 + 2), and the short curtain reaches 6 beyond the window on both sides. The cupboard
 * front ends at 274 + 121 = 395, the foot of the wall. The counter has to come after it and after
 * the tiles, since it overlaps both; the onions follow the cooker and lie before the end of its
 * handle.
 */
export const kitchenBackdrop = () =>
  box(160, 160, 704, 90, 0, fills.kitchenTiles) + box(160, 155, 704, 6, 2, teal[2]) +
  tiles('#EDA98A', '#E29676') + sunlight(230, 150) +
  box(160, 274, 704, 121, 0, '#2F6E65') + box(24, 394, 842, 7, 3, shade) + casement(194, 34, 112, 104) + printed(188, 28, 124, 24, peach[2]) + potted(292, 140, 0.6, 'upright', [teal[2], teal[3]]) +
  utensils + hangingLamp(376, [rose[2], rose[3]]) + masala + framed(810, 28, 56, 58, portrait.leaf) + cooker + onions +
  counter + mat + table + chair;
