/** Models of numbers and shapes: bars, grids, columns, charts and solids. */
import { objectAt } from '../objects/pictureSvg';
import { solidAt } from '../objects/solids';
import { PICTURE_PALETTE } from '../palette';
import { escapeText } from '../svgText';
import { card, dimension, pottedPlantAt, text, wrappedText } from './pieces';
import type { Drawing, Drawn } from './spec';

const { green, yellow, rose, blue } = PICTURE_PALETTE;

/**
 * Settles what a fraction spec means before fraction() draws it. A list of rows wins; a missing
 * value or a plain number, which area() reads as a grid size, gives one bar built from parts,
 * shaded and caption.
 */
export const fractionRows = ({ rows, parts = 4, shaded = 1, caption = '' }: Drawing['spec']) => (Array.isArray(rows) ? rows : [{ parts, shaded, label: caption }]);

function fraction({ spec }: Drawing): Drawn {
  const rows = fractionRows(spec);
  // Rows share 230 units of height but stand no more than 112 apart: one or two rows use 112,
  // three use about 76.7 and four use 57.5.
  const pitch = Math.min(112, 230 / rows.length);
  const high = rows.length === 1 ? 88 : rows.length === 2 ? 55 : 38;
  const bars = rows.map(({ parts, shaded, label, color = green }, row) => {
    const top = 25 + row * pitch;
    // The pieces split the 372 units between x = 54 and x = 426. Four parts are 93 wide each and
    // start at 54, 147, 240 and 333.
    const wide = 372 / parts;
    const pieces = Array.from({ length: parts }, (_, piece) => {
      // Filling runs from the left: shaded = 3 of 4 fills pieces 0, 1 and 2. A shaded value above
      // parts fills the whole bar and adds no pieces.
      const filled = piece < shaded;
      const left = 54 + piece * wide;
      // The highlight stops 5 units short of both sides. The clamp matters from 38 parts on, where
      // a piece is under 10 wide and a negative length would draw backwards.
      const shine = `<path d="M${left + 5} ${top + 33}h${Math.max(0, wide - 10)}" stroke="#ffffff77" stroke-width="3"/>`;
      // A row's colour comes from the lesson and lands inside an attribute, so it is escaped.
      return `<rect data-piece="true" data-filled="${filled}" x="${left}" y="${top + 27}" width="${wide}" height="${high}" fill="${escapeText(filled ? color : '#fffdf7')}" stroke="#53766b" stroke-width="2"/>${filled ? shine : ''}`;
    });
    return (
      `<g data-whole="true" data-parts="${parts}" data-shaded="${shaded}">${label ? wrappedText(240, top + 9, label, 22, 430) : ''}` +
      `<rect x="54" y="${top + 31}" width="372" height="${high}" rx="5" fill="#34594f" opacity=".08"/>${pieces.join('')}` +
      `<path d="M54 ${top + high + 42}V${top + high + 48}H426V${top + high + 42}" fill="none" stroke="#53766b" stroke-width="2"/></g>`
    );
  });
  return { body: bars.join('') };
}

/**
 * Zero, a missing value and NaN fall back to 4 by 2, which keeps measure() from dividing by zero.
 */
export const sides = ({ length, width }: Drawing['spec']) => [Number(length) || 4, Number(width) || 2] as const;

function measure({ spec }: Drawing): Drawn {
  const [length, width] = sides(spec);
  // One scale serves both directions, so the proportions stay true within 280 by 142. For 4 by 2
  // it is min(70, 71) = 70, giving a rectangle of 280 by 140.
  const unit = Math.min(280 / length, 142 / width);
  const [across, down] = [length * unit, width * unit];
  // Centring in 450 rather than 480 leaves room on the right for the upright line and its label.
  // The floor of 62 for y keeps the upper label, 32 units higher, inside the picture.
  const [x, y] = [(450 - across) / 2, Math.max(62, (244 - down) / 2)];
  return {
    body:
      `<rect data-measure="true" x="${x}" y="${y}" width="${across}" height="${down}" fill="#e7f2dd" stroke="#65917a" stroke-width="3"/>` +
      dimension(x, y - 21, across) + dimension(x + across + 22, y, down, true) +
      text(x + across / 2, y - 32, `${length} cm`, 24) + text(x + across + 50, y + down / 2 + 8, `${width} cm`, 22),
  };
}

