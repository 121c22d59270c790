import { keepScreenAwake } from '../../platform/screenAwake';

interface Waiter {
  grant: (release: () => void) => void;
  leave: () => void;
}

const audioError = (message: string, code: 'cancelled' | 'audio_busy') => Object.assign(new Error(message), { code });

export const audioCancelled = () => audioError('Audio request cancelled.', 'cancelled');

/** The phone has one speaker and one microphone: whoever wants them queues, and gives them back when its sound has ended. */
export function createAudioDeviceCoordinator(waitLimitMs = 12_000) {
  let held = false;
  const queue: Waiter[] = [];

  function take() {
    held = true;
    let released = false;
    return () => {
      if (released) return;
      released = true;
      held = false;
      grantNext();
    };
  }

  function grantNext() {
    if (held) return;
    const next = queue.shift();
    if (!next) return;
    next.leave();
    next.grant(take());
  }

  function acquire(signal: AbortSignal) {
    return new Promise<() => void>((resolve, reject) => {
      if (signal.aborted) return reject(audioCancelled());
      const giveUp = (error: Error) => {
        queue.splice(queue.indexOf(waiter), 1);
        waiter.leave();
        reject(error);
      };
      const cancel = () => giveUp(audioCancelled());
      const timer = setTimeout(
        () => giveUp(audioError('The previous audio is still closing. Tap to try again.', 'audio_busy')),
        waitLimitMs,
      );
      const waiter: Waiter = {
        grant(release) {
          if (!signal.aborted) return resolve(release);
          // Whoever ended on the same signal has freed the device before this waiter heard of it.
          release();
          reject(audioCancelled());
        },
        leave() {
          clearTimeout(timer);
          signal.removeEventListener('abort', cancel);
        },
      };
      signal.addEventListener('abort', cancel, { once: true });
      queue.push(waiter);
      grantNext();
    });
  }

  async function run<Result>(signal: AbortSignal, task: () => Promise<Result>) {
    const release = await acquire(signal);
    const letSleep = keepScreenAwake();
    try {
      if (signal.aborted) throw audioCancelled();
      return await task();
    } finally {
      letSleep();
      release();
    }
  }

  /** For short taps, which never wait and never jump the queue. */
  const tryAcquire = () => (held || queue.length ? null : take());

  return { acquire, run, tryAcquire };
}

export const {
  acquire: acquireAudioDevice,
  run: withAudioDevice,
  tryAcquire: tryAcquireAudioDevice,
} = createAudioDeviceCoordinator();
