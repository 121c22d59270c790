/*
 * Shows a web page in the app, and swaps it for a failure view with two buttons once the page
 * reports that it failed. The source in state is the switch between them: a record shows the page,
 * null shows the failure view. Addresses the page asks about go through mayOpen, which leaves the
 * verdict to playTogetherVisit.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { PageView, type PageSource } from '../../platform/PageView';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { C, s } from '../../ui/theme';
import { playTogetherAddress, playTogetherVisit } from './playTogetherPage';

/** A new record opens the page anew. */
const page = (): PageSource => ({ uri: playTogetherAddress, headers: {} });

/** A game for a child and a grown-up side by side, which the service keeps. */
export function PlayTogetherScreen() {
  const router = useRouter();
  // React calls page itself for the first value, so one record lasts across renders until a
  // failure or a retry replaces it.
  const [source, setSource] = useState<PageSource | null>(page);
  const goHome = () => router.dismissTo('/(tabs)');

  // True only for 'show'. For 'home' it leaves the screen and still answers false, so the app's
  // address doesn't open inside the page.
  const mayOpen = (address: string) => {
    const visit = playTogetherVisit(address);
    if (visit === 'home') goHome();
    return visit === 'show';
  };

  return (
    <SafeAreaView style={styles.screen}>
      {source ? (
        <PageView source={source} background={C.cream} label="Play Together" scrolls mayOpen={mayOpen} onFail={() => setSource(null)} />
      ) : (
        <View style={styles.failure}>
          <AppText style={[s.body, styles.sentence]}>Play Together couldn’t load.</AppText>
          <Button title="Try again" onPress={() => setSource(page())} />
          <Button title="Home" variant="secondary" onPress={goHome} />
        </View>
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: C.cream },
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 14, padding: 24 },
  sentence: { textAlign: 'center' },
});
