/** What the stories and notices name, and nothing else. */
import { inks } from '../../pictures/palette';
import { box, dot, line, oval, path } from '../../pictures/shapes';
import { thingAt } from '../drawing/things';

/**
 * The floor starts at y 122 and repeats the wall's corner radius of 20 in its own curves, from 130
 * to 150 and from 340 to 360. If one radius changes alone, the floor sticks out of the rounded
 * room or leaves a gap.
 */
const wall = (tone: string, floor: string) => box(0, 0, 360, 150, 20, tone) + path('M0 122H360V130Q360 150 340 150H20Q0 150 0 130Z', floor);

/** A dim room; the light falls from the window onto the book. */
const byTheWindow =
  wall('#8C8FB5', '#6D6A92') +
  path('M220 18L96 132Q94 150 120 150H222L220 110Z', inks.honey[0], 'opacity=".55"') +
  box(214, 12, 102, 104, 8, inks.earth[2]) +
  box(220, 18, 90, 92, 4, inks.sky[0]) +
  dot(286, 42, 13, inks.honey[1]) +
  path('M220 92Q244 74 268 90T310 84V106Q310 110 306 110H224Q220 110 220 106Z', inks.leaf[1]) +
  line('M265 18V110M220 64H310', inks.earth[2], 5) +
  box(206, 112, 118, 9, 4, inks.earth[1]) +
  thingAt('open-book', 120, 74, 84);

/**
 * Later shapes cover earlier ones, so the frame comes before the door and the door before its
 * panels and knob. Nobody is drawn: who rings has to stay open, as the answer for this step is
 * "person=unknown".
 */
const atTheDoor =
  wall(inks.peach[0], inks.earth[1]) +
  box(222, 8, 96, 128, 8, inks.earth[3]) +
  box(230, 15, 80, 120, 4, inks.teal[2]) +
  box(240, 26, 60, 40, 4, inks.teal[1]) +
  box(240, 76, 60, 48, 4, inks.teal[1]) +
  dot(240, 80, 5, inks.honey[1]) +
  box(216, 133, 108, 8, 4, inks.rose[2]) +
  box(196, 54, 15, 24, 5, inks.cream[0]) +
  dot(203.5, 66, 4.5, inks.rose[2]) +
  line('M186 56Q181 65 186 75M178 51Q170 65 178 80', inks.honey[2], 3.5) +
  box(52, 125, 108, 8, 4, inks.earth[2]) +
  thingAt('book', 75, 70, 62);

/**
 * The pencil is laid out flat, from x 194 to 302 around y 80, and only then turned by 74 degrees
 * about (250, 80). Its point ends near (264, 130) and its other end near (235, 26), clear of the
 * notebook, which ends at x 210. Change its parts in the flat position.
 */
const onTheDesk =
  box(0, 0, 360, 150, 20, inks.earth[1]) +
  line('M18 30H76M252 20H334M20 134H90M240 138H330', inks.earth[0], 3, 'opacity=".6"') +
  box(100, 40, 110, 87, 7, inks.violet[3]) +
  box(100, 35, 110, 87, 7, inks.violet[2]) +
  box(106, 38, 101, 81, 4, '#FFFFFF') +
  line('M120 55H196M120 75H196M120 95H170', inks.sky[1], 3.5) +
  [46, 62, 78, 94, 110].map((y) => dot(108, y, 3, inks.violet[3])).join('') +
  `<g transform="rotate(74 250 80)">${box(204, 73, 76, 14, 2, inks.honey[2]) + box(204, 73, 76, 7, 2, inks.honey[1]) + box(194, 73, 14, 14, 4, inks.rose[1]) + path('M280 73L302 80L280 87Z', inks.cream[2]) + path('M294 77.4L302 80L294 82.6Z', inks.night[2])}</g>`;

/**
 * The keys are the last part of the ids C3A03-S01 to C3A03-S03, whose Hindi stories stand in
 * sourceTexts.ts. A story and its picture have to change together.
 */
export const storyPictures = { S01: byTheWindow, S02: atTheDoor, S03: onTheDesk } as const;

/** Lines instead of words: what it says stands below. */
export const noticeSheet =
  box(0, 0, 360, 130, 20, inks.teal[0]) +
  box(70, 14, 220, 110, 8, inks.teal[1]) +
  box(70, 10, 220, 110, 8, '#FFFFFF') +
  box(88, 26, 184, 18, 6, inks.teal[2]) +
  [56, 74, 92].map((y, index) => box(88, y, [184, 168, 120][index]!, 9, 4.5, inks.cream[3])).join('') +
  oval(182, 16, 8, 3, '#2E2A3B', 'opacity=".18"') +
  dot(180, 12, 7, inks.rose[2]) +
  dot(178, 10, 2.4, inks.rose[0]);
