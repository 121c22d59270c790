/*
 * Draws the larger animals as SVG strings, built once at load from the shared shapes, with small
 * builders for what repeats: locks of a mane, pairs of legs, a ragged hem of hair. Depth comes
 * from the order of painting alone: far legs, body, near legs, then head. Which pieces can move
 * separately differs from animal to animal, since it depends on the named groups each one
 * contains. The builders are constants, so they have to stand above the animals that call them.
 */
import { dot, line, oval, path, solid } from '../shapes';
import { blush, eye, part, tail } from './parts';
import { tuft } from './pets';

/**
 * Deep is used for the far legs and for edges, light for the near side; ear and pink are the inner
 * layers of the ear.
 */
const hide = { light: '#A9B4C8', deep: '#8792AA', ear: '#C6CEDC', pink: '#EFC3C9', nail: '#EEF1F6' };

/**
 * The trunk is two strokes, the lighter one narrower and slightly shifted, which leaves a dark
 * edge. It begins under the head, which is painted later and hides the joint. The ear is the only
 * piece with a name of its own and comes last, so it can flap over head and body; everything else
 * moves with the whole.
 */
export const elephant = part(
  'whole',
  line('M26 84C16 94 14 108 18 120', hide.deep, 6),
  line('M16 118L20 126', '#5E6880', 7),
  line('M60 120V150M112 120V150', hide.deep, 26),
  solid('M78 46C44 46 20 66 20 96C20 124 36 136 60 136H116C138 136 148 118 148 96C148 66 118 46 78 46Z', [84, 92], hide.light, hide.deep, 7),
  line('M40 118V149M134 118V149', hide.light, 28),
  line('M30 160h2M40 161h2M50 160h2M124 160h2M134 161h2M144 160h2', hide.nail, 6),
  // The trunk greets with its tip.
  line('M162 84C174 98 164 128 174 134C184 138 190 128 185 118', hide.deep, 18),
  line('M161 82C172 96 162 127 173 132C182 135 187 127 183 119', hide.light, 14),
  solid('M140 32C166 32 182 50 182 72C182 96 166 108 144 108C120 108 104 94 104 70C104 48 118 32 140 32Z', [143, 70], hide.light, hide.deep, 6),
  path('M152 96C158 108 172 110 180 102C174 100 170 94 168 88Z', '#FFFDF8'),
  eye(160, 66, 5.4),
  blush(150, 84),
  line('M152 50C156 46 162 46 166 49', hide.deep, 3.6),
  part(
    'ear',
    path('M139 56C130 34 96 34 86 56C76 80 88 112 108 114C126 114 140 92 141 66Z', hide.deep),
    path('M136 57C126 40 100 40 91 58C83 80 93 106 108 108C122 108 134 88 137 67Z', hide.ear),
    path('M130 62C122 50 106 52 100 64C94 82 102 98 110 99C120 98 129 82 130 62Z', hide.pink),
  ),
);

/**
 * Mane and maneLight colour the outer and the inner ring of locks; mane is also the tuft of the
 * tail.
 */
const gold = { light: '#F6C667', deep: '#DB9C3C', mane: '#B9632B', maneLight: '#D98237', white: '#FFF1D2' };

/** Locks all around a face. */
const mane = (x: number, y: number, radius: number, locks: number, size: number, fill: string) =>
  Array.from({ length: locks }, (_, index) => {
    // Dividing by the number of locks, not one less, spaces them evenly and keeps the last from
    // landing on the first. With 13 locks the step is about 27.7 degrees, starting at the right
    // and going clockwise, as y grows downwards.
    const angle = (index / locks) * 2 * Math.PI;
    // Locks sit on the circle and stick out by their size: radius 37 and size 13 reach 50 from the
    // centre. Neighbours there are about 17.7 apart and 26 across, so they overlap into a closed
    // ring. The disc added last fills the middle.
    return dot(x + Math.cos(angle) * radius, y + Math.sin(angle) * radius, size, fill);
  }).join('') + dot(x, y, radius, fill);

