/*
 * Draws the cow as layered shapes and supplies the motions that her named parts refer to. A name
 * given to moving or redrawn picks the entry in grazingMotions, and the numbers beside it arrive
 * there as the second argument, usually a pivot. The ear and the lip are nested in the neck group,
 * so they ride along when the neck turns and add only their own movement.
 */
import { beats, between, cap, round, wave } from '../../rig/curves';
import { scaleAt, turn, type Motions } from '../../rig/motions';
import { moving, redrawn } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, line, path, sheet } from '../../rig/paper';
import { eye, groundShadow } from '../../rig/pieces';
import { leg } from '../animals/fourLegged';

const far = '#d9cda4';
const patch = '#7a5a4c';

/** She lowers her head to the tuft, tears off a bite and chews, long after the head is up again. */
export const cow = () =>
  groundShadow(54, 106, 38) +
  moving('cow-tail', [20, 49], sheet('M22 48Q12 50 11 64L10 80Q8 84 9 90Q12 92 15 89Q16 84 14.4 80L15 65Q16 56 24 55Z', P.cream, 0.5) + path('M10 80Q8 84 9 90Q12 92 15 89Q16 84 14.4 80Z', patch)) +
  leg(33, 74, 8, far, P.shade) +
  leg(62, 74, 8, far, P.shade) +
  sheet('M18 56Q19 46 32 46Q52 48 68 44Q78 46 79 58Q80 74 72 79Q60 84 46 81Q32 84 24 78Q17 70 18 56Z', P.milk) +
  path('M27 46.6Q42 47.6 46 48Q47 60 37 63Q26 62 24 54Z', patch) +
  path('M54 82Q50 72 58 67Q67 66 68 74Q68 80 63 82Z', patch) +
  path('M38 81.6Q40 88 45 87.6Q50 87.6 51 81.6Z', P.rose) +
  leg(26, 72, 9, P.milk, P.shade) +
  leg(71, 74, 9, P.milk, P.shade) +
  moving('grass-bite', [103, 106], line('M98 106Q97 98 93 94M101 106Q101 95 99 89M104 106Q105 96 108 91M107 106Q109 99 113 96', P.leaf, 2.6)) +
  moving(
    'cow-neck',
    [66, 60],
    sheet('M62 66Q58 50 68 42L80 32Q90 40 84 52Q82 66 74 70Q66 72 62 66Z', P.milk) +
      path('M72 33Q66 30 66 22Q72 26 77 29Z', P.tan) +
      path('M87 29Q92 24 91 17Q84 20 82 27Z', P.tan) +
      sheet('M74 31Q82 25 90 30Q95 37 99 46Q103 55 98 59Q91 62 84 56Q75 48 73 40Q72 34 74 31Z', P.milk, 0.8) +
      path('M74 31Q79 27.4 83 27.6Q84 37 79 43Q73 40 74 31Z', patch) +
      moving('cow-ear', [75, 36], sheet('M76 33Q66 32 62 38Q66 44 75 40Z', patch, 0.5) + path('M73 35.6Q68 35.4 65.4 38Q68.6 40.6 73.6 38.8Z', P.rose)) +
      path('M90 47Q97 44 100 50Q102 56 98 59Q91 62 85.4 57Q84.6 50 90 47Z', P.rose) +
      dot(95.6, 50.6, 1, patch) +
      dot(98.4, 53, 0.9, patch) +
      redrawn('ruminant-lip', [86.6, 57.2, 97.6, 59, 2.1, 10, 1], patch, 1.5) +
      eye(87.6, 38.4, 2.2),
  );

/**
 * Each key must match the name used in a drawing. The goat's mouth is also drawn as 'ruminant-lip'
 * and relies on the entry here, so a change to it shows on both animals.
 */
export const grazingMotions: Motions = {
  'cow-neck': ({ u }, [x = 0, y = 0]) => ({ transform: turn(47 * beats(u, [0, 0, 0.08, 0.08, 0.34, 1, 0.53, 0.96, 0.71, 0.15, 0.82, 0, 1, 0]), x, y) }),
  'cow-tail': ({ u }, [x = 0, y = 0]) => ({ transform: turn(28 * wave(cap((u - 0.45) / 0.55), 1.15), x, y) }),
  'cow-ear': ({ u }, [x = 0, y = 0]) => ({ transform: turn(-19 * wave(cap((u - 0.61) / 0.39), 1.05), x, y) }),
  /** What was bitten off has grown again when she comes back for more. */
  'grass-bite': ({ u }, [x = 0, y = 0]) => {
    // Overlaps the time the neck is lowest, which runs from u 0.34 to 0.53, so the tuft shrinks
    // while the mouth is on it.
    const bitten = between(u, 0.31, 0.46);
    // Scaling about the foot of the tuft keeps it rooted. Fully bitten, it stands at 0.38 of its
    // height with opacity 0.35.
    return { transform: scaleAt(x, y, 1, 1 - 0.62 * bitten), opacity: 1 - 0.65 * bitten };
  },
  /** The lower lip of an animal that chews: from corner to corner, dropping by `drop`, `chews` half circles. */
  'ruminant-lip': ({ u }, [x1 = 0, y1 = 0, x2 = 0, y2 = 0, drop = 0, chews = 0]) => {
    // With 10 chews the sine crosses zero at every tenth of u and changes sign each time. The two
    // ramps let the chewing in from 0.28 to 0.49 and out from 0.88 to 1, so the lip starts and
    // ends at rest.
    const chewed = drop * Math.sin(chews * Math.PI * u) * between(u, 0.28, 0.49) * (1 - between(u, 0.88, 1));
    // Only the control point moves, so the corners stay on the muzzle and the curve itself shifts
    // by half of chewed. At rest the cow's control point is 92.1, 59.7.
    return { d: `M${x1} ${y1}Q${round((x1 + x2) / 2)} ${round((y1 + y2) / 2 + 1.6 + chewed)} ${x2} ${y2}` };
  },
};
