/** Puts nodes into a layer in this order. Only those out of place move, and the keyboard's focus stays with the one that had it. */
export function arrange(layer: Element, nodes: readonly (HTMLElement | SVGElement)[]) {
  const focused = document.activeElement;
  let next = layer.firstChild;
  for (const node of nodes) {
    if (node === next) next = next.nextSibling;
    else layer.insertBefore(node, next);
  }
  if (focused !== document.activeElement && nodes.includes(focused as SVGElement)) (focused as SVGElement).focus({ preventScroll: true });
}
