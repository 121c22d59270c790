/*
 * Shows a grid of picture cards that lead to letters, counting, drawing and reading practice.
 * LearnWebPage turns the fixed card table into choices in the current app language and hands them
 * to LearnWebPanel, which draws just what its props give it. Pressing a card pushes its route;
 * going back leads to the little activities page.
 */
import { useRouter, type Href } from 'expo-router';
import { StyleSheet } from 'react-native';
import { alphabetRoute } from '../../practice/alphabetRoute';
import { ReadingCover } from '../../practice/ReadingCover';
import type { ReadingCoverName } from '../../practice/readingCovers';
import { ChildPage } from '../../shell/ChildPage';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import type { KidsChoice } from '../../ui/kids/KidsArtCard';
import { KidsArtGrid } from '../../ui/kids/KidsArtGrid';
import { KidsHeader } from '../../ui/kids/KidsHeader';
import { Screen } from '../../ui/Screen';
import { F } from '../../ui/theme';

interface LearnCard {
  id: string;
  label: { en: string; hi: string };
  cover: ReadingCoverName;
  tint?: string;
  route: Href;
}

/**
 * The choices reach the grid in this order. Where the two labels are equal, as for the letters,
 * the card reads the same in either language.
 */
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
  // The id becomes part of the test id and the language picks the label: with 'hi', the card
  // 'numbers' gets 'learn-numbers' and '100 tak gino'. Cards without a tint pass on undefined.
  const choices = cards.map(({ id, label, cover, tint, route }) => ({
    id,
    label: label[language],
    testID: `learn-${id}`,
    tint,
    art: <ReadingCover name={cover} />,
    // Push keeps this page in the history, so going back from an activity can return to it.
    onPress: () => router.push(route),
  }));
  return (
    <ChildPage current="activities">
      <LearnWebPanel choices={choices} hi={language === 'hi'} onBack={() => router.dismissTo('/little-activities')} />
    </ChildPage>
  );
}

interface LearnWebPanelProps {
  choices: readonly KidsChoice[];
  /** What suits a beginner of the child’s age. */
  starters?: readonly KidsChoice[];
  /**
   * Switches only the panel's own headings. The labels in the choices must already be in the right
   * language.
   */
  hi: boolean;
  onBack: () => void;
}

/**
 * Without starters, as LearnWebPage calls it, the second heading and its grid are left out
 * altogether.
 */
export const LearnWebPanel = ({ choices, starters = [], hi, onBack }: LearnWebPanelProps) => (
  <Screen surface="#FFFAF2" style={styles.page}>
    <KidsHeader title={hi ? 'Shabd aur akshar seekho' : 'Learn letters & words'} onBack={onBack} />
    <KidsArtGrid choices={choices} columns={3} maxArtHeight={124} />
    {starters.length > 0 && (
      <>
        <AppText translate={false} accessibilityRole="header" style={styles.heading}>
          {hi ? 'Tumhare liye' : 'For your age'}
        </AppText>
        <KidsArtGrid choices={starters} columns={3} maxArtHeight={124} />
      </>
    )}
  </Screen>
);

const styles = StyleSheet.create({
  page: { maxWidth: 740, gap: 12, paddingTop: 6 },
  heading: { fontFamily: F.display, fontSize: 20, lineHeight: 27 },
});
