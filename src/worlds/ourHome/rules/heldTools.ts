/*
 * Finds what a running dryer or iron is held over and changes it once it has been held there long
 * enough. Switching on or off sets tool.on and then calls aim, which picks the nearest target in
 * reach and keeps its id in tool.aim. While that id stays the same, further calls leave the
 * running timer alone.
 */
import { contentsOf, itemNamed, type Home, type Item } from '../home';
import { isHeldTool, isOf } from '../kinds';
import { sparkle } from './effects';
import { scaleOfPerson } from './seating';

type Distance = (item: Item) => readonly [across: number, down: number];

function nearest(candidates: Item[], reach: readonly [number, number], distance: Distance) {
  return candidates
    .map((item) => ({ item, away: distance(item) }))
    .filter(({ away: [across, down] }) => Math.abs(across) <= reach[0] && Math.abs(down) <= reach[1])
    .sort((one, other) => Math.hypot(...one.away) - Math.hypot(...other.away))[0]?.item;
}

/** Whose hair the dryer's nozzle reaches, or which clothes lie under the iron. */
function targetOf(home: Home, tool: Item) {
  if (tool.kind === 'dryer') {
    const heads = home.items.filter((item) => isOf('people', item));
    // The nozzle is at (tool.x + 26, tool.y - 40), the head 103 above the feet at scale 1. With
    // the dryer 40 left of and 60 above such a person, that gives [14, -3], well within [69, 60].
    return nearest(heads, [69, 60], (person) => [person.x - tool.x - 26, person.y - 103 * scaleOfPerson(person) - tool.y + 40]);
  }
  if (tool.kind !== 'iron') return undefined;
  return nearest(contentsOf(home, 'ironboard').filter((item) => isOf('clothes', item)), [65, 51], ({ x, y }) => [x - tool.x, y - tool.y]);
}

const work = {
  dryer(home: Home, person: Item) {
    Object.assign(person, { hair: 'styled', soapy: false });
    sparkle(home, person);
  },
  iron(home: Home, clothes: Item) {
    Object.assign(clothes, { pressed: true, wrinkled: false, wet: false });
    sparkle(home, clothes);
    home.sound('iron', 0.57);
  },
};

/** Answers whether it works on something else than before. */
export function aim(home: Home, tool: Item) {
  const target = tool.on ? targetOf(home, tool) : undefined;
  if (target?.id === tool.aim) return false;
  const before = tool.aim && itemNamed(home, tool.aim);
  if (before) before.drying = false;
  tool.aim = target?.id;
  home.clock.cancel(`hold-${tool.id}`);
  if (!target) return true;
  if (tool.kind === 'dryer') target.drying = true;
  // The aim is compared again when the time is up, so a target that was left meanwhile stays as it
  // was.
  home.clock.later(`hold-${tool.id}`, tool.kind === 'dryer' ? 780 : 480, () => tool.aim === target.id && work[tool.kind as 'dryer' | 'iron'](home, target));
  return true;
}

export function switchOn(home: Home, tool: Item) {
  if (!isHeldTool(tool) || tool.on) return;
  tool.on = true;
  if (tool.kind === 'guitar') home.puff(tool.x, tool.y - 60, 'notes');
  if (tool.kind === 'iron') home.sound('iron', 0.45);
  aim(home, tool);
}

export function switchOff(home: Home, tool: Item) {
  if (!tool.on) return;
  // Must come before aim, which then finds no target, ends the drying and cancels the timer.
  tool.on = false;
  aim(home, tool);
}

export function switchAllOff(home: Home) {
  for (const item of home.items) switchOff(home, item);
}
