/** The six rooms of the garden: where everything lies when nobody has been there yet. */
import { seededRandom } from '../../../lib/random';
import { decorateExplorerBody } from '../things/explorer';
import { fruitBasket } from '../things/named';
import { jBody, JHEIGHT, JMATERIALS, type JourneyChunk, type Material } from './chunk';

/** Places things by their distance below the top of the cell. */
function builder(chunk: JourneyChunk) {
  // Only y is shifted by the builder. x stays within the cell, as bodies, rails and controls
  // expect it.
  const top = chunk.y;
  return {
    put(kind: Material, x: number, y: number, color = 0, anchored = false) {
      // The same form of id as in addJourneyBody, with the same counter, so toys added later do
      // not clash. The order of the put calls therefore decides the ids.
      const body = jBody(`${chunk.index}b${chunk.seq}`, kind, x, top + y, color);
      chunk.seq += 1;
      body.anchored = anchored;
      chunk.bodies.push(body);
      return body;
    },
    basket(name: string, x: number, y: number) {
      // Baskets are named instead of numbered, so adding one leaves the ids of the other bodies as
      // they are.
      chunk.bodies.push(decorateExplorerBody(jBody(`${chunk.index}${name}`, 'wood', x, top + y), fruitBasket));
    },
    touch(action: string, x: number, y: number, r: number, label: string) {
      chunk.controls.push({ id: `${chunk.index}:${action}`, action, x, y: top + y, r, label });
    },
    plank(x1: number, y1: number, x2: number, y2: number) {
      chunk.rails.push({ x1, y1: top + y1, x2, y2: top + y2, material: 'wood' });
    },
    pond(x: number, y: number, w: number, bottom: number) {
      chunk.water = { x, y: top + y, w, bottom: top + bottom };
    },
    hang(n: number, x: number, y: number, len: number, angle: number, below: number, label: string) {
      chunk.pendulums.push({ x, y: top + y, len, angle, velocity: 0, n });
      // The spot to touch lies where the weight hangs at rest: callers pass below as y plus len,
      // for example 490 + 105 = 595. Change one and the other must follow.
      chunk.controls.push({ id: `${chunk.index}:chime${n}`, action: `chime${n}`, x, y: top + below, r: 31, label: `${label} ${n + 1}` });
    },
  };
}

type Builder = ReturnType<typeof builder>;

/**
 * Serves types 0 and 4, which share planks, pond and toys. Type 0 gets apples, weather and a bell,
 * type 4 loose marbles and a spring.
 */
function orchardAndRuns({ put, basket, touch, plank, pond }: Builder, isGarden: boolean, chunk: JourneyChunk) {
  touch('tree', 156, 190, 88, isGarden ? 'Shake the apple tree' : 'Release another marble');
  const marbles = ['rubber', 'wood', 'stone', 'rubber'] as const;
  marbles.forEach((marble, i) => put(isGarden ? 'apple' : marble, 105 + 37 * i, 158 + 38 * (i % 2), i, true));
  // The order of the planks matters: the ground is rail 0, and swapRamp tilts rail 2 here, the
  // second plank, which is the one beside the gate control. In the home room it takes rail 1.
  plank(65, 300, 340, 365);
  plank(370, 445, 116, 505);
  plank(100, 565, 430, 620);
  put('rubber', 270, 310, 2);
  put('wood', 330, 580, 1);
  put('stone', 600, 680, 3);
  pond(245, 728, 420, 841);
  put('duck', 465, 710, 1);
  put('boat', 570, 705, 0);
  touch('water', 450, 765, 100, 'Splash the water');
  touch('feed', 635, 625, 32, 'Feed the fish');
  touch('bumper', 170, 815, 54, 'Bounce a ball on the mushroom');
  touch('gate', 380, 437, 32, 'Tilt the wooden ramp');
  if (isGarden) {
    touch('cloud', 330, 110, 65, 'Move the cloud over the pot; tap for rain or hold for a gentle storm');
    touch('sun', 640, 190, 32, 'Calm the weather');
    touch('flower0', 330, 350, 40, 'Touch the garden plant; pick fruit when it is ripe');
    touch('bell', 480, 657, 32, 'Ring the brass garden bell');
    chunk.cloudX = 330;
    basket('helperbasket', 430, 690);
  } else {
    touch('spring', 500, 590, 46, 'Press the spring launcher');
    put('rubber', 500, 548, 0);
  }
}

