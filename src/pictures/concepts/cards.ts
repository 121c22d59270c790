/** Rows of picture cards, each with its caption. */
import { animalAt } from '../objects/animals';
import { leafAt } from '../objects/leafAndBook';
import { solidAt } from '../objects/solids';
import { PICTURE_PALETTE } from '../palette';
import { card, pottedPlantAt, text, wrappedText } from './pieces';
import type { Drawing, Drawn } from './spec';

const { ink, green, yellow, rose, blue, violet } = PICTURE_PALETTE;

/** Draws the picture of a card around its middle. */
type Picture = (x: number, drawing: Drawing) => string;

/**
 * What one row of cards shows. Captions, pictures and targets belong together by their place in
 * the lists.
 */
interface CardKind {
  /**
   * Their number is the number of cards, unless the labels of the spec replace them.
   */
  captions: readonly string[];
  /** The last one also stands for every further card. */
  pictures: readonly Picture[];
  /**
   * Left out where withTargets in conceptSvg names the parts by their data attributes, as for
   * veins and animals, or where nothing is to be pointed at.
   */
  targets?: readonly string[];
}

/**
 * Moves a drawing made around 0 0 to the middle of its card, at y 112. That is above the true
 * middle of the card, 128.5, and leaves room for the caption at 212.
 */
const around = (x: number, body: string) => `<g transform="translate(${x} 112)">${body}</g>`;
const rounded = 'stroke-linecap="round" stroke-linejoin="round"';

const stone: Picture = (x) => around(x, '<ellipse cx="2" cy="30" rx="44" ry="6" fill="#34594f" opacity=".1"/><path d="M-40 22C-44 0 -24 -22 0 -24C24 -24 42 -4 40 18C38 30 -34 32 -40 22Z" fill="#a9b4b8"/><path d="M40 18C38 30 -34 32 -40 22C-10 24 22 18 28 -14C37 -6 41 6 40 18Z" fill="#87949a"/><path d="M-24 -2C-18 -11 -10 -15 0 -16" fill="none" stroke="#d3dbde" stroke-width="5" stroke-linecap="round"/>');

const eyePicture: Picture = (x) => around(x, `<path d="M-48 0Q0 -50 48 0Q0 50 -48 0Z" fill="#ffffff" stroke="${ink}" stroke-width="4" stroke-linejoin="round"/><circle r="18" fill="${blue}"/><circle r="9" fill="${ink}"/><circle cx="-6" cy="-6" r="4" fill="#ffffff"/>`);
const ear: Picture = (x) => around(x, '<path d="M-22 4C-32 -34 -2 -52 20 -38C42 -24 30 0 20 14C12 26 12 42 -4 42C-18 42 -20 22 -22 4Z" fill="#d9a273"/><path d="M-8 2C-14 -18 4 -30 14 -20C22 -10 12 0 6 8C2 14 4 22 -2 24" fill="none" stroke="#a86c42" stroke-width="6" stroke-linecap="round"/>');
/**
 * The fingers are thick strokes with round ends. The palm is painted after them and covers their
 * lower ends.
 */
const hand: Picture = (x) => around(x, `<path d="M-20 6V-22M-6 0V-34M8 0V-33M21 5V-24M-22 22L-38 4" fill="none" stroke="#d9a273" stroke-width="13" ${rounded}/><path d="M-27 2H27V22C27 40 14 48 0 48C-14 48 -27 40 -27 22Z" fill="#d9a273"/><path d="M-12 26Q2 16 16 22" fill="none" stroke="#a86c42" stroke-width="3" stroke-linecap="round"/>`);

/**
 * Uses the coordinates of the whole picture instead of around, because its word is placed by text
 * with an absolute x and y.
 */
const milk: Picture = (x) => `<path d="M${x - 30} 92L${x - 18} 69H${x + 18}L${x + 30} 92Z" fill="${blue}"/><path d="M${x + 8} 69H${x + 18}L${x + 30} 92H${x + 12}Z" fill="#5b9db0"/><rect x="${x - 30}" y="92" width="60" height="77" rx="3" fill="#f2f7fa"/><path d="M${x + 14} 92H${x + 30}V169H${x + 14}Z" fill="#d6e3ea"/>${text(x, 139, 'Milk', 19)}`;

