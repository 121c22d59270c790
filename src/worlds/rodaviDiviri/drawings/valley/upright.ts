/*
 * Draws the dinosaurs that walk on two legs. Each one hands its parts to dinosaur, which fixes the
 * painting order and makes head and tail move; the hind legs share the thigh outline, with the far
 * one in a darker colour. What differs is the wrapper around the legs: a stamp, a steady walk or a
 * run. Where tailMoves is absent, the tail turns by -0.48 times the nods.
 */
import { glide, moving, roadTrip, turnsRound } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, line, oval, path, sheet } from '../../rig/paper';
import { eye, hatch, mouth, seeds } from '../../rig/pieces';
import { dinosaur, thigh, walkingLeg } from './dinosaur';

/**
 * Shared by the far leg, the nostril and the ridge above the eye, so they change colour together.
 */
const deepLeaf = '#2b7660';

/**
 * The far leg has no motion and stands while the near one stamps. The dust comes before the near
 * leg, so the foot is painted over it. The timing is shared by numbers alone: the head drops from
 * -18 to -5 degrees between 0.5 and 0.56, and the dust starts at 0.55. Move one and the other must
 * follow.
 */
export const trex = () =>
  dinosaur({
    tail: sheet('M44 58Q24 56 8 40Q2 36 3 42Q10 66 36 80L48 80Z', P.leaf) + line('M14 50L19 46M22 58L27 53M31 64L36 59', P.mint, 2.2),
    farLegs: thigh(56, 76, deepLeaf, P.cream),
    body: sheet('M36 72Q34 54 50 52Q66 52 72 44L84 56Q84 74 74 84Q62 94 48 90Q37 86 36 72Z', P.leaf) + path('M54 90Q72 82 80 62Q84 72 74 84Q66 91 54 90Z', P.pale) + hatch(44, 64, 4, P.mint) + hatch(50, 57, 3, P.mint),
    nearLegs:
      moving('stamp-dust', [47, 104], oval(36, 104, 5, 2.6, P.cream) + oval(62, 104, 6, 2.6, P.cream) + oval(48, 101, 4, 2, P.cream)) +
      moving('stamp-foot', [46, 78], thigh(46, 78, P.leaf, P.cream)),
    arm: line('M72 66L80 70L84 66', P.leaf, 4) + line('M84 66L87 64.6M84 66L87 68', P.cream, 1.6),
    head:
      sheet('M62 62Q60 44 68 32Q72 22 86 21Q104 20 113 30Q118 38 113 44L94 46Q86 52 84 64Q72 72 62 62Z', P.leaf) +
      path('M94 45L113 43Q114 46 110 48L92 50Z', P.leaf) +
      mouth(89, 44.6, 25, 9, P.leaf) +
      path('M94 44.4l1.6 3.4l1.6 -3.5M100 44l1.6 3.4l1.6 -3.5M106 43.4l1.6 3.4l1.6 -3.5', P.cream) +
      dot(109.6, 31, 1.3, deepLeaf) + hatch(70, 42, 3, P.mint) + path('M78 24Q84 18 92 21L88 26Z', deepLeaf) +
      eye(86, 30, 2.8),
    nods: [0, 0, 0.1, 6, 0.28, -15, 0.5, -18, 0.56, -5, 0.77, 3, 1, 0],
  });

/**
 * The two legs are half a step apart. Each stands for 0.61 of a step, so both are on the ground
 * for 0.22 of it. The far hip is 2 units higher, but thigh fixes the height of the sole, so both
 * feet reach the same ground. In the head the crest lies between neck and skull, which hides its
 * root.
 */
export const parasaurolophus = () =>
  dinosaur({
    tail: sheet('M44 60Q30 62 17 51Q13 50 14 55Q24 75 46 80Z', P.coral) + line('M19 56Q30 66 44 66', P.red, 2),
    farLegs: walkingLeg('para', [56, 76], false, thigh(56, 76, '#c9583c', P.cream)),
    body: sheet('M36 72Q34 56 50 54Q66 54 72 46L83 56Q82 74 72 84Q60 92 48 89Q37 85 36 72Z', P.coral) + path('M54 89Q70 82 78 62Q82 72 72 83Q64 90 54 89Z', P.cream) + line('M40 64Q54 58 70 54', P.red, 2.4),
    nearLegs: walkingLeg('para', [46, 78], true, thigh(46, 78, P.coral, P.cream)),
    arm: line('M72 66L78 74L82 78', P.coral, 4.2),
    head:
      sheet('M62 62Q62 46 72 34L86 36Q85 50 82 64Q72 70 62 62Z', P.coral) +
      sheet('M92 23Q80 6 56 7Q45 9 48 17Q50 21 57 20Q68 22 74 36Z', P.mango, 0.8) + line('M54 13.6Q70 13 82 25', P.red, 2.2) +
      sheet('M71 35Q73 22 88 21.6Q98 23 103 30Q108 34 116 33.6Q120 38 114 41.4Q98 45 84 43Q73 43 71 35Z', P.coral, 0.8) +
      mouth(92, 39.6, 20, 6, P.coral) + path('M103 30Q108 34 116 33.6Q120 38 114 41.4L104 42Q100 36 103 30Z', P.cream) + dot(108, 36, 1, P.brown) + dot(84, 38, 2.2, P.rose) + eye(89, 31, 2.7),
    nods: [0, 0, 0.2, 3, 0.43, -17, 0.69, -14, 0.85, -5, 1, 0],
  });

