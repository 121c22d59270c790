/** A garden on a summer afternoon, with a table for guests and a floor for music. */
import { at, dot, line, oval, path } from '../../../pictures/shapes';

/**
 * What the drawing functions need to know of the window. `gardenSight` divides points by `unit` to
 * get it: with a unit of 2, a table edge at 300 points becomes 150.
 */
interface Sight {
  /** All in units of the scene. */
  width: number;
  height: number;
  middle: number;
  /** The far edge of the table or of the floor, and the near one. */
  far: number;
  near: number;
}

/**
 * The part of a scene's plan that the scenery uses, still in points. The plans for the tea table
 * and the drum both fit it and are passed whole.
 */
interface GardenPlan {
  /** Points to a unit of the scene. */
  unit: number;
  far: number;
  near: number;
}

/** The garden fills the window, and its middle is that of the room for its things. */
export const gardenSight = (window: { width: number; height: number }, room: { x: number; width: number }, { unit, far, near }: GardenPlan): Sight => ({
  width: window.width / unit,
  height: window.height / unit,
  middle: (room.x + room.width / 2) / unit,
  far: far / unit,
  near: near / unit,
});

/**
 * One decimal is enough for a drawing and keeps the markup short: 12.345 becomes 12.3.
 */
const round = (value: number) => Math.round(value * 10) / 10;
/**
 * Starting points from 0 until the width is reached or passed, so a repeated pattern leaves no gap
 * at the right. A width of 100 in steps of 30 gives 0, 30, 60, 90 and 120.
 */
const across = (width: number, step: number) => Array.from({ length: Math.ceil(width / step) + 1 }, (_, place) => place * step);

/**
 * Dark disc, lighter disc, dark heart, in that order because later shapes cover earlier ones. The
 * light disc is shifted by about 0.21 of the size and has 0.78 as its radius, so it just stays
 * inside the dark rim.
 */
const marigold = (x: number, y: number, size: number, tone: readonly [string, string]) => dot(x, y, size, tone[1]) + dot(x - size * 0.14, y - size * 0.16, size * 0.78, tone[0]) + dot(x, y, size * 0.3, tone[1]);
const tones = [
  ['#FBC95A', '#EBA234'],
  ['#F59A4C', '#DB7330'],
] as const;

/** Flowers on a string, from one end of the picture to the other. */
function garland({ width, middle }: Sight, y: number) {
  const span = 104;
  // Swags for one side of the middle, with one more than half the width needs, since the room's
  // middle need not be the window's. A width of 400 gives 3, so six swags reach 312 units to
  // either side.
  const swags = Math.ceil(width / span / 2) + 1;
  return Array.from({ length: 2 * swags }, (_, swag) => {
    const start = middle + (swag - swags) * span;
    // The flowers lie exactly on the string. Its curve has a control point 44 down, which puts it
    // at 88 * way * (1 - way) below `y`, 22 at the lowest. Change the 44 in the string and the 88
    // must follow as twice its value.
    const flowers = [0.06, 0.19, 0.32, 0.44, 0.56, 0.68, 0.81, 0.94].map((way, place) => marigold(start + way * span, y + 88 * way * (1 - way), 5.6, tones[place % 2]!));
    const tassel = path(`M${start - 5} ${y + 2}Q${start} ${y + 26} ${start + 5} ${y + 2}Z`, '#6C9F5E') + marigold(start, y, 7, tones[1]);
    // The string goes first and the tassel last, so that the tassel covers the joint where two
    // swags meet.
    return line(`M${start} ${y}q${span / 2} 44 ${span} 0`, '#8FB27A', 2) + flowers.join('') + tassel;
  }).join('');
}

/**
 * Drawn around its foot, with y 0 as the ground, so that it stands on the line it is placed on.
 * The light patch comes second, to lie on the darker leaves.
 */
