/** A child's attempt at one scene, saved after every move. */
import { createState } from '../../lib/state';
import { changeAttempt, type CountingAction, type CountingAttempt } from './attempt';
import type { CountingScene } from './scenes';

interface Turns {
  scene: CountingScene;
  first: CountingAttempt;
  save: (attempt: CountingAttempt) => Promise<void>;
}

export function createTurns({ scene, first, save }: Turns) {
  const { current, subscribe, change } = createState({ attempt: first, unsaved: false });
  let saves = 0;

  /** Only the latest save has something to tell. */
  async function keep() {
    const turn = (saves += 1);
    const unsaved = await save(current().attempt).then(
      () => false,
      () => true,
    );
    if (turn === saves) change({ unsaved });
  }

  return {
    current,
    subscribe,
    keep,
    /** False when the action changes nothing. */
    apply(action: CountingAction) {
      const { attempt } = current();
      const next = changeAttempt(attempt, scene, action);
      if (next === attempt) return false;
      change({ attempt: next });
      void keep();
      return true;
    },
  };
}

/** Parcels and guests move on by one place in each round. */
export const shownOrder = (round: number) => [0, 1, 2].map((place) => (place + round - 1) % 3);

/** Whose turn a hint shows. */
export const nextInOrder = ({ round, placed }: CountingAttempt) => shownOrder(round).find((target) => !placed.includes(target));
