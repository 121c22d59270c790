/*
 * Builds a picture of six playable bars, a chameleon and a singing bird around the shared wonder
 * state. A tap on a bar appends its index to the notes and a tap on the chameleon moves the paint
 * on, while show redraws everything from that state on each frame. The same strike serves the bars
 * and is handed to the tune, and since only a tap records a note, a strike from the tune adds
 * none. Show also leaves the frame's time in now, and taps between frames use it.
 */
import { box, dot, line, oval, path } from '../../../../pictures/shapes';
import { daisy, ink, meadow, shadow, tuft } from '../drawings';
import { move, type Picture } from '../picture';
import type { Room } from '../room';
import type { Play } from '../sounds';
import { createTune } from '../tune';

export const tones = ['#e9695c', '#f0974a', '#f2c23f', '#74b35e', '#5fa6d6', '#9a82cf'];
/**
 * Pairs with tones by index, and notes and paint are stored as such indices. Both lists must keep
 * the same length and order, or kept notes change colour.
 */
const dark = ['#cf5246', '#d97f34', '#dba92c', '#5d9b49', '#4a8fc0', '#8069b8'];
/**
 * Caps the remembered notes and also sets how many note drawings art holds, so show finds a part
 * for each index it puts.
 */
const kept = 16;

/**
 * The centre, 45 + 66 * index, must match the place of the touch button below. Heights fall from
 * 88 for index 0 to 53 for index 5.
 */
const bar = (index: number) => {
  const [x, high] = [45 + 66 * index, 88 - 7 * index];
  return `<g data-part="bar${index}">${box(x - 26, 262 - high / 2, 52, high, 12, dark[index]!)}${box(x - 26, 260 - high / 2, 46, high - 5, 11, tones[index]!)}${dot(x - 2, 272 - high / 2, 4, '#fff6df')}${dot(x - 2, 246 + high / 2, 4, '#fff6df')}</g>`;
};

const art =
  line('M-4 138Q90 118 190 136T300 128', '#a9794f', 15) + line('M-4 134Q90 114 190 132T300 124', '#c29468', 6) + path('M262 128Q270 100 300 104Q294 128 262 128ZM40 124Q30 96 6 98Q12 120 40 124Z', '#82b65e') +
  // The chameleon takes any colour.
  `<g data-part="chameleon"><path data-part="tail" d="M34 16Q58 20 58 2Q56 -12 43 -8Q36 0 45 4" fill="none" stroke-width="9" stroke-linecap="round"/><path data-part="coat" d="M-62 4Q-66 -14 -48 -20Q-42 -40 -22 -30Q8 -46 32 -20Q46 -4 38 18Q10 26 -24 20Q-54 22 -62 4Z"/><path d="M-20 -28Q8 -42 30 -18Q36 -10 36 0Q10 -24 -20 -28Z" fill="#fff" opacity="0.25"/>${line('M-60 6Q-48 12 -36 6', ink, 2.4)}${dot(-42, -11, 11, '#fff6df')}<g data-part="eye">${dot(0, 0, 5, ink)}${dot(-1.5, -1.5, 1.6, '#fff')}</g><path data-part="legs" d="M-16 16V28M18 16V28" stroke-width="9" stroke-linecap="round"/></g>` +
  // The bird knows the tune.
  `<g data-part="bird">${line('M-6 24V34M6 24V34', '#d98843', 4)}${path('M-34 -2L-54 -10L-50 8Z', '#d9737a')}${oval(0, 4, 32, 24, '#ec8c92')}${oval(6, 10, 20, 15, '#fbdcc9')}${path('M-22 -2Q-4 -10 8 6Q-6 20 -22 -2Z', '#d9737a')}${dot(22, -16, 17, '#ec8c92')}<path data-part="beak" d="M37 -20L54 -15L37 -10Z" fill="#f2a33f"/>${dot(27, -20, 3.4, ink)}${dot(26, -21.3, 1.1, '#fff')}</g>` +
  line('M348 178V220', '#a9794f', 10) + box(306, 172, 88, 10, 5, '#c29468') +
  Array.from({ length: kept }, (_, index) => `<g data-part="note${index}" opacity="0">${oval(0, 0, 7, 5.5, '#000', `data-part="head${index}" transform="rotate(-20)"`)}${line('M6 -2V-20Q13 -18 13 -11', '#6d5868', 2.6)}</g>`).join('') +
  shadow(210, 306, 196) + path('M8 232L412 246V256L8 242ZM8 290L412 272V282L8 300Z', '#a9794f') + tones.map((_, index) => bar(index)).join('') + tuft(16, 320) + daisy(404, 300);

