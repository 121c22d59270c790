/*
 * Turns the saved state of a district into places on the map for the ferry, its load, the tram,
 * the gull and the dinghy. State holds distances from the district's west edge, so district.x is
 * added, and the height comes from the river or track line. Nothing is changed here. loadPlace,
 * gullAt and blocksBridge build on ferryAt, so a change there moves them too.
 */
import type { Point } from '../../../lib/page/touch';
import type { HarborDistrict } from '../land/district';
import { riverCentre, trackLine } from '../land/lines';
import { anim, state, type Harbor } from './harbor';
import type { HarborItem } from './items';

/** How far from its district's west edge the ferry may go. */
export const ferrySpan = { least: 46, most: 792 } as const;
/** The bridge stays up while the ferry is this near. */
const underBridge = 62;

export function ferryAt(harbor: Harbor, district: HarborDistrict): Point {
  const x = district.x + state(harbor, district).boatX;
  return { x, y: district.y + riverCentre(x, district.row) + 12 };
}

/** Crates stand astern, people ahead. */
export function loadPlace(harbor: Harbor, district: HarborDistrict, kind: HarborItem['kind']): Point {
  const { x, y } = ferryAt(harbor, district);
  const ahead = 29 * state(harbor, district).dir;
  return { x: kind === 'box' ? x - ahead : x + ahead, y: y - 11 };
}

/**
 * One place for a crate and one for everything else: a crate and a child can share the ferry, two
 * children cannot.
 */
export const isPlaceFree = ({ items }: Harbor, district: HarborDistrict, kind: HarborItem['kind']) =>
  ![...items.values()].some((item) => item.boat === district.key && (item.kind === 'box') === (kind === 'box'));

/**
 * Strictly nearer than 62, so a ferry halted 61 from the bridge still holds it up.
 */
export const blocksBridge = (harbor: Harbor, district: HarborDistrict) => Math.abs(ferryAt(harbor, district).x - district.bridge.x) < underBridge;

export function tramAt(harbor: Harbor, district: HarborDistrict): Point {
  const x = district.x + state(harbor, district).railX;
  return { x, y: district.y + trackLine(x, district.row) - 1 };
}

/** From the bridge's tower to the mast of the ferry, in an arc. */
export function gullAt(harbor: Harbor, district: HarborDistrict): Point {
  const { bridge } = district;
  const { gull } = anim(harbor, district);
  const ferry = ferryAt(harbor, district);
  const tower = { x: bridge.x - 29, y: bridge.y - bridge.half - 20 };
  // At gull 0 this is the tower, at 1 the mast, 36 above the ferry; halfway the arc adds another
  // 41 of height.
  return {
    x: tower.x + (ferry.x - tower.x) * gull,
    y: tower.y + (ferry.y - 36 - tower.y) * gull - 41 * Math.sin(Math.PI * gull),
  };
}

export function dinghyAt(harbor: Harbor, district: HarborDistrict): Point {
  const x = district.x + 649 + 4 * Math.sin(harbor.clock * 0.4) + anim(harbor, district).dinghy;
  return { x, y: district.y + riverCentre(x, district.row) + 22 };
}
