/*
 * Paints a small glowing star with a face, as a winged sprite or as a wisp with a tail. Halo, rays
 * and star size grow with `glow`, which `act` sets to the current bump, while twinkle and flutter
 * run on the clock. `act` also lets the creature rise as it shines.
 */
import { rgba, shade } from '../../rules/colours';
import { TAU } from '../../rules/numbers';
import type { Kind } from '../creature';
import { E, O, blush, eye, halo, smile, sparkleStar, stroke, turned } from '../drawing';

/** A little light that shines for whoever greets it. */
export const sprite: Kind = {
  anchor: 'center',
  w: 26,
  h: 26,
  lasts: 1.6,
  // The palette's `glow` is a colour and the pose's `glow` a strength, so the colour is renamed to
  // `light` to keep both in reach.
  draw(surface, { variant, c: { body, accent = body, glow: light = body } }, pose) {
    const { t, seed = 0, glow = 0 } = pose;
    const wisp = variant === 'wisp';
    // Stays between 0.5 and 1, so the star dims but doesn't go out.
    const twinkle = 0.75 + 0.25 * Math.sin(5 * t + seed);
    halo(surface, light, 0, 0, 15 + 10 * glow, 0.75);
    if (glow > 0.1) {
      stroke(surface, rgba(accent, glow), 1.2);
      surface.beginPath();
      for (let ray = 0; ray < 8; ray += 1) {
        // Eight rays stand evenly apart, and adding `t` turns the whole wheel slowly. They start
        // at 11 and end at 15 + 8 * glow, so at 23 in full glow.
        const angle = t + (ray * TAU) / 8;
        const [from, to] = [11, 11 + 4 + 8 * glow];
        surface.moveTo(from * Math.cos(angle), from * Math.sin(angle));
        surface.lineTo(to * Math.cos(angle), to * Math.sin(angle));
      }
      surface.stroke();
    }
    if (wisp) {
      // Swish moves the tail's tip and the control points near it, but not the two ends at y = 3,
      // so the tail stays attached.
      const swish = 3 * Math.sin(3 * t + seed);
      surface.fillStyle = shade(accent, -0.2);
      surface.beginPath();
      surface.moveTo(-5.4, 3);
      surface.bezierCurveTo(-6, 10, -2 + swish, 17, 7 + swish, 14.6);
      surface.bezierCurveTo(1.6 + swish, 14, 4, 9, 5.4, 3);
      surface.fill();
    } else for (const side of [-1, 1]) turned(surface, 3 * side, -1, side * 0.35 * Math.sin(14 * t), () => E(surface, rgba(accent, 0.85), 6 * side, -2.6, 5.4, 2.9, -0.45 * side));
    // Without a glow a sprite's star reaches from 10.65 to 12.9 as it twinkles. Full glow adds 4.
    const reach = (wisp ? 7 : 9) * (0.6 + 0.5 * twinkle) + 4 * glow + 3;
    sparkleStar(surface, body, 0, 0, reach);
    if (!wisp) sparkleStar(surface, accent, 0, 0, reach * 0.8);
    // This disc is slightly larger than the next and shifted by (0.4, 0.5), which leaves a shaded
    // edge at the lower right.
    O(surface, wisp ? shade(accent, -0.2) : accent, 0.4, 0.5, wisp ? 7.1 : 5.7);
    O(surface, body, 0, 0, wisp ? 6.5 : 5.2);
    for (const side of [-1, 1]) {
      eye(surface, 2.2 * side, -0.8, 1.3, pose);
      blush(surface, 3.6 * side, 1.2, 1.1);
    }
    smile(surface, 0, 1.4, 3.3);
  },
  act(creature, { bump, seconds }) {
    creature.st.glow = bump;
    creature.y -= 40 * bump * seconds;
  },
};
