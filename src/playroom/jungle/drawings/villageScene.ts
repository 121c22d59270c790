/** The village: its roads, fields and pond, and what stands there. */
import { draw, oval as round, type Surface } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import type { Point } from '../../../lib/page/touch';
import type { WildCell } from '../rules/cell';
import { VILLAGE } from '../rules/village';
import { limb, oval } from './animals/parts';
import { drawStreaks, type Range } from './river';

const { sin, cos } = Math;
/**
 * Coordinates count from the village's own place at 0,0. Each lane starts at a joint of the road's
 * curve (-505 -40, 345 11 and -100 30), so a change to one of those joints has to be made in both
 * strings.
 */
const road = 'M-1030-25Q-760 60-505-40Q-260-70-100 30Q90 90 345 11Q620-60 905 68';
const lanes = 'M-505-40Q-520-130-430-254M345 11Q440 80 444 204M-100 30Q-60 150-73 290';

/**
 * Painted at the first visit and then kept for as long as the module lives, so nothing that
 * changes over time may be drawn into it.
 */
let fields: HTMLCanvasElement | undefined;

/** Ploughed, each for its own crop: the soil, the furrows, and what grows in them. */
const patches = [
  ['M-960-600Q-560-640-170-590Q-150-470-190-350Q-560-330-930-360Q-990-480-960-600Z', '#cdb878', '#dcc98c', '#e2b84e', -950, -590, 770, 220],
  ['M190-600Q480-630 860-580Q900-480 850-370Q520-350 200-380Q160-500 190-600Z', '#b9a06c', '#c9b27e', '#7fa55a', 190, -590, 650, 190],
  ['M-420 500Q-60 470 210 510Q240 640 190 800Q-120 830-430 790Q-470 640-420 500Z', '#a98f62', '#bba475', '#f0b73e', -420, 520, 600, 250],
  ['M-980 400Q-760 370-560 410Q-530 560-570 700Q-780 730-990 690Q-1020 540-980 400Z', '#bda872', '#ccb984', '#e07a5f', -980, 420, 400, 250],
] as const;

function paintPatches(surface: Surface) {
  for (const [outline, soil, furrow, crop, left, top, width, height] of patches) {
    draw(surface, [[soil, outline]]);
    // Rows lie 44 apart, and one is begun wherever its start is still inside the height: 220 gives
    // five rows (0 to 176), 250 gives six.
    for (let row = 0; row * 44 < height; row++) {
      const y = top + 22 + 44 * row;
      limb(surface, furrow, 11, [left + 30, y], [left + width / 2, y - 8], [left + width - 20, y]);
      for (let x = left + 44; x < left + width - 30; x += 34) {
        // 3.1 is nearly half a turn of the sine, so the plants rise by 8 towards the middle of the
        // row and come down again, as the furrow does with its middle point at y - 8.
        const at = y - 7 - 8 * sin((3.1 * (x - left)) / width);
        oval(surface, '#6f9a50', x, at, 12, 7);
        oval(surface, '#8fb765', x - 3, at - 5, 8, 5);
        oval(surface, crop, x + 3 * sin(x), at - 9, 5.5);
      }
    }
  }
}

/**
 * Later strokes cover earlier ones. The lanes come before the road so that their beginnings vanish
 * under it, and the road is laid three times, each narrower: edge, surface and the light worn
 * track.
 */
