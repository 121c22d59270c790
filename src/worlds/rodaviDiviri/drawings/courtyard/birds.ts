/*
 * Draws the four birds and works out how they move. Each bird's main motion carries the whole
 * body, while wings, tail or feet turn inside it about their own pivots, so the movements add up.
 * Parrot and pigeon share one wing piece and its beat, which runs on the same progress u as their
 * hop or ascent. The main motions begin and end in the drawn pose, so these birds come to rest
 * where they started; the duck's crossing is left to seaTrip.
 */
import { beats, between, cap, wave } from '../../rig/curves';
import { move, scaleAt, turn, type Motions } from '../../rig/motions';
import { moving, seaTrip, shift, swing, turnsRound } from '../../rig/moving';
import { P } from '../../rig/palette';
import { line, oval, ovalOutline, path, sheet } from '../../rig/paper';
import { eye, groundShadow, ripple, seeds } from '../../rig/pieces';
import { waterLine } from '../water';

/**
 * The pivot 65, 65 is fixed for both birds, so an outline passed in needs its shoulder near that
 * point, or the wing will swing loose from the body.
 */
const wing = (outline: string, colour: string, feathers: string, edge: string) => moving('flight-wing', [65, 65], sheet(outline, colour, 0.7) + line(feathers, edge, 1.6));

/** He hops forward with open wings and settles on his twig again. */
export const parrot = () =>
  line('M24 98Q60 92 98 99', P.brown, 4.4) +
  line('M84 97Q92 92 97 86', P.brown, 2.6) +
  moving(
    'parakeet-hop',
    [],
    swing([41, 71], -11, 2, sheet('M44 68Q28 84 12 102Q20 104 28 97Q42 86 54 78Z', P.teal, 0.6) + line('M41 77L22 97', P.mint, 1.6)) +
      swing([51, 85], 16, 2, line('M56 84L55 94M63 85L63 95M52 95L59 95M60 96L67 95.6', P.shade, 2.2)) +
      sheet('M38 70Q42 48 58 40Q60 24 76 23Q90 24 91 37Q91 45 85 50Q86 72 70 83Q54 90 44 84Q36 79 38 70Z', P.leaf) +
      path('M60 42Q72 49 86 48L84 53Q70 54 58.4 46.4Z', P.rose) +
      path('M68 83Q60 74 68 60Q78 54 84 58Q84 74 68 83Z', P.mint) +
      sheet('M86 31Q97 30 98 40Q97 46 92 48Q92 42 86 41Z', P.coral, 0.5) +
      eye(79, 34, 2.4) +
      wing('M66 56Q52 56 42 68Q36 78 32 90Q46 88 58 80Q70 72 66 56Z', P.teal, 'M58 64Q46 72 38 84M62 68Q54 78 44 84', P.mint),
  );

/** A pigeon off the roof: up with clapping wings, and down again. */
export const pigeon = () =>
  groundShadow(58, 106, 22) +
  moving(
    'pigeon-ascent',
    [57, 70],
    sheet('M44 74Q26 78 10 84Q10 92 20 92Q36 92 50 86Z', P.shade, 0.6) +
      line('M54 90L53 102M65 90L65 102M48 103L56 102.6M60 103L68 102.6', P.coral, 2.6) +
      sheet('M36 74Q42 56 60 52Q64 38 76 36Q90 37 90 50Q89 57 85 62Q88 80 72 89Q56 96 42 88Q34 82 36 74Z', P.metal) +
      path('M62 53Q74 62 88 58Q87 66 84 70Q70 72 59 60Z', P.leaf) +
      path('M60 59Q72 70 84 68Q84 71 82 73Q68 73 58.6 64Z', P.lilac) +
      path('M88 46L99 50.4L88.6 53.6Z', P.shade) +
      oval(88.6, 46.4, 2.6, 1.8, P.cream) +
      eye(80, 46, 2.3) +
      wing('M68 62Q52 60 40 70Q32 78 24 90Q40 92 54 86Q70 78 68 62Z', '#8fb0b4', 'M56 70Q44 76 34 86M60 76Q52 84 42 88', P.shade),
  );

const henBody = '#fbe9c4';

/** Three quick pecks at three grains, and an egg has rolled out into the straw. */
export const hen = () =>
  groundShadow(54, 106, 28) +
  seeds([[99, 103], [105, 105], [111, 102.6]], P.gold, 1.9) +
  shift(-19, 4, sheet(ovalOutline(50, 83, 6.6, 8), '#eec39c', 0.5) + oval(48, 79.6, 1.6, 2.4, P.milk)) + sheet('M16 90Q32 95 51 89L48 104Q34 108 21 105Z', P.cream, 0.5) + line('M19 95L38 99M26 104L46 95M33 94L47 101M22 101L34 104', P.gold, 1.6) +
  line('M50 90L49 103M62 90L62 103M43 104.4L54 104M56 104.4L67 104', P.gold, 3) +
  moving(
    'hen-peck',
    [53, 83],
    sheet('M32 60Q18 54 14 38Q8 46 12 60Q10 64 16 74Q24 82 34 78Z', P.cream, 0.6) +
      sheet('M26 66Q32 56 46 60Q60 60 66 44Q70 30 81 31Q91 33 91 44Q92 74 78 88Q58 100 38 90Q24 82 26 66Z', henBody) +
      path('M70 32Q66 22 73 23Q75 15 80 21Q86 15 87 23Q93 23 89 34Q80 29 70 32Z', P.red) +
      path('M90 40L102 45L90.6 49.4Z', P.mango) +
      sheet('M89 49Q96 52 92 60Q86 60 86 51Z', P.red, 0.4) +
      eye(82.6, 41, 2.4) +
      swing([60, 68], -9, 2, sheet('M60 62Q44 60 36 70Q38 84 54 84Q68 80 60 62Z', P.earth, 0.7) + line('M54 68Q46 70 42 76M57 73Q51 76 48 80', P.tan, 1.7)),
  );