const road: Picture = (x) => around(x, '<path d="M-44 52L-12 -46H12L44 52Z" fill="#8b979c"/><path d="M0 44V26M0 12V-2M0 -14V-24M0 -34V-40" stroke="#ffffff" stroke-width="5"/>');
const river: Picture = (x) => around(x, `<path d="M-50 4Q-38 -6 -25 4T0 4T25 4T50 4V46Q0 58 -50 46Z" fill="${blue}"/><path d="M-32 24h20M6 34h24" stroke="#d9f0f5" stroke-width="4" stroke-linecap="round"/><path d="M-2 -10V-44L26 -12Z" fill="#fffdf7"/><path d="M-6 -14V-36L-24 -12Z" fill="${rose}"/><path d="M-34 -6H36L24 12H-24Z" fill="${yellow}"/>`);
const trail: Picture = (x) => around(x, `<path d="M-50 48Q-34 -44 8 -44Q40 -40 50 48Z" fill="${green}"/><path d="M14 48Q-34 34 -4 16T4 -10T8 -32" fill="none" stroke="#f0e3c2" stroke-width="9" stroke-linecap="round"/>`);

const desert: Picture = (x) => `<circle cx="${x + 25}" cy="74" r="21" fill="${yellow}"/>${around(x, '<path d="M-56 42Q-30 -18 2 18T56 12V46H-56Z" fill="#e8c88d"/><path d="M-56 46Q-20 14 14 34T56 30V46Z" fill="#d4ab68"/>')}`;
/**
 * Crowns 38 wide stand 26 apart, so neighbours overlap by 12 and the painting order shows. The
 * middle one is set 10 higher and has its own green.
 */
const trees: Picture = (x) => [-26, 0, 26].map((aside, place) => `<path d="M${x + aside} 154V118" stroke="#8f6a48" stroke-width="7" stroke-linecap="round"/><ellipse cx="${x + aside}" cy="${place === 1 ? 92 : 102}" rx="19" ry="27" fill="${place === 1 ? green : '#5da183'}"/>`).join('');
const mountain: Picture = (x) => around(x, '<path d="M-54 46L0 -48L54 46Z" fill="#8fa3ad"/><path d="M0 -48L54 46H14Z" fill="#748a95"/><path d="M0 -48L19 -15L8 -20L0 -10L-9 -20L-19 -15Z" fill="#ffffff"/>');

const building: Picture = (x) => around(x, `<path d="M0 -52V-40" stroke="${ink}" stroke-width="3"/><path d="M-26 -10C-28 -34 -10 -36 0 -44C10 -36 28 -34 26 -10Z" fill="#f0d9b0"/><path d="M10 -36C22 -32 28 -26 26 -10H14C18 -20 16 -28 10 -36Z" fill="#d9b982"/><rect x="-44" y="-10" width="88" height="56" rx="3" fill="#e8c88d"/><path d="M28 -10H44V46H28Z" fill="#d0a865"/><path d="M-13 46V18Q-13 2 0 0Q13 2 13 18V46Z" fill="#8a6242"/><path d="M-34 14h10v14h-10ZM24 14h10v14H24Z" fill="#8a6242"/>`);
const notes: Picture = (x) => around(x, `<path d="M-30 26V-20L-2 -28M8 40V-8L36 -16V30" fill="none" stroke="${violet}" stroke-width="6" ${rounded}/><path d="M-2 -28V18" stroke="${violet}" stroke-width="6"/><g fill="${violet}"><ellipse cx="-38" cy="28" rx="11" ry="8"/><ellipse cx="-10" cy="20" rx="11" ry="8"/><ellipse cx="0" cy="42" rx="11" ry="8"/><ellipse cx="28" cy="32" rx="11" ry="8"/></g>`);

