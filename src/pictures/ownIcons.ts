/**
 * Emoji that the app draws itself, by their code points: a child would misread the set's drawing, or it shows people who
 * live somewhere else.
 */
import { people } from './nursery/people';
import { objectDrawings } from './objects/drawings';
import { inks, skins } from './palette';
import { at, box, dot, line, oval, path } from './shapes';

/**
 * Each hue runs from light at index 0 to deep at index 3, so a shape's shaded side takes a higher
 * index than its lit side.
 */
const { honey, sky, rose, earth, cream } = inks;

/**
 * Water from one side to the other at height y, with a wavy upper edge. Boat and ship add it last,
 * so it hides the bottom of the hull.
 */
const sea = (left: number, right: number, y: number) => {
  // Rounding to whole waves makes the crest end exactly at the right edge: 0 to 100 gives 6.25, so
  // 6 waves of about 16.7 units. A span under 8 would round to no waves and divide by zero.
  const waves = Math.round((right - left) / 16);
  const wide = (right - left) / waves;
  // In each wave the q curve rises in the first half, and t mirrors its control point, so the
  // second half dips by as much.
  const crest = `M${left} ${y}${`q${wide / 4} -6 ${wide / 2} 0t${wide / 2} 0`.repeat(waves)}`;
  // The lower edge is 8 units shorter at both ends and sags towards a control point fixed at x =
  // 50, so the shape is even just for a span centred there.
  return path(`${crest}L${right - 8} ${y + 13}Q50 ${y + 19} ${left + 8} ${y + 13}Z`, sky[2]) + line(`M${left + 16} ${y + 8}h14M${right - 34} ${y + 9}h16`, sky[0], 3);
};

/**
 * One long pane is split into three by two posts in the body colour, at 25 and 46. The wheels come
 * last because they overlap the body: centred on its lower edge at 77, they reach down to 90.
 */
const bus =
  box(1, 20, 98, 57, 12, honey[2]) + path('M1 32Q1 20 13 20H84Q96 20 97 31L98 54H1Z', honey[1]) + box(8, 28, 60, 20, 5, '#DDF0FA') + path('M25 28h5v20h-5ZM46 28h5v20h-5Z', honey[1]) +
  box(74, 28, 19, 26, 5, '#DDF0FA') + line('M72 28V68', honey[3], 2.4) + line('M10 58H66', rose[3], 5) + box(90, 58, 8, 10, 4, cream[0]) + line('M14 33l-2 8M56 33l-2 8', '#FFFFFF', 3) +
  [24, 74].map((x) => dot(x, 77, 13, '#343A45') + dot(x, 77, 5.5, '#C8CEDB')).join('');

/**
 * The mast is drawn after the sails and before the hull, which covers its foot.
 */
const boat =
  path('M48 6Q26 30 16 62H48Z', honey[1]) + path('M48 6V62H38Q44 34 48 6Z', honey[2]) + path('M56 14Q78 32 86 62H56Z', '#F08A6E') + path('M56 14Q62 38 60 62H56Z', '#CF6549') + line('M52 4V68', earth[3], 5) +
  path('M6 66H94Q90 88 74 90H26Q10 88 6 66Z', earth[2]) + path('M6 66H94L92.6 73H7.4Z', earth[1]) + sea(0, 100, 83);

/**
 * The funnels come first so that the deck, starting at 28, hides their lowest 4 units; the hull
 * then overlaps the cabin in the same way.
 */
const ship =
  box(34, 8, 12, 24, 3, '#E2574C') + box(56, 8, 12, 24, 3, '#E2574C') + path('M34 12h12v5h-12ZM56 12h12v5h-12Z', cream[0]) + box(28, 28, 48, 16, 5, cream[0]) + box(18, 40, 66, 20, 5, '#E9EEF4') + path('M72 40h7q5 0 5 5v15h-12Z', '#C9D3DF') +
  [30, 44, 58, 72].map((x) => dot(x, 50, 4.2, sky[2])).join('') + box(34, 33, 36, 5, 2.5, sky[2]) +
  path('M2 56H98L86 90H18Q8 84 2 56Z', '#3A5F95') + path('M2 56H98L95.6 63H3.6Z', '#E2574C') + [28, 46, 64].map((x) => dot(x, 72, 3.6, honey[1])).join('') + sea(0, 100, 84);

