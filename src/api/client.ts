/** The one way to the app's own service. */
import { startDeadline, type Deadline } from '../lib/deadline';
import { serviceOrigin } from '../platform/settings';
import { uncached } from '../platform/uncached';
import { accountChanged, ApiError, signedOut, unreachable } from './ApiError';
import { failureCode, failureMessage } from './replyErrors';
import { logFailedReply, logVoiceRequest } from './requestLog';
import { isSecureAddress } from './secureAddress';

/**
 * One reading of the session. A request keeps it throughout and hands it back to isCurrent before
 * sending and after the reply, so a switch in between is noticed.
 */
export interface AuthorizationSnapshot {
  token: string;
  owner: string;
  epoch: number;
}

/**
 * Headers are narrowed to a plain record because send spreads them; a Headers object would spread
 * to nothing.
 */
export interface RequestOptions extends Omit<RequestInit, 'headers' | 'signal'> {
  /** Sent as the body, in place of a raw one. */
  json?: unknown;
  /** Covers the wait for the session's token and the request together. */
  timeoutMs?: number;
  /**
   * Goes to the deadline, and fetch gets the deadline's signal instead of this one.
   */
  signal?: AbortSignal;
  headers?: Record<string, string>;
}

/**
 * Data is parsed JSON, an ArrayBuffer for successful audio, or null for a 204.
 */
interface Reply {
  data: unknown;
  headers: Headers;
}

/**
 * One trailing slash is dropped before parsing, and a bare origin then has the pathname "/". A
 * path such as /v1 throws, as does text that is no URL.
 */
function originOf(address: string) {
  const { origin, username, password, search, hash, pathname } = new URL(address.replace(/\/$/, ''));
  if (username || password || search || hash || pathname !== '/') {
    throw new Error('The Tembari API address must be an origin without a path or credentials.');
  }
  if (!isSecureAddress(origin)) throw new Error('Tembari requires a secure HTTPS API address.');
  return origin;
}

/**
 * Worked out on import, so a bad setting stops the app's loading of this module and not just its
 * first request.
 */
export const API_ORIGIN = originOf(serviceOrigin);

const defaultTimeoutMs = 25_000;
/**
 * Spaces are out, so callers must encode query values, as in name=a%20b. Dots, slashes and colons
 * are let through, which is why send also looks for ".." and "://".
 */
const allowedPath = /^\/api\/[A-Za-z0-9/?&=._%:-]*$/;

const cancelled = () => new ApiError('Request cancelled.', 0, 'cancelled');

/**
 * A caller's abort and a timeout both end the same deadline; only the caller's own signal tells
 * them apart.
 */
const stopError = (caller?: AbortSignal) =>
  caller?.aborted ? cancelled() : new ApiError('This is taking longer than expected. Please retry.', 0, 'timeout');

interface Authorization {
  read: () => Promise<AuthorizationSnapshot>;
  isCurrent: (snapshot: AuthorizationSnapshot) => boolean;
  /** Replaces a token that the service refuses, so that the next reading gives another one. */
  renew: (refused: string) => Promise<void>;
}

let authorization: Authorization | undefined;

/**
 * A later call replaces all three functions together. Without a renew function a refused token is
 * read again, and if it is unchanged the refusal stands.
 */
export function bindAuthorization(
  read: Authorization['read'],
  isCurrent: Authorization['isCurrent'],
  renew: Authorization['renew'] = async () => {},
) {
  authorization = { read, isCurrent, renew };
}

/**
 * With nothing bound, no snapshot counts as current.
 */
const isCurrent = (snapshot: AuthorizationSnapshot) => authorization?.isCurrent(snapshot) ?? false;

/** Requests and voice handles under way for a signed-in parent. */
const running = new Set<{ owner: string; cancel: () => void }>();

export function cancelOwnerRequests(owner: string) {
  // Works on a copy, because a voice handle's cancel removes its entry from the set while the loop
  // runs.
  for (const entry of [...running]) if (entry.owner === owner) entry.cancel();
}

/**
 * The order decides the message: a caller who gave up hears that first, even when nobody is signed
 * in.
 */
async function readSnapshot(deadline: Deadline, caller?: AbortSignal) {
  if (caller?.aborted) throw cancelled();
  if (!authorization) throw signedOut();
  if (deadline.over()) throw stopError(caller);
  const snapshot = await deadline.within(authorization.read()).catch((error: unknown) => {
    // Once the deadline is over, any failure of the reading is reported as a cancellation or
    // timeout; before that the session's own error passes through.
    throw deadline.over() ? stopError(caller) : error;
  });
  if (deadline.over()) throw stopError(caller);
  if (!isCurrent(snapshot)) throw accountChanged();
  return snapshot;
}

