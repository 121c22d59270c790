/** The voice of a workbook session: one clip, or a kind word and the step's own line, one at a time. */
import type { AudioStatus } from 'expo-audio';
import { companionPace } from '../../audio/lesson/companionPace';
import { openPlayer } from '../../audio/speaker/speaker';
import { openPlaylist, type PlaylistStatus } from '../../platform/playlist';
import { validateWorkbookClip, validateWorkbookSequence, type WorkbookClip, type WorkbookSequence } from './clip';
import { followClip, followSequence } from './heard';
import { createRecordingPlayer, type DevicePlayer } from './player';
import { loadBundledWorkbookRecording } from './recordings';
import type { OnWorkbookProgress, WorkbookAudio } from './workbookAudio';

/**
 * Milliseconds between two reports of where the voice is, the same for both kinds of player.
 */
const reportMs = 100;

/**
 * An ending step counts as done unless it throws, so a player that goes on playing has to become
 * an error.
 */
const silent = (playing: boolean) => {
  if (playing) throw new Error('This player still sounds.');
};

/**
 * Gives the single player and the playlist one shape, so that `createRecordingPlayer` can drive
 * either. All endings are run even if one fails, and a failure other than a player already gone
 * keeps the speaker taken.
 */
const open = {
  clip([address]: readonly string[], rate: number): DevicePlayer<AudioStatus> {
    const player = openPlayer(address!, reportMs);
    return {
      play() {
        // Without pitch correction a slower voice would also sound deeper. Resuming comes through
        // here as well, so pitch and rate are set anew each time.
        player.shouldCorrectPitch = true;
        player.setPlaybackRate(rate, 'high');
        player.play();
      },
      pause: () => player.pause(),
      listen(report) {
        const subscription = player.addListener('playbackStatusUpdate', report);
        return () => subscription.remove();
      },
      endings: [
        () => {
          // The state is read back after the pause, as a pause that returns without an error
          // doesn't yet prove silence.
          player.pause();
          silent(player.playing);
        },
        () => player.remove(),
        () => player.release(),
      ],
    };
  },
  sequence(addresses: readonly string[], rate: number): DevicePlayer<PlaylistStatus> {
    const playlist = openPlaylist(addresses, reportMs);
    return {
      play: () => playlist.play(rate),
      pause: () => playlist.pause(),
      listen: (report) => playlist.listen(report),
      endings: [
        () => playlist.pause(),
        () => {
          // The proof is an empty list that isn't playing, asked for while the playlist still
          // exists. One track left is enough to fail.
          playlist.clear();
          const { trackCount, playing } = playlist.status();
          silent(playing || trackCount > 0);
        },
        () => playlist.destroy(),
        () => playlist.release(),
      ],
    };
  },
};

type ClassLevel = () => string | null | undefined;

/**
 * The class level is read anew when a playback opens its player, so a change of level counts from
 * the next playback on and not in the middle of one.
 */
const sessionOf = (authorized: () => boolean, classLevel: ClassLevel) => ({ authorized, rate: () => companionPace(classLevel()) });

export function createWorkbookNativeAudio(authorized: () => boolean, classLevel: ClassLevel) {
  const player = createRecordingPlayer({ prefix: 'workbook', open: open.clip, follow: followClip }, sessionOf(authorized, classLevel));
  return {
    ...player,
    loadSaved: loadBundledWorkbookRecording,
    // Replaces the spread `play`, which takes a list of bytes; a clip is a list of one.
    play: ({ bytes }: WorkbookClip, signal: AbortSignal, onProgress: OnWorkbookProgress) => player.play([bytes], { signal, onProgress }),
  };
}

export function createNativeWorkbookSequence(authorized: () => boolean, classLevel: ClassLevel) {
  const player = createRecordingPlayer({ prefix: 'workbook-sequence', open: open.sequence, follow: followSequence }, sessionOf(authorized, classLevel));
  return {
    ...player,
    // The sequence is proven again once the speaker has been acquired and before any file is
    // written, because it may have changed during the wait.
    play: (sequence: WorkbookSequence, signal: AbortSignal, onProgress: OnWorkbookProgress) =>
      player.play(
        sequence.segments.map(({ bytes }) => bytes),
        { signal, onProgress },
        () => validateWorkbookSequence(sequence),
      ),
  };
}

/**
 * Joins both players into one voice. They share `active`, which names the playback that pause and
 * resume are meant for, and starting either kind ends whatever was under way.
 */
export function createWorkbookPlayback(authorized: () => boolean, classLevel: ClassLevel, loader?: WorkbookAudio['loadSaved']) {
  const clips = createWorkbookNativeAudio(authorized, classLevel);
  const sequences = createNativeWorkbookSequence(authorized, classLevel);
  let active: { player: typeof clips | typeof sequences; leave: () => void } | undefined;

  function stop() {
    // Aborting also reaches a playback that still waits for the speaker. The players' own `stop`
    // can't, since it knows a playback only once its player is open.
    active?.leave();
    active = undefined;
    clips.stop();
    sequences.stop();
  }

  // Each playback gets a signal of its own that follows the caller's. A newer playback can then
  // cancel it without touching the signal that the caller holds.
  async function hear(player: typeof clips | typeof sequences, caller: AbortSignal, play: (signal: AbortSignal) => Promise<void>) {
    stop();
    const controller = new AbortController();
    const abort = () => controller.abort();
    const unlink = () => caller.removeEventListener('abort', abort);
    // A signal that was aborted earlier sends no event any more, so the abort is passed on by
    // hand.
    if (caller.aborted) abort();
    else caller.addEventListener('abort', abort);
    const entry = {
      player,
      leave() {
        unlink();
        abort();
      },
    };
    active = entry;
    try {
      await play(controller.signal);
    } finally {
      unlink();
      // An ended playback may settle after its successor has become `active`. Without the
      // comparison it would wipe the new entry, and pause and resume would answer false while the
      // new voice speaks.
      if (active === entry) active = undefined;
    }
  }

  return {
    loadSaved: loader ?? clips.loadSaved,
    async play(clip: WorkbookClip, signal: AbortSignal, onProgress: OnWorkbookProgress) {
      // Held against itself, the clip must agree in its own parts: one whose text was swapped no
      // longer fits its digest. This comes before `hear`, so a refused clip leaves the current
      // voice alone.
      validateWorkbookClip(clip, clip);
      await hear(clips, signal, (own) => clips.play(clip, own, onProgress));
    },
    async playSequence(sequence: WorkbookSequence, signal: AbortSignal, onProgress: OnWorkbookProgress) {
      validateWorkbookSequence(sequence);
      await hear(sequences, signal, (own) => sequences.play(sequence, own, onProgress));
    },
    // False when nothing is active, and also while the playback is still waiting for the speaker.
    pause: () => active?.player.pause() ?? false,
    resume: () => active?.player.resume() ?? false,
    stop,
  } satisfies WorkbookAudio;
}
