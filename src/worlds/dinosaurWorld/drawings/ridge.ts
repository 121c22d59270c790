/*
 * Draws the volcano, its lava channel with a bridge, and the cave. The parts that stand still are
 * stamps drawn around their own origin and placed at VENT or CAVE. Glow, smoke, lava front, steam
 * and fliers are worked out afresh on each call from a time or an age, so nothing here remembers
 * an animation. Lava front and steam share one clock: the steam starts when the front arrives.
 * With reduced set, smoke and glow stand still and fewer puffs and fliers are drawn.
 */
import { place } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import { rng } from '../land/random';
import { BRIDGE, CAVE, CHANNEL, channelX, MOUTH, VENT } from '../land/ridge';
import { bend, ellipse, shape, stroke, type Surface } from './shapes';

/**
 * Wide to narrow: each stroke leaves a rim of the one before, from the bank to the bright core.
 */
const lava = [[37, '#aa847d'], [27, '#635263'], [18, '#c75c46'], [9, '#f09b59']] as const;

function drawChannel(surface: Surface) {
  surface.lineCap = 'round';
  surface.lineJoin = 'round';
  for (const [width, colour] of lava) {
    surface.strokeStyle = colour;
    surface.lineWidth = width;
    surface.beginPath();
    bend(surface, CHANNEL);
    surface.stroke();
  }
  for (const [x, y, size] of [[-24, 8, 5], [40, -6, 6], [52, 22, 5], [47, 40, 4], [-33, 46, 5], [-36, 72, 6], [16, 70, 4], [36, 88, 6], [-6, 98, 5]] as const) {
    ellipse(surface, x + 1, y + 2, size * 1.3, size * 0.7, '#4d3f4d40');
    ellipse(surface, x, y, size * 1.15, size * 0.8, '#6d5b69');
    ellipse(surface, x - 1.2, y - 1.2, size * 0.6, size * 0.35, '#93808a');
  }
  // Last, so that the bridge lies over the lava.
  drawBridge(surface);
}

function drawBridge(surface: Surface) {
  const { height: y, left, right } = BRIDGE;
  surface.fillStyle = '#4d3f4d44';
  surface.fillRect(left + 2, y + 6, right - left, 6);
  // Planks are 7 wide but 7.6 apart, which leaves a thin gap between them.
  for (let x = left; x < right; x += 7.6) {
    // Adding 7.6 again and again is not exact, so the plank's number is rounded before odd and
    // even are told apart.
    surface.fillStyle = Math.round((x - left) / 7.6) % 2 ? '#b58257' : '#a5744d';
    surface.fillRect(x, y - 8, 7, 16);
  }
  stroke(surface, [[left, y - 6], [right, y - 6]], 1.6, '#dbb184');
  stroke(surface, [[left, y + 6], [right, y + 6]], 1.6, '#815a40');
  for (const x of [left + 5, right - 5]) stroke(surface, [[x, y - 8], [x, y + 8]], 2.2, '#efdcb2');
}

/**
 * The drawing ignores its key, so the same 0 is passed each time.
 */
const channel = stamp<number>({ left: -54, right: 66, top: -82, bottom: 132 }, drawChannel);
export const paintChannel = (surface: Surface) => channel(surface, VENT.x, VENT.y, 0);

