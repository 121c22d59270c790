/*
 * Makes the starting world: residents on free ground, the valley's landmarks, and empty lists for
 * what comes and goes in play. The order matters, since animals settle one after another around
 * those already placed, and food is then laid near where they ended up. Fixed seeds give the same
 * valley at each start.
 */
import { distance, type Point } from '../land/bounds';
import { kept } from '../land/kept';
import { clearLand } from '../land/plants';
import { rng, seedAt } from '../land/random';
import { inValley } from '../land/regions';
import { CAVE, VENT } from '../land/ridge';
import { FORD, riverWidth, riverY } from '../land/river';
import { foodPlaces, landmarkPlaces } from '../landmarks/places';
import { SPECIES, type Species } from '../species';
import { makeAnimal, type Animal } from './animal';
import { makeLandmark, type Landmark, type LandmarkKind } from './landmark';
import { fillPatch, loadPatches } from './patches';
import { landNear } from './routes';
import type { Eye, Senses, World } from './world';

/** Near its own place, on dry ground, and with room around it. */
function settle({ home }: Species, settled: readonly Point[]): Point {
  const random = rng(seedAt(home.x, home.y, 572));
  for (let tries = 0; tries < 110; tries++) {
    const angle = 2 * Math.PI * random();
    // The first try is home itself. After that the reach grows by 5 a try, from 30 on the second
    // to 470 from the ninetieth on.
    const away = tries ? Math.min(470, 25 + 5 * tries) * random() : 0;
    const place = { x: home.x + away * Math.cos(angle), y: home.y + 0.93 * away * Math.sin(angle) };
    // Species settled earlier keep their places; later ones must stay 240 away from them.
    if (inValley(place.x, place.y, -85) && clearLand(place.x, place.y) && settled.every((other) => distance(other, place) >= 240)) return place;
  }
  // The fallback gives up the distance to others, and in the end dry ground too, so that there is
  // a place in any case.
  return landNear(home.x, home.y) ?? landNear(home.x, home.y, 900) ?? home;
}

function valleyLandmarks(residents: readonly Animal[]): Landmark[] {
  const landmarks = [
    makeLandmark('nurseryFern', { x: 1398, y: 1086 }),
    makeLandmark('riverStone', { x: 1479, y: 1060 }, { size: 9 }),
    makeLandmark('riverStone', { x: 1520, y: 1055 }, { size: 17 }),
    makeLandmark('volcano', VENT),
    makeLandmark('cavern', CAVE),
    makeLandmark('ford', { x: FORD, y: riverY(FORD) + riverWidth(FORD) + 43 }),
    ...foodPlaces.map(([food, x, y]) => makeLandmark('food', { x, y }, { food })),
  ];
  for (const [kind, places] of Object.entries(landmarkPlaces)) landmarks.push(...places.map(([x, y]) => makeLandmark(kind as LandmarkKind, { x, y })));
  // A resident with its own food within 245 needs no more. Otherwise some is laid 52 to one side
  // and 56 below, to the right for odd indexes. The list grows on the way, so a neighbour with the
  // same taste can share it.
  for (const animal of residents) {
    const { food, index } = animal.spec;
    if (landmarks.some((mark) => mark.food === food && distance(mark, animal) <= 245)) continue;
    const place = landNear(animal.x + (index % 2 ? 52 : -52), animal.y + 56);
    if (place) landmarks.push(makeLandmark('food', place, { food }));
  }
  return landmarks;
}

export function createWorld(eye: Eye, senses: Senses, calm: boolean): World {
  const random = rng(8371);
  const animals: Animal[] = [];
  // A loop, because settle reads the list as filled so far.
  for (const spec of SPECIES) animals.push(makeAnimal(spec, settle(spec, animals), random, 0));
  // The patch maker reads world.clock when it is called. It must not run before this object is
  // assigned, which is why loadPatches comes after it.
  const world: World = {
    clock: 0,
    calm,
    random,
    eye,
    senses,
    valley: { animals, landmarks: valleyLandmarks(animals) },
    near: { animals: [], landmarks: [] },
    patches: kept(44, (col, row) => fillPatch(col, row, world.clock)),
    sectors: '',
    leading: false,
    morsels: [],
    particles: [],
    footprints: [],
    leaves: [],
  };
  loadPatches(world);
  return world;
}
