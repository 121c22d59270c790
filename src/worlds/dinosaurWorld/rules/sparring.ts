/*
 * Lets two dinosaurs measure their strength. seekSpar pairs the one that has landed with a free
 * rival and lays out both paths, stepSpars moves them by the world clock, and endSpar sets them
 * free. Both members point to the same Spar, and stepAnimal leaves them alone as long as they do.
 */
import { smooth } from '../../../lib/easing';
import { distance, nearest, type Point } from '../land/bounds';
import { clearLand } from '../land/plants';
import { face, halt, type Animal } from './animal';
import { callAnimal } from './meeting';
import { isClearLine } from './routes';
import { burst, type World } from './world';

interface Path {
  from: Point;
  brace: Point;
  contact: Point;
  apart: Point;
}

/** Two who measure their strength. */
export interface Spar {
  /**
   * The first has just landed and calls at the start; the second answers at 1.08 seconds.
   */
  members: readonly [Animal, Animal];
  paths: readonly [Path, Path];
  middle: Point;
  start: number;
  hit: boolean;
  answered: boolean;
}

const turns = [0, 0.48, -0.48, 0.96, -0.96, 1.4, -1.4];

/** A dinosaur that has just landed beside another one. */
export function seekSpar(world: World, animal: Animal) {
  const isFree = (one: Animal) => !one.spar && !one.landing && !one.crossing && one.sparsAfter <= world.clock;
  if (!isFree(animal)) return;
  const rival = nearest(
    world.near.animals,
    animal,
    (other) => other !== animal && isFree(other) && distance(other, animal) <= 68 * (animal.size + other.size) + 20 && isClearLine(animal, other),
  );
  if (!rival) return;

  const middle = { x: (animal.x + rival.x) / 2, y: (animal.y + rival.y) / 2 };
  const side = animal.x <= rival.x ? -1 : 1;
  const reach = 44 * (animal.size + rival.size);
  const pathOf = (member: Animal, out: 1 | -1, rise: number): Path => {
    const spot = (part: number) => {
      // Straight out from the middle comes first, then wider turns to either side. If none is
      // clear, the member stays where it stands for that part.
      for (const turn of turns) {
        const place = { x: middle.x + out * reach * part * Math.cos(turn), y: middle.y + rise + reach * part * Math.sin(turn) };
        if (clearLand(place.x, place.y) && isClearLine(member, place)) return place;
      }
      return { x: member.x, y: member.y };
    };
    // The parts are shares of reach. Two animals of size 1 have a reach of 88, so they brace about
    // 81 from the middle, meet at 56 and end 99 away.
    return { from: { x: member.x, y: member.y }, brace: spot(0.92), contact: spot(0.64), apart: spot(1.12) };
  };
  const spar: Spar = {
    members: [animal, rival],
    paths: [pathOf(animal, side, -3), pathOf(rival, side === 1 ? -1 : 1, 3)],
    middle,
    start: world.clock,
    hit: false,
    answered: false,
  };
  for (const member of spar.members) {
    halt(member);
    member.spar = spar;
  }
  face(animal, side === -1 ? 1 : -1, 0.18);
  face(rival, side, 0.18);
  callAnimal(world, animal);
}

export function endSpar(world: World, { members }: Spar) {
  for (const member of members) {
    member.spar = undefined;
    member.wait = 2;
    member.sparsAfter = world.clock + 1.3;
  }
}

function stepSpar(world: World, spar: Spar) {
  const { members, paths, middle, start } = spar;
  const time = world.clock - start;
  const gentle = members.some(({ young }) => young);
  members.forEach((member, index) => {
    const { from, brace, contact, apart } = paths[index]!;
    // Each phase runs its own part: at 0.67 seconds the second one is halfway, (0.67 - 0.48) /
    // 0.38 = 0.5.
    const [one, other, part] = time < 0.48 ? [from, brace, time / 0.48] : time < 0.86 ? [brace, contact, (time - 0.48) / 0.38] : [contact, apart, (time - 0.91) / 0.76];
    const eased = smooth(part);
    member.x = one.x + (other.x - one.x) * eased;
    member.y = one.y + (other.y - one.y) * eased;
  });
  // The time test stays true on later steps, so the flag keeps the stamp and burst to one.
  if (!spar.hit && time >= 0.86) {
    spar.hit = true;
    burst(world, middle.x, middle.y - 8, gentle ? 3 : 8, '#d4b682');
    world.senses.sound('fx/stamp', 0, middle, gentle ? { strength: 0.42, pitch: 1.3 } : { strength: 1, pitch: 0.94 });
  }
  if (!spar.answered && time >= 1.08) {
    spar.answered = true;
    callAnimal(world, members[1]);
  }
  if (time >= 1.75) endSpar(world, spar);
}

export function stepSpars(world: World) {
  const rivals = world.near.animals.filter(({ spar }) => spar);
  // Both rivals carry the same spar, and the Set keeps it from being stepped twice in one moment.
  for (const spar of new Set(rivals.map(({ spar }) => spar!))) stepSpar(world, spar);
}
