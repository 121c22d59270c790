/*
 * Gathers the plots into the one list from which choosePlot picks and which the tests walk
 * through. Each plot brings its own themes, cover, words and tellings, so nothing about it has to
 * be repeated here.
 */
import type { Plot } from './plot';
import { babyTalk } from './plots/babyTalk';
import { ballInTheGarden } from './plots/ballInTheGarden';
import { bowlOnTheWall } from './plots/bowlOnTheWall';
import { coconutBoat } from './plots/coconutBoat';
import { crowShop } from './plots/crowShop';
import { darkStairs } from './plots/darkStairs';
import { fireflyGuest } from './plots/fireflyGuest';
import { kiteForAKite } from './plots/kiteForAKite';
import { lastJalebi } from './plots/lastJalebi';
import { loudOuch } from './plots/loudOuch';
import { onePhoto } from './plots/onePhoto';
import { oneSentence } from './plots/oneSentence';
import { roofRocket } from './plots/roofRocket';
import { runawayPumpkin } from './plots/runawayPumpkin';
import { shortQuilt } from './plots/shortQuilt';
import { shySleep } from './plots/shySleep';
import { singingTap } from './plots/singingTap';
import { songInThePot } from './plots/songInThePot';
import { tenSteps } from './plots/tenSteps';
import { trainLunch } from './plots/trainLunch';
import { waitingElephant } from './plots/waitingElephant';
import { wetGuest } from './plots/wetGuest';
import { wobblyBicycle } from './plots/wobblyBicycle';

/**
 * A new plot needs its import and its place here before it can be chosen. Its place gives it no
 * preference, since all plots with the best score go into the draw, but a plot listed twice would
 * also stand there twice. Each theme that can be wished for needs plots here, and some must be
 * without 'bedtime', for ideas in which no word matches.
 */
export const plots: readonly Plot[] = [
  babyTalk,
  ballInTheGarden,
  bowlOnTheWall,
  coconutBoat,
  crowShop,
  darkStairs,
  fireflyGuest,
  kiteForAKite,
  lastJalebi,
  loudOuch,
  onePhoto,
  oneSentence,
  roofRocket,
  runawayPumpkin,
  shortQuilt,
  shySleep,
  singingTap,
  songInThePot,
  tenSteps,
  trainLunch,
  waitingElephant,
  wetGuest,
  wobblyBicycle,
];
