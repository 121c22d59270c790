/** What grows in the jungle, painted once for each of its looks. Everything stands on y 0. */
import { draw, oval as round, type Piece, type Surface } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import { limb, oval } from './animals/parts';

/**
 * Each from dark to light, the order in which crown takes them apart. Trees use the first three,
 * since their fourth kind is the palm; groves use all four.
 */
const greens = [
  ['#4f8a52', '#6aa35c', '#8cbd6c'],
  ['#5b9150', '#7bab58', '#a1c46c'],
  ['#3f7d59', '#5a9a68', '#7db77c'],
  ['#6a9446', '#8cb053', '#b3cb6d'],
] as const;

/** A crown of soft clumps: dark below, light where the sun comes from. */
function crown(surface: Surface, [dark, middle, light]: readonly [string, string, string], places: readonly (readonly [x: number, y: number, r: number])[]) {
  // All clumps of one shade form one piece, so no dark clump covers the light of its neighbour.
  // For a radius of 36 the light is about 17 by 12, moved up and to the left by 9 and 11.
  draw(surface, [
    [dark, places.map(([x, y, r]) => round(x + 3, y + 5, r, 0.82 * r)).join('')],
    [middle, places.map(([x, y, r]) => round(x - 2, y - 2, 0.86 * r, 0.68 * r)).join('')],
    [light, places.map(([x, y, r]) => round(x - 0.26 * r, y - 0.3 * r, 0.48 * r, 0.32 * r)).join('')],
  ]);
}

/**
 * The second piece lies over the right side of the first as its shade, and shares its outline
 * there.
 */
const trunk = (colour: string, dark: string): readonly Piece[] => [
  [colour, 'M-22 2Q-10-8-10-40L-13-92L12-92L10-40Q11-10 27 2Q12 7 4 3Q-6 8-22 2Z'],
  [dark, 'M3-92L12-92L10-40Q11-10 27 2Q14 5 8 2Q2-30 3-92Z'],
];

const palm = (surface: Surface) => {
  limb(surface, '#b08a5c', 13, [0, 0], [-6, -60], [4, -104]);
  limb(surface, '#8f6d48', 3, [-4, -20], [5, -22]);
  limb(surface, '#8f6d48', 3, [-7, -44], [2, -47]);
  limb(surface, '#8f6d48', 3, [-6, -68], [4, -71]);
  const leaf = (turn: number, colour: string): void => {
    // Each leaf is drawn lying to the right from the origin, then moved to the top of the stem and
    // turned. Without save and restore the turns would add up from leaf to leaf.
    surface.save();
    surface.translate(4, -106);
    surface.rotate(turn);
    draw(surface, [[colour, 'M0-4Q36-26 78 6Q66 4 62 12Q54 4 48 12Q40 2 34 10Q26 2 20 6Q10 2 0 5Z']]);
    surface.restore();
  };
  // Turns go clockwise, as y points down: 0.5 hangs to the right, 2.7 to the left, and -1.6 stands
  // nearly upright. The lightest come last and lie on top.
  for (const [turn, colour] of [[0.5, '#4f8a52'], [2.7, '#4f8a52'], [-0.1, '#6aa35c'], [3.3, '#6aa35c'], [-0.9, '#7db35f'], [4.1, '#7db35f'], [-1.6, '#93c36c']] as const) leaf(turn, colour);
  draw(surface, [['#a8743f', `${round(-3, -98, 6)}${round(10, -97, 6)}`]]);
};