/** Six bars to play, and a bird that sings what was played. */
export function song({ wonder, changed }: Room, play: Play): Picture {
  let now = 0;
  // A strike nine seconds before the start has long faded, so no bar jolts on the first frame.
  const strikes = tones.map(() => -9);
  const strike = (note: number) => {
    strikes[note] = now;
    play('chime', note);
  };
  const tune = createTune(strike);
  return {
    name: 'Colours and a song', width: 420, height: 330, land: meadow, art,
    things: [
      ...tones.map((_, index) => ({
        label: `Note ${index + 1}`, place: [45 + 66 * index, 262, 64, 100] as const, everyTap: true,
        tap() {
          tune.stop();
          // The oldest note falls out: with 16 kept, a seventeenth tap drops the first.
          wonder.notes = [...wonder.notes, index].slice(-kept);
          strike(index);
          changed();
        },
      })),
      {
        label: 'Chameleon', place: [150, 98, 130, 80],
        tap() {
          wonder.paint = (wonder.paint + 1) % tones.length;
          play('pop');
          changed();
        },
      },
      {
        label: 'Singing bird', place: [350, 142, 104, 84],
        tap() {
          if (wonder.notes.length) tune.begin(now);
          else play('squeak', 4);
        },
      },
    ],
    show({ time, put, soft, tremble }) {
      // Set before the tune is followed, so that a strike made during that call carries this
      // frame's time.
      now = time;
      const { place, open: opens } = tune.follow(wonder.notes, time);
      put('bird', move(346, 138 - 5 * opens - 6 * Math.abs(tremble('Singing bird')), ` rotate(${(-8 * opens).toFixed(1)})`));
      put('beak', { d: `M37 -20L54 ${(-17 - 6 * opens).toFixed(1)}L42 -15L52 ${(-13 + 5 * opens).toFixed(1)}L37 -10Z` });
      put('chameleon', move(150, 104, ` scale(${(1 + 0.08 * tremble('Chameleon')).toFixed(3)})`));
      put('eye', move(-42 + 3 * Math.sin(0.9 * time), -11 + 3 * Math.cos(1.7 * time)));
      put('coat', { fill: tones[wonder.paint]! });
      for (const part of ['tail', 'legs']) put(part, { stroke: dark[wonder.paint]! });
      // A struck bar drops 6 units and springs back: after 0.1 seconds about 3 are left.
      strikes.forEach((struck, index) => put(`bar${index}`, move(0, 6 * Math.exp(-7 * (time - struck)))));
      // Centres the row in steps of 25 units: 4 notes start at slot 6, x 174, and 16 notes at slot
      // 0, x 24.
      const from = Math.max(0, 8 - wonder.notes.length / 2);
      for (let index = 0; index < kept; index += 1) {
        const note = wonder.notes[index];
        const lift = place === index ? 9 : 0;
        // Higher notes sit higher, from y 58 for note 0 to y 33 for note 5, and the one being sung
        // rises 9 more. Unused slots are hidden.
        put(`note${index}`, note === undefined ? { opacity: 0 } : { ...move(24 + 25 * (index + from), 58 - 5 * note - soft(`lift${index}`, lift, 16)), opacity: 1 });
        if (note !== undefined) put(`head${index}`, { fill: tones[note]! });
      }
    },
  };
}
