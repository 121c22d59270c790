import { ellipse, shape, stroke } from '../drawings/shapes';
import { nearest } from '../land/bounds';
import { rng } from '../land/random';
import { makeAnimal } from '../rules/animal';
import type { Landmark } from '../rules/landmark';
import { loadPatches } from '../rules/patches';
import { landNear } from '../rules/routes';
import { burst, type World } from '../rules/world';
import { egg } from './nurseryFern';
import { answers, type Ways } from './ways';

const hints = ['', 'The egg wobbles.', 'A crack appears in the shell.', 'A hatchling is out exploring.'];

function hatch(world: World, nest: Landmark) {
  const { near, random, clock, valley } = world;
  const parent = nearest(near.animals, nest, (animal) => !animal.young && animal.spec.food !== 'meat');
  const spot = landNear(nest.x + 24, nest.y + 6, 48);
  if (!parent || !spot) return;
  const young = makeAnimal(parent.spec, spot, random, clock, {
    big: false, small: true, young: true, size: 0.43, follow: parent, pace: 44, called: clock, patch: nest.patch,
  });
  (nest.patch ?? valley).animals.push(young);
  loadPatches(world, true);
}

export const nest: Ways = {
  draw(stage, mark) {
    const { surface, world } = stage;
    const { x, y, level, since } = mark;
    const age = world.clock - since;
    const waggle = age < 0.34 && !world.calm ? 1.9 * Math.sin(50 * age) : 0;
    ellipse(surface, x + 3, y + 4, 45, 12, '#4f6a4a3d');
    ellipse(surface, x, y - 3, 41, 16, '#8d6c4c');
    ellipse(surface, x, y - 6, 33, 11, '#64503f');
    [-15, 1, 16].forEach((offset, index) => {
      const eggX = x + offset + waggle * (index - 1 || 0.6);
      const eggY = y - 11 + (index % 2);
      if (level < 3) {
        egg(surface, eggX, eggY, 0.1 * (index - 1) + 0.05 * waggle);
        if (level === 2) stroke(surface, [[eggX - 5, eggY - 1], [eggX - 2, eggY - 4], [eggX, eggY], [eggX + 3, eggY - 3], [eggX + 5.5, eggY]], 1.1, '#8f7250');
      } else {
        shape(surface, [[eggX - 6.4, eggY], [eggX - 3.6, eggY - 3], [eggX - 1, eggY + 0.6], [eggX + 2.4, eggY - 3], [eggX + 6.4, eggY], [eggX + 4, eggY + 7], [eggX - 4, eggY + 7]], '#efe0bd');
        ellipse(surface, eggX - 2, eggY + 3.6, 2, 2.4, '#fff8e4');
      }
    });
    const random = rng(23);
    for (let twig = 0; twig < 23; twig++) {
      const angle = 0.02 + (twig / 22) * (Math.PI - 0.04);
      const [twigX, twigY] = [x + 39 * Math.cos(angle), y - 4 + 13 * Math.sin(angle)];
      const lean = (random() - 0.5) * 1.1;
      stroke(surface, [[twigX - 9 * Math.cos(lean), twigY - 5 * Math.sin(lean)], [twigX + 9 * Math.cos(lean), twigY + 5 * Math.sin(lean)]], 2.3, ['#b58d61', '#9a744e', '#cda676'][twig % 3]!);
    }
    answers(stage, mark, 'nest', x, y - 10, 91, 58);
  },
  react(world, mark) {
    mark.since = world.clock;
    mark.level = Math.min(3, mark.level + 1);
    world.senses.sound(mark.level < 3 ? 'eggshell' : 'hatch');
    if (mark.level === 3 && !mark.active) {
      mark.active = true;
      hatch(world, mark);
      burst(world, mark.x, mark.y - 13, 18, '#f1deb0');
    }
    world.senses.hint(hints[mark.level]!);
  },
};
