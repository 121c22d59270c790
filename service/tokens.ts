/*
 * Opens sign-in sessions, issues signed access tokens for them and checks those tokens on later
 * calls. A token is a JWT signed with the store's secret, good for an hour, and carries the id of
 * its session. signedIn looks up that session and its family as well, so a session that has left
 * the store ends its tokens before their hour is over.
 */
import { createHmac, randomBytes, randomUUID, timingSafeEqual } from 'node:crypto';
import { userRecord, type Family } from './families';
import { Refusal } from './refusal';
import type { Session, Store } from './store';

const lifetimeSeconds = 3600;
const encoded = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');
const signature = (text: string, secret: string) => createHmac('sha256', secret).update(text).digest();

export function openSession(store: Store, family: Family): Session {
  const session = { id: randomUUID(), family: family.id, refreshToken: randomBytes(24).toString('base64url') };
  store.kept.sessions.push(session);
  return session;
}

/** A session keeps its refresh token: a new one whose reply got lost would lock the family out. */
export function sessionReply(store: Store, session: Session) {
  const family = store.kept.families.find(({ id }) => id === session.family)!;
  const issued = Math.floor(Date.now() / 1000);
  const expires = issued + lifetimeSeconds;
  // signedIn computes the signature over this very text again, so header and claims must be sent
  // just as they were signed.
  const text = `${encoded({ alg: 'HS256', typ: 'JWT' })}.${encoded({
    aud: 'authenticated',
    role: 'authenticated',
    sub: family.id,
    email: family.email,
    session_id: session.id,
    iat: issued,
    exp: expires,
  })}`;
  return {
    access_token: `${text}.${signature(text, store.kept.secret).toString('base64url')}`,
    refresh_token: session.refreshToken,
    token_type: 'bearer',
    expires_in: lifetimeSeconds,
    expires_at: expires,
    user: userRecord(family),
  };
}

/** The session that an `Authorization` header proves, with its family. */
export function signedIn(store: Store, authorization?: string): { session: Session; family: Family } {
  const [, text, sign] = /^Bearer ([\w-]+\.[\w-]+)\.([\w-]+)$/.exec(authorization ?? '') ?? [];
  if (!text || !sign) throw new Refusal(401, 'auth_required', 'Please sign in to continue.');
  const expected = signature(text, store.kept.secret);
  const given = Buffer.from(sign, 'base64url');
  // timingSafeEqual throws when the lengths differ, so they are compared first.
  const genuine = given.length === expected.length && timingSafeEqual(given, expected);
  // The claims are parsed only once the signature fits; until then the text could hold anything,
  // even broken JSON.
  const claims = genuine ? JSON.parse(Buffer.from(text.split('.')[1]!, 'base64url').toString()) : null;
  // exp counts seconds and Date.now() milliseconds; a token is already refused in the very
  // millisecond of its end.
  if (!claims || claims.exp * 1000 <= Date.now()) throw new Refusal(401, 'bad_jwt', 'Please sign in again to continue.');
  const session = store.kept.sessions.find(({ id }) => id === claims.session_id);
  const family = store.kept.families.find(({ id }) => id === session?.family);
  if (!session || !family) throw new Refusal(401, 'session_not_found', 'Please sign in again to continue.');
  return { session, family };
}
