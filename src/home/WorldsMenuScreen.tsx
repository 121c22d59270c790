/*
 * Lists the worlds as floating cards under a header with a back button and the profile button.
 * Each card pushes its world's route, and back returns to the tabs. The picker is mounted only
 * while the screen has focus. An address with section=learn is sent on to /learn instead.
 */
import { Redirect, useIsFocused, useLocalSearchParams, useRouter } from 'expo-router';
import { StyleSheet } from 'react-native';
import { ChildPage } from '../shell/ChildPage';
import { ProfileMenuButton } from '../shell/ProfileMenuButton';
import { useAppLanguage } from '../ui/AppLanguage';
import { KidsHeader } from '../ui/kids/KidsHeader';
import { Screen } from '../ui/Screen';
import { FloatingWorldPicker } from './picker/FloatingWorldPicker';
import { useWorldCardExitSound } from './picker/useWorldCardExitSound';
import { worldDestinations } from './worldDestinations';

export function WorldsMenuScreen() {
  const { section } = useLocalSearchParams();
  const router = useRouter();
  const focused = useIsFocused();
  const { language } = useAppLanguage();
  const pop = useWorldCardExitSound();
  // Stays below the hooks, since React needs them called in the same order on every render.
  if (section === 'learn') return <Redirect href="/learn" />;

  // `spoken` is optional; without it the accessibility label is undefined and the picker receives
  // only the visible one.
  const worlds = worldDestinations.map(({ id, label, spoken, route }) => ({
    id,
    label: label[language],
    accessibilityLabel: spoken?.[language],
    onPress: () => router.push(route),
  }));
  return (
    <ChildPage current="worlds">
      <Screen scroll={false} showOrientationHint={false} surface="#fffaf1" style={styles.page}>
        <KidsHeader title={{ en: 'Worlds', hi: 'Duniyaan' }[language]} onBack={() => router.dismissTo('/(tabs)')}>
          <ProfileMenuButton />
        </KidsHeader>
        {focused && <FloatingWorldPicker worlds={worlds} hi={language === 'hi'} onPop={pop} />}
      </Screen>
    </ChildPage>
  );
}

const styles = StyleSheet.create({ page: { maxWidth: '100%', paddingHorizontal: 8, paddingTop: 8, paddingBottom: 0, gap: 4 } });
