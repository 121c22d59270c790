/** Hears a child speak: one turn at the microphone, from the parent's consent to the child's words. */
import { ApiError } from '../../api/ApiError';
import { withAudioDevice } from '../../audio/speaker/audioDevice';
import { createQueue } from '../../lib/ownedQueue';
import { createState } from '../../lib/state';
import { microphoneAllowed, openMicrophone, type Microphone, type Recording } from '../../platform/microphone';
import { captureSpeech } from './capture';
import type { CaptureMeter } from './captureMeter';
import { askPermission } from './permission';
import { transcribeTurn } from './transcribeTurn';
import { recordingLimit, turnCancelled, within, type ListeningTurn } from './turn';

/** Whoever listens or answers waits here for the one before, however long that takes. */
export const voiceTurns = createQueue();

/** A recorder may never answer. Then it is let go, or the whole app would stay silent. */
const recorderMs = 5000;

async function understand(recording: Recording | null, { signal, says, language, latency, check, authorize, onStage }: ListeningTurn) {
  if (!recording?.size || recording.size >= recordingLimit) throw new Error(says.unreadable);
  const bytes = await recording.read();
  check();
  const headers = await authorize();
  onStage('recognising');
  latency.begin('recognition');
  try {
    return await transcribeTurn(bytes, language, headers, signal, recording.type);
  } finally {
    latency.end('recognition');
  }
}

export function createListener() {
  const { current, change, subscribe } = createState<{ level: CaptureMeter | null }>({ level: null });
  let send = () => {};

  async function capture(microphone: Microphone, turn: ListeningTurn) {
    try {
      return await captureSpeech({ ...turn, microphone, onLevel: (level) => change({ level }), onSendable: (next) => (send = next) });
    } finally {
      send = () => {};
      change({ level: null });
    }
  }

  async function record(turn: ListeningTurn) {
    const { says, check, latency, onStage } = turn;
    const microphone = openMicrophone();
    const recorder = async (step: () => Promise<void>) => {
      try {
        await within({ ...turn, limitMs: recorderMs }, step);
      } catch (error) {
        throw turn.signal.aborted ? error : new Error(says.silent);
      }
      check();
    };
    try {
      await recorder(microphone.prepare);
      const mayHoldWords = await capture(microphone, turn);
      await recorder(microphone.stop);
      latency.end('capture-close');
      onStage('preparing');
      return mayHoldWords ? await understand(microphone.recording(), turn) : '';
    } finally {
      // Also for a child who has left.
      await within({ says, limitMs: recorderMs, signal: new AbortController().signal }, microphone.close).catch(() => undefined);
    }
  }

  async function listen(turn: ListeningTurn) {
    const { says, latency, check, authorize, onStage } = turn;
    latency.reset();
    onStage('checking');
    await authorize();
    let allowed = await within(turn, microphoneAllowed);
    if (!allowed) {
      allowed = await askPermission(turn);
      // The parent who was asked may have changed more than this.
      if (allowed) await authorize();
    }
    check();
    if (!allowed) throw new ApiError(says.refused, 0, 'microphone');
    return record(turn);
  }

  return {
    /** The microphone's level while it is open. */
    current,
    subscribe,
    /** The child is done speaking. */
    send: () => send(),
    /** The child's words; empty when there were none. What was recorded is gone before this settles. */
    hear: (turn: ListeningTurn) =>
      voiceTurns(() => {
        if (turn.signal.aborted) throw turnCancelled(turn.says.cancelled);
        return withAudioDevice(turn.signal, () => listen(turn));
      }),
  };
}
