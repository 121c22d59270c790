/** The playroom scene of one child. */
import * as v from 'valibot';
import { clamp } from '../../lib/clamp';
import { initialWonder, restoreWonder } from './wonder';

const between = (low: number, high: number) => v.pipe(v.number(), v.finite(), v.transform((value) => clamp(value, low, high)));

/** Exactly these, in this order, however they were kept. */
const placed = <Id extends string>(ids: readonly Id[]) =>
  v.pipe(
    v.array(v.looseObject({ id: v.optional(v.unknown()) })),
    v.length(ids.length),
    v.transform((all) => ids.map((id) => all.find((one) => one.id === id))),
    v.array(v.object({ id: v.picklist(ids), x: between(40, 440), y: between(140, 470) })),
  );

const snapshot = v.object({
  version: v.literal(1),
  wonder: v.pipe(v.optional(v.unknown()), v.transform(restoreWonder)),
  water: between(0, 1),
  cup: between(0, 1),
  gate: v.boolean(),
  muted: v.boolean(),
  toys: placed(['cup', 'boat', 'sponge']),
  blocks: placed(['b1', 'b2', 'b3', 'b4']),
  notes: v.pipe(v.array(v.unknown()), v.transform((notes) => notes.filter((note) => Number.isInteger(note) && (note as number) >= 0 && (note as number) <= 5).slice(-12) as number[])),
});

export type PlayroomSnapshot = v.InferOutput<typeof snapshot>;

export function parseSnapshot(value: unknown): PlayroomSnapshot | null {
  const parsed = v.safeParse(snapshot, value);
  return parsed.success ? parsed.output : null;
}

/** Of a child that has not played yet. Only a whole one is kept. */
export const firstSnapshot = (): PlayroomSnapshot => ({
  version: 1,
  wonder: initialWonder(),
  water: 0.4,
  cup: 0,
  gate: false,
  muted: false,
  toys: [{ id: 'cup', x: 110, y: 420 }, { id: 'boat', x: 240, y: 300 }, { id: 'sponge', x: 370, y: 420 }],
  blocks: [{ id: 'b1', x: 90, y: 460 }, { id: 'b2', x: 170, y: 460 }, { id: 'b3', x: 250, y: 460 }, { id: 'b4', x: 330, y: 460 }],
  notes: [],
});
