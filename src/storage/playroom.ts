/** What children keep in the worlds that they play in, one record of its own for each child and world. */
import { createGenerations } from '../lib/generations';
import { createQueue } from '../lib/ownedQueue';
import { openKeyValueStore } from '../platform/keyValueStore';

const prefix = 'tembari.playroom.v1:';
const store = openKeyValueStore('tembari-playroom.db');
const enqueue = createQueue();
const owners = createGenerations();

function playroomScope(owner: string, child: string) {
  if (!owner || !child) throw new Error('Choose a child profile first.');
  return JSON.stringify([owner, child]);
}

const harborKey = (owner: string, child: string) => `${prefix}${playroomScope(owner, child)}:world:harbor`;

/** The record as it was saved; whoever asks checks it. */
export const loadHarbor = (owner: string, child: string) =>
  enqueue(async (): Promise<unknown> => {
    const text = await store.get(harborKey(owner, child));
    return text ? JSON.parse(text) : null;
  });

/** A save that was asked for before its owner was cleared writes nothing. */
export function saveHarbor(owner: string, child: string, scene: unknown) {
  const same = owners.hold(owner);
  return enqueue(async () => {
    if (same()) await store.set(harborKey(owner, child), JSON.stringify(scene));
  });
}

/** Removes what it can before it reports what it could not. */
export function clearPlayroom(owner: string) {
  owners.end(owner);
  const belongs = `${prefix}${JSON.stringify([owner]).slice(0, -1)},`;
  return enqueue(async () => {
    const keys = (await store.keys()).filter((key) => key.startsWith(belongs));
    const removals = await Promise.allSettled(keys.map((key) => store.remove(key)));
    const failed = removals.find((removal) => removal.status === 'rejected');
    if (failed) throw failed.reason;
  });
}
