/*
 * Draws a jellyfish in layers: halo, arms, bell, then face, with electric bolts on top for one
 * variant. The act method turns bump into inflate, open and glow, and also lifts the creature
 * directly. The bell outline is a constant whose scalloped hem is repeated in the shading, so the
 * two edges match.
 */
import { rgba, shade } from '../../rules/colours';
import { TAU } from '../../rules/numbers';
import type { Kind } from '../creature';
import { E, O, blush, eye, halo, line, shape, smile, stroke, turned } from '../drawing';

/**
 * Seven scallops, each 4 wide, cover the 28 units from 14 back to -14.
 */
const bell = `M-14 1.4C-15 -17.6 15 -17.6 14 1.4${'q-2 3.6 -4 0'.repeat(7)}Z`;

/** Proud: it puffs itself up like a balloon. */
export const jelly: Kind = {
  anchor: 'center',
  w: 32,
  h: 44,
  cy: 6,
  lasts: 2,
  draw(surface, { variant, c: { body, accent = body, glow: light = body } }, pose) {
    const { t, inflate = 0, glow = 0, open = 0 } = pose;
    halo(surface, light, 0, -3, 24 + 8 * glow, 0.35 + 0.4 * glow);
    // Scaling comes after the halo, so inflating enlarges the body but not the light around it.
    surface.scale(1 + 0.25 * inflate, 1 + 0.2 * inflate);
    // Its shaded side lets it stand out from clouds of its own colour.
    const shaded = shade(body, -0.2);
    for (const [aside, colour] of [[0.9, rgba(shaded, 0.85)], [0, rgba(accent, 0.85)]] as const) {
      stroke(surface, colour, 2.8);
      surface.beginPath();
      for (let arm = 0; arm < 5; arm += 1) {
        const x = 4.6 * (arm - 2);
        let [lastX, lastY] = [x + aside, 2];
        surface.moveTo(lastX, 0);
        for (let joint = 1; joint <= 5; joint += 1) {
          const [nextX, nextY] = [x * (1 + 0.04 * joint) + Math.sin(3 * t + arm + 0.9 * joint) * 2.2 + aside, (arm % 2 ? 3.8 : 4.4) * joint];
          // Each joint serves as a control point and each curve ends halfway to the next, which
          // keeps the arm smooth without corners. The phase shift per joint makes the wave travel
          // along it.
          surface.quadraticCurveTo(lastX, lastY, (lastX + nextX) / 2, (lastY + nextY) / 2);
          [lastX, lastY] = [nextX, nextY];
        }
      }
      surface.stroke();
    }
    surface.save();
    surface.translate(0.9, 0.8);
    shape(surface, shaded, bell);
    surface.restore();
    shape(surface, rgba(body, 0.95), bell);
    shape(surface, rgba(shade(body, -0.18), 0.85), `M-14 1.4C-14 -2 -13.4 -3.4 -13 -4.4C-8 -1 8 -1 13 -4.4C13.6 -3 14 -1 14 1.4${'q-2 3.6 -4 0'.repeat(7)}Z`);
    E(surface, rgba('#ffffff', 0.7), -6.4, -9.6, 3.6, 2, -0.6);
    O(surface, accent, 4.6, -10.4, 1.5);
    O(surface, accent, 8.4, -7.4, 1.1);
    for (const side of [-1, 1]) {
      eye(surface, 4.6 * side, -3.4, 2.3, pose);
      blush(surface, 8.4 * side, -0.8, 2.1);
    }
    smile(surface, 0, -0.8, 6, open);
    if (variant !== 'zap' || glow <= 0.2) return;
    for (let bolt = 0; bolt < 3; bolt += 1) {
      turned(surface, 0, -3, 7 * t + (bolt * TAU) / 3, () => line(surface, rgba('#fff3a6', glow), 1.8, 'M17 -4L21 -1L18 1L22.5 5'));
    }
  },
  act(creature, { rp, bump, seconds, reacting }) {
    const { st, spec } = creature;
    st.inflate = bump;
    st.open = 2 * bump;
    // The zap variant flickers while reacting, with roughly nine and a half flashes as progress
    // goes from 0 to 1. Otherwise glow follows bump.
    st.glow = spec.variant === 'zap' && reacting ? Math.abs(Math.sin(30 * rp)) : bump;
    creature.y -= 40 * bump * seconds;
  },
};