/**
 * The ringed stump travels in the nearLegs string because of the painting order: there it lies
 * over body and legs but under the head, which is painted later. It sits outside walkingLeg, so
 * the steps do not shake it. The deep nod of 26 degrees turns the tail by -12.48.
 */
export const pachycephalosaurus = () =>
  dinosaur({
    tail: sheet('M44 60Q26 60 8 44Q4 44 6 50Q18 74 46 80Z', P.gold),
    farLegs: walkingLeg('pachy', [56, 76], false, thigh(56, 76, '#b67422', P.cream)),
    body: sheet('M36 72Q34 56 50 54Q64 54 70 48L82 58Q81 74 72 84Q60 92 48 89Q37 85 36 72Z', P.gold) + path('M54 89Q70 82 77 64Q81 73 72 83Q64 90 54 89Z', P.cream) + seeds([[44, 62], [51, 60], [58, 60], [46, 69], [53, 68]], P.cream, 1.7),
    nearLegs: walkingLeg('pachy', [46, 78], true, thigh(46, 78, P.gold, P.cream)) + glide(7, 0, sheet('M98 76L115 76Q124 91 115 106L98 106Z', P.earth, 0.7) + oval(98, 91, 7.4, 15, P.tan) + oval(98, 91, 4.6, 9.6, '#c08453') + oval(98, 91, 1.8, 4, P.earth) + line('M109 83L117 83M108 92L119 92M109 100L116 100', P.brown, 1.6)),
    arm: line('M72 66L78 73L82 72', P.gold, 4),
    head:
      sheet('M62 62Q62 50 70 42L84 44Q84 54 81 64Q72 70 62 62Z', P.gold) +
      sheet('M67 43Q65 19 85 17Q97 18 98 32L107 40Q110 47 103 50Q90 54 78 52Q68 51 67 43Z', P.gold, 0.8) +
      path('M70.6 37Q69 20 85 18.4Q96.6 20 97 32.6Q90 30 84 33Q78 37 70.6 37Z', P.teal) + line('M76 26Q79 22 85 21.6', P.mint, 2.2) + seeds([[85, 27], [91, 25.4], [79, 31]], P.pale, 1.5) + seeds([[67.6, 42], [69, 47], [72.6, 51], [103, 38.4], [99.6, 35]], P.cream, 1.9) +
      mouth(88, 48.6, 16, 6, P.gold) + dot(104.6, 43.6, 1, P.brown) + dot(84, 47, 2.2, P.rose) + eye(89.6, 40, 2.7),
    nods: [0, 0, 0.23, -9, 0.42, 26, 0.5, 24, 0.67, -5, 1, 0],
  });

/**
 * near is a number because it is also handed to the stride motion, which adds half a cycle for 1;
 * the legs therefore swing in opposite directions. The x of the pivot and of the thigh must stay
 * equal, or the leg would turn about a point beside its hip.
 */
const runner = (near: number, colour: string) => moving('stride', [near ? 48 : 58, 74, near], thigh(near ? 48 : 58, 76, colour, P.cream));

/**
 * The wrappers take the finished dinosaur, ground shadow included, so the whole animal makes the
 * trip and turns as one. Its tail has its own quick swings; derived from these nods, it would
 * reach only 4.8 degrees. The arm's feathers are in the arm string and swing with it.
 */
export const velociraptor = () =>
  roadTrip(
    35,
    turnsRound(
      dinosaur({
        tail: sheet('M44 58Q24 58 3 48Q0 50 4 54Q20 68 46 74Z', P.plum) + path('M5 51Q-2 46 -1 38Q8 42 13 52ZM11 53Q7 45 10 37Q18 43 20 54Z', P.rose),
        tailMoves: { degrees: 10, swings: 2.3 },
        farLegs: runner(0, '#5c4462'),
        body: sheet('M38 68Q38 56 52 54Q66 54 74 48L82 56Q80 70 70 78Q58 84 48 81Q39 77 38 68Z', P.plum) + path('M54 81Q68 76 76 62Q79 69 70 77Q64 82 54 81Z', P.rose) + line('M46 60L50 65M54 58L58 63M62 57L65 61', P.rose, 2),
        nearLegs: runner(1, P.plum),
        arm: line('M72 64L80 68L84 63', P.plum, 3.8) + path('M74 64L70 76L80 72Z', P.rose),
        head:
          sheet('M64 60Q66 46 76 38L86 42Q84 54 80 62Q72 68 64 60Z', P.plum) + path('M77 40Q66 37 62 28Q73 28 82 35ZM80 36Q71 29 71 20Q81 23 88 32Z', P.rose) +
          sheet('M74 40Q74 30 86 30Q100 32 111 40Q114 44 109 46Q94 48 82 47Q75 46 74 40Z', P.plum, 0.8) + mouth(91, 44.6, 18, 6, P.plum) + dot(107.6, 41, 0.9, P.rose) + eye(89, 37.4, 2.5),
        nods: [0, 0, 0.12, -10, 0.24, 7, 0.4, -5, 0.55, 6, 0.72, -3, 1, 0],
      }),
    ),
  );

