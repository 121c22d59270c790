/** Seeds that stay on a prickly back, and flower there. When every pin has one, they all set out. */
import { draw, oval, type Piece, type Surface } from '../../../../lib/page/pathArt';
import type { Point } from '../../../../lib/page/touch';
import { inks } from '../../../../pictures/palette';
import { disc, glow } from '../../drawings/light';
import { pins } from '../../friends/hedgehog';
import type { Body } from '../../rules/bodies';
import { holdBody, near, type MakeToy } from '../../stage';

const { honey, rose, sky, violet, peach, cream } = inks;
const petals = 'M0 0Q-7 -11 0 -14Q7 -11 0 0Q7 -12 13 -5Q12 3 0 0Q13 3 9 11Q1 12 0 0Q-1 12 -9 11Q-13 3 0 0Q-12 3 -13 -5Q-7 -12 0 0Z';
/**
 * Pins look up their flower here by number, and the lookup asserts that one is found, so the list
 * needs at least as many colours as there are pins.
 */
const flowers = [rose[1], honey[1], sky[1], peach[1], violet[0], rose[0], cream[0]].map((colour): readonly Piece[] => [[colour, petals], [honey[2], oval(0, 0, 4)]]);

export const prickleGarden: MakeToy = (stage) => {
  // One size for each pin: 0 is bare, anything above it is a flower on its way to 1.
  const grown = pins.map(() => 0);
  // Both the count of pins in flower and the number of the next pin to fill.
  let blooming = 0;

  const pinAt = (number: number): Point => ({ x: stage.friend.x + pins[number]!.x, y: stage.friend.y + pins[number]!.y });

  // Pins let go one after another, pin 0 at 500 and pin 6 at 1220. The reset at 1500 has to come
  // after the last of them, or a new seed could take a pin that is about to be emptied.
  function shake() {
    stage.friend.cheer(1.6);
    stage.sound('giggle', { x: stage.friend.x });
    pins.forEach((_, number) =>
      stage.later(500 + number * 120, () => {
        const from = pinAt(number);
        // Cleared in the same step that adds the flying flower, so it is never seen both on the
        // back and in the air.
        grown[number] = 0;
        stage.note(number + 2, from);
        stage.add({
          ...from, vx: (number - 3) * 60, vy: -260, radius: 14, weight: 0.02, light: 0.45, bounce: 0, lasts: 14,
          draw: (surface) => draw(surface, flowers[number]!),
          // The pin's number shifts the phase, so the flowers don't sway in unison.
          moved: (body, seconds) => void (body.vx += Math.sin(body.age * 2 + number) * 90 * seconds),
          tapped(body) {
            stage.note(number + 2, body);
            stage.sparkle(body, '#FFE9B0', 10);
            body.vy -= 260;
          },
          landed(body) {
            body.gone = true;
            if (number % 3 === 0) stage.plant(body.x);
          },
        });
      }),
    );
    stage.later(1500, () => (blooming = 0));
  }

  function bloom() {
    // Between the last bloom and the reset in shake() there is no pin to fill. A seed that arrives
    // then still vanishes, but nothing grows.
    if (blooming >= pins.length) return;
    const at = pinAt(blooming);
    // Not 0, because update() grows only sizes above 0.
    grown[blooming] = 0.01;
    stage.note(blooming, at);
    stage.sparkle(at, '#FFE9B0', 8);
    stage.friend.jump(16);
    blooming += 1;
    if (blooming === pins.length) stage.later(900, shake);
  }

  // Uses the same pose limit as draw(): while the flowers are hidden, no seed can catch either,
  // and it falls on to be planted.
  const isOnBack = (seed: Body) => stage.friend.pose.more < 0.5 && near(seed, { x: stage.friend.x, y: stage.friend.y - 56 }, 48);

  const drop = (at: Point, speed: Point = { x: 0, y: 0 }) =>
    stage.add({
      ...at, vx: speed.x, vy: speed.y, radius: 10, weight: 0.3, light: 0.12, bounce: 0,
      draw(surface: Surface) {
        glow(surface, 0, 0, 24, '#D8F59A', 0.8);
        disc(surface, 0, 0, 8, '#A97C52');
        disc(surface, -2, -3, 3, '#F0DCC4');
      },
      moved(seed) {
        if (!isOnBack(seed)) return;
        seed.gone = true;
        bloom();
      },
      landed(seed) {
        seed.gone = true;
        stage.plant(seed.x);
      },
    });

  return {
    everyTap: true,
    play() {
      const { x } = stage.friend;
      stage.friend.lookAt({ x, y: 0 });
      // Height runs downwards, so this is 330 above the floor, or the ceiling where the stage is
      // lower than that.
      drop({ x: x + (Math.random() - 0.5) * 40, y: Math.max(stage.ceiling, stage.floor - 330) });
    },
    carry: (at) => holdBody(drop(at)),
    update(seconds) {
      // Full size comes after about 0.38 seconds: from 0.01 to 1 at 2.6 a second.
      for (const [number, size] of grown.entries()) if (size > 0) grown[number] = Math.min(1, size + seconds * 2.6);
    },
    draw(surface) {
      if (stage.friend.pose.more > 0.5) return;
      for (const [number, size] of grown.entries()) {
        if (!size) continue;
        const { x, y } = pinAt(number);
        surface.save();
        surface.translate(x, y);
        surface.rotate(Math.sin(stage.time * 2 + number) * 0.15);
        surface.scale(size * 1.1, size * 1.1);
        draw(surface, flowers[number]!);
        surface.restore();
      }
    },
  };
};
