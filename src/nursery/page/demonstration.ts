/** "Show me": a pointing hand that makes the child's next move once. */
import { element } from '../../lib/page/element';
import { reducedMotion } from '../../lib/page/motion';
import type { Point } from '../../lib/page/touch';
import { centre } from './hand';
import type { Move } from './kind';

export const pathOf = (move: Move): readonly Point[] =>
  'follow' in move ? move.follow : 'press' in move ? [centre(move.press)] : [centre(move.carry), centre(move.to)];

const place = ({ x, y }: Point) => `translate(${x}px, ${y}px)`;

export function showMove(move: Move, later: (milliseconds: number, step: () => void) => void) {
  removeShownMove();
  const [start, ...rest] = pathOf(move);
  if (!start) return;
  const hand = element('div', { class: 'pointing-hand', 'aria-hidden': 'true' }, '☝');
  hand.style.transform = place(start);
  document.body.append(hand);
  const glide = rest.length > 1 ? 60 * rest.length : 1200;
  if (rest.length) {
    later(100, () =>
      hand.animate([start, ...rest].map((point) => ({ transform: place(point) })), {
        duration: reducedMotion() ? 1 : glide,
        easing: rest.length > 1 ? 'linear' : 'ease-in-out',
        fill: 'forwards',
      }),
    );
  }
  later(Math.max(1800, glide + 200), () => hand.remove());
}

export const removeShownMove = () => document.querySelectorAll('.pointing-hand').forEach((hand) => hand.remove());
