const calm = window.matchMedia('(prefers-reduced-motion: reduce)');

export const reducedMotion = () => calm.matches;

/** Starts a class's animation afresh, even while it runs. */
export function replay(element: Element, className: string) {
  element.classList.remove(className);
  element.getBoundingClientRect();
  element.classList.add(className);
}
