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

/** The playroom's own scene has no name. */
const keyOf = (owner: string, child: string, name?: string) => `${prefix}${playroomScope(owner, child)}${name ? `:${name}` : ''}`;

/** One record's text as it was saved, or null; whoever asks checks it. */
export const loadPlay = (owner: string, child: string, name?: string) => enqueue(async () => (await store.get(keyOf(owner, child, name))) || null);

/** A save that was asked for before its owner was cleared writes nothing. It may be made from the text that was there before. */
export function savePlay(owner: string, child: string, name: string | undefined, text: string | ((before: string | null) => string)) {
  const same = owners.hold(owner);
  return enqueue(async () => {
    if (!same()) return;
    const key = keyOf(owner, child, name);
    const next = typeof text === 'string' ? text : text((await store.get(key)) || null);
    if (same()) await store.set(key, next);
  });
}

export async function loadHarbor(owner: string, child: string): Promise<unknown> {
  const text = await loadPlay(owner, child, 'world:harbor');
  return text === null ? null : JSON.parse(text);
}

export const saveHarbor = (owner: string, child: string, scene: unknown) => savePlay(owner, child, 'world:harbor', JSON.stringify(scene));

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
