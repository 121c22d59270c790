/** No screen shows this yet. Plays a practice as a child and a screen would together, to show what parents would read. */
import { createExplore, type ExploreAction, type ExploreStore } from './practice';
import type { ExploreScope } from './record';

export type PlayedSet = [scene: string, place: string, object: string, target: number, moves?: number, help?: boolean];

/** The screen draws whatever waits to be seen. */
export function drawAll({ getSnapshot, acknowledge }: ExploreStore) {
  const { reveal } = getSnapshot();
  for (const id of reveal?.entityIds ?? []) acknowledge(reveal!, id);
}

export function playExplore(scope: ExploreScope, sets: readonly PlayedSet[], now?: () => number, session = 'session') {
  let made = 0;
  const store = createExplore(scope, { id: () => `${session}-${(made += 1)}`, now });
  const act = (action: ExploreAction) => {
    if (!store.dispatch(action)) throw new Error(`The practice refused ${JSON.stringify(action)}.`);
    drawAll(store);
  };
  for (const [scene, place, object, target, moves = target, help = false] of sets) {
    if (store.getSnapshot().step === 'celebrate') act({ kind: 'next' });
    act({ kind: 'choices', value: { scene, place, guest: 'rabbit', object, target } });
    if (help) act({ kind: 'hint' });
    const { entities } = store.getSnapshot();
    for (const { id } of entities.slice(0, moves)) act({ kind: 'move', id });
    act({ kind: 'submit' });
  }
  return store;
}
