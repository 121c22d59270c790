/** One teaching idea as one picture: groups to count, bars, grids, charts, solids and words. */
import { sum } from '../../lib/sum';
import { escapeText } from '../svgText';
import { askedLabel } from './askedLabel';
import { cardKinds } from './cards';
import { counting } from './counting';
import { models, plant } from './models';
import { CONCEPT_MOTION_STYLE, countStyle } from './motion';
import { scenes } from './scenes';
import type { ConceptPictureOptions, ConceptPictureSpec, Drawing, Drawn } from './spec';

/**
 * Where two tables share a name the later one wins, so count and array are drawn by counting
 * whatever the spreads before them hold.
 */
const kinds: Readonly<Record<string, (drawing: Drawing) => Drawn>> = { ...models, ...cardKinds, ...scenes, count: counting, array: counting };
const isCounting = (kind: string) => kind === 'count' || kind === 'array';
/**
 * The kinds whose texts are all marked as given, and whose letters and pieces decide how wide the
 * picture must be. Other kinds, apart from map, ask for a width only through their own drawing.
 */
const essential = new Set(['count', 'array', 'measure', 'area', 'place-value', 'data', 'fraction', 'turns']);

/**
 * Zeros are dropped, since the smallest number is divided by later and a zero would give an
 * endless width.
 */
const numbersIn = (body: string, pattern: RegExp) => [...body.matchAll(pattern)].map(([, number]) => Number(number)).filter((number) => number > 0);
/**
 * Needs the width directly before the height, in the same tag as the marker. The space before
 * width keeps stroke-width from matching.
 */
const pieceSides = /<rect data-(?:piece|grid-unit)="true"[^>]*? width="([\d.]+)" height="([\d.]+)"/g;

/** So wide that its words stay 14 pixels high, and each of its pieces 24 across. */
function requiredWidth(body: string, width: number, first: number) {
  // Letters of size 22 in a picture 480 wide need 14 × 480 / 22 = 305.5, so 306 pixels.
  const letters = numbersIn(body, /font-size="([\d.]+)"/g);
  // The shorter side counts: a piece of 93 × 88 needs 24 × 480 / 88, rounded up to 131.
  const sides = [...body.matchAll(pieceSides)].map(([, across, down]) => Math.min(Number(across), Number(down))).filter((side) => side > 0);
  return Math.max(first, letters.length ? Math.ceil((14 * width) / Math.min(...letters)) : 0, sides.length ? Math.ceil((24 * width) / Math.min(...sides)) : 0);
}

/** Adds a target behind whatever marks a part; the parts are counted from 0. */
function mark(body: string, marker: RegExp, name: (place: number, found: readonly string[]) => string | null) {
  // Counts every match, including those that get no target because name returns null.
  let place = -1;
  return body.replace(marker, (found: string, ...groups: unknown[]) => {
    place += 1;
    // Replace also hands over the offset and the whole body. The filter drops the offset, but the
    // body stays as the last string, so callers read only as many entries as their marker has
    // groups.
    const target = name(place, groups.filter((group): group is string => typeof group === 'string'));
    return target === null ? found : `${found} data-gesture-target="${target}"`;
  });
}

/**
 * Words broken over lines are joined by a space again before the tags go, so a wrapped text
 * compares equal to its source.
 */
const plainWords = (inside: string) => inside.replace(/<\/tspan><tspan[^>]*>/g, ' ').replace(/<[^>]*>/g, '').trim();
/**
 * Matches only the tag's beginning and looks ahead for the content, so that mark can put the
 * attribute directly behind it.
 */
const anyText = /<text(?=[^>]*>(.*?)<\/text>)/g;

/** What a lesson may point at. */
function withTargets(body: string, { kind = '', cols = 3, sound, word }: ConceptPictureSpec) {
  switch (kind) {
    case 'count':
    case 'array': {
      // The group keeps its data-group attribute, which the second pass needs to tell where a new
      // group starts.
      const grouped = mark(body, /data-group="(\d+)"/g, (_, [group]) => `group-${group}`);
      let group = -1;
      let unit = 0;
      // Relies on each group standing before its units in the markup. The second block of the
      // first group becomes unit-0-1.
      return grouped.replace(/data-group="\d+"|data-unit="true"/g, (found) => {
        if (found.startsWith('data-group')) {
          group += 1;
          unit = 0;
          return found;
        }
        return `${found} data-gesture-target="unit-${group}-${unit++}"`;
      });
    }
    case 'fraction': {
      let bar = -1;
      let piece = 0;
      // Works the same way: each bar must come before its pieces, which are counted from 0 within
      // it.
      return body.replace(/data-whole="true"|data-piece="true"/g, (found) => {
        if (found.startsWith('data-piece')) return `${found} data-gesture-target="piece-${bar}-${piece++}"`;
        bar += 1;
        piece = 0;
        return `${found} data-gesture-target="whole-${bar}"`;
      });
    }
    case 'measure': {
      let sides = 0;
      // Of the texts that end in cm the first is the length and later ones the width; other texts
      // get nothing.
      return mark(mark(body, /data-measure="true"/g, () => 'boundary'), anyText, (_, [inside = '']) => (inside.endsWith(' cm') ? (sides++ ? 'width' : 'length') : null));
    }
    case 'data':
      return mark(mark(body, /data-graph-key="true"/g, () => 'key'), /data-category="[^"]*"/g, (row) => `row-${row}`);
    case 'pattern':
      // Every circle counts as an item, so another circle in this drawing would shift the numbers.
      return mark(body, /<circle/g, (item) => `pattern-${item}`);
    case 'place-value': {
      let digits = 0;
      // Digits are told from the names of their places by their letter size alone, so this 43 must
      // stay equal to the size in the drawing.
      return mark(body, /<text(?=[^>]*font-size="(\d+)")/g, (_, [size]) => (size === '43' ? `digit-${digits++}` : null));
    }
    case 'area':
      // Squares are counted row by row: with 3 columns, number 8 is unit-2-2. The columns must be
      // those the grid was drawn with.
      return mark(body, /data-grid-unit="true"/g, (unit) => `unit-${Math.floor(unit / cols)}-${unit % cols}`);
    case 'animal':
    case 'swim':
      return mark(body, /data-object="(?:fish|bird|frog|snake|ant|cat|elephant)"/g, (animal) => `animal-${animal}`);
    case 'veins':
      return mark(body, /data-veins="(\w+)"/g, (_, [pattern]) => `vein-${pattern}`);
    case 'shape':
    case 'evidence':
      return mark(body, /data-solid-kind="[^"]*"/g, (shape) => `shape-${shape}`);
    case 'word-picture':
      return mark(mark(body, /data-object="[^"]*"/g, () => 'object'), anyText, (_, [inside = '']) => {
        const said = plainWords(inside);
        // The body is already escaped, so the words of the spec are escaped before comparing. A
        // text that equals both counts as the sound.
        if (sound && said === escapeText(sound)) return 'sound';
        return word && said === escapeText(word) ? 'word' : null;
      });
    default:
      return body;
  }
}

