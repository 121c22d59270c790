/*
 * Draws a beetle in its variants and moves it when it is greeted. `bug` paints the animal itself;
 * `draw` first places it, turned round behind a ball or shifted to make room for a magnet. `act`
 * prepares what `draw` reads: the roll for the ball, or the sparks and open wings for the others.
 */
import type { Surface } from '../../../../lib/page/pathArt';
import type { CreatureSpec } from '../../land/creatures';
import { rgba, shade } from '../../rules/colours';
import { TAU } from '../../rules/numbers';
import type { Kind, Pose } from '../creature';
import { E, O, eye, limb, line, smile, sparkleStar, stroke, turned } from '../drawing';

function bug(surface: Surface, { variant, c: { body, accent = body, shine = body } }: CreatureSpec, pose: Pose) {
  const { t, moving, open = 0 } = pose;
  const step = moving ? Math.sin(16 * t) : 0;
  stroke(surface, shade(body, -0.25), 1.9);
  // The middle leg swings against the outer two. Standing still, `step` is 0 and the feet rest 1.4
  // to the side of where the legs begin, forwards for the front leg and backwards for the others.
  for (const [x, swing] of [[-5, 1], [0, -1], [5, 1]] as const) limb(surface, x, -4, x - 1 + swing * step, -3, x + 1.4 * swing * step + (x > 0 ? 1.4 : -1.4), -0.9);
  stroke(surface, shade(body, -0.1), 1.1);
  limb(surface, 11, -9, 12.6, -12.4, 15.4, -13);
  limb(surface, 9.6, -9.4, 10, -13, 12, -14.6);
  O(surface, accent, 15.6, -13, 1.1);
  O(surface, accent, 12.2, -14.8, 1.1);
  E(surface, shade(body, 0.12), 10, -6.4, 4.8, 4.4);
  O(surface, '#fff8ee', 11.4, -7.4, 2.4);
  eye(surface, 11.6, -7.4, 1.8, pose);
  smile(surface, 12, -4.4, 3);
  // Painted before the shell, so the wings come out from under it. The first opens to 0.6 and the
  // second to 1.1 radians, which spreads them apart.
  if (open) {
    turned(surface, 3, -10, 0.6 * open, () => E(surface, rgba('#f4fbff', 0.85), -8, -2, 9, 3.4, 0.1));
    turned(surface, 3, -10, 1.1 * open, () => E(surface, rgba('#f4fbff', 0.7), -8, -2, 8, 3, 0.1));
  }
  E(surface, body, -0.6, -7.4, 9.2, 6);
  if (variant !== 'ball' && variant !== 'magnet') line(surface, accent, 2, 'M-4 -12C-5 -9 -5 -6 -4 -2.6');
  line(surface, shade(body, -0.22), 0.9, 'M-9.4 -6.6C-4 -8.4 2 -8.4 7.6 -6.4');
  E(surface, variant === 'magnet' ? shine : shade(body, 0.3), -3.6, -10.6, 3.8, 1.3, -0.25);
}

/** Strong: it pushes its ball backwards with its hind legs, standing on its head. The other one sparks at its magnet. */
export const beetle: Kind = {
  anchor: 'feet',
  w: 30,
  h: 18,
  lasts: 2,
  draw(surface, spec, pose) {
    const { t, f, spark = 0, roll = 0 } = pose;
    const { variant, c } = spec;
    if (variant === 'ball') {
      surface.translate(1.6, 0);
      const ball = c.ball ?? c.body;
      // A creature looking left is drawn mirrored, which would also reverse the turn. Multiplying
      // by `f` cancels that: a roll of -2 is drawn as 2 and appears as -2 again. The spots turn
      // with the ball, while the shine below stays where it is.
      turned(surface, 8, -8.5, roll * f, () => {
        O(surface, ball, 0, 0, 8.5);
        for (const [x, y, size] of [[-3.4, -2.6, 1.7], [3.6, -1.2, 1.3], [-0.6, 4.2, 1.6]] as const) O(surface, shade(ball, -0.18), x, y, size);
      });
      E(surface, rgba('#ffffff', 0.2), 5, -12.6, 3, 1.6, -0.6);
      surface.translate(-5.6, -3.4);
      surface.rotate(-0.45);
      // The negative width faces the beetle away from the ball, so it pushes backwards; the tilt
      // before it lifts the hind end.
      surface.scale(-0.88, 0.88);
      bug(surface, spec, pose);
      return;
    }
    if (variant === 'magnet') surface.translate(-6.5, 0);
    bug(surface, spec, pose);
    if (variant !== 'magnet') return;
    const red = c.accent ?? c.body;
    // The magnet always sways a little, by 0.12 radians, and twice as far at full spark.
    turned(surface, 20.4, -5, 0.12 * Math.sin(5 * t) * (1 + spark), () => {
      line(surface, red, 2.8, 'M2.4 -3.4H0A3.4 3.4 0 0 0 0 3.4H2.4');
      line(surface, c.shine ?? '#ffffff', 2.8, 'M2.8 -3.4H3.4M2.8 3.4H3.4');
    });
    if (!spark) return;
    for (let flash = 0; flash < 4; flash += 1) {
      // Four sparks a quarter turn apart circle the magnet at a distance of 8.
      const angle = 6 * t + (flash * TAU) / 4;
      sparkleStar(surface, '#ffe27a', 21 + 8 * Math.cos(angle), -5 + 8 * Math.sin(angle), 1 + 2.6 * spark);
    }
  },
  act(creature, { rp, bump, seconds, reacting }) {
    const { st, spec, f } = creature;
    if (spec.variant !== 'ball') {
      // Over the whole answer the angle runs through 20 radians, so the sparks swell about six
      // times.
      if (reacting) st.spark = Math.abs(Math.sin(20 * rp));
      st.open = bump;
      return;
    }
    // Radians a second: 3 when walking, 8 when answering on the spot, and 9 + 8 = 17 when doing
    // both. A step of 0.1 seconds then adds 1.7, or takes it away when looking left.
    creature.roll += f * seconds * ((st.moving ? (reacting ? 9 : 3) : 0) + (reacting ? 8 : 0));
    // Set again in each answering frame, so half a second of hurry is left when the answer ends.
    if (reacting) creature.boost = 0.5;
    st.roll = creature.roll;
  },
};
