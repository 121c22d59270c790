/** A rope over a wheel lifts a basket with a mouse in it. Once she is up, there is only one way down. */
import { draw, type Piece } from '../../../lib/page/pathArt';
import { drawRope } from '../drawings/lines';
import { drawMouse, drawRunningMouse, type Mouse } from '../drawings/mice';
import { tones } from '../drawings/tones';
import { kite } from '../drawings/walls';
import { disc, drawCrank, drawGear, drawPulley, plate } from '../drawings/wheels';
import { LOWER, type Machine, type Room } from '../machine';
import { layTrack, lengthOf, roll, spotOn } from '../rules/marbles';

const basketAt = 72;
/**
 * Heights of the basket on a y axis that points down, so lowest is the larger number.
 */
const [lowest, highest] = [LOWER - 12, 744];
/**
 * Units of rope for each radian the crank turns.
 */
const drum = 15;
const wheelHigh = 606;
/** The rope leaves its wheel straight above the basket. */
const wheelAt = basketAt + 18;
/**
 * Walking speed in units a second.
 */
const walks = 74;
/**
 * Where the slide ends and a guest starts walking back to the basket.
 */
const lands = 448;

/**
 * Points from the platform down to the ground. The same list makes the track that guests roll on
 * and the painted course, so both change together.
 */
const way = [[112, 730], [150, 736], [196, 758], [240, 794], [276, 826], [316, 842], [352, 852], [382, 876], [402, 916], [416, 960], [432, 996], [lands, 1012]] as const;
const track = layTrack(way);
/** Rounded from one half-way point to the next. */
const course = `M${way[0].join(' ')}${way.slice(1).map(([x, y], place) => `Q${way[place]!.join(' ')} ${(way[place]![0] + x) / 2} ${(way[place]![1] + y) / 2}`).join('')}L${way.at(-1)!.join(' ')}`;

/**
 * The round each guest goes: walks to the queue, waits, rides up, slides down and walks again.
 */
type Doing = 'walks' | 'waits' | 'rides' | 'slides';
/**
 * Which fields count depends on doing: x and feet on foot, at and speed on the slide. A rider is
 * drawn at the basket.
 */
interface Guest {
  mouse: Mouse;
  doing: Doing;
  x: number;
  /**
   * Distance travelled along the track, not a coordinate.
   */
  at: number;
  speed: number;
  /**
   * Phase of the steps; it grows with the distance walked, so the feet stop when the guest does.
   */
  feet: number;
}

const [light, main, dark, deep] = tones.earth;
/**
 * Drawn around its own origin, which draw moves to the basket's place.
 */
const basket: Piece[] = [[deep, 'M-30 -30H30L24 2Q23 6 18 6H-18Q-23 6 -24 2Z'], [dark, 'M-30 -30H27L21 0Q20 4 16 4H-18Q-23 4 -24 0Z'], [main, 'M-28 -20H26M-26 -9H23', 5], plate(light, -34, -35, 68, 9, 4)];

/**
 * Builds the lift, the slide and three guests. Just one guest at a time may ride, and update keeps
 * that rule by changing doing.
 */
