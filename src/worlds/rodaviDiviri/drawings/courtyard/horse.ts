/*
 * Draws the horse at a trot by nesting three helpers: fourLegged puts the slots together,
 * turnsRound wraps the result and roadTrip wraps that with a distance of 34. The four legs are
 * trotLeg parts that share the name 'horse' and differ in hip, front or hind, and far or near.
 */
import { roadTrip, swing, turnsRound } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, line, path, sheet } from '../../rig/paper';
import { eye } from '../../rig/pieces';
import { fourLegged, trotLeg } from '../animals/fourLegged';

const far = '#8e5236';
/**
 * One colour for the tail and the mane, which are separate shapes in separate slots, so that they
 * change together.
 */
const mane = P.dark;

/**
 * Within the head the mane is painted over the neck and the ear roots, and the eye follows last so
 * that nothing covers it.
 */
export const horse = () =>
  roadTrip(
    34,
    turnsRound(
      fourLegged({
        behind: swing([28, 57], -14, 1.8, sheet('M30 56Q18 52 11 62Q6 74 10 90Q13 88 15 84Q17 88 20 90Q18 76 24 68Q28 64 32 64Z', mane, 0.6)),
        farLegs: trotLeg('horse', [39, 74], false, true, far, P.ink) + trotLeg('horse', [66, 74], true, true, far, P.ink),
        body:
          sheet('M25 60Q30 51 44 53Q56 56 66 49L80 58Q83 68 77 76Q68 82 56 79Q44 78 36 81Q25 79 23 70Q23 64 25 60Z', P.earth) +
          path('M44 56Q52 58 60 54Q58 64 50 66Q43 64 44 56Z', '#c17a58'),
        nearLegs: trotLeg('horse', [31, 74], false, false, P.earth, P.ink, 7) + trotLeg('horse', [73, 74], true, false, P.earth, P.ink, 7),
        head:
          sheet('M60 60Q60 40 70 26L77 18Q88 16 94 24L108 40Q110 46 105 49Q99 51 92 44L86 41Q86 54 80 64Q70 70 60 60Z', P.earth) +
          path('M84 20Q89 21 93 26L101 35L97 37L86 27Z', P.milk) +
          path('M101 36L108 40Q110 46 105 49Q99 51 95 46.6Q98 41 101 36Z', '#8e5236') +
          dot(105.6, 42.8, 0.9, P.ink) +
          line('M98.6 47.4Q102 47.6 104.6 45.6', P.ink, 1) +
          sheet('M75 22Q72 14 76 8Q81 13 81 20Z', P.earth, 0.5) +
          sheet('M78 18Q70 14 66 22Q56 32 56 48Q55 56 58 63Q61 58 64 58Q63 50 66 48Q65 42 69 39Q69 33 74 30Q76 24 83 25Q82 20 78 18Z', mane, 0.5) +
          eye(88, 29.6, 2.1),
        neck: [65, 60],
        nods: [0, 0, 0.15, 6, 0.29, -10, 0.42, 8, 0.55, -9, 0.71, 4, 0.82, -13, 1, 0],
      }),
    ),
  );
