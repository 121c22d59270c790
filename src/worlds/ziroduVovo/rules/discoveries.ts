/*
 * Changes the settings of the harbour's small toys and animates them. The setting itself lives in
 * the district's state and jumps at once; the animation keeps a shown value that follows it, and a
 * pulse that fades. Taps and drags both end in setDiscovery, where an unchanged setting does
 * nothing.
 */
import { clamp } from '../../../lib/clamp';
import type { Point } from '../../../lib/page/touch';
import { isFirst, type HarborDistrict } from '../land/district';
import { organTone } from '../sounds';
import { puff } from './effects';
import { anim, edit, state, type Harbor } from './harbor';
import { harborDiscoveries, type HarborToy } from './toys';

export function setDiscovery(harbor: Harbor, district: HarborDistrict, toy: HarborToy, wanted: number) {
  // Counting on past the last setting starts over: with three settings, 3 becomes 0.
  const setting = wanted % toy.settings;
  const field = `toy_${toy.id}` as const;
  const before = state(harbor, district)[field];
  if (setting === before) return;
  // A toy still in motion goes on from where it is shown, so it doesn't jump when changed again.
  anim(harbor, district).toys[toy.id] = { shown: anim(harbor, district).toys[toy.id]?.shown ?? before, pulse: 1 };
  edit(harbor, district, { [field]: setting });
  harbor.senses.sound(toy.sound);
  if (toy.id === 'organ') harbor.senses.tone(organTone(setting));
  const { x, y } = toy;
  if (toy.id === 'feeder' && setting) puff(harbor, { x, y: y - 18 }, 2, 'spark', '#ffd76a');
  // Where the fish and the swimmer are.
  if (toy.id === 'reel') puff(harbor, { x: x - 19, y: y - 10 }, 1, 'ring');
  if (toy.id === 'rescue') puff(harbor, { x: x - 14, y: y + 5 }, 1, 'ring');
}

/** A short pull is one setting, a long one reaches the end. */
export function slideTo(toy: HarborToy, began: number, from: Point, to: Point) {
  const pull = { right: to.x - from.x, down: to.y - from.y, up: from.y - to.y }[toy.axis];
  if (Math.abs(pull) < 10) return undefined;
  // A pull of 12 gives one step, and one of 50 gives round(2.38) = 2.
  const steps = Math.sign(pull) * Math.max(1, Math.round(Math.abs(pull) / 21));
  return clamp(began + steps, 0, toy.settings - 1);
}

export function updateDiscoveries(harbor: Harbor, district: HarborDistrict, seconds: number) {
  if (!isFirst(district)) return;
  const { toys } = anim(harbor, district);
  const now = state(harbor, district);
  for (const { id } of harborDiscoveries) {
    const toy = toys[id];
    if (!toy) continue;
    const setting = now[`toy_${id}`];
    // The limit of 1 keeps a long step from shooting past the setting.
    toy.shown += (setting - toy.shown) * (harbor.calm ? 1 : Math.min(1, 5.5 * seconds));
    toy.pulse = Math.max(0, toy.pulse - 1.1 * seconds);
  }
}