/**
 * A list in rows belongs to fractions, so a grid ignores it and takes three rows.
 */
export const gridSize = ({ rows, cols = 3 }: Drawing['spec']) => [typeof rows === 'number' ? rows : 3, cols] as const;

function area({ spec }: Drawing): Drawn {
  const [rows, columns] = gridSize(spec);
  // Squares are 38 wide until the longer direction has five or more: ten columns give 180 / 10 =
  // 18.
  const side = Math.min(38, 180 / Math.max(rows, columns));
  const [left, top] = [(480 - columns * side) / 2, (225 - rows * side) / 2];
  const units = Array.from({ length: rows * columns }, (_, unit) => {
    // Squares are counted row by row. With three columns, unit 4 lands in column 1 of row 1, and
    // the parity of row + column then picks the checkerboard colour.
    const [column, row] = [unit % columns, Math.floor(unit / columns)];
    return `<rect data-grid-unit="true" x="${left + column * side}" y="${top + row * side}" width="${side}" height="${side}" fill="${(row + column) % 2 ? '#c5ddba' : '#a5ccb4'}" stroke="#628974" stroke-width="2"/>`;
  });
  return { body: units.join('') + text(240, 244, `${rows} rows · ${columns} columns`, 23) };
}

export function placeColumns({ values = ['2', '3', '4'], names }: Drawing['spec']) {
  const places = names ?? (values.length === 5 ? ['Ten thousands', 'Thousands', 'Hundreds', 'Tens', 'Ones'] : ['Hundreds', 'Tens', 'Ones']);
  // A column beyond the end of the names gets an empty name, for which wrappedText() writes no
  // line.
  return values.map((value, column) => ({ value, name: places[column] ?? '' }));
}

function placeValue({ spec }: Drawing): Drawn {
  const columns = placeColumns(spec);
  const wide = 428 / columns.length;
  const shown = columns.map(({ value, name }, column) => {
    const left = 26 + column * wide;
    const middle = left + (wide - 5) / 2;
    const fill = ['#e1f0e5', '#fff1cf', '#e7eff5'][column % 3]!;
    // Hyphens become spaces because wrappedText() breaks at white space only; a hyphenated name
    // would otherwise stay on one line. The card is 5 narrower than its share, which makes the gap
    // to the next one.
    return card(left, 26, wide - 5, 190, fill) + wrappedText(middle, 80, name.replaceAll('-', ' '), columns.length > 3 ? 15 : 21, wide - 10) + text(middle, 155, value, 43);
  });
  return { body: shown.join('') };
}

const namedThings: Readonly<Record<string, string>> = { mangoes: 'mango', lemons: 'lemon', carrots: 'carrot' };
/**
 * Widths of the kinds on the 160-unit scale that objectAt() is given below; other kinds are taken
 * as 82. They feed the minimum display width, so they must follow the artwork.
 */
const markWidths: Readonly<Record<string, number>> = { mango: 84, lemon: 76, carrot: 48 };

function pictureGraph({ spec }: Drawing): Drawn {
  const { names = ['A', 'B', 'C'], counts = [2, 3, 1], objects = [], key = 1 } = spec;
  // The largest count decides the spacing for all rows, so marks line up between categories. Six
  // marks give 282 / 6 = 47, and four or fewer give 65. The 1 prevents a division by zero when
  // nothing is counted.
  const pitch = Math.min(65, 282 / Math.max(1, ...counts));
  const size = Math.min(58, 0.9 * pitch);
  // An object given for the row wins, then a known plural name in any letter case, then a plain
  // counting block.
  const kinds = names.map((name, row) => objects[row] ?? namedThings[name.toLowerCase()] ?? 'counting-block');
  const rows = names.map((name, row) => {
    // Escaped here for the aria attributes; text() gets the raw name below because it escapes for
    // itself.
    const word = escapeText(name);
    const marks = Array.from({ length: counts[row] ?? 0 }, (_, mark) => `<g data-chart-mark="true" role="img" aria-label="${word} picture">${objectAt(kinds[row]!, 145 + (mark + 0.5) * pitch, 70 + 66 * row, size / 160)}</g>`);
    return `<g data-category="${word}" role="group" aria-label="${word}">${text(77, 77 + 66 * row, name, 28)}${marks.join('')}</g>`;
  });
  // The narrowest mark sets how wide the picture must be shown for that mark to measure 24. The
  // default graph has marks of 82 * 58 / 160 = 29.725, so it requires ceil(11520 / 29.725) = 388.
  const narrowest = Math.min(...kinds.map((kind) => ((markWidths[kind] ?? 82) * size) / 160));
  return {
    body: text(240, 28, `Each picture = ${key}`, 24, 'data-graph-key="true" ') + rows.join(''),
    height: 126 + 66 * (names.length - 1),
    required: narrowest > 0 ? Math.ceil((24 * 480) / narrowest) : 0,
  };
}

