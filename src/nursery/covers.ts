/** The small picture of every activity: it shows with the activity's own things what there is to do. */
import type { Dye, NurseryActivity, NurseryCompanion, NurseryConfigs, NurseryKind, TraceShape } from '../content/nursery/activity';
import { nurseryArtAt as art } from '../pictures/nurseryArt';
import { dot, line, oval } from '../pictures/shapes';
import { round } from '../pictures/svgText';
import { sortBasketArt, sortBinFor } from './sortBins';

const width = 128;

/** The companion's page: its sky, the far hill and the ground that everything stands on. */
const pages: Record<NurseryCompanion, readonly [sky: string, hill: string, ground: string]> = {
  pelu: ['#FFEBD8', '#F8DDC2', '#EFCDAC'],
  rupo: ['#E0F1E5', '#CFE6D7', '#BBDBC8'],
  uvi: ['#EEE4FA', '#E4D7F5', '#D8C5EF'],
};

/** Behind a cover on its card. */
export const coverTints: Readonly<Record<NurseryCompanion, string>> = { pelu: '#FAECDE', rupo: '#E4F0DF', uvi: '#EFE8FA' };

const paints = { red: '#DD8176', yellow: '#E7BD5E', blue: '#76AABB' } satisfies Record<Dye, string>;
/** Each colour by the paint that it does without. */
const mixtures = { red: '#86AF78', yellow: '#9C86B4', blue: '#E59C58' } satisfies Record<Dye, string>;
/**
 * A pair holds two different dyes, so one key is left over: red with yellow leaves blue and gives
 * '#E59C58'.
 */
const mixture = (pair: readonly Dye[]) => mixtures[(Object.keys(mixtures) as Dye[]).find((dye) => !pair.includes(dye))!];

const each = <Item>(items: readonly Item[], draw: (item: Item, index: number) => string) => items.map(draw).join('');

/** One thing leads to the other. */
const link = line('M54 50C59 43 66 43 71 48M64.5 49.5L71.5 48.5L70.5 41.5', '#7C8F83', 3);
const slot = (x: number, y: number, side: number) =>
  `<rect x="${x}" y="${y}" width="${side}" height="${side}" rx="${side / 4.5}" fill="#FFFBF0" stroke="#6E7280" stroke-width="1.8" stroke-dasharray="3 3"/>`;
const arrow = (from: number, to: number, y: number) =>
  line(`M${from} ${y}H${to}M${to - 6} ${y - 4.5}L${to} ${y}L${to - 6} ${y + 4.5}`, '#7C8F83', 2.6);
const soundArcs = (x: number, y: number) => line(`M${x} ${y - 7}Q${x + 6} ${y} ${x} ${y + 7}M${x + 7} ${y - 13}Q${x + 17} ${y} ${x + 7} ${y + 13}`, '#9A74C9', 3);

/** A number as a child reads it, centred below its things. */
function pips(centre: number, y: number, amount: number, colour: string) {
  // Up to four dots stand 8 apart; more are squeezed, five to 7.6, so that the outer centres stay
  // less than 38 apart. Three around 36 stand at 28, 36 and 44, and zero draws nothing.
  const step = Math.min(8, 38 / amount);
  return each(Array.from({ length: amount }), (_, index) => dot(centre + (index - (amount - 1) / 2) * step, y, 2.6, colour));
}

function row(keys: readonly string[], y: number, size: number, gap = 2) {
  // The things and the gaps between them are centred; adding gap once takes back the one after the
  // last thing. Three of size 37 start at (128 - 117 + 2) / 2 = 6.5 and end at 121.5.
  const first = (width - keys.length * (size + gap) + gap) / 2;
  return each(keys, (key, index) => art(key, first + index * (size + gap), y, size));
}

