/** A long belt under the ceiling takes the mouse's running through all rooms. In each, a lever lets a machine take part in it. */
import { draw } from '../../../lib/page/pathArt';
import { drawBelt } from '../drawings/lines';
import { tones } from '../drawings/tones';
import { disc, drawPulley } from '../drawings/wheels';
import { COLUMN, type Machine, type Room } from '../machine';
import { belted, type Shaft } from '../rules/works';
import { createLever, type Wheel } from './lever';

interface Stop {
  room: Room;
  /** Where its wheel hangs under the ceiling. */
  x: number;
  /** What can be taken along there. */
  taker?: Wheel & { name: string; side: 1 | -1; along?: number; on?: boolean };
  /** What drives it all. */
  source?: Shaft;
}

const high = 62;
const radius = 27;
const inner = 20;
const driving = 16;

/** One machine for each room. */
export function createDriveLine(stops: readonly Stop[]): Machine[] {
  const wheels = stops.map(({ room, x }) => room.works.shaft(x, high, { heavy: 0.4, rubs: 0.06 }));
  const { works } = stops[0]!.room;
  works.join(...wheels.slice(1).map((wheel, place) => belted(wheels[place]!, radius, wheel, radius)));

  const levers = stops.map(({ room, taker }, place) => taker && createLever(room, { shaft: wheels[place]!, radius: inner }, taker, { along: 0.4, ...taker }));
  let complete = false;

  /** One small mouse turns the whole workshop: that is worth a feast in every room. */
  function celebrate() {
    const before = complete;
    complete = levers.every((lever) => !lever || lever.isOn());
    if (before || !complete) return;
    for (const { room } of stops) {
      room.hear('cheer', COLUMN.width / 2);
      for (const x of [90, 250, 410]) room.burst(x, 120, 'paper', 10);
    }
  }

  return stops.map(({ room, x, source }, place): Machine => {
    const shaft = wheels[place]!;
    const next = stops[place + 1];
    const lever = levers[place];
    if (source) works.join(belted(source, driving, shaft, inner));
    return {
      handles: [room.wheel(shaft, { name: 'A wheel under the ceiling', r: 38, flick: 5 }), ...(lever ? [lever.handle] : [])],
      wall: (surface) => draw(surface, [[tones.iron[3], `M${x} 14V${high}`, 12], [tones.iron[1], `M${x - 2} 14V${high}`, 5], disc(tones.iron[3], 13, x, high)]),
      update(seconds) {
        lever?.update(seconds);
        if (source) celebrate();
      },
      drawBehind(surface) {
        if (next) drawBelt(surface, shaft, radius, { x: next.x + COLUMN.width, y: high }, radius);
        if (source) drawBelt(surface, source, driving, shaft, inner);
        lever?.drawBelt(surface);
      },
      draw(surface) {
        drawPulley(surface, shaft, radius, 'copper');
        lever?.draw(surface);
      },
    };
  });
}
