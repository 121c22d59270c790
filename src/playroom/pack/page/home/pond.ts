/*
 * Shows a pond with a water lily that hides a frog and two ducks that can be pulled about. The
 * lily's state and the ducks' places live in the shared wonder; which way a duck faces, its ring
 * on the water and the time of the last frame are kept here and start anew with the picture.
 * Touches change these, and show ages the rings and draws everything from them.
 */
import { at, dot, line, oval, path } from '../../../../pictures/shapes';
import { wClamp } from '../../wonder';
import { daisy, ink, meadow, tuft } from '../drawings';
import { move, type Picture } from '../picture';
import type { Room } from '../room';
import type { Play } from '../sounds';

const lily = { x: 108, y: 146 };

/**
 * Drawn with the beak to the right, so a scale of 1 faces right and -1 left.
 */
const duck = (coat: string, wing: string) =>
  oval(2, 22, 34, 6, '#4f97b3', 'opacity="0.45"') + path('M-34 4Q-42 -8 -36 -12Q-24 -6 -8 -6Q4 -6 8 -16Q20 -14 26 -4Q34 8 22 18Q8 24 -10 22Q-30 20 -34 4Z', coat) +
  path('M-22 2Q-8 -8 8 4Q2 16 -10 14Q-20 12 -22 2Z', wing) + dot(17, -20, 15, coat) + path('M29 -24Q44 -24 44 -18Q42 -12 28 -14Z', '#ee9a3f') + dot(21, -24, 3, ink) + dot(20, -25.2, 1, '#fff') + oval(14, -15, 4, 2.6, '#f09a8c', 'opacity="0.6"');

const petal = (turn: number, colour: string) => path('M0 0Q-13 -16 0 -36Q13 -16 0 0Z', colour, `transform="rotate(${turn})"`);

/**
 * The petals come after the frog and so cover it, with the outer ones first and the middle one on
 * top.
 */
const art =
  oval(212, 204, 200, 96, '#94bd72') + oval(210, 200, 192, 90, '#78bccf') + oval(204, 194, 176, 78, '#8fcbd9') +
  line('M70 176Q86 170 102 176M300 158Q318 152 336 158M262 262Q280 256 298 262M96 232Q110 227 124 232', '#b9e0e6', 4) +
  [0, 1].map((ring) => `<ellipse data-part="ring${ring}" rx="10" ry="4" fill="none" stroke="#e2f4f5" stroke-width="3" opacity="0"/>`).join('') +
  at(lily.x, lily.y, path('M-40 8A40 15 0 1 1 -30 19L-4 9Z', '#6fa85c') + path('M-36 6A36 12 0 1 1 -26 15L-4 7Z', '#82ba6b') +
    `<g data-part="frog">${oval(0, -4, 17, 13, '#6fae4c')}${dot(-9, -16, 7, '#7fbf58')}${dot(9, -16, 7, '#7fbf58')}${dot(-9, -17, 3.4, ink)}${dot(9, -17, 3.4, ink)}${line('M-9 -3Q0 4 9 -3', ink, 2)}</g>` +
    [-2, 2, -1, 1, 0].map((side) => `<g data-part="petal${side}">${petal(0, ['#f08fab', '#f5a6bd', '#fac2d1'][2 - Math.abs(side)]!)}</g>`).join('')) +
  `<g data-part="duck0">${duck('#f7cf5c', '#eab642')}</g><g data-part="duck1">${duck('#fdf7ea', '#e6dac6')}</g>` +
  line('M384 250V196M396 256V180M374 254V212', '#7fa65c', 4) + line('M384 196V186M396 182V166M374 212V202', '#a0714f', 9) + tuft(24, 300) + daisy(44, 296, '#f7c5cf') + daisy(362, 300) + tuft(334, 316);