function drawCrater(surface: Surface) {
  ellipse(surface, 16, 4, 122, 27, '#4f445038');
  shape(surface, [[-106, 7], [-82, -14], [-58, -40], [-36, -72], [-20, -84], [22, -85], [38, -70], [58, -42], [84, -12], [104, 6], [60, 19], [-2, 24], [-62, 19]], '#8d7488');
  shape(surface, [[-106, 7], [-82, -14], [-58, -40], [-36, -72], [-22, -83], [-17, -60], [-30, -22], [-44, 20], [-66, 18]], '#ab90a0');
  shape(surface, [[22, -85], [38, -70], [58, -42], [84, -12], [104, 6], [60, 19], [36, 22], [30, -24], [18, -62]], '#6d5870');
  // A fixed seed, so the creases fall in the same places at each drawing.
  const random = rng(27);
  for (let crease = 0; crease < 27; crease++) {
    const x = -86 + 172 * random();
    // Creases may start up to 66 high in the middle but only about 10 at x = 86, which keeps them
    // on the slope.
    const y = -4 - (1 - Math.abs(x) / 96) * 62 * random();
    // Each crease runs down and outwards, away from the middle.
    stroke(surface, [[x, y], [x + Math.sign(x) * 4, y + 7 + 5 * random()]], 1.7, x < 0 ? '#8d748899' : '#5a465f88');
  }
  surface.lineCap = 'round';
  for (const [width, colour] of [[17, '#b9503f'], [11, '#e67a4a'], [5, '#ffc573']] as const) {
    surface.strokeStyle = colour;
    surface.lineWidth = width;
    surface.beginPath();
    // Only the first five points, the stretch that runs down from the rim.
    bend(surface, CHANNEL.slice(0, 5));
    surface.stroke();
  }
  // Covers the upper end of the lava strokes.
  ellipse(surface, 0, -80, 27, 9.5, '#5c4759');
  ellipse(surface, 0, -78.5, 21, 6.8, '#d45f42');
}

/**
 * Mostly set by the shadow, which reaches 16 + 122 = 138 to the right and 4 + 27 = 31 down.
 */
const crater = stamp<number>({ left: -108, right: 139, top: -91, bottom: 32 }, drawCrater);

export function paintVent(surface: Surface, time: number, reduced: boolean) {
  crater(surface, VENT.x, VENT.y, 0);
  surface.save();
  surface.translate(VENT.x, VENT.y);
  // Swings between 0 and 1; with reduced it rests halfway.
  const glow = reduced ? 0.5 : 0.5 + 0.5 * Math.sin(2.3 * time);
  ellipse(surface, -1, -77.5, 14 + 1.5 * glow, 4.2, '#ffb45f');
  ellipse(surface, -3, -77, 6 + 2 * glow, 2, '#ffe9a8');

  for (let puff = 0; puff < (reduced ? 2 : 4); puff++) {
    // Puffs are a quarter of a cycle apart, and a cycle takes about 4.8 units of time. The reduced
    // ones stand at 0.3 and 0.65.
    const phase = reduced ? 0.3 + 0.35 * puff : (0.21 * time + 0.25 * puff) % 1;
    const x = 1 + 10 * phase + 3 * Math.sin(5 * phase + puff);
    // Reaches zero as the phase wraps, so a puff jumps back to the crater unseen.
    surface.globalAlpha = 0.56 * (1 - phase);
    ellipse(surface, x, -83 - 31 * phase, 2.5 + 6 * phase + 3, 2 + 4 * phase + 2, '#efe4df');
  }
  surface.globalAlpha = 1;
  surface.restore();
}

/** The front of the lava after a touch, on its way to the river. */
export function paintLavaFront(surface: Surface, age: number) {
  if (age < 0 || age >= 3.4) return;
  // Travels from -66 to 111 in 2.2, then waits there until 3.4. At age 1.1 it is halfway, at 22.5.
  const head = -66 + Math.min(1, age / 2.2) * 177;
  // From the tail forwards, so the bright head is painted last, on top.
  for (let blob = 4; blob >= 0; blob--) {
    const height = head - 5 * blob;
    // Skips blobs that have not yet entered the channel, and those within 9 of the bridge, so the
    // lava seems to pass beneath it.
    if (height < CHANNEL[0][1] || Math.abs(height - BRIDGE.height) < 9) continue;
    const x = VENT.x + channelX(height);
    ellipse(surface, x, VENT.y + height, 7.5 - 0.6 * blob, 4, '#ff7d4688');
    ellipse(surface, x, VENT.y + height, 5 - 0.6 * blob, 2.7, blob ? '#ffc064' : '#fff1b8');
  }
}

