/** The engine of it all: a mouse runs, her wheel turns, and a cheese comes up to her little sister. */
import { clamp } from '../../../lib/clamp';
import { draw, place, type Piece, type Surface } from '../../../lib/page/pathArt';
import { drawRope } from '../drawings/lines';
import { drawMouse, drawRunningMouse, type Mouse } from '../drawings/mice';
import { tones } from '../drawings/tones';
import { archWindow, shelf } from '../drawings/walls';
import { disc, drawGear, drawPulley, fan, round, toothed } from '../drawings/wheels';
import type { Machine, Room } from '../machine';
import { meshed } from '../rules/works';

const runner: Mouse = { fur: 'white', scarf: 'teal' };
const sister: Mouse = { fur: 'brown', scarf: 'honey' };

const teeth = 22;
/**
 * Seven units of radius for each tooth. The small gears have 7 teeth, so 154 + 49 = 203 is how far
 * their shafts must stand from the wheel's.
 */
const reach = 7 * teeth;
const hollow = 114;
/** The more hangs on her wheel, the slower she is. */
const strength = 70;
/** Faster than this, nobody can run along. */
const tumbles = 3.4;

const { honey, teal, cream } = tones;
const outline = toothed(teeth);
const paintWheel = round(reach + 10, {
  shadow: () => [['rgba(46, 22, 24, 0.3)', outline], ['rgba(46, 22, 24, 0.3)', outline, 4]],
  ring: () => [[honey[1], outline], [honey[1], outline, 4]],
  light: () => [disc(honey[0], 140, -2.5), disc(honey[1], 139, 0.5), disc(honey[2], 125), disc(honey[3], 118, 3, 4), disc(teal[3], hollow, 4, 5)],
  spokes: () => [
    [`${teal[2]}88`, fan(8, (across, down) => `M${24 * across} ${24 * down}L${(hollow - 3) * across} ${(hollow - 3) * down}`), 12],
    disc(teal[2], 22), disc(teal[1], 9),
    [honey[2], fan(11, (across, down) => `M${131 * across} ${131 * down}h.1`), 9],
  ],
});

/** One after another is bitten off. */
const cheeses = [0, 1, 2].map((bites): Piece[] => {
  // Each bite moves the left edge further right. After two, the small hole at the left would lie
  // outside the cheese and is left out.
  const left = [-32, -14, 6][bites]!;
  const bite = bites ? `Q${left + 9} ${-6} ${left} 4Q${left + 10} 14 ${left} 24` : 'V24';
  return [
    [honey[0], `M${left} -4Q4 -30 34 -14V-2H${left}Z`],
    [honey[1], `M${left} -4${bite}Q${left} 26 ${left + 4} 26H30Q34 26 34 22V-4Z`],
    [honey[2], 'M12 6a6 6 0 1 0 .1 0ZM24 15a4.5 4.5 0 1 0 .1 0Z'],
    ...(bites < 2 ? [[honey[2], 'M-6 12a4.5 4.5 0 1 0 .1 0Z'] as const] : []),
  ];
});

/**
 * Heights on the page, where y grows downwards: the lowest place has the larger number.
 */
const lowest = 446;
const highest = 202;
/**
 * The right edge of the corner pulley, 437 + 14, where the rope hangs down.
 */
const ropeAt = 451;

