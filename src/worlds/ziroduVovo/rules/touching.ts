/*
 * Turns a tap into a change of the harbour's state and an answer in sparks and sound. tapThing
 * branches on the kind of thing touched; bridge, houses and watering have helpers here, while
 * crane, market, toys and carried items go to their own modules. Lasting choices are written with
 * edit, and passing motion such as wind, pump and ringing is set on anim, where updateBlock lets
 * it run down. tapGround answers a bare point instead of a thing.
 */
import type { Point } from '../../../lib/page/touch';
import { inRiver, type HarborDistrict, type House } from '../land/district';
import { HEIGHT } from '../land/lines';
import { tapItem } from './carrying';
import { craneAction } from './crane';
import { setDiscovery } from './discoveries';
import { puff } from './effects';
import { blocksBridge, ferryAt } from './ferry';
import { anim, edit, state, type Harbor } from './harbor';
import { tapMarket } from './market';
import { rideAt, signalOf, streetAt, type Touchable } from './touchables';
import { pressCrossing } from './updateStreet';

const gold = '#ffd76a';
const splash = '#d8f4ee';

/** Raised, the bridge sends its gull to the ferry; lowered, it calls it back. A ferry underneath keeps it up. */
export function moveBridge(harbor: Harbor, district: HarborDistrict, open: boolean) {
  // Asking for the position it already has ends here, so nothing sounds and a gull that was moved
  // by its own tap stays where it is.
  if (state(harbor, district).open === open) return;
  // Only lowering can be refused. The state then stays open, and the sparks and bell are the whole
  // answer.
  if (!open && blocksBridge(harbor, district)) {
    puff(harbor, district.bridge, 5, 'spark', '#ff9d7a');
    return harbor.senses.sound('bell');
  }
  edit(harbor, district, { open, gullOnBoat: open });
  puff(harbor, signalOf(district), 3, 'spark', gold);
  harbor.senses.sound('bridge');
}

function tapHouse(harbor: Harbor, district: HarborDistrict, house: House) {
  const now = state(harbor, district);
  const { senses } = harbor;
  if (house.kind === 'light') {
    edit(harbor, district, { lamp: !now.lamp });
    puff(harbor, { x: house.x, y: house.y - 100 }, 5, 'spark', gold);
    return senses.sound('bell');
  }
  if (house.kind === 'mill') {
    const motion = anim(harbor, district);
    // Three quick taps from still air give 1.8, 3.6 and then 4.8 instead of 5.4. updateBlock takes
    // away 0.27 a second, so the fullest wind is gone after about 18 seconds.
    motion.wind = Math.min(4.8, motion.wind + 1.8);
    puff(harbor, { x: house.x, y: house.y - 52 }, 4, 'butterfly', '#f6a04d');
    return senses.sound('wind');
  }
  const door = `door${house.slot}` as const;
  edit(harbor, district, { [door]: !now[door] });
  puff(harbor, house, 2, 'gull');
  senses.sound(house.kind === 'post' ? 'post' : 'tap');
}

function water(harbor: Harbor, district: HarborDistrict) {
  const { growth } = state(harbor, district);
  const { bed, pump } = district;
  anim(harbor, district).pump = 1;
  // Growth goes 0, 1, 2, 3 and then back to 1, so watering never returns a bed to 0.
  edit(harbor, district, { growth: growth < 3 ? growth + 1 : 1 });
  puff(harbor, { x: pump.x + 14, y: pump.y - 18 }, 11, 'drop', splash);
  puff(harbor, bed, 5, 'drop', splash);
  // This is the growth from before the watering, so the first one, at 0, brings no butterflies.
  if (growth) puff(harbor, bed, 3, 'butterfly', '#f2b632');
  harbor.senses.sound('water');
}

const rideSounds = { ducks: 'water', balloon: 'wind', kite: 'wind', roundabout: 'bell', chimes: 'bell' } as const;