/**
 * Both manes belong to the head group and turn with the face. The second has its centre 2 further
 * left and up and reaches 42 instead of 50, so the dark ring shows widest at the lower right. The
 * ears are painted between mane and face. The mouth is a fixed shape without a name, unlike those
 * of the cat and the dog.
 */
export const lion = part(
  'whole',
  line('M36 100C18 96 12 78 20 62', gold.deep, 7), path('M20 68C8 62 10 44 22 38C34 46 32 62 20 68Z', gold.mane),
  line('M58 116V152M112 116V152', gold.deep, 18),
  line('M58 156H64M112 156H118', gold.deep, 12),
  solid('M54 80C36 82 28 96 32 114C36 130 52 132 70 130C90 128 104 132 120 130C142 128 152 112 150 96C146 82 128 78 112 80C92 82 72 78 54 80Z', [90, 106], gold.light, gold.deep, 7),
  line('M44 116V152M130 116V152', gold.light, 19),
  line('M44 156H51M130 156H137', gold.white, 12),
  part(
    'head',
    mane(140, 66, 37, 13, 13, gold.mane),
    mane(138, 64, 32, 13, 10, gold.maneLight),
    dot(115, 40, 9, gold.deep),
    dot(163, 40, 9, gold.deep),
    solid('M139 34C160 34 172 48 172 66C172 86 158 98 139 98C120 98 106 86 106 66C106 48 118 34 139 34Z', [139, 66], gold.light, gold.deep, 6),
    path('M139 68C148 63 162 68 161 80C160 90 150 95 139 95C128 95 118 90 117 80C116 68 130 63 139 68Z', gold.white),
    eye(124, 60, 5),
    eye(154, 60, 5),
    path('M131 67H147C148 73 143 76 139 76C135 76 130 73 131 67Z', '#7A3E2E', 'stroke="#7A3E2E" stroke-width="2" stroke-linejoin="round"'),
    path('M128 80Q139 84 150 80C150 94 128 94 128 80Z', '#7A2E3A', 'stroke="#7A3E2E" stroke-width="2.6" stroke-linejoin="round"'),
  ),
);

/** Two legs of one side, which swing together. */
const legs = (name: 'near' | 'far', tone: string, foot: string, hips: readonly [number, number], width: number, marks = '') =>
  part(name, ...hips.map((x) => line(`M${x} 112V152`, tone, width)), marks, ...hips.map((x) => line(`M${x} 156H${x + 6}`, foot, width * 0.66)));

/**
 * Stripe serves tail, legs, back and face alike, so one change keeps them matched.
 */
const amber = { light: '#F7963A', deep: '#D9702A', white: '#FFF4E2', stripe: '#33262E' };

/**
 * The far legs are painted before the body and the near ones after it, each pair in a group of its
 * own so that they can swing against each other. The stripes of the near legs are passed in as
 * marks to swing along; they have their own coordinates and don't follow when a hip is moved. The
 * head has no group and moves only with the whole.
 */
