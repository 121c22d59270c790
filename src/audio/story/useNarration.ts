import type { AudioSource, AudioStatus } from 'expo-audio';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { appIsActive, onAppActive } from '../../platform/appState';
import { closePlayer, openPlayer, readySpeaker } from '../speaker/speaker';
import { createStoryPlayer, narrationStatus, type StoryPlayer, type Track, type TrackStatus } from './storyPlayer';

const seconds = (value: number) => (value > 0 ? value : 0);

function openTrack(source: AudioSource): Track {
  const player = openPlayer(source, 100);
  player.shouldCorrectPitch = true;
  const read = (status: AudioStatus): TrackStatus => ({
    position: seconds(player.currentTime),
    duration: seconds(status.duration),
    playing: status.playing,
    // A browser says that it plays while it waits for the sound.
    buffering: status.isBuffering || (player.playing && !status.playing),
    finished: status.didJustFinish,
    interrupted: !!status.error || /error|failed/i.test(status.playbackState),
    loaded: player.isLoaded,
    reset: !!status.mediaServicesDidReset,
  });
  return {
    status: () => read(player.currentStatus),
    listen(report) {
      const subscription = player.addListener('playbackStatusUpdate', (status) => report(read(status)));
      return () => subscription.remove();
    },
    play(rate) {
      player.setPlaybackRate(rate, 'high');
      player.play();
    },
    pause: () => player.pause(),
    seek: (position) => player.seekTo(position),
    reload: () => player.replace(source),
    release: () => closePlayer(player),
  };
}

/** One story's recording, for as long as its screen lives. Nothing goes on by itself after a pause. Whoever shows what it does listens to it. */
export function useStoryPlayer(source: AudioSource | undefined): StoryPlayer {
  const [player] = useState(() => createStoryPlayer({ open: openTrack, readySpeaker, appIsActive }));
  useEffect(() => player.open(source ?? null), [player, source]);
  useEffect(
    () =>
      onAppActive((active) => {
        if (!active) player.pause();
      }),
    [player],
  );
  return player;
}

/** The same for a screen that is drawn anew with every report. */
export function useNarration(source: AudioSource | undefined, rate = 0.9) {
  const player = useStoryPlayer(source);
  const state = useSyncExternalStore(player.subscribe, player.current, player.current);
  const { position, duration, error, loaded: isLoaded } = state;
  return {
    position,
    duration,
    error,
    isLoaded,
    status: narrationStatus(state),
    available: source != null,
    play: () => void player.play({ rate }),
    /** To the end, unless a later moment is named. */
    playFrom: (from: number, to?: number) => void player.play({ from, to, rate }),
    /** True when the excerpt was heard to its end. */
    playExcerpt: (from: number, to: number, slow = false) => player.play({ from, to, rate: slow ? Math.min(0.78, rate) : rate }),
    pause: player.pause,
    replay: () => void player.play({ from: 0, rate }),
    seek: (position: number) => void player.seek(position, rate),
    retry: () => player.retry(rate),
  };
}
export type NarrationController = ReturnType<typeof useNarration>;
