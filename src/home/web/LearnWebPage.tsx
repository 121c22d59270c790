import { useRouter, type Href } from 'expo-router';
import { StyleSheet } from 'react-native';
import { alphabetRoute } from '../../practice/alphabetRoute';
import { ReadingCover } from '../../practice/ReadingCover';
import type { ReadingCoverName } from '../../practice/readingCovers';
import { ChildPage } from '../../shell/ChildPage';
import { useAppLanguage } from '../../ui/AppLanguage';
import { KidsArtGrid } from '../../ui/kids/KidsArtGrid';
import { KidsHeader } from '../../ui/kids/KidsHeader';
import { Screen } from '../../ui/Screen';

interface LearnCard {
  id: string;
  label: { en: string; hi: string };
  cover: ReadingCoverName;
  tint?: string;
  route: Href;
}

const cards: readonly LearnCard[] = [
  { id: 'abc', label: { en: 'English ABC', hi: 'English ABC' }, cover: 'english', route: alphabetRoute('upper') },
  { id: 'hindi', label: { en: 'हिन्दी अक्षर', hi: 'हिन्दी अक्षर' }, cover: 'hindi', route: alphabetRoute('vowels') },
  { id: 'numbers', label: { en: 'Counting to 100', hi: '100 tak gino' }, cover: 'counting', tint: '#e1eaf6', route: '/counting' },
  { id: 'draw', label: { en: 'Draw & colour', hi: 'Banao aur rang bharo' }, cover: 'picture', route: { pathname: '/writing-practice', params: { mode: 'colour' } } },
  { id: 'read-write', label: { en: 'Reading games', hi: 'Padhne ke aur khel' }, cover: 'stories', route: '/read-speak' },
];

/** Letters, numbers and colours in the web edition. */
export function LearnWebPage() {
  const router = useRouter();
  const { language } = useAppLanguage();
  const choices = cards.map(({ id, label, cover, tint, route }) => ({
    id,
    label: label[language],
    testID: `learn-${id}`,
    tint,
    art: <ReadingCover name={cover} />,
    onPress: () => router.push(route),
  }));
  return (
    <ChildPage current="activities">
      <Screen surface="#FFFAF2" style={styles.page}>
        <KidsHeader
          title={{ en: 'Learn letters & words', hi: 'Shabd aur akshar seekho' }[language]}
          onBack={() => router.dismissTo('/little-activities')}
        />
        <KidsArtGrid choices={choices} columns={3} maxArtHeight={124} />
      </Screen>
    </ChildPage>
  );
}

const styles = StyleSheet.create({ page: { maxWidth: 740, gap: 12, paddingTop: 6 } });
