import { loadAsync } from 'expo-font';
import { useEffect, useState, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccountProvider, startAccount } from '../account/AccountProvider';
import { installAuthoredAudioBackend } from '../audio/served/authoredAudioBackend';
import { LearningGuideProvider } from '../companion/LearningGuide';
import { markStartupStage } from '../lib/startupStages';
import { renewOutdatedApp } from '../platform/outdatedApp';
import { initializeStorage } from '../storage/storyStore';
import { AppLanguageProvider, restoreAppLanguage, useAppLanguage } from '../ui/AppLanguage';
import { everyFinger } from '../ui/fingerTaps';
import { TapFeedbackProvider } from '../ui/TapFeedback';
import { appFonts } from './fonts';
import { BrandOpeningProvider } from './opening/BrandOpening';
import { RootNavigator } from './RootNavigator';

renewOutdatedApp();
installAuthoredAudioBackend();
// The first screen waits for these three, so they come while the router still looks for it.
const fontsEnd = loadAsync(appFonts).catch(() => undefined);
// The account first: it wants to know whether any database was here before.
startAccount();
restoreAppLanguage();

/**
 * Fonts that fail never hold the app: its texts then take the system's. In a browser `useFonts` calls them loaded once they
 * are on their way, and everything would move when they come.
 */
function useAssets() {
  const { ready: languageReady } = useAppLanguage();
  const [fontsSettled, setFontsSettled] = useState(false);
  useEffect(() => void fontsEnd.then(() => setFontsSettled(true)), []);
  // Stories may open a moment later, or fail by themselves: nobody waits for them here.
  useEffect(() => void initializeStorage().catch(() => undefined), []);
  useEffect(() => {
    if (languageReady && fontsSettled) markStartupStage('fonts_ready');
  }, [languageReady, fontsSettled]);
  return { languageReady, fontsSettled };
}

interface AppProps {
  /** Keeps what all of the child's screens share, beyond the account. */
  Learner: ComponentType<{ children: ReactNode }>;
}

const Providers = ({ Learner, children }: AppProps & { children: ReactNode }) => (
  <AccountProvider>
    <Learner>
      <LearningGuideProvider>
        <TapFeedbackProvider>
          <View {...everyFinger} style={styles.whole}>
            {children}
          </View>
        </TapFeedbackProvider>
      </LearningGuideProvider>
    </Learner>
  </AccountProvider>
);

function PhoneApp({ Learner }: AppProps) {
  const { languageReady, fontsSettled } = useAssets();
  return (
    <Providers Learner={Learner}>
      <BrandOpeningProvider>
        <RootNavigator assetsReady={languageReady && fontsSettled} />
      </BrandOpeningProvider>
    </Providers>
  );
}

/** A browser shows its page at once: no opening, and texts change their font when it arrives. */
function WebApp({ Learner }: AppProps) {
  const { languageReady } = useAssets();
  return (
    <Providers Learner={Learner}>
      <RootNavigator assetsReady={languageReady} />
    </Providers>
  );
}

export const RootLayout = (app: AppProps) => (
  <AppLanguageProvider>
    <PhoneApp {...app} />
  </AppLanguageProvider>
);

export const WebRootLayout = (app: AppProps) => (
  <AppLanguageProvider>
    <WebApp {...app} />
  </AppLanguageProvider>
);

const styles = StyleSheet.create({ whole: { flex: 1 } });
