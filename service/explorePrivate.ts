/*
 * Keeps a parent’s consent and a child’s practices on the family’s record, behind one POST route
 * that chooses by the action in the body. Each call passes the sign-in, the schema and the search
 * for the child before it reaches its case. The attempts that are kept come from replaying the
 * sent events here, so the app sends no judgement of its own. Refusals and schema errors leave as
 * a short code with a status.
 */
import { Hono } from 'hono';
import * as v from 'valibot';
import { sha256Utf8 } from '../src/lib/sha256';
import { sortedJson } from '../src/lib/sortedJson';
import { isExploreClass, PACK_HASH } from '../src/parent/explore/pack';
import { replayExplore, sentPractice, type ReplayedAttempt } from '../src/parent/explore/replay';
import { childOf } from './families';
import { Refusal } from './refusal';
import type { Service } from './service';
import { signedIn } from './tokens';

export interface OnlinePractice {
  /** A parent allowed an online copy, and has not taken that back. */
  consent: boolean;
  /**
   * One entry for each sessionId, the one sent last at the end.
   */
  sessions: { sessionId: string; adultAssisted: boolean; attempts: ReplayedAttempt[] }[];
}

const consentVersion = 'rupo-explore-private-v2';
/**
 * Counted without the session being sent. With 100 kept, sending one of them again leaves 99
 * others and passes, while a new one meets 100 and is refused.
 */
const sessionsAtMost = 100;

const call = v.variant('action', [
  v.object({ action: v.picklist(['capabilities', 'read', 'delete']), child: v.string() }),
  v.object({ action: v.literal('consent'), child: v.string(), granted: v.boolean() }),
  v.object({
    action: v.literal('reconcile'),
    child: v.string(),
    sessionId: v.pipe(v.string(), v.nonEmpty(), v.maxLength(200)),
    packHash: v.string(),
    events: sentPractice,
    adultAssisted: v.boolean(),
  }),
]);

/** The online copy of a child’s practice of building sets. */
export function explorePrivate({ store }: Service) {
  const routes = new Hono();
  routes.onError((error, c) => {
    if (v.isValiError(error)) return c.json({ code: 'invalid_input' }, 422);
    if (!(error instanceof Refusal)) throw error;
    return c.json({ code: error.code }, error.status);
  });

  routes.post('/rupo-explore-private', async (c) => {
    const { family } = signedIn(store, c.req.header('Authorization'));
    const asked = v.parse(call, await c.req.json());
    const child = childOf(family, asked.child);
    // The first call of any action creates the empty record. The cases below change this same
    // object, so nothing has to be written back to the child.
    const practice = (child.practice ??= { consent: false, sessions: [] });
    switch (asked.action) {
      case 'capabilities':
        return c.json({ enabled: isExploreClass(child.classLevel), consentActive: practice.consent, consentVersion, contentHash: PACK_HASH, reason: '' });
      case 'consent':
        practice.consent = asked.granted;
        return c.json({ consentActive: practice.consent });
      case 'read':
        return c.json(practice.sessions);
      case 'delete':
        // Consent is left as it was: deleting the copy and taking back the permission are separate
        // actions.
        practice.sessions = [];
        return c.json({ deleted: true });
      case 'reconcile': {
        const { sessionId, packHash, events, adultAssisted } = asked;
        // All checks and the replay come before the one assignment to the sessions, so a refused
        // practice leaves the kept ones untouched.
        if (!practice.consent) throw new Refusal(403, 'consent_required');
        if (packHash !== PACK_HASH) throw new Refusal(409, 'content_update_required');
        const others = practice.sessions.filter((session) => session.sessionId !== sessionId);
        if (others.length >= sessionsAtMost) throw new Refusal(409, 'practice_full');
        const known = practice.sessions.find((session) => session.sessionId === sessionId);
        let attempts: ReplayedAttempt[];
        // Whatever the replay throws becomes one refusal, so that a log that does not add up is
        // answered with 422.
        try {
          attempts = replayExplore(events);
        } catch {
          throw new Refusal(422, 'practice_not_replayable');
        }
        // Nobody takes back that a grown-up helped.
        practice.sessions = [...others, { sessionId, adultAssisted: adultAssisted || known?.adultAssisted === true, attempts }];
        return c.json({ verification: 'server-replayed', sessionId, packHash, eventCount: events.length, digest: sha256Utf8(sortedJson(events)) });
      }
    }
  });

  return routes;
}
