/*
 * Composes a peacock with a spread tail above a small seaside, as one SVG string in the look of
 * layered cut paper. Nearly every large shape goes through one helper that paints the outline
 * twice, first as a shifted shadow and then in colour. Scalloped discs form the backdrop, and fans
 * of feathers turn about a single point behind the body. The layers are joined from back to front,
 * so each sheet drops its shadow on those already painted.
 */
import { inks, ink } from '../../../src/pictures/palette';
import { dot, line, oval, path } from '../../../src/pictures/shapes';
import { at, fan, picture, type Tones } from './shapes';

const { rose, peach, teal, sky: blue, honey, cream, leaf, violet, earth } = inks;
const wine = '#7C2345';
const shadow = '#3A1024';

/** A sheet of paper: its shadow falls to the lower right on the sheet below. */
const paper = (d: string, fill: string, lift = 7) => path(d, shadow, `opacity=".26" transform="translate(${lift * 0.7} ${lift})"`) + path(d, fill);

/**
 * A disc with a bumpy edge, centred on (360, 330). The radius measures to the notches, and the
 * bumps reach farther: 366 with 18 bumps extends to about 399.
 */
const scallops = (radius: number, count: number, fill: string) => {
  const step = (2 * Math.PI) / count;
  const point = (index: number) => `${(360 + radius * Math.cos(index * step)).toFixed(1)} ${(330 + radius * Math.sin(index * step)).toFixed(1)}`;
  // Neighbouring notches are about radius x step apart, so an arc needs at least half of that as
  // its radius. Using 0.56 leaves a margin and gives a shallow bump: for 366 and 18 it is 71.5
  // against a half chord of 63.6.
  const bump = (radius * step * 0.56).toFixed(1);
  // The points run clockwise on screen, so the sweep flag 1 makes each arc bulge outward. The last
  // arc ends at a full turn, back on the first point.
  const ring = Array.from({ length: count }, (_, index) => `A${bump} ${bump} 0 0 1 ${point(index + 1)}`).join('');
  return paper(`M${point(0)}${ring}Z`, fill, 10);
};

const feather = (length: number, width: number, tones: Tones) => {
  // Height of the eye's centre, measured up from the root, so negative. Length 334 and width 44
  // give -285.6, which keeps the eye's top at about -318, inside the tip at -334.
  const eye = -length + width * 1.1;
  return [
    paper(`M0 0L${-width} ${eye}Q${-width * 0.98} ${-length} 0 ${-length}T${width} ${eye}Z`, tones[0], 5),
    line(`M0 -60V${eye}`, tones[1], 4, 'opacity=".6"'),
    oval(0, eye, width * 0.66, width * 0.74, tones[1]), oval(0, eye + 4, width * 0.44, width * 0.48, tones[2]), dot(0, eye + 8, width * 0.22, tones[3]),
  ].join('');
};

/**
 * The rows go from longest to shortest so each stays visible. The first two step by 16.8 degrees,
 * and the second starts 8.4 later, putting its feathers in the gaps. The body is painted
 * afterwards and covers the point where they all meet.
 */