function filledBasket(x: number, item: string, amount: number) {
  // The things spread over at most 27: four stand 9 apart, seven 4.5. A single one makes this 27 /
  // 0, which is Infinity and becomes 9, but its place comes from the fixed 12 that puts it in the
  // middle of the basket.
  const step = Math.min(9, 27 / (amount - 1));
  const things = each(Array.from({ length: amount }), (_, index) => art(item, x + 1 + (amount === 1 ? 12 : step * index), 22 - 3 * (index % 2), 20));
  return art('basket', x, 30, 46) + things;
}

/**
 * Each track begins with an absolute M and two numbers parted by one space, because crayon reads
 * its starting point from the text. A minus sign there would be taken for a separator.
 */
const tracks: Record<TraceShape, string> = {
  rain: 'M34 60V23M63 60V23M92 60V23',
  hill: 'M14 61C34 61 38 34 58 34C74 34 74 47 86 47C98 47 102 36 112 22',
  circle: 'M47.7 57.3A23 23 0 1 1 48 57.5',
  road: 'M18 43H108',
  wave: 'M15 43Q27 21 39 43T63 43T87 43T111 43',
  zigzag: 'M18 61L40.5 22L63 61L85.5 22L108 61',
  loop: 'M14 56C36 56 56 46 56 31C56 20 40 20 40 31C40 46 62 56 78 52C92 48 98 40 98 30C98 20 82 20 82 31C82 46 98 56 114 56',
  spiral: 'M98 42C98 18 30 14 30 44C30 70 84 68 84 44C84 28 46 26 46 44C46 56 68 56 68 45C68 40 62 38 60 42',
  bridge: 'M19 31H109M35 31V62M94 31V62',
  vine: 'M15 64C32 64 34 48 48 50C62 52 58 66 48 62C36 56 52 34 70 38C86 42 80 56 72 51C62 44 82 18 112 17',
  leafedge: 'M18 62C18 32 52 12 110 18C108 52 70 72 18 62Z',
  blanket: 'M25 61H103V25H25Z',
  handle: 'M22 60C22 8 105 8 105 60',
};

/**
 * Paints its own ground over the whole 128 by 80, since a journey gets no page beneath it. The
 * grey band runs from -12 to 140, so its ends lie outside the picture.
 */
const road = `<path fill="#BBDDA4" d="M0 0H128V80H0Z"/><path fill="#A9D08F" d="M0 62C34 55 86 70 128 60V80H0Z"/>
${each([[22, 17], [70, 12], [108, 22], [48, 70], [100, 72]], ([x, y]) => dot(x!, y!, 2.4, '#FDF3C4'))}
${line('M-12 43H140', '#8D93A1', 18)}${line(tracks.road, '#FFF6DC', 2.4, 'stroke-dasharray="7 6"')}
<g transform="translate(13 28)"><path fill="#E4574E" d="M2 13C2 9 5 8 8 8L11 3C12 1.5 13 1 15 1H23C25 1 26 1.5 27 3L30 8C34 8 36 9 36 13V17C36 19 35 20 33 20H5C3 20 2 19 2 17Z"/>
<path fill="#DDF0FA" d="M12.5 8L14.8 4.4H18.2V8ZM20.6 8V4.4H24L26.2 8Z"/>${dot(10, 20, 4.4, '#3B3A4C')}${dot(28, 20, 4.4, '#3B3A4C')}${dot(10, 20, 1.7, '#D9DCE4')}${dot(28, 20, 1.7, '#D9DCE4')}</g>`;

/**
 * The boat is drawn before the water, whose edge swings around y 48, so the bottom of the hull,
 * which reaches y 52, is covered.
 */
const sea = `<path fill="#E4F3F8" d="M0 0H128V80H0Z"/>${dot(104, 18, 8, '#FBD98A')}
<g transform="translate(12 12)"><path fill="#FFFDF4" d="M15 1V25H1C3 15 8 7 15 1Z"/><path fill="#EE8C66" d="M18 5C25 10 29 17 30 25H18Z"/><path fill="#9A633A" d="M-2 28H34C32 36 28 40 22 40H9C3 40 0 36 -2 28Z"/></g>
<path fill="#8CC5DB" d="M0 48Q16 41 32 48T64 48T96 48T128 48V80H0Z"/><path fill="#6BAFD0" d="M0 66Q16 60 32 66T64 66T96 66T128 66V80H0Z"/>
${line('M15 57Q27 47 39 57T63 57T87 57T111 57', '#FFFFFF', 2.6, 'stroke-dasharray="5 5"')}`;

