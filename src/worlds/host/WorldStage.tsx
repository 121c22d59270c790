import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLearningAccess } from '../../account/learningAccess';
import { WorldOpeningIntro } from '../../shell/opening/WorldOpeningIntro';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { C, s } from '../../ui/theme';
import { useWorldBack } from './useWorldBack';
import { usePatience, useWorldScreen } from './useWorldScreen';
import { WorldBack } from './WorldBack';
import { WorldWebView } from './WorldWebView';

const patienceMs = 16_000;

interface WorldStageProps {
  /** The world's id, also that of its opening. */
  world: string;
  /** Its page, or null while that is still being made. */
  html: string | null;
  /** There will be no page: a browser that lost its network couldn't fetch it. */
  missing: boolean;
  /** Names the page: another one begins the world anew. */
  visit: string;
  onMessage: (text: string, answer: { ready: () => void; leave: () => void }) => void;
  onRetry: () => void;
  opening?: string;
  failure?: string;
  /** The opening plays without a sound. It waits while that isn't known yet. */
  quiet?: boolean | null;
  /** Its page is asked before the child leaves, and may have something to save. */
  asksPage?: boolean;
  allowAudioAutoplay?: boolean;
}

/** The whole screen around a world: its opening, its page, what shows until that is ready, and the way back. */
export function WorldStage({
  world,
  html,
  missing,
  visit,
  onMessage,
  onRetry,
  opening = 'Opening world',
  failure = 'This world couldn’t open.',
  quiet = false,
  asksPage = false,
  allowAudioAutoplay,
}: WorldStageProps) {
  const insets = useSafeAreaInsets();
  const { inFront, appActive, awake } = useWorldScreen();

  const [settled, setSettled] = useState<{ visit: string; phase: 'ready' | 'failed' }>();
  const phase = settled?.visit === visit ? settled.phase : missing ? 'failed' : 'opening';
  const fail = () => setSettled({ visit, phase: 'failed' });
  const [introDone, setIntroDone] = useState(false);
  const intro = awake && quiet !== null && !introDone && phase !== 'failed';
  // Visitors play some worlds, too, but have no worlds menu to go back to.
  const { goBack, finish, backRequest } = useWorldBack(asksPage && phase === 'ready' && appActive, useLearningAccess() ? undefined : '/');

  usePatience(phase === 'opening' && inFront ? visit : null, patienceMs, fail);

  return (
    <View style={styles.fill}>
      {html !== null && phase !== 'failed' && (
        <WorldWebView
          key={visit}
          html={html}
          active={awake && introDone}
          viewportInsets={insets}
          backRequest={backRequest}
          allowAudioAutoplay={allowAudioAutoplay}
          onMessage={(text) => onMessage(text, { ready: () => setSettled({ visit, phase: 'ready' }), leave: finish })}
          onError={fail}
        />
      )}
      {phase === 'opening' && (
        <View style={styles.cover}>
          <ActivityIndicator size="large" color={C.accent} accessibilityLabel={opening} />
        </View>
      )}
      {phase === 'failed' && (
        <View style={styles.cover}>
          <AppText style={[s.body, styles.sentence]}>{failure}</AppText>
          <Button title="Try again" onPress={onRetry} />
        </View>
      )}
      {intro ? <WorldOpeningIntro world={world} muted={quiet} onComplete={() => setIntroDone(true)} /> : <WorldBack onPress={goBack} />}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: C.cream },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', gap: 18, padding: 24, backgroundColor: C.cream },
  sentence: { textAlign: 'center' },
});
