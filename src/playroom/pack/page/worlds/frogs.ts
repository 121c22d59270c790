/*
 * Plays a note for each tapped frog and keeps the latest ones, which the moon can have sung again.
 * Taps and the replay both go through sing, which sounds the note and records when the frog began,
 * so a frog hops the same way in either case. show supplies the clock: it stores the frame's time
 * for the taps, advances the tune, and then draws moon, frogs and one light per remembered note.
 */
import { box, dot, line, oval, path } from '../../../../pictures/shapes';
import { ink } from '../drawings';
import { move, type Picture } from '../picture';
import type { Room } from '../room';
import type { Play } from '../sounds';
import { createTune } from '../tune';

const seats = [[86, 404], [240, 424], [394, 404], [104, 296], [250, 312], [388, 292]] as const;
const coats = [['#74b35e', '#5d9b49'], ['#e9915c', '#cf7442'], ['#5fa6d6', '#4a8fc0'], ['#f2c23f', '#dba92c'], ['#ec7f9a', '#d7617f'], ['#9a82cf', '#8069b8']] as const;
/**
 * How many notes are remembered, and also how many lights are drawn and updated, so the row has a
 * light for every saved note.
 */
const kept = 12;

/**
 * The part names built from index are the ones show addresses, so they must change together.
 */
const frog = ([light, dark]: (typeof coats)[number], index: number) =>
  `<g data-part="frog${index}">${path('M-34 20Q-50 12 -42 -4Q-30 -10 -24 8ZM34 20Q50 12 42 -4Q30 -10 24 8Z', dark)}${path('M-32 8Q-32 -24 0 -24T32 8Q32 28 0 28T-32 8Z', light)}<ellipse data-part="chin${index}" cx="0" cy="12" rx="18" ry="11" fill="#fff6df"/>${dot(-15, -24, 12, light)}${dot(15, -24, 12, light)}${dot(-15, -25, 7, '#fffdf5')}${dot(15, -25, 7, '#fffdf5')}${dot(-14, -24, 4, ink)}${dot(16, -24, 4, ink)}<ellipse data-part="mouth${index}" cx="0" cy="-2" rx="13" ry="1.6" fill="${ink}"/></g>`;

const land =
  box(-900, -700, 2280, 1900, 0, '#2f4a72') + [[60, 60], [150, 30], [300, 44], [430, 120], [40, 150], [214, 92], [350, 160], [-60, 90], [540, 70], [90, -70], [390, -120], [230, -180], [-240, 40], [-380, 150], [700, 20], [820, 130], [60, -220]].map(([x, y], index) => dot(x!, y!, 2 + (index % 3), '#fdeab5')).join('') +
  path('M-900 230Q-300 150 180 214T1380 196V1200H-900Z', '#3c6470') + path('M-900 252Q0 224 240 248T1380 240V1200H-900Z', '#3f7d96') + line('M20 276H80M420 350H470M150 370H196M300 470H360M30 470H70', '#65a2b5', 4) +
  [[110, 590, 50], [372, 560, 42], [250, 680, 58], [-190, 380, 60], [660, 350, 56]].map(([x, y, across]) => oval(x!, y!, across!, across! / 3.6, '#57925a') + dot(x! + 8, y! - 9, 9, '#f5a6bd') + dot(x! + 6, y! - 12, 5, '#fac2d1')).join('');

/**
 * The back row, seats 3 to 5, is drawn first so that the front frogs and their leaves lie over it.
 * The lights start invisible, and their glow gets its colour in show.
 */
const art =
  `<g data-part="moon">${dot(0, 0, 40, '#f8e3a4')}${dot(-7, -7, 28, '#fdf1c9')}${dot(-13, -5, 3.6, ink)}${dot(9, -5, 3.6, ink)}<ellipse data-part="moonmouth" cx="-2" cy="9" rx="8" ry="2" fill="${ink}"/></g>` +
  Array.from({ length: kept }, (_, index) => `<g data-part="light${index}" opacity="0">${dot(0, 0, 12, '#fff', 'opacity="0.22"')}${dot(0, 0, 6.5, '#000', `data-part="glow${index}"`)}</g>`).join('') +
  [3, 4, 5, 0, 1, 2].map((index) => `${oval(seats[index]![0], seats[index]![1] + 26, 62, 18, '#57925a')}${oval(seats[index]![0] - 3, seats[index]![1] + 23, 54, 14, '#6fae6b')}${frog(coats[index]!, index)}`).join('');

