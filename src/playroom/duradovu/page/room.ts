/** One island from close by: its toys, whoever lives there, the lights that were planted, and a child's fingers. */
import { clamp } from '../../../lib/clamp';
import { blankImage } from '../../../lib/page/images';
import type { Surface } from '../../../lib/page/pathArt';
import { away, type Finger, type Landing, type Point } from '../../../lib/page/touch';
import { paintBackdrop } from '../drawings/backdrop';
import { drawLightPlant, type LightPlant } from '../drawings/lightPlant';
import { createSparks } from '../drawings/sparks';
import { createFriend } from '../friends/friend';
import { FRIENDS } from '../friends/friends';
import type { Island } from '../land/islands';
import { makeBody, moveBody, type Body } from '../rules/bodies';
import type { Flower, Memory } from '../rules/memory';
import { createTune, rateOf, type TuneNote } from '../rules/tune';
import { holdBody, near, type Hold, type Stage, type Touched, type Toy } from '../stage';
import { passers } from '../toys/passers';
import { TOYS } from '../toys/toys';
import type { Sounds } from './sounds';

interface Parts {
  island: Island;
  /** In pixels of the window. */
  size: { width: number; height: number; sharpness: number; /** What the words take. */ top: number };
  sounds: Sounds;
  memory: Memory;
  calm: boolean;
}

/**
 * Window pixels that a finger may move before it holds something. The distances in touched are in
 * room units instead.
 */
const slidesAfter = 8;
/** A thing may be this much smaller than the finger that means it. */
const fingertip = 26;
/**
 * Above this number the oldest body that is neither metal nor held has to go.
 */
const mostBodies = 60;
/**
 * Seconds without a child's deed before the island does something by itself: a short wait at
 * first, a longer one later.
 */
const idles = { first: 1.6, then: 8 };
const plantsByItself = 7;
const hears = 150;
/** A finger that lay there this long while others played was a resting thumb. */
const thumbRests = 500;

/**
 * Builds a room for one fixed size. Everything inside is in room units, and scale leads to window
 * pixels; fingers are converted on their way in by inRoom.
 */
