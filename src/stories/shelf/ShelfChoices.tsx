import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Icon, type IconName } from '../../ui/Icon';
import { Pressable } from '../../ui/Pressable';
import { Radio } from '../../ui/Radio';
import { C, F } from '../../ui/theme';
import { shelfWords } from './shelfWords';
import type { Shelf } from './shelves';
import type { StoryLanguage } from './useStoryLanguage';

const languages: readonly { code: StoryLanguage; name: string; shown: string }[] = [
  { code: 'en', name: 'English', shown: 'English' },
  { code: 'hi', name: 'Hindi / हिन्दी', shown: 'हिन्दी' },
];

interface LanguageChoiceProps {
  language: StoryLanguage;
  onChoose: (language: StoryLanguage) => void;
}

export const LanguageChoice = ({ language, onChoose }: LanguageChoiceProps) => (
  <View accessibilityRole="radiogroup" accessibilityLabel="Story language" style={styles.group}>
    {languages.map(({ code, name, shown }) => (
      <Radio key={code} label={`${name} stories`} checked={code === language} onPress={() => onChoose(code)} style={[styles.choice, code === language && styles.chosen]}>
        <AppText translate={false} style={[styles.label, code === language && styles.chosenLabel]}>
          {shown}
        </AppText>
      </Radio>
    ))}
  </View>
);

const icons: Record<Shelf, IconName> = { all: 'library', family: 'heart', saved: 'bookmark' };

interface ShelfChoiceProps {
  shelf: Shelf;
  signedIn: boolean;
  onChoose: (shelf: Shelf) => void;
}

export function ShelfChoice({ shelf, signedIn, onChoose }: ShelfChoiceProps) {
  const { language } = useAppLanguage();
  const names: Record<Shelf, ReactNode> = { all: shelfWords[language].all, family: 'Family', saved: 'Saved' };
  return (
    <View style={styles.group}>
      {(['all', 'family', 'saved'] as const).map((one) => {
        const selected = one === shelf;
        const closed = one === 'family' && !signedIn;
        return (
          <Pressable
            key={one}
            accessibilityRole="button"
            aria-selected={selected}
            aria-disabled={closed}
            disabled={closed}
            onPress={() => onChoose(one)}
            style={[styles.choice, styles.shelf, selected && styles.chosen, closed && styles.closed]}
          >
            <Icon name={icons[one]} size={20} color={selected ? C.accent : C.muted} />
            <AppText translate={false} style={[styles.label, selected && styles.chosenLabel]}>
              {names[one]}
            </AppText>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', gap: 4, padding: 4, borderRadius: 20, backgroundColor: C.learning },
  choice: { flexGrow: 1, minHeight: 48, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 14, borderRadius: 16 },
  shelf: { minHeight: 56, flexBasis: 0, gap: 2, paddingHorizontal: 4 },
  chosen: { backgroundColor: C.paper },
  closed: { opacity: 0.45 },
  label: { fontFamily: F.strong, fontSize: 14, lineHeight: 19, textAlign: 'center', color: C.muted },
  chosenLabel: { color: C.ink },
});
