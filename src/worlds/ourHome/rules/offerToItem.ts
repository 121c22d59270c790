/*
 * Decides what happens when one item is let go on another, and answers whether anything came of
 * it. offerToItem first looks up the thing in hand in tools, then the thing under it in takers,
 * and each entry hands the work to the rules for cooking, eating, laundry or pets. A false answer
 * means that the offer was refused.
 */
import { contentsOf, itemNamed, type Home, type Item } from '../home';
import { isOf, type Kind } from '../kinds';
import { fillBowl, fillColander, flip, pourMilk, scoopBreakfast, scoopWarm } from './breakfast';
import { offerToPan, putInVessel } from './cooking';
import { offerToPlate, serve } from './eating';
import { settleBeside, sparkle } from './effects';
import { pegOn, restIron } from './laundry';
import { feedPet, fetch, react } from './pets';
import { dryDish, soapSponge, spongeDish } from './washingUp';

type Offer = (home: Home, item: Item, target: Item) => boolean;

const isPan = ({ kind }: Item) => kind === 'pan' || kind === 'pot';

/** What lies in the pan or the bowl stands for it. */
function holderOf(home: Home, target: Item) {
  const holder = target.in && itemNamed(home, target.in);
  return holder || undefined;
}

const tools: Partial<Record<Kind, Offer>> = {
  teaTowel: dryDish,
  ladle(home, ladle, target) {
    // The target itself comes first, then what it lies in, so a ladle held to a tomato in the pan
    // scoops from the pan.
    const vessel = [target, holderOf(home, target)].find((one) => one && isPan(one));
    if (vessel) return scoopWarm(home, ladle, vessel);
    const food = contentsOf(home, ladle.id)[0];
    // offerToPlate comes last in this condition because it already moves the food; a wrong target
    // or an empty ladle must be ruled out before.
    if (target.kind !== 'plate' || !food || !offerToPlate(home, food, target)) return false;
    settleBeside(home, ladle, target);
    return true;
  },
  toothpaste(home, paste, target) {
    if (target.kind !== 'toothbrush') return false;
    target.paste = true;
    settleBeside(home, paste, target);
    home.sound('cloth', 0.34);
    return true;
  },
  dishSoap: (home, bottle, target) => target.kind === 'sponge' && soapSponge(home, bottle, target),
  sponge: spongeDish,
  spatula: (home, spatula, target) => isPan(target) && flip(home, spatula, target),
  peg: (home, peg, target) => isOf('clothes', target) && pegOn(home, peg, target),
  iron: (home, iron, target) => isOf('clothes', target) && restIron(home, iron, target),
  jug(home, _jug, target) {
    if (target.kind !== 'cup' && target.kind !== 'bowl') return false;
    target.full = true;
    sparkle(home, target);
    home.sound('pour', 0.64);
    return true;
  },
};

function offerToBreakfast(home: Home, item: Item, bowl: Item) {
  if (item.kind === 'milk') return pourMilk(home, item, bowl);
  return item.kind === 'spoon' ? scoopBreakfast(home, item, bowl) : fillBowl(home, item, bowl);
}

function offerToDog(home: Home, item: Item, dog: Item) {
  // The ball counts as taken whatever comes of the fetching.
  if (item.kind === 'ball') fetch(home, dog, item);
  else if (item.kind === 'bowl' && item.full) {
    // An empty bowl does not get here but is offered like any other thing.
    item.full = false;
    react(home, dog);
    home.sound('pour', 0.4);
  } else return offerToPet(home, item, dog);
  return true;
}

const offerToPet: Offer = (home, item, pet) => (item.kind === 'plate' ? serve(home, item, pet) : feedPet(home, pet, item));

function offerToJar(home: Home, item: Item, jar: Item) {
  // One food per jar: after an apple, an egg is refused.
  if (!isOf('food', item) || contentsOf(home, jar.id).length) return false;
  jar.open = true;
  putInVessel(home, item, jar);
  home.sound('glass', 0.5);
  return true;
}

const takers: Partial<Record<Kind, Offer>> = {
  colander: fillColander,
  breakfastBowl: offerToBreakfast,
  dog: offerToDog,
  mouse: offerToPet,
  plate: offerToPlate,
  jar: offerToJar,
  pan: offerToPan,
  pot: offerToPan,
};

/** First what the thing in hand does to others, then what the other one takes. */
export function offerToItem(home: Home, item: Item, target: Item) {
  const holder = holderOf(home, target);
  // Just milk and spoon are passed on to the bowl; other things meet the food that lies in it.
  const isForBowl = holder?.kind === 'breakfastBowl' && (item.kind === 'milk' || item.kind === 'spoon');
  const taker = isForBowl ? holder : target;
  // A tool that refuses still leaves the target its chance: a spatula does nothing to a plate
  // itself, so the plate is asked next.
  return tools[item.kind]?.(home, item, taker) || takers[taker.kind]?.(home, item, taker) || false;
}
