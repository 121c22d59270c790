/** Little cups on a chain lift marbles to the top. On their way down they play on the planks that they roll over. */
import { draw, type Surface } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import { drawBelt } from '../drawings/lines';
import { drawMouse, type Mouse } from '../drawings/mice';
import { tones, type Tone } from '../drawings/tones';
import { disc, drawCrank, drawGear, drawPulley, plate } from '../drawings/wheels';
import { LOWER, type Handle, type Machine, type Room } from '../machine';
import { layTrack, lengthOf, roll, spotOn, type Marble } from '../rules/marbles';
import { belted } from '../rules/works';

/**
 * The radius of a marble; two of them touch at 2 * size.
 */
const size = 12;
const sprocket = 28;
const top = { x: 70, y: 626 };
const bottom = { x: 70, y: 970 };
const around = 2 * Math.PI * sprocket;
const high = bottom.y - top.y;
/**
 * The chain's length: two straight runs of 344 and two half circles that make one full one, about
 * 864 in all. The twelve cups hang 72 apart.
 */
const chain = 2 * high + around;
const cups = 12;
const gap = chain / cups;

/** The planks, from left to right and back; a marble turns around at the end of each. */
const rails = [[[98, 606], [428, 656]], [[438, 714], [140, 758]], [[130, 816], [428, 860]], [[438, 918], [150, 992]]] as const;
/**
 * The path of the marbles' centres. Along the planks it lies 12 above them, which is the marble's
 * radius, and the points between are the turns at the ends. If a plank is moved, its points here
 * must move too.
 */
const track = layTrack([
  [top.x + 6, 582], [98, 594], [428, 644], [452, 662], [456, 684], [438, 702], [140, 746], [116, 764], [112, 786], [130, 804], [428, 848], [452, 866], [456, 888], [438, 906], [150, 980], [100, 1010], [bottom.x, 1012],
]);
const colours: readonly Tone[] = ['rose', 'honey', 'teal', 'violet', 'leaf', 'sky'];
const keyTones: readonly Tone[] = ['rose', 'peach', 'honey', 'leaf', 'teal', 'sky', 'violet'];

/** Wooden keys in the planks: whoever rolls down plays a tune. */
const keys = rails.flatMap(([[fromX, fromY], [toX, toY]], rail) =>
  [0.16, 0.39, 0.62, 0.85].map((part, place) => {
    // Parts are measured in the direction of rolling, since each rail is written from its upper
    // end to its lower one. So the keys stand in the order in which a marble meets them.
    const x = fromX + (toX - fromX) * part;
    const y = fromY + (toY - fromY) * part;
    // One note for each of the 16 keys, found by rail * 4 + place. More rails or more keys need a
    // longer list.
    return { x, y, turn: Math.atan2(toY - fromY, toX - fromX), note: [7, 6, 5, 7, 4, 6, 3, 5, 5, 3, 2, 4, 3, 2, 1, 0][rail * 4 + place]! };
  }),
);
/** Where on the track each of them is. */
const keysAt = keys.map((key) => {
  // Tries a spot every 4 units and keeps the closest. The results must rise from key to key,
  // because update compares a marble with its next key only.
  let nearest = { at: 0, far: Infinity };
  for (let at = 0; at < lengthOf(track); at += 4) {
    const spot = spotOn(track, at);
    const far = Math.hypot(spot.x - key.x, spot.y - key.y);
    if (far < nearest.far) nearest = { at, far };
  }
  return nearest.at;
});

/**
 * The box has to hold the shadow as well, which reaches 16 below the centre; the bottom edge at 17
 * leaves just enough room.
 */
const putMarble = stamp<Tone>({ left: -size - 2, top: -size - 2, right: size + 4, bottom: size + 5 }, (surface, tone) =>
  draw(surface, [disc('#1F525866', size, 2, 4), disc(tones[tone][2], size), disc(tones[tone][1], size - 2, -1, -1), disc('#FFFFFFCC', 3.2, -4, -5)]),
);

/**
 * While cup is set, the chain decides where the marble is, and its place on the track isn't used
 * until it is let go.
 */
interface Ball extends Marble {
  tone: Tone;
  /** The cup that carries it. */
  cup: number | undefined;
  /**
   * How many keys it has struck on this way down, and so also the index of the next one.
   */
  passed: number;
}

