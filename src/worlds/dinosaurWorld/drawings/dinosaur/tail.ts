/*
 * Paints the tail as a chain of pieces from the rump to the tip, with a feather fan, club or
 * spikes where build and index ask for them. The sway grows along the chain, from nothing at the
 * rump to 1.45 times the wave at the tip, so the tail stays joined to the body.
 */
import { isFeathered } from './builds';
import type { Piece } from './clay';
import type { Model } from './model';

const bone = '#ead4a2';

export function paintTail({ clay, pose, index, build, heavy, slender, span, width, tail, line, bodyHeight, skin, colours }: Model) {
  const { time, walk, phase, carry, rest } = pose;
  // The index shifts the idle sway, so different species don't swing in step.
  const wave = 2.6 * Math.sin(1.48 * time + 0.73 * index) + 4 * walk * Math.sin(phase - 0.7) + 4 * carry;
  const tip: Piece = [-tail, line(-20) - 7 + 5 * rest + 1.9 * walk * Math.sin(phase - 0.9), 1.45 * wave, 2.1, 1.5, 1.6];
  const stubby = tail < 60 && heavy;
  const root = stubby ? 0.72 : 1;
  const pieces: readonly Piece[] = [
    [-0.6 * span, line(-10) + 1, 0, 15, 12, 0.72 * width],
    [-Math.min(span + 14, 0.66 * tail), line(-25) - 0.6, 0.28 * wave, 12 * root, 8 * root, 8 * root],
    [-0.76 * tail - (stubby ? 3 : 0), line(-22) - 5 + 2 * rest, 0.8 * wave, 9 * root, 4.1, 4.5],
    tip,
  ];
  const [x, h, z] = tip;
  if (slender) {
    // A fan of feathers, and a lighter one on top of it.
    const length = isFeathered(build, index) ? 1.6 : 1;
    for (const side of [-1, 1]) {
      clay.fin([x + 21, h - 2, z], [x - 8 * length, h - 4, z + 9 * side], [x + 8, h + 2, z], colours.shade);
      clay.fin([x + 21, h - 1, z], [x - 6 * length, h + 2 * length, z + 9 * side], [x + 7, h + 1, z], colours.accent);
    }
  }
  // Goes from the tip to the rump, so each thicker piece overlaps the thinner one behind it. The
  // fan is already there and its roots disappear underneath.
  for (let piece = pieces.length - 1; piece > 0; piece--) clay.hull([pieces[piece]!, pieces[piece - 1]!], skin);
  if (build === 'shield' && index !== 9) {
    for (const knob of [-1, 1]) clay.dot([x + 2, h + 0.6, z + 6.5 * knob, 8.5, 7, 6.5], knob === clay.near ? colours.accent : colours.shade);
    clay.dot([x, h + 3.6, z + 7 * clay.near, 4.6, 2.2, 3.4], `${colours.belly}88`);
  }
  if (build === 'plate') {
    for (const spike of [-67, -57]) {
      for (const side of [-1, 1]) clay.fin([spike, bodyHeight - 2, 0], [spike - 8, bodyHeight + 7, 10 * side], [spike + 5, bodyHeight - 3, 0], bone);
    }
  }
}
