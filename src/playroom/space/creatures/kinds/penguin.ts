/*
 * Paints a standing bird from flat ellipses and paths, back to front, with extra dress and a crest
 * for the skater variant. While a reaction runs, `act` stores `flap` in the creature's `st`, and
 * `draw` reads a value of that name from the pose to lift the flippers. The skater also gets a
 * spin there, which `draw` doesn't handle itself. Colours missing from the palette fall back to
 * `body`.
 */
import { shade } from '../../rules/colours';
import { TAU } from '../../rules/numbers';
import type { Kind } from '../creature';
import { E, O, blush, eye, halo, line, shape, turned } from '../drawing';

/** Excited: it beats its flippers and forgets that it can't fly. The skater twirls. */
export const penguin: Kind = {
  anchor: 'feet',
  w: 28,
  h: 44,
  lasts: 1.6,
  draw(surface, { variant, c: { body, belly = body, accent = body, beak = body } }, pose) {
    const { t, flap = 0, moving } = pose;
    const skater = variant === 'skater';
    // The flippers hang at an angle of 0.25 at rest and reach 1.15 when `flap` is 1. The factor
    // `side` mirrors the angle, so both go outwards.
    const raised = 0.25 + 0.9 * flap;
    // The waddle tilts the surface itself and isn't undone here, so it has to come before the
    // first shape for the whole bird to lean as one.
    if (moving && !skater) surface.rotate(0.07 * Math.sin(6 * t));
    const flipper = (side: number, colour: string) => turned(surface, 8.6 * side, -26, -side * raised, () => E(surface, colour, 0.6 * side, 7.6, 3, 8.8, -0.08 * side));
    // The far flipper goes first, so that the body covers its root. The near one is the last thing
    // drawn and lies over the body.
    flipper(-1, shade(body, -0.12));
    if (skater) line(surface, accent, 1.8, 'M-9 -0.9H9.6C11 -0.9 11.6 -1.8 11.8 -2.8');
    for (const x of [-4, 5]) E(surface, beak, x + 0.8, skater ? -3 : -1.8, 4.8, 2);
    E(surface, body, 0, -18.6, 11.2, 17);
    E(surface, belly, 2.4, -16.4, 8.2, 13.4);
    if (!skater) halo(surface, accent, 3.4, -26, 7.4, 0.75);
    O(surface, body, 1.4, -35, 8.6);
    E(surface, shade(body, 0.16), -1.6, -40, 4, 1.9, -0.5);
    if (skater) {
      E(surface, belly, 4.8, -33.6, 5, 5.4);
      for (const [x, turn] of [[-3.4, -0.7], [0, -0.2], [3.4, 0.25]] as const) turned(surface, x, -42, turn, () => shape(surface, accent, 'M-2.4 2C-2.6 -2 -1.6 -5.4 0 -7C1.6 -5.4 2.6 -2 2.4 2Z'));
      shape(surface, '#e98668', 'M-8.4 -30.4C-3 -26.6 5.4 -26.4 10.4 -29.6L10.6 -26C5 -22.8 -3.6 -23 -9 -26.6Z');
      turned(surface, -6.4, -26.4, 0.25 + 0.15 * Math.sin(4 * t), () => shape(surface, '#d97458', 'M-2.2 0H2.4L1.8 10H-3Z'));
    } else {
      E(surface, accent, -3.2, -33, 2.4, 4.2, 0.25);
      E(surface, shade(body, 0.34), 4.8, -34.8, 4, 5);
    }
    shape(surface, beak, 'M8.4 -36.4C11.6 -36.4 14.6 -35.2 15.6 -33.4C13 -32.4 10 -32.2 8 -32.8Z');
    shape(surface, shade(beak, -0.16), 'M8 -33.6C11 -33 13.4 -33 15.6 -33.4C13 -31.6 10 -31.4 7.8 -32.2Z');
    eye(surface, 5.2, -36.2, 2.2, pose);
    blush(surface, 3.4, -31.8, 2);
    flipper(1, shade(body, 0.06));
  },
  act(creature, { rp, reacting }) {
    if (!reacting) return;
    // Taking the absolute value turns three full waves into six beats. At rp = 1/12 the sine is 1
    // and the flippers are at their highest, and at rp = 1 they are down again.
    creature.st.flap = Math.abs(Math.sin(6 * Math.PI * rp));
    if (creature.spec.variant === 'skater') creature.spin = 2 * TAU * rp;
  },
};