export function createMouseWheel(room: Room) {
  const { works } = room;
  const wheel = works.shaft(188, 318, { heavy: 9, rubs: 1 });
  const upper = works.shaft(348, 193);
  const lower = works.shaft(343.5, 448.5);
  // Teeth that mesh turn the other way, and 22 against 7 makes the small gears about 3.1 times as
  // fast.
  works.join(meshed(wheel, teeth, upper, 7), meshed(wheel, teeth, lower, 7));
  // It isn't a shaft of the works; haul turns it to match the rope.
  const corner = { x: 437, y: 156, angle: 0 };

  const mouse = room.friend({
    name: 'The mouse in her wheel',
    x: 196,
    y: 372,
    r: 70,
    voice: 'squeak',
    note: 2,
    // glad is declared further down, so this may run only after the set-up is done.
    greeted() {
      glad = 7;
      works.shove(wheel, 1);
    },
  });
  const little = room.friend({ name: 'The little mouse on her shelf', x: 401, y: 148, r: 38, voice: 'squeak', note: 6 });
  /** How far the wheel has carried her, from its lowest point. */
  let carried = 0;
  let feet = 0;
  let flip = 1;
  let glad = 0;
  const cheese = { y: 380, speed: 0, falls: false, bites: 0, eaten: 0 };

  function run(seconds: number) {
    glad = Math.max(0, glad - seconds);
    const { speed } = wheel;
    const pace = glad ? 2.3 : 1;
    // Above this speed she is swept around with the wheel, a little slower than it turns, and
    // doesn't push.
    if (Math.abs(speed) > tumbles) carried += speed * 0.8 * seconds;
    else {
      // Whole rounds are dropped first, so she slides back by the shorter way. Carried 7 becomes
      // 0.72, and the next line eases that to 0.
      carried -= Math.round(carried / (2 * Math.PI)) * 2 * Math.PI;
      // She then pushes towards her pace, with 70 at the most, and holds back with a third of that
      // if the wheel is faster than she likes.
      carried *= 1 - Math.min(1, 4 * seconds);
      // Where little movement is wanted, she runs when somebody greets her.
      if (glad || !room.calm) wheel.push += clamp((pace - speed) * strength, -strength / 3, strength);
    }
    // Near standstill she keeps facing as before, or she would flip to and fro with every small
    // wobble.
    if (Math.abs(speed) > 0.3) flip = Math.sign(speed);
    feet += Math.abs(speed) * 5.2 * seconds;
  }

  // The cheese either falls by itself or hangs on the rope. While it falls, the gears don't move
  // it.
  function haul(seconds: number) {
    if (cheese.falls) {
      cheese.speed += 900 * seconds;
      cheese.y += cheese.speed * seconds;
      if (cheese.y < lowest) return;
      cheese.y = lowest;
      cheese.speed *= -0.35;
      // After landing slower than about 114 the bounce is under 40 and it comes to rest. From the
      // top it lands three times, at roughly 663, 232 and 81, with a drum beat each time.
      if (cheese.speed > -40) {
        cheese.falls = false;
        // Only at rest is an eaten cheese replaced by a whole one, so the new one starts from the
        // bottom.
        if (cheese.bites === 3) Object.assign(cheese, { bites: 0, eaten: 0 });
      }
      room.hear('drum', ropeAt, { volume: 0.5 });
      return;
    }
    // When the big wheel turns at 1, the upper gear turns at about -3.1, which lifts the cheese by
    // some 35 a second: seven seconds from bottom to top.
    const turned = upper.speed * 11 * seconds;
    // Turning the wrong way can't lower it beyond its lowest place.
    cheese.y = Math.min(lowest, cheese.y + turned);
    corner.angle -= turned / 14;
    if (cheese.y > highest) return;
    cheese.y = highest;
    cheese.falls = true;
    cheese.speed = 0;
    // The third bite leaves nothing to draw, and the rope drops empty.
    cheese.bites += 1;
    cheese.eaten = 1;
    little.cheer();
    room.hear('munch', ropeAt);
    room.burst(ropeAt - 26, highest - 10, 'crumb', 7);
    room.burst(little.x, little.y - 40, 'heart', 2);
  }

  const machine: Machine = {
    handles: [
      room.wheel(wheel, { name: 'The big wheel', r: reach, flick: 2.4, teeth }),
      room.wheel(upper, { name: 'The green gear', r: 50, flick: -7, teeth: 7 }),
      room.wheel(lower, { name: 'The pink gear', r: 50, flick: -7, teeth: 7 }),
      mouse,
      little,
      {
        name: 'The cheese on its rope',
        x: ropeAt,
        // Read anew each time, so the spot to touch moves with the cheese.
        get y() {
          return cheese.y;
        },
        r: 40,
        tap() {
          // A tap throws it up by about 32 before it drops, without costing a bite. If it is
          // falling already, its course stays as it is.
          if (!cheese.falls) Object.assign(cheese, { falls: true, speed: -240 });
          room.hear('spring', ropeAt);
          glad = 7;
        },
      },
    ],
    update(seconds) {
      run(seconds);
      haul(seconds);
    },
    wall(surface) {
      draw(surface, [...archWindow(72, 124, 0.74, ['#FFD9A0', '#FFF0C8']), ...shelf(369, 168, 60), [tones.iron[3], 'M437 156V112H484', 7]]);
    },
    draw(surface) {
      drawRope(surface, [[upper.x + 8, upper.y - 12], [corner.x - 8, corner.y - 12]], cream[3], 4);
      drawRope(surface, [[ropeAt, corner.y], [ropeAt, cheese.y - 22]], cream[2], 4);
      drawPulley(surface, corner, 14, 'iron');
      drawMouse(surface, little.x, 170, sister, { size: 0.56, joy: little.joy, blinks: little.blinks, arms: cheese.y < 300 || little.joy ? [0.2, 1] : [0.1, 0.3], sits: true });
      place(surface, ropeAt, cheese.y, () => {
        // After three bites there is no picture left to look up.
        if (cheese.bites < 3) draw(surface, cheeses[cheese.bites]!);
      }, { turn: 0.04 * Math.sin(room.time * 2) });
      drawGear(surface, lower, 7, 'rose');
      paintWheel(surface, wheel, 'honey');
      drawGear(surface, upper, 7, 'teal');
      drawRunner(surface);
    },
  };

  function drawRunner(surface: Surface) {
    // Carried 0 is the bottom of the wheel. A growing angle takes her up on the left, clockwise
    // like a wheel with positive speed.
    const [across, down] = [-Math.sin(carried), Math.cos(carried)];
    drawRunningMouse(surface, wheel.x + 4 + 55 * across, wheel.y + 5 + 55 * down, runner, {
      size: 0.8,
      flip,
      turn: carried - 0.06,
      feet,
      stride: clamp(Math.abs(wheel.speed), 0.15, 1),
      blinks: mouse.blinks || Math.abs(wheel.speed) > tumbles,
    });
  }

  return { ...machine, upper, lower };
}
