/** Now and then somebody crosses the sky. Whoever is touched on the way leaves something behind. */
import { draw, oval, type Piece } from '../../../lib/page/pathArt';
import type { Point } from '../../../lib/page/touch';
import { ink, inks } from '../../../pictures/palette';
import { glow } from '../drawings/light';
import type { SoundName } from '../page/sounds';
import { near, type MakeToy, type Stage } from '../stage';

const { sky, cream, rose, honey, peach, earth, leaf, teal } = inks;

interface Passer {
  /** Looking to the left, the way it goes. */
  look: readonly Piece[];
  /** Units a second. */
  speed: number;
  /**
   * How far it bobs above and below its line of flight.
   */
  sways: number;
  sound: SoundName;
  rate: number;
  greet(stage: Stage, at: Point): void;
}

const all: readonly Passer[] = [
  {
    // A whale that swims through the night as if it were water.
    look: [
      [sky[2], 'M44 -4Q66 -8 72 -30Q80 -14 92 -16Q84 10 50 16Z'],
      [sky[2], 'M-60 4Q-58 -32 -8 -32Q40 -32 56 4Q30 32 -16 30Q-56 30 -60 4Z'],
      [sky[0], 'M-59 8Q-30 18 14 12Q2 31 -18 30Q-54 29 -59 8Z'],
      [sky[3], 'M0 14Q18 20 18 36Q0 34 -8 18Z'],
      [ink, oval(-36, -3, 4)],
      [rose[1], oval(-28, 6, 5, 3.4)],
    ],
    speed: 26, sways: 12, sound: 'hum', rate: 0.7,
    greet(stage, at) {
      // Four splashes, 110 milliseconds apart, with the notes 1, 3, 5 and 7. The point was worked
      // out at the tap, so they stay there while the whale swims on.
      for (let drop = 0; drop < 4; drop += 1) stage.later(drop * 110, () => (stage.sparkle({ x: at.x - 10, y: at.y - 40 }, '#DDF0FA', 9, 190), stage.note(2 * drop + 1, at, 0.4)));
    },
  },
  {
    // Somebody small looks out of a balloon, and has seeds to give away.
    look: [
      [peach[2], 'M-40 -40Q-40 -88 0 -88T40 -40Q34 -12 10 4H-10Q-34 -12 -40 -40Z'],
      [honey[1], 'M-14 -86Q-32 -40 -8 4H8Q32 -40 14 -86Q0 -90 -14 -86Z'],
      [cream[1], 'M-9 4L-12 24M9 4L12 24', 2],
      [cream[2], oval(-6, 13, 6) + oval(6, 13, 6)],
      [cream[1], oval(0, 19, 10, 9)],
      [ink, oval(-4, 18, 1.6) + oval(4, 18, 1.6)],
      [earth[2], 'M-15 23H15L11 42H-11Z'],
      [earth[1], 'M-15 23H15V28H-15Z'],
    ],
    speed: 20, sways: 18, sound: 'peep', rate: 1,
    greet(stage, at) {
      // The seeds go down at 260, 500 and 740 milliseconds, spread to both sides of the place
      // where the balloon was touched.
      [-50, 10, 60].forEach((x, index) => stage.later(260 + index * 240, () => stage.plant(at.x + x)));
    },
  },
  {
    // A cloud on a walk: its rain makes all lights sing.
    look: [
      [cream[2], 'M-54 18a22 22 0 0 1 4-42a32 32 0 0 1 58-12a26 26 0 0 1 40 20a17 17 0 0 1 6 34Z'],
      [cream[0], 'M-54 13a20 20 0 0 1 6-36a30 30 0 0 1 54-11a24 24 0 0 1 36 19Q20 16 -54 13Z'],
      [ink, oval(-20, -6, 2.6) + oval(-2, -6, 2.6)],
      [rose[1], oval(-28, 2, 5, 3.4) + oval(6, 2, 5, 3.4)],
      [ink, 'M-15 1Q-11 5 -7 1', 2],
    ],
    speed: 17, sways: 5, sound: 'splash', rate: 1.4,
    greet(stage, at) {
      for (let drop = 0; drop < 9; drop += 1) {
        // Nine drops start 70 milliseconds apart, up to 40 to either side, so the last one sets
        // off at 560 and the rain is under way before the ringing at 700.
        stage.later(drop * 70, () =>
          stage.add({
            x: at.x + (Math.random() - 0.5) * 80, y: at.y + 24, radius: 5, weight: 0.5, bounce: 0, lasts: 4,
            // The picture of the rain is declared further down. That works because it is read only
            // when a drop is drawn, long after the module has been set up.
            draw: (surface) => draw(surface, rain),
            landed(body) {
              body.gone = true;
              stage.sparkle(body, '#A9D6EF', 2, 70);
            },
          }),
        );
      }
      stage.later(700, stage.ringAll);
    },
  },
  {
    // The night train: nobody knows where it goes.
    look: [
      [teal[2], 'M-60 -18H-22V14H-60Q-72 14 -72 2Q-72 -8 -60 -10ZM-14 -14H24V14H-14ZM32 -14H70V14H32Z'],
      [earth[3], 'M-22 8H-14M24 8H32', 4],
      [rose[2], 'M-66 -24H-18V-16H-66ZM-16 -18H26V-12H-16ZM30 -18H72V-12H30Z'],
      [honey[0], 'M-58 -10H-46V2H-58ZM-40 -10H-28V2H-40ZM-8 -8H2V2H-8ZM8 -8H18V2H8ZM38 -8H48V2H38ZM54 -8H64V2H54Z'],
      [teal[3], 'M-60 -24L-64 -40H-46L-50 -24Z'],
      [honey[2], `${oval(-56, 16, 6)}${oval(-34, 16, 6)}${oval(-6, 16, 5)}${oval(16, 16, 5)}${oval(40, 16, 5)}${oval(62, 16, 5)}`],
    ],
    speed: 46, sways: 3, sound: 'puff', rate: 1.5,
    greet(stage, at) {
      // Six puffs, 170 milliseconds apart. The higher third and sixth notes give the even row its
      // rhythm.
      [2, 2, 4, 2, 2, 5].forEach((step, index) => stage.later(index * 170, () => (stage.note(step, at, 0.4), stage.sparkle({ x: at.x - 50, y: at.y - 44 }, '#FFF6E6', 3, 60))));
    },
  },
  {
    // A tortoise that has learnt to fly, slowly.
    look: [
      [leaf[2], 'M-30 14Q-46 26 -50 18M28 14Q42 26 48 18', 9],
      [leaf[1], oval(-48, -6, 14, 12)],
      [earth[2], 'M-36 12Q-36 -32 2 -32T40 12Q0 22 -36 12Z'],
      [honey[2], 'M-14 -8L2 -20L18 -8L12 8H-8Z'],
      [earth[1], 'M-30 4L-20 -8L-14 4ZM24 -8L34 4L20 6Z'],
      [ink, oval(-52, -9, 2.4)],
      [cream[1], 'M2 -32V-44', 3],
      [rose[1], oval(-14, -46, 16, 4) + oval(18, -46, 16, 4)],
    ],
    speed: 15, sways: 9, sound: 'flutter', rate: 0.8,
    greet(stage, at) {
      stage.friend.cheer(1.5);
      // The cheer comes at once, while the five rising notes are spread over 600 milliseconds.
      [0, 2, 4, 5, 7].forEach((step, index) => stage.later(index * 150, () => (stage.note(step, at, 0.45), stage.sparkle(at, '#CDE7B0', 4))));
    },
  },
];
const rain: readonly Piece[] = [['#A9D6EF', 'M0 -9Q7 1 4 5Q0 9 -4 5Q-7 1 0 -9Z']];
/**
 * Seconds of empty sky. The first wait gets up to 6 more and so lies between 11 and 17, and the
 * later ones lie between 18 and 34.
 */