function windAndChimes({ put, touch, hang }: Builder, random: () => number) {
  touch('fan', 205, 220, 80, 'Spin the windmill');
  touch('pump', 520, 290, 46, 'Pump up a balloon');
  touch('balloon', 520, 155, 56, 'Release the balloon');
  for (let i = 0; i < 4; i++) put('leaf', 110 + 125 * i, 380 + 50 * (i % 2), i);
  // Each chime draws a small starting angle between -0.075 and 0.075. Lengths grow from 105 to
  // 157, and the touch spots go down by the same 13.
  for (let n = 0; n < 5; n++) hang(n, 125 + 111 * n, 490, 105 + 13 * n, 0.15 * (random() - 0.5), 595 + 13 * n, 'Swing chime');
  touch('bubbles', 140, 770, 40, 'Blow floating bubbles');
  touch('drum', 470, 783, 70, 'Tap the drum');
}

function home({ put, basket, touch, plank }: Builder) {
  touch('door0', 160, 250, 57, 'Open the front door');
  touch('door1', 350, 250, 57, 'Open the window to let air in');
  touch('door2', 540, 250, 57, 'Open the toy cupboard; close it near a toy to put it away');
  touch('bell', 635, 182, 32, 'Ring the doorbell');
  touch('light', 635, 295, 30, 'Switch the house lights');
  touch('zip', 80, 450, 35, 'Pull open the storage pocket');
  touch('sweep', 220, 760, 58, 'Sweep loose leaves and toys toward the basket');
  plank(315, 660, 620, 710);
  put('rubber', 340, 600, 0);
  put('wood', 460, 625, 1);
  put('stone', 610, 620, 3);
  touch('gate', 465, 690, 38, 'Tilt the toy sorting ramp');
  for (let i = 0; i < 4; i++) put('leaf', 140 + 70 * i, 650 + 35 * (i % 2), i);
  basket('homebasket', 300, 790);
  // The mower is a wooden body with its own size and weight. With radius 36 it rests at 852 - 36 =
  // 816, inside the band from 735 to 885 where cutJourneyGrass works.
  Object.assign(put('wood', 110, 790, 2), { role: 'mower', r: 36, mass: 3 });
  touch('flower0', 130, 620, 32, 'Open the flower');
  touch('flower1', 590, 820, 33, 'Open the flower');
}

function weatherAndWater({ put, touch, pond }: Builder) {
  touch('cloud', 360, 150, 88, 'Move the cloud, tap for rain, or hold for a gentle storm');
  touch('swirl', 540, 505, 48, 'Drag the tornado through loose toys; tap to start or calm it');
  touch('sun', 620, 140, 42, 'Bring out the sunshine');
  // The number in the action is the place in growth, which holds three values.
  for (let i = 0; i < 3; i++) touch(`flower${i}`, 140 + 205 * i, 390, 38, `Plant or touch flower ${i + 1}`);
  pond(80, 710, 570, 841);
  put('boat', 400, 685, 0);
  put('duck', 535, 685, 1);
  put('stone', 610, 650, 2);
  // Two by two, at x 350 and 405 and y 550 and 495. Wooden balls are 54 across, so steps of 55
  // leave them just clear of each other.
  for (let i = 0; i < 4; i++) put('wood', 350 + 55 * (i % 2), 550 - 55 * Math.floor(i / 2), i);
  touch('rebuild', 365, 640, 36, 'Rebuild the scattered wooden toys');
  touch('wheel', 183, 609, 80, 'Spin the waterwheel');
  touch('tap', 85, 500, 32, 'Turn the water tap');
  touch('water', 430, 770, 105, 'Make ripples in the water');
  touch('feed', 620, 570, 32, 'Scatter fish food');
}

