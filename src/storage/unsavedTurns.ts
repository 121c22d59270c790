/** Finished activities that the service has not confirmed yet. They outlive their screen, the app and a sign-out. */
import * as v from 'valibot';
import { createOwnedStore } from './ownedStore';
import { assertFamily } from './scope';

/** Nothing that a family could mend is lost with an unreadable text. */
const keptResults = v.fallback(v.pipe(v.string(), v.parseJson(), v.record(v.string(), v.pipe(v.array(v.unknown()), v.maxLength(16)))), {});
type Results = v.InferOutput<typeof keptResults>;

const store = createOwnedStore({
  databaseFile: 'tembari-unsaved-turns.db',
  prefix: 'tembari.unsaved-turns.v1:',
  ownerChanged: 'Your parent account changed. Reopen the activity to continue.',
});

function change(owner: string, child: string, next: (kept: Results) => Results) {
  assertFamily(owner, child);
  return store.update([owner, child], (text) => JSON.stringify(next(v.parse(keptResults, text))));
}

export const keepUnsavedTurn = (owner: string, child: string, activity: string, result: readonly unknown[]) =>
  change(owner, child, (kept) => ({ ...kept, [activity]: [...result] }));

export const forgetUnsavedTurn = (owner: string, child: string, activity: string) =>
  change(owner, child, ({ [activity]: _, ...others }) => others);

export async function loadUnsavedTurns(owner: string, child: string) {
  assertFamily(owner, child);
  return Object.entries(v.parse(keptResults, await store.load([owner, child]))).map(([activity, result]) => ({ activity, result }));
}
