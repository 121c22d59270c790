/*
 * Plays a list of addresses in a browser with one player per file, all created up front. `place`
 * is the state they share: play, pause and status act on the player at that index. The listener
 * moves it on when that player finishes, so the list advances only while somebody listens.
 */
import { createAudioPlayer } from 'expo-audio';
import type { Playlist, PlaylistStatus } from './playlist';

/** The library's own playlist never says in a browser that its second file is heard, so here the files play one after the other. */
export function openPlaylist(addresses: readonly string[], updateInterval: number): Playlist {
  let players = addresses.map((address) => createAudioPlayer(address, { updateInterval }));
  let place = 0;
  let pace = 1;
  const status = (): PlaylistStatus => ({
    currentIndex: place,
    trackCount: players.length,
    currentTime: players[place]?.currentTime ?? 0,
    playing: players[place]?.playing ?? false,
    isBuffering: false,
    didJustFinish: false,
    loop: 'none',
  });
  const play = () => {
    players[place]?.setPlaybackRate(pace, 'high');
    players[place]?.play();
  };
  // Leaves an empty list behind, so a later play or pause finds no player and does nothing.
  const clear = () => {
    for (const player of players) player.release();
    players = [];
    place = 0;
  };
  return {
    play(rate) {
      pace = rate;
      play();
    },
    pause: () => players[place]?.pause(),
    status,
    listen(report) {
      const subscriptions = players.map((player, index) =>
        player.addListener('playbackStatusUpdate', ({ playing, isBuffering, didJustFinish, error }) => {
          if (index !== place) return;
          // With three files, the end at place 0 or 1 starts the next one; only the end at place 2
          // is reported as finished.
          const over = didJustFinish && place === players.length - 1;
          if (didJustFinish && !over) {
            place += 1;
            play();
          }
          report({ ...status(), playing: playing && !didJustFinish, isBuffering, didJustFinish: over, error });
        }),
      );
      return () => subscriptions.forEach((subscription) => subscription.remove());
    },
    clear,
    destroy: clear,
    release: clear,
  };
}
