/** A child looks for one person after another among the family’s cards. */
export interface FindingGame {
  mode: 'learn' | 'find';
  /** Counts on past the end of the list, which may grow or shrink meanwhile. */
  target: number;
  found: boolean;
  feedback: 'Found!' | 'Try again' | null;
}

export const newFindingGame: FindingGame = { mode: 'learn', target: 0, found: false, feedback: null };

export const learnNames = (game: FindingGame): FindingGame => ({ ...game, mode: 'learn', feedback: null });

/** The next person after a right answer; otherwise the first one again. */
export const findNext = ({ target, found }: FindingGame): FindingGame => ({ mode: 'find', target: found ? target + 1 : 0, found: false, feedback: null });

export const guess = (game: FindingGame, right: boolean): FindingGame => ({ ...game, found: right, feedback: right ? 'Found!' : 'Try again' });

export const wanted = <Person>({ target }: FindingGame, people: readonly Person[]) => people[target % people.length]!;
