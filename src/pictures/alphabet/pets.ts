/*
 * Builds four animals and a tuft of grass as strings of SVG. The animals are constants, put
 * together once while the module loads; the grass is a function, since the eaters stand at
 * different places and need blades of different heights. Shapes are joined in the order of the
 * arguments, and SVG paints in that order, so tails and far limbs come first, the body hides where
 * they begin, and faces come late. Nested groups carry the names by which pieces are moved, so a
 * shape travels with the group it is written in.
 */
import { ink, inks } from '../palette';
import { dot, line, oval, path, solid } from '../shapes';
import { blush, catMouth, dogMouth, eye, part, tail } from './parts';

/**
 * The white tip of the tail retraces the last bend of the deep stroke at the same width, 15; if
 * one width changes, the other must follow or a rim shows.
 */
const fur = { light: '#F6B26B', deep: '#DE8A45', stripe: '#C9703A', white: '#FFF3DF' };

/**
 * The tail is painted before the body, which keeps its root at 62 150 covered while it swings. The
 * mouth is a bare path because the named element itself must own the outline that changes. With
 * catMouth(0) the lower control points lie at 78 + 3 × 4 / 3 = 82, and both edges pass through y
 * 81 in the middle, so the cat starts with its mouth shut. Being inside the head, the mouth moves
 * along with it.
 */
export const cat = part(
  'whole',
  tail(62, 150, line('M62 150C30 154 16 132 26 108C31 97 42 96 44 105', fur.deep, 15), line('M27 107C31 97 42 96 44 105', fur.white, 15)),
  solid('M104 84C72 88 50 112 48 140C47 154 54 162 66 162H140C148 162 150 156 148 148C144 118 142 92 128 84Z', [98, 124], fur.light, fur.deep, 7),
  path('M110 92C108 110 112 126 122 134C134 126 140 110 136 92Z', fur.white),
  line('M112 126V152M134 126V152', fur.light, 17),
  line('M108 158H114M131 158H137', fur.white, 10),
  line('M123 134V158', fur.deep, 3.4),
  line('M58 128C66 124 74 124 80 128M54 142C62 138 70 138 76 142', fur.stripe, 5),
  part(
    'head',
    path('M86 58L84 18C84 12 90 10 94 14L118 36ZM160 58L162 18C162 12 156 10 152 14L128 36Z', fur.deep, `stroke="${fur.deep}" stroke-width="3" stroke-linejoin="round"`),
    path('M92 44L91 23L106 36ZM154 44L155 23L140 36Z', '#F7B9B0'),
    solid('M123 28C150 28 166 44 166 66C166 90 148 104 123 104C98 104 80 90 80 66C80 44 96 28 123 28Z', [123, 66], fur.light, fur.deep, 6),
    line('M123 31V44M110 33L112 42M136 33L134 42', fur.stripe, 6),
    path('M123 70C133 64 150 71 149 84C148 95 137 100 123 100C109 100 98 95 97 84C96 71 113 64 123 70Z', fur.white),
    eye(104, 62, 5.6),
    eye(142, 62, 5.6),
    blush(90, 76),
    blush(156, 76),
    `<path data-part="mouth" d="${catMouth(0)}" fill="#7A2E3A" stroke="#6B3F3A" stroke-width="3" stroke-linejoin="round"/>`,
    path('M117 70H129C130 75 126 78 123 78C120 78 116 75 117 70Z', '#D9607A', 'stroke="#D9607A" stroke-width="2" stroke-linejoin="round"'),
    line('M88 82L70 79M88 89L72 92M158 82L176 79M158 89L174 92', fur.stripe, 2.6),
  ),
);

/**
 * Deep colours the two far legs and light the near pair, which is what tells them apart; dark is
 * shared by the saddle and the ear.
 */
const coat = { light: '#D9A26B', deep: '#B87C47', dark: '#7A4A2E', white: '#FFF1DC' };

