/*
 * Paints the trunk and what sits on it, in two passes. paintBody does the body with its hump,
 * plates or bosses; paintMarkings comes separately because paintDinosaur calls it after the near
 * hind leg. Heights start from line() or bodyHeight, so everything moves with the body.
 */
import type { Model } from './model';

const deinocheirus = 43;

export function paintBody(model: Model) {
  const { clay, span, radius, width, line, skin, index, heavy, colours } = model;
  // The hump goes first, so the body covers its foot.
  if (index === deinocheirus) paintHump(model);
  clay.hull([[-0.4 * span, line(-10), 0, 0.73 * span, radius, width], [0.36 * span, line(10) + 1, 0, 0.66 * span, 0.89 * radius, 0.91 * width]], skin);
  // The chest is pale, as everybody's who looks down at the ground.
  if (!heavy) clay.dot([0.62 * span, line(0.6 * span) - 0.36 * radius, 0.2 * clay.near * width, 0.32 * span, 0.46 * radius, 0.6 * width], `${colours.belly}c8`);
  if (model.build === 'plate') paintPlates(model);
  if (model.build === 'shield') paintBosses(model);
}

/** Stripes or spots on the flank that is turned to us, also over the thigh. */
export function paintMarkings(model: Model) {
  if (model.build === 'shield') paintSpikes(model);
  else paintCoat(model);
}

function paintCoat({ clay, index, build, slender, span, radius, width, line, colours }: Model) {
  const striped = slender || build === 'hunter' || build === 'bill';
  const count = slender ? 5 : 4;
  for (let mark = 0; mark < count; mark++) {
    const x = -0.67 * span + 0.3 * span * mark;
    // Follows the rounded outline of the trunk, so marks sit lower towards its ends: about 0.8 at
    // the first mark, nearly 1 at the third.
    const round = Math.sqrt(Math.max(0.2, 1 - (x / (1.12 * span)) ** 2));
    if (striped) {
      const top = line(x) + radius * 0.86 * round;
      const side = clay.near * width;
      // Between 0.58 and 0.9 of the radius. It depends only on mark and index, so the stripes
      // don't flicker from one painting to the next.
      const long = radius * (0.74 + 0.16 * Math.sin(2.4 * mark + index));
      clay.hull([[x, top, 0.2 * side, 2.7, 1.8, 1], [x - 2 + mark, top - long, 0.8 * side, 0.8, 0.8, 0.6]], colours.shade);
      continue;
    }
    const size = 2.8 + ((index + mark) % 3);
    const h = line(x) + radius * (0.5 + 0.13 * Math.sin(1.42 * mark)) * round;
    clay.dot([x, h, 0.8 * clay.near * width, size, size * 0.86, 1], `${colours.shade}b0`);
    if (mark % 2) clay.dot([x + 8, h + 2.4, 0.8 * clay.near * width, 2, 1.8, 1], `${colours.shade}b0`);
    else clay.dot([x + 6, h - 6, 0.8 * clay.near * width, 1.5, 1.4, 1], colours.belly);
  }
}

const plateX = [-54, -44, -34, -23, -11, 2, 14, 25];

function paintPlates({ clay, radius, line, colours }: Model) {
  plateX.forEach((x, plate) => {
    // An arch over the row: about 7 high at the first plate, 19 at the fifth and 10 at the last.
    const high = 4 + 15 * Math.sin(((plate + 0.6) / 8.7) * Math.PI);
    // The three rearmost plates stand over the tail, where the full radius would leave them in the
    // air.
    const h = line(x) + (x < -31 ? 5 : 0.81 * radius);
    const half = 0.44 * high + 1;
    const colour = plate % 2 ? '#bd6953' : colours.accent;
    clay.hull([[x, h, 0, 0.5 * half, 1, 1.6], [x - 1, h + 0.5 * high, 0, half, 0.2 * high, 1.6], [x - 2.4, h + 1.16 * high, 0, 1.2, 1.2, 1]], colour);
    clay.line([[x, h, 0], [x - 2, h + 0.86 * high, 0]], 1.2, '#e69b70');
  });
}

/** A low thorn on each boss makes the back a castle wall, whatever lies behind it. */
function paintBosses({ clay, radius, width, bodyHeight, colours }: Model) {
  // The row beyond the ridge comes first, and the near one overlaps it. 8 * row shifts them by
  // about 4 against each other, nearly half the gap between bosses.
  for (const row of [-0.1, 0.42]) {
    for (let boss = 0; boss < 7; boss++) {
      const x = -31 + 9.6 * boss + 8 * row;
      const h = bodyHeight + radius * (0.66 + 0.3 * Math.sin((boss * Math.PI) / 6) - 0.34 * Math.max(0, row));
      const z = row * clay.near * width;
      clay.hull([[x, h, z, 4.4, 2.6, 3.6], [x - 2.4, h + 6.4, z * 1.2, 0.9, 0.9, 0.9]], row > 0 ? colours.accent : colours.shade);
      if (row > 0) clay.dot([x - 0.6, h + 1.6, z * 1.1, 1.7, 1.5, 1.6], `${colours.belly}88`);
    }
  }
}

/** Armour that sticks out along the flank. */
function paintSpikes({ clay, radius, width, line, colours }: Model) {
  const side = clay.near * width;
  for (let spike = 0; spike < 7; spike++) {
    const x = -29 + 9 * spike;
    const h = line(x) + 0.12 * radius;
    // Starts just inside the flank, at 0.95 of the width, and sticks out to 1.5.
    clay.fin([x + 3.8, h, 0.95 * side], [x - 4, h - 3.4, 1.5 * side], [x - 3.8, h, 0.95 * side], colours.belly);
  }
}

function paintHump({ clay, span, radius, line, colours }: Model) {
  clay.hull([[-0.62 * span, line(-10) + 0.5 * radius, 0, 9, 8, 5], [-0.1 * span, line(0) + 1.5 * radius, 0, 9, 8, 4], [0.5 * span, line(10) + 0.6 * radius, 0, 7, 7, 5]], colours.accent);
}