/** Where a cup hangs that has gone so far around the chain: 0 is the lowest place, and on the left it goes up. */
function onChain(way: number) {
  const quarter = around / 4;
  // Turning backwards makes way negative, and % keeps that sign. Adding the chain and taking the
  // rest again brings it between 0 and the chain's length.
  const place = ((way % chain) + chain) % chain;
  // Cups hang 13 outside the sprocket, though the way is measured on the sprocket itself. Angles
  // grow clockwise, as y points down.
  const arc = (middle: typeof top, angle: number) => ({ x: middle.x + (sprocket + 13) * Math.cos(angle), y: middle.y + (sprocket + 13) * Math.sin(angle), angle });
  if (place < quarter) return arc(bottom, Math.PI / 2 + place / sprocket);
  if (place < quarter + high) return { x: bottom.x - sprocket - 13, y: bottom.y - (place - quarter), angle: Math.PI };
  // Half the chain is the very top: 432 lies 44 past the start of this arc, and 44 / 28 adds a
  // quarter turn to Math.PI.
  if (place < 3 * quarter + high) return arc(top, Math.PI + (place - quarter - high) / sprocket);
  if (place < 3 * quarter + 2 * high) return { x: top.x + sprocket + 13, y: top.y + (place - 3 * quarter - high), angle: 0 };
  return arc(bottom, (place - 3 * quarter - 2 * high) / sprocket);
}

function drawCup(surface: Surface, x: number, y: number, angle: number) {
  surface.save();
  surface.translate(x, y);
  surface.strokeStyle = tones.iron[2];
  surface.lineWidth = 5;
  surface.lineCap = 'round';
  surface.beginPath();
  // Open upwards, and it tips over at the top.
  const tips = angle > Math.PI * 1.5 ? (angle - Math.PI * 1.5) * 0.9 : 0;
  // Past the highest point the cup leans further to the right, by up to 1.4. On the straight way
  // down the angle is 0, so it stands upright again.
  surface.arc(0, 2, size + 2, 0.15 + tips, Math.PI - 0.15 + tips);
  surface.stroke();
  surface.restore();
}

function drawKey(surface: Surface, { x, y, turn, note }: (typeof keys)[number], struck: number) {
  // Seven tones for notes 0 to 7, so the highest note shares its colour with the lowest.
  const [light, main, dark] = tones[keyTones[note % keyTones.length]!];
  surface.save();
  // The key sinks before the surface is turned, so it goes straight down and not at a slant to its
  // plank.
  surface.translate(x, y + 3 * struck);
  surface.rotate(turn);
  surface.fillStyle = dark;
  surface.fillRect(-27, -5, 54, 14);
  surface.fillStyle = struck > 0.1 ? light : main;
  surface.fillRect(-27, -6, 54, 10);
  surface.restore();
}

const drummer: Mouse = { fur: 'grey', scarf: 'honey' };

