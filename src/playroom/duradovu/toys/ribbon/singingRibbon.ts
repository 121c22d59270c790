/** A long ribbon: waved through the air it sounds like a harp, high above and deep below. */
import type { Surface } from '../../../../lib/page/pathArt';
import type { Point } from '../../../../lib/page/touch';
import { inks } from '../../../../pictures/palette';
import { stroke } from '../../drawings/light';
import { near, type MakeToy } from '../../stage';

/**
 * The ribbon is a chain of 19 points kept 11 apart, so about 198 long.
 */
const links = 19;
const link = 11;
const everyStep = 46;
const dances = 3.6;

export const singingRibbon: MakeToy = (stage) => {
  const pole = { x: stage.width * (stage.wide ? 0.8 : 0.86), y: stage.floor - 150 };
  // px and py hold where each point was in the last step. Starting them equal to x and y means
  // starting at rest.
  const points = Array.from({ length: links }, (_, index) => ({ x: pole.x - index * 5, y: pole.y + index * 6, px: pole.x - index * 5, py: pole.y + index * 6 }));
  let hand: Point | undefined;
  let danceLeft = 0;
  let lastNote: Point = pole;

  // Picks what the ribbon's first point follows: the hand, then the dance, then the pole. It also
  // uses up dance time, so call it just once for each update. While a hand holds the ribbon, the
  // dance waits.
  function leads(seconds: number): Point {
    if (hand) return hand;
    if (danceLeft <= 0) return { x: pole.x, y: pole.y };
    danceLeft -= seconds;
    const turn = stage.time * 5;
    const { x, y } = stage.friend;
    // The second sine runs twice as fast, which draws a figure of eight above the friend's head,
    // 156 wide and 88 tall.
    return { x: x + Math.sin(turn) * 78, y: y - 132 + Math.sin(turn * 2) * 44 };
  }

  function sing(at: Point) {
    // A note comes only after 46 of travel from the last one, so a hand at rest is silent and a
    // fast wave ripples.
    if (near(at, lastNote, everyStep)) return;
    lastNote = at;
    // 1 at the ceiling and 0 at the floor. Halfway gives step 4, the ceiling 9 and the floor -1.
    const high = 1 - (at.y - stage.ceiling) / (stage.floor - stage.ceiling);
    stage.note(Math.round(high * 10) - 1, at, 0.35);
    stage.wind += (Math.random() - 0.5) * 0.12;
  }

  const hold = (at: Point) => {
    hand = at;
    return { move: (to: Point) => void (hand = to), drop: () => void (hand = undefined) };
  };

  function trace(surface: Surface) {
    surface.beginPath();
    surface.moveTo(points[0]!.x, points[0]!.y);
    let before = points[0]!;
    let [lastX, lastY] = [before.x, before.y];
    for (let index = 1; index < links; index += 1) {
      const point = points[index]!;
      // Silk is never quite straight.
      const curl = Math.sin(stage.time * 3.4 - index * 0.6) * 0.045 * index;
      // Shifts the point sideways to its link, more towards the tail. This is only for the
      // drawing; the moving points are left alone, so the curl can't build up.
      const [x, y] = [point.x + (point.y - before.y) * curl, point.y - (point.x - before.x) * curl];
      // The points serve as control points and the curve passes through the middles between them,
      // which rounds every corner.
      surface.quadraticCurveTo(lastX, lastY, (lastX + x) / 2, (lastY + y) / 2);
      [before, lastX, lastY] = [point, x, y];
    }
    surface.stroke();
  }

  return {
    play() {
      danceLeft = dances;
      stage.friend.cheer(dances);
      stage.sound('giggle', { x: stage.friend.x });
    },
    carry: hold,
    update(seconds) {
      const lead = leads(seconds);
      if (hand || danceLeft > 0) sing(lead);
      const first = points[0]!;
      first.x += (lead.x - first.x) * Math.min(1, seconds * 16);
      first.y += (lead.y - first.y) * Math.min(1, seconds * 16);
      // Push and fall grow with the square of the step, so a long frame would fling the ribbon
      // about. Capped, it only moves a little slower.
      const step = Math.min(0.02, seconds);
      for (let index = 1; index < links; index += 1) {
        const point = points[index]!;
        // Speed isn't stored: it is the distance since the last step, less a little drag. The old
        // place must be noted before the point moves on.
        const [vx, vy] = [(point.x - point.px) * 0.965, (point.y - point.py) * 0.965];
        [point.px, point.py] = [point.x, point.y];
        point.x += vx + (stage.wind * 900 - 30 + Math.sin(stage.time * 2.6 - index * 0.55) * 420) * step * step;
        point.y += vy + 300 * step * step;
      }
      // Mending one link disturbs its neighbours, so the chain is gone over three times to come
      // close to the right length.
      for (let round = 0; round < 3; round += 1) {
        for (let index = 1; index < links; index += 1) {
          const [one, two] = [points[index - 1]!, points[index]!];
          const [dx, dy] = [two.x - one.x, two.y - one.y];
          // Two points in the same spot have length 0; the 1 avoids dividing by it.
          const long = Math.hypot(dx, dy) || 1;
          const pull = (long - link) / long;
          // The first point belongs to the hand or pole, so the second takes the whole correction
          // there. Elsewhere both ends share: a link of 15 is 4 too long, and each end moves 2.
          const share = index === 1 ? 1 : 0.5;
          two.x -= dx * pull * share;
          two.y -= dy * pull * share;
          if (index > 1) {
            one.x += dx * pull * 0.5;
            one.y += dy * pull * 0.5;
          }
        }
      }
    },
    draw(surface) {
      stroke(surface, inks.earth[2], 7);
      surface.beginPath();
      surface.moveTo(pole.x + 4, stage.floor + 8);
      surface.lineTo(pole.x, pole.y);
      surface.stroke();
      stroke(surface, inks.violet[2], 15);
      trace(surface);
      stroke(surface, inks.violet[1], 10);
      trace(surface);
      stroke(surface, inks.rose[0], 2.4);
      trace(surface);
    },
    touch: (at) => (points.some((point) => near(at, point, 22)) ? { hold, tap: () => stage.note(3 + Math.floor(Math.random() * 4), at) } : undefined),
  };
};
