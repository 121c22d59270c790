/** A lever lifts: a light one far out can lift a heavy one near the middle. */
import { clamp } from '../../../lib/clamp';
import { draw, type Surface } from '../../../lib/page/pathArt';
import type { Point } from '../../../lib/page/touch';
import { drawCat, drawFrog } from '../drawings/friends';
import { drawLight } from '../drawings/light';
import { drawMouse } from '../drawings/mice';
import { tones } from '../drawings/tones';
import { garland, shelf } from '../drawings/walls';
import { disc, drawKnob, plate } from '../drawings/wheels';
import { UPPER, type Friend, type Grip, type Handle, type Machine, type Room } from '../machine';
import { tilt, type Beam } from '../rules/beam';

const pivot = { x: 214, y: 444 };
/**
 * From the pivot to either end of the board.
 */
const half = 192;
/**
 * The largest tilt in radians. An end then stands about 51 units above or below the pivot.
 */
const steepest = 0.27;
/**
 * Distances from the pivot, negative on the left. By the law of the lever a mouse of weight 1 at
 * -150 balances the cat of weight 3 at 50. Riders store the index, so the order matters to jump as
 * well.
 */
const seats = [-150, -100, -50, 50, 100, 150] as const;
/**
 * Height of the shelf on which the riders stand.
 */
const ledge = 232;

/**
 * One animal on the shelf, in the hand, in the air or on the board; seat, held and high together
 * tell which.
 */
interface Rider {
  weight: number;
  /** Its place on the shelf. */
  home: number;
  /**
   * An index into seats, or undefined on the shelf and while carried. Index 0 is a real seat, so
   * test against undefined and not for truth.
   */
  seat: number | undefined;
  held: boolean;
  /**
   * Where the feet are; the handle sits 30 higher, on the body.
   */
  at: Point;
  /** Above its seat, and how fast it flies. */
  high: number;
  /**
   * Positive upwards, unlike the y axis.
   */
  speed: number;
  friend: Friend;
  draw(surface: Surface, x: number, y: number, rider: Rider, time: number): void;
}

