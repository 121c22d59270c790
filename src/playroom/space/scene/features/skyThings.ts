import { flare } from '../scenery';
import { isInside, type MakeFeature } from './feature';

const near = ({ sun }: { sun?: { x: number; y: number; rx: number } }, times: number, more: number, x: number, y: number) =>
  !!sun && Math.hypot(x - sun.x, y - sun.y) < times * sun.rx + more;

/** Rings of light go out from it. */
export const sun: MakeFeature = (scenery) => ({
  hit: (x, y) => near(scenery, 1.4, 10, x, y),
  tap() {
    const { app, camera, particles, sun: disc } = scenery;
    flare(scenery, 0.5);
    app.sound.chime(700);
    // The rings stay around the sun while the child looks elsewhere.
    const p = 0.04;
    const at = camera.toWorld(disc!.x, disc!.y, p);
    for (let ring = 0; ring < 4; ring += 1) {
      particles.add({ k: 'bigring', ...at, p, life: -0.2 * ring, max: 1.4, s: (2.4 * disc!.rx) / camera.depthScale(p), col: '#fff3c4' });
    }
  },
});

/** Where a year lasts 84 of ours, a touch lets it set and rise. */
export const sunswap: MakeFeature = (scenery) => ({
  hit: (x, y) => near(scenery, 1.6, 16, x, y),
  tap() {
    scenery.nightT = scenery.nightT > 0.5 ? 0 : 1;
    scenery.app.sound.chime(scenery.nightT ? 500 : 900);
  },
});

/** Curtains of light. In the land of ice they wait for the night, and bring it. */
export const aurora: MakeFeature = (scenery) => {
  const bringsNight = scenery.env.id === 'antarctica';
  return {
    moves: true,
    calms: 0.2,
    hit: (x, y) => y < 0.42 * scenery.app.vh && !scenery.troupe.at(x, y),
    tap() {
      scenery.on.aurora = 1;
      if (bringsNight) scenery.nightT = 1;
      scenery.app.sound.chime(660);
      scenery.app.sound.chime(990);
    },
    update() {
      if (bringsNight && !scenery.on.aurora) scenery.nightT = 0;
    },
  };
};

/** A storm that whirls all the fish around it. */
export const swirl: MakeFeature = (scenery) => ({
  moves: true,
  calms: 0.25,
  hit: (x, y) => isInside(scenery.eye, x, y) && !scenery.troupe.at(x, y),
  tap() {
    scenery.on.swirl = 1;
    scenery.app.sound.gust();
    for (const creature of scenery.troupe.cr) if (creature.spec.move === 'orbit') creature.boost = 3;
  },
});

export const hexagon: MakeFeature = (scenery) => ({
  moves: true,
  calms: 0.25,
  hit: (x, y) => isInside(scenery.eye, x, y, 1.1) && !scenery.troupe.at(x, y),
  tap() {
    scenery.on.hexagon = 1;
    scenery.app.sound.sparkle();
  },
});