const waits = { first: 11, least: 18, more: 16 };

export const passers: MakeToy = (stage) => {
  // Another order each time, and everybody comes before anyone comes again.
  const order = [...all].sort(() => Math.random() - 0.5);
  let next = 0;
  // Undefined means an empty sky. There is room for one passer at a time, and the countdown runs
  // only while this is empty.
  let now: { passer: Passer; x: number; y: number; way: number; greeted: number } | undefined;
  let comesIn = waits.first + Math.random() * 6;
  const size = 0.82;

  function come() {
    const way = Math.random() < 0.5 ? -1 : 1;
    // The height lies in the upper part of the room. With the ceiling at 100 and the floor at 800
    // it falls between 150 and 304.
    const high = stage.ceiling + 50 + Math.random() * (stage.floor - stage.ceiling) * 0.22;
    // The start is 90 outside the edge, and update takes a passer away at 100. The start must stay
    // inside that limit, or a newcomer would be gone on its first step.
    now = { passer: order[next % order.length]!, x: way < 0 ? stage.width + 90 : -90, y: high, way, greeted: 0 };
    next += 1;
  }
  // The bobbing is added only to the result, so the stored height stays the middle line. It relies
  // on somebody being there, and its callers look for that first.
  const at = (): Point => ({ x: now!.x, y: now!.y + Math.sin(stage.time * 1.2) * now!.passer.sways });

  return {
    // Does nothing while somebody is already crossing.
    play: () => void (now ?? come()),
    update(seconds) {
      if (!now) {
        comesIn -= seconds;
        if (comesIn < 0) come();
        return;
      }
      now.greeted = Math.max(0, now.greeted - seconds);
      // A greeting makes the passer hurry, and this wears off as greeted runs down to 0. Straight
      // after a tap the factor is 1 + 1.2 * 1.5 = 2.8, which takes the whale from 26 to about 73
      // units a second.
      now.x += now.way * now.passer.speed * (1 + now.greeted * 1.5) * seconds;
      if (now.x > -100 && now.x < stage.width + 100) return;
      now = undefined;
      comesIn = waits.least + Math.random() * waits.more;
    },
    drawBehind(surface) {
      if (!now) return;
      const { x, y } = at();
      glow(surface, x, y, 84, '#FFF6E6', 0.28);
      surface.save();
      surface.translate(x, y);
      // The pictures look to the left. Going left, way is -1 and the scale comes out positive;
      // going right it is negative and mirrors them.
      surface.scale(-now.way * size, size);
      // The first part is a gentle rocking. The second is the wriggle after a tap, which shrinks
      // with greeted and ends smoothly at 0.
      surface.rotate(Math.sin(stage.time * 1.2 + 1) * 0.05 + Math.sin(now.greeted * 12) * 0.16 * now.greeted);
      draw(surface, now.passer.look);
      surface.restore();
    },
    touch(to) {
      if (!now || !near(to, at(), 56)) return undefined;
      return {
        tap() {
          // The passer may have left between touch and tap, so it is looked for again. Greeted
          // starts at 1.2 and loses 1 a second, so another greeting is possible after one second.
          if (!now || now.greeted > 0.2) return;
          now.greeted = 1.2;
          stage.sound(now.passer.sound, { x: now.x, rate: now.passer.rate });
          now.passer.greet(stage, at());
          stage.friend.lookAt(at());
        },
      };
    },
  };
};