export function createMarbleLift(room: Room) {
  const { works } = room;
  const foot = works.shaft(bottom.x, bottom.y, { heavy: 1.5, rubs: 1.2 });
  const head = works.shaft(top.x, top.y, { heavy: 0.5, rubs: 0.2 });
  works.join(belted(foot, sprocket, head, sprocket));
  // They begin in a row at the bottom, the first at the very end and each next one 24 behind. With
  // 99 keys passed, they lie there without playing.
  const balls = colours.map((tone, place): Ball => ({ tone, at: lengthOf(track) - place * 2 * size, speed: 0, cup: undefined, passed: 99 }));
  const friend = room.friend({ name: 'The mouse with the drum', x: 386, y: 996, r: 42, voice: 'drum', note: 1 });
  /** How much each key still trembles. */
  const struck = keys.map(() => 0);
  let travelled = 0;
  let beat = 0;

  // Used by a finger at full volume and by a rolling marble at half.
  function strike(index: number, volume: number) {
    const key = keys[index]!;
    struck[index] = 1;
    room.hear('wood', key.x, { note: key.note, volume });
  }

  /** Whichever way the chain runs: the lowest cup takes a marble, and the highest one lets it go. */
  function lift() {
    const before = travelled;
    // Taken from the wheel's angle and not added up, so the chain can't drift away from its
    // sprocket.
    travelled = foot.angle * sprocket;
    // Counts whole rounds past a place before and after the step; a changed count means that the
    // cup went by, in either direction. For cup 0 and place 0, going from 860 to 870 changes it
    // from 0 to 1.
    const passes = (cup: number, place: number) => Math.floor((before + cup * gap - place) / chain) !== Math.floor((travelled + cup * gap - place) / chain);
    for (let cup = 0; cup < cups; cup += 1) {
      const carried = balls.find((ball) => ball.cup === cup);
      if (carried && passes(cup, chain / 2)) {
        // Back on the track it starts from the top with a little speed, and with no keys passed,
        // so the tune begins anew.
        Object.assign(carried, { cup: undefined, at: 0, speed: 40, passed: 0 });
        // The marble goes to the end of the list, which keeps those on the track in order, the
        // furthest down first. The search for a waiting one relies on that.
        balls.splice(balls.indexOf(carried), 1);
        balls.push(carried);
        room.hear('tick', top.x, { note: 8 });
      } else if (!carried && passes(cup, 0)) {
        // Only a marble within 6 of the track's end can be taken. If none is there, the cup goes
        // up empty.
        const waiting = balls.find((ball) => ball.cup === undefined && ball.at > lengthOf(track) - 6);
        if (waiting) waiting.cup = cup;
      }
    }
  }

  // These are for fingers; a rolling marble strikes its keys in update instead.
  const handles: Handle[] = keys.map((key, index) => ({ name: 'A wooden key', x: key.x, y: key.y, r: 38, everyTap: true, tap: () => strike(index, 1) }));

  const machine: Machine = {
    handles: [...handles, room.wheel(foot, { name: 'The crank of the marble lift', r: 62, flick: 5, teeth: 8 }), friend],
    wall(surface) {
      const [light, main, dark, deep] = tones.earth;
      draw(surface, [
        plate('#10343833', 46, 570, 60, 470, 30), plate('#1B4A50', 40, 564, 60, 470, 30), plate('#143E44', 48, 572, 44, 454, 22),
        // The trough in which they wait.
        [deep, 'M30 1022H150L190 996L196 1004L154 1034H30Z'], [dark, 'M30 1022H150L190 996L192 1001L152 1029H30Z'],
        [deep, 'M84 596L98 606', 9],
      ]);
      for (const [[fromX, fromY], [toX, toY]] of rails) {
        const [x, y] = [(fromX + toX) / 2, (fromY + toY) / 2];
        draw(surface, [['#10343855', `M${fromX} ${fromY + 12}L${toX} ${toY + 12}`, 14], [deep, `M${fromX} ${fromY + 3}L${toX} ${toY + 3}`, 15], [dark, `M${fromX} ${fromY}L${toX} ${toY}`, 11], [light, `M${fromX} ${fromY - 4}L${toX} ${toY - 4}`, 2.5], disc(main, 5, x, y + 3)]);
      }
      const bumps = 'M462 640Q490 674 462 708M462 844Q490 878 462 912';
      draw(surface, [['#10343855', 'M466 648Q494 682 466 716M466 852Q494 886 466 920', 13], [tones.rose[3], bumps, 14], [tones.rose[2], bumps, 9]]);
    },
    update(seconds) {
      // Lifting comes first, so that a marble just taken no longer rolls in this step and one just
      // let go already does.
      lift();
      // Marbles in cups are left out, or they would roll and be in the way while they ride the
      // chain.
      roll(track, balls.filter(({ cup }) => cup === undefined), 2 * size, seconds);
      // A struck key is still again after a quarter of a second.
      struck.forEach((trembles, index) => (struck[index] = Math.max(0, trembles - 4 * seconds)));
      for (const ball of balls) {
        if (ball.cup !== undefined) continue;
        // A fast marble can pass several keys in one step, and this loop strikes them all in
        // order.
        while (ball.passed < keys.length && ball.at > keysAt[ball.passed]!) {
          strike(ball.passed, 0.5);
          ball.passed += 1;
          // What follows is for the last key only, so the mouse drums once for each marble that
          // comes down. Every sixth time there is a cheer and paper as well.
          if (ball.passed < keys.length) continue;
          friend.cheer();
          beat += 1;
          room.hear('drum', friend.x, { volume: 0.7 });
          if (beat % 6 === 0) {
            room.hear('cheer', friend.x);
            room.burst(friend.x, friend.y - 40, 'paper', 14);
          } else room.burst(friend.x + 20, friend.y - 30, 'note', 2);
        }
      }
    },
    draw(surface) {
      drawBelt(surface, foot, sprocket, top, sprocket);
      drawPulley(surface, head, sprocket - 4, 'copper');
      for (let cup = 0; cup < cups; cup += 1) {
        const { x, y, angle } = onChain(travelled + cup * gap);
        drawCup(surface, x, y, angle);
      }
      keys.forEach((key, index) => drawKey(surface, key, struck[index]!));
      for (const ball of balls) {
        // A carried marble uses the same sum as its cup above, so the two stay together.
        const spot = ball.cup === undefined ? spotOn(track, ball.at) : onChain(travelled + ball.cup * gap);
        putMarble(surface, spot.x, spot.y, ball.tone);
      }
      drawGear(surface, foot, 6, 'honey');
      drawCrank(surface, foot, 44, 'copper', room.beckons);
      // Just after a cheer the arm is down and the skin of the drum gives by 2; as the joy fades
      // below 0.6 both come up again.
      const strikes = friend.joy > 0.6 ? 1 : 0;
      drawMouse(surface, friend.x - 18, LOWER - 2, drummer, { size: 0.74, joy: friend.joy * 0.6, blinks: friend.blinks, arms: [0.2, 0.3 + 0.6 * (1 - strikes) * friend.joy] });
      const [light, main, dark] = tones.rose;
      surface.fillStyle = dark;
      surface.fillRect(friend.x + 2, LOWER - 30, 42, 28);
      surface.fillStyle = main;
      surface.fillRect(friend.x + 2, LOWER - 30, 26, 28);
      surface.fillStyle = light;
      surface.beginPath();
      surface.ellipse(friend.x + 23, LOWER - 30 + 2 * strikes, 22, 6, 0, 0, 7);
      surface.fill();
    },
  };

  return { ...machine, foot, head };
}
