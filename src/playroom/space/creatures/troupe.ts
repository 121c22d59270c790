/** Who lives in a place: they wander about, and are glad to be greeted. */
import type { Surface } from '../../../lib/page/pathArt';
import type { App } from '../app';
import { CREATURES, type CreatureId, type CreatureSpec } from '../land/creatures';
import { speciesOf } from '../land/planets';
import type { Surroundings } from '../scene/surroundings';
import { drawCreature } from './drawCreature';

const CK = 1.28;

export interface Creature {
  id: CreatureId;
  spec: CreatureSpec;
  /** Which of those around the same home. */
  i: number;
  x: number;
  y: number;
  /** It lives on the ground. */
  ground: boolean;
  f: 1 | -1;
  /** Seconds since it was greeted; 0 otherwise. */
  react: number;
  /** Where it is going. */
  tx: number;
  /** Seconds for which it hurries. */
  boost: number;
  /** Something draws it there for so many seconds. */
  attract?: { x: number; y: number; left: number };
  /** Wind pushes it aside. */
  windX: number;
}

export function createTroupe(app: App, around: Surroundings) {
  const { env, particles } = around;
  const cr: Creature[] = env.creatures.flatMap(({ id, x, y }) => {
    const spec = CREATURES[id];
    return Array.from({ length: spec.n ?? 1 }, (_, i): Creature => {
      const at = x + 100 * (i - ((spec.n ?? 1) - 1) / 2);
      return { id, spec, i, x: at, y: y ?? around.groundY(at), ground: y === undefined, f: 1, react: 0, tx: at, boost: 0, windX: 0 };
    });
  });
  const species = speciesOf(env);

  return {
    cr,
    species,
    update(seconds: number) {
      for (const creature of cr) if (creature.react) creature.react = creature.react > 1.6 ? 0 : creature.react + seconds;
    },
    draw(surface: Surface) {
      for (const { spec, x, y, f, ground, react } of cr) {
        surface.save();
        surface.translate(x, y - (ground ? spec.size / 2 : 0) - 20 * Math.abs(Math.sin(6 * react)));
        surface.scale((spec.size * CK) / 40, (spec.size * CK) / 40);
        drawCreature(surface, spec, { t: around.t, f });
        surface.restore();
      }
    },
    /** Whom a finger touched in the window. */
    at: (x: number, y: number) =>
      cr.find((creature) => {
        const place = around.toScreen(creature.x, creature.y);
        return Math.hypot(place.x - x, place.y - y) < Math.max(30, creature.spec.size * around.scale);
      }),
    greet(creature: Creature) {
      creature.react = 0.001;
      app.sound.voice(creature.spec.voice);
      particles.burst(creature.x, creature.y - creature.spec.size, 'heart', 5, ['#f39a8f', '#f2c66d', '#ffffff'], { v: 90, up: 60 });
      if (!app.store.add(creature.id)) return;
      app.sound.found();
      const from = around.toScreen(creature.x, creature.y - creature.spec.size / 2);
      app.stickerFly(creature.id, from.x, from.y);
      if (species.every(app.store.has)) setTimeout(() => (app.sound.fanfare(), app.celebrateUI()), 2600);
    },
  };
}

export type Troupe = ReturnType<typeof createTroupe>;
