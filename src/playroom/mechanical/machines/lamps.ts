/** A heavy wheel turns a small one very fast, and that makes light: the more lamps, the harder it is to turn. */
import { clamp } from '../../../lib/clamp';
import { draw, type Piece, type Surface } from '../../../lib/page/pathArt';
import { drawCat } from '../drawings/friends';
import { drawLight } from '../drawings/light';
import { drawBelt } from '../drawings/lines';
import { tones, type Tone } from '../drawings/tones';
import { archWindow } from '../drawings/walls';
import { disc, drawCrank, drawPulley, fan, plate, round } from '../drawings/wheels';
import { UPPER, type Machine, type Room } from '../machine';
import { belted } from '../rules/works';
import { createCord } from './cord';

/**
 * The belt runs over these two radii, so one turn of the heavy wheel gives the dynamo about 92 /
 * 21 = 4.4 turns.
 */
const rim = 92;
const small = 21;
const paintFlywheel = round(rim + 8, {
  shadow: () => [['rgba(18, 14, 44, 0.4)', `M0 ${-rim}a${rim} ${rim} 0 1 0 .1 0Z`]],
  ring: (tone) => [disc(tones[tone][3], rim + 4)],
  light: (tone) => [disc(tones[tone][0], rim - 1, -1.5), disc(tones[tone][1], rim - 2, 0.5), disc(tones[tone][2], 68), disc('#22245A', 64, 2, 3)],
  spokes: (tone) => [[tones[tone][1], fan(5, (across, down) => `M0 0L${67 * across} ${67 * down}`), 13], disc(tones[tone][1], 24), disc(tones[tone][0], 14), [tones[tone][0], fan(10, (across, down) => `M${79 * across} ${79 * down}h.1`), 7]],
});

interface Lamp {
  x: number;
  tone: Tone;
  on: boolean;
  bright: number;
}

const wireHigh = 122;
const bulbAt = 214;

/**
 * The shapes are drawn around 0, 0, which has to be moved to the bulb's place before they are
 * used.
 */
const shadeOf = (tone: Tone): Piece[] => {
  const [light, main, dark, deep] = tones[tone];
  return [[deep, 'M-7 -34H7V-18H-7Z'], [dark, 'M-14 -22H14L34 8Q0 18 -34 8Z'], [main, 'M-14 -22H4L14 11Q-10 14 -34 8Z'], [light, 'M-12 -18L-6 -18L-18 8L-27 6Z']];
};
/**
 * A lamp in a fourth tone needs its own entry here. The cast where the lamps are drawn keeps the
 * type checker from noticing a missing one.
 */
const shades = { honey: shadeOf('honey'), rose: shadeOf('rose'), teal: shadeOf('teal') };

/** Little lamps on a string; they all shine when there is light enough. */
const garland = Array.from({ length: 13 }, (_, bulb) => ({ x: 26 + bulb * 37.4, y: 104 + 13 * Math.sin(((bulb % 4) / 4) * Math.PI), tone: (['honey', 'rose', 'teal', 'peach'] as const)[bulb % 4]! }));

