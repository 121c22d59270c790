import { useIsFocused, useNavigation } from 'expo-router';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLearningAccess } from '../../account/learningAccess';
import { withPageData } from '../../lib/page/data';
import { appIsActive, onAppActive } from '../../platform/appState';
import { useBrandOpeningActive } from '../../shell/opening/BrandOpening';
import { WorldOpeningIntro } from '../../shell/opening/WorldOpeningIntro';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { useTapFeedback } from '../../ui/TapFeedback';
import { C, s } from '../../ui/theme';
import { ourHomeDocument } from '../ourHome/ourHomeDocument';
import { useWorldBack } from './useWorldBack';
import { WorldBack } from './WorldBack';
import { readWorldMessage } from './worldMessage';
import { WorldWebView } from './WorldWebView';

const patienceMs = 16_000;

interface OpenWorldScreenProps {
  /** The world's id, also that of its opening. */
  world: string;
  /** Our Home when absent. Every other page begins in the app's language, and its sound button is the app's. */
  document?: string;
}

/** The whole screen for a world that keeps nothing. */
export function OpenWorldScreen({ world, document }: OpenWorldScreenProps) {
  const insets = useSafeAreaInsets();
  const focused = useIsFocused();
  const [appActive, setAppActive] = useState(appIsActive);
  useEffect(() => onAppActive(setAppActive), []);
  const brandOpening = useBrandOpeningActive();
  const awake = focused && appActive && !brandOpening;

  const { language } = useAppLanguage();
  const feedback = useTapFeedback();
  // Each try begins with the sound as it is then, and keeps its page when the child switches it.
  const [{ attempt, muted }, setVisit] = useState({ attempt: 0, muted: feedback.muted });
  const html = document === undefined ? ourHomeDocument : withPageData(document, { language, muted });

  const [phase, setPhase] = useState<'opening' | 'ready' | 'failed'>('opening');
  const [introDone, setIntroDone] = useState(false);
  const intro = awake && !introDone && phase !== 'failed';
  // Visitors play here, too, but have no worlds menu to go back to.
  const { goBack, finish } = useWorldBack(false, useLearningAccess() ? undefined : '/');

  const navigation = useNavigation();
  useEffect(() => {
    navigation.setOptions({ statusBarHidden: focused, navigationBarHidden: focused, gestureEnabled: !focused });
  }, [navigation, focused]);

  useEffect(() => {
    if (phase !== 'opening' || !focused || !appActive) return;
    const timer = setTimeout(() => setPhase('failed'), patienceMs);
    return () => clearTimeout(timer);
  }, [phase, focused, appActive, attempt]);

  function hear(text: string) {
    const message = readWorldMessage(text);
    if (message?.type === 'world-ready') setPhase('ready');
    if (message?.type === 'exit') finish();
    if (message?.type === 'world-mute' && document !== undefined && message.muted !== feedback.muted) feedback.toggle();
  }

  function tryAgain() {
    setPhase('opening');
    setVisit({ attempt: attempt + 1, muted: feedback.muted });
  }

  return (
    <View style={styles.fill}>
      {phase !== 'failed' && (
        <WorldWebView
          key={`${attempt} ${language}`}
          html={html}
          active={awake && introDone}
          viewportInsets={insets}
          allowAudioAutoplay={world === 'deruvozo-rera'}
          onMessage={hear}
          onError={() => setPhase('failed')}
        />
      )}
      {phase === 'opening' && (
        <View style={styles.cover}>
          <ActivityIndicator size="large" color={C.accent} accessibilityLabel="Opening world" />
        </View>
      )}
      {phase === 'failed' && (
        <View style={styles.cover}>
          <AppText style={[s.body, styles.sentence]}>This world couldn’t open.</AppText>
          <Button title="Try again" onPress={tryAgain} />
        </View>
      )}
      {intro ? <WorldOpeningIntro world={world} onComplete={() => setIntroDone(true)} /> : <WorldBack onPress={goBack} />}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: C.cream },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', gap: 18, padding: 24, backgroundColor: C.cream },
  sentence: { textAlign: 'center' },
});
