/*
 * Shows the home page: a wordmark, the destination cards and the Parent Zone button, in the
 * current language. A signed-in family's press goes straight to the card's route, while a guest's
 * press stores the card's choice and leads to the welcome page. When a signed-in home next gains
 * focus, the stored choice is taken and opened. The greeting and the profile button are for
 * signed-in families, and the greeting also needs a portrait window.
 */
import { useFocusEffect, useRouter } from 'expo-router';
import { useCallback } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { useAccount } from '../account/AccountProvider';
import { homeChoiceRoute, rememberHomeChoice, takeHomeChoice, type HomeChoice } from '../account/homeChoice';
import { WordmarkPicture } from '../pictures/WordmarkPicture';
import { ProfileMenuButton } from '../shell/ProfileMenuButton';
import { useAppLanguage } from '../ui/AppLanguage';
import { AppText } from '../ui/AppText';
import { Screen } from '../ui/Screen';
import { C, F } from '../ui/theme';
import { HomeDestinationCard, type HomeDestination } from './HomeDestinationCard';
import { ParentZoneButton } from './ParentZoneButton';

interface Card {
  variant: Exclude<HomeDestination, 'parent-zone'>;
  title: { en: string; hi: string };
  hint: { en: string; hi: string };
  route: string;
  /** What a visitor's press leaves behind for after the sign-in. */
  choice?: HomeChoice;
}

/**
 * Drawn in this order. An entry without `choice` hands undefined to rememberHomeChoice when a
 * guest presses it, so signing in from there carries no destination from this table.
 */
const cards: readonly Card[] = [
  {
    variant: 'worlds',
    title: { en: 'Worlds', hi: 'Duniyaan' },
    hint: { en: 'Explore the harbour. Water a flower.', hi: 'Bandargaah dekho aur phool ko paani do.' },
    route: homeChoiceRoute('worlds'),
    choice: 'worlds',
  },
  {
    variant: 'activities',
    title: { en: 'Weekly Activities', hi: 'Hafte ki gatividhiyaan' },
    hint: { en: 'Trace a letter. Sort the colours.', hi: 'Akshar likho aur rang chhaanto.' },
    route: homeChoiceRoute('activities'),
    choice: 'activities',
  },
  {
    variant: 'together',
    title: { en: 'Play Together', hi: 'Saath khelo' },
    hint: { en: 'Make lunch and take a selfie together.', hi: 'Saath mein lunch banao aur selfie lo.' },
    route: '/play-together',
  },
  {
    variant: 'learning',
    title: { en: 'Learning Zone', hi: 'Seekhne ki duniya' },
    hint: { en: 'Letters, counting and colours.', hi: 'Akshar, ginti aur rang.' },
    route: '/learn',
  },
];

/**
 * The name is used in English only. An absent or empty name gives the general question, so "Mira"
 * yields "What will you play, Mira?" and "" yields "What will you play today?".
 */
function question(language: 'en' | 'hi', name?: string) {
  if (language === 'hi') return 'Aaj kya kheloge?';
  return name ? `What will you play, ${name}?` : 'What will you play today?';
}

/** Takes a family where it wanted to go before signing in, once; a visitor who comes back here has let go of it. */
function useHomeChoice(guest: boolean) {
  const router = useRouter();
  // The focus effect runs again whenever its callback changes, so useCallback keeps it stable
  // until `guest` or the router does.
  useFocusEffect(
    useCallback(() => {
      if (guest) return rememberHomeChoice(null);
      // A browser notes Home in its history first, or its back button would leave the app.
      const opening = setTimeout(() => {
        // Taken inside the timer, not before it, so that losing focus first leaves the choice
        // untouched for the next visit.
        const choice = takeHomeChoice();
        if (choice) router.push(homeChoiceRoute(choice));
      });
      return () => clearTimeout(opening);
    }, [guest, router]),
  );
}

/** Draws the screen that the first tap most likely opens, while the opening still plays. */
function usePreparedScreen(route: string) {
  const router = useRouter();
  useFocusEffect(
    useCallback(() => {
      // Waits a second after focus; leaving the page sooner cancels it, so no work goes into a
      // screen that was passed by.
      const later = setTimeout(() => router.prefetch(route), 1000);
      return () => clearTimeout(later);
    }, [route, router]),
  );
}

export function HomeScreen({ guest = false }: { guest?: boolean }) {
  const router = useRouter();
  const { child } = useAccount();
  const { language } = useAppLanguage();
  const { width, height } = useWindowDimensions();
  useHomeChoice(guest);
  // Guests get the welcome page prepared, because each card sends them there whatever they press.
  usePreparedScreen(guest ? '/welcome' : homeChoiceRoute('activities'));

  const signIn = (choice?: HomeChoice) => {
    // Stored before navigating, so the choice is already in place when the welcome page opens.
    rememberHomeChoice(choice);
    router.push('/welcome');
  };

  return (
    <Screen surface={C.paper} showOrientationHint={false} style={styles.page}>
      <View style={styles.header}>
        <WordmarkPicture width={135} height={38} />
        {!guest && <ProfileMenuButton />}
      </View>
      {!guest && height > width && (
        <AppText translate={false} accessibilityRole="header" style={styles.question}>
          {question(language, child?.nickname)}
        </AppText>
      )}
      {cards.map(({ variant, title, hint, route, choice }) => (
        <HomeDestinationCard
          key={variant}
          variant={variant}
          title={title[language]}
          description={hint[language]}
          onPress={() => (guest ? signIn(choice) : router.push(route))}
        />
      ))}
      <ParentZoneButton hi={language === 'hi'} onGuest={() => router.push('/welcome')} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: 12, paddingTop: 8, gap: 8 },
  header: { minHeight: 46, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  question: { fontFamily: F.display, fontSize: 22, letterSpacing: -0.5, color: C.ink },
});