/** Each frog has a note. The moon remembers the last of them, and has them sung again. */
export function frogs({ scene, changed }: Room, play: Play): Picture {
  // Time of the latest frame. Taps are given no time of their own, so they use this one.
  let now = 0;
  // Far enough in the past that at time 0 every hop is already over and no frog jumps when the
  // picture opens.
  const sang = seats.map(() => -9);
  const sing = (note: number) => {
    sang[note] = now;
    play('chime', note);
  };
  const tune = createTune(sing);
  return {
    name: 'The frogs’ song', width: 480, height: 500, land, art,
    things: [
      ...seats.map(([x, y], index) => ({
        label: `Frog ${index + 1}`, place: [x, y, 100, 92] as const, everyTap: true,
        tap() {
          // Stopped before the list changes, because the replay reads its notes by position and
          // dropping the oldest would shift them under it.
          tune.stop();
          // A thirteenth note pushes out the first. The list is replaced, not altered in place.
          scene.notes = [...scene.notes, index].slice(-kept);
          sing(index);
          changed();
        },
      })),
      {
        label: 'The moon sings it again', place: [240, 92, 110, 110],
        tap() {
          // Singing starts with the next frame, when follow finds the first note due; with nothing
          // remembered, a bell answers instead.
          if (scene.notes.length) tune.begin(now);
          else play('bell', 2);
        },
      },
    ],
    show({ time, put, soft, tremble }) {
      // Has to come before follow, which may call sing at once; otherwise the frog's hop would be
      // stamped with the previous frame's time.
      now = time;
      // While nothing is being sung, place is -1 and matches no light, and open is 0, which closes
      // the moon's mouth.
      const { place, open } = tune.follow(scene.notes, time);
      put('moon', move(240, 92 - 4 * open, ` scale(${(1 + 0.06 * tremble('The moon sings it again')).toFixed(3)})`));
      put('moonmouth', { ry: (2 + 5 * open).toFixed(1) });
      sang.forEach((since, index) => {
        // A hop lasts half a second. After a quarter, part is 0.5 and hop is 1, so the frog stands
        // 24 higher; from part 1 on it is back on its leaf.
        const part = Math.min(1, (time - since) / 0.5);
        const hop = Math.sin(Math.PI * part);
        put(`frog${index}`, move(seats[index]![0], seats[index]![1] - 24 * hop, ` scale(${(1 - 0.06 * hop).toFixed(3)} ${(1 + 0.1 * hop + 0.015 * Math.sin(2 * time + index)).toFixed(3)})`));
        put(`mouth${index}`, { ry: (1.6 + 7 * hop).toFixed(1) });
        put(`chin${index}`, { ry: (11 + 5 * hop).toFixed(1), cy: (12 + 3 * hop).toFixed(1) });
      });
      // Half of the empty places go in front, which centres the row on 240: three notes give 4.5
      // and stand at 204, 240 and 276, while twelve reach from 42 to 438.
      const from = (kept - scene.notes.length) / 2;
      for (let index = 0; index < kept; index += 1) {
        const note = scene.notes[index];
        const lit = soft(`lit${index}`, Number(place === index), 14);
        put(`light${index}`, note === undefined ? { opacity: 0 } : { ...move(42 + 36 * (index + from), 196 - 5 * note + 3 * Math.sin(2 * time + index), ` scale(${(1 + 0.8 * lit).toFixed(2)})`), opacity: 1 });
        // Set in every frame, since a light shows another note once the list has shifted.
        if (note !== undefined) put(`glow${index}`, { fill: coats[note]![0] });
      }
    },
  };
}