/**
 * The thick stroke that opens the head group is the neck. It belongs there, painted over the body,
 * so that no gap opens when the head moves. The ear follows the eye and the skull because it hangs
 * over both, and the collar comes later still to cover the lower end of the neck.
 */
export const dog = part(
  'whole',
  tail(46, 92, line('M46 96C30 88 24 70 34 54', coat.light, 13), line('M33 58L34 54', coat.white, 13)),
  line('M66 118V154M118 118V154', coat.deep, 17),
  line('M66 156H72M118 156H124', coat.deep, 11),
  solid('M56 78C40 80 34 96 38 114C42 128 56 130 74 128C92 126 104 128 116 130C136 130 148 112 146 92C144 80 132 74 116 76C96 80 74 76 56 78Z', [92, 104], coat.light, coat.deep, 7),
  path('M62 79C78 78 92 80 96 80C96 96 84 106 70 102C60 98 56 88 62 79Z', coat.dark, 'opacity=".85"'),
  line('M50 114V153M134 112V153', coat.light, 18),
  line('M50 156H57M134 156H141', coat.white, 12),
  part(
    'head',
    line('M130 92L140 68', coat.light, 34),
    solid('M142 26C162 24 170 40 172 50C184 52 190 58 188 67C186 78 170 84 152 84C128 86 110 76 110 56C110 38 124 28 142 26Z', [146, 56], coat.light, coat.deep, 6),
    path('M156 52C166 48 184 50 187 60C190 74 172 82 156 82C144 82 142 58 156 52Z', coat.white),
    `<path data-part="mouth" d="${dogMouth(0)}" fill="#7A2E3A" stroke="#6B3F3A" stroke-width="3" stroke-linejoin="round"/>`,
    oval(183, 55, 7.5, 6, ink),
    dot(181, 53, 1.8, '#FFFFFF', 'opacity=".8"'),
    eye(150, 44, 5),
    path('M126 30C112 26 96 34 94 54C92 70 98 80 108 80C120 80 128 62 132 46C134 38 132 32 126 30Z', coat.dark),
    line('M118 90C124 98 138 100 148 96', '#D9404F', 8),
    dot(138, 104, 5.5, inks.honey[1]),
  ),
);

/**
 * The horns overlap: hornDeep is the far one and is painted first. One patch colour serves the
 * back, the ear and the forehead.
 */
const wool = { light: '#F4ECE3', deep: '#CFC1B5', horn: '#C9A77C', hornDeep: '#A5825A', patch: '#C98D5E' };

/** A tuft that somebody is about to eat. */
export const tuft = (x: number, ground: number, height: number) =>
  [[-15, -22, 0.72, 3], [-7, -10, 0.92, 2], [1, 2, 1, 1], [9, 15, 0.86, 2], [16, 27, 0.66, 3]]
    .map(([root, tip, share, tone]) => {
      // Share scales the blade: with ground 162 and height 62 the middle one ends at 100, the
      // first at 162 - 62 × 0.72 = 117.36. A blade is 10 wide at the ground, and its two sides
      // bend at different heights, 0.55 and 0.45 of its own, which makes it lean. The exclamation
      // marks only quiet the type checker; a row with a number left out would put NaN into the
      // path.
      const top = ground - height * share!;
      return path(`M${x + root! - 5} ${ground}Q${x + root! - 3} ${ground - height * share! * 0.55} ${x + tip!} ${top}Q${x + root! + 6} ${ground - height * share! * 0.45} ${x + root! + 5} ${ground}Z`, inks.leaf[tone!]!);
    })
    .join('');

/**
 * Two groups side by side, not one: the grass stays where it is when the whole goat moves, and it
 * is painted over the goat.
 */
