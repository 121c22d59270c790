/*
 * Paints a gliding ray as layers, from tail and far wing through the body to the near wing and the
 * face. Wing beat and tail wave come from the clock `t`, so they go on without a reaction. `act`
 * adds the trick on top, a turn through `spin` and a lift through `y`.
 */
import { shade } from '../../rules/colours';
import { TAU, easeIO } from '../../rules/numbers';
import type { Kind } from '../creature';
import { E, O, blush, eye, limb, smile, stroke } from '../drawing';

/** A pilot: it flies a slow roll. */
export const ray: Kind = {
  anchor: 'center',
  w: 44,
  h: 34,
  lasts: 2.2,
  draw(surface, { c: { body, belly = body, accent = body } }, pose) {
    const { t, seed = 0 } = pose;
    // The beat swings between -6 and 6, and `seed` shifts its phase, so rays with different seeds
    // don't beat in step.
    const beat = 6 * Math.sin(2.4 * t + seed);
    stroke(surface, shade(body, -0.1), 2.2);
    surface.beginPath();
    surface.moveTo(-10, 0);
    // Each point further back lags by another 1 in phase and the root stays at (-10, 0), so the
    // wave seems to run along the tail.
    surface.bezierCurveTo(-15, -2 + 3 * Math.sin(3 * t), -19, 4 + 3 * Math.sin(3 * t + 1), -25, 1 + 4 * Math.sin(3 * t + 2));
    surface.stroke();
    // Both ends of the wing's root stay fixed on the body line and the curves bend with `tipY`, so
    // moving the tip is enough to beat the wing.
    const wing = (colour: string, tipX: number, tipY: number) => {
      surface.fillStyle = colour;
      surface.beginPath();
      surface.moveTo(13, 0);
      surface.quadraticCurveTo(8, 0.55 * tipY, tipX, tipY);
      surface.quadraticCurveTo(-8, 0.35 * tipY, -12, 0);
      surface.fill();
    };
    // The tips move apart and together: a beat of 6 puts them at -21 and 21, a beat of -6 at -9
    // and 9. This wing comes before the body, which hides its root.
    wing(shade(body, -0.18), -3, -15 - beat);
    E(surface, body, 2, 0, 14.4, 6.6);
    E(surface, belly, 5, 2.8, 10, 3.2);
    wing(body, -8, 15 + beat);
    wing(shade(body, 0.12), -7, 8.6 + 0.7 * beat);
    stroke(surface, shade(body, -0.1), 3.2);
    limb(surface, 12, -4.2, 16.4, -7.6, 18.6, -5);
    limb(surface, 12.4, 3.6, 17, 6.6, 19.2, 3.6);
    for (const [x, y, size] of [[-6, -2, 1.3], [-1.6, -3.4, 1.6], [3, -4, 1.2]] as const) O(surface, accent, x, y, size);
    E(surface, shade(body, 0.2), 10.6, -1.4, 5, 4.2);
    eye(surface, 11.2, -3.2, 2.1, pose);
    blush(surface, 8.4, 0.4, 1.8);
    smile(surface, 13, 0.4, 4.8);
  },
  act(creature, { rp, bump, seconds }) {
    creature.spin = easeIO(rp) * TAU;
    // The lift is a speed, 60 units a second at a bump of 1. Multiplying by `seconds` keeps it the
    // same at any frame rate.
    creature.y -= 60 * bump * seconds;
  },
};
