/*
 * Shows a marble run with a basket, a switch, a bell and a friend waiting at each of two ends.
 * Taps drop marbles into the shared wonder or flip its route; show places each marble by the x and
 * y it finds there and derives the bell and the hops from the marble's own time and route. The
 * colours are kept here and not in the wonder, so they begin anew whenever the picture is made.
 */
import { at, box, dot, line, path } from '../../../../pictures/shapes';
import { dropWonder } from '../../wonder';
import { friend, meadow, shadow, tuft } from '../drawings';
import { move, type Picture } from '../picture';
import type { Room } from '../room';
import type { Play } from '../sounds';

const colours = ['#e9695c', '#f2b63f', '#5fa6d6', '#9a82cf'];
/**
 * Sixteen marbles are drawn beforehand and hidden; a marble beyond that place in the list has no
 * part to show it.
 */
const most = 16;

const post = (x: number, from: number) => box(x - 5, from, 10, 300 - from, 5, '#c9a073');
/**
 * The same path twice: the narrow light stroke on the wide dark one leaves an edge of 3 units on
 * both sides.
 */
const rail = (d: string) => line(d, '#a9794f', 13) + line(d, '#d9ab78', 7);

const art =
  shadow(210, 300, 190) + post(110, 90) + post(300, 130) + post(200, 110) + post(364, 130) +
  rail('M52 80L336 150') + rail('M364 118V196L354 212') + rail('M352 218L92 262') + line('M40 254Q34 276 52 284', '#a9794f', 12) +
  // Both ways below the switch, and who waits at their ends.
  rail('M98 298L128 316') + rail('M98 288L300 326') + `<g data-part="near">${friend('cat', 0, 0, 0.82)}</g><g data-part="far">${friend('rabbit', 0, 0, 0.9)}</g>` +
  Array.from({ length: most }, (_, index) => `<g data-part="ball${index}" opacity="0">${dot(0, 0, 11, '#000', `data-part="skin${index}"`)}${dot(-3.5, -4, 3.4, '#fff', 'opacity="0.6"')}</g>`).join('') +
  `<g data-part="bell">${path('M-20 12Q-15 6 -15 -8Q-14 -22 0 -22T15 -8Q15 6 20 12Z', '#f2b84b')}${path('M4 -21Q15 -18 15 -8Q15 6 20 12H8Q10 -6 4 -21Z', '#dd9c33')}${dot(0, 15, 5, '#b5703f')}</g>` +
  `<g data-part="switch">${path('M0 -7L44 -4Q48 0 44 4L0 7Z', '#e9695c')}${dot(0, 0, 10, '#c9503f')}${dot(-2, -2, 4, '#f39286')}</g>` +
  // The basket from which they come.
  at(68, 40, path('M-36 -20H36L24 22Q22 28 14 28H-14Q-22 28 -24 22Z', '#5fa6a0') + path('M16 -20H36L24 22Q22 28 14 28H4Q14 4 16 -20Z', '#4f918c') + [-20, 0, 20].map((x, index) => dot(x, -22, 11, colours[index]!)).join('') + box(-40, -22, 80, 11, 5, '#7fc0b8')) + tuft(20, 314) + tuft(404, 312);

export function marbles({ wonder, changed }: Room, play: Play): Picture {
  let dropped = 0;
  // Keyed by the marble itself and not by its place, so it keeps its colour when the list moves
  // up. This needs the same object from frame to frame; a copy would take the next colour. The
  // weak map lets go of marbles that are gone.
  const seen = new WeakMap<object, string>();
  return {
    name: 'The marble run', width: 420, height: 330, land: meadow, art,
    things: [
      {
        label: 'Marbles', place: [68, 40, 84, 74], everyTap: true,
        tap() {
          dropWonder(wonder);
          play('wood');
        },
      },
      {
        label: 'Switch', place: [70, 296, 110, 62],
        tap() {
          // The route is 0 or 1: 0 leads to the cat near by, 1 to the rabbit farther off.
          wonder.route = 1 - wonder.route;
          play('switch');
          changed();
        },
      },
      { label: 'Bell', place: [38, 222, 70, 70], everyTap: true, tap: () => play('bell', 3) },
    ],
    show({ time, put, soft, tremble }) {
      const route = soft('route', wonder.route, 14);
      // The bell swings while some marble's time lies between 2.2 and 2.6; a tap on it adds its
      // own swing below.
      const rung = wonder.balls.some(({ t }) => t > 2.2 && t < 2.6);
      put('bell', move(38, 222, ` rotate(${(soft('rung', Number(rung), 6) * 18 * Math.sin(26 * time) + 22 * tremble('Bell')).toFixed(1)})`));
      // The lever stands at 34 degrees for the short, steep rail and at 8 for the long, flat one.
      put('switch', move(60, 292, ` rotate(${(34 - 26 * route).toFixed(1)})`));
      // Asks the marble for its route, not the switch, so flipping the switch late does not make
      // the wrong friend hop.
      const home = (way: number) => wonder.balls.some((ball) => ball.hit && ball.route === way && ball.t > 2.9);
      put('near', move(160, 296 - 13 * soft('nearJoy', Number(home(0)), 12)));
      put('far', move(344, 300 - 13 * soft('farJoy', Number(home(1)), 12)));
      for (let index = 0; index < most; index += 1) {
        const ball = wonder.balls[index];
        put(`ball${index}`, ball ? { ...move(ball.x, ball.y), opacity: 1 } : { opacity: 0 });
        if (!ball) continue;
        // The counter goes up once for each new marble, and the fifth takes the first colour
        // again.
        if (!seen.has(ball)) seen.set(ball, colours[dropped++ % colours.length]!);
        put(`skin${index}`, { fill: seen.get(ball)! });
      }
    },
  };
}
