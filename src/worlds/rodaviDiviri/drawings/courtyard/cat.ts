/*
 * Builds the cat as one string of paper shapes, sorted into the slots that fourLegged takes: tail,
 * far legs, body, near legs and head. Later pieces paint over earlier ones, so the eyes and the
 * cheek come last in the head. Both front legs are handed to lean with -32, the torso with 12
 * about its rear end at [29, 76]. The near front leg sits in the body slot, before the torso, so
 * that the torso covers its top.
 */
import { lean } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, line, oval, path, sheet } from '../../rig/paper';
import { eye } from '../../rig/pieces';
import { fourLegged, leg, wag } from '../animals/fourLegged';

/**
 * Goes to the two far legs alone, while the near ones take P.coral, so the pairs stay apart where
 * they overlap.
 */
const far = '#c9583c';

/** The cat stretches: her front goes down and forward while she calls. */
export const cat = () =>
  fourLegged({
    behind: wag(22, 72, 19, 1.2, sheet('M26 78Q14 76 11 62Q9 46 17 38Q23 33 26 38Q26 42 22 43Q17 49 18 59Q20 68 30 70Z', P.coral, 0.6) + path('M17 38Q23 33 26 38Q26 42 22 43L20 45.4Q16 43 17 38Z', P.cream)),
    farLegs: leg(37, 82, 6.4, far) + lean([65, 82], -32, leg(65, 82, 6.4, far)),
    body: lean([72, 82], -32, leg(72, 82, 7, P.coral, P.cream)) + lean(
      [29, 76],
      12,
      sheet('M22 74Q22 62 34 60Q50 56 66 61Q78 64 79 74Q79 86 68 88Q50 91 34 88Q22 86 22 74Z', P.coral) +
        line('M36 61.4Q35 67 38 72M45 59.6Q44 66 47 71M54 59.6Q54 65 57 70', P.red, 2.6) +
        path('M66 86Q62 76 70 68Q80 68 79 78Q76 87 66 86Z', P.cream),
    ),
    nearLegs: leg(29, 80, 8, P.coral, P.cream),
    head:
      sheet('M72 40L73 22Q81 26 85 36Z', P.coral, 0.5) +
      sheet('M90 36L101 23Q104 32 102 42Z', P.coral, 0.5) +
      path('M75 36L75.6 27Q80 30 82 35.6Z', P.rose) +
      path('M94 36.4L100 28.6Q101.4 34 100.4 39Z', P.rose) +
      sheet('M67 54Q66 36 86 34Q105 34 107 52Q107 68 88 69.4Q68 69 67 54Z', P.coral) +
      line('M83 35.4L83.6 42M88 34.6L88.2 42M93 35.4L92.6 42', P.red, 2.2) +
      oval(92, 60, 10, 6.6, P.cream) +
      path('M89.6 55.4L95 55.2L92.4 58.6Z', P.red) +
      line('M92.3 58.6Q91.6 62.6 88 62M92.5 58.6Q93.6 62.6 97 61.6', P.ink, 1.2) +
      line('M80 58L70.6 56M80 61L71 62.6M102 58L111 55.4M102.4 60.6L111 61.6', P.milk, 1) +
      eye(81.6, 50, 2.8) +
      eye(98, 50, 2.8) +
      dot(76, 57.4, 2.2, P.rose),
    neck: [70, 69],
    nods: [0, 0, 0.18, 12, 0.42, 23, 0.63, 15, 0.78, -6, 1, 0],
  });
