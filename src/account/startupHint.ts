/** Remembers a parent's learning child between starts, so that its choices can load before the account is known. */
import * as v from 'valibot';
import { isUuid } from './profileRules';
import { secureSessionStorage } from './sessionStorage';

const lifetimeMs = 30 * 24 * 60 * 60 * 1000;
const clears = new Map<string, number>();
const nameOf = (owner: string) => `startup-child-hint.v1.${owner}`;

const hint = v.object({ owner: v.string(), child: v.pipe(v.string(), v.uuid()), savedAt: v.pipe(v.number(), v.finite()) });

export async function loadStartupChildHint(owner: string) {
  if (!isUuid(owner)) return null;
  try {
    const saved = v.parse(hint, JSON.parse((await secureSessionStorage.getItem(nameOf(owner))) ?? 'null'));
    const age = Date.now() - saved.savedAt;
    return saved.owner === owner && age >= 0 && age < lifetimeMs ? saved.child : null;
  } catch {
    return null;
  }
}

/** Never fails: a start without the hint is only slower. */
export async function saveStartupChildHint(owner: string, child: string) {
  if (!isUuid(owner) || !isUuid(child)) return;
  const cleared = clears.get(owner);
  try {
    await secureSessionStorage.setItem(nameOf(owner), JSON.stringify({ owner, child, savedAt: Date.now() }));
    if (clears.get(owner) !== cleared) await secureSessionStorage.removeItem(nameOf(owner));
  } catch {
    // The next restore saves it again.
  }
}

export async function clearStartupChildHint(owner: string) {
  if (!isUuid(owner)) return;
  clears.set(owner, (clears.get(owner) ?? 0) + 1);
  await secureSessionStorage.removeItem(nameOf(owner));
}
