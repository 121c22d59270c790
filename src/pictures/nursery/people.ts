/*
 * Builds the faces of a family as SVG markup by laying the same head, eyes and cheeks between
 * layers that differ from person to person. Small helpers make the shapes, shared hair and face
 * pieces are kept as constants, and portrait joins everything from back to front, on a frame 100
 * units wide. The whole set is built once, when the module loads. That is why portrait can use
 * lips, which is declared further down: it is first called when people is built, so every constant
 * it needs must stay above people.
 */
import { inks, skins } from '../palette';

/**
 * What sets one person apart. Each text is ready markup that goes into a fixed place in the stack,
 * so choosing the field means choosing what it covers: behind lies under everything, chest over
 * the clothes but under the head, over on the face but under the eyes and mouth, and worn on top
 * of all.
 */
interface Portrait {
  /**
   * The tone fills the face and the left ear; the shade fills the neck and the right ear and, half
   * see-through, the right side of the face. People below take two neighbouring steps of skins,
   * the shade one step after the tone.
   */
  skin: readonly [tone: string, shade: string];
  /**
   * The tone fills both shoulders, and the shade is then laid over the right-hand one. As with
   * skin, the pairs below are neighbouring steps of one ink.
   */
  cloth: readonly [tone: string, shade: string];
  /** Behind the head, over it, and on the chest. */
  behind?: string;
  /**
   * Hair, brows or a beard. It is painted before the cheeks, eyes and mouth, so a low fringe or
   * the uncle's beard cannot hide them. It is the one layer that must be given; the grandfather
   * passes just his brows.
   */
  over: string;
  /**
   * Collars, scarves and patterns. The head is painted afterwards, so whatever reaches up to the
   * chin is tucked behind it. The sister's plaits are here for that reason: they hang over her
   * clothes, but start behind the face.
   */
  chest?: string;
  /**
   * Changes the curved line of the smile for an open mouth with teeth. When left out it counts as
   * false.
   */
  laughs?: boolean;
  /** Moustache, glasses, bindi: over the face. */
  worn?: string;
}

/**
 * Dark hair, brows and the father's moustache; curls also falls back on it when no colour is
 * passed.
 */
const dark = '#33262E';
/**
 * Thin strokes of light on dark hair, and every second bead of a plait, so that its parts stand
 * out from one another.
 */
const sheen = '#5B4650';
/**
 * Hair of the grandparents, and the grandfather's brows.
 */
const silver = '#DAD6E0';
/**
 * Silver in shade: the curls on the grandfather's right-hand side, where the face is shaded too,
 * and the grandmother's bun.
 */
const deepSilver = '#B9B3C4';

/**
 * A filled path without an outline. Colours and path data are written in unescaped, so they have
 * to be plain SVG values.
 */
const shapeOf = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;
/**
 * SVG fills a path with black unless told otherwise, even an open one, so without the fill set to
 * none a smile would become a dark crescent. Several strokes can share one path, as a pair of
 * brows does.
 */
const lineOf = (d: string, colour: string, width: number) => `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;
/**
 * A filled circle, given by its centre and radius.
 */
const discOf = (x: number, y: number, r: number, fill: string) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`;

/** Everyone in the family shares one head, so that hair, clothes and skin tell them apart. */
function portrait({ skin, cloth, behind = '', over, chest = '', laughs = false, worn = '' }: Portrait) {
  // Light falls from the left in every portrait: tone goes on the near side and shade on the
  // right. The pieces joined below are painted in that order, so moving one changes what it
  // covers.
  const [tone, shade] = skin;
  return (
    behind +
    shapeOf('M8 97C8 81 22 75 40 73H60C78 75 92 81 92 97Z', cloth[0]) +
    shapeOf('M60 73C78 75 92 81 92 97H70C74 87 70 78 60 73Z', cloth[1]) +
    shapeOf('M40 62H60V74C60 80 55 83 50 83C45 83 40 80 40 74Z', shade) +
    chest +
    discOf(24, 46, 6, tone) +
    discOf(76, 46, 6, shade) +
    shapeOf('M24 42C24 24 35 16 50 16C65 16 76 24 76 42C76 59 65 70 50 70C35 70 24 59 24 42Z', tone) +
    `<path d="M66 20C73 25 76 33 76 42C76 59 65 70 50 70C64 62 71 42 66 20Z" fill="${shade}" opacity=".55"/>` +
    over +
    '<g fill="#E8647A" opacity=".38"><ellipse cx="33" cy="53" rx="5.5" ry="3.8"/><ellipse cx="67" cy="53" rx="5.5" ry="3.8"/></g>' +
    '<ellipse cx="39" cy="44" rx="3.3" ry="4.2" fill="#2E2A3B"/><ellipse cx="61" cy="44" rx="3.3" ry="4.2" fill="#2E2A3B"/>' +
    discOf(38, 42.4, 1.2, '#FFFFFF') +
    discOf(60, 42.4, 1.2, '#FFFFFF') +
    (laughs
      ? shapeOf('M39 54.5C46 57 54 57 61 54.5C61 62 56 66 50 66C44 66 39 62 39 54.5Z', '#7A2A3A') + shapeOf('M39 54.5C46 57 54 57 61 54.5C61 57 60.4 58.6 60 59.4C54 61 46 61 40 59.4C39.6 58.6 39 57 39 54.5Z', '#FFFFFF')
      : lineOf('M41 56C45 62 55 62 59 56', lips, 3)) +
    worn
  );
}