const bush = (x: number, size: number, tone: string, light: string) =>
  at(x, 0, path('M-44 4C-54 -12 -40 -26 -26 -22C-20 -40 6 -42 14 -28C28 -38 46 -26 42 -10C50 -8 50 0 46 4Z', tone) + path('M-38 -6C-38 -18 -28 -20 -20 -16C-14 -30 2 -32 8 -22C-6 -24 -14 -18 -16 -8C-24 -12 -32 -12 -38 -6Z', light), size);

/**
 * Added beside the bush and not inside its `at`, so the bush's size does not reach the flowers:
 * they keep their offsets and their radius of 3.2 on large and small bushes alike.
 */
const blossoms = (x: number, colour: string) => [[-18, -12], [-4, -24], [12, -14], [28, -20]].map(([dx, dy]) => dot(x + dx!, dy!, 3.2, colour) + dot(x + dx!, dy!, 1.2, '#FFF3C4')).join('');

/** Sky, hills and bushes, under a garland where there is room for one. */
export function garden(sight: Sight, garlandAt: number | null) {
  const { width, height, middle, far } = sight;
  // Painted from back to front: sky, sun, hills, bushes, garland. The hills hang on `far` and go
  // 10 units below it, so no sky shows at the edge. The cloth or the mat has to be added after
  // this, as it covers those 10 units.
  return (
    '<defs><linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#C4E6F0"/><stop offset=".6" stop-color="#F4F3DC"/></linearGradient></defs>' +
    `<rect width="${round(width)}" height="${round(height)}" fill="url(#sky)"/>` +
    dot(middle + 96, far - 124, 44, '#FFF6D8', 'opacity=".6"') +
    dot(middle + 96, far - 124, 27, '#FFF0BE') +
    at(
      middle,
      far,
      path('M-600 10V-50C-480 -92 -380 -48 -260 -66C-150 -84 -90 -40 0 -58C100 -80 190 -44 290 -70C400 -94 500 -52 600 -74V10Z', '#D5E8C4') +
        path('M-600 10V-30C-470 -56 -360 -22 -230 -38C-120 -52 -40 -20 60 -36C170 -54 260 -20 380 -42C470 -56 540 -34 600 -40V10Z', '#B9D9A2') +
        [-430, -270, -118, 44, 190, 330, 470].map((x, place) => bush(x, place % 2 ? 1.15 : 0.95, '#86B86F', '#A5CC8C') + blossoms(x, ['#F2A7B5', '#FFFFFF', '#F6BE4A'][place % 3]!)).join(''),
    ) +
    (garlandAt === null ? '' : garland(sight, garlandAt))
  );
}

/**
 * Drawn around its own middle, so that it can be placed and enlarged from there.
 */
const print = (x: number, y: number, size: number) =>
  at(x, y, path('M0 -7C6 -4 7 4 0 8C-7 4 -6 -4 0 -7Z', '#E08A6B') + dot(0, 2, 1.8, '#FFF3DC') + dot(-8, 4, 1.6, '#7FB09F') + dot(8, 4, 1.6, '#7FB09F'), size);

/** A block-printed cloth that hangs down in front. */
export function tableCloth({ width, height, far, near }: Sight) {
  // Two rows, at 30 and 66 percent of the way from the far edge to the near one. The second is
  // shifted by 26, half a step, so its prints fall between those of the first. They also grow
  // towards the viewer, from 1.05 to 1.23.
  const rows = [0.3, 0.66].flatMap((down, row) => across(width, 52).map((x) => print(x + row * 26, far + (near - far) * down, 0.9 + down * 0.5)));
  // The cloth is first laid down to the bottom of the window, then the hanging part is painted
  // over it from `near`. The scallops are 30 wide, the same as their step, so they join without a
  // gap; change both together. The faint folds come last, to shade the border as well.
  return (
    path(`M0 ${far}H${round(width)}V${round(height)}H0Z`, '#FFF1DA') +
    path(`M0 ${far}H${round(width)}v3.500H0Z`, '#FFFFFF') +
    rows.join('') +
    path(`M0 ${near}H${round(width)}V${round(height)}H0Z`, '#EBCFA9') +
    path(`M0 ${near}H${round(width)}v9H0Z`, '#D9694E') +
    line(`M0 ${near + 14}H${round(width)}`, '#5E9C8C', 3) +
    across(width, 30).map((x) => path(`M${x} ${near + 20}q15 26 30 0Z`, '#E08A6B') + dot(x + 15, near + 25, 2.4, '#FFF3DC')).join('') +
    across(width, 64).map((x) => path(`M${x} ${near + 9}h9L${x + 13} ${height}H${x - 4}Z`, '#D8B78D', 'opacity=".35"')).join('')
  );
}