/** A crayon at the beginning of the line says that there is something to draw. */
function crayon(track: string) {
  // Drops the M and cuts at whatever is neither a digit nor a point: 'M47.7 57.3A23 23' gives 47.7
  // and 57.3 first, and the rest is ignored.
  const [x, y] = track.slice(1).split(/[^\d.]/);
  return `<g transform="translate(${x} ${y}) rotate(38)"><path fill="#F6D7B0" d="M0 0L-4 -8H4Z"/><path fill="#E4574E" d="M0 0L-1.7 -3.4H1.7ZM-4 -8H4V-27C4 -29 3 -30 1 -30H-1C-3 -30 -4 -29 -4 -27Z"/><path fill="#B93A3C" d="M1.4 -8H4V-27C4 -29 3 -30 1.4 -30Z"/><path fill="#FFF1D2" d="M-4 -23H4V-19.5H-4Z"/></g>`;
}

/** People are drawn to the waist, so something green stands before them. */
const bush = (x: number, across: number) => {
  const leaves = (y: number, colour: string) =>
    each([0.16, 0.39, 0.62, 0.85], (part, index) => oval(x + across * part, y - (index % 2) * 2, across * 0.16, 7, colour));
  return `${leaves(53, '#8FC56B')}<rect x="${x}" y="53" width="${across}" height="24" rx="7" fill="#7DB868"/>${leaves(57, '#7DB868')}`;
};

/**
 * A finished card wears its badge in the upper right corner. So that it hides nothing that a child would look for, these
 * stand lower on the page, some of them a little smaller.
 */
const seats: Partial<Record<NurseryKind, readonly [down: number, size?: number]>> = {
  act: [7],
  compare: [8, 0.9],
  count: [8, 0.9],
  different: [8],
  family: [12],
  find: [5],
  float: [3],
  grow: [18, 0.78],
  halves: [16, 0.78],
  hidden: [17],
  initial: [5],
  memory: [11],
  mix: [18, 0.78],
  music: [20, 0.78],
  needs: [4],
  order: [10],
  pack: [20, 0.74],
  pairs: [13, 0.82],
  pattern: [5],
  position: [18, 0.76],
  puzzle: [17, 0.77],
  sequence: [10],
  shadow: [7],
  shapes: [4],
  share: [18, 0.83],
  sort: [16],
  sound: [12, 0.88],
  sow: [17, 0.8],
  trace: [10],
  turns: [11],
  water: [18, 0.78],
  wind: [6],
};

function seated(kind: NurseryKind, picture: string) {
  const [down = 0, size = 1] = seats[kind] ?? [];
  // Scaling starts from the left edge, so half of the lost width is put back on the left: at 0.78
  // that is 14.08, and the middle stays at 64. A kind without a seat, such as ramp, is neither
  // moved nor scaled.
  return `<g transform="translate(${(width / 2) * (1 - size)} ${down}) scale(${size})">${picture}</g>`;
}

/** These fill the whole cover. */
const journeys: Partial<Record<TraceShape, string>> = { road, wave: sea };

/**
 * A kind without its own entry does not compile, and each entry gets the config of its kind. The
 * id is there for drawings that need names of their own, as halves does.
 */
type Foregrounds = { [Kind in NurseryKind]: (config: NurseryConfigs[Kind], id: string) => string };

