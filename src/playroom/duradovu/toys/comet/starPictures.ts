/** Stars that belong together. When all of them shine, the picture that they drew wakes up and goes its way. */
import { draw, oval, type Piece } from '../../../../lib/page/pathArt';
import type { Point } from '../../../../lib/page/touch';
import { inks } from '../../../../pictures/palette';
import { glow, stroke } from '../../drawings/light';
import type { SoundName } from '../../page/sounds';
import { near, type MakeToy } from '../../stage';

const { sky, honey, rose, cream, violet, leaf } = inks;
/**
 * Stars and figure share one origin, the picture's centre. The stars stand in the order in which
 * they must be lit, and one may appear twice so that the line can pass through it again, as [44,
 * 0] does in the first picture.
 */
interface StarPicture {
  stars: readonly (readonly [number, number])[];
  figure: readonly Piece[];
  sound: SoundName;
  /** How it leaves: a swimmer's waves, a bird's, or a straight way up. */
  leaves: Point;
}

const pictures: readonly StarPicture[] = [
  {
    stars: [[-64, 0], [-30, -32], [14, -28], [44, 0], [72, -30], [72, 26], [44, 0], [12, 28], [-30, 28]],
    figure: [[sky[1], 'M40 0L76 -34Q66 0 76 32Z'], [sky[1], 'M-66 0Q-40 -40 4 -32Q36 -24 48 0Q34 26 4 32Q-40 38 -66 0Z'], [sky[0], 'M-20 -30Q-4 0 -20 32M8 -26Q22 0 8 28', 6], ['#2E2A3B', oval(-42, -6, 4.5)]],
    sound: 'splash',
    leaves: { x: -1, y: 0 },
  },
  {
    stars: [[0, -62], [44, -6], [0, 40], [-44, -6], [0, -62], [0, 40], [16, 60], [-8, 76]],
    figure: [[honey[1], 'M0 -64L46 -6L0 42L-46 -6Z'], [rose[1], 'M0 -64L46 -6H0ZM0 42L-46 -6H0Z'], [cream[1], 'M0 42Q24 54 8 66Q-12 76 4 88', 5]],
    sound: 'blow',
    leaves: { x: 0.35, y: -1 },
  },
  {
    stars: [[-70, 10], [-58, -30], [-24, -40], [34, -40], [58, -14], [50, 42], [22, 42], [-18, 42], [-36, 8]],
    figure: [
      [violet[1], 'M-34 -20Q-20 -46 20 -44Q58 -40 60 0V42H36V20H2V42H-22V8Q-40 16 -56 4Q-60 26 -76 20Q-66 12 -68 -10Q-66 -40 -34 -38Z'],
      [violet[0], 'M-34 -32Q-12 -40 -10 -14Q-18 4 -32 -2Q-42 -18 -34 -32Z'],
      ['#2E2A3B', oval(-50, -18, 4)],
    ],
    sound: 'trumpet',
    leaves: { x: -1, y: 0 },
  },
  {
    stars: [[-68, 12], [68, 12], [44, 44], [-44, 44], [-68, 12], [0, 12], [0, -62], [46, -2]],
    figure: [[cream[1], 'M4 -64Q52 -34 50 2H4Z'], [rose[1], 'M-6 -50Q-38 -24 -40 2H-6Z'], [honey[2], 'M-74 12H74Q64 46 40 48H-40Q-64 46 -74 12Z'], [honey[3], 'M-1 -64V12', 5]],
    sound: 'dive',
    leaves: { x: 1, y: -0.15 },
  },
  {
    stars: [[0, -66], [22, -30], [22, 22], [44, 48], [0, 34], [-44, 48], [-22, 22], [-22, -30], [0, -66]],
    figure: [[rose[2], 'M-20 10L-48 50L-10 36ZM20 10L48 50L10 36Z'], [honey[1], 'M-12 36H12L0 76Z'], [cream[1], 'M0 -70Q26 -40 24 38H-24Q-26 -40 0 -70Z'], [sky[2], oval(0, -14, 11)], [leaf[1], 'M-24 26H24V38H-24Z']],
    sound: 'flame',
    leaves: { x: 0, y: -1 },
  },
];
const star = new Path2D('M0 -11Q2 -2.5 11 0Q2 2.5 0 11Q-2 2.5 -11 0Q-2 -2.5 0 -11Z');
/**
 * Seconds in which the stars fade and the figure appears. The sound waits just as long.
 */
const wakesIn = 0.7;

/**
 * Two counters hold the state. While alive is 0, lit tells how many stars shine; once the last is
 * lit, alive counts the seconds of the figure's life, and no star can be lit until the update
 * resets both. Pressing, drawing and tapping all end in light.
 */
