/** What the machines of a room share: how wheels answer a finger, how friends answer a tap, and who hears and sees it. */
import { clamp } from '../../lib/clamp';
import type { Point } from '../../lib/page/touch';
import type { createSparks } from './drawings/sparks';
import { COLUMN, type Friend, type Grip, type Room } from './machine';
import type { Shaft, Works } from './rules/works';
import type { Sounds } from './sounds';

const circle = 2 * Math.PI;
/** A finger may be this far ahead of a heavy wheel. */
const leads = 1.1;
/** Wheels tick as long as somebody has just turned them. */
const ticksFor = 5;
const invitesAfter = 5;
/** Seconds. */
const tiresAfter = 16;
const whisper = 0.14;

interface Shared {
  works: Works;
  sparks: ReturnType<typeof createSparks>;
  sounds: Sounds;
  calm: boolean;
}

interface Ticking {
  x: number;
  teeth: number;
  passed: number;
  left: number;
}

export function createRooms({ works, sparks, sounds, calm }: Shared) {
  let time = 0;
  let untouched = invitesAfter;
  /** Whatever a machine lets be heard and seen right now is a hand's doing. */
  let byHand = false;
  const machines: { alone: number }[] = [];
  const ticking = new Map<Shaft, Ticking>();
  const friends: Friend[] = [];

  /** Turns a wheel as far as the finger goes around its middle. */
  function turn(shaft: Shaft, at: Point, turned?: () => void): Grip {
    const angleOf = ({ x, y }: Point) => Math.atan2(y - shaft.y, x - shaft.x);
    let last = angleOf(at);
    shaft.hand = shaft.angle;
    return {
      move(to) {
        const next = angleOf(to);
        const step = next - last;
        last = next;
        const wanted = (shaft.hand ?? shaft.angle) + step - Math.round(step / circle) * circle;
        shaft.hand = clamp(wanted, shaft.angle - leads, shaft.angle + leads);
        turned?.();
      },
      end: () => void (shaft.hand = undefined),
    };
  }

  function open(column: number): Room {
    const left = column * COLUMN.width;
    const machine = { alone: Infinity };
    machines.push(machine);
    /** A machine that nobody has touched for a while goes on in a whisper. */
    function loudness() {
      if (byHand) machine.alone = 0;
      return clamp((tiresAfter - machine.alone) / 6, whisper, 1);
    }
    return {
      works,
      calm,
      get time() {
        return time;
      },
      get beckons() {
        return untouched < invitesAfter || calm ? 1 : 1 + 0.09 * Math.max(0, Math.sin(time * 4));
      },
      burst: (x, y, kind, count) => sparks.burst(left + x, y, kind, count),
      hear: (cue, x, { volume = 1, note } = {}) => sounds.hear(cue, left + x, { note, volume: volume * loudness() }),
      flow: (x, amount) => sounds.flow(left + x, amount * Math.max(0.3, loudness())),
      wheel(shaft, { name, r, flick = 4, teeth = 12, turned }) {
        function tick() {
          machine.alone = 0;
          const heard = ticking.get(shaft);
          if (heard) heard.left = ticksFor;
          else ticking.set(shaft, { x: left + shaft.x, teeth, passed: Math.floor((shaft.angle * teeth) / circle), left: ticksFor });
        }
        return {
          name,
          x: shaft.x,
          y: shaft.y,
          r,
          everyTap: true,
          tap() {
            works.shove(shaft, flick);
            tick();
            turned?.();
          },
          grab(at) {
            tick();
            return turn(shaft, at, () => {
              tick();
              turned?.();
            });
          },
        };
      },
      friend({ name, x, y, r, voice, note, greeted }) {
        const phase = friends.length * 1.3;
        const friend: Friend = {
          name,
          x,
          y,
          r,
          joy: 0,
          get blinks() {
            return (time + phase) % 3.9 < 0.13;
          },
          cheer: () => void (friend.joy = 1),
          tap() {
            friend.joy = 1;
            machine.alone = 0;
            sounds.hear(voice, left + friend.x, { note });
            sparks.burst(left + friend.x, friend.y - friend.r * 0.7, 'heart', 3);
            greeted?.();
          },
        };
        friends.push(friend);
        return friend;
      },
    };
  }

  return {
    /** One for each machine of a room. */
    open,
    /** What a hand does. */
    act<Done>(deed: () => Done) {
      untouched = 0;
      byHand = true;
      const done = deed();
      byHand = false;
      return done;
    },
    update(seconds: number) {
      time += seconds;
      untouched += seconds;
      for (const machine of machines) machine.alone += seconds;
      for (const friend of friends) friend.joy = Math.max(0, friend.joy - seconds / 1.3);
      for (const [shaft, heard] of ticking) {
        heard.left -= seconds;
        const passed = Math.floor((shaft.angle * heard.teeth) / circle);
        if (passed !== heard.passed) sounds.hear('tick', heard.x, { note: Math.min(16, Math.abs(shaft.speed)), volume: Math.min(1, heard.left / 3) * 0.7 });
        heard.passed = passed;
        if (heard.left <= 0 || (!shaft.speed && shaft.hand === undefined)) ticking.delete(shaft);
      }
    },
  };
}
