/*
 * Ties the reef's names to their drawing functions and merges both motion tables into one. In such
 * a spread a later table silently replaces an equal key, so motion names must differ.
 */
import type { PlaceArt } from './placeArt';
import { angelfish, clownfish, dolphin, fishMotions, puffer, shark, whale } from './reef/fish';
import { floorMotions, hermitCrab, jellyfish, kelp, manta, octopus, reefCoral, seahorse, seaStar, submarine } from './reef/floor';

export const reefArt: PlaceArt = {
  drawings: {
    jelly: jellyfish,
    manta,
    dolphin,
    whale,
    sub: submarine,
    clownfish,
    angelfish,
    seahorse,
    octopus,
    shark,
    puffer,
    starfish: seaStar,
    coral: reefCoral,
    kelp,
    hermit: hermitCrab,
  },
  motions: { ...fishMotions, ...floorMotions },
};
