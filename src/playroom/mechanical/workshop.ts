/** Which machines stand in which room, and what joins them. */
import type { Machine, Room } from './machine';
import { createCarousel } from './machines/carousel';
import { createClock } from './machines/clock';
import { createDriveLine } from './machines/driveLine';
import { createGearWall } from './machines/gearWall';
import { createLamps } from './machines/lamps';
import { createLever, type Wheel } from './machines/lever';
import { createMarbleLift } from './machines/marbleLift';
import { createMouseWheel } from './machines/mouseWheel';
import { createMusicDisc } from './machines/musicDisc';
import { createOrgan } from './machines/organ';
import { createSeesaw } from './machines/seesaw';
import { createSlide } from './machines/slide';
import { createToyShow } from './machines/toyShow';
import { createWaterWheel } from './machines/waterWheel';
import type { Shaft } from './rules/works';

/** A lever between the two machines of a room: the upper one takes the lower one along. */
function between(room: Room, from: Wheel, to: Wheel, habits: Parameters<typeof createLever>[3]): Machine {
  // The belt's drawing is handed over separately from the lever's, as `drawBehind`, so that it
  // needn't be drawn at the same moment.
  const { handle, update, draw, drawBelt } = createLever(room, from, to, habits);
  return { handles: [handle], update, draw, drawBehind: drawBelt };
}

/**
 * The radius is that of the belt's path, not of the whole wheel. One shaft can carry belts of
 * different sizes: the flywheel has 24 for the long line and 16 for the lever to the marbles.
 */
const on = (shaft: Shaft, radius: number): Wheel => ({ shaft, radius });

/** The machines of each room, from the left; those named last stand in front. */
export function furnish(open: (column: number) => Room): readonly (readonly Machine[])[] {
  // Machines whose shafts others need are made first, since the drive line and the levers below
  // take those shafts. `open` is called anew for each machine, even within one room: with the
  // `open` of `createRooms`, each call keeps its own count of how long that machine has been left
  // alone, so one can whisper while its neighbour is loud.
  const mouseWheel = createMouseWheel(open(0));
  const lamps = createLamps(open(1));
  const marbles = createMarbleLift(open(1));
  const water = createWaterWheel(open(2));
  const organ = createOrgan(open(2));
  const clock = createClock(open(3));
  const music = createMusicDisc(open(3));
  const slide = createSlide(open(4));
  const toys = createToyShow(open(5));
  const carousel = createCarousel(open(5));
  // One stop for each room, in the order of the rooms: the list below picks them by place, so a
  // stop moved here would land in the wrong room. Only the first has a source, the mouse wheel;
  // the others each name a wheel to be driven. Only the stop at the flywheel is given `on`.
  const line = createDriveLine([
    { room: open(0), x: 348, source: mouseWheel.upper },
    { room: open(1), x: 130, taker: { ...on(lamps.flywheel, 24), side: 1, name: 'The mouse turns the heavy wheel', on: true } },
    { room: open(2), x: 214, taker: { ...on(water.wheel, 18), side: 1, name: 'The mouse and the water help each other' } },
    { room: open(3), x: 122, taker: { ...on(clock.winder, 18), side: 1, along: 0.24, name: 'The mouse lifts the weight of the clock' } },
    { room: open(4), x: 385, taker: { ...on(slide.crank, 16), side: -1, along: 0.14, name: 'The mouse lifts the basket' } },
    { room: open(5), x: 122, taker: { ...on(toys.conveyor, 12), side: 1, along: 0.1, name: 'The mouse moves the toys' } },
  ]);
  // The place in the outer list is the number of the room, and must match the column given to
  // `open`. Within a room the lever comes after both its machines and the stop of the drive line
  // comes last, which puts them in front.
  return [
    [createGearWall(open(0), mouseWheel.lower), mouseWheel, line[0]!],
    [marbles, lamps, between(open(1), on(lamps.flywheel, 16), on(marbles.head, 18), { name: 'The heavy wheel lifts the marbles', along: 0.74, side: 1 }), line[1]!],
    [organ, water, between(open(2), on(water.wheel, 14), on(organ.crank, 22), { name: 'The water wheel works the bellows', along: 0.84, side: 1 }), line[2]!],
    [music, clock, between(open(3), on(clock.winder, 16), on(music.wheel, 30), { name: 'The crank of the clock turns the music', along: 0.62, side: 1 }), line[3]!],
    [slide, createSeesaw(open(4)), line[4]!],
    [carousel, toys, between(open(5), on(toys.crank, 16), on(carousel.wheel, 20), { name: 'The toy show turns the carousel', along: 0.72, side: 1 }), line[5]!],
  ];
}
