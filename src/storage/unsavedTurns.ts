/** Finished activities that the service has not confirmed yet. They outlive their screen, the app and a sign-out. */
import * as v from 'valibot';
import { createOwnedStore } from './ownedStore';
import { assertFamily } from './scope';

const results = v.record(v.string(), v.pipe(v.array(v.unknown()), v.maxLength(16)));
type Results = v.InferOutput<typeof results>;

/** Null for the record of a newer version of the app, which will know what to do with it. */
function read(text: string | null): Results | null {
  let record: unknown;
  try {
    record = JSON.parse(text ?? '{}');
  } catch {
    // Nothing that a family could mend is lost with an unreadable text.
    return {};
  }
  const known = v.safeParse(results, record);
  return known.success ? known.output : null;
}

const store = createOwnedStore({
  databaseFile: 'tembari-unsaved-turns.db',
  prefix: 'tembari.unsaved-turns.v1:',
  ownerChanged: 'Your parent account changed. Reopen the activity to continue.',
});

function change(owner: string, child: string, next: (kept: Results) => Results) {
  assertFamily(owner, child);
  return store.update([owner, child], (text) => {
    const kept = read(text);
    return kept ? JSON.stringify(next(kept)) : text!;
  });
}

export const keepUnsavedTurn = (owner: string, child: string, activity: string, result: readonly unknown[]) =>
  change(owner, child, (kept) => ({ ...kept, [activity]: [...result] }));

export const forgetUnsavedTurn = (owner: string, child: string, activity: string) =>
  change(owner, child, ({ [activity]: _, ...others }) => others);

export async function loadUnsavedTurns(owner: string, child: string) {
  assertFamily(owner, child);
  return Object.entries(read(await store.load([owner, child])) ?? {}).map(([activity, result]) => ({ activity, result }));
}
