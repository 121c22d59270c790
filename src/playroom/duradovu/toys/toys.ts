import type { GlowIsland } from '../../../content/explorerWorlds';
import type { MakeToy } from '../stage';
import { cometBell } from './comet/cometBell';
import { orbitMoons } from './comet/orbitMoons';
import { starMagnet } from './comet/starMagnet';
import { starPictures } from './comet/starPictures';
import { bubbleWand } from './frog/bubbleWand';
import { frogChoir } from './frog/frogChoir';
import { frogWings } from './frog/frogWings';
import { lilyPads } from './frog/lilyPads';
import { fluffWind } from './moon/fluffWind';
import { lightSeed } from './moon/lightSeed';
import { moonSwing } from './moon/moonSwing';
import { skyLantern } from './moon/skyLantern';
import { fireflyJar } from './pin/fireflyJar';
import { mushroomDrums } from './pin/mushroomDrums';
import { peepLantern } from './pin/peepLantern';
import { prickleGarden } from './pin/prickleGarden';
import { hungryBerry } from './ribbon/hungryBerry';
import { kiteWind } from './ribbon/kiteWind';
import { lanternGarland } from './ribbon/lanternGarland';
import { singingRibbon } from './ribbon/singingRibbon';
import { elephantPuppet } from './shadow/elephantPuppet';
import { peacockPuppet } from './shadow/peacockPuppet';
import { sceneCurtain } from './shadow/sceneCurtain';
import { shadowLamp } from './shadow/shadowLamp';

/** In the order of their pictures. */
export const TOYS: Readonly<Record<GlowIsland, readonly MakeToy[]>> = {
  moon: [moonSwing, lightSeed, fluffWind, skyLantern],
  ribbon: [singingRibbon, hungryBerry, lanternGarland, kiteWind],
  frog: [lilyPads, bubbleWand, frogWings, frogChoir],
  pin: [mushroomDrums, prickleGarden, fireflyJar, peepLantern],
  comet: [cometBell, starMagnet, orbitMoons, starPictures],
  shadow: [sceneCurtain, elephantPuppet, peacockPuppet, shadowLamp],
};
