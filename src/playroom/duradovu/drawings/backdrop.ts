/** What stands still behind a room: the night, islands far away, and the ground with what grows on it. Painted once. */
import type { GlowIsland } from '../../../content/explorerWorlds';
import { draw, oval, type Piece, type Surface } from '../../../lib/page/pathArt';
import { seededRandom } from '../../../lib/random';
import { inks } from '../../../pictures/palette';
import type { Island } from '../land/islands';
import { disc, glow } from './light';

interface Place {
  width: number;
  height: number;
  /** Down to there are words, and no stars between their letters. */
  ceiling: number;
  /**
   * The line that scenery is measured from, in pixels from the top; greater values lie lower in
   * the picture.
   */
  floor: number;
  island: Island;
}

const { honey, rose, teal, leaf, sky, violet, cream, peach, earth, night } = inks;

/** The same stars each time. */
function scatter(count: number, draw: (x: number, y: number, size: number) => void) {
  // The generator starts anew from the same seed at each call, and a star takes three numbers in a
  // fixed order: across, down, size. A larger count therefore keeps the earlier stars and adds
  // more after them.
  const next = seededRandom(7);
  for (let index = 0; index < count; index += 1) draw(next(), next(), next());
}

const star = new Path2D('M0 -1Q.16 -.16 1 0Q.16 .16 0 1Q-.16 .16 -1 0Q-.16 -.16 0 -1Z');

export function paintStars(surface: Surface, width: number, height: number, count: number) {
  scatter(count, (x, y, size) => {
    surface.save();
    surface.translate(x * width, y * height);
    // Squaring keeps most stars small: a size of 0.5 gives a radius of 4.25, while 1 gives 11.
    const radius = 2 + size * size * 9;
    surface.scale(radius, radius);
    surface.globalAlpha = 0.45 + size * 0.5;
    surface.fillStyle = cream[1];
    surface.fill(star);
    surface.restore();
  });
}

export function paintSky(surface: Surface, width: number, height: number, [top, bottom]: readonly [string, string]) {
  const light = surface.createLinearGradient(0, 0, width * 0.2, height);
  light.addColorStop(0, top);
  light.addColorStop(1, bottom);
  surface.fillStyle = light;
  surface.fillRect(0, 0, width, height);
}

/** An island that one could go to. */
function paintFar(surface: Surface, x: number, y: number, size: number, top: string, shade: string) {
  surface.save();
  surface.translate(x, y);
  surface.scale(size, size);
  // Drawn around its own middle, 100 units wide, so a size of 0.46 makes it 46 pixels across. The
  // rock comes first because the two ovals must cover its flat upper edge.
  draw(surface, [
    [violet[3], 'M-50 0Q-46 18 -28 22Q-18 40 0 44Q20 40 28 22Q46 16 50 0Z'],
    [shade, oval(0, 0, 50, 10)],
    [top, oval(-1, -2, 48, 8)],
  ]);
  surface.restore();
}

function crown(surface: Surface, x: number, ground: number, height: number, radius: number, [light, deep]: readonly [string, string], trunk: string = earth[3]) {
  surface.fillStyle = trunk;
  // The trunk ends at the crown's middle, hidden by the discs, and goes 4 pixels into the ground
  // so that no gap shows. A height of 130 with a radius of 52 reaches 182 pixels up.
  surface.fillRect(x - 5, ground - height, 10, height + 4);
  disc(surface, x, ground - height, radius, deep);
  // The lighter disc is smaller and moved up and left, which leaves a deep rim at the lower right.
  disc(surface, x - radius * 0.14, ground - height - radius * 0.12, radius * 0.84, light);
}

function tuft(surface: Surface, x: number, y: number, size: number, colour: string) {
  surface.save();
  surface.translate(x, y);
  surface.scale(size, size);
  draw(surface, [[colour, 'M-12 2Q-12 -8 -18 -14Q-6 -12 -4 0Q-4 -14 0 -22Q5 -14 4 0Q6 -12 18 -14Q12 -8 12 2Z']]);
  surface.restore();
}

/**
 * The three heights are pixels above the floor at the left edge, at 55% of the width and at the
 * right edge. The shape goes on to 20 pixels below the floor, so whatever is painted as ground
 * afterwards must cover that strip.
 */
const hills = (surface: Surface, { width, floor }: Place, colour: string, heights: readonly [number, number, number]) => {
  surface.fillStyle = colour;
  surface.beginPath();
  surface.moveTo(0, floor + 20);
  surface.lineTo(0, floor - heights[0]);
  surface.bezierCurveTo(width * 0.25, floor - heights[0] - 40, width * 0.3, floor - heights[1], width * 0.55, floor - heights[1]);
  surface.bezierCurveTo(width * 0.78, floor - heights[1], width * 0.8, floor - heights[2] - 30, width, floor - heights[2]);
  surface.lineTo(width, floor + 20);
  surface.fill();
};

