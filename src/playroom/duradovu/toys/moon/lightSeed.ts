/** Seeds of light: each grows where it lands, and every fourth one hatches. */
import type { Surface } from '../../../../lib/page/pathArt';
import type { Point } from '../../../../lib/page/touch';
import { disc, glow } from '../../drawings/light';
import type { Body } from '../../rules/bodies';
import { holdBody, type MakeToy } from '../../stage';

const hatches = 4;
const wings = '#F6D8FF';

function drawSeed(surface: Surface) {
  glow(surface, 0, 0, 34, '#FFF3B8', 0.9);
  disc(surface, 0, 0, 10, '#FBC95A');
  disc(surface, -2, -2, 6.5, '#FFE9B0');
}

/** A moth of light that goes from one thing to the next. */
function drawMoth(surface: Surface, { age }: Body) {
  // The beat runs from 0.45 to 1 and scales both the width of the wings and their distance from
  // the middle, so they fold towards the body but do not vanish.
  const beat = 0.45 + 0.55 * Math.abs(Math.sin(age * 13));
  glow(surface, 0, 0, 40, wings, 0.7);
  surface.fillStyle = wings;
  surface.beginPath();
  for (const side of [-1, 1]) {
    surface.ellipse(side * 10 * beat, -4, 11 * beat, 12, side * 0.4, 0, 2 * Math.PI);
    surface.ellipse(side * 7 * beat, 9, 7 * beat, 8, side * -0.3, 0, 2 * Math.PI);
  }
  surface.fill();
  disc(surface, 0, 0, 4.5, '#8D70CB');
}

export const lightSeed: MakeToy = (stage) => {
  let planted = 0;

  function hatch({ x, y }: Point) {
    const home = { x: stage.width / 2, y: stage.floor - 200 };
    stage.add({
      x, y: y - 30, radius: 16, weight: 0, light: 0.5, lasts: 24, draw: drawMoth,
      moved(moth, seconds) {
        // The aim wanders up to 36 hundredths of the width to either side of home and 90 up or
        // down, at two different rates, so the path does not simply repeat one loop. What is kept
        // in dx and dy is the distance still to go.
        const [dx, dy] = [home.x + Math.sin(moth.age * 0.9) * stage.width * 0.36 - moth.x, home.y + Math.sin(moth.age * 1.7) * 90 - moth.y];
        // The distance feeds the speed and not the place, so the moth swings past its aim and
        // curves back.
        moth.vx += dx * 5 * seconds;
        moth.vy += dy * 5 * seconds;
        moth.turn = moth.vx * 0.002;
      },
      tapped(moth) {
        stage.note(7 + Math.floor(Math.random() * 3), moth);
        stage.sparkle(moth, wings, 14);
        moth.vy -= 420;
      },
    });
    stage.sound('flutter', { x });
    stage.friend.cheer(1.2);
  }

  // Both ways of playing end here: play lets a seed fall from the top, and carry puts the same
  // seed into a hand.
  const drop = (at: Point, speed: Point = { x: 0, y: 0 }) =>
    stage.add({
      ...at, vx: speed.x, vy: speed.y, radius: 10, weight: 0.5, bounce: 0, draw: drawSeed,
      landed(seed) {
        seed.gone = true;
        stage.plant(seed.x);
        planted += 1;
        // The count lasts as long as the toy, so landings 4, 8 and 12 hatch a moth, whichever seed
        // it is. The seed still has its place here, although it is marked as gone, and the moth
        // starts 30 above it.
        if (planted % hatches === 0) hatch(seed);
      },
    });

  return {
    play() {
      const x = stage.width * (0.16 + Math.random() * 0.68);
      drop({ x, y: stage.ceiling + 20 });
      stage.friend.lookAt({ x, y: stage.ceiling });
    },
    carry: (at) => holdBody(drop(at)),
  };
};
