import type { Piece } from './clay';
import type { Model } from './model';

const bone = '#ead4a2';

export function paintTail({ clay, pose, index, build, slender, span, width, tail, line, bodyHeight, skin, colours }: Model) {
  const { time, walk, phase, carry, rest } = pose;
  const wave = 2.6 * Math.sin(1.48 * time + 0.73 * index) + 4 * walk * Math.sin(phase - 0.7) + 4 * carry;
  const tip: Piece = [-tail, line(-20) - 7 + 5 * rest + 1.9 * walk * Math.sin(phase - 0.9), 1.45 * wave, 2.1, 1.5, 1.6];
  const pieces: readonly Piece[] = [
    [-0.6 * span, line(-10) + 1, 0, 15, 12, 0.72 * width],
    [-span - 14, line(-25) - 0.6, 0.28 * wave, 12, 8, 8],
    [-0.76 * tail, line(-22) - 5 + 2 * rest, 0.8 * wave, 9, 4.1, 4.5],
    tip,
  ];
  const [x, h, z] = tip;
  if (slender) {
    for (const side of [-1, 1]) clay.fin([x + 21, h - 1, z], [x - 6, h + 2, z + 9 * side], [x + 7, h, z], colours.accent);
  }
  for (let piece = pieces.length - 1; piece > 0; piece--) clay.hull([pieces[piece]!, pieces[piece - 1]!], skin);
  if (build === 'shield') clay.dot([x + 2, h, z, 10, 5.2, 7], colours.accent);
  if (build === 'plate') {
    for (const spike of [-67, -57]) {
      for (const side of [-1, 1]) clay.fin([spike, bodyHeight - 2, 0], [spike - 8, bodyHeight + 7, 10 * side], [spike + 5, bodyHeight - 3, 0], bone);
    }
  }
}
