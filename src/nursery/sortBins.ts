/** The baskets that things are sorted into: what they are called, what belongs in them and how they look. */
import { nurseryArtAt } from '../pictures/nurseryArt';
import { round } from '../pictures/svgText';

interface Bin {
  en: string;
  hinglish: string;
  /** The picture on the basket's label. */
  badge?: string;
  /**
   * Without colours of its own a basket is drawn in `wicker`.
   */
  colours?: Colours;
}
type Colours = readonly [body: string, shadow: string, light: string];

const wicker: Colours = ['#CF9961', '#885B3B', '#EFBD82'];

/**
 * Keyed by the names that `sortBinFor` gives. Names not listed here still work: they are labelled
 * with their own key and drawn as a plain wicker basket.
 */
const bins: ReadonlyMap<string, Bin> = new Map<string, Bin>([
  ['red', { en: 'Red', hinglish: 'Laal', colours: ['#E04743', '#913337', '#FF9181'] }],
  ['yellow', { en: 'Yellow', hinglish: 'Peela', colours: ['#F4C336', '#9D6B10', '#FFE887'] }],
  ['blue', { en: 'Blue', hinglish: 'Neela', colours: ['#458BC7', '#2D537C', '#8FC9EC'] }],
  ['small', { en: 'Small', hinglish: 'Chhota' }],
  ['big', { en: 'Big', hinglish: 'Bada' }],
  ['food', { en: 'Food', hinglish: 'Khaana', badge: 'carrot' }],
  ['toys', { en: 'Toys', hinglish: 'Khilaune', badge: 'teddy' }],
  ['round', { en: 'Round', hinglish: 'Gol', badge: 'circle' }],
  ['square', { en: 'Square', hinglish: 'Chaukor', badge: 'square' }],
  ['growing', { en: 'Living', hinglish: 'Jeevit', badge: 'sprout' }],
  ['made', { en: 'Things we make', hinglish: 'Banaayi cheezein', badge: 'cup' }],
  ['floats', { en: 'Floats', hinglish: 'Tairta hai', badge: 'leaf' }],
  ['sinks', { en: 'Sinks', hinglish: 'Doobta hai', badge: 'stone' }],
]);

export function sortBinLabel(bin: string, hinglish: boolean): string {
  return bins.get(bin)?.[hinglish ? 'hinglish' : 'en'] ?? bin;
}

/**
 * A mapping wins when it has an entry for the thing; otherwise the part before the first hyphen
 * counts, so `yellow-flower` goes to `yellow`. A key without a hyphen is its own basket. The
 * result is not checked against `bins`.
 */
export function sortBinFor(item: string, mapping?: Readonly<Record<string, string | undefined>>): string {
  return mapping?.[item] ?? item.split('-')[0]!;
}

/** The basket with what lies in it, on a grid 100 wide and 95 high; `landed` is the content that has just dropped in. */
export function sortBasketArt(bin: string, contents: readonly string[] = [], landed = -1): string {
  // The empty object stands in for an unknown basket, which then has no badge and takes the wicker
  // colours.
  const { badge, colours: [body, shadow, light] = wicker } = bins.get(bin) ?? {};
  const inside = contents.map((key, index) => {
    // Several things spread evenly from 15 to 52: three of them stand at 15, 33.5 and 52. A single
    // one has a fixed place, since the formula would divide 0 by 0 and put NaN into the drawing.
    const x = contents.length === 1 ? 29 : 15 + (index * 37) / (contents.length - 1);
    const art = nurseryArtAt(key, x, 18, 44);
    // The default of -1 matches no index, so nothing is marked as arriving unless the caller says
    // which.
    return index === landed ? `<g class="sort-arrival">${art}</g>` : art;
  });
  const label = badge
    ? `<rect x="36" y="63" width="28" height="22" rx="6" fill="#FFFBEF" stroke="${shadow}" stroke-width="2"/>${nurseryArtAt(badge, 38, 62, 24)}`
    : '';
  // SVG paints in order: handle and dark opening first, then the contents, then the front of the
  // basket, which covers their lower part and makes them lie inside, and the label last. The small
  // basket is scaled before it is shifted: its middle moves from 50 to 34, and the 16 brings it
  // back to 50, so it stays centred while the 32 sets it down near the ground.
  return `<g ${round}${bin === 'small' ? ' transform="translate(16 32) scale(.68)"' : ''}>
<ellipse cx="50" cy="91" rx="38" ry="4" fill="#2E2A3B" opacity=".12"/>
<path fill="none" stroke="${shadow}" stroke-width="8" d="M14 46C12 -11 88 -11 86 46"/><path fill="none" stroke="${body}" stroke-width="5" d="M14 46C12 -11 88 -11 86 46"/><path fill="none" stroke="${light}" stroke-width="2" d="M18 29C23 10 36 3 51 3.4"/>
<ellipse cx="50" cy="46" rx="44" ry="10" fill="${shadow}"/><ellipse cx="50" cy="47.5" rx="38" ry="6.5" fill="#2E2A3B" opacity=".28"/>
${inside.join('')}
<path fill="${body}" stroke="${shadow}" stroke-width="2" d="M7 48C17 59 83 59 93 48L85 82C84 88 80 91 74 91H26C20 91 16 88 15 82Z"/>
<path fill="${shadow}" opacity=".2" d="M93 48L85 82C84 88 80 91 74 91H58C70 86 76 72 78 55C85 53.4 90 51 93 48Z"/>
<g fill="none" stroke="${shadow}" stroke-width="1.8" opacity=".66"><path d="M10.5 63C28 70 72 70 89.5 63M13.5 75C30 81 70 81 86.5 75M27 56L31 90M42 58L43 91M58 58L57 91M73 56L69 90"/></g>
<path fill="none" stroke="${light}" stroke-width="2.4" d="M15 60C17 61 20 62 23 62.5M18 72C20 73 23 73.6 26 74M33 64.6L39 65.3M34 76.4L40 77M47 65.6H53"/>
<path fill="none" stroke="${shadow}" stroke-width="8" d="M7 47C18 59 82 59 93 47"/><path fill="none" stroke="${body}" stroke-width="5" d="M7 47C18 59 82 59 93 47"/><path fill="none" stroke="${light}" stroke-width="2.4" d="M9 47.5C20 56 50 57 66 55"/>
${label}</g>`;
}
