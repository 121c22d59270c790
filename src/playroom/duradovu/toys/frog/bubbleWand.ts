/** Bubbles to pop, high and low. In some of them somebody travels, and Frog would like to have one. */
import { draw, oval, type Piece, type Surface } from '../../../../lib/page/pathArt';
import type { Point } from '../../../../lib/page/touch';
import { ink, inks } from '../../../../pictures/palette';
import { disc, stroke } from '../../drawings/light';
import type { Body } from '../../rules/bodies';
import { near, type MakeToy } from '../../stage';

const { honey, peach } = inks;
const fish: readonly Piece[] = [[peach[2], 'M8 0L19 -8V8Z'], [peach[1], oval(0, 0, 11, 8)], [honey[0], 'M-2 -7Q3 0 -2 7', 3], [ink, oval(-6, -2, 1.7)]];
/**
 * Spacing of the bubbles along a finger's path.
 */
const every = 26;
const travels = 6;

/**
 * Every bubble comes from blow and ends, when tapped, in pop. Frog's tongue uses that same tap, so
 * a bubble that he catches sounds, sparkles and frees its guest just as under a finger.
 */
export const bubbleWand: MakeToy = (stage) => {
  let blown = 0;
  let tongue: { to: Point; left: number } | undefined;

  // Small bubbles sound higher: radius 13 gives rate 1.24 and note 6, radius 26 gives 0.98 and
  // note 3.
  function pop(bubble: Body, guest: boolean) {
    bubble.gone = true;
    stage.sound('pop', { x: bubble.x, rate: 1.5 - bubble.radius / 50 });
    stage.note(Math.round(9 - bubble.radius / 4), bubble, 0.45);
    stage.sparkle(bubble, '#DDF0FA', 9, 130);
    if (!guest) return;
    // The guest leaps up from where the bubble was, keeps its sideways speed, and is gone with a
    // splash when it lands.
    stage.add({
      x: bubble.x, y: bubble.y, vx: bubble.vx, vy: -180, radius: 11, depth: 30, bounce: 0, draw: (surface, { vx }) => {
        // The fish is drawn facing left, so it is mirrored when it travels right.
        surface.scale(vx > 0 ? -1 : 1, 1);
        draw(surface, fish);
      },
      landed(body) {
        body.gone = true;
        stage.sound('splash', { x: body.x });
        stage.sparkle(body, '#A9D6EF', 14, 190);
      },
    });
  }

  // The count runs on across presses and finger trails, so every sixth bubble carries a fish,
  // whoever blew it. Those have the full radius of 26; the others vary from 13 to 26.
  function blow(at: Point, speed: Point = { x: 0, y: 0 }) {
    blown += 1;
    const guest = blown % travels === 0;
    const radius = guest ? 26 : 13 + Math.random() * 13;
    // A random phase for each bubble, used for both wobble and drift, so that a cluster does not
    // move as one.
    const sways = Math.random() * 6;
    stage.add({
      x: at.x, y: at.y, vx: speed.x + (Math.random() - 0.5) * 90, vy: speed.y - 30, radius, weight: -0.08, light: 0.5, lasts: 16,
      draw(surface: Surface, body: Body) {
        const wobble = 1 + Math.sin(body.age * 5 + sways) * 0.035;
        surface.rotate(-body.turn);
        if (guest) draw(surface, fish);
        surface.fillStyle = '#DDF6FA38';
        surface.beginPath();
        // Width is multiplied and height divided by the same factor, so the bubble changes shape
        // but not area.
        surface.ellipse(0, 0, radius * wobble, radius / wobble, 0, 0, 2 * Math.PI);
        surface.fill();
        stroke(surface, '#DDF6FAC8', 1.8);
        // The ellipse is still the current path here, so the rim follows the filled shape exactly.
        surface.stroke();
        stroke(surface, '#FBDCE2', 2.6);
        surface.beginPath();
        surface.arc(0, 0, radius * 0.72, 3.5, 4.6);
        surface.stroke();
        disc(surface, radius * 0.4, radius * 0.42, radius * 0.1, '#FFFFFF');
      },
      moved: (body, seconds) => void (body.vx += Math.sin(body.age * 1.6 + sways) * 46 * seconds),
      tapped: (body) => pop(body, guest),
    });
  }

  return {
    everyTap: true,
    play() {
      const { x, y } = stage.friend;
      stage.friend.sing();
      stage.sound('hum', { x, volume: 0.3, rate: 1.6 });
      // Five bubbles, 120 milliseconds apart, each faster than the one before: from 40 across and
      // 90 up to 320 across and 194 up. That fans them out.
      for (let index = 0; index < 5; index += 1) stage.later(index * 120, () => blow({ x: x + 26, y: y - 74 }, { x: 40 + index * 70, y: -90 - index * 26 }));
    },
    carry(at) {
      let last = at;
      blow(at);
      return {
        move(to) {
          if (near(to, last, every)) return;
          blow(to, { x: (to.x - last.x) * 2, y: (to.y - last.y) * 2 });
          stage.sound('hum', { x: to.x, volume: 0.16, rate: 1.8 });
          // Moves on only when a bubble is blown. Distance is therefore measured from the last
          // bubble, and even a slow finger leaves an even trail.
          last = to;
        },
      };
    },
    update(seconds) {
      if (tongue) {
        tongue.left -= seconds;
        if (tongue.left < 0) tongue = undefined;
        return;
      }
      const mouth = { x: stage.friend.x, y: stage.friend.y - 72 };
      // Bubbles are known by their negative weight together with light 0.5, the values that blow
      // gives them. Changing those there means changing them here. The age limit gives a fresh
      // bubble 1.6 seconds before Frog may take it.
      const close = stage.bodies.find((body) => body.weight < 0 && body.light === 0.5 && body.age > 1.6 && !body.held && near(body, mouth, 66));
      // The chance grows with the frame's length, about 1.5 a second, or 2.5 percent in a frame of
      // 1/60 second. Frog is thus equally eager at any frame rate.
      if (!close?.tapped || Math.random() > seconds * 1.5) return;
      tongue = { to: { x: close.x, y: close.y }, left: 0.22 };
      stage.friend.sing();
      close.tapped(close);
    },
    draw(surface) {
      if (!tongue) return;
      // Half a sine wave: 0 at the start, 1 after 0.11 seconds when the tip reaches the bubble's
      // place, and 0 again at the end.
      const part = Math.sin((tongue.left / 0.22) * Math.PI);
      const { x, y } = stage.friend;
      stroke(surface, inks.rose[2], 7);
      surface.beginPath();
      surface.moveTo(x, y - 70);
      surface.lineTo(x + (tongue.to.x - x) * part, y - 70 + (tongue.to.y - y + 70) * part);
      surface.stroke();
    },
  };
};
