/*
 * Frames the picture book with a bar and decides when its stage exists at all. The stage is
 * mounted only while this screen has the focus and the app is in front; otherwise it is taken
 * down, and it begins afresh on return. The button for writing changes the parameters of the route
 * instead of opening a new screen, and AlphabetPractice then shows the letter practice.
 */
import { useIsFocused, useRouter } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { appIsAway, onAppActive } from '../../platform/appState';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Icon } from '../../ui/Icon';
import { Pressable } from '../../ui/Pressable';
import { C, F } from '../../ui/theme';
import { useClose } from '../../ui/useClose';
import { pageColour, UviAlphabetStage } from './UviAlphabetStage';

/** The picture book of the capitals, under a bar that leads back and on to writing them. */
export function UviAlphabetLesson() {
  const { t } = useAppLanguage();
  const router = useRouter();
  const close = useClose('/learn');
  const focused = useIsFocused();
  // Asks once at the start, because the listener below only tells of later changes.
  const [active, setActive] = useState(() => !appIsAway());
  useEffect(() => onAppActive(setActive), []);

  return (
    <SafeAreaView style={styles.screen}>
      <View style={styles.bar}>
        <Pressable testID="abc-back" accessibilityRole="button" accessibilityLabel={t('Back', 'Waapas')} hitSlop={5} onPress={close} style={styles.button}>
          <Icon name="arrow-back" size={23} />
          <AppText style={styles.label}>Back</AppText>
        </Pressable>
        <AppText accessibilityRole="header" numberOfLines={1} style={styles.title}>
          ABC with Uvi
        </AppText>
        <Pressable accessibilityRole="button" hitSlop={5} onPress={() => router.setParams({ group: 'upper', mode: 'write' })} style={[styles.button, styles.write]}>
          <AppText style={styles.label}>{t('Write', 'Likho')}</AppText>
        </Pressable>
      </View>
      {focused && active && <UviAlphabetStage />}
    </SafeAreaView>
  );
}

/**
 * The screen has the stage's page colour, so the ground stays the same while the stage is down.
 * Buttons are at least 48 each way, and the title is the part that shrinks.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: pageColour },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8, paddingHorizontal: 12, paddingVertical: 4 },
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, minWidth: 48, minHeight: 48, paddingHorizontal: 8 },
  write: { paddingHorizontal: 18, borderRadius: 24, backgroundColor: C.lilac },
  label: { fontSize: 16, fontWeight: '700' },
  title: { flexShrink: 1, fontFamily: F.display, fontSize: 20, fontWeight: '800', textAlign: 'center' },
});