export const tiger = part(
  'whole',
  tail(38, 92, line('M40 98C20 94 10 76 20 56', amber.light, 11), line('M17 84L24 80M14 70L23 70', amber.stripe, 5), line('M19 60L20 56', amber.stripe, 11)),
  legs('far', amber.deep, amber.deep, [64, 116], 18),
  solid('M56 78C38 80 30 94 34 112C38 128 54 130 72 128C92 126 106 130 122 128C144 126 154 110 150 94C146 80 130 76 114 78C94 80 74 76 56 78Z', [92, 104], amber.light, amber.deep, 7),
  path('M54 122C70 130 100 124 122 128C112 134 70 136 54 122Z', amber.white),
  legs('near', amber.light, amber.white, [48, 134], 19, line('M40 136H48M40 146H47M126 136H134M126 146H133', amber.stripe, 4.6)),
  line('M58 80C56 88 58 96 62 100M76 79C74 88 76 98 80 103M94 80C92 88 94 98 98 103M46 96C50 100 52 104 52 110M110 80C108 86 110 92 113 96', amber.stripe, 5.6),
  dot(116, 34, 12, amber.light),
  dot(164, 34, 12, amber.deep),
  dot(116, 35, 6, '#F7C9B0'),
  dot(164, 35, 6, '#F7C9B0'),
  solid('M140 24C166 24 182 42 182 64C182 88 164 100 140 100C116 100 98 88 98 64C98 42 114 24 140 24Z', [140, 62], amber.light, amber.deep, 6),
  path('M140 66C151 60 168 66 167 80C166 92 154 97 140 97C126 97 114 92 113 80C112 66 129 60 140 66Z', amber.white),
  oval(121, 47, 8, 5, amber.white),
  oval(159, 47, 8, 5, amber.white),
  line('M140 27V40M130 29L132 37M150 29L148 37M100 58L110 60M100 70L109 70M180 58L170 60M180 70L171 70', amber.stripe, 5),
  eye(122, 58, 5.4),
  eye(158, 58, 5.4),
  path('M132 68H148C149 74 144 77 140 77C136 77 131 74 132 68Z', '#D9607A', 'stroke="#D9607A" stroke-width="2" stroke-linejoin="round"'),
  line('M140 78V82M129 83C132 89 139 88 140 82C141 88 148 89 151 83', '#6B3F3A', 3),
);

/**
 * Plain strings here, as the zebra needs few tones; the white of the lion and the tiger is a
 * separate, warmer one.
 */
const white = '#F1EDF5';
/**
 * Mane, muzzle, stripes and near hooves share this tone; the far legs get paler marks and hooves
 * so that they recede.
 */
const black = '#3A3446';

/**
 * Leg stripes span the full width of a leg: a hip at 52 with width 14 covers 45 to 59, just where
 * the marks run. Changing a hip or a width means working them out again. The neck is a thick
 * stroke laid over the body, then come its stripes and the mane, and the head covers their upper
 * ends.
 */
export const zebra = part(
  'whole',
  line('M42 90C28 92 22 104 24 116', white, 6), path('M18 112H30C32 124 28 132 24 136C19 132 16 124 18 112Z', black),
  legs('far', '#C6C1D2', '#5A5366', [66, 114], 13, line('M60 128H72M60 140H72M108 128H120M108 140H120', '#8C879A', 4.6)),
  solid('M60 76C44 78 36 92 40 108C44 124 58 126 74 124C94 122 104 126 120 124C140 122 150 106 146 90C142 78 128 74 114 76C96 78 78 74 60 76Z', [94, 100], white, '#C6C1D2', 7),
  legs('near', white, black, [52, 132], 14, line('M45 126H59M45 138H59M125 126H139M125 138H139', black, 5)),
  line('M60 77C56 88 58 104 64 112M74 76C70 88 72 106 76 114M88 77C85 88 87 106 90 114M102 78C99 88 101 104 105 112M116 77C113 86 116 100 120 108M48 86C50 96 52 102 54 106', black, 6),
  line('M130 94L150 56', white, 30),
  line('M116 82L138 90M122 70L146 78M129 58L152 66', black, 5.6),
  line('M112 76C118 54 128 36 144 24', black, 13),
  path('M142 34C136 22 138 12 144 8C152 12 156 22 154 34Z', white, 'stroke="#C6C1D2" stroke-width="2"'),
  solid('M146 28C162 26 170 38 178 52C188 64 192 78 182 84C170 90 154 82 146 74C132 62 130 32 146 28Z', [160, 56], white, '#C6C1D2', 6),
  path('M176 56C186 64 192 78 182 84C174 88 166 84 160 80C162 70 168 60 176 56Z', black),
  line('M150 29L156 40M162 32L164 42M139 50L149 52M142 62L152 62', black, 4.6),
  eye(160, 52, 5),
  dot(183, 72, 2.2, '#8C879A'),
);

