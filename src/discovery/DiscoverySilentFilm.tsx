/*
 * Plays a short clip without sound, with its own button, a poster, a caption and the credits. It
 * may run only while the media activity is active and the companion is not busy. That rule is kept
 * in three places: a tap is refused, a player that starts anyway is paused, and a running one is
 * paused when the permission ends. The phase follows the player's events, not the taps, so the
 * button shows what the player really does.
 */
import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView, type VideoPlayer } from 'expo-video';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DiscoveryFilm } from '../content/discovery/lesson';
import { openLink } from '../platform/links';
import { DiscoveryVisual } from '../scenes/DiscoveryVisual';
import { useDiscoveryMediaActivity } from '../scenes/useDiscoveryMediaActivity';
import { AppText } from '../ui/AppText';
import { Button } from '../ui/Button';
import { Notice } from '../ui/Notice';
import { s } from '../ui/theme';
import { DISCOVERY_FILMS } from './films';

interface SilentFilmProps {
  film: DiscoveryFilm;
  /** The companion speaks, or is about to. */
  companionBusy?: boolean;
}

/**
 * Used when the player is made and again before each start by the button, so a sound setting
 * changed in between does not last.
 */
function silence(player: VideoPlayer) {
  player.muted = true;
  player.volume = 0;
}

/** The real thing in a short clip without sound, which never competes with the companion’s voice. */
export function DiscoverySilentFilm({ film, companionBusy = false }: SilentFilmProps) {
  const { src, poster, caption, transcript, title, artist, license, licenseUrl, source, changes } = film;
  const { active } = useDiscoveryMediaActivity();
  const allowed = active && !companionBusy;
  // Ready also covers a clip paused halfway. Ended stays until the clip plays again, so that the
  // button can offer a replay.
  const [phase, setPhase] = useState<'ready' | 'playing' | 'ended'>('ready');
  // A clip that is not in the list has failed from the start: its player gets null, and the notice
  // stands where the button would be.
  const [failed, setFailed] = useState(!DISCOVERY_FILMS.has(src));
  // The poster covers the empty player until the first frame is drawn, and comes back if the film
  // fails.
  const [drawn, setDrawn] = useState(false);
  const [told, setTold] = useState(false);

  // Mixing with others keeps the clip from interrupting sound that is already playing. Without
  // looping the clip comes to an end, which the replay button depends on.
  const player = useVideoPlayer(DISCOVERY_FILMS.get(src) ?? null, (made) => {
    silence(made);
    made.loop = false;
    made.staysActiveInBackground = false;
    made.showNowPlayingNotification = false;
    made.audioMixingMode = 'mixWithOthers';
  });
  useEventListener(player, 'playingChange', ({ isPlaying }) => {
    // A start can take effect after the permission has gone, for instance when the companion
    // begins just after the tap.
    if (isPlaying && !allowed) player.pause();
    // The stop at the end of a clip may be reported before or after playToEnd. Keeping ended here
    // makes both orders come out the same.
    setPhase((before) => (isPlaying && allowed ? 'playing' : before === 'ended' ? 'ended' : 'ready'));
  });
  useEventListener(player, 'playToEnd', () => setPhase('ended'));
  // A later good status clears the failure, but never for a clip that is missing from the list.
  useEventListener(player, 'statusChange', ({ status }) => setFailed(status === 'error' || !DISCOVERY_FILMS.has(src)));
  // Reaches the current player without making it a dependency, so the effect below answers only to
  // a change of permission.
  const pause = useEffectEvent(() => player.pause());
  useEffect(() => {
    if (!allowed) pause();
  }, [allowed]);

  // After the end it needs a replay, which starts from the beginning. A clip paused halfway goes
  // on from where it stopped.
  const press = () => {
    if (!allowed) return;
    if (phase === 'playing') return player.pause();
    silence(player);
    if (phase === 'ended') player.replay();
    else player.play();
  };

  return (
    <View style={styles.film}>
      <View style={styles.frame}>
        <VideoView
          player={player}
          nativeControls={false}
          contentFit="contain"
          fullscreenOptions={{ enable: false }}
          allowsPictureInPicture={false}
          playsInline
          accessibilityLabel={caption}
          onFirstFrameRender={() => setDrawn(true)}
          style={styles.whole}
        />
        {poster && (!drawn || failed) && (
          <View style={styles.poster}>
            <DiscoveryVisual parts={[{ type: 'image', src: poster, label: caption }]} />
          </View>
        )}
      </View>
      <AppText style={s.small}>Real footage · Silent clip</AppText>
      <AppText translate={false} style={s.body}>{caption}</AppText>
      {failed ? (
        <Notice>The film could not open. Return to the photograph to keep exploring.</Notice>
      ) : (
        <Button
          icon={phase === 'playing' ? 'pause' : 'play'}
          title={{ ready: 'Play silent film', playing: 'Pause film', ended: 'Replay silent film' }[phase]}
          disabled={!allowed}
          onPress={press}
        />
      )}
      <Button variant="ghost" title="What happens in this clip?" onPress={() => setTold(!told)} />
      {told && <AppText translate={false} style={s.body}>{transcript}</AppText>}
      <AppText translate={false} style={s.small}>{`${title.replace(/^File:/, '')} · ${artist} · ${license}. ${changes}.`}</AppText>
      <View style={s.wrap}>
        <Button narrow variant="ghost" title="Source credit" onPress={() => void openLink(source)} />
        <Button narrow variant="ghost" title={license} onPress={() => void openLink(licenseUrl)} />
      </View>
    </View>
  );
}

/**
 * The frame is always 16 to 9, so 320 wide gives 180 high. A clip of another shape is fitted
 * inside, with the dark background at its edges.
 */
const styles = StyleSheet.create({
  film: { gap: 8 },
  frame: { width: '100%', aspectRatio: 16 / 9, borderRadius: 18, overflow: 'hidden', backgroundColor: '#1F2A30' },
  whole: { width: '100%', height: '100%' },
  poster: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
});
