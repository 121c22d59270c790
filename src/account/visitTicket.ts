/** One visit of a story or a world: begun when it opens, counted once when the child really plays or reads. */

/** Begins a visit without a ticket, and counts it with one; see `familyVisit`. */
type Visit = (ticket: string | null) => Promise<string | null>;

export function openVisit(visit: Visit) {
  let ticket: string | null = null;
  let claiming = false;
  let left = false;
  // A family that can't be reached plays all the same.
  visit(null).then(
    (given) => {
      if (!left) ticket = given || null;
    },
    () => undefined,
  );
  return {
    claim() {
      if (!ticket || claiming || left) return;
      claiming = true;
      visit(ticket)
        .then(
          (counted) => {
            if (counted) ticket = null;
          },
          () => undefined,
        )
        .finally(() => (claiming = false));
    },
    leave() {
      left = true;
    },
  };
}