/**
 * The rims have the eyes' own x, 39 and 61. With a radius of 8.5 their inner edges lie at 39 + 8.5
 * = 47.5 and 61 - 8.5 = 52.5, which is just where the bridge starts and ends; change the radius
 * and the bridge must follow. The glass is mostly see-through, and the piece belongs in worn, so
 * that it lies over eyes that are already painted.
 */
const glasses = (colour: string) =>
  `<g fill="#FFFFFF" fill-opacity=".28" stroke="${colour}" stroke-width="2.6"><circle cx="39" cy="44.5" r="8.5"/><circle cx="61" cy="44.5" r="8.5"/><path d="M47.5 43.5Q50 41.5 52.5 43.5"/></g>`;
/**
 * Long hair parted in the middle, as path data without a colour, so that it can be dark or silver.
 * The two halves meet at (50, 17) and run down to (23, 45) and (77, 45), 27 units to either side
 * of the centre, which covers the upper edge of the head and leaves the forehead free.
 */
const parting = 'M50 17C46 28 36 34 23 45C18 22 32 8 50 8C68 8 82 22 77 45C64 34 54 28 50 17Z';
/**
 * Short hair, also bare path data. It runs from (24, 41) over the crown to (76, 41), the sides of
 * the head just above the middle of the ears, and its lower edge forms the fringe.
 */
const shortHair = 'M24 41C14 20 30 7 52 7C72 6 84 22 76 41C74 34 71 30 67 27C56 32 44 30 36 25C32 29 26 33 24 41Z';
/**
 * Goes into worn, because it must cover part of the mouth. The smile starts at (41, 56) and ends
 * at (59, 56), both under the moustache, while its middle dips to about y 60.5, below the
 * moustache's middle at 56, and so stays in sight.
 */
const moustache = (colour: string) => shapeOf('M50 52C54 49 62 51 65 57C60 59 54 58 50 56C46 58 40 59 35 57C38 51 46 49 50 52Z', colour);
/**
 * Colour of the closed smile; the laughing mouth has its own colours.
 */
const lips = '#5A2A26';
/**
 * Finished markup, unlike the hair outlines above, so it is added to worn as it is. It sits on the
 * centre line at y 33.5, in the gap that parted hair leaves open.
 */
const bindi = discOf(50, 33.5, 2.3, '#C93A52');

/**
 * One disc for each place, all of one radius and colour, so that discs that overlap run together
 * into a single mass of hair. The friend's top curl has its centre at y 10.5 and a radius of 10.5,
 * so it just touches the upper edge of the frame; a larger one would be cut off.
 */
const curls = (r: number, places: readonly (readonly [number, number])[], colour = dark) => places.map(([x, y]) => discOf(x, y, r, colour)).join('');
/** Falls over the shoulder; `side` is -1 or 1. */
const plait = (side: number) =>
  [dark, sheen, dark, sheen].map((colour, i) => discOf(50 + side * (27 + i * 1.5), 54 + i * 8.5, 7.6 - i * 0.5, colour)).join('') + discOf(50 + side * 33, 87, 4.5, inks.honey[1]);