/** Brass, with room for three cups, and the kettle beside them. Its upper left is the origin. */
export const teaTray = (width: number) =>
  oval(width / 2 + 4, 19, width / 2 + 1, 13, '#2E2A3B', 'opacity=".12"') +
  oval(width / 2, 14, width / 2, 13, '#C58A35') +
  oval(width / 2, 12, width / 2 - 1, 12, '#F0BF62') +
  oval(width / 2, 12.5, width / 2 - 8, 8.6, '#DFA548') +
  oval(width / 2 - 16, 11, width / 2 - 34, 5, '#F4CB78', 'opacity=".8"');

/**
 * The spout comes before the body, which covers its root. Lid, knob and gleam follow on top. It
 * all stays within the 90 by 82 units that the tea scene gives it.
 */
export const kettle =
  oval(38, 74, 34, 5, '#2E2A3B', 'opacity=".13"') +
  line('M14 30C14 4 60 4 60 30', '#7C6A62', 5) +
  path('M60 46L80 30L85 34L66 62Z', '#9DAEB8') +
  path('M12 38C8 58 14 72 24 74H52C62 72 68 58 64 38Z', '#C7D5DC') +
  path('M50 38H64C68 58 62 72 52 74H40C52 66 54 50 50 38Z', '#9DAEB8') +
  oval(38, 38, 26, 7, '#DCE7EC') +
  oval(38, 35, 20, 5.4, '#B4C4CD') +
  dot(38, 28, 4.4, '#D9694E') +
  line('M20 46C18 56 20 62 23 66', '#FFFFFF', 3.4, 'opacity=".7"');

/**
 * `y` is the level of the base, and the tip stands 22 above it.
 */
const samosa = (x: number, y: number) => path(`M${x - 13} ${y}Q${x - 2} ${y - 22} ${x} ${y - 22}Q${x + 2} ${y - 22} ${x + 13} ${y}Q${x} ${y + 6} ${x - 13} ${y}Z`, '#D9933F') + path(`M${x} ${y - 22}Q${x + 2} ${y - 22} ${x + 13} ${y}Q${x + 8} ${y + 3} ${x + 3} ${y + 3.4}Z`, '#B97428') + line(`M${x - 10} ${y - 1}Q${x} ${y + 3} ${x + 10} ${y - 1}`, '#F0B765', 2);
/**
 * Here `y` is the centre of a ball of radius 9, not its base. In the pile, the upper two sit at 25
 * over a row at 36 to 38, with their x midway between neighbours.
 */
const laddoo = (x: number, y: number) => dot(x, y, 9, '#D9822B') + dot(x - 1.2, y - 1.4, 7.6, '#F2A93C') + dot(x - 3, y - 3.4, 1.4, '#FFDA8F') + dot(x + 2, y - 1, 1.2, '#FFDA8F') + dot(x - 1, y + 2.6, 1.2, '#FFDA8F');
/**
 * The height is fixed at about 45, so what lies on a plate has to choose its own `y` to match.
 */
const plate = (x: number, width: number) => oval(x, 50, width + 2, 8, '#2E2A3B', 'opacity=".1"') + oval(x, 46, width, 8, '#BFD8D2') + oval(x, 44.5, width, 7.6, '#EAF5F1') + oval(x, 45, width * 0.7, 4.6, '#D3E6E0');

/** Something to go with the tea. */
export const snacks =
  plate(44, 42) + samosa(28, 42) + samosa(60, 42) + samosa(44, 46) +
  plate(160, 38) + laddoo(142, 38) + laddoo(160, 36) + laddoo(178, 38) + laddoo(151, 25) + laddoo(169, 25);

