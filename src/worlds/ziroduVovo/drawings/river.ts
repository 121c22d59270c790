/*
 * Paints the moving things on and above the river: light on the water, a dinghy, a buoy, a fishing
 * net, wakes, smoke and gulls. All movement is worked out from the time passed in, and chance
 * comes from `rand` with fixed keys, so glints and flocks keep their character from frame to frame
 * without being stored. Rigid shapes are stamped, while parts that change shape, such as wings,
 * cords and foam, are traced anew. Callers give map coordinates, and `heading` is 1 for right and
 * -1 for left.
 */
import { box, draw, oval, place, type Piece, type Surface } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import type { HarborDistrict } from '../land/district';
import { rand } from '../land/hash';
import { HEIGHT, riverCentre, riverHalf } from '../land/lines';
import { cream, gold, ink, red, stone, teal, wood } from './colours';

/** The sun on the water: glints that open and close as the waves pass. */
export function drawGlints(surface: Surface, { column, row, x: west, y: north }: HarborDistrict, left: number, right: number, time: number) {
  // All glints gather in one path and are filled together at the end.
  surface.beginPath();
  for (let glint = 0; glint < 46; glint++) {
    // The keys 700 and up fix a home for the glint, and the sine sways it by 5 to either side.
    const x = west + 840 * rand(column, row, 700 + glint) + 5 * Math.sin(0.3 * time + glint);
    if (x < left || x > right) continue;
    const shine = Math.sin(time * (0.7 + 0.02 * glint) + glint * 2.4);
    // Also drops the negative half of the wave, so a glint is gone for a little over half of its
    // cycle.
    if (shine < 0.05) continue;
    // A share of the river's half width. With `rand` between 0 and 1 it runs from -0.8 to 0.8,
    // which keeps glints off the banks.
    const across = -0.8 + 1.6 * rand(column, row, 760 + glint);
    const y = north + riverCentre(x, row) + across * riverHalf(x, row);
    // Glints lower on the map are wider, as if nearer. Glint 3 at full shine and `across` 0.5 gets
    // (4 + 4.2) * 1.15, about 9.4, to either side.
    const half = (4 + 1.4 * (glint % 5)) * shine * (1 + 0.3 * across);
    surface.moveTo(x - half, y);
    surface.quadraticCurveTo(x, y - 2.6 * shine, x + half, y);
    surface.quadraticCurveTo(x, y + 2.6 * shine, x - half, y);
  }
  surface.fillStyle = '#fffbe0c4';
  surface.fill();
}

/** Light that wanders over the shallows, one soft line after another. */
export function drawSwell(surface: Surface, { row, y: north }: HarborDistrict, left: number, right: number, time: number) {
  surface.strokeStyle = '#e2fbe92e';
  surface.lineWidth = 3.2;
  surface.beginPath();
  for (let wave = 0; wave < 5; wave++) {
    // A line wanders from -0.9 to 0.9 of the half width in 62.5 units of time, then starts over.
    // The five are 0.36 apart: at time 0, wave 2 lies at -0.18.
    const drift = ((wave / 5 + time * 0.016) % 1) * 1.8 - 0.9;
    // Steps of 28, with the last one cut short to land exactly on `right`: 0 to 70 gives 0, 28,
    // 56, 70. The loop ends by the `break` below, so an empty range leaves a single `moveTo` and
    // draws nothing.
    for (let x = left; ; x = Math.min(right, x + 28)) {
      const y = north + riverCentre(x, row) + drift * riverHalf(x, row) + 2.6 * Math.sin(x * 0.045 + time * 0.9 + wave * 2);
      if (x === left) surface.moveTo(x, y);
      else surface.lineTo(x, y);
      if (x >= right) break;
    }
  }
  surface.stroke();
}

