/*
 * Builds one SVG picture as strings. Larger objects are first composed around their own origin and
 * handed to `at` with their place, then the exported `picture` lists them from back to front. That
 * order matters, because later shapes cover earlier ones: the ground comes after the rocket and
 * the rover after the ground.
 */
import { inks, ink, skins } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { at, cut, dots, face, glow, picture, sky, stars } from './shapes';

const { night, peach, honey, rose, sky: blue, cream, teal, violet } = inks;

/**
 * An elliptical ring, centred on the origin. Both outlines run the same way round, so only the
 * even-odd rule leaves the hole open. The inner ellipse is a little flatter (0.25 against 0.27),
 * which makes the ring look thicker in front: `band(284, 270, …)` is 14 wide at the sides but
 * about 76.7 - 67.5 = 9.2 deep at the front.
 */
const band = (outer: number, inner: number, fill: string) =>
  path(`M${-outer} 0A${outer} ${outer * 0.27} 0 1 0 ${outer} 0A${outer} ${outer * 0.27} 0 1 0 ${-outer} 0ZM${-inner} 0A${inner} ${inner * 0.25} 0 1 0 ${inner} 0A${inner} ${inner * 0.25} 0 1 0 ${-inner} 0Z`, fill, 'fill-rule="evenodd"');

const rings = band(284, 270, peach[1]) + band(264, 226, honey[1]) + band(220, 202, honey[0]);

/**
 * The rings are drawn twice. The whole set goes under the disc, then the clip keeps just the half
 * below y = 0 and lays it over the disc, so that they seem to pass round it. The clip must contain
 * the widest ring: 284 to each side and about 77 down.
 */
const planet = at(
  338, 374, 1, 16,
  '<clipPath id="front"><rect x="-320" y="0" width="640" height="120"/></clipPath>',
  rings,
  cut('planet', 'M-170 0A170 170 0 1 1 170 0A170 170 0 1 1 -170 0Z', peach[1],
    path('M-180 -110Q-60 -84 60 -114T200 -104V-56Q100 -80 0 -54T-180 -60Z', peach[2]),
    path('M-180 24Q-80 46 20 18T200 30V76Q80 50 -20 80T-180 66Z', peach[2]),
    path('M-180 116Q-60 94 60 122T200 114V190H-180Z', '#DD7355'),
    oval(-64, -26, 32, 14, peach[0]), oval(46, -14, 18, 8, peach[0]), oval(-12, 2, 11, 5, peach[0]),
    path('M20 -190A200 200 0 0 1 10 180H220V-190Z', '#8C3F5A', 'opacity=".28"'),
    path('M-190 44Q0 92 190 44V60Q0 108 -190 60Z', '#8C3F5A', 'opacity=".25"')),
  `<g clip-path="url(#front)">${rings}</g>`,
);

/**
 * The flames start at y = 92 and the hull, drawn later, ends at 96, which hides the seam. The
 * porthole's clip has the radius of the inner dot, 33, so the face never covers the 8 units of
 * frame around it.
 */
const rocket = at(
  476, 212, 1.0, 40,
  path('M-24 92Q-36 160 0 214Q36 160 24 92Z', honey[2]), path('M-13 92Q-20 138 0 172Q20 138 13 92Z', honey[0]),
  path('M-42 26Q-88 54 -82 116Q-60 92 -34 86ZM42 26Q88 54 82 116Q60 92 34 86Z', rose[3]),
  cut('rocket', 'M0 -136Q62 -74 54 20Q52 64 36 96H-36Q-52 64 -54 20Q-62 -74 0 -136Z', cream[0],
    path('M-70 -150H70V-66Q0 -88 -70 -66Z', rose[2]), box(-70, 66, 140, 40, 0, rose[2]), path('M18 -140H80V110H14Q40 -20 18 -140Z', night[2], 'opacity=".18"')),
  dot(0, -6, 41, blue[3]), dot(0, -6, 33, blue[0]),
  `<clipPath id="porthole"><circle cx="0" cy="-6" r="33"/></clipPath><g clip-path="url(#porthole)">${at(0, 4, 0.92, -40, path('M-34 60V46Q-30 28 0 28T34 46V60Z', honey[2]), face(skins[3]), path('M-32 2Q-36 -36 0 -36T32 2Q20 -20 0 -20T-32 2Z', ink))}</g>`,
);

/**
 * The wheels come last, to cover the lower ends of the struts at x = -44, 0 and 44.
 */
const rover = at(
  226, 656, 0.9, -4,
  line('M-30 0L-44 22M30 0L44 22M0 0V22', night[0], 7),
  box(-48, -26, 96, 28, 9, cream[2]), box(-48, -26, 96, 11, 5, honey[1]),
  line('M22 -26V-60', cream[2], 7), box(6, -76, 36, 22, 8, cream[0]), dot(16, -65, 6, ink), dot(32, -65, 6, ink),
  path('M-56 -52L-14 -40L-20 -28L-62 -40Z', blue[2]),
  ...[-44, 0, 44].map((x) => dot(x, 24, 14, night[3]) + dot(x, 24, 6, night[0])),
);

export const space = picture(
  sky('#2B3078', night[3]),
  glow('nebula', 150, 500, 320, '#5B55B8', 0.55), glow('haze', 580, 110, 300, '#3F66B4', 0.6),
  stars([[96, 230, 11], [236, 84, 16], [330, 130, 8], [636, 250, 14], [650, 70, 9], [64, 440, 9], [600, 520, 13], [330, 60, 6]], cream[1]),
  dots([[150, 260, 3.5], [280, 150, 3.5], [400, 60, 3.5], [680, 330, 3.5], [640, 440, 3.5], [50, 330, 3.5], [60, 540, 3.5], [520, 560, 3.5], [190, 50, 3.5], [560, 40, 3.5]], night[0]),
  cut('blue-planet', 'M90 138a44 44 0 1 1 88 0a44 44 0 1 1 -88 0Z', teal[2], path('M84 120Q114 112 124 132T174 150V190H84Z', teal[1]), path('M142 80H194V200H134Q174 150 142 80Z', night[3], 'opacity=".25"')),
  planet,
  rocket,
  cut('ground', 'M0 648Q200 592 400 616T720 600V720H0Z', violet[3], path('M0 648Q200 592 400 616T720 600V616Q560 620 400 632T0 668Z', violet[2], 'opacity=".7"'), oval(70, 692, 56, 13, night[2]), oval(470, 668, 70, 14, night[2]), oval(310, 702, 36, 8, night[2]), oval(640, 650, 34, 7, night[2])),
  rover,
);
