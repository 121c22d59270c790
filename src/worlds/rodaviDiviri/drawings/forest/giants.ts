/*
 * Builds four heavy animals as strings of SVG shapes and sets some of their parts in motion. Each
 * drawing hands its layers, neck point, nod beats and shadow size to fourLegged, and pieces joined
 * later with + are painted over earlier ones. A part wrapped in moving carries a name and an
 * anchor; giantMotions keeps a function under that same name, which turns the progress u into a
 * transform about the anchor. The names are plain strings, so both places have to change together.
 * The bear has no entry there, since swing, droplets and nods supply its action.
 */
import { beats, between } from '../../rig/curves';
import { move, scaleAt, turn, type Motions } from '../../rig/motions';
import { contour, moving, reveal, swing } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, line, oval, path, sheet } from '../../rig/paper';
import { droplets, eye, leaf } from '../../rig/pieces';
import { fourLegged, leg, wag } from '../animals/fourLegged';

const greyDark = '#3b6a94';

/**
 * Takes the same x as the near leg it decorates, so nails(24) sets its dots at 25 and 28.4. The
 * height is fixed near 104, so the nails do not follow a leg that is moved on its own.
 */
const nails = (x: number) => dot(x + 1, 104, 1.3, P.sky) + dot(x + 4.4, 104.2, 1.3, P.sky);

/** The trunk goes up and curls, the ears open, and all her weight leans into the call. */
export const elephant = () =>
  fourLegged({
    behind: wag(15, 56, 20, 1.6, line('M16 54Q7 60 8 74', P.blue, 3) + line('M8 74L6 81M8 74L9.6 81', P.ink, 2)),
    farLegs: leg(34, 78, 13, greyDark) + leg(62, 78, 13, greyDark),
    body: moving(
      'shoulder-load',
      [40, 83],
      sheet('M12 62Q12 40 36 38Q60 36 78 44Q86 58 80 76Q76 86 62 85Q46 90 26 86Q13 82 12 62Z', P.blue) + line('M26 46Q22 52 24 58M34 72Q40 76 46 74', greyDark, 1.8) + path('M22 43Q40 36 58 39Q44 44 28 48Z', '#5b8cb6'),
    ),
    nearLegs: leg(24, 76, 14.4, P.blue) + nails(24) + leg(72, 76, 14.4, P.blue) + nails(72),
    head:
      contour(
        'M92 50C100 54 103 64 103 74C103 84 101 92 105 97C109 99 110 95 113 95C112 102 104 105 99 101C94 97 95 86 94 78C93 72 88 70 84 68Z',
        'M92 44C100 42 106 36 107 28C108 20 103 16 104 10C107 7 111 9 113 12C110 12 110 16 112 22C115 30 112 42 104 50C99 56 92 60 84 62Z',
        P.blue,
      ) +
      sheet('M62 48Q62 27 80 26Q99 28 99 46Q100 58 92 66Q82 73 71 68Q62 62 62 48Z', P.blue) +
      path('M90 62Q100 64 104 58Q104 68 96 70Q90 70 87 66Z', P.cream) +
      path('M84 58Q90 62 96 60Q94 68 86 67Z', greyDark) +
      moving('elephant-ear', [70, 44], sheet('M74 34Q58 24 44 36Q38 52 50 66Q62 74 72 60Q78 46 74 34Z', P.sky, 1) + path('M69 38Q58 32 48 41Q45 52 53 61Q62 66 68 56Z', '#b3dde8')) +
      line('M80 30Q86 28 91 31', greyDark, 1.5) +
      eye(88.6, 43, 2.5),
    neck: [74, 64],
    nods: [0, 0, 0.11, 3, 0.29, -5, 0.46, -9, 0.67, -8, 0.85, 1, 1, 0],
    shadow: 42,
  });

/**
 * Five closed patches in one path, in the same coordinates as the body. Nothing clips them, so
 * they must stay within the body outline when either shape changes.
 */
const giraffePatches = 'M27 62L34 59L39 64L35 71L28 70ZM42 58L51 57L54 64L47 69L41 66ZM57 58L65 55L70 62L63 68L57 66ZM36 74L44 72L48 78L40 82ZM52 71L60 70L63 77L55 80Z';

/**
 * The long neck belongs to the head layer, so it nods with the head and bends from its base near
 * (65, 60). The muzzle has its own chewing motion inside that layer and adds it to the nod. The
 * leaf's reveal uses 0.29 and 0.73, and 0.73 is also a beat in nods, so retime the two together.
 */