export const patternItems = ({ items = ['blue', 'gold', 'blue', 'gold', '?'] }: Drawing['spec']) => items;
/**
 * Any word that is missing here, gold included, is drawn in yellow.
 */
const itemFills: Readonly<Record<string, string>> = { blue, rose };

function pattern({ spec }: Drawing): Drawn {
  const items = patternItems(spec);
  const shown = items.map((item, place) => {
    // Items stand in the middle of equal shares of the 480 width: five items are centred at 48,
    // 144, 240, 336 and 432.
    const x = (480 * (place + 0.5)) / items.length;
    return item === '?' ? text(x, 143, '?', 52) : `<circle cx="${x}" cy="125" r="29" fill="${itemFills[item] ?? yellow}" stroke="#6b8678" stroke-width="2"/>`;
  });
  return { body: shown.join('') };
}

export const shapesOf = ({ shapes, shape = 'cube' }: Drawing['spec']) => shapes ?? [shape];

function shape({ spec, asked }: Drawing): Drawn {
  const shapes = shapesOf(spec);
  const shown = shapes.map((kind, place) => {
    const x = (480 * (place + 0.5)) / shapes.length;
    // Labels are dropped in a question, where a written name under a solid could give the answer
    // away.
    const label = asked ? undefined : spec.labels?.[place];
    return solidAt(kind, x, 110, shapes.length > 2 ? 0.85 : 1.15) + (label ? text(x, 220, label, 22) : '');
  });
  return { body: shown.join('') };
}

const ballPlaces: Readonly<Record<string, readonly [x: number, y: number]>> = { inside: [242, 125], below: [240, 207], outside: [105, 132] };

function position({ spec }: Drawing): Drawn {
  // An unknown or missing position puts the ball above the box, whose upper edge is at y = 62. The
  // ball is painted last, so it stays visible when it is inside.
  const [x, y] = ballPlaces[spec.position ?? ''] ?? [240, 38];
  const ball = `<circle cx="${x}" cy="${y}" r="20" fill="${blue}"/><circle cx="${x - 5}" cy="${y - 5}" r="5" fill="#ffffff" opacity=".8"/>`;
  return {
    body:
      card(22, 15, 436, 223, '#f6f4ec') +
      '<path d="M174 83L196 62H328L306 83Z" fill="#f0d3a8"/><path d="M306 83L328 62V156L306 177Z" fill="#a97c52"/><path d="M174 83H306V177H174Z" fill="#e3bd8d"/><path d="M184 93H296V167H184Z" fill="#7d5837"/><path d="M184 93H202V146L184 167Z" fill="#664528"/><path d="M202 146H278L296 167H184Z" fill="#a97c52"/><path d="M278 93H296V167L278 146Z" fill="#8e6641"/>' +
      ball,
  };
}

/**
 * Shows one object in a larger or smaller form, chosen by state; anything but 1 means the smaller
 * one. A question gets the neutral plant instead, whatever object is set.
 */
