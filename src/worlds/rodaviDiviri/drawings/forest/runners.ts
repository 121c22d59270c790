/*
 * Draws the two running animals, a bounding deer and a trotting zebra, from the same fourLegged
 * layers as the heavier ones. The movement comes wholly from the shared rig: each leg is bound to
 * a gait by the animal's name, and the finished body is then wrapped in the travel that suits it.
 * No motions are exported here, so the names passed to the leg helpers must be ones the rig knows.
 */
import { roadTrip, swing, turnsRound } from '../../rig/moving';
import { P } from '../../rig/palette';
import { line, path, sheet } from '../../rig/paper';
import { eye, seeds } from '../../rig/pieces';
import { boundLeg, bounding, fourLegged, leg, trotLeg } from '../animals/fourLegged';

/**
 * The leg is drawn from 3 above the hip it turns on, so a hip at y 78 gives a leg starting at 75.
 * That overlap lies within the body and hides the joint as the leg swings.
 */
const deerLeg = (hip: readonly [number, number], front: boolean, colour: string, width: number) => boundLeg('deer', hip, front, leg(hip[0], hip[1] - 3, width, colour, P.brown));

/**
 * The antlers come first in the head so that the skull covers their roots. Legs with front set to
 * true are the ones at x 63 and 71, under the neck.
 */
export const deer = () =>
  bounding(
    'deer',
    fourLegged({
      behind: sheet('M24 62Q16 58 15 66Q17 72 25 70Z', P.milk, 0.5),
      farLegs: deerLeg([37, 78], false, '#b47c49', 5) + deerLeg([63, 78], true, '#b47c49', 5),
      body:
        sheet('M22 66Q24 57 38 58Q54 60 66 52L78 60Q80 74 70 79Q54 82 44 79Q32 82 26 78Q21 74 22 66Z', P.tan) +
        path('M30 79Q44 74 60 80Q46 82 30 79Z', P.cream) +
        seeds([[30, 63], [37, 62], [44, 63.6], [51, 63], [33, 69], [40, 69], [47, 70], [55, 68.6], [61, 64]], P.milk, 1.6),
      nearLegs: deerLeg([29, 78], false, P.tan, 6) + deerLeg([71, 78], true, P.tan, 6),
      head:
        line('M80 28Q74 18 77 6M76 17Q70 15 68 9M86 27Q88 16 96 8M89 17Q95 17 99 14', P.brown, 2.8) +
        sheet('M62 62Q64 46 74 36L85 38Q85 54 78 64Q70 70 62 62Z', P.tan) +
        path('M72 60Q72 50 78 44L84 46Q84 56 78 63Z', P.cream) +
        path('M75 32Q64 27 62 33Q66 39 76 37Z', P.earth) +
        sheet('M73 35Q76 27 85 28Q95 32 103 39Q106 43 101 46Q92 48 82 45Q73 42 73 35Z', P.tan, 0.8) +
        path('M98 35.6L103 39Q106 43 101 46Q96 46.6 94 45Q94 39 98 35.6Z', P.cream) + path('M101 37.6L105.4 40.6L102 42.4Z', P.ink) +
        eye(87, 35, 2.4),
      neck: [65, 60],
      nods: [0, 0, 0.08, -12, 0.17, -18, 0.3, -4, 0.49, -11, 0.67, -5, 0.83, 2, 1, 0],
      shadow: 30,
    }),
  );

/**
 * The zebra is turned round first and the turned result is what roadTrip carries. In trotLeg the
 * first flag is true for the front legs and the second for the far ones, so the four calls give
 * four different pairs; repeating a pair would make two legs step alike. The mane is painted
 * before the neck, which covers its inner edge.
 */
export const zebra = () =>
  roadTrip(
    34,
    turnsRound(
      fourLegged({
        behind: swing([24, 58], -14, 1.8, line('M25 58Q15 62 15 74', P.cream, 3.2) + path('M12.4 72L17.6 72L18 88L14 86L12 88Z', P.ink)),
        farLegs: trotLeg('zebra', [38, 74], false, true, '#d9cda4', P.ink) + trotLeg('zebra', [64, 74], true, true, '#d9cda4', P.ink),
        body:
          sheet('M22 62Q26 53 42 55Q56 57 66 50L79 59Q82 70 75 77Q62 82 50 79Q36 81 28 78Q21 74 22 62Z', P.milk) +
          line('M30 57Q26 64 29 70M37 55.6Q33 64 37 72M44 56Q41 65 45 73M51 56.6Q49 65 53 73M58 56Q57 64 61 71M64 53Q65 61 69 67', P.ink, 3),
        nearLegs: trotLeg('zebra', [30, 74], false, false, P.milk, P.ink, 7) + trotLeg('zebra', [72, 74], true, false, P.milk, P.ink, 7),
        head:
          sheet('M73 18Q63 18 61 28Q55 42 55 58L62 60Q61 42 68 32Z', P.ink, 0.6) +
          sheet('M60 60Q61 42 70 28L78 20Q88 18 94 26L107 41Q109 47 104 50Q98 52 91 45L86 43Q86 56 79 65Q69 70 60 60Z', P.milk) +
          line('M65 40L75 45M62.6 48L73 53M62 56L72 60M70 31L79 37M77 23L81 30M84 20L86 26', P.ink, 2.8) +
          path('M100 37L107 41Q109 47 104 50Q98 52 94 47.6Q96 41 100 37Z', P.shade) +
          sheet('M75 22Q71 13 76 8Q81 13 81.6 20Z', P.milk, 0.5) + path('M76 19Q74 14 76.6 11Q79 14 79.4 18Z', P.ink) +
          eye(88, 30.4, 2.2),
        neck: [65, 60],
        nods: [0, 0, 0.12, -13, 0.23, -19, 0.37, 3, 0.47, -5, 0.57, 3, 0.67, -4, 0.77, 1, 1, 0],
      }),
    ),
  );
