/*
 * Binds the moving pieces of an SVG drawing to their poses. `movingParts` collects the pieces with
 * their kind, numbers and outlines, and `pose` then works out their attributes for one moment and
 * writes those that differ. The two share `written`, which has to match what the element carries,
 * or a needed change would be skipped.
 */
import type { Motions } from './motions';
import { poseAttributes, type PartText } from './poseText';

type Written = ReturnType<typeof poseAttributes>;

export interface MovingPart extends PartText {
  element: SVGElement;
  /** What was written last: only what changed is written again. */
  written: Written;
}

/**
 * Empty text gives no numbers: a contour has `data-v=""`, and `Number('')` would turn that into a
 * 0.
 */
const numbersOf = (text: string | undefined) => (text ? text.split(',').map(Number) : []);

/** The moving pieces of a drawing, outer ones before those inside them. */
export const movingParts = (drawing: Element): MovingPart[] =>
  Array.from(drawing.querySelectorAll<SVGElement>('[data-r]'), (element) => {
    const { r, v, from, to } = element.dataset;
    return {
      element,
      kind: r!,
      numbers: numbersOf(v),
      from,
      to,
      written: { transform: undefined, opacity: element.getAttribute('opacity') ?? undefined, d: element.getAttribute('d') ?? undefined },
    };
  });

const attributes = ['transform', 'opacity', 'd'] as const;

export function pose(part: MovingPart, motions: Motions, progress: number, from: number, to: number) {
  const next = poseAttributes(part, motions, progress, from, to);
  for (const name of attributes) {
    if (next[name] === part.written[name]) continue;
    if (name === 'd' && next.d === undefined) continue;
    // No value means the plain state, so a `reveal` drawn with opacity 0 becomes fully visible
    // once its opacity goes.
    if (next[name] === undefined) part.element.removeAttribute(name);
    else part.element.setAttribute(name, next[name]!);
  }
  part.written = next;
}