const dinghy: readonly Piece[] = [
  ['#0f4a5540', oval(2, 8, 27, 4)],
  [wood[3], 'M1 4V-42', 2.2],
  [cream[0], 'M3.5 -40Q24 -20 22 -3Q12 -1 3.5 -4Z'],
  [cream[2], 'M10 -31Q24 -18 22 -3Q17 -2 14 -2.5Q17 -16 10 -31Z'],
  [red[1], 'M3.5 -25Q11 -22 18.6 -22L21 -15Q12 -14 3.5 -17Z'],
  [gold[1], 'M-1.5 -37Q-16 -18 -15 -4Q-8 -2 -1.5 -4Z'],
  [gold[2], box(-9, -15, 6, 6, 0.6)],
  [wood[3], 'M-26 -3Q-22 9 -12 9H14Q24 7 29 -7Q16 0 2 0Q-14 0 -26 -3Z'],
  [teal[2], 'M-26 -3Q-25 1 -23 4H21Q26 0 29 -7Q16 0 2 0Q-14 0 -26 -3Z'],
  [teal[0], 'M-24 -1.5Q-12 1.5 2 1.5Q16 1.5 26 -4', 1.3],
  [red[1], 'M1 -42L11 -45.5L1 -48Z'],
];
const dinghyStamp = stamp<number>({ left: -30, top: -50, right: 32, bottom: 13 }, (surface) => draw(surface, dinghy));

/**
 * The tilt is multiplied by `heading` so that it changes sides along with the mirrored boat. Under
 * sail it leans a steady 0.07 more.
 */
export const drawDinghy = (surface: Surface, x: number, y: number, heading: number, time: number, sails: boolean) =>
  place(surface, x, y + 1.4 * Math.sin(1.5 * time), () => dinghyStamp(surface, 0, 0, 0), { flip: heading, turn: heading * (0.035 * Math.sin(1.2 * time) + (sails ? 0.07 : 0)) });

const buoy: readonly Piece[] = [
  [red[2], 'M-12 3Q-10 10 0 10T12 3Z'],
  [red[1], 'M-11 3L-6 -14H6L11 3Q0 8 -11 3Z'],
  [cream[0], 'M-9 -4Q0 0 9 -4L7.4 -10Q0 -6 -7.4 -10Z'],
  ['#3f3a4a30', 'M4 5.5L2.5 -14H6L11 3Q8 5 4 5.5Z'],
  [stone[3], 'M-5 -14V-24M5 -14V-24M-6 -24H6', 1.8],
  [red[1], oval(0, -27, 3)],
];
const buoyStamp = stamp<number>({ left: -14, top: -32, right: 14, bottom: 12 }, (surface) => draw(surface, buoy));
const bell: readonly Piece[] = [[gold[1], 'M-3.4 -14.5Q-2.6 -22 0 -22T3.4 -14.5Z'], [gold[2], oval(0, -14, 1.3)]];

export function drawBuoy(surface: Surface, x: number, y: number, ringing: number, time: number) {
  // A slow sway plus a fast shake. `ringing` counts up to 1 and no further, so the shake stays
  // within 0.3 radians.
  const rock = 0.07 * Math.sin(1.9 * time) + 0.3 * Math.min(1, ringing) * Math.sin(15 * time);
  place(surface, x, y + 1.4 * Math.sin(1.6 * time), () => {
    // Painted before the rotation, so the shadow stays flat on the water while the buoy rocks.
    surface.fillStyle = '#0f4a5544';
    surface.beginPath();
    surface.ellipse(2, 8, 17, 4, 0, 0, 2 * Math.PI);
    surface.fill();
    surface.rotate(rock);
    buoyStamp(surface, 0, 0, 0);
    // Turns the bell about its top at 0, -22, against the buoy. A rock of 0.1 leaves the bell at
    // 0.1 - 0.24 = -0.14, so it swings to the other side.
    surface.translate(0, -22);
    surface.rotate(-rock * 2.4);
    surface.translate(0, 22);
    draw(surface, bell);
  });
}

