const calm = window.matchMedia('(prefers-reduced-motion: reduce)');

export const reducedMotion = () => calm.matches;
