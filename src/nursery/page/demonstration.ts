/** "Show me": a hand that makes the child's next move once, slowly enough to follow. */
import { drawing, element } from '../../lib/page/element';
import { reducedMotion } from '../../lib/page/motion';
import type { Point } from '../../lib/page/touch';
import { centre } from './hand';
import type { Move } from './kind';

export const pathOf = (move: Move): readonly Point[] =>
  'follow' in move ? move.follow : 'press' in move ? [centre(move.press)] : [centre(move.carry), centre(move.to)];

/** The tip of its finger lies on (0, 0). */
const pointer =
  '<svg viewBox="-30 -6 66 92"><path fill="#E2657A" d="M-16 58H24V86H-16Z"/><path fill="#F18A9A" d="M-19 56q0-6 6-6H21q6 0 6 6t-6 6H-13q-6 0-6-6Z"/><path fill="#B97A52" d="M-7 4Q-7-4 0-4T7 4V20Q8 17 13 18T18 24Q20 22 24 24T27 31V40Q27 52 16 54H-6Q-14 53-18 45L-26 31Q-28 25-23 23T-14 26L-7 33Z"/><path fill="#D49A70" d="M-7 4Q-7-4 0-4T4 3V34Q2 44-6 45T-20 38L-26 31Q-28 25-23 23T-14 26L-7 33Z"/><path fill="#F3CDB0" d="M-4 3Q-4-1 0-1T4 3V6H-4Z"/></svg>';

const place = ({ x, y }: Point) => `translate(${x}px, ${y}px)`;

/** The picture of what is carried goes along; the thing itself stays for the child. */
function copyOf(thing: Element) {
  // Only a button with a drawing inside gets a copy; for other things the hand goes alone. The
  // copy leaves the button's layout, so it is given the size measured on the screen.
  const art = thing instanceof HTMLButtonElement && thing.querySelector('svg');
  if (!art) return null;
  const { width, height } = art.getBoundingClientRect();
  return element('div', { class: 'shown-thing', style: `width:${width}px;height:${height}px` }, art.cloneNode(true) as Element);
}

const [arrives, presses, rests] = [450, 250, 350];

export function showMove(move: Move, later: (milliseconds: number, step: () => void) => void) {
  // An earlier hand goes first, so there is one at most. Its steps may still run, but they hold
  // their own removed elements and can't touch the new hand.
  removeShownMove();
  const path = pathOf(move);
  const [start] = path;
  // A follow move without points shows nothing.
  if (!start) return;
  // With reduced motion each animation lasts 1 ms, but the steps keep their times: the hand jumps
  // and still waits long enough to be seen at each place.
  const calm = reducedMotion();
  const finger = element('div', { class: 'pointing-finger' }, drawing(pointer));
  const hand = element('div', { class: 'pointing-hand', 'aria-hidden': 'true' }, 'carry' in move ? copyOf(move.carry) : null, finger);
  hand.style.transform = place(start);
  document.body.append(hand);
  finger.animate([{ transform: 'translate(24px, 46px)', opacity: 0 }, { transform: 'translate(6px, 12px)', opacity: 1 }], { duration: calm ? 1 : arrives, easing: 'ease-out', fill: 'forwards' });

  const glide = path.length < 2 ? 500 : path.length > 2 ? 75 * path.length : 1300;
  later(arrives, () => {
    hand.classList.add('presses');
    finger.animate([{ transform: 'translate(6px, 12px)' }, { transform: 'none' }], { duration: calm ? 1 : presses, easing: 'ease-in', fill: 'forwards' });
  });
  later(arrives + presses, () => {
    if (path.length < 2) return;
    hand.animate(
      path.map((point) => ({ transform: place(point) })),
      { duration: calm ? 1 : glide, easing: path.length > 2 ? 'linear' : 'ease-in-out', fill: 'forwards' },
    );
  });
  later(arrives + presses + glide, () => {
    hand.classList.remove('presses');
    finger.animate([{ transform: 'none', opacity: 1 }, { transform: 'translate(14px, 30px)', opacity: 0 }], { duration: calm ? 1 : rests, delay: 150, easing: 'ease-in', fill: 'forwards' });
  });
  // The finger fades for 350 after a delay of 150, so it is gone 50 before the hand is removed.
  // For a press that is at 450 + 250 + 500 + 350 + 200 = 1750.
  later(arrives + presses + glide + rests + 200, () => hand.remove());
}

export const removeShownMove = () => document.querySelectorAll('.pointing-hand').forEach((hand) => hand.remove());