const peacock = [
  at(360, 452, 1, 0,
    fan(11, -84, 84, () => feather(334, 44, [teal[3], honey[1], blue[2], violet[3]])),
    fan(10, -75.6, 75.6, () => feather(262, 35, [teal[2], cream[1], blue[3], violet[3]])),
    fan(11, -84, 84, () => paper('M0 0L-28 -160Q-26 -192 0 -192T28 -160Z', leaf[1], 4) + dot(0, -168, 8, leaf[0]))),
  // Crest, neck and breast.
  at(360, 316, 1, 0, fan(5, -44, 44, () => line('M0 -20V-62', blue[3], 5) + path('M0 -54Q-13 -70 0 -84Q13 -70 0 -54Z', honey[1]))),
  paper('M360 276Q402 276 402 318Q402 344 392 366Q398 396 420 424Q444 470 414 506Q392 528 360 528T306 506Q276 470 300 424Q322 396 328 366Q318 344 318 318Q318 276 360 276Z', blue[3], 8),
  path('M360 392Q392 420 398 462Q398 506 360 510T322 462Q328 420 360 392Z', blue[2]),
  path([[344, 452], [376, 452], [360, 430], [360, 474], [344, 492], [376, 492]].map(([x, y]) => `M${x} ${y}m-9 -4q9 20 18 0Z`).join(''), blue[1]),
  oval(342, 314, 14, 16, '#fff'), oval(378, 314, 14, 16, '#fff'), dot(344, 317, 8.5, ink), dot(376, 317, 8.5, ink), dot(341, 313, 3, '#fff'), dot(373, 313, 3, '#fff'),
  path('M346 332Q360 326 374 332L360 356Z', honey[1]), path('M360 329Q368 329 374 332L360 356Z', honey[2]),
  line('M342 526V552M378 526V552M328 556L342 550L352 558M368 558L378 550L392 556', honey[3], 8),
].join('');

/**
 * The origin is the middle of the doorstep, so y is the ground line. The door reuses the roof
 * colour.
 */
const cottage = (x: number, y: number, wall: string, roof: string) =>
  at(x, y, 1, 0, paper('M-28 0V-44H28V0Z', wall, 4), paper('M-38 -42L0 -74L38 -42Z', roof, 4), path('M-8 0V-18Q-8 -26 0 -26T8 -18V0Z', roof));

/**
 * The leaves turn about the trunk's top at (-4, -92), 46 degrees apart, and alternate between two
 * greens. The nuts come last to cover the join.
 */
const palm = at(664, 572, 1, 0, line('M0 0Q10 -50 -4 -92', earth[3], 10), at(-4, -92, 1, 0, fan(6, -125, 105, (index) => paper('M0 0Q-26 -34 -14 -76Q16 -44 0 0Z', leaf[index % 2 ? 3 : 2], 3))), dot(-8, -84, 7, earth[2]), dot(4, -82, 7, earth[2]));

const whale = at(214, 664, 1, 0, paper('M-62 4Q-58 -38 -6 -38Q34 -38 52 -14Q62 -22 56 -44Q74 -46 78 -32Q92 -46 106 -36Q104 -14 78 -10Q62 32 0 32Q-58 32 -62 4Z', violet[2], 5), path('M-62 6Q-20 20 30 10Q24 32 0 32Q-58 32 -62 6Z', violet[0]), dot(-38, -8, 5, ink), line('M-14 -48Q-14 -66 -28 -66M-14 -48Q-14 -66 0 -66', cream[0], 5));

/**
 * The sails are separate sheets, kept 8 apart and 8 above the hull.
 */
const boat = at(508, 656, 1, 0, paper('M-48 0H48Q40 28 24 28H-24Q-40 28 -48 0Z', peach[2], 4), paper('M-4 -8V-76Q40 -50 44 -8Z', cream[0], 4), paper('M-12 -8V-60Q-36 -40 -38 -8Z', honey[1], 4));

/**
 * The ground and sea sheets run from -10 to 730 and down to 740, so their side and bottom edges
 * stay out of view even when the shadow copy is shifted by about 5 and 7.
 */
export const rodaviDiviri = picture(
  `<rect width="720" height="720" fill="${wine}"/>`,
  scallops(366, 18, '#A5304F'),
  scallops(312, 16, rose[2]),
  scallops(252, 14, rose[1]),
  peacock,
  paper('M-10 560Q70 528 170 556T360 572T560 562T730 540V740H-10Z', leaf[2]),
  cottage(64, 562, cream[0], honey[2]), cottage(130, 574, honey[0], peach[2]),
  palm,
  paper('M-10 622Q50 600 110 618T230 616T350 620T470 614T590 618T730 606V740H-10Z', blue[2]),
  whale, boat,
  paper('M-10 694Q80 672 170 690T350 688T530 692T730 680V740H-10Z', blue[3]),
);