function featureDemo(drawing: Drawing): Drawn {
  const { object = '', feature = '', state } = drawing.spec;
  if (drawing.asked) return plant();
  const larger = state === 1;
  const factor = larger ? 1.25 : 0.72;
  const target = 'data-gesture-target="feature-object" ';
  const ground = '<path d="M91 212H383" stroke="#65917a" stroke-width="4" stroke-linecap="round"/>';
  if (object === 'tree' || object === 'bird') {
    // The feature picks the axes to stretch. With height and state 1 the scale is (1, 1.25), with
    // size it is (1.25, 1.25), and an unrelated feature leaves the object as it is.
    const across = ['size', 'length', 'width'].includes(feature) ? factor : 1;
    const up = ['size', 'height'].includes(feature) ? factor : 1;
    // Scaling happens about (240, 209), just above the ground line. The object is lifted inside
    // the group first, so it grows upwards from there and not about its middle.
    return { body: `<g ${target}transform="translate(240 209) scale(${across} ${up})">${objectAt(object, 0, object === 'tree' ? -46.75 : -42.5, 0.85)}</g>${ground}` };
  }
  if (object === 'ribbon') {
    // One centimetre is 20 units, so the ribbon measures 10 cm or 6 cm against this ruler. Ticks
    // 0, 5 and 10 are longer and carry the numbers.
    const ticks = Array.from({ length: 11 }, (_, tick) => `M${102 + tick * 20} 154v${tick % 5 ? 8 : 14}`).join('');
    return {
      body:
        `<rect ${target}x="102" y="104" width="${larger ? 200 : 120}" height="32" rx="4" fill="${rose}"/><path d="M102 158H302${ticks}" fill="none" stroke="#53766b" stroke-width="2"/>` +
        text(102, 197, '0', 18) + text(202, 197, '5', 18) + text(302, 197, '10 cm', 18) + ground,
    };
  }
  // Other objects become a block that changes in height alone; its lower edge stays on the ground
  // line at 212.
  const high = larger ? 95 : 55;
  return { body: `<rect ${target}x="130" y="${212 - high}" width="220" height="${high}" rx="8" fill="${green}"/>${ground}` };
}

/** Signs that only change a letter are no letters of their own. */
const characters = (line: string) => [...line].filter((sign) => !/\p{M}/u.test(sign)).length;

function word({ spec, target }: Drawing): Drawn {
  const lines = spec.lines ?? [spec.text ?? 'Look · think · explain'];
  const high = 218 / lines.length;
  const shown = lines.map((line, place) => {
    const count = characters(line);
    // The letter size falls with the length of the line, and several lines cap it at 48. The
    // default text has 22 characters, gets size 44, and wrappedText() then breaks it after 15
    // characters at most, into two rows.
    const size = Math.min(lines.length > 1 ? 48 : 88, count <= 8 ? 88 : count <= 14 ? 64 : count <= 24 ? 44 : count <= 42 ? 34 : 28);
    const drawn = card(20, 18 + place * high, 440, high - 8, place % 2 ? '#edf5e9' : '#fffdf7') + wrappedText(240, 18 + (218 * (place + 0.5)) / lines.length + 0.32 * size, line, size, 408);
    // target() returns attribute text that must bring its own leading space, or nothing, in which
    // case no group is added. Names count from line-0.
    const marked = target(`line-${place}`);
    return marked ? `<g${marked}>${drawn}</g>` : drawn;
  });
  return { body: shown.join('') };
}

function wordPicture({ spec }: Drawing): Drawn {
  const { object, word: written = '', sound, caption } = spec;
  const thing = (x: number, y: number, scale: number) => (object ? objectAt(object, x, y, scale) : '');
  // With a sound the picture reads from left to right, from the sound to the object and its word,
  // and the caption is not drawn. Without one, object and word share a single card.
  if (sound) {
    const arrow = '<path d="M174 116H198M190 108L198 116L190 124" fill="none" stroke="#53766b" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>';
    return { body: card(18, 15, 148, 225, '#edf5e9') + text(92, 132, sound, 66) + arrow + card(208, 15, 254, 225, '#fffdf7') + thing(335, 97, 1.15) + wrappedText(335, 206, written, 32, 230) };
  }
  const shadow = '<ellipse cx="142" cy="178" rx="60" ry="7" fill="#34594f" opacity=".1"/>';
  return { body: card(18, 15, 444, 225, '#fffdf7') + shadow + thing(142, 105, 1.12) + wrappedText(345, 121, written, 34, 192) + (caption ? wrappedText(345, 169, caption, 22, 192) : '') };
}

export const plant = (): Drawn => ({ body: pottedPlantAt(240, 150, 1.15) });

/**
 * The keys are the names of the kinds, so renaming one changes what a lesson has to write.
 */
export const models = {
  fraction,
  measure,
  area,
  'place-value': placeValue,
  data: pictureGraph,
  pattern,
  shape,
  position,
  'feature-demo': featureDemo,
  word,
  'word-picture': wordPicture,
} as const;