export function createRoom({ island, size: { width: across, height: down, sharpness, top }, sounds, memory, calm }: Parts) {
  const wide = across > down;
  // A window of 360 by 640 gives min(1, 1.08) = 1, so the room is 360 by 640 with its floor at
  // 512. At 844 by 390 the height decides: about 0.95, and a room 410 high.
  const scale = clamp(Math.min(across / 360, down / (wide ? 410 : 590)), 0.6, 2.2);
  const [width, height] = [across / scale, down / scale];
  const floor = height - Math.max(100, height * 0.2);

  // The ground behind everything is painted once, in device pixels, and copied in each frame.
  const { image: backdrop, surface: painter } = blankImage(across, down, sharpness);
  painter.scale(scale, scale);
  paintBackdrop(painter, { width, height, ceiling: top / scale, floor, island });

  const sparks = createSparks();
  const tune = createTune(memory.tuneOf(island.key));
  const friend = createFriend(FRIENDS[island.key], width * (island.key === 'shadow' ? 0.86 : 0.5), floor + 14);
  const bodies: Body[] = [];
  // Things to do later, by the room's own time, so they wait while the room isn't updated.
  let waiting: { due: number; act(): void }[] = [];
  const plants = memory.flowersOn(island.key).map((flower): LightPlant & Flower => ({ ...flower, grown: 1, rings: 0 }));
  let time = 0;
  // Starts at 6.4 of the 8 seconds, so the first idle act comes after 1.6.
  let idle = idles.then - idles.first;
  /** What happens now was begun by a child. */
  let childPlays = false;
  let planted = 0;
  let heardBy = 0;
  /** Counts what fingers have done. */
  let deeds = 0;

  // What toys get to work with. They share the bodies, the wind and the friend through it, and
  // sounds made here also carry their place in the room.
  const stage: Stage = {
    island, width, height, floor, wide, friend, bodies,
    ceiling: top / scale,
    // A getter, because toys keep the stage from the start and a plain value would stay 0 for
    // them.
    get time() {
      return time;
    },
    wind: 0,
    magnet: undefined,
    add(body) {
      const made = makeBody(body);
      bodies.push(made);
      // Only marked here and taken out by moveOn, so the list doesn't shrink under a loop that is
      // adding to it.
      if (bodies.length > mostBodies) bodies.find(({ metal, held }) => !metal && !held)!.gone = true;
      return made;
    },
    note(step, at, volume = 0.55) {
      play(island.instrument, at.x, volume, rateOf(step));
      // Notes that the island plays by itself are heard but don't enter the child's tune, which
      // keeps its times in milliseconds.
      if (childPlays) tune.add(step, time * 1000);
      answer(at, volume);
    },
    sound: (name, { x = width / 2, volume = 0.55, rate } = {}) => play(name, x, volume, rate),
    sparkle: (at, colour, count = 8, speed = 110) => sparks.burst(at, colour, calm ? count / 3 : count, speed),
    plant,
    // Sorts a copy from left to right: plants itself has to stay in order of age, since plant
    // removes the oldest from its front.
    ringAll: () => [...plants].sort((one, other) => one.x - other.x).forEach((light, index) => stage.later(index * 120, () => ring(light))),
    // Remembers who began it, so a note that a child set off still counts as the child's when it
    // sounds later.
    later: (milliseconds, act) => void waiting.push({ due: time + milliseconds / 1000, act: childPlays ? () => asChild(act) : act }),
  };
  // The passers come last, behind the island's own toys, so the toys' numbers match the buttons
  // and at(-1) finds the passers.
  const toys: readonly Toy[] = [...TOYS[island.key], passers].map((make) => make(stage));

  function play(name: Parameters<Sounds['play']>[0], x: number, volume: number, rate?: number) {
    // What the island does alone is quieter, at 0.6. The pan follows x: the middle gives 0, and
    // three quarters across gives 0.35.
    sounds.play(name, { volume: volume * (childPlays ? 1 : 0.6), rate, pan: clamp((x / width) * 1.4 - 0.7, -0.7, 0.7) });
  }
  function asChild(act: () => void) {
    // Puts back the former value rather than false, so that one such call can lie inside another.
    const before = childPlays;
    childPlays = true;
    act();
    childPlays = before;
  }

  /** Lights nearby sway along, and the friend looks where it came from. */
  function answer(at: Point, volume: number) {
    friend.lookAt(at);
    for (const plant of plants) {
      if (Math.abs(plant.x * width - at.x) < hears) plant.rings = Math.min(1, plant.rings + volume);
    }
    // With every third sound the friend joins in, whoever made it.
    if ((heardBy += 1) % 3 === 0) friend.sing();
  }

  function ring(plant: LightPlant) {
    const at = { x: plant.x * width, y: floor + plant.depth - plant.height };
    stage.note(plant.step, at);
    // Set after the note, which has already swayed the nearby lights by its volume; this one
    // swings fully.
    plant.rings = 1;
    stage.sparkle(at, plant.light, 5);
  }

  function plant(x: number) {
    const place = clamp(x / width, 0.05, 0.95);
    // From left to right they climb the scale, so that a sliding finger plays it.
    const flower: Flower = { island: island.key, x: place, depth: 2 + Math.random() * 34, height: 38 + Math.random() * 46, light: memory.lightOf(island), step: Math.round(place * 9) };
    // Memory goes first, as it decides how many lights are kept. The oldest ones beyond that
    // number leave below with a burst of sparks.
    memory.plant(flower);
    plants.push({ ...flower, grown: 0.01, rings: 1 });
    const kept = memory.flowersOn(island.key).length;
    while (plants.length > kept) stage.sparkle({ x: plants[0]!.x * width, y: floor - plants[0]!.height }, plants.shift()!.light, 12);
    const at = { x: place * width, y: floor };
    stage.sound('sprout', { x: at.x, volume: 0.4, rate: rateOf(flower.step) / 2 ** 0.6 });
    stage.sparkle(at, flower.light, 9);
    friend.lookAt(at);
  }

  /** Left alone, whoever lives here goes on planting lights, or shows what can be played with. */
  function idleOn(seconds: number) {
    idle += seconds;
    // While the friend is carried or hopping nothing starts, but the waiting time isn't lost: the
    // act follows as soon as it is free.
    if (idle < idles.then || friend.seat || friend.isHopping()) return;
    // Beginning somewhere between 0 and 2 leaves 6 to 8 seconds until the next act, so it doesn't
    // come like clockwork.
    idle = Math.random() * 2;
    // The first idle act plants a light. After that it is an even chance between a light and a
    // toy, until seven have been planted.
    if (planted < plantsByItself && (planted === 0 || Math.random() < 0.5)) {
      planted += 1;
      const x = width * (0.14 + 0.72 * Math.random());
      friend.hopTo(x, () => {
        friend.cheer(0.5);
        plant(x + 34 * friend.facing());
      });
    } else toys[Math.floor(Math.random() * toys.length)]!.play();
  }

  // One step of the room's time. Due acts run before bodies move, and bodies that are gone leave
  // before the toys get their turn.
  function moveOn(seconds: number) {
    time += seconds;
    // The wind dies down at the same pace whatever the frame rate: after one second about 41
    // percent is left.
    stage.wind *= Math.exp(-seconds * 0.9);
    if (waiting.length) {
      const due = waiting.filter((one) => one.due <= time);
      if (due.length) {
        // The due ones leave the list before they run, because an act may put new ones on it, and
        // those must be neither lost nor run twice.
        waiting = waiting.filter((one) => one.due > time);
        for (const { act } of due) act();
      }
    }
    if (!calm) idleOn(seconds);
    const room = { width, floor, wind: stage.wind };
    for (const body of bodies) moveBody(body, room, seconds);
    // Goes backwards, so that taking one out doesn't shift those still to be looked at.
    for (let index = bodies.length - 1; index >= 0; index -= 1) if (bodies[index]!.gone) bodies.splice(index, 1);
    for (const toy of toys) toy.update?.(seconds);
    for (const light of plants) {
      light.grown = Math.min(1, light.grown + seconds * 1.5);
      light.rings = Math.max(0, light.rings - seconds * 1.4);
    }
    friend.update(seconds);
    sparks.update(seconds);
  }

  function drawBody(surface: Surface, body: Body) {
    surface.save();
    surface.translate(body.x, body.y);
    surface.rotate(body.turn);
    // A body fades during its last half second: with 0.25 left it is half seen.
    surface.globalAlpha = clamp((body.lasts - body.age) * 2, 0, 1);
    body.draw(surface, body);
    surface.restore();
  }

  /** What lies under a finger: what is loose and small first, the ground last. */
  function touched(at: Point): Touched {
    // Small bodies get at least the reach of a fingertip; of several in reach the nearest is
    // meant.
    const loose = bodies.filter((body) => near(at, body, Math.max(fingertip, body.radius + 8))).sort((one, other) => away(one, at) - away(other, at))[0];
    if (loose) return { tap: () => loose.tapped?.(loose), hold: () => holdBody(loose), everyTap: true };
    // The first toy wins, and draw paints the layers behind from last to first, so the one in
    // front is also the one that is touched.
    for (const toy of toys) {
      const thing = toy.touch?.(at);
      if (thing) return thing;
    }
    if (friend.isAt(at)) {
      return {
        hold: () => lift(at),
        tap() {
          friend.jump();
          friend.cheer(0.7);
          stage.sound('giggle', { x: friend.x, volume: 0.4, rate: 0.9 + Math.random() * 0.3 });
        },
      };
    }
    const light = plants.find((one) => near(at, { x: one.x * width, y: floor + one.depth - one.height }, fingertip));
    if (light) return { tap: () => ring(light), everyTap: true };
    if (at.y > floor - 12) {
      return {
        tap() {
          plant(at.x);
          // The friend stops 40 short of the new light, on the side it comes from: from 100
          // towards a tap at 200 it hops to 160.
          friend.hopTo(clamp(at.x - 40 * Math.sign(at.x - friend.x), 40, width - 40));
        },
      };
    }
    return {
      tap() {
        // The higher the touch, the higher the step: with the floor at 512, the top gives 9 and y
        // 256 gives 5.
        stage.note(Math.round((1 - at.y / floor) * 9), at, 0.3);
        stage.sparkle(at, island.light, 10);
      },
    };
  }

  /** Whoever lives here likes to be carried, and comes down by itself. */
  function lift(from: Point): Hold {
    let hand = from;
    // A function, not a place, so the friend follows hand as it changes. It hangs 62 below the
    // finger and is never carried below its usual stand.
    friend.seat = () => ({ x: clamp(hand.x, 36, width - 36), y: Math.min(floor + 14, hand.y + 62), turn: Math.sin(time * 7) * 0.13 });
    stage.sound('giggle', { x: from.x, volume: 0.4 });
    return {
      move(to) {
        hand = to;
        friend.cheer(0.3);
      },
      drop(to) {
        friend.seat = undefined;
        stage.note(Math.round((1 - to.y / floor) * 7), to);
      },
    };
  }

  /** A finger that holds nothing plays on whatever it passes. */
  function brush(): Hold {
    const passed = new Map<object, number>();
    // A thing not met before counts as last met at -1, so it is new even when the room's time is
    // still 0.
    const isNew = (thing: object) => time - (passed.get(thing) ?? -1) > 0.3;
    return {
      move(at) {
        stage.sparkle(at, island.light, 1, 30);
        for (const light of plants) {
          const close = near(at, { x: light.x * width, y: floor + light.depth - light.height }, 24);
          if (close && isNew(light)) ring(light);
          // Renewed for as long as the finger stays, so a light rings again only after the finger
          // has been away for 0.3 seconds. A body is stamped when tapped, and repeats under a
          // resting finger.
          if (close) passed.set(light, time);
        }
        for (const body of bodies) {
          if (!body.tapped || body.light < 0.3 || !isNew(body) || !near(at, body, body.radius + 8)) continue;
          passed.set(body, time);
          body.tapped(body);
        }
      },
    };
  }

  // Uses play and answer instead of stage.note, so a tune from elsewhere never mixes with the
  // child's own. Without a fixed place the notes wander from left to right, higher steps higher
  // up.
  function sing(notes: readonly TuneNote[], from: Island, volume: number, at?: Point) {
    notes.forEach(({ step, at: time }, index) =>
      stage.later(time, () => {
        const place = at ?? { x: width * (0.3 + (0.4 * index) / notes.length), y: floor - 150 - step * 9 };
        play(from.instrument, place.x, volume, rateOf(step));
        answer(place, volume);
        stage.sparkle(place, from.light, at ? 3 : 9);
      }),
    );
  }

  /** Whoever has tried all there is gets a party. */
  const tried = new Set<number>();
  function tryOut(number: number) {
    idle = 0;
    deeds += 1;
    // Goes on just once per room: when the last missing toy is added. Later calls find their
    // number already there and return.
    if (tried.has(number) || tried.add(number).size < TOYS[island.key].length) return;
    stage.later(2400, () => {
      friend.cheer(2.6);
      stage.ringAll();
      toys.at(-1)!.play();
    });
  }

  const inRoom = ({ x, y }: Point): Point => ({ x: x / scale, y: y / scale });

  /** Follows how fast a hand goes, so that what it lets go flies on. */
  function follow(hold: Hold, start: Point & { time?: number }) {
    // Clock time instead of the room's, as fingers move between frames.
    let last = { ...inRoom(start), time: performance.now() };
    let speed = { x: 0, y: 0 };
    return {
      move(to: Point) {
        const [at, now] = [inRoom(to), performance.now()];
        // At least 8 milliseconds, because two moves at almost the same moment would make the
        // speed leap.
        const passed = Math.max(8, now - last.time) / 1000;
        // Half the old speed and half the new, which evens out a jerky finger.
        speed = { x: speed.x * 0.5 + ((at.x - last.x) / passed) * 0.5, y: speed.y * 0.5 + ((at.y - last.y) / passed) * 0.5 };
        last = { ...at, time: now };
        asChild(() => hold.move?.(at));
      },
      drop(to: Point) {
        // A hand that rested for more than 90 milliseconds before letting go puts the thing down
        // instead of throwing it.
        const still = performance.now() - last.time > 90;
        const fling = still ? { x: 0, y: 0 } : { x: clamp(speed.x, -1300, 1300), y: clamp(speed.y, -1300, 1300) };
        asChild(() => hold.drop?.(inRoom(to), fling));
      },
    };
  }

  return {
    island,
    toys,
    /** A phone has little room for pictures that nobody sees. */
    forget: () => void (backdrop.width = 0),
    tune: () => tune.notes(),
    update: moveOn,
    draw(surface: Surface) {
      // Comes before the scale is set, since the backdrop was painted for the whole window.
      surface.drawImage(backdrop, 0, 0, across, down);
      surface.save();
      surface.scale(scale, scale);
      for (let index = toys.length - 1; index >= 0; index -= 1) toys[index]!.drawBehind?.(surface);
      for (const light of plants) drawLightPlant(surface, light.x * width, floor + light.depth, light, time, stage.wind);
      friend.draw(surface);
      for (const body of bodies) if (!body.held) drawBody(surface, body);
      for (const toy of toys) toy.draw?.(surface);
      // Held bodies come after the toys, so what a finger carries is in front of them.
      for (const body of bodies) if (body.held) drawBody(surface, body);
      sparks.draw(surface);
      surface.restore();
    },

    land(start: Landing): Finger {
      idle = 0;
      const at = inRoom(start);
      friend.lookAt(at);
      // What the finger means is settled where it lands and stays so, however far it slides.
      const thing = touched(at);
      const deedsBefore = deeds;
      let held: ReturnType<typeof follow> | undefined;
      return {
        move(to) {
          if (!held && away(start, to) > slidesAfter) {
            deeds += 1;
            // A thing that can't be held turns the finger into a brush, which plays on what it
            // passes.
            asChild(() => (held = follow(thing.hold?.(at) ?? brush(), start)));
          }
          held?.move(to);
        },
        lift(to) {
          idle = 0;
          // The hold is dropped before a tap can follow, so a short slide may do both.
          held?.drop(to);
          // Small fingers slide while they tap.
          const lasted = to.time - start.time;
          // Up to 16 pixels and less than 450 milliseconds still make a tap, even though the hold
          // began after 8.
          const brief = away(start, to) <= 2 * slidesAfter && lasted < 450;
          const isThumb = deeds !== deedsBefore && lasted > thumbRests;
          // No tap for a resting thumb, nor after a real slide; a landing marked as second taps
          // only what answers each tap.
          if (isThumb || (held && !brief) || (start.second && !thing.everyTap)) return;
          deeds += 1;
          asChild(() => thing.tap?.(inRoom(to)));
        },
        // A finger that was taken away puts its thing down where it first landed, and never taps.
        lose: () => held?.drop(start),
      };
    },
    /** The picture of a toy was tapped, or drawn into the room. */
    play(number: number) {
      // Stands outside asChild, so the party that may follow is the island's own and stays out of
      // the child's tune.
      tryOut(number);
      asChild(() => toys[number]!.play());
    },
    carry(number: number, from: Point) {
      tryOut(number);
      let hold: Hold | undefined;
      // Picking up may already make a sound, which is the child's. Without a carry on the toy
      // there is no hold, and undefined goes back to the caller.
      asChild(() => (hold = toys[number]!.carry?.(inRoom(from))));
      return hold && follow(hold, from);
    },
    /** Whoever waits at the edge hums the beginning of what it brings. */
    hum(notes: readonly TuneNote[], from: Island) {
      // Waits a little, then gives at most three notes, quietly and from one spot near the bottom
      // edge.
      stage.later(900, () => sing(notes.slice(0, 3), from, 0.35, { x: width * 0.42, y: height - 50 }));
    },
    /** The tune from elsewhere is heard by everybody, and a light of that island stays. */
    welcome(notes: readonly TuneNote[], from: Island) {
      const lasts = notes.at(-1)?.at ?? 0;
      friend.cheer(lasts / 1000 + 1);
      sing(notes, from, 0.8);
      // The light is planted half a second after the last note begins. It has to be lent first,
      // since plant asks memory which light to use.
      stage.later(lasts + 500, () => {
        memory.lendLight(from.light);
        plant(width * (0.3 + Math.random() * 0.4));
      });
    },
  };
}

export type Room = ReturnType<typeof createRoom>;
