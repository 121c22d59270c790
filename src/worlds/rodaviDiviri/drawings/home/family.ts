/*
 * Draws the mother, the child and the baby on shared body parts from people, each with an action
 * of its own. Her arms are in the same wob group as the rolling pin, so the hands stay on it, and
 * the group is painted over the roti that press flattens. Only the child's clapping needs a
 * function here; the others use the ready movements of the rig.
 */
import { cap, smooth } from '../../rig/curves';
import { move, turn, type Motions } from '../../rig/motions';
import { moving, press, swing, wob } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, line, ovalOutline, path, rect, rectOutline, sheet } from '../../rig/paper';
import { groundShadow, seeds } from '../../rig/pieces';
import { arm, foldedLegs, standingLegs, upperBody } from '../people';

/** She rolls a roti on the low table, and it grows round and thin. */
export const amma = () =>
  groundShadow(62, 107, 40) +
  standingLegs('amma') +
  sheet('M47 78L44 103Q58 106 71 103L70 78Z', P.teal, 0.6) +
  upperBody({
    person: 'amma',
    over: path('M46 58Q56 64 70 84L60 86Q50 76 45.6 70Z', P.leaf) + line('M48 58Q58 65 71 83', P.mango, 1.8),
    arms: '',
  }) +
  sheet('M62 88L116 87.4L114 94L64 94.4Z', P.earth) +
  rect(68, 93, 5, 13, P.brown, 1) +
  rect(105, 93, 5, 13, P.brown, 1) +
  press([88, 85], 1.57, 0.76, sheet(ovalOutline(88, 85, 11, 4), P.mango, 0.5) + seeds([[84, 84], [90, 86], [93, 83.6]], P.gold)) +
  wob(
    4,
    1,
    2.5,
    sheet(rectOutline(74, 74, 29, 6.6, 3.2), P.tan, 0.7) + line('M69 77.4L74 77.4M103 77.4L109 77.4', P.brown, 3.4) + arm('amma', P.coral, [[48, 60], [58, 78], [73, 75]]) + arm('amma', P.coral, [[70, 60], [84, 66], [98, 74]]),
  );

/**
 * Both arms use the one clap motion, and the third anchor number is the direction: 1 sends the
 * left arm to the right, -1 sends the other to meet it.
 */
export const child = () =>
  groundShadow(60, 107, 22) +
  standingLegs('child') +
  upperBody({
    person: 'child',
    over: dot(59, 68, 5, P.coral) + dot(59, 68, 2, P.milk),
    arms: moving('clap', [46, 59, 1], arm('child', P.mango, [[46, 60], [37, 71], [47, 70]])) + moving('clap', [68, 59, -1], arm('child', P.mango, [[71, 60], [81, 71], [71, 70]])),
  });

/**
 * The rattle shares a swing with the arm that holds it and is painted first, so the hand covers
 * the stick. The two arms have angles of opposite sign.
 */
export const baby = () =>
  groundShadow(60, 107, 28) +
  foldedLegs('baby') +
  upperBody({
    person: 'baby',
    over: path('M52 53Q59 62 67 53L65 64Q59 68 53.6 64Z', P.milk),
    arms:
      swing([47, 60], 14, 3, arm('baby', P.mint, [[47, 60], [39, 70], [36, 79]])) +
      swing([68, 61], -32, 3, line('M87 62L91 50', P.leaf, 3) + sheet(ovalOutline(93, 42, 8, 8), P.coral, 0.6) + line('M85.6 43.6Q93 47 100.4 43', P.mango, 2.4) + arm('baby', P.mint, [[70, 61], [80, 68], [87, 62]])),
  });

/**
 * Moments of contact, 0.33 apart. Each clap reaches 0.12 to either side, so the hands part fully
 * in between.
 */
const claps = [0.1, 0.43, 0.76];

export const familyMotions: Motions = {
  /** Hands that meet three times. */
  clap: ({ u }, [x = 0, y = 0, side = 1]) => {
    // Time runs faster than u, so the last clap falls at about u 0.68 and the hands are still from
    // about 0.79.
    const time = cap(1.12 * u);
    const near = Math.min(...claps.map((clap) => Math.abs(time - clap)));
    const together = near < 0.12 ? 1 - smooth(near / 0.12) : 0;
    // The hands are drawn at x 47 and 71; moving 10 each leaves 4 between them, and the small turn
    // about the shoulder takes off a little more.
    return { transform: `${move(side * 10 * together, -2 * together)} ${turn(-side * 4 * together, x, y)}` };
  },
};

