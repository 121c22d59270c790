/** Runs in a page: the creatures of Space World by themselves, filmed on plain ground. */
import type { App } from '../src/playroom/space/app';
import { creaturePortrait } from '../src/playroom/space/creatures/portrait';
import { createTroupe } from '../src/playroom/space/creatures/troupe';
import { CREATURES, type CreatureId } from '../src/playroom/space/land/creatures';
import { ALL_ENVS, PLANET } from '../src/playroom/space/land/planets';
import { SCENE_STYLE } from '../src/playroom/space/land/styles';
import { createParticles } from '../src/playroom/space/scene/particles';
import type { Surroundings } from '../src/playroom/space/scene/surroundings';

export const cell = 128;
const idle = 6;
const answering = 14;
/**
 * One column for the portraits, 6 for idling and 14 for the answer: 21 columns, a strip 2688
 * pixels wide.
 */
export const columns = 1 + idle + answering;

/** Both portraits, then a while by itself, then its whole answer to a greeting. */
export function filmCreature(id: CreatureId) {
  // The id must belong to a creature that some surroundings list; the assertions here and below
  // rely on it.
  const env = ALL_ENVS.find(({ creatures }) => creatures.some((home) => home.id === id))!;
  const home = env.creatures.find((one) => one.id === id)!;
  const ground = 480;
  const particles = createParticles(() => ground);
  let clock = 0;
  const around: Surroundings = {
    env: { ...env, creatures: [home] },
    style: SCENE_STYLE[env.id]!,
    // A getter, so that whoever holds `around` reads the clock as it stands now and not the 0 it
    // began with.
    get t() {
      return clock;
    },
    g: SCENE_STYLE[env.id]!.gravity ?? PLANET[env.planet]!.g,
    scale: 1,
    groundY: () => ground,
    slope: () => 0,
    // World and screen coordinates are the same here; `shoot` does the moving and scaling on the
    // canvas instead.
    toScreen: (x, y) => ({ x, y }),
    seen: () => ({ left: -1e4, right: 1e4, top: 0 }),
    sky: 0,
    particles,
    hexGlow: 0,
  };
  // Whatever property is asked for, the answer is a function that does nothing, so any sound can
  // be called by name without being played.
  const silent = new Proxy({}, { get: () => () => {} });
  const troupe = createTroupe({ sound: silent, store: { has: () => true, add: () => false } } as unknown as App, around);
  const creature = troupe.cr[0]!;

  const image = document.createElement('canvas');
  image.width = columns * cell;
  image.height = cell;
  const surface = image.getContext('2d')!;
  surface.fillStyle = SCENE_STYLE[env.id]!.sky[1]!;
  surface.fillRect(0, 0, image.width, cell);
  // Both portraits fit into the first column: 72 pixels, then 46 from x = 76, ending at 122 of
  // 128.
  surface.drawImage(creaturePortrait(CREATURES[id], 72, true), 0, 0, 72, 72);
  surface.drawImage(creaturePortrait(CREATURES[id], 46, false, '#3d4a63'), 76, 6, 46, 46);

  function live(seconds: number) {
    // Time passes in steps of a sixtieth of a second, with clock, troupe and particles moving
    // together. A remainder shorter than a step still takes a whole one.
    for (let left = seconds; left > 0; left -= 1 / 60) {
      clock += 1 / 60;
      troupe.update(1 / 60);
      particles.update(1 / 60);
    }
  }
  // Draws the present moment into one column without advancing time. The clip keeps particles and
  // ground out of the neighbours and leaves 2 pixels between frames.
  function shoot(column: number) {
    surface.save();
    surface.beginPath();
    surface.rect(column * cell, 0, cell - 2, cell);
    surface.clip();
    surface.translate((column + 0.5) * cell, 0.5 * cell);
    // The creature's size fills 0.6 of the cell, about 77 pixels: a size of 96 is scaled by 0.8.
    const scale = (0.6 * cell) / creature.sz;
    surface.scale(scale, scale);
    // A ground creature's `y` is taken as its feet, so the view centres half its size higher. It
    // follows a jump but, through `min`, doesn't sink below the ground.
    surface.translate(-creature.x, -(creature.ground ? Math.min(creature.y, ground) - 0.5 * creature.sz : creature.y));
    surface.fillStyle = SCENE_STYLE[env.id]!.ground?.colors[0] ?? '#0000';
    surface.fillRect(creature.x - 1e3, ground, 2e3, 1e3);
    troupe.draw(surface);
    particles.draw(surface, () => {}, { range: () => [-1e4, 1e4] });
    surface.restore();
  }
  live(4);
  for (let frame = 1; frame <= idle; frame += 1) {
    shoot(frame);
    live(0.1);
  }
  troupe.greet(creature);
  for (let frame = 1; frame <= answering; frame += 1) {
    // Time runs before each shot here, unlike in the idle frames, so the last picture falls at the
    // end of the answer. With a `reactMax` of 2.8, the shots are 0.2 seconds apart.
    live(creature.reactMax / answering);
    shoot(idle + frame);
  }
  return image.toDataURL();
}
