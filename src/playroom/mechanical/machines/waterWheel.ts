/** Water falls on a wheel and turns it. The wheel turns another with three bumps, and whoever stands on those must hop. */
import { clamp } from '../../../lib/clamp';
import { draw, type Surface } from '../../../lib/page/pathArt';
import { drawFrog } from '../drawings/friends';
import { drawBelt, drawRope } from '../drawings/lines';
import { handColour, tones } from '../drawings/tones';
import { archWindow } from '../drawings/walls';
import { disc, drawPulley, fan, plate, round } from '../drawings/wheels';
import { UPPER, type Machine, type Room } from '../machine';
import { belted } from '../rules/works';

const rim = 96;
const { sky, earth, iron, leaf } = tones;

/** Slanted boards make pockets that hold the water on its way down. */
const boards = fan(12, (across, down) => {
  // Turns a point of a board that points right into the direction (across, down). For (0, 1),
  // straight down, (61, 0) becomes (0, 61) and the tip (99, 13) becomes (-13, 99).
  const at = (x: number, y: number) => `${(x * across - y * down).toFixed(1)} ${(x * down + y * across).toFixed(1)}`;
  return `M${at(61, 0)}L${at(rim + 3, 13)}`;
});
const paintWheel = round(rim + 10, {
  shadow: () => [disc('rgba(20, 60, 90, 0.22)', rim + 3)],
  ring: () => [disc(earth[3], rim + 3), [earth[2], boards, 9]],
  light: () => [disc(earth[0], rim - 1, -1.5), disc(earth[1], rim - 2, 0.5), disc(earth[3], 63), disc('#3E87A8', 57, 3, 4)],
  spokes: () => [[earth[3], boards, 6], [earth[2], fan(6, (across, down) => `M0 0L${60 * across} ${60 * down}`), 11], disc(earth[2], 22), disc(earth[1], 19, -1)],
});
const paintValve = round(40, {
  shadow: () => [['rgba(20, 60, 90, 0.25)', fan(1, () => 'M0 -34a34 34 0 1 0 .1 0Z')]],
  ring: () => [disc(handColour[2], 35)],
  light: () => [disc(handColour[0], 32, -1), disc(handColour[1], 31, 0.5), disc('#5FA3C0', 20, 0, 1)],
  spokes: () => [[handColour[1], fan(3, (across, down) => `M0 0L${22 * across} ${22 * down}`), 9], disc(handColour[0], 8)],
});

/** A wheel with three bumps: how far from its middle its edge is, by the angle. */
const small = 25;
/**
 * At angle 0 the edge is 25 + 17 = 42 from the middle, at 60 degrees it is 25. Without the `max`,
 * squaring would turn the negative halves of the cosine into three more bumps.
 */
const bump = (angle: number) => small + 17 * Math.max(0, Math.cos(3 * angle)) ** 2;
/**
 * One point for every 5 degrees, taken from the same `bump` that lifts the rod, so the drawn edge
 * and the rod's foot meet. Change the shape there and both follow.
 */
const outline = Array.from({ length: 72 }, (_, step) => {
  const angle = (step / 72) * 2 * Math.PI;
  return `${step ? 'L' : 'M'}${(bump(angle) * Math.cos(angle)).toFixed(1)} ${(bump(angle) * Math.sin(angle)).toFixed(1)}`;
}).join('') + 'Z';
const paintCam = round(46, {
  shadow: () => [['rgba(20, 60, 90, 0.25)', outline]],
  ring: (tone) => [[tones[tone][2], outline], [tones[tone][1], outline.replace('Z', ''), 0.1]],
  light: (tone) => [disc(tones[tone][1], small - 3, -0.5)],
  spokes: (tone) => [disc(tones[tone][0], 8), [tones[tone][3], fan(3, (across, down) => `M${17 * across} ${17 * down}h.1`), 5]],
});

const spout = { x: 150, y: 218 };
const pool = 474;
const rod = 112;

