/*
 * Draws the dog and the mouse as SVG strings, picked by pose and mood. Each pet has one function
 * that returns a different picture for each pose it knows and falls through to standing for the
 * rest; `hops` then wraps the result when the pet scampers. The dog's head is a drawing of its own
 * around (0, 0), so that every pose can place it where it needs it, and the photo album can use it
 * as well.
 */
import { ink, inks } from '../../../../pictures/palette';
import { at, dot, line, oval, path } from '../../../../pictures/shapes';
import type { Item } from '../../home';
import type { KindOf } from '../../kinds';
import type { ItemLook } from '../look';

const { rose, teal, honey, cream } = inks;
const states = [{ pose: 'stand' }, { pose: 'sit' }, { pose: 'stand', happy: true }, { pose: 'stand', scamper: true }, { pose: 'sit', happy: true }] as const;
/**
 * The pose plays no part here: whatever the pet does, `scamper` puts the whole drawing into the
 * hopping group.
 */
const hops = ({ scamper }: Item, drawn: string) => (scamper ? `<g class="hops">${drawn}</g>` : drawn);

const coat = '#D9934F';
const shaded = '#B87338';
const ear = '#8E5530';

/** Her head around (0, 0), the muzzle a little to the left. */
export function dogHead({ happy, pose }: Item) {
  // Only `rest` closes the eyes, as two arcs. Any other pose, or none, gets open eyes, each with a
  // white spot up and to the left of its middle.
  const eyes = pose === 'rest' ? line('M-13 -2q3.5 3.5 7 0M2 -2q3.5 3.5 7 0', ink, 2.2) : oval(-9, -3, 2.8, 3.5, ink) + oval(5, -3, 2.8, 3.5, ink) + dot(-10, -4.4, 1, '#FFFFFF') + dot(4, -4.4, 1, '#FFFFFF');
  const mouth = happy ? path('M-10 9Q-3 12 4 9Q3 20 -3 20Q-9 20 -10 9Z', '#7E2C3E') + path('M-7 13Q-3 10 1 13V20Q-3 25 -7 20Z', rose[1]) : line('M-9 9Q-6 12.5 -3 9.5Q0 12.5 3 9', ink, 1.9);
  return (
    path('M-18 -3C-20 -16 -11 -19 0 -19C11 -19 19 -15 18 -1C17 11 9 16 -2 16C-13 16 -17 9 -18 -3Z', coat) +
    path('M-4 -19H2L0 -4H-4Z', cream[1]) +
    oval(-3, 7, 11.5, 8.5, cream[1]) +
    path('M-15 -15C-22 -18 -27 -10 -25 3C-24 9 -18 8 -17 1C-16 -5 -13 -9 -15 -15ZM13 -16C21 -19 27 -10 26 4C25 11 19 10 17 2C16 -4 11 -9 13 -16Z', ear) +
    eyes +
    path('M-12.5 -10q4 -3.5 6 -0.5M2.5 -10.5q3 -3 6 0.5', 'none', 'stroke="#F5C896" stroke-width="2.6" stroke-linecap="round"') +
    mouth +
    path('M-7.5 2.5Q-3 0 1.5 2.5Q1 7 -3 7.5Q-7 7 -7.5 2.5Z', ink)
  );
}

const collar = (x: number, y: number) => at(x, y, path('M-12 -4Q0 3 12 -4L13 1Q0 8 -13 1Z', teal[2]) + dot(0, 6, 3.4, honey[1]));
/**
 * The origin is set to the root of the tail, since an SVG group would otherwise turn around (0,
 * 0). For `tail(20, -8)` the curve ends at (33, -26), and the pale tip runs from (33.5, -23) to
 * (33, -27) to cover that end.
 */
const tail = (x: number, y: number, happy?: boolean) => `<g class="${happy ? 'wags' : ''}" style="transform-origin:${x}px ${y}px">${line(`M${x} ${y}q15 -2 13 -18`, coat, 8)}${line(`M${x + 13.5} ${y - 15}l-0.5 -4`, cream[1], 7)}</g>`;

