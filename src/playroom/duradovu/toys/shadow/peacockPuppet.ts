/** A peacock that opens its tail to dance, and likes to ride on the elephant. */
import { draw, oval, type Piece, type Surface } from '../../../../lib/page/pathArt';
import type { Point } from '../../../../lib/page/touch';
import { near, type MakeToy } from '../../stage';
import { theatreOf, type Puppet } from './theatre';

const dark = '#2F4F86';
const body: readonly Piece[] = [
  ['#4A3566', 'M-4 16V30M6 16V30', 3],
  [dark, 'M-20 4Q-14 -12 4 -10Q10 -30 18 -36Q30 -36 28 -24Q18 -4 16 8Q4 22 -20 4Z'],
  ['#FBC95A', 'M28 -32L39 -27L28 -25Z'],
  [dark, 'M18 -36L13 -49M21 -37L21 -51M24 -36L29 -48', 2],
  ['#86CBBE', oval(13, -49, 2.6) + oval(21, -51, 2.6) + oval(29, -48, 2.6)],
  ['#FFE9B0', oval(23, -29, 2.4)],
];
const feather: readonly Piece[] = [['#24695F', 'M-2 0Q-12 -40 0 -56Q12 -40 2 0Z'], ['#86CBBE', oval(0, -44, 6.5, 8)], [dark, oval(0, -43, 3.4, 4.4)]];
const feathers = 9;
const dances = 3.2;

export const peacockPuppet: MakeToy = (stage) => {
  const theatre = theatreOf(stage);
  // Seconds of dancing left; 0 means it is not dancing.
  let dance = 0;
  // How far the tail is open, from 0.12 folded to 1 spread.
  let fan = 0.12;
  let hand = false;
  let rides = false;
  const puppet: Puppet = {
    x: theatre.cloth.width * 0.14, y: 64, way: -1,
    draw(surface: Surface) {
      for (let index = 0; index < feathers; index += 1) {
        surface.save();
        surface.translate(-10, 4);
        // Fan sets both the tilt and the spread. At 1 the nine feathers reach 1.35 to each side of
        // -0.85; at 0.12 they lie within about 0.16 of -1.64. The shiver fades with it, so a
        // folded tail is nearly still.
        surface.rotate(-1.75 + fan * 0.9 + (index / (feathers - 1) - 0.5) * 2.7 * fan + Math.sin(stage.time * 17 + index) * 0.025 * fan);
        draw(surface, feather);
        surface.restore();
      }
      surface.save();
      if (dance) surface.rotate(Math.sin(stage.time * 9) * 0.1);
      draw(surface, body);
      surface.restore();
    },
  };
  theatre.puppets.push(puppet);

  function open() {
    const at = theatre.shadowOf(puppet);
    dance = dances;
    stage.sound('peacock', { x: at.x, rate: 1.1 - theatre.lamp.close * 0.25 });
    // The place is looked up as each note sounds, not once beforehand, because the peacock may
    // have moved by then.
    [5, 7, 6, 8, 7, 9].forEach((step, index) => stage.later(700 + index * 300, () => stage.note(step, theatre.shadowOf(puppet), 0.35)));
    stage.friend.cheer(1.4);
  }
  const hold = () => {
    hand = true;
    rides = false;
    return {
      move(to: Point) {
        const next = theatre.puppetAt(to);
        if (Math.abs(next.x - puppet.x) > 0.8) puppet.way = Math.sign(next.x - puppet.x);
        Object.assign(puppet, next);
      },
      drop() {
        hand = false;
        const [elephant] = theatre.puppets;
        // The first puppet in the list is taken for the elephant, and the second test covers the
        // peacock being first itself. Only the sideways distance counts, so it can be let go high
        // above the back and still ride.
        rides = !!elephant && elephant !== puppet && Math.abs(elephant.x - puppet.x) < 44;
        if (rides) stage.note(5, theatre.shadowOf(puppet));
      },
    };
  };

  return {
    play: open,
    carry: hold,
    update(seconds) {
      dance = Math.max(0, dance - seconds);
      // The tail also opens while it is held, without any dance.
      fan += ((dance || hand ? 1 : 0.12) - fan) * Math.min(1, seconds * 5);
      const [elephant] = theatre.puppets;
      if (hand || !elephant) return;
      // Sits 4 behind the elephant's middle, whichever way that faces: with the elephant at 100,
      // it aims for 96 facing right and 104 facing left. Riding goes before dancing, so a dance on
      // the back doesn't drift off it.
      if (rides) puppet.x += (elephant.x - 4 * elephant.way - puppet.x) * Math.min(1, seconds * 12);
      else if (dance) puppet.x += Math.sin(stage.time * 2.4) * 22 * seconds;
      // Up to 70 above the elephant, so about -8 when that stands at 62, or down to its own ground
      // at 64. Being eased, it hops on and off rather than jumping.
      puppet.y += ((rides ? elephant.y - 70 : 64) - puppet.y) * Math.min(1, seconds * 6);
    },
    touch: (at) => (near(at, theatre.shadowOf(puppet), 44 * theatre.size()) ? { hold, tap: open } : undefined),
  };
};
