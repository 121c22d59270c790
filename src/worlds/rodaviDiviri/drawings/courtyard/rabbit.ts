/*
 * Draws the rabbit in mid-bound: fourLegged assembles the slots and bounding carries the whole
 * animal. The name 'rabbit' is given to bounding and to each boundLeg, and must stay the same in
 * all five places. Unlike a plain leg, each limb here has its own outline, the hind ones with a
 * long foot.
 */
import { swing } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, line, oval, path, sheet } from '../../rig/paper';
import { eye } from '../../rig/pieces';
import { boundLeg, bounding, fourLegged } from '../animals/fourLegged';

const fur = '#e2c8a2';
/**
 * Used for the far legs and also for the far ear, which is painted before the near one.
 */
const far = '#c9aa80';

/**
 * The ears share the tempo 1.5 but swing by 9 and by 15 about neighbouring roots, so they part and
 * close instead of moving as one piece.
 */
export const rabbit = () =>
  bounding(
    'rabbit',
    fourLegged({
      behind: sheet('M13 78Q11 69 19 67Q27 67 28 74Q28 84 20 84.6Q14 84 13 78Z', P.milk, 0.6),
      farLegs:
        boundLeg('rabbit', [38, 84], false, path('M33 82L32 99Q36 105 50 105Q53 102 49 99L43 97L44 82Z', far)) +
        boundLeg('rabbit', [66, 84], true, path('M62 82L63 104Q67 106 72 104Q72 100 69 99L70 82Z', far)),
      body: sheet('M21 82Q20 62 40 59Q58 57 70 66Q80 74 76 86Q70 96 52 95Q34 98 25 93Q21 89 21 82Z', fur) + path('M60 93Q56 82 66 74Q78 74 77 84Q72 94 60 93Z', P.cream),
      nearLegs:
        boundLeg('rabbit', [33, 84], false, sheet('M24 84Q24 72 36 72Q48 74 46 88Q44 98 38 98L54 100Q58 104 53 106L30 106Q25 103 28 96Q24 92 24 84Z', fur, 0.7)) +
        boundLeg('rabbit', [71, 86], true, sheet('M67 84L67.6 104Q71 107 77 105.4Q78 101 74 99.6L75 84Z', fur, 0.5)),
      head:
        swing([76, 45], 9, 1.5, sheet('M75 46Q64 30 66 13Q70 7 75 12Q82 27 82 44Z', far, 0.5)) +
        swing([82, 46], 15, 1.5, sheet('M79 47Q73 28 78 10Q83 4 88 10Q91 29 88 46Z', fur, 0.6) + path('M81.6 42Q78.6 26 82 13.6Q85.6 12 86.4 20Q87 32 85 43Z', P.rose)) +
        sheet('M65 62Q64 45 80 42Q95 41 101 54Q103 64 94 69Q80 74 70 70Q65 67 65 62Z', fur) +
        oval(96, 61.4, 6.4, 5, P.cream) +
        path('M98.4 55.6Q102.6 55 102.4 57.8Q100.4 59.6 98.2 58.2Z', P.rose) +
        line('M100 59.4Q99 62.6 95.6 62.4', P.ink, 1.1) +
        line('M92 62L83 61.4M92 64.4L84 66.6', P.white, 0.9) +
        dot(83.4, 61.6, 2.6, P.rose) +
        eye(88.4, 53.4, 2.6),
      neck: [70, 69],
      nods: [0, 0, 0.12, -12, 0.26, 6, 0.43, -9, 0.58, 5, 0.74, -6, 0.85, 2, 1, 0],
      shadow: 26,
    }),
  );
