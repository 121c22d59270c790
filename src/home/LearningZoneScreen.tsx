/*
 * Offers the learning destinations that suit the child's age as a picker of floating cards, and
 * doubles as the maths world when the address has world=maths. Pressing a card pushes its route,
 * and the header's back button returns to the tabs. Both the picker and the maths world are
 * mounted only while this screen has focus, so whatever they run ends when another screen covers
 * it.
 */
import { useIsFocused, useLocalSearchParams, useRouter } from 'expo-router';
import { StyleSheet } from 'react-native';
import { useAccount } from '../account/AccountProvider';
import { readingCoverImages } from '../practice/readingCovers';
import { ChildPage } from '../shell/ChildPage';
import { useAppLanguage } from '../ui/AppLanguage';
import { KidsHeader } from '../ui/kids/KidsHeader';
import { Screen } from '../ui/Screen';
import { MathsWorldScreen } from '../worlds/rizozUduda/MathsWorldScreen';
import { learningDestinations, learningForAge } from './learningDestinations';
import { mathsWorldCover } from './mathsWorldCover';
import { FloatingWorldPicker } from './picker/FloatingWorldPicker';
import { useWorldCardExitSound } from './picker/useWorldCardExitSound';

export function LearningZoneScreen() {
  const { world, scene } = useLocalSearchParams();
  const router = useRouter();
  const focused = useIsFocused();
  const { session, child, childAge } = useAccount();
  const { language } = useAppLanguage();
  const pop = useWorldCardExitSound();
  // The key joins user, child and scene, so a change in one of them remounts the maths world with
  // fresh state. scene=parcels selects counting.
  if (world === 'maths' && focused) {
    return <MathsWorldScreen key={`${session?.user.id}/${child?.id}/${String(scene)}`} counting={scene === 'parcels'} />;
  }

  // A destination without a cover of its own gets the maths picture.
  const worlds = learningDestinations
    .filter(({ id }) => learningForAge(id, childAge))
    .map(({ id, label, cover, route }) => ({
      id,
      label: label[language],
      image: cover ? readingCoverImages[cover] : mathsWorldCover,
      onPress: () => router.push(route),
    }));
  return (
    <ChildPage current="activities">
      <Screen scroll={false} showOrientationHint={false} surface="#fffaf1" style={styles.page}>
        <KidsHeader title={{ en: 'Learning Zone', hi: 'Seekhne ki duniya' }[language]} onBack={() => router.dismissTo('/(tabs)')} />
        {focused && <FloatingWorldPicker worlds={worlds} hi={language === 'hi'} onPop={pop} />}
      </Screen>
    </ChildPage>
  );
}

const styles = StyleSheet.create({ page: { maxWidth: '100%', paddingHorizontal: 8, paddingTop: 8, paddingBottom: 0, gap: 4 } });