/** The lava has reached the water. */
export function paintSteam(surface: Surface, age: number, reduced: boolean) {
  for (let puff = 0; puff < (reduced ? 3 : 8); puff++) {
    // Runs from 0 to 1 for each puff, beginning at 2.2, when the lava front stops. Later puffs
    // follow 0.065 apart, so the eighth is gone by about 4.2.
    const part = (age - 2.2 - 0.065 * puff) / 1.55;
    if (part < 0 || part > 1) continue;
    surface.globalAlpha = 0.76 * (1 - part);
    // The sine sends puffs to different sides; puff 0 rises straight up.
    ellipse(surface, MOUTH.x + 22 * part * Math.sin(4 * puff), MOUTH.y - 3 - 33 * part, 4 + 8 * part, 3 + 5 * part, '#fbfffa');
  }
  // Without this, whatever is painted next would be faint.
  surface.globalAlpha = 1;
}

function drawCave(surface: Surface) {
  ellipse(surface, 10, 5, 100, 17, '#4f445038');
  shape(surface, [[-92, 6], [-84, -22], [-62, -45], [-30, -59], [8, -63], [46, -52], [74, -30], [90, 4], [40, 12], [-48, 12]], '#8f8798');
  shape(surface, [[-92, 6], [-84, -22], [-62, -45], [-30, -59], [-16, -52], [-46, -30], [-58, 9]], '#b0a8b3');
  shape(surface, [[8, -63], [46, -52], [74, -30], [90, 4], [56, 10], [50, -22], [30, -44]], '#716a7f');
  for (const [x, y, size] of [[-70, 2, 9], [62, 3, 11], [40, -46, 6]] as const) ellipse(surface, x, y, size, size * 0.6, '#a39bab');
  ellipse(surface, -4, 4, 41, 7, '#d8c9ae');
  surface.fillStyle = '#3d3547';
  surface.beginPath();
  surface.moveTo(-37, 4);
  surface.bezierCurveTo(-38, -46, 28, -50, 30, 4);
  surface.fill();
  // A lighter strip over the left of the dark mouth gives the opening a wall.
  surface.fillStyle = '#574c60';
  surface.beginPath();
  surface.moveTo(-37, 4);
  surface.bezierCurveTo(-38, -34, -14, -38, -8, -33);
  surface.bezierCurveTo(-24, -26, -27, -12, -26, 4);
  surface.fill();
  for (const [x, high] of [[-20, 6], [-9, 9], [4, 7], [15, 5]] as const) shape(surface, [[x - 3, -32], [x + 3, -32], [x, -32 + high]], '#7c7488');
}

const cave = stamp<number>({ left: -94, right: 112, top: -65, bottom: 24 }, drawCave);

export function paintCave(surface: Surface, age: number, reduced: boolean) {
  cave(surface, CAVE.x, CAVE.y, 0);
  // The fourth flier is done at 0.57 + 2.65 = 3.22, so nothing is cut short here.
  if (age >= 3.8) return;
  place(surface, CAVE.x, CAVE.y, () => {
    for (let flier = 0; flier < (reduced ? 2 : 4); flier++) paintFlier(surface, flier, age, reduced);
  });
}

function paintFlier(surface: Surface, flier: number, age: number, reduced: boolean) {
  // Each flier sets off 0.19 after the one before and shares the same flight time. Before and
  // after its flight it is not drawn.
  const part = (age - 0.19 * flier) / 2.65;
  if (part < 0 || part > 1) return;
  // Later fliers go farther in the same time, ending at 63, 77, 91 and 105, so the group spreads
  // out.
  const x = -7 + part * (70 + 14 * flier);
  const y = -12 - 49 * Math.sin(1.72 * part) - 4 * flier;
  const flap = reduced ? -2 : 5 * Math.sin(31 * part + flier);
  // Fully visible for the first three quarters of the flight, then fading to nothing.
  surface.globalAlpha = Math.min(1, 4 * (1 - part));
  shape(surface, [[x, y], [x - 10, y - flap - 1], [x - 6, y + 2.5]], '#6d5364');
  shape(surface, [[x, y], [x + 10, y - flap - 1], [x + 6, y + 2.5]], '#8a6c7c');
  ellipse(surface, x, y + 0.6, 2, 3, '#4d3b4b');
  shape(surface, [[x + 1, y - 1], [x + 7, y - 2.5], [x + 1, y + 1]], '#e4b47a');
  surface.globalAlpha = 1;
}
