/*
 * The volcano and the cavern, both drawn from the time since their last touch. The volcano also
 * has a delayed second step: its update lets the river hiss once the lava has run for 2.2 seconds.
 */
import { paintCave, paintLavaFront, paintVent } from '../drawings/ridge';
import { MOUTH } from '../land/ridge';
import { ripple } from '../rules/world';
import { answers, type Ways } from './ways';

export const volcano: Ways = {
  draw(stage, mark) {
    const { surface, world } = stage;
    paintVent(surface, world.clock, world.calm);
    paintLavaFront(surface, world.clock - mark.since);
    answers(stage, mark, 'volcano', mark.x, mark.y - 38, 174, 94);
  },
  react({ clock, senses }, mark) {
    mark.active = true;
    mark.since = clock;
    senses.sound('rumble');
    senses.hint('Follow the lava to the river.');
  },
  update(world, mark) {
    // Active means that the steam is still to come, so it sounds once per eruption. Another touch
    // before then starts the wait again.
    if (!mark.active || world.clock - mark.since < 2.2) return;
    mark.active = false;
    ripple(world, MOUTH.x, MOUTH.y, 1.1);
    world.senses.sound('steam');
  },
};

export const cavern: Ways = {
  draw(stage, mark) {
    paintCave(stage.surface, stage.world.clock - mark.since, stage.world.calm);
    answers(stage, mark, 'cavern', mark.x - 4, mark.y - 20, 160, 64);
  },
  react({ clock, senses }, mark) {
    mark.since = clock;
    senses.sound('cave');
    senses.hint('Listen for the echo as the little fliers emerge.');
  },
};