/**
 * The lens is filled with half-clear white, so the cube painted before it still shows through.
 */
const magnified: Picture = (x) => `${solidAt('cube', x, 112, 0.63)}<circle cx="${x + 9}" cy="121" r="22" fill="#ffffff88" stroke="#8f769f" stroke-width="4"/><path d="M${x + 20} 132L${x + 49} 163" stroke="#8f769f" stroke-width="6" stroke-linecap="round"/>`;
/**
 * The yellow clip comes last because it lies across the upper edge of the sheet: it reaches from y
 * 42 to 54, the edge is at 48.
 */
const record: Picture = (x) => `${card(x - 49, 48, 98, 123, '#fffdf7')}<path d="M${x - 28} 82h54M${x - 28} 107h54M${x - 28} 132h54" stroke="#9fb3ad" stroke-width="5" stroke-linecap="round"/><rect x="${x - 38.5}" y="42" width="77" height="12" rx="6" fill="${yellow}"/>`;

/** A leaf with its lines: from the middle outwards, or side by side. */
function leafLines(x: number, pattern: string) {
  // Whatever is not exactly 'branching' is drawn with parallel lines.
  const branching = pattern === 'branching';
  // The parallel lines start apart at the foot, bulge in the middle and draw together at the tip:
  // for -24 the line runs from x -6 by way of -36 to -12, for 24 from 6 by way of 36 to 0. The tip
  // of the middle line is at -6, between them.
  const lines = branching
    ? [-23, -49, -75, -100].map((y) => `M0 ${y}l-31 -17M0 ${y}l28 -26`).join('') + 'M-2 -36l-14 -12M-3 -62l14 -14M-4 -88l-12 -10'
    : [-24, -12, 12, 24].map((aside) => `M${aside / 4} -8Q${aside * 1.5} -70 ${aside / 4 - 6} -124`).join('');
  // Both outlines start at the foot of the leaf, 0 0, which the group below moves to y 177.
  const blade = branching ? 'M0 0C-40 -12 -56 -60 -48 -96C-43 -118 -22 -126 -7 -148C6 -134 38 -138 45 -110C56 -72 40 -14 0 0Z' : 'M0 0C-36 -34 -38 -96 -6 -137C32 -98 36 -34 0 0Z';
  return (
    `<g data-veins="${branching ? 'branching' : 'parallel'}" transform="translate(${x} 177)"><path d="${blade}" fill="${branching ? '#bad6a3' : '#9fceae'}"/>` +
    `<path d="M0 7Q2 -60 -6 -124" fill="none" stroke="#5b8a58" stroke-width="5" stroke-linecap="round"/><path d="${lines}" fill="none" stroke="#5b8a58" stroke-width="2.5" stroke-linecap="round"/></g>`
  );
}

/**
 * The list wins over the single animal, and a bird stands in when neither is given.
 */
const animalsOf = ({ animals, animal = 'bird' }: Drawing['spec']) => animals ?? [animal];
/**
 * Binds a place in the list of animals to a picture, so that the row can treat animals like its
 * other cards. The name is looked up only when the card is drawn.
 */
const creature =
  (place: number): Picture =>
  (x, { spec }) => {
    // A place beyond the list has no name and gives an empty picture instead of a call with
    // undefined.
    const name = animalsOf(spec)[place];
    // More animals are drawn smaller: two have a scale of 1.25, three about 0.83, while a single
    // one is held at 1.4.
    return name ? animalAt(name, x, 112, Math.min(1.4, 2.5 / (spec.animals?.length ?? 1))) : '';
  };

const leaves = ({ pattern }: Drawing['spec']) => (pattern ? [pattern] : ['branching', 'parallel']);

/**
 * Functions rather than fixed values, since captions and pictures of some kinds depend on the spec
 * and on whether this is a question.
 */
