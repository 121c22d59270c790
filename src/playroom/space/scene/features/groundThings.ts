/** What lies on the ground and does something when touched. */
import { rockRadius, type Decoration } from '../decor';
import type { Scenery } from '../scenery';
import { r, type MakeFeature } from './feature';

/** The nearest decoration of a kind under a finger. */
function found({ decor, camera, groundY }: Scenery, kind: Decoration['k'], sx: number, sy: number, across: number, down: number) {
  const { x, y } = camera.toWorld(sx, sy);
  // The height is measured from the ground below the thing itself, not below the finger, so the
  // box follows a slope.
  const near = decor.filter((thing) => thing.k === kind && Math.abs(thing.x - x) < across && Math.abs(groundY(thing.x) - y) < down);
  // filter has made a new array, so sorting leaves the order of decor alone. With nothing in reach
  // the result is undefined, which the callers turn into a miss.
  return near.sort((one, other) => Math.abs(one.x - x) - Math.abs(other.x - x))[0];
}

/** Stones that tumble down the cliff, click, click, click. */
export const pebbles: MakeFeature = ({ camera, groundY, particles, app, g }, { x: fx = 0 }) => ({
  hit(sx, sy) {
    const { x, y } = camera.toWorld(sx, sy);
    // Fits ground that is higher on the right, as y grows downwards. With the ground at 200 on the
    // right and 300 on the left, touches between 170 and 320 count.
    return Math.abs(x - fx) < 110 && y > groundY(fx + 80) - 30 && y < groundY(fx - 80) + 20;
  },
  tap() {
    app.sound.tone({ f: 300, f2: 120, dur: 0.2, vol: 0.08 });
    // The ten clicks start 0.09 seconds apart, from 0.15 to 0.96 seconds after the touch.
    for (let i = 0; i < 10; i += 1) app.sound.tone({ wave: 'square', f: 600 + 600 * r(), dur: 0.05, vol: 0.04, lp: 2000, delay: 0.15 + 0.09 * i });
    for (let i = 0; i < 12; i += 1) {
      // They start to the right of the middle and fly left, down the slope; the pull is scaled by
      // the g of the place.
      particles.add({ k: 'pebble', x: fx + 40 + 30 * r(), y: groundY(fx + 60) - 5, vx: -60 - 90 * r(), vy: -40 - 60 * r(), g: 1400 * g, max: 3, s: 3 + 4 * r(), col: '#8a847b', vr: -6 });
    }
  },
});

/**
 * Ice that chimes and throws sparks. hit keeps the patch it found in last and tap works on that
 * one, so tap must follow a hit that returned true.
 */
export const ice: MakeFeature = (scenery) => {
  let last: Decoration | undefined;
  return {
    hit: (x, y) => !!(last = found(scenery, 'icepatch', x, y, 60, 50)),
    tap() {
      scenery.app.sound.chime(900 + 700 * r());
      scenery.particles.burst(last!.x, scenery.groundY(last!.x), 'spark', 14, ['#e8fbff', '#a6ecf4', '#ffffff'], { v: 110, up: 40, life: 1.2, s: 5 });
    },
  };
};

/** So little weight that a rock floats off for a while. */
export const floatrock: MakeFeature = (scenery) => {
  let last: Decoration | undefined;
  return {
    hit: (x, y) => !!(last = found(scenery, 'rocks', x, y, 40, 40)),
    tap() {
      const { t, g, groundY, particles, app } = scenery;
      const rock = last!;
      const s = rockRadius(rock);
      // hidden is the time until which the rock is away. A touch at 10 sets it to 17, and another
      // at 12 leaves it at 17, so touching again does not prolong the absence.
      if (!rock.hidden || rock.hidden <= t) rock.hidden = t + 7;
      // Size and colour are taken from the rock, so the flying one looks like the one that left.
      // Its max is the same 7 as the absence.
      particles.add({ k: 'pebble', x: rock.x, y: groundY(rock.x) - s, vx: 30 * (r() - 0.5), vy: -90, g: 700 * g, max: 7, s, col: rock.color, vr: 0.5 * (r() - 0.5) });
      app.sound.jump(0.1);
    },
  };
};

