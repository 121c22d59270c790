/*
 * Gathers the courtyard's drawings under their ids and joins the motions that its animals, trees
 * and yard things use. The four-legged motions are shared by several animals and come in once
 * here. Spreading works by name, so a motion name repeated in a later set would replace the
 * earlier one for every drawing that uses it.
 */
import { fourLeggedMotions } from './animals/fourLegged';
import { birdMotions, duck, hen, parrot, pigeon } from './courtyard/birds';
import { cat } from './courtyard/cat';
import { cow, grazingMotions } from './courtyard/cow';
import { dog, dogMotions } from './courtyard/dog';
import { goat, goatMotions } from './courtyard/goat';
import { horse } from './courtyard/horse';
import { rabbit } from './courtyard/rabbit';
import { bees, handPump, mangoTree, tortoise, wateringCan, yardMotions } from './courtyard/yard';
import type { PlaceArt } from './placeArt';
import { treeMotions } from './tree';

export const courtyardArt: PlaceArt = {
  drawings: {
    'mango-tree': mangoTree,
    parrot,
    pigeon,
    bees,
    'hand-pump': handPump,
    cow,
    goat,
    horse,
    hen,
    duck,
    dog,
    cat,
    rabbit,
    tortoise,
    'watering-can': wateringCan,
  },
  motions: { ...fourLeggedMotions, ...dogMotions, ...grazingMotions, ...goatMotions, ...birdMotions, ...treeMotions, ...yardMotions },
};
