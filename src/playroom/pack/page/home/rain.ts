/*
 * Shows a cloud that can be pulled over three flower beds and told to rain. The cloud's place, the
 * rain and the growth of each flower are held in the shared wonder; touches change them, and show
 * turns growth into stem, leaves and bloom. A bed's number links its place, colours, growth, label
 * and part names. An owl visits when a flower is tall and it does not rain.
 */
import { dot, line, oval, path } from '../../../../pictures/shapes';
import { wClamp } from '../../wonder';
import { friend, meadow, tuft } from '../drawings';
import { move, type Picture } from '../picture';
import type { Room } from '../room';
import type { Play } from '../sounds';

const beds = [90, 210, 330];
const blooms = [['#f2b63f', '#dd8f2a', '#8a5a3c'], ['#ec7f9a', '#d7617f', '#f7d774'], ['#8f86d6', '#746ac0', '#f7d774']] as const;
const soil = 284;
/**
 * More than 0, so that a scattered flower leaves a shoot of about 27 units to be seen and tapped.
 */
const seed = 0.12;

const flower = ([light, dark, middle]: (typeof blooms)[number]) =>
  [0, 45, 90, 135, 180, 225, 270, 315].map((turn, index) => oval(0, -23, 9.5, 16, index % 2 ? dark : light, `transform="rotate(${turn})"`)).join('') + dot(0, 0, 13, middle) + dot(-3, -3, 4, '#fff', 'opacity="0.35"');

/**
 * Stem, leaves and bloom are drawn at the zero point or without a path; show sets them in place.
 * The bloom comes last, to cover the end of the stem.
 */
const plant = (index: number) =>
  oval(beds[index]!, soil + 6, 40, 12, '#9a6f4e') + oval(beds[index]! - 4, soil + 3, 32, 8, '#b08260') +
  `<path data-part="stem${index}" fill="none" stroke="#6d9c4c" stroke-width="7" stroke-linecap="round"/>` +
  [0, 1].map((side) => `<g data-part="leaf${index}${side}">${path('M0 0Q14 -20 38 -14Q28 8 0 0Z', side ? '#82b65e' : '#72a751')}</g>`).join('') + `<g data-part="bloom${index}">${flower(blooms[index]!)}</g>`;

const art =
  `<g class="day">${dot(370, 40, 26, '#f8d775')}${dot(364, 34, 15, '#fbe5a0')}</g>` +
  `<g data-part="visitor">${friend('owl', 0, 0, 0.62)}${path('M-16 6Q-40 -12 -36 12Q-26 20 -14 14ZM16 6Q40 -12 36 12Q26 20 14 14Z', '#5c98ba')}</g>` +
  beds.map((_, index) => plant(index)).join('') + '<path data-part="drops" fill="none" stroke="#5fa6d0" stroke-width="4" stroke-linecap="round"/>' +
  `<g data-part="cloud"><path data-part="cloudback" d="M-66 10Q-68 -16 -42 -18Q-34 -46 -2 -40Q20 -56 40 -32Q70 -32 68 -4Q68 22 44 22H-44Q-64 24 -66 10Z"/><path d="M-56 4Q-58 -12 -38 -14Q-30 -36 -4 -32Q14 -44 32 -26Q40 -16 20 -8Q-10 -2 -28 8Q-50 16 -56 4Z" fill="#fff" opacity="0.55"/>${dot(-14, -4, 3.6, '#46394f')}${dot(16, -4, 3.6, '#46394f')}${line('M-5 4Q1 10 7 4', '#46394f', 2.6)}${oval(-24, 4, 5, 3, '#f09a8c', 'opacity="0.6"')}${oval(26, 4, 5, 3, '#f09a8c', 'opacity="0.6"')}</g>` +
  tuft(150, 306) + tuft(270, 308) + tuft(28, 312) + tuft(394, 306);

