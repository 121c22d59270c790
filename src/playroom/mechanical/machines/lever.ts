/** A lever presses a roller against a loose belt. Tight, the belt takes the next machine along. */
import type { Surface } from '../../../lib/page/pathArt';
import { drawBelt } from '../drawings/lines';
import { tones } from '../drawings/tones';
import { drawKnob, drawPulley } from '../drawings/wheels';
import type { Handle, Room } from '../machine';
import { belted, type Shaft } from '../rules/works';

export interface Wheel {
  shaft: Shaft;
  radius: number;
}

interface Habits {
  /** What it does, for those who can't see it. */
  name: string;
  /** How far down the belt it presses, from 0 to 1. */
  along: number;
  /** On which side of the belt it hangs: 1 is the right. */
  side: 1 | -1;
  /** It begins tight. */
  on?: boolean;
}

/**
 * How far the belt sags when the roller doesn't press at all.
 */
const slackest = 15;
/** Units of the room. */
const pullsAfter = 18;

export function createLever(room: Room, from: Wheel, to: Wheel, { name, along, side, on: begins = false }: Habits) {
  const joint = belted(from.shaft, from.radius, to.shaft, to.radius);
  // The pivot sits beside the belt: as far along the line between the shafts as asked, and 30
  // units outside the radius that the belt has about there.
  const pivot = {
    x: from.shaft.x + (to.shaft.x - from.shaft.x) * along + side * (from.radius + (to.radius - from.radius) * along + 30),
    y: from.shaft.y + (to.shaft.y - from.shaft.y) * along,
  };
  // What the player wants. tight follows it gradually, and joined tells whether the works really
  // have the belt.
  let on = begins;
  let tight = on ? 1 : 0;
  let joined = on;
  if (on) room.works.join(joint);

  // Only the wish changes here. The belt is joined or parted in update, once the lever has moved
  // far enough.
  function pull() {
    on = !on;
    room.hear(on ? 'clack' : 'release', pivot.x);
    if (on) room.burst(pivot.x - side * 24, pivot.y, 'star', 4);
  }

  const handle: Handle = {
    get name() {
      return `${name}: ${on ? 'on' : 'off'}`;
    },
    get x() {
      return pivot.x + side * (10 + 26 * tight);
    },
    get y() {
      return pivot.y + 46 - 10 * tight;
    },
    r: 40,
    tap: pull,
    // One grip switches once at most, after a drag of 18 units in any direction; the rest of the
    // drag is ignored. In here, from is the point of the grip and not the driving wheel.
    grab(from) {
      let isDone = false;
      return {
        move({ x, y }) {
          if (isDone || Math.hypot(x - from.x, y - from.y) < pullsAfter) return;
          isDone = true;
          pull();
        },
        end() {},
        isDone: () => isDone,
      };
    },
  };

  return {
    handle,
    // Tells whether the belt really pulls, which lags a moment behind the lever's name.
    isOn: () => joined,
    update(seconds: number) {
      tight += ((on ? 1 : 0) - tight) * Math.min(1, 9 * seconds);
      // The belt joins when tight reaches 0.8 and parts at 0.2, a little under 0.2 seconds after
      // the pull. If the lever is pulled back sooner, on equals joined again and the works aren't
      // touched, so the belt is not joined or parted twice.
      if (on === joined || Math.abs(tight - (on ? 1 : 0)) > 0.2) return;
      joined = on;
      if (on) room.works.join(joint);
      else room.works.part(joint);
    },
    // The glide gets close to 1 without quite arriving, so above 0.95 the belt counts as straight.
    // Halfway it sags 7.5.
    drawBelt: (surface: Surface) => drawBelt(surface, from.shaft, from.radius, to.shaft, to.radius, tight > 0.95 ? 0 : slackest * (1 - tight)),
    draw(surface: Surface) {
      const { x, y } = handle;
      // Pressing moves the roller towards the belt, and only then does it spin along with the
      // driven shaft.
      const roller = { x: pivot.x - side * (14 + 10 * tight), y: pivot.y - 8 * (1 - tight), angle: to.shaft.angle * 3 * tight };
      surface.lineCap = 'round';
      surface.lineJoin = 'round';
      surface.beginPath();
      surface.moveTo(roller.x, roller.y);
      surface.lineTo(pivot.x, pivot.y);
      surface.lineTo(x, y);
      surface.strokeStyle = tones.iron[3];
      surface.lineWidth = 13;
      surface.stroke();
      surface.strokeStyle = tones.iron[1];
      surface.lineWidth = 8;
      surface.stroke();
      drawPulley(surface, roller, 10, 'honey');
      drawKnob(surface, x, y, room.beckons);
    },
  };
}
