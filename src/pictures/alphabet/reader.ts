import { ink, inks, skins } from '../palette';
import { dot, line, oval, path } from '../shapes';
import { bareHead, hair, sittingBody, sleeves } from './drummer';
import { blush } from './parts';

const [, , tone, shade] = skins;

/** Its pupil is low, for it follows the lines of a book. */
const readingEye = (x: number) =>
  oval(x, 50.5, 6.2, 6.4, '#FFFFFF') + dot(x, 52.8, 4.3, ink) + dot(x - 1.4, 51.4, 1.3, '#FFFFFF') + line(`M${x - 6.2} 47.5Q${x} 40.5 ${x + 6.2} 47.5`, hair, 2.2);

const book = [
  path('M59 111L50 151C67 146 88 148 100 157C112 148 133 146 150 151L141 111L100 118Z', inks.rose[3]),
  path('M100 116C90 107 75 106 63 109L55 146C70 142 88 144 100 152Z', inks.cream[0]),
  path('M100 116C110 107 125 106 137 109L145 146C130 142 112 144 100 152Z', inks.cream[2]),
  dot(79, 122, 6, inks.honey[1]),
  path('M65 138L75 128L82 134L88 129L92 140.5C82 138 73 137 65 138Z', inks.leaf[1]),
  line('M111 121Q120 115 129 116M111 130Q121 124 131 125M111 139Q117 135 124 135', inks.earth[1], 2.8),
  line('M100 117V151', inks.cream[3], 2),
].join('');

/** From a sleeve to the edge of the book, with the thumb on its page. */
function arm(side: 1 | -1) {
  const x = (out: number) => 100 + side * out;
  const d = `M${x(33)} 92Q${x(50)} 106 ${x(46)} 127`;
  const thumb = `M${x(46)} 130Q${x(42)} 126 ${x(36)} 127`;
  return line(d, shade, 12.5) + oval(x(47), 130, 7.5, 8, shade) + line(thumb, shade, 7) + line(d, tone, 9.5) + oval(x(47), 129.5, 6, 6.5, tone) + line(thumb, tone, 4.5);
}

/** The drummer without his drum, a picture book in his lap. */
export const readingBoy = [
  sittingBody,
  path('M100 140H120V162H100Z', inks.cream[3]),
  path('M80 140H104Q118 152 106 162H80Z', inks.cream[2]),
  bareHead,
  readingEye(87),
  readingEye(113),
  line('M81 37Q86 34 91 36M109 36Q114 34 119 37', hair, 3),
  blush(78, 61),
  blush(122, 61),
  path('M92 63Q100 67 108 63C107 72 93 72 92 63Z', '#7A2E3A'),
  book,
  arm(-1),
  arm(1),
  sleeves,
].join('');
