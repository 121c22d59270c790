/*
 * Offers the practice languages as a row of chips; the parent holds the chosen one and passes it
 * back as `value`.
 */
import { StyleSheet, View } from 'react-native';
import { Chip } from './Chip';
import { s } from './theme';

/**
 * The chips stand in this order. `as const` keeps the codes literal, so a language added here also
 * joins `PracticeLanguage`.
 */
const languages = [
  { code: 'en', label: 'English' },
  { code: 'hi', label: 'हिन्दी' },
  { code: 'hinglish', label: 'Hinglish' },
] as const;

export type PracticeLanguage = (typeof languages)[number]['code'];

interface PracticeLanguagesProps {
  value: PracticeLanguage;
  onPick: (code: PracticeLanguage) => void;
}

/** The three ways in which a practice can speak. */
export const PracticeLanguages = ({ value, onPick }: PracticeLanguagesProps) => (
  <View style={[s.wrap, styles.centre]}>
    {languages.map(({ code, label }) => (
      <Chip key={code} label={label} selected={code === value} onPress={() => onPick(code)} />
    ))}
  </View>
);

const styles = StyleSheet.create({ centre: { justifyContent: 'center' } });
