/*
 * Lets a family pick the language of the app, with or without being signed in. A tap goes through
 * choose, which saves by way of the language hook and locks the choices meanwhile; the mark
 * follows the language that the hook reports. A failed save brings up a notice and leaves the
 * screen open. The session decides where closing leads and which button stands at the bottom.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccount } from '../account/AccountProvider';
import { EmojiPicture } from '../pictures/EmojiPicture';
import { useAppLanguage } from '../ui/AppLanguage';
import { AppText } from '../ui/AppText';
import { Button } from '../ui/Button';
import { Heading } from '../ui/Heading';
import { IconButton } from '../ui/IconButton';
import { Notice } from '../ui/Notice';
import { Radio } from '../ui/Radio';
import { Screen } from '../ui/Screen';
import { C, F, s } from '../ui/theme';
import { useClose } from '../ui/useClose';

/**
 * The const form keeps each code as its exact text, which choose needs for its argument. One entry
 * has no detail, so the row has to ask whether the key is there.
 */
const choices = [
  { code: 'en', name: 'English' },
  { code: 'hi', name: 'Hinglish', detail: 'Hindi + English' },
] as const;

export function AppLanguageScreen() {
  const router = useRouter();
  const { session } = useAccount();
  const { language, setLanguage } = useAppLanguage();
  const [saving, setSaving] = useState(false);
  const [failed, setFailed] = useState(false);
  // The path given is the profile menu with a session and the start page without one.
  const close = useClose(session ? '/menu' : '/');

  async function choose(code: 'en' | 'hi') {
    // A second tap during a save is dropped, and so is a tap on the language already in use.
    if (saving || code === language) return;
    setSaving(true);
    // Takes away the notice of an earlier failure before the new try.
    setFailed(false);
    // The catch turns a failed save into a flag, so the next line still runs and the choices are
    // unlocked again.
    await setLanguage(code).catch(() => setFailed(true));
    setSaving(false);
  }

  return (
    <Screen surface={C.paper} style={styles.page}>
      <View aria-hidden style={styles.tile}>
        <EmojiPicture emoji="💬" size={38} />
      </View>
      <Heading
        title="App language"
        subtitle="Menus and activity guidance. Stories have their own English / Hindi choice."
        right={<IconButton name="close" label="Close app language" onPress={close} />}
      />
      {failed && <Notice tone="error">App language could not be saved. Please try again.</Notice>}
      <View accessibilityRole="radiogroup" style={styles.choices}>
        {choices.map(({ code, name, ...choice }) => {
          // Compared with the language from the hook, not with the last tap, so this screen keeps
          // no choice of its own that could drift from it.
          const checked = code === language;
          return (
            <Radio
              key={code}
              label={name}
              checked={checked}
              disabled={saving}
              onPress={() => void choose(code)}
              style={[styles.choice, checked && styles.checked]}
            >
              <View style={styles.fill}>
                <AppText translate={false} style={styles.name}>
                  {name}
                </AppText>
                {'detail' in choice && (
                  <AppText translate={false} style={s.small}>
                    {choice.detail}
                  </AppText>
                )}
              </View>
              <View style={[styles.mark, checked && styles.checkedMark]}>{checked && <View style={styles.dot} />}</View>
            </Radio>
          );
        })}
      </View>
      <AppText style={s.small}>Your companion’s speaking and listening language is chosen separately in Profile.</AppText>
      {session ? (
        <Button title="Back to profile menu" variant="secondary" onPress={close} />
      ) : (
        <Button title="Parent sign in" variant="secondary" onPress={() => router.push('/auth')} />
      )}
    </Screen>
  );
}

/**
 * The checked styles come after the plain ones in each list, so their colours win. They leave the
 * border width alone, so picking a row doesn’t shift the layout. The mark is 24 wide with a border
 * of 2 on each side, which leaves 20 inside and 4 around the dot of 12.
 */
const styles = StyleSheet.create({
  page: { maxWidth: 580 },
  fill: { flex: 1 },
  tile: { width: 68, height: 68, borderRadius: 22, alignItems: 'center', justifyContent: 'center', backgroundColor: C.blue },
  choices: { gap: 12 },
  choice: {
    minHeight: 76,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 18,
    paddingVertical: 12,
    borderRadius: 20,
    borderWidth: 2,
    borderColor: C.line,
    backgroundColor: C.paper,
  },
  checked: { borderColor: C.accent, backgroundColor: '#EFF8F1' },
  name: { fontFamily: F.strong, fontSize: 18, lineHeight: 25 },
  mark: { width: 24, height: 24, borderRadius: 12, borderWidth: 2, borderColor: '#B8B3C6', alignItems: 'center', justifyContent: 'center' },
  checkedMark: { borderColor: C.accent },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: C.accent },
});
