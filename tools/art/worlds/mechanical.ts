/*
 * Draws a mouse running in a large toothed wheel, with two smaller gears and a cheese hanging from
 * one of them, as one SVG string. A single silhouette function supplies the teeth for the wheel,
 * the gears, their shadows and the faded gears behind. Pieces are drawn around their own origin
 * and then placed, so the centres and radii together decide whether the teeth meet.
 */
import { inks, ink } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { at, cut, fan, picture, sky, type Tones } from './shapes';

const { honey, teal, rose, cream } = inks;
const copper = ['#D9825A', '#B4583C', '#8C3E2E', '#6B2C26'] as const;

const toothed = (radius: number, teeth: number, turn: number, fill: string) => {
  // Half of one tooth's share of the rim: radius 196 with 16 teeth gives about 38.5, leaving the
  // other half as the gap.
  const width = (Math.PI * radius) / teeth;
  // The tooth starts 8 inside the rim so no seam shows, and rises 24 beyond it while narrowing
  // from 1.12 to 0.68 of the width.
  const tooth = `M${-width * 0.56} ${-radius + 8}L${-width * 0.34} ${-radius - 24}H${width * 0.34}L${width * 0.56} ${-radius + 8}Z`;
  // The stroke matches the fill, so it only rounds the corners and adds 4 all round, making a
  // tooth's full reach 28. The fan stops one step short of 360, or the last tooth would land on
  // the first.
  return `<g transform="rotate(${turn})">${fan(teeth, 0, 360 - 360 / teeth, () => path(tooth, fill, `stroke="${fill}" stroke-width="8" stroke-linejoin="round"`))}${dot(0, 0, radius, fill)}</g>`;
};

/**
 * The shadow is shifted outside the rotation, so it falls to the lower right whatever the turn.
 * Teeth and spokes share that turn and move as one.
 */
const gear = (radius: number, teeth: number, turn: number, tones: Tones, spokes: number) =>
  [
    at(8, 11, 1, 0, toothed(radius, teeth, turn, tones[3])),
    toothed(radius, teeth, turn, tones[1]),
    dot(0, 0, radius * 0.78, tones[2]), dot(3, 4, radius * 0.72, tones[3]),
    `<g transform="rotate(${turn})">${fan(spokes, 0, 360 - 360 / spokes, () => box(-radius * 0.11, -radius * 0.78, radius * 0.22, radius * 0.78, 4, tones[1]))}</g>`,
    dot(0, 0, radius * 0.32, tones[1]), dot(0, 0, radius * 0.19, tones[0]), dot(0, 0, radius * 0.09, tones[3]),
  ].join('');

const fur = ['#FFF9F0', '#EBDDD0', '#CDB9AC'] as const;

/** The engine of it all: it runs, the wheel turns, and the cheese comes up. */
const mouse = at(
  334, 398, 1.24, 0,
  line('M-62 22Q-108 26 -106 -14Q-104 -34 -88 -30', rose[1], 8),
  line('M-36 30L-66 50', fur[2], 17), line('M30 30L62 42', fur[2], 15),
  cut('mouse', 'M-70 18Q-72 -38 -10 -42Q50 -44 56 6Q54 48 -6 48Q-62 50 -70 18Z', fur[0], path('M-74 20Q0 44 60 0V60H-70Z', fur[1])),
  line('M-16 38L-6 60', fur[1], 17), line('M36 24L66 10', fur[0], 14), dot(69, 9, 8, rose[1]), dot(-4, 62, 9, rose[1]),
  path('M10 -4Q34 16 64 -8L66 8Q36 32 6 12Z', teal[1]), path('M14 4L-28 -8L-19 8L-32 20L12 16Z', teal[1]),
  dot(14, -74, 29, fur[1]), dot(14, -72, 20, rose[1]),
  path('M10 -28Q10 -74 54 -74Q86 -72 110 -28Q112 -10 90 -6Q18 4 10 -28Z', fur[0]),
  dot(44, -84, 31, fur[0]), dot(45, -82, 22, rose[1]),
  dot(109, -24, 9, rose[2]), dot(72, -40, 10, ink), dot(69, -44, 3.6, '#fff'), line('M78 -14Q90 -12 96 -20', ink, 4), oval(58, -20, 8, 5.5, rose[1]),
);

/**
 * The clip is written by hand because the hole is a circle, and it must match the teal disc's
 * centre (5, 7) and radius 143. The spokes are 150 long and need that trim. The hole ends at y
 * 480, where the mouse's feet are placed.
 */
const wheel = at(
  346, 330, 1, 0,
  at(10, 14, 1, 0, toothed(196, 16, 5, copper[3])),
  toothed(196, 16, 5, honey[1]),
  dot(-3, -4, 178, honey[0], 'opacity=".6"'), dot(0, 0, 176, honey[1]),
  dot(0, 0, 158, honey[2]), dot(4, 5, 148, honey[3]), dot(5, 7, 143, teal[3]),
  `<clipPath id="hole"><circle cx="5" cy="7" r="143"/></clipPath><g clip-path="url(#hole)">${at(5, 7, 1, 0, fan(8, 12, 327, () => box(-8, -150, 16, 150, 0, teal[2], 'opacity=".5"')), dot(0, 0, 26, teal[2]), dot(0, 0, 10, teal[1]))}</g>`,
  ...[18, 63, 108, 153, 198, 243, 288, 333].map((turn) => `<g transform="rotate(${turn})">${dot(0, -186, 6, honey[2])}</g>`),
);

/**
 * The rope starts level with the upper gear's centre and 54 to its right, just inside its radius
 * of 58, so it seems to hang from the rim.
 */
const cheese = [
  line('M646 190V342', cream[2], 6),
  at(644, 378, 1, 6, path('M-46 -4Q-10 -44 46 -18V-2H-46Z', honey[0]), path('M-46 -4H46V32Q46 38 40 38H-40Q-46 38 -46 32Z', honey[1]), dot(-20, 18, 9, honey[2]), dot(14, 10, 6, honey[2]), dot(30, 26, 8, honey[2]), line('M2 -38V-24', cream[2], 6)),
].join('');

/**
 * The distance from the wheel to the upper gear is about 283, and 196 + 58 + 28 is 282, so tooth
 * tips just reach the opposite rim. Moving or resizing either one breaks the mesh.
 */
export const mechanical = picture(
  sky(copper[0], copper[2]),
  at(112, 96, 1, 0, `<g opacity=".35">${toothed(92, 10, 8, copper[2])}${dot(0, 0, 40, copper[0])}</g>`),
  at(660, 520, 1, 0, `<g opacity=".4">${toothed(90, 10, 0, copper[3])}${dot(0, 0, 38, copper[2])}</g>`),
  cheese,
  at(592, 190, 1, 0, gear(58, 7, 22, teal, 4)),
  at(126, 516, 1, 0, gear(66, 8, 12, rose, 4)),
  wheel,
  mouse,
  box(-20, 612, 760, 130, 0, copper[3]), box(-20, 604, 760, 18, 0, copper[1]),
  ...[60, 180, 300, 420, 540, 660].map((x) => dot(x, 662, 10, copper[1]) + dot(x - 2, 659, 5, copper[0])),
);