/** Crab nets on long beams, dipped and lifted by the tide. */
const frame: readonly Piece[] = [
  [wood[3], 'M-2 2L-14 -34M6 2L-14 -34M-14 -34L24 -46', 2.8],
  [wood[1], 'M-14 -34L24 -46', 1.2],
  [stone[2], `${oval(-19, -22, 3.4)}${oval(-16, -17, 3)}`],
  [stone[3], 'M-14 -34L-19 -25M-15 -33L-16 -19', 1],
];
const frameStamp = stamp<number>({ left: -26, top: -49, right: 27, bottom: 5 }, (surface) => draw(surface, frame));
export function drawFishingNet(surface: Surface, x: number, y: number, time: number) {
  const lift = Math.sin(0.42 * time);
  place(surface, x, y, () => {
    surface.rotate(0.1 * lift);
    frameStamp(surface, 0, 0, 0);
    // Moves to the tip of the beam, then takes back the tilt, so the net hangs straight down
    // however the frame leans.
    surface.translate(24, -46);
    surface.rotate(-0.1 * lift);
    // From 27 with the net lifted to 45 with it dipped.
    const deep = 36 - 9 * lift;
    surface.strokeStyle = wood[2];
    surface.lineWidth = 1.5;
    surface.beginPath();
    // The ends of the cords. Three of them are corners of the net traced below, so change both
    // together.
    for (const [dx, dy] of [[-24, 0], [22, 2], [-10, 9], [33, 8]] as const) {
      surface.moveTo(0, 0);
      surface.quadraticCurveTo(dx * 0.8, deep * 0.3, dx, deep - 9 + dy);
    }
    surface.stroke();
    surface.fillStyle = '#d8f4ee77';
    surface.strokeStyle = '#f2fff2aa';
    surface.lineWidth = 0.9;
    surface.beginPath();
    surface.moveTo(-24, deep - 9);
    surface.quadraticCurveTo(4, deep + 15, 33, deep - 1);
    surface.lineTo(22, deep - 7);
    surface.quadraticCurveTo(0, deep, -24, deep - 9);
    surface.fill();
    // The threads join the outline's path after the fill, and one stroke then draws both.
    for (let thread = 1; thread < 5; thread++) {
      surface.moveTo(-24 + 11 * thread, deep - 8);
      surface.lineTo(-20 + 11 * thread, deep + 4);
    }
    surface.stroke();
  });
}

/** White water behind whatever is under way. */
export function drawWake(surface: Surface, x: number, y: number, heading: number, time: number) {
  surface.strokeStyle = '#f3fff2b0';
  surface.lineWidth = 2;
  surface.beginPath();
  for (let wave = 0; wave < 4; wave++) {
    // Four curls a quarter of a cycle apart. As `part` grows from 0 to 1, a curl falls back from
    // 38 to 78 behind the boat and its reach above the waterline widens from 4 to 15.
    const part = (wave / 4 + time * 0.7) % 1;
    const back = x - heading * (38 + 40 * part);
    const wide = 4 + 11 * part;
    surface.moveTo(back, y + 9 - wide);
    surface.quadraticCurveTo(back - heading * 6, y + 10, back, y + 11 + wide * 0.7);
  }
  surface.moveTo(x + heading * 47, y + 9);
  surface.quadraticCurveTo(x + heading * 38, y + 16 + Math.sin(9 * time), x + heading * 20, y + 16);
  surface.stroke();
}

export function drawSmoke(surface: Surface, x: number, y: number, heading: number, time: number, sails: boolean) {
  surface.fillStyle = '#fffaf0';
  for (let puff = 0; puff < (sails ? 4 : 2); puff++) {
    // Under sail there are four quick puffs that trail far back; otherwise two slow ones rise
    // almost straight up. Each fades to nothing as `part` nears 1, which hides the jump back to
    // the start.
    const part = (puff / (sails ? 4 : 2) + time * (sails ? 0.5 : 0.22)) % 1;
    surface.globalAlpha = 0.62 * (1 - part);
    surface.beginPath();
    surface.ellipse(x - heading * (7 + part * (sails ? 30 : 8)), y - 46 - 22 * part, 2.4 + 5 * part, 2 + 4 * part, 0, 0, 2 * Math.PI);
    surface.fill();
  }
  // The alpha outlives this call, so it has to be put back for whatever is painted next.
  surface.globalAlpha = 1;
}