/** What a tap does. Nothing is ever wrong. */
export function tapThing(harbor: Harbor, thing: Touchable) {
  const { district } = thing;
  const { senses } = harbor;
  const now = state(harbor, district);
  switch (thing.kind) {
    case 'boat':
      edit(harbor, district, { sailing: !now.sailing });
      puff(harbor, ferryAt(harbor, district), 2, 'ring');
      return senses.sound('boat');
    case 'bridge':
      return moveBridge(harbor, district, !now.open);
    case 'gull':
      edit(harbor, district, { gullOnBoat: !now.gullOnBoat });
      return senses.sound('wind');
    case 'tram':
      edit(harbor, district, { tram: !now.tram });
      return senses.sound('bell');
    case 'signal':
      puff(harbor, streetAt(district, 504), 2, 'ring');
      // pressCrossing returns the new wish to walk: 'cross' sounds when it is set, 'bridge' when
      // it is taken back.
      return senses.sound(pressCrossing(harbor, district) ? 'cross' : 'bridge');
    case 'streetBus': {
      edit(harbor, district, { bus: !now.bus });
      const front = streetAt(district, now.busX + 28 * now.busDir);
      puff(harbor, front, 2, 'spark', gold);
      return senses.sound('streetBus');
    }
    case 'house':
      return tapHouse(harbor, district, thing.house);
    case 'mailbox':
      edit(harbor, district, { mail: !now.mail });
      puff(harbor, { x: district.post.x + 48, y: district.post.y }, 1, 'letter');
      return senses.sound('post');
    case 'garden':
    case 'pump':
      return water(harbor, district);
    case 'buoy':
      anim(harbor, district).ringing = 1.25;
      puff(harbor, district.buoy, 2, 'ring');
      puff(harbor, district.buoy, 2, 'fish', '#f3a65a');
      return senses.sound('bell');
    case 'fair': {
      const { kind } = district.fair;
      edit(harbor, district, { fair: !now.fair });
      puff(harbor, rideAt(harbor, district), 4, kind === 'ducks' ? 'drop' : 'spark', kind === 'ducks' ? splash : gold);
      return senses.sound(rideSounds[kind]);
    }
    case 'sail':
      edit(harbor, district, { sail: !now.sail });
      return senses.sound('wind');
    case 'crane':
    case 'hook':
      craneAction(harbor, district);
      return;
    case 'marketTray':
      return tapMarket(harbor, district);
    case 'toy':
      // The next number is passed on without a look at the toy's settings: a toy with two of them
      // that stands at 1 hands over 2.
      return setDiscovery(harbor, district, thing.toy, now[`toy_${thing.toy.id}`] + 1);
    case 'item':
      return tapItem(harbor, thing.item);
  }
}

/** Open water and the picnic green answer, too. True when the child has played with them. */
export function tapGround(harbor: Harbor, at: Point) {
  if (inRiver(at)) {
    puff(harbor, at, 3, 'ring');
    puff(harbor, at, 1, 'fish', '#f3a65a');
    harbor.senses.sound('water');
    return true;
  }
  // Taking away whole HEIGHTs leaves a remainder that is not negative even where y is, which %
  // would not give. The green is the band from 614 to 706, both ends included.
  if (Math.abs(at.y - Math.floor(at.y / HEIGHT) * HEIGHT - 660) <= 46) {
    puff(harbor, at, 2, 'butterfly', '#f2b632');
    harbor.senses.sound('wind');
  }
  return false;
}

/** Things that build up with every tap. On all others a hasty second tap would only take back what the first one did. */
export function meansEveryTap(thing: Touchable | undefined) {
  if (!thing) return true;
  // Two settings work like a switch, so a hasty second tap does not count; from three on it does.
  if (thing.kind === 'toy') return thing.toy.settings > 2;
  if (thing.kind === 'house') return thing.house.kind === 'mill';
  return thing.kind === 'garden' || thing.kind === 'pump' || thing.kind === 'buoy';
}
