/*
 * Draws the kitchenware as SVG strings, each piece standing on y 0 and built upward into negative
 * y. Layers follow the order of joining: handles mostly come first so that the body hides their
 * ends, then the body, then the mouth and what is in it. Most pieces depend on their own flags
 * alone, but the jar also asks the home what has been put inside. The round bowls and the colander
 * share one basin, and cup and bowl share one way of drawing water.
 */
import { ink, inks } from '../../../../pictures/palette';
import { box, dot, line, oval, path } from '../../../../pictures/shapes';
import { contentsOf } from '../../home';
import type { KindOf } from '../../kinds';
import { touchRegion, type ItemLook } from '../look';
import { glint, shade } from '../shade';
import { steel } from '../stations/kitchen';

const { teal, sky, honey, earth, rose, cream, leaf } = inks;
/**
 * This colour is opaque, so jar and jug must paint their contents after the glass, or nothing
 * would be seen of them.
 */
const glass = '#D2E7F1';
/**
 * The ripple starts half of `across` to the left and makes two waves, the second mirrored by the t
 * command. For the cup, with 13 across, it runs from x -6.5 to 6.5.
 */
const water = (x: number, y: number, across: number, down: number) => oval(x, y, across, down, sky[1]) + line(`M${x - across * 0.5} ${y}q${across * 0.25} -2.5 ${across * 0.5} 0t${across * 0.5} 0`, '#FFFFFF', 1.8, 'opacity=".8"');

/** A round bowl from a little above: what it holds lies in its mouth. */
const basin = (colour: string, inner: string, more = '') =>
  path('M-26 -20Q-25 -2 -10 0H10Q25 -2 26 -20Z', colour) + shade('M10 -20H26Q25 -2 10 0H4Q14 -6 10 -20Z') + more + oval(0, -20, 26, 7.5, colour) + oval(0, -20, 26, 7.5, '#FFFFFF', 'opacity=".35"') + oval(0, -19.5, 22.5, 5.6, inner);

/**
 * Liquids are joined after the basin, because its inner oval would otherwise cover them. At 22 by
 * 5.4 they stay just within that oval of 22.5 by 5.6. Decoration handed to the basin goes beneath
 * the rim instead.
 */
