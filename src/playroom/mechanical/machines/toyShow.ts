/** Little machines ride past on a belt. On each of three stands they run at another speed. */
import { clamp } from '../../../lib/clamp';
import { draw } from '../../../lib/page/pathArt';
import type { Point } from '../../../lib/page/touch';
import { drawLight } from '../drawings/light';
import { drawBelt } from '../drawings/lines';
import { drawMouse, type Mouse } from '../drawings/mice';
import { tones } from '../drawings/tones';
import { drawToy, toys, type Toy } from '../drawings/toys';
import { disc, drawCrank, drawGear, drawPulley, plate } from '../drawings/wheels';
import { UPPER, type Grip, type Handle, type Machine, type Room } from '../machine';
import { belted } from '../rules/works';

/**
 * Radius of both conveyor rollers. A roller's angle in radians times this is how far the belt has
 * run, so the drawn belt and the riding toys keep pace only while they share it.
 */
const roller = 20;
const beltHigh = 214;
const [start, end] = [40, 452];
const apart = 104;
/**
 * Length of the loop the toys ride, part of it out of sight. It is an exact multiple of `apart`,
 * so the gap between the last toy and the first one is like the others.
 */
const around = toys.length * apart;
/** Toys come out of the wall on one side and go into it on the other. */
const hatch = 44;

const plank = 340;
const stands = [76, 208, 340] as const;
const wheelsHigh = 396;
/**
 * Index of the stand under a point, or -1 when the point is too high or beside them. Stands are
 * 132 apart and each reaches less than 66 to either side, so no two overlap: x 140 gives stand 0,
 * while x 142, exactly between two, gives -1.
 */
const standUnder = ({ x, y }: Point) => (y > 230 ? stands.findIndex((at) => Math.abs(at - x) < 66) : -1);
const toymaker: Mouse = { fur: 'grey', scarf: 'leaf' };

interface Riding {
  /**
   * `place` is a toy's slot on the belt and stays the same while it stands elsewhere. Its slot
   * rides on empty, and the toy can return without pushing another aside.
   */
  toy: Toy;
  place: number;
  /** Where it stands, unless it rides. */
  stand: number | undefined;
  /** Where a hand holds it. */
  held: Point | undefined;
  /** How far it still has to fly to its place. */
  away: Spot;
  joy: number;
}

interface Spot extends Point {
  size: number;
}