function night({ put, touch, hang }: Builder) {
  touch('moon', 570, 150, 58, 'Wake up the moon');
  touch('tree', 160, 240, 75, 'Shake glowing seed pods');
  // The seed pods are bubbles that stay anchored in the tree. Put in loose, they would drift down
  // as soon as the room moves.
  for (let i = 0; i < 4; i++) put('bubble', 115 + 30 * i, 220 + 30 * (i % 2), i, true);
  for (let n = 0; n < 5; n++) hang(n, 110 + 125 * n, 400, 100 + 25 * (n % 3), 0, 500 + 25 * (n % 3), 'Play the hanging bell');
  touch('drum', 210, 750, 74, 'Tap the wooden drum');
  touch('bubbles', 550, 745, 42, 'Release glowing bubbles');
  touch('flower0', 420, 790, 34, 'Open the night flower');
}

/** Rooms far from home have other colours and other matter. */
function vary(chunk: JourneyChunk) {
  for (const body of chunk.bodies) {
    // Anchored bodies get the new colour too, but keep their matter. The new colour then helps to
    // choose the kind: variant 1 and colour 2 give colour 3, and (1 + 3) % 3 picks rubber.
    body.color = (body.color + chunk.variant) % 6;
    if (body.anchored || !['wood', 'rubber', 'stone'].includes(body.kind)) continue;
    body.kind = (['wood', 'rubber', 'stone'] as const)[(chunk.variant + body.color) % 3]!;
    // Kind and matter must change together, since collisions and floating read radius, mass,
    // bounce and density from the body and not from the table.
    Object.assign(body, JMATERIALS[body.kind]);
  }
}

export function createJourneyChunk(index: number, seed = 731): JourneyChunk {
  // The same index and seed give the same stream. The variant takes the first draw and the chimes
  // the next ones, so an extra draw in between would change rooms that exist.
  const random = seededRandom(seed + 7919 * index);
  const type = index % 6;
  // Rooms made by index lie below one another, 900 apart. Index 7 starts at 6300 and has type 1.
  const y = index * JHEIGHT;
  const chunk: JourneyChunk = {
    index, x: 0, y, type, variant: Math.floor(4 * random()),
    time: 0, flow: false, wheelVelocity: 0,
    // The floor goes from edge to edge: whatever rolls on finds the next room's.
    bodies: [], rails: [{ x1: 0, y1: y + 852, x2: 720, y2: y + 852, material: 'ground' }],
    controls: [], ripples: [], particles: [], pendulums: [], water: null,
    wind: 0, spin: 0, cloudX: 360, rain: false, storm: 0, swirl: { x: 540, y: y + 505, power: 0 },
    growth: [0.15, 0.35, 0.1], open: [false, false, false], homeStock: 3, pocketOpen: false, railTilt: false, light: false,
    lava: 0, lavaReady: false, steam: 0, grass: Array<number>(10).fill(0), pump: 0.2, seq: 0, spring: 0,
    fish: { x: 430, y: 0, right: true }, food: [], pendingFruit: [], audioEvents: [], lastBell: -10, fullPulse: 0, sweepPulse: 0,
  };
  const build = builder(chunk);
  if (type === 0 || type === 4) orchardAndRuns(build, type === 0, chunk);
  else if (type === 1) windAndChimes(build, random);
  else if (type === 2) home(build);
  else if (type === 3) weatherAndWater(build);
  else night(build);
  // The first six rooms stay as they are laid out. From index 6 on they vary, except the weather
  // room.
  if (index > 5 && type !== 3) vary(chunk);
  // Has to wait for the layout, which decides whether there is a pond. With water at 710 the fish
  // starts at 775.
  chunk.fish.y = chunk.water ? chunk.water.y + 65 : y + 770;
  return chunk;
}
