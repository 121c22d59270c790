/*
 * Joins every landmark kind to the object that draws it and answers its taps.
 */
import type { LandmarkKind } from '../rules/landmark';
import { amber } from './amber';
import { echo } from './echo';
import { foodSource } from './foodSource';
import { ford } from './ford';
import { fossil } from './fossil';
import { log } from './log';
import { mud } from './mud';
import { nest } from './nest';
import { nurseryFern } from './nurseryFern';
import { rain } from './rain';
import { reeds } from './reeds';
import { cavern, volcano } from './ridge';
import { riverStone } from './riverStone';
import { shake } from './shake';
import { shoal } from './shoal';
import { spring } from './spring';
import type { Ways } from './ways';

/**
 * The Record type makes a kind without an entry a compile error. The keys must match LandmarkKind,
 * which is why foodSource stands under food and shoal under fish.
 */
export const LANDMARKS: Readonly<Record<LandmarkKind, Ways>> = {
  nurseryFern, riverStone, volcano, cavern, amber, food: foodSource, nest, fossil, log, spring, ford, rain, echo, mud, reeds, fish: shoal, shake,
};
