/*
 * Draws a crab whose legs, claws and eyes are mirrored by a side factor of -1 or 1. The act method
 * turns reaction progress into a pulsing snap value, which draw uses both to swing the arms and to
 * work the claws. Limbs are painted before the body so that it covers their roots.
 */
import type { Surface } from '../../../../lib/page/pathArt';
import { shade } from '../../rules/colours';
import type { Kind } from '../creature';
import { E, O, blush, eye, limb, smile, stroke, turned } from '../drawing';

/** A round claw that opens upwards. */
function claw(surface: Surface, colour: string, inside: string, gape: number) {
  surface.fillStyle = inside;
  surface.beginPath();
  surface.arc(0, -5, 5.2, 0, 2 * Math.PI);
  surface.fill();
  surface.fillStyle = colour;
  surface.beginPath();
  surface.moveTo(0, -3.4);
  // The arc leaves out a wedge around straight up, and gape is half its angle, so 0.42 opens about
  // 48 degrees. The inside colour shows through the gap.
  surface.arc(0, -5, 6.6, -Math.PI / 2 + gape, 1.5 * Math.PI - gape);
  surface.fill();
}

/** Musical: it dances with both claws in the air. */
export const crab: Kind = {
  anchor: 'feet',
  w: 42,
  h: 30,
  lasts: 1.6,
  draw(surface, { c: { body, belly = body, accent = body } }, pose) {
    const { t, moving, snap = 0 } = pose;
    const dark = shade(body, -0.16);
    for (const side of [-1, 1]) {
      stroke(surface, dark, 2.8);
      for (let leg = 0; leg < 3; leg += 1) {
        // The floor of 0 means a foot can rise but not sink below its resting height. The leg and
        // side offsets keep the feet out of step.
        const lift = moving ? Math.max(0, 2.4 * Math.sin(14 * t + leg * 2.1 + side)) : 0;
        limb(surface, side * (7 + leg), -8, side * (13 + 2.6 * leg), -13 + 1.6 * leg - lift, side * (11 + 3.4 * leg), -1.4 - lift);
      }
      turned(surface, 10 * side, -12, side * (0.75 - (0.4 + 0.9 * snap) * 0.5), () => {
        stroke(surface, dark, 3.6);
        limb(surface, 0, 0, 3 * side, -4, 0, -8);
        surface.translate(0, -7);
        // With snap at 1 the gape swings between 0.10 and 0.74, so the wedge never closes or turns
        // negative.
        claw(surface, body, belly, 0.42 + (snap ? 0.32 * snap * Math.sin(10 * t * Math.PI) : 0));
      });
      stroke(surface, body, 2.4);
      limb(surface, 4 * side, -15, 4.2 * side, -18, 4.6 * side, -20);
    }
    E(surface, body, 0, -10.5, 13.4, 8.6);
    E(surface, shade(body, 0.16), -4, -15, 6, 2.2, -0.2);
    E(surface, belly, 0, -6, 9.4, 3.6);
    for (const side of [-1, 1]) {
      O(surface, accent, 9.4 * side, -13, 1.4);
      O(surface, shade(body, 0.1), 4.6 * side, -21, 3.6);
      eye(surface, 4.6 * side, -21, 2.6, pose);
      blush(surface, 7.4 * side, -9.6, 2.2);
    }
    smile(surface, 0, -9.4, 7.5);
  },
  act({ st }, { rp }) {
    // Progress from 0 to 1 gives five pulses, peaking at 0.1, 0.3 and so on, and ends back at 0.
    st.snap = Math.abs(Math.sin(5 * Math.PI * rp));
  },
};
