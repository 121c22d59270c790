/** A cord with a knob at its end. Pulled down, or just touched, it switches something. */
import { clamp } from '../../../lib/clamp';
import type { Surface } from '../../../lib/page/pathArt';
import { drawRope } from '../drawings/lines';
import { tones } from '../drawings/tones';
import { drawKnob } from '../drawings/wheels';
import type { Handle, Room } from '../machine';

interface Habits {
  x: number;
  /** From where it hangs, and how long it is. */
  top: number;
  long: number;
  name(): string;
  pulled(): void;
}

const clicksAt = 26;
const longest = 46;

export function createCord(room: Room, { x, top, long, name, pulled }: Habits) {
  /** How far it is pulled down, and how fast it moves. */
  let down = 0;
  let speed = 0;
  let held = false;

  const handle: Handle = {
    get name() {
      return name();
    },
    x,
    get y() {
      return top + long + down;
    },
    r: 40,
    tap() {
      speed = 420;
      pulled();
    },
    grab({ y: from }) {
      held = true;
      let clicked = false;
      return {
        move({ y }) {
          down = clamp(y - from, -10, longest);
          if (clicked || down < clicksAt) return;
          clicked = true;
          pulled();
        },
        end: () => void (held = false),
        isDone: () => clicked,
      };
    },
  };

  return {
    handle,
    update(seconds: number) {
      if (held) return void (speed = 0);
      speed += (-260 * down - 12 * speed) * seconds;
      down += speed * seconds;
    },
    draw(surface: Surface) {
      drawRope(surface, [[x, top], [x, top + long + down]], tones.cream[3], 4);
      drawKnob(surface, x, top + long + down, room.beckons);
    },
  };
}