export function createToyShow(room: Room) {
  const { works } = room;
  const crank = works.shaft(438, wheelsHigh, { heavy: 1.2, rubs: 0.7 });
  const rolls = [start, end].map((x) => works.shaft(x, beltHigh, { heavy: 0.5, rubs: 0.2 }));
  /** From the slow one on the right to the fast one on the left. */
  const [fast, brisk, slow] = stands.map((x) => works.shaft(x, wheelsHigh, { heavy: 0.12, rubs: 0.05 })) as [typeof crank, typeof crank, typeof crank];
  // With no slip, the radii set the speeds: the rollers and `slow` keep pace with the crank,
  // `brisk` turns 38/22 or about 1.73 times as fast, and `fast` doubles that to about 3.45. `draw`
  // repeats these pairs of radii, so change both together.
  works.join(belted(crank, 14, rolls[1]!, 14), belted(rolls[0]!, roller, rolls[1]!, roller), belted(crank, 34, slow, 34), belted(slow, 38, brisk, 22), belted(brisk, 34, fast, 17));
  const turning = [fast, brisk, slow];
  // In the order of `stands`, left to right. A name that isn't found gives -1, which matches no
  // place, and that stand starts empty.
  const first = [toys.findIndex(({ name }) => name === 'Mechanical flag'), toys.findIndex(({ name }) => name === 'Rotating turntable'), toys.findIndex(({ name }) => name === 'Cam follower')];
  const riding = toys.map((toy, place): Riding => ({ toy, place, stand: first.includes(place) ? first.indexOf(place) : undefined, held: undefined, away: { x: 0, y: 0, size: 0 }, joy: 0 }));
  const maker = room.friend({ name: 'The mouse who makes toys', x: 78, y: 466, r: 40, voice: 'squeak', note: -1 });
  // Only taps move this on. A toy that is dropped on a stand by hand leaves the turn as it was.
  let nextStand = 0;

  // Where a toy belongs when nobody holds it and it isn't flying. The belt position is computed
  // afresh from the roller's angle, so it can't drift away from the belt.
  function home({ place, stand }: Riding): Spot {
    if (stand !== undefined) return { x: stands[stand]!, y: plank, size: 1.36 };
    // The remainder is taken twice because `%` keeps the sign: with the crank turned backwards,
    // place 1 at angle -10 gives 104 - 200 = -96, and adding `around` brings it back into the
    // loop.
    const way = (((place * apart + rolls[0]!.angle * roller) % around) + around) % around;
    const x = start - hatch + way;
    // Size grows from 0 at x 32 to 1 at x 76, and shrinks again from x 416 to x 460. Further out
    // it stays 0, which hides the toys that wait in the wall.
    return { x, y: beltHigh - roller - 5, size: clamp(Math.min(x - start + 8, end + 8 - x) / hatch, 0, 1) };
  }
  // The one answer to where a toy is now: the hand comes first, otherwise its home plus what is
  // left of its flight. Drawing, handles and new flights all read it, so they agree.
  function spotOf(one: Riding): Spot {
    if (one.held) return { ...one.held, size: 1.5 };
    const { x, y, size } = home(one);
    return { x: x + one.away.x, y: y + one.away.y, size: size + one.away.size };
  }

  /** It flies there from wherever it is. */
  function send(one: Riding, stand: number | undefined) {
    // This must be read before `stand` and `held` change. The old spot minus the new home becomes
    // `away`, so nothing jumps: let go at (208, 300) with size 1.5 over stand 1, a toy gets (0,
    // -40) and 0.14.
    const from = spotOf(one);
    Object.assign(one, { stand, held: undefined });
    const to = home(one);
    one.away = { x: from.x - to.x, y: from.y - to.y, size: from.size - to.size };
  }

  /** Whoever stood there changes places with it. */
  function put(one: Riding, stand: number) {
    // A toy put back on its own stand doesn't count as its own neighbour, so nothing is swapped.
    const before = riding.find((other) => other.stand === stand && other !== one);
    // This has to come before `one` is sent, while its old stand is still known. If it came from
    // the belt, that is undefined, and the other toy flies to the belt.
    if (before) send(before, one.stand);
    send(one, stand);
    room.hear('clack', stands[stand]!);
    room.burst(stands[stand]!, plank - 50, 'star', 6);
    maker.cheer();
  }

  function carry(one: Riding): Grip {
    one.held = spotOf(one);
    room.hear('release', one.held.x);
    return {
      // The toy hangs 40 below the finger, so the finger doesn't cover it.
      move: ({ x, y }) => void (one.held = { x, y: y + 40 }),
      end({ x, y }) {
        const stand = standUnder({ x, y });
        if (stand >= 0) put(one, stand);
        else {
          send(one, undefined);
          room.hear('pop', x);
        }
      },
    };
  }

  const handles = riding.map((one): Handle => ({
    name: `${one.toy.name}, a little machine`,
    get x() {
      return spotOf(one).x;
    },
    get y() {
      const { y, size } = spotOf(one);
      // A toy that is mostly in the wall moves its handle far out of reach, so nobody can pick up
      // what they can't see. Otherwise the handle sits above the toy's foot, by 49 on a stand.
      return size < 0.5 ? -1000 : y - 36 * size;
    },
    r: 44,
    // On a stand a tap pushes the shaft below the toy, and the belts pass that on to the other
    // wheels. On the belt it sends the toy to the next stand in turn.
    tap() {
      one.joy = 1;
      if (one.stand !== undefined) {
        works.shove(turning[one.stand]!, 7);
        room.hear('spring', stands[one.stand]!);
        return;
      }
      put(one, nextStand);
      nextStand = (nextStand + 1) % stands.length;
    },
    grab: () => carry(one),
  }));

  const machine: Machine = {
    handles: [room.wheel(crank, { name: 'The crank of the toy show', r: 58, flick: -6, teeth: 8 }), maker, ...handles],
    wall(surface) {
      const [light, main, dark, deep] = tones.earth;
      draw(surface, [
        ...[start, end].flatMap((x) => [plate('#8A4A2233', x - 30, 132, 68, 110, 32), plate(deep, x - 33, 124, 66, 116, 32), plate(dark, x - 33, 124, 61, 110, 30), plate('#5A3322', x - 24, 134, 46, 90, 22)]),
        plate('#8A4A2244', 24, plank + 8, 372, 12, 4), [deep, `M40 ${plank + 8}V${UPPER}M376 ${plank + 8}V${UPPER}`, 12], plate(dark, 20, plank, 376, 14, 6), plate(main, 20, plank, 376, 8, 5), plate(light, 26, plank + 1, 364, 2, 1),
        ...stands.flatMap((x) => [plate(deep, x - 6, plank + 10, 12, wheelsHigh - plank - 10, 3), plate(tones.rose[3], x - 40, plank - 4, 80, 8, 4), plate(tones.rose[1], x - 40, plank - 5, 80, 5, 3)]),
        [deep, `M438 ${wheelsHigh}L412 ${UPPER}H464Z`], disc(dark, 16, 438, wheelsHigh),
      ]);
    },
    update(seconds) {
      for (const one of riding) {
        // An exponential keeps the flight the same however time is cut: two half steps multiply to
        // one whole. A step of 1/60 second leaves 86 percent of the way, a quarter of a second
        // about a tenth.
        const left = Math.exp(-9 * seconds);
        one.joy = Math.max(0, one.joy - 1.6 * seconds);
        one.away = { x: one.away.x * left, y: one.away.y * left, size: one.away.size * left };
      }
    },
    draw(surface) {
      drawBelt(surface, rolls[1]!, 14, crank, 14);
      drawBelt(surface, rolls[0]!, roller, rolls[1]!, roller);
      for (const roll of rolls) drawPulley(surface, roll, roller - 4, 'copper');
      drawBelt(surface, crank, 34, slow, 34);
      drawBelt(surface, slow, 38, brisk, 22);
      drawBelt(surface, brisk, 34, fast, 17);
      drawPulley(surface, slow, 36, 'teal');
      drawPulley(surface, brisk, 32, 'honey');
      drawPulley(surface, brisk, 19, 'honey');
      drawPulley(surface, fast, 15, 'rose');
      drawGear(surface, crank, 5, 'violet');
      drawCrank(surface, crank, 42, 'iron', room.beckons);
      drawMouse(surface, maker.x, UPPER - 2, toymaker, { size: 0.82, joy: maker.joy * 0.6, blinks: maker.blinks, arms: maker.joy ? [1, 1] : [0.2, 0.2] });
      // Held toys wait for the second loop, so they pass in front of all the others.
      for (const one of riding) {
        const { x, y, size } = spotOf(one);
        if (size < 0.05 || one.held) continue;
        // On the belt the fixed `place` serves as the angle, so the toy's works rest there. On a
        // stand the shaft below drives them. The hop fades with `joy`, which runs from 1 to 0 in
        // 0.625 seconds.
        drawToy(surface, one.toy, x, y - 14 * one.joy * Math.abs(Math.sin(one.joy * 8)), one.stand === undefined ? one.place : turning[one.stand]!.angle, size);
      }
      for (const { toy, held } of riding) {
        if (!held) continue;
        const stand = standUnder(held);
        if (stand >= 0) drawLight(surface, stands[stand]!, plank - 30, 80, tones.cream[0], 0.9);
        drawToy(surface, toy, held.x, held.y, room.time * 2, 1.5);
      }
    },
  };
  return { ...machine, crank, conveyor: rolls[0]! };
}
