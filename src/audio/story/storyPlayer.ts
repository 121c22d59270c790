/** Plays one long recording: from anywhere, to the end or to a given moment, one playback at a time. */
import { errorSentence } from '../../lib/errorSentence';
import { createState } from '../../lib/state';
import { withAudioDevice } from '../speaker/audioDevice';
import { hearClip, type ClipStatus } from '../speaker/clipPlayback';

export interface TrackStatus extends ClipStatus {
  loaded: boolean;
  /** The phone began its audio anew: whatever sounded has stopped without a fault. */
  reset: boolean;
}

/** A recording in a player of the device. */
export interface Track {
  status(): TrackStatus;
  /** Returns how to stop listening. */
  listen(report: (status: TrackStatus) => void): () => void;
  play(rate: number): void;
  pause(): void;
  seek(seconds: number): Promise<void>;
  reload(): void;
  release(): void;
}

interface Device<Source> {
  open: (source: Source) => Track;
  readySpeaker: () => Promise<void>;
  appIsActive: () => boolean;
}

const says = {
  interrupted: 'Narration could not play. Try again or continue reading.',
  stalled: 'Narration stopped loading. Try again or continue reading.',
  silent: 'Narration could not start. Try again or continue reading.',
};

interface PlayerState {
  phase: 'idle' | 'starting' | 'playing' | 'paused' | 'ended' | 'error';
  /** False while a started recording waits for more of itself. */
  sounding: boolean;
  loaded: boolean;
  /** Seconds. */
  position: number;
  duration: number;
  error: string | null;
}
const silence: PlayerState = { phase: 'idle', sounding: false, loaded: false, position: 0, duration: 0, error: null };

interface Stretch {
  from?: number;
  to?: number;
  rate: number;
}

const reportMs = 50;
const boundaryMs = 20;
const loadLimitMs = 11_000;

const isAtEnd = ({ position, duration }: { position: number; duration: number }) => duration > 0 && position >= duration - 0.05;

/** A length that isn't known yet sets no limit. */
const within = ({ duration }: { duration: number }, seconds: number) => Math.min(Math.max(0, seconds), duration || Infinity);

function pass(milliseconds: number, signal: AbortSignal) {
  return new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      signal.removeEventListener('abort', end);
      resolve();
    };
    const timer = setTimeout(end, milliseconds);
    signal.addEventListener('abort', end);
  });
}

async function untilLoaded(track: Track, signal: AbortSignal) {
  for (let waited = 0; !track.status().loaded && !signal.aborted; waited += reportMs) {
    if (waited >= loadLimitMs) throw new Error(says.silent);
    await pass(reportMs, signal);
  }
}

export function createStoryPlayer<Source>({ open, readySpeaker, appIsActive }: Device<Source>) {
  const { current, change, subscribe } = createState(silence);
  let track: Track | null = null;
  let playback: AbortController | undefined;
  /** Where the last playback was to end. */
  let boundary: number | undefined;

  const leave = () => {
    playback?.abort();
    playback = undefined;
  };
  function pause() {
    leave();
    if (current().phase === 'starting' || current().phase === 'playing') change({ phase: 'paused', sounding: false });
  }
  const fail = (error: string) => {
    leave();
    change({ phase: 'error', sounding: false, error });
  };

  /** What the player tells, and its position more often than it does: a word is soon over. */
  function follow(playing: Track, report: (status: ClipStatus) => void) {
    const to = boundary;
    let sounded = false;
    let reported = 0;
    const hear = (status: TrackStatus) => {
      reported = Date.now();
      // Somebody else took the sound, or the phone did.
      const stopped = sounded && !status.playing && !status.buffering && !status.finished && !isAtEnd(status);
      sounded = status.playing;
      if (status.reset || stopped) return pause();
      report(status);
    };
    const stopListening = playing.listen(hear);
    const timer = setInterval(
      () => {
        const status = playing.status();
        if (to !== undefined && status.position >= to) report({ ...status, finished: true });
        else if (Date.now() - reported >= reportMs) hear(status);
      },
      to === undefined ? reportMs : boundaryMs,
    );
    return () => {
      clearInterval(timer);
      stopListening();
    };
  }

  async function prepare(playing: Track, from: number | undefined, signal: AbortSignal) {
    playing.pause();
    await readySpeaker();
    if (from !== undefined) await untilLoaded(playing, signal);
    if (signal.aborted) return;
    const status = playing.status();
    if (from !== undefined) await playing.seek(within(status, from));
    else if (isAtEnd(status)) await playing.seek(0);
  }

  /** True once the stretch was heard to its end; false when it failed or gave way to something else. */
  async function play({ from, to, rate }: Stretch): Promise<boolean> {
    leave();
    if (!track) {
      fail('Narration is not available for this story.');
      return false;
    }
    const playing = track;
    const { signal } = (playback = new AbortController());
    boundary = to !== undefined && to > (from ?? 0) ? to : undefined;
    change({ phase: 'starting', sounding: false, error: null });
    if (!appIsActive()) {
      pause();
      return false;
    }
    try {
      await withAudioDevice(signal, async () => {
        await prepare(playing, from, signal);
        if (signal.aborted) return;
        change({ phase: 'playing' });
        await hearClip(
          { play: () => playing.play(rate), listen: (report) => follow(playing, report), release: () => playing.pause() },
          { signal, says, onProgress: (position, duration, sounding) => change({ position, duration, sounding }) },
        );
      });
      if (signal.aborted) return false;
      leave();
      change({ phase: 'ended', sounding: false });
      return true;
    } catch (error) {
      if (!signal.aborted) fail(current().phase === 'playing' ? errorSentence(error, says.interrupted) : says.silent);
      return false;
    }
  }

  return {
    current,
    subscribe,
    play,
    pause,
    /** Opens a recording in place of the last one, or none. Returns how to close it. */
    open(source: Source | null) {
      const opened = source === null ? null : open(source);
      track = opened;
      boundary = undefined;
      const stopListening = opened?.listen(({ duration, loaded }) => {
        if (duration !== current().duration || loaded !== current().loaded) change({ duration, loaded });
      });
      return () => {
        leave();
        stopListening?.();
        opened?.release();
        track = null;
        change(silence);
      };
    },
    async seek(seconds: number, rate: number) {
      if (!track || !Number.isFinite(seconds)) return;
      const { phase } = current();
      const position = within(track.status(), seconds);
      // A playback under way goes on from there.
      if (phase === 'starting' || phase === 'playing') return void play({ from: position, to: boundary, rate });
      try {
        await track.seek(position);
        change({ position });
      } catch {
        fail('That place in the narration is not ready. Please try again.');
      }
    },
    /** Loads the recording afresh and goes on where it stopped, as far as it was to go. */
    retry(rate: number) {
      if (!track) return;
      leave();
      try {
        track.reload();
      } catch {
        return fail('Narration is still unavailable. You can continue reading.');
      }
      void play({ from: current().position, to: boundary, rate });
    },
  };
}

export type StoryPlayer = ReturnType<typeof createStoryPlayer>;

/** What a screen shows: a recording that waits for more of itself counts as loading. */
export function narrationStatus(state: PlayerState): 'idle' | 'loading' | 'playing' | 'paused' | 'ended' | 'error' {
  const { phase, sounding } = state;
  if (phase === 'starting' || (phase === 'playing' && !sounding)) return 'loading';
  if (phase === 'paused' && isAtEnd(state)) return 'ended';
  return phase;
}
