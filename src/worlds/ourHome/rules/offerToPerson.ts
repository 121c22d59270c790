/*
 * Settles what a person does with a thing that is given to them. Food goes straight to eat, and
 * other things are looked up by kind in a table of small actions, which change the person, often
 * lay the thing down beside them, and answer whether it was accepted.
 */
import type { Home, Item } from '../home';
import { isOf, type Kind } from '../kinds';
import { dress } from './dressing';
import { drink, eat, feedFrom, feedHoney, serve } from './eating';
import { settleBeside, sparkle } from './effects';
import { hug } from './hugging';
import { scaleOfPerson } from './seating';

type Offer = (home: Home, item: Item, person: Item) => boolean;

/** Where the mouth and the hair are. */
const puffAt = (home: Home, person: Item, height: number) => home.puff(person.x, person.y - height * scaleOfPerson(person), 'bubbles');

function brushTeeth(home: Home, brush: Item, person: Item) {
  // Without paste the brush is still accepted, but the teeth do not count as brushed. One load of
  // paste serves for one brushing.
  if (brush.paste) {
    person.brushed = true;
    brush.paste = false;
    puffAt(home, person, 88);
  }
  settleBeside(home, brush, person);
  home.sound('cloth', 0.49);
  return true;
}

function comb(home: Home, item: Item, person: Item) {
  person.hair = 'styled';
  settleBeside(home, item, person);
  sparkle(home, person);
  home.sound('cloth', 0.4);
  return true;
}

function wipeMouth(home: Home, napkin: Item, person: Item) {
  // Wiping the mouth takes away the mark that brushing has left.
  person.brushed = false;
  settleBeside(home, napkin, person);
  napkin.dirty = true;
  sparkle(home, person);
  home.sound('cloth', 0.46);
  return true;
}

function spoonFeed(home: Home, spoon: Item, person: Item) {
  // Must come first: if nothing was fed, the spoon stays clean and where it is.
  if (!feedFrom(home, spoon, person)) return false;
  settleBeside(home, spoon, person);
  spoon.dirty = true;
  return true;
}

function soap(home: Home, _soap: Item, person: Item) {
  person.soapy = true;
  puffAt(home, person, 120);
  home.sound('sink', 0.35);
  return true;
}

function wrap(home: Home, towel: Item, person: Item) {
  person.wrapped = true;
  // Styled hair keeps its style; just wet hair becomes towelled.
  if (person.hair === 'wet') person.hair = 'towelled';
  person.soapy = false;
  towel.wet = true;
  sparkle(home, person);
  home.puff(person.x, person.y - 60);
  return true;
}

/** Something to hug or to read. */
function hold(home: Home, item: Item, person: Item) {
  hug(home, person, item);
  if (item.kind === 'book') item.open = true;
  home.puff(person.x, person.y - 120 * scaleOfPerson(person), 'hearts');
  return true;
}

const offers: Partial<Record<Kind, Offer>> = {
  // dress wants the person before the clothes, the other way round from an offer.
  shirt: (home, clothes, person) => dress(home, person, clothes),
  pyjamas: (home, clothes, person) => dress(home, person, clothes),
  toothbrush: brushTeeth,
  comb,
  napkin: wipeMouth,
  spoon: spoonFeed,
  ladle: spoonFeed,
  plate: serve,
  cup: drink,
  honeyPot: feedHoney,
  soap,
  towel: wrap,
  bear: hold,
  book: hold,
};

export function offerToPerson(home: Home, item: Item, person: Item) {
  // A kind with no entry is refused, as is any offer that answers false.
  return isOf('food', item) ? eat(home, person, item) : (offers[item.kind]?.(home, item, person) ?? false);
}