export function createSeesaw(room: Room): Machine {
  // Starts fully tilted to the right, where the cat already sits.
  const beam: Beam = { angle: steepest, speed: 0 };
  // The angle asked for by a dragging hand; while it is set, weights do not move the board.
  let hand: number | undefined;
  // Seconds for which the board has been balanced without a break.
  let level = 0;

  const rider = (home: number, weight: number, seat: number | undefined, name: string, voice: 'mew' | 'croak' | 'squeak', note: number, paint: Rider['draw']): Rider => ({
    weight,
    home,
    seat,
    held: false,
    at: { x: home, y: ledge },
    high: 0,
    speed: 0,
    friend: room.friend({ name, x: home, y: ledge - 34, r: 38, voice, note }),
    draw: paint,
  });
  // Arms go up in the hand or more than 6 units above the seat, so tiny hops do not make them
  // flicker.
  const arms = ({ high, held, friend }: Rider) => (high > 6 || held ? ([1, 1] as const) : ([friend.joy, friend.joy] as const));
  const riders: readonly Rider[] = [
    rider(330, 3, 3, 'The heavy cat', 'mew', 0, (surface, x, y, { friend }, time) => drawCat(surface, x + 6, y, 1, time, { size: 0.56, joy: friend.joy, blinks: friend.blinks })),
    rider(250, 1.5, undefined, 'The frog', 'croak', 0, (surface, x, y, { friend, high }) => drawFrog(surface, x, y, { size: 0.72, joy: Math.max(friend.joy * 0.4, high > 6 ? 0.35 : 0), blinks: friend.blinks })),
    rider(170, 1, undefined, 'A light mouse', 'squeak', 1, (surface, x, y, one) => drawMouse(surface, x, y, { fur: 'white', scarf: 'rose' }, { size: 0.66, joy: one.friend.joy * 0.5, blinks: one.friend.blinks, arms: arms(one) })),
    rider(95, 1, undefined, 'Another light mouse', 'squeak', 4, (surface, x, y, one) => drawMouse(surface, x, y, { fur: 'grey', scarf: 'honey' }, { size: 0.66, joy: one.friend.joy * 0.5, blinks: one.friend.blinks, arms: arms(one) })),
  ];

  // Turns a distance along the board, and a height square to it, into a point on the page. The 9
  // is the distance from the axis to the upper side of the plank: on a level board, 150 gives x
  // 364 and y 435.
  const onBeam = (along: number, above = 0): Point => ({
    x: pivot.x + along * Math.cos(beam.angle) + (above + 9) * Math.sin(beam.angle),
    y: pivot.y + along * Math.sin(beam.angle) - (above + 9) * Math.cos(beam.angle),
  });
  // A carried rider has no seat, so the place just left counts as free at once.
  const isFree = (seat: number) => riders.every((one) => one.seat !== seat);

  // Gives a rider a seat or sends it to the shelf. Nothing jumps here; update does the moving.
  function sit(one: Rider, seat: number | undefined) {
    one.seat = seat;
    if (seat === undefined) return;
    // Keeps the present height as the start of a fall: from the shelf at 232 to a level seat at
    // 435 that is 203. A rider below the seat gets 0 and is simply set on it.
    one.high = Math.max(0, onBeam(seats[seat]!).y - one.at.y);
    one.speed = 0;
  }

  // Finds the free seat nearest in x. Too high up, near the shelf, or 90 or more to the side gives
  // undefined, which means back to the shelf.
  function seatUnder({ x, y }: Point) {
    const [nearest] = seats.map((along, seat) => ({ seat, far: Math.abs(onBeam(along).x - x) })).filter(({ seat }) => isFree(seat)).sort((a, b) => a.far - b.far);
    return nearest && y > 270 && nearest.far < 90 ? nearest.seat : undefined;
  }

  // Takes the rider off the board straight away, so its weight is gone while it is carried.
  function carry(one: Rider): Grip {
    one.held = true;
    one.seat = undefined;
    room.hear('pop', one.at.x, { note: 1 });
    return {
      // The feet hang 30 below the finger, matching the handle, so the animal does not leap when
      // picked up.
      move: ({ x, y }) => void (one.at = { x, y: y + 30 }),
      end({ x, y }) {
        one.held = false;
        sit(one, seatUnder({ x, y }));
      },
    };
  }

  /** From the shelf onto the side that is up; those who sit already jump, and that moves the board. */
  function jump(one: Rider) {
    if (one.seat !== undefined) {
      // Against the pull of 900 in update this rises about 330² / 1800 ≈ 60 units. The height of
      // at least 1 is needed, since update treats 0 as sitting.
      one.speed = 330;
      one.high = Math.max(1, one.high);
      return;
    }
    // A positive angle means the left side is up, so its seats come first, the outermost leading.
    // Six seats for four riders leave one free in any case.
    const order = beam.angle > 0 ? [0, 1, 2, 5, 4, 3] : [5, 4, 3, 0, 1, 2];
    sit(one, order.find(isFree));
  }

  const ends = [-1, 1].map((side): Handle => ({
    name: side < 0 ? 'The left end of the seesaw' : 'The right end of the seesaw',
    get x() {
      return onBeam(side * half).x;
    },
    get y() {
      return onBeam(side * half).y;
    },
    r: 40,
    tap() {
      // Pushes the tapped end down: a positive speed lowers the right end, a negative one the
      // left.
      beam.speed += side * 2.4;
      room.hear('spring', pivot.x + side * half);
    },
    grab: () => ({
      // Undoes the sine in onBeam to find the tilt that brings this end to the finger. Pulling the
      // right end 26 below the pivot gives asin(26 / 192) ≈ 0.136; the side turns the sign for the
      // left end.
      move: ({ y }) => void (hand = side * Math.asin(clamp((y - pivot.y) / half, -0.27, 0.27))),
      end: () => void (hand = undefined),
    }),
  }));

  // Takes the strength of the stop and the side that went up, -1 or 1. Weak stops below 0.5 do
  // nothing.
  function land(hit: number, rises: number) {
    if (hit < 0.5) return;
    room.hear('drum', pivot.x, { volume: Math.min(0.8, hit / 3) });
    // The board stops; whoever was lifted flies on.
    for (const one of riders) {
      // Skips those without a seat, those already in the air and those on the side that came down.
      if (one.seat === undefined || one.high > 0 || Math.sign(seats[one.seat]!) !== rises) continue;
      // Seats further out move faster. With a hit of 2, seat 150 flies at 360 and cheers, while
      // seat 50 gets 120 and makes a quiet hop.
      one.speed = Math.min(430, Math.abs(seats[one.seat]!) * hit * 1.2);
      one.high = 1;
      if (one.speed < 170) continue;
      one.friend.cheer();
      room.hear('whirl', one.at.x);
    }
  }

  return {
    handles: [
      ...ends,
      ...riders.map((one): Handle => ({
        get name() {
          return `${one.friend.name}, ${one.seat === undefined ? 'on the shelf' : 'on the seesaw'}`;
        },
        get x() {
          return one.at.x;
        },
        get y() {
          return one.at.y - 30;
        },
        r: 38,
        // The friend answers first, then the rider leaps to a seat or up from the one it has.
        tap() {
          one.friend.tap!(one.friend);
          jump(one);
        },
        grab: () => carry(one),
      })),
    ],
    wall(surface) {
      const [light, main, dark, deep] = tones.earth;
      draw(surface, [
        ...garland(24, 112, 340), ...shelf(52, ledge, 330), ['#4B6B3433', `M${pivot.x - 60} ${UPPER - 2}h130v4h-130Z`],
        [deep, `M${pivot.x} ${pivot.y - 6}L${pivot.x + 46} ${UPPER}H${pivot.x - 46}Z`], [dark, `M${pivot.x} ${pivot.y - 6}L${pivot.x + 26} ${UPPER}H${pivot.x - 46}Z`], [main, `M${pivot.x} ${pivot.y - 2}L${pivot.x - 8} ${UPPER}H${pivot.x - 40}Z`],
        plate(light, pivot.x - 56, UPPER - 8, 112, 8, 3),
      ]);
    },
    update(seconds) {
      // Flying riders weigh nothing until they land. The list is made before anyone moves, so a
      // landing counts as a load from the next update on.
      const loads = riders.flatMap(({ seat, high, weight }) => (seat === undefined || high > 0 ? [] : [{ weight, at: seats[seat]! }]));
      if (hand === undefined) {
        // Read before tilt changes the angle; it names the side that is up.
        const rises = -Math.sign(beam.angle);
        land(tilt(beam, loads, steepest, seconds), rises);
      } else {
        // Follows the hand with a speed instead of jumping to it, so the board keeps that speed
        // when it is let go.
        beam.speed = (hand - beam.angle) * 12;
        beam.angle += beam.speed * seconds;
      }
      for (const one of riders) {
        // The grip alone moves a carried rider; easing it home here would pull it out of the hand.
        if (one.held) continue;
        if (one.seat === undefined) {
          // Covers a share of the way each time. The cap of 1 stops a long step from shooting past
          // the place on the shelf.
          one.at = { x: one.at.x + (one.home - one.at.x) * Math.min(1, 8 * seconds), y: one.at.y + (ledge - one.at.y) * Math.min(1, 8 * seconds) };
          continue;
        }
        if (one.high > 0) {
          one.speed -= 900 * seconds;
          one.high += one.speed * seconds;
          if (one.high <= 0) {
            const along = seats[one.seat]!;
            // A landing kicks the board by weight, distance and speed. The mouse at -150 coming
            // down at 600 adds 1 × -150 × 600 / 90000 = -1, which sends the left side down.
            beam.speed += (one.weight * along * Math.abs(one.speed)) / 90_000;
            room.hear('wood', one.at.x, { note: Math.round(3 - one.weight), volume: 0.6 });
            one.high = 0;
          }
        }
        // The height follows the board exactly, so feet never sink in or float, while x eases over
        // to a new seat.
        const to = onBeam(seats[one.seat]!, one.high);
        one.at = { x: one.at.x + (to.x - one.at.x) * Math.min(1, 20 * seconds), y: to.y };
      }
      const bothSides = loads.some(({ at }) => at < 0) && loads.some(({ at }) => at > 0);
      const before = level;
      // Both sides must carry weight, no hand may help, and the board must be nearly flat and
      // nearly still. Any break starts the time again at 0.
      level = bothSides && hand === undefined && Math.abs(beam.angle) < 0.03 && Math.abs(beam.speed) < 0.08 ? level + seconds : 0;
      // Lets the cheer through just in the update that crosses 0.8 seconds, so it is not repeated
      // while the balance holds.
      if (before > 0.8 || level <= 0.8) return;
      room.hear('cheer', pivot.x);
      for (const { seat, friend, at } of riders) {
        if (seat === undefined) continue;
        friend.cheer();
        room.burst(at.x, at.y - 60, 'heart', 3);
      }
    },
    draw(surface) {
      surface.save();
      surface.translate(pivot.x, pivot.y);
      surface.rotate(beam.angle);
      draw(surface, plank);
      surface.restore();
      for (const side of [-1, 1]) {
        // With -8 the knob sits near the axis of the plank and not on its upper side.
        const { x, y } = onBeam(side * half, -8);
        drawKnob(surface, x, y, 0.9 * room.beckons);
      }
      // Carried riders are left for the second loop, so they and the light on their seat appear in
      // front of the others.
      for (const one of riders) if (!one.held) one.draw(surface, one.at.x, one.at.y, one, room.time);
      for (const one of riders) {
        if (!one.held) continue;
        const seat = seatUnder(one.at);
        if (seat !== undefined) {
          const { x, y } = onBeam(seats[seat]!);
          drawLight(surface, x, y - 20, 60, tones.cream[0], 0.9);
        }
        one.draw(surface, one.at.x, one.at.y, one, room.time);
      }
    },
  };
}

/**
 * These stand below the function that uses them, which works because draw runs after the module
 * has loaded.
 */
const [light, main, dark, deep] = tones.honey;
/**
 * Drawn around 0, 0 so that it turns about the pivot. Its upper side at -9 must agree with the 9
 * in onBeam, or the riders would float or sink in.
 */
const plank = [
  plate(deep, -half, -7, 2 * half, 17, 8), plate(dark, -half, -9, 2 * half, 14, 7), plate(main, -half, -9, 2 * half, 8, 4), plate(light, -half + 8, -8, 2 * half - 16, 2, 1),
  ...seats.flatMap((at) => [plate(tones.rose[3], at - 19, -12, 38, 6, 3), plate(tones.rose[1], at - 19, -13, 38, 4, 2)]), disc(deep, 10), disc(light, 6, -1),
];
