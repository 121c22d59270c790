/** Plays recordings one playback at a time, and gives the speaker back only when nothing can sound any more. */
import { acquireAudioDevice } from '../../audio/speaker/audioDevice';
import { readySpeaker } from '../../audio/speaker/speaker';
import { temporaryAudio } from '../../audio/speaker/temporaryAudio';
import { keepScreenAwake } from '../../platform/screenAwake';
import type { OnWorkbookProgress, WorkbookProgress } from './workbookAudio';

const stallMs = 15_000;
const watchMs = 250;

/** A player of the device with its recordings in it. */
export interface DevicePlayer<Status> {
  play(): void;
  pause(): void;
  /** Returns how to stop listening. */
  listen(report: (status: Status) => void): () => void;
  /** What ends the player, in order. Each step fails unless it shows that it has worked. */
  endings: readonly (() => void)[];
}

export interface Heard {
  progress?: WorkbookProgress;
  /** The recording went on. */
  moved?: boolean;
  ended?: boolean;
}

interface PlayerKind<Status> {
  /** Names the temporary files. */
  prefix: string;
  open(addresses: readonly string[], rate: number): DevicePlayer<Status>;
  /** Judges each report in turn; it throws when something else is heard than was to be. */
  follow(recordings: number): (status: Status, paused: boolean) => Heard;
}

interface Session {
  /** Whether it may still sound. */
  authorized: () => boolean;
  rate: () => number;
}

interface Playback {
  signal: AbortSignal;
  onProgress: OnWorkbookProgress;
}

/** Something may still sound, so nothing else may until the app has started anew. */
class StillSounding extends Error {
  constructor() {
    super('workbook_audio_cleanup_failed_restart_required');
  }
}

const errorOf = (error: unknown, otherwise: string) => (error instanceof Error ? error : new Error(otherwise));

const isGone = (error: unknown) => /already released|unable to find the native shared object/i.test(String(error));

function endPlayer({ endings }: Pick<DevicePlayer<never>, 'endings'>) {
  let ended = true;
  for (const step of endings) {
    try {
      step();
    } catch (error) {
      ended &&= isGone(error);
    }
  }
  if (!ended) throw new StillSounding();
}

export function createRecordingPlayer<Status>({ prefix, open, follow }: PlayerKind<Status>, { authorized, rate }: Session) {
  let underWay: { pause(): boolean; resume(): boolean; stop(): void } | undefined;

  const hear = (player: DevicePlayer<Status>, recordings: number, check: () => void, { signal, onProgress }: Playback) =>
    new Promise<void>((resolve, reject) => {
      const judge = follow(recordings);
      let over = false;
      let paused = false;
      let movedAt = performance.now();
      let stopListening = () => {};

      function end(error?: Error) {
        if (over) return;
        over = true;
        underWay = undefined;
        clearInterval(watchdog);
        signal.removeEventListener('abort', stop);
        stopListening();
        try {
          endPlayer(player);
        } catch (failure) {
          return reject(failure);
        }
        if (error) reject(error);
        else resolve();
      }
      const stop = () => end(new Error('workbook_cancelled'));
      /** True when the step worked; a failure ends the playback. */
      const attempt = (step: () => void, failure: string) => {
        try {
          check();
          step();
          return true;
        } catch (error) {
          end(errorOf(error, failure));
          return false;
        }
      };

      const watchdog = setInterval(
        () =>
          attempt(() => {
            if (paused) movedAt = performance.now();
            else if (performance.now() - movedAt > stallMs) throw new Error('workbook_playback_stalled');
          }, 'workbook_playback_interrupted'),
        watchMs,
      );
      signal.addEventListener('abort', stop, { once: true });
      underWay = {
        stop,
        pause: () =>
          paused ||
          attempt(() => {
            player.pause();
            paused = true;
          }, 'workbook_pause_failed'),
        resume: () =>
          attempt(() => {
            if (!paused) return;
            player.play();
            paused = false;
            movedAt = performance.now();
          }, 'workbook_resume_failed'),
      };

      attempt(() => {
        stopListening = player.listen((status) => {
          if (over) return;
          attempt(() => {
            const { progress, moved, ended } = judge(status, paused);
            if (moved) movedAt = performance.now();
            // Some players go on by themselves after an interruption.
            if (paused && progress?.playing) return player.pause();
            if (progress) onProgress(progress);
            if (ended) end();
          }, 'workbook_playback_interrupted');
        });
        player.play();
      }, 'workbook_playback_interrupted');
    });

  return {
    /** Settles once the recordings have been heard to their end, or a failure or `stop` has ended them. */
    async play(recordings: readonly Uint8Array[], { signal, onProgress }: Playback, prove = () => {}) {
      const check = () => {
        if (signal.aborted || !authorized()) throw new Error('workbook_cancelled');
      };
      const release = await acquireAudioDevice(signal);
      const letSleep = keepScreenAwake();
      const files: ReturnType<typeof temporaryAudio>[] = [];
      let silent = true;
      try {
        check();
        prove();
        for (const bytes of recordings) files.push(temporaryAudio(prefix, bytes));
        await readySpeaker();
        check();
        const addresses = files.map(({ uri }) => uri);
        await hear(open(addresses, rate()), recordings.length, check, { signal, onProgress });
      } catch (error) {
        silent = !(error instanceof StillSounding);
        throw error;
      } finally {
        letSleep();
        if (silent) {
          for (const file of files) file.dispose();
          release();
        }
      }
    },
    pause: () => underWay?.pause() ?? false,
    resume: () => underWay?.resume() ?? false,
    stop: () => underWay?.stop(),
  };
}
