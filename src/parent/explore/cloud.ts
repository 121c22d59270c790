/** The online copy of a child’s practice. A parent allows it; the service plays every session again before it believes it. */
import * as v from 'valibot';
import { assertAccountContext, getAccountEpoch } from '../../account/accountEpoch';
import { initializeAuth, scopedDatabaseClient } from '../../account/authClient';
import type { VoiceConsentHeaders } from '../../account/voiceConsent';
import { ApiError } from '../../api/ApiError';
import { authorizedRequest } from '../../api/client';
import { startDeadline } from '../../lib/deadline';
import { digest } from '../../lib/recordingIdentity';
import { exploreIntent, type ExploreIntentContext } from './intents';
import { usualPool, type ExploreCheckpoint } from './record';

export const EXPLORE_CONSENT_VERSION = 'rupo-explore-private-v2';

type CloudAction = 'capabilities' | 'consent' | 'reconcile' | 'read' | 'delete';
const answersWithinMs = 12_000;

/**
 * Asks the hosted function for one action in the name of a signed-in parent who isn't anonymous.
 * The result stays unknown: exploreCapability and syncExplore check its shape themselves, while
 * setExploreRemoteConsent hands it on as it came.
 */
export async function exploreCloud(action: CloudAction, child: string, body: object = {}, signal?: AbortSignal): Promise<unknown> {
  const { client } = await initializeAuth();
  // Taken before the session is read, so that both checks of owner and epoch below, before the
  // request and after the reply, refer to the account as it was before these waits.
  const epoch = getAccountEpoch();
  const { data: signedIn, error: unread } = await client.auth.getSession();
  const { session } = signedIn;
  if (unread || !session || session.user.is_anonymous) throw new ApiError('Sign in with a parent account.', 401, 'signed_out');
  const owner = session.user.id;
  assertAccountContext(owner, epoch);
  const hosted = await scopedDatabaseClient(session, epoch);

  const deadline = startDeadline(answersWithinMs, signal);
  // A rejection, such as one by the deadline, becomes a reply with an error, so deadline.end() is
  // still reached. Action and child follow the spread, so a body can't replace them.
  const reply = await deadline
    .within(hosted.functions.invoke<unknown>('rupo-explore-private', { body: { ...body, action, child }, signal: deadline.signal }))
    .catch((error: unknown) => ({ data: null, error }));
  deadline.end();
  assertAccountContext(owner, epoch);
  // Asked before reply.error, because a cancelled request can come back as an error too and would
  // then be reported as a 503 outage.
  if (signal?.aborted) throw new ApiError('Cancelled.', 0, 'cancelled');
  if (reply.error) {
    throw new ApiError('Explore cloud is unavailable. Your local practice is safe. Please retry.', 503, 'explore_cloud_unavailable');
  }
  return reply.data;
}

/**
 * Further fields are allowed, but a reply for another consent version doesn't fit and makes
 * exploreCapability throw, unlike a fitting reply with enabled false.
 */
const capability = v.looseObject({
  enabled: v.boolean(),
  consentActive: v.boolean(),
  consentVersion: v.literal(EXPLORE_CONSENT_VERSION),
  contentHash: v.string(),
  reason: v.string(),
});
export type ExploreCapability = v.InferOutput<typeof capability>;

export async function exploreCapability(child: string, signal?: AbortSignal): Promise<ExploreCapability> {
  const reply = await exploreCloud('capabilities', child, {}, signal);
  if (v.is(capability, reply)) return reply;
  throw new Error('Explore availability could not be verified');
}

export const setExploreRemoteConsent = (child: string, granted: boolean) => exploreCloud('consent', child, { granted });

/**
 * Built for one checkpoint, with what was sent as the only accepted values: after 7 events a
 * receipt with an eventCount of 6 is refused, as is one for another session or pack.
 */
const receiptOf = ({ sessionId, packHash, replayEvents }: ExploreCheckpoint) =>
  v.looseObject({
    verification: v.literal('server-replayed'),
    sessionId: v.literal(sessionId),
    packHash: v.literal(packHash),
    eventCount: v.literal(replayEvents.length),
    digest,
  });
export type ExploreReceipt = v.InferOutput<ReturnType<typeof receiptOf>>;

/** Sends one session. Only class 1 with its small pool has an online copy; all else stays on the device. */
export async function syncExplore(checkpoint: ExploreCheckpoint, signal?: AbortSignal): Promise<ExploreReceipt | { verification: 'local-unverified' }> {
  const { scope, poolSize = usualPool, replayComplete, replayEvents, sessionId, packHash, adultAssisted } = checkpoint;
  // Without replayEvents the last comparison is undefined > 0, which is false, so such a
  // checkpoint is answered here and no request is made.
  const sendable = scope.classId === 'class-1' && poolSize === usualPool && replayComplete === true && replayEvents?.length > 0;
  if (!sendable) return { verification: 'local-unverified' };
  const reply = await exploreCloud('reconcile', scope.child, { sessionId, packHash, events: replayEvents, adultAssisted }, signal);
  if (v.is(receiptOf(checkpoint), reply)) return reply;
  throw new Error('Unverified practice receipt');
}

interface TurnIdentity {
  sessionId: string;
  generation: number;
  turnId: string;
  revision: number;
}

/** What the child said, and to which moment of the practice it belongs. */
export async function exploreTurn(text: string, { sessionId, generation, turnId, revision }: TurnIdentity, context: ExploreIntentContext, signal?: AbortSignal) {
  if (signal?.aborted) throw new Error('Cancelled');
  return { identity: { sessionId, generation, turnId, revision }, plan: exploreIntent(text, context) };
}

/**
 * Both limits count the bytes of the whole recording and are themselves allowed.
 */
const shortestRecording = 44;
const longestRecording = 384_044;
const lettersOfTurn = 600;
const transcript = v.object({ text: v.fallback(v.string(), ''), outcome: v.optional(v.unknown()) });

export async function transcribeExplore(child: string, audio: Uint8Array, language: string, headers: VoiceConsentHeaders, signal?: AbortSignal) {
  const mark = (from: number) => String.fromCharCode(...audio.subarray(from, from + 4));
  if (audio.length < shortestRecording || audio.length > longestRecording || mark(0) !== 'RIFF' || mark(8) !== 'WAVE') {
    throw new Error('Use one short voice turn');
  }
  // The fixed headers follow the spread and so win over a consent header spelt the same.
  // audio.slice() gives the request its own bytes, even when audio is a view of a larger buffer.
  const reply = await authorizedRequest('/api/stt', {
    method: 'POST',
    headers: {
      ...headers,
      'X-Tembari-Child': child,
      'X-Tembari-Purpose': 'tavro_conversation',
      'Content-Type': 'audio/wav',
      'X-Tavro-Language': language,
    },
    body: audio.slice(),
    timeoutMs: answersWithinMs,
    signal,
  });
  const { text, outcome } = v.parse(transcript, reply);
  // Cut to 600 because exploreIntent throws on anything longer. A missing text has become '' by
  // now, and an absent outcome leaves certain false.
  return { text: text.trim().slice(0, lettersOfTurn), certain: outcome === 'recognized' };
}
