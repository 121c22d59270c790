/*
 * Shows a film as layers in one frame: still posters below, the page that plays above them, then
 * badge, marks and shell buttons. The player hook holds the state; it hears the page through
 * `hear` and reaches it through the stage's ref. The current beat picks the poster, badge, mark
 * and caption together, so they can't drift apart. The page is mounted unless the stage is
 * `posters`, but stays unseen until it is `configured`.
 */
import { useRef } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { C, s } from '../../ui/theme';
import { TEACHING_ANIMATION_KINDS, type TeachingKind } from './kinds';
import { teachingPosters } from './posters';
import { ShellButtons } from './ShellButtons';
import { TeachingStage, type TeachingStageHandle } from './TeachingStage';
import { useTeachingPlayer } from './useTeachingPlayer';

interface TeachingAnimationProps {
  kind: TeachingKind;
  language?: 'en' | 'hi';
}

/**
 * The first button takes its title from `player.action`, so whatever the player names there needs
 * an entry in both languages.
 */
const buttons = {
  en: { next: 'Next scene', pause: 'Pause', replay: 'Replay', play: 'Play', restart: 'Restart' },
  hi: { next: 'अगला दृश्य', pause: 'रोकें', replay: 'फिर से देखो', play: 'चलाओ', restart: 'शुरू से' },
};

/**
 * Bounds for the height of the frame. `lowest` is also its `minHeight` in the styles.
 */
const [lowest, tallest] = [190, 320];

/** A little film that shows one idea in three beats. Another kind starts afresh. */
export const TeachingAnimation = ({ kind, language = 'en' }: TeachingAnimationProps) => <CinematicTeachingAnimation key={kind} kind={kind} language={language} />;

/** Its posters always lie beneath: without the page they tell the idea by themselves. */
export function CinematicTeachingAnimation({ kind, language = 'en' }: TeachingAnimationProps) {
  // A `touchCount` of 0 means that this film has no shells to touch.
  const { copy, labels, touchCount } = TEACHING_ANIMATION_KINDS[kind];
  // Empty while the page isn't mounted, so the player gets the ref itself and has to look into it
  // whenever it sends.
  const stageRef = useRef<TeachingStageHandle>(null);
  const player = useTeachingPlayer(kind, language, stageRef);
  const { stage, beat, selected } = player;
  // Serves as visible text and as the label of both the posters and the page, so what is read
  // aloud matches what is written.
  const caption = copy[language][beat];
  const hasShells = touchCount > 0;
  // Width divided by height: a film with shells gets a slightly flatter frame.
  const aspectRatio = hasShells ? 1.55 : 1.4;
  // On a phone that lies on its side the whole film is seen, too: a wider one would lose its upper edge.
  const maxHeight = Math.min(tallest, Math.max(lowest, useWindowDimensions().height * 0.55));
  // Once the window limits the height, the width is limited in proportion. A window 400 high gives
  // 220, and 220 * 1.4 = 308 wide. One 800 high would give 440, which is cut to 320, and the width
  // stays free.
  const maxWidth = maxHeight < tallest ? maxHeight * aspectRatio : undefined;
  return (
    <View style={styles.film}>
      <View testID={`teaching-animation-${kind}`} style={[styles.frame, { aspectRatio, maxHeight, maxWidth }]}>
        <View accessible role="img" aria-label={caption} style={StyleSheet.absoluteFill}>
          {teachingPosters[kind].map((poster, index) => (
            <Image key={index} source={poster} resizeMode="cover" fadeDuration={0} aria-hidden style={[styles.poster, index !== beat && styles.unseen]} />
          ))}
        </View>
        {stage !== 'posters' && (
          <View pointerEvents="none" style={[StyleSheet.absoluteFill, stage !== 'configured' && styles.unseen]}>
            <TeachingStage ref={stageRef} onMessage={player.hear} label={caption} />
          </View>
        )}
        <View pointerEvents="none" style={styles.badge}>
          <View style={styles.badgeDot} />
          <AppText translate={false} style={styles.badgeText}>{labels[language][beat]}</AppText>
        </View>
        <View pointerEvents="none" style={[styles.marks, hasShells && styles.raised]}>
          {[0, 1, 2].map((mark) => (
            <View key={mark} style={[styles.mark, mark === beat && styles.currentMark]} />
          ))}
        </View>
        {hasShells && <ShellButtons count={touchCount} selected={selected} language={language} disabled={!player.isUsable} onTap={player.tap} />}
      </View>
      <AppText translate={false} aria-live="polite" style={[s.body, styles.caption]}>{caption}</AppText>
      <View style={styles.controls}>
        <View style={styles.control}>
          <Button title={buttons[language][player.action]} disabled={!player.isUsable} onPress={player.act} />
        </View>
        <View style={styles.control}>
          <Button title={buttons[language].restart} variant="secondary" disabled={!player.isUsable} onPress={player.restart} />
        </View>
      </View>
    </View>
  );
}

/**
 * `unseen` hides by opacity, so posters and page stay mounted and a change of beat only switches
 * what shows. `raised` lifts the marks to 64, above shell buttons that reach from 8 to 56.
 */
const styles = StyleSheet.create({
  film: { gap: 10, width: '100%' },
  frame: { width: '100%', alignSelf: 'center', minHeight: lowest, borderRadius: 20, overflow: 'hidden', backgroundColor: C.cream },
  poster: { position: 'absolute', width: '100%', height: '100%' },
  unseen: { opacity: 0 },
  badge: {
    position: 'absolute',
    left: 10,
    top: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '80%',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 14,
    backgroundColor: 'rgba(255, 255, 255, 0.92)',
  },
  badgeDot: { width: 7, height: 7, borderRadius: 4, backgroundColor: C.accent },
  badgeText: { fontSize: 12, lineHeight: 18, fontWeight: '700', flexShrink: 1 },
  marks: { position: 'absolute', bottom: 10, alignSelf: 'center', flexDirection: 'row', gap: 5 },
  raised: { bottom: 64 },
  mark: { width: 6, height: 6, borderRadius: 3, backgroundColor: 'rgba(36, 35, 56, 0.28)' },
  currentMark: { width: 24, backgroundColor: C.accent },
  caption: { minHeight: 50 },
  controls: { flexDirection: 'row', gap: 10 },
  control: { flex: 1 },
});