function ground(surface: Surface, { width, height, floor }: Place, [top, shade]: readonly [string, string]) {
  surface.fillStyle = shade;
  surface.beginPath();
  // The ellipse is wider than the picture, so its ends never show. Its top lies at floor - 26 in
  // the middle (70 - 96) and sinks to about floor - 4 at the sides.
  surface.ellipse(width / 2, floor + 70, width * 0.78, 96, 0, 0, 2 * Math.PI);
  surface.rect(0, floor + 70, width, height);
  surface.fill();
  surface.fillStyle = top;
  surface.beginPath();
  // This top lies at floor - 22, so 4 pixels of the shade remain above it as a rim.
  surface.ellipse(width / 2, floor + 62, width * 0.76, 84, 0, 0, 2 * Math.PI);
  surface.fill();
  surface.fillStyle = violet[3];
  surface.beginPath();
  // The front edge lies 62% of the way from floor to bottom, but at least 74 pixels down. With a
  // height of 800 and a floor of 500 it is at 686; with only 100 pixels below the floor the 74
  // wins.
  const edge = floor + Math.max(74, (height - floor) * 0.62);
  surface.moveTo(0, edge);
  surface.quadraticCurveTo(width / 2, edge + 34, width, edge);
  surface.lineTo(width, height);
  surface.lineTo(0, height);
  surface.fill();
  surface.fillStyle = violet[2];
  // The remainders make the marks look irregular without chance, so a repaint gives the same ones.
  // At x = 24 the mark starts 29 pixels below the edge and is 46 long.
  for (let x = 24; x < width; x += 88) surface.fillRect(x, edge + 26 + ((x * 7) % 15), 7, 30 + ((x * 5) % 26));
  surface.fillStyle = shade;
  surface.beginPath();
  // This band of shade covers the seam between ground and rock: in the middle it runs from edge +
  // 7 to edge + 20, and the rock's curve passes at edge + 17.
  surface.moveTo(0, edge - 10);
  surface.quadraticCurveTo(width / 2, edge + 24, width, edge - 10);
  surface.lineTo(width, edge + 2);
  surface.quadraticCurveTo(width / 2, edge + 38, 0, edge + 2);
  surface.fill();
}

/**
 * The record's type demands a painter for every island key. Positions across are shares of the
 * width, while most sizes and depths are pixels measured from the floor.
 */
