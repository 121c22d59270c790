/*
 * Shows a house with four shuttered windows, a door, a lantern and a sleeping bag with a zip.
 * Touches write to the shared wonder at once, while show passes those values through soft and
 * draws what comes out, so state and picture may differ for a moment. Windows, door and lantern
 * are yes or no; the zip runs from 0, closed, to 1, open. The numbers of the windows tie together
 * their places, hosts, part names and labels.
 */
import { at, box, dot, line, path } from '../../../../pictures/shapes';
import { wClamp } from '../../wonder';
import { daisy, friend, friends, meadow, shadow, standing, tuft } from '../drawings';
import { move, type Picture } from '../picture';
import type { Room } from '../room';
import type { Play } from '../sounds';

const panes = [[106, 138], [254, 138], [106, 222], [254, 222]] as const;
/**
 * One for each window, in the order of the places above: the cat lives at 106, 138 and the rabbit
 * at 254, 222.
 */
const hosts = ['cat', 'owl', 'mouse', 'rabbit'] as const;
const zipTop = 196;
/**
 * Together with the top this ends at 272, where the teeth in the drawing end too. It also turns
 * finger distance into zip, so the slider keeps up with the finger.
 */
const zipLong = 76;

/**
 * The clip sits on an outer group and the host moves in an inner one; on the same group the clip
 * would travel along and hide nothing. Each shutter is drawn from its hinge at x 0, the left one
 * to the right and the right one to the left, so that narrowing folds it towards its own side.
 */
const pane = (x: number, y: number, index: number) =>
  `<clipPath id="pane${index}"><rect x="${x - 27}" y="${y - 27}" width="54" height="52" rx="8"/></clipPath>` +
  box(x - 32, y - 32, 64, 62, 12, '#fffaf0') + box(x - 27, y - 27, 54, 52, 8, '#7b6a86') + `<rect data-part="glow${index}" x="${x - 27}" y="${y - 27}" width="54" height="52" rx="8" fill="#ffd978" opacity="0"/>` +
  `<g clip-path="url(#pane${index})"><g data-part="host${index}">${friends[hosts[index]!]}</g></g>` +
  at(x - 27, y, `<g data-part="left${index}">${box(0, -27, 27, 52, 5, '#6fa9a0')}${line('M6 -17H21M6 -6H21M6 5H21M6 16H21', '#8cc2b7', 4)}</g>`) +
  at(x + 27, y, `<g data-part="right${index}">${box(-27, -27, 27, 52, 5, '#629a92')}${line('M-21 -17H-6M-21 -6H-6M-21 5H-6M-21 16H-6', '#7fb5ab', 4)}</g>`) +
  box(x - 35, y + 27, 70, 8, 4, '#e2b98a');

/**
 * Later parts cover earlier ones, and the order counts: the guest comes before the door, which
 * hides him while shut, and the glow of a window lies behind its host and shutters.
 */