export function createWaterWheel(room: Room) {
  const { works } = room;
  const wheel = works.shaft(214, 348, { heavy: 5, rubs: 0.8 });
  const cam = works.shaft(408, 442, { heavy: 0.4, rubs: 0.3 });
  // No belt joins this shaft to the others. Only the change of its angle matters, which `update`
  // turns into more or less water.
  const valve = works.shaft(66, 176, { heavy: 0.3, rubs: 3 });
  // Equal radii, so the bumps go round as fast as the water wheel, and each turn lifts the rod
  // three times.
  works.join(belted(wheel, 20, cam, 20));
  const frog = room.friend({ name: 'The hopping frog', x: 408, y: 262, r: 44, voice: 'croak' });
  const bather = room.friend({
    name: 'The frog in the water',
    x: 92,
    y: 458,
    r: 44,
    voice: 'croak',
    note: 1,
    greeted() {
      room.hear('splash', 92);
      room.burst(92, pool, 'drop', 9);
    },
  });
  /** How far the tap is open, and how much water has reached the wheel. */
  let open = 0.6;
  let falls = 0;
  // The valve's angle at the last update. Only differences are added to `open`, so the angle
  // itself may grow without end.
  let opened = valve.angle;
  // `y` is the height above the rod's lowest position, with up as positive, unlike on the screen.
  // `speed` is in units a second, and `rung` is what is left of the bell's swing, from 1 down to
  // 0.
  const hopper = { y: 0, speed: 0, rung: 0 };

  /** The rod follows the bumps; the frog only as long as she is not faster. */
  function hop(seconds: number) {
    // The rod stands on top of the cam, which is -90 degrees where y points down. Subtracting the
    // cam's angle finds the part of the edge that is there now. The result runs from 0 to 17.
    const lifted = bump(-Math.PI / 2 - cam.angle) - small;
    const before = hopper.y;
    hopper.speed -= 900 * seconds;
    hopper.y += hopper.speed * seconds;
    if (hopper.y <= lifted) {
      // How fast she was carried up in this step. Rising 4 in 1/60 second gives 240, times 1.25 is
      // 300, and against the fall of 900 that carries her about 50 higher. A sinking rod gives 0,
      // so she is never pulled down.
      const rises = (lifted - before) / seconds;
      // This reads the speed of the landing, so it must come before the speed is replaced. Soft
      // contact, as when she just rides on the rod, makes no sound.
      if (hopper.speed < -150) room.hear('tick', frog.x, { note: 2, volume: 0.6 });
      hopper.y = lifted;
      hopper.speed = clamp(rises * 1.25, 0, 430);
    }
    hopper.rung = Math.max(0, hopper.rung - seconds);
    // The bell answers only on the way up, and the speed is turned downwards at once, so one leap
    // rings it one time.
    if (hopper.y > 58 && hopper.speed > 0) {
      hopper.speed = -60;
      hopper.rung = 1;
      frog.cheer();
      room.hear('bell', frog.x, { note: 1 });
      room.burst(frog.x, 150, 'star', 6);
    }
    // Moves the frog's handle along with her, so a finger finds her in the air, too.
    frog.y = 276 - hopper.y;
  }

  const turnValve = room.wheel(valve, { name: 'The tap', r: 40, teeth: 10 });
  const machine: Machine = {
    handles: [
      room.wheel(wheel, { name: 'The water wheel', r: rim, flick: -3, teeth: 10 }),
      room.wheel(cam, { name: 'The wheel with three bumps', r: 46, flick: -5, teeth: 3 }),
      {
        ...turnValve,
        get name() {
          return `The tap: ${open > 0.1 ? 'open' : 'closed'}`;
        },
        /** A tap opens it, or closes it when it is open. */
        tap() {
          // Turns the valve instead of setting `open`, so a tap and a turning hand take the same
          // way through `update`, and the drawn valve moves in both cases.
          works.shove(valve, open > 0.5 ? -9 : 9);
          room.hear('switch', valve.x, { note: open > 0.5 ? 0 : 1 });
        },
      },
      frog,
      bather,
    ],
    wall(surface) {
      draw(surface, [
        ...archWindow(336, 186, 0.8, ['#FFF3C9', '#FFFFFF']),
        // The pipe from the roof to the spout.
        ['#14506B33', 'M64 30V150M74 182H134Q158 182 158 206V222', 24],
        [iron[3], 'M66 16V176H130Q150 176 150 196V210', 25], [iron[2], 'M66 16V176H130Q150 176 150 196V210', 19], [iron[1], 'M61 16V171', 6],
        plate(iron[3], 132, 204, 36, 14, 5), plate(iron[1], 132, 204, 36, 8, 4), plate(iron[3], 48, 112, 36, 14, 5), plate(iron[1], 48, 112, 36, 8, 4),
        // What holds the wheels.
        [earth[3], 'M206 348L176 508H196L214 380L232 508H252L222 348Z'], [earth[2], 'M206 348L176 508H186L214 360Z'],
        plate(earth[3], 366, 470, 84, 38, 6), plate(earth[2], 366, 470, 84, 12, 5), plate(earth[3], 378, 300, 60, 12, 5), plate(earth[2], 378, 300, 60, 6, 4),
      ]);
    },
    // The order is the water's own way: valve, tap, stream, wheel. The wheel turns towards
    // negative angles, and the push shrinks as it speeds up: with full water 26 at rest, 13 at
    // speed -1.7 and nothing from -3.4 on.
    update(seconds) {
      // About 2.8 radians lead from closed to open. Turning on past an end is lost rather than
      // stored, so turning back works at once.
      open = clamp(open + (valve.angle - opened) * 0.36, 0, 1);
      opened = valve.angle;
      // The stream follows the tap with a delay, by 5 percent of the difference in a step of 1/60
      // second. The `min` keeps a long step from shooting past the goal.
      falls += (open - falls) * Math.min(1, 3 * seconds);
      // It can't push faster than it falls.
      if (falls > 0.05) wheel.push -= Math.max(0, 26 * falls * (1 + wheel.speed / 3.4));
      hop(seconds);
      const { left, right } = { left: 12, right: 330 };
      // The chance counts for each step, so it relies on steps of even length: at 60 a second and
      // full water about 13 drops a second, between x 122 and 260.
      if (falls > 0.1 && Math.random() < 0.22 * falls) room.burst(left + 110 + Math.random() * (right - left - 180), pool, 'drop', 1);
      room.flow(spout.x, falls);
    },
    draw(surface) {
      drawBelt(surface, wheel, 20, cam, 20);
      // The stream lies behind the wheel and the pool before it, so the wheel seems to dip into
      // the water.
      drawStream(surface);
      paintWheel(surface, wheel, 'earth');
      drawPulley(surface, wheel, 14, 'iron');
      drawPool(surface);
      paintValve(surface, valve, 'rose');
      // The rod stands on the bumps.
      const lifted = bump(-Math.PI / 2 - cam.angle) - small;
      // Computed anew from the cam, so rod and edge touch in each picture. The foot moves between
      // y 417 and 400.
      const foot = cam.y - small - lifted;
      surface.fillStyle = iron[3];
      surface.fillRect(cam.x - 7, foot - rod, 14, rod);
      surface.fillStyle = iron[1];
      surface.fillRect(cam.x - 5, foot - rod, 6, rod);
      paintCam(surface, cam, 'rose');
      surface.fillStyle = tones.rose[2];
      surface.beginPath();
      surface.roundRect(cam.x - 38, foot - rod - 10, 76, 13, 6);
      surface.fill();
      // She stands on the plate plus whatever she has leapt above the rod. The `max` keeps her
      // from sinking into the plate.
      drawFrog(surface, frog.x, foot - rod - 8 - Math.max(0, hopper.y - lifted), { size: 0.86, joy: frog.joy * 0.5, blinks: frog.blinks });
      drawBell(surface);
    },
  };

  function drawStream(surface: Surface) {
    if (falls < 0.03) return;
    const wide = 8 + 20 * falls;
    const end = 284;
    surface.fillStyle = sky[1];
    surface.beginPath();
    surface.roundRect(spout.x - wide / 2, spout.y - 3, wide, end - spout.y, wide / 2);
    surface.fill();
    surface.strokeStyle = sky[0];
    surface.lineWidth = wide * 0.22;
    surface.lineCap = 'round';
    surface.setLineDash([16, 22]);
    // One dash and one gap are 16 + 22 = 38 long, so the remainder by 38 starts the pattern over
    // without a visible jump. The negative offset lets the dashes run downwards.
    surface.lineDashOffset = (-room.time * 260) % 38;
    surface.beginPath();
    surface.moveTo(spout.x - wide * 0.16, spout.y);
    surface.lineTo(spout.x - wide * 0.16, end - 6);
    surface.stroke();
    // What has left the paddles.
    surface.strokeStyle = `${sky[1]}`;
    surface.lineWidth = wide * 0.6;
    surface.lineDashOffset = (-room.time * 300) % 38;
    surface.beginPath();
    surface.moveTo(136, 372);
    surface.quadraticCurveTo(138, 430, 150, pool + 4);
    surface.stroke();
    // The surface is shared, and without this the next lines drawn on it would be dashed, too.
    surface.setLineDash([]);
  }

  function drawPool(surface: Surface) {
    // The frog comes before the water, which is slightly see-through and so covers her lower part.
    drawFrog(surface, bather.x, pool + 14 + 2 * Math.sin(room.time * 2), { size: 0.9, joy: bather.joy, blinks: bather.blinks });
    surface.fillStyle = '#5FAFD2D8';
    surface.beginPath();
    surface.moveTo(14, UPPER);
    // From 14 to 338 are exactly 18 steps of 18, so the last wave meets the right edge. The waves
    // are 1.4 high in still water and up to 4.9 under a full stream.
    for (let x = 14; x <= 338; x += 18) surface.lineTo(x, pool + 8 + 3.5 * Math.sin(x * 0.05 + room.time * 3) * (0.4 + falls));
    surface.lineTo(338, UPPER);
    surface.fill();
    surface.fillStyle = sky[0];
    for (const [x, wide] of [[40, 30], [150, 44], [260, 34]] as const) surface.fillRect(x + 8 * Math.sin(room.time + x), 492, wide, 3);
    surface.fillStyle = earth[3];
    surface.fillRect(330, 464, 14, 44);
    surface.fillStyle = earth[1];
    surface.fillRect(330, 464, 8, 44);
    surface.fillStyle = leaf[2];
    surface.beginPath();
    surface.ellipse(286, pool + 14, 26, 7, 0, 0.3, 6);
    surface.fill();
  }

  function drawBell(surface: Surface) {
    // `rung` is both the width of the swing and its clock, so the bell comes to rest hanging
    // straight just as it reaches 0.
    const sway = 0.25 * hopper.rung * Math.sin(hopper.rung * 22);
    drawRope(surface, [[cam.x, 100], [cam.x, 124]], iron[3], 5);
    surface.save();
    surface.translate(cam.x, 122);
    surface.rotate(sway);
    draw(surface, bell);
    surface.restore();
  }

  return { ...machine, wheel };
}

const [gold, honey, amber, brown] = tones.honey;
/**
 * Drawn around (0, 0), the point it hangs from, so `drawBell` can move there and simply rotate.
 */
const bell = [[brown, 'M-5 40a7 7 0 1 0 10 0Z'], [amber, 'M-8 0Q0 -8 8 0Q24 8 25 30L32 42H-32L-25 30Q-24 8 -8 0Z'], [honey, 'M-8 0Q0 -6 4 0Q14 10 14 30L18 42H-32L-25 30Q-24 8 -8 0Z'], [gold, 'M-12 8Q-18 16 -18 32L-12 32Q-12 16 -6 8Z']] as const;
