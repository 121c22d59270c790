/** A room as it is kept, and as it comes back: also when it was kept by an older edition of the garden. */
import type { BodyTuple, JourneyChunkRecord } from '../../saves/journeyState';
import { explorerSpec } from '../things/catalogue';
import { decorateExplorerBody, isRooted } from '../things/explorer';
import { jBody, markTouched, mostBodies, swapRamp, type JourneyBody, type JourneyChunk } from './chunk';

/**
 * Written into every captured record and compared in migrate. Bodies that older records must gain
 * need a higher number here and a matching step there.
 */
export const catalogVersion = 5;

/**
 * The arrays are copied so that later steps of the room do not alter the record. A body's y is
 * kept relative to chunk.y, which bodiesOf adds again; its x already counts from the room's left
 * edge.
 */
export function jCapture(chunk: JourneyChunk): JourneyChunkRecord {
  const { key, index, cloudX, pump, light, lava, lavaReady, homeStock, pocketOpen, railTilt, grass, open, growth, bodies } = chunk;
  return {
    catalogVersion, key: key!, index, cloudX, pump, light, lava, lavaReady, homeStock, pocketOpen, railTilt,
    grass: [...grass], open: [...open], growth: [...growth],
    bodies: bodies
      .filter(({ kind }) => kind !== 'bubble')
      .slice(0, mostBodies)
      .map((body) => [
        body.kind, round(body.x), round(body.y - chunk.y), body.color, body.anchored, body.catalogId ?? null, body.catalogState?.map(round) ?? null, round(body.angle), body.role ?? [],
      ] as unknown as BodyTuple),
  };
}

/**
 * Keeps three decimals: 12.34567 becomes 12.346.
 */
const round = (value: number) => Math.round(value * 1000) / 1000;

/**
 * Ids are made anew from the room's key and the place in the record, so a body's earlier id does
 * not survive a visit.
 */
function bodiesOf(chunk: JourneyChunk, record: JourneyChunkRecord) {
  return record.bodies.map(([kind, x, y, color, anchored, thing, state, angle, role], n): JourneyBody => {
    const body = jBody(`${chunk.key}r${n}`, kind, x, chunk.y + y, color);
    if (thing && explorerSpec(thing)) decorateExplorerBody(body, thing, state);
    if (role === 'mower') Object.assign(body, { role, r: 36, mass: 3 });
    // Comes last because decorateExplorerBody sets anchored by itself, and the kept value must
    // win.
    return Object.assign(body, { anchored, angle });
  });
}

/** What older editions did not have yet comes back from the room as it was built. */
function migrate(chunk: JourneyChunk, built: readonly JourneyBody[], version: number) {
  let changed = false;
  // Compares catalogue numbers only and looks at the growing list, so two built bodies with one
  // number come back once.
  const has = ({ catalogId }: JourneyBody) => chunk.bodies.some((body) => body.catalogId === catalogId);
  const bringBack = (wanted: (body: JourneyBody) => boolean) => {
    for (const body of built) if (wanted(body) && !has(body) && chunk.bodies.length < mostBodies) chunk.bodies.push(body);
    // Set even when nothing was added, so the room is marked and its next capture carries the
    // current number.
    changed = true;
  };
  if (chunk.catalogZone && !version) {
    // Built bodies come first, so the limit cuts kept ones from the end.
    chunk.bodies = [...built, ...chunk.bodies].slice(0, mostBodies);
    changed = true;
  }
  if (version < 2) {
    bringBack(({ id }) => id.includes('helper'));
    // Replaces the kept anchoring of such old records by what the catalogue says.
    for (const body of chunk.bodies) if (body.catalogId) body.anchored = isRooted(body.catalogId);
  }
  if (version < 4 && chunk.type === 2 && !chunk.catalogZone && !chunk.bodies.some(({ role }) => role)) {
    const mower = built.find(({ role }) => role);
    if (mower && chunk.bodies.length < mostBodies) chunk.bodies.push(mower);
    changed = true;
  }
  // In the volcano room any missing built body may return, elsewhere only partners.
  if (version < 5) bringBack(({ id }) => chunk.discovery === 'volcano' || id.includes('partner'));
  if (version < 3 && chunk.discovery) bringBack(({ catalogId }) => !!catalogId);
  if (changed) markTouched(chunk);
}

/** Answers whether the room is as it was kept. One that the child has changed already stays as it is. */
export function jApplyChunk(chunk: JourneyChunk, record: JourneyChunkRecord | null | undefined) {
  if (!record || chunk.touched) return false;
  const { cloudX, pump, light, lava, lavaReady, homeStock, pocketOpen, railTilt, grass, open, growth } = record;
  // Must be read before the assignment below overwrites railTilt and open.
  const wasTilted = isTilted(chunk);
  Object.assign(chunk, { cloudX, pump, light, lava, lavaReady, homeStock, pocketOpen, railTilt, grass: [...grass], open: [...open], growth: [...growth] });
  const built = chunk.bodies;
  chunk.bodies = bodiesOf(chunk, record);
  // A number above the current one counts as 0, so with 5 as the current one a record marked 7
  // goes through all the steps that fit its room.
  migrate(chunk, built, record.catalogVersion > catalogVersion ? 0 : record.catalogVersion);
  // The record holds the flags behind the tilt but no rails, so these are brought in line here,
  // and only if the tilt differs from the built room's.
  if (isTilted(chunk) !== wasTilted) swapRamp(chunk);
  return true;
}

/**
 * Type 2 tilts by railTilt, types 0 and 4 by open[2]; other rooms and catalogue zones never count
 * as tilted.
 */
const isTilted = ({ type, catalogZone, railTilt, open }: JourneyChunk) => !catalogZone && (type === 2 ? railTilt : (type === 0 || type === 4) && open[2]);