export function pond({ wonder, changed }: Room, play: Play): Picture {
  // Holds the wonder's own list. A drag replaces an entry in it, so the code below looks a duck up
  // by number each time; a kept duck would be out of date.
  const { ducks } = wonder;
  const facing = [1, -1];
  /** Where the water still moves, and since when. */
  const rings = ducks.map(() => ({ x: 0, y: 0, age: 9 }));
  let before = 0;
  // Copies the duck's place at this moment, so the ring stays behind on the water when the duck
  // moves on.
  const ripple = (index: number) => Object.assign(rings[index]!, ducks[index], { age: 0 });
  return {
    name: 'The pond', width: 420, height: 330, land: meadow, art,
    things: [
      {
        label: 'Water lily', place: [lily.x, lily.y - 10, 84, 76],
        tap() {
          wonder.lily = !wonder.lily;
          play(wonder.lily ? 'croak' : 'drip');
          changed();
        },
      },
      ...ducks.map((_, index) => ({
        label: index ? 'White duck' : 'Yellow duck',
        place: () => [ducks[index]!.x + 3, ducks[index]!.y - 6, 82, 66] as const,
        tap() {
          play('quack');
          ripple(index);
        },
        drag(to: { x: number; y: number }, from: { x: number; y: number }) {
          const { x, y } = ducks[index]!;
          // Half a unit or less sideways does not count, so an almost upright pull does not flip
          // the duck back and forth.
          if (Math.abs(to.x - from.x) > 0.5) facing[index] = Math.sign(to.x - from.x);
          // Keeps the duck's middle on the water: from x 340, a step of 20 ends at 350.
          ducks[index] = { x: wClamp(x + to.x - from.x, 70, 350), y: wClamp(y + to.y - from.y, 135, 265) };
          // Waits until the last ring is half gone; starting over at each move would hold it at
          // its smallest.
          if (rings[index]!.age > 0.5) ripple(index);
          changed();
        },
        drop: () => play('splash'),
      })),
    ],
    show({ time, put, soft, tremble }) {
      const open = soft('lily', Number(wonder.lily), 5);
      // Closed, the outermost petal leans 18 degrees; open, it leans 74 and is shifted by 18. The
      // middle one cannot lean aside, so it shrinks to 0.45 and the frog can look over it.
      for (const side of [-2, -1, 0, 1, 2]) put(`petal${side}`, { transform: `translate(${(9 * side * open).toFixed(1)} ${(5 * open).toFixed(1)}) rotate(${(side * (9 + 28 * open)).toFixed(1)}) scale(1 ${(1 - (side ? 0.2 : 0.55) * open).toFixed(2)})` });
      put('frog', { transform: `translate(0 ${(8 - 24 * open - 7 * Math.abs(tremble('Water lily')) * open).toFixed(1)})` });
      rings.forEach((ring, index) => {
        // Age grows by the time since the last frame. The rings begin at 9, far past the limit of
        // 1, so none shows before a duck is touched.
        ring.age += time - before;
        const size = 1 + 5 * ring.age;
        // In its one unit of time a ring grows from 1 to 6 times its size while fading from 1 to
        // 0.
        put(`ring${index}`, ring.age < 1 ? { ...move(ring.x, ring.y + 16, ` scale(${size.toFixed(2)})`), opacity: (1 - ring.age).toFixed(2) } : { opacity: 0 });
        const { x, y } = ducks[index]!;
        const turned = soft(`turn${index}`, facing[index]!, 12);
        // On a turn the width passes through 0 between 1 and -1, which looks like the duck
        // swinging round. The maximum drops the downward half of the tremble, so it hops but does
        // not dive.
        put(`duck${index}`, move(x, y + 2 * Math.sin(1.8 * time + 2 * index) - 12 * Math.max(0, tremble(index ? 'White duck' : 'Yellow duck')), ` rotate(${(2.5 * Math.sin(1.4 * time + index)).toFixed(1)}) scale(${turned.toFixed(2)} 1)`));
      });
      before = time;
    },
  };
}
