/** Paper lanterns that rise and stay among the stars. When there are six they dance, and fly on. */
import type { Surface } from '../../../../lib/page/pathArt';
import type { Point } from '../../../../lib/page/touch';
import { inks } from '../../../../pictures/palette';
import { glow } from '../../drawings/light';
import type { Body } from '../../rules/bodies';
import { holdBody, type MakeToy } from '../../stage';

const papers = [inks.honey[1], inks.rose[1], '#9FE3F2', inks.peach[1], inks.leaf[0], inks.violet[0]] as const;
const shade = new Path2D('M-15 18Q-23 -20 -13 -26H13Q23 -20 15 18Z');
const fold = new Path2D('M4 18Q9 -20 5 -26H13Q23 -20 15 18Z');
/**
 * The number of a lantern picks its paper, so there must be at least this many papers.
 */
const many = 6;

export const skyLantern: MakeToy = (stage) => {
  const flying: Body[] = [];
  let made = 0;

  function light(at: Point, speed: Point = { x: 0, y: -40 }) {
    // The number is a place in the group, from 0 to 5, and begins again with the seventh lantern.
    // It settles colour, height, place and note. Number 4 hangs 90 below the ceiling, in the
    // second of three rows, at 0.698 of the width.
    const number = made % many;
    const colour = papers[number]!;
    const height = stage.ceiling + 46 + (number % 3) * 44;
    const place = stage.width * (0.17 + number * 0.132);
    made += 1;
    const draw = (surface: Surface, { age }: Body) => {
      glow(surface, 0, 4, 54, colour, 0.6 + Math.sin(age * 9) * 0.08);
      surface.fillStyle = colour;
      surface.fill(shade);
      surface.fillStyle = '#2E2A3B1C';
      surface.fill(fold);
      glow(surface, 0, 12, 17, '#FFFDF8', 0.9);
    };
    const lantern = stage.add({
      ...at, vx: speed.x, vy: speed.y, radius: 24, weight: 0, light: 0.4, draw,
      moved(body, seconds) {
        // Age doubles as a signal: the farewell below sets it to 1001, and from then on the
        // lantern no longer seeks its height but is driven upwards until it is 60 above the top
        // edge.
        const farewell = body.age > 1000;
        body.vy += (farewell ? -120 : (height - body.y) * 0.7) * seconds;
        // The sideways pull goes on during the farewell, so the lanterns rise in their own
        // columns.
        body.vx += (place - body.x) * 0.7 * seconds;
        body.turn = Math.sin(body.age * 1.2) * 0.08 + body.vx * 0.001;
        if (body.y < -60) body.gone = true;
      },
      tapped(body) {
        stage.note(number + 2, body);
        stage.sparkle(body, colour, 10);
        body.vy -= 160;
        body.vx += (Math.random() - 0.5) * 200;
      },
    });
    flying.push(lantern);
    stage.sound('flame', { x: at.x, rate: 0.9 + number * 0.06 });
    // The sixth lantern starts the clock, which leaves it 4.2 seconds to climb to the others
    // before they go.
    if (number === many - 1) stage.later(4200, farewell);
    return lantern;
  }

  function farewell() {
    stage.friend.cheer(2);
    // The splice empties the list as it hands the lanterns over, so none is sent off twice and the
    // next group starts from nothing. They leave 210 milliseconds apart, in the order they were
    // lit.
    flying.splice(0).forEach((lantern, index) =>
      stage.later(index * 210, () => {
        stage.note(index + 3, lantern);
        stage.sparkle(lantern, '#FFF6E6', 9);
        lantern.age = 1001;
      }),
    );
  }

  return {
    play() {
      const { x, y } = stage.friend;
      stage.friend.cheer(0.7);
      light({ x: x + 20, y: y - 110 });
    },
    // A carried lantern is lit the moment it is picked up, so it takes a number and counts towards
    // the six just as one from play does.
    carry: (at) => holdBody(light(at)),
  };
};