/** Its bowl is all one shape: with a rim or a gleam it is taken for a hand mirror. */
const spoon = at(
  50,
  50,
  path('M-3 -12H3L6 52Q6.5 64 0 64T-6 52Z', '#A9B5C5') + path('M0 -12H3L6 52Q6.5 64 0 64Z', '#8793A6') +
    path('M0 -64C10 -64 19.5 -47 19.5 -32C19.5 -19 9 -13 3.2 -4H-3.2C-9 -13 -19.5 -19 -19.5 -32C-19.5 -47 -10 -64 0 -64Z', '#A9B5C5') + path('M0 -64C10 -64 19.5 -47 19.5 -32C19.5 -19 9 -13 3.2 -4H0C11 -20 13 -46 0 -64Z', '#8793A6'),
  1,
  45,
);

/** By itself a nose is a brown shape that could be anything. Here it stands in a face, large and light; the mouth keeps quiet, since it is another answer. */
const nose =
  dot(50, 50, 48, skins[2]) + path('M76 10C90 18 98 33 98 50C98 77 77 98 50 98C82 86 92 46 76 10Z', skins[3], 'opacity=".45"') +
  path('M5 34C12 12 30 2 50 2C70 2 88 12 95 34C84 28 74 20 68 13C50 24 24 26 5 34Z', '#33262E') + line('M28 13C34 9 40 7.5 47 7.5', '#5B4650', 3) +
  [14, 86].map((x) => oval(x, 62, 8, 6, '#E8647A', 'opacity=".4"')).join('') + line('M14 43Q23 32 32 43M68 43Q77 32 86 43', '#6B3F28', 4.6) + line('M42 91Q50 95 58 91', '#A4683F', 3.4) +
  at(
    -6,
    -5.3,
    path('M50 40C55 40 56.5 46 60 50C67 53 73.5 58 73.5 66C73.5 72.5 68 75.5 62.5 75.5C59 80 54.5 82 50 82C45.5 82 41 80 37.5 75.5C32 75.5 26.5 72.5 26.5 66C26.5 58 33 53 40 50C43.5 46 45 40 50 40Z', '#F2C8A0') +
      path('M54 41.7C56.5 44 57.5 47.5 60 50C67 53 73.5 58 73.5 66C73.5 72.5 68 75.5 62.5 75.5C59 80 54.5 82 50 82C62 73 60 54 54 41.7Z', '#DDA274') +
      oval(40.5, 73, 4.8, 2.8, '#5E2F22', 'transform="rotate(14 40.5 73)"') + oval(59.5, 73, 4.8, 2.8, '#5E2F22', 'transform="rotate(-14 59.5 73)"'),
    1.12,
  );

/**
 * Legs and tail lie behind the body. Body and head are one outline, so shading, wing, comb and eye
 * must follow it or they would be covered.
 */
const hen =
  line('M44 76V92M58 77V92M36 94H47M50 94H62', honey[2], 5) +
  path('M20 50C2 44 0 22 10 10C12 18 16 20 20 16C20 24 24 28 30 24C30 32 34 38 42 42Z', '#7A3E26') +
  path('M16 46C22 54 50 50 62 36C62 20 72 12 82 16C94 20 94 32 88 42C94 64 78 82 52 82C30 82 16 68 16 46Z', '#C9693C') + path('M88 42C94 64 78 82 52 82C40 82 30 78 24 70C56 76 80 62 80 34Z', '#A64F2A') +
  path('M26 52C38 62 54 60 64 48C66 64 54 72 44 71C34 70 27 62 26 52Z', '#8C4124') + line('M36 62Q46 66 56 60', '#C9693C', 3.4) +
  path('M66 18C62 8 68 2 73 8C75 0 83 0 83 8C89 4 94 10 88 18C82 14 72 14 66 18Z', '#E0443E') + path('M89 24L100 29L89 33Z', honey[2]) + path('M84 34Q92 36 89 46Q83 48 82 40Z', '#E0443E') + dot(80, 25, 3.8, '#2E2A3B') + dot(78.8, 23.8, 1.3, '#FFFFFF');

/**
 * The dark disc shows as a rim at the bottom only: it ends at 98 and the paler one at 94, while at
 * the top the paler one reaches 4 and covers the dark edge at 6.
 */