/** It rings when touched, and the magnet beetles run to it. */
export const metal: MakeFeature = (scenery) => {
  let last: Decoration | undefined;
  return {
    hit: (x, y) => !!(last = found(scenery, 'nugget', x, y, 45, 45)),
    tap() {
      const nugget = last!;
      nugget.spark = 1;
      scenery.app.sound.clink();
      scenery.particles.burst(nugget.x, scenery.groundY(nugget.x) - 12, 'spark', 12, ['#ffffff', '#fff2a6'], { v: 120, up: 30, life: 0.9, s: 4 });
      for (const creature of scenery.troupe.cr) {
        if (creature.id !== 'magnet-beetle') continue;
        // The beetles' targets lie side by side: numbers 0, 1 and 2 go to 26 left of the nugget,
        // onto it, and 26 right.
        creature.tx = nugget.x + 26 * (creature.i - 1);
        creature.boost = 3;
      }
    },
    update(seconds) {
      // A spark of 1 fades in one second and stops at 0; things without a spark are passed over.
      for (const thing of scenery.decor) if (thing.spark) thing.spark = Math.max(0, thing.spark - seconds);
    },
  };
};

/** The sprites come and play where the salt glows. */
export const salt: MakeFeature = ({ camera, groundY, particles, app, on, troupe }, { x: fx = 0 }) => ({
  calms: 0.4,
  hit(sx, sy) {
    const { x, y } = camera.toWorld(sx, sy);
    return Math.abs(x - fx) < 110 && y > groundY(fx) - 80 && y < groundY(fx) + 30;
  },
  tap() {
    on.salt = 1;
    app.sound.sparkle();
    particles.burst(fx, groundY(fx) - 20, 'spark', 24, ['#ffffff', '#bfe7ff'], { v: 150, up: 60, life: 1.4, s: 6 });
    // Each sprite gets its own target object, 70 above the ground.
    for (const creature of troupe.cr) if (creature.id === 'salt-sprite') creature.attract = { x: fx, y: groundY(fx) - 70, left: 5 };
  },
});

/** A lump of the ring spins and chimes. */
export const icechunk: MakeFeature = (scenery) => {
  // Takes the last layer that has chunks. pop works on the copy made by filter, so scenery.layers
  // stays whole. The place must have such a layer.
  const layer = scenery.layers.filter(({ chunks }) => chunks).pop()!;
  let last: (typeof layer.chunks & object)[number] | undefined;
  return {
    hit(sx, sy) {
      // The layer's own p is needed here, since the chunk positions are compared in that layer's
      // coordinates.
      const { x, y } = scenery.camera.toWorld(sx, sy, layer.p);
      // The margin of 14 keeps small lumps easy to touch: a size of 20 gives a reach of 40. Where
      // lumps overlap, the first in the list wins.
      last = layer.chunks!.find((chunk) => Math.hypot(chunk.x - x, chunk.y - y) < 1.3 * chunk.size + 14);
      return !!last;
    },
    tap() {
      last!.tapSpin = 6;
      scenery.app.sound.chime(1100 + 600 * r());
    },
  };
};

/** The dark ring hums, and light runs along it. */
export const ringband: MakeFeature = (scenery) => {
  const { style, camera, on, app } = scenery;
  // The style must contain a big dust band, as the cast leaves no room for a miss.
  const band = style.layers.find((layer) => layer.kind === 'dustband' && layer.big) as { p: number; y: number };
  return {
    moves: true,
    calms: 0.4,
    hit: (x, y) => Math.abs(camera.toWorld(x, y, band.p).y - band.y) < 60,
    tap(x, y) {
      // There is one ring at a time: a new touch replaces the running light and starts it at the
      // finger.
      scenery.ring = { x: camera.toWorld(x, y, band.p).x, born: scenery.t };
      on.ringband = 1;
      app.sound.tone({ wave: 'triangle', f: 110, dur: 1.6, vol: 0.12, vib: 3 });
      app.sound.chime(440);
    },
  };
};