/** A unit of theirs is two of the land at size 1. */
export const drawTree = stamp<number>({ left: -100, right: 104, top: -152, bottom: 10 }, (surface, look) => {
  // The look holds two things: its remainder by 4 is the kind, and 4 or more means fruit. Look 5
  // is kind 1 with fruit.
  const kind = look % 4;
  // The palm is complete in itself, so looks 3 and 7 come out the same.
  if (kind === 3) return palm(surface);
  draw(surface, trunk('#9a7455', '#7c5b44'));
  limb(surface, '#7c5b44', 8, [4, -64], [34, -78], [56, -84]);
  limb(surface, '#9a7455', 8, [-6, -58], [-36, -72], [-58, -78]);
  const places = [
    [[-58, -92, 32], [58, -96, 33], [-26, -118, 36], [30, -122, 36], [0, -96, 36]],
    [[-66, -96, 26], [66, -98, 27], [-34, -108, 32], [36, -110, 32], [0, -118, 34]],
    [[-44, -88, 36], [46, -90, 36], [-14, -112, 38], [24, -126, 26], [-38, -122, 22]],
  ] as const;
  // Drawn after the trunk and branches, so that it hides their ends.
  crown(surface, greens[kind]!, places[kind]!);
  // Lianas, where monkeys swing.
  limb(surface, '#6d9a52', 3, [-50, -74], [-52, -52], [-46, -38]);
  limb(surface, '#6d9a52', 3, [50, -76], [56, -50], [50, -30]);
  if (look < 4) return;
  // The spots are fixed, whatever the kind, and were set to fall within all three crowns.
  draw(surface, [[kind === 1 ? '#e58c5a' : '#f0c04f', [[-48, -84], [-20, -98], [22, -90], [52, -88], [4, -114], [36, -116], [-36, -116]].map(([x, y]) => round(x!, y!, 5)).join('')]]);
});

/** A thicket about 2 wide and 1 high, a hundred units each. */
export const drawGrove = stamp<number>({ left: -106, right: 108, top: -112, bottom: 24 }, (surface, look) => {
  const green = greens[look % 4]!;
  // The shadow goes down first, so that the green covers its upper part.
  oval(surface, '#3f5e3a30', 4, 8, 96, 15);
  if (look % 4 === 2) {
    // Broad leaves that catch the rain.
    for (const [x, high, lean, colour] of [[-46, 78, -34, green[0]], [46, 82, 32, green[0]], [-14, 104, -12, green[1]], [24, 96, 16, green[1]], [-30, 62, -30, green[2]], [38, 58, 30, green[2]], [4, 70, 2, green[2]]] as const) {
      // A leaf rises from half its x to a tip at x + lean, which gathers the feet and spreads the
      // tips. For x -46, lean -34 and high 78 it goes from -23 at the foot to (-80, -78). The
      // second piece is a pale rib along it.
      draw(surface, [
        [colour, `M${x * 0.5} 6Q${x + lean - 26} ${-0.5 * high} ${x + lean} ${-high}Q${x + lean + 26} ${-0.5 * high} ${x * 0.5 + 8} 6Z`],
        ['#ffffff2e', `M${x * 0.5 + 3} 2Q${x + lean * 0.5} ${-0.5 * high} ${x + lean} ${-high + 6}`, 2.5],
      ]);
    }
    // This look has neither clumps nor blossoms.
    return;
  }
  crown(surface, green, [[-66, -22, 34], [66, -20, 36], [-34, -52, 38], [38, -50, 38], [2, -68, 36], [0, -20, 42]]);
  // Petals and hearts share the same five spots, so a blossom has to be moved in both lists.
  if (look % 4 === 1) draw(surface, [['#f3a9a0', `${round(-52, -34, 6)}${round(-20, -62, 6)}${round(24, -34, 6)}${round(54, -48, 6)}${round(2, -16, 6)}`], ['#fbe5b0', `${round(-52, -34, 2.4)}${round(-20, -62, 2.4)}${round(24, -34, 2.4)}${round(54, -48, 2.4)}${round(2, -16, 2.4)}`]]);
  // The shift grows with x, so fronds bend outwards on either side: from -70 to about -95, from 74
  // to about 101.
  if (look % 4 === 3) for (const x of [-70, -40, 44, 74]) limb(surface, '#b3cb6d', 5, [x, 12], [x + 0.1 * x, -14], [x + 0.36 * x, -26]);
});

