/*
 * Shows a windmill to turn, a pump that fills a balloon, and the balloons let go. The drawing is
 * one fixed string with named parts; taps and drags change the shared wonder through its
 * functions, and show reads it to move and colour those parts. A name given to put must therefore
 * match a data-part in the drawing, and a name given to tremble a thing's label.
 */
import { at, box, dot, line, path } from '../../../../pictures/shapes';
import { pumpWonder, releaseWonder, turnWonder } from '../../wonder';
import { daisy, meadow, shadow, standing, tuft } from '../drawings';
import { move, type Picture } from '../picture';
import type { Room } from '../room';
import type { Play } from '../sounds';

const hub = { x: 108, y: 132 };
/**
 * Goes in step with the lights below: a balloon's colour number picks its skin here and its gloss
 * there, and the four sails use the same pairs. Both lists must keep the same length and order.
 */
const colours = ['#e9695c', '#f2b63f', '#5fa6d6', '#9a82cf'];
const lights = ['#f39286', '#f8d07a', '#8dc3e6', '#bba8e2'];
/**
 * The drawing holds this many balloon groups and show walks the same number, so a ninth floating
 * balloon would have no picture.
 */
const most = 8;

const sail = (turn: number, colour: string, dark: string) => `<g transform="rotate(${turn})">${path('M0 0Q-6 -46 30 -66Q46 -40 0 0Z', colour)}${path('M0 0Q22 -30 30 -66Q46 -40 0 0Z', dark)}</g>`;
/**
 * The knot is the zero point, with the string below and the skin above, so scaling swells the
 * balloon upwards from the knot. Skin and gloss have no fill until show gives them one.
 */
const balloon = (part: string) => `<g data-part="${part}" opacity="0">${line('M0 0Q-6 14 2 26T0 48', '#8d7f90', 2)}<path data-part="${part}skin" d="M0 0Q-30 -20 -30 -46A30 32 0 0 1 30 -46Q30 -20 0 0Z"/><ellipse data-part="${part}light" cx="-11" cy="-54" rx="8" ry="12" transform="rotate(24 -11 -54)"/></g>`;

const art =
  path('M300 66Q300 50 318 50Q326 34 346 42Q366 36 370 54Q384 58 380 70Q376 78 362 78H316Q300 78 300 66Z', '#f3fafa') +
  shadow(hub.x, 292, 40) + box(hub.x - 6, hub.y, 12, 160, 6, '#b98a5c') + box(hub.x, hub.y, 6, 160, 3, '#a3774c') +
  `<g data-part="gear">${[0, 90, 180, 270].map((turn, index) => sail(turn, lights[index]!, colours[index]!)).join('')}</g>` + dot(hub.x, hub.y, 11, '#fff6df') + dot(hub.x + 1, hub.y + 1, 6, '#e2b98a') +
  // The pump and its hose.
  shadow(300, 296, 74) + line('M336 280Q318 300 296 288T265 262', '#8a7a94', 8) + `<g data-part="handle">${box(346, 168, 10, 70, 4, '#d6cbd6')}${box(322, 158, 58, 15, 7, '#e9695c')}</g>` +
  box(330, 210, 42, 76, 10, '#5fa6a0') + box(354, 210, 18, 76, 9, '#4f918c') + box(322, 278, 58, 13, 6, '#4a7f7b') + box(257, 196, 16, 70, 7, '#cfc2cf') + box(253, 190, 24, 12, 5, '#8a7a94') +
  `<g data-part="watcher">${at(0, 6, standing('mouse', '#f2b63f'), 0.85)}</g>` +
  at(265, 192, '<g data-part="filling"><path data-part="skin" d="M0 0Q-30 -20 -30 -46A30 32 0 0 1 30 -46Q30 -20 0 0Z"/><ellipse data-part="gloss" cx="-11" cy="-54" rx="8" ry="12" transform="rotate(24 -11 -54)"/></g>') +
  Array.from({ length: most }, (_, index) => balloon(`float${index}`)).join('') + tuft(30, 296) + daisy(52, 270) + tuft(396, 316);

export function balloons({ wonder, changed }: Room, play: Play): Picture {
  // Even at size 0 a quarter of the balloon is left to see and to tap; size 1 gives 1.2. The
  // drawing and the tap area share this, so they grow together.
  const sizeOf = (size: number) => 0.25 + 0.95 * size;
  const angleOf = ({ x, y }: { x: number; y: number }) => (Math.atan2(y - hub.y, x - hub.x) * 180) / Math.PI;
  return {
    name: 'Wind and balloons', width: 420, height: 330, land: meadow, art,
    things: [
      {
        label: 'Windmill', place: [hub.x, hub.y, 140, 140], everyTap: true,
        tap() {
          turnWonder(wonder, 38);
          play('whirl');
          changed();
        },
        drag(to, from) {
          // The short way round.
          const angle = ((angleOf(to) - angleOf(from) + 540) % 360) - 180;
          // Angles jump from 180 to -180 on the left of the hub. From 170 to -170 the difference
          // is -340; adding 540 gives 200, and taking 180 off leaves a turn of 20. The 540 also
          // keeps the remainder from being negative.
          turnWonder(wonder, angle);
          changed();
        },
        drop: () => play('whirl'),
      },
      {
        label: 'Pump', place: [351, 224, 74, 140], everyTap: true,
        tap() {
          pumpWonder(wonder);
          // Read after pumping, so the puff's number follows the new size: a balloon at 0.5 gives
          // 3.
          play('puff', Math.round(6 * wonder.balloon));
          changed();
        },
      },
      {
        label: 'Balloon', place: () => [265, 192 - 40 * sizeOf(wonder.balloon), 74 * sizeOf(wonder.balloon), 90 * sizeOf(wonder.balloon)],
        tap() {
          releaseWonder(wonder);
          play('float');
          changed();
        },
      },
    ],
    show({ time, put, soft, tremble }) {
      put('gear', move(hub.x, hub.y, ` rotate(${(wonder.gear % 360).toFixed(1)})`));
      // The absolute value makes the handle go down from its rest and not above it.
      put('handle', move(0, 26 * Math.abs(tremble('Pump'))));
      const size = soft('size', sizeOf(wonder.balloon), 14) * (1 + 0.06 * tremble('Pump'));
      put('filling', { transform: `rotate(${(3 * Math.sin(2 * time) + 14 * wonder.gust).toFixed(1)}) scale(${size.toFixed(3)})` });
      put('skin', { fill: colours[wonder.color]! });
      put('gloss', { fill: lights[wonder.color]! });
      const up = wonder.floating.length ? 1 : 0;
      // With nothing afloat the hop is multiplied towards 0, so the watcher settles instead of
      // stopping in mid-air.
      put('watcher', move(204, 258 - 8 * Math.abs(Math.sin(5 * time)) * soft('joy', up, 4)));
      for (let index = 0; index < most; index += 1) {
        const flying = wonder.floating[index];
        // Slots go by place in the list, so one may come to hold another balloon; place, size and
        // colours are set anew each time, and an empty slot is hidden.
        put(`float${index}`, flying ? { ...move(flying.x, flying.y, ` rotate(${(6 * Math.sin(2 * flying.age) + 16 * wonder.gust).toFixed(1)}) scale(${sizeOf(flying.size).toFixed(3)})`), opacity: 1 } : { opacity: 0 });
        if (!flying) continue;
        put(`float${index}skin`, { fill: colours[flying.color]! });
        put(`float${index}light`, { fill: lights[flying.color]! });
      }
    },
  };
}
