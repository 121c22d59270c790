/*
 * Starts a prepared microphone and polls it every 100 ms, passing each level to the gate and to
 * the screen, until the gate ends the turn, the child sends it, or an error is thrown. Abort, loss
 * and a touch only wake the loop, which then decides what they mean. Preparing, stopping and
 * closing the microphone stay with the caller.
 */
import type { Microphone } from '../../platform/microphone';
import { captureMeter, type CaptureMeter } from './captureMeter';
import { SPEECH_TURN_LIMIT_MS, SpeechTurnGate } from './speechTurnGate';
import { turnCancelled, type ListeningTurn } from './turn';

interface Capture extends ListeningTurn {
  microphone: Microphone;
  onLevel: (level: CaptureMeter) => void;
  /** Gives the child's own way to end the recording. */
  onSendable: (send: () => void) => void;
}

const pollMs = 100;
const startsWithinMs = 3000;
/** A touch that comes at once was meant for something else. */
const shortestSendMs = 500;

let captures = 0;

const log = (event: string, detail: object) => console.info('[Tembari voice turn]', JSON.stringify({ event, ...detail }));

/** Devices say in words of their own what went wrong; those help no child. */
function attempt<Result>(step: () => Result, otherwise: string) {
  try {
    return step();
  } catch {
    throw new Error(otherwise);
  }
}

/** Records until the child has finished. True when there may be words in it. */
export async function captureSpeech({ microphone, signal, name, says, check, latency, onStage, onLevel, onSendable }: Capture) {
  const gate = new SpeechTurnGate({ pauseMs: 1500 });
  const captureId = `${name}-${(captures += 1)}`;
  const opened = performance.now();
  let begun: number | undefined;
  let sequence = 0;
  let sent = false;
  let lost = false;
  let wake = () => {};
  // Counts from the first poll that found the recorder running, and is 0 before that. The cap
  // matters because a late timer can overshoot, and a meter beyond the limit is not valid.
  const elapsed = () => (begun === undefined ? 0 : Math.min(SPEECH_TURN_LIMIT_MS, performance.now() - begun));

  /** True when the child has finished. */
  function poll() {
    const status = attempt(microphone.status, says.unavailable);
    if (lost || status.lost) throw new Error(says.interrupted);
    if (!status.recording) {
      // Either a running recorder ended by itself, or it has not begun within 3 s of the call.
      if (begun !== undefined || performance.now() - opened >= startsWithinMs) throw new Error(says.stopped);
      return false;
    }
    if (begun === undefined) {
      begun = performance.now();
      onStage('listening');
    }
    const elapsedMs = elapsed();
    const heardBefore = gate.heard;
    const over = gate.update(status.level, elapsedMs);
    onLevel(captureMeter(captureId, sequence++, elapsedMs, status.level));
    if (gate.heard && !heardBefore) log('speech-started', { elapsedMs });
    if (over) log('capture-ended', { elapsedMs, silenceMs: gate.silenceFor(elapsedMs), heardSpeech: gate.heard });
    return over;
  }
  const nextPoll = () =>
    new Promise<void>((resolve) => {
      const timer = setTimeout(resolve, pollMs);
      // Takes the timer along, so none stays behind when the wait ends early.
      wake = () => {
        clearTimeout(timer);
        resolve();
      };
    });

  const leave = () => wake();
  signal.addEventListener('abort', leave);
  const forgetLoss = microphone.onLost(() => {
    lost = true;
    wake();
  });
  onSendable(() => {
    // A touch before the recording has begun is dropped too, as elapsed() is still 0; it is not
    // remembered for later.
    if (elapsed() < shortestSendMs) return;
    sent = true;
    wake();
  });
  try {
    attempt(microphone.start, says.silent);
    for (;;) {
      if (signal.aborted) throw turnCancelled(says.cancelled);
      check();
      // A touch is looked at before the microphone, so it ends the turn normally even if the
      // recorder was lost in the same moment.
      if (sent || poll()) break;
      await nextPoll();
    }
  } finally {
    signal.removeEventListener('abort', leave);
    forgetLoss();
  }

  // The first match wins, so a touch counts as one even at the time limit.
  const reason = sent ? 'manual-send' : elapsed() >= SPEECH_TURN_LIMIT_MS ? 'capture-limit' : gate.heard ? 'meter-pause' : 'no-speech';
  latency.captureEnded(reason, gate.silenceFor(elapsed()));
  latency.begin('capture-close');
  onStage('closing');
  return sent || gate.shouldTranscribe;
}
