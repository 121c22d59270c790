/** Shorter ones cost more as texts of their own than they save. */
const shortest = 40;

/** Where each element of a drawing begins and ends, the outer ones first. */
function elementsOf(svg: string) {
  const open: number[] = [];
  const elements: [start: number, end: number][] = [];
  for (const tag of svg.matchAll(/<(\/?)[^>]*?(\/?)>/g)) {
    const end = tag.index + tag[0].length;
    if (tag[1]) elements.push([open.pop()!, end]);
    else if (tag[2]) elements.push([tag.index, end]);
    else open.push(tag.index);
  }
  return elements.filter(([start, end]) => end - start >= shortest).sort(([one], [other]) => one - other);
}

/**
 * Cuts drawings where they share a shape: heads, hands and trees recur from scene to scene. A phone's engine keeps equal texts
 * once, so the pieces take half as much room as whole drawings.
 */
export function cutAtSharedShapes(drawings: readonly (readonly [name: string, svg: string])[]) {
  const uses = new Map<string, number>();
  for (const [, svg] of drawings) {
    for (const place of elementsOf(svg)) {
      const shape = svg.slice(...place);
      uses.set(shape, (uses.get(shape) ?? 0) + 1);
    }
  }
  return drawings.map(([name, svg]) => {
    const pieces: string[] = [];
    let done = 0;
    for (const [start, end] of elementsOf(svg)) {
      const shape = svg.slice(start, end);
      if (start < done || uses.get(shape) === 1) continue;
      pieces.push(svg.slice(done, start), shape);
      done = end;
    }
    pieces.push(svg.slice(done));
    return [name, pieces.filter(Boolean)] as const;
  });
}