export const giraffe = () =>
  fourLegged({
    behind: wag(24, 60, 16, 1.4, line('M25 60Q17 66 18 78', P.mango, 2.6) + path('M15.6 77L20.4 77L20 87L16.4 87Z', P.earth)),
    farLegs: leg(36, 76, 5.6, P.gold, P.brown) + leg(61, 76, 5.6, P.gold, P.brown),
    body: sheet('M23 66Q24 56 38 56Q54 57 62 48L76 56Q78 72 70 78Q56 84 36 81Q23 79 23 66Z', P.mango) + path(giraffePatches, P.earth),
    nearLegs: leg(29, 74, 6.4, P.mango, P.brown) + leg(70, 74, 6.4, P.mango, P.brown),
    head:
      sheet('M58 62Q62 40 68 20L80 17Q80 42 78 62Q68 70 58 62Z', P.mango) +
      path('M67 30L73 27L77 32L73 38L67 37ZM64 44L70 41L76 45L73 52L65 52ZM61 57L68 55L74 59L70 65L62 63Z', P.earth) +
      line('M66.6 22Q60 40 57.4 58', P.brown, 2.6) +
      line('M72 11L71 3M79 10L80 2', P.earth, 2.4) + dot(71, 3, 2.2, P.brown) + dot(80, 2.4, 2.2, P.brown) +
      path('M70 14Q61 12 59 17Q64 21 71 19Z', P.gold) +
      sheet('M68 15Q72 8 82 9Q92 12 99 19Q102 24 97 27Q88 29 78 27Q68 24 68 15Z', P.mango, 0.7) +
      moving('chewing', [92, 23], path('M90 14.6Q101 18 101 23Q99 28.4 91 27.8Q86 26 87 20Q88 16 90 14.6Z', P.cream) + line('M92 25.4Q97 25.6 100 23.4', P.brown, 1.2) + dot(97, 19.6, 0.8, P.brown)) +
      reveal(0.29, 0.73, leaf(100, 25, 0.8, P.leaf, 96)) +
      eye(81, 16, 2.2),
    neck: [65, 60],
    nods: [0, 0, 0.13, 4, 0.43, -24, 0.62, -21, 0.68, -16, 0.73, -21, 0.88, -6, 1, 0],
    shadow: 30,
  });

const hide = '#9fa9a6';
const hideDark = '#7f8a88';

/**
 * Only the front near leg stands inside stamp-foot, and its anchor (72, 78) lies close to the top
 * of that leg. The deepest nod, 24 at 0.54, falls beside the moment 0.55 when the foot is down
 * again; shifting one without the other parts the head from the blow.
 */
export const rhino = () =>
  fourLegged({
    behind: wag(16, 58, 18, 2, line('M17 57Q10 62 11 72', hideDark, 3)),
    farLegs: leg(36, 78, 11, hideDark) + leg(62, 80, 11, hideDark),
    body: sheet('M14 66Q13 48 32 45Q52 42 70 47L84 58Q84 78 72 84Q50 90 28 85Q15 82 14 66Z', hide) + line('M34 46Q29 62 35 82M62 47Q57 62 62 84M20 74Q26 76 30 74', hideDark, 2.2),
    nearLegs: leg(26, 76, 12.4, hide, P.shade) + moving('stamp-foot', [72, 78], leg(72, 76, 12.4, hide, P.shade)),
    head:
      path('M67 47Q61 36 67 33Q73 37 74 46Z', hideDark) +
      sheet('M66 60Q64 44 78 42Q90 44 100 54Q110 58 111 68Q110 76 100 77Q84 78 74 74Q66 70 66 60Z', hide) +
      sheet('M103 60Q108 50 109 38Q117 50 112 64Z', P.cream, 0.6) +
      sheet('M93 51Q95 44 97 40Q101 47 99 55Z', P.cream, 0.5) +
      path('M74 44Q70 33 77 32Q83 37 82 45Z', hide) + path('M75.6 42Q74 36 77.4 35Q80 38 79.6 43Z', P.rose) +
      line('M98 73.4Q105 74 109 70M80 52Q84 50 88 53', hideDark, 1.6) + dot(106, 66, 1.1, P.shade) +
      eye(88, 58.4, 2.1),
    neck: [74, 64],
    nods: [0, 0, 0.18, 6, 0.41, 20, 0.54, 24, 0.61, 13, 0.75, 7, 1, 0],
    shadow: 42,
  });

const shag = '#5c4038';

/**
 * Both front paws swing with the same 29 and 2.3, and the far one alone has the extra 0.04, which
 * keeps the pair from being identical. The nods dip to 17, 19 and 15 with a rise to 5 between
 * them, which makes three bows over the flying earth.
 */
