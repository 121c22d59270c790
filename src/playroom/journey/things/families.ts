/*
 * Gives each family name its behaviour, so that activateExplorer and stepExplorer can call tap,
 * always and step without knowing the family. Several names share one object, so what a single
 * thing remembers belongs in its body and not here.
 */
import { air } from './families/air';
import { animal } from './families/animal';
import { basket } from './families/basket';
import { cloth } from './families/cloth';
import { hinge } from './families/hinge';
import { loose, vehicle } from './families/loose';
import { magnet } from './families/magnet';
import { music } from './families/music';
import { plant } from './families/plant';
import { heap } from './families/sizes';
import { spring } from './families/spring';
import { runs, track, wound } from './families/turning';
import { vessel } from './families/vessel';
import { weather } from './families/weather';
import type { Family } from './family';
import type { FamilyName } from './familyRows';

/** A tap only turns these over; what that shows is their drawing's. */
const still: Family = {};

/**
 * The Record type demands an entry for every FamilyName, so a new name does not compile without
 * one.
 */
export const families: Readonly<Record<FamilyName, Family>> = {
  plant, air, spring, vessel, basket, weather, animal, cloth, magnet, vehicle, music, track,
  hinge, paint: still, zip: still,
  solid: loose, block: loose, float: loose,
  earth: heap, ice: heap,
  machine: runs, space: runs,
  tool: wound, light: wound, kitchen: wound,
};