/** A striped mat on the floor. */
export function mat({ width, height, middle, far, near }: Sight) {
  // From left to right. The stripes share the mat's width equally, so adding a colour makes them
  // narrower and not the mat wider.
  const stripes = ['#D9694E', '#F6DFB4', '#5E9C8C', '#F6DFB4', '#EBA234', '#F6DFB4', '#7D5B89', '#F6DFB4', '#5E9C8C', '#F6DFB4', '#D9694E'];
  // The mat is 210 wide at its far end and 292 at its near end, which makes it seem to lie flat.
  const top = 210;
  const foot = 292;
  // The boards spread in the same way: a seam 100 units from the middle starts 80 from it at the
  // far edge and ends 140 from it at the bottom.
  return (
    path(`M0 ${far}H${round(width)}V${round(height)}H0Z`, '#E7C79C') +
    path(`M0 ${far}H${round(width)}v3H0Z`, '#F6DFBC') +
    across(width, 58).map((x) => line(`M${round(middle + (x - middle) * 0.8)} ${far + 3}L${round(middle + (x - middle) * 1.4)} ${round(height)}`, '#D8B283', 1.8)).join('') +
    stripes
      .map((tone, place) => {
        // `side` counts the edges from 0 to 11, which become -0.5 to 0.5 of the width. With the
        // middle at 200, the far end runs from 95 to 305 and the near end from 54 to 346.
        const edge = (end: number, side: number) => round(middle + (side / stripes.length - 0.5) * end);
        // The right edge of one stripe is computed just like the left edge of the next, so
        // rounding opens no gap between them.
        return path(`M${edge(top, place)} ${far + 16}H${edge(top, place + 1)}L${edge(foot, place + 1)} ${near}H${edge(foot, place)}Z`, tone);
      })
      .join('') +
    across(foot - 8, 9).map((x) => line(`M${round(middle - foot / 2 + 4 + x)} ${near}v7`, '#F6DFB4', 2.4)).join('')
  );
}

/** An oil lamp of clay, dark or lit. */
export const lamp = (lit: boolean) =>
  oval(30, 55, 24, 4, '#2E2A3B', 'opacity=".14"') +
  (lit ? dot(32, 24, 23, '#FFE08A', 'opacity=".38"') + path('M32 4C42 16 44 24 39 31Q32 37 25 31C20 24 25 16 32 4Z', '#F59A2E') + path('M32 15C37 22 38 27 35 31Q32 34 29 31C26 27 28 22 32 15Z', '#FFE58A') : line('M32 36V29', '#6F4C30', 3)) +
  path('M4 34C10 40 50 40 56 34C56 48 44 56 30 56S4 48 4 34Z', '#C5653F') +
  path('M46 37.500Q52 37 56 34C56 48 44 56 30 56C42 52 47 46 46 37.500Z', '#9C4A2C') +
  oval(30, 35.5, 26, 4.6, '#DE8A62') +
  oval(30, 36, 20, 2.8, lit ? '#F6BE4A' : '#8A4A30') +
  [14, 22, 30, 38].map((x, place) => dot(x, 46 + (place === 0 || place === 3 ? -1 : 1), 1.7, '#FFF3DC')).join('');

/** What Varumi looks over where the sky is. */
export const cloudBank =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 180 48">' +
  path('M16 38C-2 38 4 20 20 23C26 8 50 8 58 18C70 2 100 0 112 16C126 6 148 12 152 25C172 22 180 38 162 39C158 47 138 48 130 43C120 49 100 49 92 44C82 49 62 49 54 43C44 48 22 47 16 38Z', '#FFFFFF') +
  path('M16 38C8 38 6 34 8 30C20 38 36 32 48 35C66 41 82 33 98 37C116 41 130 33 146 36C156 38 164 35 171 31C172 36 169 39 162 39C158 47 138 48 130 43C120 49 100 49 92 44C82 49 62 49 54 43C44 48 22 47 16 38Z', '#DCECF3') +
  '</svg>';
