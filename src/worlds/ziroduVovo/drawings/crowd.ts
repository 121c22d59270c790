/*
 * Draws people and goods by two routes: drawItems takes whatever has no boat, in map coordinates,
 * and drawAboard takes one item relative to its ferry. Both send people through drawPersonItem,
 * which picks a look and asks greets whether to wave. Crates ashore also ask swingOf, so that they
 * move with a crane's hook.
 */
import type { MapView } from '../../../lib/page/mapView';
import type { Surface } from '../../../lib/page/pathArt';
import type { Point } from '../../../lib/page/touch';
import { hangs, hookAt } from '../rules/crane';
import { ferryAt, tramAt } from '../rules/ferry';
import { anim, state, type Harbor } from '../rules/harbor';
import { displayPosition, isPerson, type HarborItem } from '../rules/items';
import { drawFloating, drawItem } from './items';
import { drawPerson, kids, LOOKS } from './people';

/**
 * LOOKS holds the children first, then the grown-ups. With 10 looks and 3 kids, a pick of 12 gives
 * child 0 or grown-up 3 + 5 = 8.
 */
const grown = LOOKS.length - kids;
export const kidLook = (pick: number) => pick % kids;
export const grownLook = (pick: number) => kids + (pick % grown);

/** People wave to boats and trams that pass, and now and then to whoever looks at them. */
export function greets(harbor: Harbor, x: number, y: number) {
  const passes = (place: Point) => Math.abs(place.x - x) < 75 && Math.abs(place.y - y) < 115;
  const someonePasses = harbor.near.some((district) => {
    const { sailing, tram } = state(harbor, district);
    return (sailing && passes(ferryAt(harbor, district))) || (tram && passes(tramAt(harbor, district)));
  });
  // A wave lasts 1.1 of every 13 on the clock, and x shifts its start, so someone at x 100 begins
  // 1.3 earlier than at 0. Without Math.abs a far negative x would give a negative remainder,
  // which counts as waving.
  return someonePasses || (harbor.clock + Math.abs(x) * 0.013) % 13 < 1.1;
}

function drawPersonItem(surface: Surface, harbor: Harbor, item: HarborItem, at: Point) {
  const { id, kind, waveUntil = 0 } = item;
  // With this sum the first child that anyone meets wears jasmine in her hair.
  const pick = [...id].reduce((sum, letter) => sum + letter.charCodeAt(0), 5);
  // Greeting needs the place on the map, while `at` may be local: drawAboard passes 0, 0.
  const { x, y } = displayPosition(harbor, item);
  drawPerson(surface, at.x, at.y, kind === 'kid' ? kidLook(pick) : grownLook(pick), harbor.clock < waveUntil || greets(harbor, x, y), harbor.clock);
}

/** On a deck things look small; `x` and `y` are the ferry's. */
export function drawAboard(surface: Surface, harbor: Harbor, item: HarborItem, { x, y }: Point) {
  const place = displayPosition(harbor, item);
  surface.save();
  // The surface's origin must already be at the ferry. Moving before scaling keeps the distance on
  // deck at full size and shrinks only the figure.
  surface.translate(place.x - x, place.y - y + 5);
  surface.scale(0.73, 0.73);
  if (item.kind === 'box') drawItem(surface, 0, 0, 'box');
  else drawPersonItem(surface, harbor, item, { x: 0, y: 0 });
  surface.restore();
}

/** A crate on a hook swings with it. */
function swingOf(harbor: Harbor, { x, y }: HarborItem) {
  for (const district of harbor.near) {
    const hook = hookAt(harbor, district);
    // Nothing links a crate to its hook, so a matching position decides; 0.01 absorbs rounding.
    if (Math.abs(hook.x - x) < 0.01 && Math.abs(hook.y + hangs - y) < 0.01) return anim(harbor, district).swing.angle;
  }
  return 0;
}

/** What a child can carry, and whoever stands ashore. */
export function drawItems(surface: Surface, harbor: Harbor, items: readonly HarborItem[], bounds: ReturnType<MapView['bounds']>, held: string | undefined) {
  for (const item of items) {
    if (item.boat) continue;
    const place = displayPosition(harbor, item);
    if (place.x < bounds.left - 70 || place.x > bounds.right + 70 || place.y < bounds.top - 70 || place.y > bounds.bottom + 70) continue;
    const { x } = place;
    const y = place.y - (item.id === held ? 3 : 0);
    if (isPerson(item)) drawPersonItem(surface, harbor, item, { x, y });
    else if (item.kind === 'apple' || item.kind === 'mail') drawItem(surface, x, y, item.kind);
    else if (item.floating && !harbor.calm) drawFloating(surface, x, y, harbor.clock);
    else {
      // Whatever is left is drawn as a box, including a floating one while the harbour is calm.
      // The 52 matches drawHook.
      const swing = swingOf(harbor, item);
      drawItem(surface, x + swing * 52, y, 'box', 1, -swing);
    }
  }
}