export const drawPlant = stamp<number>({ left: -34, right: 34, top: -58, bottom: 8 }, (surface, kind) => {
  oval(surface, '#3f5e3a2e', 0, 1, 22, 5);
  // The bend lies at the full height and the tip 6 below it, so the fronds droop at their ends.
  if (kind === 0) for (const [lean, high, colour] of [[-26, 22, '#5a9a58'], [26, 22, '#5a9a58'], [-15, 38, '#74b062'], [15, 38, '#74b062'], [0, 44, '#93c571']] as const) limb(surface, colour, 7, [0, 0], [lean * 0.3, -high], [lean, -high + 6]);
  else if (kind === 1) {
    limb(surface, '#6a9d55', 4, [0, 0], [-2, -18], [1, -32]);
    draw(surface, [['#7fb263', 'M0-8Q-20-20-22-6Q-10 0 0-8ZM0-12Q18-26 22-12Q12-4 0-12Z'], ['#ef8b7c', [0, 1, 2, 3, 4].map((leaf) => round(1 + 10 * Math.sin(1.257 * leaf), -38 - 10 * Math.cos(1.257 * leaf), 7.5)).join('')], ['#f9d977', round(1, -38, 5.5)]]);
  } else if (kind === 2) {
    // A cap is 2r wide and 1.2r high, flat beneath, and sits on its stalk at -high. The larger one
    // reaches from -5 to 25 and up to -42.
    for (const [x, high, r] of [[-12, 14, 11], [10, 24, 15]] as const) {
      limb(surface, '#f4e6cb', 8, [x, 0], [x, -high]);
      draw(surface, [['#d8604f', `M${x - r} ${-high}Q${x - r} ${-high - 1.2 * r} ${x} ${-high - 1.2 * r}Q${x + r} ${-high - 1.2 * r} ${x + r} ${-high}Z`], ['#fdf1dc', `${round(x - 0.4 * r, -high - 0.5 * r, 2.4)}${round(x + 0.35 * r, -high - 0.7 * r, 2)}`]]);
    }
  } else {
    // Any kind other than 0, 1 and 2 ends up here.
    draw(surface, [['#4f9060', 'M0 2Q-34-8-28-40Q-6-34 0 2Z'], ['#67a86e', 'M0 2Q34-6 30-38Q6-34 0 2Z'], ['#86c07f', 'M0 2Q-14-30 2-54Q16-28 0 2Z'], ['#d7ecb9', 'M1-2Q-1-26 2-46', 2]]);
  }
});

