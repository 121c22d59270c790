/** The playroom scene of one child. */
import * as v from 'valibot';
import { clamp } from '../../lib/clamp';
import { restoreWonder } from './wonder';

/**
 * A number out of range is pulled in, so a water of 3 becomes 1, but anything that is not a finite
 * number refuses the whole snapshot.
 */
const between = (low: number, high: number) => v.pipe(v.number(), v.finite(), v.transform((value) => clamp(value, low, high)));

/** Exactly these, in this order, however they were kept. */
const placed = <Id extends string>(ids: readonly Id[]) =>
  v.pipe(
    v.array(v.looseObject({ id: v.optional(v.unknown()) })),
    v.length(ids.length),
    v.transform((all) => ids.map((id) => all.find((one) => one.id === id))),
    v.array(v.object({ id: v.picklist(ids), x: between(40, 440), y: between(140, 470) })),
  );

/**
 * Lenient in two places: notes outside 0 to 5 are dropped and the last twelve kept, and wonder may
 * be anything, even absent, as restoreWonder rebuilds it. Any other part that is missing or of the
 * wrong type refuses the scene.
 */
const snapshot = v.pipe(
  v.object({
    version: v.literal(1),
    wonder: v.optional(v.unknown()),
    water: between(0, 1),
    cup: between(0, 1),
    gate: v.boolean(),
    muted: v.boolean(),
    toys: placed(['cup', 'boat', 'sponge']),
    blocks: placed(['b1', 'b2', 'b3', 'b4']),
    notes: v.pipe(v.array(v.unknown()), v.transform((notes) => notes.filter((note) => Number.isInteger(note) && (note as number) >= 0 && (note as number) <= 5).slice(-12) as number[])),
  }),
  v.transform(({ wonder, ...scene }) => ({ ...scene, wonder: restoreWonder(wonder) })),
);

export type PlayroomSnapshot = v.InferOutput<typeof snapshot>;

/**
 * Null means that no usable scene was kept; savePlayroom then writes the new scene whole instead
 * of merging it.
 */
export function parseSnapshot(value: unknown): PlayroomSnapshot | null {
  const parsed = v.safeParse(snapshot, value);
  return parsed.success ? parsed.output : null;
}
