import { useRouter } from 'expo-router';
import { Image, StyleSheet, View } from 'react-native';
import { companionById } from '../content/companionPosters';
import { useAppLanguage } from '../ui/AppLanguage';
import { AppText } from '../ui/AppText';
import { Button } from '../ui/Button';
import { Screen } from '../ui/Screen';
import { s } from '../ui/theme';
import { useFlatWindow } from '../ui/useFlatWindow';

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
  const flat = useFlatWindow();
  const { title, body, back, home: homeWords } = words[language];
  const goBack = onBack ?? (router.canGoBack() ? () => router.back() : null);
  const way = goBack
    ? ({ title: back, icon: 'arrow-back', onPress: goBack } as const)
    : ({ title: homeWords, icon: 'home-outline', onPress: () => router.replace('/') } as const);
  return (
    <Screen style={[styles.screen, flat && styles.flat]} showOrientationHint={false}>
      <View style={[styles.poster, flat && styles.smallPoster]}>
        <Image aria-hidden source={companionById('rupo').image} style={styles.picture} resizeMode="contain" />
      </View>
      <View style={[styles.words, flat && styles.fill]}>
        <AppText translate={false} accessibilityRole="header" style={[styles.title, flat && styles.leading]}>
          {title}
        </AppText>
        <AppText translate={false} style={[styles.body, flat && styles.leading]}>
          {body}
        </AppText>
        <Button {...way} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  screen: { flexGrow: 1, justifyContent: 'center', maxWidth: 460, gap: 24 },
  flat: { flexDirection: 'row', alignItems: 'center', maxWidth: 640 },
  poster: { alignSelf: 'center', width: 220, height: 220, borderRadius: 110, overflow: 'hidden', backgroundColor: '#FFF0CF' },
  smallPoster: { width: 180, height: 180 },
  picture: { width: '100%', height: '100%' },
  words: { gap: 8 },
  fill: { flex: 1 },
  title: { ...s.title, fontSize: 28, lineHeight: 36, textAlign: 'center' },
  body: { ...s.body, textAlign: 'center', marginBottom: 14 },
  leading: { textAlign: 'left' },
});
