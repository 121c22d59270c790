import { placeNames, places, type Place } from '../places';

export interface Visit {
  word: string;
  place: Place;
}

/** The same round, entered at another of its words. */
function leadWith(words: readonly string[], lead: string) {
  const start = words.indexOf(lead);
  return [...words.slice(start), ...words.slice(0, start)];
}

const rounds = placeNames.map((place) => leadWith(places[place].words.split(' '), places[place].lead).map((word): Visit => ({ word, place })));

/** From place to place with one toy of each, until all have been seen. */
export const journey: readonly Visit[] = rounds[0]!.flatMap((_, turn) => rounds.map((round) => round[turn]!));

const shownAtOnce = 12;

/** The toys to choose from, by their visits. One that has danced comes back when all the others were offered. */
export function createToyBox() {
  const choices = journey.slice(0, shownAtOnce).map((_, visit) => visit);
  let waiting = journey.map((_, visit) => visit).slice(shownAtOnce);
  return {
    choices: choices as readonly number[],
    /** Puts the next toy where this one was. */
    replace(danced: number) {
      if (!waiting.length) waiting = journey.map((_, visit) => visit).filter((visit) => !choices.includes(visit));
      choices[choices.indexOf(danced)] = waiting.shift()!;
    },
  };
}