export function createSlide(room: Room) {
  const { works } = room;
  const crank = works.shaft(432, 640, { heavy: 1.4, rubs: 1.2 });
  // The first guest starts in the basket; the others stand 60 and 120 further along, close to
  // their places in the queue.
  const guests = ([['white', 'leaf'], ['brown', 'rose'], ['grey', 'teal']] as const).map(([fur, scarf], place): Guest => ({ mouse: { fur, scarf }, doing: place ? 'walks' : 'rides', x: basketAt + place * 60, at: 0, speed: 0, feet: place }));
  // One touch target serves the whole queue: update moves it to the last guest on foot, and its
  // joy makes all who wait hop.
  const fan = room.friend({ name: 'A mouse on her way to the basket', x: 200, y: 1000, r: 40, voice: 'squeak', note: 3 });
  let high = lowest;
  /** The empty basket goes down by itself. */
  let sinks = false;
  let wheel = 0;

  // Moves a guest left to her place, 62 units for each one ahead: place 1 is at 134. Math.min
  // stops her there, and a guest already at or past it waits without stepping back.
  function walk(guest: Guest, ahead: number, seconds: number) {
    const wanted = basketAt + ahead * 62;
    const steps = Math.min(walks * seconds, guest.x - wanted);
    if (steps > 0.05) {
      guest.x -= steps;
      guest.feet += steps * 0.17;
      guest.doing = 'walks';
    } else guest.doing = 'waits';
  }

  const machine: Machine = {
    handles: [
      room.wheel(crank, { name: 'The crank that lifts the basket', r: 62, flick: 5, teeth: 7 }),
      fan,
      {
        name: 'The basket',
        x: basketAt,
        // Follows the basket, which moves after the handle was made.
        get y() {
          return high - 16;
        },
        r: 44,
        everyTap: true,
        tap() {
          works.shove(crank, 5);
          room.hear('spring', basketAt);
        },
      },
    ],
    wall(surface) {
      const [, bright, shade, darkest] = tones.sky;
      draw(surface, [
        ...kite(264, 690, 1, 'rose', 'honey'), ...kite(346, 764, 0.7, 'teal', 'violet'),
        // The platform and its posts.
        ['#5B3A1C33', 'M120 748H178V1034H160V760H120Z'], plate(deep, 138, 740, 14, LOWER - 740, 3), plate(dark, 138, 740, 7, LOWER - 740, 3), plate(deep, 322, 850, 13, LOWER - 850, 3), plate(dark, 322, 850, 6, LOWER - 850, 3),
        ['#5B3A1C33', course, 30], [darkest, course, 30], [shade, course, 24], [bright, course, 12],
        plate(deep, 104, 736, 56, 14, 5), plate(main, 104, 734, 56, 8, 4),
        [tones.iron[3], `M${wheelAt} 552V${wheelHigh}`, 10], ['#5B3A1C33', `M400 ${LOWER - 1}h96v4h-96Z`], plate(tones.rose[3], 414, LOWER - 22, 78, 22, 11), plate(tones.rose[1], 414, LOWER - 24, 74, 17, 9),
      ]);
    },
    update(seconds) {
      const rides = guests.find(({ doing }) => doing === 'rides');
      // The absolute speed means that turning the crank either way lifts the basket.
      const turned = Math.abs(crank.speed) * drum * seconds;
      // Comes first, so cranking has no effect until the empty basket is down.
      if (sinks) {
        // Clamped to lowest exactly, which the equality test below relies on.
        high = Math.min(lowest, high + 260 * seconds);
        wheel -= 14 * seconds;
        if (high === lowest) {
          sinks = false;
          room.hear('drum', basketAt, { volume: 0.4 });
        }
      } else if (rides && turned) {
        // An empty basket does not rise. Lifting 15 units turns the pulley of radius 18 by 15 / 18
        // ≈ 0.83.
        high -= turned;
        wheel += turned / 18;
        if (high <= highest) {
          high = highest;
          sinks = true;
          // The rider becomes a slider with a push of 60, which leaves the basket empty for its
          // way down.
          Object.assign(rides, { doing: 'slides', at: 0, speed: 60 });
          room.hear('squeak', basketAt, { note: 5 });
          room.hear('whirl', 200);
        }
      }
      for (const guest of guests) {
        if (guest.doing !== 'slides') continue;
        // Rolled in a list of her own, so two guests on the slide do not act on each other.
        roll(track, [guest], 0, seconds);
        // Two units before the end count as arrived; draw also profits, since a slider still has
        // some track ahead to take her slope from.
        if (guest.at < lengthOf(track) - 2) continue;
        Object.assign(guest, { doing: 'walks', x: lands });
        room.hear('pop', lands);
        room.burst(lands, LOWER - 40, 'star', 7);
        room.burst(lands, LOWER - 60, 'heart', 2);
      }
      // Made after the landings, so a guest who has just come down joins the queue at once.
      // Sorting by x puts the nearest to the basket first.
      const onFoot = guests.filter(({ doing }) => doing === 'walks' || doing === 'waits').sort((a, b) => a.x - b.x);
      // A basket that is occupied or off the ground keeps place 0 empty, so the first in the queue
      // stops at 134 and not under it.
      const taken = guests.some(({ doing }) => doing === 'rides') || high < lowest;
      onFoot.forEach((guest, place) => walk(guest, place + (taken ? 1 : 0), seconds));
      const [next] = onFoot;
      // Boarding is tested after the walk and needs her within 4 units of the basket. If nobody is
      // on foot, next is undefined.
      if (!taken && next && next.x < basketAt + 4) next.doing = 'rides';
      fan.x = onFoot.at(-1)?.x ?? lands;
    },
    draw(surface) {
      const rider = guests.find(({ doing }) => doing === 'rides');
      drawRope(surface, [[crank.x, crank.y - 16], [wheelAt + 3, wheelHigh - 18]], tones.cream[3], 4);
      drawRope(surface, [[basketAt, wheelHigh], [basketAt, high - 84]], tones.cream[3], 4);
      drawPulley(surface, { x: wheelAt, y: wheelHigh, angle: wheel }, 18, 'honey');
      drawRope(surface, [[basketAt - 29, high - 34], [basketAt, high - 86], [basketAt + 29, high - 34]], tones.cream[3], 4);
      // The rider comes before the basket, so its front hides her lower half.
      if (rider) drawMouse(surface, basketAt, high - 8, rider.mouse, { size: 0.66, arms: high < lowest - 20 ? [0.9, 0.9] : [0.3, 0.3], joy: high < lowest - 20 ? 0.4 : 0, blinks: fan.blinks });
      surface.save();
      surface.translate(basketAt, high);
      draw(surface, basket);
      surface.restore();
      for (const guest of guests) {
        if (guest.doing === 'slides') {
          // Two points 14 apart give the slope under her; the second is held at the end of the
          // track.
          const [here, ahead] = [spotOn(track, guest.at), spotOn(track, Math.min(lengthOf(track), guest.at + 14))];
          drawMouse(surface, here.x, here.y + 4, guest.mouse, { size: 0.66, turn: Math.atan2(ahead.y - here.y, ahead.x - here.x) * 0.6 - 0.2, arms: [1, 1], joy: 0.32, sits: true });
        } else if (guest.doing === 'walks') drawRunningMouse(surface, guest.x, LOWER - 26, guest.mouse, { size: 0.38, flip: -1, feet: guest.feet, stride: 1, blinks: fan.blinks });
        else if (guest.doing === 'waits') drawMouse(surface, guest.x, LOWER - 2 - 12 * fan.joy * Math.abs(Math.sin(fan.joy * 9)), guest.mouse, { size: 0.6, joy: fan.joy * 0.3, arms: [0.2, 0.2 + 0.7 * fan.joy], blinks: fan.blinks });
      }
      drawGear(surface, crank, 7, 'rose');
      drawCrank(surface, crank, 42, 'iron', room.beckons);
      // Comes last so that the pin lies over the pulley.
      draw(surface, bracket);
    },
  };
  // Adds the crank shaft to the machine for the caller.
  return { ...machine, crank };
}

const bracket: Piece[] = [disc(tones.iron[3], 5, wheelAt, wheelHigh)];
