/** Five leaves on the water, each with a note. Frog goes wherever one is heard. */
import { draw, type Piece } from '../../../../lib/page/pathArt';
import { inks } from '../../../../pictures/palette';
import { stroke } from '../../drawings/light';
import type { MakeToy } from '../../stage';

const { leaf, rose, cream } = inks;
const pad: readonly Piece[] = [
  [leaf[3], 'M-34 3A34 10 0 1 1 33 0L6 2L30 9A34 10 0 0 1 -34 3Z'],
  [leaf[1], 'M-34 0A34 10 0 1 1 33 -3L6 -1L30 6A34 10 0 0 1 -34 0Z'],
  [leaf[0], 'M-26 -2Q-14 -8 4 -8M-20 2Q-12 0 -2 0', 2],
];
const bloom: readonly Piece[] = [[rose[1], 'M-14 -2Q-16 -14 -8 -14Q-6 -22 0 -22Q6 -22 8 -14Q16 -14 14 -2Q0 4 -14 -2Z'], [rose[0], 'M-7 -2Q-8 -14 0 -18Q8 -14 7 -2Q0 2 -7 -2Z'], [cream[0], 'M-3 -4H3', 4]];
/**
 * These numbers are places in the row of pads, not notes. Place 4, the last pad, sounds step 5.
 */
const songs = [[0, 1, 2, 3, 4], [4, 2, 3, 1, 2, 0], [0, 2, 1, 3, 2, 4], [0, 0, 2, 2, 4, 3, 1], [4, 3, 4, 1, 0]] as const;
const notes = [0, 1, 2, 3, 5];

export const lilyPads: MakeToy = (stage) => {
  // Scales the drawing, the touch area and the bouncing width together, so what is seen is what
  // can be hit.
  const size = stage.wide ? 1.3 : 0.94;
  // The pads spread evenly from 0.115 to 0.885 of the width. dips and rings are set to 1 by a
  // strike and run down to 0.
  const pads = notes.map((step, index) => ({ x: stage.width * (0.115 + 0.1925 * index), y: stage.floor + 4, step, dips: 0, rings: 0 }));
  let song = 0;
  let playing = false;

  // Shared by Frog's leaps and by things that fall on a leaf, so both look and sound the same.
  function strike(at: (typeof pads)[number]) {
    at.dips = 1;
    at.rings = 1;
    stage.note(at.step, at);
  }
  // The note sounds when the leap begins, not when Frog arrives. That keeps a melody in time
  // however far he has to go.
  function leap(at: (typeof pads)[number], then = () => {}) {
    strike(at);
    stage.friend.hopTo(at.x, then);
  }

  return {
    play() {
      // All the leaps of a song are booked at once, 330 milliseconds apart, so a second press must
      // wait or two songs would mix. Five notes take 1.65 seconds.
      if (playing) return;
      playing = true;
      const melody = songs[song % songs.length]!;
      song += 1;
      melody.forEach((number, index) => stage.later(index * 330, () => leap(pads[number]!)));
      stage.later(melody.length * 330, () => {
        playing = false;
        stage.friend.cheer(0.9);
        stage.sound('croakMid', { x: stage.friend.x });
      });
    },
    update(seconds) {
      for (const one of pads) {
        one.dips = Math.max(0, one.dips - seconds * 2.2);
        one.rings = Math.max(0, one.rings - seconds * 0.9);
        for (const fallen of stage.bodies) {
          // Only a body falling at 60 or more, over the leaf and with its lower edge at most 14
          // above the water, is bounced. The check on dips gives the leaf about a third of a
          // second of rest, so one landing does not strike it again and again.
          if (one.dips > 0.3 || fallen.vy < 60 || Math.abs(fallen.x - one.x) > 34 * size || fallen.y < stage.floor - fallen.radius - 14 || fallen.y > stage.floor) continue;
          // Turns the fall around and keeps four fifths of it: 300 down becomes 240 up.
          fallen.vy *= -0.8;
          strike(one);
        }
      }
    },
    drawBehind(surface) {
      for (const { x, y, dips, rings, step } of pads) {
        if (rings > 0) {
          stroke(surface, `rgba(207, 235, 228, ${(rings * 0.6).toFixed(2)})`, 2.4);
          surface.beginPath();
          // As rings runs from 1 to 0, the ripple widens from 34 to 96 and fades.
          surface.ellipse(x, y + 3, (34 + (1 - rings) * 62) * size, (10 + (1 - rings) * 20) * size, 0, 0, 2 * Math.PI);
          surface.stroke();
        }
        surface.save();
        // The sine is 0 at both ends of the dip and largest in its middle, so the leaf sinks by 9
        // and comes back without a jerk.
        surface.translate(x, y + Math.sin(stage.time * 1.5 + x) * 1.6 + Math.sin(dips * Math.PI) * 9);
        surface.scale(size, size);
        draw(surface, pad);
        // Steps 1, 3 and 5 are odd, so the second, fourth and fifth leaves carry a flower.
        if (step % 2) {
          surface.translate(-19, -4);
          surface.scale(0.8 + dips * 0.3, 0.8 + dips * 0.3);
          draw(surface, bloom);
        }
        surface.restore();
      }
    },
    touch(at) {
      // A box rather than a circle, reaching above and below the flat leaf so that a finger finds
      // it easily.
      const one = pads.find(({ x, y }) => Math.abs(at.x - x) < 36 * size && at.y > y - 26 && at.y < y + 34);
      return one && { tap: () => leap(one), everyTap: true };
    },
  };
};
