/*
 * Draws a few rocks that send out rings when tapped and lets nearby grown dinosaurs call back. The
 * tap in react stores its time for the rings and a list of due answers, which update plays and
 * removes as the clock passes them.
 */
import { pebble } from '../drawings/shapes';
import { distance } from '../land/bounds';
import { answers, type Ways } from './ways';

/**
 * Seconds after the tap; the length of this list also limits how many animals answer.
 */
const answerTimes = [0.24, 0.58, 0.92];

export const echo: Ways = {
  draw(stage, mark) {
    const { surface, world } = stage;
    const { x, y, since } = mark;
    pebble(surface, x - 12, y, 1, 0.84);
    pebble(surface, x + 23, y - 2, 0, 1.02);
    pebble(surface, x + 6, y + 9, 2, 0.58);
    const age = world.clock - since;
    if (age < 1.1) {
      surface.strokeStyle = '#fff6d8';
      surface.lineWidth = 2.6;
      for (let ring = 0; ring < 3; ring++) {
        // Each ring starts 0.17 of the run after the one before, so the third appears after about
        // 0.37 seconds. Calm mode shows three fixed rings at 0.3, 0.55 and 0.8 instead.
        const part = world.calm ? 0.3 + 0.25 * ring : age / 1.1 - 0.17 * ring;
        if (part <= 0) continue;
        surface.globalAlpha = 0.9 * (1 - part);
        surface.beginPath();
        surface.ellipse(x + 5, y - 8, 24 + 74 * part, 10 + 31 * part, 0, 0, 2 * Math.PI);
        surface.stroke();
      }
      surface.globalAlpha = 1;
    }
    answers(stage, mark, 'echo', x + 5, y - 6, 94, 64);
  },
  react({ clock, near, senses }, mark) {
    mark.since = clock;
    const listeners = near.animals
      .filter((animal) => !animal.young && distance(animal, mark) <= 390)
      .sort((one, other) => distance(one, mark) - distance(other, mark))
      .slice(0, answerTimes.length);
    // The nearest animal answers first. A new tap replaces the list, so answers still waiting from
    // the last one are dropped.
    mark.answers = listeners.map((animal, index) => ({ animal, at: clock + answerTimes[index]! }));
    senses.sound('echo');
    senses.hint(listeners.length ? 'Listen. Dinosaurs answer the echo.' : 'Your tap echoes between the rocks.');
  },
  update({ clock, senses }, mark) {
    if (!mark.answers?.length) return;
    for (const { animal, at } of mark.answers) {
      if (clock < at) continue;
      animal.called = clock;
      senses.sound('call', animal.spec.index);
    }
    // Keeps just the answers still to come, the exact opposite of the test above, so each sounds
    // once.
    mark.answers = mark.answers.filter(({ at }) => clock < at);
  },
};
