/*
 * Draws a ball whose coat turns while its face stays upright. The fur and pebble outlines are
 * built once, when the module loads, and the variant picks one of three coat painters. `act`
 * copies the creature's `roll` into `st` and opens the mouth with the bump, and `draw` takes both
 * from the pose.
 */
import type { Surface } from '../../../../lib/page/pathArt';
import type { Palette } from '../../land/creatures';
import { rgba, shade } from '../../rules/colours';
import { TAU } from '../../rules/numbers';
import type { Kind } from '../creature';
import { E, O, blush, eye, line, shape, smile, turned } from '../drawing';

/**
 * Writes a point on a circle as path text, with two decimals to keep the strings short: `at(0,
 * 14)` gives "14.00 0.00".
 */
const at = (angle: number, radius: number) => `${(radius * Math.cos(angle)).toFixed(2)} ${(radius * Math.sin(angle)).toFixed(2)}`;

/** Combed the way in which it rolls. */
const fur = Array.from({ length: 18 }, (_, hair) => {
  // The tufts stand about 0.35 apart, but each spans 0.7, from -0.4 to 0.3 around its angle, so
  // neighbours overlap without gaps. The tip lies at +0.14 and not in the middle, which makes the
  // hair lean.
  const angle = (hair * TAU) / 18;
  return `M${at(angle - 0.4, 12)}Q${at(angle - 0.14, 16)} ${at(angle + 0.14, 17)}Q${at(angle + 0.14, 15.4)} ${at(angle + 0.3, 14)}L0 0Z`;
}).join('');
/**
 * Nine curves go once around, with uneven control radii for the bumps, such as 14.8 + 1.4 = 16.2
 * for the first. The list's length must match the 9 in the angles, or the outline won't meet its
 * start.
 */
const pebble = `M${at(0, 14)}${[14.8, 13.2, 14.6, 13.4, 14.8, 13.2, 14.8, 13.4, 14.4].map((radius, bump) => `Q${at(((bump + 0.5) * TAU) / 9, radius + 1.4)} ${at(((bump + 1) * TAU) / 9, 13.8)}`).join('')}Z`;

/**
 * A coat paints around (0, 0), because `draw` moves the origin to the ball's middle before it
 * turns the coat.
 */
type Coat = (surface: Surface, colours: Palette) => void;

const fuzzy: Coat = (surface, { body, accent = body }) => {
  O(surface, accent, 0, 0, 14.9);
  shape(surface, accent, fur);
  // This smaller disc covers the tufts' inner ends and leaves a rim of 1.7 from the disc of 14.9
  // below it.
  O(surface, body, 0, 0, 13.2);
  for (const [x, y] of [[-8, -7], [8, -8], [-8, 8], [8, 8]] as const) O(surface, accent, x, y, 1.9);
};

const rock: Coat = (surface, { body, accent = body }) => {
  shape(surface, body, pebble);
  line(surface, accent, 2.6, 'M-12.4 -4C-6 -8.6 -2 -11.4 1 -13M-12.6 4C-4 2 6 -4 12 -6M-6 12C2 10 8 6 12.4 3');
  line(surface, shade(accent, -0.25), 1, 'M-6 -9C-5 -7 -6.6 -6 -5 -4M4 -10C5 -8 3.6 -7 5 -5.4M9 -1C8 0.6 9.6 2 8 3.6M-9 0C-8 2 -9.6 3 -8 5M-2 5C-1 7 -2.6 8 -1 10M5 8C6 9 5 10 6 11');
};

/** A little planet that has tipped over: its poles stick out. */
const ice: Coat = (surface, { body, belly = body, accent = body }) => {
  // The poles are centred on the ball's edge and painted first, so the disc of radius 14 hides
  // their inner halves.
  for (const pole of [-1, 1]) E(surface, accent, 0, 14 * pole, 3.6, 2.8);
  O(surface, body, 0, 0, 14);
  shape(surface, belly, 'M-13.6 -3.4A14 14 0 0 1 -11.4 -8.2C-3 -5 5 -5 12 -7.4A14 14 0 0 1 13.8 -2.4C5 0.4 -5 0 -13.6 -3.4Z');
  shape(surface, belly, 'M-13.4 4.2C-5 7.6 5 7.6 13.4 4.2A14 14 0 0 1 11.2 8.4C5 11 -5 11 -11.2 8.4A14 14 0 0 1 -13.4 4.2Z');
  shape(surface, belly, 'M-5 -13.1A14 14 0 0 1 5 -13.1C2 -11.6 -2 -11.6 -5 -13.1Z');
};

/**
 * The keys are the variant names that `draw` looks up, so a new variant needs an entry here.
 */
const coats = { fuzzy, rock, ice };

/** Ticklish: it rolls about and laughs out loud. */
export const roller: Kind = {
  anchor: 'feet',
  w: 32,
  h: 30,
  lasts: 2,
  draw(surface, { variant, c }, pose) {
    const { roll = 0, open = 0 } = pose;
    // The middle lies 14 above the feet, equal to the ball's radius, so the ball touches the
    // ground at any angle. All that follows is drawn outside the turn and keeps the face level.
    turned(surface, 0, -14, roll, () => coats[variant as keyof typeof coats](surface, c));
    if (variant === 'rock') E(surface, rgba(c.belly ?? c.body, 0.85), 0.6, -13.8, 11.4, 7.6);
    E(surface, rgba('#ffffff', 0.5), -6.4, -22.6, 4, 2, -0.6);
    for (const side of [-1, 1]) {
      eye(surface, 4.8 * side + 0.6, -15.6, 2.6, pose);
      blush(surface, 8.6 * side + 0.6, -11.4, 2.4);
    }
    smile(surface, 0.6, -10.8, 7.5, open);
  },
  act({ st, roll }, { bump }) {
    st.roll = roll;
    st.open = 2.4 * bump;
  },
};
