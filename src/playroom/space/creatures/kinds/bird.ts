/*
 * Draws three winged creatures that share one painter signature and one wing beat. The draw method
 * looks up the variant's rate and painter in a table, turns the pose's clock into a beat with a
 * sine, and passes that beat on. The act method writes glow and flapAmp into the creature's state,
 * and drawing takes fields of the same names from the pose. Only the glider spins and only the
 * moth sheds sparks.
 */
import type { Surface } from '../../../../lib/page/pathArt';
import type { Palette } from '../../land/creatures';
import { rgba, shade } from '../../rules/colours';
import { TAU, easeIO } from '../../rules/numbers';
import type { Kind, Pose } from '../creature';
import { E, O, blush, eye, halo, limb, line, shape, smile, stroke, turned } from '../drawing';

type Fly = (surface: Surface, colours: Palette, pose: Pose, beat: number) => void;

const owl: Fly = (surface, { body, belly = body, accent = body }, pose, beat) => {
  const { glow = 0 } = pose;
  if (glow) halo(surface, accent, 0, 0, 1.4 * (18 + 10 * glow), 0.8 * glow);
  for (const side of [-1, 1]) {
    // Multiplying by side mirrors the angle, while the two path strings mirror the outline. A beat
    // of 1 gives 0.85 radians and a beat of -1 gives -0.15.
    turned(surface, 9 * side, -4, side * (0.35 + 0.5 * beat), () => {
      shape(surface, shade(body, -0.14), side < 0 ? 'M2 -3C-7 -6 -13 -3 -15 4C-11 4 -11 7 -8 7C-6 10 -2 9 1 7Z' : 'M-2 -3C7 -6 13 -3 15 4C11 4 11 7 8 7C6 10 2 9 -1 7Z');
    });
  }
  shape(surface, shade(body, -0.1), 'M-9.6 -6C-11.6 -11 -11 -15 -10 -17C-6.6 -15.6 -4 -13.6 -2 -11Z');
  shape(surface, shade(body, -0.1), 'M9.6 -6C11.6 -11 11 -15 10 -17C6.6 -15.6 4 -13.6 2 -11Z');
  E(surface, body, 0, 0, 12, 13.4);
  E(surface, belly, 0, 6, 8, 7);
  line(surface, shade(body, 0.2), 1.4, 'M-4.4 4.6Q-3 6.4 -1.6 4.6M1.6 4.6Q3 6.4 4.4 4.6M-1.4 8Q0 9.8 1.4 8');
  for (const side of [-1, 1]) {
    O(surface, belly, 4.7 * side, -4, 5.2);
    stroke(surface, glow ? shade(accent, 0.5 * glow) : accent, 1.1 + 0.7 * glow);
    surface.beginPath();
    surface.arc(4.7 * side, -4, 4.1, 0, TAU);
    surface.stroke();
    eye(surface, 4.7 * side, -4, 2.9, pose);
  }
  shape(surface, '#e9b15d', 'M-2 -2C-1 -3 1 -3 2 -2C1.6 0 0.8 1.4 0 2.2C-0.8 1.4 -1.6 0 -2 -2Z');
  for (const side of [-1, 1]) blush(surface, 8.4 * side, 1, 2);
};

const glider: Fly = (surface, { body, belly = body, accent = body }, pose, beat) => {
  // A negative lift raises the wing, because canvas y grows downwards, and the tip sits at 1.1
  // times lift. The root points stay fixed, so the wing bends from the body instead of sliding.
  // Passing under adds a smaller inner panel that follows the same lift.
  const wing = (colour: string, lift: number, under?: string) => {
    surface.fillStyle = colour;
    surface.beginPath();
    surface.moveTo(7, -1);
    surface.quadraticCurveTo(2, lift, -15, 1.1 * lift);
    surface.quadraticCurveTo(-9, 0.35 * lift, -7, 1);
    surface.fill();
    if (!under) return;
    surface.fillStyle = under;
    surface.beginPath();
    surface.moveTo(3, 0);
    surface.quadraticCurveTo(-1, 0.66 * lift, -12, 0.96 * lift);
    surface.quadraticCurveTo(-8, 0.35 * lift, -6, 1);
    surface.fill();
  };
  wing(shade(body, -0.18), -14 - 5 * beat);
  shape(surface, accent, 'M-8 -1C-14 -4 -19 -5 -21 -4C-19.6 -2 -20 -1 -18 0C-20 2 -19 3.4 -17.6 4.4C-14 4 -10 3 -7 2Z');
  E(surface, body, 0, 1, 12, 5.2, -0.08);
  E(surface, belly, 2.6, 3.4, 8.4, 2.7, -0.1);
  O(surface, body, 11.6, -3.4, 6.4);
  E(surface, belly, 13, -1.2, 4, 3.2);
  shape(surface, accent, 'M9 -8.6C7 -12 3.6 -12.6 2.4 -12C4 -10.6 4 -8.6 6 -7Z');
  shape(surface, '#e9945d', 'M16.6 -5C19.4 -4.6 21.6 -3.2 22 -1.8C20 -1 17.6 -1 16.4 -1.6Z');
  eye(surface, 13.4, -4.6, 2.2, pose);
  blush(surface, 11.4, -0.6, 1.9);
  // The near wing goes on last, over the body, and the far one went on first. At beat 1 their
  // lifts are -23 and -19, so the near wing travels further.
  wing(body, -15 - 8 * beat, belly);
};

