/** How a place in the endless grid becomes a room: near home one of the six, farther out four things of the catalogue. */
import { explorerSpec } from '../things/catalogue';
import { catalogIdsForCell, decorateExplorerBody } from '../things/explorer';
import {
  appleTree, bellows, blouse, carrotBed, deskFan, feather, flowerBud, football, fruitBasket, morningSun, pinwheel,
  rainCloud, rubberBall, sailboat, socks, springLauncher, steelBolt, washTub, wateringCan, waterwheel, woodenBall,
} from '../things/named';
import { jBody, jClamp, JHEIGHT, JWIDTH, type Discovery, type JourneyBody, type JourneyChunk } from './chunk';
import { createJourneyChunk } from './layouts';

/**
 * Lays a board 8 below the lower edge of a body, reaching equally far to both sides. The body's y
 * is already garden wide, so chunk.y is not added, unlike in plank and pond.
 */
const shelf = (chunk: JourneyChunk, { x, y, r }: JourneyBody, reach: number) =>
  void chunk.rails.push({ x1: x - reach, y1: y + r + 8, x2: x + reach, y2: y + r + 8, material: 'wood' });

const plank = (chunk: JourneyChunk, x1: number, y1: number, x2: number, y2: number) =>
  void chunk.rails.push({ x1, y1: chunk.y + y1, x2, y2: chunk.y + y2, material: 'wood' });

/**
 * A room has one water at most, so a second call replaces the first.
 */
const pond = (chunk: JourneyChunk, x: number, y: number, w: number, bottom: number) =>
  void (chunk.water = { x, y: chunk.y + y, w, bottom: chunk.y + bottom });

/**
 * Takes y as a height in the whole garden. The id is made of the room's key and the name, so the
 * key must be set before, and a name may be used once per room. The catalogue id must be a known
 * one. The body is returned so that callers can see whether it is anchored.
 */
function putThing(chunk: JourneyChunk, name: string, id: number, x: number, y: number, color = 0) {
  const body = decorateExplorerBody(jBody(`${chunk.key}${name}`, explorerSpec(id)!.material, x, y, color), id);
  chunk.bodies.push(body);
  return body;
}

const familyOf = (body: JourneyBody) => explorerSpec(body.catalogId)?.family;
const apart = (one: JourneyBody, x: number, y: number) => Math.hypot(one.x - x, one.y - y);

/**
 * Clears the layout's furniture and leaves bare ground 850 below the room's top. Setting
 * catalogZone is what later lets connectJourneyObjects add partners.
 */
function emptyRoom(chunk: JourneyChunk) {
  chunk.catalogZone = true;
  chunk.controls = [];
  chunk.bodies = [];
  chunk.pendulums = [];
  chunk.water = null;
  chunk.rails = [{ x1: 0, y1: chunk.y + 850, x2: JWIDTH, y2: chunk.y + 850, material: 'ground' }];
}

/**
 * Places for the catalogue's things, from the room's corner. createJourneyCell takes one for each
 * id, so more than four ids would fail there.
 */
const stands = [[180, 235], [505, 270], [190, 585], [510, 630]] as const;

/** What a thing needs to be played with stands beside it. */
function addHelpers(chunk: JourneyChunk) {
  // A copy from before any help came, so helpers do not call for helpers of their own.
  const things = [...chunk.bodies];
  const first = (...wanted: string[]) => things.find((body) => wanted.includes(familyOf(body)!));
  const thing = (...ids: number[]) => things.find((body) => ids.includes(body.catalogId!));
  const help = (id: number, x: number, y: number) => {
    // Nothing is added twice, nor once the room holds twelve bodies.
    if (chunk.bodies.length < 12 && !chunk.bodies.some((body) => body.catalogId === id)) putThing(chunk, `helper${id}`, id, x, y);
  };
  const plant = first('plant');
  if (plant) {
    const hasWater = things.some((body) => familyOf(body) === 'vessel' && apart(body, plant.x, plant.y) <= 170);
    // Goes past help on purpose: a vessel farther than 170 away does not count, so this plant gets
    // its own can even if another stands across the room.
    if (!hasWater) putThing(chunk, 'helper-can', wateringCan, plant.x + 105, plant.y - 60);
    help(fruitBasket, plant.x - 85, plant.y + 145);
  }
  const wheel = thing(waterwheel);
  if (wheel) {
    help(wateringCan, wheel.x + 90, wheel.y - 60);
    help(sailboat, 350, chunk.y + 730);
  }
  const magnet = first('magnet');
  if (magnet) help(steelBolt, magnet.x + 100, magnet.y);
  const fan = thing(deskFan, bellows);
  if (fan) {
    help(pinwheel, fan.x + 130, fan.y);
    help(feather, fan.x + 65, fan.y + 90);
  }
  // The helpers among them: a can that was just given wants to be filled.
  if (chunk.bodies.some((body) => ['float', 'vessel'].includes(familyOf(body)!))) pond(chunk, 70, 720, 580, 842);
}

