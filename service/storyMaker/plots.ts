import type { Plot } from './plot';
import { babyTalk } from './plots/babyTalk';
import { ballInTheGarden } from './plots/ballInTheGarden';
import { bowlOnTheWall } from './plots/bowlOnTheWall';
import { crowShop } from './plots/crowShop';
import { darkStairs } from './plots/darkStairs';
import { fireflyGuest } from './plots/fireflyGuest';
import { kiteForAKite } from './plots/kiteForAKite';
import { lastJalebi } from './plots/lastJalebi';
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

export const plots: readonly Plot[] = [
  babyTalk,
  ballInTheGarden,
  bowlOnTheWall,
  crowShop,
  darkStairs,
  fireflyGuest,
  kiteForAKite,
  lastJalebi,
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
];