const foregrounds: Foregrounds = {
  sow: () => art('bean', 7, 13, 43) + link + art('sprout', 68, 8, 64),
  share: ({ setting, item, friends }) =>
    setting === 'pots'
      ? art('pot', 4, 23, 51) + art('pot', 73, 23, 51) + art(item, 22, 10, 23) + art(item, 90, 10, 23)
      : each(friends, (friend, index) => {
          const x = index ? 95 : 33;
          return art(friend, x - 19, 7, 38) + oval(x, 55, 24, 8, '#AFC0CC') + oval(x, 53, 20, 5, '#FFFBF0') + art(item, x - 10, 35, 20);
        }),
  trace: ({ shape }) => line(tracks[shape], '#FFFBF0', 9) + line(tracks[shape], '#6E7280', 2, 'stroke-dasharray="3 5"') + crayon(tracks[shape]),
  pattern({ sets: [set], scene }) {
    // The last key is left out, and the empty slot stands in its place; of the rest the last four
    // are shown. Six keys make five, then four of size 21, with the slot at 10 + 84 = 94; four
    // keys leave three of size 26 and the slot at 88.
    const shown = set.slice(0, -1).slice(-4);
    const size = shown.length === 4 ? 21 : 26;
    const wheels = each([22, 50, 78, 106], (x) => dot(x, 62, 4, '#5A5F70') + dot(x, 62, 1.5, '#FFF6DC'));
    return (
      (scene === 'train' ? line('M9 56H117', '#8C6A4C', 3.4) + wheels : '') +
      each(shown, (key, index) => art(key, 7 + index * size, 24, size)) +
      slot(10 + size * shown.length, 25, size - 4)
    );
  },
  memory: ({ sets: [set] }) =>
    each([0, 1, 2], (index) => {
      const x = 9 + 38 * index;
      const card = (colour: string) => `<rect x="${x}" y="15" width="33" height="47" rx="6" fill="${colour}"/>`;
      // Only the first two cards lie open, with the first two keys of the set; the third stays
      // closed, as would a card whose key is absent.
      const open = index < 2 && set[index];
      return open ? card('#FFFBF0') + art(open, x + 2, 22, 29) : `${card('#9A7BCB')}<path fill="#C9B5EA" d="M${x + 16.5} 26L${x + 26} 38.5L${x + 16.5} 51L${x + 7} 38.5Z"/>`;
    }),
  pairs: ({ pairs }) =>
    line('M31 64C44 75 82 75 95 64', '#9A74C9', 3) + art(pairs[0], 7, 15, 48) + art(pairs[0], 70, 15, 48) + (pairs.length === 3 ? art(pairs[2], 54, 40, 21) : ''),
  halves({ targets: [target] }, id) {
    // Here x is the size of the picture, at its left edge and cut that of the window. Ids hold for
    // a whole page, so the activity and the side are both in the name; otherwise one cover could
    // be cut by another's window.
    const half = (side: 'l' | 'r', x: number, at: number, cut: number) =>
      `<clipPath id="half-${id}-${side}"><rect x="${cut}" y="13" width="35" height="55"/></clipPath><g clip-path="url(#half-${id}-${side})">${art(target, at, 13, x)}</g>`;
    // Both pictures are 55 wide. The left one lies at 28.5 with its middle at 56, where its window
    // ends, and the right one at 40.5 with its middle at 68, where its window begins. The gap of
    // 12 holds the dashed line at 62.
    return half('l', 55, 28.5, 21) + half('r', 55, 40.5, 68) + line('M62 10V70', '#6E7280', 1.8, 'stroke-dasharray="3 4"');
  },
  puzzle({ picture, rows }) {
    // One line fewer than there are rows: three rows share the 58 and give y 31.3 and 50.7, and
    // one row gives none. The upright line at 64 is always drawn, so there are two columns.
    const levels = Array.from({ length: rows - 1 }, (_, index) => 12 + (58 * (index + 1)) / rows);
    return art(picture, 30, 10, 65) + line(`M64 11V71${each(levels, (y) => `M35 ${y}H92`)}`, '#FFFFFF', 3);
  },
  sort: ({ bins, items, mapping }) =>
    each(bins, (bin, index) => {
      // The first item that belongs in this bin is its example; a bin without one gets an empty
      // list.
      const first = items.find((item) => sortBinFor(item, mapping) === bin);
      return `<g transform="translate(${index ? 66 : 4} 7) scale(.56)">${sortBasketArt(bin, first ? [first] : [])}</g>`;
    }),
  count: ({ item, targets: [amount], scene }) => filledBasket(68, item, amount) + art(scene === 'rabbit' ? 'rabbit' : item, 12, 15, 48) + pips(36, 69, amount, '#7A6650'),
  compare: ({ item, sets: [set] }) =>
    each(set.slice(0, 2), (amount, index) => filledBasket(index ? 72 : 10, item, amount) + pips(index ? 95 : 33, 63, amount, '#FFF6DC')),
  order: ({ items }) => row(items, 16, 37) + arrow(19, 106, 62),
  initial: ({ cue, targets: [target] }) => art(cue, 11, 14, 52) + soundArcs(67, 40) + art(target, 78, 22, 41),
  position({ item, targets: [place] }) {
    // Upper left corners for a thing 29 across, with a basket 48 across at (40, 26). For below,
    // the basket moves up to 8, so it ends at 56 and the thing can start at 54. A place outside
    // this table would throw while being unpacked.
    const [x, y] = { inside: [51, 36], outside: [90, 41], left: [13, 38], right: [88, 38], above: [51, 7], below: [52, 54] }[place] as [number, number];
    return art('basket', 40, place === 'below' ? 8 : 26, 48) + art(item, x, y, 29);
  },
  pack: ({ targets }) => art('basket', 40, 32, 49) + row(targets, 8, targets.length > 2 ? 24 : 30) + line('M101 34V54M94.5 48L101 55L107.5 48', '#7C8F83', 3),
  sequence: ({ targets }) =>
    row(targets.includes('wash') ? targets.map((key) => (key === 'apple' ? 'snack' : key)) : targets, 14, targets.length === 2 ? 46 : 33) + arrow(20, 106, 63),
  find: ({ choices, targets: [target] }) =>
    art(choices.find((key) => key !== target) ?? target, 75, 22, 32) +
    art(target, 12, 15, 45) +
    line('M56 54L67 64', '#7A5A8E', 7) +
    '<circle cx="40" cy="37" r="22" fill="#FFFFFF" fill-opacity=".16" stroke="#9A74C9" stroke-width="4"/>',
  different: ({ sets: [set] }) => row(set, 19, 34),
  shapes: ({ targets: [shape] }) => art(shape, 10, 11, 51) + link + slot(79, 23, 34) + art(shape, 86, 31, 20),
  needs: ({ targets: [[friend, need]] }) => art(friend, 10, 12, 53) + link + art(need, 78, 24, 40),
  // The order makes the depth: the floating thing comes first, so the half-clear water covers its
  // lower edge, while the sinking one is drawn over the water and keeps its own colours.
  float: ({ items: [floating, sinking, third] }) =>
    art(floating, 13, 12, 35) +
    `<path fill="#8CC5DB" fill-opacity=".62" d="M0 45Q16 39 32 45T64 45T96 45T128 45V80H0Z"/>${line('M0 45Q16 39 32 45T64 45T96 45T128 45', '#5E9FC2', 2.4)}` +
    art(sinking, 74, 40, 31) +
    (third ? art(third, 49, 24, 24) : ''),
  mix({ pairs: [first, ...others] }) {
    const drop = (x: number, dye: Dye) =>
      `<path fill="${paints[dye]}" d="M${x} 8C${x + 6} 16 ${x + 10} 21 ${x + 10} 27A10 10 0 0 1 ${x - 10} 27C${x - 10} 21 ${x - 6} 16 ${x} 8Z"/>`;
    // Only the last of the further pairs is shown, as two dots; with a single pair others is
    // empty, last is undefined and there are no dots.
    const last = others.at(-1);
    return (
      art('cup', 42, 32, 45) + oval(61.8, 43.5, 12.4, 3.5, mixture(first)) + line('M65 43L79 12', '#B9824F', 4) + drop(28, first[0]) + drop(100, first[1]) +
      (last ? dot(98, 62, 4, paints[last[0]]) + dot(108, 62, 4, paints[last[1]]) : '')
    );
  },
  water: () => art('plant', 11, 22, 49) + art('can', 68, 8, 49) + line('M66 34L62 42M60 30L55 39M68 44L64 52', '#6BAFD8', 3),
  grow: () => art('rain', 9, 6, 35) + art('sun', 78, 6, 32) + art('plant', 42, 29, 45),
  turns: () => art('friend', 4, 14, 40) + art('mother', 82, 15, 39) + bush(3, 42) + bush(81, 42) + line('M40 30Q64 8 88 30', '#7C8F83', 2.6, 'stroke-dasharray="4 5"') + art('ball', 48, 31, 31),
  music: () =>
    row(['flower', 'flower'], 19, 42) +
    '<g fill="#8D70CB"><ellipse cx="98" cy="27" rx="5" ry="3.8"/><ellipse cx="113" cy="24" rx="5" ry="3.8"/><path d="M100.5 27V9L118 5.5V24H115.5V12L103 14.5V27Z"/></g>',
  family: () => row(['grandma', 'friend', 'father'], 14, 38) + bush(4, 120),
  // The blanket comes after the toy and starts near y 40, so the toy, which reaches from 8 to 56,
  // only looks out at the top.
  hidden: ({ targets: [toy] }) =>
    art(toy, 42, 8, 48) +
    `<path fill="#9A7BCB" d="M24 69C28 49 40 39 52 40C62 41 70 43 80 39C92 36 101 51 104 69C104 73 24 73 24 69Z"/><path fill="#B79FE0" d="M30 62C34 51 42 44 52 45C46 51 40 60 38 71H28C27 69 28 66 30 62Z"/>${line('M62 48C60 56 60 62 62 69M84 47C88 54 91 61 92 69', '#7E5FB2', 2.4)}`,
  sound: ({ targets: [sound] }) => art(sound, 23, 13, 51) + soundArcs(80, 39),
  wind: () => art('stone', 16, 29, 38) + line('M62 34H94C104 34 104 21 95 22M66 46H108C118 46 117 58 108 57', '#7FA9BD', 3.4),
  act: ({ targets: [thing] }) => art(thing, 15, 20, 40) + line('M58 54C76 52 90 40 95 22M86 27L95.5 20L102 30', '#7C8F83', 3.2),
  shadow: () => oval(82, 61, 26, 5, '#6E7280') + art('sun', 7, 6, 31) + art('plant', 42, 13, 49),
  ramp: () => `<path fill="#8FC56B" d="M18 29L106 65H18Z"/><path fill="#5B9A4B" d="M18 29L106 65H96L18 34Z"/>${art('ball', 19, 8, 29)}`,
};

export function nurseryCoverSvg({ id, companion, kind, config }: Pick<NurseryActivity, 'id' | 'companion' | 'kind' | 'config'>): string {
  // The type promises a drawing for each kind, so undefined is added by hand to let the next line
  // catch a kind that turns up only at run time.
  const draw = foregrounds[kind] as Foregrounds[NurseryKind] | undefined;
  if (!draw) throw new Error(`Missing activity cover: ${kind}`);
  const [sky, hill, ground] = pages[companion];
  // A road or wave journey replaces the page and the drawing together, seat included; other shapes
  // go through trace.
  const journey = 'shape' in config ? journeys[config.shape] : undefined;
  const scene =
    journey ??
    `<path fill="${sky}" d="M0 0H128V80H0Z"/><path fill="${hill}" d="M0 44C22 30 44 32 66 42S108 46 128 34V80H0Z"/>
<path fill="${ground}" d="M0 52C24 45 44 46 66 51S106 56 128 48V80H0Z"/><ellipse cx="64" cy="69" rx="47" ry="3" fill="#4A3520" opacity=".08"/>
${seated(kind, draw(config as never, id))}`;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 128 80"><g ${round}>${scene}</g></svg>`;
}
