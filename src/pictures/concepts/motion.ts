/** How concept pictures move on a page that reads style rules. */

const moves = {
  swim: '0%,100%{transform:translateY(2px) rotate(-1deg)}50%{transform:translateY(-3px) rotate(1deg)}',
  grow: '0%,100%{transform:scale(.94)}50%{transform:scale(1)}',
  travel: '0%,100%{transform:translateX(0)}50%{transform:translateX(240px)}',
  facing: '0%,49.9%{transform:scaleX(1)}50%,99.9%{transform:scaleX(-1)}100%{transform:scaleX(1)}',
  fin: '0%,100%{transform:rotate(-5deg)}50%{transform:rotate(5deg)}',
  drive: '0%,18%{transform:translateX(0);opacity:1}70%,88%{transform:translateX(230px);opacity:1}98%{transform:translateX(230px);opacity:0}100%{transform:translateX(0);opacity:0}',
  push: '0%{transform:translateX(-12px);opacity:0}8%{transform:translateX(0);opacity:1}18%{transform:translateX(10px);opacity:1}25%,100%{transform:translateX(10px);opacity:0}',
  roll: '0%,18%{transform:rotate(0)}70%,100%{transform:rotate(720deg)}',
} as const;

/**
 * Parts that act together share a duration. The fish turns at 50% of 8s, just as it reaches the
 * far end, and the push fades while the car sets off in the same 6s cycle. The origin of the fin
 * carries a second declaration, transform-box, along with it.
 */
const parts: readonly (readonly [part: string, move: keyof typeof moves, timing: string, origin?: string])[] = [
  ['motion-fish', 'swim', '3.6s ease-in-out'],
  ['motion-bird', 'swim', '4s ease-in-out'],
  ['motion-leaves', 'grow', '6s ease-in-out', '0 0'],
  ['scene-fish', 'travel', '8s ease-in-out'],
  ['swim-facing', 'facing', '8s step-end'],
  ['motion-fin', 'fin', '.9s ease-in-out', '100% 50%;transform-box:fill-box'],
  ['scene-car', 'drive', '6s ease-in-out'],
  ['scene-push', 'push', '6s ease-in-out'],
  ['scene-wheel', 'roll', '6s ease-in-out'],
];

const moving = '.tm-concept-svg[data-animated="true"]';

/**
 * The pause rule needs !important because the animation shorthand sets the play state back to
 * running. Count rings are hidden at rest, so they stay unseen when reduced motion removes their
 * animation.
 */
export const CONCEPT_MOTION_STYLE =
  `<style>${parts.map(([part, move, timing, origin]) => `${moving} .tm-${part}{animation:tm-concept-${move} ${timing} infinite${origin ? `;transform-origin:${origin}` : ''}}`).join('')}` +
  '.tm-motion-count-ring{opacity:0}' +
  '.concept-diagram[data-motion="paused"] .tm-concept-svg *,.lesson-stage[data-motion="paused"] .tm-concept-svg *,.tm-study-portrait .tm-concept-svg *{animation-play-state:paused!important}' +
  `@media (prefers-reduced-motion:reduce){${moving} *{animation:none!important}}` +
  `${Object.entries(moves).map(([move, frames]) => `@keyframes tm-concept-${move}{${frames}}`).join('')}</style>`;

/**
 * The total belongs in the name because the percentages depend on it; pictures with different
 * totals need separate keyframes on one page.
 */
export const countName = (total: number) => `tm-concept-count-${total}`;

/** One ring after the other lights up while the things are counted. */
export function countStyle(total: number) {
  // Dividing by seconds turns fixed times into percentages: a ring is full from 0.12s to 0.48s and
  // gone at 0.7s. Five things take 4s, which gives 3%, 12% and 17.5%.
  const seconds = Math.max(2, 0.8 * total);
  return `<style>@keyframes ${countName(total)}{0%{opacity:0}${12 / seconds}%{opacity:1}${48 / seconds}%{opacity:1}${70 / seconds}%{opacity:0}100%{opacity:0}}</style>`;
}
