/*
 * Lets a parent choose the language the companion listens and replies in, separately from the app
 * language. The outer card explains the setting and asks for a saved child profile first. With a
 * child present, the inner choice saves through the account and tracks its own progress, success
 * and error messages. The selected option is read back from the account and not from local state,
 * so a failed save does not show as chosen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { errorSentence } from '../../lib/errorSentence';
import { EmojiPicture } from '../../pictures/EmojiPicture';
import type { ProfileLanguage } from '../../storage/profileLanguage';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Card } from '../../ui/Card';
import { Notice } from '../../ui/Notice';
import { Radio } from '../../ui/Radio';
import { C, s } from '../../ui/theme';

/**
 * These labels are shown as they are in either app language, and the stored value 'hi' is
 * presented as Hinglish.
 */
const options: readonly { value: ProfileLanguage; label: string }[] = [
  { value: 'en', label: 'English' },
  { value: 'hi', label: 'Hinglish' },
];

/**
 * LanguageChoice is keyed by user and child id. Another child or user therefore mounts a new one,
 * and a "saved" or error message about one profile cannot appear under another.
 */
export function ProfileLanguageSettings() {
  const { session, child } = useAccount();
  const { t } = useAppLanguage();
  return (
    <Card>
      <View style={styles.heading}>
        <EmojiPicture emoji="🗣️" size={28} />
        <AppText accessibilityRole="header" style={[s.h2, styles.fill]}>
          {t('Companion language', 'साथी की भाषा')}
        </AppText>
      </View>
      <AppText style={s.body}>
        {t(
          'Your companion listens and replies in this language. Choose App language separately in Menu.',
          'आपका साथी इसी भाषा में सुनता और जवाब देता है। ऐप की भाषा मेन्यू में अलग से चुनें।',
        )}
      </AppText>
      {child ? (
        <LanguageChoice key={`${session?.user.id}/${child.id}`} />
      ) : (
        <Notice>{t('Save your child’s profile to choose a companion language.', 'साथी की भाषा चुनने के लिए बच्चे की प्रोफ़ाइल सेव करें।')}</Notice>
      )}
    </Card>
  );
}

/**
 * Holds the state of one save attempt. The saved and error states are not set together: each
 * attempt clears both and then sets at most one.
 */
function LanguageChoice() {
  const { busy, profileLanguage, profileLanguageReady, setProfileLanguage } = useAccount();
  const { t } = useAppLanguage();
  const [saving, setSaving] = useState(false);
  const [saved, setSaved] = useState(false);
  const [error, setError] = useState<string | null>(null);
  // Local saving covers this choice, while busy covers other account work. Either one disables and
  // fades the options.
  const resting = saving || busy;

  // Repeats the resting check that disables the radios, so a press that still gets through does
  // not start a second save. Picking the language already in use is not filtered out and saves
  // again, which matters while profileLanguageReady is false and the current value has yet to be
  // confirmed.
  async function choose(language: ProfileLanguage) {
    if (resting) return;
    setSaving(true);
    setSaved(false);
    setError(null);
    try {
      await setProfileLanguage(language);
      // Reached only when the save has resolved, so the confirmation text cannot appear for a
      // rejected one.
      setSaved(true);
    } catch (failure) {
      setError(errorSentence(failure, t('Your language could not be saved. Please retry.', 'आपकी भाषा सेव नहीं हो सकी। फिर कोशिश करें।')));
    }
    // The catch above handles the failure, so this runs after success and failure alike and frees
    // the options for another try.
    setSaving(false);
  }

  return (
    <>
      <View accessibilityRole="radiogroup" accessibilityLabel={t('Companion language', 'साथी की भाषा')} style={styles.options}>
        {options.map(({ value, label }) => {
          // Until the account reports the language as ready, neither option is checked, even
          // though profileLanguage may already hold a value. With 'en' held but not ready, both
          // radios are empty and the notice below asks for a choice.
          const chosen = profileLanguageReady && value === profileLanguage;
          return (
            <Radio
              key={value}
              label={label}
              checked={chosen}
              aria-busy={saving}
              disabled={resting}
              onPress={() => void choose(value)}
              style={[styles.option, chosen && styles.chosen, resting && styles.faded]}
            >
              <AppText style={[s.label, chosen && styles.chosenText]}>{label}</AppText>
            </Radio>
          );
        })}
      </View>
      <AppText style={s.small}>
        {t(
          'Saved for this learning profile on this device. Signing out clears this device choice.',
          'इस सीखने की प्रोफ़ाइल के लिए इस डिवाइस पर सेव होता है। साइन आउट करने पर यह विकल्प हट जाता है।',
        )}
      </AppText>
      {!profileLanguageReady && (
        <Notice>
          {t(
            'Choose English or Hinglish to save the profile language before using companion voice.',
            'साथी की आवाज़ इस्तेमाल करने से पहले अंग्रेज़ी या हिन्दी चुनकर प्रोफ़ाइल की भाषा सेव करें।',
          )}
        </Notice>
      )}
      {error && <Notice tone="error">{error}</Notice>}
      {(saving || saved) && (
        <AppText aria-live="polite" style={s.label}>
          {saving ? t('Saving profile language…', 'प्रोफ़ाइल की भाषा सेव हो रही है…') : t('Profile language saved.', 'प्रोफ़ाइल की भाषा सेव हो गई।')}
        </AppText>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  options: { flexDirection: 'row', gap: 10 },
  option: {
    flex: 1,
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17,
    borderWidth: 2,
    borderColor: C.line,
    backgroundColor: C.paper,
  },
  chosen: { borderColor: C.accent, backgroundColor: C.learning },
  chosenText: { color: C.accent },
  faded: { opacity: 0.55 },
});