/**
 * A room made by hand for one cell. The places of its things count from the room's corner, and
 * build runs after they are placed, to add rails, water or controls.
 */
interface Scene {
  name: Discovery;
  things: readonly (readonly [id: number, x: number, y: number])[];
  build(chunk: JourneyChunk): void;
}

/**
 * The key is column and row, written just as createJourneyCell writes it.
 */
const scenes: Readonly<Record<string, Scene>> = {
  '-2,1': {
    name: 'volcano',
    things: [[wateringCan, 505, 440], [woodenBall, 130, 620], [football, 540, 760]],
    build(chunk) {
      const touch = (action: string, x: number, y: number, r: number, label: string) =>
        chunk.controls.push({ id: `${chunk.key}:${action}`, action, x, y: chunk.y + y, r, label });
      // Scenes are built after moveTo has renamed the controls, so touch has to form the same kind
      // of id, key and action, by itself.
      touch('volcano', 320, 330, 65, 'Tap the volcano; watch lava cool into a rock');
      touch('cool', 590, 580, 35, 'Let the volcano rest and cool');
      pond(chunk, 475, 660, 170, 810);
      // Falls by 100 from left to right and ends above the pond, which begins at x 475, so what
      // rolls down it gets to the water.
      plank(chunk, 110, 660, 540, 760);
    },
  },
  '2,0': {
    name: 'orchard',
    things: [[appleTree, 200, 265], [wateringCan, 315, 215], [fruitBasket, 330, 615], [rainCloud, 200, 110], [carrotBed, 525, 350]],
    // Begins under the tree and slopes down towards the basket.
    build: (chunk) => plank(chunk, 100, 350, 360, 450),
  },
  '-2,0': {
    name: 'laundry',
    things: [[washTub, 220, 650], [socks, 245, 535], [deskFan, 110, 330], [morningSun, 550, 140], [blouse, 390, 530]],
    build: (chunk) => pond(chunk, 120, 610, 340, 775),
  },
  '0,2': {
    name: 'wind-garden',
    things: [[deskFan, 150, 310], [pinwheel, 320, 310], [feather, 220, 400], [bellows, 500, 410], [sailboat, 370, 745]],
    build: (chunk) => pond(chunk, 70, 710, 580, 842),
  },
  '2,1': {
    name: 'ball-workshop',
    things: [[springLauncher, 170, 650], [rubberBall, 170, 585], [woodenBall, 310, 260], [football, 520, 620], [fruitBasket, 500, 740]],
    build(chunk) {
      // The wooden ball starts above this plank, which leads down to the right; the next one leads
      // back to the left.
      plank(chunk, 250, 310, 590, 440);
      plank(chunk, 570, 500, 300, 575);
    },
  },
};

/**
 * Needs the room already in its place, since it looks up the key and adds chunk.y. A cell with a
 * scene loses whatever was there, catalogue things and helpers too; the others pass through
 * unchanged.
 */
export function applyDiscoveryScene(chunk: JourneyChunk) {
  const scene = scenes[chunk.key ?? ''];
  if (!scene) return chunk;
  emptyRoom(chunk);
  chunk.discovery = scene.name;
  for (const [id, x, y] of scene.things) putThing(chunk, `scene${id}`, id, x, chunk.y + y, id % 6);
  scene.build(chunk);
  return chunk;
}