/** What stands on the dry grass: wide flat crowns, tall grass, a house that termites built, rocks and flowers. */
export const drawSavanna = stamp<number>({ left: -104, right: 108, top: -132, bottom: 12 }, (surface, look) => {
  // The tree of look 0 casts a shadow almost twice as wide as the rest.
  oval(surface, '#6b683030', 4, 2, look ? 34 : 62, 8);
  if (look === 0) {
    limb(surface, '#8a6a4a', 11, [0, 2], [-3, -40], [-34, -84]);
    limb(surface, '#8a6a4a', 11, [0, 2], [3, -44], [40, -90]);
    limb(surface, '#a38360', 5, [-2, -4], [-4, -40], [-30, -78]);
    limb(surface, '#8a6a4a', 6, [2, -38], [4, -62], [6, -88]);
    // Three flat layers, each higher, narrower and lighter than the last, hide the tips of the
    // branches.
    draw(surface, [
      ['#75904a', round(-42, -86, 52, 15) + round(46, -92, 52, 16) + round(4, -104, 56, 17)],
      ['#93ab59', round(-46, -91, 46, 10) + round(42, -97, 46, 11) + round(0, -110, 50, 12)],
      ['#b3c671', round(-58, -95, 24, 5) + round(28, -102, 24, 5) + round(-14, -115, 28, 6)],
    ]);
  } else if (look === 1) {
    for (const [colour, blades] of [['#b3a651', [-32, -20, -8, 4, 16, 28]], ['#d0c069', [-26, -14, -2, 10, 22]], ['#e4d88c', [-17, -3, 13]]] as const) {
      // Blades in the middle are tallest, and all lean a little to the right. At x -32 the tip is
      // at (-43, -30), at x 4 at (11, -44).
      for (const x of blades) limb(surface, colour, 6, [0.7 * x, 2], [0.9 * x, -24], [1.5 * x + 5, -46 + 0.5 * Math.abs(x)]);
    }
  } else if (look === 3) {
    // Rocks that are warm in the evening.
    draw(surface, [
      ['#a08f7a', 'M-62 4Q-66-24-40-34Q-18-40-8-18L-4 5ZM8 5Q6-30 34-34Q62-32 66 4Z'], ['#b9a78f', 'M-22 6Q-28-40 4-52Q34-54 36-20L40 6Z'],
      ['#d0c0a6', 'M-16-10Q-16-36 4-45Q20-48 25-36Q2-34-16-10ZM-56-8Q-54-24-40-28Q-30-30-26-24Q-44-22-56-8Z'], ['#8fa255', 'M-70 6Q-66-10-58-18Q-56-4-50 6ZM44 7Q50-8 60-16Q60-2 68 7Z'],
    ]);
  } else if (look === 4) {
    // A cushion in flower.
    draw(surface, [
      ['#7f9a4e', round(-20, -10, 22, 14) + round(20, -10, 22, 14) + round(0, -18, 24, 18)], ['#9db862', round(-22, -15, 15, 8) + round(15, -17, 15, 8) + round(-4, -25, 17, 9)],
      ['#f2a65a', [[-30, -14], [-14, -26], [4, -14], [12, -30], [30, -16]].map(([x, y]) => round(x!, y!, 5.4)).join('')], ['#fbe39a', [[-30, -14], [-14, -26], [4, -14], [12, -30], [30, -16]].map(([x, y]) => round(x!, y!, 2.2)).join('')],
    ]);
  } else {
    // The termites' house is look 2, and also what any look without a branch of its own gets.
    draw(surface, [['#b98258', 'M-32 3Q-30-26-18-40Q-14-70-2-72Q10-70 12-44Q28-34 34 3Q0 10-32 3Z'], ['#d29d70', 'M-26-2Q-24-24-12-38Q-10-62-3-66Q2-40-4-2Z'], ['#8d5f41', round(8, -30, 4, 6) + round(18, -10, 4, 5) + round(3, -52, 3, 4)]]);
  }
});

/** Where somebody sits, or hangs, in a crown. */
export const drawPerch = stamp<number>({ left: -78, right: 78, top: -26, bottom: 30 }, (surface) => {
  // The branch bends at the origin, so whoever is placed at the same spot sits right on it.
  limb(surface, '#86644a', 10, [-66, 6], [0, 0], [66, 4]);
  limb(surface, '#a58061', 4, [-60, 4], [0, -2], [54, 1]);
  draw(surface, [['#6aa35c', 'M-66 6Q-78-14-58-18Q-50-4-66 6ZM62 4Q80-12 64-20Q50-8 62 4Z'], ['#8cbd6c', 'M-46 6Q-58 26-38 26Q-32 12-46 6ZM44 4Q54 24 36 24Q30 12 44 4Z']]);
});

/**
 * A name given to drawBankThing has to be a key here, since there is nothing to fall back on.
 */
const things: Readonly<Record<string, readonly Piece[]>> = {
  stone: [['#8f8d86', 'M-26 0Q-28-16-10-21Q12-25 24-9Q28 2 18 4L-20 4Z'], ['#b9b5a9', 'M-22-5Q-18-17-6-18Q8-21 14-13Q-4-12-22-5Z']],
  log: [['#8c6849', 'M-48-3Q-50-20-38-20L40-20Q50-12 42 0L-40 3Z'], ['#a9825e', 'M-38-18L38-18Q42-14 40-12L-44-10Z'], ['#e3c79b', round(41, -9, 8, 11)], ['#b98f62', round(41, -9, 4, 6)], ['#7fae62', 'M-20-20q6-12 12 0q8-9 12 1Z']],
};
export const drawBankThing = stamp({ left: -52, right: 54, top: -34, bottom: 8 }, (surface, kind) => {
  oval(surface, '#43553430', 0, 2, 46, 6);
  draw(surface, things[kind]!);
});
