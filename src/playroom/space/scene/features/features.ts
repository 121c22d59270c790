/*
 * Gathers the makers of all features in one table, looked up by the type in a feature's style.
 */
import type { FeatureStyle } from '../../land/styles';
import { clam } from './clam';
import { dustdevil } from './dustdevil';
import type { MakeFeature } from './feature';
import { floatrock, ice, icechunk, metal, pebbles, ringband, salt } from './groundThings';
import { echo, peak, sleepy, volcano } from './mountains';
import { oasis } from './oasis';
import { aurora, hexagon, sun, sunswap, swirl } from './skyThings';
import { storms } from './storms';

/**
 * The Record type makes the compiler demand an entry here for every type that FeatureStyle allows.
 */
export const FEATS: Record<FeatureStyle['type'], MakeFeature> = {
  sun, sunswap, volcano, sleepy, peak, pebbles, ice, clam, aurora, oasis, echo, dustdevil, salt, floatrock, metal, swirl, storms, hexagon, icechunk, ringband,
};
