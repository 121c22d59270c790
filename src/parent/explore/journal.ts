/** The practices of one child on this device, and whether a parent allowed them. */
import * as v from 'valibot';
import { validateCheckpoint } from './checkpoint';
import { EXPLORE_CLASSES } from './pack';
import type { ExploreCheckpoint, ExploreScope } from './record';

export const DISCLOSURE_VERSION = 'rupo-private-touch-2';
export const LETTERS_AT_MOST = 800_000;
const sessionsAtMost = 10;

export interface ExploreJournal {
  version: 2;
  disclosure: typeof DISCLOSURE_VERSION;
  consent: boolean;
  /** In the order in which they were begun. */
  sessions: ExploreCheckpoint[];
  /** The session that was saved last, while it can be gone on with. */
  active: string | null;
}

/**
 * Sessions are left unknown here; parseJournal checks them one by one and needs their original
 * number to tell whether one was dropped.
 */
const journalShape = v.looseObject({
  version: v.literal(2),
  disclosure: v.literal(DISCLOSURE_VERSION),
  consent: v.boolean(),
  sessions: v.pipe(v.array(v.unknown()), v.maxLength(sessionsAtMost)),
  active: v.nullable(v.string()),
});

/** A child’s class, language and companion may have changed since. */
const practised = ({ owner, child }: ExploreScope) =>
  v.object({
    scope: v.looseObject({
      owner: v.literal(owner),
      child: v.literal(child),
      classId: v.picklist(EXPLORE_CLASSES),
      locale: v.picklist(['en', 'hi']),
      selectedCompanion: v.string(),
    }),
  });

export const emptyJournal = (): ExploreJournal => ({ version: 2, disclosure: DISCLOSURE_VERSION, consent: false, sessions: [], active: null });

/**
 * Opens the whole record or none of it: empty text gives a new journal, and anything that doesn't
 * fit throws.
 */
export function parseJournal(text: string, scope: ExploreScope): ExploreJournal {
  if (!text) return emptyJournal();
  if (text.length > LETTERS_AT_MOST) throw new Error('The saved practice record is too large to open safely.');
  const journal: unknown = JSON.parse(text);
  if (!v.is(journalShape, journal)) throw new Error('The saved practice version needs review. Your record has been preserved.');
  // Owner and child must match the asking scope, but the session is then checked against its own
  // scope, so one practised in an earlier class can still open.
  const sessions = journal.sessions.flatMap((session) => {
    if (!v.is(practised(scope), session)) return [];
    return validateCheckpoint(session, session.scope as ExploreScope) ?? [];
  });
  // One comparison finds both rejected and repeated sessions: of three entries with one id twice,
  // the set holds 2 and not 3, and the journal is refused.
  const ids = new Set(sessions.map(({ sessionId }) => sessionId));
  if (ids.size !== journal.sessions.length || (journal.active !== null && !ids.has(journal.active))) {
    throw new Error('The saved practice could not be verified. Your record has been preserved.');
  }
  return { ...journal, sessions };
}

/**
 * With >= a state of the same revision replaces the kept one, so a change that doesn't raise the
 * revision is saved too.
 */
const isNewer = (one: ExploreCheckpoint, other: ExploreCheckpoint) =>
  one.generation > other.generation || (one.generation === other.generation && one.revision >= other.revision);

/** The journal with this session in it, as far as it has come. */
export function recordState(journal: ExploreJournal, checkpoint: ExploreCheckpoint): ExploreJournal {
  if (!validateCheckpoint(checkpoint, checkpoint.scope)) throw new Error('This practice could not be safely saved.');
  const { sessionId } = checkpoint;
  const known = journal.sessions.find((session) => session.sessionId === sessionId);
  // Only a new session needs room; a known one is replaced.
  if (!known && journal.sessions.length >= sessionsAtMost) {
    throw new Error('This private preview can keep ten sessions. A parent can clear the local preview records to continue.');
  }
  // Once set, assistance stays: a newer state that lacks it takes it over from the known one. An
  // older state leaves the kept session as it is.
  const latest = !known || isNewer(checkpoint, known) ? { ...checkpoint, adultAssisted: checkpoint.adultAssisted || known?.adultAssisted === true } : known;
  // A known session is replaced where it stands, to keep the order of beginning.
  const sessions = known ? journal.sessions.map((session) => (session === known ? latest : session)) : [...journal.sessions, latest];
  const ended = latest.status === 'ENDING' || latest.status === 'EXITED' || latest.resumeStatus === 'ENDING';
  return { ...journal, sessions, active: ended ? null : sessionId };
}
