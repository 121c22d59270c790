/*
 * Draws a large fern over a pair of eggs and brings out one small dinosaur when the leaves are
 * brushed. The first brush makes the animal and keeps it in mark.young; that and each later one
 * set the times for a chirp and a grown animal's reply. Those times wait on the mark until update
 * finds them due, plays the sound and clears them.
 */
import { stamp } from '../../../lib/page/stamps';
import { paintStamp } from '../drawings/plants/paintPlant';
import { ellipse, type Surface } from '../drawings/shapes';
import { nearest } from '../land/bounds';
import { riverY } from '../land/river';
import { makeAnimal } from '../rules/animal';
import type { Landmark } from '../rules/landmark';
import { loadPatches } from '../rules/patches';
import { landNear } from '../rules/routes';
import type { World } from '../rules/world';
import { SPECIES } from '../species';
import { answers, type Ways } from './ways';

/**
 * The nest draws its eggs with this too. The tilt turns the shell and its highlight around their
 * own centres, while the two spots stay in place.
 */
export function egg(surface: Surface, x: number, y: number, tilt = 0) {
  ellipse(surface, x, y, 6.2, 8, '#efe0bd', tilt);
  ellipse(surface, x - 1.6, y - 2, 2.8, 3.8, '#fff8e4', tilt);
  ellipse(surface, x + 2.4, y + 1.6, 1.2, 1, '#c5a579');
  ellipse(surface, x - 0.6, y + 4, 1, 0.8, '#c5a579');
}

const clutch = stamp<number>({ left: -17, right: 15, top: -14, bottom: 7 }, (surface) => {
  egg(surface, -8, -4, -0.2);
  egg(surface, 6, -3, 0.15);
});

/** The leaves part, and someone small looks out. */
export function brushNursery(world: World, mark: Landmark, strength = 1) {
  const { clock, random, senses, valley } = world;
  mark.since = clock;
  senses.sound('fx/fern', 0, mark, { strength });
  // The young one is made once and kept, so brushing again calls the same animal.
  if (!mark.young) {
    const home = landNear(mark.x + 35, mark.y + 2);
    // Without land nearby the leaves still move and rustle, but no call is planned.
    if (!home) return;
    mark.young = makeAnimal(SPECIES[0]!, home, random, clock, { young: true, small: true, big: false, size: 0.51, wait: 5 });
    valley.animals.push(mark.young);
    loadPatches(world, true);
  }
  mark.young.called = clock;
  // Brushing again before the calls are due moves both times on, so quick strokes end in one chirp
  // and one reply.
  mark.chirpAt = clock + 0.17;
  mark.replyAt = clock + 0.85;
}

export const nurseryFern: Ways = {
  draw(stage, mark) {
    const { surface, world } = stage;
    const { x, y, since, young } = mark;
    const age = world.clock - since;
    // The swing fades evenly to 0 at 0.55 seconds, so it ends without a jump.
    const swing = age < 0.55 ? 0.2 * Math.sin(18 * age) * (1 - age / 0.55) : 0;
    ellipse(surface, x + 4, y + 1, 34, 8, '#4f6a4a3d');
    if (!young) clutch(surface, x, y, 0);
    // In calm mode the whole angle is 0, the swing from brushing included, because the sum belongs
    // to the other branch.
    paintStamp(surface, 'fern', 4, x, y - 4, 1.48, world.calm ? 0 : 0.065 * Math.sin(3 * world.clock) + swing);
    answers(stage, mark, 'nurseryFern', x, y - 21, 94, 70);
  },
  // A tap leaves the strength at its default of 1.
  react: (world, mark) => brushNursery(world, mark),
  update(world, mark) {
    const { clock, near, senses } = world;
    if (mark.young && mark.chirpAt !== undefined && clock >= mark.chirpAt) {
      // Cleared before the sound, so the chirp comes once for each brush.
      mark.chirpAt = undefined;
      senses.sound('hatchling', 0, mark.young);
    }
    if (mark.replyAt === undefined || clock < mark.replyAt) return;
    // The reply is used up even if no grown animal is found to give it.
    mark.replyAt = undefined;
    // Only grown animals above the river, with a smaller y than its middle at their own x, may
    // answer; the nearest to the fern does.
    const grown = nearest(near.animals, mark, (animal) => !animal.young && animal.y < riverY(animal.x));
    if (!grown) return;
    grown.called = clock;
    senses.sound('call', grown.spec.index, grown, { gain: 0.54 });
  },
};