export const people = {
  grandpa: portrait({
    skin: [skins[1], skins[2]],
    cloth: [inks.cream[2], inks.cream[3]],
    behind: curls(8, [[24, 34], [21, 43]], silver) + curls(8, [[76, 34], [79, 43]], deepSilver),
    over: lineOf('M33 35C36 33 40 33 43 34M57 34C60 33 64 33 67 35', silver, 3.4),
    chest: shapeOf('M36 74L50 97H22C24 88 28 78 36 74ZM64 74L50 97H78C76 88 72 78 64 74Z', inks.teal[2]),
    worn: glasses('#7A4A6B') + moustache('#F4F2F7'),
  }),
  sister: portrait({
    skin: [skins[2], skins[3]],
    cloth: [inks.peach[2], inks.peach[3]],
    over: shapeOf(parting, dark) + lineOf('M33 20C37 16 41 14 45 13', sheen, 3),
    chest: lineOf('M39 76C44 85 56 85 61 76', inks.cream[0], 4) + plait(-1) + plait(1),
  }),
  brother: portrait({
    skin: [skins[3], skins[4]],
    cloth: [inks.leaf[1], inks.leaf[2]],
    over: shapeOf(shortHair, dark) + lineOf('M36 15C42 12 48 11 55 12', sheen, 3),
    chest: lineOf('M39 76C44 85 56 85 61 76', inks.cream[0], 4) + lineOf('M10 90H90', inks.cream[0], 4),
  }),
  friend: portrait({
    skin: [skins[4], skins[5]],
    cloth: [inks.honey[1], inks.honey[2]],
    behind: curls(10.5, [[23, 36], [25, 22], [36, 13], [50, 10.5], [64, 13], [75, 22], [77, 36]]),
    over: curls(7.5, [[30, 27], [39, 22], [50, 20], [61, 22], [70, 27]]) + lineOf('M32 14C35 12 38 12 40 14M46 9C50 7 53 7 56 9', sheen, 2.6),
    chest: lineOf('M39 76C44 85 56 85 61 76', inks.cream[0], 4),
    laughs: true,
  }),
  mother: portrait({
    skin: [skins[2], skins[3]],
    cloth: [inks.rose[2], inks.rose[3]],
    behind: shapeOf('M50 7C78 7 82 30 80 52C79 66 82 74 76 82H24C18 74 21 66 20 52C18 30 22 7 50 7Z', dark),
    over: shapeOf(parting, dark) + lineOf('M33 20C37 16 41 14 45 13', sheen, 3),
    chest: shapeOf('M60 73C78 75 92 81 92 97H48C58 92 62 84 60 73Z', inks.honey[1]) + lineOf('M60 74C62 84 58 92 50 94.5', inks.honey[3], 3),
    worn: bindi + discOf(22, 54, 2.6, inks.honey[1]) + discOf(78, 54, 2.6, inks.honey[1]),
  }),
  father: portrait({
    skin: [skins[3], skins[4]],
    cloth: [inks.sky[2], inks.sky[3]],
    over: shapeOf(shortHair, dark) + lineOf('M36 15C42 12 48 11 55 12', sheen, 3) + lineOf('M33 35C36 33 40 33 43 34M57 34C60 33 64 33 67 35', dark, 3),
    chest: shapeOf('M39 73L50 88L61 73L68 78L56 92H44L32 78Z', inks.sky[0]),
    worn: moustache(dark),
  }),
  grandma: portrait({
    skin: [skins[1], skins[2]],
    cloth: [inks.violet[2], inks.violet[3]],
    behind: discOf(50, 10, 9.5, deepSilver) + shapeOf('M50 10C76 10 82 28 79 50H21C18 28 24 10 50 10Z', silver),
    over: shapeOf(parting, silver) + lineOf('M33 20C37 16 41 14 45 13', '#FFFFFF', 3),
    chest: shapeOf('M60 73C78 75 92 81 92 97H48C58 92 62 84 60 73Z', inks.violet[0]) + lineOf('M60 74C62 84 58 92 50 94.5', inks.violet[1], 3),
    worn: glasses('#7A4A6B') + bindi,
  }),
  aunt: portrait({
    skin: [skins[0], skins[1]],
    cloth: [inks.teal[2], inks.teal[3]],
    behind: shapeOf('M50 7C78 7 82 30 80 50C79 62 86 70 78 80H22C14 70 21 62 20 50C18 30 22 7 50 7Z', '#4A2F2A'),
    over: shapeOf('M30 17C34 28 52 32 77 42C80 20 66 7 50 7C34 7 20 20 23 45C25 36 28 28 30 17Z', '#4A2F2A') + lineOf('M44 13C52 11 60 13 65 18', '#7A544A', 3),
    chest: lineOf('M39 76C44 86 56 86 61 76', inks.honey[1], 4) + discOf(50, 90, 2.6, inks.honey[1]),
    worn: lineOf('M22 54V60M78 54V60', inks.honey[1], 3.4),
  }),
  uncle: portrait({
    skin: [skins[2], skins[3]],
    cloth: [inks.honey[2], inks.honey[3]],
    over:
      shapeOf('M25 49C27 62 35 70.5 50 70.5C65 70.5 73 62 75 49C75 57 71 61 65 57C60 50 40 50 35 57C29 61 25 57 25 49Z', dark) +
      shapeOf(shortHair, dark) +
      lineOf('M36 15C42 12 48 11 55 12', sheen, 3) +
      lineOf('M33 35C36 33 40 33 43 34M57 34C60 33 64 33 67 35', dark, 3),
    chest: shapeOf('M46 81H54V97H46Z', inks.honey[1]) + discOf(50, 88, 1.6, inks.honey[3]),
    laughs: true,
  }),
  guardian: portrait({
    skin: [skins[3], skins[4]],
    cloth: [inks.violet[1], inks.violet[2]],
    behind: curls(9, [[24, 34], [29, 20], [41, 12], [56, 11], [69, 18], [76, 33]], '#3E2A26'),
    over: curls(8, [[31, 27], [40, 21], [51, 19], [62, 22], [70, 29]], '#3E2A26') + lineOf('M36 13C40 10 44 10 47 12', '#6E4E46', 2.6) + lineOf('M33 36C36 34 40 34 43 35M57 35C60 34 64 34 67 36', '#3E2A26', 2.6),
    chest: shapeOf('M39 74L50 86L61 74L67 79L55 92H45L33 79Z', inks.violet[0]),
  }),
};