/** The body is read here, but judged only once the account has been checked again. */
async function readBody(reply: Response, wantsAudio: boolean): Promise<{ body: unknown; parsed: boolean }> {
  // A refused audio request falls through to the text below, so that its JSON code and sentence
  // can still be read.
  if (wantsAudio && reply.ok) return { body: await reply.arrayBuffer(), parsed: false };
  if (reply.status === 204) return { body: null, parsed: false };
  const text = await reply.text();
  try {
    return { body: JSON.parse(text), parsed: true };
  } catch {
    return { body: null, parsed: false };
  }
}

interface Call {
  path: string;
  options: RequestOptions;
  deadline: Deadline;
  /**
   * Without it the request carries no token from here, skips the account checks and cannot be
   * cancelled by owner.
   */
  snapshot?: AuthorizationSnapshot;
  wantsAudio?: boolean;
}

/**
 * Makes a single attempt. The deadline is borrowed, since a retry goes on using it, and
 * withDeadline ends it.
 */
async function send({ path, options, deadline, snapshot, wantsAudio = false }: Call): Promise<Reply> {
  const { json, signal: caller, headers: given, ...rest } = options;
  const method = rest.method ?? 'GET';
  if (!allowedPath.test(path) || path.includes('..') || path.includes('://')) {
    throw new ApiError('Choose a valid Tembari API request.', 0, 'invalid_path');
  }

  // Cancelling by owner stops the deadline just as other endings do; this flag keeps it from being
  // reported as a timeout.
  let ownerLeft = false;
  const entry = snapshot && {
    owner: snapshot.owner,
    cancel() {
      ownerLeft = true;
      deadline.stop();
    },
  };
  if (entry) running.add(entry);

  const stopped = () =>
    ownerLeft ? new ApiError('Request cancelled after access or account changed.', 0, 'cancelled') : stopError(caller);
  const checkTime = () => {
    if (deadline.over()) throw stopped();
  };
  const checkAccount = () => {
    if (snapshot && !isCurrent(snapshot)) throw accountChanged();
  };

  const headers = new Headers({ ...given, ...uncached });
  // Set after the caller's headers, so it replaces an Accept given in any letter case.
  headers.set('Accept', wantsAudio ? 'audio/*, application/json' : 'application/json');
  // Tests for undefined, because null, 0 and false are valid JSON and are sent.
  if (json !== undefined) headers.set('Content-Type', 'application/json');
  if (snapshot) headers.set('Authorization', `Bearer ${snapshot.token}`);

  try {
    checkTime();
    checkAccount();
    const reply = await fetch(API_ORIGIN + path, {
      ...rest,
      method,
      headers,
      body: json === undefined ? rest.body : JSON.stringify(json),
      cache: 'no-store',
      credentials: 'omit',
      redirect: 'error',
      signal: deadline.signal,
    });
    const { body, parsed } = await deadline.within(readBody(reply, wantsAudio));
    // Comes before the body is judged, so a reply meant for the former account yields neither data
    // nor a message. It also wins over a timeout.
    checkAccount();
    checkTime();
    // A null body passes only with 204. A 200 holding broken JSON, or the JSON value null, ends as
    // invalid_response.
    if (reply.ok && (body !== null || reply.status === 204)) return { data: body, headers: reply.headers };
    logFailedReply(path, reply, parsed);
    const { status } = reply;
    if (reply.ok) throw new ApiError('Tembari returned an unreadable response. Please retry.', status, 'invalid_response');
    throw new ApiError(failureMessage(status, body), status, failureCode({ method, path, status, body }));
  } catch (error) {
    if (error instanceof ApiError) throw error;
    // What is left here came from fetch or from reading the body; it counts as a network failure
    // only while time remains.
    if (deadline.over()) throw stopped();
    throw unreachable();
  } finally {
    if (entry) running.delete(entry);
  }
}

async function withDeadline<T>({ timeoutMs = defaultTimeoutMs, signal }: RequestOptions, work: (deadline: Deadline) => Promise<T>) {
  const deadline = startDeadline(timeoutMs, signal);
  try {
    // The await matters: returning the bare promise would end the deadline before the work was
    // done.
    return await work(deadline);
  } finally {
    deadline.end();
  }
}

interface AuthorizedCall {
  owner?: string;
  wantsAudio?: boolean;
  /** Voice routes whose time is written to the console. */
  timed?: readonly string[];
}

