/*
 * Draws the dog through fourLegged and adds one motion of its own, for the near ear. That ear is a
 * moving part inside the head slot, painted after the skull and the muzzle, while the other ear
 * comes first and is partly covered by the skull. The list in nods pairs a moment with an angle
 * and starts and ends at 0, so the head is back in place when the action is over.
 */
import { beats } from '../../rig/curves';
import type { Motions } from '../../rig/motions';
import { turn } from '../../rig/motions';
import { moving } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, oval, path, sheet } from '../../rig/paper';
import { eye, mouth } from '../../rig/pieces';
import { fourLegged, leg, wag } from '../animals/fourLegged';

const far = '#bd8350';

/** The dog of every lane: lean, tan, with a tail that curls over the back. */
export const dog = () =>
  fourLegged({
    behind: wag(26, 68, 27, 4.4, sheet('M29 71Q18 66 15 54Q12 41 22 36Q31 33 33 41Q33 47 27 46Q24 44 25 41Q20 43 21 51Q23 60 34 64Z', P.tan, 0.6) + path('M22 36Q31 33 33 41Q33 47 27 46Q24 44 25 41Q23 41.6 22 43Q19 40 22 36Z', P.cream)),
    farLegs: leg(38, 78, 7, far, '#a8713f') + leg(66, 78, 7, far, '#a8713f'),
    body:
      sheet('M24 64Q32 57 46 59Q60 60 70 52L82 62Q82 76 74 82Q66 88 56 82Q46 79 38 84Q26 88 23 77Q21 69 24 64Z', P.tan) +
      path('M70 84Q64 80 67 69Q72 62 79 61Q83 68 80 77Q76 84 70 84Z', P.cream) +
      path('M34 59Q44 56 53 60Q54 69 46 71Q36 70 34 59Z', P.earth),
    nearLegs: leg(30, 76, 8, P.tan, P.cream) + leg(73, 78, 8, P.tan, P.cream),
    head:
      sheet('M72 30Q70 18 76 11Q83 18 84 30Z', P.earth, 0.5) +
      sheet('M66 66Q63 50 67 39Q71 28 84 28Q95 28 98 38L109 45Q112 49 108 53Q101 57 93 56Q90 68 80 72Z', P.tan) +
      path('M92 42L109 45Q112 49 108 53Q101 57 92 56Q87 49 92 42Z', P.cream) +
      mouth(92, 52.6, 15, 7, P.cream) +
      oval(108.6, 46.4, 3.6, 2.8, P.ink) +
      dot(107.6, 45.5, 0.8, P.white) +
      moving('look-ear', [79, 32], sheet('M72 36Q68 21 76 12Q85 19 87 32Q80 40 72 36Z', P.tan, 0.6) + path('M75 33Q72 23 76.4 17Q82 23 82.6 31Z', P.rose)) +
      eye(90.6, 38.6, 2.3),
    neck: [70, 69],
    nods: [0, 0, 0.1, -5, 0.18, -15, 0.3, 3, 0.46, -12, 0.58, 3, 0.81, 0, 1, 0],
  });

/**
 * Turns the ear about its root at [79, 32], on top of whatever the head does. It reaches 27 at u
 * 0.13, just before the nod's -15 at 0.18, sinks to about 4 at 0.55, rises to about 8.6 at 0.76
 * and ends at 0.
 */
export const dogMotions: Motions = {
  'look-ear': ({ u }, [x = 0, y = 0]) => ({ transform: turn(27 * beats(u, [0, 0, 0.13, 1, 0.31, 0.9, 0.55, 0.15, 0.76, 0.32, 1, 0]), x, y) }),
};
