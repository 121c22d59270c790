/** How toys move: they are lifted, carried over in a low arc, and settle with a little weight. */
import { reducedMotion } from '../../../lib/page/motion';
import type { Point } from '../../../lib/page/touch';

export const middleOf = ({ left, top, width, height }: DOMRect): Point => ({ x: left + width / 2, y: top + height / 2 });

const shift = ({ x, y }: Point, scale = '') => `translate(${x}px,${y}px) ${scale}`;
const still = { x: 0, y: 0 };
/** A body that lands gives way for a moment. */
const settling = [
  { offset: 0.7, transform: shift(still), easing: 'ease-out' },
  { offset: 0.79, transform: shift(still, 'scale(1.09,.88)') },
  { offset: 0.9, transform: shift(still, 'scale(.97,1.04)') },
  { offset: 1, transform: shift(still) },
];
const landsAt = 0.7;

interface Flight {
  from: Point;
  /** Its size as it leaves, seen from where it will lie. */
  scale: number;
  /** Pixels that it runs along its rod at the end. */
  slides?: number;
  after: number;
}

/** Brings a thing to where it already stands; answers the milliseconds until it has landed. */
export function flyIn(node: HTMLElement, { from, scale, slides = 0, after }: Flight) {
  if (reducedMotion()) return 0;
  const to = middleOf(node.getBoundingClientRect());
  const way = { x: from.x - to.x, y: from.y - to.y };
  const far = Math.hypot(way.x, way.y);
  const duration = 300 + Math.min(220, far * 0.7) + (slides ? 120 : 0);
  const lift = Math.min(46, 10 + far * 0.12);
  const begin = { transform: shift(way, `scale(${scale})`), easing: 'cubic-bezier(.3,.1,.5,1)' };
  const frames = slides
    ? [begin, { offset: 0.5, transform: shift({ x: slides, y: 0 }), easing: 'cubic-bezier(.4,0,.9,.6)' }, { offset: 0.84, transform: shift(still) }, { offset: 0.91, transform: shift({ x: slides * 0.05, y: 0 }) }, { offset: 1, transform: shift(still) }]
    : [begin, { offset: 0.42, transform: shift({ x: way.x * 0.36, y: way.y * 0.36 - lift }, 'scale(1.1)'), easing: 'cubic-bezier(.5,0,.9,.6)' }, ...settling];
  node.classList.add('flying');
  node.animate(frames, { duration, delay: after, fill: 'backwards' }).onfinish = () => node.classList.remove('flying');
  return after + duration * (slides ? 0.84 : landsAt);
}

/** Sets the toys of a new game on the mat, one just after the other. */
export function setDown(nodes: readonly HTMLElement[]) {
  if (reducedMotion()) return;
  const apart = Math.min(45, 260 / nodes.length);
  nodes.forEach((node, index) =>
    node.animate([{ transform: shift({ x: 0, y: -22 }, 'scale(1.05)'), opacity: 0, easing: 'cubic-bezier(.5,0,.9,.6)' }, { offset: 0.6, transform: shift(still), opacity: 1 }, { offset: 0.75, transform: shift(still, 'scale(1.03,.96)') }, { transform: shift(still) }], {
      duration: 300,
      delay: index * apart,
      fill: 'backwards',
    }),
  );
}

/** Lifts a thing off the mat and lets it fall out of sight. */
export function takeOff(node: HTMLElement) {
  node.classList.add('flying');
  node.style.pointerEvents = 'none';
  const leaving = node.animate(
    [
      { transform: shift(still), opacity: 1, easing: 'ease-out' },
      { offset: 0.35, transform: shift({ x: 0, y: -34 }, 'scale(1.18)'), opacity: 1, easing: 'ease-in' },
      { transform: shift({ x: 0, y: 170 }, 'scale(.9)'), opacity: 0 },
    ],
    reducedMotion() ? 1 : 460,
  );
  leaving.onfinish = () => node.remove();
}

/** Back to its own place from where a finger let it go. */
export function glideHome(node: HTMLElement, from: Point) {
  node.classList.add('flying');
  const far = Math.hypot(from.x, from.y);
  node.animate([{ transform: shift(from), easing: 'cubic-bezier(.3,0,.3,1)' }, ...settling], reducedMotion() ? 1 : 260 + Math.min(240, far * 0.7)).onfinish = () => node.classList.remove('flying');
}

/** Tries its place, doesn't fit, and comes back. Half-way there it could seem to try another one. */
export function tryInVain(node: HTMLElement, way: Point) {
  node.classList.add('flying');
  node.animate(
    [
      { transform: shift(still), easing: 'ease-out' },
      { offset: 0.3, transform: shift(way, 'scale(1.06)') },
      { offset: 0.38, transform: shift({ x: way.x, y: way.y + 7 }, 'scale(1.06) rotate(5deg)') },
      { offset: 0.46, transform: shift(way, 'scale(1.06) rotate(-4deg)'), easing: 'ease-in' },
      ...settling,
    ],
    reducedMotion() ? 1 : 640 + Math.min(240, Math.hypot(way.x, way.y) * 0.7),
  ).onfinish = () => node.classList.remove('flying');
}

export const shakeHead = (node: Element) =>
  node.animate(
    [0, -5, 4, -3, 0].map((turn) => ({ transform: `rotate(${turn}deg)` })),
    reducedMotion() ? 1 : 420,
  );

/** One after the other, as a finger counts them. */
export function hopInTurn(nodes: readonly Element[], after = 0, height = 9) {
  if (reducedMotion()) return;
  const apart = Math.min(130, 900 / Math.max(1, nodes.length));
  nodes.forEach((node, index) =>
    node.animate(
      [
        { transform: shift(still), easing: 'ease-out' },
        { offset: 0.4, transform: shift({ x: 0, y: -height }, 'scale(1.06)'), easing: 'ease-in' },
        { offset: 0.75, transform: shift(still, 'scale(1.05,.94)') },
        { transform: shift(still) },
      ],
      { duration: 330, delay: after + index * apart, composite: 'add' },
    ),
  );
}

/** A whole train leaves, engine first. */
export function driveOff(nodes: readonly HTMLElement[], after: number) {
  if (reducedMotion()) return;
  for (const node of nodes) node.animate([{ transform: shift(still) }, { transform: shift({ x: -window.innerWidth * 1.1, y: 0 }) }], { duration: 950, delay: after, easing: 'cubic-bezier(.5,0,.8,.5)', fill: 'forwards', composite: 'add' });
}
