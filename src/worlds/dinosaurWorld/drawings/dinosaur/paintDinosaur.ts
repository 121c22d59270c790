/*
 * Builds one Model for the pose and paints every part through it, from the farthest to the
 * nearest. Each part is queued with a depth, and nothing is painted until the queue is sorted, so
 * the order of the pushes hardly matters.
 */
import type { Box } from './clay';
import { headPoint, paintHead, paintNeck } from './head';
import { armPlace, legPlace, paintArm, paintLeg } from './legs';
import { modelOf, type Pose, type Sitter } from './model';
import { paintTail } from './tail';
import { paintBody, paintMarkings } from './torso';

interface Painted {
  box: Box;
  mouth: Readonly<{ x: number; y: number }>;
}

/** Paints one dinosaur on a surface that stands at its foot. */
export function paintDinosaur(surface: CanvasRenderingContext2D, sitter: Sitter, pose: Pose): Painted {
  const model = modelOf(surface, sitter, pose);
  const { clay, span, heavy, onFour } = model;
  let mouth = { x: 0, y: 0 };
  const parts: { depth: number; paint: () => void }[] = [
    { depth: clay.depth(-span - 17, 0), paint: () => paintTail(model) },
    { depth: 0, paint: () => paintBody(model) },
    { depth: clay.depth(0.74 * span, 0) + 0.25, paint: () => paintNeck(model) },
    { depth: clay.depth(headPoint(model).x + 4, 0) + 0.55, paint: () => void (mouth = paintHead(model)) },
  ];
  // The body has depth 0. Adding or taking away 22 or 24 pushes the near limbs in front of it and
  // the far ones behind.
  for (const side of [-1, 1]) {
    const nearer = side === clay.near ? 1 : -1;
    const hind = legPlace(model, side, false);
    const depth = clay.depth(hind.x, hind.z) + 24 * nearer;
    parts.push({ depth, paint: () => paintLeg(model, side, false) });
    // Just above the near thigh, so the markings run over it.
    if (nearer > 0) parts.push({ depth: depth + 0.1, paint: () => paintMarkings(model) });
    const front = onFour ? legPlace(model, side, true) : armPlace(model, side);
    parts.push({
      depth: clay.depth(front.x, front.z) + (heavy ? 24 : 22) * nearer,
      paint: () => (onFour ? paintLeg(model, side, true) : paintArm(model, side)),
    });
  }
  // The mouth is known only after this loop, since paintHead sets it.
  for (const { paint } of parts.sort((one, other) => one.depth - other.depth)) paint();
  return { box: clay.box, mouth };
}