const roti =
  dot(50, 52, 46, '#C9965A') + dot(50, 49, 45, '#EFD3A0') + dot(48, 47, 38, '#F6E0B6') +
  [[34, 32, 7, 5], [60, 28, 5, 4], [70, 50, 8, 6], [44, 54, 5, 4], [28, 60, 6, 5], [56, 72, 8, 5], [50, 40, 3, 2.4], [74, 66, 3.4, 3]].map(([x, y, across, down]) => oval(x!, y!, across!, down!, '#C08A4E')).join('');

/**
 * Each eye of the potato is a shallow curve 6 units wide, centred on its x: the one at 56 runs
 * from 53 to 59.
 */
const potato =
  path('M8 58C2 38 18 20 40 20C60 18 88 24 94 46C99 68 82 82 58 82C36 84 14 78 8 58Z', '#A8703F') + path('M8 54C4 36 20 20 40 20C60 18 84 24 89 43C92 62 76 74 54 75C34 76 12 72 8 54Z', '#CF9A62') +
  path('M20 42Q26 31 40 29', 'none', 'stroke="#EBCB9E" stroke-width="6"') + [[56, 38], [72, 52], [40, 58], [24, 60], [60, 64]].map(([x, y]) => line(`M${x! - 3} ${y}q3 3 6 0`, '#9A6233', 3.4)).join('');

/**
 * Two equal discs, 3 units apart in height, give the coin its thickness. The inner pair is offset
 * by one unit, which leaves a darker edge 2 units wide at the left and none at the right. The
 * strokes on top form a rupee sign.
 */
const coin =
  dot(50, 52, 46, '#B9721F') + dot(50, 49, 46, honey[1]) + dot(50, 49, 36, '#F4B545') + dot(51, 50, 35, honey[1]) + line('M34 29H66M34 41H66M34 29H44Q59 30 59 40T44 52H36L57 73', earth[3], 6.6);

/**
 * The plate sits left of the middle and ends at 86, so that the spoon's handle, from 89 to 95,
 * stands clear of it.
 */
const plate =
  oval(44, 56, 42, 40, '#8793A6') + oval(44, 53, 42, 39, '#D5DDE7') + oval(44, 54, 33, 30, '#AEB9C8') + oval(45, 56, 32, 29, '#E9EEF4') + path('M18 42Q24 28 38 23', 'none', 'stroke="#FFFFFF" stroke-width="5"') +
  line('M92 46V88', '#8793A6', 6) + oval(92, 28, 7.6, 15, '#8793A6') + oval(91.4, 27, 6, 13, '#D5DDE7');

/** The parents stand behind their children. */
const family = (children: string) =>
  box(1, 54, 50, 46, 0, sky[2]) + box(49, 54, 50, 46, 0, rose[2]) + path('M72 54H99V100H66Z', honey[1]) + at(-4, 2, people.father, 0.6) + at(44, 2, people.mother, 0.6) + children;

/**
 * Keys are lowercase hexadecimal code points joined by hyphens, with 200d for the joiner inside a
 * family. Drawings fill a frame of 100 × 100; the tap is moved to the middle and shrunk to suit
 * it.
 */
const drawings: Readonly<Record<string, string>> = {
  '1f37d': plate,
  '1f414': hen,
  '1f954': potato,
  '1fa99': coin,
  '1fad3': roti,
  '1f6b0': at(50, 48, objectDrawings.tap!, 0.72),
  '1f68c': bus,
  '26f5': boat,
  '1f6a2': ship,
  '1f443': nose,
  '1f944': spoon,
  '1f466': people.brother,
  '1f469': people.mother,
  '1f9d2': people.sister,
  '1f9d3': people.grandma,
  '1f468-200d-1f469-200d-1f467': family(at(24, 47, people.sister, 0.55)),
  '1f468-200d-1f469-200d-1f467-200d-1f466': family(at(0, 48, people.sister, 0.54) + at(47, 48, people.brother, 0.54)),
};

/**
 * The scale of .36 brings the frame of 100 down to the 36 of the viewBox. Round ends are set on
 * the group because strokes made with path, such as the potato's gleam, don't set their own and
 * inherit these.
 */
const icon = (art: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 36 36"><g transform="scale(.36)" stroke-linecap="round" stroke-linejoin="round">${art}</g></svg>`;

/**
 * Keys stay as code points here; the picture library turns them into source keys. It lays the
 * generated art over these, so a source key found in both keeps the generated drawing.
 */
export const ownIcons: Readonly<Record<string, string>> = Object.fromEntries(Object.entries(drawings).map(([codePoints, art]) => [codePoints, icon(art)]));
