/*
 * Draws a nest whose eggs wobble, crack and open over three taps, after which one hatchling joins
 * the world. Each tap raises mark.level, which picks the drawing, the sound and the hint, and
 * mark.active remembers that the hatching has been done. The nest is painted directly while it
 * shakes and as a still stamp otherwise.
 */
import { place } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import { ellipse, shape, stroke, type Surface } from '../drawings/shapes';
import { nearest } from '../land/bounds';
import { rng } from '../land/random';
import { makeAnimal } from '../rules/animal';
import type { Landmark } from '../rules/landmark';
import { loadPatches } from '../rules/patches';
import { landNear } from '../rules/routes';
import { burst, type World } from '../rules/world';
import { egg } from './nurseryFern';
import { answers, type Ways } from './ways';

/**
 * Read by level after react has raised it, so the first tap shows the entry at 1.
 */
const hints = ['', 'The egg wobbles.', 'A crack appears in the shell.', 'A hatchling is out exploring.'];

/**
 * The nearest grown animal that eats no meat becomes the parent: the young one takes its species
 * and follows it. Without a parent, or without land near the nest, nobody is added.
 */
function hatch(world: World, nest: Landmark) {
  const { near, random, clock, valley } = world;
  const parent = nearest(near.animals, nest, (animal) => !animal.young && animal.spec.food !== 'meat');
  const spot = landNear(nest.x + 24, nest.y + 6, 48);
  if (!parent || !spot) return;
  const young = makeAnimal(parent.spec, spot, random, clock, {
    big: false, small: true, young: true, size: 0.43, follow: parent, pace: 44, called: clock, patch: nest.patch,
  });
  // The hatchling goes into the list of the patch that holds the nest, or the valley's if there is
  // none, and carries the same patch itself. The patches are loaded after that, with the newcomer
  // already in the list.
  (nest.patch ?? valley).animals.push(young);
  loadPatches(world, true);
}

function drawEgg(surface: Surface, level: number, x: number, y: number, tilt: number) {
  if (level < 3) {
    egg(surface, x, y, tilt);
    if (level === 2) stroke(surface, [[x - 5, y - 1], [x - 2, y - 4], [x, y], [x + 3, y - 3], [x + 5.5, y]], 1.1, '#8f7250');
    return;
  }
  shape(surface, [[x - 6.4, y], [x - 3.6, y - 3], [x - 1, y + 0.6], [x + 2.4, y - 3], [x + 6.4, y], [x + 4, y + 7], [x - 4, y + 7]], '#efe0bd');
  ellipse(surface, x - 2, y + 3.6, 2, 2.4, '#fff8e4');
}

const twigColours = ['#b58d61', '#9a744e', '#cda676'];

/** The eggs waggle within their nest. */
function drawNest(surface: Surface, level: number, waggle = 0) {
  ellipse(surface, 3, 4, 45, 12, '#4f6a4a3d');
  ellipse(surface, 0, -3, 41, 16, '#8d6c4c');
  ellipse(surface, 0, -6, 33, 11, '#64503f');
  // The outer eggs move opposite ways. For the middle one index - 1 is 0, so it falls back to 0.6
  // and moves too.
  [-15, 1, 16].forEach((x, index) => drawEgg(surface, level, x + waggle * (index - 1 || 0.6), -11 + (index % 2), 0.1 * (index - 1) + 0.05 * waggle));
  // The fixed seed gives the twigs the same slant in every drawing, so they hold still while the
  // eggs shake.
  const random = rng(23);
  for (let twig = 0; twig < 23; twig++) {
    // The angles run from 0.02 to just under pi, which is the front rim of the nest. Drawn after
    // the eggs, the twigs cover their lower edge.
    const angle = 0.02 + (twig / 22) * (Math.PI - 0.04);
    const [x, y] = [39 * Math.cos(angle), 13 * Math.sin(angle) - 4];
    const lean = (random() - 0.5) * 1.1;
    stroke(surface, [[x - 9 * Math.cos(lean), y - 5 * Math.sin(lean)], [x + 9 * Math.cos(lean), y + 5 * Math.sin(lean)]], 2.3, twigColours[twig % 3]!);
  }
}

const stillNest = stamp<number>({ left: -52, right: 52, top: -24, bottom: 18 }, drawNest);

export const nest: Ways = {
  draw(stage, mark) {
    const { surface, world } = stage;
    const { x, y, level, since } = mark;
    const age = world.clock - since;
    // The waggle changes from frame to frame for 0.34 seconds, so the nest is drawn anew with it;
    // calm mode skips this.
    if (age < 0.34 && !world.calm) place(surface, x, y, () => drawNest(surface, level, 1.9 * Math.sin(50 * age)));
    else stillNest(surface, x, y, level);
    answers(stage, mark, 'nest', x, y - 10, 91, 58);
  },
  react(world, mark) {
    mark.since = world.clock;
    mark.level = Math.min(3, mark.level + 1);
    world.senses.sound(mark.level < 3 ? 'eggshell' : 'hatch');
    // The level stays at 3 on later taps, so active is what keeps a second hatchling from coming.
    if (mark.level === 3 && !mark.active) {
      mark.active = true;
      hatch(world, mark);
      burst(world, mark.x, mark.y - 13, 18, '#f1deb0');
    }
    world.senses.hint(hints[mark.level]!);
  },
};