const moth: Fly = (surface, { body, belly = body, accent = body }, pose, beat) => {
  // The wings fold by being squeezed sideways: beat 1 gives full width and beat -1 gives 0.44. A
  // stronger flap of -2.5 would give 0.02, so the floor of 0.25 keeps the wings from vanishing or
  // turning inside out.
  const flat = Math.max(0.25, 0.72 + 0.28 * beat);
  for (const side of [-1, 1]) {
    surface.save();
    surface.scale(side * flat, 1);
    shape(surface, belly, 'M0 1C6 0 13 4 13 9C12.6 14 7 15.6 4 12C2 9 0 5 0 1Z');
    O(surface, rgba(body, 0.5), 8, 9, 2);
    shape(surface, body, 'M0 2C2 -6 9 -15 17 -15C22 -15 22.4 -8 19 -3C15 3 6 5 0 3Z');
    shape(surface, shade(body, 0.18), 'M9 -10C12 -13.6 17 -14.6 19 -13C15 -12.6 12 -11 9 -10Z');
    O(surface, accent, 13.4, -6.4, 3.8);
    O(surface, shade(body, -0.35), 13.4, -6.4, 2);
    O(surface, '#ffffff', 12.6, -7.2, 0.7);
    surface.restore();
  }
  E(surface, shade(body, -0.3), 0, 4, 2.9, 8.4);
  for (const side of [-1, 1]) {
    stroke(surface, accent, 1.2);
    limb(surface, 1.6 * side, -9, 3 * side, -14, 7 * side, -16.4);
    for (const [x, y] of [[3.4, -12.6], [4.8, -14.6]] as const) limb(surface, x * side, y, (x + 1) * side, y - 1, (x + 0.4) * side, y - 2.8);
  }
  O(surface, shade(belly, 0.3), 0, -6, 5.4);
  for (const side of [-1, 1]) {
    eye(surface, 2.2 * side, -6.4, 1.6, pose);
    blush(surface, 3.6 * side, -4, 1.2);
  }
  smile(surface, 0, -3.8, 3.6);
};

/**
 * Each entry pairs a beat rate in radians per unit of time with its painter. A new variant needs
 * an entry, since draw destructures the result of the lookup.
 */
const flights = { owl: [7, owl], moth: [11, moth], glider: [3, glider] } as const;

/** It beats its wings for all it is worth: one shines, one loops, one sheds stardust. */
export const bird: Kind = {
  anchor: 'center',
  w: 42,
  h: 34,
  lasts: 2,
  draw(surface, { variant, c }, pose) {
    const [rate, paint] = flights[variant as keyof typeof flights];
    paint(surface, c, pose, Math.sin(rate * pose.t) * (pose.flapAmp ?? 1));
  },
  act(creature, { around, rp, bump, seconds, reacting }) {
    const { st, spec, x, y } = creature;
    st.glow = bump;
    st.flapAmp = 1 + 1.5 * bump;
    if (spec.variant === 'glider') creature.spin = easeIO(rp) * TAU;
    // Scaling the chance by the elapsed time keeps the spark rate near 14 a second at different
    // frame rates. A step of 1/60 gives a chance of about 0.23.
    if (spec.variant !== 'moth' || !reacting || Math.random() > 14 * seconds) return;
    around.particles.add({ k: 'spark', x: x + 30 * (Math.random() - 0.5), y: y + 20 * (Math.random() - 0.5), vy: 20, max: 0.9, s: 3, col: spec.c.accent });
  },
};
