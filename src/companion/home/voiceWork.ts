/** No screen shows this yet. One piece of work of the streamed voice, from its permission to its end. */
import type { VoiceConsentHeaders } from '../../account/voiceConsent';
import { ApiError } from '../../api/ApiError';
import { nativeVoiceAuthorization } from '../../api/client';
import { safeVoiceErrorCode } from '../../api/replyErrors';
import { findVoiceStream, type VoiceStreamEvent } from '../../platform/voiceStream';
import { assertVoiceConsentBinding } from '../listening/consentBinding';

interface VoiceWork {
  kind: 'speech' | 'answer';
  /** Said where the device has no such voice. */
  missing: string;
  request: string;
  child: string;
  signal: AbortSignal;
  headers: VoiceConsentHeaders;
}

interface RunningWork {
  signal: AbortSignal;
  /** Throws once the exchange is over or another parent has signed in. */
  assertCurrent: () => void;
  cancel: () => void;
  /** Hands the request over, and settles with it. */
  run: () => Promise<void>;
  listen: (receive: (event: VoiceStreamEvent) => void) => void;
}

let works = 0;

function consentText(headers: VoiceConsentHeaders, child: string) {
  try {
    const bound = assertVoiceConsentBinding(undefined, headers);
    if (bound['X-Tembari-Child'] === child && bound['X-Tembari-Purpose'] === 'tavro_conversation') return JSON.stringify(bound);
  } catch {
    // Refused below, like any other consent that is not this child's.
  }
  throw new ApiError('Voice authorization changed. Start again.', 400, 'invalid_voice_consent_binding');
}

const ownCodes = ['network', 'unsupported', 'cancelled', 'invalid_voice_consent_binding'];

/** What the streamed voice's own failure means to the app. */
export function streamError(error: unknown) {
  if (error instanceof ApiError) return error;
  const { code, userInfo } = (error ?? {}) as { code?: unknown; userInfo?: { status?: unknown; code?: unknown } };
  const name = typeof code === 'string' ? code : 'stream_failed';
  const status = Number(/^http_([345]\d\d)$/.exec(name)?.[1] ?? 0);
  const ofService = status && userInfo?.status === status && typeof userInfo.code === 'string' ? safeVoiceErrorCode(status, userInfo.code) : undefined;
  const known = ofService ?? (status || ownCodes.includes(name) ? name : 'stream_failed');
  return new ApiError('Your companion could not connect. Tap to try again.', status, known);
}

/** Whatever comes of it, the module is told to stop and nothing is left listening. */
export async function withVoiceStream<Result>({ kind, missing, request, child, signal, headers }: VoiceWork, work: (running: RunningWork) => Promise<Result>) {
  const stream = findVoiceStream();
  if (!stream) throw new ApiError(missing, 0, 'unsupported');
  const consent = consentText(headers, child);
  const exchange = await nativeVoiceAuthorization(signal);
  const tag = `${kind}-${(works += 1)}`;
  const cancel = () => stream.cancel(tag);
  let receive: (event: VoiceStreamEvent) => void = () => {};
  const subscription = stream.addListener('TembariVoiceStream', (event) => {
    if (event.tag === tag) receive(event);
  });
  exchange.signal.addEventListener('abort', cancel);
  try {
    return await work({
      signal: exchange.signal,
      assertCurrent: exchange.assertCurrent,
      cancel,
      run: () => stream[kind === 'speech' ? 'play' : 'answer'](tag, request, exchange.token, child, consent),
      listen: (next) => (receive = next),
    });
  } finally {
    subscription.remove();
    exchange.signal.removeEventListener('abort', cancel);
    cancel();
    exchange.dispose();
  }
}