/** Paddling under the water line, she sails across the pond. */
export const duck = () =>
  seaTrip(
    25,
    turnsRound(
      moving('duck-stroke', [50, 88, 0], path('M48 86L46 97Q44 102 51 102Q57 102 54 97L53 86Z', P.gold)) +
        moving('duck-stroke', [62, 88, 3.1416], path('M60 86L58 97Q56 102 63 102Q69 102 66 97L65 86Z', P.gold)) +
        sheet('M14 62Q22 66 34 66Q50 66 60 62Q62 54 62 46Q61 30 76 28Q91 29 91 44Q90 52 84 57Q90 78 76 88Q52 96 30 88Q16 80 14 62Z', P.mint) +
        path('M62 50Q72 58 86 54L84 58Q72 63 61.4 57Z', P.white) +
        path('M89 40Q101 39 107 44Q107 49 100 50Q92 51 88.6 48Z', P.gold) +
        line('M91 46Q99 46.6 105 45.4', P.earth, 1) +
        eye(80.4, 40, 2.5) +
        swing([56, 66], -28, 2, sheet('M58 64Q42 60 28 68Q28 82 46 84Q62 82 58 64Z', P.teal, 0.7) + line('M50 70Q40 70 34 74M54 75Q46 78 40 79', P.mint, 1.8)),
    ),
  ) +
  waterLine(91, 25) +
  ripple(94, 92);

/** How strongly a wing beats: three strokes between rising and settling. */
function beating(u: number) {
  // The arc covers the time of the strokes, from u = 0.045 to 0.89; the sine below turns it into
  // three full strokes that end at zero.
  const arc = between(u, 0.045, 0.89);
  // Strength fades the beat in at the start and out towards the end, so the wing leaves its folded
  // pose and returns to it without a jerk.
  const strength = between(u, 0.005, 0.14) * (1 - between(u, 0.74, 0.98));
  const stroke = Math.sin(6 * Math.PI * arc);
  // At full strength a stroke of 1 gives 55 degrees and a spread of 1, while a stroke of -1 gives
  // -55 degrees and a spread of 0. The wing is thus largest at one end of its beat and back to its
  // drawn size at the other.
  return { turned: 55 * stroke * strength, spread: (0.5 + 0.5 * stroke) * strength };
}

/**
 * The lists given to beats are pairs of a moment and a value. The hen's reads 1 at 0.15, 1 at 0.4
 * and 0.78 at 0.71: two pecks of 38 degrees and a shallower one of about 30. The duck's feet get
 * phases half a turn apart, so one pushes while the other comes forward, and the second sine
 * brings both to rest at the ends.
 */
export const birdMotions: Motions = {
  'flight-wing': ({ u }, [x = 0, y = 0]) => {
    const { turned, spread } = beating(u);
    // With a spread of 1 the wing grows to 1.27 by 1.44 about its shoulder; with 0 it keeps its
    // drawn size.
    return { transform: `${turn(turned, x, y)} ${scaleAt(x, y, 1 + 0.27 * spread, 1 + 0.44 * spread)}` };
  },
  'parakeet-hop': ({ u }) => {
    // The hop itself fills only this stretch of the action; the wing goes on beating after the
    // landing, until its arc ends at 0.89.
    const t = between(u, 0.14, 0.54);
    // Both terms are zero at t = 0 and t = 1, so he lands exactly on the twig. Halfway he is 40 *
    // 0.5 * 0.5 = 10 units forward and 15 up.
    return { transform: `${move(40 * t * (1 - t), -15 * Math.sin(Math.PI * t))} ${turn(-7 * wave(u, 1.2), 61, 85)}` };
  },
  'pigeon-ascent': ({ u }, [x = 0, y = 0]) => {
    // The dip to -0.1 is a crouch before take-off: the bird sinks 2.2 units and moves 1.2 back.
    // The top, 12 across and 22 up, comes at 0.45, and from 0.89 on she stands on the ground
    // again.
    const high = beats(u, [0, 0, 0.1, -0.1, 0.21, 0.26, 0.45, 1, 0.67, 0.88, 0.89, 0, 1, 0]);
    return { transform: `${move(12 * high, -22 * high)} ${turn(-8 * high, x, y)}` };
  },
  'hen-peck': ({ u }, [x = 0, y = 0]) => ({
    transform: turn(38 * beats(u, [0, 0, 0.15, 1, 0.25, 0.1, 0.4, 1, 0.56, 0.05, 0.71, 0.78, 0.84, 0, 1, 0]), x, y),
  }),
  'duck-stroke': ({ u }, [x = 0, y = 0, phase = 0]) => ({ transform: turn(34 * Math.sin(6 * Math.PI * u + phase) * Math.sin(Math.PI * cap(u)), x, y) }),
};
