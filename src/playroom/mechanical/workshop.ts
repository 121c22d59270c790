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
import { createToyShow } from './machines/toyShow';
import { createWaterWheel } from './machines/waterWheel';
import type { Shaft } from './rules/works';

/** A lever between the two machines of a room: the upper one takes the lower one along. */
function between(room: Room, from: Wheel, to: Wheel, habits: Parameters<typeof createLever>[3]): Machine {
  const { handle, update, draw, drawBelt } = createLever(room, from, to, habits);
  return { handles: [handle], update, draw, drawBehind: drawBelt };
}

const on = (shaft: Shaft, radius: number): Wheel => ({ shaft, radius });

/** The machines of each room, from the left; those named last stand in front. */
export function furnish(rooms: readonly Room[]): readonly (readonly Machine[])[] {
  const [first, second, third, fourth, fifth] = rooms as [Room, Room, Room, Room, Room];
  const mouseWheel = createMouseWheel(first);
  const lamps = createLamps(second);
  const marbles = createMarbleLift(second);
  const water = createWaterWheel(third);
  const organ = createOrgan(third);
  const clock = createClock(fourth);
  const music = createMusicDisc(fourth);
  const toys = createToyShow(fifth);
  const carousel = createCarousel(fifth);
  const line = createDriveLine([
    { room: first, x: 348, source: mouseWheel.upper },
    { room: second, x: 130, taker: { ...on(lamps.flywheel, 24), side: 1, name: 'The mouse turns the heavy wheel', on: true } },
    { room: third, x: 214, taker: { ...on(water.wheel, 18), side: 1, name: 'The mouse and the water help each other' } },
    { room: fourth, x: 92, taker: { ...on(clock.winder, 18), side: 1, along: 0.24, name: 'The mouse lifts the weight of the clock' } },
    { room: fifth, x: 40, taker: { ...on(toys.conveyor, 12), side: 1, along: 0.1, name: 'The mouse moves the toys' } },
  ]);
  return [
    [createGearWall(first, mouseWheel.lower), mouseWheel, line[0]!],
    [marbles, lamps, between(second, on(lamps.flywheel, 16), on(marbles.head, 18), { name: 'The heavy wheel lifts the marbles', along: 0.74, side: 1 }), line[1]!],
    [organ, water, between(third, on(water.wheel, 14), on(organ.crank, 22), { name: 'The water wheel works the bellows', along: 0.84, side: 1 }), line[2]!],
    [music, clock, between(fourth, on(clock.winder, 16), on(music.wheel, 30), { name: 'The clock\u2019s crank turns the music', along: 0.62, side: 1 }), line[3]!],
    [carousel, toys, between(fifth, on(toys.crank, 16), on(carousel.wheel, 20), { name: 'The toy show turns the carousel', along: 0.72, side: 1 }), line[4]!],
  ];
}