const kinds: Readonly<Record<string, (drawing: Drawing) => CardKind>> = {
  living: () => ({ captions: ['Growing plant', 'Fallen leaf', 'Stone'], pictures: [(x) => pottedPlantAt(x, 142, 0.8), (x) => leafAt(x, 161, '#b7a26e', 1.2), stone] }),
  // Without a pattern both kinds of leaf stand side by side; with one there is a single card. The
  // added 'parallel' is the picture for further cards, should the labels ask for more.
  veins: ({ spec }) => ({ captions: spec.pattern ? ['Leaf lines'] : ['Leaf A', 'Leaf B'], pictures: [...leaves(spec), 'parallel'].map((pattern): Picture => (x) => leafLines(x, pattern)) }),
  // A question gets one card for each animal, with an empty caption so that the name is not told;
  // otherwise there is one card unless labels say more. The empty string added to the list makes a
  // picture without an animal, so further cards stay blank instead of repeating the last animal.
  animal: ({ spec, asked }) => ({ captions: asked ? animalsOf(spec).map(() => '') : [spec.animal ?? 'bird'], pictures: [...animalsOf(spec), ''].map((_, place) => creature(place)) }),
  senses: () => ({ captions: ['Look', 'Listen', 'Feel'], pictures: [eyePicture, ear, hand], targets: ['sense-eye', 'sense-ear', 'sense-touch'] }),
  foods: () => ({ captions: ['Plant', 'Animal'], pictures: [(x) => pottedPlantAt(x, 137, 0.9), milk], targets: ['source-0', 'source-1'] }),
  route: () => ({ captions: ['Road', 'River', 'Trail'], pictures: [road, river, trail], targets: ['route', 'water', 'slope'] }),
  region: () => ({ captions: ['A', 'B', 'C'], pictures: [desert, trees, mountain], targets: ['model-desert', 'plant', 'slope'] }),
  heritage: ({ asked }) => ({ captions: asked ? ['', ''] : ['Building', 'Living tradition'], pictures: [building, notes], targets: ['source-0', 'source-1'] }),
  evidence: () => ({ captions: ['Look closely', 'Record a clue'], pictures: [magnified, record], targets: ['source-0', 'source-1'] }),
};

function cardRow(kind: string, drawing: Drawing): Drawn {
  // The kind is known to exist, because cardKinds below is built from the keys of this same table.
  const { captions: usual, pictures, targets = [] } = kinds[kind]!(drawing);
  // For these two kinds a question also ignores the labels of the spec, since they could name what
  // is asked for. Other kinds keep their labels in a question.
  const nameless = drawing.asked && (kind === 'animal' || kind === 'heritage');
  const captions = nameless ? usual : (drawing.spec.labels ?? usual);
  // The row is 444 wide, 480 less 18 on each side, with gaps of 14. Three cards are (444 - 28) / 3
  // = 138.67 wide, and the second starts at 18 + 138.67 + 14 = 170.67.
  const width = (444 - 14 * (captions.length - 1)) / captions.length;
  const cards = captions.map((caption, place) => {
    const left = 18 + place * (width + 14);
    const middle = left + width / 2;
    // With more captions than pictures the last picture is used again.
    const shown = (pictures[place] ?? pictures.at(-1)!)(middle, drawing);
    const name = targets[place];
    // Empty outside a lesson, as target then returns nothing; the picture is then not wrapped in a
    // group.
    const marked = name ? drawing.target(name) : '';
    // Captions of more than 12 characters get the smaller letters: 'Growing plant' has 13 and is
    // set in 19, 'Fallen leaf' has 11 and is set in 24.
    return card(left, 16, width, 225, '#fffdf7') + (marked ? `<g${marked}>${shown}</g>` : shown) + wrappedText(middle, 212, caption, caption.length > 12 ? 19 : 24, width - 18);
  });
  return { body: cards.join('') };
}

/**
 * Gives each kind a drawing function that remembers its name, in the shape conceptSvg needs to
 * spread it into its own table. No size is returned, so the default of 480 × 260 holds.
 */
export const cardKinds = Object.fromEntries(Object.keys(kinds).map((kind) => [kind, (drawing: Drawing) => cardRow(kind, drawing)]));