export const goat =
  part(
    'whole',
    path('M46 98C32 92 26 78 30 70C40 70 52 80 54 90Z', wool.light),
    line('M64 118V156M118 118V156', wool.deep, 13),
    line('M64 157V160M118 157V160', '#6F4C30', 13),
    solid('M58 80C42 80 36 94 38 110C40 126 54 132 72 130C92 128 104 132 120 130C140 128 150 112 148 96C146 84 134 78 118 80C98 84 78 78 58 80Z', [92, 106], wool.light, wool.deep, 7),
    path('M70 80C86 82 98 84 106 82C104 96 96 106 84 106C72 104 66 92 70 80Z', wool.patch),
    line('M50 116V155M134 116V155', wool.light, 14),
    line('M50 157V160M134 157V160', '#8A5F40', 14),
    part(
      'head',
      line('M136 100L150 66', wool.light, 28),
      line('M146 44C140 30 128 24 116 28', wool.hornDeep, 8),
      line('M152 42C148 26 136 18 122 20', wool.horn, 9),
      path('M134 56C122 50 110 54 104 64C116 72 130 70 138 64Z', wool.patch),
      solid('M152 38C168 38 174 50 180 62C188 74 188 86 178 88C166 90 150 84 142 74C132 62 136 40 152 38Z', [160, 62], wool.light, wool.deep, 6),
      path('M152 38C162 38 168 44 172 50C162 58 150 58 142 52C144 44 146 39 152 38Z', wool.patch),
      path('M166 86C168 98 172 104 178 106C182 100 182 92 180 87Z', wool.deep),
      eye(158, 58, 4.6),
      oval(181, 76, 3.4, 2.4, '#D9899A'),
      line('M184 82C180 84 176 83 173 81', '#6B3F3A', 2.8),
      line('M130 88C134 98 146 102 154 98', '#D9404F', 6),
      dot(143, 106, 6, inks.honey[1]),
    ),
  ) + part('grass', tuft(176, 162, 62));

/**
 * The ears are painted before the skull, which covers their lower ends, so they can twitch without
 * showing a seam. There is no head group here; the face moves only with the whole. Body, near ear,
 * head and foreleg repeat the same colour by hand, so a new fur tone has to be changed in all of
 * them.
 */
export const rabbit = part(
  'whole',
  dot(36, 134, 14, '#D9CCC2'),
  dot(35, 133, 12, '#FBF5EF'),
  solid('M96 92C62 88 36 108 36 136C36 154 48 162 64 162H136C148 162 150 150 144 142C138 118 124 96 96 92Z', [92, 128], '#CDB5A4', '#A98B78', 7),
  path('M58 118C76 110 96 122 96 142C96 154 88 160 78 162H58C46 158 40 132 58 118Z', '#BFA391'),
  line('M64 157H92', '#EADBD0', 12),
  line('M130 128V154M130 157H138', '#CDB5A4', 13),
  part(
    'ears',
    path('M126 80C108 66 92 38 98 18C102 8 114 10 120 22C128 40 132 62 134 78Z', '#A98B78'),
    path('M118 78C118 54 124 22 138 10C148 4 154 14 152 28C150 50 142 70 134 80Z', '#CDB5A4'),
    path('M126 72C126 52 132 30 141 20C146 20 146 30 145 38C142 54 136 66 131 73Z', '#F2B8BE'),
  ),
  solid('M132 66C154 64 170 80 170 98C170 114 156 124 136 124C116 124 102 114 102 97C102 80 114 67 132 66Z', [136, 95], '#CDB5A4', '#A98B78', 6),
  path('M150 98C162 94 171 100 169 108C166 120 152 124 140 123C136 112 140 101 150 98Z', '#FFF7F0'),
  eye(140, 92, 5.6),
  blush(128, 106),
  path('M163 95H171C172 99 169 101 167 101C165 101 162 99 163 95Z', '#D9607A', 'stroke="#D9607A" stroke-width="2" stroke-linejoin="round"'),
  line('M167 102V106C164 110 159 110 156 107', '#6B3F3A', 2.8),
);