export const starPictures: MakeToy = (stage) => {
  const at = { x: stage.width * (stage.wide ? 0.47 : 0.5), y: stage.ceiling + (stage.wide ? 84 : 106) };
  let number = 0;
  let lit = 0;
  let alive = 0;
  let next: StarPicture = pictures[0]!;
  const placeOf = ([x, y]: readonly [number, number]): Point => ({ x: at.x + x, y: at.y + y });

  // Lights exactly one star, the next in order. The early return matters because lit equals the
  // number of stars while the figure lives, and there would be no star to read.
  function light() {
    if (alive) return;
    const place = placeOf(next.stars[lit]!);
    stage.note(lit, place);
    stage.sparkle(place, honey[0], 8);
    lit += 1;
    if (lit < next.stars.length) return;
    // Any value above zero will do: it starts the clock in the update and closes the stars to
    // further touches.
    alive = 0.001;
    stage.friend.cheer(2.2);
    // The picture changes only after 4.2 seconds, so the sound 0.7 seconds from now still belongs
    // to this one.
    stage.later(wakesIn * 1000, () => stage.sound(next.sound, { x: at.x }));
  }

  return {
    everyTap: true,
    play: light,
    /** A finger draws from star to star. */
    carry: () => ({
      move(to) {
        // Only the next star answers, so the finger must follow the order. The length check comes
        // first because placeOf cannot take a missing star.
        if (lit < next.stars.length && near(to, placeOf(next.stars[lit]!), 24)) light();
      },
    }),
    update(seconds) {
      if (!alive) return;
      alive += seconds;
      // The whole show lasts 4.2 seconds. Then the stars go dark and the next picture takes its
      // turn, the first again after the fifth.
      if (alive < 4.2) return;
      alive = 0;
      lit = 0;
      number += 1;
      next = pictures[number % pictures.length]!;
    },
    drawBehind(surface) {
      // Stays 0 for the first 1.5 seconds, so the figure is seen in its place before it sets off.
      const gone = Math.max(0, alive - wakesIn - 0.8);
      if (alive) {
        // Squaring makes the departure start gently: 90 away after one second of travel, 360 after
        // two.
        const way = gone * gone * 90;
        surface.save();
        // The bobbing grows over the first second, so the figure does not jump away from its stars
        // when it wakes.
        surface.translate(at.x + next.leaves.x * way, at.y + next.leaves.y * way + Math.sin(alive * 5) * 7 * Math.min(1, alive));
        surface.rotate(Math.sin(alive * 4) * 0.07);
        surface.globalAlpha = Math.min(0.92, alive / wakesIn);
        draw(surface, next.figure);
        surface.restore();
      }
      // Full while the stars are being lit, half at 0.35 seconds of life and 0 from 0.7 on, when
      // the rest of the drawing is skipped.
      const fade = Math.max(0, 1 - alive / wakesIn);
      if (!fade) return;
      surface.save();
      surface.translate(at.x, at.y);
      surface.globalAlpha = fade;
      stroke(surface, `${cream[1]}30`, 2);
      surface.beginPath();
      // On an empty path the first lineTo only sets the starting point, so no moveTo is needed.
      for (const [x, y] of next.stars) surface.lineTo(x, y);
      surface.stroke();
      // One star makes no line yet. From the second on, the bright line covers the faint one as
      // far as the lighting has come.
      if (lit > 1) {
        stroke(surface, `${honey[0]}BB`, 3);
        surface.beginPath();
        next.stars.slice(0, lit).forEach(([x, y]) => surface.lineTo(x, y));
        surface.stroke();
      }
      for (const [index, [x, y]] of next.stars.entries()) {
        const shines = index < lit;
        // Only the next star pulses, between sizes 0.86 and 1.31. Where a star is listed twice,
        // the later entry is drawn on top, so a shining star can call again.
        const calls = index === lit ? 0.5 + 0.5 * Math.sin(stage.time * 5) : 0;
        const size = shines ? 1.15 : 0.86 + calls * 0.45;
        if (shines || calls) glow(surface, x, y, 26 * size, honey[0], shines ? 0.8 : calls * 0.7);
        surface.save();
        surface.translate(x, y);
        surface.scale(size, size);
        surface.fillStyle = shines ? honey[0] : cream[1];
        surface.fill(star);
        surface.restore();
      }
      surface.restore();
    },
    // A tap on any star of the picture lights the next one in order, whichever was hit, so small
    // hands cannot go wrong. Sliding on from there does ask for the right star. A living figure
    // takes no touches here.
    touch: (to) => (!alive && next.stars.some((one) => near(to, placeOf(one), 30)) ? { tap: light, everyTap: true, hold: () => ({ move: (on) => void (lit < next.stars.length && near(on, placeOf(next.stars[lit]!), 26) && light()) }) } : undefined),
  };
};