/** What answers a thing: its partner, and where that stands. */
function partnerOf(body: JourneyBody): readonly [id: number, x: number, y: number] | undefined {
  const { family, name } = explorerSpec(body.catalogId)!;
  // Must come before the switch: the tub gets socks here, whatever its family would be given.
  if (body.catalogId === washTub) return [socks, 70, -45];
  switch (family) {
    case 'plant':
      return [wateringCan, 90, -55];
    case 'spring':
    case 'music':
      return [rubberBall, 0, -95];
    case 'weather':
      // Suns go without a partner; other weather gets a flower bud below it.
      return name.toLowerCase().includes('sun') ? undefined : [flowerBud, 0, 135];
    case 'basket':
      return [appleTree, 0, -135];
    case 'cloth':
      return [deskFan, -120, 0];
    case 'vessel':
      return [flowerBud, 90, 100];
    case 'float':
      return [bellows, -120, 0];
    default:
      return undefined;
  }
}

/**
 * Gives each thing in a catalogue room its partner, unless one already stands within 180 or the
 * room holds sixteen bodies. Rooms with a scene are left as they were laid out.
 */
export function connectJourneyObjects(chunk: JourneyChunk) {
  if (!chunk.catalogZone || chunk.discovery) return chunk;
  // Walks a copy, so that partners get none themselves. Otherwise a plant would bring a can, the
  // can a flower bud, and so on until the room is full.
  for (const body of [...chunk.bodies]) {
    const partner = partnerOf(body);
    if (!partner || chunk.bodies.length >= 16) continue;
    const [id, across, down] = partner;
    if (chunk.bodies.some((other) => other !== body && other.catalogId === id && apart(other, body.x, body.y) <= 180)) continue;
    // Keeps the partner inside the room: cloth at x 180 wants its fan at 60 and gets it at 65.
    const [x, y] = [jClamp(body.x + across, 65, 655), jClamp(body.y + down, chunk.y + 90, chunk.y + 760)];
    const added = putThing(chunk, `partner${body.catalogId}-${id}`, id, x, y);
    // What is not anchored would fall from its place without a board under it.
    if (!added.anchored) shelf(chunk, added, 45);
  }
  return chunk;
}

/** Puts a room that was built anywhere into its place in the grid. */
function moveTo(chunk: JourneyChunk, column: number, row: number, key: string) {
  // Taken before chunk.y is overwritten on the next line. Heights are garden wide and all shift by
  // this much, while x counts from the room's edge and stays.
  const down = row * JHEIGHT - chunk.y;
  Object.assign(chunk, { key, x: column * JWIDTH, y: row * JHEIGHT });
  for (const part of [...chunk.bodies, ...chunk.controls, ...chunk.pendulums, chunk.fish, chunk.swirl]) part.y += down;
  for (const rail of chunk.rails) {
    rail.y1 += down;
    rail.y2 += down;
  }
  if (chunk.water) {
    chunk.water.y += down;
    chunk.water.bottom += down;
  }
  // The same layout can stand in many cells, so the key is put in front to keep ids apart.
  chunk.bodies = chunk.bodies.map((body) => ({ ...body, id: `${key}-${body.id}` }));
  chunk.controls = chunk.controls.map((control) => ({ ...control, id: `${key}:${control.action}` }));
}

/**
 * Builds a room from its place alone: first a layout, then its move into the grid, then the
 * catalogue's things if this cell has any, then a scene, then partners. The scene must come before
 * the partners, because its discovery mark keeps them out.
 */
export function createJourneyCell(column: number, row: number): JourneyChunk {
  const key = `${column},${row}`;
  // Math.imul keeps the product within 32 bits and >>> 0 makes it positive, so the same cell gives
  // the same number on every visit.
  const mixed = (Math.imul(column, 73856093) ^ Math.imul(row, 19349663)) >>> 0;
  // The second % 6 is for cells left of or above home: column -2, row 0 gives -2, then 4.
  const type = (((column + 3 * row) % 6) + 6) % 6;
  // Multiplying by 6 leaves the remainder free for the type: seed % 6 gives it back, and the seed
  // stays below 600 million.
  const chunk = createJourneyChunk((mixed % 100_000_000) * 6 + type);
  moveTo(chunk, column, row, key);
  const ids = catalogIdsForCell(column, row);
  if (ids.length) {
    emptyRoom(chunk);
    ids.forEach((id, i) => {
      const [x, y] = stands[i]!;
      const body = putThing(chunk, `catalog${id}`, id, x, chunk.y + y, id % 6);
      if (!body.anchored) shelf(chunk, body, 65);
    });
    addHelpers(chunk);
  }
  return connectJourneyObjects(applyDiscoveryScene(chunk));
}