export const bear = () =>
  fourLegged({
    farLegs: leg(36, 80, 11, '#46302a') + swing([62, 80], 29, 2.3, leg(62, 80, 10.4, '#46302a', P.cream), 0.04),
    body: sheet('M16 70Q15 50 34 48Q44 44 54 49Q70 48 80 58Q84 74 74 84L66 82L62 87L54 84L47 88L40 84L32 87L26 83Q17 82 16 70Z', shag) + line('M28 56L25 62M38 52L35 59M48 54L46 61M40 68L37 75M54 66L52 73', '#7a5a4c', 2),
    nearLegs: leg(27, 78, 12.4, shag, '#7a5a4c') + swing([72, 79], 29, 2.3, leg(72, 78, 11.4, shag, P.cream)) + droplets(79, 99, P.earth, 'up'),
    head:
      sheet('M70 42Q62 34 69 28Q77 28 79 36Z', shag, 0.5) + sheet('M90 36Q92 26 99 29Q103 36 97 43Z', shag, 0.5) +
      sheet('M58 65Q55 52 64 44Q74 33 88 34Q100 38 101 48L112 57Q114 63 107 66Q96 70 90 70Q84 79 73 76Q62 75 58 65Z', shag) +
      path('M98 49L112 57Q114 63 107 66Q97 68 92 62Q91 53 98 49Z', P.tan) +
      oval(110.6, 57.6, 3.4, 2.8, P.ink) + line('M97 64Q104 66 109 62.6', P.brown, 1.4) +
      path('M66 72Q74 80 86 73L84 78Q75 84 67 77Z', P.cream) +
      eye(93.6, 47.6, 2.2),
    neck: [74, 64],
    nods: [0, 0, 0.16, 13, 0.32, 17, 0.44, 5, 0.57, 19, 0.7, 5, 0.81, 15, 1, 0],
    shadow: 40,
  });

export const giantMotions: Motions = {
  'elephant-ear': ({ u }, [x = 0, y = 0]) => {
    // The list holds pairs of moment and value, starting and ending at 0 so that the action joins
    // the resting pose. At fan 1 the ear is turned by -19 degrees, 1.17 times as wide and 0.94
    // times as high; the early -0.15 draws it slightly the other way first.
    const fan = beats(u, [0, 0, 0.095, -0.15, 0.28, 0.9, 0.42, 0.52, 0.55, 1, 0.72, 0.24, 0.87, 0.34, 1, 0]);
    return { transform: `${turn(-19 * fan, x, y)} ${scaleAt(x, y, 1 + 0.17 * fan, 1 - 0.06 * fan)}` };
  },
  'shoulder-load': ({ u }, [x = 0, y = 0]) => {
    // The body sinks a little at 0.095, then rises to its full weight at 0.46, the same moment as
    // the strongest head nod of -9. Keep those beats aligned.
    const weight = beats(u, [0, 0, 0.095, -0.4, 0.22, 0.65, 0.46, 1, 0.68, 0.55, 0.83, -0.2, 1, 0]);
    // At weight 1 the body goes up 1.7 and turns by -2.8 degrees about (40, 83), near the hind
    // legs, so the chest rises more than the rump. The legs are separate layers and stay planted.
    return { transform: `${move(0, -1.7 * weight)} ${turn(-2.8 * weight, x, y)}` };
  },
  chewing: ({ u }, [x = 0, y = 0]) => {
    // The sine makes four and a half waves in one action, and the two between factors fade it in
    // by 0.3 and out from 0.79, so the jaw comes to rest at the end.
    const chew = Math.sin(9 * Math.PI * u) * between(u, 0.12, 0.3) * (1 - between(u, 0.79, 1));
    // Width follows the sign of chew while height uses its size, so the jaw drops on both halves
    // of a wave. At chew 1 the scales are 1.045 and 1.11, at -1 they are 0.955 and 1.11.
    return { transform: scaleAt(x, y, 1 + 0.045 * chew, 1 + 0.11 * Math.abs(chew)) };
  },
  /** Up, a moment's wait, and down with all its weight. */
  'stamp-foot': ({ u }, [x = 0, y = 0]) => {
    // The equal values at 0.35 and 0.43 hold the foot in the air, and the zeros from 0.55 on keep
    // it on the ground.
    const lift = beats(u, [0, 0, 0.16, 0, 0.35, 1, 0.43, 1, 0.55, 0, 0.61, 0, 1, 0]);
    return { transform: `${move(-4 * lift, -15 * lift)} ${turn(-12 * lift, x, y)}` };
  },
};