export const dishesLooks: Readonly<Record<KindOf<'dishes'>, ItemLook>> = {
  plate: {
    states: [{}, { dirty: true }, { sudsy: true }, { wet: true }, { cleanFlash: true }],
    // Only the rim takes the item's own colour, teal when it has none; the white ovals then leave
    // a ring of it 3.5 wide at the sides. No other property changes this drawing.
    draw: ({ color = teal[2] }) => path('M-33 -8Q-28 4 0 4Q28 4 33 -8Z', cream[3]) + oval(0, -8, 33, 10.5, color) + oval(0, -8.5, 29.5, 8.6, '#FFFFFF') + oval(0, -7.5, 20, 5.4, cream[2]) + oval(0, -6.8, 19, 4.5, '#FFFFFF'),
  },
  pan: {
    // The handle starts at x 27, inside the body's edge at 30, and is painted first so that no gap
    // shows at the joint.
    draw: () =>
      line('M27 -13L52 -20', earth[3], 8) + line('M33 -16.5L50 -21.5', earth[2], 2.4) +
      path('M-32 -12Q-28 1 -14 1H12Q26 1 30 -12Z', '#3E4454') + oval(-1, -12, 31, 10.5, '#6B7488') + oval(-1, -11.5, 27.5, 8.2, '#4A5164') + path('M-24 -12Q-18 -19 -3 -19.5Q-16 -16 -20 -9Z', '#7F899E', 'opacity=".7"'),
  },
  pot: {
    // The wide light oval and the narrower dark one make rim and inside. They come last, over the
    // top edge of body and shading.
    draw: () =>
      line('M-26 -22h-7M26 -22h7', steel[3], 7) +
      path('M-27 -28L-24 -5Q-23 1 -16 1H16Q23 1 24 -5L27 -28Z', steel[1]) + shade('M12 -24L27 -28L24 -5Q23 1 16 1H8Q13 -8 12 -24Z', 0.16) + path('M-22 -21L-19 -5H-14L-16 -20Z', '#FFFFFF', 'opacity=".75"') +
      line('M-25 -11Q0 -5 25 -11', '#C77A4A', 4) +
      oval(0, -28, 27, 7.5, steel[0]) + oval(0, -27.5, 23.5, 5.5, steel[3]),
  },
  lid: { draw: () => path('M-28 -3C-26 -15 -14 -19 0 -19C14 -19 26 -15 28 -3Q28 1 0 1Q-28 1 -28 -3Z', steel[1]) + shade('M12 -17Q26 -13 28 -3Q28 1 8 1Q18 -5 12 -17Z', 0.16) + glint('M-21 -6Q-17 -14 -7 -15Q-13 -11 -14 -5Z', 0.8) + box(-3, -23, 6, 6, 1, steel[3]) + oval(0, -24, 8, 4, earth[3]) },
  jar: {
    states: [{ open: false }, { open: false, full: true }, { open: true }, { open: true, full: true }],
    // The jar counts as holding something if it is marked full or if any item lies in it. The
    // filling stands at -22 when the jar is closed or full. An open jar with a few things in it,
    // not marked full, is filled only up to -9, which leaves the glass above clear.
    draw: (jar, home) => {
      const holds = jar.full || contentsOf(home, jar.id).length > 0;
      // Through the open mouth one sees what else is in it.
      const level = jar.open && !jar.full ? -9 : -22;
      // One lid serves both cases. On a closed jar it sits at the neck; on an open one it is
      // turned by 9 degrees and moved, so the middle of its lower edge goes from 0,-36 to about
      // 37,6, on the ground at the right. The touch region is part of the same string and
      // therefore travels with the lid.
      const lid = path('M-18 -43Q-18 -46 -15 -46H15Q18 -46 18 -43V-36H-18Z', rose[2]) + line('M-10 -44V-38M-3 -44V-38M4 -44V-38M11 -44V-38', rose[3], 1.8, 'opacity=".6"') + touchRegion('lid', -21, -48, 42, 17);
      return (
        path('M-15 -37H15Q22 -34 22 -27V-6Q22 1 15 1H-15Q-22 1 -22 -6V-27Q-22 -34 -15 -37Z', glass) +
        (holds ? path(`M-19 ${level}Q0 ${level + 4} 19 ${level}V-6Q19 -2 15 -2H-15Q-19 -2 -19 -6Z`, honey[1]) : '') +
        shade('M12 -37H15Q22 -34 22 -27V-6Q22 1 15 1H8Q16 -4 16 -20Q16 -32 12 -37Z', 0.08) + glint('M-17 -28Q-16 -32 -12 -33V-6H-17Z', 0.75) +
        (jar.open ? oval(0, -37, 15, 3.6, sky[2], 'opacity=".55"') + `<g transform="translate(31 42) rotate(9)">${lid}</g>` : lid)
      );
    },
  },
  jug: {
    states: [{ full: true }, { full: false }],
    // Water and its surface are added together or not at all. Glint and rim come afterwards, so
    // they stay visible over a full jug.
    draw: ({ full }) =>
      line('M15 -36Q31 -36 27 -20Q24 -11 14 -11', teal[2], 5) + path('M-21 -45H17L15 -4Q14 1 9 1H-10Q-15 1 -15 -4L-16 -36Z', glass) +
      (full ? path('M-15 -32Q0 -28 15 -32L13 -5Q12 -2 8 -2H-9Q-13 -2 -13 -5Z', sky[1]) + oval(0, -32, 15, 3, '#CBE7F6') : '') + glint('M-11 -41H-6L-7 -7H-10Z', 0.75) + line('M-20 -45H17', teal[2], 3.4),
  },
  cup: {
    states: [{}, { full: true }, { dirty: true }],
    // Water and the dark empty inside use the same oval, 13 by 3.4 at -27.5, so filling the cup
    // never shifts its mouth.
    draw: ({ full }) => line('M13 -22Q25 -23 22 -13Q20 -7 11 -8', rose[2], 4.6) + path('M-16 -28H16L13 -5Q12 1 6 1H-6Q-12 1 -13 -5Z', rose[2]) + shade('M8 -28H16L13 -5Q12 1 6 1H2Q9 -6 8 -28Z') + path('M0 -9C-9 -15 -4 -21 0 -17C4 -21 9 -15 0 -9Z', cream[0]) + oval(0, -28, 16, 4.8, rose[1]) + (full ? water(0, -27.5, 13, 3.4) : oval(0, -27.5, 13, 3.4, rose[3])),
  },
  bowl: { states: [{}, { full: true }], draw: ({ full }) => basin(leaf[2], leaf[3], line('M-6 -8H6', leaf[0], 3.6) + path('M-7 -8m-3 -2a2.8 2.8 0 1 1 4 0a2.8 2.8 0 1 1 -4 4a2.8 2.8 0 0 1 0 -4ZM7 -8m3 -2a2.8 2.8 0 1 0 -4 0a2.8 2.8 0 1 0 4 4a2.8 2.8 0 0 0 0 -4Z', leaf[0])) + (full ? water(0, -19.5, 22, 5.4) : '') },
  breakfastBowl: { states: [{}, { milk: true }, { dirty: true }, { sudsy: true }], draw: ({ milk }) => basin(honey[1], honey[2], line('M-23 -10Q0 -3 23 -10', '#FFFFFF', 3, 'opacity=".8"')) + (milk ? oval(0, -19.5, 22, 5.4, '#FFFFFF') + line('M-10 -19q5 -2 10 0', cream[3], 1.6) : '') },
  honeyPot: {
    states: [{}, { full: true }],
    // Being full shows twice: the mouth turns golden instead of dark, and honey runs down the
    // front. The striped figure is painted after the drips so that they cannot cover it.
    draw: ({ full }) =>
      path('M-17 -32C-28 -24 -27 0 -13 1H13C27 0 28 -24 17 -32Z', '#D98A4B') + shade('M9 -32H17C28 -24 27 0 13 1H6C19 -6 18 -24 9 -32Z') + oval(0, -33, 18, 5.5, '#E9A56B') + oval(0, -32.5, 14.5, 3.8, full ? honey[1] : earth[3]) +
      (full ? path('M-14 -32Q0 -27 14 -32Q14 -22 10 -22Q6 -22 6 -27Q3 -24 2 -18Q-1 -14 -3 -18Q-3 -26 -7 -26Q-14 -24 -14 -32Z', honey[1]) : '') +
      path('M-9 -13Q-4 -17 0 -13Q4 -17 9 -13Q4 -8 0 -11Q-4 -8 -9 -13Z', cream[0]) + oval(0, -8, 5, 4, ink) + line('M-2 -11V-5M2 -11V-5', honey[1], 1.8),
  },
  spoon: { states: [{}, { dirty: true }], draw: () => line('M-25 -3L8 -11', steel[2], 5) + line('M-24 -4L6 -11', steel[0], 1.8) + oval(16, -13, 12, 8, steel[2], 'transform="rotate(-13 16 -13)"') + oval(15.5, -13.5, 9.5, 5.8, steel[0], 'transform="rotate(-13 16 -13)"') },
  spatula: { draw: () => line('M-25 -2L3 -14', earth[3], 6.5) + line('M-24 -3L-6 -11', earth[2], 2) + path('M2 -20L24 -32Q29 -33 30 -28L31 -17Q31 -13 26 -12L7 -8Z', steel[2]) + line('M12 -20L14 -13M19 -23L21 -15', steel[0], 3) },
  ladle: { states: [{}, { dirty: true }], draw: () => line('M-14 -10Q-20 -28 -26 -42', steel[2], 5) + line('M-16 -13Q-20 -28 -26 -40', steel[0], 1.8) + path('M-22 -13H14Q13 1 -4 1Q-21 1 -22 -13Z', steel[2]) + oval(-4, -13, 18, 5, steel[0]) + oval(-4, -12.5, 15, 3.6, steel[3]) },
  colander: { draw: () => line('M-26 -19h-5M26 -19h5', steel[3], 5) + basin(steel[1], steel[2], [[-16, -9], [-8, -6], [0, -5], [8, -6], [16, -9], [-4, -10], [4, -10], [-12, -12], [12, -12]].map(([x, y]) => dot(x!, y!, 1.9, steel[3])).join('')) },
};