function paintFields(surface: Surface) {
  paintPatches(surface);
  draw(surface, [['#e9ce9d', lanes, 29], ['#ac9b5a', road, 70], ['#ead1a0', road, 53], ['#f3e0b6', 'M-1000-20Q-760 52-505-46Q-260-76-100 24Q90 84 345 5Q620-66 880 56', 9]]);
  for (let r = 0; r < 6; r++) {
    for (let c = 0; c < 11; c++) {
      // A grid of tufts, pushed about by sines of row and column instead of chance, so the same
      // picture comes out each time it is painted.
      const [x, y] = [-805 + 153 * c + 36 * sin(7 * r + c), -568 + 209 * r + 35 * cos(4 * c - r)];
      // Keeps the road's band free, by height alone. Rows lie 209 apart and sway by 35 at most:
      // the fourth, around 59, stays between 24 and 94 and is skipped whole, while the third,
      // around -150, is kept whole.
      if (y > -105 && y < 105) continue;
      oval(surface, ['#96ac68', '#b4bf7a', '#a0b474'][c % 3]!, x, y, 24 + 9 * (c % 4), 7 + 3 * (r % 3));
      for (const lean of [-9, 0, 9]) limb(surface, '#749350', 3, [x + lean, y], [x + 1.2 * lean, y - 10], [x + 1.7 * lean, y - 19]);
    }
  }
  // From the largest oval to the smallest, as each covers the middle of the one before and leaves
  // only a ring of it: bank, sand, shallow and deeper water. The ripples in villageDrawGround
  // count on the same centre, 450,330.
  for (const [colour, rx, ry] of [['#9b9e62', 245, 137], ['#e3cd90', 226, 123], ['#83b4ae', 208, 110], ['#70a9a5', 165, 90]] as const) oval(surface, colour, 450, 330, rx, ry);
  for (const [x, y] of [[-136, -20], [-105, 51], [126, -34], [98, 35]] as const) {
    oval(surface, '#8cae72', 450 + x, 330 + y, 19, 9);
    draw(surface, [['#efb5a1', `${round(444 + x, 325 + y, 5, 7)}${round(456 + x, 325 + y, 5, 7)}`], ['#f8d4c2', round(450 + x, 323 + y, 5, 8)]]);
  }
}

/**
 * Looks only at the camera's place, not at its zoom. The limits reach well beyond the painted
 * fields, which end 1080 from the village at the farthest.
 */
const isNear = (camera: Point) => Math.abs(camera.x - VILLAGE.x) < 2200 && Math.abs(camera.y - VILLAGE.y) < 2000;

export function villageDrawGround(surface: Surface, camera: Point, t: number) {
  if (!isNear(camera)) return;
  // The part of the land that the canvas holds, counted from the village. Whatever paintFields
  // draws outside is cut off. At 0.8 pixels to a unit the canvas is 1632 by 1200.
  const [left, top, width, height, sharpness] = [-1080, -660, 2040, 1500, 0.8];
  if (!fields) {
    fields = document.createElement('canvas');
    fields.width = width * sharpness;
    fields.height = height * sharpness;
    const picture = fields.getContext('2d')!;
    picture.scale(sharpness, sharpness);
    // Comes after the scale, so the shift is in units of the land: the village's 0,0 lands on
    // pixel 864,528.
    picture.translate(-left, -top);
    paintFields(picture);
  }
  // Giving the full width and height stretches the smaller canvas back to the size of the land.
  surface.drawImage(fields, VILLAGE.x + left, VILLAGE.y + top, width, height);
  surface.strokeStyle = '#a9d3cb';
  surface.lineWidth = 4;
  surface.lineCap = 'round';
  surface.beginPath();
  for (let i = 0; i < 13; i++) {
    // The first sine spreads the ripples over the pond for good, the second lets them sway by 7
    // with the time. With their half length of 20 they reach 132 from the middle at most, which is
    // still on the water even in the top and bottom rows.
    const [x, y] = [VILLAGE.x + 450 + 105 * sin(2.7 * i) + 7 * sin(0.8 * t + i), VILLAGE.y + 330 - 74 + 12 * i];
    surface.moveTo(x - 20, y);
    surface.quadraticCurveTo(x, y - 5, x + 20, y);
  }
  surface.stroke();
}

/** What moves on the ground itself: the light on the rivers in sight, and the village's pond. The surface lies on the ground. */
export function nDrawLivingGround(surface: Surface, cells: Iterable<WildCell>, camera: Point, t: number, sight: Range) {
  // The streaks come first, so the village's fields lie over any that run beneath them.
  for (const cell of cells) drawStreaks(surface, cell, t, sight);
  villageDrawGround(surface, camera, t);
}

/**
 * Place, scale, then the colours of wall, side and roof. The position in this list is also the
 * index by which drawBarn finds the colours.
 */
