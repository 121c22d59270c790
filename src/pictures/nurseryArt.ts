import { nurseryPhotos } from '../../generated/media/nurseryPhotos';
import { people } from './nursery/people';
import { things } from './nursery/things';

const photo = (name: string) => `<image x="2" y="2" width="96" height="96" preserveAspectRatio="xMidYMid meet" href="${nurseryPhotos[name]}"/>`;

const paths: ReadonlyMap<string, string> = new Map(
  Object.entries({ ...things, ...people, snack: photo('snack'), clap: photo('clap'), wash: photo('wash'), dry: photo('dry') }),
);

/** The dyes are the colours of the sorting baskets, so that a thing and its basket match exactly. */
const sortingDyes: ReadonlyMap<string, string> = new Map([
  ['red', '#E04743'],
  ['yellow', '#F4C336'],
  ['blue', '#458BC7'],
]);

const paintedSurfaces: ReadonlyMap<string, string> = new Map([
  ['apple', '#EF7465'],
  ['banana', '#FFD665'],
  ['ball', '#7EBCC5'],
  ['flower', '#EEADBF'],
  ['circle', '#9BBFCB'],
  ['square', '#D2B1C9'],
]);

const sizes: ReadonlyMap<string, string> = new Map([
  ['small', 'translate(23 23) scale(.54)'],
  ['medium', 'translate(12 12) scale(.76)'],
]);

const moon = '<path fill="#F0CE74" d="M72 12A38 38 0 1 0 86 72A40 40 0 0 1 72 12Z"/>';

const letter = (glyph: string) =>
  `<text x="50" y="76" text-anchor="middle" font-family="Arial,sans-serif" font-size="80" fill="#345A60">${glyph}</text>`;

function fragment(name: string, modifier: string, base: string) {
  if (name === 'moon') return moon;
  if (modifier === 'letter' && /^[ams]$/.test(base)) return letter(base);
  const art = paths.get(base) ?? paths.get('friend')!;
  const dye = sortingDyes.get(modifier);
  const surface = paintedSurfaces.get(base);
  return dye && surface ? art.replaceAll(surface, dye) : art;
}

/** The drawing of a name such as "apple", "red-ball", "small-teddy" or "letter-a", as a group on a 100 × 100 frame. */
export function nurseryArtBody(name: string) {
  const [modifier = '', second] = name.split('-');
  const size = sizes.get(modifier);
  return `<g stroke-linecap="round" stroke-linejoin="round"${size ? ` transform="${size}"` : ''}>${fragment(name, modifier, second || name)}</g>`;
}

/** The same drawing inside a larger one: its top left corner at (x, y), `size` units wide and high. */
export function nurseryArtAt(name: string, x: number, y: number, size: number) {
  return `<g transform="translate(${x} ${y}) scale(${size / 100})">${nurseryArtBody(name)}</g>`;
}

export function nurseryArtSvg(name: string) {
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" aria-hidden="true">${nurseryArtBody(name)}</svg>`;
}