const scenery: Readonly<Record<GlowIsland, (surface: Surface, place: Place) => void>> = {
  moon(surface, place) {
    hills(surface, place, '#E0A9C055', [70, 30, 96]);
    ground(surface, place, place.island.ground);
    for (const [x, y, size] of [[0.2, 34, 1], [0.5, 52, 0.7], [0.82, 30, 1.2], [0.66, 60, 0.5]] as const) {
      draw(surface, [[honey[2], oval(place.width * x, place.floor + y, 24 * size, 7 * size)], ['#D98F2A', oval(place.width * x - 1, place.floor + y - 1, 18 * size, 4.6 * size)]]);
    }
  },
  ribbon(surface, place) {
    hills(surface, place, '#C978A855', [110, 50, 84]);
    crown(surface, place.width * 0.08, place.floor + 8, 130, 52, [rose[2], '#B9536F']);
    crown(surface, place.width * 0.97, place.floor + 8, 112, 46, [peach[2], peach[3]]);
    ground(surface, place, place.island.ground);
    // The depth follows from x: 0.14 gives 14 more pixels and 0.36 gives 6, while 0.6 and 0.9 give
    // none.
    for (const x of [0.14, 0.36, 0.6, 0.9]) tuft(surface, place.width * x, place.floor + 22 + ((x * 100) % 30), 0.7, rose[2]);
  },
  frog(surface, place) {
    const { width, floor, height } = place;
    hills(surface, place, '#6FA5B855', [90, 130, 60]);
    hills(surface, place, teal[3], [74, 52, 78]);
    // The same hills again, 8 to 12 pixels lower, leave the darker teal as a rim along the top.
    hills(surface, place, teal[2], [66, 40, 70]);
    surface.fillStyle = '#3E7FA8';
    // Water takes the place of the ground here. It starts 14 pixels above the floor and hides the
    // lower ends of the hills.
    surface.fillRect(0, floor - 14, width, height);
    surface.fillStyle = '#5FA8C4';
    surface.beginPath();
    surface.ellipse(width * 0.46, floor + 34, width * 0.56, 42, 0, 0, 2 * Math.PI);
    surface.fill();
    surface.fillStyle = '#8CC9D6';
    for (const [x, y, long] of [[0.16, 26, 46], [0.58, 44, 60], [0.8, 22, 34], [0.36, 62, 40], [0.7, 78, 50]] as const) surface.fillRect(width * x, floor + y, long, 3);
    draw(surface, [[teal[3], `M0 ${height}V${height - 44}Q${width * 0.2} ${height - 74} ${width * 0.42} ${height - 30}T${width} ${height - 50}V${height}Z`], [teal[2], `M0 ${height}V${height - 34}Q${width * 0.2} ${height - 62} ${width * 0.4} ${height - 20}T${width} ${height - 40}V${height}Z`]]);
    for (const [x, tall] of [[0.03, 120], [0.08, 92], [0.93, 130], [0.98, 100], [0.12, 66]] as const) {
      draw(surface, [[leaf[3], `M${width * x} ${floor + 6}Q${width * x + 3} ${floor - tall / 2} ${width * x + 6} ${floor - tall}`, 4], [earth[2], `M${width * x + 6} ${floor - tall - 8}V${floor - tall + 16}`, 10]]);
    }
  },
  pin(surface, place) {
    hills(surface, place, '#4E5C8E66', [150, 90, 180]);
    for (const [x, tall, round] of [[0.06, 180, 60], [0.62, 150, 50], [0.95, 200, 66]] as const) crown(surface, place.width * x, place.floor + 8, tall, round, ['#3F6F6A', '#2F5560'], '#46384F');
    ground(surface, place, place.island.ground);
    for (const x of [0.06, 0.26, 0.5, 0.74, 0.94]) tuft(surface, place.width * x, place.floor + 20 + ((x * 130) % 34), 0.8, leaf[3]);
  },
  comet(surface, place) {
    const { width, floor } = place;
    const head = { x: width * 0.7, y: floor * 0.17 };
    // The tail leaves the picture at the upper right. The head is drawn after it, and its radius
    // of 12 covers the tail's blunt start, which is 22 high.
    draw(surface, [
      ['#6F62A8', `M${head.x} ${head.y + 11}Q${width * 0.95} ${head.y - 6} ${width * 1.1} ${-floor * 0.04}L${width * 1.02} ${-floor * 0.08}Q${width * 0.9} ${head.y - 30} ${head.x} ${head.y - 11}Z`],
      [violet[0], oval(head.x, head.y, 12)],
    ]);
    hills(surface, place, '#5E7FC055', [50, 76, 40]);
    ground(surface, place, place.island.ground);
    for (const [x, size] of [[0.06, 1.1], [0.93, 1.4], [0.86, 0.8]] as const) {
      surface.save();
      surface.translate(width * x, floor + 16);
      surface.scale(size, size);
      draw(surface, [[sky[3], 'M-20 4L-14 -40L-2 -54L8 4Z'], [sky[1], 'M-20 4L-14 -40L-6 4Z'], [violet[1], 'M2 4L10 -30L20 -22L22 4Z'], [violet[0], 'M2 4L10 -30L12 4Z']]);
      surface.restore();
    }
    for (const [x, y] of [[0.3, 40], [0.62, 54], [0.78, 34]] as const) draw(surface, [[sky[2], oval(width * x, floor + y, 22, 6)]]);
  },
  shadow(surface, place) {
    hills(surface, place, '#6A4F9A66', [120, 60, 100]);
    ground(surface, place, place.island.ground);
    surface.fillStyle = violet[2];
    for (const [x, y] of [[0.12, 44], [0.4, 62], [0.72, 48], [0.9, 66]] as const) surface.fillRect(place.width * x - 24, place.floor + y, 48, 4);
    draw(surface, [[night[2], oval(place.width * 0.06, place.floor + 12, 30, 18)], [night[1], oval(place.width * 0.055, place.floor + 8, 25, 14)]]);
  },
};

export function paintBackdrop(surface: Surface, place: Place) {
  const { width, height, ceiling, floor, island } = place;
  paintSky(surface, width, height, island.sky);
  surface.save();
  surface.translate(0, ceiling);
  // The move down by ceiling is taken off the height again, so stars lie between ceiling and 90%
  // of the floor. A width of 390 gives 33 stars, or 16 for the comet's island.
  paintStars(surface, width, floor * 0.9 - ceiling, Math.round(width / (island.key === 'comet' ? 24 : 12)));
  surface.restore();
  glow(surface, width * 0.55, floor * 0.62, Math.min(width, floor) * 0.7, '#FFC6D9', 0.34);
  paintFar(surface, width * 0.2, floor * 0.5, 0.46, teal[1], teal[2]);
  paintFar(surface, width * 0.86, floor * 0.6, 0.34, peach[1], peach[2]);
  // The scenery must come last, because its hills and ground cover the lower sky and stand in
  // front of the far islands.
  scenery[island.key](surface, place);
}

/** The rock that an island floats on, around the middle of its ground. */
export const islandRock: readonly Piece[] = [
  [violet[3], 'M-104 0Q-98 32 -62 44Q-44 76 -16 78Q0 98 18 77Q48 74 62 44Q98 32 104 0Z'],
  ['#8D70CBCC', 'M-104 0Q-98 32 -62 44Q-44 76 -16 78L-5 0Z'],
  [violet[2], 'M-60 22L-50 40M-31 30L-23 60M24 24L28 58M62 20L56 36', 5],
];
/**
 * The upper oval is smaller and moved up and left, so the shade shows mostly below and at the
 * right. At 105 to each side the ground reaches just past the rock's 104.
 */
export const islandGround = ([top, shade]: readonly [string, string]): readonly Piece[] => [[shade, oval(0, 0, 105, 22)], [top, oval(-3, -3.6, 101, 17.6)]];
