/** Berries for a squirrel that keeps them all in its cheeks, until it can't. */
import { draw, oval, type Piece } from '../../../../lib/page/pathArt';
import type { Point } from '../../../../lib/page/touch';
import { inks } from '../../../../pictures/palette';
import type { Body } from '../../rules/bodies';
import { holdBody, near, type MakeToy } from '../../stage';

const { rose, leaf, peach } = inks;
const berry: readonly Piece[] = [
  [rose[2], oval(0, 0, 14)],
  [peach[2], oval(-1.5, -1.5, 11)],
  [peach[1], oval(-5, -5, 3.6)],
  [leaf[2], 'M0 -10Q-12 -12 -10 -21Q0 -20 0 -12Q2 -21 11 -20Q11 -12 0 -10Z'],
];
const fullAt = 5;

export const hungryBerry: MakeToy = (stage) => {
  // Berries the squirrel may go after. Those thrown out by burst() stay out of this set, or it
  // would run to eat them all again.
  const berries = new Set<Body>();
  const vine = { x: stage.width * 0.16, y: stage.ceiling + (stage.wide ? 44 : 96) };
  let eaten = 0;
  /** On its way to a berry, unless something else came between. */
  let arrivesBy = 0;

  function grow(at: Point, speed: Point = { x: 0, y: 0 }, fresh = true) {
    const made = stage.add({
      ...at, vx: speed.x, vy: speed.y, radius: 14, bounce: 0.55, light: 0.02, lasts: 40, depth: 14 + Math.random() * 18,
      draw: (surface) => draw(surface, berry),
      // A harder landing sounds higher and stronger: 480 gives step 3 and 0.32. The step stops at
      // 6 and the strength at 0.4.
      landed: (body, hard) => stage.note(Math.min(6, Math.round(hard / 160)), body, Math.min(0.4, hard / 1500)),
      tapped(body) {
        body.vy = -480;
        body.vx += (Math.random() - 0.5) * 260;
        stage.note(4, body);
      },
    });
    if (fresh) berries.add(made);
    return made;
  }

  function burst() {
    const { friend } = stage;
    // With the count at 0, update() lets the cheeks shrink again and the search for berries can go
    // on.
    eaten = 0;
    stage.sound('puff', { x: friend.x });
    friend.cheer(1.6);
    // Two more come out than went in: seven berries, 70 apart in time, fanned evenly from -270 to
    // 270 sideways.
    for (let index = 0; index < fullAt + 2; index += 1) stage.later(index * 70, () => grow({ x: friend.x, y: friend.y - 70 }, { x: (index - 3) * 90, y: -620 - Math.random() * 200 }, false));
    stage.later(700, () => stage.sound('giggle', { x: friend.x }));
  }

  function eat(body: Body) {
    // Taken off the list before the check, so a berry that was picked up or used up in the
    // meantime is not chased again. The check also keeps one berry from counting twice when the
    // finger lingers at the mouth.
    berries.delete(body);
    if (body.gone || body.held) return;
    body.gone = true;
    eaten += 1;
    stage.friend.sing();
    // Each mouthful sounds a little higher, from 0.97 for the first to 1.25 for the fifth.
    stage.sound('munch', { x: body.x, rate: 0.9 + eaten * 0.07 });
    if (eaten >= fullAt) stage.later(650, burst);
  }

  return {
    play() {
      grow({ x: vine.x + (Math.random() - 0.5) * 50, y: vine.y + 20 }, { x: 60 + Math.random() * 160, y: -60 });
      stage.sound('pop', { x: vine.x });
    },
    carry(at) {
      const body = grow(at);
      const hold = holdBody(body);
      return {
        ...hold,
        move(to) {
          hold.move(to);
          stage.friend.lookAt(to);
          if (near(to, { x: stage.friend.x, y: stage.friend.y - 62 }, 34)) {
            // Must come first, since eat() refuses a berry that is still held.
            body.held = false;
            eat(body);
          }
        },
      };
    },
    update(seconds) {
      const { friend } = stage;
      // Cheeks follow the count, so two berries aim for 0.4. The cap at 1 keeps a long frame from
      // overshooting.
      friend.pose.more += (eaten / fullAt - friend.pose.more) * Math.min(1, seconds * 7);
      if (stage.time < arrivesBy || eaten >= fullAt || friend.seat) return;
      for (const body of berries) {
        // A berry can go without being eaten, so the list is tidied on the way. A Set allows
        // deleting while it is walked.
        if (body.gone) berries.delete(body);
        else if (!body.held && body.age > 0.9 && Math.abs(body.vy) < 60 && body.y > stage.floor - 30) {
          // No other berry is looked for until this time. Should the hop never report back, the
          // search starts again once 4 have passed on the stage clock.
          arrivesBy = stage.time + 4;
          friend.lookAt(body);
          friend.hopTo(body.x, () => {
            arrivesBy = 0;
            // The berry may have rolled off during the hop. If it is 50 or more away it stays on
            // the list and can be chosen again.
            if (Math.abs(body.x - friend.x) < 50) eat(body);
          });
          // One berry at a time, the one longest on the list first.
          return;
        }
      }
    },
    drawBehind(surface) {
      const sway = Math.sin(stage.time) * 4 + stage.wind * 16;
      surface.strokeStyle = leaf[3];
      surface.lineWidth = 5;
      surface.beginPath();
      surface.moveTo(-10, vine.y - 50);
      surface.quadraticCurveTo(vine.x, vine.y - 60, vine.x + 30 + sway, vine.y - 8);
      surface.stroke();
      for (const [index, [x, y]] of ([[-34, -34], [-10, -28], [14, -20], [32, 4], [4, 2]] as const).entries()) {
        surface.save();
        // Later berries swing further, from 0.4 of the sway for the first to all of it for the
        // fifth.
        surface.translate(vine.x + x + sway * (0.4 + index * 0.15), vine.y + y);
        surface.rotate(sway * 0.02);
        draw(surface, berry);
        surface.restore();
      }
    },
    touch(at) {
      return near(at, vine, 48)
        ? {
            tap: (to) => {
              grow(to, { x: 90, y: 0 });
              stage.sound('pop', { x: to.x });
            },
          }
        : undefined;
    },
  };
};
