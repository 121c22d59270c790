import type { Model } from './model';

const plateX = [-54, -44, -34, -23, -11, 2, 14, 25];

export function paintBody(model: Model) {
  const { clay, span, radius, width, line, skin } = model;
  clay.hull([[-0.4 * span, line(-10), 0, 0.73 * span, radius, width], [0.36 * span, line(10) + 1, 0, 0.66 * span, 0.89 * radius, 0.91 * width]], skin);
  paintMarkings(model);
  if (model.build === 'plate') paintPlates(model);
  if (model.build === 'shield') paintBosses(model);
}

function paintMarkings({ clay, index, build, slender, span, radius, width, line, colours }: Model) {
  const striped = slender || build === 'hunter' || build === 'bill';
  const z = clay.near * 0.59 * width;
  for (let mark = 0; mark < (slender ? 5 : 4); mark++) {
    const x = -0.67 * span + 0.3 * span * mark;
    const h = line(x) + radius * (0.7 + 0.13 * Math.sin(1.42 * mark)) * Math.sqrt(Math.max(0.2, 1 - (x / span) ** 2));
    if (striped) {
      clay.fin([x - 2.6, h, z], [x + 1.5, h - 0.75 * radius, z * 1.35], [x + 2.8, h + 0.4, z], colours.shade);
      continue;
    }
    const size = 2.8 + ((index + mark) % 3);
    clay.dot([x, h - 4, z, size, size * 0.8, 1], build === 'shield' ? colours.belly : colours.shade);
    if (mark % 2) clay.dot([x + 5, h - 9, z * 1.2, 1.6, 1.4, 1], colours.belly);
  }
}

function paintPlates({ clay, radius, line, colours }: Model) {
  plateX.forEach((x, plate) => {
    const high = 4 + 15 * Math.sin(((plate + 0.6) / 8.7) * Math.PI);
    const h = line(x) + (x < -31 ? 5 : 0.81 * radius);
    const half = 3 + 0.33 * high;
    clay.fin([x + half, h - 1, 0], [x - 2, h + high, 0], [x - half, h - 1, 0], plate % 2 ? '#bd6953' : colours.accent);
    clay.fin([x - half, h - 1, 0], [x - 2, h + high, 0], [x + half, h - 1, 0], plate % 2 ? '#bd6953' : colours.accent);
    clay.line([[x, h, 0], [x - 1.4, h + 0.72 * high, 0]], 1, '#e69b70');
  });
}

function paintBosses({ clay, radius, width, bodyHeight, colours }: Model) {
  for (let boss = 0; boss < 7; boss++) {
    const x = -29 + 9 * boss;
    const h = bodyHeight + radius * (0.62 + 0.34 * Math.sin((boss * Math.PI) / 6));
    const side = clay.near * width;
    clay.fin([x + 3.4, h - 9, 0.86 * side], [x - 4, h - 14, 1.42 * side], [x - 3.4, h - 9, 0.86 * side], colours.belly);
    clay.dot([x, h, 0.2 * side, 4.4, 2.9, 5], colours.accent);
  }
}