const art =
  '<rect data-part="dusk" x="-1" y="-1" width="422" height="332" fill="#3f3f78" opacity="0"/>' +
  `<g data-part="stars" opacity="0">${[[30, 40], [70, 84], [128, 26], [336, 46], [392, 92], [378, 24]].map(([x, y]) => dot(x!, y!, 3, '#ffeeb0')).join('')}</g>` +
  shadow(190, 288, 150) + box(282, 44, 26, 52, 5, '#b5664f') + box(278, 38, 34, 12, 5, '#c97a61') +
  box(62, 96, 236, 190, 12, '#f8e6c6') + path('M262 96H298V274Q298 286 286 286H262Z', '#efd6ae') +
  path('M40 112Q32 100 46 90L164 22Q180 14 196 22L314 90Q328 100 320 112Q316 118 306 118H54Q44 118 40 112Z', '#d9785c') + path('M180 17Q188 18 196 22L314 90Q328 100 320 112Q316 118 306 118H262Q250 70 180 17Z', '#c9674d') +
  line('M96 94H264M126 74H234M154 54H206', '#e79a80', 4, 'opacity="0.7"') +
  panes.map(([x, y], index) => pane(x, y, index)).join('') +
  // The door, and who comes to it.
  path('M148 286V206Q148 174 180 174T212 206V286Z', '#fffaf0') + path('M153 286V207Q153 179 180 179T207 207V286Z', '#6d5868') + '<path data-part="hall" d="M153 286V207Q153 179 180 179T207 207V286Z" fill="#ffd978" opacity="0"/>' +
  `<clipPath id="doorway"><path d="M153 286V207Q153 179 180 179T207 207V286Z"/></clipPath><g clip-path="url(#doorway)"><g data-part="guest">${at(0, 14, standing('hedgehog', '#d9737a'), 0.88)}</g></g>` +
  at(153, 0, `<g data-part="door">${path('M0 286V207Q0 179 27 179T54 207V286Z', '#c9824f')}${line('M18 196V274M36 196V274', '#b5703f', 3)}${dot(44, 238, 4.5, '#f6cf6a')}</g>`) + box(140, 284, 80, 9, 4, '#d8c2a0') +
  // The lantern.
  line('M180 104V118', '#7b6a86', 4) + '<circle data-part="shine" cx="180" cy="140" r="44" fill="#ffe08a" opacity="0"/>' + path('M166 122H194L199 152Q199 158 192 158H168Q161 158 161 152Z', '#f9d9a0') +
  '<path data-part="flame" d="M166 122H194L199 152Q199 158 192 158H168Q161 158 161 152Z" fill="#ffc845" opacity="0"/>' + box(162, 116, 36, 9, 4, '#8a6a55') + box(160, 154, 40, 7, 3, '#8a6a55') +
  // Somebody sleeps in the bag.
  shadow(362, 296, 48) + path('M318 210Q318 178 362 178T406 210V278Q406 298 386 298H338Q318 298 318 278Z', '#7f86c9') + path('M384 181Q406 188 406 210V278Q406 298 386 298H372Q386 240 384 181Z', '#6d74b8') +
  line('M322 232H402M320 262H404', '#989fdb', 3, 'stroke-dasharray="6 7"') + `<clipPath id="bag"><path data-part="gap" d="M362 196V272Z"/></clipPath><g clip-path="url(#bag)">${box(318, 178, 90, 120, 0, '#4c4a78')}<g data-part="sleeper">${friend('rabbit', 0, 0, 0.95)}</g></g>` +
  '<path data-part="teeth" d="M362 196V272" fill="none" stroke="#f6cf6a" stroke-width="4" stroke-dasharray="3 3"/>' + `<g data-part="slider">${box(-8, -6, 16, 15, 5, '#f2b84b')}${line('M0 9V20', '#d99a33', 6)}</g>` +
  tuft(32, 300) + daisy(26, 262) + daisy(46, 276, '#f7c5cf') + tuft(304, 316);