/**
 * The nostrils and the mouth repeat the value of deep by hand, so a new tone here doesn't reach
 * them.
 */
const shaggy = { light: '#8A5A44', deep: '#6B4233', hair: '#A06E52', muzzle: '#E3C3A4' };
/**
 * Draws a curtain of hair between two x positions, straight at the top and ragged below, as a
 * single closed path.
 */
const fringe = (from: number, to: number, top: number, low: number, fill: string) => {
  // The width of one lock. Locks are never cut short, so the last may pass the right end by less
  // than one step: from 30 to 150 there are eleven, ending at 151.
  const step = 11;
  // Starts at the upper left corner; the loop only appends, so the path stays one outline that can
  // be filled.
  let d = `M${from} ${top}`;
  // A lock drops to low, swells a little below it and rises to 12 above, where the next begins.
  // For from 30 and low 142 the first goes to 32.2 142, then bends by 36.6 147 up to 41 130.
  for (let x = from; x < to; x += step) d += `L${x + step * 0.2} ${low}Q${x + step * 0.6} ${low + 5} ${x + step} ${low - 12}`;
  // Returns to the top edge at the exact right end and closes. The stroke in the fill colour
  // blunts the tips and adds 2 all around. With from not below to no lock is drawn and only the
  // flat edge remains.
  return path(`${d}L${to} ${top}Z`, fill, `stroke="${fill}" stroke-width="4" stroke-linejoin="round"`);
};

/**
 * The fringe lies over the legs and under the body, so the legs show only below the hair and its
 * straight top disappears behind the flank. The grass is outside the whole and stays put when the
 * yak moves; its tallest blade ends at 164 - 42 = 122, beside the muzzle.
 */
export const yak =
  part(
    'whole',
    path('M36 74C16 78 10 104 16 134C26 130 34 110 42 92Z', shaggy.deep),
    line('M54 128V156M122 128V156', '#4E3026', 15),
    line('M70 130V156M108 130V156', '#3F261F', 14),
    fringe(30, 150, 96, 142, shaggy.deep),
    solid('M70 44C44 48 26 70 28 96C30 112 42 118 60 118H128C146 118 154 104 150 86C144 62 122 60 106 56C94 46 84 42 70 44Z', [90, 84], shaggy.light, shaggy.deep, 6),
    line('M48 74C46 84 46 92 50 100M66 66C64 78 64 88 68 98M86 66C84 78 84 90 88 100M106 72C104 82 104 92 108 100', shaggy.hair, 5),
    part(
      'head',
      line('M140 62C128 54 122 40 130 28', '#E9D9BE', 9),
      line('M160 62C176 58 184 44 178 30', '#F6E9D2', 9),
      path('M128 78C118 76 112 80 110 86C118 92 128 90 132 86Z', shaggy.deep),
      path('M172 78C184 76 190 80 192 86C184 92 174 90 168 86Z', shaggy.deep),
      solid('M150 56C168 56 176 70 174 88C172 108 166 124 152 124C138 124 128 108 126 88C126 70 134 56 150 56Z', [150, 90], shaggy.light, shaggy.deep, 6),
      path('M130 74C132 58 142 50 152 52C164 50 172 60 172 74C166 70 164 66 162 76C158 68 154 70 150 78C146 70 142 68 140 76C137 68 134 70 130 74Z', shaggy.hair),
      path('M152 98C164 98 170 104 168 114C166 124 160 128 152 128C144 128 136 124 134 114C132 104 140 98 152 98Z', shaggy.muzzle),
      eye(140, 88, 4.6),
      eye(163, 88, 4.6),
      oval(146, 109, 2.4, 3, '#6B4233'),
      oval(158, 109, 2.4, 3, '#6B4233'),
      line('M145 118C149 121 155 121 159 118', '#6B4233', 2.8),
    ),
  ) + part('grass', tuft(168, 164, 42));

