/** A weight sinks, a pendulum lets it through tick by tick, and after each round of the long hand a bird has something to say. */
import { clamp } from '../../../lib/clamp';
import { draw, oval, type Piece, type Surface } from '../../../lib/page/pathArt';
import { drawBird } from '../drawings/friends';
import { drawRope } from '../drawings/lines';
import { drawMouse, type Mouse } from '../drawings/mice';
import { handColour, tones } from '../drawings/tones';
import { disc, drawCrank, drawGear, drawKnob, drawPulley, fan, plate } from '../drawings/wheels';
import { UPPER, type Machine, type Room } from '../machine';
import { swing, type Pendulum } from '../rules/pendulum';

/**
 * Runs a clock on two shafts, a pendulum and a weight. Each tick that swing reports lowers the
 * weight, nudges the pendulum and moves shown, the angle that the long hand then eases towards.
 * The crank raises the weight again. When the hand passes the top, call sets out and calls, which
 * update counts down to time the cuckoo while draw uses out to bring the bird through its door. A
 * finger on the hand takes over from the ticks, and shown follows it until it lets go.
 */
const face = { x: 278, y: 252, r: 70 };
const pivot = { x: face.x, y: 318 };
const long = 128;
const circle = 2 * Math.PI;
const ticksInRound = 12;
/** Between these heights the weight sinks, so far with each tick. */
const weight = { x: 48, top: 300, floor: 448, sinks: 4 };
const widest = 0.4;
const sleeper: Mouse = { fur: 'brown', scarf: 'sky' };

const { earth, honey, violet, cream, rose, iron, sky } = tones;

const clockCase: Piece[] = [
  ['#3C276033', 'M184 176L284 104L384 176V500H188Z'],
  plate(earth[3], 188, 168, 180, 336, 10), plate(earth[2], 188, 168, 172, 332, 10), plate('#3A2460', 208, 326, 140, 164, 12), plate('#4D3278', 214, 332, 128, 156, 9),
  [earth[3], 'M166 184L278 98L390 184L378 200L278 124L178 200Z'], [rose[2], 'M166 178L278 92L390 178L380 192L278 116L176 192Z'], [rose[1], 'M166 178L278 92L284 97L172 184Z'],
  disc(earth[3], 78, face.x + 1, face.y + 3), disc(honey[2], 77, face.x, face.y), disc(honey[1], 74, face.x - 1, face.y - 1), disc(cream[0], 65, face.x, face.y),
  [violet[2], fan(12, (across, down) => oval(face.x + 55 * across, face.y + 55 * down, 3.4)), 0.1], [violet[2], fan(12, (across, down) => oval(face.x + 55 * across, face.y + 55 * down, 3.2))],
  [violet[3], fan(4, (across, down) => oval(face.x + 55 * across, face.y + 55 * down, 5.5))],
];
/** Where the bird lives, under the roof. */
const door = { x: face.x, y: 156 };

const bed: Piece[] = [
  ['#3C276033', oval(438, UPPER - 2, 54, 8)], plate(earth[3], 388, 440, 10, 66, 4), plate(earth[3], 480, 456, 9, 50, 4), plate(earth[2], 392, 474, 92, 22, 6), plate(cream[1], 394, 460, 88, 18, 8),
];
const blanket: Piece[] = [[sky[2], 'M408 476Q410 448 436 450Q470 446 482 466V488Q446 496 408 488Z'], [sky[1], 'M408 474Q412 448 436 450Q466 446 480 464Q444 462 408 474Z'], [honey[1], `${oval(430, 474, 4)}${oval(452, 470, 4)}${oval(444, 484, 4)}${oval(468, 480, 4)}`]];

