/*
 * Shows the pause with three choices: play on, change the language or leave. The language is saved
 * through the account and not kept here; the sheet holds only the sentence about a save that
 * failed. While the account is busy, both language choices are disabled.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import type { NurseryCompanion, NurseryLanguage } from '../../content/nursery/activity';
import { errorSentence } from '../../lib/errorSentence';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Notice } from '../../ui/Notice';
import { Radio } from '../../ui/Radio';
import { Sheet } from '../../ui/Sheet';
import { C, s } from '../../ui/theme';
import { CompanionMoment } from './CompanionMoment';

/**
 * Keyed by the nursery's language names, 'en' and 'hinglish', not by the profile's codes.
 */
const words = {
  en: { title: 'A little pause', keep: 'Keep playing', week: 'My Week' },
  hinglish: { title: 'Chhota sa break', keep: 'Phir khelo', week: 'Mera Week' },
} as const;
/**
 * These are the codes that the profile stores. Hinglish is kept as 'hi', so a code from here
 * cannot be used to look up `words`.
 */
const languages = [
  { code: 'en', label: 'English' },
  { code: 'hi', label: 'Hinglish' },
] as const;

interface PauseSheetProps {
  companion: NurseryCompanion;
  language: NurseryLanguage;
  visible: boolean;
  /**
   * Also called when the sheet itself asks to close, so dismissing it means playing on.
   */
  onKeepPlaying: () => void;
  onLeave: () => void;
}

export function PauseSheet({ companion, language, visible, onKeepPlaying, onLeave }: PauseSheetProps) {
  const { profileLanguage, setProfileLanguage, busy } = useAccount();
  const [problem, setProblem] = useState('');
  const say = words[language];
  /** The activity begins again in its new language by itself. */
  const choose = (code: 'en' | 'hi') => {
    // Clears the sentence of an earlier failure, so that it does not stand beside a new attempt.
    setProblem('');
    // The promise is not awaited, so the rejection has to be caught here. On failure the sheet
    // stays open with the sentence, and the child can choose again or play on.
    setProfileLanguage(code).catch((error: unknown) => setProblem(errorSentence(error, 'Your language could not be saved. Please retry.')));
  };
  return (
    <Sheet visible={visible} onRequestClose={onKeepPlaying}>
      <CompanionMoment companion={companion} state="inviting" title={say.title}>
        <Button title={say.keep} icon="play" onPress={onKeepPlaying} />
        <View accessibilityRole="radiogroup" style={styles.languages}>
          {languages.map(({ code, label }) => {
            // Follows the profile and not the last tap, so a choice is marked only once the
            // account holds it. Comparing with `language` would never match for Hinglish, which is
            // 'hinglish' there and 'hi' here.
            const chosen = code === profileLanguage;
            return (
              <Radio
                key={code}
                label={label}
                checked={chosen}
                disabled={busy}
                onPress={() => choose(code)}
                style={[s.chip, styles.language, chosen && styles.chosen, busy && styles.resting]}
              >
                <AppText translate={false} style={[s.label, chosen && styles.chosenText]}>
                  {label}
                </AppText>
              </Radio>
            );
          })}
        </View>
        {problem !== '' && <Notice tone="error">{problem}</Notice>}
        <Button title={say.week} icon="grid" variant="ghost" onPress={onLeave} />
      </CompanionMoment>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  languages: { flexDirection: 'row', gap: 10 },
  language: { flex: 1, backgroundColor: C.paper },
  chosen: { backgroundColor: C.lilac, borderColor: C.accent },
  chosenText: { color: C.accent },
  resting: { opacity: 0.5 },
});