/** Not only an old token: a phone whose clock is slow believes in one that has run out. */
const refusesToken = (error: unknown) => error instanceof ApiError && error.status === 401 && error.code !== 'voice_consent_required';

/**
 * Reads the session, sends, and after a refused token renews it and sends once more, all within
 * one deadline.
 */
const sendAuthorized = (path: string, options: RequestOptions, { owner, wantsAudio, timed = [] }: AuthorizedCall) =>
  withDeadline(options, async (deadline) => {
    const asked = performance.now();
    // The first call checks the owner the caller named, if any. The retry passes the first
    // snapshot's owner, so a request begun for one parent is never repeated for another.
    const authorize = async (expected = owner) => {
      const snapshot = await readSnapshot(deadline, options.signal);
      if (expected !== undefined && snapshot.owner !== expected) throw accountChanged();
      return snapshot;
    };
    const attempt = (snapshot: AuthorizationSnapshot) => send({ path, options, deadline, snapshot, wantsAudio });
    const snapshot = await authorize();
    const authorized = performance.now();
    try {
      return await attempt(snapshot).catch(async (error: unknown) => {
        if (!refusesToken(error)) throw error;
        // A binding exists by now, since readSnapshot throws without one. A failed renewal is
        // swallowed: the token then read decides what follows.
        await deadline.within(authorization!.renew(snapshot.token)).catch(() => undefined);
        const renewed = await authorize(snapshot.owner);
        // The same token would be refused again, so the first error stands. The second attempt has
        // no catch, which limits a call to two sends.
        if (renewed.token === snapshot.token) throw error;
        return attempt(renewed);
      });
    } finally {
      // The first figure covers only the first session reading; renewal and retry count as request
      // time. A path with a query matches no entry and is not logged.
      if (timed.includes(path)) logVoiceRequest(path, authorized - asked, performance.now() - authorized);
    }
  });

/** The parsed reply, or null for one without content. */
export const publicRequest = async (path: string, options: RequestOptions = {}): Promise<unknown> =>
  (await withDeadline(options, (deadline) => send({ path, options, deadline }))).data;

/** With an owner named, the call fails unless that parent is the one signed in. */
export const authorizedRequest = async (path: string, options: RequestOptions = {}, owner?: string): Promise<unknown> =>
  (await sendAuthorized(path, options, { owner, timed: ['/api/stt', '/api/gk', '/api/tts'] })).data;

export const authorizedJsonResponse = (path: string, options: RequestOptions = {}): Promise<Reply> =>
  sendAuthorized(path, options, { timed: ['/api/tts'] });

export async function authorizedAudioRequest(path: string, options: RequestOptions = {}) {
  const { data, headers } = await sendAuthorized(path, options, { wantsAudio: true });
  // A 204 has null data, which gives an empty array.
  return { bytes: new Uint8Array(data as ArrayBuffer), headers };
}

interface VoiceAuthorization {
  token: string;
  /** Fires when the caller gives up or the parent's requests are cancelled. */
  signal: AbortSignal;
  assertCurrent(): void;
  /** The voice stream reports the status of each of its own replies. */
  reportStatus(status: number): void;
  /**
   * Ends the handle without firing its signal; assertCurrent throws from then on.
   */
  dispose(): void;
}

/** Lends the session's token to the streamed voice, which sends its own requests. */
export async function nativeVoiceAuthorization(caller: AbortSignal): Promise<VoiceAuthorization> {
  // The time limit covers only the session reading. The handle itself lasts until it is cancelled
  // or disposed.
  const snapshot = await withDeadline({ signal: caller }, (deadline) => readSnapshot(deadline, caller));
  const controller = new AbortController();
  let disposed = false;

  const dispose = () => {
    disposed = true;
    running.delete(entry);
    caller.removeEventListener('abort', cancel);
  };
  const cancel = () => {
    controller.abort();
    dispose();
  };
  const assertCurrent = () => {
    if (disposed || caller.aborted || controller.signal.aborted) throw new ApiError('Conversation ended.', 0, 'cancelled');
    if (!isCurrent(snapshot)) throw accountChanged('Your account changed.');
  };
  const entry = { owner: snapshot.owner, cancel };

  running.add(entry);
  caller.addEventListener('abort', cancel);
  // A signal that has already fired does not call a new listener, so an abort during the reading
  // is caught by hand.
  if (caller.aborted) cancel();
  try {
    assertCurrent();
  } catch (error) {
    // Nobody receives the handle after a failure, so its entry and listener must be removed here.
    dispose();
    throw error;
  }
  return { token: snapshot.token, signal: controller.signal, assertCurrent, reportStatus: assertCurrent, dispose };
}
