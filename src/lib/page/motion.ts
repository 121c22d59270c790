const calm = window.matchMedia('(prefers-reduced-motion: reduce)');

export const reducedMotion = () => calm.matches;

export function onReducedMotion(listen: (reduced: boolean) => void) {
  const change = () => listen(calm.matches);
  calm.addEventListener('change', change);
  return () => calm.removeEventListener('change', change);
}
