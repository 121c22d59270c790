/** Where a finger was, and when in milliseconds. */
export interface Spot {
  x: number;
  y: number;
  time: number;
}

/** What a finger touches. */
export interface Thing {
  /** As a screen reader calls it. */
  name: string;
  /** It shows whether it is chosen, switched on or open. */
  hasState: boolean;
}

const states = ['aria-checked', 'aria-selected', 'aria-pressed', 'aria-expanded'] as const;

/** For a thing's `hasState`, wherever its attributes are. */
export const showsState = (has: (state: (typeof states)[number]) => boolean) => states.some(has);

/** A finger that has just lifted. */
export interface Tap extends Spot {
  /** It did something. */
  heard: boolean;
  /** The name of what its row of taps began on. */
  first: string | undefined;
}

type FingerId = number | string;

const soon = 350;
const near = 40;

const isRecent = ({ time }: Spot, now: number) => now >= time && now - time < soon;
const isNear = (one: Spot, other: Spot) => Math.hypot(one.x - other.x, one.y - other.y) < near;

/**
 * Small fingers tap twice where they mean once, or five times: taps that follow each other on one spot are a row, and do what
 * the first one meant. So a tap means nothing right after one that was heard, nor on a thing that the row has brought under the
 * finger, nor where it would undo what the row has done. An ignored tap makes nobody wait longer: who taps "Next" ten times
 * gets on.
 */
export function judgeTap(taps: readonly Tap[], landing: Spot, thing?: Thing) {
  const before = taps.filter((tap) => isRecent(tap, landing.time) && isNear(tap, landing));
  const again = before.some(({ heard }) => heard);
  const first = before.at(-1)?.first;
  const isOther = first !== undefined && (thing?.name !== first || thing.hasState);
  return {
    /** Right after one that was heard. */
    again,
    /** Means nothing. */
    second: again || isOther,
    first: first ?? thing?.name,
  };
}

/** Follows every finger, since taps on nothing belong to a row, too. */
export function createSecondTaps() {
  const landings = new Map<FingerId, Tap>();
  let taps: readonly (Tap & { finger: FingerId })[] = [];
  return {
    /** Wherever that is. */
    land: (finger: FingerId, at: Spot) => void landings.set(finger, { ...at, heard: false, first: judgeTap(taps, at).first }),
    /** Where it lands, it touches a thing. */
    touch(finger: FingerId, at: Spot, thing: Thing) {
      const judged = judgeTap(taps, at, thing);
      landings.set(finger, { ...at, heard: !judged.second, first: judged.first });
      return judged;
    },
    lift(finger: FingerId, at: Spot) {
      const landing = landings.get(finger);
      if (!landing) return;
      landings.delete(finger);
      // Whoever has slid begins no row.
      const first = isNear(landing, at) ? landing.first : undefined;
      taps = [...taps.filter((tap) => isRecent(tap, at.time)), { ...at, heard: landing.heard, first, finger }];
    },
    /** The thing had no use for the finger that has just lifted. */
    ignore(finger: FingerId) {
      const tap = taps.findLast((one) => one.finger === finger);
      if (tap) tap.heard = false;
    },
  };
}