function dog(item: Item) {
  const { pose, happy } = item;
  // Lying down shows neither tail nor collar, so `happy` changes nothing but the mouth. The
  // breathing group holds the head alone; the body stays still.
  if (pose === 'rest')
    return (
      path('M-30 -2C-34 -22 -10 -33 12 -31C36 -29 46 -12 36 -1Q8 5 -30 -2Z', coat) +
      path('M10 -2C8 -20 32 -22 38 -8Q38 -2 34 0Q20 3 10 -2Z', shaded) +
      line('M38 -6Q30 5 10 1', coat, 7) +
      line('M-34 -2H-14', cream[1], 8) +
      `<g class="breathes">${at(-22, -17, dogHead(item))}</g>`
    );
  // The tail comes first, so that the body hides its root, and the head last, over the collar.
  if (pose === 'sit')
    return (
      tail(20, -8, happy) +
      path('M-16 -36C-22 -22 -24 -4 -20 0H24C33 -8 28 -30 14 -38Z', coat) +
      path('M4 0C2 -18 26 -24 28 -8Q28 -2 24 0Z', shaded) +
      path('M-13 -34Q-2 -26 8 -34Q8 -16 -3 -12Q-13 -18 -13 -34Z', cream[1]) +
      line('M-12 -16V-4M4 -16V-4', coat, 9) +
      line('M-14 -3H-11M2 -3H5', cream[1], 8) +
      collar(-2, -30) +
      at(-1, -45, dogHead(item))
    );
  // Standing is also what a missing pose gives. The shaded far legs are drawn before the body and
  // the near ones after it, which is what sets them apart in depth.
  return (
    tail(28, -30, happy) +
    line('M-8 -18V-5M19 -18V-5', shaded, 9) +
    path('M-26 -36C-14 -42 10 -38 24 -38C36 -37 37 -20 31 -14C20 -8 -8 -8 -20 -14C-27 -20 -29 -28 -26 -36Z', coat) +
    path('M-26 -28Q-16 -18 -11 -10Q-19 -10 -23 -16Q-27 -22 -26 -28Z', cream[1]) +
    path('M4 -38Q20 -40 26 -37Q24 -26 12 -27Q4 -29 4 -38Z', shaded) +
    line('M-17 -16V-5M28 -18V-5', coat, 9.5) +
    line('M-19 -3.5H-16M26 -3.5H29M-10 -3.5H-8M17 -3.5H19', cream[1], 7) +
    collar(-22, -30) +
    at(-25, -45, dogHead(item))
  );
}

const fur = '#A59CB4';
const furShade = '#857A99';

function mouse({ pose, happy }: Item) {
  // Both mouths are centred on `x`: at 0 the open one spans -4 to 4 and the closed one -3 to 3.
  const smile = (x: number, y: number) => (happy ? path(`M${x - 4} ${y}h8q-0.5 5.5 -4 5.5t-4 -5.5Z`, '#7E2C3E') : line(`M${x - 3} ${y}q3 3 6 0`, ink, 1.6));
  if (pose === 'sit')
    return (
      line('M12 -4Q30 0 28 -14Q27 -20 32 -22', rose[1], 3.4) +
      path('M-14 0C-20 -14 -10 -22 0 -22C10 -22 20 -14 14 0Z', fur) +
      oval(0, -6, 8, 7, cream[1]) +
      dot(-14, -31, 9.5, fur) + dot(14, -31, 9.5, furShade) + dot(-14, -31, 6, rose[1]) + dot(14, -31, 6, rose[1]) +
      path('M-15 -23C-15 -33 15 -33 15 -23C15 -14 6 -11 0 -11C-6 -11 -15 -14 -15 -23Z', fur) +
      dot(-6.5, -23, 2.6, ink) + dot(6.5, -23, 2.6, ink) + dot(-7.3, -24, 0.9, '#FFFFFF') + dot(5.7, -24, 0.9, '#FFFFFF') +
      smile(0, -16.5) + oval(0, -19, 2.6, 2, rose[2]) +
      path('M-11 -12Q0 -6 11 -12L12 -8Q0 -2 -12 -8Z', teal[2]) +
      line('M-6 -7L-2 -5M6 -7L2 -5', fur, 4.5) + oval(-8, -1, 6, 3, rose[1]) + oval(8, -1, 6, 3, rose[1])
    );
  // Seen from the side, with one eye. The far ear goes under the body and the near one over it. A
  // pose of `rest` would end up here too, so the mouse leaves it out of its states.
  return (
    line('M18 -6Q32 -2 30 -16Q29 -22 33 -25', rose[1], 3.4) +
    dot(-3, -27, 8.5, furShade) +
    path('M-31 -9C-26 -20 -17 -26 -4 -24C14 -27 25 -16 22 -3Q20 0 16 0H-16C-24 0 -30 -3 -31 -9Z', fur) +
    path('M-20 0Q-8 -8 14 -2L16 0Z', cream[1]) +
    path('M2 0C2 -15 20 -16 22 -4Q20 0 16 0Z', furShade) +
    dot(-10, -26, 10, fur) + dot(-10, -26, 6.4, rose[1]) +
    dot(-19, -14, 2.7, ink) + dot(-19.9, -15, 0.9, '#FFFFFF') +
    smile(-22, -8) + dot(-31, -9.5, 2.8, rose[2]) +
    line('M-8 -16Q-9 -7 -14 -2', teal[2], 5) +
    oval(-13, 0, 5.5, 2.6, rose[1]) + oval(11, 0, 6, 2.6, rose[1])
  );
}

export const petsLooks: Readonly<Record<KindOf<'pets'>, ItemLook>> = {
  dog: { states: [...states, { pose: 'rest' }], draw: (item) => hops(item, dog(item)) },
  mouse: { states, draw: (item) => hops(item, mouse(item)) },
};
