/** The hosted sign-in and database service. Its library is large, so it loads when the account first needs it. */
import type { AuthChangeEvent, AuthError, Session, SupabaseClient } from '@supabase/supabase-js';
import * as v from 'valibot';
import { accountChanged, sessionLost, signedOut, unreachable } from '../api/ApiError';
import { bindAuthorization, publicRequest } from '../api/client';
import { startDeadline } from '../lib/deadline';
import { once } from '../lib/once';
import { appIsActive, onAppActive } from '../platform/appState';
import { uncached } from '../platform/uncached';
import { assertAccountContext, getAccountEpoch, isCurrentAccount, observeAuthEvent } from './accountEpoch';
import { secureSessionStorage, SESSION_NAME } from './sessionStorage';
import { parseWebConfig, type WebConfig } from './webConfig';

interface HostedAuth {
  client: SupabaseClient;
  config: WebConfig;
}

const loadLibrary = () =>
  import('@supabase/supabase-js').catch(() => {
    throw unreachable();
  });

const filled = v.pipe(v.string(), v.nonEmpty());
const newTokens = v.object({ access_token: filled, refresh_token: filled, expires_in: v.pipe(v.number(), v.minValue(1)), user: v.object({ id: filled }) });
const endOfSession = v.pipe(v.string(), v.regex(/^(refresh_token|session|user)_/));
const refusal = v.union([v.object({ error_code: endOfSession }), v.object({ code: endOfSession })]);

/** Whether a refresh brought what it should, or the service's own word that the session is over. */
const settlesRefresh = (ok: boolean, body: string) => v.is(v.pipe(v.string(), v.parseJson(), ok ? newTokens : refusal), body);

/** The time limit covers the body too: a phone would wait for ever for one that breaks off halfway. */
const hostedFetch: typeof fetch = async (input, init) => {
  const deadline = startDeadline(30_000, init?.signal);
  try {
    const headers = new Headers(init?.headers);
    for (const [name, value] of Object.entries(uncached)) headers.set(name, value);
    const reply = await fetch(input, { ...init, headers, credentials: 'omit', cache: 'no-store', signal: deadline.signal });
    const body = await deadline.within(reply.text());
    // The library takes a crowded service or a hotel's page for the end of the session, and the family's things would
    // go with it. At a 503 it tries again.
    const odd = String(input).includes('grant_type=refresh_token') && !settlesRefresh(reply.ok, body);
    return new Response(body || null, { status: odd ? 503 : reply.status, headers: reply.headers });
  } finally {
    deadline.end();
  }
};

type AuthListener = (event: AuthChangeEvent, session: Session | null, client: SupabaseClient) => void;
const listeners = new Set<AuthListener>();

export function onAuthEvent(listen: AuthListener) {
  listeners.add(listen);
  return () => void listeners.delete(listen);
}

const requestConfig = async () => parseWebConfig(await publicRequest('/api/learning/web-config'));

async function connect(): Promise<HostedAuth> {
  const [config, { createClient }] = await Promise.all([requestConfig(), loadLibrary()]);
  const client: SupabaseClient = createClient(config.url, config.publishableKey, {
    auth: { storage: secureSessionStorage, storageKey: SESSION_NAME, persistSession: true, autoRefreshToken: true, detectSessionInUrl: false },
    global: { fetch: hostedFetch },
  });
  client.auth.onAuthStateChange((event, session) => {
    observeAuthEvent(event, session);
    for (const listen of [...listeners]) listen(event, session, client);
  });

  // The library sets its own watch on a browser page while it starts; taking over before that would leave both.
  const refreshWhile = (active: boolean) => void (active ? client.auth.startAutoRefresh() : client.auth.stopAutoRefresh());
  void client.auth.initialize().then(() => {
    refreshWhile(appIsActive());
    onAppActive(refreshWhile);
  });

  bindAuthorization(
    async () => {
      const epoch = getAccountEpoch();
      const session = await sessionForRequest(client);
      if (!session) throw signedOut();
      const { access_token: token, user } = session;
      if (!isCurrentAccount(user.id, epoch)) throw accountChanged();
      return { token, owner: user.id, epoch };
    },
    ({ owner, epoch }) => isCurrentAccount(owner, epoch),
    async (refused) => void (await renewSession(client, refused)),
  );
  return { client, config };
}

// Until the service was reached, a session that waits on the device can speak for nobody; without one, a parent has to sign in.
bindAuthorization(
  async () => {
    throw (await storedSessionOwner()) === null ? signedOut() : unreachable();
  },
  () => false,
);

export const initializeAuth = once(connect);