export function house({ wonder, changed }: Room, play: Play): Picture {
  return {
    name: 'The house', width: 420, height: 330, land: meadow, art,
    things: [
      ...panes.map(([x, y], index) => ({
        label: `Window ${index + 1}`, place: [x, y, 68, 66] as const,
        tap() {
          wonder.windows[index] = !wonder.windows[index];
          // The state is flipped first, so the sounds belong to the new one: opening creaks and
          // the host squeaks with the window's number, closing knocks.
          play(wonder.windows[index] ? 'creak' : 'wood');
          if (wonder.windows[index]) play('squeak', index);
          changed();
        },
      })),
      {
        label: 'Door', place: [180, 236, 68, 100],
        tap() {
          wonder.door = !wonder.door;
          play(wonder.door ? 'creak' : 'wood');
          if (wonder.door) play('chime', 2);
          changed();
        },
      },
      {
        label: 'Lantern', place: [180, 136, 66, 66],
        tap() {
          wonder.lamp = !wonder.lamp;
          play('switch');
          changed();
        },
      },
      {
        label: 'Sleeping bag', place: [362, 238, 92, 120],
        tap() {
          // A tap goes to the farther end: 0.6 closes to 0, while 0.5 and less open to 1.
          wonder.zip = wonder.zip > 0.5 ? 0 : 1;
          play('zip');
          changed();
        },
        drag(to, from) {
          const before = wonder.zip;
          // Each call adds its own step to the zip, so "from" has to be the previous point of the
          // finger. Moving down by 19 adds 19 / 76 = 0.25, and the clamp holds the ends.
          wonder.zip = wClamp(before + (to.y - from.y) / zipLong, 0, 1);
          // Sounds when the zip enters another quarter, not at each small move: 0.2 to 0.3 is
          // heard, 0.3 to 0.4 is not.
          if (Math.floor(before * 4) !== Math.floor(wonder.zip * 4)) play('zip');
          changed();
        },
      },
    ],
    show({ time, put, soft, tremble }) {
      const night = soft('lamp', Number(wonder.lamp), 5);
      // The hall and the flame follow the lamp fully, but the halo stays faint: at full light it
      // flickers between 0.38 and 0.46. The flicker is multiplied by the light too, so a dark
      // lantern is still.
      for (const part of ['shine', 'flame', 'hall']) put(part, { opacity: (night * (part === 'shine' ? 0.42 + 0.04 * night * Math.sin(5 * time) : 1)).toFixed(3) });
      panes.forEach(([x, y], index) => {
        const open = soft(`pane${index}`, Number(wonder.windows[index]));
        // An open shutter keeps 0.16 of its width, about 4 of 27 units, so that its edge is still
        // seen at the hinge.
        put(`left${index}`, { transform: `scale(${(1 - 0.84 * open).toFixed(3)} 1)` });
        put(`right${index}`, { transform: `scale(${(1 - 0.84 * open).toFixed(3)} 1)` });
        put(`glow${index}`, { opacity: night.toFixed(3) });
        // Shut, the host of the first window waits with its middle at 192; open, it rises by 46 to
        // 146 and sways. The text given to tremble must equal the label above, or a tap would not
        // make it jump.
        put(`host${index}`, move(x, y + 8 + 46 * (1 - open) + 1.5 * open * Math.sin(2 * time + index) - 5 * tremble(`Window ${index + 1}`), ` rotate(${(5 * open * Math.sin(1.3 * time + 2 * index)).toFixed(1)})`));
      });
      const open = soft('door', Number(wonder.door));
      put('door', { transform: `scale(${(1 - 0.8 * open).toFixed(3)} 1)` });
      // The guest slides from 214 to 184 as the door opens, with the doorway's clip cutting off
      // what is beyond the frame.
      put('guest', move(184 + 30 * (1 - open), 226 + 2 * Math.abs(Math.sin(3 * time)) * open));
      const zip = soft('zip', wonder.zip, 14);
      const down = zipTop + zipLong * zip;
      const wide = 34 * zip;
      // The opening is also the clip of the sleeper. At zip 0 its width and height shrink to a
      // line without area, so nothing inside shows; at 1 it spans 328 to 396 at the top and
      // narrows to a point at 272.
      put('gap', { d: `M${362 - wide} ${zipTop - 4}Q362 ${zipTop - 14 * zip} ${362 + wide} ${zipTop - 4}Q${362 + wide * 0.9} ${zipTop + 40 * zip} 362 ${down}Q${362 - wide * 0.9} ${zipTop + 40 * zip} ${362 - wide} ${zipTop - 4}Z` });
      // Follows the same two side curves as the gap, leaves the top open, and adds the still
      // closed teeth from the slider down to 278. Change the curves in both, or the teeth leave
      // the edge of the cloth.
      put('teeth', { d: `M${362 - wide} ${zipTop - 4}Q${362 - wide * 0.9} ${zipTop + 40 * zip} 362 ${down}Q${362 + wide * 0.9} ${zipTop + 40 * zip} ${362 + wide} ${zipTop - 4}M362 ${down}V${zipTop + zipLong + 6}` });
      put('slider', move(362, down));
      put('sleeper', move(362, 244 - 16 * zip + 1.5 * zip * Math.sin(2 * time)));
    },
  };
}
