import { createAudioPlaylist, type AudioPlaylistStatus } from 'expo-audio';

export interface PlaylistStatus extends Pick<AudioPlaylistStatus, 'currentIndex' | 'trackCount' | 'currentTime' | 'playing' | 'isBuffering' | 'didJustFinish' | 'loop'> {
  error?: unknown;
  mediaServicesDidReset?: boolean;
}

/** Several files that sound without a gap. */
export interface Playlist {
  play(rate: number): void;
  pause(): void;
  status(): PlaylistStatus;
  /** Returns how to stop listening. */
  listen(report: (status: PlaylistStatus) => void): () => void;
  /** Takes all files out. */
  clear(): void;
  destroy(): void;
  release(): void;
}

export function openPlaylist(addresses: readonly string[], updateInterval: number): Playlist {
  const playlist = createAudioPlaylist({ sources: [...addresses], updateInterval, loop: 'none' });
  return {
    play(rate) {
      playlist.playbackRate = rate;
      playlist.play();
    },
    pause: () => playlist.pause(),
    status: () => playlist.currentStatus,
    listen(report) {
      let lastSounded = false;
      const subscription = playlist.addListener('playlistStatusUpdate', (status) => {
        const { currentIndex, playing, isLoaded, duration, didJustFinish } = status;
        lastSounded ||= playing && currentIndex === addresses.length - 1;
        // An iPhone drops each file that has ended, and it may say no more than that of the last.
        const dropped = lastSounded && !playing && !isLoaded && duration === 0;
        report({ ...status, didJustFinish: didJustFinish || dropped });
      });
      return () => subscription.remove();
    },
    clear: () => playlist.clear(),
    destroy: () => playlist.destroy(),
    release: () => playlist.release(),
  };
}