const barns = [[-420, -252, 1.15, '#edc68c', '#aa6b52', '#bb6d50'], [79, -255, 0.78, '#d8a578', '#8e7756', '#926a59'], [649, -180, 0.58, '#e6bc7d', '#9b7e55', '#ba7652']] as const;
/**
 * The front wall stands with the middle of its foot at 0,0. The box goes round the whole drawing,
 * shadow and eaves included (the roof ends at 164, the box at 176), and has to grow with it.
 */
const drawBarn = stamp<number>({ left: -112, right: 176, top: -176, bottom: 16 }, (surface, index) => {
  const [, , , wall, side, roof] = barns[index]!;
  oval(surface, '#43553430', 20, 2, 128, 12);
  draw(surface, [
    [side, 'M90 0L148-22L148-98L119-140L90-87Z'],
    [wall, 'M-90 0L-90-87L0-150L90-87L90 0Z'],
    ['#7a634b22', 'M-60 0V-84M-30 0V-110M30 0V-110M60 0V-84', 2],
    [roof, 'M-2-164L62-170L164-92L154-86L104-82Z'],
    ['#ffffff24', 'M2-160L60-166L92-142L40-134Z'],
    ['#7a634b', 'M-102-80L-1-156L102-80', 11],
    ['#5f5b48', 'M-29 0V-42Q-29-66 0-66Q29-66 29-42V0Z'],
    ['#a58d69', 'M-29 0V-42Q-29-66 0-66Q29-66 29-42V0M-26-4L26-46M26-4L-26-46', 5],
    ['#f7db95', 'M-78-58h20v20h-20ZM48-58h20v20h-20Z'],
    ['#a58d69', 'M-78-58h20v20h-20ZM48-58h20v20h-20ZM-68-58v20M58-58v20', 3],
    ['#f7db95', round(0, -104, 10)],
  ]);
});

const drawTree = stamp({ left: -66, right: 66, top: -150, bottom: 12 }, (surface) => {
  oval(surface, '#43553430', 0, 2, 46, 8);
  // The crown is built from back to front, each ball of leaves lighter than the one before.
  draw(surface, [['#82734c', 'M-9 2Q-4-30-7-70L8-70Q5-30 12 2Z'], ['#7a9f63', `${round(28, -78, 32, 27)}`], ['#88a85e', `${round(-26, -82, 34, 29)}`], ['#9ab873', `${round(2, -110, 38, 32)}`], ['#b3cc8a', round(-10, -122, 17, 10)]]);
});
const drawFence = stamp({ left: -54, right: 54, top: -58, bottom: 8 }, (surface) =>
  draw(surface, [['#43553428', round(0, 1, 50, 4)], ['#b99a6c', 'M-49-21H49M-49-39H49', 8], ['#d6ba8a', 'M-49-23H49M-49-41H49', 3], ['#a4855a', 'M-45 0V-49M43 0V-49', 10], ['#c8a877', 'M-47-4V-49M41-4V-49', 3]]));

const trees = [[-745, -170], [-720, 278], [-283, 314], [702, 160], [743, -25], [-110, -185]] as const;
const fences = [[-607, 221], [-502, 248], [-396, 276], [153, 260], [249, 235], [345, 210], [500, -177], [585, -197]] as const;

/** Each with its place, to stand there upright. */
export function villageDrawProps(put: (x: number, y: number, draw: (surface: Surface) => void) => void) {
  // Only the place is moved by the village's position. The painters draw around 0,0, so `put` has
  // to bring the surface to that place before it calls them.
  const at = (x: number, y: number, paint: (surface: Surface) => void) => put(VILLAGE.x + x, VILLAGE.y + y, paint);
  barns.forEach(([x, y, scale], index) => at(x, y, (surface) => drawBarn(surface, 0, 0, index, scale)));
  for (const [x, y] of trees) at(x, y, (surface) => drawTree(surface, 0, 0, ''));
  for (const [x, y] of fences) at(x, y, (surface) => drawFence(surface, 0, 0, ''));
}
