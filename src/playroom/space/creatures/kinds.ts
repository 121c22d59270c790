import type { CreatureKind } from '../land/creatures';
import type { Kind } from './creature';
import { bee } from './kinds/bee';
import { beetle } from './kinds/beetle';
import { bird } from './kinds/bird';
import { camel } from './kinds/camel';
import { crab } from './kinds/crab';
import { fish } from './kinds/fish';
import { fluff } from './kinds/fluff';
import { fox } from './kinds/fox';
import { gecko } from './kinds/gecko';
import { goat } from './kinds/goat';
import { hopper } from './kinds/hopper';
import { jelly } from './kinds/jelly';
import { mole } from './kinds/mole';
import { octopus } from './kinds/octopus';
import { penguin } from './kinds/penguin';
import { ray } from './kinds/ray';
import { roller } from './kinds/roller';
import { seal } from './kinds/seal';
import { snail } from './kinds/snail';
import { sprite } from './kinds/sprite';
import { squid } from './kinds/squid';
import { tortoise } from './kinds/tortoise';
import { turtle } from './kinds/turtle';
import { whale } from './kinds/whale';
import { worm } from './kinds/worm';

/** The bodies that creatures can have. Each knows how it looks, and how it answers a child. */
export const KIND_INFO: Readonly<Record<CreatureKind, Kind>> = {
  snail,
  hopper,
  gecko,
  mole,
  tortoise,
  crab,
  goat,
  jelly,
  whale,
  turtle,
  octopus,
  penguin,
  seal,
  camel,
  fox,
  beetle,
  roller,
  worm,
  fluff,
  sprite,
  fish,
  ray,
  bird,
  bee,
  squid,
};