/** At rest it folds its wings; in the air it beats them. */
export function drawGull(surface: Surface, x: number, y: number, heading: number, flies: boolean, time: number) {
  // At 1 the wing tip is up at -22, at -1 down at 8. A fixed time freezes the wing: `drawFlocks`
  // passes 0.02 for a glide, which gives sin 0.3, about 0.3.
  const beat = flies ? Math.sin(15 * time) : 0;
  const breathes = flies ? 0 : 0.4 * Math.sin(2 * time);
  place(
    surface,
    x,
    y,
    () => {
      // The stamp holds the body alone; the wing changes from frame to frame and is traced over
      // it.
      gullStamp(surface, 0, 0, flies ? 'flies' : 'rests');
      surface.fillStyle = '#b9c9d3';
      surface.beginPath();
      surface.moveTo(4, -5);
      if (flies) {
        surface.quadraticCurveTo(-3, -6 - 14 * beat, -12, -7 - 15 * beat);
        surface.quadraticCurveTo(-8, -3 - 4 * beat, -4, -3);
      } else {
        surface.quadraticCurveTo(-3, -9 + breathes, -12, -3);
        surface.quadraticCurveTo(-4, -0.5, 3, -2);
      }
      surface.fill();
    },
    { flip: heading },
  );
}
const gullBody: readonly Piece[] = [
  [gold[2], 'M-1 0V3M2 0V3', 1.2],
  ['#ffffff', 'M-11 -3Q-6 -8 2 -7Q3 -12 7 -12Q11 -11 10.5 -7Q9 0 1 0.5Q-6 0.5 -11 -3Z'],
  [gold[1], 'M10.4 -9.5L15 -8L10.5 -6.8Z'],
  [ink, oval(7.8, -9, 0.9)],
];
/**
 * Drops the first piece, so the legs must stay first in `gullBody`.
 */
const legsUp = gullBody.slice(1);
const gullStamp = stamp<'flies' | 'rests'>({ left: -13, top: -14, right: 17, bottom: 5 }, (surface, look) => draw(surface, look === 'flies' ? legsUp : gullBody));

const flockEvery = 620;
/** Gulls are always on their way somewhere. What they fly over answers a finger, not they. */
export function drawFlocks(surface: Surface, { left, right, top, bottom }: { left: number; right: number; top: number; bottom: number }, time: number) {
  const drift = 54 * time;
  // Begins 400 above the view because birds and their shadows lie up to about that far below the
  // top of their row.
  for (let row = Math.floor((top - 400) / HEIGHT); row * HEIGHT < bottom; row++) {
    // The index belongs to the drifting flock, not to a place on the map, so `rand` gives it the
    // same birds all the way across. At time 100 the drift is 5400; with `left` at 0 the first
    // index is -10, at x -800, and the next flocks follow at -180 and 440.
    for (let flock = Math.floor((left - drift) / flockEvery) - 1; flock * flockEvery + drift < right + 60; flock++) {
      // One to three birds, as long as `rand` stays below 1. The followers trail 34 apart.
      for (let bird = 0; bird < 1 + Math.floor(2.6 * rand(flock, row, 900)); bird++) {
        const x = flock * flockEvery + drift - 34 * bird + 8 * Math.sin(0.9 * time + bird);
        const y = row * HEIGHT + 190 + 110 * rand(flock, row, 901) + 26 * (bird % 2) - 12 * bird + 30 * Math.sin(0.35 * time + flock);
        // Its shadow falls lower down.
        if (x < left - 40 || x > right + 20 || y < top - 65 || y > bottom + 20) continue;
        surface.fillStyle = '#0f4a5526';
        surface.beginPath();
        surface.ellipse(x + 26, y + 58, 9, 2.6, 0, 0, 2 * Math.PI);
        surface.fill();
        // A few beats, then it glides.
        drawGull(surface, x, y, 1, true, (time * 0.6 + bird * 0.4) % 3 < 1.5 ? time * 0.7 + bird : 0.02);
      }
    }
  }
}
