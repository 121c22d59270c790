/*
 * Draws the two sets of buttons that narrow the shelf: the language of the stories and which shelf
 * is open. Both are controlled from outside: they mark the value they are given and report a
 * press, and the mark moves when the parent passes the new value back. They share one look through
 * the same styles and the small Label at the end.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View, useWindowDimensions } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Pressable } from '../../ui/Pressable';
import { Radio } from '../../ui/Radio';
import { C, F } from '../../ui/theme';
import { shelfButtons } from './shelfPictures';
import { shelfWords } from './shelfWords';
import type { Shelf } from './shelves';
import type { StoryLanguage } from './useStoryLanguage';

/**
 * The name is what a screen reader hears, with "stories" after it, while shown is the word drawn
 * under the block. Each language is written in its own script, so a child finds it whatever the
 * app's language is.
 */
const languages: readonly { code: StoryLanguage; name: string; shown: string; letter: string; colour: string }[] = [
  { code: 'en', name: 'English', shown: 'English', letter: 'A', colour: '#46A093' },
  { code: 'hi', name: 'Hindi / हिन्दी', shown: 'हिन्दी', letter: 'अ', colour: '#EE8C66' },
];

interface LanguageChoiceProps {
  /**
   * The language of the stories, which is apart from the app's own language used in ShelfChoice.
   */
  language: StoryLanguage;
  onChoose: (language: StoryLanguage) => void;
}

export const LanguageChoice = ({ language, onChoose }: LanguageChoiceProps) => (
  <View accessibilityRole="radiogroup" accessibilityLabel="Story language" style={styles.group}>
    {languages.map(({ code, name, shown, letter, colour }) => {
      const checked = code === language;
      return (
        <Radio key={code} label={`${name} stories`} checked={checked} onPress={() => onChoose(code)} style={[styles.choice, checked && styles.chosen]}>
          <View aria-hidden style={[styles.block, { backgroundColor: colour }]}>
            <AppText translate={false} allowFontScaling={false} style={styles.letter}>
              {letter}
            </AppText>
          </View>
          <Label chosen={checked}>{shown}</Label>
        </Radio>
      );
    })}
  </View>
);

interface ShelfChoiceProps {
  shelf: Shelf;
  onChoose: (shelf: Shelf) => void;
}

export function ShelfChoice({ shelf, onChoose }: ShelfChoiceProps) {
  // Decides whether the family button can be pressed.
  const { deviceOwner } = useAccount();
  const { language } = useAppLanguage();
  // The Record type makes a new Shelf without a name here a type error. The order on screen comes
  // from the list below, which needs the new shelf as well.
  const names: Record<Shelf, string> = { all: shelfWords[language].all, family: 'Family', saved: 'Saved' };
  return (
    <View style={styles.group}>
      {(['all', 'family', 'saved'] as const).map((one) => {
        // The family shelf can be selected and closed at once: the chosen shelf outlives a change
        // of owner in StoriesScreen. It is then marked and faded, and FamilyShelfTop offers the
        // sign-in.
        const selected = one === shelf;
        const closed = one === 'family' && !deviceOwner;
        return (
          <Pressable
            key={one}
            accessibilityRole="button"
            accessibilityLabel={names[one]}
            aria-selected={selected}
            aria-disabled={closed}
            disabled={closed}
            onPress={() => onChoose(one)}
            style={[styles.choice, selected && styles.chosen, closed && styles.closed]}
          >
            <Image aria-hidden source={shelfButtons[one]} resizeMode="contain" fadeDuration={0} style={styles.picture} />
            <Label chosen={selected}>{names[one]}</Label>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * Caps the width of a name so that a long one wraps instead of widening its button. The cap grows
 * with the reader's text size: 76 at scale 1, 114 at scale 1.5.
 */
function Label({ chosen, children }: { chosen: boolean; children: ReactNode }) {
  const { fontScale } = useWindowDimensions();
  return (
    <AppText translate={false} style={[styles.label, { maxWidth: 76 * fontScale }, chosen && styles.chosenLabel]}>
      {children}
    </AppText>
  );
}

/**
 * Each choice carries a transparent border of 2, so choosing one only colours it and nothing
 * shifts. The letter ignores the text size setting because its block stays 34 by 34.
 */
const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexGrow: 1, gap: 2, padding: 4, borderRadius: 22, backgroundColor: '#F3ECFA' },
  choice: {
    flexGrow: 1,
    minWidth: 53,
    minHeight: 68,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingVertical: 5,
    borderRadius: 18,
    borderWidth: 2,
    borderColor: 'transparent',
  },
  chosen: { backgroundColor: C.paper, borderColor: '#CFC3F0' },
  closed: { opacity: 0.4 },
  block: { width: 34, height: 34, borderRadius: 9, alignItems: 'center', justifyContent: 'center' },
  letter: { fontFamily: F.display, fontSize: 21, lineHeight: 26, color: C.paper },
  picture: { width: 46, height: 36 },
  label: { fontFamily: F.strong, fontSize: 12, lineHeight: 16, letterSpacing: -0.2, textAlign: 'center', color: C.muted },
  chosenLabel: { color: C.ink },
});
