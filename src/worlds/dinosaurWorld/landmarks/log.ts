/*
 * Draws a log that rolls up and back with each tap and uncovers beetles while it is open. The
 * state is mark.active, with mark.since as the start of the movement; draw derives the roll and
 * the beetles' way from the two.
 */
import { place } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import { beetle } from '../drawings/paintFood';
import { paintStamp } from '../drawings/plants/paintPlant';
import { ellipse, stroke } from '../drawings/shapes';
import { burst } from '../rules/world';
import { answers, type Ways } from './ways';

/**
 * The fern and moss are part of the trunk's own drawing, so they tilt with it when it rolls.
 */
const trunk = stamp<number>({ left: -34, right: 42, top: -30, bottom: 15 }, (surface) => {
  surface.fillStyle = '#8a664a';
  surface.beginPath();
  surface.roundRect(-26, -11, 62, 23, 11);
  surface.fill();
  surface.fillStyle = '#aa8260';
  surface.beginPath();
  surface.roundRect(-26, -11, 60, 10, 6);
  surface.fill();
  for (const [from, to, down] of [[-16, 8, 4], [-4, 22, 8], [-20, -6, 8]] as const) stroke(surface, [[from, down], [to, down]], 1.4, '#6d4f3a');
  ellipse(surface, 33, 0.5, 6.5, 11.5, '#e3c193');
  ellipse(surface, 33, 0.5, 4, 7.5, '#c69d6e');
  ellipse(surface, 33, 0.5, 1.8, 3.6, '#e3c193');
  ellipse(surface, -12, -11, 9, 3.6, '#7aa665');
  paintStamp(surface, 'fern', 3, -14, -10, 0.46);
});

export const log: Ways = {
  draw(stage, mark) {
    const { surface, world } = stage;
    const { x, y, active, level, since } = mark;
    const age = world.clock - since;
    // Runs from 0 to 1 in 0.3 seconds when opening and back from 1 to 0 when closing, so halfway,
    // at 0.15 seconds, both give 0.5. Calm mode goes straight to the end.
    const rolled = active ? Math.min(1, world.calm ? 1 : age / 0.3) : Math.max(0, world.calm ? 0 : 1 - age / 0.3);
    ellipse(surface, x, y + 2, 46, 10, '#4f6a4a40');
    if (active) ellipse(surface, x + 4, y, 32, 7, '#8d6f4e88');
    // Fully rolled, the trunk is 8.4 units higher and turned by -0.36 radians. The bare earth
    // drawn before it stays underneath.
    place(surface, x - 17, y - 9 - 14 * rolled * 0.6, () => trunk(surface, 0, 0, 0), { turn: -0.36 * rolled });
    // Beetles show only while level is 0; any other level hides them although the log is still
    // open.
    if (active && level === 0) {
      for (let crawler = 0; crawler < 3; crawler++) {
        // They crawl 19 units to the right during the first second and then stay there, wriggling
        // up and down unless calm mode is on.
        const [atX, atY] = [x + 20 + 8 * crawler + 19 * Math.min(age, 1), y + 1 + (world.calm ? 0 : 4 * Math.sin(5 * world.clock + crawler))];
        beetle(surface, atX, atY, 0.2 * Math.cos(5 * world.clock + crawler), 0.6);
        // The target moves with its beetle, so a tap lands where the beetle is seen.
        answers(stage, mark, 'beetleFind', atX, atY, 25, 25);
      }
    }
    answers(stage, mark, 'log', x - 17, y - 16, 58, 56);
  },
  react(world, mark) {
    mark.active = !mark.active;
    mark.since = world.clock;
    // Every opening brings the beetles back; closing leaves the level alone.
    if (mark.active) mark.level = 0;
    world.senses.sound('logRoll');
    burst(world, mark.x, mark.y - 7, 9, '#a78857');
    world.senses.hint(mark.active ? 'The log rolls and beetles come out.' : 'The beetles hide under the log again.');
  },
};