/** What the service publishes now, for everyone who connects from here on. */
export async function reloadConfig() {
  const auth = await initializeAuth();
  auth.config = await requestConfig();
  return auth.config;
}

/** The client's present session, refreshed if need be. Its own failures are worded for developers. */
export async function readSession(client: SupabaseClient) {
  const unread = (error: Error) => ({ data: { session: null }, error });
  const { data, error } = await client.auth.getSession().catch(unread);
  if (!error) return data.session;
  if (error.name === 'AuthRetryableFetchError') throw unreachable();
  throw sessionLost();
}

let renewal: { refused: string; session: Promise<Session | null> } | undefined;
/** What the last renewal brought. Whoever refuses that at once, too, would refuse all that follow. */
let newest = { token: '', since: 0 };

/**
 * The session, with another token than the one that the service refused: the device's clock may take an old one for good.
 * All who are refused at the same time wait for one renewal.
 */
export function renewSession(client: SupabaseClient, refused: string) {
  async function renew() {
    const session = await readSession(client);
    if (session?.access_token !== refused) return session;
    if (newest.token === refused && Math.abs(Date.now() - newest.since) < 60_000) return null;
    forgetFailedRefresh(client);
    const { data } = await client.auth.refreshSession();
    if (data.session) newest = { token: data.session.access_token, since: Date.now() };
    return data.session;
  }
  if (renewal?.refused !== refused) {
    const session = renew().finally(() => {
      if (renewal?.session === session) renewal = undefined;
    });
    renewal = { refused, session };
  }
  return renewal.session;
}

/** Asks the hosted service and, if it refuses the session's token, once more with a new one: whatever it refused, it hasn't done. */
async function askWithToken<Answer>(
  { access_token: token, user }: Session,
  epoch: number,
  ask: (token: string) => Promise<Answer>,
  isRefusal: (answer: Answer) => boolean,
) {
  const answer = await ask(token);
  if (!isRefusal(answer)) return answer;
  const { client } = await initializeAuth();
  const renewed = await renewSession(client, token).catch(() => null);
  assertAccountContext(user.id, epoch);
  return renewed?.user.id === user.id && renewed.access_token !== token ? ask(renewed.access_token) : answer;
}

const refusesParent = ({ error }: { error: AuthError | null }) => error?.status === 401 || error?.status === 403;

/** The parent as the sign-in service knows them. */
export const requestParent = (client: SupabaseClient, session: Session, epoch: number) =>
  askWithToken(session, epoch, (token) => client.auth.getUser(token), refusesParent);

/** The library sends the token that it keeps, and keeps it again with the answer: only from outside can another one follow. */
export const updateParent = (client: SupabaseClient, session: Session, epoch: number, data: object) =>
  askWithToken(session, epoch, () => client.auth.updateUser({ data }), refusesParent);

const failedRefresh = 'lastRefreshFailure';

/** The library repeats a failed refresh for a minute; whoever tries again wants to know how it is now. */
export const forgetFailedRefresh = ({ auth }: SupabaseClient) => void Object.assign(auth, { [failedRefresh]: null });

/** A refresh that failed earlier counts no longer once the network is back; without one nobody waits for all its tries. */
async function sessionForRequest(client: SupabaseClient) {
  forgetFailedRefresh(client);
  const patience = startDeadline(5_000);
  try {
    return await patience.within(readSession(client));
  } catch (error) {
    throw patience.over() ? unreachable() : error;
  } finally {
    patience.end();
  }
}

const storedSession = v.object({ user: v.object({ id: v.string() }) });

/** Whose session waits on the device, known without reaching the service: null for nobody's, undefined where it can't be read. */
export async function storedSessionOwner() {
  try {
    const text = await secureSessionStorage.getItem(SESSION_NAME);
    return text === null ? null : v.parse(storedSession, JSON.parse(text)).user.id;
  } catch {
    return undefined;
  }
}

/** Tables and functions of the hosted database, for this session and only while its parent stays signed in. */
export async function scopedDatabaseClient(session: Session, epoch: number): Promise<SupabaseClient> {
  const { config } = await initializeAuth();
  const { createClient } = await loadLibrary();
  assertAccountContext(session.user.id, epoch);
  return createClient(config.url, config.publishableKey, {
    accessToken: async () => {
      assertAccountContext(session.user.id, epoch);
      return session.access_token;
    },
    global: {
      fetch: (input, init) => {
        const ask = (token: string) => {
          const headers = new Headers(init?.headers);
          headers.set('Authorization', `Bearer ${token}`);
          return hostedFetch(input, { ...init, headers });
        };
        return askWithToken(session, epoch, ask, ({ status }) => status === 401);
      },
    },
  });
}
