/*
 * Fills a place that has no content yet with a companion's note and a single button. The words
 * come from a table by language, and the button leads back if there is a way back, or Home if
 * there is none.
 */
import { useRouter } from 'expo-router';
import { StyleSheet } from 'react-native';
import { useAppLanguage } from '../ui/AppLanguage';
import { Screen } from '../ui/Screen';
import { CompanionNote } from './CompanionNote';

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
    back: 'Waapas chalo',
    home: 'Ghar chalo',
  },
} as const;

/** Stands at an address whose screen is still to come; a sheet says itself how it closes. */
export function PreparingScreen({ onBack }: { onBack?: () => void }) {
  const { language } = useAppLanguage();
  const router = useRouter();
  const { title, body, back, home: homeWords } = words[language];
  // A caller's `onBack` wins; without it the router goes back if its history allows. When this
  // address was opened directly, `goBack` is null and the button goes Home with `replace`, so this
  // screen doesn't stay in the history.
  const goBack = onBack ?? (router.canGoBack() ? () => router.back() : null);
  const way = goBack
    ? ({ title: back, icon: 'arrow-back', onPress: goBack } as const)
    : ({ title: homeWords, icon: 'home-outline', onPress: () => router.replace('/') } as const);
  return (
    <Screen style={styles.screen} showOrientationHint={false}>
      <CompanionNote companion="rupo" title={title} body={body} way={way} />
    </Screen>
  );
}

const styles = StyleSheet.create({ screen: { flexGrow: 1, justifyContent: 'center' } });
