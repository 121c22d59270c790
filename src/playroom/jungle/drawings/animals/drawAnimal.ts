import type { Posed } from '../../rules/animal';
import { N_SPECIES } from '../../rules/species';
import { isOfVillage, VILLAGE_ANIMALS } from '../../rules/village';
import { drawBird } from './bird';
import { BIRD_BUILDS } from './birdBuilds';
import { drawFourLegged } from './fourLegged';
import { drawBall, OWN_BODIES } from './ownBodies';
import { nodOf, oval, type Spot, type Surface } from './parts';
import { VILLAGE_BUILDS } from './villageBuilds';
import { WILD_BUILDS } from './wildBuilds';

/** The rigs are drawn about so many units wide. */
const wide = 172;
const floats = new Set(['dolphin', 'fish', 'otter', 'caiman', 'hippo']);
const builds = { ...WILD_BUILDS, ...VILLAGE_BUILDS };

/** Units of the land to a unit of its drawing. */
export function rigScale({ kind, baby, scale = 1 }: Posed) {
  if (isOfVillage(kind)) return VILLAGE_ANIMALS[kind].size / wide;
  return N_SPECIES[kind].size * scale * (baby ? 0.66 : 1.15);
}

const isAfloat = ({ kind }: Posed) => floats.has(kind);

/** The others eat what lies before them. */
export const holdsMeal = ({ kind }: Posed) => !OWN_BODIES[kind];

/** Where its head is, in units of its drawing. Who has another build carries it low. */
export function villageHead(animal: Posed, t: number): Spot {
  const [x, y] = (BIRD_BUILDS[animal.kind] ?? builds[animal.kind])?.head ?? [40, -30];
  const [shake, dip] = nodOf(animal, t);
  return [x + shake, y + dip];
}

/** Where on the land it eats. */
export function nMouth(animal: Posed, t = animal.age) {
  const scale = rigScale(animal);
  const [x, y] = villageHead(animal, t);
  return { x: animal.x + animal.facing * scale * (x + 28), y: animal.y + scale * (y + 27) - animal.z };
}

/** How deep it lies in the water, in units of its drawing. */
const draughts: Readonly<Record<string, number>> = { dolphin: 18, otter: 20, caiman: 14, hippo: 34, fish: 0 };

type Body = (surface: Surface, animal: Posed, t: number) => void;

/** With its shadow or its rings in the water, and turned as it moves. */
function hold(surface: Surface, animal: Posed, t: number, drawBody: Body) {
  const { tilt, squash, roll, z, breath, facing, treeId, dive } = animal;
  const scale = rigScale(animal);
  const afloat = isAfloat(animal);
  const inAir = z > 8 && !treeId;
  surface.save();
  surface.scale(scale, scale);
  if (!treeId && !afloat) oval(surface, '#43553436', 0, 1, 56 - Math.min(20, z / 6), 12 - Math.min(5, z / 20));
  if (afloat && !inAir) {
    // What is under water can't be seen; rings run away from where it comes out, and bubbles from where it went down.
    const ring = 1 + 0.08 * Math.sin(2.2 * t + 6 * animal.seed);
    oval(surface, '#dff1ea55', 0, 2, 70 * ring, 13 * ring);
    if (dive > 0.4) for (const x of [-14, 4, 17]) oval(surface, '#f1fffb', x, -4 - Math.abs(12 * Math.sin(5 * t + x)), 4 + 0.1 * x);
    surface.beginPath();
    surface.rect(-130, -260, 260, 262);
    surface.clip();
    surface.translate(0, draughts[animal.kind]! - 24 * animal.yawn + 22 * animal.hide + 90 * dive + 2.5 * Math.sin(1.6 * t + 8 * animal.seed));
  }
  surface.translate(0, (breath - z) / scale);
  surface.scale(facing, 1);
  if (tilt) surface.rotate(tilt);
  if (roll && animal.kind !== 'armadillo') {
    // On its back it lies as low as it stands on its feet.
    surface.translate(0, -34 - 26 * Math.sin(Math.min(Math.abs(roll), Math.PI)) * (afloat ? 0.4 : 1));
    surface.rotate(roll);
    surface.translate(0, 34);
  }
  if (squash) surface.scale(1 + 0.5 * squash, 1 - squash);
  drawBody(surface, animal, t);
  surface.restore();
}

/** Birds and four-legged animals, of the wild and of the village. */
const drawRig: Body = (surface, animal, t) => {
  const bird = BIRD_BUILDS[animal.kind];
  if (bird) drawBird(surface, animal, t, bird);
  else drawFourLegged(surface, animal, t, builds[animal.kind]!);
};

const drawWild: Body = (surface, animal, t) => {
  const { kind, hide, active, action } = animal;
  const isBall = kind === 'armadillo' && (hide > 0.4 || (active > 0 && action === 'roll'));
  (isBall ? drawBall : (OWN_BODIES[kind] ?? drawRig))(surface, animal, t);
};

/** The surface has been moved to its place, and scaled to the land; so it is for all of them. */
export const villageDrawAnimal: Body = (surface, animal, t) => hold(surface, animal, t, drawRig);
export const nDrawWildAnimal: Body = (surface, animal, t) => hold(surface, animal, t, drawWild);
export const nDrawAnimal: Body = (surface, animal, t) => (isOfVillage(animal.kind) ? villageDrawAnimal : nDrawWildAnimal)(surface, animal, t);