export function createClock(room: Room) {
  const { works } = room;
  const winder = works.shaft(92, 236, { heavy: 1, rubs: 1 });
  const hand = works.shaft(face.x, face.y, { heavy: 0.3, rubs: 9 });
  // Let go at its widest angle, so it swings from the start without a push.
  const pendulum: Pendulum = { angle: widest, speed: 0, often: 0.62 };
  // The callback sets out, which is declared further down, so it must not run before that line has
  // been reached.
  const bird = room.friend({ name: 'The bird in the clock', x: door.x, y: door.y - 6, r: 38, voice: 'cuckoo', greeted: () => void (out = 1) });
  const mouse = room.friend({ name: 'The sleepy mouse', x: 430, y: 440, r: 46, voice: 'squeak', note: -4 });
  let hangs = weight.top + 20;
  let ticks = 0;
  /** Where the long hand is wanted, and how often it has been round. */
  let shown = -Math.PI / 2;
  let rounds = 0;
  let out = 0;
  let calls = 0;
  // Hand and goal both start straight up, which makes the first round 0 and keeps the bird from
  // calling at once.
  hand.angle = shown;

  function call() {
    out = 1;
    // Two cuckoos are owed; update pays them out as out falls.
    calls = 2;
    mouse.cheer();
    room.burst(door.x + 30, door.y - 20, 'note', 3);
  }

  function tick() {
    ticks += 1;
    room.hear('tick', face.x, { note: ticks % 2 ? 4 : 1, volume: 0.5 });
    // At the floor the weight has nothing left to give: the pendulum gets no more pushes, though
    // ticks that still come move the hand.
    if (hangs < weight.floor) {
      hangs += weight.sinks;
      // The weight gives the pendulum back what the air has taken.
      const lost = Math.max(0, widest * circle * pendulum.often - Math.abs(pendulum.speed));
      pendulum.speed += Math.sign(pendulum.speed) * Math.min(lost, 0.16);
    }
    // A held hand sets shown itself, so a tick must not add to it.
    if (hand.hand === undefined) shown += circle / ticksInRound;
  }

  const turnHand = room.wheel(hand, { name: 'The hands of the clock', r: face.r, flick: 9, teeth: 12 });
  const machine: Machine = {
    handles: [
      { ...turnHand, tap: () => void (shown += circle / ticksInRound) },
      room.wheel(winder, { name: 'The crank that lifts the weight', r: 60, flick: 7, teeth: 7 }),
      {
        name: 'The pendulum',
        get x() {
          return pivot.x - long * Math.sin(pendulum.angle);
        },
        get y() {
          return pivot.y + long * Math.cos(pendulum.angle);
        },
        r: 44,
        // Pushes the way it is already swinging, so a tap never brakes it.
        tap: () => void (pendulum.speed += pendulum.speed < 0 ? -1.1 : 1.1),
        grab: () => ({
          move({ x, y }) {
            // The inverse of the x and y above. At least 20 below the pivot is assumed, so a
            // finger level with it or higher can't flip the angle, and the clamp holds it to 0.55
            // on either side.
            pendulum.angle = clamp(Math.atan2(pivot.x - x, Math.max(20, y - pivot.y)), -0.55, 0.55);
            pendulum.speed = 0;
          },
          end: () => {},
        }),
      },
      bird,
      mouse,
    ],
    wall(surface) {
      draw(surface, [...clockCase, disc('#2A1748', 25, door.x, door.y), disc(earth[3], 3, door.x, door.y - 34), ...bed, [iron[3], 'M92 236H196', 10], [iron[1], 'M92 233H196', 3]]);
    },
    update(seconds) {
      if (swing(pendulum, seconds)) tick();
      // Either direction lifts: at speed 2 the weight rises 26 in a second, and it stops at the
      // top.
      if (winder.speed) hangs = Math.max(weight.top, hangs - Math.abs(winder.speed) * 13 * seconds);
      if (hand.hand === undefined) hand.angle += (shown - hand.angle) * Math.min(1, 14 * seconds);
      else shown = hand.angle;
      // Counts from the top of the dial. Easing only creeps up on its goal, so the last 0.02 are
      // granted and the call isn't held up. Any change counts, also that of a hand turned
      // backwards past the top.
      const round = Math.floor((hand.angle + Math.PI / 2 + 0.02) / circle);
      if (round !== rounds) call();
      rounds = round;
      out = Math.max(0, out - seconds / 2.6);
      // With two calls left the first comes when out is below 0.92, about 0.2 seconds after the
      // start; the second comes below 0.46, at about 1.4 seconds. A greeted bird leaves calls
      // alone.
      if (calls && out < calls * 0.46) {
        calls -= 1;
        room.hear('cuckoo', door.x, { volume: 0.8 });
      }
    },
    draw(surface) {
      drawWeight(surface);
      drawPendulum(surface);
      drawHands(surface);
      drawGuests(surface);
      drawGear(surface, winder, 6, 'honey');
      drawCrank(surface, winder, 42, 'iron', room.beckons);
    },
  };

  function drawWeight(surface: Surface) {
    drawRope(surface, [[winder.x - 18, winder.y - 16], [weight.x - 8, 246], [weight.x - 8, hangs]], cream[3], 4);
    drawPulley(surface, { x: weight.x + 1, y: 246, angle: -hangs / 10 }, 9, 'iron');
    surface.fillStyle = honey[3];
    surface.beginPath();
    surface.roundRect(weight.x - 18, hangs, 40, 54, 10);
    surface.fill();
    surface.fillStyle = honey[1];
    surface.beginPath();
    surface.roundRect(weight.x - 20, hangs - 2, 36, 50, 10);
    surface.fill();
    surface.fillStyle = honey[0];
    surface.fillRect(weight.x - 13, hangs + 6, 6, 32);
  }

  function drawPendulum(surface: Surface) {
    surface.save();
    surface.translate(pivot.x, pivot.y);
    // What lets one tooth through at a time.
    drawGear(surface, { x: 0, y: 22, angle: (ticks * circle) / 14 }, 4, 'teal');
    surface.rotate(pendulum.angle);
    surface.fillStyle = iron[1];
    surface.fillRect(-4, 0, 8, long);
    surface.fillStyle = honey[0];
    surface.beginPath();
    surface.roundRect(-28, -4, 56, 9, 4);
    surface.fill();
    surface.restore();
    // After restore the surface is back in the coordinates of the room, so the knob is placed with
    // the same sums as the handle.
    drawKnob(surface, pivot.x - long * Math.sin(pendulum.angle), pivot.y + long * Math.cos(pendulum.angle), 1.35 * room.beckons);
  }

  function drawHands(surface: Surface) {
    surface.lineCap = 'round';
    // The short hand goes a twelfth as far from the top: a full round of the long one moves it by
    // 30 degrees. The long hand comes second and lies over it.
    for (const [angle, reach, width, colour] of [[-Math.PI / 2 + (hand.angle + Math.PI / 2) / ticksInRound, 32, 9, violet[3]], [hand.angle, 50, 7, handColour[1]]] as const) {
      surface.strokeStyle = colour;
      surface.lineWidth = width;
      surface.beginPath();
      surface.moveTo(face.x, face.y);
      surface.lineTo(face.x + reach * Math.cos(angle), face.y + reach * Math.sin(angle));
      surface.stroke();
    }
    surface.fillStyle = honey[2];
    surface.beginPath();
    surface.arc(face.x, face.y, 8, 0, 7);
    surface.fill();
  }

  function drawGuests(surface: Surface) {
    // The bird stays fully out until out is below 0.25 and slips back during the last 0.65
    // seconds. At 0 the closed door takes its place.
    const comes = Math.min(1, 4 * out);
    if (comes) {
      const sings = Math.max(0, Math.sin(out * 14));
      drawBird(surface, door.x + 10 * comes, door.y + 22, 'sky', sings, { size: 0.45 + 0.45 * comes, joy: 0.3 * sings });
    } else {
      surface.fillStyle = rose[2];
      surface.beginPath();
      surface.arc(door.x, door.y, 23, 0, 7);
      surface.fill();
      surface.fillStyle = honey[1];
      surface.beginPath();
      surface.arc(door.x + 13, door.y, 4, 0, 7);
      surface.fill();
    }
    const wakes = Math.min(1, mouse.joy * 3);
    // Waking lifts the mouse by 14 and straightens it; it lies down again while joy falls below a
    // third. The blanket is drawn afterwards and covers it in either state.
    drawMouse(surface, 424, 496 - 14 * wakes, sleeper, { size: 0.74, turn: -0.32 * (1 - wakes), blinks: wakes < 0.5, joy: 0.5 * wakes, arms: [wakes, wakes] });
    draw(surface, blanket);
  }

  return { ...machine, winder };
}