/**
 * Draws first, then marks given words, then measures, and adds targets last. A missing or null
 * spec is taken as an empty one and shows the plant.
 */
export function conceptSvg(given?: ConceptPictureSpec | null, { animated: moves, teaching, assessment }: ConceptPictureOptions = {}) {
  const spec = given ?? {};
  const { kind = '' } = spec;
  const asked = assessment === true;
  const animated = moves === true;
  // A question wins over teaching when both are set, so its parts never carry targets.
  const taught = Boolean(teaching) && !asked;
  const hindi = /[\u0900-\u097F]/.test(spec.label ?? '');
  // An empty label also gets the default. Kinds that begin with "word" keep their own label even
  // in a question.
  const label = escapeText(asked && !kind.startsWith('word') ? askedLabel(spec, hindi) : spec.label || 'An illustrated model to help explain this idea');

  // Begins with a space, so that a drawing can put it straight behind a tag name.
  const target = (name: string) => (taught ? ` data-gesture-target="${name}"` : '');
  // Only the table's own names count, so a kind such as 'toString' falls back to the plant and
  // does not reach an inherited method.
  const draw = Object.hasOwn(kinds, kind) ? kinds[kind]! : plant;
  const { body: drawn, width = 480, height = 260, required: first = 0 } = draw({ spec, asked, hindi, animated, target });
  const marked = essential.has(kind) ? drawn.replaceAll('<text ', '<text data-essential-given="true" ') : drawn;
  // Of a map only the words about its distances must be read.
  const read = kind === 'map' ? [...drawn.matchAll(/<text[^>]* data-essential-given="true"[^>]*>/g)].join('') : essential.has(kind) ? drawn : '';
  const required = requiredWidth(read, width, first);
  const body = taught ? withTargets(marked, spec) : marked;

  // Must be the same total that counting works out, because the name of the animation is made from
  // it on both sides.
  const total = sum(spec.groups ?? [spec.count ?? 3]);
  const motion = animated ? CONCEPT_MOTION_STYLE + (isCounting(kind) ? countStyle(total) : '') : '';
  const room = required > 0 ? ` data-required-width="${required}" style="--picture-required-width:${required}px"` : '';
  // The parts inside an img are hidden from screen readers. As a group, the labels of the single
  // things can still be reached.
  const role = asked && (isCounting(kind) || kind === 'data') ? 'group' : 'img';
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" class="tm-concept-svg" data-animated="${animated}"${room} viewBox="0 0 ${width} ${height}" role="${role}" aria-label="${label}" focusable="false"><title>${label}</title>${motion}` +
    `<g${target('model')} font-family="system-ui, sans-serif" font-weight="600">${body}</g></svg>`
  );
}

/** The same for a page: a chart has its key as a paragraph below it. */
export function conceptHtml(spec?: ConceptPictureSpec | null, options: ConceptPictureOptions = {}) {
  const svg = conceptSvg(spec, options);
  if (spec?.kind !== 'data') return svg;
  const { names = ['A', 'B', 'C'], key = 1 } = spec;
  const label = escapeText(`Picture graph with rows for ${names.join(', ')}.`);
  // Each replacement changes the first match only, which for aria-label is the svg tag itself. The
  // functions keep a $ in a name from being read as a replacement pattern.
  const chart = svg
    .replace(/<text data-essential-given="true" data-graph-key="true".*?<\/text>/, '')
    .replace(/aria-label="[^"]*"/, () => `aria-label="${label}"`)
    .replace(/<title>.*?<\/title>/, () => `<title>${label}</title>`);
  const target = options.teaching && options.assessment !== true ? ' data-gesture-target="key"' : '';
  return `<div class="study-chart"><div class="study-chart-canvas">${chart}</div><p class="study-chart-key"${target} data-essential-given="true">${escapeText(`Each picture = ${key}`)}</p></div>`;
}
