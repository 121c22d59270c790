/** Who hides where, and how the child finds them. */
import type { Posed } from '../rules/animal';
import { lineOf, type DiscoverySite } from '../rules/discovery';
import type { Kind } from '../rules/species';
import { engine } from './engine';
import { camera, placeOf, sites } from './jungle';
import { discovered, isHinglish } from './keeping';

const comesOut = 0.7;
/** Between the first rustle and somebody's face. */
const hesitates = 0.75;
/** These can't keep a secret, or are too tall for the grass: they come out as soon as the child is there. */
const bold = new Set<Kind>(['butterfly', 'fish', 'deer', 'elephant', 'giraffe']);

/**
 * The keys have to match what lineOf returns letter for letter, as `open` looks them up without a
 * fallback.
 */
const lines: Readonly<Record<string, string>> = {
  'The leaves are moving…': 'Patte hil rahe hain…',
  'Something stirred the water…': 'Paani mein kuch hila…',
  'Listen… a rustle in the grass': 'Suno… ghaas mein koi hai',
  'Where do these tracks lead?': 'Yeh nishaan kahaan jaate hain?',
};

export function createFinding() {
  /** The world's time at which each came out, and was disturbed. */
  const revealed = new Map<string, number>();
  const disturbed = new Map<string, number>();
  // Sites that were touched and wait for their animals to come out, each with the time when that
  // happens.
  const opening = new Map<string, { site: DiscoverySite; at: number }>();
  // Seconds, moved on by `step` alone. While nobody calls it, waiting sites and half-shown animals
  // stand still.
  let time = 0;

  // Animals of the village never hide.
  const isFound = (key: string) => key.startsWith('village:') || discovered.has(key);
  // The key is worked out once for each animal and kept as it was then. Being weak, the map lets
  // go of animals that nothing else holds.
  const keys = new WeakMap<Posed, string>();
  function keyOf(animal: Posed) {
    let key = keys.get(animal);
    if (!key) keys.set(animal, (key = engine.nDiscoveryKey(animal)));
    return key;
  }

  // A site is found only once: a second call ends at the first line, without a sound and without
  // starting the coming out again. A quiet one is still recorded.
  function nReveal({ key, primary }: DiscoverySite, loud = true) {
    if (isFound(key)) return;
    discovered.add(key);
    revealed.set(key, time);
    if (!loud) return;
    engine.nSound('found', { volume: 0.5 });
    engine.nSound(`animal:${primary.kind}`, { from: primary });
  }

  return {
    isFound,
    nFound: (animal: Posed) => isFound(keyOf(animal)),
    nReveal,
    /** From 0 while it hides to 1 when it has come out. */
    shownOf(animal: Posed) {
      const key = keyOf(animal);
      if (!isFound(key)) return 0;
      const since = revealed.get(key);
      // Found but without a time means it was known before this page's clock began, so it is fully
      // there. Otherwise 0.35 seconds after the reveal gives 0.5.
      return since === undefined ? 1 : Math.min(1, (time - since) / comesOut);
    },
    // The -9 stands for long ago: even at time 0 that makes 9 seconds, too many to count as
    // disturbed and enough for a full opening.
    momentOf: ({ key, primary }: DiscoverySite) => ({
      seed: primary.seed,
      disturbed: time - (disturbed.get(key) ?? -9) < 1.2,
      opening: isFound(key) ? Math.min(1, (time - (revealed.get(key) ?? -9)) / comesOut) : 0,
    }),
    open(site: DiscoverySite) {
      const kind = engine.nSiteKind(site);
      disturbed.set(site.key, time);
      engine.nSound(kind === 'ripples' ? 'splash' : 'rustle', { from: site.primary });
      // Every touch rustles, but only the first sets the clock; otherwise an impatient child would
      // push the moment further and further away.
      if (opening.has(site.key)) return;
      opening.set(site.key, { site, at: time + hesitates });
      const line = lineOf(site);
      engine.nSay(isHinglish ? lines[line]! : line);
      engine.nTravel(engine.nFitAnimals(site.animals, Math.max(camera.zoom, 0.62)), 1.1);
    },
    step(seconds: number) {
      time += seconds;
      for (const [key, { site, at }] of opening) {
        if (time < at) continue;
        opening.delete(key);
        engine.nReveal(site);
      }
    },
    /** Now and then somebody who hides gives a sign. */
    invite() {
      const near = sites.filter(({ key, primary }) => {
        if (isFound(key)) return false;
        const { x, y } = placeOf(primary);
        return x > 30 && x < camera.width - 30 && y > 60 && y < camera.height - 60;
      });
      for (const site of near) if (bold.has(site.primary.kind)) engine.nReveal(site, false);
      // Asked again, because the bold ones in `near` may have come out just now.
      const hidden = near.filter(({ key }) => !isFound(key));
      const one = hidden[Math.floor(hidden.length * Math.random())];
      // With nobody hidden, the index above finds undefined. Otherwise about three calls in ten
      // give a sign, which momentOf then reports for 1.2 seconds.
      if (!one || Math.random() > 0.3) return;
      disturbed.set(one.key, time);
      engine.nSound(engine.nSiteKind(one) === 'ripples' ? 'fish' : 'leaf', { from: one.primary, volume: 0.25 });
    },
  };
}

export type Finding = ReturnType<typeof createFinding>;