export function rain({ wonder, changed }: Room, play: Play): Picture {
  // The top of a flower by its true growth: 270 at 0 and 158 at 1. The same 14 and 112 stand in
  // show, and both must agree or the tap area misses the flower. Full grown, that area is 126 + 40
  // = 166 high.
  const topOf = (index: number) => soil - 14 - 112 * wonder.growth[index]!;
  return {
    name: 'The rain garden', width: 420, height: 330, land: meadow, art,
    things: [
      ...beds.map((x, index) => ({
        label: `Flower ${index + 1}`, place: () => [x, (soil + topOf(index)) / 2, 80, soil - topOf(index) + 40] as const,
        tap() {
          // A flower in full bloom scatters its seeds, and there is something to grow again.
          if (wonder.growth[index]! > 0.98) wonder.growth[index] = seed;
          play('chime', Math.round(5 * wonder.growth[index]!));
          changed();
        },
      })),
      {
        label: 'Cloud', place: () => [wonder.cloudX, 70, 132, 80],
        tap() {
          wonder.rain = !wonder.rain;
          play(wonder.rain ? 'rain' : 'drip');
        },
        drag(to, from) {
          // The cloud reaches almost 70 to either side, so these limits keep nearly all of it
          // inside the 420 units of the picture.
          wonder.cloudX = wClamp(wonder.cloudX + to.x - from.x, 65, 355);
          changed();
        },
      },
    ],
    show({ time, put, soft, tremble }) {
      const wet = soft('wet', Number(wonder.rain), 4);
      const cloud = soft('cloud', wonder.cloudX, 16);
      put('cloud', move(cloud, 70 + 3 * Math.sin(1.3 * time), ` scale(${(1 + 0.07 * tremble('Cloud')).toFixed(3)})`));
      put('cloudback', { fill: wonder.rain ? '#9fbccb' : '#e9f3f5' });
      const drops = Array.from({ length: 24 }, (_, index) => {
        // Each drop runs from 0 to 1 and starts over at the top. The steps of 0.618 spread the
        // drops over the height, so they do not fall in rows.
        const fall = (time * 1.4 + index * 0.618) % 1;
        // The remainder scatters the drops without chance, so each keeps its column under the
        // cloud: number 1 falls at +11, number 2 at -35. They end at 281, just above the soil.
        return `M${(cloud - 56 + ((index * 67) % 113)).toFixed()} ${(94 + 176 * fall).toFixed()}v11`;
      });
      put('drops', { d: drops.join(''), opacity: wet.toFixed(2) });
      beds.forEach((x, index) => {
        const grown = soft(`grown${index}`, wonder.growth[index]!, 6);
        const high = 14 + 112 * grown;
        // Small shoots hardly sway in the wind, but a tap shakes a flower of any height alike.
        const sway = 5 * Math.sin(1.5 * time + 2 * index) * grown + 14 * tremble(`Flower ${index + 1}`);
        const top = { x: x + sway, y: soil - high };
        // The bend's control point lies straight above the root, so the stem leaves the soil
        // upright and leans towards its top.
        put(`stem${index}`, { d: `M${x} ${soil}Q${x} ${(soil - high / 2).toFixed(1)} ${top.x.toFixed(1)} ${top.y.toFixed(1)}` });
        const leaf = Math.min(1, 0.35 + grown);
        // The minus mirrors the leaf to the left side; the other one also goes along with part of
        // the sway, as it sits higher.
        put(`leaf${index}0`, move(x, soil - high * 0.35, ` scale(${(-leaf).toFixed(2)} ${leaf.toFixed(2)})`));
        put(`leaf${index}1`, move(x + sway * 0.3, soil - high * 0.55, ` scale(${leaf.toFixed(2)})`));
        // The bloom opens from a growth of 0.3 on and reaches 0.77 at 1. Below that the value is
        // negative, and without the maximum a flower would appear turned over.
        put(`bloom${index}`, move(top.x, top.y, ` rotate(${(8 * Math.sin(time + index)).toFixed(1)}) scale(${Math.max(0, 1.1 * (grown - 0.3)).toFixed(3)})`));
      });
      // Whoever likes flowers comes to the tallest.
      const tallest = wonder.growth.indexOf(Math.max(...wonder.growth));
      const comes = wonder.growth[tallest]! > 0.9 && !wonder.rain;
      // Without a flower over 0.9, or in the rain, the owl heads for x 440, beyond the right edge
      // at 420, and fades. Otherwise it hovers 50 to the right of the bed.
      put('visitor', { ...move(soft('guestX', comes ? beds[tallest]! + 50 : 440, 1.6), soft('guestY', comes ? 150 : 90, 1.6) + 5 * Math.sin(4 * time)), opacity: soft('guest', Number(comes), 3).toFixed(2) });
    },
  };
}