export function createLamps(room: Room) {
  const { works } = room;
  const flywheel = works.shaft(130, 322, { heavy: 16, rubs: 0.5 });
  const dynamo = works.shaft(292, 436, { heavy: 0.05, rubs: 0.02 });
  // Both radii go in beside their shafts, and the same pairs are used for drawing the belt, so
  // picture and movement agree.
  works.join(belted(flywheel, rim, dynamo, small));
  // The lamps hang at x 286, 366 and 446. Through !place only the first one begins switched on.
  const lamps: Lamp[] = (['honey', 'rose', 'teal'] as const).map((tone, place) => ({ x: 286 + 80 * place, tone, on: !place, bright: 0 }));
  // How far the cat has woken, from 0 to 1; it glides there in update.
  let awake = 0;
  // Seconds of celebration so far, and afterwards what is left of it while it fades. Exactly 0
  // means that the next one may begin.
  let party = 0;
  const cat = room.friend({ name: 'The cat', x: 410, y: 464, r: 54, voice: 'mew' });

  const cords = lamps.map((lamp, place) =>
    createCord(room, {
      x: lamp.x + 14,
      top: bulbAt + 4,
      long: 74,
      // A function, so that the words follow the switch and the brightness of the moment. A lamp
      // that is on counts as shining above 0.25.
      name: () => `The ${['yellow', 'pink', 'green'][place]} lamp: ${lamp.on ? (lamp.bright > 0.25 ? 'shining' : 'on, but nobody turns the wheel') : 'off'}`,
      // Pulling changes the switch alone. The brightness follows step by step in update, so a lamp
      // fades in and out.
      pulled() {
        lamp.on = !lamp.on;
        room.hear('switch', lamp.x, { note: lamp.on ? 1 : 0 });
      },
    }),
  );

  // One path holds all the wires and is stroked twice: first as the dark wire, then, if current
  // flows, as the dots of light that run along it.
  function drawWires(surface: Surface, current: number) {
    surface.beginPath();
    surface.moveTo(dynamo.x + 24, dynamo.y - 30);
    surface.quadraticCurveTo(dynamo.x + 24, 370, 334, 360);
    surface.lineTo(334, wireHigh);
    surface.moveTo(lamps[0]!.x, wireHigh);
    surface.lineTo(lamps[2]!.x, wireHigh);
    for (const { x } of lamps) {
      surface.moveTo(x, wireHigh);
      surface.lineTo(x, bulbAt - 30);
    }
    surface.lineCap = 'round';
    surface.strokeStyle = '#1B1C44';
    surface.lineWidth = 6;
    surface.stroke();
    if (current < 0.05) return;
    surface.strokeStyle = tones.honey[0];
    surface.lineWidth = 3;
    // A dash of 1 and a gap of 22 repeat every 23 units, and the round ends turn each dash into a
    // dot. The offset below wraps at the same 23, so the dots don't jump. Change these together.
    surface.setLineDash([1, 22]);
    surface.lineDashOffset = (-room.time * 90) % 23;
    surface.globalAlpha = Math.min(1, current * 1.5);
    surface.stroke();
    // The surface is shared with whatever is drawn next, so the transparency and the dashes have
    // to be put back.
    surface.globalAlpha = 1;
    surface.setLineDash([]);
  }

  const machine: Machine = {
    handles: [room.wheel(flywheel, { name: 'The heavy wheel', r: rim, flick: 2.6, teeth: 10 }), ...cords.map(({ handle }) => handle), cat],
    wall(surface) {
      const [, main, dark, deep] = tones.earth;
      draw(surface, [
        ...archWindow(50, 196, 0.7, ['#1D2056', '#FFE9B0']), ['#171A45', garland.reduce((string, { x, y }) => `${string}L${x} ${y - 6}`, 'M4 100'), 2.5],
        ['#1B1C4466', 'M96 508L124 322H136L164 508Z'], [deep, 'M92 508L122 318H138L168 508H146L130 380L114 508Z'], [dark, 'M92 508L122 318H130L108 508Z'],
        plate(deep, 244, 484, 104, 24, 6), plate(main, 244, 484, 104, 9, 4),
        ['#12133A55', `M318 ${UPPER - 2}a88 12 0 1 0 176 0a88 12 0 1 0 -176 0Z`], [tones.rose[3], `M322 ${UPPER - 4}a84 10 0 1 0 168 0a84 10 0 1 0 -168 0Z`], [tones.rose[2], `M334 ${UPPER - 5}a72 7 0 1 0 144 0a72 7 0 1 0 -144 0Z`],
      ]);
    },
    update(seconds) {
      const lit = lamps.filter(({ on }) => on).length;
      // Each lamp that is on makes the dynamo harder to turn: 0.02 with none, 0.125 with all
      // three.
      dynamo.rubs = 0.02 + 0.035 * lit;
      // The lamps share what the dynamo gives, in either direction. For full light one lamp needs
      // a speed of 6.4, two need 9.8 and three need 13.2. With none on, the divisor is still 3.
      const power = Math.abs(dynamo.speed) / (3 + 3.4 * lit);
      // Each step goes part of the way to the goal, about a tenth at 60 steps a second. Without
      // the limit of 1, a step longer than a sixth of a second would overshoot.
      for (const lamp of lamps) lamp.bright += ((lamp.on ? clamp(power, 0, 1) : 0) - lamp.bright) * Math.min(1, 6 * seconds);
      for (const cord of cords) cord.update(seconds);
      const light = lamps.reduce((sum, { bright }) => sum + bright, 0);
      awake += ((light > 0.9 || cat.joy ? 1 : 0) - awake) * Math.min(1, 2.5 * seconds);
      // Two lamps give 2 at the most, so this takes all three, at more than three quarters of
      // their light on average.
      const celebrates = light > 2.3;
      // Cheers once as a celebration begins. Light that dips and returns while party is still
      // above 0 carries on the old one without a second cheer.
      if (celebrates && !party) {
        room.hear('cheer', 350);
        for (const { x } of lamps) room.burst(x, bulbAt, 'star', 7);
        cat.cheer();
      }
      // It counts up while the light lasts. Afterwards it is cut to 1 at once and loses half a
      // unit a second, so even a long celebration fades within two seconds.
      party = celebrates ? party + seconds : Math.max(0, Math.min(party, 1) - seconds * 0.5);
    },
    draw(surface) {
      const light = lamps.reduce((sum, { bright }) => sum + bright, 0);
      surface.fillStyle = '#10113A';
      // The room is darkest at 0.34 with no light, and the shade is gone once the lamps add up to
      // 1.6.
      surface.globalAlpha = 0.34 * (1 - Math.min(1, light / 1.6));
      surface.fillRect(9, 22, 482, UPPER - 22);
      surface.globalAlpha = 1;
      for (const { x, tone, bright } of lamps) drawLight(surface, x, bulbAt + 40, 170, tones[tone][0], bright * 0.75);
      garland.forEach(({ x, y, tone }, bulb) => {
        // The bulbs twinkle out of step because each adds its own number to the time. In a calm
        // room they shine steadily.
        const shines = party && (room.calm || Math.sin(room.time * 5 + bulb) > -0.3);
        if (shines) drawLight(surface, x, y, 22, tones[tone][0], Math.min(1, party));
        surface.fillStyle = shines ? tones[tone][0] : '#6B6FB0';
        surface.beginPath();
        surface.arc(x, y, 4.6, 0, 7);
        surface.fill();
      });
      // The 0.2 lets a few dots run with every lamp dark. In that case they appear from a dynamo
      // speed of 2, where 2 / 8 * 0.2 reaches the 0.05 that drawWires asks for.
      drawWires(surface, Math.min(1, Math.abs(dynamo.speed) / 8) * Math.min(1, light + 0.2));
      drawDynamo(surface);
      drawBelt(surface, flywheel, rim, dynamo, small);
      drawPulley(surface, dynamo, small, 'honey');
      paintFlywheel(surface, flywheel, 'copper');
      drawCrank(surface, flywheel, 56, 'iron', room.beckons);
      lamps.forEach(({ x, tone, bright }, place) => {
        surface.save();
        surface.translate(x, bulbAt);
        surface.fillStyle = bright > 0.1 ? tones[tone][0] : '#8E92C4';
        surface.beginPath();
        surface.arc(0, 11, 13, 0, 7);
        surface.fill();
        drawLight(surface, 0, 12, 44, '#FFF9E0', bright);
        draw(surface, shades[tone as keyof typeof shades]);
        surface.restore();
        // The cord was given its place in units of the room, so it is drawn after restore; inside
        // the moved surface it would hang in the wrong spot.
        cords[place]!.draw(surface);
      });
      drawCat(surface, 410, UPPER - 5, awake, room.time, { size: 0.86, joy: Math.max(cat.joy, party ? 0.35 + 0.2 * Math.sin(room.time * 6) : 0), blinks: cat.blinks });
    },
  };

  function drawDynamo(surface: Surface) {
    const { x, y } = dynamo;
    const glows = Math.min(1, Math.abs(dynamo.speed) / 14);
    const [light, main, dark, deep] = tones.teal;
    surface.fillStyle = deep;
    surface.beginPath();
    surface.roundRect(x - 38, y - 34, 84, 84, 20);
    surface.fill();
    surface.fillStyle = dark;
    surface.beginPath();
    surface.roundRect(x - 38, y - 34, 78, 78, 20);
    surface.fill();
    surface.fillStyle = main;
    for (const coil of [-20, 0, 20]) surface.fillRect(x + coil - 5, y + 26, 10, 14);
    surface.fillStyle = light;
    surface.fillRect(x + 16, y - 42, 16, 12);
    drawLight(surface, x, y, 60, tones.honey[0], glows);
  }

  return { ...machine, flywheel };
}
