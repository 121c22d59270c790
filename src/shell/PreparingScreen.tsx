import { useRouter } from 'expo-router';
import { Image, StyleSheet, View } from 'react-native';
import { useLearningAccess } from '../account/learningAccess';
import { companionById } from '../content/companionPosters';
import { useAppLanguage } from '../ui/AppLanguage';
import { AppText } from '../ui/AppText';
import { Button } from '../ui/Button';
import { Screen } from '../ui/Screen';
import { s } from '../ui/theme';

const words = {
  en: {
    title: 'Something new is growing here.',
    body: 'We are still getting this place ready. Come back soon!',
    back: 'Go back',
    home: 'Back to Home',
  },
  hi: {
    title: 'Yahaan kuch naya ban raha hai.',
    body: 'Yeh jagah abhi taiyaar ho rahi hai. Jaldi phir aana!',
    back: 'Peeche chalo',
    home: 'Ghar chalo',
  },
} as const;

/** Stands at an address whose screen is still to come; a sheet says itself how it closes. */
export function PreparingScreen({ onBack }: { onBack?: () => void }) {
  const { language } = useAppLanguage();
  const router = useRouter();
  const home = useLearningAccess() ? '/(tabs)' : '/';
  const { title, body, back, home: homeWords } = words[language];
  const canGoBack = onBack !== undefined || router.canGoBack();
  const goBack = onBack ?? (() => (canGoBack ? router.back() : router.replace(home)));
  return (
    <Screen style={styles.screen} showOrientationHint={false}>
      <View style={styles.poster}>
        <Image aria-hidden source={companionById('rupo').image} style={styles.picture} resizeMode="contain" />
      </View>
      <View style={styles.words}>
        <AppText translate={false} accessibilityRole="header" style={[s.title, styles.centred]}>
          {title}
        </AppText>
        <AppText translate={false} style={[s.body, styles.centred]}>
          {body}
        </AppText>
      </View>
      <Button title={canGoBack ? back : homeWords} icon={canGoBack ? 'arrow-back' : 'home-outline'} onPress={goBack} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  screen: { flexGrow: 1, justifyContent: 'center', maxWidth: 460, gap: 24 },
  poster: { alignSelf: 'center', width: 220, height: 220, borderRadius: 110, overflow: 'hidden', backgroundColor: '#FFF0CF' },
  picture: { width: '100%', height: '100%' },
  words: { gap: 8 },
  centred: { textAlign: 'center' },
});
